// What comes through a rift: eight themes, two kinds each. A theme is one light, and both its kinds carry it.

import { coat, quadruped } from '../creatures/beastFigure';
import { hunched, manlike, monster, torso } from '../creatures/biped';
import { drakeOf } from '../creatures/drake';
import { type Build, elementalClips, elementalRig } from '../creatures/elementalRig';
import { blade, plumage } from '../creatures/hide';
import { kobold } from '../creatures/kobold';
import { mudfin } from '../creatures/mudfin';
import { onSkin } from '../creatures/quadruped';
import { spiderOf } from '../creatures/spiderRig';
import { chip, crystal, type Mass, rockPart, rubble, shadeOf, stone, zigzag } from '../creatures/stones';
import { widow } from '../creatures/widows';
import { wolf, wolfParts, wolfTrunk } from '../creatures/wolf';
import { ogre } from '../foes/ogres';
import { boneShoulders, ribCollar, skeleton } from '../foes/skeletons';
import { skullAt, talons, tongueOfFire } from '../foes/trappings';
import { troll } from '../foes/trolls';
import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, joinShapes, placed } from '../kit/grids';
import { eitherSide, plus, several, stray, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { cord, horn, links, made, on, onBoth, rod, spike } from '../kit/sketch';
import { belt, bib, collar, cuts, fringe, mantle, necklace, panel, skirt, strap, tunic } from '../people/garments';
import { halfHelm, hood } from '../people/hats';
import { atop, atopBoth } from '../people/headwear';
import { armillary } from '../people/lands/belongings';
import { boots, bracers, hands, shinWraps, shoulderSpines, sleeves } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, greaves, pauldron } from '../people/plates';
import { armoury } from '../weapons/armoury';
import { shaft } from '../weapons/fittings';
import { cracks, fiend, horned } from './fiends';
import { bonewalker } from './gravewyrmSanctum';
import { ICE, iceOn, LIGHTS } from './riftPaints';

/**
 * Builds the creatures of the rifts as recipes and gathers them in rows for figureRows. Most dress
 * a ready body, such as fiend, skeleton, wolf or troll, with parts, colours and proportions; the
 * three elementals are put together from loose stones by risen, on one common rig. A light from
 * LIGHTS goes into every figure, as a colour, through risen's palette or by amending a finished
 * palette, and parts refer to it by key. Paired features are mostly given at positive x, the left,
 * and mirrored. The sines and cosines spread things round a circle in radians, while turn is given
 * degrees.
 */
const { cos, sin } = Math;
const { robe, knee, rags } = cuts;

/** It came through before it was finished: one eye, one mouth, and a grip. */
const spawnling = () =>
  fiend({
    colors: {
      skin: coat(0xb070d0, 0xe4b0f4, 0xfce4ff, 0xffffff),
      horn: 0x8c60a8,
      hex: LIGHTS.void,
      eye: dye(0xf8e068),
    },
    build: {
      legs: 0.55,
      trunk: 0.75,
      arms: 0.95,
      head: 1.75,
      chest: 0.95,
      waist: 1.1,
      belly: 0.08,
      armGirth: 0.8,
      legGirth: 0.9,
      hands: 1.3,
    },
    parts: [
      horned(0.04, [0.06, 1.76, 0], [0.1, 1.9, 0.02], [0.03, 1.98, 0.08]),
      atop('hex', bead([0, 1.665, 0.1], [0.042, 0.04, 0.024], 10)),
      atop('dark', bead([0, 1.665, 0.125], [0.012, 0.032, 0.008], 6)),
      atop(
        'bone',
        ...several(5, (i) =>
          spike([(i - 2) * 0.016, 1.575, 0.1], [(i - 2) * 0.017, 1.545 + 0.05 * (i % 2), 0.106], 0.007),
        ),
      ),
    ],
  });

/** What was found of him, frozen into what he wore. */
const frostRevenant = () =>
  monster(
    skeleton({
      colors: {
        bone: 0xd8e8f4,
        cloth: 0x5888b0,
        ice: ICE,
        hex: LIGHTS.frost,
        steel: { colors: [0x88a4bc], dark: 0.4, light: 1.4 },
      },
      build: { chest: 1.25, armGirth: 1.15 },
      bearing: hunched(16, 8),
      parts: [
        halfHelm(null),
        [
          iceOn(
            'head',
            ...several(5, (i) =>
              crystal([(i - 2) * 0.05, 1.76, -0.02], [(i - 2) * 0.11, 2.02 - Math.abs(i - 2) * 0.07, -0.08], 0.034),
            ),
          ),
          iceOn(
            'chest',
            ...several(5, (i) =>
              crystal([-0.06 - i * 0.045, 1.42, -0.06], [-0.14 - i * 0.09, 1.78 - i * 0.08, -0.16], 0.052),
            ),
          ),
          iceOn(
            'forearm.l',
            crystal([0.37, 1.06, -0.02], [0.5, 0.74, -0.06], 0.05),
            crystal([0.4, 1, 0.02], [0.5, 0.86, 0.12], 0.03),
          ),
        ],
        breastplate(torso, 'steel', 'steel'),
        skirt({ ...knee, torn: 0.5 }, 'cloth', null),
        belt('leather', 0.025, null),
        greaves(),
        held([
          ...made('steel', rod([0, -0.12, 0], [0, 0.1, 0], 0.018), brick([0, 0.1, 0], [0.02, 0.02, 0.1])),
          ...made('ice', crystal([0, 0.1, 0], [0, 1.05, 0], 0.075)),
        ]),
      ],
    }),
  );

