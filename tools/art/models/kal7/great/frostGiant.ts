/*
 * Models a frozen giant who carries a stack of logs on his back and a torn-up fir in his hand. The
 * head is a field of blended solids that gets skinned, while the body comes from shared builders
 * for chest, arms, feet and clothes. The ice, snow, logs and tree are plain shapes laid over it.
 * frostGiant puts these together and gives them to giant with the palette and build.
 */
import { coat } from '../../creatures/beastFigure';
import { skinned, torso } from '../../creatures/biped';
import { chip, crystal } from '../../creatures/stones';
import type { Figure, Part } from '../../kit/body';
import { ball, block, form, grow, limb, mirrored } from '../../kit/field';
import { bead } from '../../kit/grids';
import { several, stray, type Vec } from '../../kit/maths';
import { dye, glow } from '../../kit/paint';
import { band, cord, horn, made, on, onBoth, prism, rod } from '../../kit/sketch';
import { bareChest, fringe, mantle } from '../../people/garments';
import { bareArms, clawedFeet, hands, trousers } from '../../people/limbs';
import { held } from '../../people/person';
import { giant } from './giants';

const { cos, sin } = Math;

/**
 * Mirroring lets the brow be given on one side alone. The last limb reaches down to 1.42, so the
 * neck belongs to the head and sinks into the chest.
 */
const head = mirrored(
  form(
    ball([0, 1.66, 0], [0.078, 0.075, 0.085]),
    grow(0.04, block([0, 1.57, 0.05], [0.085, 0.055, 0.075], 0.035)),
    grow(0.012, limb([0, 1.645, 0.095], [0, 1.6, 0.14], 0.014, 0.027)),
    grow(0.012, limb([0.005, 1.682, 0.09], [0.075, 1.675, 0.06], 0.022)),
    grow(0.05, limb([0, 1.42, -0.02], [0, 1.56, -0.01], 0.1)),
  ),
);

/** What he sat on, tied to his back. */
const woodpile = (): Part[] => {
  // Two layers of four logs. The outer one lies 0.045 further back and 0.03 higher, about half the
  // spacing of 0.058, so its logs rest in the grooves of the first: log 5 is at about 1.248.
  const logs = several(
    8,
    (i): Vec => [0.01 * stray(i), 1.16 + 0.058 * (i % 4) + (i > 3 ? 0.03 : 0), i > 3 ? -0.215 : -0.17],
  );
  // Bark and wood are drawn from the same list, so they stay in line. The snow's underside comes
  // to 1.391, just where the bark of the top log ends.
  return [
    ...on(
      'bark',
      'chest',
      ...logs.map((at, i) =>
        rod([at[0] - 0.15 - 0.01 * stray(i), at[1], at[2]], [at[0] + 0.15, at[1], at[2]], 0.027, 0.025, 6),
      ),
    ),
    ...on(
      'wood',
      'chest',
      ...logs.map((at, i) => {
        // At least 0.153, and longer than the bark at both ends whatever the stray, so the pale
        // wood shows as cut faces. Along the log it is thinner than the bark and stays hidden.
        const half = 0.153 + 0.012 * Math.abs(stray(i));
        return rod([at[0] - half, at[1], at[2]], [at[0] + half, at[1], at[2]], 0.02, 0.02, 6);
      }),
    ),
    ...on(
      'snow',
      'chest',
      ...several(5, (i) => bead([(i - 2) * 0.06, 1.415, -0.19 + 0.012 * stray(i)], [0.05, 0.024, 0.05], 6)),
    ),
    ...on(
      'cloth',
      'chest',
      ...[-0.09, 0.09].map((x) => cord(0.011, [x, 1.44, -0.1], [x, 1.4, -0.24], [x, 1.2, -0.25], [x, 1.12, -0.12])),
    ),
  ];
};

