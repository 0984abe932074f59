// The Gravewing: a hawk-headed drake some time dead, ribs out, kept aloft by what is left of its feathers.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, sculpt, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { curve, plus, several, turn } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { both, layDown, type Motion, type Pose, sides } from '../kit/rig';
import { cord, on, onBoth, spike } from '../kit/sketch';
import { coat } from './beastFigure';
import { hawkHead } from './hawk';
import { blade } from './hide';
import { looseClips } from './looseClips';
import { type FurRow, furRows, onSkin } from './quadruped';
import { drumstick, type RunnerFrame, runnerRig, swishing, talons } from './runner';
import { featherWing, type Wing, winged, wingTurns } from './wings';
import { beastColors } from './wolf';

/**
 * Builds the creature from one frame of joints and one wing outline: the rig is made from them as
 * the module loads, and the flesh, talons and wings are later shaped on the same points, so moving
 * a joint moves skin and bone together. The pose functions at the top take a time t from 0 to 1
 * and return turns and a shift for that rig. Most clips are aloft with other arguments, while the
 * pounce adds height to it and the fall works without it. gravewing then melts the flesh, seats
 * ribs and ruff on the bare trunk, and hands parts, rig, clips and palette on.
 */
const { PI, cos, sin } = Math;

// It is built in the air: the ground of its file is the ground that it falls to.
const frame: RunnerFrame = {
  hips: [0, 1.02, -0.16],
  chest: [0, 1.16, 0.1],
  neck: [0, 1.28, 0.24],
  head: [0, 1.5, 0.42],
  jaw: [0, 1.47, 0.52],
  tail: [
    [0, 0.98, -0.3],
    [0, 0.84, -0.6],
    [0, 0.78, -0.92],
    [0, 0.86, -1.2],
  ],
  leg: [
    [0.11, 0.98, -0.14],
    [0.15, 0.8, 0.04],
    [0.15, 0.64, -0.1],
    [0.15, 0.5, 0.02],
  ],
  girth: 0.17,
};
const wing: Wing = {
  shoulder: [0.12, 1.28, 0.12],
  wrist: [0.6, 1.52, 0.2],
  edge: [
    [1.4, 1.62, 0.1],
    [1.2, 1.34, -0.3],
    [0.72, 1.14, -0.42],
    [0.2, 1.08, -0.3],
  ],
};
const rig = winged(runnerRig(frame), wing);

/** Down in two fifths of the beat. */
const stroke = curve([0, 1], [0.4, -1], [1, 1]);

/**
 * Gives the beating pose that the living clips share. Neck and head turn back most of the pitch:
 * of 28 at the hips the neck returns 8.4 and the head 16.8. A reach above zero throws the feet
 * forward and below zero draws them back, and Math.abs opens the beak either way. The second wing
 * turn reads the stroke 0.15 of a beat late, so the tips trail, and the % 1 keeps that lookup
 * inside the beat.
 */
function aloft(t: number, pitch: number, reach = 0, ahead = 0): Pose {
  const turns = {
    hips: turn(pitch),
    neck: turn(-pitch * 0.3 + 22 * reach),
    head: turn(-pitch * 0.6 - 14 * reach),
    jaw: turn(6 + 26 * Math.abs(reach)),
    ...swishing(5 * stroke(t), 5, 2 * PI * t),
    ...wingTurns(30 * stroke(t) - 6, 0, 22 * stroke((t + 0.85) % 1) - 8),
    ...sides((s) => ({ [`thigh${s}`]: turn(pitch * 0.8 - 55 * reach), [`toes${s}`]: turn(30 - 50 * reach) })),
  };
  // The body moves against the wings: at t 0 they are up and it hangs 0.05 low, at 0.4 they are
  // down and it is 0.05 high.
  return { move: [0, -0.05 * stroke(t), ahead], turns };
}

/**
 * One curve drives pitch, reach and the way ahead, so they cannot drift apart. It draws back to
 * -0.5 at t 0.3, which is 0.2 behind its place, strikes 0.4 ahead at 0.45, and ends on 0 to rejoin
 * the hover.
 */
const stooping: Motion = (t) => {
  const lunge = curve([0, 0], [0.3, -0.5], [0.45, 1], [0.58, 1.05], [1, 0])(t);
  return aloft(t, 4 * lunge, lunge, 0.4 * lunge);
};

/** It rises over its foe and falls on him with both feet. */
const pouncing: Motion = (t) => {
  const height = curve([0, 0], [0.32, 0.5], [0.45, -0.04], [0.56, -0.14], [1, 0])(t);
  const claws = curve([0, 0], [0.3, 0.4], [0.45, 0.95], [0.58, 0.85], [1, 0])(t);
  // The first 0.3 of the claws' reach tilts nothing. At t 0.3, with claws at 0.4, the body rears
  // by 3.6; at 0.45, with 0.95, by 23.4, and it is then about 0.36 ahead.
  const pose = aloft(t, -36 * Math.max(0, claws - 0.3), claws, 0.55 * Math.max(0, claws - 0.3));
  // The leap is added to the bob that aloft has already put in move; setting it outright would
  // lose both the bob and the way ahead.
  return { ...pose, move: plus(pose.move, [0, height, 0]) };
};

