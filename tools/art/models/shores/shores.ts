// What grows and stands on the Farshore and in the Willowfen.

import { shoreDecor } from '../../../../src/game/content/models/decor/shores';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as farshore from './farshore';
import { farshoreShrub } from './seaHolly';
import * as willowfen from './willowfen';

const { farshoreShrub: seaHolly, ...solid } = shoreDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, { ...farshore, ...willowfen }).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ farshoreShrub: seaHolly }, { farshoreShrub }),
];
