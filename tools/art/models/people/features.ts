// Eyes, brows, lips and the lines of age. They are drawn: thin patches thrown onto the face and lifted in layers.
import type { BrowShape, EyeShape, MouthShape } from '../../../../src/game/content/models/bodyParts';
import { clamp, clamp01, lerp } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Part, shaped } from '../kit/body';
import { type Field, gradient, landOn } from '../kit/field';
import { addVertex, emptyShape, joinShapes, type Shape } from '../kit/grids';
import { along, bump, cross, eitherSide, minus, plus, several, unit, type Vec } from '../kit/maths';
import { earParts, type Face, headParts, lifeSizeY, onHead, skinField } from './head';

const { PI, abs, cos, max, min, sin, sqrt } = Math;

/** Where a point of a patch lies, seen from the front: x, y, and how far it stands off the skin. u and v run 0 to 1. */
type Outline = (u: number, v: number) => Vec;

/** `along` is v and `up` is u. With `swell` its normals fan out from top to bottom, like those of a lip. */
function stamp(skin: Field, outline: Outline, columns: number, rows: number, swell: Vec = [0, 0]): Shape {
  const shape = emptyShape();
  for (let i = 0; i <= columns; i++) {
    for (let j = 0; j <= rows; j++) {
      const [x, y, lift] = outline(i / columns, j / rows);
      const place = landOn(skin, [x, y, -0.1], [0, 0, 1], 0.4);
      const n = gradient(skin, place, 0.004);
      const normal = unit(plus(n, [0, lerp(swell[0], swell[1], j / rows), 0]));
      const a = addVertex(
        shape,
        plus(place, [(n[0] * lift) / 2, (n[1] * lift) / 2, lift]),
        normal,
        j / rows,
        i / columns,
      );
      const [b, c, d] = [a - 1, a - rows - 1, a - rows - 2];
      for (const corners of i && j
        ? [
            [d, c, a],
            [d, a, b],
          ]
        : []) {
        const [p, q, r] = corners.map((id) => shape.pos[id]);
        const facing = cross(minus(q, p), minus(r, p))[2];
        if (abs(facing) > 1e-10) shape.idx.push(...(facing > 0 ? corners : corners.toReversed()));
      }
    }
  }
  return shape;
}

/** -1 to 1, in small steps near both ends, where an oval bends most. */
const fanned = (u: number) => -cos(PI * u);

/** A line through points [x, y] of the left side, thickest in its middle. */
const stroke = (skin: Field, k: number, points: Vec[], half: number, pieces = 5) =>
  stamp(
    skin,
    (u, v) => {
      const [[x, y], behind, ahead] = [u, max(0, u - 0.05), min(1, u + 0.05)].map((t) => along(points, t));
      const [dx, dy] = unit(minus(ahead, behind));
      const aside = half * sin(PI * u) ** 0.6 * (v * 2 - 1);
      return [k * (x - dy * aside), y + dx * aside, 0.0014];
    },
    pieces,
    1,
  );

const drawn = (swatch: string, shade: Brush | number, draw: () => Shape, tone = 0.3): Part =>
  onHead(shaped(swatch, 'head', draw, { shade: typeof shade === 'number' ? () => shade : shade, tone: () => tone }))[0];
const twice = (draw: (k: number) => Shape | Shape[]) => () => joinShapes(...eitherSide(draw));

const [EYE_X, EYE_Y] = [0.0415, 1.651];
const IRIS = { x: 0.0408, y: 1.6528, radius: 0.0134 };
const eyeShapes: Record<EyeShape, { above: number; below: number; slant: number }> = {
  round: { above: 0.0146, below: 0.0106, slant: 0.0016 },
  almond: { above: 0.013, below: 0.0088, slant: 0.0042 },
  narrow: { above: 0.0092, below: 0.0068, slant: 0.003 },
};

