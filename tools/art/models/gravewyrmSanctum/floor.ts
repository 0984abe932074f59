// The ground on which a wyrm once breathed out: slabs that split along its breath, glazed before its mouth and under ash
// toward the walls.

import { distanceToSegment } from '../../../../src/game/content/shared/geometry';
import { fractalNoise, hash01 } from '../../../../src/game/content/shared/noise';
import { clamp01, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { GlbMesh } from '../kit/glb';
import { seamWays } from './seam';

type Flat = readonly [x: number, z: number];
type Colour = readonly [r: number, g: number, b: number];

interface Corner {
  (x: number, y: number, z: number, normal: readonly number[], colour: readonly number[]): number;
  count(): number;
}

/** A part of the hall, and from where its slabs split. */
interface Stretch {
  heart: Flat;
  /** Left out around it. */
  hole: number;
}
const BEFORE_HEAD: Stretch = { heart: [0, 71], hole: 4 };
const BEHIND_HEAD: Stretch = { heart: [0, 146], hole: 9 };
const HEAD = 67;
const [Z_MIN, Z_MAX] = [-19.5, 158.5];

const HALF_WIDTH = 22.6;
/** Beyond, the temple's own flags lie. */
const SLABS_TO = 18.4;
const JOINT = 0.025;
const SLAB = { along: 6.4, across: 4.4 };
const SALT = 6107;

const EMBERED: Colour = [0.044, 0.041, 0.05];
const BASALT: Colour = [0.086, 0.08, 0.088];
const PALE: Colour = [0.145, 0.135, 0.135];
const ASH: Colour = [0.32, 0.3, 0.27];

/** What is left of a convex outline on the near side of a line: `n` points away from what is kept. */
function clip(outline: Flat[], [px, pz]: Flat, [nx, nz]: Flat): Flat[] {
  const kept: Flat[] = [];
  for (const [k, a] of outline.entries()) {
    const b = outline[(k + 1) % outline.length];
    const da = (a[0] - px) * nx + (a[1] - pz) * nz;
    const db = (b[0] - px) * nx + (b[1] - pz) * nz;
    if (da <= 0) kept.push(a);
    if (da < 0 !== db < 0 && da !== db) {
      const share = da / (da - db);
      kept.push([lerp(a[0], b[0], share), lerp(a[1], b[1], share)]);
    }
  }
  return kept;
}

interface Seed {
  place: Flat;
  stretch: Stretch;
}

/** Rings of points about the heart, strayed so far that no joint runs on. */
function seedsOf(stretch: Stretch): Seed[] {
  const { heart, hole } = stretch;
  const found: Seed[] = [];
  const farthest = Math.max(heart[1] - Z_MIN, Z_MAX - heart[1]) + HALF_WIDTH;
  for (let radius = hole + 1, ring = 0; radius < farthest; ring++) {
    const step = SLAB.along * (0.75 + 0.5 * hash01(ring, 3, SALT));
    const count = Math.round((2 * Math.PI * radius) / SLAB.across);
    for (let k = 0; k < count; k++) {
      const angle = ((k + 0.5 * (ring % 2) + 0.62 * (hash01(ring, k, SALT) - 0.5)) / count) * 2 * Math.PI;
      const reach = radius + step * 0.85 * (hash01(k, ring, SALT + 1) - 0.5);
      const [x, z] = [heart[0] + reach * Math.sin(angle), heart[1] + reach * Math.cos(angle)];
      // Now and then two lie as one.
      if (hash01(k, ring, SALT + 2) < 0.16 || z < HEAD !== (stretch === BEFORE_HEAD)) continue;
      if (Math.abs(x) < SLABS_TO + 3 && z > Z_MIN - 3 && z < Z_MAX + 3) found.push({ place: [x, z], stretch });
    }
    radius += step;
  }
  return found;
}

const EDGES: readonly (readonly [at: Flat, way: Flat])[] = [
  [
    [-SLABS_TO, 0],
    [-1, 0],
  ],
  [
    [SLABS_TO, 0],
    [1, 0],
  ],
  [
    [0, Z_MIN],
    [0, -1],
  ],
  [
    [0, Z_MAX],
    [0, 1],
  ],
];

function slabsOf(wanted: Stretch): Flat[][] {
  const seeds = [BEFORE_HEAD, BEHIND_HEAD].flatMap(seedsOf);
  const found: Flat[][] = [];
  for (const seed of seeds) {
    const { place, stretch } = seed;
    if (stretch !== wanted) continue;
    const [x, z] = place;
    const [hx, hz] = [x - stretch.heart[0], z - stretch.heart[1]];
    const far = Math.hypot(hx, hz) || 1;
    const [ox, oz] = [hx / far, hz / far];
    let outline: Flat[] = [
      [x - 9, z - 9],
      [x + 9, z - 9],
      [x + 9, z + 9],
      [x - 9, z + 9],
    ];
    for (const other of seeds) {
      const [dx, dz] = [other.place[0] - x, other.place[1] - z];
      if (other === seed || dx * dx + dz * dz > 196) continue;
      // Longer than wide, as seen from the heart.
      const along = (dx * ox + dz * oz) * (other.stretch === stretch ? (SLAB.across / SLAB.along) ** 2 : 1);
      const across = dx * oz - dz * ox;
      outline = clip(outline, [x + dx / 2, z + dz / 2], [along * ox + across * oz, along * oz - across * ox]);
    }
    for (const [at, way] of EDGES) outline = clip(outline, at, way);
    if (outline.length > 2) found.push(outline);
  }
  return found;
}

/** Streaks that run out from the heart, long ones from where it was hottest. */
function scorchAt(x: number, z: number, { heart }: Stretch): number {
  const [dx, dz] = [x - heart[0], z - heart[1]];
  const far = Math.hypot(dx, dz);
  const angle = Math.atan2(dx, -dz);
  const streak = fractalNoise(angle * 5.5 + 40, far * 0.02 + 7, SALT + 5, 3);
  const inFront = Math.cos(clamp01(Math.abs(angle) / 1.1) * (Math.PI / 2));
  const reach = 26 + 74 * streak * inFront;
  return clamp01(1 - smoothstep(0.35 * reach, reach, far));
}

function ashAt(x: number, z: number): number {
  const drift = fractalNoise(x * 0.09, z * 0.07, SALT + 9, 3) - 0.5;
  return smoothstep(12.5, 21.5, Math.abs(x) + 15 * drift);
}

function colourAt(x: number, z: number, tone: number, stretch: Stretch): number[] {
  const scorch = scorchAt(x, z, stretch);
  const ash = ashAt(x, z);
  const cloud = fractalNoise(x * 0.06 + 3, z * 0.06, SALT + 7, 3);
  return BASALT.map((basalt, k) => {
    const stone = lerp(basalt, PALE[k], smoothstep(0.4, 0.7, cloud));
    const burnt = lerp(stone, EMBERED[k], 0.45 * scorch);
    return lerp(burnt * tone, ASH[k], 0.72 * ash);
  });
}

/** What has been struck breaks again, most of all beside the fire. */
function broken(outline: Flat[], depth = 0): Flat[][] {
  const count = outline.length;
  const mx = outline.reduce((sum, [x]) => sum + x, 0) / count;
  const mz = outline.reduce((sum, [, z]) => sum + z, 0) / count;
  const size = Math.max(...outline.map(([x, z]) => Math.hypot(x - mx, z - mz)));
  const near = smoothstep(4.5, 1, awayFromSeam(mx, mz));
  if (size < 1.1 || depth > 3 || hash01(mx, mz, SALT + 10) > lerp(depth ? 0.12 : 0.34, 0.9, near)) return [outline];
  const angle = Math.PI * hash01(mz, mx, SALT + 11);
  const way: Flat = [Math.sin(angle), Math.cos(angle)];
  const off = 0.5 * size * (hash01(mx, mz, SALT + 12) - 0.5);
  const on: Flat = [mx + way[0] * off, mz + way[1] * off];
  return [way, [-way[0], -way[1]] as Flat]
    .map((normal) => clip(outline, on, normal))
    .filter((piece) => piece.length > 2)
    .flatMap((piece) => broken(piece, depth + 1));
}

function awayFromSeam(x: number, z: number): number {
  let nearest = Infinity;
  for (const way of seamWays)
    for (let k = 1; k < way.length; k++) {
      const [[ax, , az], [bx, , bz]] = [way[k - 1], way[k]];
      nearest = Math.min(nearest, distanceToSegment({ x: ax, z: az }, { x: bx, z: bz }, x, z));
    }
  return nearest;
}

/** Ash has been blown against both walls. */
function drifts(zMin: number, zMax: number, corner: Corner, idx: number[]): void {
  const shares = [0, 0.12, 0.3, 0.55, 1];
  for (const side of [-1, 1]) {
    const steps = Math.round((zMax - zMin) / 1.6);
    const first = corner.count();
    for (let k = 0; k <= steps; k++) {
      const z = lerp(zMin, zMax, k / steps);
      const swell = fractalNoise(z * 0.11 + 50 * side + 90, 3, SALT + 13, 3);
      const height = 0.15 + 1.5 * Math.max(0, swell - 0.34);
      const width = 0.9 + 8 * Math.max(0, swell - 0.32);
      for (const share of shares) {
        const x = side * (HALF_WIDTH - 0.2 - width * share);
        const y = height * (1 - share) ** 2.6 - 0.03 * share;
        const slope = (2.6 * height * (1 - share) ** 1.6) / width;
        const length = Math.hypot(1, slope);
        const tone = 0.9 + 0.5 * (fractalNoise(x * 0.7 + 60, z * 0.4 + 60, SALT + 14, 2) - 0.5);
        corner(
          x,
          y,
          z,
          [(-side * slope) / length, 1 / length, 0],
          ASH.map((part) => 0.86 * part * tone),
        );
      }
      if (k === 0) continue;
      const [now, before] = [first + k * shares.length, first + (k - 1) * shares.length];
      for (let j = 1; j < shares.length; j++) {
        const quad = [before + j - 1, before + j, now + j, now + j - 1];
        for (const turn of side > 0 ? [0, 1, 2, 0, 2, 3] : [0, 2, 1, 0, 3, 2]) idx.push(quad[turn]);
      }
    }
  }
}

/** `at` is where it will be laid down. */
function floorMesh(stretch: Stretch, zMin: number, zMax: number, at: number): GlbMesh {
  const [pos, nor, color, idx]: number[][] = [[], [], [], []];
  const corner: Corner = Object.assign(
    (x: number, y: number, z: number, n: readonly number[], colour: readonly number[]): number => {
      // No finer than is seen, which packs well.
      pos.push(...[x, y, z - at].map((value) => Math.round(256 * value) / 256));
      nor.push(...n.map((value) => Math.round(64 * value) / 64));
      color.push(...colour.map((value) => Math.round(512 * value) / 512));
      return pos.length / 3 - 1;
    },
    { count: () => pos.length / 3 },
  );
  const up = [0, 1, 0];
  for (const outline of slabsOf(stretch).flatMap((slab) => broken(slab))) {
    const count = outline.length;
    const mx = outline.reduce((sum, [x]) => sum + x, 0) / count;
    const mz = outline.reduce((sum, [, z]) => sum + z, 0) / count;
    const own = hash01(mx, mz, SALT + 3);
    const tone = 0.88 + 0.24 * own;
    const drop = 0.03 * hash01(mz, mx, SALT + 4);
    const [leanX, leanZ] = [0.012 * (own - 0.5), 0.012 * (hash01(mz, mx, SALT + 6) - 0.5)];
    const height = (x: number, z: number) => 0.004 - drop + leanX * (x - mx) + leanZ * (z - mz);
    const normal = [-leanX, 1, -leanZ];
    // Drawn in by the joint, then by the bevel.
    const inward = ([x, z]: Flat, by: number): Flat => {
      const far = Math.hypot(x - mx, z - mz) || 1;
      const share = Math.max(0, 1 - by / far);
      return [mx + (x - mx) * share, mz + (z - mz) * share];
    };
    const rims = outline.map((point) => inward(point, JOINT + 0.16 * hash01(point[0], point[1], SALT + 8) ** 5));
    const edges = rims.map((point) => inward(point, 0.07));
    const middle = corner(mx, height(mx, mz), mz, normal, colourAt(mx, mz, tone, stretch));
    const isLarge = Math.max(...edges.map(([x, z]) => Math.hypot(x - mx, z - mz))) > 2;
    const half = (isLarge ? edges : []).map(([x, z]) => {
      const [hx, hz] = [lerp(mx, x, 0.55), lerp(mz, z, 0.55)];
      return corner(hx, height(hx, hz), hz, normal, colourAt(hx, hz, tone, stretch));
    });
    const top = edges.map(([x, z]) => corner(x, height(x, z), z, normal, colourAt(x, z, tone, stretch)));
    for (let k = 0; k < count; k++) {
      const next = (k + 1) % count;
      if (isLarge) idx.push(middle, half[next], half[k], half[k], half[next], top[next], half[k], top[next], top[k]);
      else idx.push(middle, top[next], top[k]);
      const [a, b, c, d] = [rims[k], rims[next], edges[next], edges[k]];
      const [ex, ez] = [b[1] - a[1], a[0] - b[0]];
      const length = Math.hypot(ex, ez) || 1;
      const away = Math.sign(ex * (a[0] - mx) + ez * (a[1] - mz)) || 1;
      const slope = [(0.7 * away * ex) / length, 0.7, (0.7 * away * ez) / length];
      const edge = (point: Flat, y: number, shade: number) =>
        corner(point[0], y, point[1], slope, colourAt(point[0], point[1], tone * shade, stretch));
      const ring = [edge(a, -0.06, 0.5), edge(b, -0.06, 0.5), edge(c, height(...c), 1.12), edge(d, height(...d), 1.12)];
      idx.push(ring[0], ring[2], ring[1], ring[0], ring[3], ring[2]);
    }
  }
  drifts(zMin, zMax, corner, idx);
  // What shows in the joints.
  const bed = [
    [-HALF_WIDTH, zMin],
    [HALF_WIDTH, zMin],
    [HALF_WIDTH, zMax],
    [-HALF_WIDTH, zMax],
  ].map(([x, z]) => corner(x, -0.07, z, up, [0.012, 0.011, 0.016]));
  idx.push(bed[0], bed[2], bed[1], bed[0], bed[3], bed[2]);
  return { material: { name: 'Stone' }, pos, nor, color, idx };
}

export const floorBeforeHead = (): GlbMesh => floorMesh(BEFORE_HEAD, Z_MIN, HEAD, 0);
export const floorBehindHead = (): GlbMesh => floorMesh(BEHIND_HEAD, HEAD, Z_MAX, 110);
