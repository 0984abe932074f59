// What the wardens have found, filed and left as it was: the days that somebody counted, the tunnels that somebody dug, and
// the holes that somebody made in the walls, each bricked up again to the very outline of whoever went through.

import { Color } from 'three';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, stripBetween, type Triple } from '../stonework';

type Spot = readonly [x: number, z: number];

const scratch = new Color(0xd9d5c8);
const earth = new Color(0x6d4d35);
const clod = new Color(0x8a6444);
const pit = new Color(0x060403);
const brick = new Color(0xc0583c);
const mortar = new Color(0xcfc6b4);
const mud = new Color(0x33200f);

const GROUND = 0.15; // yards: on the flags

/** Bundles of five, in rows, from wall to wall. Here and there a day was lost. */
export function makeTally(half: number, isFree: (x: number, z: number) => boolean): Mould {
  const work = new Stonework();
  const mark = (from: Spot, to: Spot, tone: number) =>
    work.face(
      stripBetween(from, to, 0.085).map(([x, z]): Triple => [x, GROUND, z]),
      scratch,
      tone,
    );
  for (let row = 0, z = half; z > -half; row++, z -= 1.62)
    for (let k = 0, x = half; x > -half + 1.2; k++, x -= 1.95) {
      const draw = drawAt(k, row);
      if (draw < 0.1 || !isFree(x - 0.6, z)) continue;
      const tone = 0.55 + 0.4 * drawAt(row, k);
      const last = draw > 0.93 ? 2 : 4;
      for (let day = 0; day < last; day++) {
        const [at, askew] = [x - 0.36 * day, 0.1 * (drawAt(x, day + z) - 0.5)];
        mark([at + askew, z - 0.5], [at - askew, z + 0.48], tone);
      }
      if (last === 4) mark([x + 0.28, z - 0.3], [x - 1.36, z + 0.3], tone);
    }
  return work.mould();
}

/** One lane round the cell, for health: two lines, chevrons that say which way, and a chequered start. */
export function makeTrack(inner: number, wide: number): Mould {
  const work = new Stonework();
  const line = (from: Spot, to: Spot, width: number, tone: number) =>
    work.face(
      stripBetween(from, to, width).map(([x, z]): Triple => [x, GROUND, z]),
      scratch,
      tone,
    );
  for (const half of [inner, inner + wide])
    for (let side = 0; side < 4; side++)
      for (let at = -half; at < half - 0.1; at += half / 16) {
        // Feet have taken most of the paint in places.
        const worn = drawAt(at + side, half);
        if (worn < 0.12) continue;
        const turned = ([a, b]: Spot): Spot =>
          side === 0 ? [a, b] : side === 1 ? [b, -a] : side === 2 ? [-a, -b] : [-b, a];
        line(turned([at, half]), turned([at + half / 16, half]), 0.17, 0.45 + 0.4 * worn);
        if (half > inner || Math.round((at / half) * 16) % 4 !== 0) continue;
        for (const aside of [-0.55, 0.55])
          line(
            turned([at - 0.5, half + wide / 2 + aside]),
            turned([at + 0.25, half + wide / 2]),
            0.2,
            0.4 + 0.3 * worn,
          );
      }
  for (let row = 0; row < 3; row++)
    for (let k = 0; k < 6; k++)
      if ((row + k) % 2)
        line([6 + 0.34 * row, -inner - (wide * k) / 6], [6 + 0.34 * row, -inner - (wide * (k + 1)) / 6], 0.34, 0.8);
  return work.mould();
}

/** Of somebody in a hurry. */
export function makeFootprints(way: readonly Spot[]): Mould {
  const work = new Stonework();
  for (let k = 1, foot = 0; k < way.length; k++) {
    const [[ax, az], [bx, bz]] = [way[k - 1], way[k]];
    const length = Math.hypot(bx - ax, bz - az);
    const [dx, dz] = [(bx - ax) / length, (bz - az) / length];
    for (let at = 0.4; at < length; at += 1.15, foot++) {
      const aside = foot % 2 ? 0.3 : -0.3;
      const [x, z] = [ax + dx * at + dz * aside, az + dz * at - dx * aside];
      for (const [from, to, width] of [
        [-0.42, -0.16, 0.28],
        [-0.06, 0.42, 0.38],
      ])
        work.face(
          stripBetween([x + dx * from, z + dz * from], [x + dx * to, z + dz * to], width).map(
            ([px, pz]): Triple => [px, GROUND, pz],
          ),
          mud,
        );
    }
  }
  return work.mould();
}

/** Where somebody has dug: earth heaved up between the flags, with an open hole at both ends. */
export function makeTunnel(way: readonly Spot[]): Mould {
  const work = new Stonework();
  const points: Spot[] = [];
  for (let k = 1; k < way.length; k++) {
    const [[ax, az], [bx, bz]] = [way[k - 1], way[k]];
    const steps = Math.max(1, Math.round(Math.hypot(bx - ax, bz - az) / 0.8));
    for (let step = 0; step < steps; step++) points.push([lerp(ax, bx, step / steps), lerp(az, bz, step / steps)]);
  }
  points.push(way[way.length - 1]);
  const across = (k: number, out: number, y: number): Triple => {
    const [from, to] = [points[Math.max(0, k - 1)], points[Math.min(points.length - 1, k + 1)]];
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const reach = out * (0.85 + 0.5 * drawAt(k, out));
    return [
      points[k][0] + ((to[1] - from[1]) / length) * reach,
      y,
      points[k][1] - ((to[0] - from[0]) / length) * reach,
    ];
  };
  const heights = points.map((_, k) => GROUND + 0.2 + 0.16 * drawAt(k, way[0][0]));
  for (let k = 1; k < points.length; k++) {
    const profile: (readonly [number, number, number])[] = [
      [0.72, GROUND - 0.04, GROUND - 0.04],
      [0.3, heights[k - 1], heights[k]],
      [-0.3, heights[k - 1] - 0.03, heights[k] - 0.03],
      [-0.72, GROUND - 0.04, GROUND - 0.04],
    ];
    for (let side = 1; side < 4; side++) {
      const [[o0, a0, b0], [o1, a1, b1]] = [profile[side - 1], profile[side]];
      work.face(
        [across(k - 1, o0, a0), across(k, o0, b0), across(k, o1, b1), across(k - 1, o1, a1)],
        side === 2 ? clod : earth,
        0.75 + 0.4 * drawAt(k, side),
      );
    }
  }
  for (const end of [points[0], points[points.length - 1]]) hole(work, end);
  return work.mould();
}

