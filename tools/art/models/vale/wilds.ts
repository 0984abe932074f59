// What lies in the woods and by the water.

import { at, between, type Triple } from '../solid/faces';
import { beddedRock, looseStones, moss, tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';

/**
 * Both paints are shared by several models here: this one closes the trunk's sections and branch
 * stubs, the next colours the cattails and some of the grass at their feet.
 */
const rotten = p.paint('rotten_wood', 0x9a7a4e, 'Wood');
const reed = p.paint('reed', 0x7f9850, 'Leaves');

/** Along x, with its roots in the air. */
export function fallenTrunk(model: SolidModel): void {
  // The spine sinks by 0.04 from point to point, from 0.42 at the roots, while the radius shrinks
  // too, so the thin end still lies near the ground.
  const spine = spread(-2.7, 3, 5).map((x, k): Triple => [x, 0.42 - 0.04 * k, model.stray(0.1)]);
  for (let k = 1; k < spine.length; k++) {
    // Uses the same factor as the `taper` below: the first section gets 0.495, the second about
    // 0.446. Change the two together or the sections will step where they meet.
    const radius = 0.55 * 0.9 ** k;
    // Starting at -0.05 pushes the section back past its first point, so neighbours overlap and no
    // gap opens at a bend.
    model.pole(between(spine[k - 1], spine[k], -0.05), spine[k], radius, p.bark, {
      taper: 0.9,
      sides: 9,
      ends: rotten,
    });
    const [x, y, z] = between(spine[k - 1], spine[k], 0.5);
    model.lump(at(x, y + 0.8 * radius, z), [0.6, 0.12, 0.7 * radius], moss);
    model.pole([x, y, z], [x + 0.5, y + 0.9, z + (k % 2 ? 0.6 : -0.6)], 0.12, p.bark, {
      taper: 0.4,
      sides: 5,
      ends: rotten,
    });
    model.lump(at(x + 0.4, y, z + radius), [0.2, 0.04, 0.16], p.saffron);
    // Grass takes the opposite side to the branch stub: for odd k the stub leans to +z and the
    // tussock sits at -0.55.
    tussock(model, at(x, 0, z + (k % 2 ? -0.55 : 0.55)), 0.8);
  }
  model.lump(at(-2.8, 0.55, 0), [0.3, 0.8, 0.8], p.soil);
  // The fan stops at 1.9 on either hand, past the horizontal but short of the ground: cos 1.9 is
  // about -0.32, so the lowest root ends near y 0.18 and the topmost at 1.7.
  for (const angle of spread(-1.9, 1.9, 7))
    model.pole(
      [-2.6, 0.5, 0],
      [-3.1 + model.stray(0.2), 0.55 + 1.15 * Math.cos(angle), 1.05 * Math.sin(angle)],
      0.2,
      p.bark,
      { taper: 0.15, sides: 5 },
    );
}

/** A slab across two rocks, and the dark under it. */
export function den(model: SolidModel): void {
  beddedRock(model, at(0, 0, -1.3), [3, 3.3, 1.5], { bed: 0.7, narrowing: 0.35 });
  for (const side of bothSides)
    beddedRock(model, at(side * 2.3, 0, 0.5), [1.2, 1.9, 1.6], { bed: 0.6, narrowing: 0.1 });
  beddedRock(model, at(0, 1.8, 0.5, 0, -0.1, 0.05), [2.9, 1.3, 2], { bed: 0.5, narrowing: 0.6 });
  // The corners run so that the face looks down, toward whoever peers in under the slab. In the
  // reverse order it would face up into the rock.
  model.face(
    [
      [-2.2, 1.86, -1],
      [2.2, 1.86, -1],
      [2.2, 1.9, 1.6],
      [-2.2, 1.9, 1.6],
    ],
    p.gloom,
  );
  model.lump(at(0, 0.6, 0.4), [1.7, 1.4, 0.7], p.gloom, { rough: 0.03, vary: 0 });
  // Thin roots hang over the front edge, from 2.1 down to about 1.5, and break up the outline of
  // the opening.
  for (const x of spread(-1.2, 1.2, 6))
    model.pole([x, 2.1, 2.1], [x + model.stray(0.2), 1.5 + model.stray(0.25), 2.2], 0.04, p.bark, {
      taper: 0.2,
      sides: 4,
    });
}

/** What is left of a deer. */
export function bones(model: SolidModel): void {
  model.pole([-0.7, 0.07, 0], [0.65, 0.07, 0], 0.05, p.bone, { sides: 4 });
  for (const [k, x] of spread(-0.4, 0.35, 5).entries()) {
    for (const side of bothSides) {
      // Largest in the middle of the cage: 1 at k = 2, 0.93 beside it and 0.72 at both ends.
      const size = 1 - 0.07 * (k - 2) ** 2;
      const bend: Triple = [x, 0.28 * size, side * 0.33 * size];
      model.pole([x, 0.07, 0], bend, 0.035, p.bone, { sides: 3 });
      // The tip's height follows `size` but its 0.2 aside does not, so left and right stay 0.4
      // apart and the cage is open at the top.
      model.pole(bend, [x + 0.04, 0.62 * size, side * 0.2], 0.035, p.bone, { taper: 0.3, sides: 3 });
    }
  }
  wares.skull(model, at(0.95, 0, 0.2, 0.9), 0.34);
  // These are placed in the model's own space, not the skull's. If the skull is moved or turned,
  // their points have to follow by hand.
  for (const side of bothSides)
    model.pole([0.95, 0.3, 0.2], [0.9 + side * 0.3, 0.6, 0.1 - side * 0.25], 0.03, p.bone, { taper: 0.2, sides: 3 });
  for (const [x, z] of [
    [-0.9, 0.6],
    [0.2, -0.75],
  ]) {
    model.pole([x, 0.06, z], [x + 0.55, 0.06, z + 0.15], 0.04, p.bone, { sides: 4 });
    for (const end of [0, 1]) model.lump(at(x + 0.55 * end, 0.07, z + 0.15 * end), [0.08, 0.07, 0.09], p.bone);
  }
}

export function stones(model: SolidModel): void {
  model.lump(at(0.1, 0.1, 0), [0.7, 0.5, 0.55], p.rock);
  looseStones(model, [1.3, 1], 9, 0.44, [p.rock, p.greyStone, p.stone]);
}

export function cattails(model: SolidModel): void {
  for (const angle of around(6)) {
    // Each clump strays from a ring of 0.55, and the stalk below starts from the same x and z, so
    // grass and stalk stay together.
    const [x, z] = [0.55 * Math.sin(angle) + model.stray(0.2), 0.55 * Math.cos(angle) + model.stray(0.2)];
    tussock(model, at(x, 0, z), 1.6, model.pick([reed, p.leaf]), 6);
    const [foot, tip]: Triple[] = [
      [x, 0, z],
      [1.3 * x, 1.9 + model.stray(0.25), 1.3 * z],
    ];
    model.beam(foot, tip, 0.03, reed);
    // Measured along the stalk, so the head leans with it; the last 7% is left bare as a spike.
    model.pole(between(foot, tip, 0.76), between(foot, tip, 0.93), 0.06, p.leather, { sides: 4 });
  }
}

export function lilyPads(model: SolidModel): void {
  for (const [k, angle] of around(11).entries()) {
    // Stepping by 0.618 and keeping the fraction scatters the distances without clumping: k = 0,
    // 1, 2 lie 0.35, 1.03 and 0.61 out, and none reaches 1.45.
    const [out, radius] = [0.35 + 1.1 * ((k * 0.618) % 1), 0.26 + 0.16 * model.random()];
    // Each pad floats 0.003 above the one before, because overlapping pads in one plane would
    // flicker.
    model.within(at(out * Math.sin(angle), 0.003 * k, out * Math.cos(angle), 6 * model.random()), () => {
      // The turn stops short of a full circle, leaving about half a radian open: the notch in the
      // pad. Joining the last corner to the first would close it.
      const rim = spread(0.25, 6.03, 8).map((turn): Triple => [radius * Math.sin(turn), 0, radius * Math.cos(turn)]);
      const paint = model.pick([p.leaf, p.leaf, p.paleLeaf]);
      for (let side = 1; side < rim.length; side++) model.face([[0, 0, 0], rim[side - 1], rim[side]], paint);
      // Leaves this pad's callback, not the loop. Pads 0, 4 and 8 go on to bear a flower, linen on
      // 0 and 8 and blossom on 4.
      if (k % 4 > 0) return;
      model.turned(
        at(0, 0, 0),
        [
          [0.05, 0],
          [0.2, 0.16],
          [0.08, 0.08],
        ],
        k % 8 ? p.blossom : p.linen,
        { sides: 7, rough: 0.3 },
      );
      model.lump(at(0, 0.1, 0), [0.07, 0.05, 0.07], p.saffron);
    });
  }
}

/** Clinker-built, its bow toward +z. */
export function boat(model: SolidModel): void {
  const frames = spread(-1.9, 2.1, 8);
  // Every plank, rail and seat takes its points from here, so they meet without seams. `up` runs
  // from 0 at the keel to 1 at the rail and must not be negative, because of the root.
  const hull = (side: number, z: number, up: number): Triple => {
    // Toward the bow the breadth falls to 0 at z = 2.1, where both sides meet; at the stern, z =
    // -1.9, 0.65 is left for the flat board. The floor of 0 keeps the sides from crossing.
    const beam = Math.max(0, 1 - (z > 0 ? (z / 2.1) ** 2.2 : 0.35 * (z / 1.9) ** 2));
    // The rail rises to both ends: 0.62 high amidships, about 0.88 at the bow and 0.84 at the
    // stern.
    return [side * 0.8 * beam * (0.55 + 0.45 * Math.sqrt(up)), up * (0.62 + 0.06 * z * z), z];
  };
  for (let k = 1; k < frames.length; k++) {
    const [aft, fore] = [frames[k - 1], frames[k]];
    for (const side of bothSides) {
      for (const [strake, paint] of [p.driftwood, p.oak, p.teal].entries()) {
        const [low, high] = [strake / 3, (strake + 1) / 3];
        model.sheet(
          [hull(side, aft, low), hull(side, fore, low), hull(side, fore, high), hull(side, aft, high)],
          paint,
          0.95,
        );
      }
      model.beam(hull(side, aft, 1), hull(side, fore, 1), 0.08, p.paleWood);
    }
    // Above the water line, or the lake would show through.
    model.face([hull(-1, fore, 0.42), hull(1, fore, 0.42), hull(1, aft, 0.42), hull(-1, aft, 0.42)], p.timber);
  }
  model.sheet([hull(-1, -1.9, 0), hull(1, -1.9, 0), hull(1, -1.9, 1), hull(-1, -1.9, 1)], p.oak);
  // Twice the half breadth at 0.8 of the side's height, so a seat reaches from plank to plank:
  // about 1.52 at z = 0.
  for (const z of [-1.2, 0, 1]) model.box(at(0, 0.48, z), [2 * hull(1, z, 0.8)[0], 0.05, 0.3], p.paleWood);
  model.beam([-0.3, 0.58, -1.5], [0.45, 0.7, 1.1], 0.06, p.paleWood);
  model.box(at(-0.33, 0.55, -1.55, 0.28), [0.2, 0.03, 0.6], p.paleWood);
}
