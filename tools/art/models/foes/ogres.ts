// Ogres: a plate on the belly, and hardly any head.

import { hunched, type Kin, kinOf, type Monster, monster, skinned, torso } from '../creatures/biped';
import { beastEyes } from '../creatures/quadruped';
import { type Figure, shaped } from '../kit/body';
import { ball, block, form, grow, limb, mirrored } from '../kit/field';
import { bead, brick, hoop, joinShapes, lathe, placed, plate, type Shape } from '../kit/grids';
import { eitherSide, several, turn } from '../kit/maths';
import { dye } from '../kit/paint';
import { around, band, cord, horn, links, made, on, onBoth, prism, rod, spike } from '../kit/sketch';
import type { Bearing } from '../people/clips';
import { bareChest, belt, cuts, mantle, necklace, skirt, strap } from '../people/garments';
import { bareArms, bracers, clawedFeet, hands, trousers } from '../people/limbs';
import { held } from '../people/person';
import { greaves, pauldron, polished } from '../people/plates';
import { shaft } from '../weapons/fittings';
import { ogreBlows } from './ownBlows';
import { backBanner, skullAt, towerShield, treeClub } from './trappings';

/** Feet wide, and the weapon held away from the belly. */
const lumbering = (stoop: number): Bearing => ({
  ...hunched(stoop, 14),
  armR: [-stoop, -22, 14],
  footL: [0.06],
  footR: [0.06],
});

/**
 * Makes the body that every ogre in this file shares. A caller passes in its kin just what sets it
 * apart, such as skin, weapon or stoop, and the base is put together afresh inside the call, so no
 * two ogres hold the same kind object. A change to the numbers here therefore reaches the whole
 * family.
 */
export function ogre(kin: Kin): Figure {
  // The brow and the ear are given on the positive side alone, and mirrored supplies the other.
  // The last limb is the neck: it ends at height 1.56, next to the jaw block centred at 1.565, so
  // the head runs into the body without a gap. The same form goes to skinned and to beastEyes
  // below, so reshaping the face means checking the eyes, tusks and mouth, which sit at fixed
  // points.
  const head = mirrored(
    form(
      ball([0, 1.665, 0.01], [0.075, 0.08, 0.088]),
      grow(0.04, block([0, 1.565, 0.05], [0.102, 0.052, 0.088], 0.045)),
      grow(0.012, ball([0, 1.635, 0.108], [0.032, 0.022, 0.026])),
      grow(0.012, limb([0.005, 1.68, 0.09], [0.062, 1.695, 0.062], 0.018)),
      grow(0.008, ball([0.092, 1.65, 0], [0.022, 0.028, 0.012])),
      grow(0.05, limb([0, 1.42, -0.02], [0, 1.56, -0.01], 0.095)),
    ),
  );
  // Stands a shape that was made lying flat, with its underside at height 0, upright on the front
  // of the belly. The steel plate and its rusty fittings both pass through here, so they share one
  // place, turn and stretch and stay aligned. The fittings count on it: the hoop's 0.097 matches
  // the plate's rim of 0.098, both have eight sides, and the spike starts at 0.045, under the
  // plate's top at 0.052, which hides its root.
  const onBelly = (shape: Shape) => placed(shape, [0, 1.1, 0.098], turn(90), [1, 1, 1.45]);
  // The base that a kin is laid over. A waist of 2.1 against a chest of 2 makes the belly the
  // widest part of him, and legs of 0.72 keep him squat. The bearing from lumbering(14) turns the
  // weapon arm by -14 to match the stoop, so change the stoop through lumbering and not in one
  // place alone. Calling ogreBlows() here gives each ogre its own list of blows.
  const kind: Monster = {
    colors: {
      skin: { colors: [0xa88868, 0xd4b088, 0xe8c8a0, 0xe8b8a0], dark: 0.45 },
      eye: dye(0xf0d070),
      cloth: 0xa8402c,
      steel: { colors: [0x7c8088], dark: 0.36, light: 1.6 },
    },
    build: {
      legs: 0.72,
      trunk: 1.25,
      arms: 1.28,
      chest: 2,
      waist: 2.1,
      belly: 0.08,
      armGirth: 2.3,
      legGirth: 1.95,
      neck: 1.6,
      head: 1.4,
      hands: 1.9,
      feet: 1.5,
    },
    blows: ogreBlows(),
    bearing: lumbering(14),
    parts: [
      [skinned(620, head, { cell: 0.006 })],
      beastEyes(head, { at: [0.038, 1.66, 0.088], yaw: 22, size: 0.016, round: 0.6, pupil: [0.35, 0.45] }),
      on(
        'dark',
        'head',
        cord(0.006, [0.075, 1.56, 0.125], [0.045, 1.585, 0.138], [-0.045, 1.585, 0.138], [-0.075, 1.56, 0.125]),
      ),
      onBoth('bone', 'head', horn(0.015, [0.055, 1.57, 0.135], [0.064, 1.6, 0.15], [0.06, 1.645, 0.148])),
      bareChest(torso),
      [
        shaped(
          'steel',
          'spine',
          () =>
            onBelly(
              lathe(
                [
                  [0.098, 0],
                  [0.09, 0.028],
                  [0.05, 0.046],
                  [0.001, 0.052],
                ],
                8,
                { flat: true },
              ),
            ),
          { shade: polished },
        ),
      ],
      on(
        'rust',
        'spine',
        onBelly(
          joinShapes(
            hoop(0.097, 0.012, 0.008, 8),
            around(8, bead([0, 0.038, 0.074], 0.008, 4)),
            spike([0, 0.045, 0], [0, 0.09, 0], 0.02),
          ),
        ),
      ),
      belt('leather', 0.04, null),
      skirt(cuts.rags, 'fur', null),
      bareArms(),
      hands(),
      trousers('skin'),
      clawedFeet('skin', 0.03),
    ],
  };
  // The kin must be joined to the base before monster builds the figure, since monster takes a
  // single finished description. Brakka, for one, names only a chest of 2.25 and an armGirth of
  // 2.6 in his build, against 2 and 2.3 in the base.
  return monster(kinOf(kind, kin));
}

