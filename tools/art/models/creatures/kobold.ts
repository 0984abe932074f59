/*
 * Builds a small stooped creature from fields, tubes and beads, with rags, a hat and a tail. The
 * base function gathers parts, colours and build into one description, joins it with what the
 * caller passes as kin, and hands the result to the shared biped builder. The two figures at the
 * end give only what sets them apart.
 */
import { type Figure, shaped, solid } from '../kit/body';
import { ball, carve, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { several } from '../kit/maths';
import { dye } from '../kit/paint';
import { belt, cape, cuts, mantle, skirt, strap, tunic } from '../people/garments';
import { candle, crown } from '../people/hats';
import { held } from '../people/person';
import { pickaxe } from '../people/props';
import { hunched, type Kin, kinOf, type Monster, monster, naked, skinned, torso } from './biped';
import { beastEyes } from './quadruped';

const pair = { pair: true };

/** A long nose, ears like sails, and a candle on the hat. */
export function kobold(kin: Kin): Figure {
  // Only the left cheek and brow are described; `mirrored` supplies the right. beastEyes lays the
  // eyes on this same field, so they follow a change of skull. The nose bead at z 0.25 doesn't:
  // move it by hand if the snout's end at 0.235 moves.
  const head = mirrored(
    form(
      ball([0, 1.63, 0], [0.1, 0.09, 0.105]),
      grow(0.04, chain([0, 1.61, 0.06, 0.058], [0, 1.595, 0.17, 0.034], [0, 1.585, 0.235, 0.022])),
      grow(0.03, ball([0.05, 1.575, 0.04], 0.045)),
      grow(0.015, limb([0.015, 1.668, 0.092], [0.075, 1.685, 0.055], 0.013)),
      grow(0.03, limb([0, 1.44, -0.01], [0, 1.58, 0], 0.045)),
    ),
  );
  const ear = form(
    ball([0.15, 1.68, -0.02], [0.07, 0.058, 0.014]),
    grow(0.02, limb([0.08, 1.64, -0.02], [0.235, 1.725, -0.03], 0.018, 0.004)),
    carve(0.006, ball([0.15, 1.68, -0.002], [0.05, 0.038, 0.014])),
  );
  // The tips stand at 1.57, 1.595 and 1.62 against roots at 1.59, so one whisker droops and two
  // rise. The last tube is a front tooth, joined in because it shares the swatch and the pairing.
  const whiskers = () =>
    joinShapes(
      ...several(3, (i) =>
        tube(
          [
            [0.02, 1.59, 0.2, 0.003],
            [0.13, 1.57 + i * 0.025, 0.19, 0.001],
          ],
          3,
        ),
      ),
      tube(
        [
          [0.009, 1.57, 0.2, 0.01],
          [0.009, 1.525, 0.205, 0.007],
        ],
        4,
      ),
    );
  // The flat ball is the brim. The dome tops out near 1.7 + 0.055 = 1.755 and the candle is placed
  // at 1.745, so it stands in the leather; move both together.
  const hat = solid(
    'leather',
    'head',
    160,
    melt(0.02, ball([0, 1.7, -0.01], [0.092, 0.055, 0.098]), ball([0, 1.69, 0], [0.115, 0.012, 0.13])),
    { cell: 0.005 },
  );
  const kind: Monster = {
    skin: 0xc8a888,
    colors: { cloth: 0x8a8070, cape: 0x9a3050, eye: dye(0xf2c23a), nose: 0xe09a94 },
    build: {
      legs: 0.55,
      trunk: 0.8,
      arms: 0.85,
      head: 1.65,
      hands: 1.1,
      waist: 1.1,
      chest: 0.95,
      armGirth: 0.8,
      belly: 0.03,
      feet: 1.05,
    },
    bearing: hunched(24),
    parts: [
      [
        skinned(620, head),
        skinned(110, ear, { pair: true, tone: () => 0.9 }),
        shaped('nose', 'head', () => bead([0, 1.592, 0.25], 0.022)),
        shaped('white', 'head', whiskers, pair),
      ],
      beastEyes(head, { at: [0.048, 1.648, 0.09], yaw: 26, size: 0.027, round: 0.7, pupil: [0.3, 0.42] }),
      [hat],
      candle([0, 1.745, 0.01], 0.8),
      [
        shaped('nose', 'hips', () =>
          tube(
            [
              [0, 0.95, -0.08, 0.035],
              [0, 0.8, -0.35, 0.026],
              [0.06, 0.82, -0.6, 0.016],
              [0.1, 1.02, -0.72, 0.004],
            ],
            5,
          ),
        ),
      ],
      tunic(torso),
      skirt(cuts.rags, 'cloth', null),
      belt('leather', 0.035, null),
      ...naked(),
    ],
  };
  return monster(kinOf(kind, kin));
}

export const digger = () => kobold({ parts: [strap(torso), held(pickaxe(), 'r', { size: 0.85 })] });

/**
 * The cloth takes the same red as the base cape.
 */
export const tunnelKing = () =>
  kobold({
    colors: { cloth: 0x9a3050 },
    build: { waist: 1.35, belly: 0.08 },
    parts: [
      crown('copper', [0, 1.735, 0], 0.092),
      cape(0.62, 'cape', 'white'),
      mantle('white', 0.8),
      held(pickaxe(), 'r', { size: 0.85 }),
    ],
  });
