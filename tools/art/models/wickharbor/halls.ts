// Where Wickharbor works, drinks and is counted. All of it breaks like the houses do, and some of it twice.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { bone } from '../drifthaven/bones';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bench, cask, chest, cowl, halfDoor, pane } from './fittings';
import { porch, roofTop } from './houses';
import {
  chalk,
  door as doors,
  flints,
  greyWood,
  harbourBlue,
  hemp,
  ironwork,
  joint,
  oilskin,
  paleSlab,
  slab,
  tarred,
  wick,
  wool,
} from './paints';
import { coil, rope } from './rigging';
import { chipped, raiseWave, type Side } from './wave';

/** The hat that got away, and came back as a sign. Its brim is long behind, which is to say downwind. */
function souwester(model: SolidModel, [x, y, z]: Triple, size: number, turn = 0): void {
  model.within(at(x, y, z, turn, 0, 0.2).multiply(at(0, 0, 0).makeScale(1.25 * size, size, size)), () => {
    lathe(model, at(0.12, 0, 0), [0, 0.06, 1, -0.1, 1.02, 0, 0.56, 0.2, 0.52, 0.45, 0.34, 0.72, 0, 0.82], oilskin, 10);
    lathe(model, at(0.06, 0.17, 0), [0.6, 0, 0.57, 0.14], harbourBlue, 10);
  });
}

/** A large wave and the one before it. */
function twice(model: SolidModel, lee: Side, long: number, wide: number, crest: number, ropes = 2) {
  const first = 0.44 * long;
  raiseWave(model, lee, {
    long: first,
    wide: 0.96 * wide,
    crest: 0.62 * crest,
    from: [(first - long) / 2, 0],
    ropes: 0,
    open: true,
  });
  const second = 0.7 * long;
  return raiseWave(model, lee, { long: second, wide, crest, from: [(long - second) / 2, 0], ropes });
}

/** There is a seat out of the draught. It is taken. */
export function galeInn(model: SolidModel): void {
  const on = twice(model, 'right', 6, 7, 6.4, 3);
  halfDoor(model, on('front', -0.35, 0), 1.15, 2.05);
  for (const x of [0.15, 0.95]) pane(model, on('front', x - 0.1, 2.9 + 0.2 * x), 0.55, 0.75);
  pane(model, on('front', 0.85, 1.1), 0.6, 0.8);
  for (const z of [-2, 0, 2]) pane(model, on('right', z, 1.15, 0.02), 0.8, 0.9);
  for (const z of [-1.1, 1.1]) pane(model, on('right', z, 3, 0.02), 0.7, 0.8);
  for (const x of [-0.2, 0.7]) pane(model, on('back', x, 1.3), 0.65, 0.8);
  cowl(model, roofTop('right', 1, -2, 5.6), 2.2, 0.36);
  cowl(model, roofTop('right', 1.2, 0.2, 5.9), 1.75, 0.3);
  cowl(model, roofTop('right', -1.6, -1.6, 3.3), 2, 0.26);
  model.beam([0.55, 4.6, 2.9], [0.55, 4.75, 3.55], 0.12, tarred);
  souwester(model, [0.6, 3.95, 3.3], 0.5);
  cask(model, 2.6, 2.9, 0.8);
  cask(model, 2.6, -3, 0.8);
  bench(model, at(2.7, 0, 0, Math.PI / 2), 2);
}

/** For those whom the inn had no seat for, and for the crews that tied up. */
export function leeTavern(model: SolidModel): void {
  const on = twice(model, 'front', 7.9, 9, 8, 3);
  halfDoor(model, on('front', 0, 0), 1.5, 2.3);
  for (const x of [-3.1, -1.75, 1.75, 3.1]) pane(model, on('front', x, 1.2, 0.02), 0.85, 1);
  for (const x of [-2.4, 0, 2.4]) pane(model, on('front', x, 3.9, 0.02), 0.8, 0.95);
  for (const side of ['left', 'right'] as const) {
    pane(model, on(side, 0.9, 1.4), 0.8, 0.95);
  }
  cowl(model, roofTop('front', 1.4, -2.6, 7.2), 3.4, 0.5);
  cowl(model, roofTop('front', 1.7, 2.3, 7.4), 2.5, 0.4);
  cowl(model, roofTop('front', -2, 1, 4.2), 2.4, 0.36);
  model.beam([0, 5.1, 2], [0, 5.4, 3.8], 0.16, tarred);
  souwester(model, [0, 3.95, 3.2], 0.8, -Math.PI / 2);
  for (const side of bothSides) bench(model, at(2.5 * side, 0, 3.4), 2.2);
  for (const [x, z] of [
    [-4.1, 3.3],
    [4.1, 3.2],
    [3.4, 3.6],
  ])
    cask(model, x, z, 0.9);
}

