// A wolf: high shaggy shoulders, low head, brush tail. Everything is described for the side x > 0.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, type Field, form, grow, limb, melt, mirrored, softMax, tubeField } from '../kit/field';
import { joinShapes, tube } from '../kit/grids';
import { lock } from '../kit/locks';
import { along, bump, several } from '../kit/maths';
import type { Palette } from '../kit/paint';
import { furShade } from './fur';
import { beastEyes, beastOf, fleshBones, legField, pawField } from './quadruped';
import { type Layer, ruffs } from './ruffs';

/**
 * Describes a wolf as distance fields, lays fur over them and returns the parts, young or old. The
 * fields for trunk, head, tail and legs are blended into one body; ears, nose, jaw, throat and
 * fangs stay separate solids. Layers of ruff are then rooted on these fields, so a change of shape
 * carries the fur with it. One function, coat, colours both skin and tufts, which lets them blend.
 * The frame made by beastOf is shared by the legs, the brush and the bones.
 */
const { PI, abs, max, min, sin } = Math;

/**
 * The points of the tail are used again for the brush, while the tail field below repeats them
 * nearly by hand: move both together.
 */
export const wolf = beastOf({
  legs: 1,
  track: 0.123,
  fore: 0.27,
  hind: -0.42,
  back: 0.8,
  girth: 0.14,
  neck: [0, 0.86, 0.42],
  head: [0, 0.93, 0.62],
  jaw: [0, 0.895, 0.665],
  nose: [0, 0.915, 0.9],
  ear: [0.062, 1.01, 0.62],
  tail: [
    [0, 0.8, -0.58],
    [0, 0.69, -0.75],
    [0, 0.55, -0.88],
    [0, 0.42, -0.96],
  ],
});

/**
 * Shoulder and thigh are given at x > 0 alone; mirrored, further down, makes the other side. The
 * number before each shape is how softly it blends into what stands before it.
 */
export const wolfTrunk = form(
  ball([0, 0.72, 0.2], [0.165, 0.25, 0.25]), // chest, down to the elbows: else the legs look like stilts
  grow(0.09, ball([0, 0.755, -0.12], [0.13, 0.17, 0.28])), // loin
  grow(0.08, ball([0, 0.765, -0.42], [0.138, 0.165, 0.175])), // rump
  grow(0.08, ball([0, 0.925, 0.2], [0.085, 0.11, 0.19])), // withers
  grow(0.07, limb([0, 0.84, 0.32], [0, 0.92, 0.6], 0.165, 0.1)), // neck
  grow(0.05, ball([0.105, 0.64, 0.25], [0.068, 0.18, 0.105])), // shoulder
  grow(0.05, ball([0.105, 0.62, -0.385], [0.072, 0.2, 0.14])), // thigh
);
const foreLeg = melt(0.02, legField(wolf.frame, 'fore', [0.094, 0.07, 0.046]), pawField(wolf.frame, 'fore'));
const hindLeg = melt(0.02, legField(wolf.frame, 'hind', [0.122, 0.076, 0.044]), pawField(wolf.frame, 'hind'));
/**
 * A plain union will do, since fore and hind legs stand well apart; the soft join comes when they
 * are grown into the body.
 */
const legs: Field = (x, y, z) => min(foreLeg(x, y, z), hindLeg(x, y, z));
const tail = form(
  limb([0, 0.8, -0.55], [0, 0.7, -0.75], 0.05, 0.072),
  grow(0.03, limb([0, 0.7, -0.75], [0, 0.56, -0.885], 0.072, 0.07)),
  grow(0.03, limb([0, 0.56, -0.885], [0, 0.42, -0.965], 0.07, 0.02)),
);

// The head is described around (0, .93, .66) and enlarged: a wolf's face has to read from far away.
const HEAD_SIZE = 1.2;
/**
 * Maps a point back into the small head and multiplies the distance by the same size, so that the
 * result is still a true length for blending. The head's origin lands at y 0.945, z 0.668: the
 * nose at z 0.218 comes out at about 0.93. Taking abs(x) mirrors the head here already.
 */
const onHead =
  (field: Field): Field =>
  (x, y, z) =>
    field(abs(x) / HEAD_SIZE, (y - 0.945) / HEAD_SIZE, (z - 0.62) / HEAD_SIZE - 0.04) * HEAD_SIZE;
