// How dear a weapon is: a common one is iron and wood, an uncommon one good steel, a rare one grows gold, and an epic one
// is larger, crowned, and burns at its heart. Each is told by its outline from as far as its bearer is seen.
import type { ArmorRank } from '../../../../src/game/content/models/bodyParts';
import type { WeaponModel } from '../../../../src/game/content/models/weaponModels';
import type { Brush, Part } from '../kit/body';
import { bead, brick, hoop, joinShapes, lathe, placed, plate, type Shape, starOutline, tube } from '../kit/grids';
import { eitherSide, several, turn, type Vec } from '../kit/maths';
import { edged, piece, round, weaponPalette } from './fittings';

type Dear = Exclude<ArmorRank, 'common' | 'uncommon'>;

const { PI, cos, sin } = Math;

/** What each stuff becomes. What isn't named stays. */
const stuffs: Record<ArmorRank, Readonly<Record<string, string>>> = {
  common: { steel: 'dull', gold: 'iron', copper: 'iron', gem: 'glass' },
  uncommon: { gold: 'copper', iron: 'dull' },
  rare: { copper: 'gilt', gold: 'gilt', iron: 'steel' },
  epic: { copper: 'gilt', gold: 'gilt', iron: 'gilt', steel: 'bright', bone: 'bright', wood: 'ebony' },
};

/** Of what lies more than `from` metres above the fist: how much longer and stouter it is. */
interface Growth {
  from: number;
  long: number;
  stout: number;
}
const growing = (from: number, ...[uncommon, rare, epic]: [long: number, stout: number][]) => {
  const growth = ([long, stout]: [number, number]): Growth => ({ from, long, stout });
  return { uncommon: growth(uncommon), rare: growth(rare), epic: growth(epic) };
};

function outgrown({ pos, ...shape }: Shape, { from, long, stout }: Growth): Shape {
  const grow = ([x, y, z]: Vec) => (y > from ? [x * stout, from + (y - from) * long, z * stout] : [x, y, z]);
  return { ...shape, pos: pos.map(grow), root: shape.root?.map(grow) };
}
const grownPart = ({ shape, ...part }: Part, growth: Growth): Part => ({
  ...part,
  shape: shape && (() => outgrown(shape(), growth)),
});

/** Gold is told from yellow by how fast it darkens as it turns away from the sky. */
const gleam: Brush = ({ normal: [, up, ahead] }) => 0.56 + 0.34 * up + 0.2 * Math.abs(ahead);

/** Of a wing, from its root: [outward, up]. */
const feather = (long: number, up: number, wide: number): Vec[] => [
  [0.01, -wide],
  [0.55 * long, 0.3 * up - wide],
  [long, up],
  [0.45 * long, 0.4 * up + wide],
  [0.01, wide],
];
/** To four sides, since nobody knows from where a hilt is seen. */
const wings = (y: number, ...feathers: [long: number, up: number, wide: number][]): Part =>
  edged(
    'gilt',
    round(4, () =>
      joinShapes(...feathers.map(([long, up, wide]) => placed(plate(feather(long, up, wide), 0.016), [0, y, 0]))),
    ),
  );
/** Of gold, from a shaft out and up, one to each side of whoever holds it upright: [out, up, thickness]. */
const horns = (...lines: Vec[][]): Part =>
  piece(
    'gilt',
    ...lines.flatMap((line) =>
      eitherSide(
        (k) => () =>
          tube(
            line.map(([out, y, thickness]) => [k * out, y, 0, thickness]),
            6,
          ),
      ),
    ),
  );
const crystal = (swatch: string, y: number, long: number, radius: number): Part =>
  piece(swatch, () =>
    lathe(
      [
        [0.001, y],
        [radius, y + 0.38 * long],
        [0.001, y + long],
      ],
      5,
      { flat: true },
    ),
  );
const collars = (radius: number, ...heights: number[]): Part =>
  piece('gilt', ...heights.map((y) => () => placed(hoop(radius, 0.016, 0.012, 8), [0, y, 0])));
/** What hangs from the hand turns its end to the camera. */
const pommel = (fire: string, y: number, size: number): Part[] => [
  edged('gilt', () => placed(plate(starOutline(6, size * 1.7, size), 0.014), [0, y, 0], turn(0, 0, 90))),
  piece(fire, () => bead([0, y - 0.01, 0], [size * 0.8, size * 0.8, size * 0.8], 6)),
];

