// Turf as Wickharbor lays it: off the ground on its weather side, over, and down again in the lee. Downwind is +x.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { combed, sod, thrift, turf as turfs } from './paints';
import { anchor, rope } from './rigging';

/** Shares of half the length, and of the height. */
type Share = readonly [along: number, up: number];

/** The outline from the weather side to the tip of the crest. */
const BACK: readonly Share[] = [
  [-1, 0],
  [-0.84, 0.1],
  [-0.62, 0.25],
  [-0.38, 0.46],
  [-0.12, 0.7],
  [0.14, 0.89],
  [0.45, 1],
  [0.75, 0.96],
  [0.95, 0.82],
  [1, 0.65],
];
/** From the tip back to the wall under it. */
const BELLY: readonly Share[] = [
  [1, 0.65],
  [0.88, 0.75],
  [0.74, 0.8],
  [0.55, 0.79],
];
const THICK = 0.34;

/** How far along the wind the weather slope is at a height, both in shares. */
export function slopeAt(up: number): number {
  const k = BACK.findIndex(([, y]) => y >= up);
  if (k < 1) return -1;
  const [[x0, y0], [x1, y1]] = [BACK[k - 1], BACK[k]];
  return lerp(x0, x1, (up - y0) / (y1 - y0));
}

export interface Turf {
  /** Half sizes along the wind and across it. */
  half: number;
  deep: number;
  /** Where it is laid in lengths, in shares of `deep`. */
  seams: readonly number[];
  /** On a seam, sunk in by `drop`. */
  point(share: Share, seam: number, drop?: number): Triple;
}

export function cutTurf(model: SolidModel, half: number, deep: number, crest: number): Turf {
  const seams = spread(-1, 1, Math.max(4, Math.round((2 * deep) / 1.1) + 1));
  const humps = seams.map(() => model.stray(0.07));
  return {
    half,
    deep,
    seams,
    // Fullest in its middle, and lower over the gables.
    point([along, up], seam, drop = 0) {
      const out = seams[seam] ** 2;
      const reach = half * along * (along > 0 ? 1 - 0.07 * out : 1);
      return [reach, Math.max(0, crest * up * (1 - 0.05 * out) + humps[seam] * up - drop), deep * seams[seam]];
    },
  };
}

/** In two triangles, which stay whole however long they are. */
export function whole(model: SolidModel, [a, b, c, d]: Triple[], paint: Paint, tone: number): void {
  model.face([a, b, c], paint, tone);
  model.face([a, c, d], paint, tone);
}

/** Over a doorway in its weather side, in the middle, it begins only at the lintel. */
export function layTurf(model: SolidModel, { seams, point }: Turf, doorway = false): void {
  for (let seam = 1; seam < seams.length; seam++) {
    const first = doorway && seam === seams.length / 2 ? 3 : 1;
    const usual = model.pick(turfs);
    const sod4 = (a: Share, b: Share) => [point(a, seam - 1), point(a, seam), point(b, seam), point(b, seam - 1)];
    for (let k = first; k < BACK.length; k++) {
      const paint = model.random() < 0.25 ? model.pick(turfs) : usual;
      whole(model, sod4(BACK[k - 1], BACK[k]), paint, 0.8 + 0.2 * BACK[k][1] + model.stray(0.05));
    }
    for (let k = 1; k < BELLY.length; k++) whole(model, sod4(BELLY[k - 1], BELLY[k]), combed, 1);
  }
}

/** Each with its way along z and its seam. */
const gablesOf = (seams: readonly number[]) =>
  [
    [-1, 0],
    [1, seams.length - 1],
  ] as const;

/** Where the spade went down: over both gables, whose walls stand at `gable`. */
export function cutEdges(model: SolidModel, { seams, point }: Turf, gable: number): void {
  for (const [end, seam] of gablesOf(seams))
    for (let k = 1; k < BACK.length; k++) {
      const under = (share: Share): Triple => {
        const [x, y, z] = point(share, seam, k < 2 ? 0 : THICK);
        return [x + (share[0] < 0.4 ? 0.12 : -0.16), y, z - 0.05 * end];
      };
      const inward = ([x, y]: Triple): Triple => [x, y, end * (gable - 0.1)];
      const [a, b] = [under(BACK[k - 1]), under(BACK[k])];
      const edge = [point(BACK[k - 1], seam), point(BACK[k], seam), b, a];
      const eave = [a, b, inward(b), inward(a)];
      whole(model, end < 0 ? edge : edge.reverse(), k % 3 ? sod : turfs[3], 0.95);
      whole(model, end < 0 ? eave : eave.reverse(), sod, 0.6);
    }
}

