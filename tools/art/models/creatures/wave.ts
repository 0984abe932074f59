// The water elemental: a wave that stands, with arms, for ever about to break over its own face.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, sculpt, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, keepHeights, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { HAIR, lock, strands } from '../kit/locks';
import { between, plus, several, stray } from '../kit/maths';
import { glow } from '../kit/paint';
import { type BoneRow, makeRig, sides } from '../kit/rig';
import { horn, on, onBoth } from '../kit/sketch';
import { coat } from './beastFigure';
import { type Build, elementalClips, elementalRig } from './elementalRig';
import { beastEyes } from './quadruped';
import { beastColors } from './wolf';

/**
 * Sculpts a standing column of water with two arms, a curling crest and foam, and returns it with
 * its rig, clips and palette. The joint places in build feed the rig, the arm bones, the arms of
 * the body field and the foam at the fists, so these move together. Crest, whirl and eyes are set
 * in plain coordinates and must be moved by hand. The parts are sculpted against the same rig that
 * the clips are made for.
 */
const { cos, sin } = Math;

const build: Build = {
  hips: [0, 0.62, -0.06],
  chest: [0, 1, -0.04],
  head: [0, 1.46, 0.08],
  halo: [0, 0.8, 0],
  arm: [
    [0.4, 1.34, 0],
    [0.62, 1.02, -0.02],
    [0.66, 0.68, 0.14],
  ],
};
/** All of it sinks but the foam. */
const PUDDLE = {
  hips: -0.1,
  chest: -0.4,
  head: -0.46,
  arm: -0.2,
  forearm: -0.12,
  fist: -0.08,
  halo: 0.02,
  whirl: -0.7,
  core: -1,
};