/**
 * Joint positions shared by the three elementals. The arm lists shoulder, elbow and hand on the
 * left side, and risen also strings the light veins between these points. The stones have
 * coordinates of their own, so moving a joint here leaves them behind until the mass lists are
 * changed as well.
 */
const GROWN: Build = {
  hips: [0, 1, 0],
  chest: [0, 1.3, 0],
  head: [0, 1.82, 0.2],
  halo: [0, 1.05, 0],
  arm: [
    [0.58, 1.68, 0],
    [0.76, 1.28, -0.02],
    [0.8, 0.85, 0.1],
  ],
};
/**
 * Given to elementalClips for all three elementals, so a change shows in each of them. It also
 * covers moving joints that GROWN doesn't place, such as forearm, fist, whirl and core; the last
 * two are the only negative entries.
 */
const HEAP = {
  hips: 0.1,
  chest: 0.05,
  head: 0.12,
  arm: 0.08,
  forearm: 0.16,
  fist: 0.14,
  whirl: -0.3,
  halo: 0.04,
  core: -1.5,
};

/** Stones with a light in their midst; they differ in where the weight sits. */
function risen(rock: number[], light: keyof typeof LIGHTS, masses: Mass[], more: Part[]): Figure {
  // One rig serves both the sculpting and the clips, so that pieces and movement speak of the same
  // joints.
  const rig = elementalRig(GROWN);
  // A mass is a joint, a centre and three radii. Rubble is added only when the first radius is
  // over 0.24: the brute's 0.26 arm gets two pieces, a hip of exactly 0.24 none. A centre at
  // positive x also asks rockPart for the opposite side, so arms are listed once and a stone on
  // the midline stays single. The two veins share the elbow point and therefore meet. The extra
  // parts form a flat list, which is why callers spread whatever returns several.
  const parts = [
    ...masses.map(([joint, at, radii]) =>
      rockPart(joint, [stone(at, radii), ...rubble(at, radii, radii[0] > 0.24 ? 2 : 0)], Infinity, at[0] > 0),
    ),
    ...on('light', 'core', bead([0, 1.38, 0.04], [0.2, 0.3, 0.22], 8)),
    ...onBoth('light', 'arm.l', zigzag(GROWN.arm[0], GROWN.arm[1], 0.06, 0.02, 3)),
    ...onBoth('light', 'forearm.l', zigzag(GROWN.arm[1], GROWN.arm[2], 0.07, 0.02, 3)),
    ...more,
  ];
  // The masses are used a second time for the shading, so stone and shade must come from the same
  // list. Only rock, ice and light can be painted here; an extra part that names another key would
  // find no colour in this palette.
  return {
    pieces: sculpt(parts, rig, shadeOf(masses)),
    rig,
    clips: elementalClips(rig, HEAP),
    palette: { rock: coat(...rock), ice: ICE, light: LIGHTS[light] },
  };
}
/**
 * One slit eye, mirrored to the other side. The bead is shaped and tilted at zero before it is
 * moved, so it turns about its own middle. A size of 0.05 gives 0.05 by 0.0225 by 0.03. The z
 * passed in should be close to the head stone's centre plus its depth, as in the brute's 0.3 +
 * 0.15 against 0.44, or the eye sinks into the rock or floats before it.
 */
const glare = (at: Vec, size: number, slant = 20) =>
  onBoth('light', 'head', placed(bead([0, 0, 0], [size, size * 0.45, size * 0.6], 6), at, turn(0, 20, slant)));
/**
 * A tapering spiral of chips below the body, about a third of a turn apart. With count 4 and wide
 * 0.34 the first chip is 0.34 out at height 0.78 and about 0.177 in size; the last is 0.085 out at
 * 0.39 and about 0.09 in size. Since i / count stays below 1, the last chip keeps some size and
 * distance from the axis.
 */
const trail = (joint: 'whirl', count: number, wide: number) =>
  rockPart(
    joint,
    several(count, (i) =>
      chip(
        [wide * (1 - i / count) * sin(i * 2.1), 0.78 - (0.52 * i) / count, wide * (1 - i / count) * cos(i * 2.1)],
        wide * (0.52 - 0.34 * (i / count)),
      ),
    ),
  );

/** Grit that circles it; from afar it is gone. */
const grit = rockPart(
  'halo',
  several(26, (i) =>
    chip([(0.44 + 0.08 * stray(i)) * sin(i * 2.4), 1.05 + 0.3 * stray(i + 5), 0.46 * cos(i * 2.4)], 0.03),
  ),
);

/**
 * No fist stones are listed, because the ice claws take their place. The nine crystals behind the
 * shoulders form a fan: the middle tip stands at 2.3, the loss grows with the square of the
 * distance, and odd ones are 0.1 shorter. The outermost tips reach only 1.5, below their roots at
 * 1.62, so they point outwards and down. The five under the waist stand 1.26 radians apart, a full
 * ring, and draw together towards the ground.
 */
