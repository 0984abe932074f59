// What a warlock calls down, and what he turns into.

import { hunched, type Monster, manlike, monster, torso } from '../creatures/biped';
import type { Figure } from '../kit/body';
import { bead, brick, lathe, mirroredShape, placed, type Shape } from '../kit/grids';
import { plus, REST, several, turn, type Vec } from '../kit/maths';
import { glow } from '../kit/paint';
import { band, cord, facet, horn, on, onBoth, prism, rod, spike } from '../kit/sketch';
import { browParts } from '../people/features';
import { bareChest, belt, cuts, panel, skirt, tape, trunkWeights } from '../people/garments';
import { earParts, type Face, headParts } from '../people/head';
import { atop, atopBoth } from '../people/headwear';
import { armBands, bareArms, bracers, clawedFeet, hands, shoulderSpines, trousers } from '../people/limbs';
import { withHinges } from '../people/person';
import { greaves, pauldron } from '../people/plates';
import { humanRig } from '../people/rig';
import { batWing, talons, tongueOfFire } from './trappings';

/**
 * Describes two demons as lists of coloured parts hung on the joints of the human rig. The walking
 * furnace is first written as plain data, stone and iron shells with glowing pieces set into their
 * gaps, and only then handed to monster() to become a figure. The winged one goes the other way:
 * manlike() finishes the body, then withHinges() adds two wings on joints of their own.
 * Coordinates are those of the rig at rest, so a part must sit where its joint rests or it will
 * swing about the wrong point.
 */
const { place } = humanRig;

/** A furnace that walks: the fire shows through the grate in its chest and at every joint. */
export const pyreColossus = (): Figure => monster(furnace());
/**
 * Returns a description and not a figure, so a caller can still alter it before monster() builds
 * it.
 */
export function furnace(): Monster {
  // The pairs are a radius and a share of the way from one joint to the other. The stone starts at
  // 0.06 and stops at 0.95, which leaves the joints themselves bare for the fire.
  const block = (from: Vec, to: Vec, radius: number, endRadius: number) =>
    facet(from, to, 6, [radius * 0.7, 0.06], [radius, 0.2], [endRadius, 0.82], [endRadius * 0.75, 0.95]);
  // The flame sits at the next joint but belongs to this one, so it moves with the upper stone. It
  // must stay thinner than the end of the stone: for the forearm, 0.082 * 0.62 is about 0.051,
  // against 0.082 * 0.75, about 0.062.
  const limbOf = (joint: string, next: string, radius: number, endRadius: number) => [
    ...onBoth('stone', joint, block(place[joint], place[next], radius, endRadius)),
    ...onBoth('flame', joint, bead(place[next], endRadius * 0.62, 6)),
  ];
  // Squashes depth to 0.8 about the origin, so a chest radius of 0.19 becomes 0.152 from front to
  // back. The chest is turned by 22.5 degrees, half of one of its eight faces, before this squash;
  // in the other order the flattening would turn with it.
  const oval = (shape: Shape) => placed(shape, [0, 0, 0], REST, [1, 1, 0.8]);
  // Three knuckles set 0.038 apart along z. Each is 0.017 to either side of its middle, so a gap
  // of 0.004 stays between them. Calling this once for the fingers and once for the fingertips
  // lets the two rows bend apart.
  const fingers = (joint: string, at: Vec) =>
    onBoth('iron', joint, ...several(3, (i) => brick(plus(at, [0, 0, (i - 1) * 0.038]), [0.022, 0.028, 0.017])));
  // The grate works by depth: the core's front is at z 0.14, and the bars, centred on 0.145, cross
  // before it. Of the five bars, i % 4 is zero for the first and the last, so those two are the
  // thick ones that frame the rest. In the bearing the feet come after the spread, so they win
  // over whatever hunched() gives for them.
  return {
    colors: {
      stone: { colors: [0x3c3234, 0x5a4844, 0x80584a], dark: 0.5 },
      iron: { colors: [0x3e4048], dark: 0.5, light: 2 },
      flame: glow(0xff7a20),
      core: glow(0xffc850),
    },
    build: {
      legs: 0.78,
      trunk: 1.3,
      arms: 1.3,
      chest: 2,
      waist: 1.5,
      armGirth: 2,
      legGirth: 1.9,
      hands: 2.3,
      feet: 1.6,
      head: 1.1,
    },
    bearing: { ...hunched(10, 8), footL: [0.06], footR: [0.06] },
    parts: [
      on(
        'stone',
        'chest',
        oval(
          placed(
            lathe(
              [
                [0.1, 1.08],
                [0.165, 1.18],
                [0.19, 1.4],
                [0.15, 1.48],
                [0.06, 1.51],
              ],
              8,
              { flat: true },
            ),
            [0, 0, 0],
            turn(0, 22.5),
          ),
        ),
      ),
      on('core', 'chest', brick([0, 1.3, 0.122], [0.07, 0.092, 0.018], 0.012)),
      on(
        'iron',
        'chest',
        ...several(5, (i) => brick([(i - 2) * 0.035, 1.3, 0.145], [i % 4 ? 0.005 : 0.009, 0.1, 0.006])),
        ...[1.2, 1.4].map((y) => brick([0, y, 0.143], [0.084, 0.014, 0.012])),
        oval(band([0, 1.44, 0], 0.166, 0.012)),
      ),
      onBoth('iron', 'chest', prism([0.095, 1.36, -0.11], [0.04, 0], [0.034, 0.42], [0.048, 0.43], [0.048, 0.48])),
      onBoth(
        'flame',
        'chest',
        placed(tongueOfFire([0, 0, 0], 0.26), [0.095, 1.83, -0.11], REST, [0.5, 1, 0.5]),
        ...several(3, (i) => brick([0.035, 1.22 + i * 0.05, -0.128 - i * 0.004], [0.026, 0.009, 0.008])),
      ),
      on('iron', 'head', prism([0, 1.5, 0.06], [0.13, 0], [0.135, 0.16], [0.08, 0.25], [0.001, 0.27])),
      onBoth('core', 'head', rod([0.015, 1.62, 0.19], [0.085, 1.645, 0.15], 0.013, 0.017, 4)),
      onBoth('iron', 'head', horn(0.04, [0.1, 1.68, 0.06], [0.2, 1.7, 0.12], [0.22, 1.78, 0.22])),
      on('flame', 'spine', bead([0, 1.06, 0], [0.1, 0.08, 0.085])),
      on('stone', 'hips', oval(prism([0, 0.86, 0], [0.08, 0], [0.17, 0.08], [0.15, 0.18]))),
      pauldron(1.15, true, 'iron', 'copper'),
      limbOf('upperarm.l', 'forearm.l', 0.058, 0.054),
      limbOf('forearm.l', 'hand.l', 0.06, 0.082),
      limbOf('thigh.l', 'shin.l', 0.075, 0.066),
      limbOf('shin.l', 'foot.l', 0.066, 0.085),
      onBoth(
        'stone',
        'hand.l',
        placed(brick([0, 0, 0], [0.034, 0.056, 0.06]), [0.448, 0.865, 0], turn(0, 0, 25)),
        brick([0.405, 0.85, 0.06], [0.018, 0.036, 0.018]),
      ),
      fingers('fingers.l', [0.468, 0.8, 0]),
      fingers('fingertips.l', [0.45, 0.76, 0]),
      onBoth('iron', 'foot.l', brick([0.118, 0.045, 0.035], [0.085, 0.045, 0.12], 0.02)),
    ],
  };
}

