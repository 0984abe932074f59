// Crabs walk on a spider's rig, less its first pair of legs. Their claws hang where its fangs do, and rise as those open.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { barnacles, skullAt } from '../foes/trappings';
import { type Figure, type Part, sculpt, shaped, solid } from '../kit/body';
import { ball, melt, mirrored } from '../kit/field';
import { bead, joinShapes, placed, tube } from '../kit/grids';
import { between, REST, several, stray, turn } from '../kit/maths';
import { dye, type Palette } from '../kit/paint';
import { cord, horn, on, onBoth, rod, spike } from '../kit/sketch';
import { coat } from './beastFigure';
import { spiderClips, spiderOf } from './spiderRig';
import { crystal } from './stones';
import { beastColors } from './wolf';

/**
 * Made once and shared by all the crabs, which take their legs, rig and clips from it. A change
 * for one is a change for all.
 */
const crabLegs = spiderOf(0.6, 0.17);

/** The left claw, or with k = -1 the right. */
function claw(k: number, size: number): Part[] {
  // A larger claw sits farther out: x = 0.445 at size 0.9 and 0.505 at size 2.1.
  const wrist = [0.4 + 0.05 * size, 0.36, 0.5];
  // Modelled about the origin and pointing along +z, so that it can be scaled and turned before it
  // is moved to the wrist. The upper finger reaches 0.36 and the lower 0.32.
  const pincer = joinShapes(
    bead([0, 0, 0.07], [0.075, 0.095, 0.12], 8),
    horn(0.05, [0, 0.05, 0.13], [0, 0.1, 0.24], [0, 0.03, 0.36]),
    horn(0.045, [0, -0.04, 0.13], [0, -0.07, 0.23], [0, -0.02, 0.32]),
  );
  // The cord ends exactly at `wrist`, where the pincer is placed, so the two stay joined at any
  // size.
  const arm = joinShapes(
    cord(0.042, [0.15, 0.36, 0.3], [0.38, 0.32, 0.34], wrist),
    placed(pincer, wrist, turn(-14, -32), size),
  );
  // The arm is modelled for the left side; scaling x by k = -1 flips it over for the right.
  return [
    shaped('shell', k > 0 ? 'fang.l' : 'fang.r', () => placed(arm, [0, 0, 0], REST, [k, 1, 1]), {
      // Pales toward the tips. The upper limit moves with `size`, at z = 0.82 for size 0.9 and
      // 1.09 for 1.8, so a great claw is not pale over its whole length.
      tone: ({ z }) => 0.4 + smoothstep(0.5, 0.55 + 0.3 * size, z) * 0.6,
    }),
  ];
}

/**
 * `great` sizes the right claw, while the left stays at 0.9. `shell` holds the colours for `coat`,
 * and `back` is whatever the crab carries, already bound to bones.
 */
