// A spider: small waist, big marked abdomen, front legs raised. Its eight legs walk in two groups of four.

import { clamp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, melt, mirrored } from '../kit/field';
import { pawPath } from '../kit/gait';
import type { GlbClip } from '../kit/glb';
import { bead, joinShapes, tube } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import {
  between,
  cross,
  curve,
  length,
  minus,
  plus,
  rotate,
  several,
  times,
  turn,
  turnBetween,
  turnBy,
  undo,
  unit,
  type Vec,
} from '../kit/maths';
import { clip, type JointRow, type Motion, makeRig, type Pose, SIDES, solve } from '../kit/rig';
import { onSkin } from './quadruped';

const { PI, abs, cos, sin, sqrt } = Math;
const UP = [0, 1, 0];

const legs = SIDES.flatMap(([side, k]) =>
  [32, 68, 108, 146].map((degrees, i) => {
    const out = [k * sin((degrees * PI) / 180), 0, cos((degrees * PI) / 180)];
    const hip = plus([0, 0.36, 0.14], times(out, 0.12));
    const far = i % 3 ? 0.74 : 0.84;
    return {
      a: `leg${i + 1}_a${side}`,
      b: `leg${i + 1}_b${side}`,
      i,
      k,
      hip,
      knee: plus(hip, plus(times(out, far * 0.48), [0, 0.42, 0])),
      foot: plus(hip, times(out, far)).with(1, 0),
    };
  }),
);
type Leg = (typeof legs)[number];

const joints: Record<string, JointRow> = {
  root: [null, [0, 0, 0]],
  body: ['root', [0, 0.38, 0.1]],
  belly: ['body', [0, 0.42, -0.04]],
  head: ['body', [0, 0.4, 0.28]],
  'fang.l': ['head', [0.055, 0.35, 0.43]],
  'fang.r': ['head', [-0.055, 0.35, 0.43]],
};
for (const { a, b, hip, knee } of legs) Object.assign(joints, { [a]: ['body', hip], [b]: [a, knee] });
export const spiderRig = makeRig(joints, {});

export function spiderParts(): Part[] {
  const abdomen = mirrored(
    melt(0.08, ball([0, 0.57, -0.38], [0.31, 0.3, 0.38]), ball([0, 0.46, -0.72], 0.06), ball([0, 0.44, -0.05], 0.07)),
  );
  const head = mirrored(melt(0.03, ball([0, 0.42, 0.34], [0.135, 0.115, 0.125]), ball([0.06, 0.5, 0.38], 0.04)));
  // Chevrons down the back, pointing at the head.
  const marks = (x: number, y: number, z: number) =>
    smoothstep(0.15, 0.55, sin((z + abs(x) * 0.9) * 26)) * smoothstep(0.2, 0.13, abs(x)) * smoothstep(0.5, 0.62, y);
  const hairs = () =>
    several(22, (i) =>
      tuft(
        abdomen,
        onSkin(abdomen, [0, 0.56, -0.2 - (i % 4) * 0.12], [1, 0.75 - Math.floor(i / 4) * 0.3, 0]).at,
        [0.1, -0.1, -1],
        0.14,
        0.03,
        0.05,
      ),
    );
  const eye = (x: number, y: number, radius: number) => bead(onSkin(head, [0, 0.42, 0.34], [x, y, 1]).at, radius, 6);
  const banded = { tone: ({ along }: { along: number }) => 0.15 + 0.75 * smoothstep(0.35, 0.48, abs(along - 0.5)) };
  return [
    solid('fur', 'belly', 1900, abdomen, {
      cell: 0.016,
      tone: ({ x, y, z }) => 0.22 + 0.78 * marks(x, y, z),
      importance: (x, y) => (y > 0.6 && abs(x) < 0.22 ? 9 : 0.6),
    }),
    shaped('fur', 'belly', () => strands(hairs(), FUR, { mirror: true }), { tone: ({ along }) => 0.4 * along }),
    solid('fur', 'body', 240, ball([0, 0.38, 0.13], [0.17, 0.125, 0.19]), { cell: 0.012, tone: () => 0.3 }),
    solid('fur', 'head', 260, head, { tone: () => 0.36 }),
    shaped(
      'ember',
      'head',
      () => joinShapes(eye(0.34, 0.2, 0.033), eye(1.05, 0.5, 0.021), eye(0.25, 0.95, 0.017), eye(0.9, -0.15, 0.014)),
      { pair: true },
    ),
    shaped('fur', 'fang.l', () => bead([0.056, 0.33, 0.46], [0.044, 0.06, 0.048]), { pair: true, tone: () => 0.1 }),
    shaped(
      'bone',
      'fang.l',
      () =>
        tube(
          [
            [0.06, 0.3, 0.48, 0.025],
            [0.062, 0.22, 0.52, 0.018],
            [0.025, 0.14, 0.49, 0.001],
          ],
          5,
        ),
      { pair: true },
    ),
    ...legs.flatMap(({ a, b, hip, knee, foot }) => [
      shaped(
        'fur',
        a,
        () =>
          tube(
            [
              [...hip, 0.036],
              [...plus(between(hip, knee, 0.5), [0, 0.03, 0]), 0.048],
              [...knee, 0.038],
            ],
            6,
            4,
          ),
        banded,
      ),
      shaped(
        'fur',
        b,
        () =>
          joinShapes(
            bead(knee, 0.05, 6),
            tube(
              [
                [...knee, 0.042],
                [...plus(between(knee, foot, 0.45), times(minus(foot, hip).with(1, 0), 0.09)), 0.034],
                [...foot, 0.006],
              ],
              6,
              5,
            ),
          ),
        { tone: ({ y }) => 0.9 * smoothstep(0.58, 0.76, y) },
      ),
    ]),
  ];
}

