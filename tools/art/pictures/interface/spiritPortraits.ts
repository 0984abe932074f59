// Faces of the spirits of KAL7, for their cards in the sanctuary. Each is taken of the very body that stands on its stage.
import { NodeIO } from '@gltf-transform/core';
import { Box3, Matrix4, Vector3 } from 'three';
import type { ArtRow } from '../../pipeline/artRow';
import { modelOf } from '../studio/mesh';
import { photograph } from '../studio/photo';

const SIDE = 160; // pixels
const TURNED = -0.5; // radians, to the left
/** A card has room for more than a face: horns, wings and shoulders tell one from another. */
const ROOM = 1.75;
const PERSON = [0.11, 0.03, 0.24] as const;
const DEER = [0.1, 0.12, 0.34] as const;
const DRAKE = [0.06, 0.2, 0.46] as const;
const WISP = [0, 0, 0.24] as const;

/** By creature: its body's file, then how far above and ahead of the head's joint to look, and how far around that. */
const sitters: Record<string, readonly [file: string, up: number, ahead: number, radius: number]> = {
  glimmerwisp: ['glimmerwisp', ...WISP],
  duskwisp: ['duskwisp', ...WISP],
  lily_wisp: ['lily_wisp', -0.06, 0, 0.24],
  sporeling_gatherer: ['glub', -0.2, 0.16, 0.42],
  emberkin: ['emberkin', 0.16, 0.03, 0.28],
  mushroom_pixie: ['mushroom_pixie', 0.26, 0.04, 0.42],
  orchard_treant: ['orchard_treant', -0.02, 0.2, 0.42],
  deepfen_spearjaw: ['spearjaw', 0.08, 0.2, 0.34],
  gloam_fox: ['fox', 0.06, 0.08, 0.2],
  necromancy_gravewing: ['dragonevolved', 0.04, 0.1, 0.3],
  dragonkin_whelp: ['dragonkin_whelp', 0.12, 0.36, 0.7],
  water_elemental: ['water_elemental', 0.2, 0.1, 0.42],
  gloomshade: ['gloomshade', 0.08, 0.04, 0.3],
  warlock_imp: ['emberkin', 0.16, 0.03, 0.28],
  veiled_stag: ['veiled_stag', ...DEER],
  ancient_guardian: ['ancient_guardian', 0.14, 0.08, 0.28],
  gilded_stag: ['gilded_stag', ...DEER],
  nightkin_stargazer: ['nightkin', ...PERSON],
  pyre_colossus: ['pyre_colossus', 0.1, 0.08, 0.3],
  cindraleth_maw_matriarch: ['dragonkin_matriarch', ...DRAKE],
  aurelhorn: ['aurelhorn', ...DEER],
  barrow_king: ['barrow_king', ...PERSON],
  rift_boss_ritualist: ['velkor', 0.24, 0.03, 0.2],
  frostmane_yeti: ['yeti', 0.16, 0.1, 0.36],
  drakemaw_broodlord: ['dragonkin_broodlord', ...DRAKE],
  sister_nhalia: ['sister_nhalia', ...PERSON],
  warlock_voidwalker: ['demonalt', 0.08, 0.08, 0.3],
  the_topiary_bull: ['topiary_bull', 0.02, 0.18, 0.46],
  stable_horse: ['stable_horse', -0.08, 0.14, 0.36],
};

const bodyOf = (file: string) => `/models/creatures/${file}.glb`;

async function portrait(bytes: Uint8Array, [, up, ahead, radius]: (typeof sitters)[string]): Promise<Uint8Array> {
  const joints = (await new NodeIO().readBinary(bytes)).getRoot().listNodes();
  const head = joints.find((node) => node.getName() === 'head');
  if (!head) throw new Error('a spirit without a head');
  const place = new Matrix4().fromArray(head.getWorldMatrix());
  const pose = new Matrix4().makeRotationY(TURNED);
  const face = new Vector3(0, up, ahead).applyMatrix4(place).applyMatrix4(pose);
  const side = 2 * radius * ROOM * place.getMaxScaleOnAxis();
  const model = await modelOf({ path: '', wave: 3, make: () => bytes });
  const frame = new Box3().setFromCenterAndSize(face, new Vector3(side, side, side));
  return photograph(model, pose, SIDE, 1, frame).encode('webp', 88);
}

export const rows: ArtRow[] = Object.entries(sitters).map(([id, sitter]) => ({
  path: `/ui/mobs/${id}.webp`,
  wave: 3,
  cost: 2,
  from: [bodyOf(sitter[0])],
  make: (_, [body] = []) => portrait(body, sitter),
}));
