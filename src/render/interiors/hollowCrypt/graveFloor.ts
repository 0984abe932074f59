// The nave is paved with the dead: a way of great slabs to the dais, and on both sides the stones of lesser graves, laid as
// they fell due. Nothing in it is straight any more, for what lies below has given way.

import { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { fractalNoise, valueNoise } from '../../../game/content/shared/noise';
import { clamp01, FULL_TURN, lerp, smoothstep } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, stripBetween, type Triple } from '../stonework';
import { ABBOTS_RADIUS, layAbbots, layFan } from './rosettes';

const SALT = 6113;
/** Half widths: of the paved nave, of the way in its middle, and of the slabs in the middle of that. */
const NAVE = 12.3;
const WAY = 4.1;
const SPINE = 1.6;
const KERB = 0.6;

interface Slab {
  x0: number;
  x1: number;
  z0: number;
  z1: number;
  kind: 'way' | 'kerb' | 'grave';
}

/** Where coffins have caved in, and the stones over them with them. */
export interface Hollow extends Point {
  r: number;
}

const stone = new Color(0x8d867b);
const pale = new Color(0xa39c8e);
const cold = new Color(0x7f878c);
const earth = new Color(0x5a4d40);
const dust = new Color(0x6a6054);
const moss = new Color(0x55663a);
const LEAVES = [0x7a5a34, 0x8c6a3a, 0x5e4a34, 0x6c6a40].map((hex) => new Color(hex));

/** The ground has crept: yards by which a point of the plan lies elsewhere. */
function crept(x: number, z: number): readonly [number, number] {
  const far = 1.5 * (valueNoise(0.05 * x + 3, 0.045 * z, SALT) - 0.5);
  const near = 0.95 * (valueNoise(0.21 * x, 0.21 * z + 9, SALT + 1) - 0.5);
  return [x + far + near, z + 1.3 * (valueNoise(0.07 * x + 20, 0.05 * z, SALT + 2) - 0.5)];
}

/** Cut in two until the pieces are the size of a grave. */
function cutGraves(x0: number, x1: number, z0: number, z1: number, slabs: Slab[]): void {
  const [width, length] = [x1 - x0, z1 - z0];
  const draw = drawAt(x0 + 0.37 * z1, z0 - 0.61 * x1);
  const wide = width > 3.4 || (width > 2.5 && width > length);
  const long = length > 5.4 || (length > 3.6 && draw < 0.62);
  if (!wide && !long) {
    slabs.push({ x0, x1, z0, z1, kind: 'grave' });
    return;
  }
  const share = 0.36 + 0.28 * drawAt(z0 + 1.9 * x0, x1 - z1);
  if (wide && (!long || width > 0.7 * length)) {
    const x = lerp(x0, x1, share);
    cutGraves(x0, x, z0, z1, slabs);
    cutGraves(x, x1, z0, z1, slabs);
  } else {
    const z = lerp(z0, z1, share);
    cutGraves(x0, x1, z0, z, slabs);
    cutGraves(x0, x1, z, z1, slabs);
  }
}

function planOf({ zMin, zMax }: HallLayout): Slab[] {
  const slabs: Slab[] = [];
  const column = (x0: number, x1: number, least: number, most: number, kind: Slab['kind'], salt: number) => {
    for (let z = zMin - 1 - 2 * drawAt(salt, x0); z < zMax; ) {
      const next = z + lerp(least, most, drawAt(z + salt, x0));
      const stray = kind === 'way' ? 0.16 * (drawAt(z, salt) - 0.5) : 0;
      slabs.push({ x0: x0 + (x0 === -SPINE ? stray : 0), x1: x1 + (x1 === SPINE ? stray : 0), z0: z, z1: next, kind });
      z = next;
    }
  };
  column(-SPINE, SPINE, 4.2, 6, 'way', 1);
  for (const side of [-1, 1]) {
    const band = (from: number, to: number): [number, number] => (side < 0 ? [-to, -from] : [from, to]);
    column(...band(SPINE, WAY), 2.6, 4.8, 'way', 2 + side);
    column(...band(WAY, WAY + KERB), 1.8, 3.4, 'kerb', 7 + side);
    for (let z = zMin - 1; z < zMax; ) {
      const next = z + 9 + 6 * drawAt(z, side);
      cutGraves(...band(WAY + KERB, NAVE), z, next, slabs);
      z = next;
    }
  }
  return slabs;
}