/** It keeps the common legs, so that it casts, jumps and swims as the warlock did. The game moves its wings. */
export function metamorph(): Figure {
  // Shared by headParts and browParts, so that brows and skull agree. The ears are named again in
  // the call to earParts, and both must change together.
  const face: Face = { jaw: 1.3, nose: 0.9, cheeks: 0.85, brows: 'heavy', worry: -1, ears: 'long' };
  // The stops are pairs and not points in space: the second number is a height on the trunk. The
  // tape follows the torso's surface, and trunkWeights, given where it is used, makes it bend with
  // the body.
  const sigil = (...stops: Vec[]) => tape(torso, stops, 0.006, -0.004);
  // Everything but the wings. The tail hangs from skirt_b, so it sways with the back of the skirt
  // and needs no joint of its own.
  const body = manlike({
    colors: {
      skin: { colors: [0x3c2c58, 0x5c4484, 0x8060a0, 0x9868a8], dark: 0.45 },
      horn: 0x2c2834,
      cape: 0x7a2c68,
      cloth: 0x28222e,
      hex: glow(0x9af050),
      hair: 0x1c1824,
    },
    build: { chest: 1.45, waist: 1.05, trunk: 1, armGirth: 1.45, arms: 1.15, legGirth: 1.3, hands: 1.45, neck: 1.3 },
    parts: [
      headParts(face, 800),
      earParts('long'),
      browParts(face),
      atopBoth('hex', rod([0.02, 1.648, 0.094], [0.062, 1.66, 0.082], 0.006, 0.01)),
      atop('dark', cord(0.005, [0.03, 1.565, 0.088], [0, 1.572, 0.101], [-0.03, 1.565, 0.088])),
      atopBoth('bone', spike([0.018, 1.572, 0.099], [0.018, 1.545, 0.103], 0.006)),
      atopBoth(
        'horn',
        horn(0.042, [0.05, 1.73, 0.05], [0.16, 1.8, 0.02], [0.21, 1.92, -0.05], [0.13, 2.06, -0.04]),
        spike([0.02, 1.53, 0.07], [0.02, 1.46, 0.11], 0.016),
      ),
      bareChest(torso),
      onBoth('hex', trunkWeights, sigil([3, 1.14], [12, 1.24], [42, 1.3], [50, 1.38]), sigil([20, 1.12], [44, 1.2])),
      shoulderSpines('horn'),
      bareArms(),
      armBands('hex'),
      hands(),
      talons('horn', 0.08),
      bracers('horn', 0.01),
      belt('horn', 0.035, 'hex'),
      skirt({ ...cuts.tails, torn: 0.3 }, 'cloth', null),
      panel(cuts.short, 'cape', 0.3, 1.4),
      trousers('skin'),
      greaves('horn'),
      clawedFeet('skin'),
      on('skin', 'skirt_b', horn(0.05, [0, 0.95, -0.08], [0, 0.7, -0.32], [0.06, 0.5, -0.58], [0.14, 0.62, -0.85])),
    ],
  });
  // The wing is modelled from this point and also turns about it. Give the two different values
  // and the wing would swing loose from its root.
  const hinge = [0.12, 1.42, -0.14];
  // Only the left wing is modelled; each of its pieces is used twice, the second time mirrored.
  // The two sides go to separate joints, so each can be turned alone.
  const wings = batWing('horn', 'cape', hinge, 0.9).flatMap(({ swatch, shape }) => [
    ...on(swatch, 'metamorph_wing_left_hinge', shape),
    ...on(swatch, 'metamorph_wing_right_hinge', mirroredShape(shape)),
  ]);
  // The joint names here must match those used in the wing parts. with() returns a new array, so
  // the right hinge becomes [-0.12, 1.42, -0.14] while the left one keeps its value.
  return withHinges(
    body,
    { metamorph_wing_left_hinge: ['chest', hinge], metamorph_wing_right_hinge: ['chest', hinge.with(0, -hinge[0])] },
    wings,
  );
}
