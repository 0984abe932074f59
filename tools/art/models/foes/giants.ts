// Giants that were built: of carved stone, of ice, of bones. The treants, who grew, are made along with them.

import { coat } from '../creatures/beastFigure';
import { hunched, type Kin, kinOf, type Monster, monster } from '../creatures/biped';
import { elementalClips, elementalRig } from '../creatures/elementalRig';
import { blade, plumage } from '../creatures/hide';
import { crystal, type Mass, rockPart, stone } from '../creatures/stones';
import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, joinShapes, placed, type Shape, tube } from '../kit/grids';
import { between, length, minus, plus, REST, several, stray, times, turn, turnBetween, unit } from '../kit/maths';
import { glow } from '../kit/paint';
import { cutout, made, on, onBoth, rod, spike } from '../kit/sketch';
import { fringe } from '../people/garments';
import { shoulderSpines } from '../people/limbs';
import { held } from '../people/person';
import { humanRig } from '../people/rig';
import { boneShoulders, ribCollar, skeleton } from './skeletons';
import { skullAt, talons, weed } from './trappings';
import { elderTreant, gravenbarkShambler, orchardTreant } from './treants';

/**
 * Makes figures of stone, bone and ice, and lists them with three treants that are built
 * elsewhere. Three of them pass through statue(), which lays squared blocks along the human rig
 * and expects each caller to bring a head. The golem is a skeleton swollen by the same heavy
 * proportions. The ice elemental shares none of this: it has its own rig, and assembles its
 * pieces, clips and palette itself. Light is the common device, set in the gaps between blocks or
 * just in front of a dark or solid surface.
 */
const { cos, sin } = Math;
/**
 * course() measures its limb stones between these rest positions, so the stones adapt if a joint
 * of the rig is moved.
 */
const { place } = humanRig;

/**
 * Shared by the statues and the golem, which copies it before changing some values. It must not be
 * altered in place, or all of them would change.
 */
const HEAVY = {
  legs: 0.78,
  trunk: 1.3,
  arms: 1.3,
  chest: 1.9,
  waist: 1.5,
  armGirth: 1.9,
  legGirth: 1.8,
  hands: 2,
  feet: 1.6,
  head: 1.3,
};
/**
 * The golem spreads a second hunched() over this, so there the later and deeper lean is the one
 * that counts.
 */
const PLANTED = { ...hunched(6, 8), footL: [0.06], footR: [0.06] };

/**
 * The last argument is true for a joint whose name ends in .l, so left-hand stones are made as a
 * pair, while those on the head or chest are made once.
 */
const dressed = (joint: string, ...shapes: Shape[]) => rockPart(joint, shapes, Infinity, joint.endsWith('.l'));
/** A squared stone from one joint almost to the next, with light in the gap. */
function course(joint: string, next: string, half: number): Part[] {
  // From this joint to the next; its length sizes the stone and its direction tilts it.
  const way = minus(place[next], place[joint]);
  // Carries the upright axis onto the limb while z stays the reference for the front. Without that
  // second pair the block could spin about its own length and show an edge.
  const by = turnBetween([0, 1, 0], [0, 0, 1], unit(way), [0, 0, 1]);
  // Blocks are drawn upright round the origin and only then turned and moved to the middle of the
  // limb, so their sizes below can ignore the limb's slant.
  const there = (shape: Shape) => placed(shape, between(place[joint], place[next], 0.5), by);
  // Half the stone's length, as brick() takes half sizes. At 0.45 the stone covers nine tenths of
  // the limb and leaves a twentieth free at either end: a limb of 0.3 gets a stone of 0.27 and
  // gaps of 0.015.
  const long = length(way) * 0.45;
  // The second block is a collar, 16% wider, lying wholly within the upper half of the stone. The
  // light sits on the next joint but hangs from this one, so it follows the upper stone when the
  // limb bends.
  return [
    dressed(
      joint,
      there(brick([0, 0, 0], [half, long, half])),
      there(brick([0, long * 0.6, 0], [half * 1.16, long * 0.2, half * 1.16])),
    ),
    ...onBoth('rune', joint, bead(place[next], half * 0.6, 6)),
  ];
}

/** A square spiral, as the carvers cut it into every breast. */
const rune = (y: number, z: number, size: number) =>
  tube(
    [
      [-1, -1],
      [-1, 1],
      [1, 1],
      [1, -0.9],
      [-0.35, -0.9],
      [-0.35, 0.35],
      [0.35, 0.35],
      [0.35, -0.3],
    ].map(([u, v]) => [u * size, y + v * size, z, 0.008]),
    4,
    7,
  );

