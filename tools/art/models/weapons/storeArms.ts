// The skins that a weapon can wear, by collection. What is to glow is painted in a bright, full colour of the collection's
// own hue, and nothing else is: the game lights those parts.
import type { Part } from '../kit/body';
import { bead, brick, hoop, lathe, placed, plate, starOutline, tube } from '../kit/grids';
import { eitherSide, several, turn, type Vec } from '../kit/maths';
import { dye, type Palette } from '../kit/paint';
import {
  BEARDED,
  backToBack,
  blade,
  branch,
  CRESCENT,
  edged,
  head,
  knob,
  ORIGIN,
  piece,
  round,
  STAFF,
  socket,
  weaponPalette,
  wrapping,
} from './fittings';

/**
 * These take radians, while turn takes degrees.
 */
const { PI, cos, sin } = Math;

/** Lines of [y, z, thickness] on both faces of a blade, `out` from its middle. */
const veins = (swatch: string, out: number, ...lines: Vec[][]): Part =>
  piece(
    swatch,
    ...lines.flatMap((line) =>
      eitherSide(
        (k) => () =>
          tube(
            line.map(([y, z, thickness = 0.007]) => [k * out, y, z, thickness]),
            4,
          ),
      ),
    ),
  );
/**
 * Gives back a maker, not a shape, so the result can go straight into piece. The crystal is built
 * upright from 0, then tilted, turned and moved, so `at` is its foot and it leans from there. It
 * is widest at 28% of its length: one 0.2 long swells at 0.056. A positive `bend` leans it towards
 * +z, and `left` then swings it round the upright.
 */
const crystal =
  (at: Vec, long: number, radius: number, bend = 0, left = 0) =>
  () =>
    placed(
      lathe(
        [
          [0.001, 0],
          [radius, long * 0.28],
          [radius * 0.82, long * 0.62],
          [0.001, long],
        ],
        5,
        { flat: true },
      ),
      at,
      turn(bend, left),
    );
/**
 * The inner corners lie at 0.34 of the outer radius, so a star of 0.1 is cut in to 0.034. It faces
 * sideways, as a blade does.
 */
const star = (swatch: string, at: Vec, outer: number, points = 4, half = 0.012): Part =>
  edged(swatch, () => placed(plate(starOutline(points, outer, outer * 0.34), half), at));
/**
 * Without `by` the ring lies level round the shaft; turn(0, 0, 90) stands it up in the plane of a
 * blade.
 */
const ring = (swatch: string, at: Vec, radius: number, half = 0.012, by = turn()): Part =>
  piece(swatch, () => placed(hoop(radius, half, 0.009, 14), at, by));
/**
 * `more` is the thickness at the upper end and equals `radius` if left out. The middle point takes
 * the mean, so 0.02 and 0.024 give 0.022 halfway and an even taper.
 */
const rod = (swatch: string, from: number, to: number, radius = 0.019, more = radius): Part =>
  branch(swatch, [0, from, 0, radius], [0, (from + to) / 2, 0, (radius + more) / 2], [0, to, 0, more]);
