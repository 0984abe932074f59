// A serpent that rears: a trailing tail on the ground, a neck as high as a man, and no limbs. It slides.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { mouth } from '../creatures/beastParts';
import { type Clips, type LooseMotion, looseClips } from '../creatures/looseClips';
import { beastEyes } from '../creatures/quadruped';
import { beastColors } from '../creatures/wolf';
import { type Figure, type Part, sculpt, solid } from '../kit/body';
import { ball, block, chain, type Field, form, grow, limb, mirrored } from '../kit/field';
import { curve, several, turn, type Vec } from '../kit/maths';
import type { Palette } from '../kit/paint';
import { type BoneRow, type JointRow, makeRig, type WeightRule, weigher } from '../kit/rig';
import { onBoth, spike } from '../kit/sketch';

/**
 * Builds a limbless, rearing serpent from one list of spine points. Those points place the joints,
 * the bone segments that skin weights are taken from, and the thick chain that becomes the body,
 * so moving a point moves them together. Motions are functions of a time from 0 to 1 that return a
 * shift and a set of joint turns, and clips gathers them by name. serpentOf models the skin, adds
 * the caller's extra parts, and returns pieces, rig, clips and palette as one figure.
 */
const { PI, sin } = Math;

/** From the tip of the tail to the skull. The body stands on `coil`. */
const SPINE: Record<string, Vec> = {
  tail_4: [0.06, 0.06, -1.75],
  tail_3: [-0.16, 0.09, -1.3],
  tail_2: [0.16, 0.12, -0.85],
  tail_1: [-0.06, 0.15, -0.42],
  coil: [0, 0.2, 0],
  neck_1: [0, 0.52, 0.16],
  neck_2: [0, 0.92, 0.12],
  neck_3: [0, 1.3, 0],
  head: [0, 1.6, 0.08],
};
/**
 * Radii matched to SPINE by position, from the tail's tip at 0.015 through 0.2 at neck_1 to 0.115
 * at the head. A point added or moved in SPINE needs the same change here.
 */
const THICK = [0.015, 0.07, 0.12, 0.16, 0.19, 0.2, 0.185, 0.15, 0.115];
/**
 * Drops the first key, tail_4, which marks where the tail ends and has no joint. This works only
 * while tail_4 stays first.
 */
export const BODY = Object.keys(SPINE).slice(1);

/**
 * Two chains leave the coil, one down the tail and one up the neck, so turning a neck joint leaves
 * the tail where it lies.
 */
const joints: Record<string, JointRow> = {
  root: [null, [0, 0, 0]],
  coil: ['root', SPINE.coil],
  tail_1: ['coil', SPINE.tail_1],
  tail_2: ['tail_1', SPINE.tail_2],
  tail_3: ['tail_2', SPINE.tail_3],
  neck_1: ['coil', SPINE.neck_1],
  neck_2: ['neck_1', SPINE.neck_2],
  neck_3: ['neck_2', SPINE.neck_3],
  head: ['neck_3', SPINE.head],
  jaw: ['head', [0, 1.56, 0.12]],
};
const bone = (from: string, to: string): BoneRow => [SPINE[from], SPINE[to], 0.12];
/**
 * The last tail segment runs from tail_4 all the way to tail_2, as the tip has no joint of its
 * own. The jaw has no segment, because its piece is tied to the joint by name.
 */
const rig = makeRig(joints, {
  coil: bone('coil', 'neck_1'),
  tail_1: bone('tail_1', 'coil'),
  tail_2: bone('tail_2', 'tail_1'),
  tail_3: bone('tail_4', 'tail_2'),
  neck_1: bone('neck_1', 'neck_2'),
  neck_2: bone('neck_2', 'neck_3'),
  neck_3: bone('neck_3', 'head'),
  head: [SPINE.head, [0, 1.6, 0.4], 0.12],
});
/**
 * Root and jaw are left out, so the skin follows the spine alone and an opening mouth doesn't drag
 * the throat.
 */
export const alongBody: WeightRule = weigher(rig, BODY, 0.1);

/** `wave` is how far it winds, `lean` how far it stretches ahead: both in degrees. */
const winding =
  (wave: number, lean: number, lift = 0): LooseMotion =>
  (t) => {
    // One full circle over the clip, so the pose at 1 equals the pose at 0 and the loop closes
    // without a jump.
    const a = 2 * PI * t;
    const swing = (lag: number) => wave * sin(a - lag);
    // The growing lag sends the wave down the tail. The head undoes the neck's lean: at 34 degrees
    // the neck bends 17 + 20.4 + 10.2 = 47.6 forward and the head 44.2 back, so it keeps looking
    // ahead.
    return {
      move: [0.0022 * wave * sin(a), 0, 0],
      turns: {
        tail_1: turn(0, swing(1)),
        tail_2: turn(0, -1.6 * swing(2)),
        tail_3: turn(0, 1.6 * swing(3)),
        neck_1: turn(lean * 0.5 - lift, swing(0) * 0.5, swing(0.4) * 0.3),
        neck_2: turn(lean * 0.6 - lift, 0, -swing(0.8) * 0.5),
        neck_3: turn(lean * 0.3, -swing(0) * 0.4, 0),
        head: turn(lift * 1.6 - lean * 1.3 + 2 * sin(a - 1.4), -swing(0.2) * 0.3),
        jaw: turn(3 + 2 * sin(a)),
      },
    };
  };

