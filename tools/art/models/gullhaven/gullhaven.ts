import { gullhavenDecor } from '../../../../src/game/content/models/decor/gullhaven';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { prowChapel } from './chapel';
import * as houses from './houses';
import * as redoubt from './redoubt';
import * as square from './square';
import * as strand from './strand';

export const rows: ArtRow[] = decorRows(gullhavenDecor, {
  ...houses,
  prowChapel,
  ...redoubt,
  ...square,
  ...strand,
}).map((row) => ({ ...row, wave: 2 }));
