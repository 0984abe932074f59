// What is worn on the trunk and hangs from it. Clothes that lie on the body are its field and a few millimetres.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, lockShade, type Part, shaped, solid } from '../kit/body';
import {
  ball,
  type Field,
  form,
  gradient,
  grow,
  keep,
  keepHeights,
  landOn,
  limb,
  mirrored,
  thicker,
} from '../kit/field';
import { bead, brick, drape, hoop, joinShapes, lathe, placed, plate, type Shape, starOutline } from '../kit/grids';
import { FUR, lock, strands } from '../kit/locks';
import { along, bump, several, stray, turn, type Vec } from '../kit/maths';
import { type WeightRule, weigher } from '../kit/rig';
import { skinShade } from './head';
import { humanRig } from './rig';

const { PI, abs, atan2, cos, hypot, max, min, sin } = Math;

export function torsoField(female = false): Field {
  return mirrored(
    form(
      ball([0, 1.3, -0.004], female ? [0.14, 0.15, 0.098] : [0.16, 0.15, 0.108]),
      female
        ? grow(0.035, ball([0.062, 1.29, 0.064], 0.058))
        : grow(0.06, ball([0.07, 1.325, 0.04], [0.085, 0.065, 0.05])),
      grow(0.07, ball([0, 1.1, 0], female ? [0.104, 0.17, 0.084] : [0.122, 0.17, 0.092])), // waist
      grow(0.06, ball([0, 0.96, -0.004], [0.136, 0.09, 0.102])),
      grow(0.05, limb([0.04, 1.415, -0.015], [0.158, 1.392, -0.003], 0.044, 0.053)), // shoulders
    ),
  );
}

export const trunkWeights = weigher(humanRig, ['hips', 'spine', 'chest', 'clavicle.l', 'clavicle.r'], 0.05);
const CLOTH = 0.016; // metres from the skin to the first layer; the next lies as far again above it

/** A point `height` metres over the first layer of cloth; azimuth in degrees, 0 in front and 90 on the left. */
export const overTrunk = (torso: Field, azimuth: number, y: number, height: number): Vec =>
  landOn(thicker(torso, CLOTH + height), [0, y, 0], [sin((azimuth * PI) / 180), 0, cos((azimuth * PI) / 180)], 0.34);

/** Paints what `folds` carves: dark in the troughs (above 0), light on the ridges. */
export const creased =
  (folds: Field): Brush =>
  ({ x, y, z, normal, open }) =>
    0.24 + 0.48 * open ** 1.3 + 0.06 * normal[1] - 0.17 * folds(x, y, z);

/** A flat tape through stops of [azimuth, y]: seams, laces, apron strings. */
export function tape(torso: Field, stops: Vec[], half: number, height: number, pieces = 6): Shape {
  const path = several(pieces + 1, (i) => {
    const [azimuth, y] = along(stops, i / pieces);
    return overTrunk(torso, azimuth, y, height);
  });
  const outward = path.map((point) => gradient(torso, point, 0.01));
  return strands([{ path, outward, halfWidth: path.map(() => half), flat: 0.4 }], FUR);
}

/** A smooth tunic looks like plastic: folds stand upright above the belt and slant over the chest. */
export function tunic(torso: Field, swatch = 'cloth'): Part[] {
  const folds: Field = (x, y, z) =>
    sin(atan2(z, x) * 13 + y * 14) * bump(y, 1.1, 0.07) +
    0.7 * sin((y * 1.15 - x * 0.8 * Math.sign(z)) * 62 + 2 * sin(x * 14)) * bump(y, 1.24, 0.09);
  const field = form((x, y, z) => torso(x, y, z) - CLOTH + 0.0045 * folds(x, y, z), keepHeights(0.99, 1.485));
  return [
    solid(swatch, trunkWeights, 560, field, { shade: creased(folds) }),
    shaped(
      swatch,
      trunkWeights,
      () =>
        tape(
          torso,
          [
            [0, 1.45],
            [0, 1.28],
          ],
          0.011,
          0.002,
          4,
        ),
      { shade: ({ up }) => (up ? 0.15 : 0.85), tone: () => 1 },
    ),
  ];
}

