// What all four-legged beasts share: one skeleton in different measures, legs, and eyes.
import { type Brush, type Part, shaped } from '../kit/body';
import { ball, chain, type Field, form, gradient, grow, landOn, softMax } from '../kit/field';
import { joinShapes, patch, placed } from '../kit/grids';
import { type Lock, tuft } from '../kit/locks';
import { between, eitherSide, plus, rotate, times, turn, unit, type Vec } from '../kit/maths';
import { type BoneRow, type JointRow, makeRig, type Rig, sides } from '../kit/rig';
import type { Strikes } from './blows/blows';

const { abs, cos, max, sin, sqrt } = Math;

/** Places of the left side. Legs are described at a wolf's length and scaled by `legs`. */
export interface Frame {
  legs: number;
  /** For a leg that is jointed otherwise than a wolf's. */
  legShape?: LegShape;
  /** Whose blows it has; a wolf's if nobody says. */
  strikes?: Strikes;
  /** Half the distance between the paws, and where the shoulders and hips stand along z. */
  track: number;
  fore: number;
  hind: number;
  /** Height and radius of the trunk. */
  back: number;
  girth: number;
  neck: Vec;
  head: Vec;
  jaw: Vec;
  nose: Vec;
  ear: Vec;
  tail: readonly [Vec, Vec, Vec, Vec];
}

export interface Beast {
  rig: Rig;
  frame: Frame;
  /** Where the paws stand along z. */
  paws: { fore: number; hind: number };
}

const WOLF_LEGS = {
  fore: { upper: [0.74, 0], lower: [0.45, -0.1], foot: [0.12, -0.055], paw: [0.03, -0.005] },
  hind: { upper: [0.74, 0], lower: [0.47, 0.11], foot: [0.25, -0.1], paw: [0.03, -0.015] },
};
/** [y, z] of each joint of a leg. */
export type LegShape = typeof WOLF_LEGS;
export type Leg = keyof LegShape;
export const LEGS = ['hind', 'fore'] as const;

export function legPoint(frame: Frame, leg: Leg, joint: keyof LegShape['fore'], k = 1): Vec {
  const [y, z] = (frame.legShape ?? WOLF_LEGS)[leg][joint];
  return [k * frame.track * (joint === 'upper' ? 0.88 : 1), y * frame.legs, frame[leg] + z * frame.legs];
}

export function beastOf(frame: Frame): Beast {
  const { back, girth, fore, hind, neck, head, jaw, nose, ear, tail } = frame;
  const onBack = (share: number) => [0, back, hind + (fore - hind) * share];
  const joints: Record<string, JointRow> = {
    root: [null, [0, 0, 0]],
    hips: ['root', onBack(0.03)],
    spine: ['hips', onBack(0.43)],
    chest: ['spine', onBack(0.87)],
    neck: ['chest', neck],
    head: ['neck', head],
    jaw: ['head', jaw],
    tail_1: ['hips', tail[0]],
    tail_2: ['tail_1', tail[1]],
    tail_3: ['tail_2', tail[2]],
    ...sides<JointRow>((s, k) => ({ [`ear${s}`]: ['head', ear.with(0, k * ear[0])] })),
  };
  const bones: Record<string, BoneRow> = {
    hips: [onBack(0.03), onBack(-0.15), girth],
    spine: [onBack(0.38), onBack(0.55), girth],
    chest: [onBack(0.78), onBack(1.04), girth * 1.25],
    neck: [neck, between(neck, head, 0.6), girth * 0.92],
    head: [between(head, nose, 0.15), between(head, nose, 0.8), girth * 0.6, girth * 0.3],
    tail_1: [tail[0], tail[1], girth / 2],
    tail_2: [tail[1], tail[2], girth / 2],
    tail_3: [tail[2], tail[3], girth / 2],
  };
  for (const leg of LEGS) {
    Object.assign(
      joints,
      sides<JointRow>((s, k) => ({
        [`${leg}_upper${s}`]: [leg === 'fore' ? 'chest' : 'hips', legPoint(frame, leg, 'upper', k)],
        [`${leg}_lower${s}`]: [`${leg}_upper${s}`, legPoint(frame, leg, 'lower', k)],
        [`${leg}_foot${s}`]: [`${leg}_lower${s}`, legPoint(frame, leg, 'foot', k)],
      })),
    );
    Object.assign(
      bones,
      sides<BoneRow>((s, k) => {
        const [upper, lower, foot, paw] = (['upper', 'lower', 'foot', 'paw'] as const).map((joint) =>
          legPoint(frame, leg, joint, k),
        );
        return {
          [`${leg}_upper${s}`]: [between(upper, lower, 0.25), lower, girth * 0.6, girth * 0.42],
          [`${leg}_lower${s}`]: [lower, foot, girth * 0.36, girth * 0.24],
          [`${leg}_foot${s}`]: [foot, paw, girth * 0.243],
        };
      }),
    );
  }
  return {
    rig: makeRig(joints, bones),
    frame,
    paws: { fore: legPoint(frame, 'fore', 'paw')[2], hind: legPoint(frame, 'hind', 'paw')[2] },
  };
}

