// The garden's beasts: box clipped into balls and blocks, on a frame of twigs that shows at the legs.

import { type Figure, type Part, shaped, solid } from '../kit/body';
import { ball, block } from '../kit/field';
import { bead, hoop, joinShapes, placed } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { across, minus, plus, several, stray, times, turn, unit, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { cord, horn, on, onBoth, rod, spike } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { BULL_HORN, bull } from './bull';
import { blade, evenWay } from './hide';
import { type Beast, LEGS, legPoint, onSkin } from './quadruped';
import { antler, deer } from './stag';
import { wolf } from './wolf';

/** A clipped shape on one joint, of the left side where it is off the middle. `edge` rounds a block; without it, a ball. */
type Clump = readonly [joint: string, at: Vec, radii: Vec | number, edge?: number];

/**
 * Leaves are counted from a clump's rough area, so large and small clumps look equally dense.
 */
const LEAVES_A_SQUARE_METRE = 60;
const LEAVES_A_BLOSSOM = 9;

/**
 * Makes three layers on one joint: a dark core, leaves lying on its skin, and blossoms at some of
 * the same spots. The core keeps gaps between the leaves from showing through.
 */
function clump([joint, at, size, edge]: Clump): Part[] {
  const radii = typeof size === 'number' ? [size, size, size] : size;
  // An `edge` of 0 counts as none and gives a ball.
  const field = edge ? block(at, radii, edge) : ball(at, radii);
  // For a ball this is 12.6 r², close to the true 4πr². The hips of the wolf, at 0.2, come to
  // 0.504, which makes 35 leaves and 85 for the core.
  const area = 4.2 * (radii[0] * radii[1] + radii[1] * radii[2] + radii[0] * radii[2]);
  // The 4 on top keeps the count at 5 or more, so spot 3 exists and even the smallest clump has a
  // blossom to join.
  const count = Math.ceil(area * LEAVES_A_SQUARE_METRE) + 4;
  // Even directions are stretched by the radii before they are cast, or a long clump would be
  // crowded in the middle and thin at its ends.
  const spots = several(count, (i) =>
    onSkin(
      field,
      at,
      evenWay(i, count).map((v, axis) => v * radii[axis]),
    ),
  );
  const leaves = spots.map((spot, i) => {
    // Half a leaf, 0.065 long. A cross product with the outward way is square to it, so the leaf
    // lies along the skin; the strays turn each one differently, and below only the tip is lifted,
    // by 0.035.
    const lying = times(unit(across([stray(i), -0.7, stray(i + 5)], spot.out)), 0.065);
    return blade(minus(spot.at, lying), plus(plus(spot.at, lying), times(spot.out, 0.035)), 0.046, spot.out, 0.012, 2);
  });
  const blossoms = spots
    .filter((_, i) => i % LEAVES_A_BLOSSOM === 3)
    .map((spot) => bead(plus(spot.at, times(spot.out, 0.025)), 0.032, 5));
  // A clump off the middle is listed once, at positive x, and gets its twin from this. One at x 0
  // must not be paired, or it would be drawn twice in the same place.
  const pair = at[0] > 0;
  return [
    solid('box', joint, 60 + Math.round(area * 50), field, { pair, cell: 0.02, loose: true, tone: () => 0.12 }),
    shaped('box', joint, () => strands(leaves, FUR), {
      pair,
      shade: () => 0.68,
      // The stray is taken from the root, not the point, so a leaf shifts in tone as a whole.
      // Those facing up are paler.
      tone: ({ root, normal }) => 0.5 + 0.25 * normal[1] + 0.25 * stray(root[0] * 31 + root[2] * 57),
    }),
    shaped('blossom', joint, () => joinShapes(...blossoms), { pair, shade: () => 0.8 }),
  ];
}

/** Three rods to a bone, wound round each other, and a lashing at every joint. */
function wicker({ frame }: Beast, radius: number): Part[] {
  // The rods start about a third of a turn apart, and each far end is 1.5 radians further round,
  // which gives the twist. The offsets are level, which suits bones that stand more or less
  // upright.
  const bundle = (from: Vec, to: Vec) =>
    several(3, (i) => {
      const aside = (angle: number) => times([Math.sin(angle), 0, Math.cos(angle)], radius * 1.1);
      return rod(plus(from, aside(i * 2.1)), plus(to, aside(i * 2.1 + 1.5)), radius, radius * 0.8, 4);
    });
  return LEGS.flatMap((leg) => {
    const names = ['upper', 'lower', 'foot', 'paw'] as const;
    // Four places bound three bones. Heights are held at 1.3 radii or more, the half height of the
    // lashing, so the one at the paw rests on the ground and doesn't sink into it.
    const places = names
      .map((name) => legPoint(frame, leg, name))
      .map((at) => at.with(1, Math.max(at[1], radius * 1.3)));
    return several(3, (i) =>
      onBoth(
        'twig',
        `${leg}_${names[i]}.l`,
        ...bundle(places[i], places[i + 1]),
        bead(places[i + 1], [radius * 2.4, radius * 1.3, radius * 2.4], 5),
      ),
    ).flat();
  });
}

/**
 * Dresses another animal's frame: the wicker and backbone are drawn from its joints, and the
 * clumps and extras name joints that must exist in its rig. `quadruped` gets that same beast, so
 * the figure is posed on the living animal's frame.
 */
function topiary(beast: Beast, twig: number, clumps: Clump[], more: Part[], [leaf, blossom]: [number[], number]) {
  const { frame, rig } = beast;
  // Hips and chest come from the rig's places, neck and head from the frame. The cord through them
  // is 2.4 twigs thick, heavier than the legs' rods, as it has to be seen between the clumps.
  const backbone = [rig.place.hips, rig.place.chest, frame.neck, frame.head];
  const parts = [
    ...wicker(beast, twig),
    ...on('twig', ['hips', 'spine', 'chest', 'neck'], cord(twig * 2.4, ...backbone)),
    ...clumps.flatMap(clump),
    ...more,
  ];
  return quadruped(beast, parts, {
    box: coat(...leaf),
    blossom: dye(blossom),
    twig: dye(0x7a5638),
    eye: glow(0xffe070),
  });
}

// Darker or yellower than the lawn that they stand on.
const YEW = [0x14382c, 0x28603c, 0x58a050];
const GOLDEN_BOX = [0x38581c, 0x88a830, 0xd8e068];
const COPPER_BEECH = [0x20301c, 0x485828, 0xa06838];

/** Clipped like a lapdog, in balls, which hasn't made it one. */
export const topiaryWolf = () =>
  topiary(
    wolf,
    0.018,
    [
      ['chest', [0, 0.8, 0.26], [0.26, 0.3, 0.32]],
      ['hips', [0, 0.78, -0.4], 0.2],
      ['head', [0, 0.97, 0.66], 0.145],
      ['head', [0, 0.95, 0.85], [0.06, 0.05, 0.13]],
      ['tail_2', [0, 0.98, -0.88], 0.125],
      ['fore_lower.l', [0.123, 0.2, 0.21], 0.075],
      ['hind_foot.l', [0.123, 0.2, -0.5], 0.075],
    ],
    [
      ...on('twig', 'tail_1', cord(0.02, [0, 0.8, -0.55], [0, 0.8, -0.75], [0, 0.95, -0.87])),
      ...onBoth('box', 'ear.l', spike([0.08, 1.05, 0.62], [0.13, 1.28, 0.58], 0.065)),
      ...onBoth('twig', 'jaw', rod([0.04, 0.87, 0.68], [0.02, 0.86, 0.94], 0.018)),
      ...onBoth(
        'bone',
        'jaw',
        ...several(3, (i) => spike([0.03, 0.86, 0.93 - i * 0.06], [0.04, 0.93, 0.94 - i * 0.06], 0.014)),
      ),
      ...onBoth('eye', 'head', bead([0.085, 1.02, 0.79], 0.026, 8)),
    ],
    [YEW, 0xfff4f0],
  );

export function topiaryStag(): Figure {
  // Its end is buried in the clump at [0.31, 2.04, 0.58], and the first tine, rooted at 0.45, runs
  // into the one at [0.48, 1.8, 0.56]. Move a clump and the twig that carries it together.
  const beam = [
    [0.05, 1.55, 0.7],
    [0.2, 1.72, 0.62],
    [0.3, 2, 0.58],
  ];
  return topiary(
    deer,
    0.017,
    [
      ['spine', [0, 0.96, -0.06], [0.22, 0.22, 0.56]],
      ['neck', [0, 1.14, 0.48], 0.18],
      ['neck', [0, 1.34, 0.6], 0.125],
      ['head', [0, 1.49, 0.78], [0.1, 0.1, 0.2]],
      ['tail_1', [0, 1.18, -0.66], 0.08],
      ['head', [0.31, 2.04, 0.58], 0.11],
      ['head', [0.48, 1.8, 0.56], 0.08],
    ],
    [
      ...onBoth(
        'twig',
        'head',
        ...antler(0.028, beam, [
          [0.45, 0.3, 0.08, -0.06],
          [0.25, 0, 0.18, 0.2],
        ]),
      ),
      ...onBoth('eye', 'head', bead([0.1, 1.53, 0.84], 0.024, 8)),
    ],
    [GOLDEN_BOX, 0xf878a8],
  );
}

/** Cut square, like the maze that he guards. */
export const topiaryBull = () =>
  topiary(
    bull,
    0.036,
    [
      ['chest', [0, 1.16, 0.34], [0.42, 0.48, 0.42], 0.14],
      ['hips', [0, 1.04, -0.46], [0.33, 0.32, 0.42], 0.12],
      ['head', [0, 1.2, 1], [0.22, 0.2, 0.2], 0.08],
      ['head', [0, 1.04, 1.26], [0.14, 0.11, 0.13], 0.05],
      ['tail_3', [0, 0.6, -0.98], 0.1],
    ],
    [
      ...onBoth('bone', 'head', horn(0.08, ...BULL_HORN)),
      ...on('twig', ['tail_1', 'tail_2', 'tail_3'], cord(0.025, ...bull.frame.tail)),
      ...on('bone', 'head', placed(hoop(0.075, 0.012, 0.014), [0, 0.94, 1.42], turn(75))),
      ...onBoth('eye', 'head', bead([0.15, 1.25, 1.22], 0.04, 8)),
    ],
    [COPPER_BEECH, 0xe83048],
  );
