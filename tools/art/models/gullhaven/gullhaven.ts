import { gullhavenDecor } from '../../../../src/game/content/models/decor/gullhaven';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { prowChapel } from './chapel';
import * as houses from './houses';
import * as redoubt from './redoubt';
import * as square from './square';
import * as strand from './strand';

const builders = { ...houses, prowChapel, ...redoubt, ...square, ...strand };
/** Square yards: the great bell has bronze of its own, a door's bands don't. */
const LEAST_MESH = 8;

export const rows: ArtRow[] = decorRows(gullhavenDecor, builders, LEAST_MESH).map((row) => ({ ...row, wave: 2 }));
