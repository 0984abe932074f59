import { Vector2 } from 'three';
import type { Triple } from '../solid/faces';
import type { SolidModel } from '../solid/solidModel';
import { paleTrim } from './paints';

/** A pale strip along a flat outline that looks to +z, counter-clockwise. It stands `proud` of it, and has no back. */
export function moulding(model: SolidModel, outline: readonly Triple[], width: number, proud: number): void {
  const corners = outline.map(([x, y]) => new Vector2(x, y));
  const outwards = corners.map((corner, k) => {
    const way = corners[(k + 1) % corners.length].clone().sub(corner).normalize();
    return new Vector2(way.y, -way.x);
  });
  const ring = (out: number, lift: number) =>
    corners.map((corner, k): Triple => {
      const [before, after] = [outwards.at(k - 1) ?? outwards[0], outwards[k]];
      const mitre = before
        .clone()
        .add(after)
        .multiplyScalar(out / (1 + before.dot(after)));
      return [corner.x + mitre.x, corner.y + mitre.y, outline[k][2] + lift];
    });
  const [foot, outer, inner, sunk] = [
    ring(width / 2, -proud),
    ring(width / 2, proud),
    ring(-width / 2, proud),
    ring(-width / 2, 0),
  ];
  for (const k of outline.keys()) {
    const next = (k + 1) % outline.length;
    for (const [low, high] of [
      [foot, outer],
      [outer, inner],
      [inner, sunk],
    ])
      model.face([low[k], low[next], high[next], high[k]], paleTrim, 1 + model.stray(0.05));
  }
}
