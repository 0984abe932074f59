/*
 * Gathers three creatures built elsewhere into one table of figure rows.
 */
import { figureRows } from '../kit/figureRows';
import { gravewing } from './gravewing';
import { stag } from './stag';
import { standingWave } from './wave';

export const rows = figureRows({ water_elemental: standingWave, dragonevolved: gravewing, stag }, 2);