/**
 * The half width falls from 0.049 at z = 0.04 to about 0.031 at z = 0.216, where the snout has
 * also dropped by almost 0.02.
 */
const muzzle: Field = (
  x,
  y,
  z, // narrows and drops forward
) => block([0, -0.014, 0.128], [0.053 - z * 0.1, 0.037, 0.088], 0.022)(x, y + (z - 0.1) * 0.16, z);
/**
 * The socket is carved last; a cheek or brow grown in after it would fill it again.
 */
const skull = onHead(
  form(
    ball([0, 0.012, -0.01], [0.092, 0.08, 0.105]),
    grow(0.04, ball([0.055, -0.028, 0.005], [0.058, 0.052, 0.07])), // cheek
    grow(0.045, muzzle),
    grow(0.022, limb([0.018, 0.045, 0.062], [0.062, 0.036, 0.04], 0.016, 0.014)), // brow
    carve(0.014, ball([0.064, 0.014, 0.076], [0.02, 0.012, 0.018])), // eye socket
  ),
);
const nose = onHead(
  form(
    block([0, -0.004, 0.218], [0.025, 0.02, 0.016], 0.012),
    carve(0.004, ball([0.014, -0.008, 0.235], [0.006, 0.006, 0.008])),
  ),
);
const jaw = onHead(
  form(
    limb([0.027, -0.055, -0.03], [0.013, -0.062, 0.184], 0.021, 0.015),
    grow(0.02, ball([0, -0.064, 0.08], [0.026, 0.016, 0.1])),
  ),
);
const throat = onHead(ball([0, -0.044, 0.035], [0.036, 0.024, 0.1]));
/**
 * Blended by a mere 0.001, so the two teeth stay apart.
 */
const fangs = onHead(
  form(
    limb([0.024, -0.03, 0.19], [0.025, -0.066, 0.196], 0.008, 0.001),
    grow(0.001, limb([0.026, -0.03, 0.15], [0.026, -0.048, 0.15], 0.006, 0.001)),
  ),
);
/**
 * Given in full size and final place, unlike the head: onHead does not touch the ears, so they
 * must be moved by hand if the head is resized.
 */
const earShell = tubeField(
  lock(
    [
      [0.055, 0.985, 0.61],
      [0.072, 1.035, 0.606],
      [0.088, 1.085, 0.598],
      [0.104, 1.15, 0.582],
    ],
    [0.05, 0.05, 0.034, 0.003],
    () => [0.35, 0.1, 1],
    0.5,
    8,
  ),
);
const hollow = ball([0, 1.062, 0.64], [0.02, 0.056, 0.024]);
const ears = mirrored(
  form(earShell, (d, x, y, z) => {
    // The hollow is an upright ball at x = 0; shearing the coordinates leans it along the ear. Its
    // middle lies in front of the shell, so the scoop opens forward and leaves the back standing.
    // The last number rounds the rim.
    return softMax(d, -hollow((x - 0.078) * 0.95 - (z - 0.625) * 0.3, y - (x - 0.078) * 1.2, z), 0.006);
  }),
);
const body = mirrored(form(wolfTrunk, grow(0.035, skull), grow(0.04, tail), grow(0.035, legs)));

const ROUND = [-PI, PI];
/** Long and full at the neck, ever shorter down the back. */
const ruff = (old: boolean): Layer[] => [
  ...several(5, (i) => ({
    at: [0, 0.91 - 0.02 * i, 0.58 - 0.085 * i],
    turn: ROUND,
    tips: 15 - (i % 2),
    reach: (old ? 0.29 : 0.25) + 0.012 * i,
    lift: old ? 0.08 : 0.06,
    shag: old ? 0.1 : 0.08,
    fall: 0.75,
  })),
  ...several(5, (i) => ({
    at: [0, 0.78, 0.15 - 0.125 * i],
    turn: [0.1 * i - 1.75, 1.75 - 0.1 * i],
    tips: 10 - (i % 2),
    reach: 0.25 - 0.01 * i,
    lift: 0.035 - 0.003 * i,
    fall: 0.5,
  })),
  ...several(3, (i) => ({
    at: [0, 0.74, 0.16 - 0.13 * i],
    turn: [2, 2 * PI - 2],
    tips: 6,
    reach: 0.22 - 0.02 * i,
    lift: 0.07 - 0.01 * i,
    fall: 0,
  })),
];
/**
 * Layers from 0.08 to 0.78 of the way down the tail. Odd ones have one tip fewer, so that tufts do
 * not line up from layer to layer.
 */
