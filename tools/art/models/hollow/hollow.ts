// The Veiled Hollow and the Wraithwood.

import { hollowDecor } from '../../../../src/game/content/models/decor/hollow';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as grownHouses from './grownHouses';
import * as wonders from './wonders';
import * as wraithwood from './wraithwood';

const { blossomTree, ...solidWonders } = wonders;
const builders = { ...grownHouses, ...solidWonders, ...wraithwood };
const { blossomTree: blossoming, ...solid } = hollowDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, builders).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ blossomTree: blossoming }, { blossomTree }),
];
