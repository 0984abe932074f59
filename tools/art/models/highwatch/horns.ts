// Everything up here that is not stone has horns. The goats leave them behind, and the garrison has the evenings.

import { CatmullRomCurve3, type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { bronze, granite, horn, hornPane, snow } from './paints';

export interface HornShape {
  /** From the mouthpiece to the rim. */
  spine: readonly Triple[];
  /** Its radius at each of those points. */
  radii: readonly number[];
  segments: number;
  sides?: number;
  /** Shares of its length that are shown. */
  from?: number;
  to?: number;
  /** Height of the rings that it has grown. */
  rings?: number;
}

/** Grown, not built: ringed, dark at the tip and pale at the rim. */
export function hornBody(
  model: SolidModel,
  { spine, radii, segments, sides = 12, from = 0, to = 1, rings = 0.05 }: HornShape,
): (share: number) => { place: Vector3; way: Vector3; radius: number } {
  const curve = new CatmullRomCurve3(spine.map((point) => new Vector3(...point)));
  const radiusAt = (share: number) => {
    const k = Math.min(radii.length - 1.0001, share * (radii.length - 1));
    const [low, rest] = [Math.floor(k), k % 1];
    return (
      radii[low] +
      (radii[low + 1] - radii[low]) * rest * rest * (3 - 2 * rest) * 0.5 +
      (radii[low + 1] - radii[low]) * rest * 0.5
    );
  };
  const at = (share: number) => {
    const place = curve.getPoint(share);
    return { place, way: curve.getTangent(share), radius: radiusAt(share) };
  };
  // Carried along from ring to ring, lest the body twist where it turns upright.
  const across = new Vector3(0.01, 0, 1);
  const ring = (k: number, share: number): Triple[] => {
    const { place, way, radius } = at(share);
    across.addScaledVector(way, -across.dot(way)).normalize();
    const up = way.clone().cross(across);
    const size = radius * (1 + rings * (k % 2));
    return Array.from({ length: sides }, (_, side): Triple => {
      const turn = (2 * Math.PI * side) / sides;
      return place
        .clone()
        .addScaledVector(across, size * Math.cos(turn))
        .addScaledVector(up, size * Math.sin(turn))
        .toArray();
    });
  };
  const shares = spread(from, to, segments + 1);
  let before = ring(0, shares[0]);
  for (let k = 1; k < shares.length; k++) {
    const next = ring(k, shares[k]);
    const paint = horn[Math.min(horn.length - 1, Math.floor(1.15 * shares[k] ** 0.75 * horn.length))];
    for (let side = 0; side < sides; side++) {
      const other = (side + 1) % sides;
      model.face([before[side], before[other], next[other], next[side]], paint, 0.9 + model.stray(0.07));
    }
    before = next;
  }
  return at;
}

/** As the goats wear them, from its root at `place` to one side. */
export function curledHorn(model: SolidModel, place: Matrix4, side: number, size: number): void {
  const spine = spread(0, 4.6, 9).map((turn): Triple => {
    const reach = size * (0.62 - 0.085 * turn);
    return [side * (0.62 * size - reach * Math.cos(turn)), reach * Math.sin(turn), 0.05 * size * turn];
  });
  model.within(place, () =>
    hornBody(model, {
      spine: spine.reverse(),
      radii: [0.02, 0.08, 0.13, 0.17].map((radius) => radius * size),
      segments: 12,
      sides: 6,
      rings: 0.14,
    }),
  );
}

/** Panes that were scraped from horn until the light came through. */
export function hornLantern(model: SolidModel, place: Matrix4, size = 1): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    model.beam([0, 0.75, -0.1], [0, 0.75, 0.42], 0.08, p.iron);
    model.beam([0, 0.3, -0.05], [0, 0.72, 0.36], 0.06, p.iron);
    lathe(model, at(0, 0, 0.4), [0.14, 0, 0.2, 0.05, 0.2, 0.4, 0.14, 0.5], hornPane, 6);
    lathe(model, at(0, 0.46, 0.4), [0.3, 0, 0.1, 0.2, 0, 0.24], p.iron, 6);
    lathe(model, at(0, 0.54, 0.4), [0.26, 0, 0.12, 0.14, 0, 0.17], snow, 6);
    lathe(model, at(0, -0.06, 0.4), [0, 0, 0.2, 0.02, 0.2, 0.08], bronze, 6);
  });
}

const lampGlow = p.paint('lampGlow', 0xffa844, null);

/** For the road: a horn that was too long for any goat that will admit to it. The lantern hangs toward -x. */
export function hornLamp(model: SolidModel): void {
  for (const [k, side] of [0.78, 0.62, 0.5].entries())
    model.box(at(model.stray(0.03), 0.3 * k, 0, 0.5 * k), [side, 0.32, side], granite[k], {
      closed: true,
      jitter: 0.05,
    });
  model.box(at(0, 0.9, 0, 1), [0.44, 0.1, 0.44], snow, { taper: 0.7 });
  const whole = hornBody(model, {
    spine: [
      [-0.8, 4.95, 0],
      [-0.62, 5.35, 0],
      [-0.1, 5.2, 0],
      [0.26, 4.2, 0],
      [0.3, 2.7, 0],
      [0.1, 1.5, 0],
      [0, 0.7, 0],
    ],
    radii: [0.03, 0.06, 0.09, 0.12, 0.145, 0.165, 0.18],
    segments: 20,
    sides: 7,
    rings: 0.16,
  });
  for (const share of [0.5, 0.86]) {
    const { place, radius } = whole(share);
    lathe(
      model,
      at(place.x, place.y - 0.08, 0),
      [radius, 0, 1.35 * radius, 0.03, 1.35 * radius, 0.15, radius, 0.18],
      bronze,
      7,
    );
  }
  model.beam([-0.8, 4.92, 0], [-0.8, 4.62, 0], 0.04, p.iron);
  lathe(model, at(-0.8, 4.42, 0), [0.34, 0, 0.1, 0.2, 0, 0.26], p.iron, 6);
  lathe(model, at(-0.8, 4.5, 0), [0.3, 0, 0.14, 0.15, 0, 0.19], snow, 6);
  lathe(model, at(-0.8, 3.86, 0), [0.15, 0, 0.23, 0.08, 0.23, 0.46, 0.16, 0.58], lampGlow, 6);
  lathe(model, at(-0.8, 3.78, 0), [0, 0, 0.2, 0.03, 0.2, 0.12], bronze, 6);
  model.socket('LightSocket', [-0.8, 4.1, 0]);
}