/** 1 where most feet have gone, 0 along the sides. */
const trodden = (x: number, z: number): number =>
  smoothstep(6.5, 0.5, Math.abs(x - 2.4 * (valueNoise(0.06 * z, 4, SALT + 5) - 0.5))) *
  (0.6 + 0.4 * valueNoise(0.3 * x, 0.14 * z, SALT + 6));

/** Large soft stains, so that the floor isn't one colour. */
const stained = (x: number, z: number): number => fractalNoise(0.075 * x + 11, 0.06 * z, SALT + 3, 3);

/** Where dust and earth have filled the joints. Feet keep it off the way. */
const buried = (x: number, z: number): number =>
  smoothstep(0.44, 0.66, fractalNoise(0.11 * x + 40, 0.085 * z + 7, SALT + 4, 3)) * (1 - 0.55 * trodden(x, z));

/** What has come to lie on a point of the stones, 0 to 1. */
interface Spot {
  dust: number;
  moss: number;
}

/** All that is laid down in one place, from the plan of the stones to their faces. */
class GraveFloor {
  readonly work = new Stonework();

  constructor(
    private readonly hollows: readonly Hollow[],
    private readonly rained: Hollow,
  ) {}

  private spotAt(x: number, z: number): Spot {
    return { dust: buried(x, z), moss: this.mossAt(x, z) };
  }

  /** 1 where rain and leaves fall in. */
  private wetAt(x: number, z: number): number {
    const { rained } = this;
    return smoothstep(1, 0.2, Math.hypot(x - rained.x, z - rained.z) / rained.r);
  }

  private mossAt(x: number, z: number): number {
    const wet = this.wetAt(x, z);
    if (wet === 0) return 0;
    const patch = fractalNoise(0.16 * x + 70, 0.16 * z, SALT + 9, 3);
    return wet * smoothstep(0.42, 0.62, patch + 0.1 * Math.min(1, Math.abs(x) / 6));
  }

  /** Blown in, and lying in the joints and along the kerbs. */
  scatterLeaves(count: number): void {
    const { rained } = this;
    for (let k = 0; k < count; k++) {
      const out = rained.r * 1.15 * drawAt(k, 0.7) ** 0.7;
      const turn = FULL_TURN * drawAt(0.3, k);
      const [x, z] = [rained.x + out * Math.sin(turn), rained.z + 1.2 * out * Math.cos(turn)];
      if (Math.abs(x) > NAVE) continue;
      const [size, yaw] = [0.07 + 0.07 * drawAt(k, k), FULL_TURN * drawAt(k, 2)];
      const [sin, cos] = [size * Math.sin(yaw), size * Math.cos(yaw)];
      const lift = 0.05 + 0.03 * drawAt(2, k);
      const corners: Triple[] = [
        [x + 1.7 * sin, lift, z + 1.7 * cos],
        [x + 0.7 * cos, lift + 0.03, z - 0.7 * sin],
        [x - 1.7 * sin, lift - 0.01, z - 1.7 * cos],
        [x - 0.7 * cos, lift + 0.02, z + 0.7 * sin],
      ];
      this.work.face(corners, LEAVES[k % LEAVES.length], 0.8 + 0.4 * drawAt(k, 5));
    }
  }

  /** 1 in the middle of a hollow. */
  sunkAt(x: number, z: number): number {
    for (const hollow of this.hollows) {
      const [dx, dz] = [x - hollow.x, (z - hollow.z) * 0.8];
      const near = dx * dx + dz * dz;
      if (near < hollow.r * hollow.r) return 1 - smoothstep(0.25, 1, Math.sqrt(near) / hollow.r);
    }
    return 0;
  }

  /** What shows in the joints, and where stones are gone. */
  layEarth(zMin: number, zMax: number): void {
    const step = 2.5;
    const at = (x: number, z: number): Triple => [x, -0.06 - 0.12 * this.sunkAt(x, z), z];
    for (let x = -NAVE - 1.4; x < NAVE + 1.2; x += step)
      for (let z = zMin - 1; z < zMax + 1; z += step) {
        const corners = [at(x, z + step), at(x + step, z + step), at(x + step, z), at(x, z)];
        const colours = corners.map(([px, , pz]) =>
          earth.clone().multiplyScalar(0.55 + 0.7 * valueNoise(0.9 * px, 0.9 * pz, SALT + 8)),
        );
        this.work.face(corners, colours);
      }
  }

