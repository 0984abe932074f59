// What is bent and runs to a point: boughs, roots, ribs, tusks, horns; and what hangs from them.

import type { Matrix4 } from 'three';
import { at, between, type Triple } from './faces';
import * as p from './paints';
import { bothSides, type SolidModel, spread } from './solidModel';

/** Through the points; `tip` is the size of its far end. */
export function bough(
  model: SolidModel,
  spine: Triple[],
  radius: number,
  paint: p.Paint,
  { tip = 0.08, sides = 5 } = {},
): void {
  const radiusAt = (k: number) => radius * (1 - ((1 - tip) * k) / (spine.length - 1));
  for (let k = 1; k < spine.length; k++) {
    const taper = radiusAt(k) / radiusAt(k - 1);
    model.pole(between(spine[k - 1], spine[k], -0.06), spine[k], radiusAt(k - 1), paint, { taper, sides });
  }
}

/** Rises from `place` and curls toward -x, through `sweep` radians. */
export function tusk(
  model: SolidModel,
  place: Matrix4,
  length: number,
  radius: number,
  { sweep = 1.3, paint = p.bone } = {},
): void {
  const bend = length / sweep;
  const spine = spread(0, sweep, length > 2 ? 6 : 4).map(
    (angle): Triple => [bend * (Math.cos(angle) - 1), bend * Math.sin(angle), 0],
  );
  model.within(place, () => bough(model, spine, radius, paint, { sides: radius > 0.15 ? 6 : 4 }));
}

/** Two crossed tongues that hang from a point: moss, weed, a rag. */
export function streamer(model: SolidModel, [x, y, z]: Triple, length: number, width: number, paint: p.Paint): void {
  const turn = 3 * model.random();
  for (const across of [0, 1.4]) {
    const tongue: Triple[] = [
      [-width / 2, 0, 0],
      [model.stray(0.3 * width), -length * (1 - 0.2 * across), 0],
      [width / 2, 0, 0],
    ];
    model.within(at(x, y, z, turn + across), () => model.blade(tongue, paint, 0.85 + model.stray(0.15)));
  }
}

/** Hangs from a cross-bar at `place`, in strips of unequal length. */
export function tatters(model: SolidModel, place: Matrix4, width: number, length: number, cloth: p.Paint): void {
  const edges = spread(-width / 2, width / 2, 6);
  model.within(place, () => {
    for (let k = 1; k < edges.length; k++) {
      const [left, right, drop] = [edges[k - 1], edges[k], length * (0.72 + 0.28 * model.random())];
      const fold = k % 2 ? 0.05 : -0.05;
      const strip: Triple[] = [
        [left, -drop, fold],
        [right, -0.84 * drop, -fold],
        [right, 0, 0],
        [left, 0, 0],
      ];
      model.sheet(strip, cloth, k % 2 ? 1 : 0.85);
    }
  });
}

/** A beast's, with a long snout toward +z and swept horns. `size` is its length. */
export function hornedSkull(model: SolidModel, place: Matrix4, size: number, paint = p.bone, eyes = p.gloom): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    model.box(at(0, 0.22, -0.42, 0, Math.PI / 2), [0.44, 0.42, 0.38], paint, { taper: 0.9, closed: true, bevel: 0.07 });
    model.box(at(0, 0.22, -0.04, 0, Math.PI / 2), [0.34, 0.6, 0.25], paint, { taper: 0.6, closed: true });
    model.box(at(0, 0.06, -0.2, 0, Math.PI / 2 + 0.2), [0.3, 0.68, 0.08], paint, { taper: 0.6, closed: true });
    for (const side of bothSides) {
      model.lump(at(side * 0.165, 0.3, -0.04), [0.07, 0.055, 0.085], eyes, { rough: 0 });
      model.beam([side * 0.08, 0.36, 0.06], [side * 0.25, 0.42, -0.2], 0.07, paint);
      const horn: Triple[] = [
        [side * 0.16, 0.36, -0.3],
        [side * 0.34, 0.52, -0.48],
        [side * 0.44, 0.76, -0.52],
        [side * 0.38, 0.98, -0.42],
      ];
      bough(model, horn, 0.085, paint, { sides: 4 });
      for (const z of [0.16, 0.32, 0.48])
        model.turned(
          at(side * (0.15 - 0.11 * z), 0.15, z, 0, Math.PI),
          [
            [0.032, 0],
            [0, 0.16],
          ],
          paint,
          { sides: 3 },
        );
    }
  });
}
