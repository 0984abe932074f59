// Wings of skin and of feathers, on two joints a side. They rest half raised, which gives a beast its outline.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { lockShade, type Part, shaped } from '../kit/body';
import { drape, joinShapes } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { along, between, cross, minus, plus, several, stray, times, turn, unit, type Vec } from '../kit/maths';
import { type JointRow, makeRig, type Rig, sides, type WeightRule } from '../kit/rig';
import { cord, horn, onBoth, rod } from '../kit/sketch';
import { blade } from './hide';

/** The left wing. `edge` is its trailing edge, from the tip to where it meets the back. */
export interface Wing {
  shoulder: Vec;
  wrist: Vec;
  edge: Vec[];
  /** How far the skin is drawn in between two fingers, as a share of their length. */
  sag?: number;
}

export const winged = (rig: Rig, { shoulder, wrist }: Wing): Rig =>
  makeRig(
    {
      ...rig.joints,
      ...sides<JointRow>((s, k) => ({
        [`wing_1${s}`]: ['chest', shoulder.with(0, k * shoulder[0])],
        [`wing_2${s}`]: [`wing_1${s}`, wrist.with(0, k * wrist[0])],
      })),
    },
    rig.bones,
  );

/** Degrees from rest: up, swept back, and the outer half up. */
export const wingTurns = (raise: number, sweep: number, tip = 0) =>
  sides((s, k) => ({
    [`wing_1${s}`]: turn(0, k * sweep, k * raise),
    [`wing_2${s}`]: turn(0, k * sweep * 0.4, k * tip),
  }));

const onWing =
  ({ shoulder, wrist }: Wing): WeightRule =>
  (x) => {
    const [lifted, outer] = [
      smoothstep(shoulder[0] - 0.05, shoulder[0] + 0.12, x),
      smoothstep(wrist[0] - 0.08, wrist[0] + 0.2, x),
    ];
    return { chest: 1 - lifted, 'wing_1.l': lifted * (1 - outer), 'wing_2.l': outer };
  };

/** Skin between fingers, sagging between their tips; `hem` is the swatch of its last tenth. */
export function leatherWing(wing: Wing, bone: string, skin: string, hem = skin): Part[] {
  const { shoulder, wrist, edge } = wing;
  const ends = [...edge, shoulder];
  const panels = (rows: Vec, count: number) => () =>
    joinShapes(
      ...edge.map((from, i) => {
        const sag = i < edge.length - 1 ? (wing.sag ?? 0.24) : 0;
        const point = (u: number, v: number) =>
          between(wrist, between(from, ends[i + 1], u), v * (1 - sag * Math.sin(Math.PI * u)));
        return drape(point, [0, 1], rows, 4, count, 0.012);
      }),
    );
  const elbow = plus(between(shoulder, wrist, 0.5), [0.05, -0.03, -0.06]);
  return [
    shaped(skin, onWing(wing), panels([0.03, 0.88], 3), { pair: true, tone: ({ along }) => along, shade: () => 0.68 }),
    shaped(hem, onWing(wing), panels([0.88, 1], 1), { pair: true, tone: () => 1, shade: () => 0.68 }),
    shaped(
      bone,
      onWing(wing),
      () =>
        joinShapes(
          cord(0.05, shoulder, elbow, wrist),
          ...edge.slice(0, -1).map((tip) => horn(0.032, wrist, between(wrist, tip, 0.5), between(wrist, tip, 1.06))),
        ),
      { pair: true, tone: () => 0.2 },
    ),
    ...onBoth('bone', onWing(wing), rod(wrist, plus(wrist, [0, 0.14, 0.12]), 0.035, 0.002)),
  ];
}

/** Long quills under two rows of coverts. A `ragged` wing has lost some, and the rest are uneven. */
export function featherWing(wing: Wing, swatch: string, width: number, ragged = 0): Part[] {
  const { shoulder, wrist, edge } = wing;
  const facing = unit(cross(minus(wrist, shoulder), minus(edge[1], wrist)));
  const row = (count: number, share: number, lift: number) =>
    several(count, (i) => {
      const u = i / (count - 1);
      const root = plus(between(wrist, shoulder, smoothstep(0.25, 1, u)), times(facing, lift));
      const tip = plus(along(edge, u), times(facing, lift));
      return blade(
        root,
        between(root, tip, share * (1 + ragged * stray(i + count))),
        width,
        times(facing, Math.sign(lift) || 1),
        0.015,
      );
    });
  const feathers = (tone: number, ...rows: ReturnType<typeof row>[]) =>
    shaped(swatch, onWing(wing), () => strands(rows.flat(), FUR), {
      pair: true,
      tone: ({ along }) => tone + 0.3 * along,
      shade: lockShade,
    });
  return [
    feathers(0, row(13, 1, 0)),
    feathers(0.35, row(11, 0.62, 0.018), row(11, 0.62, -0.018)),
    feathers(0.6, row(8, 0.32, 0.036), row(8, 0.32, -0.036)),
    shaped(swatch, onWing(wing), () => rod(shoulder, wrist, width * 0.9, width * 0.6, 6), {
      pair: true,
      tone: () => 0.6,
    }),
  ];
}