const rimeElemental = () =>
  risen(
    [0x3c6c98, 0x84b8d8, 0xd8f0fc],
    'frost',
    [
      ['chest', [0, 1.5, -0.04], [0.42, 0.3, 0.28]],
      ['hips', [0, 1.04, 0], [0.24, 0.18, 0.22]],
      ['head', [0, 1.9, 0.18], [0.17, 0.16, 0.17]],
      ['arm.l', [0.6, 1.7, 0], [0.2, 0.18, 0.2]],
      ['forearm.l', [0.77, 1.16, 0.02], [0.13, 0.2, 0.13]],
    ],
    [
      iceOn(
        'chest',
        ...several(9, (i) =>
          crystal(
            [(i - 4) * 0.08, 1.62, -0.22],
            [(i - 4) * 0.19, 2.3 - (i - 4) ** 2 * 0.05 - 0.1 * (i % 2), -0.4],
            0.075,
          ),
        ),
      ),
      ...(['l', 'r'] as const).map((side, n) => {
        // The left side comes first in the list and has positive x, so only the second pass flips
        // the sign.
        const k = n ? -1 : 1;
        // Both hands are written out by side, since iceOn takes a single joint here. The roots
        // stand in two staggered pairs, and the tips spread from 0.7 to 0.91 in x. The jitter
        // depends on i and not on the side, which keeps the hands mirror images.
        return iceOn(
          `fist.${side}`,
          ...several(4, (i) =>
            crystal(
              [k * (0.76 + (i % 2) * 0.06), 0.9, 0.04 + (i > 1 ? 0.08 : 0)],
              [k * (0.7 + i * 0.07), 0.4 + 0.05 * stray(i), 0.1 + 0.05 * i],
              0.065,
            ),
          ),
        );
      }),
      iceOn(
        'whirl',
        ...several(5, (i) =>
          crystal(
            [0.12 * sin(i * 1.26), 0.86, 0.12 * cos(i * 1.26)],
            [0.05 * sin(i * 1.26), 0.26 + 0.08 * stray(i), 0.05 * cos(i * 1.26)],
            0.06,
          ),
        ),
      ),
      ...glare([0.07, 1.92, 0.34], 0.05),
    ],
  );

/**
 * The crest flames step back over the skull from z 0.05 to -0.13 and shrink from 0.26 to 0.17;
 * those on the back go down the spine in the same way. The belt is painted with the horn key, so
 * recolouring the horns changes it too. The hand flames pick their sign by side, because on() is
 * given one hand at a time.
 */
const emberFiend = () =>
  fiend({
    colors: { skin: coat(0x5c2c24, 0xa84c30, 0xe88848, 0xf8c078), hex: LIGHTS.ember, horn: 0x4c3434 },
    build: { legs: 0.9, trunk: 0.94, armGirth: 1, chest: 1.15 },
    parts: [
      horned(0.04, [0.06, 1.76, 0.04], [0.16, 1.82, 0], [0.22, 1.96, 0.02]),
      atop('hex', ...several(4, (i) => tongueOfFire([0, 1.76 - i * 0.02, 0.05 - i * 0.06], 0.26 - 0.03 * i))),
      on('hex', 'chest', ...several(4, (i) => tongueOfFire([0, 1.44 - i * 0.09, -0.13], 0.22 - i * 0.02))),
      cracks(
        [
          [0.02, 1.38, 0.13],
          [0.07, 1.3, 0.125],
          [0.04, 1.2, 0.125],
        ],
        [
          [0.1, 1.4, 0.09],
          [0.12, 1.3, 0.09],
        ],
      ),
      skirt({ ...rags, torn: 0.5 }, 'cloth', null),
      belt('horn', 0.025, null),
      ...(['l', 'r'] as const).map((side, n) =>
        on('hex', `hand.${side}`, tongueOfFire([(n ? -1 : 1) * 0.46, 0.84, 0.02], 0.2)),
      ),
    ],
  });

/**
 * The first chest stone lies off the midline and so becomes a pair of shoulders, while the second
 * is a single hump behind them. With fists of 0.27 against a head of 0.15, the weight sits high
 * and at the hands. Five cracks run over the breast from z -0.1 to 0.3 in the middle; the outer
 * ones begin 0.1 lower and end 0.1 further back, following the curve. The grit is one ready-made
 * part that the storm elemental uses as well.
 */
const magmaBrute = () =>
  risen(
    [0x4c3434, 0x7c5048, 0xa87060],
    'ember',
    [
      ['chest', [0.22, 1.56, 0], [0.32, 0.32, 0.32]],
      ['chest', [0, 1.5, -0.2], [0.42, 0.4, 0.26]],
      ['hips', [0, 1.02, 0], [0.3, 0.2, 0.26]],
      ['head', [0, 1.8, 0.3], [0.15, 0.13, 0.15]],
      ['arm.l', [0.66, 1.74, 0], [0.26, 0.24, 0.27]],
      ['forearm.l', [0.8, 1.18, 0.02], [0.2, 0.24, 0.2]],
      ['fist.l', [0.83, 0.72, 0.1], [0.27, 0.23, 0.26]],
    ],
    [
      trail('whirl', 4, 0.34),
      grit,
      ...glare([0.06, 1.82, 0.44], 0.044, 24),
      ...on(
        'light',
        'chest',
        ...several(5, (i) =>
          zigzag(
            [(i - 2) * 0.13, 1.86 - Math.abs(i - 2) * 0.05, -0.1],
            [(i - 2) * 0.17, 1.4, 0.3 - 0.05 * Math.abs(i - 2)],
            0.034,
            0.03,
            5,
          ),
        ),
      ),
      ...on('light', 'chest', ...eitherSide((k) => tongueOfFire([k * 0.24, 1.84, -0.22], 0.5))),
      ...onBoth('light', 'fist.l', zigzag([0.62, 0.84, 0.28], [0.96, 0.66, 0.32], 0.03, 0.03, 4)),
    ],
  );

