/*
 * Gathers the paladin's shows into one troupe, calling each factory with the stage it is given.
 * Pools and onsets made inside those calls, such as holyShock's slots, therefore belong to one
 * stage, while scratch vectors at the top of a module are shared.
 */
import { barriers } from '../barriers';
import type { Troupe } from '../show';
import { consecration, paladinAegisVisual } from './holyGround';
import { holyShock } from './holyShock';
import {
  paladinAscensionVisual,
  paladinAvengingWrathVisual,
  paladinOathChainVisual,
  paladinSunVerdictVisual,
} from './regalia';
import { sunwardDisc } from './sunwardDisc';
import { bastionSweep, dawnfall } from './sweeps';
import { swings } from './swings';

const paladinShows: Troupe = (stage) => [
  ...[
    paladinAegisVisual,
    consecration,
    paladinAscensionVisual,
    paladinAvengingWrathVisual,
    paladinOathChainVisual,
    paladinSunVerdictVisual,
  ].map((show) => show(stage)),
  ...[swings, holyShock, dawnfall, bastionSweep, sunwardDisc].map((show) => show(stage)),
  barriers(stage, ['divine_protection']),
];
export default paladinShows;
