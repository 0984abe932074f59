/*
 * Turns Drifthaven's decor table and its model builders into art rows, and sets `wave` to 2 on
 * each of them.
 */
import { drifthavenDecor } from '../../../../src/game/content/models/decor/drifthaven';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { castawayInn, thatchHouse } from './houses';
import * as strand from './strand';
import * as whale from './whale';

export const rows: ArtRow[] = decorRows(drifthavenDecor, { thatchHouse, castawayInn, ...strand, ...whale }).map(
  (row) => ({ ...row, wave: 2 }),
);