/**
 * The widow's body with glowing boils on its back and a barbed sting behind. The boils are painted
 * with the ember key, which is given the venom light only at the end.
 */
function venomWeaver(): Figure {
  // Centre of the shell and also the point from which the boils look for the skin. The sting has
  // fixed coordinates and doesn't follow it.
  const globe = [0, 0.72, -0.34];
  // The extras come through a callback, since the boils can be placed only once the abdomen's
  // surface is known.
  const figure = widow(
    { spider: spiderOf(0.96, 0.5), globe, radius: 0.34, stout: 1.35, eyes: 1.4, shell: [0x4c6428, 0x88a83c, 0xd8e080] },
    (abdomen) => [
      ...on(
        'ember',
        'belly',
        ...several(9, (i) => {
          // Steps of 2.4 radians are close to the golden angle, so nine boils scatter without
          // lining up. The steady 0.8 upwards holds them to the back: for i = 1 the direction is
          // about 0.51 sideways and 0.59 to the rear.
          const { at } = onSkin(abdomen, globe, [0.75 * sin(i * 2.4), 0.8 + 0.2 * stray(i), 0.8 * cos(i * 2.4)]);
          // Centred on the skin itself, so that part of the bead is buried and it reads as a
          // swelling. The shifted index keeps its size from going hand in hand with its height.
          return bead(at, 0.075 + 0.02 * stray(i + 2), 8);
        }),
      ),
      ...on(
        'bone',
        'belly',
        spike([0, 0.62, -0.62], [0, 0.86, -0.96], 0.05),
        horn(0.03, [0, 0.86, -0.94], [0, 1, -0.92], [0, 1.04, -0.76]),
      ),
    ],
  );
  // A new figure with a new palette, leaving the widow's own untouched. The overrides have to come
  // after the spread, or the boils would keep whatever ember the widow brings.
  return { ...figure, palette: { ...figure.palette, mark: glow(0xe0f048), ember: LIGHTS.venom } };
}

/** A hunter that a briar has taken for a trellis. */
const thornback = () =>
  quadruped(
    wolf,
    [
      ...wolfParts(),
      plumage(
        'thorn',
        ['hips', 'spine', 'chest'],
        several(24, (i) => {
          // Twenty-four thorns in two rows of twelve, running from z 0.42 back to -0.515. The
          // first row leans just 0.12 off the ridge, the second 0.7 down the flank; past i = 11
          // the remainder starts again at the front.
          const [z, aside] = [0.42 - (i % 12) * 0.085, i < 12 ? 0.12 : 0.7];
          // Searching outwards from a line inside the trunk roots every thorn in the hide, however
          // the wolf's back rises or dips.
          const { at, out } = onSkin(wolfTrunk, [0, 0.72, z], [aside, 1, 0]);
          // The root goes 0.03 under the skin so that no gap shows at its foot. The tip stands out
          // by about 0.33 near the ridge and 0.27 on the flank, before the jitter, and is then
          // drawn 0.14 towards the tail.
          return blade(
            plus(at, times(out, -0.03)),
            plus(plus(at, times(out, 0.34 - 0.1 * aside + 0.06 * stray(i))), [0, 0, -0.14]),
            0.04,
            [0, 0.3, 1],
            0,
            2,
          );
        }),
      ),
      ...on(
        'hex',
        'chest',
        ...several(3, (i) => bead(onSkin(wolfTrunk, [0, 0.72, 0.3 - i * 0.2], [0.5, 1, 0]).at, 0.035, 6)),
      ),
    ],
    {
      fur: coat(0x34482c, 0x647c40, 0x98a860, 0xd8d0a0),
      thorn: coat(0x4c3c24, 0x9c7440, 0xf0e090),
      eye: LIGHTS.venom,
      hex: LIGHTS.venom,
    },
  );

/**
 * Bone is laid over bone here: cap, ribs, shoulders and shins take the skeleton's own colour key,
 * so one value recolours them all. The cleaver's edge reaches z 0.19, from its centre at 0.07 and
 * half-depth of 0.12, and the four teeth start at 0.17 in order to be rooted in it. They are 0.14
 * apart, from 0.4 to 0.82, inside the blade's height.
 */
