/*
 * Makes the art rows of this place by joining each decor entry to the builder of the same name, so
 * a key in the decor needs its namesake here. Solid models go through `modelRow`, the two leafy
 * ones through `leafyRows`, and all rows end up in wave 2.
 */
import { lanternmereDecor } from '../../../../src/game/content/models/decor/lanternmere';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { modelRow } from '../solid/modelRow';
import * as houses from './houses';
import { greatLantern, lanternString, mapleCrown, mapleWell, mereString } from './maple';
import * as square from './square';

const { harvestBank, roadLantern, ...solidSquare } = square;
const builders = { ...houses, ...solidSquare, greatLantern, lanternString, mapleWell, mereString };
/**
 * The leafy two are taken out, or they would be looked up among the solid builders; new names keep
 * them apart from their builders.
 */
const { mapleCrown: crown, harvestBank: bank, ...solid } = lanternmereDecor;

/** Nearly all that isn't paper or leaves is wood: one mesh. */
export const rows: ArtRow[] = [
  ...Object.entries(solid).map(([key, { url, size }]) =>
    modelRow(url, builders[key as keyof typeof solid], { size, leastMesh: 8 }),
  ),
  modelRow('/models/props/streetlamp_amberfall_lantern.glb', roadLantern, { bodyName: 'post' }),
  ...leafyRows({ mapleCrown: crown, harvestBank: bank }, { mapleCrown, harvestBank }),
].map((row) => ({ ...row, wave: 2 }));
