// A horse: deep barrel, arched neck, long cannons. The cob of the stables is one, and so is the charger under his barding.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, carve, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes } from '../kit/grids';
import { FUR, HAIR, lock, strands } from '../kit/locks';
import { along, between, plus, several, stray, type Vec } from '../kit/maths';
import { both } from '../kit/rig';
import { vessel } from '../kit/sketch';
import { blade, narrowed } from './hide';
import {
  beastEyes,
  beastOf,
  type Frame,
  fleshBones,
  LEGS,
  type Leg,
  type LegShape,
  legPoint,
  onSkin,
} from './quadruped';

/**
 * Shapes a horse from fields that are built once, as the module loads: trunk, neck and skull melt
 * with four legs into horseBody, which needs horse and its frame to be defined before it.
 * horseParts then dresses that body with hair, ears, hooves and eyes, rooting the mane on the neck
 * field and the eyes on the whole. Its one switch, cob, picks between the two kinds of horse.
 * Fields and helpers are exported so that other figures can be laid on the same flesh.
 */
const { PI, abs, cos, sin } = Math;

/** They walk on their nails: what is a wolf's paw reaches up to the knee. */
export const HOOFED_LEGS: LegShape = {
  fore: { upper: [0.8, 0.04], lower: [0.57, -0.075], foot: [0.3, -0.02], paw: [0.02, 0] },
  hind: { upper: [0.8, 0], lower: [0.57, 0.11], foot: [0.33, -0.07], paw: [0.02, -0.03] },
};

/**
 * The leg shape is handed in here, and hoofedLeg, the hooves and the feathering later ask this
 * frame for their points, so they stay in line with the bones.
 */
export const horse = beastOf({
  strikes: 'stag',
  legs: 1.5,
  legShape: HOOFED_LEGS,
  track: 0.18,
  fore: 0.5,
  hind: -0.52,
  back: 1.15,
  girth: 0.25,
  neck: [0, 1.34, 0.62],
  head: [0, 1.86, 0.96],
  jaw: [0, 1.72, 1.04],
  nose: [0, 1.58, 1.36],
  ear: [0.075, 1.98, 0.96],
  tail: [
    [0, 1.36, -0.78],
    [0, 1.3, -1],
    [0, 0.98, -1.12],
    [0, 0.55, -1.12],
  ],
});

/** The left leg, with its knobs at knee and fetlock; `stout` is 1 for a charger. */
export function hoofedLeg(frame: Frame, leg: Leg, stout: number) {
  // The frame's names are a wolf's: its foot is this leg's knee, and its paw is the hoof.
  const [upper, lower, knee, hoof] = (['upper', 'lower', 'foot', 'paw'] as const).map((at) => legPoint(frame, leg, at));
  const [top, middle] = leg === 'fore' ? [0.13, 0.108] : [0.175, 0.135];
  const thick = (at: Vec, radius: number) => [...at, radius * stout];
  // The chain stops at 0.8 of the way from knee to hoof, on the fetlock, and the vessel made in
  // horseParts fills the gap down to the ground. Knobs come from a radius larger than its
  // neighbours', as 0.066 at the knee between 0.06 and 0.047.
  return chain(
    thick(between(upper, lower, 0.2), top),
    thick(lower, middle),
    thick(between(lower, knee, 0.8), 0.06),
    thick(knee, 0.066),
    thick(between(knee, hoof, 0.3), 0.047),
    thick(between(knee, hoof, 0.62), 0.047),
    thick(between(knee, hoof, 0.8), 0.064),
  );
}

export const horseTrunk = melt(
  0.14,
  ball([0, 1.11, 0.4], [0.26, 0.34, 0.34]),
  ball([0, 1.09, -0.03], [0.285, 0.315, 0.44]),
  ball([0, 1.16, -0.52], [0.285, 0.29, 0.33]),
);
/**
 * Limbs are round, so the neck is made as deep as it should be and then pressed flat: a radius of
 * 0.26 becomes about 0.19 from side to side.
 */