const boneclad = () =>
  monster(
    skeleton({
      colors: {
        bone: 0xe8e0c8,
        cloth: 0x7c6c58,
        hex: LIGHTS.bone,
        steel: { colors: [0xa89c88], dark: 0.4, light: 1.3 },
      },
      build: { chest: 1.45, armGirth: 1.5, legGirth: 1.35, hands: 1.25 },
      bearing: hunched(12, 10),
      parts: [
        atop(
          'bone',
          bead([0, 1.75, -0.01], [0.125, 0.08, 0.145], 8),
          horn(0.05, [0, 1.8, 0.08], [0, 1.9, 0.12], [0, 2.04, 0.06]),
        ),
        atopBoth('bone', horn(0.04, [0.1, 1.74, 0], [0.24, 1.74, 0.02], [0.28, 1.9, 0.06])),
        ribCollar(0.2),
        boneShoulders(0.11),
        fringe('bone', 0.42, 0.045),
        belt('leather', 0.03, null),
        bracers('bone', 0.02),
        greaves('bone'),
        shoulderSpines('bone'),
        held([
          shaft(-0.2, 0.34, 0.024),
          ...made(
            'bone',
            placed(brick([0, 0, 0], [0.024, 0.3, 0.12], 0.02), [0, 0.62, 0.07]),
            ...several(4, (i) => spike([0, 0.4 + i * 0.14, 0.17], [0, 0.43 + i * 0.14, 0.28], 0.045)),
          ),
        ]),
      ],
    }),
  );

/**
 * The ribs breaking from the back are given for one side and mirrored. Going down, their tips
 * spread from 0.2 to 0.32 and fall from 1.78 to 1.42, faster than the roots, so the lower ones lie
 * flatter. The club ends in two knobs side by side, like a joint, and the light sits at 0.575 in
 * the dip between them.
 */
const marrowTroll = () =>
  troll({
    colors: {
      skin: { colors: [0x687050, 0x98a070, 0xc8c898, 0xf0e8c8], dark: 0.42 },
      mane: 0xf0e8d0,
      cloth: 0x7c6848,
      hex: LIGHTS.bone,
    },
    build: { chest: 1.7, armGirth: 1.6 },
    parts: [
      onBoth(
        'bone',
        'chest',
        ...several(5, (i) =>
          horn(
            0.036,
            [0.05, 1.5 - i * 0.05, -0.15],
            [0.13 + i * 0.02, 1.68 - i * 0.06, -0.3],
            [0.2 + i * 0.03, 1.78 - i * 0.09, -0.22],
          ),
        ),
      ),
      necklace(torso, 'bone', 0.022, 0.19),
      skullAt('hips', [0.14, 0.98, 0.14], 0.06),
      bracers('bone', 0.02),
      shinWraps('cloth'),
      held([
        ...made(
          'bone',
          rod([0, -0.1, 0], [0, 0.46, 0], 0.026, 0.04),
          bead([0, 0.5, 0.045], 0.075),
          bead([0, 0.5, -0.045], 0.068),
        ),
        ...made('hex', bead([0, 0.575, 0], [0.03, 0.02, 0.03], 6)),
      ]),
    ],
  });

/** The cowl holds a piece of the night that he serves; the robe is of the gold that stands round a black sun. */
const voidAcolyte = () =>
  manlike({
    skin: 0x8c7098,
    colors: {
      cloth: 0xf0a83c,
      cape: 0xfcd07c,
      linen: 0xfff0d0,
      hex: LIGHTS.void,
      gold: { colors: [0xb898d8], dark: 0.4, light: 1.3 },
    },
    parts: [
      atop('dark', bead([0, 1.64, 0.02], [0.094, 0.125, 0.1], 10)),
      atop(
        'hex',
        ...several(7, (i) =>
          bead(
            [0.05 * sin(i * 2.2), 1.645 + 0.065 * cos(i * 1.7), 0.108 - 0.01 * Math.abs(sin(i * 2.2))],
            i % 3 ? 0.007 : 0.013,
            5,
          ),
        ),
      ),
      hood('cape', 0.3),
      atop('gold', placed(hoop(0.24, 0.01, 0.012, 18), [0, 1.74, -0.02], turn(14, 0, 12))),
      atop(
        'hex',
        ...several(3, (i) =>
          crystal(
            [0.24 * sin(i * 2.1), 1.71 + 0.05 * sin(i * 2), 0.24 * cos(i * 2.1)],
            [0.24 * sin(i * 2.1), 1.82 + 0.05 * sin(i * 2), 0.24 * cos(i * 2.1)],
            0.022,
          ),
        ),
      ),
      tunic(torso),
      bib(torso, 'linen', 0.03),
      collar('cape', 0.14, 0.9),
      skirt({ ...robe, torn: 0.28 }, 'cloth', null),
      panel(robe, 'cape', 0.24, 0.9),
      belt('gold', 0.02, null),
      sleeves('bell', 'cloth', 'cape'),
      hands('dark'),
      boots('dark', 0.2),
      held(armillary('hex'), 'r', { size: 1.1 }),
    ],
  });

