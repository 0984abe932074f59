// The Amberfall, the Palmreach, the Drakelands and the Frostveil.

import { farWildsDecor } from '../../../../src/game/content/models/decor/farWilds';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as amberfall from './amberfall';
import * as fireAndIce from './fireAndIce';
import * as leafy from './leafy';
import * as palmreach from './palmreach';

const { orchardTree, ...solidAmberfall } = amberfall;
const builders = { ...solidAmberfall, ...palmreach, ...fireAndIce };

const { orchardTree: orchard, leafDrift, broadLeaves, vineTangle, palm, ...solid } = farWildsDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, builders).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ orchardTree: orchard, leafDrift, broadLeaves, vineTangle, palm }, { orchardTree, ...leafy }),
];