/** Drawn back over its own coil, and then the whole length of it at once. */
function strike(t: number) {
  const reach = curve([0, 0], [0.3, -1], [0.45, 1], [0.58, 0.9], [1, 0])(t);
  // Splits the signed reach into two amounts that are never above zero together, so the drawn-back
  // pose and the thrust can bend the same joints by different angles.
  const [back, out] = [Math.max(0, -reach), Math.max(0, reach)];
  return {
    move: [0, 0, 0.22 * out - 0.06 * back],
    turns: {
      neck_1: turn(34 * out - 24 * back),
      neck_2: turn(30 * out - 20 * back),
      neck_3: turn(18 * out + 26 * back),
      head: turn(-64 * out + 14 * back),
      jaw: turn(4 + 30 * Math.max(back, out)),
    },
  };
}

/** From far on one side over to the other, the neck lashing after. */
function lash(t: number) {
  const aside = curve([0, 0], [0.3, -1], [0.36, -1], [0.45, 0.25], [0.58, 1], [1, 0]);
  const low = curve([0, 0], [0.3, -0.3], [0.45, 1], [0.6, 0.8], [1, 0])(t);
  // The same curve read 0.03 and 0.06 earlier. The upper neck repeats the lower neck's swing a
  // moment later, and that delay makes the whip.
  const [first, then, last] = [aside(t), aside(t - 0.03), aside(t - 0.06)];
  return {
    move: [0, 0, 0.2 * low],
    turns: {
      neck_1: turn(34 * low, 30 * first, -26 * first),
      neck_2: turn(28 * low, 22 * then, -14 * then),
      neck_3: turn(16 * low, 20 * last),
      head: turn(-60 * low, -30 * first, 12 * last),
      jaw: turn(6 + 26 * Math.abs(last)),
    },
  };
}

function felled(t: number) {
  // Rears slightly first, at -0.12, hits the ground at 0.62, bounces to 0.93 and ends at 1, so the
  // body stays down.
  const down = curve([0, 0], [0.2, -0.12], [0.62, 1], [0.74, 0.93], [1, 1])(t);
  // The neck's sideways rolls add up to 58 + 24 + 6 = 88 degrees, close to lying flat. The jaw
  // falls open on its own timing, from halfway on.
  return {
    move: [0, -0.04 * down, 0],
    turns: {
      neck_1: turn(8 * down, 20 * down, 58 * down),
      neck_2: turn(0, -14 * down, 24 * down),
      neck_3: turn(0, 22 * down, 6 * down),
      head: turn(-6 * down, 30 * down, 14 * down),
      jaw: turn(22 * smoothstep(0.5, 0.8, t)),
    },
  };
}

/**
 * The winding clips end as they began and can repeat. Death ends in a different pose and can't be
 * looped.
 */
const clips = (): Clips =>
  looseClips(rig, {
    Idle: [3, 18, winding(7, 0)],
    Ready: [1.8, 16, winding(10, -4, 6)],
    Turn: [1.4, 16, winding(16, 4)],
    Walk: [1.2, 16, winding(22, 16)],
    Run: [0.7, 16, winding(28, 34)],
    Attack: [0.8, 24, strike],
    Attack_2: [0.9, 24, lash],
    Hit: [
      0.4,
      10,
      (t) => ({
        move: [0, 0, 0],
        turns: { neck_1: turn(-22 * sin(PI * t)), neck_2: turn(-14 * sin(PI * t)), head: turn(26 * sin(PI * t)) },
      }),
    ],
    Cast: [1.2, 16, winding(9, -10, 14)],
    Death: [1.2, 30, felled],
  });

/** Its colours run from the back to the belly. */
export function serpentOf(colors: Palette, more: (skin: Field) => Part[]): Figure {
  // Kept apart because it is used twice: blended into the body, and given to beastEyes as the
  // surface the eyes sit on.
  const skull = mirrored(
    form(
      ball([0, 1.64, 0.12], [0.135, 0.11, 0.17]),
      grow(0.05, block([0, 1.625, 0.34], [0.08, 0.04, 0.13], 0.036)),
      grow(0.02, limb([0.04, 1.71, 0.26], [0.11, 1.72, 0.12], 0.026)),
    ),
  );
  const body = form(chain(...Object.values(SPINE).map((at, i) => [...at, THICK[i]])), grow(0.05, skull));
  const parts = [
    solid('scale', alongBody, 2400, body, {
      cell: 0.018,
      softness: 0.05,
      // An upward face gets 0.05 and a downward one 0.75. On the reared neck the belly faces
      // forward, so faces looking ahead above 0.5 gain 0.55 and reach 0.95.
      tone: ({ y, normal }) =>
        0.4 - 0.35 * normal[1] + 0.55 * smoothstep(0.1, 0.8, normal[2]) * smoothstep(0.25, 0.5, y),
      importance: (_x, y) => (y > 1.5 ? 3 : 1),
    }),
    solid('scale', 'jaw', 120, mirrored(limb([0.06, 1.555, 0.14], [0.035, 1.555, 0.42], 0.05, 0.03)), {
      cell: 0.011,
      loose: true,
      // Equal to the tone of the throat, 0.4 + 0.55, so that jaw and neck match.
      tone: () => 0.95,
    }),
    mouth([0, 1.58, 0.26], [0.07, 0.024, 0.15]),
    ...onBoth(
      'bone',
      'head',
      spike([0.05, 1.6, 0.42], [0.055, 1.49, 0.44], 0.016),
      ...several(3, (i) => spike([0.07, 1.595, 0.36 - i * 0.05], [0.074, 1.545, 0.36 - i * 0.05], 0.011)),
    ),
    ...beastEyes(skull, { at: [0.1, 1.68, 0.21], yaw: 56, size: 0.036, round: 0.66, pupil: [0.13, 0.44] }),
    ...more(body),
  ];
  // The caller's colours are spread last and win over the beast defaults under the same key.
  return { pieces: sculpt(parts, rig), rig, clips: clips(), palette: { ...beastColors, ...colors } };
}