/** What is worn under a breastplate shows only at the shoulders. */
export const armingShirt = (torso: Field, swatch = 'cloth'): Part[] => [
  solid(swatch, trunkWeights, 260, form(thicker(torso, CLOTH), keepHeights(0.99, 1.485)), { cell: 0.012 }),
];

export const bareChest = (torso: Field, swatch = 'skin', tone: Brush = () => 0.36): Part[] => [
  solid(swatch, trunkWeights, 420, thicker(torso, 0.008), { shade: skinShade, tone }),
];

/** A second layer, cut to where `region` is negative. */
const layer = (torso: Field, swatch: string, triangles: number, region: Field, height = 0.014): Part[] => [
  solid(swatch, trunkWeights, triangles, form(thicker(torso, CLOTH + height), keep(0.007, region)), { cell: 0.007 }),
];
export const waistcoat = (torso: Field, swatch: string) =>
  layer(torso, swatch, 380, (x, y, z) =>
    max(
      1.05 - y,
      abs(x) - 0.185 + max(0, y - 1.26) * 0.25,
      min(z, (y - 1.14) * 0.26 - abs(x)),
      0.085 - hypot(x, z + 0.01, min(0, y - 1.42)),
    ),
  );
/** A strip down the front, and with `back` over the shoulders and down behind. */
export const bib = (torso: Field, swatch: string, half: number, back = false, top = 1.41) =>
  layer(
    torso,
    swatch,
    back ? 260 : 190,
    (x, y, z) => max(abs(x) - half, 1.03 - y, y - top, back ? -1 : 0.03 - z),
    0.016,
  );
/** From the right hip to the left shoulder, or with k = -1 the other way. */
export const strap = (torso: Field, k = 1, swatch = 'leather', half = 0.02) =>
  layer(
    torso,
    swatch,
    140,
    (x, y) => max(abs(k * x * 0.78 - (y - 1.25) * 0.62) - half, 1.04 - y),
    k > 0 ? 0.016 : 0.022,
  );

/** A flat shape in the plane z = 0, pinned to the chest. */
export function badge(torso: Field, swatch: string, shape: () => Shape, [x, y]: Vec = [0, 1.36], over = 0.018): Part[] {
  return [
    shaped(
      swatch,
      trunkWeights,
      () => placed(shape(), landOn(thicker(torso, CLOTH + over), [x, y, 0], [0, 0, 1], 0.3), turn(y > 1.33 ? -22 : 0)),
      { shade: () => 0.8 },
    ),
  ];
}
export const disc = (radius: number) => () =>
  placed(
    lathe(
      [
        [radius, 0],
        [radius, 0.008],
        [radius * 0.7, 0.008],
        [radius * 0.45, 0.02],
      ],
      9,
    ),
    [0, 0, 0],
    turn(90),
  );
export const star = (points: number, radius: number) => () =>
  placed(plate(starOutline(points, radius, radius * 0.45), 0.012, 0.05), [0, 0, 0.004], turn(0, 90));

export function belt(swatch = 'leather', half = 0.028, buckle: string | null = 'gold'): Part[] {
  // Closed above and below: however a waist is stretched, no light shows between it and the body.
  const profile = [
    [0.1, -half - 0.01],
    [0.16, -half],
    [0.165, 0],
    [0.158, half],
    [0.1, half + 0.02],
  ];
  const band = shaped(swatch, 'hips', () =>
    placed(lathe(profile, 14), [0, 1.035, -0.002], turn(0, 0, -2), [1, 1, 0.81]),
  );
  const frame = () => placed(hoop(0.036, 0.008, 0.011, 4), [0, 1.035, 0.134], turn(90, 0, 0), [1, 1, 1]);
  return buckle ? [band, shaped(buckle, 'hips', frame, { shade: () => 0.8 })] : [band];
}

