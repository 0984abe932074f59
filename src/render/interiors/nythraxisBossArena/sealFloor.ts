// One seal covers the whole floor of the arena: rings of stone about the place where the king was bound, dark bands with the
// words that bound him, and rays that all lead to him. It has broken from his side to the door.

import { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { fractalNoise, valueNoise } from '../../../game/content/shared/noise';
import { clamp, FULL_TURN, lerp, smoothstep } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, stripBetween, type Triple } from '../stonework';
import { layRoundel } from './brokenRoundel';

const SALT = 9127;
const stone = new Color(0x98949a);
const pale = new Color(0xa9a4a6);
const slate = new Color(0x625f6c);
const basalt = new Color(0x47424f);
const bronze = new Color(0x9c8558);
const warm = new Color(0x9d9184);
const cool = new Color(0x7d8a9c);
const dust = new Color(0x7a6f74);
const gap = new Color(0x3a3440);
const abyss = new Color(0x0c0a12);
const glimmer = new Color(0x23406a);

/** Pale and dark by turns, and all lead to where he lies. */
const RAYS = 26;

type Kind = 'field' | 'words';

/** From here on it is dark, and stones are broad. */
const OUTER = { from: 118, step: 8, length: 11, until: 262 };

/** Rings of unlike breadth between two bands. */
const fields = (from: number, to: number, count: number, salt: number): (readonly [number, Kind, number])[] => {
  const widths = Array.from({ length: count }, (_, k) => 0.72 + 0.56 * drawAt(k, salt));
  const share = (to - from) / widths.reduce((sum, width) => sum + width, 0);
  let at = from;
  return widths.map((width, k) => {
    at += width * share;
    return [k === count - 1 ? to : at, 'field', 3.6 + 2 * drawAt(salt, k)];
  });
};

/** From the middle out: where a ring ends, what it is, and how long its stones are. */
const RINGS: readonly (readonly [to: number, kind: Kind, length: number])[] = [
  [16.4, 'words', 4.2],
  ...fields(16.4, 61, 11, 2),
  [65.4, 'words', 5],
  ...fields(65.4, OUTER.from, 13, 4),
];
const ROUNDEL = { x: 0, z: 18 };
/** Yards past the walls, for a camera that is outside of them, and for him who has come through. */
const BEYOND = 9;

/** Each is some lines from corner to corner, across and along, within 1 of its middle. */
const RUNES: readonly (readonly (readonly number[])[])[] = [
  [[0, 1, 0, -1, 0.7, -0.4, 0, 0.1]],
  [
    [-0.6, 1, -0.6, -1],
    [0.6, 1, 0.6, -1],
    [-0.6, -0.4, 0.6, 0.2],
  ],
  [
    [0, 1, 0, -1, 0.7, -0.5],
    [0, -0.3, 0.7, 0.2],
  ],
  [
    [0, 1, 0, -1],
    [-0.7, -0.9, 0, -0.2, 0.7, -0.9],
  ],
  [[-0.6, 1, 0, 0.35, 0.7, -0.35, 0, -1, -0.7, -0.35, 0, 0.35, 0.6, 1]],
  [[-0.6, 1, -0.6, -1, 0, -0.2, 0.6, -1, 0.6, 1]],
  [[0.5, -1, -0.5, -0.3, 0.5, 0.3, -0.5, 1]],
  [
    [0, 1, 0, -1, -0.6, -0.5],
    [0, -1, 0.6, -0.5],
  ],
  [[-0.6, -1, -0.6, 1, 0.6, 0.4, 0.6, -1]],
];

/** Large soft stains. */
const stained = (x: number, z: number): number => fractalNoise(0.05 * x + 17, 0.05 * z, SALT, 3);
const dusty = (x: number, z: number): number =>
  smoothstep(0.5, 0.72, fractalNoise(0.045 * x + 60, 0.06 * z, SALT + 1, 3));

interface Crack {
  /** Yards, where it begins. */
  widest: number;
  salt: number;
  way: readonly (readonly [x: number, z: number])[];
}

class Seal {
  readonly work = new Stonework();

  constructor(
    private readonly middle: Point,
    private readonly bounds: { x: number; zMin: number; zMax: number },
  ) {}

  /** It has sunk unevenly, so that no ring is quite round. */
  at(radius: number, turn: number, y: number): Triple {
    const { middle, bounds } = this;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const far =
      radius +
      0.9 * smoothstep(16, 40, radius) * (valueNoise(3 + 0.06 * radius * sin, 0.06 * radius * cos, SALT + 2) - 0.5) * 2;
    return [clamp(middle.x + far * sin, -bounds.x, bounds.x), y, clamp(middle.z + far * cos, bounds.zMin, bounds.zMax)];
  }

