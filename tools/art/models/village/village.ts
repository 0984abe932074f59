/*
 * Makes the village's art rows by handing the decor list one object of drawing functions, merged
 * from three modules, where a later module wins a shared name.
 */
import { villageDecor } from '../../../../src/game/content/models/decor/village';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { modelRow } from '../solid/modelRow';
import * as furniture from './furniture';
import * as houses from './houses';
import * as ridingSchool from './ridingSchool';

/**
 * The map runs last, so the apothecary's row gets wave 2 as well.
 */
export const rows: ArtRow[] = [
  ...decorRows(villageDecor, { ...houses, ...furniture, ...ridingSchool }),
  modelRow('/models/props/station_apothecary.glb', furniture.apothecaryStation),
].map((row) => ({ ...row, wave: 2 }));