/** A grip with its guard, in one metal. */
const handle = (metal: string, half: number, bend = 0.03, long = 0.11): Part[] => [
  branch(
    metal,
    [0, 0.07 + bend, -half, 0.012],
    [0, 0.068, -half / 2, 0.015],
    [0, 0.065, 0, 0.024],
    [0, 0.068, half / 2, 0.015],
    [0, 0.07 + bend, half, 0.012],
  ),
  wrapping(-long, 0.055),
  knob(metal, -long - 0.02, 0.028),
];
/** Limbs along y, the string behind. `horns` are further points of the upper limb. */
function bow(limb: string, grip: string, curve: Vec[], thread = 'white'): Part[] {
  // The last point of the curve is where the string is tied, so a curve must run from grip to tip
  // and can't be empty.
  const [tipY, tipZ] = curve[curve.length - 1];
  // The lower limb is the upper one with y turned over. The grip reaches 0.09 both ways, so a
  // curve should start nearer than that, as 0.06 and 0.07 do, for the limbs to be rooted in it.
  return [
    piece(
      limb,
      ...eitherSide(
        (k) => () =>
          tube(
            curve.map(([y, z, radius]) => [0, y * k, z, radius]),
            6,
          ),
      ),
    ),
    rod(grip, -0.09, 0.09, 0.027),
    piece(thread, () =>
      tube(
        [
          [0, -tipY, tipZ, 0.004],
          [0, tipY, tipZ, 0.004],
        ],
        3,
      ),
    ),
  ];
}
/** The limbs lie across, the bolt flies ahead. */
function crossbow(stock: string, limb: string, tip: string, spread: number, sweep: number): Part[] {
  // From one tip to the other, thickest in the middle. `sweep` draws the tips back from 0.36: 0.12
  // puts them at 0.24, while −0.08 pushes them forward to 0.44.
  const arm = [
    [-spread, 0.08, 0.36 - sweep, 0.008],
    [-spread * 0.55, 0.08, 0.46, 0.017],
    [0, 0.08, 0.5, 0.025],
    [spread * 0.55, 0.08, 0.46, 0.017],
    [spread, 0.08, 0.36 - sweep, 0.008],
  ];
  // The string is two lines from the tips to a catch at z 0.16, where the bolt starts, so it is
  // drawn as if cocked. Its outer ends repeat the arm's `spread` and `0.36 - sweep` and have to
  // change with them. The stock's top is at 0.07 + 0.027 = 0.097, and the bolt's underside clears
  // it at 0.1.
  return [
    piece(
      stock,
      () => brick([0, 0.07, 0.2], [0.025, 0.027, 0.34]),
      () => brick([0, 0.03, -0.16], [0.026, 0.055, 0.085]),
      () => brick(ORIGIN, [0.018, 0.06, 0.024]),
    ),
    piece(limb, () => tube(arm, 6)),
    piece(
      'white',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * spread, 0.08, 0.36 - sweep, 0.005],
              [0, 0.104, 0.16, 0.005],
            ],
            3,
          ),
      ),
    ),
    piece(tip, () =>
      tube(
        [
          [0, 0.108, 0.16, 0.008],
          [0, 0.108, 0.58, 0.008],
          [0, 0.108, 0.6, 0.022],
          [0, 0.108, 0.69, 0.001],
        ],
        4,
        3,
      ),
    ),
  ];
}

/**
 * Names in this collection match none of the tests in storePalette and so get the shared palette.
 */
const guildmark = {
  // The iron lines give their own thickness of 0.005; veins would otherwise take 0.007.
  guildmark_arming_sword: () => [
    blade('steel', [0.08, 0.04], [0.16, 0.046], [0.6, 0.041], [0.88, 0.034], [1, 0.001]),
    veins('iron', 0.0135, [
      [0.12, 0, 0.005],
      [0.7, 0, 0.005],
    ]),
    ...handle('gold', 0.12),
    knob('gold', 0.075, 0.03),
  ],
  // The gold knob at 0.61 covers the end of the shaft at 0.6.
  brasscap_hatchet: () => [
    rod('wood', -0.14, 0.6),
    wrapping(-0.11, 0.1, 0.026),
    head('steel', 0.52, BEARDED),
    socket('gold', 0.53, 0.055),
    knob('gold', 0.61, 0.03),
  ],
  // Each flange's outline starts and ends on the axis, so the seven meet there without a core.
  // These heights are measured from the fist, not from the head as in an outline given to head.
  tempered_flanged_mace: () => [
    rod('iron', -0.14, 0.58, 0.018),
    wrapping(-0.11, 0.1, 0.026),
    edged(
      'steel',
      round(7, () =>
        plate(
          [
            [0, 0.42],
            [0.07, 0.47],
            [0.1, 0.56],
            [0.07, 0.64],
            [0, 0.66],
          ],
          0.012,
        ),
      ),
    ),
    ring('gold', [0, 0.42, 0], 0.038),
    knob('gold', 0.68, 0.03),
  ],
  // A short grip of 0.08 puts the pommel at −0.08 − 0.02 = −0.1, against −0.13 for the usual one.
  guildmark_dirk: () => [
    blade('steel', [0.07, 0.028], [0.16, 0.032], [0.32, 0.022], [0.4, 0.001]),
    ...handle('gold', 0.06, 0.012, 0.08),
  ],
  // The crown's points start at 0.74, 0.055 out, just under the gold's surface there, so their
  // roots are hidden. They end at 0.83, above the dome's 0.8.
  brasscrown_walking_staff: () => [
    rod('wood', ...STAFF, 0.021, 0.023),
    wrapping(-0.1, 0.12, 0.027),
    piece('gold', () =>
      lathe(
        [
          [0.03, 0.56],
          [0.05, 0.6],
          [0.034, 0.65],
          [0.054, 0.7],
          [0.058, 0.76],
          [0.001, 0.8],
        ],
        10,
      ),
    ),
    piece(
      'gold',
      round(6, () =>
        tube(
          [
            [0, 0.74, 0.055, 0.014],
            [0, 0.83, 0.07, 0.003],
          ],
          4,
        ),
      ),
    ),
    socket('gold', -0.95, 0.05),
  ],
  // The rod thickens only to 0.017, so rings of 0.019 go round it at any of the four heights.
  lacquered_rod: () => [
    rod('leather', -0.1, 0.36, 0.013, 0.017),
    ...[-0.08, 0.1, 0.22, 0.34].map((y) => ring('gold', [0, y, 0], 0.019, 0.008)),
    piece('gold', () =>
      lathe(
        [
          [0.016, 0.36],
          [0.033, 0.39],
          [0.028, 0.43],
          [0.001, 0.46],
        ],
        8,
      ),
    ),
  ],
  // Between its first two points the limb passes y 0.12 at about z 0.041, which is why the gold
  // bands are set at 0.04.
  fletcher_s_guild_bow: () => [
    ...bow('wood', 'leather', [
      [0.06, 0.03, 0.02],
      [0.28, 0.07, 0.018],
      [0.5, 0, 0.013],
      [0.62, -0.1, 0.009],
      [0.65, -0.09, 0.006],
    ]),
    ...eitherSide((k) => socketAcross('gold', k * 0.12, 0.04)),
  ],
} satisfies Record<string, () => Part[]>;

