// Arms, hands, legs and feet, and what they wear. All is described on the left side.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, chain, type Field, form, grow, keep, keepHeights, limb, melt, softMax } from '../kit/field';
import { hoop, joinShapes, lathe, placed, type Shape, tube } from '../kit/grids';
import { between, bump, plus, several, times, turn, type Vec } from '../kit/maths';
import { type WeightRule, weigher } from '../kit/rig';
import { creased } from './garments';
import { skinShade } from './head';
import { polished } from './plates';
import { ELBOW, humanRig, SHOULDER, WRIST } from './rig';

const { PI, abs, cos, min, sin } = Math;

const DOWN = [0.4226, -0.9063, 0]; // along the arm
const PALM = [-0.9063, -0.4226, 0]; // where the palm looks
const HAND_SIZE = 1.2;
const ARM = ['chest', 'clavicle.l', 'upperarm.l', 'forearm.l'];
const pair = { pair: true };
const bare = { pair: true, tone: () => 0.36, shade: skinShade };
const paintOf = (swatch: string) => (swatch === 'skin' ? bare : pair);

/** 0 at the shoulder, 1 at the elbow, 2 at the wrist. */
const onArm = (t: number) => (t < 1 ? between(SHOULDER, ELBOW, t) : between(ELBOW, WRIST, t - 1));
const armThrough = (...stops: Vec[]) => chain(...stops.map(([t, radius]) => [...onArm(t), radius]));
const pastElbow: Field = (x, y) => (x - ELBOW[0]) * DOWN[0] + (y - ELBOW[1]) * DOWN[1];
/** A shape about the y axis, put round the arm with its top toward the shoulder. */
const roundArm = (shape: Shape, t: number) => placed(shape, onArm(t), turn(0, 0, 25));

const inHand = (u: number, v: number, z: number) =>
  plus(WRIST, times(plus(plus(times(DOWN, u), times(PALM, v)), [0, 0, z]), HAND_SIZE));

/** 0 is the index, 3 the little finger, which curls most. */
function finger(i: number): Field {
  const z = 0.035 - i * 0.0228;
  const size = [0.97, 1.06, 1, 0.82][i];
  let [u, v, angle] = [0.091 - [0.002, 0, 0.002, 0.007][i], 0.002, [18, 23, 27, 32][i]];
  const joints = [[...inHand(u, v, z * 0.95), 0.0148]];
  for (const reach of [0.033, 0.034, 0.025]) {
    u += reach * size * cos((angle * PI) / 180);
    v += reach * size * sin((angle * PI) / 180);
    angle += 30;
    joints.push([...inHand(u, v, z), 0.0142 - joints.length * 0.0009]);
  }
  return chain(...joints);
}

/** Half open; the finger joints close it round a handle. */
export function hands(swatch = 'skin'): Part[] {
  const palm = block(times([0.052, 0.002, 0.002], HAND_SIZE), times([0.042, 0.0155, 0.044], HAND_SIZE), 0.016);
  const field = form(
    (x, y, z) =>
      palm((x - WRIST[0]) * DOWN[0] + (y - WRIST[1]) * DOWN[1], (x - WRIST[0]) * PALM[0] + (y - WRIST[1]) * PALM[1], z),
    grow(0.02, limb(inHand(-0.04, 0, 0), inHand(0.02, 0, 0), 0.034, 0.031)),
    grow(0.007, melt(0.002, finger(0), finger(1), finger(2), finger(3))),
    grow(
      0.014,
      chain(
        [...inHand(0.016, 0.01, 0.03), 0.021],
        [...inHand(0.052, 0.026, 0.051), 0.017],
        [...inHand(0.086, 0.044, 0.047), 0.0135],
      ),
    ),
  );
  return [
    solid(swatch, ['forearm.l', 'hand.l', 'fingers.l', 'fingertips.l'], 320, field, {
      ...paintOf(swatch),
      cell: 0.004,
      softness: 0.007,
    }),
  ];
}

const shoulderRoot = limb([0.14, 1.37, -0.005], [0.2, 1.385, 0], 0.036, 0.046);

