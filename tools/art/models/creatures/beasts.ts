// The other four-legged ones: a boar, a bear, a sheep and a great cat.
import { lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, chain, type Field, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { FUR, lock, strands, tuft } from '../kit/locks';
import { bump, plus, several, smooth, stray, times, type Vec } from '../kit/maths';
import { both } from '../kit/rig';
import {
  type Beast,
  beastEyes,
  beastOf,
  type FurRow,
  fleshBones,
  furRows,
  LEGS,
  legField,
  legPoint,
  onSkin,
  pawField,
} from './quadruped';

const { abs, cos, sin } = Math;
const pair = { pair: true };
const FEET = both('fore_foot', 'hind_foot');

/**
 * Fore first, then hind: `sheepParts` takes the two apart by position.
 */
const legs = ({ frame }: Beast, fore: Vec, hind: Vec) => [legField(frame, 'fore', fore), legField(frame, 'hind', hind)];
/**
 * With one number, as for the cat, all feet are the same size.
 */
const paws = ({ frame }: Beast, fore: number, hind = fore) => [
  pawField(frame, 'fore', fore),
  pawField(frame, 'hind', hind),
];
/**
 * Leaves the other leg bones in, so fur bound to these also moves with the upper legs. The sheep
 * filters the list once more for its wool.
 */
const trunkBones = (beast: Beast) => fleshBones(beast).filter((name) => !/foot|head|tail/.test(name));

function hooves({ frame }: Beast, size: number): Part {
  // `u` is 1 or -1, one for each half of the hoof. At the boar's size of 0.042 the halves stand
  // 0.017 from the leg's middle at the top and 0.021 at the ground.
  const cloven = (leg: 'fore' | 'hind', u: number) => {
    const [x, , z] = legPoint(frame, leg, 'paw');
    return limb(
      [x + u * size * 0.4, size * 1.3, z - 0.02],
      [x + u * size * 0.5, 0, z + 0.012],
      size * 0.72,
      size * 0.8,
    );
  };
  // `keepHeights` levels the sole at 0 and the top at 1.7 sizes; the toes themselves would reach
  // from -0.8 to about 2.
  return solid(
    'dark',
    FEET,
    140,
    form(
      melt(0.004, cloven('fore', 1), cloven('fore', -1), cloven('hind', 1), cloven('hind', -1)),
      keepHeights(0, size * 1.7),
    ),
    pair,
  );
}

function claws({ frame }: Beast, size: number): Part {
  // Runs from a root on the paw to a point almost on the ground. The fourth number is the radius,
  // and `abs(u)` draws the outer claws back by up to 0.02, so the row is curved.
  const claw = (at: Vec, u: number) =>
    tube(
      [
        [at[0] + u * 0.041 * size, 0.036 * size, at[2] + 0.075 * size, 0.011 * size],
        [at[0] + u * 0.045 * size, 0.006, at[2] + 0.13 * size - abs(u) * 0.02, 0.002],
      ],
      4,
    );
  return shaped(
    'bone',
    FEET,
    () => joinShapes(...LEGS.flatMap((leg) => [-1, -1 / 3, 1 / 3, 1].map((u) => claw(legPoint(frame, leg, 'paw'), u)))),
    pair,
  );
}

/**
 * The bones share it by height. For the boar's mouth at 0.4, what lies above 0.415 follows the
 * head, what lies below 0.39 follows the jaw, and the strip between stretches as it opens.
 */
const mouth = (at: Vec, radii: Vec) =>
  solid(
    'tongue',
    (_x, y) => ({ head: smooth(at[1] - 0.01, at[1] + 0.015, y), jaw: smooth(at[1] + 0.015, at[1] - 0.01, y) }),
    70,
    ball(at, radii),
    { loose: true },
  );
/**
 * For the cat's ear, 0.018 deep, the hollow is centred 0.02 in front and reaches back to 0.007
 * before the middle, so a wall remains behind it. The tone splits on the normal: 0.8 inside, 0.2
 * behind.
 */
const roundEar = (at: Vec, radii: Vec, swatch = 'fur') =>
  solid(
    swatch,
    'ear.l',
    70,
    form(ball(at, radii), carve(0.01, ball(plus(at, [0.004, 0, radii[2] * 1.1]), times(radii, 0.7)))),
    { pair: true, cell: 0.006, loose: true, tone: ({ normal }) => (normal[2] > 0.3 ? 0.8 : 0.2) },
  );

/**
 * The nose lies 0.16 lower than the head, so the snout slopes down. The parts below use the same
 * coordinates and have to follow if a joint is moved.
 */
export const boar = beastOf({
  legs: 0.66,
  track: 0.15,
  fore: 0.26,
  hind: -0.38,
  back: 0.55,
  girth: 0.21,
  neck: [0, 0.58, 0.36],
  head: [0, 0.56, 0.52],
  jaw: [0, 0.42, 0.56],
  nose: [0, 0.4, 0.94],
  ear: [0.12, 0.7, 0.52],
  tail: [
    [0, 0.62, -0.58],
    [0, 0.6, -0.66],
    [0, 0.52, -0.69],
    [0, 0.42, -0.69],
  ],
});

/** A wedge of muscle under a ridge of bristles. */
export function boarParts(): Part[] {
  // The tops of the three balls fall from 0.88 at the shoulders to 0.76 and 0.72 at the rump,
  // which makes the wedge.
  const trunk = melt(
    0.1,
    ball([0, 0.57, 0.17], [0.25, 0.31, 0.32]),
    ball([0, 0.52, -0.14], [0.22, 0.24, 0.3]),
    ball([0, 0.52, -0.4], [0.18, 0.2, 0.19]),
  );
  const skull = form(
    ball([0, 0.55, 0.54], [0.17, 0.19, 0.2]),
    grow(0.06, limb([0, 0.52, 0.62], [0, 0.435, 0.87], 0.115, 0.066)),
    grow(0.04, ball([0.11, 0.46, 0.56], [0.085, 0.09, 0.11])), // jowl
    grow(0.025, limb([0.05, 0.625, 0.7], [0.125, 0.645, 0.63], 0.024)), // brow
  );
  // Skull and legs blend in with their own radii. Skin, bristles, coat and eyes are all set on
  // this one field, so they stay together when it changes.
  const body = mirrored(
    form(
      trunk,
      grow(0.08, skull),
      ...legs(boar, [0.125, 0.075, 0.043], [0.135, 0.075, 0.04]).map((leg) => grow(0.04, leg)),
    ),
  );
  // Fourteen pairs along the spine, from z = 0.56 on the head back to -0.38.
  const bristles = () =>
    several(14, (i) => {
      // Searches straight up from inside the body, so the root sits on the skin whatever height
      // the back has there.
      const { at } = onSkin(body, [0, 0.55, 0.56 - i * 0.072], [0, 1, 0]);
      const tall = 0.07 + 0.13 * bump(i, 4, 4.5) + 0.015 * stray(i);
      // Two locks back to back, one looking to each side and both ending in the same tip, so the
      // ridge can be seen from left and right. That is why this part is not mirrored. The roots
      // start 0.03 under the skin to hide their ends.
      return [1, -1].map((k) =>
        lock(
          [plus(at, [k * 0.012, -0.03, 0.03]), plus(at, [k * 0.008, tall * 0.55, -0.01]), plus(at, [0, tall, -0.09])],
          [0.06, 0.045, 0.002],
          () => [k, 0, 0],
          0.4,
          3,
        ),
      );
    }).flat();
  // Six rows from z = 0.44 back to -0.26, with the angles staggered so that tufts cover the gaps
  // of the row before. They start at 0.45 or more from the top, which leaves the ridge to the
  // bristles.
  const coat: FurRow[] = several(6, (i) => [
    0.44 - i * 0.14,
    0.55,
    i % 2 ? [0.45, 0.95, 1.45, 1.95] : [0.7, 1.2, 1.7],
    0.2,
    0.056,
    0.036 - i * 0.004,
  ]);
  // The nostril is carved last, or the rim would fill it again. It is given at +x and mirrored
  // where the part is made.
  const snout = form(
    block([0, 0.425, 0.925], [0.068, 0.056, 0.022], 0.02),
    grow(0.02, ball([0, 0.435, 0.92], [0.075, 0.066, 0.025])),
    carve(0.006, ball([0.028, 0.428, 0.95], [0.015, 0.022, 0.018])),
  );
  return [
    solid('fur', fleshBones(boar), 2000, body, {
      cell: 0.013,
      softness: 0.035,
      // Darker on top than below: a normal straight up gives 0.2, one straight down 0.7. The snout
      // gains 0.4 between z = 0.7 and 0.9, and the feet lose 0.4 between y = 0.25 and 0.1.
      tone: ({ y, z, normal }) => 0.45 - normal[1] * 0.25 + smooth(0.7, 0.9, z) * 0.4 - smooth(0.25, 0.1, y) * 0.4,
      importance: (_x, _y, z) => (z > 0.6 ? 2 : 1),
    }),
    shaped('fur', [...trunkBones(boar), 'head'], () => strands(bristles(), FUR), {
      tone: ({ along }) => 0.15 * along,
      shade: lockShade,
    }),
    shaped('fur', trunkBones(boar), () => strands(furRows(body, coat), FUR, { mirror: true }), {
      // Follows the skin by the height of the root: 0.55 at y = 0.45, about 0.19 at 0.85, and up
      // to 0.2 lighter toward the tip.
      tone: ({ along, root }) => 0.55 - (root[1] - 0.45) * 0.9 + 0.2 * along,
      shade: lockShade,
    }),
    solid('snout', 'head', 150, mirrored(snout), { cell: 0.006 }),
    solid('fur', 'jaw', 110, mirrored(limb([0.04, 0.41, 0.56], [0.018, 0.362, 0.85], 0.055, 0.032)), {
      loose: true,
      // Near the 0.85 of the snout above, so the closed mouth shows no step in colour.
      tone: () => 0.8,
    }),
    mouth([0, 0.4, 0.68], [0.06, 0.03, 0.15]),
    shaped(
      'bone',
      'jaw',
      () =>
        tube(
          [
            [0.04, 0.37, 0.79, 0.027],
            [0.115, 0.41, 0.85, 0.026],
            [0.15, 0.51, 0.88, 0.018],
            [0.125, 0.62, 0.84, 0.001],
          ],
          6,
        ),
      pair,
    ),
    shaped(
      'fur',
      'ear.l',
      () =>
        strands(
          [
            lock(
              [
                [0.1, 0.67, 0.54],
                [0.16, 0.75, 0.54],
                [0.21, 0.81, 0.55],
                [0.25, 0.84, 0.6],
              ],
              [0.04, 0.062, 0.042, 0.002],
              () => [-0.2, 0.2, -1],
              0.45,
              5,
            ),
          ],
          FUR,
        ),
      { pair: true, tone: () => 0.25 },
    ),
    shaped(
      'fur',
      ['tail_1', 'tail_2', 'tail_3'],
      () =>
        tube(
          [
            [0, 0.62, -0.55, 0.022],
            [0, 0.61, -0.66, 0.014],
            [0, 0.53, -0.69, 0.012],
            [0, 0.47, -0.69, 0.03],
            [0, 0.39, -0.69, 0.002],
          ],
          5,
        ),
      { tone: () => 0.1 },
    ),
    hooves(boar, 0.042),
    ...beastEyes(body, { at: [0.1, 0.592, 0.68], yaw: 46, size: 0.027, round: 0.62 }),
  ];
}

export const bear = beastOf({
  legs: 1.12,
  track: 0.27,
  fore: 0.42,
  hind: -0.52,
  back: 0.95,
  girth: 0.33,
  neck: [0, 1.04, 0.62],
  head: [0, 1.06, 0.88],
  jaw: [0, 0.95, 0.98],
  nose: [0, 1, 1.3],
  ear: [0.16, 1.22, 0.92],
  tail: [
    [0, 1, -0.86],
    [0, 0.97, -0.9],
    [0, 0.94, -0.93],
    [0, 0.9, -0.95],
  ],
});

/** A round hump, tiny eyes, huge forepaws. */
export function bearParts(): Part[] {
  // The wide melt of 0.16 lets the hump, the small high ball, rise out of the shoulders without a
  // crease. The limb is the neck and runs into the skull.
  const trunk = melt(
    0.16,
    ball([0, 0.96, 0.32], [0.39, 0.45, 0.45]),
    ball([0, 0.88, -0.12], [0.39, 0.42, 0.46]),
    ball([0, 0.92, -0.52], [0.36, 0.37, 0.34]),
    ball([0, 1.3, 0.3], [0.2, 0.2, 0.28]),
    limb([0, 1.02, 0.55], [0, 1.05, 0.84], 0.27, 0.19),
  );
  const skull = melt(
    0.05,
    ball([0, 1.08, 0.98], [0.2, 0.18, 0.19]),
    ball([0.12, 1, 0.96], 0.11),
    block([0, 1.025, 1.17], [0.078, 0.06, 0.12], 0.05),
    limb([0.03, 1.15, 1.12], [0.11, 1.15, 1.08], 0.026),
  );
  const limbs = [...legs(bear, [0.21, 0.155, 0.115], [0.25, 0.16, 0.1]), ...paws(bear, 2.3, 1.9)];
  // The belly and legs are cut at the ground by `keepHeights`, which stands last so that the paws
  // are in the shape by then. Its upper bound of 3 is far above the bear.
  const body = mirrored(
    form(
      trunk,
      grow(0.06, skull),
      grow(0.04, ball([0, 0.97, -0.88], 0.07)),
      ...limbs.map((leg) => grow(0.06, leg)),
      keepHeights(0, 3),
    ),
  );
  // Seven rows from z = 0.8 back to -0.34, staggered by turns. Row 0 alone goes on to 3.1, almost
  // π, so that with its mirror image it closes round the throat; the others stop at 2 or before.
  const coat: FurRow[] = several(7, (i) => [
    0.8 - i * 0.19,
    1,
    i % 2 ? [0.22, 0.66, 1.1, 1.55, 2] : [0, 0.44, 0.88, 1.32, 1.76, ...(i ? [] : [2.2, 2.65, 3.1])],
    0.3,
    0.085,
    0.06 - i * 0.005,
  ]);
  return [
    solid('fur', fleshBones(bear), 2500, body, {
      cell: 0.018,
      softness: 0.05,
      // Unlike the boar, lighter where it looks up. The muzzle rises to about 0.97 between z = 1.1
      // and 1.2, while the feet sink to about 0.07.
      tone: ({ y, z, normal }) => 0.42 + normal[1] * 0.12 + smooth(1.1, 1.2, z) * 0.55 - smooth(0.5, 0.15, y) * 0.35,
      importance: (_x, _y, z) => (z > 1 ? 2.5 : 1),
    }),
    shaped('fur', trunkBones(bear), () => strands(furRows(body, coat, 0.7), FUR, { mirror: true }), {
      softness: 0.06,
      // A root at y = 0.7 starts at 0 and one at 1.3 at 0.3, so the fur is darkest low on the
      // flanks.
      tone: ({ along, root }) => (root[1] - 0.7) * 0.5 + 0.25 * along,
      shade: lockShade,
    }),
    solid('dark', 'head', 60, ball([0, 1.055, 1.29], [0.048, 0.034, 0.028]), { cell: 0.006 }),
    solid('fur', 'jaw', 110, mirrored(limb([0.04, 0.95, 0.98], [0.016, 0.945, 1.22], 0.055, 0.036)), {
      loose: true,
      tone: () => 0.95,
    }),
    mouth([0, 0.97, 1.08], [0.06, 0.03, 0.15]),
    shaped(
      'bone',
      'head',
      () =>
        tube(
          [
            [0.048, 0.985, 1.23, 0.013],
            [0.052, 0.925, 1.24, 0.001],
          ],
          4,
        ),
      pair,
    ),
    roundEar([0.165, 1.25, 0.93], [0.066, 0.066, 0.034]),
    claws(bear, 2.1),
    ...beastEyes(body, { at: [0.088, 1.115, 1.12], yaw: 30, size: 0.026, round: 0.72, slant: 0.2, pupil: [0.36, 0.4] }),
  ];
}

export const sheep = beastOf({
  legs: 0.72,
  track: 0.13,
  fore: 0.2,
  hind: -0.24,
  back: 0.62,
  girth: 0.2,
  neck: [0, 0.72, 0.3],
  head: [0, 0.86, 0.44],
  jaw: [0, 0.8, 0.5],
  nose: [0, 0.8, 0.68],
  ear: [0.08, 0.9, 0.47],
  tail: [
    [0, 0.72, -0.44],
    [0, 0.7, -0.5],
    [0, 0.66, -0.53],
    [0, 0.6, -0.54],
  ],
});

/** A ball of wool on four sticks, with a sceptical face. */
export function sheepParts(): Part[] {
  const core = melt(0.08, ball([0, 0.65, -0.02], [0.27, 0.25, 0.4]), limb([0, 0.7, 0.26], [0, 0.82, 0.38], 0.15, 0.1));
  // A spiral of 2.4 radians a step, close to the golden angle, so the puffs don't line up in
  // columns. Equal steps in height spread them evenly.
  const puffs = several(74, (i) => {
    // Goes from 0.99 down to -0.75, which leaves the underside bare. With a divisor of 42 there
    // can be at most 84 puffs: after that y falls below -1 and the square root is not a number.
    const y = 1 - (i + 0.5) / 42;
    const around = Math.sqrt(1 - y * y);
    // `onSkin` puts the centre on the core's surface, so about half of the puff stands out. With x
    // and y scaled by 0.75 more of them go to the front and back, where the core is longest.
    return ball(
      onSkin(core, [0, 0.65, 0], [around * cos(i * 2.4) * 0.75, y * 0.75, around * sin(i * 2.4)]).at,
      0.078 + 0.014 * stray(i),
    );
  });
  // A melt of only 0.014 keeps the puffs apart as curls; a wider one would smooth the fleece. The
  // last ball is the tail.
  const wool = melt(0.014, core, ...puffs, ball([0, 0.68, -0.51], 0.07));
  // A field of its own, not part of the wool, because it has another swatch and the eyes are set
  // on it.
  const face = mirrored(
    melt(0.05, ball([0, 0.87, 0.5], [0.092, 0.095, 0.1]), limb([0, 0.85, 0.54], [0, 0.8, 0.655], 0.066, 0.052)),
  );
  // Kept out of the wool, since they are painted as fur. Bones that end in `l` carry them, and
  // `pair` makes the other side.
  const [foreLeg, hindLeg] = legs(sheep, [0.05, 0.034, 0.027], [0.06, 0.036, 0.027]);
  // The fleece leaves out bones with an underscore in their names, such as the lower legs, so it
  // doesn't fold when the sheep walks.
  return [
    solid(
      'wool',
      trunkBones(sheep).filter((name) => !/_/.test(name)),
      2300,
      wool,
      { cell: 0.016, softness: 0.06 },
    ),
    solid(
      'wool',
      'head',
      220,
      melt(
        0.01,
        ball([0, 0.975, 0.48], 0.062),
        ball([0.055, 0.955, 0.45], 0.052),
        ball([-0.055, 0.955, 0.45], 0.052),
        ball([0, 0.95, 0.4], 0.07),
      ),
    ),
    solid('fur', 'head', 420, face, { cell: 0.006 }),
    solid(
      'fur',
      fleshBones(sheep).filter((name) => /^(fore|hind).*l$/.test(name)),
      240,
      melt(0.01, foreLeg, hindLeg),
      pair,
    ),
    solid('fur', 'jaw', 60, limb([0, 0.785, 0.53], [0, 0.758, 0.65], 0.04, 0.03), { loose: true }),
    solid('snout', 'head', 40, ball([0, 0.818, 0.7], [0.026, 0.016, 0.012]), { cell: 0.004 }),
    shaped(
      'fur',
      'ear.l',
      () =>
        strands(
          [
            lock(
              [
                [0.07, 0.9, 0.48],
                [0.15, 0.89, 0.48],
                [0.23, 0.84, 0.49],
              ],
              [0.018, 0.044, 0.004],
              () => [0, 0.5, 1],
              0.5,
              5,
            ),
          ],
          FUR,
        ),
      pair,
    ),
    hooves(sheep, 0.03),
    ...beastEyes(face, {
      at: [0.06, 0.885, 0.57],
      yaw: 44,
      size: 0.033,
      round: 0.6,
      slant: -0.12,
      swatch: 'bone',
      pupil: [0.42, 0.2],
    }),
  ];
}

/**
 * The tail sinks from 0.7 to 0.48 and ends at 0.64: the last joint makes the curl.
 */
export const cat = beastOf({
  legs: 0.86,
  track: 0.125,
  fore: 0.34,
  hind: -0.46,
  back: 0.68,
  girth: 0.135,
  neck: [0, 0.72, 0.48],
  head: [0, 0.77, 0.66],
  jaw: [0, 0.71, 0.72],
  nose: [0, 0.74, 0.9],
  ear: [0.08, 0.87, 0.68],
  tail: [
    [0, 0.7, -0.6],
    [0, 0.56, -0.84],
    [0, 0.48, -1.08],
    [0, 0.64, -1.26],
  ],
});

/** Long and low, striped, with sabre teeth and a tail that curls up. */
export function catParts(): Part[] {
  // The middle ball is the longest and thinnest, 0.125 wide against 0.16 and 0.135, which gives
  // the cat its waist.
  const trunk = melt(
    0.09,
    ball([0, 0.64, 0.27], [0.16, 0.2, 0.25]),
    ball([0, 0.66, -0.1], [0.125, 0.14, 0.32]),
    ball([0, 0.67, -0.44], [0.135, 0.15, 0.17]),
    limb([0, 0.7, 0.42], [0, 0.76, 0.64], 0.135, 0.1),
  );
  const skull = melt(
    0.03,
    ball([0, 0.785, 0.72], [0.112, 0.1, 0.11]),
    ball([0.07, 0.74, 0.72], 0.065),
    ball([0.028, 0.745, 0.835], [0.042, 0.036, 0.048]),
    limb([0, 0.8, 0.78], [0, 0.768, 0.865], 0.03, 0.022),
  );
  // Made from the joints of the frame, with a radius from 0.04 to 0.034, so the skin follows when
  // the tail is moved in `cat`.
  const tail = chain(...cat.frame.tail.map((point, i) => [...point, 0.04 - i * 0.002]));
  const limbs = [...legs(cat, [0.1, 0.07, 0.05], [0.125, 0.075, 0.046]), ...paws(cat, 1.15)];
  const body = mirrored(form(trunk, grow(0.03, skull), grow(0.04, tail), ...limbs.map((leg) => grow(0.03, leg))));
  // A product of three shares from 0 to 1. The sine gives bands about 0.21 apart in z, slanted by
  // the height; the other two fade them out below y = 0.62 and in front of z = 0.5, which keeps
  // belly and face plain.
  const stripes: Field = (_x, y, z) =>
    smooth(0.2, 0.7, sin(z * 30 + y * 9)) * smooth(0.45, 0.62, y) * smooth(0.62, 0.5, z);
  // Four tufts down the cheek, from y = 0.8 to 0.68, swept back and each pointing lower than the
  // one above. They are drawn at +x and mirrored.
  const ruff = () =>
    several(4, (i) => tuft(body, [0.12, 0.8 - i * 0.04, 0.72], [0.6, -0.2 - i * 0.25, -1], 0.13, 0.034, 0.05));
  return [
    solid('fur', fleshBones(cat), 3400, body, {
      cell: 0.011,
      softness: 0.026,
      // A full stripe takes 0.5 off, so a flank goes from 0.55 to 0.05. The pale muzzle starts at
      // z = 0.8, well in front of the last stripe.
      tone: ({ x, y, z, normal }) => 0.55 - normal[1] * 0.2 - 0.5 * stripes(x, y, z) + 0.4 * smooth(0.8, 0.85, z),
      // The back counts as much as the face, since the stripes lie there.
      importance: (_x, y, z) => (z > 0.7 || y > 0.55 ? 2.5 : 1),
    }),
    shaped('fur', 'head', () => strands(ruff(), FUR, { mirror: true }), { tone: () => 0.9, shade: lockShade }),
    shaped('dark', 'head', () => bead([0, 0.772, 0.882], [0.022, 0.014, 0.012])),
    solid('fur', 'jaw', 80, limb([0, 0.705, 0.72], [0, 0.698, 0.84], 0.045, 0.028), { loose: true, tone: () => 1 }),
    mouth([0, 0.718, 0.77], [0.04, 0.02, 0.08]),
    shaped(
      'bone',
      'head',
      () =>
        tube(
          [
            [0.036, 0.73, 0.85, 0.012],
            [0.04, 0.675, 0.86, 0.009],
            [0.038, 0.625, 0.845, 0.001],
          ],
          5,
        ),
      pair,
    ),
    roundEar([0.085, 0.89, 0.68], [0.036, 0.05, 0.018]),
    ...beastEyes(body, { at: [0.054, 0.808, 0.81], yaw: 26, size: 0.028, round: 0.62, pupil: [0.16, 0.44] }),
  ];
}
