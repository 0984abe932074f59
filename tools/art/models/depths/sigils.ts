// Signs and lights that the objects of delves and rifts share: a player reads their state by these from twenty yards.

import type { Matrix4 } from 'three';
import { at } from '../solid/faces';
import { type Paint, paint } from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';

export const light = {
  done: paint('doneGlow', 0x44ff88, null),
  sealed: paint('sealGlow', 0xff4422, null),
  teal: paint('tealGlow', 0x3fd9d0, null),
  candle: paint('candleGlow', 0xffc46a, null),
  day: paint('dayGlow', 0xffee99, null),
  violet: paint('violetGlow', 0xb060ff, null),
  frost: paint('frostGlow', 0x8fe0ff, null),
  fire: paint('fireGlow', 0xff7a28, null),
  dim: paint('dimGlow', 0x5c5070, null),
} satisfies Record<string, Paint>;

/** A ring with a six-pointed star in it, facing +z from `place`. */
export function seal(model: SolidModel, place: Matrix4, radius: number, glow: Paint): void {
  model.within(place, () => {
    model.hoop(at(0, 0, 0), radius, radius * 0.2, 0.05, glow, 14);
    for (const turn of around(3, 0.25))
      model.box(at(0, 0, 0, 0, 0, turn / 2 + 0.5), [radius * 0.1, radius * 0.8, 0.04], glow, { closed: true });
    for (const turn of around(3))
      model.within(at(0, 0, 0, 0, 0, turn / 2), () =>
        model.box(at(0, -radius * 0.8, 0), [radius * 0.12, radius * 1.6, 0.04], glow, { closed: true }),
      );
  });
}

export function flameAt(model: SolidModel, place: Matrix4, height: number, glow: Paint = light.candle): void {
  model.turned(
    place,
    [
      [0.02 * height, 0],
      [0.26 * height, 0.28 * height],
      [0.16 * height, 0.6 * height],
      [0, height],
    ],
    glow,
    { sides: 6, vary: 0 },
  );
}

/** Strokes between points of a square from -1 to 1, lying on the ground or on a slab's top at `place`. */
export function glyph(
  model: SolidModel,
  place: Matrix4,
  size: number,
  strokes: readonly (readonly [number, number, number, number])[],
  glow: Paint,
): void {
  for (const [x1, z1, x2, z2] of strokes) {
    const long = Math.hypot(x2 - x1, z2 - z1) * size;
    const there = at(((x1 + x2) / 2) * size, 0, ((z1 + z2) / 2) * size, Math.atan2(x2 - x1, z2 - z1));
    model.box(place.clone().multiply(there), [size * 0.16, 0.04, long + size * 0.14], glow, { vary: 0 });
  }
}
