// The Veiled Hollow and the Wraithwood.

import { hollowDecor } from '../../../../src/game/content/models/decor/hollow';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as grownHouses from './grownHouses';
import * as wonders from './wonders';
import * as wraithwood from './wraithwood';

const builders = { ...grownHouses, ...wonders, ...wraithwood };

export const rows: ArtRow[] = decorRows(hollowDecor, builders).map((row) => ({ ...row, wave: 2 }));