export function standingWave(): Figure {
  const [shoulder, elbow, fist] = build.arm;
  // Two ends of a bone, then its thickness. The keys are also the list of bones the body is bound
  // to, so a new row changes how the skin follows.
  const bones: Record<string, BoneRow> = {
    root: [[0, -0.1, 0], [0, 0.1, 0], 0.4, 0.2],
    hips: [[0, 0.5, -0.06], [0, 0.75, -0.06], 0.22],
    chest: [[0, 1.05, 0], [0, 1.25, 0], 0.36],
    head: [[0, 1.6, 0.08], [0, 1.8, 0.15], 0.26],
    ...sides<BoneRow>((s, k) => {
      // The build holds the left arm; k flips x for the right, and with copies the point, so build
      // itself stays as it is.
      const [a, b, c] = build.arm.map((place) => place.with(0, k * place[0]));
      return { [`arm${s}`]: [between(a, b, 0.2), b, 0.15, 0.11], [`forearm${s}`]: [b, c, 0.11, 0.19] };
    }),
  };
  const rig = makeRig(elementalRig(build).joints, bones);
  const body = mirrored(
    form(
      melt(
        0.16,
        ball([0, 0, -0.04], [0.5, 0.12, 0.56]),
        chain([0, 0.1, 0, 0.2], [0, 0.5, -0.1, 0.17], [0, 0.9, -0.08, 0.26]),
        ball([0, 1.22, -0.02], [0.42, 0.32, 0.29]),
      ),
      grow(0.1, ball([0, 1.58, 0.08], [0.25, 0.26, 0.25])),
      grow(0.07, chain([...shoulder, 0.16], [...elbow, 0.1], [...fist, 0.19])),
      keepHeights(0, 3),
    ),
  );
  const crest = several(7, (i) => {
    // The middle strip stands highest: high is 1 at i = 3 and 0.595 at either end, so the tops run
    // from 2.2 down to about 1.88.
    const [x, high] = [(i - 3) * 0.095, 1 - 0.045 * (i - 3) ** 2];
    const path = [
      [x * 0.8, 0.9, -0.22],
      [x * 1.35, 1.45, -0.36],
      [x * 1.6, 1.4 + 0.62 * high, -0.26],
      [x * 1.7, 1.4 + 0.8 * high, 0.12],
      [x * 1.7, 1.4 + 0.62 * high, 0.44],
    ];
    return lock(path, [0.07, 0.13, 0.15, 0.13, 0.01], ([, y, z]) => [x, y - 1.5, z - 0.05], 0.5, 9);
  });
  // Nearly one turn round the waist, drawn in from 0.4 to about 0.23 and out again. The thickness
  // follows half a sine wave, thin at both ends; a tenth point would pass PI and make it negative.
  const spiral = (from: number) =>
    tube(
      several(9, (i) => [
        (0.4 - 0.17 * sin(i * 0.33)) * sin(from + i * 0.75),
        0.06 + i * 0.09,
        (0.4 - 0.17 * sin(i * 0.33)) * cos(from + i * 0.75) - 0.06,
        0.04 * sin((i + 0.4) * 0.37),
      ]),
      5,
    );
  const froth = (count: number, at: (i: number) => number[], size: number) =>
    several(count, (i) => bead(at(i), size * (1 + 0.35 * stray(i)), 6));
  // Eleven steps of 0.571 come to 6.28, a full circle, so the count and the step must change
  // together. Each horn trails sideways by 0.22 a point as it goes out.
  const splash = (i: number) =>
    horn(
      0.07,
      ...[
        [0.4, 0.07],
        [0.54, 0.12],
        [0.6, 0.24 + 0.06 * stray(i)],
      ].map(([far, y], j) => [far * sin(i * 0.571 - j * 0.22), y, far * cos(i * 0.571 - j * 0.22)]),
    );
  const parts = [
    solid('water', Object.keys(bones), 2000, body, {
      cell: 0.02,
      softness: 0.09,
      // Paler with height, with slanting bands. The angle is doubled, so where atan2 wraps at the
      // back it jumps by two whole turns and the bands show no seam.
      tone: ({ x, y, z, normal }) => 0.2 + 0.16 * y + 0.14 * normal[1] + 0.14 * sin(y * 13 + Math.atan2(x, z) * 2),
      shade: ({ open }) => 0.5 + 0.3 * open,
    }),
    shaped(
      'water',
      (_x, y) => ({ head: smoothstep(1.3, 1.7, y), chest: smoothstep(1.7, 1.3, y) }),
      () => strands(crest, HAIR),
      {
        tone: ({ along }) => 0.25 + 0.9 * along ** 1.5,
        shade: () => 0.75,
      },
    ),
    ...on(
      'foam',
      'head',
      ...froth(9, (i) => [(i - 4) * 0.13, 2.02 - 0.018 * (i - 4) ** 2 + 0.06 * stray(i), 0.52], 0.026),
    ),
    ...on('foam', 'whirl', ...several(11, splash)),
    shaped('water', 'whirl', () => joinShapes(spiral(0), spiral(3.1)), { tone: () => 0.8, shade: () => 0.75 }),
    ...on(
      'water',
      'halo',
      ...froth(5, (i) => [0.44 * sin(i * 1.257), 0.8 + 0.1 * stray(i), 0.44 * cos(i * 1.257)], 0.036),
    ),
    ...onBoth(
      'foam',
      'forearm.l',
      ...several(3, (i) =>
        horn(
          0.06,
          plus(fist, [0.1, 0.04, (i - 1) * 0.08]),
          plus(fist, [0.2, 0.16, (i - 1) * 0.13 - 0.06]),
          plus(fist, [0.17, 0.32, (i - 1) * 0.14 - 0.14]),
        ),
      ),
    ),
    ...beastEyes(body, { at: [0.1, 1.6, 0.3], yaw: 20, size: 0.075, pupil: [0, 0] }),
  ];
  // The shared colours come first, so that dark and eye below replace them.
  const palette = {
    ...beastColors,
    water: coat(0x1f5ca4, 0x3a9ad8, 0x86d8f0, 0xf0fcff),
    foam: coat(0xc8ecf8, 0xf4fcff),
    dark: coat(0x1a3c78),
    eye: glow(0xd8fbff),
  };
  return { pieces: sculpt(parts, rig), rig, clips: elementalClips(rig, PUDDLE), palette };
}
