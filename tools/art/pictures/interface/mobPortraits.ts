// Head and shoulders of those whom a dungeon's page names.

import { NodeIO } from '@gltf-transform/core';
import { Box3, Matrix4, Vector3 } from 'three';
import { fnv1aHash, SeededRandom } from '../../../../src/game/content/shared/random';
import { rows as temple } from '../../models/depths/drownedTemple';
import { rows as sanctum } from '../../models/depths/gravewyrmSanctum';
import { rows as crypt } from '../../models/depths/hollowCrypt';
import { rows as royalHall } from '../../models/depths/royalHall';
import { rows as bastion } from '../../models/depths/sunkenBastion';
import { rows as basin } from '../../models/depths/wildheartBasin';
import { rows as peaks } from '../../models/foes/peakFoes';
import type { ArtRow } from '../../pipeline/artRow';
import { modelOf } from '../studio/mesh';
import { photograph } from '../studio/photo';

const SIDE = 128; // pixels
const TURNED = -0.44; // radians, to the left
const bodies = [...crypt, ...bastion, ...sanctum, ...temple, ...royalHall, ...basin, ...peaks];

/** By mob: the body's file, and how far above the head's joint and how wide the picture is, in metres of the file. */
const sitters: Record<string, readonly [file: string, up: number, half: number]> = {
  sexton_marrow: ['crypt_sexton', 0.1, 0.42],
  morthen: ['morthen', 0.14, 0.5],
  knight_commander_olen: ['knight_commander', 0.1, 0.44],
  vael_the_mistcaller: ['fogbinder', 0.06, 0.46],
  choirmother_selthe: ['choirmother', 0.1, 0.42],
  ysolei: ['ysolei', 0.06, 0.5],
  korgath_the_bound: ['korgath', 0, 0.56],
  grand_necromancer_velkhar: ['velkhar', 0.16, 0.46],
  korzul_the_gravewyrm: ['korzul', 0.16, 0.72],
  fallen_captain_aldren: ['captain_aldren', 0.08, 0.4],
  corrupted_priest_malric: ['priest_malric', 0.08, 0.42],
  deathstalker_voss: ['deathstalker_voss', 0.06, 0.36],
  bound_guardian: ['bound_guardian', 0.1, 0.56],
  nythraxis_scourge_of_thornpeak: ['nythraxis', 0.14, 0.6],
  wildheart_beastmaster: ['wildheart_beastmaster', 0.04, 0.54],
  wildheart_high_priest: ['wildheart_high_priest', 0.14, 0.62],
};

async function portrait([file, up, half]: (typeof sitters)[string]): Promise<Uint8Array> {
  const row = bodies.find(({ path }) => path === `/models/creatures/${file}.glb`);
  if (!row) throw new Error(`nobody sits for ${file}`);
  const bytes = await row.make(new SeededRandom(fnv1aHash(row.path)));
  const joints = (await new NodeIO().readBinary(bytes)).getRoot().listNodes();
  const head = joints.find((node) => node.getName() === 'head')?.getWorldTranslation() ?? [0, 1.6, 0];
  const pose = new Matrix4().makeRotationY(TURNED);
  const middle = new Vector3(...head).applyMatrix4(pose);
  middle.y += up;
  const frame = new Box3().setFromCenterAndSize(middle, new Vector3(2 * half, 2 * half, 2 * half));
  const model = await modelOf({ ...row, make: () => bytes });
  return photograph(model, pose, SIDE, 1, frame).encode('webp', 90);
}

export const rows: ArtRow[] = Object.entries(sitters).map(([id, sitter]) => ({
  path: `/ui/mobs/${id}.webp`,
  wave: 3,
  cost: 2,
  make: () => portrait(sitter),
}));
