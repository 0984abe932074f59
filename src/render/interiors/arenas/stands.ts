// What rises behind an arena's walls: rows of stone seats on all four sides, round at the corners.

import { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Breach } from '../givingWay';
import { Stonework, type Triple } from '../stonework';

const QUARTER = Math.PI / 2;
const SECTION = 6.4; // yards of a side
const FAN = 5; // sections of a corner
export const ROWS = 9;
const FIRST = { out: 0.7, y: 2.9 };
const ROW = { deep: 1.75, high: 0.92 };
/** The wall with arches behind the last row. */
export const GALLERY = { out: FIRST.out + ROWS * ROW.deep, foot: FIRST.y + ROWS * ROW.high, high: 5.4 };

/** Where a row begins: yards behind the wall, and above the sand. */
export const rowAt = (row: number) => ({ out: FIRST.out + row * ROW.deep, y: FIRST.y + row * ROW.high });
export const ROW_DEPTH = ROW.deep;

/** A place on the wall's line, and the way out of the arena from there. */
interface Station extends Point {
  turn: number;
}

/** What is seen only from before one side of the wall, or from before a corner. */
export interface Bank {
  from: Breach;
  stations: readonly Station[];
}

export const outFrom = ({ x, z, turn }: Station, out: number, y: number): Triple => [
  x + out * Math.sin(turn),
  y,
  z + out * Math.cos(turn),
];

/** Each side and each corner, walked so that the seats are to the left. */
export function banksOf({ wallX, zMin, zMax }: HallLayout): Bank[] {
  const corners: Point[] = [
    { x: wallX, z: zMax },
    { x: -wallX, z: zMax },
    { x: -wallX, z: zMin },
    { x: wallX, z: zMin },
  ];
  return corners.flatMap((from, side): Bank[] => {
    const to = corners[(side + 1) % 4];
    const turn = -side * QUARTER;
    const count = Math.round(Math.hypot(to.x - from.x, to.z - from.z) / SECTION);
    const along = Array.from({ length: count + 1 }, (_, k) => ({
      x: lerp(from.x, to.x, k / count),
      z: lerp(from.z, to.z, k / count),
      turn,
    }));
    const fan = Array.from({ length: FAN + 1 }, (_, k) => ({ ...to, turn: turn - (QUARTER * k) / FAN }));
    return [
      { from: { ...from, yaw: turn + Math.PI }, stations: along },
      { from: { ...to, yaw: turn - QUARTER / 2 + Math.PI }, stations: fan },
    ];
  });
}

const stone = new Color(0xb9a68c);
const soot = new Color(0x5d5350);
const dark = new Color(0x1c1412);
const glow = new Color(0x6e3410);

/** Steps, a stair now and then, and a gallery on top of them, from which some stones are missing. */
export function makeStands({ stations }: Bank, isStair: (station: number) => boolean): Stonework {
  const work = new Stonework();
  for (let k = 1; k < stations.length; k++) {
    const [a, b] = [stations[k - 1], stations[k]];
    const place = outFrom(a, 10, 0);
    const burnt = drawAt(place[0], place[2]);
    const body = stone.clone().lerp(soot, 0.15 + 0.55 * burnt ** 2);
    const riser = (out: number, from: number, to: number, tone: number, colour = body) =>
      work.face([outFrom(a, out, from), outFrom(b, out, from), outFrom(b, out, to), outFrom(a, out, to)], colour, tone);
    const tread = (from: number, to: number, y: number, tone: number) =>
      work.face([outFrom(a, from, y), outFrom(b, from, y), outFrom(b, to, y), outFrom(a, to, y)], body, tone);
    for (let row = 0; row < ROWS; row++) {
      const { out, y } = rowAt(row);
      const tone = 0.8 + 0.2 * drawAt(row, place[0] + place[2]);
      riser(out, y - ROW.high, y - 0.14, 0.52 * tone);
      riser(out - 0.06, y - 0.14, y, 1.1 * tone);
      tread(out - 0.06, out + ROW.deep, y, 0.82 * tone);
    }
    if (isStair(k))
      for (let step = 0; step < 2 * ROWS; step++) {
        const out = FIRST.out + 0.5 * step * ROW.deep;
        const y = FIRST.y + 0.5 * (step - 1) * ROW.high;
        const at = (share: number, further: number, height: number): Triple => {
          const [from, to] = [outFrom(a, further, height), outFrom(b, further, height)];
          return [lerp(from[0], to[0], share), height, lerp(from[2], to[2], share)];
        };
        const [low, high] = [y, y + 0.5 * ROW.high + 0.03];
        work.face([at(0.34, out, low), at(0.66, out, low), at(0.66, out, high), at(0.34, out, high)], body, 0.7);
        work.face(
          [at(0.34, out, high), at(0.66, out, high), at(0.66, out + 1.8, high), at(0.34, out + 1.8, high)],
          body,
          1.25,
        );
      }
    arch(work, a, b, body, burnt);
  }
  return work;
}

/** One bay of the gallery: two piers, an arch over the dark, and a cornice that has fallen here and there. */
function arch(work: Stonework, a: Station, b: Station, body: Color, draw: number): void {
  const { out, foot, high } = GALLERY;
  const top = foot + high * (draw > 0.82 ? 0.74 : 1);
  const at = (share: number, y: number, further = 0): Triple => {
    const [from, to] = [outFrom(a, out + further, y), outFrom(b, out + further, y)];
    return [lerp(from[0], to[0], share), y, lerp(from[2], to[2], share)];
  };
  const [left, right, spring] = [0.24, 0.76, foot + 0.5 * high];
  const panel = (from: number, to: number, low: number, up: number, tone: number) =>
    work.face([at(from, low), at(to, low), at(to, up), at(from, up)], body, tone);
  panel(0, left, foot, top, 0.86);
  panel(right, 1, foot, top, 0.86);
  const steps = 6;
  const crown = (share: number): number => spring + 0.26 * high * Math.sin(Math.PI * share) ** 0.7;
  for (let k = 0; k < steps; k++) {
    const [s0, s1] = [k / steps, (k + 1) / steps];
    const [u0, u1] = [lerp(left, right, s0), lerp(left, right, s1)];
    work.face([at(u0, crown(s0)), at(u1, crown(s1)), at(u1, top), at(u0, top)], body, 0.86);
    // The stones of the arch stand out, and catch the light.
    work.face(
      [
        at(u0, crown(s0), -0.12),
        at(u1, crown(s1), -0.12),
        at(u1, crown(s1) + 0.5, -0.12),
        at(u0, crown(s0) + 0.5, -0.12),
      ],
      body,
      1.2,
    );
  }
  // Fires burn somewhere behind.
  const deep = 1.6;
  work.face(
    [at(left, foot, deep), at(right, foot, deep), at(right, top, deep), at(left, top, deep)],
    [glow, glow, dark, dark],
  );
  work.face([at(left, foot), at(left, foot, deep), at(left, spring, deep), at(left, spring)], body, 0.4);
  work.face([at(right, foot, deep), at(right, foot), at(right, spring), at(right, spring, deep)], body, 0.4);
  if (draw <= 0.82) {
    work.face([at(0, top - 0.5, -0.3), at(1, top - 0.5, -0.3), at(1, top, -0.3), at(0, top, -0.3)], body, 1.25);
    work.face([at(0, top - 0.5), at(1, top - 0.5), at(1, top - 0.5, -0.3), at(0, top - 0.5, -0.3)], body, 0.4);
  }
}