/** Grass that has only ever known one direction: `way` is the turf's own, up the slope and over. */
export function tuft(
  model: SolidModel,
  [x, y, z]: Triple,
  [wayX, wayY]: readonly [number, number],
  length: number,
  paint: Paint,
): void {
  for (const aside of [-0.09, 0, 0.1]) {
    const [lift, long] = [0.3 + model.stray(0.16), length * (1 + model.stray(0.3))];
    model.blade(
      [
        [x, y - 0.04, z + aside - 0.032],
        [x, y - 0.04, z + aside + 0.032],
        [x + long * (wayX - lift * wayY), y + long * (wayY + lift * wayX), z + 1.6 * aside + model.stray(0.08)],
      ],
      paint,
      0.72 + model.stray(0.12),
    );
  }
}

/** Hangs over an edge, of which it covers what lies between the two points. */
function fringe(model: SolidModel, from: Triple, to: Triple, length: number): void {
  const [x, y, z] = between(from, to, 0.5);
  const tip: Triple = [x + 0.06 + model.stray(0.08), y - length * (1 + model.stray(0.6)), z];
  model.blade([from, to, tip], model.pick(turfs), 0.85 + model.stray(0.15));
}

export function growGrass(model: SolidModel, { half, deep, seams, point }: Turf, doorway = false): void {
  const lowest = doorway ? 3 : 1;
  for (let k = 0; k < 2.6 * deep * half; k++) {
    const row = lowest + Math.floor(model.random() * (BACK.length - 2 - lowest));
    const seam = Math.floor(model.random() * (seams.length - 1));
    const [share, across] = [model.random(), model.random()];
    const [a, b] = [point(BACK[row], seam), point(BACK[row + 1], seam + 1)];
    const spot: Triple = [lerp(a[0], b[0], share), lerp(a[1], b[1], share), lerp(a[2], b[2], across)];
    const rise = Math.hypot(b[0] - a[0], b[1] - a[1]);
    const way = [(b[0] - a[0]) / rise, (b[1] - a[1]) / rise] as const;
    if (k % 7) tuft(model, spot, way, 0.3 + 0.3 * model.random(), model.pick(turfs));
    else lathe(model, at(...spot), [0.13, -0.05, 0.1, 0.05, 0, 0.08], thrift, 6);
  }
  // The crest's fringe, which has been trying to leave for years.
  const lip = seams.map((_, seam) => point(BACK[BACK.length - 1], seam));
  hang(model, lip, Math.round(16 * deep), 0);
  for (const [end, seam] of gablesOf(seams)) {
    const edge = BACK.slice(1).map((share) => point(share, seam));
    hang(model, edge, Math.round(11 * half), 0.01 * end);
  }
}

/** A fringe along a line of points, `out` along z from it. */
function hang(model: SolidModel, line: readonly Triple[], count: number, out: number): void {
  const legs = line.length - 1;
  const onLine = (share: number): Triple => {
    const leg = Math.min(legs - 1, Math.floor(share * legs));
    const [x, y, z] = between(line[leg], line[leg + 1], share * legs - leg);
    return [x, y, z + out];
  };
  for (let k = 0; k < count; k++) fringe(model, onLine(k / count), onLine(Math.min(1, (k + 1.6) / count)), 0.29);
}

const seamAt = (seams: readonly number[], share: number) => Math.round(((share + 1) / 2) * (seams.length - 1));

/** From the ground over the crest, with something at the end that was made to hold. */
export function tieDown(model: SolidModel, { deep, seams, point }: Turf, ropes: number, weight: number): void {
  for (const z of spread(-0.62 * deep, 0.62 * deep, ropes)) {
    const over = BACK.map((share): Triple => {
      const [x, y] = point(share, seamAt(seams, z / deep));
      return [x - 0.05, y + 0.07, z];
    });
    const [x, y] = over[over.length - 1];
    rope(model, [...over, [x - 0.02, y - 0.35, z]], 0.085);
    anchor(model, at(x - 0.06, y - 0.3, z), weight);
  }
}