/** `top` is the height of its tip or head, `fire` what burns in it. */
type Dress = (top: number, fire: string) => Part[];
interface Kind extends Record<Dear, Dress> {
  growth: Record<Exclude<ArmorRank, 'common'>, Growth>;
}

const sword: Kind = {
  growth: growing(0.1, [1.02, 1.15], [1.06, 1.4], [1.1, 1.95]),
  rare: () => [wings(0.07, [0.17, 0.12, 0.032])],
  epic: (top, fire) => [
    wings(0.06, [0.3, 0.26, 0.045], [0.24, 0.04, 0.04]),
    piece(
      fire,
      () => brick([0, 0.1 + 0.4 * top, 0], [0.036, 0.36 * top, 0.024]),
      () => bead([0, 0.07, 0], 0.055),
    ),
    ...pommel(fire, -0.16, 0.045),
  ],
};

const dagger: Kind = {
  growth: growing(0.08, [1.1, 1.2], [1.2, 1.5], [1.6, 2]),
  // From behind its bearer little else is seen.
  rare: () => [wings(0.07, [0.12, 0.07, 0.024]), ...pommel('steel', -0.11, 0.035)],
  epic: (top, fire) => [
    wings(0.06, [0.2, 0.14, 0.036]),
    piece(fire, () => brick([0, 0.08 + 0.4 * top, 0], [0.03, 0.3 * top, 0.015])),
    ...pommel(fire, -0.11, 0.045),
  ],
};

const staffCrowned = (...lines: Vec[][]): Kind => ({
  growth: growing(0.56, [1.12, 1.35], [1.14, 1.4], [1.1, 1.4]),
  rare: () => [
    collars(0.034, 0.4, 0.46),
    horns([
      [0.01, 0.48, 0.022],
      [0.15, 0.56, 0.03],
      [0.2, 0.76, 0.002],
    ]),
  ],
  epic: (_, fire) => [collars(0.036, -0.3, 0.2, 0.4, 0.46), horns(...lines), crystal(fire, 0.94, 0.38, 0.08)],
});
/** The moon on its back. */
const staff = staffCrowned([
  [0.01, 0.46, 0.03],
  [0.18, 0.56, 0.048],
  [0.27, 0.8, 0.04],
  [0.2, 1.1, 0.002],
]);
const antlered = staffCrowned(
  [
    [0.01, 0.46, 0.03],
    [0.16, 0.6, 0.038],
    [0.2, 0.88, 0.032],
    [0.32, 1.16, 0.002],
  ],
  [
    [0.15, 0.6, 0.03],
    [0.3, 0.66, 0.026],
    [0.38, 0.84, 0.002],
  ],
  [
    [0.2, 0.88, 0.028],
    [0.17, 1, 0.022],
    [0.1, 1.1, 0.002],
  ],
);

const heavy: Kind = {
  growth: growing(0.3, [1.04, 1.1], [1.1, 1.25], [1.45, 1.6]),
  rare: (top) => [
    collars(0.036, 0.28, 0.36),
    crystal('gilt', top - 0.03, 0.18, 0.036),
    ...pommel('steel', -0.16, 0.03),
  ],
  epic: (top, fire) => [
    collars(0.04, 0.1, 0.28, 0.36),
    wings(top - 0.06, [0.2, 0.2, 0.04]),
    crystal(fire, top - 0.02, 0.28, 0.06),
    ...pommel(fire, -0.18, 0.05),
  ],
};

const wand: Kind = {
  growth: growing(0.3, [1.05, 1.15], [1.1, 1.35], [1.4, 1.7]),
  rare: () => [wings(0.3, [0.1, 0.1, 0.02]), ...pommel('steel', -0.12, 0.032)],
  epic: (top, fire) => [
    collars(0.024, 0.1, 0.2, 0.28),
    wings(0.32, [0.18, 0.2, 0.034]),
    crystal(fire, top + 0.02, 0.22, 0.055),
    ...pommel(fire, -0.12, 0.04),
  ],
};

const spear: Kind = {
  growth: growing(0.6, [1.05, 1.2], [1.15, 1.5], [1.2, 1.9]),
  rare: () => [collars(0.03, 0.4, 0.46), wings(0.58, [0.17, 0.12, 0.03])],
  epic: (top, fire) => [wings(0.58, [0.28, 0.24, 0.04]), crystal(fire, top - 0.3, 0.22, 0.045)],
};

