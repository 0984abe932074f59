// The bog bloat: a sack on stumps, which swells when it dies until it bursts.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, sculpt, shaped, solid } from '../kit/body';
import { ball, carve, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { pawPath } from '../kit/gait';
import { bead, joinShapes } from '../kit/grids';
import { curve, minus, plus, several, stray, times, turn, unit, type Vec } from '../kit/maths';
import { glow } from '../kit/paint';
import { makeRig, type WeightRule } from '../kit/rig';
import { cord, on, onBoth, spike, vessel } from '../kit/sketch';
import { coat } from './beastFigure';
import { type LooseMotion, looseClips } from './looseClips';
import { beastEyes, onSkin } from './quadruped';
import { beastColors } from './wolf';

const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;

/**
 * The middle of the sack. Joints, weights and the search for points on the skin all measure from
 * here, so they must share it.
 */
const BELLY = [0, 0.74, 0];
/** The hide hangs on six joints, one each way: moved apart, they blow it up. */
const HIDE: Record<string, Vec> = {
  left: [1, 0, 0],
  right: [-1, 0, 0],
  top: [0, 1, 0],
  under: [0, -1, 0],
  front: [0, 0, 1],
  rear: [0, 0, -1],
};
/**
 * The order matters. Places 0 and 2 are one diagonal pair, 1 and 3 the other, which `waddling`
 * tells apart by `i % 2`; `bumping` takes the first two as the fore pair, and `bursting` looks
 * places up by index.
 */
const STUMPS: Record<string, Vec> = {
  'fore.l': [0.33, 0, 0.28],
  'fore.r': [-0.33, 0, 0.28],
  'hind.r': [-0.33, 0, -0.28],
  'hind.l': [0.33, 0, -0.28],
};
/** Seconds from its death to the burst of its spores. */
const FUSE = 1.5;
/**
 * Must outlast `FUSE` by more than 0.14, or the collapse is cut short. With 2 seconds the fuse
 * ends at three quarters of the clip.
 */
const DEATH_SECONDS = 2;

/**
 * The hide's joints hang on `body` and lean with it; the stumps hang on `root`, so a leaning belly
 * doesn't tilt the feet.
 */
const bloatRig = makeRig(
  {
    root: [null, [0, 0, 0]],
    body: ['root', BELLY],
    ...Object.fromEntries(Object.entries(HIDE).map(([name, way]) => [name, ['body', plus(BELLY, times(way, 0.5))]])),
    ...Object.fromEntries(Object.entries(STUMPS).map(([name, at]) => [name, ['root', at]])),
  },
  {},
);
/**
 * Weighs a point by how far its direction from the middle agrees with each joint's; opposite ways
 * clamp to zero, so at most three joints pull. Straight up gives `top` 1 and the rest 0; halfway
 * between up and left gives both about 0.59, so the weights needn't sum to one here.
 */
const onHide: WeightRule = (x, y, z) => {
  const out = unit(minus([x, y, z], BELLY));
  return Object.fromEntries(
    Object.entries(HIDE).map(([name, way]) => [
      name,
      max(0, out[0] * way[0] + out[1] * way[1] + out[2] * way[2]) ** 1.5,
    ]),
  );
};

/** `wide` and `tall` are the metres by which it has grown each way. */
function bloated(move: Vec, lean: Vec, wide: number, tall: number, step: (i: number) => Vec = () => [0, 0, 0]) {
  // Only `top` and `under` have a height in their way, so they take `tall` and the four others
  // `wide`. Negative values draw the hide in. As `under` goes down by `tall` while the move lifts
  // by 0.8 of it, the underside sinks by just a fifth.
  const hide = Object.entries(HIDE).map(([name, way]) => [name, times(way, way[1] ? tall : wide)]);
  const stumps = Object.keys(STUMPS).map((name, i) => [name, step(i)]);
  return {
    move: plus(move, [0, tall * 0.8, 0]),
    turns: { body: turn(...lean) },
    shifts: Object.fromEntries([...hide, ...stumps]),
  };
}

/**
 * Width and height run a quarter of a cycle apart, so the sack rolls rather than pumps. At `t` 0
 * both equal `deep`: with 0.04 that is the very shape in which both attacks and the hit begin and
 * end, so they join `Ready` without a jump.
 */
const breathing =
  (deep: number): LooseMotion =>
  (t) =>
    bloated([0, 0, 0], [0, 0, 2 * sin(TURN * t)], deep * (1 + sin(TURN * t)), deep * cos(TURN * t));
const waddling =
  (speed: number, seconds: number, stance: number): LooseMotion =>
  (t) => {
    // Two bounces to a cycle, one for each diagonal pair of stumps. The sack gets narrower as it
    // gets taller, and the other way round.
    const bounce = sin(2 * TURN * t);
    return bloated([0, 0.03 * bounce, 0], [speed, 0, 7 * sin(TURN * t)], -0.03 * bounce, 0.04 * bounce, (i) => {
      const { y, z } = pawPath(
        t + (i % 2) / 2,
        { speed, seconds, stance },
        { ahead: 0, lift: 0.1, land: 0, leave: 0, fold: 0 },
      );
      return [0, y, z];
    });
  };
const bumping: LooseMotion = (t) => {
  // Draws back to -0.5, then rams past 1. The body goes 0.17 back and up to about 0.36 ahead,
  // while the fore stumps reach further than the hind ones.
  const ahead = curve([0, 0], [0.3, -0.5], [0.45, 1], [0.58, 1.05], [1, 0])(t);
  return bloated([0, 0, 0.34 * ahead], [20 * ahead, 0, 0], 0.04 + 0.05 * ahead, 0.04 - 0.1 * ahead, (i) => [
    0,
    0,
    (i < 2 ? 0.26 : 0.14) * ahead,
  ]);
};
/** A hop, and all of its belly comes down ahead. */
const flopping: LooseMotion = (t) => {
  const high = curve([0, 0], [0.2, -0.12], [0.35, 0.5], [0.45, 0.06], [0.52, -0.14], [0.66, 0.04], [1, 0])(t);
  const ahead = curve([0, 0], [0.2, -0.08], [0.45, 0.36], [0.7, 0.34], [1, 0])(t);
  // Above zero squashes, below zero stretches. On landing, 1.4 makes the sack 0.15 wider and 0.13
  // lower; in the air, -0.7 makes it 0.12 taller.
  const flat = curve([0, 0], [0.2, 1], [0.35, -0.7], [0.45, 0.4], [0.52, 1.4], [0.66, -0.4], [1, 0])(t);
  // The stumps follow the hop but stop at zero, since `high` also dips to -0.14 when the belly
  // squashes, and they would go through the ground.
  return bloated([0, high, ahead], [14 * Math.max(0, flat), 0, 0], 0.04 + 0.08 * flat, 0.04 - 0.12 * flat, () => [
    0,
    Math.max(0, high),
    ahead,
  ]);
};
const bursting: LooseMotion = (t) => {
  const seconds = t * DEATH_SECONDS;
  // Growth speeds up towards 0.5 at the fuse, with a tremble that widens as time passes, to 0.045
  // either way by then.
  const swollen = 0.5 * (seconds / FUSE) ** 1.4 + 0.03 * seconds * sin(seconds * 24);
  // 0 until 1.46 seconds, 1 from 1.64 on: the burst takes less than a fifth of a second, centred
  // just after the fuse.
  const spent = smoothstep(FUSE - 0.04, FUSE + 0.14, seconds);
  // Blends from the swollen shape to an empty one, 0.12 wider and 0.46 lower, so nothing jumps
  // however the tremble stands at that moment.
  const [wide, tall] = [swollen + (0.12 - swollen) * spent, swollen + (-0.46 - swollen) * spent];
  return bloated([0, -0.26 * spent, 0], [0, 0, 4 * sin(seconds * 17) * (1 - spent)], wide, tall, (i) =>
    times(Object.values(STUMPS)[i], 0.9 * spent).with(1, -0.26 * spent),
  );
};

/**
 * All that sits on the sack is bound by the same `onHide` as the sack itself, eyes included, whose
 * own binding is replaced. Bound to a single joint, boils or teeth would sink into the hide or
 * float off it as it swells.
 */
export function bogBloat(): Figure {
  const sack = mirrored(
    form(
      melt(
        0.14,
        ball(BELLY, [0.56, 0.5, 0.56]),
        ball([0, 0.54, 0.22], [0.44, 0.28, 0.38]),
        ball([0, 1.06, -0.14], 0.26),
      ),
      grow(0.04, ball([0.2, 0.98, 0.41], 0.1)), // the bulge of an eye
      grow(0.03, limb([0, 0.72, 0.57], [0.3, 0.64, 0.48], 0.045, 0.035)), // lip
      carve(0.015, limb([0, 0.77, 0.58], [0.3, 0.685, 0.5], 0.03, 0.02)),
    ),
  );
  const onSack = (way: Vec) => onSkin(sack, BELLY, way);
  // Steps of 2.4 radians, close to the golden angle, scatter the boils without rows. The -0.65
  // keeps every direction pointing backwards, so none lands on the face.
  const boils = several(17, (i) =>
    bead(onSack([sin(i * 2.4), 0.1 + (i % 5) * 0.28, cos(i * 2.4) * 0.6 - 0.65]).at, 0.06 + 0.03 * stray(i), 7),
  );
  // Each vent is 0.18 smaller than the one before: 1, 0.82, 0.64. Its foot starts 0.05 below the
  // skin, which hides the seam.
  const vents = [
    [0, 1, -0.25],
    [0.45, 1, -0.5],
    [-0.4, 1, -0.1],
  ].map((way, i) =>
    vessel(
      plus(onSack(way).at, [0, -0.05, 0]),
      ...[
        [0.11, 0],
        [0.065, 0.12],
        [0.085, 0.22],
        [0.05, 0.23],
        [0.04, 0.14],
      ].map((p) => times(p, 1 - i * 0.18)),
    ),
  );
  // The upper end lies inside the sack, at a height of 0.42 and drawn in to 0.8 of the way out, so
  // no gap shows at the join.
  const stump = (at: Vec) =>
    form(
      limb(plus(times(at, 0.8), [0, 0.42, 0]), plus(at, [0, 0.06, 0]), 0.14, 0.11),
      ...[-1, 0, 1].map((u) => grow(0.02, ball(plus(at, [u * 0.075, 0.035, 0.1]), 0.05))),
      keepHeights(0, 1),
    );
  // Stump weights pass from the stump's own joint at a height of 0.1 to `under` at 0.5, half each
  // at 0.3. So the foot stays planted while the top goes along with the belly.
  const parts = [
    solid('hide', onHide, 1900, sack, {
      cell: 0.02,
      loose: true,
      // Low tones are dark. A back facing up gets 0.1 and an underside 0.8 before the front's
      // lighter patch and the mottling of 0.12 either way.
      tone: ({ x, y, z, normal }) =>
        0.45 -
        0.35 * normal[1] +
        0.3 * smoothstep(0.3, 0.55, z) * smoothstep(0.75, 0.65, y) +
        0.12 * sin(x * 14) * sin(z * 13 + y * 9),
      // Favours the face, where lip and eye bulges need finer triangles than the plain back.
      importance: (_x, _y, z) => (z > 0.4 ? 3 : 1),
    }),
    ...Object.entries(STUMPS).map(([name, at]) =>
      solid('hide', (_x, y) => ({ [name]: smoothstep(0.5, 0.1, y), under: smoothstep(0.1, 0.5, y) }), 170, stump(at), {
        cell: 0.018,
        loose: true,
        tone: () => 0.15,
      }),
    ),
    ...on('spore', onHide, ...boils),
    shaped('hide', onHide, () => joinShapes(...vents), { tone: ({ along }) => along }),
    ...on(
      'dark',
      onHide,
      cord(0.022, [-0.29, 0.69, 0.475], [-0.16, 0.74, 0.53], [0, 0.77, 0.555], [0.16, 0.74, 0.53], [0.29, 0.69, 0.475]),
    ),
    ...onBoth('bone', onHide, spike([0.17, 0.7, 0.56], [0.19, 0.83, 0.57], 0.026)),
    ...beastEyes(sack, { at: [0.21, 0.99, 0.49], yaw: 18, size: 0.06, round: 0.7, pupil: [0.45, 0.18] }).map(
      (part) => ({ ...part, bind: onHide }),
    ),
  ];
  // `Walk`, `Run` and `Turn` state their seconds twice, for the clip and for the stride; change
  // both together, or the feet slide. `Death` likewise shares `DEATH_SECONDS` with `bursting`,
  // which turns the share of the clip back into seconds.
  const clips = looseClips(bloatRig, {
    Idle: [2.4, 16, breathing(0.02)],
    Ready: [1, 12, breathing(0.04)],
    Walk: [0.44, 24, waddling(2.5, 0.44, 10 / 24)],
    Run: [0.32, 24, waddling(7, 0.32, 6 / 24)],
    Turn: [0.5, 12, waddling(0, 0.5, 0.5)],
    Attack: [0.8, 20, bumping],
    Attack_2: [0.9, 24, flopping],
    Hit: [
      0.4,
      12,
      (t) =>
        bloated(
          [0, 0, -0.1 * sin(PI * t ** 0.5)],
          [-8 * sin(PI * t ** 0.5), 0, 0],
          0.04 + 0.09 * sin(3 * PI * t) * (1 - t),
          0.04 - 0.1 * sin(3 * PI * t) * (1 - t),
        ),
    ],
    Cast: [0.6, 12, breathing(0.07)],
    Death: [DEATH_SECONDS, 48, bursting],
  });
  // `hide` must follow the spread to replace any colour of that name among the common beast
  // colours.
  const palette = { ...beastColors, hide: coat(0x44562e, 0x748c3c, 0xb0b860, 0xe8dca0), spore: glow(0xc4e04a) };
  return { pieces: sculpt(parts, bloatRig), rig: bloatRig, clips, palette };
}