/**
 * Takes z as well as y, since a bow's limb stands off the axis that other bands are centred on.
 */
function socketAcross(swatch: string, y: number, z: number): Part {
  return piece(swatch, () => placed(hoop(0.026, 0.012, 0.008, 8), [0, y, z]));
}

/**
 * Being a key here is what gives a weapon the darker palette, with its almost black iron.
 */
const emberwrought = {
  // The two side cracks start from points of the main one, [0.36, -0.016] and [0.52, 0.012], so
  // they fork from it without a gap. Move such a point in both lines. The guard's bend of −0.04
  // drops its ends to 0.03, towards the hand.
  cinderbrand: () => [
    blade('iron', [0.08, 0.05], [0.2, 0.062], [0.42, 0.05], [0.5, 0.066], [0.78, 0.056, 0.01], [1, 0.001, 0.02]),
    veins(
      'ember',
      0.015,
      [
        [0.1, 0],
        [0.24, 0.014],
        [0.36, -0.016],
        [0.52, 0.012],
        [0.68, -0.012],
        [0.9, 0.012, 0.003],
      ],
      [
        [0.36, -0.016, 0.005],
        [0.44, -0.04, 0.002],
      ],
      [
        [0.52, 0.012, 0.005],
        [0.6, 0.046, 0.002],
      ],
    ),
    ...handle('iron', 0.13, -0.04),
    knob('ember', 0.072, 0.026),
  ],
  // The head's outline counts from 0.54, but the veins give heights from the fist. If the head is
  // moved, the veins, the spike behind and the shaft's end must be moved too.
  emberbite: () => [
    rod('iron', -0.14, 0.68, 0.02),
    wrapping(-0.11, 0.1, 0.027),
    head('iron', 0.54, [
      [-0.05, 0.03],
      [0.06, 0.05],
      [0.15, 0.16],
      [0.2, 0.07],
      [0.27, 0.05],
      [0.22, -0.02],
      [0.25, -0.12],
      [0.13, -0.16],
      [0.05, -0.05],
      [-0.05, -0.03],
    ]),
    veins(
      'ember',
      0.022,
      [
        [0.54, 0.02],
        [0.57, 0.08],
        [0.53, 0.13],
        [0.57, 0.2, 0.003],
      ],
      [
        [0.53, 0.13, 0.005],
        [0.45, 0.17, 0.002],
      ],
      [
        [0.57, 0.08, 0.005],
        [0.65, 0.13, 0.002],
      ],
    ),
    piece('iron', () =>
      tube(
        [
          [0, 0.54, -0.03, 0.03],
          [0, 0.57, -0.1, 0.02],
          [0, 0.62, -0.15, 0.002],
        ],
        5,
      ),
    ),
  ],
  // The veins run 0.071 out, over a block whose faces are at 0.07, so they are half sunk and still
  // show. The ember plates are centred on the block's ends at ±0.14 and stand out by 0.006.
  smoulderfall: () => [
    rod('iron', -0.2, 0.62, 0.021),
    wrapping(-0.17, 0.1, 0.027),
    edged('iron', () => brick([0, 0.58, 0], [0.07, 0.078, 0.14], 0.022)),
    veins('ember', 0.071, [
      [0.53, -0.1],
      [0.6, -0.05],
      [0.55, 0],
      [0.61, 0.06],
      [0.56, 0.11, 0.003],
    ]),
    piece('ember', ...eitherSide((k) => () => brick([0, 0.58, k * 0.14], [0.045, 0.05, 0.006], 0.01))),
    piece(
      'iron',
      round(4, () =>
        tube(
          [
            [0, 0.66, 0.045, 0.016],
            [0, 0.73, 0.06, 0.002],
          ],
          4,
        ),
      ),
    ),
  ],
  // The blade narrows to 0.024 at 0.22 and widens again to 0.03, which gives it a ragged outline.
  ashspark_shiv: () => [
    blade('iron', [0.06, 0.03], [0.15, 0.04, 0.008], [0.22, 0.024], [0.3, 0.03, 0.006], [0.42, 0.001, 0.02]),
    veins('ember', 0.0125, [
      [0.08, 0],
      [0.16, 0.012],
      [0.24, -0.004],
      [0.36, 0.008, 0.002],
    ]),
    ...handle('iron', 0.05, -0.02, 0.08),
  ],
  // The crystal is widest, 0.055, at about 0.66. The claws pass it 0.09 out and 0.018 thick, so
  // some 0.017 of air is left between.
  forgeheart_stave: () => [
    rod('iron', ...STAFF, 0.02, 0.024),
    wrapping(-0.1, 0.12, 0.028),
    piece(
      'iron',
      round(4, () =>
        tube(
          [
            [0, 0.54, 0.01, 0.02],
            [0, 0.64, 0.09, 0.018],
            [0, 0.78, 0.085, 0.014],
            [0, 0.88, 0.03, 0.003],
          ],
          5,
        ),
      ),
    ),
    piece('ember', crystal([0, 0.6, 0], 0.22, 0.055)),
    ...[0.3, 0.4, 0.5].map((y) => ring('ember', [0, y, 0], 0.025, 0.007)),
  ],
  // The stick bows slightly, so its middle is at about z 0.006 at the lower ring and 0.004 at the
  // upper one; 0.005 serves both.
  emberwrought_wand: () => [
    branch('iron', [0, -0.1, 0, 0.015], [0, 0.1, 0.008, 0.013], [0, 0.28, -0.004, 0.018], [0, 0.36, 0, 0.015]),
    piece(
      'iron',
      round(3, () =>
        tube(
          [
            [0, 0.33, 0.012, 0.01],
            [0, 0.4, 0.04, 0.008],
            [0, 0.47, 0.016, 0.002],
          ],
          4,
        ),
      ),
    ),
    knob('ember', 0.4, 0.027),
    ...[0.06, 0.16].map((y) => ring('ember', [0, y, 0.005], 0.017, 0.006)),
  ],
  // The vein's points are [y, z], so here it runs along the stock, 0.001 outside its side at
  // 0.025. The knob's last number sets it at z 0.5, in the middle of the limbs.
  cinderlatch: () => [
    ...crossbow('iron', 'iron', 'ember', 0.32, 0.06),
    veins('ember', 0.026, [
      [0.07, -0.06],
      [0.082, 0.06],
      [0.06, 0.18],
      [0.08, 0.34, 0.003],
    ]),
    knob('ember', 0.1, 0.026, 0.5),
  ],
} satisfies Record<string, () => Part[]>;

