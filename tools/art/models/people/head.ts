// Heads, and all that sits on them, are described at life size and then enlarged about the neck: a face has to read from afar.
import type { BrowShape, EarShape, EyeShape, MouthShape } from '../../../../src/game/content/models/bodyParts';
import { clamp, clamp01 } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Part, shaped, solid } from '../kit/body';
import { ball, carve, type Field, form, grow, limb, mirrored } from '../kit/field';
import { joinShapes, patch, placed, type Shape } from '../kit/grids';
import { bump, eitherSide, plus, REST, type Vec } from '../kit/maths';

const { PI, abs, cos, exp, max, min, sin, sqrt } = Math;

const HEAD_SIZE = 1.08;
const LIFT = 1.495 - 1.508 * HEAD_SIZE; // keeps the neck where it is
export const SKULL = [0, 1.685, -0.012];
const SKULL_RADII = [0.098, 0.094, 0.118];

export const fromHeadSpace = ([x, y, z]: Vec): Vec => [x * HEAD_SIZE, y * HEAD_SIZE + LIFT, z * HEAD_SIZE];
const lifeSizeY = (y: number) => (y - LIFT) / HEAD_SIZE;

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
}

export function skinField({ female, nose = 1, jaw = 1, cheeks = 1 }: Face): Field {
  const fine = female ? 0.82 : 1;
  const tip = [0, 1.626 - 0.012 * nose * fine, 0.1 + 0.016 * nose * fine];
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
      grow(
        0.014,
        form(
          limb([0, 1.672, 0.089], tip, 0.0072 * fine, 0.0128 * nose * fine),
          grow(0.008, ball([0.0115 * nose * fine, 1.608, 0.104], 0.0088 * nose * fine)),
        ),
      ),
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
    0.42 * near([0, 1.606, 0.125], 0.022) +
    0.4 * near([0.056, 1.612, 0.08], 0.028) -
    0.25 * near([0.06, 1.55, 0.03], 0.035)
  );
};
/** Never very dark: hollow cheeks make the young look ill. */
export const skinShade: Brush = ({ open, normal }) => 0.44 + 0.28 * open + 0.04 * normal[1];

