// The Galecrest's coast and the Evergarden's walks.

import { downsDecor } from '../../../../src/game/content/models/decor/downs';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as evergarden from './evergarden';
import * as galecrest from './galecrest';
import { oldBeacon } from './oldBeacon';

export const rows: ArtRow[] = decorRows(downsDecor, { oldBeacon, ...galecrest, ...evergarden }).map((row) => ({
  ...row,
  wave: 2,
}));