/**
 * The colder palette sets the colours of 'ice' and 'silver' for the names listed here.
 */
const hoarfrost = {
  // The veins lie at 0.026, just proud of the larger blade's 0.024. The upright crystal starts at
  // 0.66, inside the shaft, and hides its end at 0.7.
  glaciersplit: () => [
    rod('silver', -0.14, 0.7, 0.018),
    wrapping(-0.11, 0.1, 0.026),
    head('ice', 0.55, CRESCENT, 0.024),
    head('ice', 0.55, backToBack(CRESCENT, 0.5), 0.02),
    veins(
      'frost',
      0.026,
      [
        [0.55, 0.03],
        [0.6, 0.1],
        [0.55, 0.17, 0.003],
      ],
      [
        [0.55, 0.03, 0.005],
        [0.48, 0.13, 0.002],
      ],
    ),
    socket('silver', 0.55, 0.065),
    piece('frost', crystal([0, 0.66, 0], 0.13, 0.026)),
  ],
  // Nine crystals leave one centre, 40 degrees apart, with their roots hidden in the bead. Length
  // goes by threes and tilt by twos, so neighbours differ: i = 4 gives 0.17 long, tilted 55, at
  // 160 degrees. Only the last and the first, which meet, share a tilt.
  rimecrusher: () => [
    rod('silver', -0.16, 0.56, 0.019),
    wrapping(-0.13, 0.1, 0.027),
    piece(
      'ice',
      () => bead([0, 0.58, 0], 0.08, 6),
      ...several(9, (i) => crystal([0, 0.58, 0], 0.15 + (i % 3) * 0.02, 0.034, 55 + (i % 2) * 45, i * 40)),
    ),
    piece('frost', crystal([0, 0.6, 0], 0.2, 0.038)),
    ring('silver', [0, 0.49, 0], 0.04, 0.016),
  ],
  // Multiplying the tilt by k leans the two small crystals away from the blade, 28 degrees each.
  frostbite: () => [
    blade('ice', [0.07, 0.03], [0.16, 0.044, 0.006], [0.24, 0.03], [0.43, 0.001, 0.012]),
    veins('frost', 0.0135, [
      [0.08, 0, 0.008],
      [0.34, 0.006, 0.002],
    ]),
    ...handle('silver', 0.065, 0.03, 0.085),
    piece('frost', ...eitherSide((k) => crystal([0, 0.08, k * 0.05], 0.07, 0.013, k * 28))),
  ],
  // The crystals stand on the ring and point straight out from its centre. The step is written
  // twice: 0.62 radians for the place and 36 degrees for the tilt, which are nearly equal (0.62 is
  // about 35.5 degrees). Change both, or the crystals lean off their radius. The middle one is 0.1
  // long and the outer ones 0.06.
  hoarfrost_vigil: () => [
    rod('silver', ...STAFF, 0.019, 0.021),
    wrapping(-0.1, 0.12, 0.027),
    ring('silver', [0, 0.74, 0], 0.13, 0.012, turn(0, 0, 90)),
    piece(
      'ice',
      ...several(5, (i) =>
        crystal(
          [0, 0.74 + 0.13 * cos((i - 2) * 0.62), 0.13 * sin((i - 2) * 0.62)],
          0.1 - Math.abs(i - 2) * 0.02,
          0.02,
          (i - 2) * 36,
        ),
      ),
    ),
    piece('frost', crystal([0, 0.64, 0], 0.2, 0.045)),
    piece('silver', () =>
      lathe(
        [
          [0.022, 0.52],
          [0.045, 0.57],
          [0.03, 0.62],
        ],
        6,
        { flat: true },
      ),
    ),
  ],
  // The main crystal is widest, 0.03, at about 0.278. The claws' inner sides are at 0.034 − 0.007
  // = 0.027 there, so they bite into the ice and seem to hold it.
  shard_of_everwinter: () => [
    rod('silver', -0.1, 0.22, 0.014),
    wrapping(-0.08, 0.06, 0.019),
    piece(
      'silver',
      round(3, () =>
        tube(
          [
            [0, 0.2, 0.012, 0.009],
            [0, 0.28, 0.034, 0.007],
            [0, 0.34, 0.028, 0.002],
          ],
          4,
        ),
      ),
    ),
    piece('ice', crystal([0, 0.2, 0], 0.28, 0.03), crystal([0, 0.22, 0.01], 0.15, 0.016, 22)),
    piece('frost', crystal([0, 0.22, -0.008], 0.13, 0.015, -24)),
  ],
  // For the lower limb the tilt is 180 less the upper one, 125 for 55, which turns y over and
  // keeps z. Multiplying by k instead would send the lower crystals backwards, towards the string.
  // They shorten from 0.13 to 0.09 as they near the tips.
  winterbite: () => [
    ...bow(
      'ice',
      'silver',
      [
        [0.07, 0.04, 0.022],
        [0.24, 0.11, 0.024],
        [0.42, 0.04, 0.018],
        [0.58, -0.08, 0.012],
        [0.66, -0.12, 0.003],
      ],
      'frost',
    ),
    piece(
      'ice',
      ...eitherSide((k) =>
        [0.2, 0.34, 0.47].map((y, i) => crystal([0, k * y, 0.1 - i * 0.05], 0.13 - i * 0.02, 0.02, k > 0 ? 55 : 125)),
      ),
    ),
    piece('frost', ...eitherSide((k) => crystal([0, k * 0.11, 0.05], 0.09, 0.018, k > 0 ? 70 : 110))),
  ],
} satisfies Record<string, () => Part[]>;

