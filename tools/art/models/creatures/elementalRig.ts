// The skeleton and clips of elementals. Most float on a whirl; one that is too heavy for that has legs.
import { clamp01, smoothstep } from '../../../../src/game/content/shared/numbers';
import { pawPath } from '../kit/gait';
import { curve, minus, plus, stray, times, turn, turnBy, type Vec } from '../kit/maths';
import { type JointRow, makeRig, type Pose, type Rig, reach, SIDES, sides } from '../kit/rig';
import { type Clips, type LooseMotion, looseClips } from './looseClips';

const { PI, cos, sin } = Math;
const TURN = 2 * PI;

/** Places of the left side. */
export interface Build {
  hips: Vec;
  chest: Vec;
  head: Vec;
  /** The middle of what circles round it. */
  halo: Vec;
  arm: readonly [shoulder: Vec, elbow: Vec, fist: Vec];
  leg?: readonly [hip: Vec, knee: Vec, ankle: Vec];
}

/** `core` carries its light, which goes out when it dies. */
export function elementalRig({ hips, chest, head, halo, arm, leg }: Build): Rig {
  const limb = (parent: string, names: string[], places: readonly Vec[]) =>
    sides<JointRow>((s, k) =>
      Object.fromEntries(
        names.map((name, i) => [name + s, [i ? names[i - 1] + s : parent, places[i].with(0, k * places[i][0])]]),
      ),
    );
  return makeRig(
    {
      root: [null, [0, 0, 0]],
      hips: ['root', hips],
      whirl: ['root', [0, hips[1] / 2, 0]],
      chest: ['hips', chest],
      core: ['chest', chest],
      halo: ['chest', halo],
      head: ['chest', head],
      ...limb('chest', ['arm', 'forearm', 'fist'], arm),
      ...(leg && limb('hips', ['thigh', 'shin', 'foot'], leg)),
    },
    {},
  );
}

interface Posture {
  move: Vec;
  bend: number;
  twist?: number;
  /** Of an arm, by its side: swing back, raise sideways, bend of the elbow. */
  arm: (k: number) => Vec;
  /** Where a foot is, from its place at rest. */
  foot?: (k: number) => Vec;
}

/** What circles does so once in a clip, so every loop closes. */
function posed(rig: Rig, t: number, { move, bend, twist = 0, arm, foot }: Posture): Pose {
  const turns = {
    hips: turn(bend * 0.4, twist * 0.3),
    chest: turn(bend * 0.6, twist * 0.7),
    head: turn(-bend * 0.6, -twist * 0.6),
    whirl: turn(0, 360 * t),
    halo: turn(0, -360 * t),
    ...sides((s, k) => {
      const [swing, raise, elbow] = arm(k);
      return { [`arm${s}`]: turn(swing, 0, k * raise), [`forearm${s}`]: turn(-elbow) };
    }),
  };
  const pose = { move, turns };
  for (const [s, k] of rig.place['foot.l'] ? SIDES : [])
    reach(
      rig,
      pose,
      [`thigh${s}`, `shin${s}`, `foot${s}`],
      plus(rig.place[`foot${s}`], foot?.(k) ?? [0, 0, 0]),
      turn(),
    );
  return pose;
}

const resting =
  (rig: Rig, guard: number): LooseMotion =>
  (t) => {
    const a = TURN * t;
    const bob = rig.place['foot.l'] ? 0.008 : 0.035;
    return posed(rig, t, {
      move: [0, bob * (sin(a) - 1) - 0.06 * guard, 0],
      bend: 9 * guard + 1.5 * sin(a - 0.6),
      twist: 4 * sin(a),
      arm: (k) => [-4 - 16 * guard + 3 * sin(a - 1 + k), 3 * sin(a - 1.2) + 6 * guard, 10 + 42 * guard],
    });
  };

const gliding =
  (rig: Rig, haste: number): LooseMotion =>
  (t) =>
    posed(rig, t, {
      move: [0, 0.03 * sin(TURN * t) - 0.03, 0.12 * haste],
      bend: 24 * haste,
      twist: 6 * sin(TURN * t),
      arm: (k) => [14 * haste + 10 * k * sin(TURN * t), 8 * haste, 24],
    });

const STANCE = 14 / 24;
const striding =
  (rig: Rig, speed: number, seconds: number): LooseMotion =>
  (t) => {
    const a = TURN * t;
    return posed(rig, t, {
      move: [0.05 * sin(a), -0.03 - speed * 0.05 - 0.02 * cos(2 * a - 1), 0],
      bend: 4 + speed * 5,
      twist: -8 * cos(a),
      arm: (k) => [-6 + 16 * k * cos(a - 0.3), 4, 18],
      foot(k) {
        const step = { ahead: 0, lift: 0.13, land: 0, leave: 0, fold: 0 };
        const { y, z } = pawPath(t + (k > 0 ? 0 : 0.5), { speed, seconds, stance: STANCE }, step);
        return [0, y, z];
      },
    });
  };