/**
 * Has no head of its own; each caller must put one in `kin.parts`.
 */
function statue(colors: Monster['colors'], kin: Kin): Figure {
  // dressed() gives one part where course() gives a list, which is why the loose blocks are
  // gathered in an inner array. The chest is 0.115 deep to either side and the runes lie at 0.117,
  // so their lines of radius 0.008 are half sunk in the stone, front and back.
  const kind: Monster = {
    colors,
    build: HEAVY,
    bearing: PLANTED,
    parts: [
      [
        dressed('chest', brick([0, 1.33, 0], [0.17, 0.135, 0.115]), brick([0, 1.45, 0], [0.12, 0.03, 0.13])),
        dressed('spine', brick([0, 1.11, 0], [0.12, 0.075, 0.1])),
        dressed('hips', brick([0, 0.96, 0], [0.17, 0.06, 0.125]), brick([0, 0.78, 0.125], [0.07, 0.17, 0.02])),
        dressed('hand.l', brick([0.45, 0.84, 0], [0.05, 0.065, 0.06]), brick([0.4, 0.85, 0.055], [0.02, 0.035, 0.02])),
        dressed('foot.l', brick([0.115, 0.05, 0.035], [0.08, 0.05, 0.125])),
      ],
      course('upperarm.l', 'forearm.l', 0.05),
      course('forearm.l', 'hand.l', 0.062),
      course('thigh.l', 'shin.l', 0.058),
      course('shin.l', 'foot.l', 0.062),
      on('rune', 'chest', rune(1.32, 0.117, 0.06), rune(1.32, -0.117, 0.06)),
    ],
  };
  // Set on the finished figure, after the spread, so it holds whatever monster() returned there.
  return { ...monster(kinOf(kind, kin)), stuff: 'stone' };
}

/**
 * The eyes come out to z 0.116, just past the face at 0.11, and lie under the brow: their top is
 * at 1.656 and the ledge begins at 1.662. Widen either and the brow will cut into the light.
 */
const carvedHead = () => [
  dressed(
    'head',
    brick([0, 1.63, 0.02], [0.09, 0.11, 0.09]),
    brick([0, 1.68, 0.11], [0.1, 0.018, 0.025]),
    brick([0, 1.62, 0.115], [0.016, 0.045, 0.018]),
  ),
  ...onBoth('rune', 'head', brick([0.05, 1.645, 0.108], [0.026, 0.011, 0.008])),
  ...on('dark', 'head', brick([0, 1.555, 0.108], [0.045, 0.006, 0.006])),
];

/** Built like the court that it guards, with capitals for shoulders. */
export const ancientGuardian = () =>
  statue(
    { rock: coat(0x585068, 0x948ca4, 0xc8c0cc), rune: glow(0x70f0d8), weed: 0x58a078 },
    {
      parts: [
        carvedHead(),
        [
          dressed(
            'clavicle.l',
            brick([0.25, 1.48, 0], [0.11, 0.045, 0.11]),
            brick([0.27, 1.54, 0], [0.07, 0.03, 0.08]),
          ),
          dressed('head', brick([0, 1.76, 0.02], [0.13, 0.025, 0.12])),
        ],
        weed('clavicle.l', [0.2, 0], [0.2, 1.5, 0.12], [0.3, 1.5, 0.12], [0.36, 1.5, 0.02], [0.28, 1.5, -0.11]),
        weed('head', [0.16, 0], [-0.13, 1.76, 0.08], [-0.12, 1.76, -0.04]),
      ],
    },
  );

/** Taller, with the seal's broken ring standing behind his head, and a blade of the heart crystal. */
export function wakingWarden(): Figure {
  // Seven stones at 32-degree steps, from -96 to 96 degrees about a point behind the head. The 168
  // degrees left at the bottom are the break in the ring.
  const ring = several(7, (i) =>
    placed(brick([0, 0.33, 0], [0.062, 0.035, 0.025]), [0, 1.68, -0.14], turn(0, 0, (i - 3) * 32)),
  );
  // Six rays for seven stones. The half step of 2.5 and the 0.56 radians, about 32 degrees, set
  // each ray between two stones; change the spacing of one and the other must follow.
  const rays = several(6, (i) => {
    // The angle is counted from straight up, so the sine gives x and the cosine gives y.
    const out = [sin((i - 2.5) * 0.56), cos((i - 2.5) * 0.56), 0];
    // From 0.26 to 0.54 out from the centre, so each crystal passes through the ring, whose stones
    // lie about 0.33 out, and shows on both sides.
    return crystal(plus([0, 1.68, -0.14], times(out, 0.26)), plus([0, 1.68, -0.14], times(out, 0.54)), 0.03);
  });
  // Ring and rays both hang on the head and turn with it as one. The crystal blade starts at 0.1,
  // inside the thickness of its stone guard, so there is no gap at the hilt.
  return statue(
    { rock: coat(0x483c68, 0x8874b0, 0xc8b8e0), rune: glow(0xe090ff) },
    {
      build: { legs: 1, waist: 1.2, chest: 1.7, armGirth: 1.5, legGirth: 1.45, hands: 1.5 },
      parts: [
        carvedHead(),
        [dressed('head', ...ring), dressed('clavicle.l', stone([0.25, 1.48, 0], [0.11, 0.08, 0.11]))],
        on('rune', 'head', ...rays),
        held([
          ...made('rock', brick([0, 0.09, 0], [0.025, 0.025, 0.12])),
          ...made('rune', crystal([0, 0.1, 0], [0, 0.95, 0], 0.06)),
        ]),
      ],
    },
  );
}