/**
 * The nightly palette, chosen by these keys, sets the colour of 'night'.
 */
const fallenStar = {
  // The gold blade starts level with the dark one but is narrower and ends at 0.96 against 1.04,
  // so the dark one frames it.
  solheim_last_light_of_the_dawn: () => [
    blade('night', [0.1, 0.046], [0.22, 0.034], [0.34, 0.052], [0.8, 0.046], [1.04, 0.001]),
    blade('gold', [0.1, 0.03], [0.3, 0.012], [0.84, 0.01], [0.96, 0.001]),
    veins('astral', 0.016, [
      [0.13, 0, 0.01],
      [0.62, 0, 0.007],
      [0.88, 0, 0.002],
    ]),
    ...handle('gold', 0.15, 0.06, 0.12),
    piece(
      'gold',
      ...several(7, (i) => () => {
        // Seven rays from about −77 to 77 degrees, with 0 straight up: a half sun that sends none
        // towards the hand.
        const angle = ((i - 3) * PI) / 7;
        // The rays start 0.05 from the centre at 0.1 and end 0.13 from it, so the middle one runs
        // from 0.15 to 0.23. The knob of 0.036 sits within their roots.
        return tube(
          [
            [0, 0.1 + 0.05 * cos(angle), 0.05 * sin(angle), 0.012],
            [0, 0.1 + 0.13 * cos(angle), 0.13 * sin(angle), 0.002],
          ],
          4,
        );
      }),
    ),
    knob('astral', 0.1, 0.036),
  ],
  // The gold outline goes out along the cutting edge and back along a line inside it, which leaves
  // a thin band. At the middle it spans 0.285 to 0.325 across the dark edge at 0.3, so it overlaps
  // by 0.015 and juts out by 0.025.
  skyrender_the_firmament_s_wound: () => [
    rod('night', -0.14, 0.76, 0.02),
    wrapping(-0.11, 0.1, 0.027),
    head(
      'night',
      0.57,
      [
        [0, 0.05],
        [0.08, 0.08],
        [0.17, 0.25],
        [0.27, 0.15],
        [0.3, 0],
        [0.24, -0.19],
        [0.14, -0.12],
        [0, -0.05],
      ],
      0.02,
    ),
    head(
      'gold',
      0.57,
      [
        [0.14, 0.21],
        [0.17, 0.27],
        [0.29, 0.16],
        [0.325, 0],
        [0.25, -0.22],
        [0.24, -0.17],
        [0.285, 0],
        [0.25, 0.13],
      ],
      0.012,
    ),
    veins(
      'astral',
      0.022,
      [
        [0.57, 0],
        [0.62, 0.07],
        [0.56, 0.12],
        [0.6, 0.2],
        [0.55, 0.27, 0.002],
      ],
      [
        [0.62, 0.07, 0.006],
        [0.72, 0.13, 0.002],
      ],
    ),
    star('gold', [0, 0.6, -0.09], 0.1, 5),
    socket('gold', 0.57, 0.08),
    knob('astral', 0.78, 0.03),
  ],
  // Each spike is built upright, tilted by 30, 90 or 150 degrees, swung round by 47 more than the
  // last, and only then raised to 0.6. No tilt is 0 or 180, so the top and the shaft stay free.
  // The roots at 0.07 are inside the ball of 0.085, and the three upright rings, at 0.087, lie
  // just on its surface.
  starfall_judgment_of_the_heavens: () => [
    rod('night', -0.16, 0.54, 0.019),
    wrapping(-0.13, 0.1, 0.027),
    piece('night', () => bead([0, 0.6, 0], 0.085, 9)),
    piece(
      'gold',
      ...several(
        12,
        (i) => () =>
          placed(
            tube(
              [
                [0, 0.07, 0, 0.02],
                [0, 0.155 - (i % 2) * 0.03, 0, 0.002],
              ],
              4,
            ),
            [0, 0.6, 0],
            turn(30 + (i % 3) * 60, i * 47),
          ),
      ),
    ),
    ...[0, 60, 120].map((left) => ring('astral', [0, 0.6, 0], 0.087, 0.008, turn(90, left))),
    piece('gold', () =>
      lathe(
        [
          [0.024, 0.46],
          [0.05, 0.5],
          [0.03, 0.53],
        ],
        8,
      ),
    ),
  ],
  // The guard is written out because handle makes both ends alike: here the back end rises to 0.1
  // and the front one dips to 0.02.
  astravyr_fang_of_the_fallen_star: () => [
    blade('night', [0.07, 0.036], [0.16, 0.046, 0.012], [0.28, 0.034, 0.022], [0.45, 0.001, -0.02]),
    veins('astral', 0.0135, [
      [0.08, 0, 0.008],
      [0.2, 0.016, 0.006],
      [0.38, 0.004, 0.002],
    ]),
    branch(
      'gold',
      [0, 0.1, -0.085, 0.002],
      [0, 0.07, -0.05, 0.014],
      [0, 0.062, 0, 0.022],
      [0, 0.07, 0.05, 0.014],
      [0, 0.02, 0.085, 0.002],
    ),
    wrapping(-0.08, 0.05),
    star('gold', [0, -0.11, 0], 0.04, 4, 0.01),
  ],
  // The orb and both rings share the centre 0.75. The prongs bulge to 0.12 there, so that the
  // larger ring, 0.1, fits between them.
  cosmarch_spire_of_the_endless_void: () => [
    rod('night', ...STAFF, 0.02, 0.024),
    wrapping(-0.1, 0.12, 0.028),
    ...[0.36, 0.43, 0.5].map((y) => ring('gold', [0, y, 0], 0.028, 0.008)),
    piece(
      'night',
      round(3, () =>
        tube(
          [
            [0, 0.54, 0.01, 0.022],
            [0, 0.66, 0.12, 0.018],
            [0, 0.82, 0.12, 0.013],
            [0, 0.97, 0.03, 0.002],
          ],
          5,
        ),
      ),
    ),
    piece('astral', () => bead([0, 0.75, 0], 0.062, 9)),
    ring('gold', [0, 0.75, 0], 0.1, 0.007, turn(24, 0, 14)),
    ring('gold', [0, 0.75, 0], 0.088, 0.006, turn(90, 30)),
    star('gold', [0, 0.95, 0], 0.06, 4, 0.01),
  ],
  emberwish_mote_of_the_dying_sun: () => [
    branch('night', [0, -0.1, 0, 0.014], [0, 0.1, 0.01, 0.013], [0, 0.3, 0, 0.017]),
    ...[0, 0.14].map((y) => ring('gold', [0, y, 0.004], 0.018, 0.007)),
    piece(
      'gold',
      ...several(8, (i) => () => {
        // Steps of 45 degrees, so the eight rays make a full circle.
        const angle = (i * PI) / 4;
        // Odd rays reach 0.07 and even ones 0.095. They start at 0.04, the size of the knob, and
        // the upright ring of 0.044 covers that seam.
        return tube(
          [
            [0, 0.4 + 0.04 * cos(angle), 0.04 * sin(angle), 0.009],
            [0, 0.4 + (i % 2 ? 0.07 : 0.095) * cos(angle), (i % 2 ? 0.07 : 0.095) * sin(angle), 0.002],
          ],
          4,
        );
      }),
    ),
    knob('astral', 0.4, 0.04),
    ring('gold', [0, 0.4, 0], 0.044, 0.007, turn(0, 0, 90)),
  ],
  // The gold horns start at [0.36, 0.08, 0.24], which is the limb's tip for a spread of 0.36 and a
  // sweep of 0.12 (0.36 − 0.12). New values for those need a new start here.
  meteorlatch_the_sky_s_last_judgment: () => [
    ...crossbow('night', 'gold', 'astral', 0.36, 0.12),
    piece(
      'gold',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * 0.36, 0.08, 0.24, 0.012],
              [k * 0.42, 0.08, 0.34, 0.009],
              [k * 0.36, 0.08, 0.44, 0.002],
            ],
            5,
          ),
      ),
    ),
    star('gold', [0, 0.1, 0.5], 0.08, 4, 0.014),
    veins('astral', 0.0265, [
      [0.07, -0.08],
      [0.075, 0.4, 0.004],
    ]),
    knob('astral', 0.1, 0.03, 0.5),
  ],
  // The negative sweep brings the tips forward to 0.44, where the gold takes over and meets in
  // front at 0.6, closing the bow into a loop. The three stars above the bolt shrink from 0.026 to
  // 0.018 towards the front.
  encore_the_second_falling_star: () => [
    ...crossbow('night', 'night', 'astral', 0.3, -0.08),
    piece(
      'gold',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * 0.3, 0.08, 0.44, 0.01],
              [k * 0.2, 0.08, 0.56, 0.012],
              [0, 0.08, 0.6, 0.014],
            ],
            5,
          ),
      ),
    ),
    ring('gold', [0, 0.08, 0.5], 0.07, 0.01),
    piece('astral', () => bead([0, 0.08, 0.5], 0.04, 8)),
    ...several(3, (i) => star('gold', [0, 0.13, 0.02 + i * 0.12], 0.026 - i * 0.004, 4, 0.008)),
  ],
} satisfies Record<string, () => Part[]>;