/** It swells, hangs there and breaks over its foe like a wave. A giant brings both fists down, and has farther to stoop. */
function breaking(rig: Rig): LooseMotion {
  const giant = rig.place['foot.l'] !== undefined;
  const swing = curve([0, -20], [0.28, -150], [0.37, -172], [0.45, -100], [0.56, -50], [0.72, -40], [1, -20]);
  const elbow = curve([0, 52], [0.28, 46], [0.45, 6], [0.6, 14], [1, 52]);
  const bend = curve([0, 9], [0.28, -34], [0.37, -30], [0.45, 54], [0.56, 78], [0.72, 64], [1, 9]);
  const lift = curve(
    [0, -0.07],
    [0.14, -0.18],
    [0.3, 0.32],
    [0.37, 0.34],
    [0.45, 0],
    [0.56, -0.24],
    [0.72, -0.2],
    [1, -0.07],
  );
  const ahead = curve([0, 0], [0.28, -0.3], [0.37, -0.24], [0.45, 0.4], [0.56, 0.52], [0.72, 0.4], [1, 0]);
  return (t) =>
    posed(rig, t, {
      move: giant ? [0, Math.min(0, lift(t)), 0.3 * ahead(t)] : [0, lift(t), ahead(t)],
      bend: giant ? 0.7 * bend(t) : bend(t),
      arm: () => [swing(t), 6 - 0.14 * bend(t), elbow(t)],
    });
}

/** It winds itself up and whirls once round with its fists flung out. Whoever stands on legs only turns to his foe. */
function whirling(rig: Rig): LooseMotion {
  const giant = rig.place['foot.l'] !== undefined;
  const spin = giant
    ? curve([0, 0], [0.3, -62], [0.45, 40], [0.58, 66], [1, 0])
    : curve([0, 0], [0.24, -64], [0.3, -60], [0.45, 90], [0.66, 336], [0.8, 372], [1, 360]);
  const raise = curve([0, 6], [0.24, 30], [0.4, 84], [0.64, 88], [0.8, 40], [1, 6]);
  const elbow = curve([0, 52], [0.24, 70], [0.4, 4], [0.64, 4], [1, 52]);
  const ahead = curve([0, 0], [0.24, -0.1], [0.45, 0.3], [0.64, 0.3], [1, 0]);
  // Like a top that reels.
  const reel = curve([0, 9], [0.24, -8], [0.45, 38], [0.66, 40], [0.8, 20], [1, 9]);
  return (t) => {
    const pose = posed(rig, t, {
      move: [0, giant ? -0.07 : -0.07 - 0.2 * ahead(t), giant ? 0.4 * ahead(t) : ahead(t)],
      bend: giant ? 9 : reel(t),
      twist: giant ? spin(t) : 0,
      arm: () => [-20 * (1 - raise(t) / 90), raise(t), elbow(t)],
    });
    if (!giant) pose.turns.hips = turnBy(turn(0, spin(t)), pose.turns.hips);
    return pose;
  };
}

/** Every joint drops by itself, one after another, to the height that `lies` gives it, and rolls outward. */
const collapse =
  (rig: Rig, lies: Record<string, number>): LooseMotion =>
  (t) => {
    const fallen = (name: string): Vec => {
      const height = lies[name.replace(/\.[lr]$/, '')];
      if (height === undefined) return [0, 0, 0];
      const [x, y, z] = rig.place[name];
      const share = clamp01((t - 0.1 - 0.14 * y) / 0.38);
      const hop = 0.05 * sin(PI * clamp01((t - 0.48 - 0.14 * y) / 0.16));
      const rolled = times([x * 0.3, 0, z * 1.5 + 0.2 * stray(x * 7 + y) * Math.sign(x)], smoothstep(0, 1, share));
      return rolled.with(1, (height - y) * share * share + hop);
    };
    const shifts = rig.names.slice(2).map((name) => [name, minus(fallen(name), fallen(rig.joints[name][0] ?? name))]);
    return { move: fallen('hips'), turns: { head: turn(-30 * t, 0, 35 * t) }, shifts: Object.fromEntries(shifts) };
  };

/** Ground speeds of a walking elemental's two gaits, in metres of its file a second. */
export interface Strides {
  walk: number;
  run: number;
}

export function elementalClips(rig: Rig, lies: Record<string, number>, strides?: Strides): Clips {
  const pain = curve([0, 0], [0.2, 1], [1, 0]);
  const [flinch, slow] = strides ? [0.2, 2.5] : [1, 1];
  return looseClips(rig, {
    Idle: [3.2 * slow, 24, resting(rig, 0)],
    Ready: [2 * slow, 24, resting(rig, 1)],
    Walk: strides ? [2, 24, striding(rig, strides.walk, 2)] : [1.6, 16, gliding(rig, 0.4)],
    Run: strides ? [1, 24, striding(rig, strides.run, 1)] : [1, 16, gliding(rig, 1)],
    Turn: strides ? [1.6, 24, striding(rig, 0, 1.6)] : [1.6, 16, gliding(rig, 0)],
    Attack: [strides ? 1.2 : 1, 24, breaking(rig)],
    Attack_2: [strides ? 1.2 : 1, 24, whirling(rig)],
    Hit: [
      0.4,
      10,
      (t) =>
        posed(rig, 0, {
          move: [0, -0.09, -0.1 * pain(t) * flinch],
          bend: 9 - 20 * pain(t) * flinch,
          arm: () => [-20, 6 + 20 * pain(t) * flinch, 52],
        }),
    ],
    Cast: [
      1.2 * slow,
      18,
      (t) => posed(rig, t, { move: [0, -0.02, 0], bend: -10, arm: (k) => [-95 + 6 * sin(TURN * t * 2 + k), 42, 50] }),
    ],
    Death: [1.2 * slow, 30, collapse(rig, lies)],
  });
}
