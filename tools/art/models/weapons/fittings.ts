/*
 * Supplies the colours and the fittings from which weapons are put together. A fitting makes
 * shapes in functions and hands them to piece, which joins several under a soft shade, or to
 * edged, which shades one shape by its facets. Blades and axe heads go through edged; grips,
 * guards, shafts and sockets through piece. They share one frame, with the grip near the origin, y
 * along the weapon and z toward the edge, so parts fit together by their numbers alone.
 */
import { type Brush, type Figure, lockShade, type Part, shaped } from '../kit/body';
import { bead, brick, hoop, joinShapes, lathe, loft, placed, plate, type Shape, tube } from '../kit/grids';
import { FUR, lock, strands } from '../kit/locks';
import { eitherSide, several, stray, turn, type Vec } from '../kit/maths';
import { dye, glow, type Palette } from '../kit/paint';

const { PI, abs, cos, sin } = Math;

/**
 * The keys are the swatch names given to piece and edged. Those take a plain string, so the
 * compiler does not notice a name that is missing here.
 */
export const weaponPalette: Palette = {
  steel: { colors: [0xb9c3cc], dark: 0.38, light: 1.28 },
  bright: { colors: [0xdfe9f2], dark: 0.45, light: 1.1 },
  dull: { colors: [0x8a8f94], dark: 0.42, light: 1.25 },
  iron: { colors: [0x5b6068], dark: 0.45, light: 1.6 },
  teal: { colors: [0x6fb5b0], dark: 0.38, light: 1.35 },
  rust: dye(0x9a6a4c),
  gold: { colors: [0xe2b04e], dark: 0.4, light: 1.3 },
  gilt: { colors: [0xf0a81e], dark: 0.32, light: 1.22, cool: 12 },
  copper: { colors: [0xb8703f], dark: 0.4, light: 1.35 },
  wood: dye(0x8f6238),
  ebony: dye(0x4a2c3a),
  leather: dye(0x6e3b2a),
  bone: dye(0xdcd3ba),
  leaf: dye(0x6fa43c),
  cloth: dye(0xb0413e),
  white: dye(0xf1e8d2),
  glass: dye(0x6f9fb8),
  gem: glow(0x8fd8ff),
  hex: glow(0xa6e05a),
  blood: glow(0xe0453a),
  flame: glow(0xffb347),
};

export const ORIGIN = [0, 0, 0];
/** Each facet has its own value, the sharpened ones the lightest. */
const facets: Brush = ({ normal }) =>
  0.6 + 0.34 * Math.min(1, abs(normal[2]) * 3.2) + 0.07 * Math.sign(normal[0] * normal[2]);
/**
 * Lighter the more a face looks up: 0.5 from below, 0.66 from the side, 0.82 from above.
 */
const even: Brush = ({ normal }) => 0.66 + 0.16 * normal[1];
export const piece = (swatch: string, ...shapes: (() => Shape)[]): Part =>
  shaped(swatch, 'root', () => joinShapes(...shapes.map((shape) => shape())), {
    shade: even,
    tone: ({ along }) => 0.3 + 0.4 * along,
  });
export const edged = (swatch: string, shape: () => Shape): Part => shaped(swatch, 'root', shape, { shade: facets });

/** Rings of [y, half width, shift toward the edge]. */
export function blade(swatch: string, ...rings: Vec[]): Part {
  const section = ([y, width, shift = 0]: Vec) => {
    // Thickness follows the width up to a limit: a width of 0.03 gives 0.0105, one of 0.04 is held
    // at 0.013. At a tip of 0.001 the blade thus closes to a point in both directions.
    const thick = Math.min(0.013, width * 0.35);
    return [
      [0, 1],
      [1, 0.45],
      [1, -0.45],
      [0, -1],
      [-1, -0.45],
      [-1, 0.45],
    ].map(([x, z]) => [x * thick, y, z * width + shift]);
  };
  return edged(swatch, () => loft(rings.map(section), { flat: true }));
}

/**
 * Seven rings, so dividing by 6 puts the last one exactly at the upper end. The odd ones are 0.003
 * thicker, which makes the bands.
 */
export const wrapping = (from: number, to: number, radius = 0.022) =>
  piece('leather', () =>
    lathe(
      several(7, (i) => [radius + (i % 2) * 0.003, from + ((to - from) * i) / 6]),
      6,
    ),
  );