/** `spokes` is how many corners an iris has. */
export function eyeParts(face: Face, spokes = 16): { iris: Part[]; white: Part[]; lashes: Part[] } {
  const skin = skinField(face);
  const { above, below, slant } = eyeShapes[face.eyes ?? 'round'];
  const halfWidth = face.female ? 0.027 : 0.0255;
  const opening = (face.female ? 1.1 : 1) * (1 - 0.5 * (face.droop ?? 0));
  const tilt = slant - 0.005 * (face.age ?? 0);
  const inEye = (x: number) => clamp((abs(x) - EYE_X) / halfWidth, -1, 1);
  const upperLid = (x: number) => EYE_Y + above * opening * (1 - inEye(x) ** 2) ** 0.62 + tilt * inEye(x);
  const lowerLid = (x: number) => EYE_Y - below * (1 - inEye(x) ** 2) ** 0.8 + tilt * inEye(x);
  const lidSteps = Math.round(spokes * 0.55);
  const disc = (radius: number, lift: number, rings = 1, [aside, up]: Vec = [0, 0]) =>
    twice((k) =>
      stamp(
        skin,
        (u, v) => {
          const x = k * IRIS.x + aside + radius * sqrt(v) * sin(2 * PI * u);
          return [x, clamp(IRIS.y + up + radius * sqrt(v) * cos(2 * PI * u), lowerLid(x), upperLid(x)), lift];
        },
        radius > 0.004 ? spokes : spokes / 2,
        rings,
      ),
    );
  const alongLid = (y: (x: number, u: number, v: number) => number, lift: number, rows = 1, beyond = 0) =>
    twice((k) =>
      stamp(
        skin,
        (u, v) => {
          const x = EYE_X + beyond / 2 + (halfWidth + beyond / 2) * fanned(u);
          return [k * x, y(x, u, v), lift];
        },
        lidSteps,
        rows,
      ),
    );
  // A dark band that thickens outward; lashes draw it thicker and flick its end up.
  const lidLine = (thick: number, flick: number, lift: number) =>
    alongLid(
      (x, u, v) => upperLid(x) + max(0, x - EYE_X - halfWidth) * 0.7 + (v ? -0.001 : thick * (0.35 + u) * (1 - u ** 9)),
      lift,
      1,
      flick,
    );
  const underLid = ({ y }: { y: number }) => max(0, lifeSizeY(y) - 1.655);
  return {
    // Dark at the rim and under the lid, lit from below the pupil.
    iris: [
      drawn(
        'iris',
        (p) => (p.along > 0.9 ? 0.14 : 0.72 - (lifeSizeY(p.y) - IRIS.y) * 24),
        disc(IRIS.radius, 0.0021, spokes > 16 ? 3 : 2),
      ),
    ],
    white: [
      drawn(
        'white',
        (p) => 0.86 - underLid(p) * 50 - 0.25 * fanned(p.up) ** 4,
        alongLid((x, _u, v) => lerp(upperLid(x), lowerLid(x), v), 0.0012, 2),
      ),
      drawn('dark', 0.2, disc(0.0062, 0.0026)),
      drawn('white', 1, disc(0.0028, 0.0031, 1, [0.0045, 0.0028 * opening])),
      drawn('dark', 0.55, lidLine(0.0032, 0.003, 0.0033)),
      drawn(
        'dark',
        1,
        alongLid((x, u, v) => lowerLid(x) + 0.0002 - v * 0.0011 * u, 0.0028),
      ),
    ],
    lashes: [drawn('lash', 0.6, lidLine(0.005, 0.008, 0.0038))],
  };
}

const browShapes: Record<BrowShape, { thick: number; arch: number; frown: number }> = {
  straight: { thick: 0.009, arch: 0.005, frown: 0.001 },
  arched: { thick: 0.007, arch: 0.0105, frown: 0 },
  heavy: { thick: 0.014, arch: 0.006, frown: 0.005 },
};

export function browParts(face: Face): Part[] {
  const { thick, arch, frown } = browShapes[face.brows ?? (face.female ? 'arched' : 'straight')];
  const { worry = 0, quirk = 0, female } = face;
  const brow = (k: number) =>
    stamp(
      skinField(face),
      (u, v) => {
        const out = (fanned(u) + 1) / 2;
        const middle =
          (female ? 1.684 : 1.682) + arch * sin(out * 2.4) - frown * (1 - out) + 0.011 * worry * (0.7 - out);
        const raised = k > 0 ? 0.001 + 0.01 * quirk * sin(0.6 + out * 2) : -0.003 * quirk;
        const half = (thick / 2) * (female ? 0.7 : 1) * (1 - 0.9 * out ** 2.5) * (u ? 1 : 0.5);
        return [k * lerp(0.014, 0.073, out), middle + raised + half * (1 - 2 * v), v === 0.5 ? 0.0045 : 0.002];
      },
      7,
      2,
      [0.5, -0.4],
    );
  return [drawn('hair', ({ along }) => 0.56 - 0.2 * along, twice(brow))];
}

