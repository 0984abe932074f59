// Heads, and all that sits on them, are described at life size and then enlarged about the neck: a face has to read from afar.
import type { BrowShape, EarShape, EyeShape, MouthShape } from '../../../../src/game/content/models/bodyParts';
import { type Brush, type Part, solid } from '../kit/body';
import { ball, carve, type Field, form, grow, limb, mirrored } from '../kit/field';
import { placed } from '../kit/grids';
import { bump, plus, REST, type Vec } from '../kit/maths';

const { PI, abs, cos, exp, max, sin } = Math;

const HEAD_SIZE = 1.08;
const LIFT = 1.495 - 1.508 * HEAD_SIZE; // keeps the neck where it is
export const SKULL = [0, 1.685, -0.012];
const SKULL_RADII = [0.098, 0.094, 0.118];

export const fromHeadSpace = ([x, y, z]: Vec): Vec => [x * HEAD_SIZE, y * HEAD_SIZE + LIFT, z * HEAD_SIZE];
export const lifeSizeY = (y: number) => (y - LIFT) / HEAD_SIZE;

export function onHead(...parts: Part[]): Part[] {
  return parts.map(({ field, shape, ...part }) => ({
    ...part,
    field: field && ((x, y, z) => field(x / HEAD_SIZE, lifeSizeY(y), z / HEAD_SIZE) * HEAD_SIZE),
    shape: shape && (() => placed(shape(), [0, LIFT, 0], REST, HEAD_SIZE)),
  }));
}

/** A point over the skull: azimuth (0 front, 90 left) and elevation in degrees, height over the bone in metres. */
export function overSkull(azimuth: number, elevation: number, height: number): Vec {
  const [a, e] = [(azimuth * PI) / 180, (elevation * PI) / 180];
  const [x, y, z] = SKULL_RADII.map((radius) => radius + height);
  return plus(SKULL, [x * sin(a) * cos(e), y * sin(e), z * cos(a) * cos(e)]);
}

/** What makes a face a person. Sizes are factors. */
export interface Face {
  female?: boolean;
  nose?: number;
  jaw?: number;
  cheeks?: number;
  eyes?: EyeShape;
  brows?: BrowShape;
  mouth?: MouthShape;
  ears?: EarShape;
  /** The rest is 0 to 1. Lines, thinner lips, eyes that slope. */
  age?: number;
  /** Heavy lids. */
  droop?: number;
  /** Brows that rise toward the nose; below 0 a scowl. */
  worry?: number;
  /** One brow up. */
  quirk?: number;
  /** Teeth that show; one corner of the mouth up. */
  grin?: number;
  smirk?: number;
}

export function skinField({ female, nose = 1, jaw = 1, cheeks = 1 }: Face): Field {
  const fine = female ? 0.82 : 1;
  const tip = [0, 1.626 - 0.011 * nose * fine, 0.1 + 0.019 * nose * fine];
  return mirrored(
    form(
      ball(SKULL, SKULL_RADII),
      grow(0.045, ball([0, 1.622, 0.026], [0.079, female ? 0.092 : 0.098, 0.079])),
      grow(
        0.035,
        limb(
          [female ? 0.054 : 0.061, 1.602, 0],
          [0.019 * jaw * jaw * fine, female ? 1.54 : 1.536, 0.068],
          0.025 * jaw * fine,
          0.021 * jaw * fine,
        ),
      ),
      grow(0.02, ball([0, female ? 1.535 : 1.529, 0.079], [0.022 * jaw * fine, 0.017, 0.017])), // chin
      grow(0.04, ball([0.04 * cheeks, 1.603, 0.056], [0.033 * cheeks, 0.04 * cheeks, 0.031])),
      grow(0.022, limb([0.012, 1.69, 0.091], [0.065, 1.691, 0.064], 0.01 * fine, 0.008 * fine)), // brow
      carve(0.024, ball([0.043, 1.654, 0.131], [0.036, 0.02, 0.025])), // socket
      grow(0.008, ball([0.0415, 1.652, 0.064], [0.031, 0.027, 0.0315])), // eyeball under the lids
      grow(0.015, limb([0, 1.67, 0.09], tip, 0.0066 * fine, 0.0108 * nose * fine)),
      grow(0.0075, ball([0.012 * nose * fine, tip[1] - 0.002, 0.1 + 0.007 * nose * fine], 0.0082 * nose * fine)), // its wing
      grow(0.028, ball([0, 1.569, 0.077], [0.034, 0.026, 0.023])), // round the mouth
      grow(0.03, limb([0, 1.42, -0.02], [0, 1.57, -0.017], female ? 0.05 : 0.06, female ? 0.043 : 0.053)),
    ),
  );
}

/** Cool jaw and temples, warm nose and cheeks: the place across the skin's swatch. */
const blush: Brush = ({ x, y, z }) => {
  const near = (spot: Vec, reach: number) => {
    const [cx, cy, cz] = fromHeadSpace(spot);
    return exp(-((abs(x) - cx) ** 2 + (y - cy) ** 2 + (z - cz) ** 2) / reach ** 2);
  };
  return (
    0.4 +
    0.2 * near([0, 1.612, 0.13], 0.018) +
    0.4 * near([0.056, 1.612, 0.08], 0.028) -
    0.25 * near([0.06, 1.55, 0.03], 0.035)
  );
};
/** Never very dark: hollow cheeks make the young look ill. */
export const skinShade: Brush = ({ open, normal }) => 0.44 + 0.28 * open + 0.04 * normal[1];

/** A light down the bridge of the nose gives it its form, and its underside is spared, or it would be a smudge. */
const faceShade: Brush = (spot) => {
  const nose = bump(spot.x, 0, 0.016) * bump(lifeSizeY(spot.y), 1.63, 0.04) * Number(spot.z > 0.1);
  return skinShade(spot) + nose * (0.06 + 0.14 * max(0, spot.normal[2]) ** 4 + 0.2 * (1 - spot.open));
};

export const headParts = (face: Face, triangles = 1250) =>
  onHead(
    solid('skin', ['head', 'neck'], triangles, skinField(face), {
      cell: 0.0036,
      softness: 0.02,
      tone: blush,
      shade: faceShade,
      importance: (_x, y, z) => (z > 0.05 && y > 1.54 ? 3 : 1) + 4 * bump(z, 0.13, 0.02),
    }),
  );

const earTips: Record<EarShape, Vec> = {
  round: [0.104, 1.66, -0.016],
  pointed: [0.128, 1.7, -0.04],
  long: [0.182, 1.706, -0.07],
};

export function earParts(shape: EarShape = 'round'): Part[] {
  const turned =
    (field: Field): Field =>
    (x, y, z) =>
      field((x - 0.098) * 0.88 + (z + 0.012) * 0.48, y, (z + 0.012) * 0.88 - (x - 0.098) * 0.48);
  const ear = form(
    turned(ball([0, 1.64, 0], [0.011, 0.032, 0.021])),
    grow(0.008, limb([0.098, 1.648, -0.014], earTips[shape], shape === 'round' ? 0.008 : 0.016, 0.003)),
    carve(0.005, turned(ball([0.012, 1.643, 0.003], [0.008, 0.02, 0.0105]))),
  );
  return onHead(
    solid('skin', 'head', 64, ear, { cell: 0.003, pair: true, loose: true, tone: () => 0.75, shade: skinShade }),
  );
}