/** Seven ships in. From up there one sees whether they mean to pay. */
export function harbourHall(model: SolidModel): void {
  const on = raiseWave(model, 'left', { long: 8.2, wide: 7.4, crest: 7.2, from: [1, 0], ropes: 3 });
  halfDoor(model, on('front', 0.2, 0), 1.6, 2.4);
  for (const x of [-1.3, 1.9]) pane(model, on('front', x, 1.2), 0.85, 1);
  for (const x of [-0.5, 0.8, 2]) pane(model, on('front', x, 3.7), 0.7, 1.1);
  for (const z of [-2.4, 0, 2.4]) pane(model, on('left', z, 1.2, 0.02), 0.9, 1);
  for (const x of [0, 1.5]) pane(model, on('back', x, 1.4), 0.8, 1);
  bentTower(model, at(0, 0, 0, Math.PI).multiply(at(-2.6, 0, 0)), 15);
  for (const side of bothSides) cask(model, -4.6, 2.6 * side, 0.9);
  chest(model, at(-4.5, 0, 1.4, 0.3), 0.9);
}

const middleOf = (corners: readonly Triple[]): Triple =>
  [0, 1, 2].map((axis) => corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length) as Triple;

/** It was built upright. Its one great window looks down the road, where no spray comes from; toward +x of `place`. */
function bentTower(model: SolidModel, place: ReturnType<typeof at>, height: number): void {
  const sides = 10;
  const [girth, mouth] = [1.55, 2.15];
  const shoulder = height - mouth - 2.1;
  /** Its middle, its way and its size at a share of its length. */
  const joints: [x: number, y: number, lean: number, size: number][] = [
    ...spread(0, 1, 9).map((up): [number, number, number, number] => [
      0.9 * up * up,
      shoulder * up,
      0.16 * up,
      lerp(1.35, 1, Math.min(1, 1.6 * up)) * girth,
    ]),
    [1.35, shoulder + 0.95, 0.55, 1.05 * girth],
    [2.15, shoulder + 1.65, 1.05, 1.15 * girth],
    [3.15, shoulder + 1.95, 1.5, 1.25 * girth],
    [4, shoulder + 1.95, 1.57, mouth],
  ];
  const rings = joints.map(([x, y, lean, size]) =>
    around(sides, 0.5).map((turn): Triple => {
      const [out, across] = [size * Math.cos(turn), size * Math.sin(turn)];
      return [x + out * Math.cos(lean), y - out * Math.sin(lean), across];
    }),
  );
  model.within(place, () => {
    for (let ring = 1; ring < rings.length; ring++)
      for (let side = 0; side < sides; side++) {
        const next = (side + 1) % sides;
        const [low, high] = [rings[ring - 1], rings[ring]];
        const stone = [low[next], low[side], high[side], high[next]];
        model.face(stone, joint, 0.85);
        const laid = stone.map((corner) => between(between(corner, middleOf(stone), 0.05), middleOf(low), -0.03));
        model.face(chipped(model, laid), model.pick(ring % 4 === 0 ? flints : chalk), 0.9 + model.stray(0.08));
      }
    const [x, y] = joints[joints.length - 1];
    model.within(at(x, y, 0, Math.PI / 2), () => {
      model.hoop(at(0, 0, -0.05), mouth + 0.2, 0.42, 0.7, oilskin, 14);
      model.disc(at(0, 0, -0.25), mouth - 0.1, 0.2, wick, 12);
      for (const turn of [0, Math.PI / 2])
        model.within(at(0, 0, 0, 0, 0, turn), () => {
          for (const bar of [-0.75, 0.75]) model.box(at(bar, -0.93 * mouth, 0), [0.14, 1.86 * mouth, 0.12], tarred);
        });
    });
    for (const y of [3.2, 6]) {
      const k = Math.round((8 * y) / shoulder);
      model.hoop(at(joints[k][0], joints[k][1], 0, 0, Math.PI / 2), joints[k][3] + 0.14, 0.2, 0.26, ironwork, 10);
    }
    // Stays, since it was noticed.
    for (const side of bothSides)
      rope(
        model,
        [
          [0.9, shoulder, 1.5 * side],
          [-0.7, 0.5 * shoulder, 2.6 * side],
          [-2.3, 0, 3.6 * side],
        ],
        0.08,
      );
  });
}

