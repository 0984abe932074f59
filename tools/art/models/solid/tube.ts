import { Vector3 } from 'three';
import type { Triple } from './faces';
import type { Paint } from './paints';
import { around, type SolidModel } from './solidModel';

/** One skin along the points, without a joint that light could fall through. A `radius` of 0 closes an end. */
export function tube(
  model: SolidModel,
  spine: readonly Triple[],
  radiusAt: (point: number) => number,
  paint: Paint,
  { sides = 6, vary = 0.05 } = {},
): void {
  const points = spine.map((point) => new Vector3(...point));
  const across = new Vector3(0.31, 0, 0.95);
  const rings = points.map((point, k) => {
    const way = (points[k + 1] ?? point)
      .clone()
      .sub(points[k - 1] ?? point)
      .normalize();
    // Carried along the way, so that the corners don't wind round it.
    across.addScaledVector(way, -across.dot(way)).normalize();
    const aside = way.clone().cross(across);
    return around(sides, 0.5).map((turn) =>
      point
        .clone()
        .addScaledVector(across, radiusAt(k) * Math.cos(turn))
        .addScaledVector(aside, radiusAt(k) * Math.sin(turn))
        .toArray(),
    );
  });
  for (let side = 0; side < sides; side++) {
    const next = (side + 1) % sides;
    const tone = 1 + model.stray(vary);
    for (let k = 1; k < rings.length; k++)
      model.face([rings[k - 1][side], rings[k - 1][next], rings[k][next], rings[k][side]], paint, tone);
  }
  model.face([...rings[0]].reverse(), paint, 0.8);
  model.face(rings[rings.length - 1], paint, 0.9);
}
