// The weapons of KAL7: five kinds in six ranks, from the watch on the ford to the eclipse. A rank is known by its metal and
// its light, and each is larger and has one thing more than the last.
import type { ArtRow } from '../../pipeline/artRow';
import { type Part, sculpt, writeFigure } from '../kit/body';
import { bead, brick, hoop, lathe, placed, tube } from '../kit/grids';
import { eitherSide, several, turn, type Vec } from '../kit/maths';
import { dye, glow, type Palette } from '../kit/paint';
import {
  backToBack,
  blade,
  branch,
  edged,
  head,
  hilt,
  knob,
  piece,
  round,
  STAFF,
  shaft,
  socket,
  stuffOf,
  weaponPalette,
  wrapping,
} from '../weapons/fittings';

interface Rank {
  /** From 1 to 6. */
  rank: number;
  metal: string;
  trim: string;
  light: string;
}

const palette: Palette = {
  ...weaponPalette,
  rime: { colors: [0x9fd4ee], dark: 0.4, light: 1.3 },
  night: { colors: [0x3a3448], dark: 0.4, light: 1.9 },
  sun: { colors: [0xf0b83c], dark: 0.42, light: 1.28 },
  moss: dye(0x7f9a4c),
  rift: glow(0xb46cff),
  corona: glow(0xff7a28),
};

const ranks: readonly Rank[] = [
  { rank: 1, metal: 'steel', trim: 'copper', light: 'cloth' },
  { rank: 2, metal: 'teal', trim: 'iron', light: 'rift' },
  { rank: 3, metal: 'bone', trim: 'moss', light: 'hex' },
  { rank: 4, metal: 'sun', trim: 'white', light: 'flame' },
  { rank: 5, metal: 'rime', trim: 'steel', light: 'gem' },
  { rank: 6, metal: 'night', trim: 'gold', light: 'corona' },
];

const WING = [
  [0, -0.03],
  [0.12, -0.01],
  [0.25, 0.14],
  [0.15, 0.1],
  [0.16, 0.15],
  [0.07, 0.06],
  [0, 0.05],
];
const wings = ({ trim }: Rank, y: number, size: number): Part[] =>
  [1, -1].map((way) => head(trim, y, backToBack(WING, -way * size), 0.016));

/** Stands about the shaft like a halo, edge on to the wielder. */
const ring = (swatch: string, y: number, radius: number, z = 0): Part =>
  piece(swatch, () => placed(hoop(radius, 0.014, 0.012, 16), [0, y, z], turn(0, 0, 90)));

/** A crystal that stands on its point. */
const crystal = (swatch: string, y: number, size: number): Part =>
  piece(swatch, () =>
    lathe(
      [
        [0.001, y],
        [0.42 * size, y + 0.75 * size],
        [0.001, y + 2 * size],
      ],
      5,
      { flat: true },
    ),
  );

function greatsword(make: Rank): Part[] {
  const { rank, metal, trim, light } = make;
  const long = 1.14 + 0.055 * rank;
  const wide = 0.056 + 0.006 * rank;
  const notched = [
    [0.5, wide],
    [0.56, 0.7 * wide],
  ];
  return [
    blade(
      metal,
      [0.08, wide],
      [0.26, 1.08 * wide],
      [0.33, 0.72 * wide],
      ...(rank >= 3 ? notched : []),
      [0.84 * long, 1.12 * wide, rank >= 5 ? 0.02 : 0],
      [long, 0.001, rank >= 5 ? -0.05 : 0],
    ),
    ...hilt(trim, 0.15 + 0.014 * rank, 0.22, 0.05 + 0.012 * rank),
    ...(rank >= 2 ? [knob(light, 0.085, 0.026 + 0.003 * rank)] : []),
    ...(rank >= 3 ? [piece(light, () => brick([0, 0.3 + 0.26 * long, 0], [0.0155, 0.25 * long, 0.009], 0.003))] : []),
    ...(rank >= 4 ? wings(make, 0.12, 0.5 + 0.08 * rank) : []),
    ...(rank === 6 ? [ring('gold', 0.36, 0.13), ring(light, 0.36, 0.112)] : []),
  ];
}