export function bareArms(swatch = 'skin', from = 0): Part[] {
  const whole = melt(
    0.03,
    shoulderRoot,
    armThrough([0.1, 0.06], [0.34, 0.053], [0.56, 0.056], [1, 0.042], [1.28, 0.047], [1.92, 0.032]),
  );
  const field = from ? armThrough([from, 0.042], [1.28, 0.047], [1.92, 0.032]) : whole;
  // On a huge build arm and chest draw apart at the shoulder, and what either had hidden would show as a hole.
  return [solid(swatch, ARM, from ? 70 : 190, field, { ...paintOf(swatch), loose: !from })];
}

const sleeveCuts = {
  rolled: {
    stops: [
      [0.1, 0.06],
      [0.8, 0.07],
      [1.02, 0.058],
    ],
    cuff: [1.14, 0.054, 0.02],
  },
  long: {
    stops: [
      [0.1, 0.06],
      [0.85, 0.06],
      [1.3, 0.054],
      [1.78, 0.039],
    ],
    cuff: [1.86, 0.038, 0.014],
  },
  bell: {
    stops: [
      [0.1, 0.057],
      [0.9, 0.058],
      [1.4, 0.074],
      [1.8, 0.098],
    ],
    cuff: [1.76, 0.094, 0.022],
  },
} satisfies Record<string, { stops: Vec[]; cuff: Vec }>;

export function sleeves(cut: keyof typeof sleeveCuts, swatch = 'linen', cuffSwatch = swatch): Part[] {
  const { stops, cuff } = sleeveCuts[cut];
  const [cuffAt, cuffRadius, cuffHalf] = cuff;
  // Drawn from the armpit down to the elbow, and bunched there.
  const folds: Field = (x, y, z) => sin(y * 62 + x * 74 + 1.6 * sin(z * 42 + y * 20)) * bump(y, 1.17, 0.16);
  const field = form(
    melt(0.03, shoulderRoot, armThrough(...stops)),
    (d, x, y, z) => d + 0.0045 * folds(x, y, z),
    keep(0.008, (x, y, z) => pastElbow(x, y, z) - (cuffAt - 1) * 0.25),
  );
  return [
    solid(swatch, ARM, 260, field, { ...pair, shade: creased(folds) }),
    shaped(cuffSwatch, 'forearm.l', () => roundArm(hoop(cuffRadius, cuffHalf, 0.011, 10), cuffAt), pair),
    ...(cut === 'rolled' ? bareArms('skin', 0.95) : []),
  ];
}

export const bracers = (swatch = 'leather', flare = 0): Part[] => [
  shaped(
    swatch,
    'forearm.l',
    () =>
      roundArm(
        lathe(
          [
            [0.03, -0.066],
            [0.047, -0.066],
            [0.048, -0.05],
            [0.045, -0.045],
            [0.055 + flare * 0.6, 0.04],
            [0.061 + flare, 0.046],
            [0.061 + flare, 0.064],
            [0.04, 0.06],
          ],
          8,
          { flat: swatch === 'steel' },
        ),
        1.68,
      ),
    swatch === 'steel' ? { ...pair, shade: polished } : pair,
  ),
];

export const armBands = (swatch: string): Part[] => [
  shaped(swatch, 'upperarm.l', () => roundArm(hoop(0.056, 0.016, 0.008, 9), 0.5), pair),
];

export const shoulderSpines = (swatch: string): Part[] => [
  shaped(
    swatch,
    'clavicle.l',
    () =>
      joinShapes(
        ...several(3, (i) =>
          tube(
            [
              [0.17 + i * 0.03, 1.43 - i * 0.015, -0.01, 0.026],
              [0.22 + i * 0.05, 1.53 - i * 0.035, -0.03, 0.019],
              [0.215 + i * 0.075, 1.66 - i * 0.06, -0.05, 0.001],
            ],
            5,
          ),
        ),
      ),
    pair,
  ),
];

