import { wickharborDecor } from '../../../../src/game/content/models/decor/wickharbor';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { modelRow } from '../solid/modelRow';
import { stormLamp } from './fittings';
import * as halls from './halls';
import * as houses from './houses';
import { anchorWell, wickKite } from './kite';
import * as yard from './yard';

/** Square yards: less than a door and its frame. */
const LEAST_MESH = 4;

export const rows: ArtRow[] = [
  ...decorRows(wickharborDecor, { ...houses, ...halls, anchorWell, wickKite, ...yard }, LEAST_MESH),
  modelRow('/models/props/streetlamp_galecrest_storm.glb', stormLamp, { bodyName: 'post' }),
].map((row) => ({ ...row, wave: 2 }));
