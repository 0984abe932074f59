// A straw man on a post, with a painted target and a bucket for a helmet.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, sculpt, shaped, solid } from '../kit/body';
import { ball, limb, melt, mirrored } from '../kit/field';
import { brick, joinShapes, lathe, placed, type Shape } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { curve, plus, several, stray, times, turn, type Vec } from '../kit/maths';
import { dye } from '../kit/paint';
import { makeRig } from '../kit/rig';
import { band, cord, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { blade, strapRound } from './hide';
import { looseClips } from './looseClips';

const { PI, cos, sin } = Math;

/**
 * Joint places are heights above the ground at rest, not offsets from the parent. The wooden feet
 * hang on `root`, which no clip moves, so they stay put while the post tips about `base`.
 */
const rig = makeRig(
  { root: [null, [0, 0, 0]], base: ['root', [0, 0.12, 0]], mid: ['base', [0, 0.8, 0]], head: ['mid', [0, 1.4, 0]] },
  {},
);

/** Straw that bursts out at `at` along the axis `axis` (0 x, 1 y), `long` metres far. */
const wisp = (at: Vec, axis: number, long: number, wide: number) =>
  several(12, (i) => {
    // Twelve steps of 0.524 radians make one full circle. `out` has a zero on the chosen axis, so
    // the root ring lies square to the burst.
    const out = axis ? [sin(i * 0.524), 0, cos(i * 0.524)] : [0, sin(i * 0.524), cos(i * 0.524)];
    // The sign of `long` picks the direction along the axis: -0.26 hangs the skirt downward, 0.17
    // pushes the cuff straw out past the sleeve.
    const tip = plus(at, times(out, wide * (1.6 + 0.4 * stray(i))));
    return blade(
      plus(at, times(out, wide * 0.7)),
      tip.with(axis, tip[axis] + long * (1 + 0.3 * stray(i + 4))),
      wide * 0.36,
      out,
      0,
      2,
    );
  });

const disc = (radius: number, z: number, x = 0, y = 1.1): Shape =>
  placed(
    lathe(
      [
        [radius, -0.02],
        [radius, 0.012],
      ],
      14,
      { flat: true },
    ),
    [x, y, z],
    turn(90),
  );

export function trainingDummy(): Figure {
  // Kept as a field because it serves twice: it is meshed as the sack, and the waist rope is
  // wrapped round the same surface.
  const sack = mirrored(
    melt(
      0.08,
      ball([0, 1.12, 0], [0.26, 0.28, 0.19]),
      ball([0, 0.84, 0], [0.18, 0.14, 0.15]),
      limb([0.15, 1.27, 0], [0.5, 1.28, 0], 0.1, 0.07),
    ),
  );
  const straw = { tone: ({ along }: { along: number }) => along, shade: lockShade };
  const stitch = (x: number) =>
    [1, -1].map((k) => rod([x - 0.025, 1.57 - 0.025 * k, 0.14], [x + 0.025, 1.57 + 0.025 * k, 0.14], 0.008));
  // The joint named with each part decides what carries it. Target discs shrink as they move away
  // from the sack (0.185, 0.196, 0.205), so each smaller one stands proud of the last; the back
  // bullseye gets 0.004 more. The red spike lies on the line of the thin rod that sticks out in
  // front, so move the two together.
  const parts = [
    ...on('wood', 'root', brick([0, 0.05, 0], [0.42, 0.05, 0.07]), brick([0, 0.055, 0], [0.07, 0.055, 0.42])),
    ...on('wood', 'base', rod([0, 0.05, 0], [0, 0.85, 0], 0.065, 0.055, 7)),
    solid('sack', 'mid', 700, sack, { cell: 0.018 }),
    solid('sack', 'head', 260, ball([0, 1.54, 0], [0.15, 0.16, 0.15]), { cell: 0.015 }),
    ...on('wood', 'mid', rod([-0.76, 1.28, 0], [0.76, 1.28, 0], 0.03), rod([0.05, 1.16, 0.2], [0.16, 1.26, 0.6], 0.01)),
    shaped(
      'straw',
      'mid',
      () => strands([...wisp([0, 0.78, 0], 1, -0.26, 0.14), ...wisp([0, 1.4, 0], 1, -0.03, 0.11)], FUR),
      straw,
    ),
    shaped('straw', 'mid', () => strands(wisp([0.52, 1.28, 0], 0, 0.17, 0.06), FUR), { ...straw, pair: true }),
    ...on('rope', 'mid', strapRound(sack, [0, 0.86, 0], [0, 1, 0], 0.04), band([0, 1.41, 0], 0.09, 0.018)),
    ...onBoth('rope', 'mid', placed(band([0, 0, 0], 0.078, 0.016), [0.47, 1.28, 0], turn(0, 0, 90))),
    ...[1, -1].flatMap((k) => [
      ...on('red', 'mid', disc(0.19, 0.185 * k), disc(0.065, 0.205 * k + Math.min(0, k) * 0.004)),
      ...on('chalk', 'mid', disc(0.128, 0.196 * k)),
    ]),
    ...on('red', 'mid', spike([0.135, 1.237, 0.51], [0.165, 1.265, 0.62], 0.03)),
    ...on(
      'dark',
      'head',
      ...stitch(0.06),
      ...stitch(-0.06),
      cord(0.007, [-0.07, 1.49, 0.128], [0, 1.47, 0.138], [0.07, 1.5, 0.13]),
    ),
    ...on(
      'iron',
      'head',
      placed(
        joinShapes(vessel([0, 0, 0], [0.16, 0], [0.125, 0.16]), band([0, 0.01, 0], 0.16, 0.014)),
        [0.01, 1.62, -0.01],
        turn(-8, 0, -9),
      ),
    ),
  ];
  // The tilts add up along the chain: `back` 13 turns the base by 13 degrees and the middle by
  // 1.95 more. The head keeps its 5 degree tilt in every clip.
  const leaning = (back: number, twist = 0, nod = 0) => ({
    move: [0, 0, 0],
    turns: { base: turn(-back), mid: turn(-back * 0.15, twist), head: turn(nod, 0, 5) },
  });
  // It strikes at 80, bounces to 72 and settles at 79. With the share that `mid` adds, 79 becomes
  // about 91 degrees, flat on the ground.
  const fall = curve([0, 0], [0.2, 8], [0.6, 80], [0.75, 72], [1, 79]);
  // Three dying half swings, zero at both ends so that a hit starts and finishes at rest. The
  // power below 1 makes each swing longer than the one before. The head is fed `t * t` and so lags
  // behind the body.
  const ring = (t: number) => sin(3 * PI * t ** 0.8) * (1 - t);
  const clips = looseClips(rig, {
    Idle: [4, 8, (t) => leaning(0, 1.5 * sin(2 * PI * t))],
    Hit: [0.6, 18, (t) => leaning(13 * ring(t), 22 * ring(t), 20 * ring(t * t))],
    Death: [1, 20, (t) => leaning(fall(t), 0, -20 * smoothstep(0.5, 0.7, t))],
  });
  const colors = {
    wood: 0x8a6440,
    sack: 0xc8ac7c,
    straw: 0xe8c860,
    rope: 0x8c7448,
    red: 0xc03c34,
    chalk: 0xf4ecd8,
    dark: 0x3a3338,
    iron: 0x7c828c,
  };
  const palette = Object.fromEntries(Object.entries(colors).map(([name, color]) => [name, dye(color)]));
  return { pieces: sculpt(parts, rig), rig, clips, palette, stuff: 'canvas' };
}