const brush: Layer[] = several(6, (i) => ({
  at: along([...wolf.frame.tail], 0.08 + 0.14 * i),
  way: [0, -0.8, -0.62],
  turn: ROUND,
  tips: 9 - (i % 2),
  reach: 0.22,
  lift: 0.05 - 0.004 * i,
}));
/** Of the left side: at the elbow, and down the thigh. */
const legFur: Layer[] = [
  { at: [0.1, 0.64, 0.22], way: [0.1, -1, -0.5], turn: [-1.9, 1.9], tips: 7, reach: 0.19, lift: 0.035 },
  { at: [0.1, 0.55, 0.2], way: [0.1, -1, -0.5], turn: [-1.6, 1.6], tips: 5, reach: 0.14, lift: 0.035 },
  { at: [0.1, 0.7, -0.4], way: [0.1, -1, -0.45], turn: [-1.9, 1.9], tips: 8, reach: 0.2, lift: 0.035 },
  { at: [0.1, 0.6, -0.43], way: [0.1, -1, -0.45], turn: [-1.9, 1.9], tips: 7, reach: 0.18, lift: 0.04 },
  { at: [0.11, 0.51, -0.46], way: [0.05, -1, -0.45], turn: [-1.5, 1.5], tips: 5, reach: 0.14, lift: 0.035 },
];
const cheekFur: Layer[] = [
  { at: [0.03, 0.94, 0.71], way: [0.5, -0.3, -1], turn: [0.4, 2.9], tips: 6, reach: 0.16, lift: 0.06, fall: 0 },
  { at: [0.03, 0.93, 0.65], way: [0.5, -0.5, -1], turn: [0.4, 2.9], tips: 5, reach: 0.18, lift: 0.07, fall: 0 },
];

/** The coat across its swatch: 0 dark saddle, 0.35 grey, 0.65 tan, 1 cream. Cream only where a wolf hides it: belly, inner legs, feet. */
function coat(x: number, y: number, z: number, up: number, outward = 1): number {
  // The order of these tests matters, as the first that fits decides. The height limit keeps low
  // hind feet from being coloured as tail.
  if (z < -0.57 && y > 0.36) return 0.3 - up * 0.22 - 0.34 * smoothstep(0.55, 0.42, y); // tail with a dark tip
  // Must come before the mask, whose test the muzzle would pass too. It runs from 0.22 on the
  // bridge to 0.77 below.
  if (z > 0.76) return smoothstep(0.965, 0.935, y) * 0.55 + 0.22; // muzzle
  if (z > 0.58) return 0.3 - (y - 0.965) * 4.5 - up * 0.12 + 0.3 * smoothstep(0.05, 0.11, abs(x)); // mask
  // From 0.02 at a height of 0.9 to 0.5 at 0.6, darker where the skin faces up, with a faint
  // ripple to break the even slope.
  const flank = lerp(0.02, 0.5, smoothstep(0.9, 0.6, y)) - up * 0.1 + 0.05 * sin(x * 50 + z * 40) * sin(y * 45);
  // Skin turned toward the midline, below the back. Callers that leave outward at 1, as the tufts
  // do, get none of this cream.
  const hidden = smoothstep(0.35, -0.35, outward) * smoothstep(0.74, 0.6, y);
  return lerp(flank, 0.9, max(hidden, smoothstep(0.26, 0.08, y)));
}

