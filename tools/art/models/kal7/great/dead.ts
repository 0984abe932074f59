// Two giants of the bone galleries. One held up the ceiling until somebody came with a lamp; the other was put together
// from all that had been weighed there, and misses forty people at once.
import { coat } from '../../creatures/beastFigure';
import { longBone } from '../../creatures/bones';
import { skullAt } from '../../foes/trappings';
import { type Figure, type Part, shaped } from '../../kit/body';
import { bead, brick, joinShapes, placed, tube } from '../../kit/grids';
import { between, plus, several, stray, turn, type Vec } from '../../kit/maths';
import { dye, glow } from '../../kit/paint';
import { around, band, claw, cord, cutout, on, onBoth, prism, rod, spike } from '../../kit/sketch';
import { giant, place } from './giants';

const { PI, cos, sin } = Math;

/** Long bones side by side, as they lie on the shelves. */
const sheaf = (joint: string, next: string, count: number, far: number, radius: number): Part =>
  shaped(
    'bone',
    joint,
    () =>
      joinShapes(
        ...several(count, (i) => {
          // The bones stand in a level ring about the joint. Both ends get the same offset, so
          // they run parallel: with four bones and far at 0.03, the second is moved by 0.03 along
          // z.
          const aside = [far * cos((2 * PI * i) / count), 0, far * sin((2 * PI * i) / count)];
          // longBone gives back a builder and not a shape, hence the second pair of brackets
          // before joining.
          return longBone(plus(place[joint], aside), plus(place[next], aside), radius, 5)();
        }),
      ),
    { pair: true },
  );
/**
 * The share counts from joint towards next. The radius has to clear the sheaf inside, which
 * reaches far plus radius: 0.049 in the forearm against a clasp of 0.052, and 0.061 in the shin
 * against 0.066.
 */
const clasp = (joint: string, next: string, share: number, radius: number) =>
  onBoth('iron', joint, band(between(place[joint], place[next], share), radius, 0.012, 0.007));

