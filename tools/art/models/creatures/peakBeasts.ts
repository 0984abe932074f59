/*
 * Lists the mountain creatures for figureRows and builds two of them on the spot. Both of these
 * take the skeleton and parts of a known beast, add a palette whose keys are swatch names, and
 * pass all three to `quadruped`. The others come ready from their own modules.
 */
import type { Figure } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { several, stray } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { bear, bearParts } from './bear';
import { coat, quadruped } from './beastFigure';
import { fireDrake, voskar } from './drake';
import { trainingDummy } from './dummy';
import { shardlord, stormElemental, stormling } from './elementals';
import { horse, horseParts } from './horse';
import { ridgeStalker } from './stalker';
import { chip, crystal, rockPart, SUMMIT, stone } from './stones';
import { wakingPeak } from './wakingPeak';

const stableHorse = () =>
  quadruped(horse, horseParts(true), {
    fur: coat(0x4a342c, 0x96603a, 0xc08850, 0xf6ecd8),
    hair: coat(0x2e2428, 0x4a3830, 0x6a5040),
    eye: dye(0x6a4228),
  });

/** A bear who has slept so long against the summit that some of it came away with him: a ridge, and a jaw. */
function oldCragmaw(): Figure {
  const snowLine = 1.85;
  // Breadth and depth are fixed, so the peaks differ only in place and height.
  const peak = (x: number, y: number, z: number, tall: number) => stone([x, y, z], [0.2, tall, 0.22], SUMMIT);
  // Each tusk stands 0.09 behind the last and is shorter: they rise 0.20, 0.17 and 0.14.
  const tusks = several(3, (i) => crystal([0.1, 0.93, 1.24 - i * 0.09], [0.15, 1.13 - i * 0.03, 1.29 - i * 0.1], 0.03));
  // The ridge is split by bone, so each rock moves with the part of the back it stands on, and the
  // stones on the jaw open with the mouth. The peaks lean unevenly to both sides and are given
  // whole; the tusks are given for the left only.
  const parts = [
    ...bearParts(),
    rockPart(
      'chest',
      [peak(0, 1.66, 0.32, 0.36), peak(0.2, 1.46, 0.44, 0.24), peak(-0.21, 1.48, 0.22, 0.26)],
      snowLine,
    ),
    rockPart(
      'spine',
      [peak(0.04, 1.48, -0.08, 0.28), ...several(3, (i) => chip([0.26 * stray(i), 1.28, -0.2 + i * 0.06], 0.13))],
      snowLine,
    ),
    rockPart('hips', [peak(-0.03, 1.36, -0.48, 0.2)], snowLine),
    rockPart('jaw', [stone([0, 0.89, 1.14], [0.15, 0.07, 0.2])]),
    rockPart('jaw', tusks, 1, true),
  ];
  return quadruped(bear, parts, {
    fur: coat(0x403a3c, 0x6e645c, 0x9c9488, 0xe0dcd0),
    rock: coat(0x4c5264, 0x7c8494, 0xaab0b4, 0xf4f6fa),
    eye: glow(0xffa23a),
  });
}

export const rows = figureRows(
  {
    stable_horse: stableHorse,
    ridge_stalker: ridgeStalker,
    old_cragmaw: oldCragmaw,
    storm_elemental: stormElemental,
    shardlord,
    stormling,
    waking_peak: wakingPeak,
    fire_drake: fireDrake,
    emberwing: voskar,
    training_dummy: trainingDummy,
  },
  2,
);
