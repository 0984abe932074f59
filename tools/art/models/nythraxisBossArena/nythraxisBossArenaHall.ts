// What shows of the first king under the mountain, who has broken into his own hall. His skull is shaped where it stands.

import { Matrix4 } from 'three';
import type { ArtRow } from '../../pipeline/artRow';
import { crownGold, rage, soul } from '../nythraxisCrypt/royalPaints';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const oldBone = p.paint('king_bone', 0xcfc3a8, 'Plaster');
const darkBone = p.paint('king_bone_dark', 0x8f8273, 'Plaster');

/** What a skull has that is 4 high and 3.6 wide: its upper teeth, the light in its eyes, and a crown. */
const kingCrown = (model: SolidModel): void => model.within(new Matrix4().makeScale(6, 6, 6), () => crownSkull(model));

function crownSkull(model: SolidModel): void {
  for (const [k, turn] of spread(-0.98, 0.98, 12).entries()) {
    if (k === 3 || k === 8) continue;
    const [x, z] = [1.06 * Math.sin(turn), 1.62 * Math.cos(turn)];
    model.box(at(x, 0.02 + model.stray(0.03), z, turn), [0.2, 0.5 + model.stray(0.05), 0.2], oldBone, {
      bevel: 0.03,
      taper: 1.1,
    });
  }
  for (const side of bothSides) {
    model.lump(at(side * 0.71, 1.7, 0.98), [0.15, 0.15, 0.1], rage, { rough: 0.05 });
  }
  model.within(at(0, 2.78, -0.02, 0.1, 0.1, 0.06), () => {
    model.turned(
      at(0, 0, 0),
      [
        [1.84, 0],
        [1.9, 0.04],
        [1.88, 0.42],
        [1.94, 0.46],
        [1.8, 0.5],
      ],
      crownGold,
      { sides: 22, rough: 0.004 },
    );
    for (const [k, turn] of around(11).entries()) {
      const whole = k % 4 !== 2;
      const place = at(1.84 * Math.sin(turn), 0.46, 1.84 * Math.cos(turn), turn, -0.06);
      model.box(place, [0.5, whole ? 1.15 + 0.35 * (k % 2) : 0.4, 0.16], crownGold, {
        taper: whole ? 0.12 : 0.8,
        bevel: 0.02,
      });
      if (k % 2 === 0)
        model.lump(at(1.95 * Math.sin(turn), 0.23, 1.95 * Math.cos(turn)), [0.11, 0.13, 0.08], soul, { rough: 0 });
    }
  });
}

function bonePole(model: SolidModel, from: Triple, to: Triple, radius: number): void {
  model.pole(from, to, radius * 0.72, oldBone, { sides: 7 });
  for (const point of [from, to]) model.lump(at(...point), [radius, radius, radius], oldBone, { rough: 0.1 });
}

/** Grips the top of a wall that is 2 high and whose front is at z = 0.3. */
const kingHand =
  (side: number) =>
  (model: SolidModel): void => {
    const knuckles = [-0.95, -0.32, 0.32, 0.92];
    const wrist: Triple = [0.1 * side, 2.55, -2.1];
    for (const [k, x] of knuckles.entries()) {
      const reach = [0.86, 1, 0.96, 0.78][k];
      const knuckle: Triple = [x, 2.62 + 0.08 * reach, -0.35];
      const bend: Triple = [1.1 * x, 2.42, 0.62 + 0.1 * reach];
      const joint: Triple = [1.13 * x, 2.42 - 0.78 * reach, 0.7];
      bonePole(model, wrist, knuckle, 0.19);
      bonePole(model, knuckle, bend, 0.21);
      bonePole(model, bend, joint, 0.18);
      model.pole(joint, [1.13 * x, 2.42 - 1.3 * reach, 0.46], 0.14, darkBone, { taper: 0.15, sides: 6 });
    }
    const thumb: Triple = [-1.5 * side, 2.35, -0.3];
    bonePole(model, wrist, thumb, 0.2);
    bonePole(model, thumb, [-1.72 * side, 2.1, 0.6], 0.19);
    model.lump(at(...wrist), [0.6, 0.36, 0.42], oldBone, { rough: 0.12 });
    for (const out of [-0.2, 0.24])
      bonePole(model, [wrist[0] + out, wrist[1], wrist[2]], [wrist[0] + out + 0.8 * side, 6.4, -5.4], 0.27);
  };

const basalt = p.paint('throne_stone', 0x5b5664, 'Stone');
const paleBasalt = p.paint('throne_stone_pale', 0x77707f, 'Stone');

/** Its back alone: a fan of blades about a dead king's head, 15 high. */
function kingThrone(model: SolidModel): void {
  for (const side of bothSides)
    for (const [k, [x, height, lean, width]] of [
      [2.1, 13.4, 0.06, 2.3],
      [4.5, 11.2, 0.15, 2.1],
      [6.7, 8.8, 0.26, 1.9],
      [8.7, 6.2, 0.4, 1.7],
    ].entries()) {
      const place = at(side * x, 0, -0.55 * k, side * 0.14 * k, 0, -side * lean);
      model.box(place, [width, height, 0.9], k % 2 ? basalt : paleBasalt, { taper: 0.62, bevel: 0.1 });
      model.within(place, () =>
        model.box(at(0, height - 0.1, 0), [0.62 * width, 1.5, 0.55], basalt, { taper: 0.08, bevel: 0.03 }),
      );
    }
  model.box(at(0, 0, -0.4), [2.7, 14.6, 1], paleBasalt, { taper: 0.6, bevel: 0.1 });
}

export const rows: ArtRow[] = [
  packRow('/models/dungeon/nythraxis_boss_arena.glb', 3, {
    king_crown: { build: kingCrown },
    king_hand_A: { build: kingHand(-1) },
    king_hand_B: { build: kingHand(1) },
    king_throne: { build: kingThrone },
  }),
];
