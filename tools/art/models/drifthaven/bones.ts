// What has grown, or the sea has ground: one smooth piece that thickens, thins and bends.

import { CatmullRomCurve3, Vector3 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import type { Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { whalebone } from './paints';

interface BoneShape {
  paint?: Paint;
  sides?: number;
  /** Rings from one point to the next. */
  steps?: number;
  /** How thick it is, as a share of its width. */
  flat?: number;
  /** The part of it that is wanted: shares of its length in points. */
  from?: number;
  to?: number;
}

/** Runs through the points, and is half as wide as `girth` says at each. It bends in the x-y plane, unless it lies along z. */
export function bone(
  model: SolidModel,
  points: readonly Triple[],
  girth: readonly number[],
  { paint = whalebone, sides = 7, steps = 2, flat = 0.7, from = 0, to = 1 }: BoneShape = {},
): void {
  const legs = points.length - 1;
  const curve = new CatmullRomCurve3(points.map((point) => new Vector3(...point)));
  const reach = new Vector3(...points[legs]).sub(new Vector3(...points[0])).normalize();
  const aside = Math.abs(reach.z) > 0.8 ? new Vector3(1, 0, 0) : new Vector3(0, 0, 1);
  const rings = spread(from, to, Math.round(legs * steps * (to - from)) + 1).map((share) => {
    const leg = Math.min(legs - 1, Math.floor(share * legs));
    const half = lerp(girth[leg], girth[leg + 1], share * legs - leg);
    const way = curve.getTangent(share);
    const across = aside.clone().cross(way).normalize();
    const through = way.clone().cross(across);
    const centre = curve.getPoint(share);
    return around(sides, 0.5).map((turn): Triple => {
      const out = half * (1 + model.stray(0.05));
      return centre
        .clone()
        .addScaledVector(across, out * Math.cos(turn))
        .addScaledVector(through, out * flat * Math.sin(turn))
        .toArray();
    });
  });
  for (let ring = 1; ring < rings.length; ring++) {
    const [low, high] = [rings[ring - 1], rings[ring]];
    for (let side = 0; side < sides; side++) {
      const next = (side + 1) % sides;
      model.face([low[side], low[next], high[next], high[side]], paint, 0.95 + model.stray(0.05));
    }
  }
  if (from === 0) model.face([...rings[0]].reverse(), paint);
  if (to === 1) model.face(rings[rings.length - 1], paint);
}

const LOBE = [
  [0, 0.3],
  [0.35, 0.42],
  [0.95, 0.95],
  [0.45, 0.78],
  [0, 0.58],
] as const;

/** A whale's tail that stands on its stalk: what everybody here puts on a gable, so that the roof dives. */
export function fluke(model: SolidModel, [x, y, z]: Triple, size: number, paint: Paint): void {
  const thick = 0.07 * size;
  model.beam([x, y, z], [x, y + 0.5 * size, z], 0.16 * size, paint, 2 * thick);
  for (const side of [1, -1]) {
    const plate = (lift: number) => LOBE.map(([out, up]): Triple => [x + side * out * size, y + up * size, z + lift]);
    const [front, back] = side > 0 ? [plate(thick), plate(-thick)] : [plate(-thick), plate(thick)];
    model.face(front, paint);
    model.face([...back].reverse(), paint, 0.85);
    for (const k of LOBE.keys()) {
      const next = (k + 1) % LOBE.length;
      model.face([back[k], back[next], front[next], front[k]], paint, 0.9);
    }
  }
}