/** It straightens its back, and it has a lot of back: a vault that stands on two pillars. */
export function ribGolem(): Figure {
  // Maps 0 to 1 onto the curve of the back, from height 0.94 to 1.56. The sine bows it backwards,
  // from z -0.05 at either end to -0.14 halfway. Ribs, vertebrae and spines are all placed through
  // it, so a change here moves them together.
  const spineAt = (t: number): Vec => [0, 0.94 + 0.62 * t, -0.05 - 0.09 * sin(PI * t)];
  // Draws one side of the cage, starting just off the middle; the pair option where it is used
  // supplies the other side.
  const rib = (i: number) => {
    // Seven ribs use the shares 0.16 to 0.91, which leaves both ends of the spine bare.
    const [, y, z] = spineAt(0.16 + i * 0.125);
    // One width per rib, widest at the fourth and fifth. Raising the count of ribs needs more
    // entries here, or the width is undefined and the coordinates become NaN.
    const wide = [0.1, 0.13, 0.155, 0.17, 0.17, 0.15, 0.12][i];
    // The fourth number of a point is the thickness there. A rib leaves the spine, swings out to
    // its full width and comes forward and down to a thin end. That end stops at 0.42 of the
    // width, so the widest ribs leave a gap of about 0.14 in front, through which the lamp shows.
    return tube(
      [
        [0.01, y, z, 0.017],
        [wide * 0.7, y + 0.035, z + 0.005, 0.02],
        [wide, y + 0.005, z + 0.09, 0.021],
        [wide * 0.86, y - 0.05, z + 0.19, 0.017],
        [wide * 0.42, y - 0.085, z + 0.25, 0.006],
      ],
      5,
      8,
    );
  };
  // Eleven vertebrae sit at tenths of the spine and the ten spikes at the half steps between them,
  // so the two counts have to change together. The lamp's bead spans 1.2 to 1.3 in height, which
  // is where its two iron bands lie.
  return giant({
    colors: {
      bone: coat(0x8c7c60, 0xd8c8a4, 0xfcf4dc),
      stone: coat(0x54586c, 0x848aa0, 0xb8bccc),
      iron: 0x3c3c48,
      lamp: glow(0xffb438),
      hex: glow(0xffb438),
    },
    build: { trunk: 1.55, chest: 1.9 },
    parts: [
      [shaped('bone', ['hips', 'spine', 'chest'], () => joinShapes(...several(7, rib)), { pair: true })],
      on(
        'bone',
        ['hips', 'spine', 'chest'],
        ...several(11, (i) => bead(spineAt(i / 10), [0.036, 0.027, 0.038], 6)),
        ...several(10, (i) =>
          spike(plus(spineAt((i + 0.5) / 10), [0, 0, -0.02]), plus(spineAt((i + 0.5) / 10), [0, 0.03, -0.1]), 0.022),
        ),
      ),
      [sheaf('upperarm.l', 'forearm.l', 3, 0.022, 0.02), sheaf('forearm.l', 'hand.l', 4, 0.03, 0.019)],
      [sheaf('thigh.l', 'shin.l', 5, 0.036, 0.02), sheaf('shin.l', 'foot.l', 6, 0.042, 0.019)],
      clasp('forearm.l', 'hand.l', 0.3, 0.052),
      clasp('forearm.l', 'hand.l', 0.72, 0.052),
      clasp('thigh.l', 'shin.l', 0.5, 0.06),
      clasp('shin.l', 'foot.l', 0.55, 0.066),
      onBoth('bone', 'shin.l', bead([0.11, 0.49, 0.03], [0.046, 0.042, 0.046], 8)),
      onBoth('bone', 'forearm.l', bead([0.318, 1.146, 0], [0.036, 0.03, 0.036], 8)),
      onBoth(
        'stone',
        'foot.l',
        brick([0.115, 0.035, 0.03], [0.07, 0.036, 0.09]),
        brick([0.115, 0.085, 0.01], [0.052, 0.02, 0.06]),
      ),
      // Capitals, with the springers of an arch still on them.
      onBoth(
        'stone',
        'clavicle.l',
        brick([0.2, 1.42, 0], [0.055, 0.03, 0.06]),
        brick([0.2, 1.465, 0], [0.08, 0.02, 0.08]),
        placed(brick([0, 0, 0], [0.045, 0.04, 0.05]), [0.195, 1.525, 0], turn(0, 0, 14)),
        placed(brick([0, 0, 0], [0.04, 0.04, 0.045]), [0.165, 1.595, 0], turn(0, 0, 34)),
      ),
      onBoth(
        'bone',
        'hand.l',
        bead([0.43, 0.89, 0], [0.024, 0.03, 0.03], 7),
        ...several(4, (i) => {
          // Centres four fingers on the palm, at -0.036, -0.012, 0.012 and 0.036.
          const z = (i - 1.5) * 0.024;
          return claw(0.012, [0.435, 0.88, z], [0.47, 0.8, z * 1.5], [0.445, 0.7, z * 1.8]);
        }),
      ),
      on('bone', 'hips', prism([0, 0.88, -0.01], [0.05, 0], [0.12, 0.05], [0.1, 0.1], [0.04, 0.12])),
      skullAt('head', [0, 1.62, 0.06], 0.105),
      onBoth('hex', 'head', bead([0.044, 1.604, 0.163], [0.018, 0.014, 0.014], 6)),
      on('stone', 'head', brick([0, 1.722, 0.05], [0.14, 0.022, 0.12]), brick([0, 1.765, 0.04], [0.105, 0.026, 0.09])),
      // Somebody's lamp.
      on(
        'iron',
        'chest',
        cord(0.006, [0, 1.42, -0.1], [0, 1.36, -0.02], [0, 1.31, 0.01]),
        band([0, 1.3, 0.01], 0.034, 0.008),
        band([0, 1.2, 0.01], 0.034, 0.01),
      ),
      on('lamp', 'chest', bead([0, 1.25, 0.01], [0.032, 0.05, 0.032], 8)),
    ],
  });
}

