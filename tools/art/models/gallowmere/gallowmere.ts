import { gallowmereDecor } from '../../../../src/game/content/models/decor/gallowmere';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { rooflessChapel } from './chapel';
import * as houses from './houses';
import * as square from './square';

export const rows: ArtRow[] = decorRows(gallowmereDecor, { ...houses, rooflessChapel, ...square }).map((row) => ({
  ...row,
  wave: 2,
}));