  laySlab(slab: Slab): void {
    const { x0, x1, z0, z1, kind } = slab;
    const [midX, midZ] = crept((x0 + x1) / 2, (z0 + z1) / 2);
    const deep = this.sunkAt(midX, midZ);
    const draw = drawAt(midX, midZ);
    if (deep > 0.75 || (kind === 'kerb' && draw < 0.06) || (kind === 'grave' && draw < 0.03)) return;

    const [leanX, leanZ] = [0.025 * (drawAt(midZ, midX) - 0.5), 0.02 * (drawAt(midX, 2 * midZ) - 0.5)];
    const height = (x: number, z: number) =>
      Math.min(0.03, 0.012 + leanX * (x - midX) + leanZ * (z - midZ)) - 0.2 * this.sunkAt(x, z) - 0.03 * deep;
    const walked = trodden(midX, midZ);
    const body = new Color()
      .copy(stone)
      .lerp(draw > 0.88 ? cold : pale, draw > 0.88 ? 0.35 : clamp01(0.1 + 0.8 * walked))
      .multiplyScalar(
        (kind === 'kerb' ? 0.78 : 0.9) *
          (0.72 + 0.56 * stained(midX, midZ)) *
          (0.93 + 0.14 * drawAt(midZ, 3 * midX)) *
          (1 - 0.35 * deep),
      );
    const shaded = ({ dust: dusty, moss: mossy }: Spot, tone: number, share: number) =>
      body
        .clone()
        .multiplyScalar(tone)
        .lerp(dust, share * dusty)
        .lerp(moss, 0.75 * share * mossy);

    const joint = kind === 'way' ? 0.03 : 0.04;
    const [depth, shade] = kind === 'way' ? [0.05, 0.55] : [0.07, 0.42];
    const corners = outlineOf(slab).map(([px, pz]) => {
      const [towardX, towardZ] = [Math.sign((x0 + x1) / 2 - px), Math.sign((z0 + z1) / 2 - pz)];
      const [x, z] = crept(px + towardX * (joint + 0.07), pz + towardZ * (joint + 0.07));
      const spot = this.spotAt(x, z);
      const y = height(x, z);
      return {
        top: [x, y, z] as const,
        foot: [x - 0.07 * towardX, y - depth * (1 - 0.85 * spot.dust), z - 0.07 * towardZ] as const,
        rim: shaded(spot, 0.9, 0.8),
        edge: shaded(spot, 0.72, 1),
        low: shaded(spot, shade, 1),
      };
    });
    // Feet have polished its middle; dirt keeps to the rim.
    const middle = this.spotAt(midX, midZ);
    const centre: Triple = [midX, height(midX, midZ) - (kind === 'way' ? 0.01 : 0), midZ];
    const polished = shaded(middle, 1.08 + 0.1 * walked, 0.6);
    this.work.fan(
      corners.map(({ top }) => top),
      centre,
      [...corners.map(({ rim }) => rim), polished],
    );
    for (const [k, here] of corners.entries()) {
      const next = corners[(k + 1) % corners.length];
      this.work.face([here.foot, next.foot, next.top, here.top], [here.low, next.low, next.edge, here.edge]);
    }
    if (kind === 'grave' && drawAt(5 * midX, midZ) < 0.3) this.crack(slab, height, shaded(middle, 0.45, 0.8));
    if (kind !== 'kerb' && drawAt(3 * midX, midZ) < (kind === 'way' ? 0.7 : 0.45))
      this.carve(slab, height, shaded(middle, 0.6 + 0.24 * drawAt(midX, 7 * midZ), 0.9));
  }

  /** Right across, from one long side to the other. */
  private crack({ x0, x1, z0, z1 }: Slab, height: (x: number, z: number) => number, colour: Color): void {
    const from = 0.25 + 0.5 * drawAt(x0, z1);
    const to = 0.2 + 0.6 * drawAt(z0, x1);
    const way = [0.04, 0.17, 0.29, 0.42, 0.53, 0.66, 0.8, 0.96].map((share, k): [number, number] => {
      const at = lerp(from, to, share) + (k % 7 ? 0.13 * (drawAt(k + x0, z0) - 0.5) : 0);
      return x1 - x0 < z1 - z0 ? [lerp(x0, x1, share), lerp(z0, z1, at)] : [lerp(x0, x1, at), lerp(z0, z1, share)];
    });
    for (let k = 1; k < way.length; k++) {
      const [from, to] = [way[k - 1], way[k]];
      const corners = stripBetween(from, to, 0.04 + 0.04 * drawAt(k, from[0])).map(([px, pz]): Triple => {
        const [x, z] = crept(px, pz);
        return [x, height(x, z) + 0.014, z];
      });
      this.work.face(corners, colour);
    }
  }

