import type { Matrix4 } from 'three';
import { at, type Triple } from './faces';
import type { Paint } from './paints';
import type { Profile, SolidModel } from './solidModel';

/** `turned`, with the outline on one line: radius, height, radius, height … */
export function lathe(model: SolidModel, place: Matrix4, outline: number[], paint: Paint, sides = 8): void {
  const profile: Profile = [];
  for (let k = 0; k < outline.length; k += 2) profile.push([outline[k], outline[k + 1]]);
  model.turned(place, profile, paint, { sides, vary: paint.stuff ? 0.08 : 0.03 });
}

/** Pointed at both ends, and widest a third of the way up: a crystal, an icicle, a flame. */
export function shard(model: SolidModel, place: Matrix4, length: number, radius: number, paint: Paint): void {
  lathe(model, place, [0, 0, radius, 0.3 * length, 0.75 * radius, 0.65 * length, 0, length], paint, 5);
}

/** Points, three numbers each. */
export function spine(...numbers: number[]): Triple[] {
  return Array.from({ length: numbers.length / 3 }, (_, k) => numbers.slice(3 * k, 3 * k + 3) as Triple);
}

/** A petal or a leaf that rises from `place` and leans toward +z by `opening` radians. */
export function petal(model: SolidModel, place: Matrix4, length: number, opening: number, paint: Paint): void {
  const [half, belly] = [0.27 * length, 0.16 * length];
  model.within(place.clone().multiply(at(0, 0, 0, 0, opening)), () => {
    for (const side of [-half, half])
      model.sheet(spine(0, 0, 0, side, 0.5 * length, 0.4 * belly, 0, length, 0, 0, 0.5 * length, belly), paint);
  });
}
