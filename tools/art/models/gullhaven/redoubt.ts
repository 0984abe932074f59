// How fishermen fortify.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { boathook, coil, oar, sternLantern, strawSailor } from './fittings';
import {
  boatBlue,
  hemp,
  ironwork,
  limewash,
  oilskin,
  paleLead,
  redLead,
  sailcloth,
  sawn,
  seaCoat,
  shipOak,
  silvered,
  tarBlue,
} from './paints';
import { boat } from './shipwright';

/** Along x. The props are on its front, which looks into the town. */
export function hookWall(model: SolidModel): void {
  wall(model);
  for (const x of [-1.5, -0.2, 1.25])
    boathook(model, [x, 0.4, 0.2], [x + model.stray(0.25), 3.35 + model.stray(0.15), -0.25], Math.PI);
  oar(model, [0.6, 0, 0.3], [0.75, 3.1, 0.05]);
}

/** Whoever counts the garrison from the Riftfields is meant to count him too. */
export function mannedWall(model: SolidModel): void {
  wall(model);
  strawSailor(model, at(0.55, 1.55, 0.3, Math.PI), model.random() < 0.5 ? oilskin : seaCoat);
  model.box(at(0.55, 1.4, 0.3), [1.5, 0.14, 0.6], sawn, { closed: true });
  for (const x of [-0.1, 1.2]) model.beam([x, 0, 0.45], [x, 1.45, 0.3], 0.12, shipOak);
  boathook(model, [-1.4, 0.4, 0.2], [-1.5, 3.4, -0.25], Math.PI);
}

function wall(model: SolidModel): void {
  const paints = [silvered, silvered, limewash, silvered, limewash, tarBlue, silvered, redLead];
  for (const [k, x] of spread(-1.82, 1.82, 11).entries()) {
    const height = 2.35 + 0.35 * Math.sin(2.1 * k) + model.stray(0.2);
    const paint = model.pick(paints);
    model.box(at(x, 0, model.stray(0.04), 0, 0, model.stray(0.03)), [0.36, height, 0.13], paint, { vary: 0.15 });
    model.box(at(x, height, 0), [0.36, 0.42, 0.13], paint, { taper: 0.1 });
  }
  for (const y of [0.75, 1.9]) model.beam([-2, y, 0.16], [2, y + model.stray(0.08), 0.16], 0.18, shipOak, 0.12);
  model.beam([-2, 1.2, -0.12], [2, 1.25, -0.12], 0.36, paleLead, 0.08);
  for (const x of [-1.2, 1.4]) lathe(model, at(x, 1.82, 0.2, 0, 0, Math.PI / 2), [0.16, -0.12, 0.16, 0.12], hemp, 6);
}

/** A rowing boat on four spars, as high as they were long. */
export function boatTower(model: SolidModel): void {
  for (const x of bothSides)
    for (const z of bothSides)
      model.pole([1.75 * x, 0, 1.75 * z], [0.85 * x, 6.3, 1.05 * z], 0.17, shipOak, { taper: 0.75 });
  for (const side of bothSides) {
    model.beam([-1.6 * side, 0.8, 1.65], [1.15 * side, 4.4, 1.3], 0.12, silvered);
    model.beam([1.65, 0.8, 1.6 * side], [1.1, 4.4, -1.2 * side], 0.12, silvered);
    model.beam([-1.6 * side, 0.8, -1.65], [1.15 * side, 4.4, -1.3], 0.12, silvered);
    model.beam([-1.65, 0.8, 1.6 * side], [-1.1, 4.4, -1.2 * side], 0.12, silvered);
    model.beam([-1.2, 5.45, 0.95 * side], [1.2, 5.45, 0.95 * side], 0.2, shipOak);
    for (const z of [-0.25, 0.25]) model.beam([1.9, 0, z], [0.95, 5.9, z], 0.07, sawn);
  }
  for (const y of spread(0.5, 5.4, 10)) model.beam([1.9 - 0.16 * y, y, -0.3], [1.9 - 0.16 * y, y, 0.3], 0.06, sawn);
  boat(model, at(0, 6.55, 0, 0, 0, Math.PI), [2.3, 1.05, 4.5], { topsides: boatBlue, rows: 6, columns: 7, open: true });
  strawSailor(model, at(0.1, 5.95, 0.75), oilskin);
  strawSailor(model, at(-0.2, 5.95, -0.95, 2.8), seaCoat);
  model.pole([0, 5.8, -1.5], [0, 8.9, -1.7], 0.08, sawn);
  model.sheet(
    [
      [0, 7.7, -1.7],
      [0.1, 7.9, -3.1],
      [0, 8.8, -1.7],
    ],
    sailcloth,
  );
  sternLantern(model, at(0, 6.7, 2), 0.7);
  coil(model, at(-1.2, 0, 1.2), 0.4, 0.3);
}

/** Whoever has no house sleeps under what he came in. */
export function boatShelter(model: SolidModel): void {
  boat(model, at(0.1, 0.66, 0, 0.1, 0.04, -0.42), [2.6, 1.1, 3.4], {
    topsides: boatBlue,
    bottom: paleLead,
    rows: 5,
    columns: 6,
  });
  for (const z of [-0.9, 0.9]) oar(model, [-1.35, 0, z], [-1.05, 1.4, 0.8 * z]);
  model.box(at(-0.2, 0, 0.2, 0.1), [0.8, 0.16, 1.9], hemp);
  lathe(model, at(-1.25, 0, 1.2), [0.2, 0, 0.27, 0.42, 0.22, 0.38, 0, 0.3], ironwork, 7);
}

/** Oars that have no boat any more, and a rope that has no ship. */
export function oarFence(model: SolidModel): void {
  const posts = spread(-0.8, 0.8, 3);
  // The sea has had their colours.
  for (const x of posts)
    oar(model, [x, 0, 0], [x + model.stray(0.12), 1.42 + model.stray(0.12), model.stray(0.04)], limewash);
  for (const y of [0.38, 0.78]) {
    const rope = [-1, ...posts, 1].map((x, k): Triple => [x, y - (k % 2 ? 0 : 0.07), 0.05]);
    for (let k = 1; k < rope.length; k++) model.beam(rope[k - 1], rope[k], 0.06, hemp);
  }
  for (const x of [-0.4, 0.45]) model.lump(at(x, 0.68, 0.08), [0.13, 0.15, 0.12], paleLead, { rough: 0.03 });
}
