// The Gravecallers: torn robes, and a dead man's face over their own. They play the clips that people share.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Kin, kinOf, type Monster, manlike, torso } from '../creatures/biped';
import { type Figure, type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, form, grow, limb, mirrored } from '../kit/field';
import { bead, drape, starOutline } from '../kit/grids';
import { eitherSide, several } from '../kit/maths';
import { glow } from '../kit/paint';
import type { WeightRule } from '../kit/rig';
import { around, band, cord, cutout, horn, made, on, rod, spike, vessel } from '../kit/sketch';
import { faceParts } from '../people/features';
import {
  belt,
  bib,
  type Cut,
  cape,
  collar,
  cuts,
  mantle,
  necklace,
  panel,
  scarf,
  skirt,
  tunic,
} from '../people/garments';
import { hairParts } from '../people/hair';
import { antlers, candle, hood } from '../people/hats';
import { onHead } from '../people/head';
import { atop, atopBoth, capping } from '../people/headwear';
import { boots, hands, shoulderSpines, sleeves } from '../people/limbs';
import { held } from '../people/person';
import { pannier } from '../people/trades/tools';
import { apron } from '../people/workClothes';
import { armoury } from '../weapons/armoury';
import { book, shaft } from '../weapons/fittings';
import { censer, crookedStaff, skullAt, talons } from './trappings';

/**
 * Dresses a band of human cultists from one common body. gravecaller() supplies tunic, belt,
 * sleeves and hands, and each figure adds its own covering for the head, a robe and something to
 * hold. Heads are hidden in one of two ways, by a bone mask with darkness behind it or by a veil
 * computed as a draped surface; only the bride's veil opens on a real face. The helpers return
 * lists of parts, which the figures place side by side in their own.
 */
const TORN_ROBE = { ...cuts.robe, torn: 0.2 };

/** With a shadow in place of the head behind it. */
function boneMask(): Part[] {
  // Half a face at positive x, mirrored to make the whole. The carving follows the growing so that
  // the eye socket also cuts into the brow; the other way round, the brow would fill it again.
  const shell = mirrored(
    form(
      ball([0, 1.665, 0.045], [0.088, 0.092, 0.078]),
      grow(0.03, block([0, 1.585, 0.085], [0.04, 0.036, 0.036], 0.018)),
      grow(0.012, limb([0.008, 1.675, 0.118], [0.066, 1.695, 0.088], 0.011)),
      carve(0.007, ball([0.041, 1.652, 0.118], [0.026, 0.021, 0.03])),
      carve(0.003, limb([0, 1.63, 0.125], [0.007, 1.608, 0.124], 0.005, 0.01)),
    ),
  );
  // The teeth follow the curve of the jaw: their roots lie at z 0.104, 0.11, 0.112, 0.11 and
  // 0.104. The dark ball stands in for the head and ends just behind the eyes, so that the embers,
  // from 0.088 to 0.108, glow in the sockets against black.
  return [
    ...onHead(solid('bone', 'head', 420, shell, { cell: 0.005, loose: true })),
    ...atop(
      'bone',
      ...several(5, (i) =>
        spike([(i - 2) * 0.015, 1.56, 0.112 - (i - 2) ** 2 * 0.002], [(i - 2) * 0.016, 1.515, 0.11], 0.009),
      ),
    ),
    ...atop('dark', bead([0, 1.63, -0.005], [0.1, 0.135, 0.102], 9)),
    ...atopBoth('hex', bead([0.04, 1.652, 0.098], 0.01, 5)),
  ];
}

/**
 * A caller that brings nothing for the head gets none, since the common parts stop at tunic and
 * hands.
 */
function gravecaller(kin: Kin): Figure {
  // The swatches cloth, cape and hex are the ones the helpers here paint with, so a caller
  // recolours the whole outfit by overriding them.
  const kind: Monster = {
    skin: 0xc8b0a4,
    colors: { cloth: 0x76588e, cape: 0x484056, hex: glow(0x9ae070), wood: 0x54443c },
    parts: [tunic(torso), belt('linen', 0.012, null), sleeves('bell', 'cloth', 'cape'), hands()],
  };
  // Goes through manlike() with the joined description, so the common parts and the caller's are
  // built as one body.
  return manlike(kinOf(kind, kin));
}

/**
 * Skirt and front panel take the same cut, so that the panel lies along the skirt; with two
 * different cuts it would sink in or stand off. The result is one flat list, used as a single
 * entry in a figure's parts.
 */
const robe = (cut: Cut = TORN_ROBE, front = 'cape') => [
  ...skirt(cut, 'cloth', null),
  ...panel(cut, front, 0.24, 0.78),
  ...boots('dark', 0.2),
];