function plant(pose: Pose, footOf: (leg: Leg) => Vec): Pose {
  const { turns, places } = solve(spiderRig, pose);
  for (const leg of legs) {
    const [upper, lower] = [minus(leg.knee, leg.hip), minus(leg.foot, leg.knee)];
    const [a, b] = [length(upper), length(lower)];
    const way = minus(footOf(leg), places[leg.a]);
    const far = clamp(length(way), 0.25, (a + b) * 0.995);
    const [ahead, restSide] = [unit(way), unit(cross(UP, plus(upper, lower)))];
    const side = unit(cross(rotate(turns.body, UP), ahead));
    const cosine = clamp((a * a + far * far - b * b) / (2 * a * far), -1, 1);
    const knee = plus(times(ahead, a * cosine), times(cross(ahead, side), a * sqrt(1 - cosine * cosine)));
    const upperTurn = turnBetween(unit(upper), restSide, unit(knee), side);
    pose.turns[leg.a] = turnBy(undo(turns.body), upperTurn);
    pose.turns[leg.b] = turnBy(
      undo(upperTurn),
      turnBetween(unit(lower), restSide, unit(minus(times(ahead, far), knee)), side),
    );
  }
  return pose;
}

const fangs = (open: number) => ({ 'fang.l': turn(-open * 0.6, 0, open), 'fang.r': turn(-open * 0.6, 0, -open) });
const raised = (leg: Leg, height: number, ahead = 0) => (leg.i ? leg.foot : plus(leg.foot, [0, height, ahead]));

const lurking =
  (rear: number): Motion =>
  (t) => {
    const a = 2 * PI * t;
    const turns = {
      body: turn(-3 - rear * 18),
      belly: turn(2.5 * sin(a) + rear * 14),
      head: turn(0, 6 * sin(a)),
      ...fangs(6 + 6 * sin(a * 3)),
    };
    return plant({ move: [0, 0.012 * sin(a), 0], turns }, (leg) =>
      raised(leg, 0.3 + rear * 0.35 + 0.06 * sin(a * 2 + leg.k)),
    );
  };

const scuttling =
  (speed: number, seconds: number): Motion =>
  (t) => {
    const a = 4 * PI * t;
    const pose = {
      move: [0, -0.02 + 0.01 * sin(a), 0],
      turns: { body: turn(0, 2 * sin(a / 2)), belly: turn(3 * sin(a - 1), -4 * sin(a / 2 - 1)), ...fangs(8) },
    };
    return plant(pose, (leg) => {
      const { y, z } = pawPath(
        t + ((leg.i + (leg.k > 0 ? 0 : 1)) % 2) / 2,
        { speed, seconds, stance: speed > 3 ? 7 / 24 : 0.5 },
        { ahead: 0, lift: 0.13, land: 0, leave: 0, fold: 0 },
      );
      return [leg.foot[0], y, leg.foot[2] * 0.82 + z];
    });
  };

const pounce: Motion = (t) => {
  const rear = curve([0, 0], [0.3, 1], [0.45, -0.45], [0.6, -0.3], [1, 0])(t);
  const ahead = curve([0, 0], [0.3, -0.12], [0.45, 0.26], [0.6, 0.22], [1, 0])(t);
  const pose = {
    move: [0, 0.1 * rear, ahead],
    turns: { body: turn(-3 - 32 * rear), belly: turn(26 * rear), ...fangs(6 + 34 * rear) },
  };
  return plant(pose, (leg) => raised(leg, Math.max(0, 0.3 + 0.7 * rear), ahead * 1.3));
};

const flinch: Motion = (t) => {
  const pain = curve([0, 0], [0.2, 1], [1, 0])(t);
  return plant(
    {
      move: [0, -0.08 * pain, -0.1 * pain],
      turns: { body: turn(-3 - 8 * pain, 8 * pain), belly: turn(12 * pain), ...fangs(26 * pain) },
    },
    (leg) => raised(leg, 0.3 + 0.12 * pain, -0.2 * pain),
  );
};

/** Over on its back, the legs curling in. */
const death: Motion = (t) => {
  const roll = curve([0, 0], [0.2, -8], [0.6, 186], [0.72, 174], [0.82, 180], [1, 180])(t);
  const move = [0, curve([0, 0], [0.18, -0.12], [0.4, 0.3], [0.6, -0.04], [0.7, 0.02], [0.8, -0.06], [1, -0.06])(t), 0];
  const body = turn(0, 0, roll);
  const middle = spiderRig.place.body;
  return plant({ move, turns: { body, belly: turn(-24 * t), ...fangs(20 * t) } }, (leg) => {
    const curled = between(
      raised(leg, 0.3),
      plus(between(leg.hip, leg.foot, 0.2), [0, -0.42 + 0.04 * sin(t * 30 + leg.i) * (1 - t), 0]),
      smoothstep(0.25, 0.9, t),
    );
    return plus(plus(middle, move), rotate(body, minus(curled, middle)));
  });
};

export const spiderClips = (): Record<string, GlbClip> => ({
  Idle: clip(spiderRig, 2.4, 36, lurking(0)),
  Ready: clip(spiderRig, 1.2, 24, lurking(0.45)),
  Walk: clip(spiderRig, 0.36, 24, scuttling(2.5, 0.36)),
  Run: clip(spiderRig, 0.26, 24, scuttling(7, 0.26)),
  Turn: clip(spiderRig, 0.4, 12, scuttling(0, 0.4)),
  Attack: clip(spiderRig, 0.8, 24, pounce),
  Hit: clip(spiderRig, 0.4, 12, flinch),
  Cast: clip(spiderRig, 1, 18, lurking(1)),
  Death: clip(spiderRig, 1.2, 36, death),
});