/** All reach: it is where you looked last. Its pale hide is never violet, since all floors are where it hunts. */
const dreadStalker = () =>
  fiend({
    colors: { skin: coat(0xa8ac70, 0xe4e4ac, 0xf8f8d4, 0xfffff0), hex: LIGHTS.void, horn: 0xf0ecc8, cloth: 0xd8d0a8 },
    build: { arms: 1.5, armGirth: 0.95, waist: 0.7, chest: 1.2, legGirth: 0.95, hands: 1.2, head: 1.05 },
    bearing: {
      ...hunched(40, 14),
      move: [0, -0.06, -0.08],
      head: [-44],
      armL: [-58, 0, 16],
      armR: [-58, 0, 16],
      footL: [0.06, 0, 0.06],
      footR: [0.06, 0, -0.06],
    },
    parts: [
      horned(0.036, [0.07, 1.76, 0], [0.15, 1.8, -0.12], [0.16, 1.9, -0.3]),
      onBoth(
        'horn',
        'forearm.l',
        horn(0.05, [0.37, 1.08, -0.04], [0.46, 1.02, -0.2], [0.56, 0.72, -0.26], [0.56, 0.4, -0.1]),
      ),
      [
        plumage(
          'skin',
          ['spine', 'chest'],
          several(8, (i) => blade([0.01, 1.44 - i * 0.05, -0.11], [0.05, 1.6 - i * 0.06, -0.32], 0.036, [1, 0, 0])),
        ),
      ],
      atopBoth('hex', bead([0.05, 1.69, 0.094], 0.009, 5), bead([0.03, 1.71, 0.1], 0.007, 5)),
      cracks([
        [0.02, 1.36, 0.13],
        [0.02, 1.2, 0.12],
      ]),
      skirt({ ...rags, torn: 0.5 }, 'cloth', null),
    ],
  });

/**
 * Hips and forearms have no stones, so the light veins from risen are what joins the arms to the
 * fists. The cloud is eleven beads 0.571 radians apart, one whole turn, merged into one shape. Its
 * tone follows the upward part of the normal: 0.9 on top, 0.35 at the sides, and less below. The
 * four bolts stand a quarter turn apart, and their lower ends are half a radian further round,
 * which gives them a twist.
 */
const stormCaller = () =>
  risen(
    [0x4c5c70, 0x8c9cac, 0xd8e4ec],
    'storm',
    [
      ['chest', [0, 1.56, -0.02], [0.3, 0.24, 0.24]],
      ['head', [0, 1.94, 0.16], [0.14, 0.16, 0.15]],
      ['arm.l', [0.56, 1.72, 0], [0.17, 0.15, 0.17]],
      ['fist.l', [0.8, 0.8, 0.1], [0.13, 0.14, 0.13]],
    ],
    [
      // A cloud for a mantle, and its own small weather below.
      shaped(
        'ice',
        'chest',
        () =>
          joinShapes(
            ...several(11, (i) =>
              bead(
                [0.46 * sin(i * 0.571), 1.76 + 0.05 * stray(i), 0.3 * cos(i * 0.571) - 0.06],
                [0.2, 0.13 + 0.03 * stray(i + 3), 0.18],
                8,
              ),
            ),
          ),
        { tone: ({ normal }) => 0.35 + 0.55 * normal[1] },
      ),
      ...on(
        'light',
        'halo',
        ...several(4, (i) =>
          zigzag(
            [0.3 * sin(i * 1.57 + 0.4), 1.5, 0.26 * cos(i * 1.57 + 0.4)],
            [0.2 * sin(i * 1.57 + 0.9), 0.5, 0.2 * cos(i * 1.57 + 0.9)],
            0.034,
            0.06,
            6,
          ),
        ),
      ),
      trail('whirl', 3, 0.26),
      grit,
      ...glare([0.06, 1.96, 0.31], 0.05),
      ...on(
        'light',
        'head',
        zigzag([0, 2.08, 0.12], [0, 2.5, 0.02], 0.04, 0.05, 4),
        ...eitherSide((k) => zigzag([k * 0.07, 2.06, 0.12], [k * 0.26, 2.36, 0.02], 0.03, 0.04, 4)),
      ),
    ],
  );

/**
 * A drake with bolts for a crest, its palette amended afterwards as with the venom widow.
 */
const stormscale = () => {
  // Kept in a variable because its palette has to be read once more below.
  const figure = drakeOf({
    span: 1.05,
    colors: { scale: coat(0x245078, 0x3c88c0, 0x80c8e8, 0xe8f8f8), skin: coat(0x2c4c80, 0x58a0d8, 0xc0f0ff) },
    // Called with the drake's skin, which the bolts need for their roots. The horns don't use it:
    // they are placed by plain head coordinates and mirrored.
    more: (skin) => [
      ...on(
        'ember',
        ['hips', 'spine', 'chest'],
        ...several(5, (i) => {
          // Five points along the top of the back, found by looking straight up from inside the
          // body, from z 0.4 at the chest to -0.48 over the hips. This is why the list is bound to
          // three joints and not to one.
          const { at } = onSkin(skin, [0, 0.85, 0.4 - i * 0.22], [0, 1, 0]);
          // Sunk by 0.02 to hide the joint with the skin. The height falls from 0.42 to 0.26
          // towards the tail, and the tips trail back by 0.16.
          return zigzag(plus(at, [0, -0.02, 0]), plus(at, [0, 0.42 - i * 0.04, -0.16]), 0.035, 0.05, 4);
        }),
      ),
      ...onBoth('bone', 'head', horn(0.05, [0.12, 1.46, 1.02], [0.34, 1.5, 0.9], [0.46, 1.66, 1.02])),
    ],
  });
  // The bolts are painted as ember, so it is this override that turns them into storm light.
  return { ...figure, palette: { ...figure.palette, ember: LIGHTS.storm } };
};