/**
 * The plainest of them: it sets no colours or build, and takes both defaults of robe().
 */
export const cultist = () =>
  gravecaller({
    parts: [
      boneMask(),
      hood('cape', 0.3),
      mantle('cape', 0.95, 0.06),
      necklace(torso, 'bone', 0.011, 0.22),
      robe(),
      held(crookedStaff()),
    ],
  });

/** Antlered, with the bell that calls the drowned. */
export const summoner = () =>
  gravecaller({
    colors: { cloth: 0x8c58a8 },
    build: { trunk: 1.08, waist: 0.9 },
    parts: [
      boneMask(),
      hood('cape', 0.05),
      antlers(),
      shoulderSpines('bone'),
      cape(1.15, 'cape', null, 0.35),
      robe(),
      held(book(1.2), 'l'),
      held(
        made(
          'rust',
          rod([0, -0.06, 0], [0, 0.12, 0], 0.014),
          vessel([0, 0.1, 0], [0.03, 0], [0.07, 0.04], [0.08, 0.15], [0.125, 0.21], [0.06, 0.17]),
        ),
      ),
    ],
  });

/** Round, beaked, and laden with spare bones. */
export const mender = () =>
  gravecaller({
    colors: { cloth: 0x8a6a9c },
    build: { belly: 0.08, waist: 1.25, chest: 1.1, trunk: 0.92 },
    parts: [
      boneMask(),
      atop('bone', horn(0.04, [0, 1.62, 0.1], [0, 1.6, 0.2], [0, 1.53, 0.29])),
      hood('cape', 0.02),
      scarf('cape'),
      pannier('bone'),
      apron(torso, 'linen', 1.2),
      skirt(TORN_ROBE, 'cloth', null),
      boots('dark', 0.2),
      held(censer(), 'l'),
      held(armoury.dagger_b()),
    ],
  });

/** From the crown to the waist, and open in front by `gap` radians to each side. */
function veil(swatch: string, long: number, gap: number): Part[] {
  // Maps u, round the head, and v, from crown to hem, to a point of the cloth.
  const point = (u: number, v: number) => {
    // Angle 0 faces forward, so the opening lies in front. A gap of 0.95 runs the cloth from about
    // 54 to 306 degrees; a gap of 0 takes it all the way round.
    const angle = lerp(gap, 2 * Math.PI - gap, u);
    // The power draws the rows together near the crown, where the curve is tightest: halfway down,
    // with a length of 0.68, the drop is only about 0.21. The clamp is needed because a negative
    // number to the power 1.7 is NaN.
    const drop = Math.max(0, v) ** 1.7 * long;
    // The first term rounds the cloth over the skull and is full, at 0.135, once the drop reaches
    // 0.11. The second adds 0.17 between drops of 0.22 and 0.5, to clear the shoulders. The 0.01
    // keeps the crown from shrinking to a point, and the last factor cuts eight folds that deepen
    // towards the hem.
    const radius =
      (0.135 * Math.sqrt(Math.min(1, drop * 9 + 0.01)) + 0.17 * smoothstep(0.22, 0.5, drop)) *
      (1 + 0.07 * v * Math.cos(angle * 8));
    // The hem is uneven by the same eight folds: with a length of 0.68 it hangs between about 1.24
    // and 1.08, the outer folds being the shorter. Depth goes from 1.15 of the radius at the top
    // to 0.72 below, as a head is deeper than it is wide and shoulders are the reverse.
    return [
      radius * Math.sin(angle),
      1.84 - drop * (1 - 0.12 * v * Math.cos(angle * 8)),
      radius * Math.cos(angle) * lerp(1.15, 0.72, v) - 0.015,
    ];
  };
  // Above 1.6 the cloth follows the head and below 1.42 the chest. The two curves mirror each
  // other and add up to 1, half each at 1.51, so a turn of the head twists the veil without
  // tearing it.
  const weights: WeightRule = (_x, y) => ({ head: smoothstep(1.42, 1.6, y), chest: smoothstep(1.6, 1.42, y) });
  // `!gap` closes the seam only when the cloth goes all the way round; an open veil must keep its
  // two edges apart. For a closed one, 24 steps give three to each fold.
  return [
    shaped(swatch, weights, () => drape(point, [0, 1], [0.02, 1], 24, 8, 0.008, !gap), {
      // Finds the angle again from x and z so that the light falls on the same eight folds. The 8
      // here must match the one in the shape, or the shading would drift across them.
      shade: ({ x, z, along }) => 0.62 + 0.2 * along * Math.cos(Math.atan2(x, z) * 8),
    }),
  ];
}