/** Skulls for shoulders, for knees and for company, round a heart of molten light. */
export function belovedBones(): Figure {
  // Position and size of the skulls heaped before the heart. Both sides are written out, slightly
  // uneven, because nothing mirrors them.
  const heap: (readonly [Vec, number])[] = [
    [[0.1, 1.42, 0.1], 0.05],
    [[-0.09, 1.4, 0.11], 0.046],
    [[0.13, 1.28, 0.1], 0.044],
    [[-0.13, 1.27, 0.1], 0.05],
    [[0.05, 1.15, 0.115], 0.042],
    [[-0.06, 1.13, 0.11], 0.04],
  ];
  const arm = (i: number) => {
    // Six arms give -1, -0.6, -0.2, 0.2, 0.6 and 1, so none rises from the exact middle. The 2.5
    // is half of the last index and has to follow the count.
    const k = (i - 2.5) / 2.5;
    // The arm goes back from the shoulder and then forward again to the wrist. Outer arms hang
    // lower: at k = 1 the wrist is at 1.66, against about 1.83 at k = 0.2.
    const [root, elbow, wrist]: Vec[] = [
      [0.1 * k, 1.42, -0.11],
      [0.27 * k, 1.6 - 0.05 * k * k, -0.19],
      [0.31 * k + 0.03 * stray(i), 1.84 - 0.18 * k * k, -0.08],
    ];
    // The fingers share the wrist as their root and spread along the model's x axis, so they reach
    // up and forward whichever way the arm leans.
    const fingers = several(4, (j) =>
      tube(
        [
          [...wrist, 0.008],
          [...plus(wrist, [(j - 1.5) * 0.018, 0.05, 0.02]), 0.006],
          [...plus(wrist, [(j - 1.5) * 0.03, 0.1, 0.05]), 0.001],
        ],
        4,
        2,
      ),
    );
    return joinShapes(longBone(root, elbow, 0.012, 5)(), longBone(elbow, wrist, 0.01, 5)(), ...fingers);
  };
  // Seven points on a slant across the chest, from [0.15, 1.42] down to [-0.12, 1.138], close to
  // the line of the ribbon. The index also lengthens one lower corner of the paper, by 0.024 on
  // the last tag.
  const tags = several(7, (i): Vec => [0.15 - 0.045 * i, 1.42 - 0.047 * i, 0.155]);
  return giant({
    colors: {
      bone: coat(0x70503c, 0xcc9c6c, 0xf8e0b4),
      heart: glow(0xffa820),
      ribbon: dye(0xc42840),
      paper: dye(0xf8f0dc),
    },
    build: { arms: 1.5, chest: 2.1, trunk: 1.25 },
    parts: [
      [sheaf('upperarm.l', 'forearm.l', 4, 0.03, 0.024), sheaf('forearm.l', 'hand.l', 5, 0.036, 0.022)],
      [sheaf('thigh.l', 'shin.l', 4, 0.034, 0.026), sheaf('shin.l', 'foot.l', 4, 0.036, 0.025)],
      ...heap.map(([at, size]) => skullAt('chest', at, size)),
      on('bone', 'chest', ...several(6, arm)),
      on(
        'bone',
        ['hips', 'spine', 'chest'],
        ...several(9, (i) => {
          const y = 0.97 + i * 0.058;
          // The sine stops at 0.8 of a half turn, so the cage is 0.1 wide at the bottom, 0.16 at
          // the sixth rib and about 0.135 at the top.
          const wide = 0.1 + 0.06 * sin((i / 8) * PI * 0.8);
          const tilt = 0.035 * stray(i);
          // One open hoop from front to front round the back, so it covers both sides without a
          // pair. The tilt lowers one front end and raises the back and the other end, which sets
          // the ribs askew.
          return tube(
            [
              [wide * 0.4, y - tilt, 0.09, 0.014],
              [wide, y, 0, 0.019],
              [0, y + tilt, -0.12, 0.02],
              [-wide, y, 0, 0.019],
              [-wide * 0.4, y + tilt, 0.09, 0.014],
            ],
            5,
            8,
          );
        }),
      ),
      on('heart', 'chest', bead([0, 1.29, 0.03], [0.075, 0.1, 0.07], 9)),
      [...skullAt('clavicle.l', [0.2, 1.46, 0.02], 0.07), ...skullAt('clavicle.r', [-0.2, 1.46, 0.02], 0.07)],
      [...skullAt('shin.l', [0.11, 0.49, 0.035], 0.044), ...skullAt('shin.r', [-0.11, 0.49, 0.035], 0.044)],
      onBoth(
        'bone',
        'foot.l',
        around(6, claw(0.026, [0, 0.1, 0.01], [0, 0.045, 0.07], [0, -0.002, 0.14]), [0.115, 0, 0.02]),
      ),
      onBoth(
        'bone',
        'hand.l',
        bead([0.435, 0.885, 0], [0.032, 0.04, 0.04], 7),
        ...several(5, (i) => {
          // Five fingers here, so the middle one lies at 0 and the outer ones at 0.044 to either
          // side.
          const z = (i - 2) * 0.022;
          return claw(0.014, [0.435, 0.87, z], [0.48, 0.8, z * 1.6], [0.44, 0.71, z * 1.7]);
        }),
      ),
      skullAt('head', [0, 1.64, 0.07], 0.12),
      ...[1, -1].map((k) => skullAt('chest', [0.085 * k, 1.49, 0.07], 0.05)),
      onBoth('heart', 'head', bead([0.05, 1.622, 0.19], [0.02, 0.016, 0.014], 6)),
      on(
        'bone',
        'hips',
        ...several(3, (i) =>
          rod([-0.13, 0.9 + i * 0.035, 0.05 - i * 0.04], [0.13, 0.92 + i * 0.03, 0.04 - i * 0.04], 0.028),
        ),
      ),
      on(
        'ribbon',
        'chest',
        cord(0.008, [0.17, 1.46, 0.04], [0.06, 1.34, 0.15], [-0.1, 1.22, 0.145], [-0.15, 1.1, 0.04]),
      ),
      on(
        'paper',
        'chest',
        ...tags.map((at, i) => cutout(at, 0.003, [-0.014, 0], [0.014, 0], [0.014, -0.06], [-0.014, -0.06 - 0.004 * i])),
      ),
      on('ribbon', 'upperarm.l', band([0.26, 1.27, 0], 0.06, 0.014)),
      on(
        'ribbon',
        'forearm.r',
        band([-0.38, 1.02, 0], 0.066, 0.014),
        rod([-0.42, 1.02, 0.05], [-0.45, 0.9, 0.09], 0.012, 0.003),
      ),
    ],
  });
}