/** Metres that a paw stands ahead of its place: nobody stands on four straight posts. */
export const uneven = (leg: Leg, side: string) => ((leg === 'fore') === (side === '.l') ? 0.05 : -0.045);

export const fleshBones = ({ rig }: Beast) => Object.keys(rig.bones);

/** The left leg, with radii at shoulder, elbow and wrist. */
export function legField(frame: Frame, leg: Leg, [top, middle, low]: Vec): Field {
  const [upper, lower, foot, paw] = (['upper', 'lower', 'foot', 'paw'] as const).map((joint) =>
    legPoint(frame, leg, joint),
  );
  return chain(
    [...between(upper, lower, 0.35), top],
    [...lower, middle],
    [...foot, low],
    [paw[0], low + 0.012, paw[2] - 0.025, low * 1.03],
  );
}

export function pawField(frame: Frame, leg: Leg, size = 1): Field {
  const [x, , z] = legPoint(frame, leg, 'paw');
  const toes = [-1, -1 / 3, 1 / 3, 1].map((u) =>
    grow(
      0.006,
      ball([x + u * 0.041 * size, 0.03 * size, z + (0.06 - abs(u) * 0.018) * size], times([0.021, 0.031, 0.034], size)),
    ),
  );
  return form(ball([x, 0.046 * size, z], times([0.061, 0.05, 0.07], size)), ...toes, (d, _x, y) =>
    softMax(d, -y, 0.006),
  );
}

export interface Eye {
  /** Near the skin on the left; `yaw` is how far the eye looks sideways, in degrees. */
  at: Vec;
  yaw: number;
  size: number;
  /** Above 0 the outer corner is up: a glare. */
  slant?: number;
  round?: number;
  swatch?: string;
  pupil?: Vec;
}

/** Drawn on a head turned toward the painter, so that they follow its side. A dark rim round a bright eye reads from afar. */
export function beastEyes(
  skin: Field,
  { at, yaw, size, slant = 0.32, round = 0.55, swatch = 'eye', pupil = [0.24, 0.33] }: Eye,
): Part[] {
  const oval = (width: number, height: number, lift: number) => () =>
    joinShapes(
      ...eitherSide((k) => {
        const [middle, by] = [at.with(0, k * at[0]), turn(0, k * yaw)];
        const turned: Field = (x, y, z) => {
          const [px, py, pz] = plus(middle, rotate(by, [x, y, z]));
          return skin(px, py, pz);
        };
        const half = (x: number) => size * height * sqrt(max(0, 1 - (x / size / width) ** 2));
        return placed(
          patch(
            turned,
            [-size * width, size * width],
            (x) => x * k * slant + half(x),
            (x) => x * k * slant - half(x) * 0.9,
            8,
            2,
            lift,
            0.12,
          ),
          middle,
          by,
        );
      }),
    );
  const lit: Brush = ({ y }) => 0.75 - ((y - at[1]) / size) * 0.6;
  return [
    shaped('dark', 'head', oval(1, round, 0.002), { shade: () => 0.4 }),
    shaped(swatch, 'head', oval(0.8, round * 0.76, 0.0035), { shade: lit }),
    ...(pupil[0] ? [shaped('dark', 'head', oval(pupil[0], pupil[1], 0.0048), { shade: () => 0.2 })] : []),
  ];
}

/** Rows of fur round a trunk: [z, height of the middle, angles from the top, length, half width, lift]. */
export type FurRow = readonly [number, number, Vec, number, number, number];

export function furRows(skin: Field, rows: readonly FurRow[], hangsFrom = Infinity): Lock[] {
  return rows.flatMap(([z, middle, angles, reach, width, lift]) =>
    angles.map((angle, i) => {
      const uneven = sin(i * 5.1 + z * 31);
      const onMiddle = angle < 0.05 || angle > 2.95;
      const root = landOn(skin, [0, middle, z], unit([onMiddle ? 0 : sin(angle), cos(angle), 0]), 0.8);
      const down = -0.5 * sin(angle) * (angle < 2.2 ? 1 : 0.3) - (z > hangsFrom && angle > 1.9 ? 1.1 : 0); // the throat's fur hangs
      return tuft(
        skin,
        root,
        [onMiddle ? 0 : 0.1, down, -1],
        reach * (1 + 0.18 * uneven),
        width,
        (angle < 0.3 ? 0.25 : 0.8) * lift * (1 + 0.35 * uneven),
      );
    }),
  );
}

/** A point on the skin with the direction out of it, for what grows there. */
export function onSkin(skin: Field, from: Vec, direction: Vec): { at: Vec; out: Vec } {
  const at = landOn(skin, from, unit(direction), 0.9);
  return { at, out: gradient(skin, at, 0.02) };
}