  isOutside(radius: number, turn: number, reach: number): boolean {
    const { middle, bounds } = this;
    const [x, z] = [middle.x + radius * Math.sin(turn), middle.z + radius * Math.cos(turn)];
    return Math.abs(x) > bounds.x + reach || z < bounds.zMin - reach || z > bounds.zMax + reach;
  }

  ring(inner: number, outer: number, kind: Kind, length: number): void {
    // As many in each ray; the door lies in the middle of one, and no joint runs straight to it.
    const each = Math.max(1, Math.round((FULL_TURN * outer) / length / RAYS));
    const count = each * RAYS;
    const first = Math.PI + FULL_TURN / RAYS / 2;
    const cuts = Array.from({ length: count + 1 }, (_, k) => {
      const stray = k % each ? 0.5 * (drawAt(k, outer) - 0.5) + (each % 2 ? 0 : 0.22) : 0;
      return first + (FULL_TURN * (k + stray)) / count;
    });
    for (let k = 0; k < count; k++)
      this.stone(inner, outer, cuts[k], cuts[k + 1], kind, Math.floor(k / each) % 2 === 0);
  }

  private stone(inner: number, outer: number, from: number, to: number, kind: Kind, isDark: boolean): void {
    const [radius, turn] = [(inner + outer) / 2, (from + to) / 2];
    if (this.isOutside(radius, turn, Math.max(outer - inner, (to - from) * radius) / 2)) return;
    const [mx, , mz] = this.at(radius, turn, 0);
    const draw = drawAt(mx, mz);
    const tone = (kind === 'words' ? 0.9 : 0.74 + 0.5 * stained(mx, mz)) * (0.9 + 0.2 * draw);
    const body = (kind === 'words' ? basalt : isDark ? slate : draw > 0.8 ? pale : stone).clone();
    if (kind === 'field') body.lerp(drawAt(2 * mz, mx) < 0.5 ? warm : cool, 0.32 * drawAt(mx, 3 * mz));
    const lost = dusty(mx, mz);
    const groove = 0.045;
    const bevel = 0.08;
    const y = 0.02 + 0.012 * (draw - 0.5);
    const steps = Math.max(1, Math.round(((to - from) * radius) / 7));
    const shaded = ([x, , z]: Triple, share: number) =>
      body
        .clone()
        .lerp(dust, (kind === 'words' ? 0.25 : 0.6) * dusty(x, z))
        .multiplyScalar(tone * share);
    // By how much each corner has broken off, from the outer one at `from` on.
    const lostCorners = [0, 1, 2, 3].map((k) => {
      const share = drawAt(mx + k, mz - k);
      return kind === 'field' && radius < OUTER.from && share < 0.24 ? 0.08 + 1.7 * share : 0;
    });
    const edge = (inset: number, height: number): Triple[] => {
      const [r0, r1] = [inner + inset, outer - inset];
      const way: Triple[] = [];
      const arc = (r: number, a: number, b: number, inward: number, first: number, last: number) => {
        const toward = Math.sign(b - a);
        if (first) way.push(this.at(r + inward * first, a, height));
        way.push(this.at(r, a + (toward * first) / r, height));
        for (let k = 1; k < steps; k++) way.push(this.at(r, lerp(a, b, k / steps), height));
        way.push(this.at(r, b - (toward * last) / r, height));
        if (last) way.push(this.at(r + inward * last, b, height));
      };
      arc(r1, from + inset / r1, to - inset / r1, -1, lostCorners[0], lostCorners[1]);
      arc(r0, to - inset / r0, from + inset / r0, 1, lostCorners[2], lostCorners[3]);
      return way;
    };
    const top = edge(groove + bevel, y);
    const foot = edge(groove, y - 0.07 * (1 - 0.8 * lost));
    const middle: Triple = [mx, y, mz];
    this.work.fan(top, middle, [...top.map((corner) => shaded(corner, 0.9)), shaded(middle, 1.1)]);
    if (radius < OUTER.from && drawAt(mz, 2 * mx) < 0.2)
      this.flaw(inner, outer, from, to, body.clone().multiplyScalar(0.42 * tone));
    for (let k = 0; k < top.length; k++) {
      const next = (k + 1) % top.length;
      this.work.face(
        [foot[k], foot[next], top[next], top[k]],
        [shaded(foot[k], 0.52), shaded(foot[next], 0.52), shaded(top[next], 0.78), shaded(top[k], 0.78)],
      );
    }
  }

