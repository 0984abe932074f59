// Small lights with a will: a heart, two wings or none, and something that turns round them.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { ringOf } from '../foes/trappings';
import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { bead, joinShapes } from '../kit/grids';
import { HAIR, type Lock, lock, strands } from '../kit/locks';
import { curve, eitherSide, plus, several, stray, times, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { type JointRow, makeRig, sides } from '../kit/rig';
import { horn, on, onBoth, spike } from '../kit/sketch';
import { coat } from './beastFigure';
import { blade, plumage } from './hide';
import { type Clips, type LooseMotion, looseClips } from './looseClips';
import { crystal } from './stones';
import { beastColors } from './wolf';

/**
 * Builds five hovering lights on one shared rig. Each maker describes its own petals, thorns or
 * crystals around HEART and hands them to wisp, which adds the glowing core and the eyes, sculpts
 * them and attaches clips and palette. The clips know nothing of the shapes: they turn and shift
 * joints by name, so a part moves according to the joint it is bound to. A joint without parts,
 * such as the wings of the ice wisp, simply turns unseen.
 */
const { PI, cos, sin } = Math;
const TURN = 2 * PI;
/** They are built where they hover, so that death can bring them to the ground. */
const HEART = [0, 1.1, 0];

/**
 * Most joints share one place, so they turn about the heart itself. The ring hangs from the hips
 * and not from the head, which keeps its circle level while the head leans. There are no bones:
 * parts name their joint outright.
 */
const rig = makeRig(
  {
    root: [null, [0, 0, 0]],
    hips: ['root', HEART],
    head: ['hips', HEART],
    light: ['head', HEART],
    ring: ['hips', HEART],
    tail: ['head', plus(HEART, [0, -0.1, 0])],
    ...sides<JointRow>((s) => ({ [`wing${s}`]: ['head', HEART] })),
  },
  {},
);

function wispClips(): Clips {
  // One pass of t from 0 to 1 is one bob and one full turn of the ring. Give beats as a whole
  // number, or the wings will jump where a loop closes. They swing between -12 and 40 degrees, and
  // the tail follows the bob one radian late. A positive lean tips forward, and ahead moves the
  // whole wisp.
  const flying = (t: number, beats: number, lean: number, ahead = 0) => {
    const a = TURN * t;
    const turns = {
      head: turn(lean, 0, 5 * sin(a)),
      ring: turn(0, 360 * t),
      tail: turn(lean * 0.8 + 8 * sin(a - 1), 0, 10 * cos(a)),
      ...sides((s, k) => ({ [`wing${s}`]: turn(0, k * (14 + 26 * sin(a * beats))) })),
    };
    return { move: [0, 0.05 * sin(a), ahead], turns, shifts: { light: [0, 0, 0] } };
  };
  // Draws back before it strikes: with the 0.55 of Attack that is 0.22 backward, then 0.55
  // forward. It starts and ends at 0, so the wisp returns to its place.
  const dart = curve([0, 0], [0.3, -0.4], [0.45, 1], [0.6, 0.7], [1, 0]);
  const height = curve([0, 0], [0.32, 0.46], [0.45, -0.12], [0.58, -0.2], [1, 0]);
  /** Up over its foe, and down on him. */
  const diving: LooseMotion = (t) => {
    // The lean follows the height: at the top, 0.46, it is about -24 degrees, tipped back, and at
    // the low point, -0.2, it is 22, head first.
    const pose = flying(t, 3, 8 - 70 * height(t), 0.5 * dart(t));
    return { ...pose, move: plus(pose.move, [0, height(t), 0]) };
  };
  const pain = curve([0, 0], [0.2, 1], [1, 0]);
  // A small hop up, the fall, and one bounce at 0.8. As a share of the way down, 1 leaves the
  // heart 0.1 above the ground.
  const drop = curve([0, 0], [0.2, -0.1], [0.7, 1], [0.8, 0.92], [0.9, 1], [1, 1]);
  // Does not go through flying, so the wings and the ring stop. The hips carry the rest, so a
  // single turn lays the whole wisp on its back, and the pose at t = 1 does not lead back to the
  // start.
  const sinking: LooseMotion = (t) => ({
    move: [0, (0.1 - HEART[1]) * drop(t), 0],
    turns: { hips: turn(-80 * drop(t)) },
    // On its back, this is straight down: the light goes out in the ground.
    shifts: { light: [0, 0, -0.5 * smoothstep(0.7, 1, t)] },
  });
  return looseClips(rig, {
    Idle: [2.4, 48, (t) => flying(t, 5, 0)],
    Ready: [1.4, 32, (t) => flying(t, 4, 8)],
    Turn: [1.4, 32, (t) => flying(t, 4, 4)],
    Walk: [1.2, 32, (t) => flying(t, 4, 14)],
    Run: [0.8, 24, (t) => flying(t, 3, 30)],
    Attack: [0.8, 24, (t) => flying(t, 3, 8 + 30 * dart(t), 0.55 * dart(t))],
    Attack_2: [0.8, 24, diving],
    Hit: [0.4, 12, (t) => flying(t, 1, 8 - 40 * pain(t), -0.2 * pain(t))],
    Cast: [1, 32, (t) => flying(t, 4, -16)],
    Death: [1.2, 24, sinking],
  });
}

const near = (...offset: number[]) => plus(HEART, offset);
/** In the upright plane, `angle` from the top toward the left. */
const spoke = (angle: number, far: number, z = 0) => near(far * sin(angle), far * cos(angle), z);
/**
 * The ring is laid out around the origin, so HEART is added last; before that, each height is
 * replaced by a small stray one.
 */
const motes = (count: number, radius: number) =>
  on(
    'light',
    'ring',
    ...ringOf(count, [radius, 0, radius]).map((at, i) => bead(plus(HEART, at.with(1, 0.12 * stray(i))), 0.018, 4)),
  );
/**
 * Describe the left wing only; pair supplies the right.
 */
const wings = (locks: Lock[]) =>
  shaped('petal', 'wing.l', () => strands(locks, HAIR), { pair: true, tone: ({ along }) => along, shade: () => 0.8 });

/**
 * The core and the eyes hang on the joint light, so in death the face sinks with the glow. The
 * eyes are placed and sized as shares of size, and so stay on the surface of a larger or smaller
 * core.
 */
function wisp(size: number, light: number, petal: number[], more: Part[]): Figure {
  const parts = [
    ...on('light', 'light', bead(HEART, [size, size * 1.1, size], 14)),
    ...onBoth('dark', 'light', bead(near(size * 0.36, size * 0.1, size * 0.88), times([0.15, 0.26, 0.1], size), 10)),
    ...more,
  ];
  return {
    pieces: sculpt(parts, rig),
    rig,
    clips: wispClips(),
    palette: { ...beastColors, light: glow(light), petal: coat(...petal) },
  };
}

/** A seed on round petals. */
export const glimmerwisp = () =>
  wisp(
    0.13,
    0xffd868,
    [0xffe8a0, 0xffc4ec, 0xfff4fc],
    [
      wings(
        several(3, (i) =>
          blade(
            near(0.06, 0, -0.05),
            spoke(0.8 + i * 0.6, 0.52 - i * 0.08, -0.08),
            0.11 - i * 0.015,
            [0, 0, 1],
            0.02,
            5,
          ),
        ),
      ),
      ...on('petal', 'head', horn(0.02, near(0, 0.12, 0), near(0, 0.26, -0.02), near(0, 0.3, 0.08))),
      ...on('light', 'tail', horn(0.07, near(0, -0.08, 0), near(0, -0.22, -0.03), near(0, -0.32, -0.12))),
      ...motes(4, 0.3),
    ],
  );

/** The same seed gone to thorn, on the tailed wings of a moth. */
export const duskwisp = () =>
  wisp(
    0.12,
    0xb070ff,
    [0x382858, 0x7a5f9e, 0xe0a8ff],
    [
      wings([
        blade(near(0.05, 0, -0.05), spoke(0.75, 0.6, -0.06), 0.06, [0, 0, 1], 0.03, 5),
        blade(near(0.05, 0, -0.05), spoke(1.25, 0.46, -0.06), 0.05, [0, 0, 1], 0.03, 5),
        blade(near(0.05, 0, -0.05), spoke(2.6, 0.52, -0.1), 0.045, [0, 0, 1], -0.04, 5),
      ]),
      ...onBoth(
        'petal',
        'head',
        horn(0.03, spoke(0.5, 0.1), spoke(0.45, 0.24), spoke(0.15, 0.36)),
        spike(spoke(1.9, 0.1), spoke(1.9, 0.26), 0.03),
      ),
      ...motes(3, 0.28),
    ],
  );

export function iceWisp(): Figure {
  const arms = several(6, (i) => {
    const angle = (i * TURN) / 6;
    // Dividing by far turns a sideways distance into an angle, 0.375 radians at 0.24 and 0.257 at
    // 0.35, so both pairs of barbs spread about equally wide.
    const barbs = [0.24, 0.35].flatMap((far) =>
      eitherSide((k) => crystal(spoke(angle, far), spoke(angle + (k * 0.09) / far, far + 0.1), 0.022)),
    );
    // The arm starts at 0.08, inside the core of 0.12, so its root is hidden.
    return [crystal(spoke(angle, 0.08), spoke(angle, 0.54), 0.036), ...barbs];
  });
  // A deep blue, to be seen against snow.
  return wisp(
    0.12,
    0x90e8ff,
    [0x1848a8, 0x2878d8, 0x60b8f8],
    [...on('petal', 'head', ...arms.flat()), ...motes(5, 0.32)],
  );
}

/** A bud, just opening, that trails its roots. */
export function lilyWisp(): Figure {
  const petal = (angle: number, wide: number, tall: number) => {
    const out = [sin(angle), 0, cos(angle)];
    return blade(near(0, -0.16, 0), plus(near(0, tall, 0), times(out, wide)), 0.085, out.with(1, -wide * 2), 0.12, 5);
  };
  // Three steep petals that stay nearly closed, then four that lie open. The foremost open one
  // ends at -0.06 instead of 0.06, below the eyes.
  const petals = [
    ...several(3, (i) => petal(1.3 + i * 0.75, 0.07, 0.38)),
    ...several(4, (i) => petal(0.4 + i * 0.78, 0.32, i ? 0.06 : -0.06)),
  ];
  // Roots start where the petals do, but hang on the tail, so they lag behind when the bud sways.
  const roots = several(4, (i) =>
    horn(
      0.018,
      near(0, -0.16, 0),
      near(0.07 * stray(i), -0.34, 0.07 * stray(i + 4)),
      near(0.1 * stray(i + 1), -0.56, -0.05),
    ),
  );
  return wisp(
    0.125,
    0xe8ffa0,
    [0x78c060, 0xfff4f4, 0xf880b0],
    [
      plumage('petal', 'head', petals),
      shaped('petal', 'tail', () => joinShapes(...roots), { tone: () => 0 }),
      ...motes(3, 0.36),
    ],
  );
}

export function galeWisp(): Figure {
  // A strip that climbs from 0.6 below the heart to about 0.34 above it, widening from 0.03 to
  // 0.39 over nearly one and a half turns. It faces outward from the upright axis.
  const gust = (start: number) => {
    const path = several(13, (i) =>
      near((0.03 + i * 0.03) * sin(start + i * 0.75), -0.6 + i * 0.078, (0.03 + i * 0.03) * cos(start + i * 0.75)),
    );
    return lock(path, [0.01, 0.04, 0.055, 0.05, 0.004], ([x, , z]) => [x, -0.05, z], 0.25, 30);
  };
  // Bound to the ring, so the funnel spins once in each flying clip. The three gusts start a third
  // of a turn apart.
  const funnel = shaped(
    'petal',
    'ring',
    () =>
      strands(
        several(3, (i) => gust((i * TURN) / 3)),
        HAIR,
      ),
    { tone: ({ along }) => along, shade: () => 0.82 },
  );
  return wisp(0.12, 0xa0f0ff, [0x6898c0, 0xc8e4f0, 0xffffff], [funnel, ...motes(5, 0.46)]);
}
