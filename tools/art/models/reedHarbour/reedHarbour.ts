import { reedHarbourDecor } from '../../../../src/game/content/models/decor/reedHarbour';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { boaAurora, reedBoat } from './boats';
import * as halls from './halls';
import { heronLight } from './heronLight';
import * as market from './market';
import * as shore from './shore';

export const rows: ArtRow[] = decorRows(reedHarbourDecor, {
  ...halls,
  ...market,
  ...shore,
  boaAurora,
  reedBoat,
  heronLight,
}).map((row) => ({ ...row, wave: 2 }));
