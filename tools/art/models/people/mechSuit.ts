// The walking suit: a boiler with legs, and a window to look out of. Each of its paints is a sheet.
import { mechChromas } from '../../../../src/game/content/items/skins';
import type { ArtRow } from '../../pipeline/artRow';
import { type Part, shaped, sheetOf, swatchesOf, writeFigure } from '../kit/body';
import { ball, chain, form } from '../kit/field';
import { bead, brick, hoop, joinShapes, lathe, placed, type Shape, tube } from '../kit/grids';
import { between, several, turn, type Vec } from '../kit/maths';
import { dye, glow, type Palette } from '../kit/paint';
import { weaponPalette } from '../weapons/fittings';
import { commonColors } from './armorSets';
import { hands } from './limbs';
import { figureOf } from './person';
import { pauldron, polished } from './plates';
import { ELBOW, humanRig, SHOULDER, WRIST } from './rig';

const { PI, cos, sin } = Math;
const pair = { pair: true };
const DEPTH = 0.86; // of its width

/** The first colour is the plates', the second that of rims and caps. */
const paints: Record<string, readonly [plates: number, trim: number]> = {
  amber_crimson: [0xd8922e, 0x9c2b34],
  crimson_amber: [0xa52c36, 0xe0a040],
  cyan_magenta: [0x38a8b8, 0xb03a88],
  magenta_cyan: [0xa83a84, 0x4cc0cc],
  orange_steel: [0xd06a28, 0x8a96a2],
  steel_orange: [0x7c8894, 0xe0803a],
  forest_pink: [0x3e7844, 0xe08aa8],
  pink_forest: [0xdc86a4, 0x3c6c42],
  amethyst_silver: [0x7a50b0, 0xc8ccd8],
  ivory_copper: [0xece2cc, 0xb8703f],
  onyx_gold: [0x35333c, 0xe2b04e],
  imperial_crimson: [0x8c1c2c, 0xf0d080],
  imperial_gold: [0xe6b648, 0x7c1c30],
  vanguard_azure: [0x2c62c0, 0xf2f0ea],
  vanguard_chrome: [0xc4d0da, 0x2a5ab8],
};

function paletteOf(chromaId: string): Palette {
  const [plates, trim] = paints[chromaId];
  return {
    ...weaponPalette,
    ...commonColors,
    plates: dye(plates, { light: 1.3 }),
    trim: dye(trim, { light: 1.35 }),
    glass: { colors: [0x5fa8a8, 0x8fd4cc, 0xd8fff4], dark: 0.34, light: 1.5 },
    lamp: glow(0xffe2a0),
    grate: glow(0xff8a3a),
  };
}

const turned = (profile: Vec[], sides = 12): Shape =>
  placed(lathe(profile, sides, { flat: true }), [0, 0, 0], undefined, [1, 1, DEPTH]);
const rivets = (count: number, radius: number, y: number, size = 0.011) =>
  several(count, (i) => {
    const angle = ((i + 0.5) / count) * 2 * PI;
    return bead([radius * sin(angle), y, radius * cos(angle) * DEPTH], size, 5);
  });

function trunk(): Part[] {
  const shell = () =>
    turned([
      [0.17, 1.06],
      [0.215, 1.12],
      [0.255, 1.26],
      [0.25, 1.38],
      [0.2, 1.47],
      [0.14, 1.5],
    ]);
  const girdle = () =>
    turned([
      [0.12, 0.84],
      [0.19, 0.87],
      [0.2, 0.95],
      [0.16, 1],
    ]);
  const ring = (y: number, radius: number, half = 0.016) =>
    placed(hoop(radius, half, 0.012, 14), [0, y, 0], undefined, [1, 1, DEPTH]);
  return [
    shaped('plates', 'chest', shell, { shade: polished }),
    shaped('plates', 'hips', girdle, { shade: polished }),
    // A bellows, so that it can bend.
    shaped('dark', 'spine', () =>
      joinShapes(...several(4, (i) => ring(0.995 + i * 0.028, 0.165 + (i % 2) * 0.012, 0.013))),
    ),
    shaped('trim', 'chest', () => joinShapes(ring(1.1, 0.212), ring(1.27, 0.262, 0.012), ring(1.485, 0.17))),
    shaped('gold', 'chest', () => joinShapes(...rivets(12, 0.24, 1.18), ...rivets(12, 0.238, 1.41))),
    shaped('trim', 'hips', () => ring(0.955, 0.203)),
    // The gauge on its breast, and the little door of the furnace.
    shaped('gold', 'chest', () => placed(hoop(0.05, 0.012, 0.012, 10), [0.09, 1.34, 0.213], turn(90))),
    shaped('white', 'chest', () =>
      placed(
        lathe(
          [
            [0.044, 0],
            [0.001, 0.006],
          ],
          10,
        ),
        [0.09, 1.34, 0.213],
        turn(90),
      ),
    ),
    shaped('dark', 'chest', () => brick([-0.075, 1.19, 0.208], [0.062, 0.045, 0.016])),
    shaped('grate', 'chest', () =>
      joinShapes(...several(3, (i) => brick([-0.075, 1.168 + i * 0.022, 0.224], [0.046, 0.006, 0.005]))),
    ),
  ];
}

