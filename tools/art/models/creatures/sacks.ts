// Two sacks of the fen: the widow's egg, which splits, and the bog bloat, which swells until it bursts.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, sculpt, shaped, solid } from '../kit/body';
import { ball, carve, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { pawPath } from '../kit/gait';
import { bead, drape, joinShapes } from '../kit/grids';
import { along, curve, minus, plus, several, stray, times, turn, unit, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { type JointRow, makeRig, type WeightRule } from '../kit/rig';
import { cord, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { coat } from './beastFigure';
import { type LooseMotion, looseClips } from './looseClips';
import { beastEyes, onSkin } from './quadruped';
import { beastColors } from './wolf';

const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;

/**
 * Sets the number of joints, skins and turns alike, which are matched by the index in their names.
 */
const PETALS = 5;
/** [radius, y] from the foot to the twisted tip. */
const EGG = [
  [0.2, 0.05],
  [0.36, 0.26],
  [0.36, 0.52],
  [0.22, 0.78],
  [0.07, 0.92],
  [0.015, 1],
];

export function eggSac(): Figure {
  // Angle 0 faces +z and grows towards +x. The share v is held between 0 and 1, so a caller may
  // overshoot the foot or the tip; lift pushes the point outwards from the axis.
  const onEgg = (angle: number, v: number, lift = 0) => {
    const [radius, y] = along(EGG, Math.min(1, max(0, v)));
    return [(radius + lift) * sin(angle), y, (radius + lift) * cos(angle)];
  };
  const middleOf = (i: number) => (TURN * i) / PETALS;
  const joints: Record<string, JointRow> = {
    root: [null, [0, 0, 0]],
    base: ['root', [0, 0.05, 0]],
    yolk: ['base', [0, 0.4, 0]],
  };
  // The petals hinge low on the shell and hang from the base, so rocking the base carries them and
  // the yolk together.
  for (let i = 0; i < PETALS; i++) joints[`petal_${i}`] = ['base', onEgg(middleOf(i), 0.08)];
  const rig = makeRig(joints, {});
  const petals = several(PETALS, (i) => {
    // The twist depends on v alone, so the right edge of one petal and the left edge of the next
    // follow the same line. At the tip it comes to half a radian.
    const seam = (u: number, v: number) => middleOf(i + u - 0.5) + 0.5 * v * v;
    // The bulge is 0 along the four edges and largest in the middle, which lets neighbouring
    // petals meet when shut.
    const skin = (u: number, v: number) => onEgg(seam(u, v), 0.02 + v * 0.96, 0.03 * sin(PI * u) * sin(PI * v));
    const vein = cord(0.011, ...several(6, (j) => onEgg(seam(0, j / 6), j / 6, 0.004)));
    const threads = several(3, (j) =>
      cord(
        0.007,
        ...several(3, (n) => plus(times(skin(n / 2, 0.2 + j * 0.17 + n * 0.04 * stray(i + j)), 1.03), [0, -0.01, 0])),
      ),
    );
    return [
      shaped('silk', `petal_${i}`, () => drape(skin, [0, 1], [0, 1], 4, 9, 0.016), { tone: ({ y }) => y }),
      ...on('vein', `petal_${i}`, vein),
      ...on('thread', `petal_${i}`, ...threads),
    ];
  }).flat();
  // A skirt of web moors it to the ground.
  const spoke = (i: number, share: number) => {
    // The index is wrapped for the stray length, so spoke 11 falls on spoke 0 and the rings of
    // thread close. A spoke starts 0.34 out at a height of 0.272 and comes down to 0.012.
    const [angle, far] = [(TURN * i) / 11, 0.34 + share * (0.4 + 0.1 * stray(i % 11))];
    return [far * sin(angle), 0.012 + 0.26 * (1 - share) ** 2, far * cos(angle)];
  };
  const moorings = several(11, (i) =>
    joinShapes(
      cord(0.008, spoke(i, 0), spoke(i, 0.5), spoke(i, 1)),
      ...[0.3, 0.6].map((share) => rod(spoke(i, share), spoke(i + 1, share), 0.005, 0.005, 3)),
    ),
  );
  const parts = [
    ...petals,
    ...on('thread', 'root', ...moorings),
    ...on(
      'silk',
      'root',
      vessel([0, 0, 0], [0.4, 0], [0.33, 0.07], [0.2, 0.12]),
      bead([0.36, 0.11, 0.24], 0.11),
      bead([-0.4, 0.09, -0.12], 0.09),
    ),
    ...on('vein', 'yolk', bead([0, 0.4, 0], [0.24, 0.3, 0.24])),
  ];
  // Builds the pose that the three clips share: an angle for each petal, a rock of the whole egg
  // and a drop of the yolk.
  const opened = (degrees: (i: number) => number, rock = 0, sunk = 0) => ({
    move: [0, 0, 0],
    shifts: { yolk: [0, -sunk, 0] },
    turns: {
      base: turn(rock, 0, rock * 0.6),
      ...Object.fromEntries(
        several(PETALS, (i) => {
          // A turn is written out by hand about the level axis that touches the shell at the
          // petal's middle, so that a positive angle tips it outwards. Halving the angle is part
          // of the quaternion form: petal 0 at 76 degrees gives [0.616, 0, 0, 0.788].
          const half = (degrees(i) * PI) / 360;
          return [`petal_${i}`, [cos(middleOf(i)) * sin(half), 0, -sin(middleOf(i)) * sin(half), cos(half)]];
        }),
      ),
    },
  });
  // Cracks by 5 degrees, flings open to 84, springs back to 68 and settles at 76.
  const split = curve([0, 0], [0.2, 5], [0.5, 84], [0.7, 68], [1, 76]);
  // In Idle the petal angle stays between 0 and 2.4 degrees, so no petal closes past its rest. The
  // shiver sets in after 0.6 and fades to nothing at the end, which keeps the loop smooth. In
  // Death the yolk sinks by 0.56, taking its centre from 0.4 to 0.16 below the ground.
  const clips = looseClips(rig, {
    Idle: [
      2.4,
      24,
      (t) =>
        opened(
          (i) => 1.2 + 1.2 * sin(TURN * 2 * t + i),
          2.5 * sin(TURN * 4 * t) * smoothstep(0.6, 0.75, t) * (1 - t) * 4,
        ),
    ],
    Hit: [0.4, 12, (t) => opened(() => 1 + 6 * sin(PI * t), -12 * sin(TURN * t) * (1 - t))],
    Death: [0.7, 18, (t) => opened((i) => split(t) * (1 + 0.1 * stray(i)), 0, 0.56 * smoothstep(0.3, 0.8, t))],
  });
  const palette = { silk: coat(0x9484a8, 0xd0c4dc, 0xf4eef0), thread: dye(0xf4eef0), vein: glow(0xa6e05a) };
  return { pieces: sculpt(parts, rig), rig, clips, palette };
}

/**
 * The centre for the body joint, the hide weights and the rays that find the skin; moving it moves
 * them together.
 */
const BELLY = [0, 0.74, 0];
/** The hide hangs on six joints, one each way: moved apart, they blow it up. */
const HIDE: Record<string, Vec> = {
  left: [1, 0, 0],
  right: [-1, 0, 0],
  top: [0, 1, 0],
  under: [0, -1, 0],
  front: [0, 0, 1],
  rear: [0, 0, -1],
};
/**
 * The order matters. It goes round the body, so even and odd places are the diagonal pairs that
 * step together, and the first two are the fore stumps. Step functions receive this index.
 */
const STUMPS: Record<string, Vec> = {
  'fore.l': [0.33, 0, 0.28],
  'fore.r': [-0.33, 0, 0.28],
  'hind.r': [-0.33, 0, -0.28],
  'hind.l': [0.33, 0, -0.28],
};
/** Seconds from its death to the burst of its spores. */
const FUSE = 1.5;
/**
 * Together with the fuse this puts the burst at 0.75 of the clip.
 */
const DEATH_SECONDS = 2;

/**
 * The hide joints hang from the body and lean with it. The stumps hang from the root, so the lean
 * does not turn them.
 */
const bloatRig = makeRig(
  {
    root: [null, [0, 0, 0]],
    body: ['root', BELLY],
    ...Object.fromEntries(Object.entries(HIDE).map(([name, way]) => [name, ['body', plus(BELLY, times(way, 0.5))]])),
    ...Object.fromEntries(Object.entries(STUMPS).map(([name, at]) => [name, ['root', at]])),
  },
  {},
);
/**
 * Weighs a point by how far its direction from the centre agrees with each joint's way; joints on
 * the far side get 0. A point towards [0.6, 0.8, 0] gets about 0.46 for left and 0.72 for top.
 */
const onHide: WeightRule = (x, y, z) => {
  const out = unit(minus([x, y, z], BELLY));
  return Object.fromEntries(
    Object.entries(HIDE).map(([name, way]) => [
      name,
      max(0, out[0] * way[0] + out[1] * way[1] + out[2] * way[2]) ** 1.5,
    ]),
  );
};

/** `wide` and `tall` are the metres by which it has grown each way. */
function bloated(move: Vec, lean: Vec, wide: number, tall: number, step: (i: number) => Vec = () => [0, 0, 0]) {
  // Top and under move by tall, the other four by wide. The body is also raised by 0.8 of tall,
  // which offsets most of the drop below: with tall at 0.1 the top rises 0.18 and the underside
  // sinks 0.02.
  const hide = Object.entries(HIDE).map(([name, way]) => [name, times(way, way[1] ? tall : wide)]);
  const stumps = Object.keys(STUMPS).map((name, i) => [name, step(i)]);
  return {
    move: plus(move, [0, tall * 0.8, 0]),
    turns: { body: turn(...lean) },
    shifts: Object.fromEntries([...hide, ...stumps]),
  };
}

const breathing =
  (deep: number): LooseMotion =>
  (t) =>
    bloated([0, 0, 0], [0, 0, 2 * sin(TURN * t)], deep * (1 + sin(TURN * t)), deep * cos(TURN * t));
const waddling =
  (speed: number, seconds: number, stance: number): LooseMotion =>
  (t) => {
    // Bounces twice in a cycle, once for each pair of stumps, and trades width for height as it
    // goes. The speed also serves as the forward lean in degrees, 2.5 at a walk and 7 at a run.
    const bounce = sin(2 * TURN * t);
    return bloated([0, 0.03 * bounce, 0], [speed, 0, 7 * sin(TURN * t)], -0.03 * bounce, 0.04 * bounce, (i) => {
      const { y, z } = pawPath(
        t + (i % 2) / 2,
        { speed, seconds, stance },
        { ahead: 0, lift: 0.1, land: 0, leave: 0, fold: 0 },
      );
      return [0, y, z];
    });
  };
const bumping: LooseMotion = (t) => {
  // Draws back to -0.5, then strikes. At 1 the body is 0.34 ahead and leans 20 degrees, 0.09 wider
  // and 0.06 flatter, with the fore stumps moved further than the hind ones.
  const ahead = curve([0, 0], [0.3, -0.5], [0.45, 1], [0.58, 1.05], [1, 0])(t);
  return bloated([0, 0, 0.34 * ahead], [20 * ahead, 0, 0], 0.04 + 0.05 * ahead, 0.04 - 0.1 * ahead, (i) => [
    0,
    0,
    (i < 2 ? 0.26 : 0.14) * ahead,
  ]);
};
const bursting: LooseMotion = (t) => {
  const seconds = t * DEATH_SECONDS;
  // The swelling speeds up towards the fuse and the tremble grows with it. At 1.5 seconds the
  // first term is 0.5 and the tremble takes off about 0.045.
  const swollen = 0.5 * (seconds / FUSE) ** 1.4 + 0.03 * seconds * sin(seconds * 24);
  // Goes from 0 to 1 between 1.46 and 1.64 seconds. It blends the swollen size into the flat rest
  // of the hide, stills the shaking and slides the stumps outwards.
  const spent = smoothstep(FUSE - 0.04, FUSE + 0.14, seconds);
  const [wide, tall] = [swollen + (0.12 - swollen) * spent, swollen + (-0.46 - swollen) * spent];
  return bloated([0, -0.26 * spent, 0], [0, 0, 4 * sin(seconds * 17) * (1 - spent)], wide, tall, (i) =>
    times(Object.values(STUMPS)[i], 0.9 * spent).with(1, -0.26 * spent),
  );
};

export function bogBloat(): Figure {
  // The carved mouth comes after the lip because it has to cut into it. Shapes are given for one
  // side, and lip and mouth start at x 0, where the mirrored halves join.
  const sack = mirrored(
    form(
      melt(
        0.14,
        ball(BELLY, [0.56, 0.5, 0.56]),
        ball([0, 0.54, 0.22], [0.44, 0.28, 0.38]),
        ball([0, 1.06, -0.14], 0.26),
      ),
      grow(0.04, ball([0.2, 0.98, 0.41], 0.1)), // the bulge of an eye
      grow(0.03, limb([0, 0.72, 0.57], [0.3, 0.64, 0.48], 0.045, 0.035)), // lip
      carve(0.015, limb([0, 0.77, 0.58], [0.3, 0.685, 0.5], 0.03, 0.02)),
    ),
  );
  const onSack = (way: Vec) => onSkin(sack, BELLY, way);
  // Steps of 2.4 radians scatter the boils, and five heights repeat in turn. The depth of the
  // direction stays between -1.25 and -0.05, so they keep to the back, away from the face.
  const boils = several(17, (i) =>
    bead(onSack([sin(i * 2.4), 0.1 + (i % 5) * 0.28, cos(i * 2.4) * 0.6 - 0.65]).at, 0.06 + 0.03 * stray(i), 7),
  );
  // The profile climbs to 0.23 and then turns down inside to 0.14, which makes the hollow. The
  // foot is sunk 0.05 into the skin, and the three vents are scaled by 1, 0.82 and 0.64.
  const vents = [
    [0, 1, -0.25],
    [0.45, 1, -0.5],
    [-0.4, 1, -0.1],
  ].map((way, i) =>
    vessel(
      plus(onSack(way).at, [0, -0.05, 0]),
      ...[
        [0.11, 0],
        [0.065, 0.12],
        [0.085, 0.22],
        [0.05, 0.23],
        [0.04, 0.14],
      ].map((p) => times(p, 1 - i * 0.18)),
    ),
  );
  // The toe balls reach 0.015 below the ground, and keepHeights trims them there to a flat sole.
  const stump = (at: Vec) =>
    form(
      limb(plus(times(at, 0.8), [0, 0.42, 0]), plus(at, [0, 0.06, 0]), 0.14, 0.11),
      ...[-1, 0, 1].map((u) => grow(0.02, ball(plus(at, [u * 0.075, 0.035, 0.1]), 0.05))),
      keepHeights(0, 1),
    );
  // A stump passes from its own joint to the underside between heights 0.1 and 0.5, so its foot
  // can step while its top follows the belly.
  const parts = [
    solid('hide', onHide, 1900, sack, {
      cell: 0.02,
      loose: true,
      // Faces that look down are lighter than those that look up, 0.8 against 0.1 before the rest.
      // A pale patch is added at the front below the mouth, and the sines mottle the whole.
      tone: ({ x, y, z, normal }) =>
        0.45 -
        0.35 * normal[1] +
        0.3 * smoothstep(0.3, 0.55, z) * smoothstep(0.75, 0.65, y) +
        0.12 * sin(x * 14) * sin(z * 13 + y * 9),
      // Gives the front, with the eyes and mouth, three times the weight of the rest.
      importance: (_x, _y, z) => (z > 0.4 ? 3 : 1),
    }),
    ...Object.entries(STUMPS).map(([name, at]) =>
      solid('hide', (_x, y) => ({ [name]: smoothstep(0.5, 0.1, y), under: smoothstep(0.1, 0.5, y) }), 170, stump(at), {
        cell: 0.018,
        loose: true,
        tone: () => 0.15,
      }),
    ),
    ...on('spore', onHide, ...boils),
    shaped('hide', onHide, () => joinShapes(...vents), { tone: ({ along }) => along }),
    ...on(
      'dark',
      onHide,
      cord(0.022, [-0.29, 0.69, 0.475], [-0.16, 0.74, 0.53], [0, 0.77, 0.555], [0.16, 0.74, 0.53], [0.29, 0.69, 0.475]),
    ),
    ...onBoth('bone', onHide, spike([0.17, 0.7, 0.56], [0.19, 0.83, 0.57], 0.026)),
    ...beastEyes(sack, { at: [0.21, 0.99, 0.49], yaw: 18, size: 0.06, round: 0.7, pupil: [0.45, 0.18] }).map(
      (part) => ({ ...part, bind: onHide }),
    ),
  ];
  // The seconds given to waddling repeat the length of the clip and must be changed with it. In
  // Hit the square root puts the furthest recoil at a quarter of the clip.
  const clips = looseClips(bloatRig, {
    Idle: [2.4, 16, breathing(0.02)],
    Ready: [1, 12, breathing(0.04)],
    Walk: [0.44, 24, waddling(2.5, 0.44, 10 / 24)],
    Run: [0.32, 24, waddling(7, 0.32, 6 / 24)],
    Turn: [0.5, 12, waddling(0, 0.5, 0.5)],
    Attack: [0.8, 20, bumping],
    Hit: [
      0.4,
      12,
      (t) =>
        bloated(
          [0, 0, -0.1 * sin(PI * t ** 0.5)],
          [-8 * sin(PI * t ** 0.5), 0, 0],
          0.04 + 0.09 * sin(3 * PI * t) * (1 - t),
          0.04 - 0.1 * sin(3 * PI * t) * (1 - t),
        ),
    ],
    Cast: [0.6, 12, breathing(0.07)],
    Death: [DEATH_SECONDS, 48, bursting],
  });
  const palette = { ...beastColors, hide: coat(0x44562e, 0x748c3c, 0xb0b860, 0xe8dca0), spore: glow(0xc4e04a) };
  return { pieces: sculpt(parts, bloatRig), rig: bloatRig, clips, palette };
}