/** Someone drowned him, and he has been returning it since. */
const tideThrall = () =>
  mudfin({
    colors: {
      skin: { colors: [0xb03c28, 0xf07444, 0xfcb47c, 0xfff0d4], dark: 0.45 },
      fin: { colors: [0xc83828, 0xfc8c4c, 0xffe0a8], dark: 0.45 },
      eye: LIGHTS.tide,
      shell: coat(0x785c68, 0xb89098, 0xf0d8d0),
      hex: LIGHTS.tide,
      cloth: 0x4c5c58,
    },
    build: { chest: 1.55, waist: 1.5, armGirth: 1.15, legs: 0.68, hands: 1.4 },
    parts: [
      on(
        'shell',
        'chest',
        ...several(4, (i) =>
          placed(bead([0, 0, 0], [0.23 - i * 0.035, 0.1, 0.11], 8), [0, 1.46 - i * 0.11, -0.13 - 0.02 * i], turn(-20)),
        ),
      ),
      on('rust', 'chest', links(10, 0.03, [0.16, 1.42, 0.02], [0, 1.24, 0.17], [-0.16, 1.42, 0.02])),
      bracers('rust', 0.014),
      held([
        shaft(-0.3, 0.46, 0.022),
        ...made(
          'rust',
          rod([0, 0.46, 0], [0, 0.6, 0], 0.03),
          cord(0.03, [0, 0.6, 0], [0, 0.74, 0.14], [0, 0.62, 0.3], [0, 0.46, 0.26]),
          spike([0, 0.5, 0.27], [0, 0.4, 0.2], 0.04),
        ),
        ...made('hex', bead([0, 0.6, 0], 0.036, 6)),
      ]),
    ],
  });

/**
 * The nine fin blades run from the head at 1.74 down to 1.18 and shorten as they go, rising 0.18
 * above the root at first and 0.1 at the last. They cross three joints, all named so that the fin
 * can bend with the back. The plumage is one part, hence the brackets: entries here are lists. The
 * lure's bead hangs just under the tip of its stalk, so the two must be moved together.
 */
const deepLurker = () =>
  kobold({
    skin: 0x242838,
    colors: {
      cloth: 0x1c2030,
      leather: 0x181c28,
      nose: 0xa0f0d0,
      eye: LIGHTS.tide,
      white: 0xc8f8e8,
      flame: LIGHTS.tide,
      fin: coat(0x14182c, 0x30344c, 0x545878),
      hex: LIGHTS.tide,
    },
    build: { arms: 1.05, hands: 1.25, head: 1.75 },
    bearing: hunched(38),
    parts: [
      [
        plumage(
          'fin',
          ['head', 'chest', 'spine'],
          several(9, (i) =>
            blade([0, 1.74 - i * 0.07, -0.07 - i * 0.008], [0, 1.92 - i * 0.08, -0.26], 0.045, [1, 0, 0]),
          ),
        ),
      ],
      atop('skin', horn(0.02, [0, 1.76, 0.02], [0, 1.92, 0.1], [0, 1.9, 0.24])),
      atop('hex', bead([0, 1.86, 0.25], 0.036, 7)),
      talons('bone', 0.09),
    ],
  });

/**
 * The rock colour has to be declared, since the stones are not skin. Five of them arch across the
 * shoulders, the outer ones 0.04 lower than the middle. Shoulder and forearm stones ask for their
 * mirror, while those on the midline don't. The club's stone reaches down to 0.41 and its handle
 * ends at 0.42, so they barely overlap; shortening the handle would part them.
 */
const stoneOgre = () =>
  ogre({
    colors: {
      skin: { colors: [0x6c6458, 0x9c9078, 0xc8bc98], dark: 0.45 },
      rock: coat(0x5c5450, 0x8c8070, 0xc0b490),
      fur: 0x6c5c48,
      eye: LIGHTS.ember,
    },
    parts: [
      [
        rockPart(
          'chest',
          several(5, (i) =>
            stone([(i - 2) * 0.075, 1.5 - 0.01 * (i - 2) ** 2 + 0.02 * stray(i), -0.1], [0.07, 0.075, 0.075]),
          ),
        ),
        rockPart('head', [stone([0, 1.735, 0], [0.1, 0.06, 0.11])]),
        rockPart('clavicle.l', [stone([0.2, 1.5, 0], [0.09, 0.07, 0.1])], Infinity, true),
        rockPart('forearm.l', [stone([0.41, 0.98, 0], [0.05, 0.085, 0.055])], Infinity, true),
      ],
      strap(torso),
      held([
        ...made('wood', rod([0, -0.14, 0], [0, 0.42, 0], 0.03)),
        { ...rockPart('root', [stone([0, 0.56, 0], [0.15, 0.15, 0.15])]) },
      ]),
    ],
  });

