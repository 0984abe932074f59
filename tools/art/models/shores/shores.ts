// What grows and stands on the Farshore and in the Willowfen.

import { shoreDecor } from '../../../../src/game/content/models/decor/shores';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as farshore from './farshore';
import * as leafy from './leafy';
import * as willowfen from './willowfen';

const { farshoreShrub, farshoreTuft, ...solid } = shoreDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, { ...farshore, ...willowfen }).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ farshoreShrub, farshoreTuft }, leafy),
];