  /** A frame, and in it a cross or some lines of a name, along the longer side. */
  private carve({ x0, x1, z0, z1 }: Slab, height: (x: number, z: number) => number, colour: Color): void {
    const across = x1 - x0 > z1 - z0;
    const half = Math.min(x1 - x0, z1 - z0) / 2 - 0.32;
    const long = Math.max(x1 - x0, z1 - z0) / 2 - 0.34;
    if (half < 0.42) return;
    const onto = ([u, v]: readonly [number, number]): Triple => {
      const [x, z] = crept((x0 + x1) / 2 + (across ? v : u), (z0 + z1) / 2 + (across ? u : v));
      return [x, height(x, z) + 0.012, z];
    };
    const line = (u0: number, v0: number, u1: number, v1: number, width = 0.07) => {
      const corners = stripBetween([u0, v0], [u1, v1], width).map(onto);
      if (across) corners.reverse();
      this.work.face(corners, colour);
    };
    line(-half, -long, -half, long);
    line(half, long, half, -long);
    line(-half, long, half, long);
    line(half, -long, -half, -long);
    const motif = drawAt(x0 + z1, 5 * z0);
    const head = 0.4 * long;
    const arm = Math.min(0.62 * half, 0.8);
    if (motif < 0.7) {
      line(0, -0.72 * long, 0, 0.76 * long, 0.13);
      line(-arm, head, arm, head, 0.13);
    } else
      for (let k = 0; k < 4; k++) {
        const reach = half * (0.45 + 0.35 * drawAt(k, x0));
        line(-reach, (0.6 - 0.2 * k) * long, reach, (0.6 - 0.2 * k) * long, 0.09);
      }
    if (motif >= 0.35) return;
    const point = (k: number) => [
      0.72 * arm * Math.sin((k * FULL_TURN) / 8),
      head + 0.72 * arm * Math.cos((k * FULL_TURN) / 8),
    ];
    for (let k = 0; k < 8; k++) {
      const [[u0, v0], [u1, v1]] = [point(k), point(k + 1)];
      line(u0, v0, u1, v1, 0.08);
    }
  }
}

/** Worn corners: each is cut by as much as it has lost. */
function outlineOf({ x0, x1, z0, z1 }: Slab): [number, number][] {
  const corners: [number, number][] = [
    [x0, z1],
    [x1, z1],
    [x1, z0],
    [x0, z0],
  ];
  return corners.flatMap(([x, z], k) => {
    const lost = drawAt(x + k, z - 3 * k);
    if (lost > 0.42) return [[x, z]];
    const by = Math.min((lost < 0.13 ? 0.8 : 0.2) * (0.4 + lost), 0.3 * Math.min(x1 - x0, z1 - z0));
    const cut: [number, number][] = [
      [x, z + (z === z0 ? by : -by)],
      [x + (x === x0 ? by : -by), z],
    ];
    return k % 2 ? cut.reverse() : cut;
  });
}

export function makeGraveFloor(layout: HallLayout, hollows: readonly Hollow[], rained: Hollow, abbots: Point): Mould {
  const { dais, zMin, zMax } = layout;
  const floor = new GraveFloor(hollows, rained);
  for (const slab of planOf(layout)) {
    const [x, z] = [(slab.x0 + slab.x1) / 2, (slab.z0 + slab.z1) / 2];
    const farthest = Math.hypot(
      Math.max(slab.x1 - abbots.x, abbots.x - slab.x0),
      Math.max(slab.z1 - abbots.z, abbots.z - slab.z0),
    );
    const isCovered = Math.hypot(x - dais.x, z - dais.z) < dais.r - 1.5 || farthest < ABBOTS_RADIUS - 0.8;
    if (!isCovered) floor.laySlab(slab);
  }
  floor.layEarth(zMin, zMax);
  floor.scatterLeaves(700);
  layAbbots(floor.work, abbots);
  layFan(floor.work, dais);
  return floor.work.mould();
}
