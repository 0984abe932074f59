// The Galecrest's coast and the Evergarden's walks.

import { downsDecor } from '../../../../src/game/content/models/decor/downs';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as evergarden from './evergarden';
import * as galecrest from './galecrest';
import * as leafy from './leafy';
import { oldBeacon } from './oldBeacon';

const { gorse, windThorn, roseBush, combedGrass, ...solid } = downsDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, { oldBeacon, ...galecrest, ...evergarden }).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ gorse, windThorn, roseBush, combedGrass }, leafy),
];