const cornerLift: Record<MouthShape, number> = { neutral: 0.003, smile: 0.008, frown: -0.0045 };

/** Two lips that stand out from the face, and the shadow between them. */
export function mouthParts(face: Face, columns = 8): Part[] {
  const skin = skinField(face);
  const { grin = 0, smirk = 0.15, age = 0 } = face;
  const [half, upper, lower] = face.female ? [0.025, 0.007, 0.0105] : [0.0275, 0.0056, 0.009];
  const full = 1 - 0.35 * age;
  const line = (s: number) =>
    1.5705 + cornerLift[face.mouth ?? 'neutral'] * abs(s) ** 2.2 - 0.0009 * bump(s, 0, 0.25) + 0.004 * smirk * s;
  const parting = (s: number) => (0.0007 + 0.009 * grin) * (1 - s * s) + 0.0005;
  const band = (width: number, at: (s: number, v: number) => Vec, rows: number, swell?: Vec) => () =>
    stamp(skin, (u, v) => [fanned(u) * half * width, ...at(fanned(u) * width, v)], columns, rows, swell);
  const cushion = (s: number, v: number) => 0.0012 + 0.004 * (1 - s * s) * sin(PI * v * 0.72) ** 0.8;
  const bow = (s: number) => upper * full * (max(0, 1 - s * s) ** 1.2 - 0.3 * bump(s, 0, 0.17));
  const pout = (s: number) => lower * full * max(0, 1 - (s / 0.86) ** 2) ** 0.65;
  return [
    drawn(
      'lip',
      0,
      band(1.08, (s, v) => [line(s) + (v ? -parting(s / 1.08) : 0.0005), 0.0018], 1),
    ),
    drawn(
      'lip',
      ({ along }) => 0.66 - 0.2 * along,
      band(0.97, (s, v) => [line(s) + bow(s) * (1 - v), cushion(s, v)], 2, [0.3, -0.4]),
    ),
    drawn(
      'lip',
      ({ along, up }) => 0.6 + 0.3 * bump(along, 0.5, 0.3) * bump(up, 0.5, 0.25),
      band(0.86, (s, v) => [line(s) - parting(s) - pout(s) * v, cushion(s, 1 - v)], 2, [0.6, -0.5]),
    ),
    ...(grin
      ? [
          drawn(
            'white',
            0.75,
            band(0.8, (s, v) => [line(s) - 0.75 * v * parting(s), 0.0024], 1),
          ),
        ]
      : []),
  ];
}

/** Nostrils and the folds of the lids, which everybody has; then what the years add. */
export function lineParts(face: Face): Part[] {
  const skin = skinField(face);
  const age = clamp01(face.age ?? 0);
  const wing = (face.nose ?? 1) * (face.female ? 0.82 : 1);
  const line = (k: number, half: number, ...numbers: number[]) =>
    stroke(
      skin,
      k,
      several(numbers.length / 2, (i) => numbers.slice(i * 2, i * 2 + 2)),
      half,
      numbers.length > 4 ? 4 : 2,
    );
  const lidFold = (k: number) => line(k, 0.0007, 0.021, 1.665, 0.042, 1.6735, 0.065, 1.666);
  const nostril = (k: number) =>
    line(k, 0.0016, 0.005 * wing, 1.626 - 0.0205 * wing, 0.016 * wing, 1.626 - 0.019 * wing);
  const years = (k: number) => [
    line(k, 0.0014 * age, 0.02 + 0.004 * wing, 1.607, 0.035, 1.59, 0.04, 1.566), // from nose to mouth
    line(k, 0.001 * age, 0.023, 1.638, 0.042, 1.631, 0.062, 1.637), // under the eye
    ...(age > 0.5
      ? [
          line(k, 0.0009, 0.069, 1.647, 0.079, 1.641),
          line(k, 0.001, -0.012, 1.712, 0.025, 1.714, 0.054, 1.711),
          line(k, 0.0009, -0.01, 1.725, 0.02, 1.727, 0.043, 1.724),
        ]
      : []),
  ];
  return [
    drawn(
      'skin',
      0.42,
      twice((k) => [lidFold(k), ...(age ? years(k) : [])]),
      0.6,
    ),
    drawn('skin', 0.1, twice(nostril), 0.9),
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
    ...lineParts(face),
  ];
}