/** Nothing shows of her but the hand with the candle. */
export const mourner = () =>
  gravecaller({
    colors: { cloth: 0x3a3048, cape: 0x6a6478, flame: glow(0xb89aff) },
    build: { waist: 0.9, armGirth: 0.85 },
    parts: [
      veil('cape', 0.68, 0),
      atop('cloth', vessel([0, 1.75, -0.01], [0.1, 0.02], [0.34, -0.02], [0.34, 0], [0.12, 0.06], [0.001, 0.085])),
      atop('cape', around(14, spike([0, 1.74, 0.32], [0, 1.5, 0.33], 0.022))),
      atopBoth('flame', bead([0.04, 1.645, 0.135], 0.011, 5)),
      robe({ ...TORN_ROBE, width: 0.24, depth: 0.22 }),
      held(candle([0, -0.04, 0], 2.4)),
    ],
  });

/** A bride of the mire, under an arch of candles. */
export function sisterNhalia(): Figure {
  // Seven points on an arch about the head, from i = 0 at about [-0.29, 1.76] through i = 3 at the
  // top, [0, 1.98]. Cord and candles both use it, so each candle stands on the cord.
  const arch = (i: number) => [0.3 * Math.sin((i - 3) * 0.42), 1.66 + 0.32 * Math.cos((i - 3) * 0.42), -0.06];
  // The wide gap in the veil leaves the face in view, so she needs features and hair where the
  // masked ones have a shell. Her robe's cut is written out in full and takes nothing from
  // TORN_ROBE.
  return gravecaller({
    skin: 0xd8d8e4,
    colors: {
      cloth: 0x583878,
      cape: 0xc8c4d8,
      flame: glow(0xb89aff),
      hair: 0x24202c,
      iris: glow(0xc8b0ff),
      lip: { colors: [0x5a3868] },
    },
    build: { waist: 0.86, armGirth: 0.82, trunk: 1.1, chest: 0.92 },
    parts: [
      faceParts({ female: true, cheeks: 0.85, mouth: 'frown', worry: 1, grin: 0.6 }),
      hairParts('crop'),
      veil('cape', 0.85, 0.95),
      on('dark', 'head', cord(0.01, [-0.1, 1.7, -0.04], ...several(7, arch), [0.1, 1.7, -0.04])),
      ...several(7, (i) => candle(arch(i), 0.85)),
      robe({ width: 0.44, depth: 0.42, reach: 1, torn: 0.14 }),
      talons('dark', 0.07),
    ],
  });
}

/**
 * The mitre is two sheets, at z 0.05 and -0.07, with the gold star ahead of the front one. On the
 * staff, the cord ends at height 0.96, just where the hanging vessel closes (0.7 + 0.26), so the
 * two must be moved together. The glowing bead sits at the vessel's open foot and shows from
 * below. k is positive on the left, which picks both the joint and the side for each skull.
 */
export const deaconVoss = () =>
  gravecaller({
    colors: { cloth: 0x603878, gold: { colors: [0x9aa878], light: 1.3 } },
    build: { chest: 1.22, waist: 1.2, belly: 0.04, armGirth: 1.15 },
    parts: [
      boneMask(),
      atop(
        'cloth',
        ...[0.05, -0.07].map((z) =>
          cutout([0, 1.72, z], 0.055, [-0.1, 0], [0.1, 0], [0.15, 0.2], [0, 0.44], [-0.15, 0.2]),
        ),
      ),
      atop(
        'gold',
        capping(1.735, band([0, 0, 0], 0.108, 0.018)),
        cutout([0, 1.92, 0.105], 0.008, ...starOutline(4, 0.12, 0.03)),
      ),
      collar('cape', 0.2, 0.8),
      ...eitherSide((k) => [skullAt(k > 0 ? 'clavicle.l' : 'clavicle.r', [k * 0.22, 1.47, 0], 0.07)]),
      bib(torso, 'gold', 0.04),
      cape(1.35, 'cape', 'gold'),
      robe({ ...cuts.robe, width: 0.32 }, 'gold'),
      held([
        shaft(-1, 0.72),
        ...made(
          'gold',
          cord(0.02, [0, 0.7, 0], [0, 0.98, -0.02], [0, 1.06, 0.14], [0, 0.96, 0.26]),
          vessel([0, 0.7, 0.26], [0.12, 0], [0.08, 0.06], [0.07, 0.2], [0.01, 0.26]),
        ),
        ...made('hex', bead([0, 0.69, 0.26], 0.045)),
      ]),
    ],
  });
