// Trolls: a hump, a nose, and arms that reach the ground.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import {
  blade,
  blades,
  hunched,
  type Kin,
  kinOf,
  type Monster,
  monster,
  naked,
  skinned,
  torso,
} from '../creatures/biped';
import { beastEyes } from '../creatures/quadruped';
import { type Brush, type Figure, solid } from '../kit/body';
import { ball, chain, form, grow, limb, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { several, stray } from '../kit/maths';
import { dye } from '../kit/paint';
import { cord, horn, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { bareChest, belt, cuts, necklace, skirt, strap } from '../people/garments';
import { skinShade } from '../people/head';
import { crest } from '../people/headwear';
import { armBands, shinWraps } from '../people/limbs';
import { held } from '../people/person';
import { trollBlows } from './ownBlows';
import { skullAt, talons } from './trappings';

/**
 * Builds trolls from one shared body. troll puts together the head, hump, mane, colours,
 * proportions and stoop, then lays the caller's differences over them through kinOf. One variant
 * adds only things to wear, while the other also changes colours, build and bearing and hangs a
 * grub, a pot and a club on the same frame. Shapes are placed by plain coordinates, so those that
 * touch have to be moved together.
 */
const { sin } = Math;

/**
 * Lightest where the skin faces forward, darkest where it faces up. A face looking straight ahead
 * gets 0.3 + 0.55 = 0.85, one looking straight up 0.3 - 0.25 = 0.05, and one looking back stays at
 * 0.3.
 */
const paleFront: Brush = ({ normal }) =>
  0.3 + 0.55 * smoothstep(0.2, 0.9, normal[2]) - 0.25 * smoothstep(0.4, 0.9, normal[1]);

/**
 * What a caller lists under parts has to come on top of the body made here: fenTroll names only
 * his trappings and relies on getting the rest.
 */
export function troll(kin: Kin): Figure {
  // Ear and brow are written for one side only, and mirrored gives the other. The same field goes
  // to skinned and to beastEyes, so that the eyes are set into the very surface that is drawn. The
  // last limb is the neck, reaching down to 1.42, into the hump.
  const head = mirrored(
    form(
      ball([0, 1.66, 0], [0.088, 0.082, 0.105]),
      grow(0.03, ball([0, 1.56, 0.07], [0.088, 0.048, 0.095])), // the underbite
      grow(0.015, chain([0, 1.67, 0.09, 0.016], [0, 1.655, 0.17, 0.028], [0, 1.61, 0.225, 0.014])),
      grow(0.014, limb([0.012, 1.68, 0.1], [0.075, 1.705, 0.06], 0.017)),
      grow(0.015, chain([0.08, 1.66, -0.01, 0.028], [0.17, 1.68, -0.04, 0.026], [0.29, 1.66, -0.08, 0.004])), // ears
      grow(0.04, limb([0, 1.42, -0.02], [0, 1.6, -0.01], 0.062)),
    ),
  );
  const mane = () =>
    several(14, (i) => {
      // Two blades share each angle, one to either side, so fourteen make seven steps from 0.2 to
      // 1.7. The roots follow the hump from [1.556, -0.074] in height and depth down to [1.334,
      // -0.209].
      const angle = 0.2 + (i >> 1) * 0.25;
      // The second list uses an angle 0.3 further on, so the hair leans down the back instead of
      // standing straight off the hump.
      return blade(
        [(i % 2 ? 1 : -1) * 0.025, 1.36 + 0.2 * Math.cos(angle), -0.04 - 0.17 * sin(angle)],
        [i % 2 ? 0.05 : -0.05, 0.17 * Math.cos(angle + 0.3), -0.17 * sin(angle + 0.3)],
        0.04,
        [i % 2 ? 1 : -1, 0.2, 0],
      );
    });
  // In the bearing hunched comes first, so the entries after it win wherever both name the same
  // joint. Moving it to the end could undo the head that is bent back up against the stoop.
  const kind: Monster = {
    colors: {
      skin: { colors: [0x7c88a8, 0xa8b4cc, 0xd0ccc8, 0xf0dcc0], dark: 0.42 },
      mane: 0xf07838,
      eye: dye(0xf8c040),
      cloth: 0x9a8a64,
    },
    build: {
      legs: 0.85,
      trunk: 1.15,
      arms: 1.45,
      chest: 1.5,
      waist: 1.15,
      belly: 0.05,
      armGirth: 1.35,
      legGirth: 1.15,
      neck: 1.2,
      head: 1.45,
      hands: 1.75,
      feet: 1.5,
    },
    blows: trollBlows(),
    bearing: {
      ...hunched(52, 8),
      hips: [8],
      head: [-62],
      move: [0, -0.06, -0.13],
      handL: [6],
      handR: [0, -50, 0, -0.8],
      footL: [0.08, 0, 0, 0, 10],
      footR: [0.08, 0, 0, 0, 10],
    },
    parts: [
      [skinned(760, head, { cell: 0.006 })],
      beastEyes(head, { at: [0.046, 1.662, 0.09], yaw: 28, size: 0.02, round: 0.6, pupil: [0.3, 0.4] }),
      on(
        'dark',
        'head',
        cord(
          0.006,
          [0.078, 1.575, 0.09],
          [0.05, 1.585, 0.14],
          [0, 1.588, 0.156],
          [-0.05, 1.585, 0.14],
          [-0.078, 1.575, 0.09],
        ),
      ),
      onBoth('bone', 'head', horn(0.018, [0.055, 1.57, 0.13], [0.1, 1.61, 0.17], [0.105, 1.71, 0.18])),
      crest('mane', 0.1, 1.72),
      [
        solid('skin', 'chest', 140, ball([0, 1.38, -0.08], [0.15, 0.17, 0.13]), {
          cell: 0.012,
          shade: skinShade,
          // One dark value for the whole hump, close to what paleFront gives to skin that faces
          // up, so that hump and shoulders run together.
          tone: () => 0.12,
        }),
        blades('mane', 'chest', mane),
      ],
      bareChest(torso, 'skin', paleFront),
      skirt(cuts.rags, 'cloth', null),
      belt('leather', 0.018, null),
      talons('bone', 0.07),
      ...naked(),
    ],
  };
  return monster(kinOf(kind, kin));
}

export const fenTroll = () =>
  troll({
    parts: [
      necklace(torso, 'bone', 0.013, 0.17),
      skullAt('hips', [0.16, 0.95, 0.1], 0.05),
      shinWraps('cloth'),
      armBands('leather'),
    ],
  });

/** His jaw has grown into a grub that lies on his chest; on his back he carries the pot. */
export function grubjaw(): Figure {
  // The grub drops faster with each segment, from 1.555 to 1.24 for the sixth, and bulges forward
  // in the middle before it curls back in. Width and depth shrink by a fixed step, and the depth
  // would reach zero at i = 8, so it cannot be made much longer without a smaller step.
  const segment = (i: number) =>
    bead(
      [0, 1.555 - i * i * 0.009 - i * 0.018, 0.12 + 0.075 * sin(i * 0.55)],
      [0.135 - i * 0.016, 0.048, 0.12 - i * 0.015],
      10,
    );
  // Nine teeth on an arc round the rim of the maw, the fifth straight in front. The outermost
  // stand at 4 * 0.36 = 1.44 radians, a little short of the sides.
  const fang = (i: number) => {
    const [x, z] = [sin((i - 4) * 0.36), Math.cos((i - 4) * 0.36)];
    // The tip lies on a wider arc than the foot, so the teeth splay outwards. Only their height
    // varies.
    return spike([x * 0.11, 1.57, 0.12 + z * 0.098], [x * 0.125, 1.63 + 0.02 * stray(i), 0.12 + z * 0.11], 0.015);
  };
  // The swatches grub and maw are new here, and the parts below call them by name. The pot and the
  // bones in it share a depth of -0.3: the bones start at 1.6, under the rim at 1.3 + 0.42 = 1.72,
  // so shift them together.
  return troll({
    colors: {
      // Pale as what he has fed on: the marsh is green and dark.
      skin: { colors: [0xa0a07c, 0xe4dcb4, 0xf8f0cc, 0xfff8e4], dark: 0.5 },
      mane: 0xa83040,
      grub: 0xf8e4c8,
      maw: 0x7a2430,
    },
    build: { waist: 1.95, chest: 1.65, belly: 0.15, legs: 0.72, legGirth: 1.6, armGirth: 1.6, arms: 1.35, head: 1.55 },
    bearing: { ...hunched(24, 20), footL: [0.1], footR: [0.1] },
    parts: [
      on('grub', 'head', ...several(6, segment)),
      on('maw', 'head', bead([0, 1.588, 0.125], [0.108, 0.022, 0.092], 9)),
      on('bone', 'head', ...several(9, fang)),
      on(
        'iron',
        'chest',
        vessel([0, 1.3, -0.3], [0.06, 0], [0.16, 0.1], [0.17, 0.28], [0.14, 0.38], [0.165, 0.42], [0.13, 0.41]),
      ),
      on(
        'bone',
        'chest',
        ...several(4, (i) =>
          rod(
            [0.04 * stray(i), 1.6, -0.3],
            [(i - 1.5) * 0.1, 1.88 + 0.05 * stray(i), -0.3 + 0.08 * stray(i + 4)],
            0.012,
            0.022,
          ),
        ),
      ),
      strap(torso, 1),
      strap(torso, -1),
      held([
        ...made('bone', rod([0, -0.12, 0], [0, 0.56, 0], 0.022), bead([0, 0.58, 0], 0.04)),
        ...made('maw', bead([0, 0.34, 0], [0.1, 0.17, 0.11], 8)),
      ]),
    ],
  });
}
