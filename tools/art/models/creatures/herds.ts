// The deer of the far lands. They share a body, so each is known by what it carries on its head.

import { type Figure, type Part, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { along, plus, several, stray, times } from '../kit/maths';
import { dye, glow, type Palette } from '../kit/paint';
import { on, onBoth } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { blade, plumage } from './hide';
import { swollen } from './reshaping';
import { antler, dapples, deer, deerParts } from './stag';
import { crystal } from './stones';

/**
 * Builds five deer on one shared body, each adding its own antlers, fur and colours through
 * deerOf. An antler is a beam of points with tines, where a tine is a share of the way along the
 * beam followed by an offset from there. The same beam is read again to hang drops, moss or
 * leaves, so these follow when it is bent. Pieces are given for the left side and doubled by the
 * helpers that mirror them.
 */
const { cos, sin } = Math;
/**
 * The left antler's root. The beams and the largest crystal begin here, so moving it shifts what
 * each antlered deer carries.
 */
const BROW = [0.045, 1.55, 0.7];

/**
 * The caller's colours are spread last, so a deer that names its own eye replaces the brown one.
 */
const deerOf = (mane: number, more: Part[], colors: Palette) =>
  quadruped(deer, [...deerParts(mane), ...more], { eye: dye(0x8a5a2c), ...colors });

/** Antlers that close like a lyre, dripping with the sap of the orchards. */
function gildedStag(): Figure {
  const beam = [BROW, [0.22, 1.68, 0.62], [0.3, 1.92, 0.58], [0.17, 2.14, 0.6], [0.06, 2.24, 0.66]];
  const tines = [
    [0.2, 0.04, 0.1, 0.2],
    [0.4, 0.18, 0.12, 0],
    [0.6, 0.16, 0.16, 0.04],
  ];
  // A drop hangs under the beam, not from the tine's tip: it goes 0.6 of the tine's way sideways
  // and forward, but its height is replaced. The tine [0.2, 0.04, 0.1, 0.2] gives the offset
  // [0.024, -0.05, 0.12].
  const drops = tines.map(([share, ...way]) =>
    bead(plus(along(beam, share), times(way, 0.6).with(1, -0.05)), [0.035, 0.06, 0.035]),
  );
  return deerOf(1, [...onBoth('bone', 'head', ...antler(0.034, beam, tines)), ...onBoth('sap', 'head', ...drops)], {
    fur: coat(0x2a1216, 0x582828, 0x8a4e3e, 0xfff0c8),
    sap: glow(0xffa828),
  });
}

function veiledStag(): Figure {
  const beam = [BROW, [0.2, 1.72, 0.62], [0.46, 1.8, 0.58], [0.72, 1.96, 0.62]];
  const tines = [
    [0.15, 0, 0.14, 0.18],
    [0.4, -0.03, 0.24, 0.06],
    [0.62, 0, 0.24, -0.08],
    [0.8, 0.02, 0.12, 0.16],
  ];
  // The nine strands are rooted from share 0.3 to 0.94 of the beam, which leaves the brow bare and
  // stays short of the end.
  const moss = several(9, (i) => {
    const root = along(beam, 0.3 + i * 0.08);
    return blade(root, plus(root, [0.02 * stray(i), -0.36 - 0.13 * stray(i + 4), -0.04]), 0.04, [stray(i), 0, 1], 0.02);
  });
  return deerOf(1.15, [...onBoth('bone', 'head', ...antler(0.032, beam, tines)), plumage('moss', 'head', moss)], {
    fur: coat(0x483c68, 0x8870b0, 0xb9a3cf, 0xf4ecf8),
    moss: coat(0x3c8878, 0x78c8a8, 0xc8f0d8),
  });
}

function veiledDoe(): Figure {
  const spots = shaped('spot', ['hips', 'spine', 'chest'], () => strands(dapples(1.6), FUR, { mirror: true }));
  const doe = deerOf(0.45, [spots], {
    fur: coat(0x705c90, 0xa890c4, 0xcdbfdc, 0xfaf4fc),
    spot: glow(0xc0fff0),
    eye: dye(0x50b8b0),
  });
  return swollen(doe, /^ear/, 'head', 1.35);
}

/** Its antlers are glass, and more of it grows along its spine. */
function gleamstag(): Figure {
  // The five crystals of the fork fan from here, close by the main shaft. They lean from -0.3, a
  // little inward, to 1.38, almost level, and shorten from 0.62 to 0.38.
  const fork = [0.16, 1.86, 0.56];
  const glass = [
    crystal(BROW, [0.24, 2.1, 0.5], 0.045),
    ...several(5, (i) =>
      crystal(
        fork,
        plus(fork, times([sin(i * 0.42 - 0.3), cos(i * 0.42 - 0.3), 0.35 * stray(i)], 0.62 - i * 0.06)),
        0.042,
      ),
    ),
    crystal([0.07, 1.62, 0.68], [0.14, 1.8, 0.94], 0.03),
  ];
  // Each tip lies 0.12 behind its root, so the row sweeps back, and it sinks slightly toward the
  // rump.
  const spine = several(6, (i) =>
    crystal([0, 1.06, 0.26 - i * 0.14], [0.03 * stray(i), 1.4 - i * 0.03, 0.14 - i * 0.14], 0.045),
  );
  return deerOf(
    1.2,
    [
      ...glass.flatMap((tine, i) => onBoth(i % 2 ? 'glass' : 'facet', 'head', tine)),
      ...on('glass', ['hips', 'spine', 'chest'], ...spine),
    ],
    {
      fur: coat(0x9888c0, 0xd0c4ec, 0xf2e8ff, 0xffffff),
      glass: glow(0xd890ff),
      facet: dye(0xa8c8f8),
      eye: glow(0xd890ff),
    },
  );
}

/** The first of the herd: a mane to the knees, and two whole boughs in golden leaf. */
function aurelhorn(): Figure {
  const beam = [BROW, [0.24, 1.7, 0.58], [0.52, 1.86, 0.48], [0.62, 2.2, 0.5]];
  const tines = [
    [0.12, 0.02, 0.12, 0.26],
    [0.35, -0.06, 0.42, 0.06],
    [0.55, 0.32, 0.06, 0],
    [0.7, -0.16, 0.36, -0.04],
  ];
  // Leaf grows at the beam's end and at three tines. The first tine, which points forward over the
  // face, is sliced off and stays bare.
  const tips = [beam[3], ...tines.slice(1).map(([share, ...way]) => plus(along(beam, share), way))];
  const leaves = tips.flatMap((tip, n) =>
    several(8, (i) => {
      // Starting 0.07 below the tip lets the tuft wrap the end of the antler. Adding n to the
      // angle turns each tuft by one radian from the last, so that they do not look alike.
      const root = plus(tip, [0, -0.07, 0]);
      return blade(root, plus(root, times([sin(i * 0.8 + n), cos(i * 0.8 + n), 0.6 * stray(i + n)], 0.2)), 0.05, [
        0.5 * stray(i),
        0.2,
        1,
      ]);
    }),
  );
  const beard = several(3, (i) =>
    blade([0.02, 1.38, 0.84 - i * 0.06], [0.03, 1.08 - i * 0.04, 0.82 - i * 0.06], 0.05, [1, 0, 0.4]),
  );
  const crown = [
    ...onBoth('gold', 'head', ...antler(0.042, beam, tines)),
    plumage('leaf', 'head', leaves),
    plumage('fur', 'head', beard, [0.8, 1]),
  ];
  return deerOf(1.8, crown, {
    fur: coat(0x6c5840, 0xac9468, 0xd8c49a, 0xfffaec),
    gold: dye(0xd8a030),
    leaf: coat(0xe09820, 0xf8d048, 0xfff0a0),
  });
}

export const rows = figureRows(
  { gilded_stag: gildedStag, veiled_stag: veiledStag, veiled_doe: veiledDoe, gleamstag, aurelhorn },
  2,
);