function helmet(): Part[] {
  const centre = [0, 1.65, 0.01];
  const dome = {
    swatch: 'glass',
    bind: 'head',
    triangles: 260,
    field: form(ball(centre, [0.155, 0.165, 0.155])),
    cell: 0.012,
  };
  const bar = (degrees: number) => placed(hoop(0.161, 0.01, 0.01, 16), centre, turn(90, degrees));
  const glint = ({ normal: [x, y, z] }: { normal: Vec }) =>
    0.42 + 0.3 * y + (x < -0.2 && x > -0.55 && z > 0.3 ? 0.4 : 0);
  return [
    { ...dome, shade: glint },
    shaped('trim', 'head', () =>
      joinShapes(bar(45), bar(-45), placed(hoop(0.158, 0.018, 0.014, 16), [0, 1.575, 0.01])),
    ),
    shaped(
      'plates',
      'head',
      () =>
        placed(
          lathe(
            [
              [0.13, -0.03],
              [0.12, 0.02],
              [0.05, 0.05],
              [0.001, 0.054],
            ],
            10,
            { flat: true },
          ),
          [0, 1.775, 0.005],
        ),
      {
        shade: polished,
      },
    ),
    shaped('gold', 'head', () =>
      tube(
        [
          [0, 1.82, 0],
          [0, 1.88, -0.02],
        ].map((at) => [...at, 0.012]),
        6,
      ),
    ),
    shaped('lamp', 'head', () => bead([0, 1.9, -0.026], 0.026)),
  ];
}

function boiler(): Part[] {
  const drum = () =>
    placed(
      lathe(
        [
          [0.001, -0.2],
          [0.12, -0.18],
          [0.14, -0.15],
          [0.14, 0.15],
          [0.12, 0.19],
          [0.001, 0.22],
        ],
        12,
        { flat: true },
      ),
      [0, 1.28, -0.3],
    );
  const bands = () =>
    joinShapes(...[-0.12, 0, 0.12].map((y) => placed(hoop(0.144, 0.012, 0.008, 14), [0, 1.28 + y, -0.3])));
  const chimney = () =>
    tube(
      [
        [0.09, 1.4, -0.32, 0.03],
        [0.12, 1.56, -0.34, 0.03],
        [0.12, 1.74, -0.35, 0.034],
        [0.12, 1.78, -0.35, 0.046],
      ],
      8,
    );
  const feed = () =>
    tube(
      [
        [0.1, 1.14, -0.34, 0.016],
        [0.2, 1.08, -0.26, 0.016],
        [0.2, 1.16, -0.12, 0.016],
      ],
      6,
    );
  return [
    shaped('copper', 'chest', drum, { shade: polished }),
    shaped('trim', 'chest', bands),
    shaped('iron', 'chest', chimney, pair),
    shaped('copper', 'chest', feed, pair),
  ];
}

function limbs(): Part[] {
  const sleeve =
    (from: Vec, to: Vec, ...stops: Vec[]) =>
    () =>
      tube(
        stops.map(([t, radius]) => [...between(from, to, t), radius]),
        8,
        stops.length - 1,
      );
  const joint = (at: Vec, radius: number) => () => bead(at, radius, 8);
  const [hip, knee, ankle] = ['thigh.l', 'shin.l', 'foot.l'].map((name) => humanRig.place[name]);
  return [
    shaped('dark', 'upperarm.l', joint(SHOULDER, 0.085), pair),
    shaped('iron', 'upperarm.l', sleeve(SHOULDER, ELBOW, [0.1, 0.052], [0.95, 0.05]), pair),
    shaped('gold', 'forearm.l', joint(ELBOW, 0.062), pair),
    shaped('plates', 'forearm.l', sleeve(ELBOW, WRIST, [0.12, 0.062], [0.3, 0.082], [0.8, 0.084], [1.02, 0.062]), {
      ...pair,
      shade: polished,
    }),
    shaped('dark', 'thigh.l', joint(hip, 0.1), pair),
    shaped('iron', 'thigh.l', sleeve(hip, knee, [0.1, 0.078], [0.95, 0.066]), pair),
    shaped('plates', 'thigh.l', sleeve(hip, knee, [0.14, 0.098], [0.3, 0.11], [0.66, 0.096]), {
      ...pair,
      shade: polished,
    }),
    shaped('gold', 'shin.l', joint([knee[0], knee[1], knee[2] + 0.02], 0.078), pair),
    shaped('plates', 'shin.l', sleeve(knee, ankle, [0.16, 0.078], [0.34, 0.104], [0.82, 0.112], [1, 0.1]), {
      ...pair,
      shade: polished,
    }),
    shaped('trim', 'shin.l', sleeve(knee, ankle, [0.78, 0.117], [0.86, 0.117]), pair),
    solidBoot(),
    shaped('trim', 'toes.l', () => brick([0.122, 0.045, 0.165], [0.078, 0.04, 0.04]), pair),
  ];
}

const solidBoot = (): Part => ({
  swatch: 'iron',
  bind: 'foot.l',
  pair: true,
  triangles: 130,
  cell: 0.012,
  field: form(chain([0.116, 0.06, -0.05, 0.062], [0.12, 0.052, 0.09, 0.06])),
});

const parts = (): Part[] => [
  ...trunk(),
  ...helmet(),
  ...boiler(),
  ...limbs(),
  ...hands('iron'),
  ...pauldron(1.5, true, 'plates', 'trim'),
];

const [first, ...others] = mechChromas.map(({ id }) => id);

export const rows: ArtRow[] = [
  {
    path: '/models/characters/mech.glb',
    wave: 3,
    cost: 3,
    make: () => writeFigure('body', figureOf(parts(), paletteOf(first), { chest: 1.04, hands: 1.2 })),
  },
  ...others.map((id, i) => ({
    path: `/textures/characters/player_mech/skin_${i + 1}.webp`,
    wave: 3,
    make: () => sheetOf(swatchesOf(parts()), paletteOf(id), 'webp'),
  })),
];
