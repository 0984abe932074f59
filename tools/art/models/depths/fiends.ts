// Demons on the human rig. Whoever is one of them has the horns, the tail and the eyes; the rest is his own.

import { coat } from '../creatures/beastFigure';
import { hunched, type Kin, kinOf, type Monster, monster, naked, torso } from '../creatures/biped';
import { batWing, talons } from '../foes/trappings';
import type { Figure, Part } from '../kit/body';
import { eitherSide, type Vec } from '../kit/maths';
import { glow } from '../kit/paint';
import { cord, horn, on, onBoth, rod, spike } from '../kit/sketch';
import { bareChest, skirtWeights } from '../people/garments';
import { earParts, headParts } from '../people/head';
import { atop, atopBoth } from '../people/headwear';

/**
 * Builds a demon by laying a caller's kin over a common body and passing the result to monster.
 * The common body brings hide, long ears, glowing eyes, fangs, talons and a tail; horns for the
 * brow, wings and cracks are left to the three helpers below, whose parts a caller can put into
 * his kin. horned and cracks draw in the swatches horn and hex, which the common colours supply,
 * while spreadWings is told its swatches.
 */
export function fiend(kin: Kin): Figure {
  // The barb starts at [0.11, 0.58, -0.84], just inside the end of the tail, and both use
  // skirtWeights. With different bindings they would part when the tail swings.
  const kind: Monster = {
    colors: {
      skin: coat(0x5c2c38, 0x98484c, 0xc87868, 0xe8a890),
      horn: 0x4c4048,
      hex: glow(0xffb040),
      cloth: 0x48303c,
    },
    build: {
      chest: 1.35,
      waist: 0.95,
      arms: 1.12,
      armGirth: 1.3,
      legGirth: 1.2,
      hands: 1.4,
      feet: 1.3,
      head: 1.1,
      neck: 1.25,
    },
    bearing: { ...hunched(18, 12), footL: [0.04], footR: [0.04] },
    parts: [
      headParts({ jaw: 1.35, nose: 0.7, cheeks: 0.8 }, 560),
      earParts('long'),
      atopBoth('hex', rod([0.018, 1.646, 0.096], [0.064, 1.664, 0.082], 0.008, 0.013, 4)),
      atop('dark', cord(0.007, [0.036, 1.575, 0.086], [0, 1.562, 0.102], [-0.036, 1.575, 0.086])),
      atopBoth(
        'bone',
        spike([0.02, 1.562, 0.1], [0.022, 1.6, 0.108], 0.008),
        spike([0.02, 1.53, 0.075], [0.02, 1.47, 0.11], 0.016),
      ),
      bareChest(torso),
      talons('horn', 0.06),
      on('skin', skirtWeights, horn(0.055, [0, 0.96, -0.08], [0, 0.72, -0.34], [0.05, 0.5, -0.6], [0.12, 0.6, -0.86])),
      on('horn', skirtWeights, spike([0.11, 0.58, -0.84], [0.17, 0.72, -0.98], 0.045)),
      ...naked(),
    ],
  };
  // The two are joined before anything is built, so the kin's parts are made on the same body as
  // the common ones.
  return monster(kinOf(kind, kin));
}

/** Points of the left horn; the right one mirrors it. */
export const horned = (radius: number, ...points: Vec[]) => atopBoth('horn', horn(radius, ...points));

/**
 * The wing is drawn for the +x side, with its root behind the shoulder. onBoth gives a list for
 * each piece of it, and flatMap makes these one flat list.
 */
export const spreadWings = (ribs: string, skin: string, size: number): Part[] =>
  batWing(ribs, skin, [0.1, 1.36, -0.13], size).flatMap(({ swatch, shape }) => onBoth(swatch, 'chest', shape));

/** Light that has broken through the skin. */
export const cracks = (...lines: Vec[][]): Part[] =>
  on(
    'hex',
    'chest',
    ...eitherSide((k) => lines.map((points) => cord(0.009, ...points.map(([x, y, z]) => [x * k, y, z])))),
  );
