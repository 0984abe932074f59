// What lies on a hide or grows from it: cloths, straps, long hair, feathers.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { type Binding, lockShade, type Part, shaped } from '../kit/body';
import { type Field, landOn } from '../kit/field';
import { drape, type Shape } from '../kit/grids';
import { FUR, type Lock, lock, strands } from '../kit/locks';
import { across, between, cross, plus, times, unit, type Vec } from '../kit/maths';

const { PI, cos, max, min, sin } = Math;

/** The same flesh, `share` as wide. */
export const narrowed =
  (field: Field, share: number): Field =>
  (x, y, z) =>
    field(x / share, y, z) * min(1, share);

export interface Cloth {
  /** Along z. */
  from: number;
  to: number;
  /** Height of the trunk's widest place; below it the cloth hangs free for `hang` metres. */
  middle: number;
  hang: number;
  lift: number;
  /** Metres that the hem rises and falls, by the share of the way from `from` to `to`. */
  hem?: (u: number) => number;
}

const OVER_THE_BACK = 0.62; // the share of a cloth's rows that lie on the skin

/** The left half of a cloth thrown over the back; `rows` picks a band of it, 0 at the spine and 1 at the hem. */
export function thrownOver(skin: Field, { from, to, middle, hang, lift, hem }: Cloth, rows: Vec = [0, 1]): Shape {
  const point = (u: number, v: number) => {
    const angle = (min(1, v / OVER_THE_BACK) * PI) / 2;
    const out = [sin(angle), cos(angle), 0];
    const free = max(0, v - OVER_THE_BACK) / (1 - OVER_THE_BACK);
    const lying = plus(landOn(skin, [0, middle, lerp(from, to, u)], out, 0.9), times(out, lift));
    return plus(lying, [free * (0.02 + 0.01 * sin(u * 17)), -free * (hang + (hem?.(u) ?? 0)), 0]);
  };
  return drape(point, [0, 1], rows, 6, Math.ceil((rows[1] - rows[0]) * 8), 0.012);
}

/** A strap right round a limb that runs through `at` along `axis`. */
export function strapRound(skin: Field, at: Vec, axis: Vec, width: number, lift = 0.008, steps = 12): Shape {
  const ahead = unit(axis);
  const side = unit(across([1, 0, 0], ahead));
  const up = cross(ahead, side);
  const point = (u: number, v: number) => {
    const out = plus(times(side, cos(2 * PI * u)), times(up, sin(2 * PI * u)));
    return plus(landOn(skin, plus(at, times(ahead, (v - 0.5) * width)), out, 0.8), times(out, lift));
  };
  return drape(point, [0, 1], [0, 1], steps, 1, 0.014, true);
}

/** A feather, leaf or fin from `root` to `tip`, its flat side toward `facing`, bowed that way by `bow` metres. */
export const blade = (root: Vec, tip: Vec, halfWidth: number, facing: Vec, bow = 0, pieces = 3): Lock =>
  lock(
    [root, plus(between(root, tip, 0.5), times(unit(facing), bow)), tip],
    times([0.55, 1, 0.85, 0.03], halfWidth),
    () => facing,
    0.3,
    pieces,
  );

/** Locks of the left side and their mirror images; their colour runs across the swatch from root to tip. */
export const plumage = (swatch: string, bind: Binding, locks: Lock[], [from, to]: Vec = [0, 1]): Part =>
  shaped(swatch, bind, () => strands(locks, FUR, { mirror: true }), {
    softness: 0.045,
    shade: lockShade,
    tone: ({ along }) => lerp(from, to, along),
  });

/** Direction number `i` of `count` that are spread evenly over a ball, from its top down. */
export function evenWay(i: number, count: number): Vec {
  const y = 1 - (2 * (i + 0.5)) / count;
  return [Math.sqrt(1 - y * y) * sin(i * 2.4), y, Math.sqrt(1 - y * y) * cos(i * 2.4)];
}
