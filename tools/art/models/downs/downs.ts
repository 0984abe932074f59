// The Galecrest's coast and the Evergarden's walks.

import { downsDecor } from '../../../../src/game/content/models/decor/downs';
import type { ArtRow } from '../../pipeline/artRow';
import { hedgeRow } from '../foliage/hedgeRow';
import { leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import * as evergarden from './evergarden';
import * as galecrest from './galecrest';
import * as leafy from './leafy';
import { oldBeacon } from './oldBeacon';

/**
 * Whatever isn't picked out by name here stays in `solid` and goes to decorRows, so a new record
 * lands there unless it is added to this list and given a row below.
 */
const { gorse, windThorn, roseBush, combedGrass, topiaryCone, topiaryBalls, gardenUrn, gazebo, ...solid } = downsDecor;

/**
 * Only the rows from decorRows get `wave`, set on a copy and replacing one they may already have.
 */
export const rows: ArtRow[] = [
  ...decorRows(solid, { oldBeacon, ...galecrest, ...evergarden }).map((row) => ({ ...row, wave: 2 })),
  hedgeRow(topiaryCone.url, evergarden.topiaryCone, topiaryCone.size),
  hedgeRow(topiaryBalls.url, evergarden.topiaryBalls, topiaryBalls.size),
  hedgeRow(gardenUrn.url, evergarden.gardenUrn, gardenUrn.size),
  hedgeRow(gazebo.url, evergarden.gazebo, gazebo.size),
  ...leafyRows({ gorse, windThorn, roseBush, combedGrass }, leafy),
];
