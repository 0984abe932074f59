import { wyrmwatchDecor } from '../../../../src/game/content/models/decor/wyrmwatch';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as floor from './floor';
import { bowWell, greatBow } from './greatBow';
import * as houses from './houses';
import { lastCow } from './lastCow';
import * as yard from './yard';

const builders = { ...floor, ...houses, ...yard, bowWell, greatBow, lastCow };

/** Square yards: stakes have iron of their own, buckets don't. */
const LEAST_MESH = 7;

export const rows: ArtRow[] = decorRows(wyrmwatchDecor, builders, LEAST_MESH).map((row) => ({ ...row, wave: 2 }));
