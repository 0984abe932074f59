// Ribbed vaults over a grid of pillars and walls. They are seen from below only: from above one looks into the hall.

import type { HallLayout } from '../../game/content/instances/rooms';
import { clamp } from '../../game/content/shared/numbers';
import { drawAt } from './dressings';
import type { Mould } from './moulds';
import { MASONRY, Stonework, type Triple } from './stonework';

export interface Rise {
  /** Heights at which the ribs leave the pillars, and meet. */
  spring: number;
  crown: number;
  /** Of its ribs and stones. */
  size: number;
}

/** Low, for the usual camera sees little above its horizon. */
const USUAL: Rise = { spring: 4.9, crown: 14, size: 1 };
/** How steeply a rib leaves its pillar. */
const STEEPNESS = 1.75;
const RIB = { half: 0.34, depth: 0.62, steps: 7 };

interface Span {
  from: number;
  middle: number;
  half: number;
  /** The higher, the rounder. */
  power: number;
}

const spansOf = (lines: readonly number[], rise: number): Span[] =>
  lines.slice(1).map((to, k) => {
    const from = lines[k];
    const half = (to - from) / 2;
    return { from, middle: from + half, half, power: clamp((STEEPNESS * half) / rise, 1.3, 2.7) };
  });

const risen = ({ middle, half, power }: Span, at: number): number =>
  1 - Math.min(1, Math.abs(at - middle) / half) ** power;

/** How far from its middle a span has come up by a share of the rise. */
const outAt = ({ half, power }: Span, share: number): number => half * (1 - share) ** (1 / power);

type Ground = Pick<HallLayout, 'wallX' | 'zMin' | 'zMax' | 'pillars'>;

/** Between the lines on which walls and rows of pillars stand. */
function fieldsOf({ wallX, zMin, zMax, pillars }: Ground, { spring, crown }: Rise) {
  const linesOf = (places: readonly number[]) => [...new Set(places)].sort((a, b) => a - b);
  const xs = linesOf([-wallX, ...pillars.map(({ x }) => x), wallX]);
  const zs = linesOf([zMin, ...pillars.map(({ z }) => z), zMax]);
  const rise = crown - spring;
  return { xs, zs, rise, across: spansOf(xs, rise), along: spansOf(zs, rise) };
}

/** How high it hangs over a point. */
export function vaultOver(ground: Ground, rise: Rise): (x: number, z: number) => number {
  const { across, along } = fieldsOf(ground, rise);
  const most = (spans: readonly Span[], at: number) => Math.max(...spans.map((span) => risen(span, at)));
  return (x, z) => rise.spring + (rise.crown - rise.spring) * Math.max(most(across, x), most(along, z));
}

/** `isFallen` says where a vault has come down. */
export function makeVaults(
  ground: Ground,
  isFallen = (_x: number, _z: number) => false,
  { spring, crown, size }: Rise = USUAL,
  /** What is between the ribs. */
  cells = MASONRY,
): Mould {
  const { xs, zs, rise, across, along } = fieldsOf(ground, { spring, crown, size });
  const shell = new Stonework();

  for (const x of across)
    for (const z of along) {
      const height = (px: number, pz: number) => spring + rise * Math.max(risen(x, px), risen(z, pz));
      const columns = Math.max(4, Math.round(x.half / (2 * size)) * 2);
      const rows = Math.max(4, Math.round(z.half / (1.8 * size)) * 2);
      const point = (i: number, j: number): Triple => {
        const [px, pz] = [x.from + (2 * x.half * i) / columns, z.from + (2 * z.half * j) / rows];
        return [px, height(px, pz), pz];
      };
      for (let i = 0; i < columns; i++)
        for (let j = 0; j < rows; j++) {
          const corners = [point(i, j), point(i + 1, j), point(i + 1, j + 1), point(i, j + 1)];
          const [mx, mz] = [(corners[0][0] + corners[2][0]) / 2, (corners[0][2] + corners[2][2]) / 2];
          if (isFallen(mx, mz)) continue;
          shell.face(corners, cells, 0.5 + 0.18 * drawAt(mx, mz));
        }
    }

  /** From where it leaves its pillar to where it meets the others. */
  const rib = (way: readonly Triple[], breadth: number) => {
    const half = RIB.half * size * breadth;
    for (let k = 1; k < way.length; k++) {
      const [a, b] = [way[k - 1], way[k]];
      if (isFallen((a[0] + b[0]) / 2, (a[2] + b[2]) / 2)) continue;
      const [dx, dz] = [b[0] - a[0], b[2] - a[2]];
      const flat = Math.hypot(dx, dz) || 1;
      const [sx, sz] = [(-dz / flat) * half, (dx / flat) * half];
      const slope = Math.hypot(dx, dz, b[1] - a[1]);
      // Thick against its own way, not against the upright.
      const [ix, iy, iz] = [
        (((b[1] - a[1]) / slope) * dx) / flat,
        -flat / slope,
        (((b[1] - a[1]) / slope) * dz) / flat,
      ].map((part) => part * RIB.depth * size);
      const at = (p: Triple, side: number, deep: number): Triple => [
        p[0] + side * sx + deep * ix,
        p[1] + deep * iy,
        p[2] + side * sz + deep * iz,
      ];
      const tone = 0.74 + 0.2 * drawAt(a[0] + a[1], a[2]);
      const sections = [
        [1, -0.3, 0.62, 1, 0.86],
        [0.62, 1, -0.62, 1, 1],
        [-0.62, 1, -1, -0.3, 0.86],
      ];
      for (const [s0, d0, s1, d1, shade] of sections)
        shell.face([at(a, s0, d0), at(a, s1, d1), at(b, s1, d1), at(b, s0, d0)], MASONRY, tone * shade);
    }
  };

  const shares = Array.from({ length: RIB.steps + 1 }, (_, k) => Math.sin((k / RIB.steps) * (Math.PI / 2)) ** 1.3);
  // From each corner of each field to its middle, and along the arches between the fields.
  for (const x of across)
    for (const z of along)
      for (const sx of [-1, 1])
        for (const sz of [-1, 1]) {
          const groin = shares.map(
            (up): Triple => [x.middle + sx * outAt(x, up), spring + rise * up, z.middle + sz * outAt(z, up)],
          );
          rib(groin, 0.8);
        }
  for (const line of zs.slice(1, -1))
    for (const x of across)
      for (const side of [-1, 1])
        rib(
          shares.map((up): Triple => [x.middle + side * outAt(x, up), spring + rise * up, line]),
          1.5,
        );
  for (const line of xs.slice(1, -1))
    for (const z of along)
      for (const side of [-1, 1])
        rib(
          shares.map((up): Triple => [line, spring + rise * up, z.middle + side * outAt(z, up)]),
          1.2,
        );
  return shell.mould();
}