export const horseNeck = narrowed(
  melt(0.08, limb([0, 1.24, 0.52], [0, 1.62, 0.74], 0.26, 0.185), limb([0, 1.62, 0.74], [0, 1.85, 0.93], 0.185, 0.13)),
  0.74,
);
/**
 * Cheek, brow and the corner of the mouth are given on the left alone, and mirrored supplies the
 * right. The carve is listed last so that it cuts into the muzzle already grown.
 */
export const horseSkull = mirrored(
  form(
    narrowed(limb([0, 1.87, 1.02], [0, 1.63, 1.29], 0.135, 0.082), 0.86),
    grow(0.04, ball([0.045, 1.77, 1.03], [0.075, 0.125, 0.115])), // cheek
    grow(0.04, ball([0, 1.59, 1.315], [0.082, 0.085, 0.088])), // muzzle
    grow(0.02, ball([0.085, 1.885, 1.11], 0.032)), // brow
    carve(0.012, limb([0.075, 1.535, 1.28], [0, 1.52, 1.375], 0.009)),
  ),
);
export const horseBody = mirrored(
  form(
    horseTrunk,
    grow(0.08, horseNeck),
    grow(0.04, horseSkull),
    ...LEGS.map((leg) => grow(0.05, hoofedLeg(horse.frame, leg, 1.05))),
  ),
);

const CREST = [
  [0, 1.97, 0.95],
  [0, 1.89, 0.78],
  [0, 1.73, 0.6],
  [0, 1.54, 0.41],
];

function mane(cropped: boolean) {
  const locks = several(11, (i) => {
    // The crest point is first moved down and forward into the neck, then sent back up and
    // rearward until it meets the skin. That keeps the roots on the hide even if the neck's shape
    // changes a little.
    const root = onSkin(horseNeck, plus(along(CREST, i / 10), [0, -0.14, 0.12]), [0, 0.75, -0.66]).at;
    const fall = 0.27 + 0.05 * stray(i);
    // Cropped hair leaves here as an upright blade, from 0.03 under the root to 0.11 over it, and
    // never reaches the falling path below.
    if (cropped) return blade(plus(root, [0.014, -0.03, 0.03]), plus(root, [0.014, 0.11, -0.08]), 0.06, [1, 0, 0]);
    const path = [
      [0.013, -0.01, 0.03],
      [0.07, 0.03, -0.04],
      [0.14, -fall * 0.4, -0.05],
      [0.17, -fall, -0.08],
    ];
    return lock(
      path.map((step) => plus(root, step)),
      [0.04, 0.062, 0.052, 0.002],
      () => [1, 0.6, -0.1],
      0.4,
      4,
    );
  });
  return strands(locks, FUR, { mirror: true });
}

const forelock = () =>
  strands(
    several(3, (i) => blade([0, 2.01, 0.98], [(i - 1) * 0.05, 1.9, 1.17], 0.035, [0, 0.8, 0.6], 0.05)),
    FUR,
  );

function tail(reach: number) {
  const locks = several(9, (i) => {
    const [out, long] = [[sin(i * 0.7), 0, cos(i * 0.7)], reach * (0.85 + 0.15 * stray(i))];
    const path = [0, 0.28, 0.62, 1].map((share, j) => {
      const spread = [0.02, 0.06, 0.09, 0.06][j];
      // Reach shortens the lower two points alone, so a docked tail still leaves the rump in the
      // same way. With 0.78 and no stray the shares are 0, 0.28, 0.41 and 0.66; a much smaller
      // reach would put the third point above the second and fold the lock.
      return plus(along(horse.frame.tail, j < 2 ? share : share * long), [
        out[0] * spread,
        out[2] * -0.02,
        out[2] * spread,
      ]);
    });
    return lock(path, [0.035, 0.06, 0.065, 0.002], () => [out[0], 0.3 * -out[2], out[2]], 0.6, 5);
  });
  return strands(locks, HAIR);
}