const LEG = weigher(humanRig, ['thigh.l', 'shin.l', 'thigh.r', 'shin.r']);
const legWeights: WeightRule = (x, y, z) => {
  const hips = smoothstep(0.8, 0.96, y);
  const shares = LEG(x, y, z);
  const sum = Object.values(shares).reduce((a, b) => a + b);
  return {
    ...Object.fromEntries(Object.entries(shares).map(([name, share]) => [name, (share / sum) * (1 - hips)])),
    hips,
  };
};

/** They reach into any boot. */
export function trousers(swatch = 'trousers', low = 0.2): Part[] {
  const leg = form(
    chain(
      [0.09, 0.9, -0.002, 0.08],
      [0.106, 0.62, 0.006, 0.074],
      [0.11, 0.47, 0.006, 0.064],
      [0.112, 0.33, -0.012, 0.048],
      [0.114, low, -0.012, 0.036],
    ),
    grow(0.04, ball([0, 0.95, -0.004], [0.13, 0.09, 0.094])),
    (d, _x, y, z) => d + 0.003 * sin(y * 80 + z * 40) * bump(y, 0.46, 0.1),
  );
  return [
    solid(swatch, legWeights, 380, (x, y, z) => leg(abs(x), y, z), {
      cell: 0.01,
      ...(swatch === 'skin' && { tone: bare.tone, shade: bare.shade }),
    }),
  ];
}

const FOOT = ['shin.l', 'foot.l', 'toes.l'];

export function boots(swatch = 'leather', top = 0.35, curl = 0): Part[] {
  const field = form(
    limb([0.112, 0.38, -0.012], [0.115, 0.11, -0.014], 0.064, 0.05),
    grow(0.03, ball([0.113, 0.31, -0.034], [0.05, 0.1, 0.045])), // calf
    grow(0.03, ball([0.115, 0.06, -0.032], [0.049, 0.064, 0.058])), // heel
    grow(0.04, limb([0.117, 0.064, 0.02], [0.126, 0.048, 0.138], 0.054, 0.054 - curl * 0.25)),
    grow(0.02, limb([0.126, 0.045, 0.14], [0.13, 0.045 + curl, 0.14 + curl * 1.7], 0.036, 0.008)),
    (d, _x, y, z) => d + 0.004 * sin(y * 105 + z * 26) * bump(y, 0.155, 0.045), // folds
    keepHeights(0.016, top),
  );
  const sole = form(
    limb([0.116, 0.02, -0.042], [0.126, 0.02, 0.142], 0.054, 0.06 - curl * 0.25),
    keepHeights(0, 0.026),
  );
  return [solid(swatch, FOOT, 200, field, { pair: true, cell: 0.007 }), solid('dark', FOOT.slice(1), 44, sole, pair)];
}

export const bootTops = (swatch = 'leather', size = 1): Part[] => [
  shaped(
    swatch,
    'shin.l',
    () =>
      placed(
        lathe(
          [
            [0.06, -0.04],
            [0.076, -0.04],
            [0.088, 0.028],
            [0.08, 0.038],
            [0.05, 0.02],
          ],
          10,
        ),
        [0.112, 0.345, -0.016],
        turn(-12),
        size,
      ),
    { pair: true, tone: () => 0.8 },
  ),
];

export const shinWraps = (swatch: string): Part[] => [
  shaped(
    swatch,
    'shin.l',
    () =>
      joinShapes(
        ...several(3, (i) =>
          placed(hoop(0.058 + i * 0.005, 0.013, 0.008, 8), [0.114, 0.17 + i * 0.06, -0.018], turn(i % 2 ? 14 : -14)),
        ),
      ),
    pair,
  ),
];

/** Three long toes, for those who wear nothing. */
export function clawedFeet(swatch: string, spread = 0.05): Part[] {
  const toes = [-1, 0, 1].map((u) =>
    limb([0.118, 0.04, 0.05], [0.122 + u * spread, 0.022, 0.19 - abs(u) * 0.025], 0.034, 0.02),
  );
  const foot = melt(0.025, limb([0.114, 0.24, -0.012], [0.115, 0.06, -0.02], 0.038, 0.046), ...toes);
  return [solid(swatch, FOOT, 150, (x, y, z) => softMax(foot(x, y, z), -min(y, 1), 0.006), bare)];
}
