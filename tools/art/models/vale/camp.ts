// What outlaws build, and what they have taken.

import { at, between, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';

const log = p.paint('weathered_log', 0x8a6c4c, 'Bark');

/** Along x. The rails and props are on its front, which looks into the camp. */
export function stockade(model: SolidModel): void {
  // Ten posts stand 0.4 apart and are 0.43 thick, so neighbours overlap a little and leave no gap
  // to see through.
  for (const x of spread(-1.8, 1.8, 10)) {
    const [foot, top]: Triple[] = [
      [x, 0, 0],
      [x + model.stray(0.06), 2.35 + model.stray(0.28), model.stray(0.08)],
    ];
    model.pole(foot, top, 0.215, model.pick([log, log, p.driftwood]));
    // A share of 1.2 goes past the top by a fifth of the post's length, about 0.47. The point
    // therefore follows the lean of its own post, and the equal radius hides the joint.
    model.pole(top, between(foot, top, 1.2), 0.215, p.paleWood, { taper: 0.05 });
  }
  for (const y of [0.7, 1.75]) model.pole([-2, y, 0.26], [2, y + model.stray(0.08), 0.26], 0.08, p.oak, { sides: 5 });
  // Sharpened stakes that slant up and away to -z, on the other face from the rails at z 0.26.
  for (const x of [-1.2, 1.2])
    model.pole([x, 0.2, -0.2], [x + model.stray(0.2), 1.1, -0.55], 0.08, p.paleWood, { taper: 0.1, sides: 5 });
}

export function watchtower(model: SolidModel): void {
  // One quarter of the tower, built four times: a leg, two crossing braces, a parapet and a roof
  // sheet. Each brace ends near the leg that a neighbouring turn supplies.
  for (const turn of around(4)) {
    model.within(at(0, 0, 0, turn), () => {
      model.pole([1.3, 0, 1.3], [1, 5.2, 1], 0.16, log);
      model.pole([-1.28, 0.4, 1.3], [1.1, 3, 1.15], 0.08, p.oak, { sides: 5 });
      model.pole([1.28, 0.4, 1.3], [-1.1, 3, 1.15], 0.08, p.oak, { sides: 5 });
      for (const x of spread(-1, 1, 6))
        model.box(at(x, 3.1, 1.25), [0.38, 0.95 + model.stray(0.12), 0.08], p.driftwood, { vary: 0.2 });
      // The four triangles share the tip at [0, 5.9, 0] and their lower corners, and so close into
      // a pyramid.
      model.sheet(
        [
          [-1.55, 5, 1.55],
          [1.55, 5, 1.55],
          [0, 5.9, 0],
        ],
        p.redCloth,
        0.9 + model.stray(0.1),
      );
    });
  }
  // The floor starts at 3.1 like the parapet boards, and reaches 0.1 beyond their middle line.
  model.box(at(0, 3.1, 0), [2.7, 0.16, 2.7], p.oak, { closed: true });
  wares.banner(model, at(0, 3.9, 1.36), 0.9, 1.7, p.redCloth, p.gloom);
}

/** A merchant's wagon in the town's blue, down on one axle, its tilt slashed and its load pulled out. */
export function wagon(model: SolidModel): void {
  // Whatever is built in this frame leans with the wagon, down towards -x. The things after it lie
  // on the level ground.
  model.within(at(0, 0.62, 0, 0, 0.05, 0.14), () => {
    model.box(at(0, 0, 0), [1.7, 0.14, 3.2], p.oak, { closed: true });
    for (const side of bothSides) {
      for (const y of [0.14, 0.42])
        model.box(at(side * 0.85, y, 0), [0.08, 0.26, 3.2], p.townBlue, { vary: 0.18, closed: true });
      // The low side keeps just its wheel at z -1. The missing one lies flat on the ground further
      // down.
      for (const z of side > 0 ? [-1, 1] : [-1])
        wares.wheel(model, at(side * 0.98, side > 0 ? -0.1 : 0.1, z, Math.PI / 2), 0.62);
    }
    // Half an ellipse over the bed. It starts at 0.68, the upper edge of the side boards, and
    // peaks at 0.68 + 1.15 = 1.83.
    const bow = (angle: number, z: number): Triple => [0.87 * Math.cos(angle), 0.68 + 1.15 * Math.sin(angle), z];
    const [angles, ribs] = [spread(0, Math.PI, 8), spread(-1.5, 1.5, 4)];
    for (const [rib, z] of ribs.entries()) {
      for (let k = 1; k < angles.length; k++) {
        model.beam(bow(angles[k - 1], z), bow(angles[k], z), 0.07, p.oak);
        // Cloth hangs between a rib and the one before it, so the first rib has none. In the last
        // bay it stops after two of seven strips, which leaves the tilt open there.
        if (rib === 0 || (rib === 3 && k > 2)) continue;
        model.sheet(
          [bow(angles[k - 1], z), bow(angles[k - 1], ribs[rib - 1]), bow(angles[k], ribs[rib - 1]), bow(angles[k], z)],
          p.awning,
          0.93 + model.stray(0.06),
        );
      }
    }
    wares.crate(model, at(0.3, 0.14, 1, 0.3), 0.75);
    wares.barrel(model, at(-0.4, 0.14, 0.4), 0.85);
  });
  wares.wheel(model, at(-1.1, 0.1, 1.3, 0, Math.PI / 2), 0.62);
  wares.sack(model, at(0.1, 0, 2), 0.8);
  model.pole([0.5, 0.14, 1.9], [1.3, 0.14, 2.2], 0.15, p.lilac);
  for (const side of bothSides) model.beam([side * 0.4, 0.6, -1.5], [side * 0.3, 0.08, -2.4], 0.1);
}

/** Stands over a camp fire: a roast on its spit, and logs to sit on. */
export function spit(model: SolidModel): void {
  for (const side of bothSides) {
    // The two poles cross at about 1.22, and the spit at 1.28 rests in the fork above.
    for (const lean of bothSides)
      model.pole([side * 0.95, 0, lean * 0.35], [side * 0.95, 1.5, -lean * 0.08], 0.05, p.bark, { sides: 5 });
    model.pole([-0.95, 0.2, side * 2], [0.95, 0.2, side * 2 + model.stray(0.2)], 0.24, log, {
      ends: p.paleWood,
      sides: 7,
    });
    for (const z of [-0.1, 0.1])
      model.pole([side * 0.3, 1.2, z], [side * 0.62, 1.05, z], 0.07, p.copper, { taper: 0.5, sides: 5 });
  }
  model.pole([-1.2, 1.28, 0], [1.2, 1.28, 0], 0.03, p.iron, { sides: 4 });
  model.lump(at(0, 1.26, 0), [0.48, 0.24, 0.24], p.copper, { rough: 0.05 });
  wares.pot(model, at(1, 0, 0.9), 0.4, p.iron);
}
