// What is brought along the roads of KAL7's campaign: a horse before a cart, and one before a sledge.
import { coat, quadruped } from '../creatures/beastFigure';
import { horse, horseParts } from '../creatures/horse';
import { overlay } from '../creatures/looseClips';
import type { Beast } from '../creatures/quadruped';
import type { Figure, Part } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, joinShapes, lathe, placed, type Shape } from '../kit/grids';
import { several, turn, type Vec } from '../kit/maths';
import { dye } from '../kit/paint';
import { makeRig } from '../kit/rig';
import { around, cord, on, onBoth, rod } from '../kit/sketch';

const { PI, cos, sin } = Math;

const WHEEL = 0.52;
const AXLE: Vec = [0, WHEEL, -2.35];
const TRACK = 0.78;
/** How often the wheels go round in one cycle of a gait. */
const ROUNDS: Readonly<Record<string, number>> = { Walk: 1, Run: 2 };

const drawing: Beast = {
  ...horse,
  rig: makeRig({ ...horse.rig.joints, wheels: ['root', AXLE] }, horse.rig.bones, horse.rig.kin),
};

const crosswise = (shape: Shape, at: Vec) => placed(shape, at, turn(0, 0, 90));

/** The shafts reach the bed, `bed` yards above the ground. */
const harness = (bed: number): Part[] => [
  ...onBoth('wood', 'root', rod([0.5, bed + 0.02, -1.5], [0.4, 1.02, 0.62], 0.035)),
  ...on(
    'leather',
    'chest',
    cord(
      0.05,
      ...several(13, (i): Vec => {
        const angle = (PI * i) / 6;
        return [0.25 * sin(angle), 1.24 + 0.32 * cos(angle), 0.62 - 0.16 * cos(angle)];
      }),
    ),
  ),
  ...onBoth('leather', 'root', cord(0.018, [0.27, 1.2, 0.6], [0.4, 1.06, 0.3], [0.44, 1, -0.2])),
];

const sack = (x: number, y: number, z: number, size: number) =>
  placed(
    lathe(
      [
        [0.001, 0],
        [0.25, 0.03],
        [0.3, 0.2],
        [0.21, 0.42],
        [0.06, 0.52],
        [0.13, 0.63],
        [0.001, 0.6],
      ],
      9,
    ),
    [x, y, z],
    turn(-8, 40 * x, 14 * x),
    size,
  );

const basket = (x: number, y: number, z: number) =>
  placed(
    lathe(
      [
        [0.001, 0],
        [0.24, 0.01],
        [0.31, 0.42],
        [0.27, 0.43],
        [0.24, 0.34],
        [0.001, 0.34],
      ],
      12,
    ),
    [x, y, z],
  );

const load = (bed: number): Part[] => [
  ...on(
    'sack',
    'root',
    sack(-0.32, bed + 0.04, -1.9, 1.15),
    sack(0.33, bed + 0.04, -1.95, 1),
    sack(0.02, bed + 0.04, -2.3, 1.25),
  ),
  ...on('basket', 'root', basket(-0.33, bed + 0.04, -2.8), basket(0.33, bed + 0.04, -2.85)),
  ...on(
    'loaf',
    'root',
    ...several(10, (i) => {
      const [x, angle] = [i % 2 ? 0.33 : -0.33, i * 1.3];
      return bead([x + 0.13 * cos(angle), bed + 0.46, -2.82 + 0.13 * sin(angle)], [0.13, 0.08, 0.09], 7);
    }),
  ),
];

const box = (bed: number): Part[] => [
  ...on(
    'wood',
    'root',
    brick([0, bed, -2.35], [0.66, 0.045, 0.86]),
    brick([0, bed + 0.2, -3.2], [0.66, 0.14, 0.03]),
    brick([0, bed + 0.2, -1.5], [0.66, 0.14, 0.03]),
  ),
  ...onBoth(
    'wood',
    'root',
    brick([0.66, bed + 0.17, -2.35], [0.03, 0.13, 0.86]),
    ...several(4, (i) => rod([0.66, bed, -1.55 - 0.53 * i], [0.7, bed + 0.38, -1.55 - 0.53 * i], 0.035)),
    brick([0.7, bed + 0.36, -2.35], [0.03, 0.045, 0.86]),
  ),
];

const wheels = (): Part[] => [
  ...onBoth('iron', 'wheels', crosswise(hoop(WHEEL - 0.03, 0.05, 0.03, 20), AXLE.with(0, TRACK))),
  ...onBoth(
    'wood',
    'wheels',
    crosswise(
      joinShapes(
        hoop(WHEEL - 0.09, 0.045, 0.05, 20),
        around(8, rod([0, 0, 0], [0, 0, WHEEL - 0.08], 0.03)),
        bead([0, 0, 0], 0.1, 8),
      ),
      AXLE.with(0, TRACK),
    ),
  ),
  ...on('wood', 'root', rod(AXLE.with(0, -TRACK), AXLE.with(0, TRACK), 0.045)),
  ...onBoth('wood', 'root', brick([0.45, 0.7, -2.35], [0.05, 0.12, 0.3])),
];

const runners = (): Part[] => [
  ...onBoth(
    'iron',
    'root',
    cord(0.045, [0.6, 0.05, -3.3], [0.6, 0.05, -2.4], [0.6, 0.05, -1.5], [0.6, 0.16, -1.2], [0.6, 0.42, -1.12]),
  ),
  ...onBoth('wood', 'root', ...several(4, (i) => rod([0.6, 0.05, -1.6 - 0.5 * i], [0.58, 0.4, -1.6 - 0.5 * i], 0.04))),
];

function drawn(undercarriage: Part[], bed: number, fur: readonly number[]): Figure {
  const parts = [...horseParts(true), ...harness(bed), ...box(bed), ...load(bed), ...undercarriage];
  const figure = quadruped(drawing, parts, {
    fur: coat(...fur),
    hair: coat(0x2e2428, 0x4a3830, 0x6a5040),
    eye: dye(0x6a4228),
    wood: coat(0x5c3c24, 0x8a5c34, 0xb4824c),
    iron: dye(0x5a6068),
    leather: dye(0x6a4028),
    sack: coat(0x8c7850, 0xc8b080, 0xe8d8b0),
    basket: coat(0x7a5428, 0xb48848, 0xd8b070),
    loaf: coat(0x9c5c28, 0xd89848, 0xf0c880),
  });
  overlay(figure.clips ?? {}, (name, t) => ({ wheels: turn(360 * (ROUNDS[name] ?? 0) * t) }));
  return figure;
}

export const rows = figureRows(
  {
    kal7_cart: () => drawn(wheels(), 0.86, [0x4a342c, 0x96603a, 0xc08850, 0xf6ecd8]),
    kal7_sledge: () => drawn(runners(), 0.42, [0x4c4c58, 0x8c8c98, 0xc0c0cc, 0xf4f4f8]),
  },
  3,
);
