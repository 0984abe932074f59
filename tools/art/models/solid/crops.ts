// What fields give, as it stands about: bound in sheaves, or round on the ground.

import type { Matrix4 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { bough } from './boughs';
import { at, type Triple } from './faces';
import { lathe, spine } from './lathe';
import type { Paint } from './paints';
import { around, type SolidModel } from './solidModel';

interface Sheaf {
  height: number;
  /** At its foot. */
  radius: number;
  stalks: readonly Paint[];
  cord: Paint;
  /** What its heads are of, if they have ears. */
  ears?: Paint;
  /** How many stalks one sees. */
  count?: number;
}

/** Shares of its height and of its radius: where it stands, where it is tied, and where it falls apart again. */
const SHEAF = [
  { up: 0, out: 1 },
  { up: 0.52, out: 0.58 },
  { up: 0.8, out: 0.82 },
];
/** Of the core that one sees between the stalks. */
const CORE = [...SHEAF.map(({ up, out }) => [up, 0.92 * out]), [0.86, 0]];

/** Stalk beside stalk, tied, and tousled over its cord. It stands on `place`. */
export function sheaf(model: SolidModel, place: Matrix4, look: Sheaf): void {
  const { height, radius, stalks, cord, ears, count = 24 } = look;
  const point = (turn: number, up: number, out: number): Triple => [
    radius * out * Math.sin(turn),
    height * up,
    radius * out * Math.cos(turn),
  ];
  const half = (1.2 * Math.PI) / count;
  const strip = (turn: number, next: number, k: number, rings: number[][]) => {
    const [[low, near], [high, far]] = [rings[k - 1], rings[k]];
    return [point(turn, low, near), point(next, low, near), point(next, high, far), point(turn, high, far)];
  };
  const head = (turn: number, up: number, out: number, wide: number) => {
    const [tip, paint] = [turn + model.stray(3 * half), ears ?? model.pick(stalks)];
    const top = point(tip, 0.95 + model.stray(0.07), out + 0.2 + model.stray(0.28));
    model.sheet([point(turn - wide, up, out), point(turn + wide, up, out), top], paint, 0.85 + model.stray(0.15));
  };
  const stalk = (turn: number) => {
    const [paint, tone, lift] = [model.pick(stalks), 0.8 + model.stray(0.2), 0.12 * model.random()];
    const foot = [0.05 * model.random(), SHEAF[0].out + lift];
    const neck = [SHEAF[2].up + model.stray(0.07), SHEAF[2].out + 0.6 * lift];
    const rings = [foot, [SHEAF[1].up, SHEAF[1].out + 0.6 * lift], neck];
    const [left, right] = [turn - half, turn + half];
    model.face(strip(left, right, 1, rings), paint, [tone, tone, 0.7 * tone, 0.7 * tone]);
    model.face(strip(left, right, 2, rings), paint, [0.6 * tone, 0.6 * tone, tone, tone]);
    head(turn, neck[0], neck[1], half);
  };
  model.within(place, () => {
    for (const turn of around(count)) stalk(turn + model.stray(0.4 * half));
    for (const turn of around(Math.round(count / 2))) head(turn, 0.8, 0.4 + 0.2 * model.random(), 2 * half);
    const sides = around(7);
    for (const turn of sides)
      for (const k of [1, 2, 3]) model.face(strip(turn, turn + sides[1], k, CORE), stalks[0], 0.45);
    const grip = 1.16 * SHEAF[1].out * radius;
    const thick = 0.07 * radius + 0.01 * height;
    for (const turns of [-1, 0])
      lathe(
        model,
        at(0, 0.52 * height + 1.1 * turns * thick, 0),
        [0.9 * grip, 0, grip, 0.3 * thick, 0.9 * grip, thick],
        cord,
        10,
      );
    for (const aside of [-0.35, 0.25])
      model.beam([0, 0.52 * height, grip], [aside * grip, 0.4 * height, 1.3 * grip], 0.6 * thick, cord);
  });
}

/** Shares of its height and of its radius. */
const PUMPKIN = [
  [0, 0.4],
  [0.1, 0.75],
  [0.28, 0.95],
  [0.5, 1],
  [0.71, 0.93],
  [0.88, 0.72],
  [0.97, 0.42],
  [0.92, 0.12],
] as const;
const SMALL = [0, 1, 3, 5, 7];
/** How far a groove lies below the ribs beside it, as a share of its radius, and how light it is. */
const GROOVE = { deep: 0.12, light: 0.66 };

interface PumpkinSkin {
  rows: number;
  turns: readonly number[];
  /** `turn` round it, at one of its rows, and so many yards under its skin. */
  point(turn: number, row: number, under?: number): Triple;
  light(turn: number): number;
}

/** With ribs. */
export function pumpkinSkin([radius, height]: readonly [number, number], lobes: number, isSmall = false): PumpkinSkin {
  const rings = isSmall ? SMALL.map((row) => PUMPKIN[row]) : PUMPKIN;
  const rib = (turn: number) => Math.abs(Math.sin((lobes * turn) / 2)) ** 0.7;
  return {
    rows: rings.length,
    turns: around(lobes * (isSmall ? 2 : 4)),
    point(turn, row, under = 0) {
      const [up, out] = rings[row];
      const reach = radius * out * (1 - GROOVE.deep * (1 - rib(turn))) - under;
      return [reach * Math.sin(turn), height * up, reach * Math.cos(turn)];
    },
    light: (turn) => lerp(GROOVE.light, 1, rib(turn)),
  };
}

/** On the ground, with its stalk. */
export function pumpkin(
  model: SolidModel,
  place: Matrix4,
  radius: number,
  { skin: paint, stalk }: { skin: Paint; stalk: Paint },
): void {
  const height = 1.4 * radius;
  const isSmall = radius < 0.45;
  const { rows, turns, point, light } = pumpkinSkin([radius, height], isSmall ? 6 : 9, isSmall);
  model.within(place, () => {
    for (const turn of turns) {
      const next = turn + turns[1];
      const tones = [light(turn), light(next), light(next), light(turn)];
      for (let row = 1; row < rows; row++)
        model.face([point(turn, row - 1), point(next, row - 1), point(next, row), point(turn, row)], paint, tones);
    }
    const top = 0.9 * height;
    const curl = spine(0, top, 0, 0.05 * radius, top + 0.3 * radius, 0, 0.3 * radius, top + 0.45 * radius, 0);
    bough(model, curl, 0.13 * radius, stalk, { tip: 0.6, sides: 4 });
  });
}