/** Hair that hangs round each hoof. */
const feathering = (leg: Leg, high: number) => {
  const hoof = legPoint(horse.frame, leg, 'paw');
  return several(7, (i) => {
    const [x, z] = [sin((2 * PI * i) / 7), cos((2 * PI * i) / 7)];
    // The tips stand in a wider ring than the roots, 0.112 against 0.04, so the hair flares. They
    // hang to 0.03 behind but 0.08 in front, where more of the hoof shows.
    const tip = [hoof[0] + x * 0.112, 0.055 + 0.025 * z, hoof[2] + z * 0.112];
    return blade([hoof[0] + x * 0.04, high, hoof[2] - 0.012 + z * 0.04], tip, 0.046, [x, 0.3, z], 0.012, 2);
  });
};

/** The cob has a cropped mane, a docked tail, a blaze and much feather. */
export function horseParts(cob: boolean): Part[] {
  const hair = { tone: ({ along }: { along: number }) => 0.2 + 0.7 * along, shade: lockShade };
  // The edges of the first step run downward: full within 0.03 of the midline, gone at 0.05. The
  // face slopes so that y + z stays nearly the same from brow to muzzle, and one threshold on the
  // sum therefore picks out its front.
  const blaze = (x: number, y: number, z: number) => smoothstep(0.05, 0.03, abs(x)) * smoothstep(2.93, 2.99, y + z);
  // The height is set to 0 because the paw joint lies above the ground, and the hoof must stand on
  // it.
  const hoof = (leg: Leg) =>
    vessel(legPoint(horse.frame, leg, 'paw').with(1, 0), [0.094, 0], [0.09, 0.03], [0.068, 0.12]);
  return [
    solid(
      'fur',
      fleshBones(horse).filter((name) => !/tail/.test(name)),
      cob ? 3200 : 2800,
      horseBody,
      {
        cell: 0.018,
        softness: 0.04,
        // The sign of the normal's share differs: on a level back the cob falls to 0.34 and the
        // charger rises to 0.7. Muzzle and lower legs are then darkened by up to 0.5 and 0.3.
        tone: ({ x, y, z, normal }) =>
          0.5 -
          (cob ? 0.16 : -0.2) * normal[1] -
          0.5 * smoothstep(1.24, 1.34, z) -
          0.3 * smoothstep(0.7, 0.4, y) +
          blaze(x, y, z),
        // The head, ahead of z 1, counts threefold, so it keeps more of the detail that the count
        // allows.
        importance: (_x, _y, z) => (z > 1 ? 3 : 1),
      },
    ),
    shaped('hair', ['chest', 'neck', 'head'], () => mane(cob), { ...hair, softness: 0.04 }),
    shaped('hair', 'head', forelock, hair),
    shaped('hair', ['tail_1', 'tail_2', 'tail_3'], () => ({ ...tail(cob ? 0.78 : 1), root: undefined }), {
      ...hair,
      softness: 0.06,
    }),
    shaped(
      'fur',
      'ear.l',
      () => strands([blade([0.065, 1.95, 0.97], [0.105, 2.14, 0.97], 0.042, [-0.4, 0, -1], 0.02, 4)], HAIR),
      {
        pair: true,
        tone: () => 0.35,
      },
    ),
    shaped('dark', 'head', () => bead([0.048, 1.615, 1.375], [0.018, 0.026, 0.016], 6), { pair: true }),
    shaped('dark', both('fore_foot', 'hind_foot'), () => joinShapes(...LEGS.map(hoof)), { pair: true }),
    shaped(
      'fur',
      both('fore_foot', 'hind_foot'),
      () =>
        strands(
          LEGS.flatMap((leg) => feathering(leg, cob ? 0.34 : 0.24)),
          FUR,
        ),
      {
        pair: true,
        tone: () => 1,
        shade: lockShade,
      },
    ),
    ...beastEyes(horseBody, {
      at: [0.1, 1.845, 1.115],
      yaw: 68,
      size: 0.036,
      round: 0.75,
      slant: 0.1,
      pupil: [0.5, 0.48],
    }),
  ];
}