function staff(make: Rank): Part[] {
  const { rank, trim, light } = make;
  const size = 0.05 + 0.011 * rank;
  const claws = () =>
    tube(
      [
        [0, 0.56, 0, 0.022],
        [0, 0.66, 0.05 + size, 0.02],
        [0, 0.8, 0.055 + size, 0.014],
        [0, 0.86 + 0.02 * rank, 0.03, 0.003],
      ],
      5,
    );
  return [
    shaft(...STAFF, 0.02 + 0.001 * rank),
    wrapping(-0.08, 0.1, 0.027),
    socket(trim, 0.56, 0.03),
    ...(rank === 1
      ? [
          branch(
            'wood',
            [0, 0.56, 0, 0.026],
            [0, 0.72, -0.05, 0.034],
            [0, 0.86, 0.03, 0.034],
            [0, 0.78, 0.14, 0.024],
            [0, 0.68, 0.1, 0.01],
          ),
          knob('flame', 0.74, 0.036, 0.05),
        ]
      : [piece(trim, round(Math.min(5, 1 + rank), claws)), crystal(light, 0.62, size * 1.5)]),
    ...(rank >= 4 ? [ring(trim, 0.76, 0.2)] : []),
    ...(rank >= 5 ? wings(make, 0.58, 0.6) : []),
    ...(rank === 6 ? [ring(light, 0.76, 0.17)] : []),
  ];
}

/** A short staff with the moon in one of its phases. */
function rod(make: Rank): Part[] {
  const { rank, metal, trim, light } = make;
  const radius = 0.075 + 0.011 * rank;
  const gap = 1.5 - 0.17 * rank;
  const moon = several(9, (i): Vec => {
    const angle = gap + (i * (2 * Math.PI - 2 * gap)) / 8;
    return [
      0,
      0.5 + radius + radius * Math.cos(angle + Math.PI),
      radius * Math.sin(angle + Math.PI),
      0.004 + 0.026 * Math.sin((i * Math.PI) / 8),
    ];
  });
  return [
    shaft(-0.2, 0.5, 0.016),
    wrapping(-0.16, 0.08, 0.021),
    knob(trim, -0.22, 0.026),
    socket(trim, 0.47, 0.03),
    piece(metal, () => tube(moon, 6, 12)),
    piece(light, () => bead([0, 0.5 + radius, 0], 0.026 + 0.005 * rank, 8)),
    ...(rank >= 3
      ? eitherSide((k) =>
          branch('cloth', [0, 0.46, 0.02 * k, 0.008], [0, 0.34, 0.07 * k, 0.012], [0, 0.2, 0.06 * k, 0.002]),
        )
      : []),
    ...(rank >= 4 ? wings(make, 0.44, 0.42) : []),
    ...(rank >= 5 ? [ring(light, 0.5 + radius, radius + 0.05)] : []),
    ...(rank === 6 ? [crystal(light, 0.56 + 2 * radius, 0.045)] : []),
  ];
}

/** The stock lies along the forearm, the bow ahead of the fist. */
function crossbow(make: Rank): Part[] {
  const { rank, metal, trim, light } = make;
  const half = 0.31 + 0.025 * rank;
  const bow = (ahead: number, size: number) => () =>
    tube(
      [
        [-half * size, 0.08, 0.34 + ahead, 0.008],
        [-half * 0.6 * size, 0.08, 0.47 + ahead, 0.018],
        [0, 0.08, 0.52 + ahead, 0.027],
        [half * 0.6 * size, 0.08, 0.47 + ahead, 0.018],
        [half * size, 0.08, 0.34 + ahead, 0.008],
      ],
      6,
      8,
    );
  const string = (k: number) => () =>
    tube(
      [
        [k * half, 0.08, 0.34, 0.005],
        [0, 0.104, 0.15, 0.005],
      ],
      3,
    );
  const tips = eitherSide((k) => () => bead([k * half, 0.08, 0.34], 0.02 + 0.003 * rank, 6));
  return [
    piece(
      rank >= 6 ? 'night' : 'wood',
      () => brick([0, 0.07, 0.2], [0.026, 0.03, 0.36], 0.006),
      () => brick([0, 0.03, -0.18], [0.028, 0.062, 0.09], 0.01),
      () => brick([0, 0, 0], [0.018, 0.06, 0.024]),
    ),
    piece(metal, bow(0, 1), ...(rank >= 4 ? [bow(0.09, 0.72)] : [])),
    piece(rank === 1 ? 'copper' : light, ...tips),
    piece('white', ...eitherSide(string)),
    piece(rank >= 3 ? light : 'steel', () =>
      tube(
        [
          [0, 0.11, 0.16, 0.008],
          [0, 0.11, 0.6, 0.008],
          [0, 0.11, 0.62, 0.022],
          [0, 0.11, 0.72, 0.001],
        ],
        4,
        3,
      ),
    ),
    ...(rank >= 2
      ? [
          piece(
            trim,
            () => brick([0, 0.075, 0.32], [0.034, 0.036, 0.03], 0.006),
            () => brick([0, 0.075, 0.06], [0.032, 0.036, 0.02], 0.006),
          ),
        ]
      : []),
    ...(rank >= 5
      ? [
          edged(trim, () =>
            placed(
              tube(
                [
                  [0, 0.1, 0.5, 0.02],
                  [0, 0.2, 0.6, 0.016],
                  [0, 0.3, 0.56, 0.001],
                ],
                5,
                5,
              ),
              [0, 0, 0],
            ),
          ),
        ]
      : []),
    ...(rank === 6 ? [piece(light, () => placed(hoop(0.075, 0.012, 0.011, 14), [0, 0.2, 0.36], turn(90, 0, 0)))] : []),
  ];
}

