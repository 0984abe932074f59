// What each theme of the rifts builds with, beside the walls and flags that all halls share. A file a theme: a floor
// fetches only its own.

import type { ArtRow } from '../../pipeline/artRow';
import { packRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';
import * as bone from './boneyard';
import * as ember from './emberforge';
import * as frost from './frostbound';
import * as storm from './stormspire';
import * as tide from './sunken';
import * as venom from './venomweald';
import * as scar from './voidscar';
import * as brute from './warcamp';
import * as works from './works';

type Build = (model: SolidModel) => void;
/** In the place of a pillar, a tomb and clutter; against a wall; around a pool, and on the dais. */
type Pieces = Record<'pillar' | 'tomb' | 'clutterA' | 'clutterB' | 'wallA' | 'wallB' | 'rim' | 'ring', Build>;

const themes: Record<string, Pieces> = { frost, ember, venom, bone, brute, void: scar, storm, tide };

export const rows: ArtRow[] = [
  packRow('/models/rift/works.glb', 3, {
    rift_ice_block: { build: works.iceBlock },
    rift_lane_mouth: { build: works.laneMouth },
    rift_kerb: { build: works.kerb },
    rift_debris: { build: works.debris },
  }),
  ...Object.entries(themes).map(([theme, pieces]) =>
    packRow(
      `/models/rift/${theme}.glb`,
      3,
      Object.fromEntries(Object.entries(pieces).map(([name, build]) => [`${theme}_${name}`, { build }])),
    ),
  ),
];