export const pouch = (azimuth: number, swatch = 'leather'): Part[] => [
  shaped(
    swatch,
    'hips',
    () =>
      placed(
        joinShapes(
          brick([0, -0.05, 0], [0.044, 0.048, 0.026], 0.014),
          brick([0, -0.012, 0.006], [0.047, 0.022, 0.027], 0.01),
        ),
        [0.205 * sin((azimuth * PI) / 180), 1.02, 0.165 * cos((azimuth * PI) / 180)],
        turn(-12, azimuth),
      ),
    { tone: () => 0.75 },
  ),
];

/** Below the belt cloth hangs on the skirt joints, never on the legs: the trailing boot would come out through the back. */
export const skirtWeights: WeightRule = (_x, y, z) => {
  const [loose, lower, front] = [smoothstep(1, 0.78, y), smoothstep(0.6, 0.4, y), smoothstep(-0.09, 0.09, z)];
  return {
    hips: 1 - loose,
    skirt_f: loose * (1 - lower) * front,
    skirt_b: loose * (1 - lower) * (1 - front),
    skirt_f2: loose * lower * front,
    skirt_b2: loose * lower * (1 - front),
  };
};

/** Half widths and length in metres; `slit` is the opening in front, radians to each side at belt and hem. */
export interface Cut {
  width: number;
  depth: number;
  reach: number;
  slit?: Vec;
  /** How deep the hem is torn, as a share of the length. */
  torn?: number;
}
export const cuts = {
  short: { width: 0.236, depth: 0.176, reach: 0.345, slit: [0.04, 0.16] },
  knee: { width: 0.262, depth: 0.205, reach: 0.56, slit: [0.05, 0.42] },
  tails: { width: 0.25, depth: 0.2, reach: 0.66, slit: [0.55, 1.35] },
  robe: { width: 0.292, depth: 0.258, reach: 0.95 },
  rags: { width: 0.225, depth: 0.17, reach: 0.33, torn: 0.35 },
} satisfies Record<string, Cut>;

const SKIRT_COLUMNS = 28;
/** 1 on the ridge of a pleat, -1 in its trough. */
const pleat = (angle: number) => cos(angle * 7 + 0.6 + 0.7 * sin(angle * 3));
const folds = (angle: number, v: number) => 0.06 * v ** 0.7 * pleat(angle);

export function skirtPoint({ width, depth, reach }: Cut, angle: number, t: number, proud = 0, folded = 1): Vec {
  const v = max(0, t);
  const f = 1 + folds(angle, v) * folded;
  return [
    (lerp(0.146, width, v ** 0.58) * f + proud) * sin(angle),
    1.045 - reach * t,
    (lerp(0.114, depth, v ** 0.63) * f + proud) * cos(angle) - 0.002,
  ];
}

// Not too dark inside: smoothed edges let it shine through as dots along folds that are seen edge-on.
export const facesIn = ({ x, z, normal }: Parameters<Brush>[0]) => normal[0] * x + normal[2] * z < 0;

export function skirt(cut: Cut, swatch = 'cloth', hem: string | null = 'gold'): Part[] {
  const { slit = [0, 0], torn = 0 } = cut;
  const point = (u: number, v: number) => {
    const gap = lerp(slit[0], slit[1], v);
    const tear = torn * abs(sin((u * SKIRT_COLUMNS * PI) / 2)) * (0.7 + 0.3 * sin(u * 19));
    return skirtPoint(cut, gap + u * (2 * PI - 2 * gap), v * (1 - tear * smoothstep(0.4, 1, v)));
  };
  const hemFrom = hem ? 1 - 0.036 / cut.reach : 1;
  const sheet = (span: Vec, rows: number, thickness: number) => () =>
    drape(point, [0, 1], span, SKIRT_COLUMNS, rows, thickness, !cut.slit);
  const cloth = shaped(swatch, skirtWeights, sheet([0, hemFrom], Math.ceil((hem ? 1 : 2) + cut.reach * 5), 0.012), {
    tone: ({ x, z, along }) => 0.6 - 0.35 * along + 0.1 * sin(atan2(x, z) * 9),
    shade: (p) =>
      facesIn(p) ? 0.4 : 0.38 + 0.24 * p.open + 0.08 * (1 - p.along) + (0.08 + 0.1 * p.along) * pleat(atan2(p.x, p.z)),
  });
  return hem
    ? [cloth, shaped(hem, skirtWeights, sheet([hemFrom, 1], 1, 0.02), { shade: (p) => (facesIn(p) ? 0.3 : 0.72) })]
    : [cloth];
}

