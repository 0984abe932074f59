// Ice so clear that one sees what it has taken.

import { type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import { litRound } from '../solid/fires';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { firelight, frost, ice, warmIce } from './paints';

export interface Ring {
  at: Triple;
  /** Half its width, and half its thickness toward +z. */
  wide: number;
  deep: number;
}

/** Long facets round a line of rings. `tint` is asked for each facet's paint by its middle and its normal. */
export function frozen(
  model: SolidModel,
  rings: readonly Ring[],
  { sides = 8, rough = 0.1, tint = (_middle: Vector3, _normal: Vector3): Paint => model.pick(ice) } = {},
): void {
  const places = rings.map((ring) => new Vector3(...ring.at));
  const corners = rings.map(({ wide, deep }, k) => {
    const way = places[Math.min(k + 1, places.length - 1)]
      .clone()
      .sub(places[Math.max(0, k - 1)])
      .normalize();
    const front = new Vector3(0, 0, 1).addScaledVector(way, -way.z).normalize();
    const across = way.clone().cross(front);
    return Array.from({ length: sides }, (_, side) => {
      const turn = (2 * Math.PI * side) / sides;
      const reach = (side % 2 ? 1.07 : 0.93) * (1 + model.stray(rough));
      return places[k]
        .clone()
        .addScaledVector(across, reach * wide * Math.sin(turn))
        .addScaledVector(front, reach * deep * Math.cos(turn));
    });
  });
  const facet = (tone: number, ...points: Vector3[]) => {
    const normal = points[1].clone().sub(points[0]).cross(points[2].clone().sub(points[0])).normalize();
    const middle = points.reduce((sum, point) => sum.add(point), new Vector3()).divideScalar(points.length);
    model.face(
      points.map((point) => point.toArray()),
      tint(middle, normal),
      tone + model.stray(0.04),
    );
  };
  for (let k = 1; k < rings.length; k++)
    for (let side = 0; side < sides; side++) {
      const next = (side + 1) % sides;
      const [low, high] = [corners[k - 1], corners[k]];
      facet(side % 2 ? 0.96 : 0.85, low[side], low[next], high[next], high[side]);
    }
  const last = rings.length - 1;
  for (let side = 0; side < sides; side++)
    facet(0.96, corners[last][side], corners[last][(side + 1) % sides], places[last]);
}

export function icicle(model: SolidModel, [x, y, z]: Triple, length: number, paint = model.pick(ice)): void {
  const radius = 0.05 + 0.075 * length;
  lathe(
    model,
    at(x, y + 0.12, z, model.random(), Math.PI),
    [radius, 0, 0.6 * radius, 0.45 * length, 0, length],
    paint,
    5,
  );
}

/** A fringe from one point to another. */
export function icicles(model: SolidModel, from: Triple, to: Triple, count: number, longest: number): void {
  for (const share of spread(0.04, 0.96, count)) {
    const place = from.map((part, axis) => part + (to[axis] - part) * share) as Triple;
    icicle(model, place, longest * (0.35 + 0.65 * model.random()));
  }
}

/** Sawn from the tarn. Light runs across its faces, or somebody has left a coal in it. */
export function iceBlock(model: SolidModel, place: Matrix4, [width, height, depth]: Triple, isLit = false): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, height, depth], model.pick(ice), { bevel: 0.07, jitter: 0.02 });
    for (const side of [-1, 1])
      model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () => {
        const z = depth / 2 + 0.025;
        if (isLit) {
          const size = 0.24 * Math.min(width, height);
          // It has thawed itself a hollow, and lights the ice round it.
          model.disc(at(0, 0.5 * height, z - 0.02), 1.7 * size, 0.015, warmIce, 9);
          litRound(model, at(0, 0.5 * height, z), 1.35 * size, firelight, 0.45);
          return;
        }
        const streak = (x: number, wide: number) => {
          const [low, high, lean] = [0.14 * height, 0.86 * height, 0.3 * height];
          model.face(
            [
              [x, low, z],
              [x + wide, low, z],
              [x + wide + lean, high, z],
              [x + lean, high, z],
            ],
            frost,
          );
        };
        streak(-0.32 * width, 0.12 * width);
        streak(-0.12 * width, 0.05 * width);
      });
  });
}