  /** Across one stone, from ring to ring. */
  private flaw(inner: number, outer: number, from: number, to: number, colour: Color): void {
    const steps = 5;
    const [start, end] = [
      lerp(from, to, 0.2 + 0.6 * drawAt(inner, from)),
      lerp(from, to, 0.2 + 0.6 * drawAt(to, outer)),
    ];
    const point = (k: number): Triple =>
      this.at(
        lerp(inner + 0.15, outer - 0.15, k / steps),
        lerp(start, end, k / steps) + ((k % steps ? 0.5 : 0) * (drawAt(k, start) - 0.5)) / inner,
        0,
      );
    for (let k = 0; k < steps; k++) this.strip(point(k), point(k + 1), 0.05 + 0.05 * drawAt(k, end), colour, 0.033);
  }

  /** What shows in the joints. */
  bed(): void {
    const { x, zMin, zMax } = this.bounds;
    const step = 16;
    for (let a = -x; a < x; a += step)
      for (let b = zMin; b < zMax; b += step) {
        const [c, d] = [Math.min(x, a + step), Math.min(zMax, b + step)];
        this.work.face(
          [
            [a, -0.05, d],
            [c, -0.05, d],
            [c, -0.05, b],
            [a, -0.05, b],
          ],
          gap,
        );
      }
  }

  /** Lies on the stones: a strip between two points of the plan, as broad as `width`. */
  strip([ax, , az]: Triple, [bx, , bz]: Triple, width: number, colour: Color, y: number): void {
    this.work.face(
      stripBetween([ax, az], [bx, bz], width).map(([x, z]): Triple => [x, y, z]),
      colour,
    );
  }

  /** A thin line along a ring, with gaps where it has come out. */
  private border(radius: number, width: number): void {
    const steps = Math.round((FULL_TURN * radius) / 3.4);
    for (let k = 0; k < steps; k++) {
      const [from, to] = [(FULL_TURN * k) / steps, (FULL_TURN * (k + 1)) / steps];
      if (this.isOutside(radius, from, 0) || drawAt(k, radius) < 0.07) continue;
      this.strip(this.at(radius, from, 0), this.at(radius, to, 0), width, bronze, 0.036);
    }
  }

  /** The words: worn letters in a frame. None is alight, for what shines on this floor is a warning. */
  words(inner: number, outer: number): void {
    const radius = (inner + outer) / 2;
    const breadth = outer - inner;
    for (const [out, width] of [
      [0.34, 0.15],
      [0.62, 0.06],
    ])
      for (const border of [inner + out, outer - out]) this.border(border, width);
    const count = Math.round((FULL_TURN * radius) / clamp(0.74 * breadth, 2, 4.2));
    const high = 0.5 * breadth - 0.82;
    const line = 0.08 + 0.022 * breadth;
    for (let k = 0; k < count; k++) {
      const turn = (FULL_TURN * (k + 0.5)) / count;
      if (this.isOutside(radius, turn, 0)) continue;
      const onto = (u: number, v: number) => this.at(radius - v * high, turn - (0.6 * u * high) / radius, 0);
      if (drawAt(k, radius) < 0.1) continue;
      // The larger ones further, or one alone in blue light would look like a mark.
      const left = radius < 40 ? 0.55 : 0.28;
      const worn = (at: number) => bronze.clone().multiplyScalar(left + 1.1 * left * drawAt(3 * k + at, radius));
      for (const way of RUNES[Math.floor(RUNES.length * drawAt(k, 2 * radius))])
        for (let at = 2; at < way.length; at += 2)
          this.strip(onto(way[at - 2], way[at - 1]), onto(way[at], way[at + 1]), line, worn(at), 0.037);
    }
  }

  /** A splinter of the floor, no higher than an ankle. */
  shard([x, , z]: Triple, salt: number): void {
    const size = 0.12 + 0.3 * drawAt(x, z) ** 2;
    const first = FULL_TURN * drawAt(z, x);
    const foot = [0, 1, 2, 3].map((k): Triple => {
      const turn = first + (FULL_TURN * k) / 4;
      const reach = size * (0.7 + 0.6 * drawAt(k, salt));
      return [x + reach * Math.sin(turn), 0, z + reach * Math.cos(turn)];
    });
    const tip: Triple = [x + 0.3 * size, 0.06 + 0.5 * size, z];
    for (let k = 0; k < 4; k++) this.work.face([foot[k], foot[(k + 1) % 4], tip], stone, 0.6 + 0.5 * drawAt(k, x));
  }

