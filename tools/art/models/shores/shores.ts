// What grows and stands on the Farshore and in the Willowfen.

import { shoreDecor } from '../../../../src/game/content/models/decor/shores';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as farshore from './farshore';
import * as willowfen from './willowfen';

export const rows: ArtRow[] = decorRows(shoreDecor, { ...farshore, ...willowfen }).map((row) => ({ ...row, wave: 2 }));