function crab(great: number, shell: number[], back: Part[], colors: Palette = {}): Figure {
  const carapace = mirrored(
    melt(
      0.05,
      ball([0, 0.44, 0.08], [0.4, 0.15, 0.31]),
      ball([0, 0.34, 0.1], [0.26, 0.1, 0.24]),
      ball([0.13, 0.53, 0.08], [0.13, 0.07, 0.16]),
    ),
  );
  // The spikes follow the curve of the carapace: from front to back they run over z = 0.295 to
  // 0.04, and the squared term draws the foremost in to x = 0.214 from 0.34.
  const rim = several(4, (i) =>
    spike([0.34 - i * i * 0.014, 0.45, 0.04 + i * 0.085], [0.54 - i * i * 0.022, 0.5, 0.05 + i * 0.125], 0.045),
  );
  // `with` gives back a copy, so bending a leg here leaves the shared foot points of `crabLegs` as
  // they were. The dark pupils are set 0.025 ahead of the eyeballs, or they would be buried in
  // them.
  const parts = [
    solid('shell', 'body', 600, carapace, { cell: 0.014, tone: ({ normal }) => 0.6 - 0.36 * normal[1] }),
    ...onBoth('shell', 'body', ...rim),
    ...onBoth('shell', 'head', rod([0.07, 0.48, 0.33], [0.1, 0.65, 0.38], 0.018)),
    ...onBoth('bone', 'head', bead([0.1, 0.67, 0.38], 0.042), bead([0.035, 0.37, 0.37], [0.035, 0.05, 0.025], 5)),
    ...onBoth('dark', 'head', bead([0.104, 0.675, 0.405], 0.026, 5)),
    ...claw(1, 0.9),
    ...claw(-1, great),
    ...crabLegs.legs
      .filter(({ i }) => i > 0)
      .flatMap(({ a, b, hip, knee, foot }) => [
        ...on('shell', a, rod(hip, knee, 0.055, 0.05, 6)),
        shaped(
          'shell',
          b,
          () =>
            joinShapes(
              bead(knee, 0.05, 6),
              horn(0.05, knee, between(knee, foot.with(1, 0.62), 0.8).with(1, 0.32), foot),
            ),
          { tone: ({ y }) => 1 - y * 1.2 },
        ),
      ]),
    ...back,
  ];
  const { rig } = crabLegs;
  // `colors` is spread last, so a crab may replace a common colour as well as add its own.
  return {
    pieces: sculpt(parts, rig),
    rig,
    clips: spiderClips(crabLegs),
    palette: { ...beastColors, shell: coat(...shell), ...colors },
  };
}

/**
 * Its right claw is twice the size of the left, 1.8 against 0.9.
 */
export const shoreCrab = () =>
  crab(
    1.8,
    [0xa83028, 0xe86040, 0xf8a070, 0xfff0d8],
    [...barnacles('body', [0.16, 0.58, 0], 0.09, 6), ...barnacles('body', [-0.2, 0.56, 0.06], 0.06, 3)],
  );

/** It has moved into a whelk. */
export function shoalScuttler(): Figure {
  // A spiral given as points with a radius. `left` falls from 1 towards 0 and shrinks both the
  // coil and the tube, from 0.205 to about 0.014, while the centre rises and drifts back. At 1.05
  // radians a step, the 22 points make some three and a half turns.
  const whorls = several(22, (i) => {
    const left = 1 - i / 22;
    return [
      0.15 * left * Math.sin(i * 1.05),
      0.6 + 0.62 * (1 - left ** 1.5),
      -0.04 - 0.4 * (1 - left) + 0.15 * left * Math.cos(i * 1.05),
      0.2 * left + 0.005,
    ];
  });
  const whelk = shaped('whelk', 'body', () => tube(whorls, 8), {
    tone: ({ along }) => 0.5 + 0.5 * Math.sin(along * 60),
  });
  return crab(1.3, [0x14243c, 0x28507c, 0x5888a8, 0xe8c890], [whelk], { whelk: coat(0x5c2828, 0xa84838, 0xf0b48c) });
}

/** Under the ribs of something larger that he has outlived, with the shallows' amethyst grown between them. */
export function oldMarrowshell(): Figure {
  // Each rib bows out to x = 0.42 and comes in to 0.14, so with its twin it leaves an opening over
  // the back.
  const ribs = several(4, (i) =>
    horn(0.036, [0.34, 0.48, 0.2 - i * 0.12], [0.42, 0.8, 0.16 - i * 0.15], [0.14, 1.08 - i * 0.06, 0.1 - i * 0.17]),
  );
  // Foot and tip use the same `stray` values with a larger factor for the tip, so the crystals
  // splay outward from the middle and do not cross at random.
  const geode = several(7, (i) =>
    crystal(
      [0.12 * stray(i), 0.52, 0.1 * stray(i + 7)],
      [0.24 * stray(i), 0.86 + 0.1 * stray(i + 3), 0.26 * stray(i + 7)],
      0.055,
    ),
  );
  const back = [
    ...onBoth('bone', 'body', ...ribs),
    ...on('amethyst', 'body', ...geode),
    ...skullAt('body', [0, 0.6, 0.27], 0.075),
  ];
  return crab(2.1, [0x485c88, 0x80a8cc, 0xb8d4e4, 0xf4f0e4], back, { amethyst: dye(0xa058e8) });
}
