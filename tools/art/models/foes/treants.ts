// Trees that walk: a stump with a face and a beard of roots. Their crowns tell them apart.

import { coat } from '../creatures/beastFigure';
import { hunched, type Kin, kinOf, type Monster, monster } from '../creatures/biped';
import { blade, evenWay } from '../creatures/hide';
import { type Figure, type Part, shaped, solid } from '../kit/body';
import { ball, carve, chain, form, grow, limb, mirrored } from '../kit/field';
import { bead, brick, joinShapes, placed } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { between, dot, minus, plus, several, stray, times, turn, unit, type Vec } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, horn, on, onBoth, spike } from '../kit/sketch';
import { humanRig } from '../people/rig';
import { treantBlows } from './ownBlows';
import { ringOf, talons, weed } from './trappings';

/**
 * Builds tree-like walkers from one body: treant makes the stump, limbs, face and beard, and each
 * exported figure hands it colours and a crown as lists of parts. The points a figure writes for
 * its crown do double duty. boughs ends a branch at each of them and foliage swells a mass of
 * leaves round the same point, so wood and leaves meet without further placing. The dead one takes
 * boughs alone and fills the rest with splinters and a stone. Nothing is kept between calls.
 */
const { atan2, sin } = Math;
const { place } = humanRig;
/**
 * Level with the last point of bole, where the trunk is still 0.15 thick, so boughs that start
 * here with a radius of 0.06 have their roots hidden in the wood. If the stump changes height,
 * this has to follow.
 */
const TOP = [0, 1.66, 0];

/**
 * The factor 11 must stay a whole number: atan2 jumps by a full turn at the back, and only whole
 * furrows close there without a seam. The two carved hollows, eyes at 1.495 and mouth at 1.355,
 * are lined by the dark beads in treant at the same heights, so move both together.
 */
const bole = form(
  chain([0, 0.92, 0, 0.17], [0, 1.2, 0, 0.165], [0, 1.45, 0, 0.19], [0, 1.66, -0.01, 0.15]),
  (d, x, y, z) => d + 0.011 * sin(atan2(x, z) * 11 + 1.5 * sin(y * 8)), // furrows
  grow(0.02, mirrored(limb([0.01, 1.535, 0.18], [0.12, 1.58, 0.14], 0.028))), // brow
  grow(0.02, limb([0, 1.52, 0.18], [0.01, 1.43, 0.24], 0.022, 0.03)),
  carve(0.012, mirrored(ball([0.07, 1.495, 0.185], [0.04, 0.03, 0.05]))),
  carve(0.012, ball([0, 1.355, 0.18], [0.08, 0.026, 0.06])),
);

/**
 * Spread into the trunk and into each limb, so that their grain agrees. The bands follow the
 * height and come round about every 0.27.
 */
const barked: Partial<Part> = { tone: ({ edge, y }) => 0.4 + 2 * edge + 0.1 * sin(y * 23), softness: 0.05 };

/**
 * The crown goes in last among the parts, after the body that all share. Colours given by the
 * caller are laid over the default glow for the eyes, so a figure that names no hex still has
 * some.
 */
