// The inn is a hen on her nest, and the tavern across the square a peacock, who has noticed.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { grownOut, lid, type Plan, rose, roseRow, step, swelling } from './hedge';
import { battlements, chimneyPot, wallsOf } from './houses';
import { casement, gardenDoor, trellis } from './joinery';
import { box, brass, lacquer, pane, petals, roses, shoots, whitewash, yew } from './paints';

/** A window that is an eye by day, and by night even more so. */
function eye(model: SolidModel, [x, y, z]: Triple, side: number, radius: number): void {
  model.disc(at(x, y, z, (side * Math.PI) / 2), 1.45 * radius, 0.12, whitewash, 9);
  model.disc(at(x + 0.1 * side, y, z, (side * Math.PI) / 2), radius, 0.06, pane, 9);
}

/** A blade of hedge, round at its end, that rises from `place` toward +y. */
function plume(model: SolidModel, place: ReturnType<typeof at>, length: number, half: number, thick: number): void {
  const shares = [0, 0.35, 0.72, 0.91, 1];
  const widths = [0.35, 0.75, 1, 0.82, 0.4];
  model.within(place, () => {
    for (let k = 1; k < shares.length; k++) {
      const corner = (at: number, x: number, z: number): Triple => [
        x * half * widths[at],
        shares[at] * length,
        z * thick,
      ];
      const paint = k > 2 ? box[k % 3] : yew[k % 3];
      for (const z of bothSides) {
        const strip = [corner(k - 1, -z, z), corner(k - 1, z, z), corner(k, z, z), corner(k, -z, z)];
        model.face(strip, paint, 0.95 + model.stray(0.06));
        model.face([corner(k - 1, z, z), corner(k - 1, z, -z), corner(k, z, -z), corner(k, z, z)], box[1], 1.05);
      }
    }
    const tip = (x: number, z: number): Triple => [x * half * 0.4, length, z * thick];
    model.face([tip(-1, 1), tip(1, 1), tip(1, -1), tip(-1, -1)], box[2]);
  });
}

export function broodyInn(model: SolidModel): void {
  const walls: Plan = { x: 3.85, z: 4.1, corner: 0.9 };
  step(model, walls, 0, 3.3, { batter: 0.35, edge: 0.34 });
  const on = wallsOf(walls);
  gardenDoor(model, on('front', 0, 0, 0.21), 2.25);
  for (const side of bothSides) {
    casement(model, on('front', 2.15 * side, 1.15, 0.12), 1.05, 1.15);
    const wall = side > 0 ? 'right' : 'left';
    for (const along of [-2.5, 0, 2.5]) casement(model, on(wall, along, 1.15, 0.12), 1.05, 1.15, side < 0 || along < 2);
    for (const along of [-1.25, 1.25]) trellis(model, on(wall, along, 0.25, 0.24), 0.95, 2.3, 0.48);
    casement(model, on('back', 1.6 * side, 1.15, 0.12), 1.05, 1.15);
  }
  // She fills her nest. Along its rim there are roses, as there would be straw.
  swelling(model, at(0, 3.2, -0.35), [3.95, 2.75, 4.25], { paints: [box, yew], sides: 16, rows: 7, from: 0 });
  for (const side of bothSides) {
    roseRow(model, [side * 4.05, 3.3, -3.3], [side * 4.05, 3.3, 3.3], 12, 0.24);
    swelling(model, at(side * 3.3, 4.15, -0.6, 0, 0.16), [1.05, 1.15, 2.9], { paints: [box, yew], sides: 10, rows: 6 });
    for (const [k, z] of [-2.9, -3.3, -3.5].entries())
      plume(model, at(side * (3.6 - 0.3 * k), 3.9 + 0.4 * k, z + 0.9, 0, -1.25), 1.6, 0.5, 0.25);
  }
  roseRow(model, [-3.3, 3.3, 4.32], [3.3, 3.3, 4.32], 11, 0.24);
  for (const [k, tilt] of [-0.2, -0.55, -0.9].entries())
    for (const side of k === 0 ? [0] : bothSides) {
      const root = at(0.4 * side * k, 4.6, -2.3 - 0.15 * k, 0, tilt, -0.12 * side * k);
      swelling(model, root.multiply(at(0, 1.65, 0)), [0.7, 1.75, 0.5], { paints: [box, yew], sides: 8, rows: 6 });
    }
  swelling(model, at(0, 4.7, 2.5, 0, 0.35), [1.85, 2.1, 1.75], { paints: [yew, box], sides: 12, rows: 7 });
  swelling(model, at(0, 6.35, 3.3), [1, 1, 1.08], { paints: [box], sides: 10, rows: 6 });
  lathe(model, at(0, 6.25, 4.1, 0, Math.PI / 2), [0.42, 0, 0, 0.95], brass, 5);
  for (const side of bothSides) {
    eye(model, [0.9 * side, 6.55, 3.55], side, 0.24);
    model.lump(at(0.18 * side, 5.6, 4.15), [0.2, 0.42, 0.2], lacquer);
  }
  for (const [k, z] of [3.95, 3.45, 2.95, 2.5].entries())
    model.lump(at(0, 7.32 - 0.12 * Math.abs(k - 1), z), [0.24, 0.48, 0.34], lacquer, { rough: 0.1 });
  chimneyPot(model, at(-1.5, 5.1, -1.2), 1.9);
  grownOut(
    model,
    spread(-2.6, 1.6, 6).map((z, k) => at(2.5 + 0.3 * (k % 2), 5.3, z, k, 0, -0.5)),
    0.9,
  );
}