/** Torn out with its snow on. */
const fir = (): Part[] => [
  ...made('bark', rod([0, -0.14, 0], [0, 0.34, 0], 0.028, 0.04, 7)),
  ...made(
    'needles',
    ...several(4, (i) => prism([0, 0.24 + i * 0.12, 0], [0.03, 0.02], [0.15 - i * 0.026, 0], [0.02, 0.15])),
  ),
  ...made(
    'snow',
    ...several(4, (i) => prism([0, 0.3 + i * 0.12, 0], [0.112 - i * 0.018, 0], [0.026, 0.096], [0.001, 0.11])),
  ),
];

/** He hears nothing, for his ears are frozen shut. */
export function frostGiant(): Figure {
  const beard = several(13, (i) => {
    const k = (i - 6) / 6;
    // The icicles sweep forward as they fall. The middle one ends lowest and furthest out, near
    // 1.2 and 0.42; the outer ones stop near 1.36 and 0.34.
    return horn(
      0.026,
      [0.08 * k, 1.58 + 0.015 * k * k, 0.12 - 0.06 * k * k],
      [0.12 * k, 1.47 + 0.03 * k * k, 0.33 - 0.1 * k * k],
      [0.13 * k, 1.2 + 0.16 * k * k + 0.03 * stray(i), 0.42 - 0.08 * k * k],
    );
  });
  // The fir is built round its own origin and names no joint, which leaves its placing to held.
  // Its snow caps climb in the same steps of 0.12 as the needles and start 0.06 higher, so a
  // change to one has to be made to the other.
  return giant({
    colors: {
      skin: { colors: [0x34587c, 0x5484ac, 0x88b8d4, 0xc4e4f0], dark: 0.4 },
      fur: coat(0x2c2428, 0x58484c, 0xd8d0cc),
      snow: dye(0xf8fcff),
      ice: dye(0xb0ecfc),
      bark: coat(0x3c2c20, 0x6c5038, 0x9c8060),
      wood: dye(0xe8c080),
      needles: dye(0x2c6c58),
      eye: glow(0xb8f8ff),
      cloth: dye(0x8c3c34),
    },
    build: { trunk: 1.45, chest: 2.2, belly: 0.13, head: 1.05, neck: 1.8, armGirth: 2.3, hands: 2.2 },
    parts: [
      [skinned(1200, head, { cell: 0.006 })],
      onBoth('eye', 'head', bead([0.036, 1.65, 0.088], [0.014, 0.009, 0.01], 10)),
      on('ice', 'head', ...beard),
      onBoth(
        'ice',
        'head',
        chip([0.09, 1.63, 0], [0.034, 0.06, 0.06]),
        crystal([0.085, 1.64, 0.01], [0.26, 1.8, 0.02], 0.04),
        crystal([0.08, 1.68, -0.02], [0.18, 1.92, -0.04], 0.034),
        crystal([0.08, 1.6, -0.02], [0.22, 1.66, -0.06], 0.026),
      ),
      on('snow', 'head', bead([0, 1.725, -0.01], [0.082, 0.034, 0.09], 9)),
      bareChest(torso),
      bareArms(),
      hands(),
      trousers('fur'),
      clawedFeet('skin', 0.03),
      fringe('fur', 0.36, 0.06),
      on('cloth', 'hips', band([0, 1.0, 0], 0.15, 0.02, 0.012)),
      mantle('fur', 1.05, 0.055),
      onBoth(
        'snow',
        'clavicle.l',
        ...several(5, (i) => bead([0.1 + 0.035 * i, 1.475 - 0.008 * i, 0.035 * stray(i)], [0.042, 0.026, 0.055], 6)),
      ),
      onBoth('fur', 'forearm.l', band([0.39, 0.99, 0], 0.052, 0.05, 0.014)),
      onBoth(
        'ice',
        'forearm.l',
        ...several(4, (i) =>
          crystal([0.36, 1.08 - i * 0.035, 0.03 * cos(i * 2)], [0.46, 1.13 - i * 0.03, 0.07 * sin(i * 2 + 1)], 0.018),
        ),
      ),
      woodpile(),
      held(fir()),
    ],
  });
}
