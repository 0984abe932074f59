import { peaksDecor } from '../../../../src/game/content/models/decor/peaks';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as camps from './camps';
import * as rocks from './rocks';
import * as sanctum from './sanctum';

export const rows: ArtRow[] = decorRows(peaksDecor, { ...camps, ...rocks, ...sanctum });