/** A flat strip over a skirt of the same cut: tabard, apron, stole. `half` is in radians, `at` 0 in front. */
export function panel(cut: Cut, swatch: string, half: number, length = 1, at = 0, hem: string | null = null): Part[] {
  const point = (u: number, v: number) =>
    skirtPoint(cut, at + (u * 2 - 1) * half * lerp(1.25, 0.9, v), v * length, 0.008 + 0.022 * max(0, v) ** 0.5, 0);
  const columns = half > 0.5 ? 6 : 2;
  const hemFrom = hem ? 1 - 0.045 / (cut.reach * length) : 1;
  const cloth = shaped(swatch, skirtWeights, () => drape(point, [0, 1], [0, hemFrom], columns, 6, 0.01), {
    shade: (p) => (facesIn(p) ? 0.35 : 0.74 - 0.12 * p.along),
  });
  const border = () => drape(point, [0, 1], [hemFrom, 1], columns, 1, 0.018);
  return hem ? [cloth, shaped(hem, skirtWeights, border, { shade: (p) => (facesIn(p) ? 0.3 : 0.72) })] : [cloth];
}

export const capeWeights: WeightRule = (_x, y) => {
  const [upper, lower] = [smoothstep(1.42, 1.22, y), smoothstep(1.14, 0.96, y)];
  return { chest: 1 - upper, cloak_1: upper * (1 - lower), cloak_2: upper * lower };
};

/** From the shoulders `length` metres down, clear of any torso. */
export function cape(length = 0.68, swatch = 'cape', hem: string | null = 'gold', torn = 0): Part[] {
  const columns = 12;
  const rows = torn ? 6 : 8;
  const point = (u: number, t: number): Vec => {
    const q = u * 2 - 1;
    const drop = t * length * (1 - torn * abs(sin((u * columns * PI) / 2)) * smoothstep(0.5, 1, t));
    const v = max(0, drop);
    const back = 0.088 + 0.074 * smoothstep(-0.04, 0.17, v) + 0.115 * smoothstep(0.1, 1, v) ** 0.8;
    return [
      q * (0.115 + 0.06 * smoothstep(0, 0.12, v) + 0.11 * v ** 0.8),
      1.47 - drop - 0.03 * q * q * (1 - t) + 0.08 * q * q * v,
      -back + 0.052 * q * q + 0.11 * v ** 1.4 * sin(q * 8.5 + 1.1),
    ];
  };
  const rim = hem ? 0.06 : 0;
  const end = hem ? 1 - 0.04 / length : 1;
  const cloth = shaped(swatch, capeWeights, () => drape(point, [rim, 1 - rim], [0, end], columns, rows, 0.012), {
    tone: ({ along }) => 0.8 - 0.7 * along,
    shade: ({ x, along, up }) => (up < 0 ? 0.45 : 0.66 - 0.22 * along * sin((x / (0.17 + 0.08 * along)) * 8.5 + 1.1)),
  });
  const border = () =>
    joinShapes(
      drape(point, [0, rim], [0, end], 1, rows, 0.02),
      drape(point, [1 - rim, 1], [0, end], 1, rows, 0.02),
      drape(point, [0, 1], [end, 1], columns + 2, 1, 0.02),
    );
  return hem ? [cloth, shaped(hem, capeWeights, border, { shade: ({ up }) => (up < 0 ? 0.35 : 0.72) })] : [cloth];
}