/** Squat and green with age, behind a golden mask as large as its chest. */
export function idolGuardian(): Figure {
  // A fan about the point 1.7 high: the tips stand 0.56 out, at angles from 0.14 to 1.34 radians
  // from upright, or about 8 to 77 degrees. The roots step outwards and down, so the blades do not
  // all spring from one spot.
  const plumes = several(5, (i) =>
    blade(
      [0.03 + i * 0.025, 1.78 - i * 0.03, 0.06],
      [0.56 * sin(0.14 + i * 0.3), 1.7 + 0.56 * cos(0.14 + i * 0.3), 0],
      0.06,
      [0, 0, 1],
      0.02,
    ),
  );
  // It brings a plain block for a head because the mask covers the front. The mask is built up in
  // depth, and the order must be kept: the dark eyes reach z 0.15 and their light 0.156, while the
  // mouth reaches 0.146 and the teeth 0.151. Push a dark piece further forward and it hides what
  // lies on it.
  return statue(
    { rock: coat(0x202c2c, 0x485c54, 0x90a488), rune: glow(0x50f0e0), plume: coat(0xc82828, 0xf08828, 0x28b8a8) },
    {
      build: { legs: 0.58, waist: 2, chest: 2, legGirth: 2.2, head: 1.7, arms: 1.2 },
      parts: [
        [dressed('head', brick([0, 1.63, 0], [0.09, 0.11, 0.09])), plumage('plume', 'head', plumes)],
        on(
          'gold',
          'head',
          cutout(
            [0, 1.64, 0.11],
            0.03,
            [-0.08, -0.2],
            [0.08, -0.2],
            [0.17, -0.04],
            [0.16, 0.16],
            [0, 0.2],
            [-0.16, 0.16],
            [-0.17, -0.04],
          ),
          rod([0, 1.72, 0.14], [0, 1.61, 0.17], 0.012, 0.032, 4),
        ),
        onBoth('gold', 'head', placed(hoop(0.045, 0.012, 0.014), [0.2, 1.56, 0.1], turn(90))),
        onBoth('dark', 'head', bead([0.072, 1.69, 0.138], [0.048, 0.036, 0.012])),
        onBoth('rune', 'head', bead([0.072, 1.69, 0.146], [0.024, 0.022, 0.01], 6)),
        on('dark', 'head', brick([0, 1.53, 0.138], [0.07, 0.032, 0.008])),
        on('white', 'head', ...several(5, (i) => brick([(i - 2) * 0.027, 1.545, 0.146], [0.01, 0.016, 0.005]))),
      ],
    },
  );
}

/**
 * Does not pass through statue(), so it has neither the blocks nor the stone stuff. The four
 * skulls climb the back from 1.2 to 1.41, swapping sides at each step because i % 2 picks the
 * sign.
 */
export const boneGolem = () =>
  monster(
    skeleton({
      build: { ...HEAVY, armGirth: 2.8, legGirth: 2.6, chest: 2.2, head: 1.3 },
      bearing: { ...PLANTED, ...hunched(24, 8) },
      parts: [
        boneShoulders(0.085),
        ribCollar(0.3),
        shoulderSpines('bone'),
        fringe('bone', 0.3, 0.03),
        talons('bone', 0.08),
        ...several(4, (i) => skullAt('chest', [0.07 * (i % 2 ? 1 : -1), 1.2 + i * 0.07, -0.12], 0.055)),
        on('hex', 'chest', bead([0, 1.3, 0], 0.07)),
      ],
    }),
  );

