// The Galecrest's coast and the Evergarden's walks.

import { downsDecor } from '../../../../src/game/content/models/decor/downs';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as evergarden from './evergarden';
import * as galecrest from './galecrest';

export const rows: ArtRow[] = decorRows(downsDecor, { ...galecrest, ...evergarden }).map((row) => ({
  ...row,
  wave: 2,
}));