/** Stands where the pit begins, and looks outward. */
const hellguard = () =>
  fiend({
    colors: {
      skin: coat(0x6c2420, 0xb03c30, 0xe07858, 0xf8b090),
      steel: { colors: [0x605c68], dark: 0.4, light: 2 },
      gold: { colors: [0xd08840], dark: 0.4, light: 1.4 },
      hex: LIGHTS.ember,
      horn: 0xd8c8b0,
      cloth: 0x8c2c24,
    },
    build: { chest: 1.6, armGirth: 1.55, legGirth: 1.4, trunk: 1.06 },
    bearing: hunched(8, 12),
    parts: [
      horned(0.046, [0.08, 1.74, 0.03], [0.22, 1.76, 0.06], [0.28, 1.9, 0.06], [0.22, 2.04, 0.02]),
      breastplate(torso),
      pauldron(1.4, true),
      skirt({ ...knee, reach: 0.44, torn: 0.2 }, 'cloth', 'gold'),
      belt('gold', 0.035, null),
      bracers('steel', 0.016),
      greaves(),
      held([
        shaft(-0.7, 0.7, 0.025),
        ...made(
          'steel',
          placed(brick([0, 0, 0], [0.018, 0.22, 0.13], 0.016), [0, 0.78, 0.15]),
          spike([0, 0.7, 0], [0, 1.2, 0], 0.05),
          horn(0.05, [0, 0.76, -0.02], [0, 0.86, -0.16], [0, 0.74, -0.28]),
        ),
        ...made('hex', cord(0.012, [0.02, 0.58, 0.24], [0.022, 0.78, 0.28], [0.02, 0.98, 0.24])),
      ]),
    ],
  });

/**
 * The sign on the breast is a ring with three bars turned by 0, 60 and 120 degrees, making six
 * spokes; the bars lie 0.005 further forward so that they show. The dagger is a stock weapon
 * repainted, steel as light and iron as gold. On the sheet in the left hand, the four glowing
 * lines are centred at x 0.027, just beyond its face at 0.025, or they would be hidden inside it.
 */
const pactAcolyte = () =>
  manlike(
    skeleton(
      {
        colors: {
          bone: 0xd8c0a8,
          cloth: 0x9c2030,
          cape: 0x4c1c28,
          linen: 0xe8c8a0,
          hex: LIGHTS.pact,
          gold: { colors: [0xc89050], dark: 0.4, light: 1.3 },
        },
        parts: [
          hood('cape', 0.14),
          atopBoth('cape', horn(0.05, [0.07, 1.78, 0], [0.15, 1.88, -0.03], [0.13, 2.02, 0.02])),
          tunic(torso),
          on(
            'hex',
            'chest',
            placed(hoop(0.07, 0.007, 0.007, 12), [0, 1.3, 0.135], turn(82)),
            ...several(3, (i) => placed(rod([-0.058, 0, 0], [0.058, 0, 0], 0.005), [0, 1.3, 0.14], turn(0, 0, i * 60))),
          ),
          mantle('cape', 1.15, 0.06),
          skirt({ ...robe, torn: 0.22 }, 'cloth', null),
          panel(robe, 'cape', 0.26, 0.85),
          belt('gold', 0.022, null),
          on('rust', 'hips', links(10, 0.032, [0.16, 1.04, 0.02], [0.08, 0.9, 0.17], [-0.14, 1, 0.1])),
          sleeves('bell', 'cloth', 'cape'),
          held(armoury.adv_dagger(), 'r', { size: 1.3, paint: { steel: 'hex', iron: 'gold' } }),
          held(
            [
              ...made(
                'linen',
                placed(rod([-0.05, 0, 0], [0.05, 0, 0], 0.03), [0, 0.05, 0.02], turn(0, 90)),
                brick([0.02, 0.05, 0.2], [0.005, 0.07, 0.17], 0.002),
              ),
              ...made(
                'hex',
                ...several(4, (i) =>
                  brick([0.027, 0.05, 0.09 + i * 0.07], [0.003, 0.045 - 0.008 * (i % 2), 0.008], 0.001),
                ),
              ),
            ],
            'l',
          ),
        ],
      },
      true,
    ),
  );

/**
 * The keys are the row names and the values are builders that take no arguments. Thornback,
 * stormscale and hellguard are shorthand, so renaming those constants would change their rows as
 * well.
 */
export const rows = figureRows(
  {
    rift_spawnling: spawnling,
    // Bonewalker comes from another module and needs its options, so it is wrapped to fit the
    // other builders. Its three crown flames step back from z 0.04 to -0.06.
    rift_bonewalker: () =>
      bonewalker({
        colors: { bone: 0xdce4d0, hex: LIGHTS.bone, cloth: 0x5c7058 },
        parts: [atop('hex', ...several(3, (i) => tongueOfFire([0, 1.76, 0.04 - i * 0.05], 0.18))), ribCollar(0.16)],
      }),
    frost_revenant: frostRevenant,
    rift_rime: rimeElemental,
    ember_fiend: emberFiend,
    magma_brute: magmaBrute,
    venom_weaver: venomWeaver,
    thornback,
    rift_boneclad: boneclad,
    marrow_troll: marrowTroll,
    void_acolyte: voidAcolyte,
    dread_stalker: dreadStalker,
    storm_caller: stormCaller,
    stormscale,
    tide_thrall: tideThrall,
    deep_lurker: deepLurker,
    stone_ogre: stoneOgre,
    hellguard,
    pact_acolyte: pactAcolyte,
  },
  3,
);