const FAN = { x: 4.9, y: 4.4, width: 4.7, height: 7.9 };

/** Flat, and seen from +z. */
function ring(model: SolidModel, z: number, radius: number, paint: Paint): void {
  model.face(
    around(8).map((turn): Triple => [-radius * Math.sin(turn), radius * Math.cos(turn), z]),
    paint,
  );
}

/** The eye of a feather: white, then red, then a light. */
function feather(model: SolidModel, angle: number): void {
  const reach = Math.hypot(FAN.width * Math.sin(angle), FAN.height * Math.cos(angle));
  const turn = Math.atan2(FAN.width * Math.sin(angle), FAN.height * Math.cos(angle));
  model.within(at(0, FAN.y, -1.2, 0, -0.08, -turn), () => {
    plume(model, at(0, 0, 0), reach, 0.95, 0.34);
    for (const face of [0, Math.PI])
      model.within(at(0, 0.8 * reach, 0, face), () => {
        ring(model, 0.5, 0.64, petals[1]);
        ring(model, 0.53, 0.44, petals[0]);
        ring(model, 0.56, 0.17, pane);
      });
    for (const share of [0.42, 0.56])
      for (const face of bothSides) rose(model, [0, share * reach, face * 0.3], 0.22, roses[1]);
  });
}

export function peacockTavern(model: SolidModel): void {
  const walls: Plan = { x: 4.2, z: 3.5, corner: 0.7 };
  step(model, walls, 0, 4.1, { batter: 0.35, edge: 0.25 });
  battlements(model, walls, 4.1);
  const on = wallsOf(walls);
  gardenDoor(model, on('front', 0, 0, 0.21), 2.5);
  for (const side of bothSides) {
    casement(model, on('front', 2.6 * side, 1.3, 0.12), 1.25, 1.4);
    casement(model, on('back', 2 * side, 1.3, 0.12), 1.25, 1.4);
    casement(model, on(side > 0 ? 'right' : 'left', 0.9, 1.3, 0.12), 1.2, 1.4);
  }
  trellis(model, on('back', 0, 0.3, 0.24), 2, 3.1);
  for (const angle of spread(-1.42, 1.42, 9)) feather(model, angle);
  swelling(model, at(0, 5.2, 1, 0, 0.3), [1.5, 1.75, 1.7], { paints: [yew, box], sides: 11, rows: 7 });
  for (const [k, y] of [6.5, 7.2, 7.9].entries())
    swelling(model, at(0, y, 1.9 + 0.12 * k), [0.78 - 0.1 * k, 0.75, 0.78 - 0.1 * k], {
      paints: [box],
      sides: 8,
      rows: 4,
    });
  swelling(model, at(0, 8.65, 2.35), [0.6, 0.58, 0.72], { paints: [yew], sides: 8, rows: 5 });
  lathe(model, at(0, 8.55, 2.95, 0, Math.PI / 2), [0.24, 0, 0, 0.75], brass, 5);
  for (const side of bothSides) eye(model, [0.5 * side, 8.75, 2.5], side, 0.15);
  for (const lean of [-0.4, 0, 0.4])
    model.within(at(0, 9.1, 2.3, 0, 0, lean), () => {
      model.box(at(0, 0, 0), [0.06, 0.75, 0.06], shoots[0]);
      rose(model, [0, 0.72, 0], 0.17, roses[0]);
    });
  chimneyPot(model, at(-2.9, 4.1, -0.2), 2.2);
  lid(model, { x: 1, z: 1 }, 4.15);
}