/** Greasy wool, sold by weight, which is why nobody dries it first. */
export function woolMarket(model: SolidModel): void {
  const on = raiseWave(model, 'front', { long: 6.8, wide: 7.4, crest: 5.3, open: true, ropes: 3 });
  model.face(
    [
      [-3.2, 0.02, 2],
      [3.2, 0.02, 2],
      [3.2, 0.02, -2],
      [-3.2, 0.02, -2],
    ],
    slab,
  );
  for (const side of bothSides) {
    const cheek: Triple[] = [
      [3.3 * side, 0, 2.1],
      [3.3 * side, 0, -1.2],
      [3.3 * side, 4.3, 0.6],
      [3.3 * side, 4.3, 2.1],
    ];
    model.face(side > 0 ? cheek.reverse() : cheek, tarred, 0.8);
  }
  model.face(
    [
      [-3.3, 0, -1.2],
      [3.3, 0, -1.2],
      [3.3, 4.2, 0.6],
      [-3.3, 4.2, 0.6],
    ],
    tarred,
    0.7,
  );
  for (const x of [-3.3, -1.1, 1.1, 3.3]) {
    model.pole([x, 0, 2.3], [x, 4.25, 2.1], 0.17, greyWood);
    model.beam([x, 3.2, 2.2], [x, 4.1, 1.2], 0.13, greyWood);
  }
  for (const x of spread(-2.58, 2.58, 6))
    model.box(at(x, 0, 2.2), [1.01, 0.95, 0.7], model.pick(x < 2 ? chalk : flints), { vary: 0.1, jitter: 0.04 });
  model.box(at(0, 0.95, 2.25), [6.6, 0.12, 1], greyWood, { closed: true });
  for (const [k, x] of spread(-2.7, 2.7, 7).entries()) {
    if (k % 3 === 2) chest(model, at(x, 1.07, 2.2), 0.55);
    else model.lump(at(x, 1.32, 2.2, k), [0.42, 0.32, 0.36], k % 2 ? wool : hemp, { rough: 0.12 });
  }
  for (const [x, y, z] of [
    [-2.6, 1.1, 0.9],
    [-1.75, 1.1, 0.8],
    [-2.2, 1.7, 0.7],
    [1.9, 1.1, 0.9],
  ])
    model.lump(at(x, y, z), [0.45, 0.36, 0.4], wool, { rough: 0.1 });
  for (const side of ['left', 'right'] as const) pane(model, on(side, 0.3, 1.5), 0.7, 0.8);
  cowl(model, roofTop('front', 0.5, 2.4, 4.5), 1.3, 0.24);
  // What the weighing hangs from.
  model.beam([2.2, 3.7, 1.6], [2.2, 3.9, 3.3], 0.12, ironwork);
  model.lump(at(2.2, 2.7, 3), [0.42, 0.45, 0.4], wool, { rough: 0.1 });
  rope(
    model,
    [
      [2.2, 3.85, 3],
      [2.2, 3.2, 3],
    ],
    0.05,
  );
}

/** Nets are mended here, where they can't blow away. */
export function netLoft(model: SolidModel): void {
  const on = raiseWave(model, 'right', { long: 9.4, wide: 6.7, crest: 6.3, ropes: 3 });
  const door = on('front', 0.2, 0, 0.05);
  model.within(door, () => {
    for (const side of bothSides) {
      model.box(at(1.45 * side, 0, 0), [0.4, 2.9, 0.4], paleSlab);
      for (const x of spread(0.2, 1.1, 4))
        model.box(at(x * side, 0, 0), [0.28, 2.75, 0.12], doors[side > 0 ? 0 : 1], { vary: 0.1 });
      for (const y of [0.5, 2.1]) model.box(at(0.65 * side, y, 0.08), [1.15, 0.12, 0.06], ironwork);
    }
    model.box(at(0, 2.85, 0.05), [3.8, 0.36, 0.55], slab, { closed: true });
  });
  pane(model, on('front', 2.1, 1.3), 0.7, 0.8);
  for (const x of [-0.2, 1.3]) pane(model, on('front', x, 3.9), 0.7, 0.8);
  for (const z of [-2, 0, 2]) pane(model, on('right', z, 1.2, 0.02), 0.85, 0.9);
  for (const x of [0, 1.5]) pane(model, on('back', x, 1.3), 0.8, 0.9);
  cowl(model, roofTop('right', 0.9, -1.6, 5.5), 2.5, 0.4);
  coil(model, at(3.7, 0, 2.2), 0.5, 4);
  coil(model, at(3.9, 0, -2), 0.45, 3);
}