  /** It tears from point to point, narrower toward its end, and light comes up through it. */
  crack({ way: points, widest, salt }: Crack): void {
    const way: Point[] = [];
    for (let k = 1; k < points.length; k++) {
      const [[ax, az], [bx, bz]] = [points[k - 1], points[k]];
      const steps = Math.max(2, Math.round(Math.hypot(bx - ax, bz - az) / 1.5));
      for (let step = 0; step < steps; step++) {
        const share = step / steps;
        const stray = 1.7 * (drawAt(k + salt, step) - 0.5);
        way.push({ x: lerp(ax, bx, share) + stray, z: lerp(az, bz, share) + 0.9 * (drawAt(step, k + salt) - 0.5) });
      }
    }
    const last = points[points.length - 1];
    way.push({ x: last[0], z: last[1] });
    const side = (k: number, out: number): Triple => {
      const [a, b] = [way[Math.max(0, k - 1)], way[Math.min(way.length - 1, k + 1)]];
      const length = Math.hypot(b.x - a.x, b.z - a.z) || 1;
      const share = 1 - k / (way.length - 1);
      const half = widest * (0.3 + 0.7 * share) * (0.18 + 0.95 * drawAt(k, salt + Math.sign(out)) ** 1.3);
      const reach = out * half;
      return [way[k].x + ((b.z - a.z) / length) * reach, 0, way[k].z - ((b.x - a.x) / length) * reach];
    };
    const lay = (work: Stonework, from: number, to: number, y: number, inner: Color, outer: Color) => {
      for (let k = 1; k < way.length; k++) {
        const corners = [side(k - 1, from), side(k, from), side(k, to), side(k - 1, to)].map(
          ([x, , z]): Triple => [x, y, z],
        );
        work.face(corners, [inner, inner, outer, outer]);
      }
    };
    // Walls that go down into the dark, and far below a glimmer.
    const wall = slate.clone().multiplyScalar(0.6);
    lay(this.work, -1, -0.35, 0.06, wall, abyss);
    lay(this.work, 0.35, 1, 0.06, abyss, wall);
    lay(this.work, -0.35, 0.35, 0.06, abyss, abyss);
    lay(this.work, -0.4, 0, 0.063, abyss, glimmer);
    lay(this.work, 0, 0.4, 0.063, glimmer, abyss);
    for (let k = 2; k < way.length - 1; k++)
      for (const out of [-1, 1])
        if (drawAt(k + out, salt) < 0.4) this.shard(side(k, out * (1.3 + 0.9 * drawAt(salt, k + out))), k);
  }
}

/** From his side to the door, and what branches off. */
const CRACKS: readonly Crack[] = [
  {
    widest: 1.9,
    salt: 3,
    way: [
      [9, 127],
      [17, 112],
      [19, 96],
      [27, 82],
      [22, 62],
      [13, 46],
      [10, 32],
      [4, 22.5],
      [-4, 13.5],
      [-12, 4],
      [-15, -19],
    ],
  },
  {
    widest: 0.7,
    salt: 11,
    way: [
      [22, 62],
      [38, 52],
      [47, 34],
      [70, 26],
      [84, 8],
    ],
  },
  {
    widest: 0.9,
    salt: 17,
    way: [
      [-8, 127],
      [-19, 113],
      [-24, 92],
      [-42, 66],
      [-40, 44],
      [-62, 26],
      [-66, 2],
    ],
  },
  {
    widest: 0.6,
    salt: 23,
    way: [
      [12, 40],
      [24, 28],
      [29, 2],
    ],
  },
];

export function makeSealFloor({ dais, zMin, zMax, floorHalfX = 22 }: HallLayout): Mould {
  const seal = new Seal(dais, { x: floorHalfX + 1, zMin: zMin - BEYOND, zMax: zMax + 2 * BEYOND });
  seal.bed();
  let inner = dais.r - 0.3;
  for (const [to, kind, length] of RINGS) {
    seal.ring(inner, to, kind, length);
    if (kind === 'words') seal.words(inner, to);
    inner = to;
  }
  for (; inner < OUTER.until; inner += OUTER.step) seal.ring(inner, inner + OUTER.step, 'field', OUTER.length);
  layRoundel(seal.work, ROUNDEL, RUNES);
  for (let k = 0; k < 70; k++) {
    const [turn, out] = [FULL_TURN * drawAt(k, 0.4), 5 + 26 * drawAt(0.6, k)];
    seal.shard([ROUNDEL.x + out * Math.sin(turn), 0, ROUNDEL.z + out * Math.cos(turn)], k);
  }
  for (const crack of CRACKS) seal.crack(crack);
  return seal.work.mould();
}