function treant(colors: Monster['colors'], crown: Part[][], kin: Partial<Kin> = {}): Figure {
  // Joints and radii are matched by position, so give as many of one as of the other. The last
  // joint only shapes the end of the limb: for the arm the chain runs through upperarm.l,
  // forearm.l and hand.l, but only the first two are passed on as bones.
  const limbOf = (joints: string[], ...radii: number[]) =>
    solid('bark', joints.slice(0, -1), 220, chain(...joints.map((joint, i) => [...place[joint], radii[i]])), {
      ...barked,
      pair: true,
      cell: 0.012,
    });
  // Seven roots, longest in the middle. The square lifts the outer tips: root 3 ends at 0.94,
  // while roots 0 and 6 end at 0.94 + 0.02 * 9 = 1.12.
  const beard = several(7, (i) => {
    const x = (i - 3) * 0.035;
    return horn(
      0.02,
      [x, 1.32, 0.16],
      [x * 1.3, 1.22, 0.22],
      [x * 1.1 + 0.02 * stray(i), 1.12, 0.21],
      [x, 0.94 + 0.02 * (i - 3) ** 2, 0.23],
    );
  });
  const kind: Monster = {
    colors: { hex: glow(0xffe070), ...colors },
    build: {
      legs: 0.72,
      trunk: 1.5,
      chest: 1.6,
      waist: 1.6,
      arms: 1.45,
      armGirth: 1.5,
      legGirth: 1.5,
      hands: 1.8,
      feet: 1.5,
    },
    blows: treantBlows(),
    bearing: { ...hunched(4, 12), footL: [0.08], footR: [0.08] },
    parts: [
      [
        solid('bark', ['hips', 'spine', 'chest'], 1500, bole, { ...barked, cell: 0.009 }),
        limbOf(['upperarm.l', 'forearm.l', 'hand.l'], 0.075, 0.048, 0.058),
        limbOf(['thigh.l', 'shin.l', 'foot.l'], 0.09, 0.07, 0.09),
      ],
      onBoth(
        'bark',
        'hand.l',
        ...several(4, (i) =>
          horn(0.026, place['hand.l'], [0.49, 0.82, (i - 1.5) * 0.045], [0.44, 0.68, (i - 1.5) * 0.06]),
        ),
      ),
      onBoth('bark', 'foot.l', around(5, horn(0.045, [0, 0.14, 0.02], [0, 0.04, 0.1], [0, 0.005, 0.2]), [0.115, 0, 0])),
      on('dark', 'chest', bead([0, 1.355, 0.13], [0.08, 0.03, 0.02]), bead([0, 1.495, 0.125], [0.11, 0.035, 0.026])),
      onBoth('hex', 'chest', bead([0.068, 1.495, 0.15], [0.022, 0.017, 0.015], 6)),
      on('root', 'chest', ...beard),
      ...crown,
    ],
  };
  // The empty list stands in when the caller brings no parts of his own, and gives way if he does.
  // The stuff is set after monster has run, so bark wins over whatever that chose.
  return { ...monster(kinOf(kind, { parts: [], ...kin })), stuff: 'bark' };
}

/** From the top of the stump to each of the places, forking once on the way. */
export const boughs = (ends: Vec[]) =>
  on(
    'bark',
    'chest',
    ...ends.flatMap((end, i) => {
      // A little past half way, pushed outwards and down so that the bough sags before it rises.
      // For an end at [0.38, 1.88, 0] the bend lies near [0.285, 1.741, 0], not on the straight
      // line at 0.209.
      const bend = plus(between(TOP, end, 0.55), [end[0] * 0.2, -0.04, end[2] * 0.2]);
      return [
        horn(0.06, TOP, bend, end),
        horn(
          0.028,
          bend,
          plus(bend, [0.1 * stray(i), 0.12, 0.1 * stray(i + 4)]),
          plus(bend, [0.12 * stray(i), 0.3, 0.14 * stray(i + 4)]),
        ),
      ];
    }),
  );

/**
 * Each middle gets a dark core and a coat of leaves over it. All middles share the same radii, and
 * none of the three may be zero, since covered divides by them.
 */
export function foliage(middles: Vec[], radii: Vec, count = 38, width = 0.055): Part[] {
  // Tells whether a point lies within some crown other than its own, the nth. Without that
  // exception a crown would count as hiding its own leaves, whose roots lie inside it.
  const covered = (place: Vec, n: number) =>
    middles.some((middle, i) => {
      const away = minus(place, middle).map((v, axis) => v / radii[axis]);
      // Measured in radii and squared, so 1 would be the surface itself. 1.2 reaches about a tenth
      // further out.
      return i !== n && dot(away, away) < 1.2;
    });
  const leaves = middles.flatMap((middle, n) =>
    several(count, (i) => {
      // Asks for four ways more than there are leaves, so the last four of the sequence stay bare.
      const out = evenWay(i, count + 4);
      // Also on top they lie outwards: he bows when he strikes, and shows them all.
      const outwards = unit([out[0] + 0.5 * stray(i + n), 0, out[2] + 0.5 * stray(i - n)]);
      // Starts just under the surface of the core and a little back against the leaf's own
      // direction, so that no gap shows at its foot.
      const root = plus(
        middle,
        out.map((v, axis) => v * radii[axis] * 0.96 - 0.07 * outwards[axis]),
      );
      // The tip lifts by 0.04 at the very top of a crown, drops by 0.02 at its side and by 0.08
      // underneath.
      const tip = plus(root, plus(times(outwards, 0.18), [0, 0.04 - 0.06 * (1 - out[1]), 0]));
      // Nobody sees a leaf that lies within the next crown.
      return covered(root, n) && covered(tip, n) ? [] : [blade(root, tip, width, out, 0.03, 2)];
    }).flat(),
  );
  return [
    shaped('leaf', 'chest', () => joinShapes(...middles.map((middle) => bead(middle, radii, 8))), {
      // Kept far darker than the leaves, so that the gaps between them read as depth.
      tone: ({ normal }) => 0.12 + 0.1 * normal[1],
    }),
    shaped('leaf', 'chest', () => strands(leaves, FUR), {
      shade: () => 0.72,
      // The stray part hangs on the root and not on the point being painted, so it is the same
      // along the whole of a leaf and differs from one leaf to the next.
      tone: ({ root, normal }) => 0.55 + 0.2 * normal[1] + 0.3 * stray(root[0] * 41 + root[2] * 67),
    }),
  ];
}

