import { wyrmwatchDecor } from '../../../../src/game/content/models/decor/wyrmwatch';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { dragonChart } from './dragonChart';
import * as floor from './floor';
import { bowWell, greatBow } from './greatBow';
import * as houses from './houses';
import { lastCow } from './lastCow';
import * as yard from './yard';

const builders = { ...floor, ...houses, ...yard, bowWell, dragonChart, greatBow, lastCow };

export const rows: ArtRow[] = decorRows(wyrmwatchDecor, builders).map((row) => ({ ...row, wave: 2 }));