/**
 * A positive bend lifts both ends toward the blade, a negative one lowers them toward the pommel.
 */
const guard = (swatch: string, half: number, bend = 0.025, y = 0.07) =>
  piece(swatch, () =>
    tube(
      [
        [0, y + bend, -half, 0.019],
        [0, y, -half / 2, 0.014],
        [0, y, 0, 0.026],
        [0, y, half / 2, 0.014],
        [0, y + bend, half, 0.019],
      ],
      6,
      6,
    ),
  );
export const knob = (swatch: string, y: number, radius = 0.03, z = 0) => piece(swatch, () => bead([0, y, z], radius));
/**
 * The wrapping ends at 0.06 and the blades of the swords start at 0.08, both within the guard,
 * which is 0.026 thick around 0.07. An omitted bend falls back to the guard's own, and a guard
 * under 0.08 gets the smaller pommel.
 */
export const hilt = (swatch: string, half: number, length = 0.1, bend?: number) => [
  guard(swatch, half, bend),
  wrapping(-length, 0.06),
  knob(swatch, -length - 0.02, half < 0.08 ? 0.025 : 0.032),
];
/** Never quite straight. */
export const shaft = (from: number, to: number, radius = 0.021, crooked = 0.004) =>
  piece('wood', () =>
    tube(
      several(6, (i) => [
        crooked * stray(i) * Math.sign((i % 3) * (i % 5)),
        from + ((to - from) * i) / 5,
        crooked * stray(i + 3) * Math.sign((i % 3) * (i % 5)),
        radius * (0.85 + i * 0.06),
      ]),
      6,
      8,
    ),
  );
/**
 * Outlines are drawn around the origin and lifted to y here, so one outline serves at different
 * heights.
 */
export const head = (swatch: string, y: number, outline: Vec[], half = 0.02) =>
  edged(swatch, () => placed(plate(outline, half, 0.72), [0, y, 0]));
export const socket = (swatch: string, y: number, half = 0.05) =>
  piece(swatch, () => placed(hoop(0.026, half, 0.009, 6), [0, y, 0]));
/**
 * Returns a function, not a shape, so that it can stand wherever piece or edged expects one. With
 * a count of 3 the copies are turned by 0, 120 and 240 degrees.
 */
export const round = (count: number, shape: () => Shape) => () =>
  joinShapes(...several(count, (i) => placed(shape(), ORIGIN, turn(0, (360 * i) / count))));
export const branch = (swatch: string, ...points: Vec[]) => piece(swatch, () => tube(points, 6));

/**
 * The const tuple has a known length, without which the compiler would refuse to spread it into
 * the arguments of shaft.
 */
export const STAFF = [-0.98, 0.6] as const;
/** Of a staff one sees little but its wood. */
export const stuffOf = (model: string): Figure['stuff'] => (/staff/i.test(model) ? 'wood' : undefined);
/**
 * Pairs of z and y around the shaft. The edge hangs to -0.13 but rises only to 0.1, which makes
 * the beard.
 */
export const BEARDED = [
  [-0.04, 0.04],
  [0.06, 0.045],
  [0.17, 0.1],
  [0.2, 0],
  [0.18, -0.13],
  [0.11, -0.1],
  [0.06, -0.04],
  [-0.04, -0.04],
];
export const CRESCENT = [
  [0, 0.04],
  [0.09, 0.06],
  [0.16, 0.17],
  [0.235, 0.08],
  [0.25, 0],
  [0.235, -0.08],
  [0.16, -0.17],
  [0.09, -0.06],
  [0, -0.04],
];
export const backToBack = (outline: Vec[], size = 1) => outline.map(([z, y]) => [-z * size, y * size]);

export function leaves(): Part {
  const leaf = (i: number) => {
    // A step of 2.4 radians is about 137.5 degrees, so the seven leaves wind up the staff without
    // one standing right above another.
    const [x, z, y] = [sin(i * 2.4), cos(i * 2.4), 0.56 + i * 0.04];
    return lock(
      [
        [x * 0.02, y, z * 0.02],
        [x * 0.08, y + 0.05, z * 0.08],
        [x * 0.16, y + 0.04, z * 0.16],
      ],
      [0.006, 0.036, 0.002],
      () => [0, 1, 0],
      0.3,
      4,
    );
  };
  return shaped('leaf', 'root', () => strands(several(7, leaf), FUR), { shade: lockShade });
}

