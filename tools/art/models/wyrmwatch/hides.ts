// Wet cowhides, which are what a roof wears against fire.

import { Vector3 } from 'three';
import { between, type Triple } from '../solid/faces';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { type Coat, coats, cowCoat } from './paints';

/** Corners counter-clockwise from the lower left, as seen from outside. */
export type Panel = readonly [Triple, Triple, Triple, Triple];

/** `u` to the right and `v` upward, 0 to 1. */
export function onPanel([a, b, c, d]: Panel, u: number, v: number): Triple {
  return between(between(a, b, u), between(d, c, u), v);
}

interface HideCut {
  coat?: Coat;
  /** How far it stands off what it lies on, at its lower edge. */
  lift?: number;
  /** Yards of leg that hang over the lower edge. */
  legs?: number;
}

/** Hair side out. Its legs and sometimes its tail hang down over whatever is below. */
export function cowhide(
  model: SolidModel,
  panel: Panel,
  { coat = model.pick(coats), lift = 0.12, legs = 0.42 }: HideCut = {},
): void {
  const [a, b, , d] = panel;
  const [wide, high] = [new Vector3(...b).sub(new Vector3(...a)), new Vector3(...d).sub(new Vector3(...a))];
  const [width, height] = [Math.max(wide.length(), 0.3), high.length()];
  const out = wide.clone().cross(high).normalize();
  const on = (u: number, v: number, off = 0): Triple =>
    new Vector3(...onPanel(panel, u, v)).addScaledVector(out, lift * (1 - 0.75 * v) + off).toArray();
  const [hair, patch] = coat;
  const tone = 0.9 + model.stray(0.12);
  // What stands off a bent roof would gape at its corners.
  const [left, right] = [-0.07 / width, 1 + 0.07 / width];
  const [columns, rows] = [Math.max(3, Math.ceil(width / 0.28)), Math.max(2, Math.ceil(height / 0.45))];
  // Wet leather is heavy: it hangs in folds, deepest where it is loose.
  const [folds, phase] = [2.2 * width, 6 * model.random()];
  const sag = spread(left, right, columns + 1).map((u, column) => {
    const isEdge = column % columns === 0;
    const hem = isEdge ? 0 : (-0.1 - model.stray(0.1)) / height;
    return Array.from({ length: rows + 1 }, (_, row): Triple => {
      const v = hem + ((1 - hem) * row) / rows;
      const fold = isEdge ? 0 : 0.1 * Math.sin(folds * Math.PI * u + phase) + 0.12 + model.stray(0.02);
      return on(u, v, fold * (1.15 - v));
    });
  });
  for (let column = 0; column < columns; column++) {
    const [near, far] = [sag[column], sag[column + 1]];
    for (let row = 0; row < rows; row++) {
      const wet = 0.78 + (0.26 * (row + 1)) / rows;
      const worn = column % (columns - 1) === 0 ? 0.72 : 1.04;
      model.face([near[row], far[row], far[row + 1], near[row + 1]], hair, tone * wet * worn + model.stray(0.04));
    }
    const under = ([x, y, z]: Triple): Triple => {
      const back = out.clone().multiplyScalar(-0.95 * lift);
      return [x + back.x, y + back.y, z + back.z];
    };
    model.face([under(near[0]), under(far[0]), far[0], near[0]], patch, 0.7);
  }

  const drop = -legs / height;
  const leg = Math.min(0.3 / width, 0.3);
  for (const [from, way] of [
    [0.02, 1],
    [0.98, -1],
  ]) {
    const [near, far] = [from, from + way * leg];
    const foot = [near + 0.2 * way * leg, near + 0.75 * way * leg];
    const flap = [on(near, 0), on(foot[0], drop, -0.04), on(foot[1], drop, -0.04), on(far, 0)];
    if (legs > 0) model.sheet(way > 0 ? flap : flap.toReversed(), model.random() < 0.5 ? patch : hair, tone);
  }
  if (legs > 0 && model.random() < 0.6) {
    const tail = 0.5 + model.stray(0.1);
    const half = 0.045 / width;
    const end = 1.5 * drop;
    model.sheet([on(tail - half, end, 0.02), on(tail + half, end, 0.02), on(tail + half, 0), on(tail - half, 0)], hair);
    model.sheet(
      [on(tail - 2 * half, 1.5 * end, 0.02), on(tail + 2 * half, 1.5 * end, 0.02), on(tail, 0.8 * end, 0.03)],
      patch,
    );
  }

  // On a roof of them spots would be all that one sees.
  if (coat !== cowCoat) return;
  // They run over its edges: small whole ones would make it a giraffe.
  const spots = [
    [0.06, 0.8, 0.8],
    [0.92, 0.3, 0.7],
    [0.62, 1, 0.55],
    [0.3, 0.12, 0.36],
  ].slice(0, width > 1.2 ? 4 : 2);
  const isTurned = model.random() < 0.5;
  for (const [u, v, reach] of spots) {
    const size = reach * (1 + model.stray(0.15)) * Math.min(1, width / 1.6);
    const [x, y] = [(isTurned ? 1 - u : u) + model.stray(0.08), v + model.stray(0.08)];
    const inside = (share: number) => Math.min(0.99, Math.max(0.01, share));
    const rim = around(8, model.random()).map((turn, k) => {
      const far = size * (k % 3 ? 1 : 0.78) * (1 + model.stray(0.12));
      return on(inside(x + (far * Math.cos(turn)) / width), inside(y + (0.85 * far * Math.sin(turn)) / height), 0.03);
    });
    model.face(rim, patch, tone);
  }
}

/** As many hides side by side as a long panel wants. Every other one lies over its neighbours. */
export function hideRow(model: SolidModel, panel: Panel, cut: HideCut = {}): void {
  const [a, b] = panel;
  const width = Math.hypot(b[0] - a[0], b[2] - a[2]);
  const count = Math.max(1, Math.round(width / 1.3));
  for (let k = 0; k < count; k++) {
    const [from, to] = [k / count, (k + 1) / count];
    const corners: Panel = [
      onPanel(panel, from, 0),
      onPanel(panel, to, 0),
      onPanel(panel, to, 1),
      onPanel(panel, from, 1),
    ];
    cowhide(model, corners, { ...cut, lift: k % 2 ? 0.2 : 0.12 });
  }
}
