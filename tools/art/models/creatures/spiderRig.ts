// The skeleton and clips of all spiders. Eight legs walk in two groups of four.
import { clamp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { pawPath } from '../kit/gait';
import type { GlbClip } from '../kit/glb';
import {
  between,
  cross,
  curve,
  length,
  minus,
  plus,
  rotate,
  times,
  turn,
  turnBetween,
  turnBy,
  undo,
  unit,
  type Vec,
} from '../kit/maths';
import { clip, type JointRow, type Motion, makeRig, type Pose, SIDES, solve } from '../kit/rig';

const { PI, cos, sin, sqrt } = Math;
const UP = [0, 1, 0];

/** Metres: how far a side leg reaches, and how high its knee stands above the hip. */
export function spiderOf(span: number, kneeHeight: number) {
  // Angles are measured from straight ahead, and the hips sit on a ring of 0.12 about the body.
  const legs = SIDES.flatMap(([side, k]) =>
    [32, 68, 108, 146].map((degrees, i) => {
      const out = [k * sin((degrees * PI) / 180), 0, cos((degrees * PI) / 180)];
      const hip = plus([0, 0.36, 0.14], times(out, 0.12));
      // The remainder is 0 for the first and last leg of a side, so these reach 0.1 further than
      // the two between.
      const far = i % 3 ? span : span + 0.1;
      return {
        a: `leg${i + 1}_a${side}`,
        b: `leg${i + 1}_b${side}`,
        i,
        k,
        hip,
        knee: plus(hip, plus(times(out, far * 0.48), [0, kneeHeight, 0])),
        foot: plus(hip, times(out, far)).with(1, 0),
      };
    }),
  );

  const joints: Record<string, JointRow> = {
    root: [null, [0, 0, 0]],
    body: ['root', [0, 0.38, 0.1]],
    belly: ['body', [0, 0.42, -0.04]],
    head: ['body', [0, 0.4, 0.28]],
    'fang.l': ['head', [0.055, 0.35, 0.43]],
    'fang.r': ['head', [-0.055, 0.35, 0.43]],
  };
  // The lower leg hangs from the upper, and the upper from the body. There is no joint at the
  // foot; its place serves only to aim the leg.
  for (const { a, b, hip, knee } of legs) Object.assign(joints, { [a]: ['body', hip], [b]: [a, knee] });
  return { legs, kneeHeight, rig: makeRig(joints, {}) };
}
export type Spider = ReturnType<typeof spiderOf>;
type Leg = Spider['legs'][number];

/**
 * Bends the two bones of each leg so that its foot meets the wanted place, and writes the turns
 * into the given pose. That pose must already hold its move and body turn, as the hips are found
 * from them.
 */
function plant({ rig, legs }: Spider, pose: Pose, footOf: (leg: Leg) => Vec): Pose {
  const { turns, places } = solve(rig, pose);
  for (const leg of legs) {
    const [upper, lower] = [minus(leg.knee, leg.hip), minus(leg.foot, leg.knee)];
    const [a, b] = [length(upper), length(lower)];
    const way = minus(footOf(leg), places[leg.a]);
    // Keeps the leg from folding up entirely or going quite straight. A foot set out of reach is
    // not met: the leg only points towards it.
    const far = clamp(length(way), 0.25, (a + b) * 0.995);
    const [ahead, restSide] = [unit(way), unit(cross(UP, plus(upper, lower)))];
    // Taken from the body's own up and not the world's, so the knee stays on the side of the back
    // even when the spider is rolled over.
    const side = unit(cross(rotate(turns.body, UP), ahead));
    // The law of cosines at the hip. With both bones 0.5 long and the foot 0.8 away it gives 0.8,
    // which puts the knee 0.4 along the line and 0.3 above it. The clamp keeps the root below from
    // going negative.
    const cosine = clamp((a * a + far * far - b * b) / (2 * a * far), -1, 1);
    const knee = plus(times(ahead, a * cosine), times(cross(ahead, side), a * sqrt(1 - cosine * cosine)));
    const upperTurn = turnBetween(unit(upper), restSide, unit(knee), side);
    // The turns found are in world space, so the parent's turn is undone first: the body's here,
    // the upper leg's for the lower one.
    pose.turns[leg.a] = turnBy(undo(turns.body), upperTurn);
    pose.turns[leg.b] = turnBy(
      undo(upperTurn),
      turnBetween(unit(lower), restSide, unit(minus(times(ahead, far), knee)), side),
    );
  }
  return pose;
}

const fangs = (open: number) => ({ 'fang.l': turn(-open * 0.6, 0, open), 'fang.r': turn(-open * 0.6, 0, -open) });
/**
 * Only the front pair has index 0 and is raised; the other six feet keep their rest places.
 */
const raised = (leg: Leg, height: number, ahead = 0) => (leg.i ? leg.foot : plus(leg.foot, [0, height, ahead]));

const lurking =
  (spider: Spider, rear: number): Motion =>
  (t) => {
    const a = 2 * PI * t;
    // Rearing tips the body back by 3, 11.1 or 21 degrees for Idle, Ready and Cast, and the front
    // feet rise with it.
    const turns = {
      body: turn(-3 - rear * 18),
      belly: turn(2.5 * sin(a) + rear * 14),
      head: turn(0, 6 * sin(a)),
      ...fangs(6 + 6 * sin(a * 3)),
    };
    return plant(spider, { move: [0, 0.012 * sin(a), 0], turns }, (leg) =>
      raised(leg, 0.3 + rear * 0.35 + 0.06 * sin(a * 2 + leg.k)),
    );
  };

const scuttling =
  (spider: Spider, speed: number, seconds: number): Motion =>
  (t) => {
    // The body bobs twice in a cycle, once for each group of legs, while the sway at half this
    // angle goes round once.
    const a = 4 * PI * t;
    const pose = {
      move: [0, -0.02 + 0.01 * sin(a), 0],
      turns: { body: turn(0, 2 * sin(a / 2)), belly: turn(3 * sin(a - 1), -4 * sin(a / 2 - 1)), ...fangs(8) },
    };
    return plant(spider, pose, (leg) => {
      // The first and third legs of the left step with the second and fourth of the right, and the
      // other four half a cycle later.
      const { y, z } = pawPath(
        t + ((leg.i + (leg.k > 0 ? 0 : 1)) % 2) / 2,
        { speed, seconds, stance: speed > 3 ? 7 / 24 : 0.5 },
        { ahead: 0, lift: 0.13, land: 0, leave: 0, fold: 0 },
      );
      // Draws the feet in towards the middle along the body, which leaves room for the stride.
      return [leg.foot[0], y, leg.foot[2] * 0.82 + z];
    });
  };

const pounce =
  (spider: Spider): Motion =>
  (t) => {
    // Rears to -35 degrees at 0.3, then drives down to 11.4 at 0.45, when it is also furthest
    // ahead.
    const rear = curve([0, 0], [0.3, 1], [0.45, -0.45], [0.6, -0.3], [1, 0])(t);
    const ahead = curve([0, 0], [0.3, -0.12], [0.45, 0.26], [0.6, 0.22], [1, 0])(t);
    const pose = {
      move: [0, 0.1 * rear, ahead],
      turns: { body: turn(-3 - 32 * rear), belly: turn(26 * rear), ...fangs(6 + 34 * rear) },
    };
    // At the strike the height would be -0.015; the floor of 0 stops the front feet at the ground.
    return plant(spider, pose, (leg) => raised(leg, Math.max(0, 0.3 + 0.7 * rear), ahead * 1.3));
  };

/** All eight leave the ground at once, and it comes down on its foe fangs first. */
const leap =
  (spider: Spider): Motion =>
  (t) => {
    // The six curves are timed against each other. The feet shift forward while the lift is above
    // 0, between 0.22 and 0.47, and are drawn in to 0.66 near the top. They go back during the
    // small hop from 0.72 to 0.95.
    const high = curve([0, 0], [0.2, -0.16], [0.35, 0.5], [0.45, 0.1], [0.54, -0.17], [0.7, -0.08], [1, 0])(t);
    const ahead = curve([0, 0], [0.2, -0.14], [0.45, 0.34], [0.7, 0.3], [1, 0])(t);
    const tilt = curve([0, 0], [0.2, 8], [0.32, -34], [0.45, 20], [0.56, 12], [1, 0])(t);
    const step = curve([0, 0], [0.22, 0], [0.45, 0.32], [0.72, 0.32], [0.95, 0], [1, 0])(t);
    const gathered = curve([0, 1], [0.22, 1], [0.34, 0.66], [0.45, 1], [1, 1])(t);
    const lift = curve([0, 0], [0.22, 0], [0.35, 0.52], [0.47, 0], [0.72, 0], [0.84, 0.08], [0.95, 0], [1, 0])(t);
    const pose = {
      move: [0, high, ahead],
      turns: { body: turn(-3 + tilt), belly: turn(-0.5 * tilt), ...fangs(6 + 50 * Math.max(0, high)) },
    };
    return plant(spider, pose, (leg) => {
      const [x, y, z] = raised(leg, 0.3);
      return [x * gathered, y + lift, z * gathered + step];
    });
  };

const flinch =
  (spider: Spider): Motion =>
  (t) => {
    const pain = curve([0, 0], [0.2, 1], [1, 0])(t);
    return plant(
      spider,
      {
        move: [0, -0.08 * pain, -0.1 * pain],
        turns: { body: turn(-3 - 8 * pain, 8 * pain), belly: turn(12 * pain), ...fangs(26 * pain) },
      },
      (leg) => raised(leg, 0.3 + 0.12 * pain, -0.2 * pain),
    );
  };

/** Over on its back, the legs curling in. */
const death =
  (spider: Spider): Motion =>
  (t) => {
    const rests = Math.max(0, spider.kneeHeight - 0.42) * 2; // a tall spider has a tall back to lie on
    // Rolls past its back to 186 degrees, rocks to 174 and comes to rest at 180.
    const roll = curve([0, 0], [0.2, -8], [0.6, 186], [0.72, 174], [0.82, 180], [1, 180])(t);
    const move = [
      0,
      curve([0, 0], [0.18, -0.12], [0.4, 0.3], [0.6, -0.04], [0.7, 0.02], [0.8, -0.06], [1, -0.06])(t) + rests * t,
      0,
    ];
    const body = turn(0, 0, roll);
    const middle = spider.rig.place.body;
    return plant(spider, { move, turns: { body, belly: turn(-24 * t), ...fangs(20 * t) } }, (leg) => {
      // Worked out as if the spider stood upright: the feet are drawn in near the hips and 0.42
      // below, with a twitch that dies away.
      const curled = between(
        raised(leg, 0.3),
        plus(between(leg.hip, leg.foot, 0.2), [0, -0.42 + 0.04 * sin(t * 30 + leg.i) * (1 - t), 0]),
        smoothstep(0.25, 0.9, t),
      );
      // Rolls the curled place about the body's middle and adds the move, so the legs go over with
      // the body and end up above it.
      return plus(plus(middle, move), rotate(body, minus(curled, middle)));
    });
  };

/**
 * The seconds given to scuttling match the length of the clip and must change with it. Run is the
 * one gait faster than 3, so it alone gets the shorter stance.
 */
export const spiderClips = (spider: Spider): Record<string, GlbClip> => ({
  Idle: clip(spider.rig, 2.4, 36, lurking(spider, 0)),
  Ready: clip(spider.rig, 1.2, 24, lurking(spider, 0.45)),
  Walk: clip(spider.rig, 0.36, 24, scuttling(spider, 2.5, 0.36)),
  Run: clip(spider.rig, 0.26, 24, scuttling(spider, 7, 0.26)),
  Turn: clip(spider.rig, 0.4, 12, scuttling(spider, 0, 0.4)),
  Attack: clip(spider.rig, 0.8, 24, pounce(spider)),
  Attack_2: clip(spider.rig, 0.8, 24, leap(spider)),
  Hit: clip(spider.rig, 0.4, 12, flinch(spider)),
  Cast: clip(spider.rig, 1, 18, lurking(spider, 1)),
  Death: clip(spider.rig, 1.2, 36, death(spider)),
});