/** Sawn blocks of lake ice, stacked askew round a cold light, with icicles hanging from each. */
export function rimeElemental(): Figure {
  // The three arm points are for the left side, in the order arm, forearm, fist. The blocks below
  // are placed near these joints by hand, so a moved joint needs its block moved too.
  const rig = elementalRig({
    hips: [0, 0.9, 0],
    chest: [0, 1.25, 0],
    head: [0, 1.8, 0.1],
    halo: [0, 0.9, 0],
    arm: [
      [0.6, 1.62, 0],
      [0.74, 1.25, 0],
      [0.78, 0.85, 0.1],
    ],
  });
  // Each entry is a joint, a centre and half sizes. The order counts: a block's index feeds
  // stray(), so putting a new one in the middle changes the tilt and icicles of those after it.
  const blocks: Mass[] = [
    ['chest', [0, 1.5, 0], [0.38, 0.27, 0.26]],
    ['hips', [0, 1, 0], [0.24, 0.15, 0.2]],
    ['head', [0, 1.97, 0.1], [0.18, 0.17, 0.17]],
    ['arm.l', [0.62, 1.68, 0], [0.18, 0.19, 0.19]],
    ['forearm.l', [0.75, 1.24, 0.02], [0.12, 0.17, 0.12]],
    ['fist.l', [0.79, 0.8, 0.1], [0.2, 0.2, 0.2]],
    ['whirl', [0, 0.66, 0], [0.15, 0.11, 0.15]],
    ['whirl', [0, 0.4, 0], [0.09, 0.08, 0.09]],
  ];
  const parts = [
    ...blocks.map(([joint, at, half], n) => {
      // Built round the origin like the block itself, so that both are tilted and moved together
      // and the icicles stay attached.
      const icicles = several(4, (i) => {
        // On the underside, one near each corner: i % 2 chooses left or right, and i > 1 chooses
        // back or front. The factors below 1 keep the roots in from the edge.
        const root = [half[0] * (i % 2 ? 0.7 : -0.7), -half[1], half[2] * (i > 1 ? 0.75 : -0.75)];
        // The length grows with the block: for the chest, 0.27 * 0.9 gives 0.243 before the stray
        // part is added.
        return spike(root, plus(root, [0, -half[1] * (0.9 + 0.3 * stray(i + n)), 0]), 0.035);
      });
      // The head stays straight because its eyes are a separate part, laid on its front face at z
      // 0.27. A tilted block would bury one or leave it floating.
      const askew = joint === 'head' ? REST : turn(5 * stray(n), 20 * stray(n + 3), 8 * stray(n + 6));
      // A block off the middle line is made for both sides; those at x 0 are made once, or they
      // would lie doubled in the same place.
      return shaped('ice', joint, () => placed(joinShapes(brick([0, 0, 0], half, 0.03), ...icicles), at, askew), {
        pair: at[0] > 0,
        // Height within the block and the way a face looks are added up. On an untilted block the
        // top comes to 0.4 + 0.3 + 0.35 = 1.05 and the underside to -0.25.
        tone: ({ y, normal }) => 0.4 + (0.3 * (y - at[1])) / half[1] + 0.35 * normal[1],
        shade: ({ normal }) => 0.66 + 0.1 * normal[0],
      });
    }),
    ...on('light', 'core', bead([0, 1.24, 0.02], [0.18, 0.2, 0.18], 8)),
    ...onBoth('light', 'head', placed(brick([0, 0, 0], [0.05, 0.022, 0.015]), [0.08, 1.99, 0.27], turn(0, 0, 16))),
  ];
  const heap = {
    hips: 0.06,
    chest: 0.05,
    head: 0.02,
    arm: 0.12,
    forearm: 0.14,
    fist: 0.22,
    whirl: -0.2,
    halo: 0,
    core: -1.5,
  };
  // Pieces and clips must be made from the same rig, or the motion would not fit the blocks. The
  // palette names the two swatches the parts use, ice and light.
  return {
    pieces: sculpt(parts, rig),
    rig,
    clips: elementalClips(rig, heap),
    palette: { ice: coat(0x0c3840, 0x1c7870, 0x58b89c, 0xe8fff4), light: glow(0xd8fcff) },
  };
}

/**
 * The names are written out because they do not follow from the makers: boneGolem is listed as
 * skel_golem.
 */
export const rows = figureRows(
  {
    treant: elderTreant,
    orchard_treant: orchardTreant,
    gravenbark_shambler: gravenbarkShambler,
    ancient_guardian: ancientGuardian,
    waking_warden: wakingWarden,
    idol_guardian: idolGuardian,
    skel_golem: boneGolem,
    rime_elemental: rimeElemental,
  },
  2,
);