function hole(work: Stonework, [x, z]: Spot): void {
  const count = 11;
  const at = (out: number, y: number, k: number): Triple => {
    const turn = (FULL_TURN * k) / count;
    const reach = out * (0.88 + 0.24 * drawAt(k % count, x));
    return [x + reach * Math.sin(turn), y, z + reach * Math.cos(turn)];
  };
  const rim = Array.from({ length: count }, (_, k) => GROUND + 0.24 + 0.2 * drawAt(k, z));
  for (let k = 0; k < count; k++) {
    const next = (k + 1) % count;
    work.face(
      [at(1.7, GROUND - 0.04, k), at(1.7, GROUND - 0.04, k + 1), at(1.15, rim[next], k + 1), at(1.15, rim[k], k)],
      earth,
      0.8 + 0.4 * drawAt(k, 1),
    );
    work.face(
      [at(1.15, rim[k], k), at(1.15, rim[next], k + 1), at(0.82, GROUND + 0.02, k + 1), at(0.82, GROUND + 0.02, k)],
      earth,
      0.35,
    );
    work.face([at(0.84, GROUND + 0.02, k), at(0.84, GROUND + 0.02, k + 1), [x, GROUND + 0.02, z]], pit);
  }
}

/** Whether a point of the wall was in somebody's way; he was a yard high, and ran with his arms up. */
type Outline = (u: number, v: number) => boolean;
const along = (u: number, v: number, ax: number, ay: number, bx: number, by: number, radius: number): boolean => {
  const [dx, dy] = [bx - ax, by - ay];
  const share = Math.min(1, Math.max(0, ((u - ax) * dx + (v - ay) * dy) / (dx * dx + dy * dy)));
  return Math.hypot(u - ax - share * dx, v - ay - share * dy) < radius;
};

export const runaways = {
  man: (u, v) =>
    Math.hypot(u, v - 0.86) < 0.105 ||
    along(u, v, 0, 0.44, 0, 0.66, 0.14) ||
    [-1, 1].some(
      (side) =>
        along(side * u, v, 0.1, 0.68, 0.3, 0.72, 0.055) ||
        along(side * u, v, 0.3, 0.72, 0.33, 0.97, 0.05) ||
        along(side * u, v, 0.07, 0.4, 0.2, 0.02, 0.075),
    ),
  ogre: (u, v) =>
    Math.hypot(u, v - 0.8) < 0.12 ||
    Math.hypot(u, 0.9 * (v - 0.46)) < 0.25 ||
    [-1, 1].some(
      (side) =>
        along(side * u, v, 0.08, 0.86, 0.17, 1, 0.035) ||
        along(side * u, v, 0.2, 0.62, 0.42, 0.66, 0.08) ||
        along(side * u, v, 0.42, 0.66, 0.44, 0.92, 0.08) ||
        along(side * u, v, 0.13, 0.3, 0.17, 0.02, 0.1),
    ),
  /** Nobody has claimed it. */
  sheep: (u, v) =>
    Math.hypot(0.62 * u, v - 0.58) < 0.29 ||
    Math.hypot(u - 0.56, v - 0.74) < 0.15 ||
    along(u, v, 0.5, 0.86, 0.4, 0.95, 0.05) ||
    [-0.3, -0.16, 0.18, 0.32].some((leg) => along(u, v, leg, 0.35, leg, 0.02, 0.05)),
} satisfies Record<string, Outline>;

/** New bricks in an old wall, on the x-y plane, seen from +z. */
export function makePatch(outline: Outline, size: number): Mould {
  const work = new Stonework();
  const [wide, high, gap] = [0.38, 0.19, 0.022];
  for (let row = 0; row * high < 1.05 * size; row++)
    for (let k = -17; k <= 17; k++) {
      const [x, y] = [(k + (row % 2) / 2) * wide, (row + 0.5) * high];
      if (!outline(x / size, y / size)) continue;
      const out = 0.07 + 0.05 * drawAt(k, row + size);
      const block = (inset: number, z: number): Triple[] => {
        const [halfX, halfY] = [wide / 2 - inset, high / 2 - inset];
        return [
          [x - halfX, y - halfY, z],
          [x + halfX, y - halfY, z],
          [x + halfX, y + halfY, z],
          [x - halfX, y + halfY, z],
        ];
      };
      const [left, right, rightTop, leftTop] = block(gap, out);
      const tone = 0.72 + 0.45 * drawAt(row, k + size);
      // It stands in far too much mortar.
      work.face(block(-0.06, 0.05), mortar);
      work.face([left, right, rightTop, leftTop], brick, tone);
      work.face([leftTop, rightTop, ...block(gap, 0).slice(2)], brick, 1.25 * tone);
    }
  return work.mould();
}
