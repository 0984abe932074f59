import { marshDecor } from '../../../../src/game/content/models/decor/marsh';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as dwellings from './dwellings';
import * as growth from './growth';
import * as ruins from './ruins';

export const rows: ArtRow[] = decorRows(marshDecor, { ...dwellings, ...growth, ...ruins });