/** The ring is at the origin, the body toward +z. */
export const lantern = (metal = 'iron'): Part[] => {
  // The body is drawn hanging down along -y and then tipped over, so a height of -0.34 ends up at
  // z 0.34.
  const hung = (shape: () => Shape) => () => placed(shape(), ORIGIN, turn(-90));
  return [
    piece(
      metal,
      () => placed(hoop(0.04, 0.006, 0.007, 8), [0, 0, 0.03], turn(0, 0, 90)),
      hung(() =>
        lathe(
          [
            [0.085, -0.14],
            [0.03, -0.09],
            [0.012, -0.06],
          ],
          6,
          { flat: true },
        ),
      ),
      hung(() =>
        lathe(
          [
            [0.05, -0.34],
            [0.08, -0.32],
            [0.07, -0.3],
          ],
          6,
          { flat: true },
        ),
      ),
      hung(
        round(6, () =>
          tube(
            [
              [0, -0.14, 0.072, 0.007],
              [0, -0.31, 0.064, 0.007],
            ],
            4,
          ),
        ),
      ),
    ),
    piece(
      'flame',
      hung(() =>
        lathe(
          [
            [0.052, -0.3],
            [0.06, -0.14],
          ],
          6,
        ),
      ),
    ),
  ];
};

export function shield(face = 'cloth', other = 'white', rim = 'steel'): Part[] {
  // The shield is drawn lying flat with its boss upward; the turn points the boss toward +x.
  const sideways = (shape: () => Shape) => () => placed(shape(), [0.035, 0.02, -0.11], turn(0, 0, -90));
  const quarter = (i: number) =>
    sideways(() => {
      // A fan of a quarter circle: j / 4 runs from 0 to 1, so neighbouring quarters share their
      // border. The middle is raised by 0.035, which gives the face a slight dome.
      const fan = (y: number) => [
        [0, y + 0.035, 0],
        ...several(5, (j) => [0.3 * sin(((i + j / 4) * PI) / 2), y, 0.3 * cos(((i + j / 4) * PI) / 2)]),
      ];
      return loft([fan(0), fan(0.02)], { flat: true });
    });
  // The new shade comes after the spread and so replaces the one from piece. Faces that look
  // toward -x, the back of the shield, turn dark.
  const painted = (part: Part): Part => ({ ...part, shade: ({ normal }) => (normal[0] < 0 ? 0.35 : 0.68) });
  return [
    painted(piece(face, quarter(0), quarter(2))),
    painted(piece(other, quarter(1), quarter(3))),
    piece(
      rim,
      sideways(() => placed(hoop(0.305, 0.02, 0.02, 16), [0, 0.01, 0])),
      sideways(() =>
        lathe(
          [
            [0.085, 0.04],
            [0.075, 0.07],
            [0.04, 0.1],
            [0.001, 0.108],
          ],
          9,
        ),
      ),
    ),
  ];
}

export const book = (size = 1): Part[] => {
  // Moving the brick by half its height puts the spine at y 0, so the turn of 16 degrees either
  // way opens the halves like a hinge. The pages are smaller than the covers and lie 0.018 further
  // out.
  const leaf = (k: number, half: Vec, out: number) => () =>
    placed(brick([0, k * half[1], 0], half, 0.004), [-0.05 - out, 0, 0.02], turn(0, 0, k * 16), size);
  return [
    piece('leather', ...eitherSide((k) => leaf(k, [0.008, 0.085, 0.12], 0))),
    piece('white', ...eitherSide((k) => leaf(k, [0.014, 0.076, 0.108], 0.018))),
  ];
};

/** Three claws hold it above the fist. */
export const orb = (): Part[] => [
  piece('gem', () => bead([0, 0.15, 0], 0.064, 9)),
  piece(
    'iron',
    () => bead([0, 0.045, 0], 0.028),
    round(3, () =>
      tube(
        [
          [0.012, 0.04, 0, 0.013],
          [0.066, 0.09, 0, 0.011],
          [0.078, 0.16, 0, 0.008],
          [0.048, 0.225, 0, 0.001],
        ],
        6,
        5,
      ),
    ),
  ),
];