/**
 * On a repeated name the later collection would win without a word, while storePalette tests the
 * earlier ones first, so a name must stay in one collection.
 */
export const storeArms = { ...guildmark, ...emberwrought, ...hoarfrost, ...fallenStar };

/**
 * The spread comes first so that the leather and gold below replace those of weaponPalette. Ember,
 * frost and astral keep to a narrow span of 0.85 to 1.12, against 0.4 to 1.35 for gold, so shading
 * hardly dulls them.
 */
const shared: Palette = {
  ...weaponPalette,
  leather: dye(0x3f6b45),
  gold: { colors: [0xd8a848], dark: 0.4, light: 1.35 },
  ember: { colors: [0xff7a1c], dark: 0.85, light: 1.12 },
  frost: { colors: [0x54c8ff], dark: 0.85, light: 1.12 },
  astral: { colors: [0x9a78ff], dark: 0.85, light: 1.12 },
};
/**
 * Spreads `shared`, so a change there reaches this palette too, save for the iron and leather
 * replaced here.
 */
const darker: Palette = { ...shared, iron: { colors: [0x2e2a2c], dark: 0.45, light: 1.7 }, leather: dye(0x4a2a22) };
const colder: Palette = {
  ...shared,
  ice: { colors: [0xa4d4e6, 0xc4e8f2], dark: 0.5, light: 1.25 },
  silver: { colors: [0xb4bfca], dark: 0.4, light: 1.3 },
  leather: dye(0x3a5470),
};
const nightly: Palette = { ...shared, night: { colors: [0x2b2c58], dark: 0.42, light: 1.9 }, leather: dye(0x2c2440) };

/**
 * A name found in no collection gets `shared` and raises no error. The palettes are built once and
 * handed out as they are, so a caller that altered one would recolour the whole collection.
 */
export const storePalette = (name: string): Palette =>
  name in emberwrought ? darker : name in hoarfrost ? colder : name in fallenStar ? nightly : shared;