/**
 * Uses the same dark of 0.45 as the base skin, so an ogre that brings his own colours is still
 * shaded like the rest. A paint that needs other settings, such as Drogmar's steel, is written out
 * in full.
 */
const hide = (...colors: number[]) => ({ colors, dark: 0.45 });
const topknot = () => [
  ...on('leather', 'head', band([0, 1.755, 0], 0.02, 0.014)),
  ...on('dark', 'head', horn(0.03, [0, 1.74, 0], [0, 1.84, -0.01], [0, 1.84, -0.1], [0, 1.72, -0.15])),
];

/**
 * The plainest of the family: he brings only parts, and leaves colours, build and bearing to the
 * base. topknot() already returns a joined list, so it goes in as one entry without being spread.
 */
export const hillOgre = () =>
  ogre({ parts: [topknot(), strap(torso), bracers(), held(treeClub(), 'r', { size: 0.9 })] });

/** A bucket on his head, and a boulder on a stick. */
export const ogreCrusher = () =>
  ogre({
    colors: { skin: hide(0x7a6a5c, 0xa8907a, 0xc0a890), stone: 0x8a8e94 },
    parts: [
      on(
        'steel',
        'head',
        prism([0, 1.68, 0.01], [0.112, 0], [0.095, 0.15], [0.02, 0.165], [0.001, 0.26]),
        brick([0, 1.665, 0.115], [0.012, 0.04, 0.008]),
      ),
      pauldron(1.05, true, 'steel', 'rust'),
      strap(torso, 1),
      strap(torso, -1),
      bracers('steel', 0.008),
      greaves(),
      held([
        shaft(-0.16, 0.6, 0.026),
        ...made('stone', brick([0, 0.62, 0], [0.1, 0.11, 0.18], 0.045)),
        ...made('leather', brick([0, 0.62, 0], [0.108, 0.118, 0.03])),
      ]),
    ],
  });

