// Fire under the stone. It runs from where one comes in to the heart, and up into the bones beside its way.

import { lerp } from '../../../../src/game/content/shared/numbers';
import type { GlbMesh } from '../kit/glb';
import { cross, minus, plus, times, unit, type Vec } from '../kit/maths';
import { FINGER, RIB } from './ribs';

/** On the way to the heart: x and z, and how high the floor is. */
const WAY: readonly Vec[] = [
  [3.6, 0, -13],
  [2.8, 0, -5],
  [3.8, 0, 3],
  [0.4, 0, 11],
  [-2.2, 0, 21],
  [1.4, 0, 31],
  [2.4, 0, 40],
  [-1.2, 0, 50],
  [0.6, 0, 59],
  [0, 0, 67],
  [-1.4, 0, 78],
  [1.8, 0, 90],
  [-0.8, 0, 102],
  [0.4, 0, 115],
  [-0.9, 0, 126],
  [0.3, 0, 133.4],
];
const ON_DAIS: readonly Vec[] = [
  [0.3, 0.6, 134.6],
  [1.2, 0.6, 140],
  [-0.6, 0.6, 146],
  [0.5, 0.6, 151],
  [0, 0.6, 157],
];
/** They end where a bone stands in the ground. */
const BRANCHES: readonly (readonly Vec[])[] = [
  [
    [3.8, 0, 3],
    [8.4, 0, 5.4],
    [12.6, 0, 5],
    [17, 0, 8.6],
    [21.4, 0, 10],
  ],
  [
    [0.4, 0, 11],
    [-5, 0, 12.6],
    [-9.4, 0, 16.6],
    [-15, 0, 18.6],
    [-18, 0, 23.4],
    [-21.4, 0, 25],
  ],
  [
    [1.4, 0, 31],
    [7, 0, 33.4],
    [11.4, 0, 33],
    [16.6, 0, 38],
    [21.4, 0, 40],
  ],
  [
    [2.4, 0, 40],
    [-4, 0, 43.6],
    [-9.6, 0, 42.4],
    [-16, 0, 43],
    [-21.4, 0, 40],
  ],
  [
    [-1.4, 0, 78],
    [-8, 0, 81],
    [-14, 0, 80.6],
    [-21, 0, 77.5],
  ],
  [
    [1.8, 0, 90],
    [8, 0, 92.6],
    [15, 0, 91],
    [21, 0, 92.5],
  ],
  [
    [-0.9, 0, 126],
    [7, 0, 127.4],
    [14, 0, 130.4],
    [21, 0, 132.5],
  ],
  [
    [-0.9, 0, 126],
    [-7, 0, 126.4],
    [-14, 0, 130],
    [-21, 0, 132.5],
  ],
];
const LIFT = 0.06;

export const seamWays: readonly (readonly Vec[])[] = [WAY, ...BRANCHES];

/** Each corner says in its colour how far aside it lies, how far along the way, and how thick the fire is there. */
class Ribbons {
  readonly pos: number[] = [];
  readonly color: number[] = [];
  readonly idx: number[] = [];

  lay(
    way: readonly Vec[],
    reach: number,
    from: number,
    facing: (k: number) => Vec,
    thick: (share: number) => number,
  ): number {
    let along = from;
    for (const [k, point] of way.entries()) {
      const ahead = minus(way[Math.min(way.length - 1, k + 1)], way[Math.max(0, k - 1)]);
      const aside = times(unit(cross(facing(k), ahead)), reach);
      if (k > 0) along += Math.hypot(...minus(point, way[k - 1]));
      for (const side of [-1, 1]) {
        this.pos.push(...plus(point, times(aside, side)));
        this.color.push(side * reach, along, thick(k / (way.length - 1)));
      }
      if (k === 0) continue;
      const first = this.pos.length / 3 - 4;
      this.idx.push(first, first + 2, first + 1, first + 1, first + 2, first + 3);
    }
    return along;
  }

  get mesh(): GlbMesh {
    const { pos, color, idx } = this;
    return { material: { name: 'seam' }, pos, nor: pos.map((_, k) => (k % 3 === 1 ? 1 : 0)), color, idx };
  }
}

const UP: Vec = [0, 1, 0];

export function seam(): GlbMesh {
  const ribbons = new Ribbons();
  const lifted = (way: readonly Vec[]) => way.map((point) => plus(point, [0, LIFT, 0]));
  const end = ribbons.lay(
    lifted(WAY),
    1.9,
    0,
    () => UP,
    (share) => lerp(0.06, 0.095, share),
  );
  ribbons.lay(
    lifted(ON_DAIS),
    1.9,
    end,
    () => UP,
    () => 0.09,
  );
  for (const way of BRANCHES) {
    const at = WAY.findIndex(([x, , z]) => x === way[0][0] && z === way[0][2]);
    ribbons.lay(
      lifted(way),
      1.3,
      10 * at,
      () => UP,
      (share) => lerp(0.085, 0.035, share),
    );
  }
  return ribbons.mesh;
}

/** Along the side of a bone that looks into the hall. */
function vein(path: readonly Vec[], out: number): GlbMesh {
  const ribbons = new Ribbons();
  const inward = (k: number): Vec => {
    const [x, y] = minus(path[Math.min(path.length - 1, k + 1)], path[Math.max(0, k - 1)]);
    return unit([y, -x, 0]);
  };
  const way = path.map((point, k) => plus(point, times(inward(k), out)));
  ribbons.lay(way, 0.42, 0, inward, (share) => lerp(0.075, 0.02, share));
  return ribbons.mesh;
}

/** Finer than the bones' own points, or it would sink into them. */
const along = (path: readonly Vec[], pieces: number): Vec[] =>
  Array.from({ length: pieces + 1 }, (_, k) => {
    const place = (k / pieces) * (path.length - 1);
    const first = Math.min(path.length - 2, Math.floor(place));
    return path[first].map((v, axis) => lerp(v, path[first + 1][axis], place - first));
  });

export const fingerVein = (): GlbMesh => vein(along(FINGER.slice(0, 5), 8), 0.8);
export const ribVein = (): GlbMesh => vein(along(RIB.slice(0, 5), 8), 1.02);