function spear(make: Rank): Part[] {
  const { rank, metal, trim, light } = make;
  const wide = 0.05 + 0.006 * rank;
  const tip = 1 + 0.035 * rank;
  return [
    shaft(-0.98, 0.66, 0.019),
    wrapping(-0.1, 0.12, 0.025),
    socket(trim, 0.64),
    knob(trim, -0.99, 0.028),
    blade(metal, [0.66, 0.017], [0.76, wide], [0.82, 0.72 * wide], [0.9, 0.86 * wide], [tip + 0.08, 0.001]),
    piece(
      'cloth',
      round(5, () =>
        tube(
          [
            [0, 0.63, 0.02, 0.014],
            [0, 0.54, 0.06, 0.016],
            [0, 0.46, 0.05, 0.002],
          ],
          4,
          4,
        ),
      ),
    ),
    ...(rank >= 2 ? [knob(light, 0.69, 0.022 + 0.002 * rank)] : []),
    ...(rank >= 3 ? wings({ ...make, trim: metal }, 0.7, 0.42 + 0.07 * rank) : []),
    ...(rank >= 4 ? [piece(light, () => brick([0, 0.86, 0], [0.0145, 0.09, 0.007], 0.003))] : []),
    ...(rank >= 5 ? [ring(trim, 0.7, 0.09)] : []),
    ...(rank === 6 ? [ring(light, 0.7, 0.115)] : []),
  ];
}

/** For the hand that a staff or a rod leaves free: a charm on a short grip, with strips of prayer. */
function talisman(make: Rank): Part[] {
  const { rank, metal, trim, light } = make;
  const radius = 0.058 + 0.006 * rank;
  const middle = 0.1 + radius;
  const strips = eitherSide(
    (k) => () =>
      tube(
        [
          [0, middle - 0.6 * radius, 0.7 * radius * k, 0.012],
          [0, middle - 1.7 * radius, radius * k, 0.017],
          [0, middle - 2.8 * radius, 0.8 * radius * k, 0.015],
          [0, middle - 3.4 * radius, radius * k, 0.002],
        ],
        4,
        5,
      ),
  );
  return [
    shaft(-0.07, 0.1, 0.014),
    wrapping(-0.05, 0.05, 0.019),
    knob(trim, -0.075, 0.02),
    piece(metal, () => placed(hoop(radius, 0.02, 0.016, 16), [0, middle, 0], turn(0, 0, 90))),
    piece(light, () => bead([0, middle, 0], 0.03 + 0.004 * rank, 8)),
    piece('cloth', ...strips),
    ...(rank >= 3 ? [crystal(trim, middle + radius, 0.018 + 0.004 * rank)] : []),
    ...(rank >= 4 ? wings(make, middle - 0.02, 0.34 + 0.04 * rank) : []),
    ...(rank >= 5 ? [ring(light, middle, radius + 0.034)] : []),
    ...(rank === 6 ? [ring('gold', middle, radius + 0.056)] : []),
  ];
}

const kinds = { greatsword, staff, rod, crossbow, spear, talisman };

export const kal7Arms: Readonly<Record<string, () => Part[]>> = Object.fromEntries(
  Object.entries(kinds).flatMap(([kind, make]) => ranks.map((rank) => [`kal7_${kind}_${rank.rank}`, () => make(rank)])),
);

export const rows: ArtRow[] = Object.entries(kal7Arms).map(([name, parts]) => ({
  path: `/models/weapons/${name}.glb`,
  wave: 3,
  make: () => writeFigure('weapon', { pieces: sculpt(parts(), null), palette, rig: null, stuff: stuffOf(name) }),
}));