export const headParts = (face: Face, triangles = 1250) =>
  onHead(
    solid('skin', ['head', 'neck'], triangles, skinField(face), {
      cell: 0.0036,
      softness: 0.02,
      tone: blush,
      shade: skinShade,
      importance: (_x, y, z) => (z > 0.05 && y > 1.54 ? 3 : 1),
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

/** Eyes, brows and mouths are drawn: patches thrown onto the face and lifted in layers. */
const drawn = (swatch: string, shade: Brush | number, draw: () => Shape): Part =>
  onHead(shaped(swatch, 'head', draw, { shade: typeof shade === 'number' ? () => shade : shade, tone: () => 0.3 }))[0];
const twice = (draw: (k: number) => Shape) => () => joinShapes(...eitherSide(draw));

const [EYE_X, EYE_Y] = [0.0415, 1.651];
const eyeShapes: Record<EyeShape, { above: number; below: number; slant: number }> = {
  round: { above: 0.0158, below: 0.0108, slant: 0.0016 },
  almond: { above: 0.0138, below: 0.0086, slant: 0.0046 },
  narrow: { above: 0.0096, below: 0.0066, slant: 0.003 },
};

export function eyeParts(face: Face): { iris: Part[]; white: Part[]; lashes: Part[] } {
  const skin = skinField(face);
  const { above, below, slant } = eyeShapes[face.eyes ?? 'round'];
  const halfWidth = face.female ? 0.028 : 0.0265;
  const [inner, outer] = [EYE_X - halfWidth, EYE_X + halfWidth];
  const inEye = (x: number) => clamp((abs(x) - EYE_X) / halfWidth, -1, 1);
  const upperLid = (x: number) =>
    EYE_Y + above * (face.female ? 1.1 : 1) * (1 - inEye(x) ** 2) ** 0.62 + slant * inEye(x);
  const lowerLid = (x: number) => EYE_Y - below * (1 - inEye(x) ** 2) ** 0.8 + slant * inEye(x);
  const disc = (radius: number, lift: number, aside = 0, up = 0) =>
    twice((k) => {
      const middle = k * 0.0408 + aside;
      const half = (x: number) => sqrt(max(0, radius ** 2 - (x - middle) ** 2));
      const top = (x: number) => min(upperLid(x), 1.6525 + up + half(x));
      return patch(
        skin,
        [middle - radius, middle + radius],
        top,
        (x) => min(top(x), max(lowerLid(x), 1.6525 + up - half(x))),
        radius > 0.01 ? 8 : 5,
        1,
        lift,
      );
    });
  // A dark band that thickens outward; lashes draw it thicker and flick its end up.
  const lidLine = (thick: number, flick: number, lift: number) =>
    twice((k) => {
      const [from, to] = [inner - 0.001, outer + flick];
      const edge = (x: number) => upperLid(x) + max(0, abs(x) - outer) * 0.7;
      const share = (x: number) => clamp01((abs(x) - from) / (to - from));
      return patch(
        skin,
        [k * from, k * to],
        (x) => edge(x) + thick * (0.4 + share(x) ** 1.2) * (1 - share(x) ** 7),
        (x) => edge(x) - 0.0012,
        9,
        1,
        lift,
      );
    });
  return {
    iris: [drawn('iris', ({ y }) => 0.62 - (lifeSizeY(y) - 1.6525) * 26, disc(0.0138, 0.002))],
    white: [
      drawn(
        'white',
        ({ y }) => 0.9 - max(0, lifeSizeY(y) - 1.656) * 40,
        twice((k) => patch(skin, [k * inner, k * outer], upperLid, lowerLid, 8, 2, 0.001)),
      ),
      drawn('dark', 0.3, disc(0.0066, 0.0024)),
      drawn('white', 1, disc(0.003, 0.0029, 0.0045, 0.003)),
      drawn('dark', 0.55, lidLine(0.0036, 0.003, 0.003)),
    ],
    lashes: [drawn('lash', 0.6, lidLine(0.0056, 0.008, 0.0036))],
  };
}

const browShapes: Record<BrowShape, { thick: number; arch: number; frown: number }> = {
  straight: { thick: 0.0085, arch: 0.005, frown: 0.001 },
  arched: { thick: 0.0065, arch: 0.0115, frown: 0 },
  heavy: { thick: 0.0135, arch: 0.006, frown: 0.006 },
};

export function browParts(face: Face): Part[] {
  const { thick, arch, frown } = browShapes[face.brows ?? (face.female ? 'arched' : 'straight')];
  const out = (x: number) => clamp01((abs(x) - 0.014) / 0.06);
  const under = (x: number) =>
    (face.female ? 1.686 : 1.683) + (x > 0 ? 0.0015 : 0) + arch * sin(out(x) * 2.4) - frown * (1 - out(x));
  const over = (x: number) => under(x) + thick * (face.female ? 0.7 : 1) * (1 - 0.8 * out(x) ** 2.5);
  return [
    drawn(
      'hair',
      0.45,
      twice((k) => patch(skinField(face), [k * 0.014, k * 0.074], over, under, 7, 1, 0.003)),
    ),
  ];
}

const cornerLift: Record<MouthShape, number> = { neutral: 0.005, smile: 0.0095, frown: -0.0045 };

export function mouthParts(face: Face): Part[] {
  const skin = skinField(face);
  const [half, upper, lower] = face.female ? [0.025, 0.0062, 0.0098] : [0.029, 0.004, 0.0072];
  const line = (x: number) => 1.569 + cornerLift[face.mouth ?? 'neutral'] * (abs(x) / half) ** 2.2 + 0.02 * x; // one corner higher
  const thin = (x: number) => 0.0013 - (0.0009 * abs(x)) / half;
  const lip = (share: number, top: (x: number) => number, bottom: (x: number) => number) => () =>
    patch(skin, [-share * half, share * half], top, bottom, 8, 1, 0.0016);
  return [
    drawn('lip', 0.05, () =>
      patch(
        skin,
        [-half, half],
        (x) => line(x) + thin(x),
        (x) => line(x) - thin(x),
        10,
        1,
        0.0024,
      ),
    ),
    drawn(
      'lip',
      0.74,
      lip(0.74, line, (x) => line(x) - lower * sqrt(max(0, 1 - (x / 0.74 / half) ** 2))),
    ),
    drawn(
      'lip',
      0.58,
      lip(0.84, (x) => line(x) + upper * (1 - (x / 0.84 / half) ** 2) - 0.0016 * bump(x, 0, 0.005), line),
    ),
  ];
}

export function faceParts(face: Face): Part[] {
  const { iris, white, lashes } = eyeParts(face);
  const darkLashes = face.female ? lashes.map((part) => ({ ...part, swatch: 'dark' })) : [];
  return [
    ...headParts(face),
    ...earParts(face.ears),
    ...white,
    ...iris,
    ...darkLashes,
    ...browParts(face),
    ...mouthParts(face),
  ];
}
