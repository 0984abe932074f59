// A striped runner with a crest of feathers: wild, or under a saddle.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, type Part, sculpt, shaped, solid } from '../kit/body';
import { ball, block, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import { along, bump, plus, several } from '../kit/maths';
import type { Rig } from '../kit/rig';
import { horn, onBoth, spike } from '../kit/sketch';
import { coat } from './beastFigure';
import { mouth } from './beastParts';
import { blade, plumage } from './hide';
import { beastEyes, onSkin } from './quadruped';
import { aboveTheHock, drumstick, type RunnerFrame, runnerClips, runnerRig, talons } from './runner';
import { beastColors } from './wolf';

/**
 * Y is up and z ahead; the leg is given for one side only. Rig, thighs, tail and talons are all
 * built from these points, but trunk, neck, skull and arm have numbers of their own and must be
 * moved by hand.
 */
export const RAPTOR: RunnerFrame = {
  hips: [0, 1.04, -0.14],
  chest: [0, 1.08, 0.36],
  neck: [0, 1.22, 0.62],
  head: [0, 1.74, 0.86],
  jaw: [0, 1.68, 0.92],
  tail: [
    [0, 1.08, -0.5],
    [0, 1.08, -1],
    [0, 1.1, -1.5],
    [0, 1.22, -2],
  ],
  leg: [
    [0.2, 1, -0.24],
    [0.25, 0.64, 0.06],
    [0.24, 0.36, -0.26],
    [0.23, 0.05, -0.08],
  ],
  girth: 0.27,
};

/**
 * Kept apart from the whole body so that the quills can be set on the back alone.
 */
export const raptorTrunk = melt(
  0.12,
  ball([0, 1.02, 0.28], [0.26, 0.29, 0.38]),
  ball([0, 1.05, -0.2], [0.24, 0.255, 0.42]),
);
const neck = chain([0, 1.12, 0.52, 0.19], [0, 1.42, 0.74, 0.135], [0, 1.72, 0.84, 0.115]);
/**
 * The ridge over the eye is given on one side; the other comes from `mirrored` in raptorBody.
 */
export const raptorSkull = melt(
  0.05,
  ball([0, 1.8, 0.95], [0.135, 0.13, 0.17]),
  block([0, 1.765, 1.18], [0.076, 0.06, 0.19], 0.05),
  limb([0.05, 1.875, 1.1], [0.11, 1.905, 0.98], 0.028),
);
/**
 * One radius for each point of the tail, thinning to its tip. A fifth point would need a fifth
 * radius, or it gets undefined.
 */
const tail = chain(...RAPTOR.tail.map((point, i) => [...point, [0.19, 0.125, 0.07, 0.02][i]]));
const arm = chain([0.2, 0.98, 0.52, 0.07], [0.25, 0.8, 0.54, 0.046], [0.2, 0.8, 0.76, 0.036]);
const raptorBody = mirrored(
  form(
    raptorTrunk,
    grow(0.08, neck),
    grow(0.04, raptorSkull),
    grow(0.1, tail),
    grow(0.03, arm),
    grow(0.05, drumstick(RAPTOR, [0.2, 0.125, 0.064])),
  ),
);

export function raptorParts(rig: Rig): Part[] {
  const backbone = [[0, 1.62, 0.8], [0, 1.2, 0.56], [0, 1.05, 0.1], ...RAPTOR.tail.map((at) => plus(at, [0, 0, 0.1]))];
  // From the head to just short of the tail's tip, as i / 19 ends at 18/19. The first four are
  // short ones of 0.24; from there the length shrinks from 0.392 to 0.154 so that they fit the
  // thinning tail.
  const stripes = several(19, (i) => {
    const { at } = onSkin(raptorBody, along(backbone, i / 19), [0.12, i < 4 ? 0.5 : 1, i < 4 ? -1 : 0]);
    return tuft(raptorBody, at, [1, -0.9, i < 4 ? 0.6 : -0.15], i < 4 ? 0.24 : 0.46 - i * 0.017, 0.05, 0.004);
  });
  // Each sits lower and further back than the one before. The tips drop by the square of i, from
  // 2.22 to 1.82, which rounds the crest off behind.
  const crest = several(6, (i) =>
    blade([0, 1.9 - i * 0.035, 0.96 - i * 0.04], [0, 2.22 - i * i * 0.016, 0.8 - i * 0.075], 0.05, [1, 0, 0]),
  );
  // One side of the fan at the end of the tail, mirrored below. The tips draw in from 0.24 to 0.06
  // as they go back, so it closes to a point.
  const vane = several(5, (i) =>
    blade(
      [0.02, 1.13 + i * 0.02, -1.55 - i * 0.1],
      [0.24 - i * 0.045, 1.2 + i * 0.035, -1.85 - i * 0.11],
      0.05,
      [0, 1, 0],
    ),
  );
  // Body and stripes share this, so the stripes move with the skin they lie on.
  const flesh = aboveTheHock(rig);
  const red = { tone: ({ along }: { along: number }) => along, shade: lockShade };
  return [
    solid('scale', flesh, 3000, raptorBody, {
      cell: 0.016,
      softness: 0.045,
      // 0.1 where the skin faces up, 0.9 where it faces down. Below y 0.7 the legs lose up to 0.3
      // more, in full from 0.4 down; the edges are given high to low to turn the step round.
      tone: ({ y, normal }) => 0.5 - 0.4 * normal[1] - 0.3 * smoothstep(0.7, 0.4, y),
      importance: (_x, y) => (y > 1.65 ? 3 : 1),
    }),
    shaped('stripe', flesh, () => ({ ...strands(stripes, FUR, { mirror: true }), root: undefined }), {
      softness: 0.045,
      tone: () => 0.4,
    }),
    shaped('stripe', 'head', () => strands(crest, FUR), red),
    shaped('stripe', 'tail_3', () => strands(vane, FUR, { mirror: true }), red),
    solid('scale', 'jaw', 120, mirrored(limb([0.045, 1.675, 0.94], [0.022, 1.672, 1.31], 0.058, 0.032)), {
      cell: 0.01,
      loose: true,
      tone: () => 0.95,
    }),
    mouth([0, 1.7, 1.08], [0.062, 0.028, 0.18]),
    ...onBoth(
      'bone',
      'head',
      ...several(5, (i) => spike([0.064, 1.725, 1.32 - i * 0.055], [0.068, 1.665, 1.315 - i * 0.055], 0.013)),
    ),
    ...onBoth(
      'bone',
      'chest',
      ...several(3, (i) =>
        horn(0.016, [0.17 + i * 0.03, 0.8, 0.78], [0.16 + i * 0.04, 0.77, 0.86], [0.16 + i * 0.04, 0.69, 0.87]),
      ),
    ),
    ...onBoth('dark', 'head', bead([0.04, 1.805, 1.345], 0.014, 5)),
    ...beastEyes(raptorBody, { at: [0.105, 1.835, 1.05], yaw: 56, size: 0.042, round: 0.65, pupil: [0.14, 0.46] }),
    ...talons(RAPTOR, 'scale', 0.055),
  ];
}

/**
 * The same speeds as the trot and gallop of the four-legged beasts, with slower steps: a walking
 * cycle covers 2.5 * 0.8 = 2 metres.
 */
const WALK = { speed: 2.5, seconds: 0.8, stance: 12 / 24 };
const RUN = { speed: 7, seconds: 0.52, stance: 7 / 24 };

/** The wild one has quills down its back where the saddle would be, and fans them on its arms. */
export function wildRaptor(): Figure {
  // Parts, sculpting and clips must all get this one rig, since they name its joints.
  const rig = runnerRig(RAPTOR);
  const quills = several(9, (i) => {
    // Thrown upwards from inside the trunk. On raptorBody the foremost could come out on the neck
    // instead.
    const { at } = onSkin(raptorTrunk, [0, 1.05, 0.42 - i * 0.11], [0, 1, 0]);
    // The root starts 0.03 under the skin so that no gap shows.
    return blade(plus(at, [0, -0.03, 0]), plus(at, [0, 0.16 + 0.2 * bump(i, 4, 3), -0.24]), 0.055, [1, 0, 0]);
  });
  const fans = several(4, (i) =>
    blade([0.24, 0.82, 0.72 - i * 0.06], [0.4, 0.6 + i * 0.04, 0.5 - i * 0.1], 0.045, [1, 0.4, 0]),
  );
  const parts = [...raptorParts(rig), plumage('stripe', ['hips', 'chest'], quills), plumage('stripe', 'chest', fans)];
  // `scale` and `stripe` are the names the parts above ask for. They follow the spread so that
  // they win over any beast colours of the same name.
  const palette = {
    ...beastColors,
    scale: coat(0x5c5488, 0x8c84b8, 0xbcb4dc, 0xece8f4),
    stripe: coat(0x3c6ca8, 0x68c0e0, 0xd0f4ff),
  };
  return { pieces: sculpt(parts, rig), rig, palette, clips: runnerClips(rig, WALK, RUN) };
}
