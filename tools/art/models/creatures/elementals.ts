// Boulders held together by light: the storm's own, its small kin, and the one who was split from the summit's ice.
import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { bead, joinShapes, placed, type Shape } from '../kit/grids';
import { plus, several, stray, times, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { cord, on, onBoth } from '../kit/sketch';
import { coat } from './beastFigure';
import { type Build, elementalClips, elementalRig } from './elementalRig';
import { chip, crystal, type Mass, rockPart, rubble, shadeOf, stone, zigzag } from './stones';

const { cos, sin } = Math;

/** Pale sandstone: the crags that they stand on are blue-grey, with dark earth between. */
const WARM_ROCK = [0xa87c4c, 0xe8bc80, 0xfcdca4, 0xfff8ec];
/**
 * A height well under the ground: the core sinks there in death and takes the light fixed to it
 * out of sight.
 */
const BURIED = -1.5;
/**
 * The height at which each joint comes to rest in the death clip. Keys are joint names without
 * their side; a joint left out here would not fall. A fist that starts at 0.85 drops 0.71.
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
  core: BURIED,
};

/**
 * It has no `leg`, so the rig gets no feet and the clips glide instead of stride.
 */
const GROWN: Build = {
  hips: [0, 1, 0],
  chest: [0, 1.3, 0],
  head: [0, 1.82, 0.2],
  halo: [0, 1.05, 0],
  arm: [
    [0.58, 1.72, 0],
    [0.76, 1.3, -0.02],
    [0.8, 0.85, 0.1],
  ],
};
/**
 * Joint, middle and radii of each boulder. One with x above 0 is also made on the other side, so
 * list it once, on the left; one at x = 0 stays single.
 */
const GROWN_MASSES: Mass[] = [
  ['chest', [0.23, 1.56, 0.08], [0.25, 0.27, 0.27]],
  ['chest', [0, 1.66, -0.2], [0.36, 0.38, 0.24]],
  ['hips', [0, 1.06, 0], [0.27, 0.17, 0.23]],
  ['head', [0, 1.94, 0.24], [0.17, 0.17, 0.18]],
  ['arm.l', [0.62, 1.82, 0], [0.27, 0.23, 0.27]],
  ['arm.l', [0.73, 1.44, -0.02], [0.13, 0.14, 0.13]],
  ['forearm.l', [0.79, 1.1, 0.04], [0.17, 0.19, 0.17]],
  ['fist.l', [0.81, 0.74, 0.12], [0.23, 0.2, 0.23]],
];

/** A funnel of stones round a thread of light, from `top` down to `foot`. */
function whirl(top: number, foot: number, wide: number): Part[] {
  // `u` runs from 0 at the top to 1 at the foot, while the radius shrinks from 1.05 to 0.05 of
  // `wide`. Despite its name, `turns` is in radians: 23 is about 3.7 times round, and -13 is about
  // twice round the other way.
  const at = (u: number, turns: number) => [
    wide * (1.05 - u) * sin(u * turns),
    top + (foot - top) * u,
    wide * (1.05 - u) * cos(u * turns),
  ];
  return [
    rockPart(
      'whirl',
      several(11, (i) => chip(at(i / 10, 23), wide * (0.5 - i * 0.03))),
    ),
    ...on('light', 'whirl', cord(0.016, ...several(13, (i) => at(i / 12, -13)))),
  ];
}

/**
 * Five places, 1.257 radians apart, fill the circle.
 */
const circling = (radius: number, y: number, make: (at: number[], i: number) => Shape) =>
  several(5, (i) => make([radius * sin(i * 1.257), y + 0.08 * stray(i), radius * cos(i * 1.257)], i));

/**
 * Boulders wider than 0.2 get four bits of rubble; smaller ones, such as the forearms at 0.17, get
 * none. The bolts of light run between the joints of `build`, one on the arm and one on the
 * forearm, so they bend with the elbow and follow when the joints are moved.
 */
function elemental(build: Build, masses: Mass[], rock: number[], light: number, more: Part[]): Figure {
  const rig = elementalRig(build);
  const [shoulder, elbow, fist] = build.arm;
  const parts = [
    ...masses.map(([joint, at, radii]) =>
      rockPart(joint, [stone(at, radii), ...rubble(at, radii, radii[0] > 0.2 ? 4 : 0)], Infinity, at[0] > 0),
    ),
    ...onBoth('light', 'arm.l', zigzag(shoulder, elbow, 0.06, 0.02, 3)),
    ...onBoth('light', 'forearm.l', zigzag(elbow, fist, 0.075, 0.02, 3)),
    ...more,
  ];
  const palette = { rock: coat(...rock), light: glow(light), ice: coat(0x6aa8d8, 0xb4e0f4, 0xf0faff) };
  return { pieces: sculpt(parts, rig, shadeOf(masses)), rig, clips: elementalClips(rig, HEAP), palette };
}

const slantedEye = (at: number[], size: number) =>
  placed(bead([0, 0, 0], [size, size * 0.5, size * 0.6], 6), at, turn(0, 20, 20));

/**
 * What both grown elementals share. The halo is left to each of them, since one is circled by
 * stone and the other by ice.
 */
const grownParts = () => [
  ...whirl(0.8, 0.24, 0.3),
  ...on('light', 'core', bead([0, 1.42, 0.04], [0.22, 0.32, 0.24], 8)),
  ...onBoth('light', 'head', slantedEye([0.075, 1.94, 0.4], 0.052)),
  rockPart('head', [chip([0, 2.04, 0.34], [0.19, 0.06, 0.12])]),
  rockPart(
    'fist.l',
    several(3, (i) => chip([0.7 + i * 0.11, 0.6, 0.26], 0.08)),
    Infinity,
    true,
  ),
];

export const stormElemental = () =>
  elemental(GROWN, GROWN_MASSES, WARM_ROCK, 0x6fd0ff, [
    ...grownParts(),
    rockPart(
      'halo',
      circling(0.5, 1.05, (at) => chip(at, 0.06)),
    ),
    rockPart('arm.l', [crystal([0.62, 1.9, -0.04], [0.78, 2.3, -0.12], 0.11)], Infinity, true),
  ]);

/** A fan of ice stands on his back, and his right fist has grown into a lance. */
export function shardlord(): Figure {
  const ice = (joint: string, ...shapes: Shape[]) =>
    shaped('ice', joint, () => joinShapes(...shapes), {
      tone: ({ along }) => along,
      // The product of x and z lightens some upright facets and darkens their neighbours, so the
      // edges of a crystal show. A unit normal gives about 0.58 to 0.83.
      shade: ({ normal }) => 0.7 + 0.2 * normal[0] * normal[2] + 0.1 * normal[1],
    });
  // Seven crystals spread 62 degrees to either side of upright and lean back. Odd ones reach 1.25
  // and even ones 0.95, so the middle one, `i` = 3, is long. They start 0.2 out from their common
  // centre.
  const fan = several(7, (i) => {
    const out = [sin((i - 3) * 0.36), cos((i - 3) * 0.36), -0.25];
    return crystal(
      plus([0, 1.6, -0.22], times(out, 0.2)),
      plus([0, 1.6, -0.22], times(out, i % 2 ? 1.25 : 0.95)),
      0.12,
    );
  });
  // The lance names `fist.r` and has negative x because it must not be mirrored. The knuckle chips
  // from the shared parts still go on both fists.
  return elemental(GROWN, GROWN_MASSES, [0x343c58, 0x56648a, 0x8ca0c0, 0xe8ecf0], 0xb98cff, [
    ...grownParts(),
    ice('chest', ...fan),
    ice(
      'head',
      ...several(3, (i) => crystal([(i - 1) * 0.09, 2.04, 0.28], [(i - 1) * 0.18, i === 1 ? 2.4 : 2.28, 0.32], 0.045)),
    ),
    ice('fist.r', crystal([-0.81, 0.8, 0.12], [-0.84, 0.3, 0.62], 0.14)),
    ice('halo', ...circling(0.52, 0.95, (at) => crystal(at, plus(at, [0, 0.28, 0]), 0.05))),
  ]);
}

/** One stone with one eye, two fists, and more lightning than it can hold. */
export function stormling(): Figure {
  const build: Build = {
    hips: [0, 0.8, 0],
    chest: [0, 0.95, 0],
    head: [0, 1.15, 0.05],
    halo: [0, 1.55, 0],
    arm: [
      [0.36, 1.15, 0],
      [0.54, 0.95, 0],
      [0.58, 0.7, 0.1],
    ],
  };
  // Only the head and fists are stone. Nothing but the bolts joins them, so the arms are pure
  // light.
  const masses: Mass[] = [
    ['head', [0, 1.15, 0], [0.34, 0.32, 0.3]],
    ['fist.l', [0.58, 0.66, 0.1], [0.16, 0.16, 0.16]],
  ];
  // The eye and the two bolts above the head hang on `core`, not on `head`, so they sink out of
  // sight with it in death.
  return elemental(build, masses, WARM_ROCK, 0xa8e4ff, [
    ...whirl(0.72, 0.23, 0.24),
    ...on('light', 'core', bead([0, 1.15, 0.3], [0.12, 0.09, 0.08], 8)),
    rockPart('head', [chip([0.11, 1.28, 0.29], [0.15, 0.05, 0.1])], Infinity, true),
    ...onBoth('light', 'core', zigzag([0.14, 1.38, 0], [0.34, 1.85, -0.05], 0.05, 0.06)),
    rockPart(
      'halo',
      circling(0.42, 1.55, (at) => chip(at, 0.055)),
    ),
  ]);
}