/** The old one has a heavier ruff, a white muzzle, scars, a torn ear and one long fang. */
export function wolfParts(old = false): Part[] {
  const flesh = fleshBones(wolf);
  // Long fur must not be dragged along by a step or a nod, so its strips ignore feet and head.
  const furred = flesh.filter((name) => !/foot|head/.test(name));
  // A dark saddle, and a pale hem where the ruff ends: so one sees two masses from afar, and no single tufts.
  const fur: Partial<Part> = {
    softness: 0.035,
    // The colour is taken at the root and then changed along the strip, so a tuft starts out
    // matching the skin it grows from. Tips turn pale near z = 0.25, the hem of the ruff, and dark
    // at the end of the tail.
    tone: ({ root: [x, y, z], along: far }) =>
      coat(x, y, z, 0.4) +
      (old ? 0.3 : 0.05) * far ** 2 +
      0.65 * far * bump(z, 0.25, 0.08) -
      (z < -0.8 && y < 0.56 ? 0.3 * far : 0),
    // Darkens the ridge of the back, but eases off toward the tips at that same hem.
    shade: (spot) =>
      furShade(spot) -
      0.16 * smoothstep(0.76, 0.92, spot.root[1]) * (1 - 0.7 * spot.along * bump(spot.root[2], 0.25, 0.07)),
  };
  const grizzle = (z: number) => (old ? smoothstep(0.72, 0.8, z) * 0.7 : 0);
  // The fourth number is the thickness: a line that swells from 0.002 to 0.006 and thins again.
  // The second scar lies slightly further out.
  const scar = (i: number) =>
    tube(
      [
        [0.062 + i * 0.016, 1.032 - i * 0.012, 0.69, 0.002],
        [0.086 + i * 0.012, 0.985, 0.712 - i * 0.02, 0.006],
        [0.098 + i * 0.008, 0.925, 0.735 - i * 0.03, 0.002],
      ],
      4,
    );
  return [
    solid('fur', flesh, 2500, body, {
      cell: 0.011,
      softness: 0.026,
      // Multiplying by the sign of x makes outward positive on both flanks and negative on the
      // inner legs.
      tone: ({ x, y, z, normal }) => coat(x, y, z, normal[1], normal[0] * Math.sign(x)) + grizzle(z),
      importance: (_x, _y, z) => (z > 0.66 ? 2.5 : 1),
    }),
    shaped('fur', furred, () => ruffs(wolfTrunk, ruff(old)), fur),
    shaped('fur', furred, () => ruffs(tail, brush), fur),
    shaped('fur', furred, () => ruffs(body, legFur), { ...fur, pair: true }),
    shaped('fur', 'head', () => ruffs(skull, cheekFur), {
      pair: true,
      tone: ({ along }) => 0.62 + 0.3 * along,
      shade: furShade,
    }),
    solid(
      'fur',
      (x) => ({ [x > 0 ? 'ear.l' : 'ear.r']: 1 }),
      200,
      old ? form(ears, carve(0.004, ball([0.115, 1.125, 0.59], 0.045))) : ears,
      { cell: 0.005, tone: ({ normal }) => (normal[2] > 0.3 ? 0.62 : 0.12) },
    ),
    solid('dark', 'head', 80, nose, { cell: 0.004 }),
    solid('fur', 'jaw', 140, jaw, { cell: 0.006, loose: true, tone: () => 0.95 }),
    // Closes the corner of the mouth.
    solid('tongue', (_x, y) => ({ head: smoothstep(0.88, 0.905, y), jaw: smoothstep(0.905, 0.88, y) }), 90, throat, {
      cell: 0.006,
      loose: true,
    }),
    solid(
      'bone',
      'head',
      80,
      old ? melt(0.001, fangs, limb([-0.034, 0.91, 0.88], [-0.04, 0.815, 0.895], 0.014, 0.002)) : fangs,
      { cell: 0.003, loose: true },
    ),
    ...(old ? [shaped('tongue', 'head', () => joinShapes(scar(0), scar(1)))] : []),
    ...beastEyes(body, { at: [0.07, 0.968, 0.735], yaw: 41, size: 0.028 }),
  ];
}

/**
 * A base for other creatures as well, which spread it first and replace what they need. It holds
 * no fur, so a figure using wolfParts must add that swatch.
 */
export const beastColors: Palette = {
  dark: { colors: [0x3a3338], dark: 0.5 },
  eye: { colors: [0xf2b233], dark: 0.5, light: 1.4 },
  tongue: { colors: [0xb5525a], dark: 0.35 },
  bone: { colors: [0xf0e7d0], dark: 0.6 },
};
/**
 * Four colours in the order that coat counts: saddle, grey, tan, cream.
 */
export const wolfCoat = { colors: [0x5e5966, 0x958c86, 0xcdb898, 0xf3e8d2], dark: 0.42, cool: 16, deepen: -0.45 };
