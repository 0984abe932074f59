// What crops the downs, the night meadows, the thicket and the garden.

import { type Figure, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { plus, several, stray } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { horn, onBoth } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { boar, boarParts } from './boar';
import { wildBull } from './bull';
import { blade, plumage } from './hide';
import { swollen } from './reshaping';
import { sheep, sheepParts } from './sheep';
import { topiaryBull, topiaryStag, topiaryWolf } from './topiary';

const { cos, sin } = Math;

function moorRam(): Figure {
  const curl = several(9, (i) => {
    const [angle, radius] = [0.7 - i * 0.85, 0.17 - i * 0.011];
    return [0.06 + i * 0.034, 0.86 + radius * cos(angle), 0.42 + radius * sin(angle)];
  });
  const horns = shaped('bone', 'head', () => horn(0.068, ...curl), {
    pair: true,
    tone: ({ along }) => 0.5 + 0.4 * sin(along * 50),
  });
  const ram = quadruped(sheep, [...sheepParts(), horns], {
    wool: dye(0xc8bca4),
    fur: dye(0x3c3438),
    snout: dye(0x6a5454),
    bone: dye(0xd8a860),
  });
  return swollen(ram, /^(head|jaw|ear)/, 'head', 1.2);
}

/** Fleece down to the hooves, and horns like the new moon. Its hems are dark, to be seen before a field that glows. */
function moonfleeceGrazer(): Figure {
  const fleece = several(3, (row) =>
    several(11, (i) => {
      const angle = (Math.PI * (i + 0.25 + (row % 2) * 0.5)) / 11;
      const ring = (wide: number, y: number) => [0.36 * wide * sin(angle), y, 0.5 * wide * cos(angle) - 0.04];
      const [top, hem] = [1.01 - row * 0.1, 0.56 - row * 0.22 + 0.04 * stray(i + row)];
      return blade(
        ring(0.05 + row * 0.42, top),
        ring(1.08 + row * 0.03, hem),
        0.075,
        ring(1, 0.2),
        0.17 - row * 0.045,
        4,
      );
    }),
  ).flat();
  const parts = [
    ...sheepParts(),
    plumage('wool', ['hips', 'spine', 'chest'], fleece, [1, 0]),
    ...onBoth('moon', 'head', horn(0.026, [0.02, 1, 0.5], [0.12, 1.06, 0.5], [0.13, 1.17, 0.5], [0.05, 1.24, 0.5])),
  ];
  const colors = {
    // Gold as a low moon: the meadows are violet, and glow white.
    wool: coat(0x883c14, 0xe88c2c, 0xffd070),
    fur: dye(0x545888),
    snout: dye(0xb8a0d0),
    moon: glow(0xc8e4ff),
  };
  return quadruped(sheep, parts, colors);
}

/** Long tusks that curl back to its brow, and a back that the jungle has rooted in. */
function thicketBoar(): Figure {
  const fronds = several(8, (i) => {
    const root = [0.05, 0.8 - i * 0.018, 0.24 - i * 0.085];
    return blade(root, plus(root, [0.2 + 0.14 * (i % 2), 0.36 - 0.2 * (i % 2), -0.14]), 0.07, [-0.5, 1, 0], 0.07);
  });
  const parts = [
    ...boarParts(),
    plumage('leaf', ['hips', 'spine', 'chest'], fronds),
    ...onBoth(
      'bone',
      'head',
      horn(0.03, [0.05, 0.47, 0.84], [0.09, 0.72, 0.94], [0.1, 0.92, 0.84], [0.09, 0.92, 0.68]),
    ),
  ];
  return quadruped(boar, parts, {
    fur: coat(0x3c2424, 0x8c4428, 0xc07438, 0xf0dcb8),
    snout: dye(0x6a5058),
    leaf: coat(0x246838, 0x48a840, 0xb0dc58),
  });
}

export const rows = figureRows(
  {
    bull: wildBull,
    moor_ram: moorRam,
    moonfleece_grazer: moonfleeceGrazer,
    thicket_boar: thicketBoar,
    topiary_wolf: topiaryWolf,
    topiary_stag: topiaryStag,
    topiary_bull: topiaryBull,
  },
  2,
);