const falling: Motion = (t) => {
  // The square makes the fall gather speed: a quarter done at t 0.35, whole at 0.7, and held there
  // by the min.
  const down = Math.min(1, (t / 0.7) ** 2);
  const turns = {
    hips: turn(24 * down, 0, 14 * down),
    neck: turn(52 * down),
    head: turn(-60 * down, 0, 50 * down),
    jaw: turn(24),
    tail_1: turn(-6 * down),
    ...wingTurns(40 - 80 * smoothstep(0.55, 0.9, t), 8),
    ...sides((s) => ({ [`thigh${s}`]: turn(62 * down) })),
  };
  const { move } = layDown(rig, { move: [0, 0, 0], turns }, /tail|thigh|shin|foot/);
  // Of the resting place just the height is kept, scaled by down, so the body leaves the air
  // smoothly and lies at its full depth from t 0.7 on.
  return { move: [0, move[1] * down, 0], turns };
};

export function gravewing(): Figure {
  const head = hawkHead([0, 1.53, 0.47], 0.115);
  // Kept apart from the body because ruff and ribs are seated on it; on the whole body they could
  // land on a wing-side thigh or the skull instead.
  const trunk = melt(
    0.08,
    ball([0, 1.14, 0.08], [0.18, 0.21, 0.22]),
    ball([0, 1.02, -0.16], [0.13, 0.13, 0.2]),
    limb(frame.neck, frame.head, 0.11, 0.08),
  );
  // The radii run 0.075, 0.057, 0.039, 0.021. A sixth point in the frame's tail would get a
  // negative one.
  const tail = chain(...frame.tail.map((point, i) => [...point, 0.075 - i * 0.018]));
  const body = mirrored(
    form(trunk, grow(0.03, head.skull), grow(0.05, tail), grow(0.03, drumstick(frame, [0.085, 0.06, 0.03]))),
  );
  const ruff: FurRow[] = [
    [0.34, 1.4, [0, 0.7, 1.4, 2.1], 0.2, 0.045, 0.08],
    [0.22, 1.26, [0.3, 0.9, 1.5], 0.22, 0.05, 0.07],
    [0.04, 1.14, [0, 0.6], 0.22, 0.05, 0.05],
    [-0.12, 1.04, [0.3, 1, 1.6], 0.22, 0.05, 0.05],
  ];
  // Each rib is four points found on the skin, from straight out sideways round to nearly straight
  // down and forward. The angle stops at 1.44, short of a quarter turn, so the mirrored ribs do
  // not meet.
  const rib = (i: number) =>
    cord(
      0.014,
      ...several(
        4,
        (j) =>
          onSkin(
            trunk,
            [0, 1.2 - i * 0.05, 0.14 - i * 0.05],
            [cos(j * 0.48), -0.7 * sin(j * 0.48), 0.7 * sin(j * 0.48)],
          ).at,
      ),
    );
  const fan = several(3, (i) =>
    blade(frame.tail[3], plus(frame.tail[3], [0.013 + i * 0.13, 0.08, -0.4 + i * 0.09]), 0.05, [0, 1, 0]),
  );
  const flesh = Object.keys(rig.bones).filter((name) => !both('foot').includes(name));
  const parts = [
    solid('plume', flesh, 1500, body, {
      cell: 0.013,
      tone: ({ y }) => 0.2 + 0.8 * smoothstep(1.38, 1.5, y),
      importance: (_x, y) => (y > 1.42 ? 3 : 1),
    }),
    shaped('plume', ['hips', 'chest', 'neck'], () => strands(furRows(trunk, ruff), FUR, { mirror: true }), {
      tone: ({ along }) => 0.2 + 0.45 * along,
      shade: lockShade,
    }),
    shaped(
      'plume',
      'tail_3',
      () => strands([...fan, ...fan.map((lock) => ({ ...lock, path: lock.path.map(([x, y, z]) => [-x, y, z]) }))], FUR),
      { shade: lockShade },
    ),
    ...onBoth('bone', 'chest', ...several(4, rib)),
    ...on('eye', 'chest', bead([0, 1.08, 0.2], [0.07, 0.09, 0.075])),
    ...on('bone', flesh, ...frame.tail.map((at, i) => spike(at, plus(at, [0, 0.17 - i * 0.02, -0.08]), 0.035))),
    ...head.face(body, 'plume'),
    ...talons(frame, 'beak', 0.028),
    ...featherWing(wing, 'plume', 0.05, 0.2),
  ];
  // Walk and Run differ from Idle in pitch and pace alone. The power in Hit makes the blow sharp:
  // its sine peaks at about t 0.21 and takes the rest of the clip to die away.
  const clips = looseClips(rig, {
    Idle: [0.9, 18, (t) => aloft(t, 0)],
    Ready: [0.7, 18, (t) => aloft(t, -6, 0.15)],
    Walk: [0.8, 18, (t) => aloft(t, 14)],
    Run: [0.6, 18, (t) => aloft(t, 28)],
    Turn: [0.8, 18, (t) => aloft(t, 0)],
    Attack: [0.75, 20, stooping],
    Attack_2: [0.85, 24, pouncing],
    Hit: [0.4, 12, (t) => aloft(t, -22 * sin(PI * t ** 0.45), 0.15, -0.12 * sin(PI * t ** 0.45))],
    Cast: [0.6, 18, (t) => aloft(t, -14, -0.7)],
    Death: [1, 24, falling],
  });
  // The spread comes first, so the three colours named here win over any of the same name in
  // beastColors.
  const palette = {
    ...beastColors,
    plume: coat(0x2c2638, 0x54486a, 0x8a84a0, 0xc8c8c4),
    beak: dye(0xc8bc98),
    eye: glow(0x8ef0a0),
  };
  return { pieces: sculpt(parts, rig), rig, clips, palette };
}