/** He carries the ram, and the last gate that he used it on. */
export const brakka = () =>
  ogre({
    colors: { skin: hide(0x8a5c48, 0xb88464, 0xd0a080) },
    build: { chest: 2.25, armGirth: 2.6 },
    parts: [
      on(
        'dark',
        'head',
        ...several(3, (i) =>
          horn(0.03, [(i - 1) * 0.05, 1.53, 0.11], [(i - 1) * 0.06, 1.45, 0.19], [(i - 1) * 0.06, 1.36, 0.24]),
        ),
      ),
      on('steel', 'head', bead([0, 1.715, 0.01], [0.088, 0.05, 0.1], 8)),
      on('rust', 'chest', links(10, 0.034, [0.13, 1.46, 0.04], [0.02, 1.33, 0.13], [-0.15, 1.18, 0.07])),
      bracers('rust', 0.008),
      held(towerShield('wood', 'steel', 0.2, 0.25), 'l'),
      held([
        ...made('wood', rod([0, -0.4, 0.05], [0, 0.62, 0.05], 0.07, 0.08, 8)),
        ...made(
          'steel',
          band([0, -0.3, 0.05], 0.074, 0.02),
          band([0, 0.3, 0.05], 0.08, 0.02),
          prism([0, 0.56, 0.05], [0.1, 0], [0.115, 0.12], [0.06, 0.26]),
          ...eitherSide((k) =>
            horn(0.045, [k * 0.07, 0.68, 0], [k * 0.17, 0.58, -0.03], [k * 0.18, 0.56, 0.1], [k * 0.16, 0.7, 0.13]),
          ),
        ),
      ]),
    ],
  });

/**
 * Straighter than his kin, with a stoop of 6 against 14, a longer trunk and a narrower waist. His
 * darker steel is set once by name and so colours crown, pauldron, bracers, greaves and blade
 * together. The blade is lifted by 0.16 and the shaft runs up to 0.3, so 0.14 of the shaft lies
 * within the blade and holds the two together. The banners lean 13 degrees to either side.
 */
export const warlordDrogmar = () =>
  ogre({
    colors: { skin: hide(0x8a5040, 0xb87454, 0xd09070), steel: { colors: [0x54565e], dark: 0.4, light: 2 } },
    build: { trunk: 1.38, waist: 1.9 },
    bearing: lumbering(6),
    parts: [
      on('steel', 'head', prism([0, 1.685, 0.008], [0.104, 0], [0.085, 0.06], [0.001, 0.11])),
      onBoth('bone', 'head', horn(0.04, [0.07, 1.72, 0.01], [0.2, 1.72, 0.04], [0.27, 1.8, 0.12], [0.21, 1.92, 0.2])),
      mantle('fur', 0.85),
      pauldron(1.1, true, 'steel', 'gold'),

      backBanner('cloth', 'bone', 1.05, 13, 0.1),
      backBanner('cloth', 'bone', 1.05, -13, 0.1),
      bracers('steel', 0.01),
      greaves(),
      held([
        shaft(-0.16, 0.3, 0.024),
        ...made(
          'steel',
          placed(
            plate(
              [
                [-0.04, 0],
                [0.12, 0],
                [0.2, 0.56],
                [0.08, 0.5],
                [-0.06, 0.62],
              ],
              0.018,
              0.85,
            ),
            [0, 0.16, 0],
          ),
        ),
      ]),
    ],
  });

/** He keeps the skulls: on a rack over his shoulders, and the largest on his club. */
export const brutok = () =>
  ogre({
    colors: { skin: hide(0x5c6470, 0x8890a0, 0xa8b0b8), eye: dye(0xf06040) },
    bearing: lumbering(24),
    parts: [
      on('bone', 'head', horn(0.035, [0, 1.71, 0.05], [0, 1.79, 0.11], [0, 1.89, 0.1])),
      on(
        'wood',
        'chest',
        ...several(5, (i) => rod([0, 1.15, -0.13], [(i - 2) * 0.13, 1.92 - (i - 2) ** 2 * 0.06, -0.17], 0.012)),
      ),
      ...several(5, (i) => skullAt('chest', [(i - 2) * 0.12, 1.86 - (i - 2) ** 2 * 0.055, -0.165], 0.048)),
      necklace(torso, 'bone', 0.013, 0.14),
      strap(torso, -1),
      bracers('bone', 0.008),
      held([
        shaft(-0.16, 0.55, 0.026),
        ...skullAt('root', [0, 0.66, 0], 0.14),
        ...made(
          'bone',
          ...eitherSide((k) => horn(0.045, [k * 0.1, 0.72, 0], [k * 0.22, 0.76, 0.02], [k * 0.24, 0.9, 0.08])),
        ),
      ]),
    ],
  });
