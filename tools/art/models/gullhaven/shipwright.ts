// Hulls: plank over plank, from keel to rail.

import { type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { limewash, paleLead, redLead, shipOak, silvered } from './paints';

/** A surface, from outside: `along` runs to the right and `up` upward, both from 0 to 1. */
export type Skin = (along: number, up: number) => Triple;

/** A place that stands `lift` yards out of the skin. */
function proud(skin: Skin, along: number, up: number, lift: number): Triple {
  const place = new Vector3(...skin(along, up));
  if (lift === 0) return place.toArray();
  const reach = 0.02;
  const way = (a: Triple, b: Triple) => new Vector3(...b).sub(new Vector3(...a));
  const right = way(skin(Math.max(0, along - reach), up), skin(Math.min(1, along + reach), up));
  const rise = way(skin(along, Math.max(0, up - reach)), skin(along, Math.min(1, up + reach)));
  return place.addScaledVector(right.cross(rise).normalize(), lift).toArray();
}

/** Half of a section's width at a height. */
function halfWidth(y: number, beam: number, keel: number): number {
  let [low, high] = [0, 1];
  for (let k = 0; k < 20; k++) {
    const middle = (low + high) / 2;
    if (section(middle)[1] * keel < y) low = middle;
    else high = middle;
  }
  return beam * section(low)[0];
}

/** Limewashed boards across a hull that was sawn through; `beam` is half of it. */
export function bulkhead(model: SolidModel, z: number, beam: number, keel: number): void {
  const heights = spread(0, keel - 0.15, Math.round(keel / 0.42) + 1);
  for (let k = 1; k < heights.length; k++) {
    const [low, high] = [heights[k - 1], heights[k]];
    const [wide, narrow] = [halfWidth(low, beam, keel), halfWidth(high, beam, keel)];
    const edge: Triple[] = [
      [-wide, low, z + 0.07],
      [wide, low, z + 0.07],
    ];
    model.face([...edge, [narrow, high, z], [-narrow, high, z]], limewash, 0.86 + 0.14 * model.random());
    model.face([[-wide, low, z], [wide, low, z], edge[1], edge[0]], limewash, 0.4);
  }
}

interface Planking {
  rows: number;
  columns: number;
  paint: (row: number) => Paint;
  /** How far the lower edge of a plank stands out over the next. */
  lip?: number;
}

export function strakes(model: SolidModel, skin: Skin, { rows, columns, paint, lip = 0.07 }: Planking): void {
  const joints = spread(0, 1, columns + 1);
  for (let row = 0; row < rows; row++) {
    const [low, high] = [row / rows, Math.min(1, (row + 1.08) / rows)];
    let [coat, tone] = [paint(row), 0.9];
    for (let k = 1; k < joints.length; k++) {
      const [left, right] = [joints[k - 1], joints[k]];
      // Another plank begins.
      if (k === 1 || model.random() < 0.4) [coat, tone] = [paint(row), 0.76 + 0.24 * model.random()];
      const edge = [proud(skin, left, low, lip), proud(skin, right, low, lip)];
      model.face([...edge, proud(skin, right, high, 0), proud(skin, left, high, 0)], coat, tone);
      model.face([skin(left, low), skin(right, low), edge[1], edge[0]], coat, 0.45 * tone);
    }
  }
}

/** A hull that lies keel up. Each part is told for a share of its length, from 0 at +z to 1. */
export interface Lines {
  z(share: number): number;
  /** Half of its width at the rail. */
  beam(share: number): number;
  rail(share: number): number;
  keel(share: number): number;
}

/** From the rail over the bilge to the keel: shares of beam and depth. */
function section(up: number): [out: number, rise: number] {
  const out = Math.cos((up * Math.PI) / 2) ** 0.62;
  return [out, 0.75 * Math.sin((up * Math.PI) / 2) + 0.25 * (1 - out)];
}

export function flank({ z, beam, rail, keel }: Lines, side: number): Skin {
  return (along, up) => {
    const share = side > 0 ? along : 1 - along;
    const [out, rise] = section(up);
    return [side * beam(share) * out, rail(share) + (keel(share) - rail(share)) * rise, z(share)];
  };
}

/** The same from within. */
export const lining =
  (skin: Skin, inset = 0.09): Skin =>
  (along, up) =>
    proud(skin, 1 - along, up, -inset);

/** The keel and its stem, over the hull's whole length. */
export function keelson(model: SolidModel, lines: Lines, width: number, paint = shipOak, from = 0, to = 1): void {
  const shares = spread(from, to, 9);
  const place = (share: number): Triple => [0, lines.keel(share) + 0.3 * width, lines.z(share)];
  for (let k = 1; k < shares.length; k++) model.beam(place(shares[k - 1]), place(shares[k]), width, paint, 1.3 * width);
}

interface BoatLook {
  topsides: Paint;
  bottom?: Paint;
  rows?: number;
  columns?: number;
  /** One sees into it. */
  open?: boolean;
}

/** A rowing boat, keel up on `place`, its bow toward +z. */
export function boat(
  model: SolidModel,
  place: Matrix4,
  [beam, depth, length]: Triple,
  { topsides, bottom = redLead, rows = 5, columns = 6, open = false }: BoatLook,
): void {
  const lines: Lines = {
    z: (share) => length * (0.5 - share),
    beam: (share) => (beam / 2) * Math.min(1, 1 - (1 - share) ** 3.2) * (1 - 0.35 * share ** 3),
    rail: (share) => -0.22 * depth * (2 * share - 1) ** 2,
    keel: (share) => depth * (1 - 0.16 * (1 - share) ** 3),
  };
  const paint = (row: number) => (row === 0 ? limewash : row < 0.45 * rows ? topsides : bottom);
  model.within(place, () => {
    for (const side of bothSides) {
      const skin = flank(lines, side);
      strakes(model, skin, { rows, columns, paint, lip: 0.035 });
      if (open) strakes(model, lining(skin, 0.05), { rows: 2, columns, paint: () => silvered, lip: 0 });
      const rail = spread(0, 1, 6).map((along) => proud(skin, along, 0, 0.02));
      for (let k = 1; k < rail.length; k++) model.beam(rail[k - 1], rail[k], 0.07, shipOak, 0.05);
    }
    keelson(model, lines, 0.09);
    const stern = spread(0, 1, 5).map((up) => flank(lines, 1)(1, up));
    const across = stern.slice(0, -1).map(([x, y, z]): Triple => [-x, y, z]);
    model.face([...stern].concat(across.reverse()).reverse(), paleLead);
    if (!open) return;
    for (const share of [0.35, 0.62]) {
      const half = 0.95 * lines.beam(share);
      model.box(at(0, 0.12 * depth, lines.z(share)), [2 * half, 0.05, 0.24], silvered, { closed: true });
    }
  });
}
