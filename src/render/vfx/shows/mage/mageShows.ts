/*
 * Calls each of the mage's show makers once with the same stage and gives their shows back as a
 * single list. One further show, made at the end, serves the four barrier abilities together.
 */
import { barriers } from '../barriers';
import type { Troupe } from '../show';
import { blizzard, runeOfPower } from './circles';
import { fireballTravelVisual } from './fireballForm';
import { frozenOrb } from './frozenOrb';
import { temporalClock, temporalHourglassVisual } from './hourglass';
import { frostNovaRootVisual, iceBlockVisual, ringOfFrost } from './ice';
import { meteor } from './meteor';

const mageShows: Troupe = (stage) => [
  ...[meteor, blizzard, runeOfPower, ringOfFrost, frozenOrb].map((show) => show(stage)),
  ...[fireballTravelVisual, frostNovaRootVisual, iceBlockVisual, temporalHourglassVisual, temporalClock].map((show) =>
    show(stage),
  ),
  barriers(stage, ['ice_barrier', 'blazing_barrier', 'temporal_barrier', 'mass_barrier']),
];
export default mageShows;