/** Flat boughs like a cedar's, hung with moss, and bracket fungus for a mantle. */
export function elderTreant(): Figure {
  // Used three times: as the ends of the boughs, as the middles of the flat crowns, and for the
  // first two as the places where moss hangs.
  const shelves = [
    [0.38, 1.88, 0],
    [-0.4, 1.98, -0.04],
    [0.04, 2.16, -0.06],
  ];
  // Five strands under each of the two side shelves. Below the first they run from x 0.18 to 0.58
  // at a height of 1.85.
  const moss = shelves
    .slice(0, 2)
    .flatMap((shelf) => several(5, (i) => plus(shelf, [(i - 2) * 0.1, -0.03, 0.12 * stray(i)])));
  return treant(
    {
      bark: coat(0x5c4c3c, 0x947c5c, 0xc0ac84),
      root: 0x88b088,
      weed: 0x88b890,
      leaf: coat(0x28542c, 0x4f8a38, 0x98c058),
      fungus: 0xe8b078,
      hex: glow(0xc8ff90),
    },
    [
      boughs(shelves),
      foliage(shelves, [0.28, 0.07, 0.24]),
      weed('chest', [0.32, 0], ...moss),
      onBoth(
        'fungus',
        'chest',
        ...several(3, (i) => bead([0.18 - i * 0.02, 1.52 + i * 0.05, -i * 0.04], [0.12 - i * 0.025, 0.018, 0.1])),
      ),
    ],
  );
}

export function orchardTreant(): Figure {
  // The middle crown must stay first: slice(1) below leaves it out, so it gets leaves but no bough
  // of its own.
  const crowns = [[0, 2.14, -0.02], ...ringOf(5, [0.25, 1.95, 0.22])];
  // At 0.235 from the middle the fruit stands clear of the core, whose radii are 0.21 and 0.19.
  // Adding n moves the choice of ways on by one for each crown, so that neighbours do not bear
  // alike.
  const fruit = crowns.flatMap((middle, n) =>
    several(4, (i) => bead(plus(middle, times(evenWay(i * 3 + n + 3, 20), 0.235)), 0.042, 6)),
  );
  return treant(
    {
      bark: coat(0x30201c, 0x604434, 0x987858),
      root: 0x6c5440,
      leaf: coat(0x1c4430, 0x387448, 0x88b460),
      fruit: 0xd02828,
    },
    [boughs(crowns.slice(1)), foliage(crowns, [0.21, 0.19, 0.21]), on('fruit', 'chest', ...fruit)],
  );
}

/** Dead, bleached and leaning, with a grave's stone held fast in the roots of its back. */
export const gravenbarkShambler = () =>
  treant(
    { bark: coat(0x8c887c, 0xe4e0d0, 0xfffcf4), root: 0x585040, stone: 0x788088, hex: glow(0x90ffc8) },
    [
      boughs([
        [0.5, 2.02, 0.04],
        [0.16, 2.36, -0.1],
        [-0.28, 2.1, 0.06],
        [-0.56, 1.76, -0.1],
      ]),
      on('bark', 'chest', around(7, spike([0, 1.66, 0.11], [0, 1.9, 0.15], 0.045))),
      on(
        'stone',
        'chest',
        placed(
          joinShapes(brick([0, 0, 0], [0.13, 0.26, 0.035]), bead([0, 0.25, 0], [0.13, 0.1, 0.036])),
          [0.04, 1.46, -0.23],
          turn(-18, 0, -14),
        ),
      ),
      talons('root', 0.14),
    ],
    {
      build: { chest: 1.35, waist: 1.3, arms: 1.7, armGirth: 1.15 },
      bearing: { ...hunched(22, 8), spine: [12, 0, 8], footL: [0.08], footR: [0.08] },
    },
  );