/** What isn't held by a grip of its own grows as a whole. */
const BELOW_ALL = -9;
const SHIELD = [0.05, 0.02, -0.11];
/** Round the rim of a shield, so that they show from behind its bearer too. */
const shieldRays = (count: number, reach: number): Part[] => {
  const ray = (i: number): Vec[] => {
    const [aside, out] = [sin((2 * PI * i) / count), cos((2 * PI * i) / count)];
    return [
      [0.29, -0.075],
      [reach, 0],
      [0.29, 0.075],
    ].map(([far, wide]) => [far * aside + wide * out, far * out - wide * aside]);
  };
  return [
    edged('gilt', () => joinShapes(...several(count, (i) => placed(plate(ray(i), 0.016), SHIELD)))),
    piece('gilt', () => placed(hoop(0.32, 0.028, 0.018, 16), SHIELD, turn(0, 0, -90))),
  ];
};
const roundShield: Kind = {
  growth: growing(BELOW_ALL, [1, 1.05], [1, 1], [1, 1]),
  rare: () => shieldRays(4, 0.41),
  epic: (_, fire) => [
    ...shieldRays(8, 0.49),
    edged('gilt', () => placed(plate(starOutline(4, 0.27, 0.09), 0.02), [0.08, 0.02, -0.11])),
    piece(fire, () => bead([0.14, 0.02, -0.11], [0.035, 0.055, 0.055], 6)),
  ],
};

const orb: Kind = {
  growth: growing(0.03, [1.1, 1.1], [1.25, 1.25], [1.6, 1.6]),
  rare: () => [],
  epic: () => [
    piece('gilt', ...eitherSide((k) => () => placed(hoop(0.17, 0.012, 0.012, 16), [0, 0.22, 0], turn(0, 0, 45 * k)))),
  ],
};

/** It lies along z. */
const crossbow: Kind = {
  growth: growing(BELOW_ALL, [1, 1.08], [1, 1], [1, 1]),
  rare: () => [
    piece(
      'gilt',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * 0.2, 0.08, 0.47, 0.022],
              [k * 0.35, 0.08, 0.36, 0.024],
              [k * 0.44, 0.1, 0.46, 0.002],
            ],
            5,
          ),
      ),
    ),
  ],
  epic: (_, fire) => [
    piece(
      'gilt',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * 0.04, 0.09, 0.5, 0.04],
              [k * 0.28, 0.14, 0.46, 0.04],
              [k * 0.46, 0.24, 0.36, 0.03],
              [k * 0.56, 0.42, 0.42, 0.002],
            ],
            5,
          ),
      ),
    ),
    piece(
      fire,
      () => bead([0, 0.12, 0.48], 0.055),
      () => brick([0, 0.115, 0.28], [0.018, 0.018, 0.22]),
    ),
  ],
};

const other: Kind = {
  growth: growing(BELOW_ALL, [1, 1.1], [1, 1.2], [1, 1.4]),
  rare: () => [],
  epic: () => [],
};

/** By the model's name, the first that fits. */
const kinds: readonly (readonly [RegExp, Kind])[] = [
  [/dagger|knife/, dagger],
  [/sword/, sword],
  [/druid_staff/, antlered],
  [/staff/, staff],
  [/wand/, wand],
  [/spear|scythe/, spear],
  [/axe|hammer/, heavy],
  [/shield/, roundShield],
  [/orb/, orb],
  [/bow/, crossbow],
];

export function ranked(model: WeaponModel, parts: Part[], rank: ArmorRank): Part[] {
  const dyed = parts.map((part) => ({ ...part, swatch: stuffs[rank][part.swatch] ?? part.swatch }));
  if (rank === 'common') return dyed;
  const kind = kinds.find(([name]) => name.test(model))?.[1] ?? other;
  const growth = kind.growth[rank];
  const grown = dyed.map((part) => grownPart(part, growth));
  if (rank === 'uncommon') return grown;
  const top = Math.max(...grown.flatMap(({ shape }) => shape?.().pos.map(([, y]) => y) ?? []));
  const fire = parts.find(({ swatch }) => weaponPalette[swatch].glows)?.swatch ?? 'gem';
  return [...grown, ...kind[rank](top, fire)].map((part) =>
    part.swatch === 'gilt' ? { ...part, shade: gleam } : part,
  );
}