/** For whoever keeps sheep, and wants them where he can see them. */
export function steading(model: SolidModel): void {
  const on = raiseWave(model, 'left', { long: 7.6, wide: 6.2, crest: 5.9 });
  halfDoor(model, on('front', 0.3, 0), 1.1, 2.05);
  pane(model, on('front', 1.75, 1.2), 0.7, 0.8);
  pane(model, on('front', -0.85, 1.2), 0.6, 0.7);
  pane(model, on('front', 0.8, 3.2), 0.8, 0.85);
  for (const z of [-1.7, 1.7]) pane(model, on('left', z, 1.2, 0.02), 0.85, 0.9);
  for (const x of [0.2, 1.4]) pane(model, on('back', x, 1.3), 0.75, 0.85);
  cowl(model, roofTop('left', 0.7, 1.5, 5), 2.7, 0.36);
  cask(model, -3.1, 2.3, 0.8);
  model.lump(at(-3.2, 0.3, -2.2), [0.45, 0.34, 0.42], wool, { rough: 0.12 });
}

/** The eighth ship. She is being built with her back to the sea, so that it comes as a surprise. */
export function slipYard(model: SolidModel): void {
  const on = raiseWave(model, 'back', { long: 7.6, wide: 5.8, crest: 7, from: [0, 2.2], doorway: true });
  porch(model, at(2.2, 0, 0), 3.45, 1.15);
  for (const x of [-1.4, 1.4]) pane(model, on('back', x, 1.3, 0.02), 0.85, 0.95);
  pane(model, on('left', 0.9, 3.4), 0.8, 0.95);
  pane(model, on('right', 0.8, 1.4), 0.8, 0.95);
  cowl(model, roofTop('back', 0.6, 3.4, 6.2), 3.7, 0.42);
  model.within(at(-3.1, 0.45, 0), () => {
    const keel: Triple[] = [
      [0, 1.6, -3.7],
      [0, 0.3, -3],
      [0, 0.1, 0],
      [0, 0.4, 2.6],
      [0, 2.6, 3.7],
    ];
    bone(model, keel, [0.12, 0.16, 0.16, 0.15, 0.12], { paint: tarred, sides: 4, flat: 1 });
    const beam = (z: number) => 1.55 * Math.cos(0.36 * z);
    for (const z of spread(-2.7, 2.7, 8))
      for (const side of bothSides) {
        const rib: Triple[] = [
          [0, 0.15, z],
          [0.75 * beam(z) * side, 0.5, z],
          [beam(z) * side, 1.9 + 0.05 * z * z, z],
        ];
        bone(model, rib, [0.11, 0.1, 0.08], { paint: greyWood, sides: 4, steps: 2, flat: 1 });
      }
    for (const [y, share] of [
      [0.45, 0.72],
      [0.85, 0.88],
      [1.25, 0.95],
    ])
      for (const side of bothSides)
        for (const [k, z] of spread(-2.3, 2.3, 5).slice(1).entries()) {
          const from = z - 1.15;
          const strake: Triple[] = [
            [side * (share * beam(from) + 0.1), y, from],
            [side * (share * beam(z) + 0.1), y, z],
            [side * (share * beam(z) + 0.14), y + 0.36, z],
            [side * (share * beam(from) + 0.14), y + 0.36, from],
          ];
          if (k < 3 || side < 0) model.sheet(strake, y > 1 ? oilskin : harbourBlue, 0.9 + model.stray(0.1));
        }
  });
  for (const z of [-2.4, 0, 2.3]) model.box(at(-3.1, 0, z), [2.2, 0.5, 0.35], tarred);
  for (const side of bothSides) model.beam([-3.1 + 2 * side, 0, 1], [-3.1 + 1.3 * side, 2, 0.8], 0.13, greyWood);
}
