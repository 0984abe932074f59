// The Amberfall, the Palmreach, the Drakelands and the Frostveil.

import { farWildsDecor } from '../../../../src/game/content/models/decor/farWilds';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as amberfall from './amberfall';
import * as fireAndIce from './fireAndIce';
import * as palmreach from './palmreach';

const builders = { ...amberfall, ...palmreach, ...fireAndIce };

export const rows: ArtRow[] = decorRows(farWildsDecor, builders).map((row) => ({ ...row, wave: 2 }));