export function scarf(swatch = 'cape'): Part[] {
  const field: Field = (x, y, z) => {
    const angle = atan2(z + 0.014, x);
    const ring = (hypot(x / 0.098, (z + 0.008) / 0.092) - 1) * 0.092;
    const high = y - 1.462 + 0.3 * (z + 0.014) - 0.008 * sin(angle * 2 + 0.6);
    return hypot(ring, high * 0.82) - 0.031 - 0.004 * sin(angle * 3 + 1) - 0.003 * sin(angle * 9 + high * 70);
  };
  return [solid(swatch, 'chest', 260, field, { cell: 0.006, tone: ({ y }) => (y - 1.38) * 6 })];
}

/** Standing up behind the head and open in front. */
export function collar(swatch: string, height: number, flare = 0.5): Part[] {
  const point = (u: number, v: number): Vec => {
    const angle = lerp(0.62, 2 * PI - 0.62, u);
    const up = (1 - v) * height * (0.75 - 0.25 * cos(angle));
    const radius = 0.098 + up * flare + up * up * 1.6;
    return [radius * sin(angle), 1.445 - 0.02 * cos(angle) + up, radius * cos(angle) - 0.012];
  };
  return [
    shaped(swatch, 'chest', () => drape(point, [0, 1], [0, 1], 12, 3, 0.014), {
      shade: (p) => (facesIn(p) ? 0.45 : 0.74),
    }),
  ];
}

/** Rings of tufts or leaves round the neck and over the shoulders. */
export function mantle(swatch: string, reach = 1, width = 0.045): Part[] {
  const ring = (count: number, row: number) =>
    several(count, (i) => {
      const angle = (2 * PI * (i + row / 2)) / count;
      const far = reach * (row ? 0.7 : 1) * (1 + 0.14 * stray(i + row * 7));
      const side = abs(sin(angle));
      const at = (out: number, down: number) => [
        (0.08 + out * far * 0.21) * sin(angle),
        1.49 + row * 0.022 - down * far * lerp(0.2, 0.1, side),
        (0.07 + out ** 0.7 * far ** 0.5 * 0.105) * cos(angle) - 0.008,
      ];
      return lock(
        [at(0, 0), at(0.4, 0.1), at(0.75, 0.45), at(1, 1)],
        [0.5, 1, 0.9, 0.04].map((share) => share * width),
        (p) => [p[0], 0.22, p[2] * 1.6],
        0.45,
        4,
      );
    });
  return [
    shaped(swatch, trunkWeights, () => strands([...ring(14, 0), ...ring(11, 1)], FUR), {
      shade: lockShade,
      tone: ({ along }) => 0.15 + 0.8 * along,
    }),
  ];
}

/** Round the hips, in place of a skirt or over one. */
export function fringe(swatch: string, reach: number, width = 0.055): Part[] {
  const leaves = () =>
    several(13, (i) => {
      const at = (v: number) =>
        skirtPoint({ ...cuts.short, reach }, (2 * PI * i) / 13, v * (1 + 0.12 * stray(i)), 0.012 + (i % 2) * 0.01, 0);
      return lock(
        [at(0.02), at(0.35), at(0.7), at(1)],
        [0.6, 1, 0.95, 0.04].map((share) => share * width),
        (p) => [p[0], 0.05, p[2]],
        0.35,
        4,
      );
    });
  return [
    shaped(swatch, skirtWeights, () => strands(leaves(), FUR), {
      shade: lockShade,
      tone: ({ along }) => 0.15 + 0.7 * along,
    }),
  ];
}

export function necklace(torso: Field, swatch: string, size = 0.014, hang = 0.13): Part[] {
  const beads = () =>
    several(9, (i) => {
      const u = i / 4 - 1;
      return bead(
        landOn(thicker(torso, CLOTH + 0.012), [u * 0.085, 1.44 - hang * (1 - u * u), 0], [0, 0, 1], 0.3),
        [size, size * 1.9, size],
        5,
      );
    });
  return [shaped(swatch, trunkWeights, () => joinShapes(...beads()))];
}
