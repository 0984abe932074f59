// Those who walk on two legs and are no people. Each is sculpted on the human rig, rebuilt, and given clips for its own legs.
import type { ArtRow } from '../../pipeline/artRow';
import { type Figure, lockShade, type Part, shaped, solid, writeFigure } from '../kit/body';
import { ball, carve, chain, type Field, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes, patch, tube } from '../kit/grids';
import { FUR, lock, strands } from '../kit/locks';
import { bump, eitherSide, plus, several, smooth, stray, times, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { STAB } from '../people/acts';
import type { Build } from '../people/build';
import { type Bearing, bipedClips, floatingClips } from '../people/clips';
import {
  bareChest,
  belt,
  cape,
  cuts,
  fringe,
  mantle,
  necklace,
  panel,
  scarf,
  skirt,
  strap,
  torsoField,
  tunic,
} from '../people/garments';
import { candle, crown, halfHelm, hood } from '../people/hats';
import { onHead, skinShade } from '../people/head';
import {
  armBands,
  bareArms,
  boots,
  bootTops,
  bracers,
  clawedFeet,
  greaves,
  hands,
  pauldron,
  sleeves,
  trousers,
} from '../people/limbs';
import { figureOf, held, type Person, paletteOf, partsOf, skinTones } from '../people/person';
import { fishSpear, pickaxe } from '../people/props';
import { armoury, shield } from '../weapons/armoury';
import { skeletonParts } from './bones';
import { beastEyes } from './quadruped';

const { abs, sin } = Math;
const torso = torsoField();
const pair = { pair: true };
const TRUNK = ['hips', 'spine', 'chest', 'head'];

interface Monster {
  parts: Part[][];
  colors: NonNullable<Person['colors']>;
  skin?: number;
  build?: Build;
  bearing?: Bearing;
  attack?: typeof STAB;
  floats?: boolean;
}

function monster({ parts, colors, skin, build, bearing, attack, floats }: Monster): Figure {
  const figure = figureOf(parts.flat(), paletteOf({ hair: ['bald', 0x2e2624], skin, colors }), build);
  return { ...figure, clips: floats ? floatingClips(figure.rig, bearing) : bipedClips(figure.rig, bearing, attack) };
}

const hunched = (by: number, arms = 8): Bearing => ({
  move: [0, -0.03, -0.03],
  spine: [by * 0.5],
  chest: [by * 0.5],
  head: [-by],
  armL: [-by, 0, arms],
  armR: [-by, 0, arms],
  handR: [18, -22], // on short legs a lowered weapon would dig into the ground
});
const naked = (): Part[][] => [bareArms(), hands(), trousers('skin'), clawedFeet('skin')];
const skinned = (triangles: number, field: Field, more: Partial<Part> = {}) =>
  solid('skin', 'head', triangles, field, { cell: 0.005, shade: skinShade, tone: () => 0.35, ...more });
/** Flat blades that stand out from `root`: fins, flames, feathers. */
const blade = (root: Vec, toward: Vec, width: number, facing: Vec, curl: Vec = [0, 0, 0]) =>
  lock(
    [
      root,
      plus(root, times(toward, 0.4)),
      plus(root, plus(times(toward, 0.75), times(curl, 0.4))),
      plus(root, plus(toward, curl)),
    ],
    [0.7, 1, 0.7, 0.03].map((share) => share * width),
    () => facing,
    0.3,
    4,
  );
const blades = (swatch: string, bind: Part['bind'], make: () => ReturnType<typeof blade>[], more: Partial<Part> = {}) =>
  shaped(swatch, bind, () => strands(make(), FUR), { shade: lockShade, tone: ({ along }) => along, ...more });

/** A long nose, ears like sails, and a candle on the hat; their king wears a crown round his. */
function kobold(king: boolean): Figure {
  const head = mirrored(
    form(
      ball([0, 1.63, 0], [0.1, 0.09, 0.105]),
      grow(0.04, chain([0, 1.61, 0.06, 0.058], [0, 1.595, 0.17, 0.034], [0, 1.585, 0.235, 0.022])),
      grow(0.03, ball([0.05, 1.575, 0.04], 0.045)),
      grow(0.015, limb([0.015, 1.668, 0.092], [0.075, 1.685, 0.055], 0.013)),
      grow(0.03, limb([0, 1.44, -0.01], [0, 1.58, 0], 0.045)),
    ),
  );
  const ear = form(
    ball([0.15, 1.68, -0.02], [0.07, 0.058, 0.014]),
    grow(0.02, limb([0.08, 1.64, -0.02], [0.235, 1.725, -0.03], 0.018, 0.004)),
    carve(0.006, ball([0.15, 1.68, -0.002], [0.05, 0.038, 0.014])),
  );
  const whiskers = () =>
    joinShapes(
      ...several(3, (i) =>
        tube(
          [
            [0.02, 1.59, 0.2, 0.003],
            [0.13, 1.57 + i * 0.025, 0.19, 0.001],
          ],
          3,
        ),
      ),
      tube(
        [
          [0.009, 1.57, 0.2, 0.01],
          [0.009, 1.525, 0.205, 0.007],
        ],
        4,
      ),
    );
  const hat = solid(
    'leather',
    'head',
    160,
    melt(0.02, ball([0, 1.7, -0.01], [0.092, 0.055, 0.098]), ball([0, 1.69, 0], [0.115, 0.012, 0.13])),
    { cell: 0.005 },
  );
  return monster({
    skin: 0xc8a888,
    colors: { cloth: king ? 0x9a3050 : 0x8a8070, cape: 0x9a3050, eye: dye(0xf2c23a), nose: 0xe09a94 },
    build: {
      legs: 0.55,
      trunk: 0.8,
      arms: 0.85,
      head: 1.65,
      hands: 1.1,
      waist: king ? 1.35 : 1.1,
      chest: 0.95,
      armGirth: 0.8,
      belly: king ? 0.08 : 0.03,
      feet: 1.05,
    },
    bearing: hunched(24),
    parts: [
      [
        skinned(620, head),
        skinned(110, ear, { pair: true, tone: () => 0.9 }),
        shaped('nose', 'head', () => bead([0, 1.592, 0.25], 0.022)),
        shaped('white', 'head', whiskers, pair),
      ],
      beastEyes(head, { at: [0.048, 1.648, 0.09], yaw: 26, size: 0.027, round: 0.7, pupil: [0.3, 0.42] }),
      [hat],
      candle([0, 1.745, 0.01], king ? 0.9 : 0.75),
      king
        ? [...crown('copper', [0, 1.735, 0], 0.092), ...cape(0.62, 'cape', 'white'), ...mantle('white', 0.8)]
        : strap(torso),
      [
        shaped('nose', 'hips', () =>
          tube(
            [
              [0, 0.95, -0.08, 0.035],
              [0, 0.8, -0.35, 0.026],
              [0.06, 0.82, -0.6, 0.016],
              [0.1, 1.02, -0.72, 0.004],
            ],
            5,
          ),
        ),
      ],
      tunic(torso),
      skirt(cuts.rags, 'cloth', null),
      belt('leather', 0.035, null),
      ...naked(),
      held(pickaxe(), 'r', { size: 0.85 }),
    ],
  });
}

/** A mud frog on two legs: all mouth, with eyes on top and a fin down the back. */
function mudfin(): Figure {
  const grin = (x: number) => 1.5 + 0.9 * x * x;
  const head = mirrored(
    melt(
      0.05,
      ball([0, 1.53, 0.05], [0.2, 0.125, 0.19]),
      ball([0, 1.44, 0.07], [0.165, 0.1, 0.15]),
      ball([0.105, 1.645, 0.09], 0.058),
      ball([0, 1.42, -0.03], [0.15, 0.15, 0.12]),
    ),
  );
  const teeth = () =>
    joinShapes(
      ...several(7, (i) => {
        const x = (i - 3) * 0.043;
        const z = 0.245 - 2.6 * x * x;
        return tube(
          [
            [x, grin(x) + (i % 2 ? 0.016 : -0.018), z, 0.011],
            [x, grin(x) + (i % 2 ? -0.02 : 0.022), z + 0.006, 0.001],
          ],
          4,
        );
      }),
    );
  const paleBelly = ({ y, normal }: { y: number; normal: Vec }) =>
    0.3 + 0.7 * smooth(0.1, 0.7, normal[2]) * smooth(1.51, 1.47, y) - 0.3 * smooth(0.3, -0.6, normal[2]);
  const fin = () =>
    eitherSide((k) =>
      several(8, (i) => {
        const angle = 0.1 + i * 0.27;
        return blade(
          [k * 0.002, 1.38 + 0.25 * Math.cos(angle * 1.25), 0.04 - 0.19 * sin(Math.min(angle * 1.25, 1.6))],
          times([0, Math.cos(angle), -sin(angle)], 0.13 + 0.12 * bump(i, 2.5, 3)),
          0.045,
          [k, 0, 0],
        );
      }),
    );
  return monster({
    colors: {
      skin: { colors: [0x4a8a78, 0x7cb890, 0xb4d4a0, 0xf2ecc0], dark: 0.45 },
      fin: { colors: [0x5a9a80, 0xe89a4a, 0xf8c860] },
      eye: dye(0xf8e060),
      cloth: 0x8a8a4a,
    },
    build: {
      legs: 0.6,
      trunk: 0.8,
      head: 1.35,
      waist: 1.4,
      chest: 1.25,
      belly: 0.07,
      armGirth: 0.75,
      legGirth: 1.05,
      hands: 1.15,
      feet: 1.4,
    },
    bearing: { ...hunched(22, 12), footL: [0.1, 0, 0, 0, 16], footR: [0.1, 0, 0, 0, 16] },
    attack: STAB,
    parts: [
      [skinned(1000, head, { cell: 0.007, tone: paleBelly, loose: true }), shaped('bone', 'head', teeth)],
      [
        shaped('dark', 'head', () =>
          patch(
            head,
            [-0.172, 0.172],
            (x) => grin(x) + 0.016 - 0.08 * abs(x),
            (x) => grin(x) - 0.022 + 0.11 * abs(x),
            14,
            2,
            0.004,
            0.35,
          ),
        ),
      ],
      beastEyes(head, { at: [0.122, 1.655, 0.138], yaw: 24, size: 0.046, round: 0.92, slant: 0.1, pupil: [0.5, 0.24] }),
      [
        blades('fin', TRUNK, fin),
        blades(
          'fin',
          'head',
          () => several(3, (i) => blade([0.18, 1.52, 0], [0.13, 0.07 - i * 0.065, -0.07], 0.03, [0.3, 0, 1])),
          pair,
        ),
      ],
      bareChest(torso, 'skin', paleBelly),
      fringe('cloth', 0.3, 0.035),
      bareArms(),
      hands(),
      trousers('skin'),
      clawedFeet('skin', 0.075),
      held(fishSpear(), 'r', { size: 0.85 }),
    ],
  });
}

/** A child of coal, with fire in its cracks and for hair. */
function emberkin(): Figure {
  const head = mirrored(
    melt(
      0.04,
      ball([0, 1.64, 0], [0.115, 0.1, 0.105]),
      ball([0.05, 1.59, 0.035], 0.055),
      limb([0, 1.44, -0.01], [0, 1.58, 0], 0.04),
    ),
  );
  const flames = () =>
    several(9, (i) => {
      const out = [sin(i * 2.4), 0, Math.cos(i * 2.4)];
      return blade(plus([0, 1.7, -0.01], times(out, i * 0.008)), [out[0] * 0.04, 0.22 - i * 0.012, -0.03], 0.045, out, [
        0.03 * stray(i),
        0,
        -0.04,
      ]);
    });
  const wing = () =>
    several(4, (i) =>
      blade([0.06, 1.33, -0.1], [0.4 - i * 0.05, 0.28 - i * 0.14, -0.16], 0.07, [0.3, 0, -1], [0.03, -0.06, 0]),
    );
  return monster({
    colors: { skin: { colors: [0x3c3238, 0x54424a, 0x8a4a3a], dark: 0.55 }, cape: 0x8a3a2c, flame: glow(0xff8a2a) },
    build: { legs: 0.5, trunk: 0.7, arms: 0.75, head: 1.75, chest: 0.85, waist: 1.05, belly: 0.05, armGirth: 0.8 },
    bearing: hunched(10, 14),
    parts: [
      [
        skinned(420, head),
        blades('flame', 'head', flames),
        shaped(
          'bone',
          'head',
          () =>
            tube(
              [
                [0.08, 1.69, 0.02, 0.022],
                [0.14, 1.73, 0.02, 0.016],
                [0.15, 1.8, 0.03, 0.001],
              ],
              5,
            ),
          pair,
        ),
      ],
      beastEyes(head, { at: [0.05, 1.645, 0.09], yaw: 24, size: 0.036, round: 0.72, swatch: 'flame', pupil: [0, 0] }),
      [
        shaped('flame', 'head', () =>
          patch(
            head,
            [-0.05, 0.05],
            (x) => 1.585 + 5 * x * x + 0.003 * sin(x * 260),
            (x) => 1.566 + 12 * x * x,
            12,
            1,
            0.003,
          ),
        ),
      ],
      [
        shaped('flame', ['spine', 'chest'], () => bead([0, 1.14, 0.085], [0.055, 0.08, 0.025])),
        blades('cape', 'chest', wing, pair),
      ],
      [
        shaped('skin', 'hips', () =>
          tube(
            [
              [0, 0.95, -0.08, 0.035],
              [0, 0.8, -0.32, 0.024],
              [0, 1, -0.52, 0.012],
            ],
            5,
          ),
        ),
        shaped('flame', 'hips', () =>
          tube(
            [
              [0, 0.98, -0.51, 0.01],
              [0, 1.08, -0.54, 0.045],
              [0, 1.28, -0.53, 0.001],
            ],
            5,
          ),
        ),
      ],
      bareChest(torso),
      ...naked(),
    ],
  });
}

/** A broad cloak of dusk with nobody in it but two stars. */
const gloomshade = () =>
  monster({
    floats: true,
    colors: { cloth: 0x3c3470, cape: 0x5a48a0, gem: glow(0xbfe4ff), dark: { colors: [0x141024] } },
    build: { chest: 1.65, waist: 0.95, armGirth: 1.5, hands: 1.6, head: 1.25, arms: 1.1 },
    bearing: hunched(16, 10),
    parts: [
      hood('cape', 0.3),
      onHead(
        solid('dark', 'head', 80, ball([0, 1.64, 0], 0.1), { loose: true }),
        shaped('gem', 'head', () => bead([0.04, 1.655, 0.095], [0.02, 0.014, 0.012], 4), pair),
      ),
      tunic(torso),
      mantle('cape', 1.3, 0.075),
      cape(1.05, 'cape', null, 0.3),
      skirt({ width: 0.13, depth: 0.11, reach: 0.9, torn: 0.4 }, 'cloth', null),
      fringe('cape', 0.5),
      sleeves('bell', 'cloth', 'cape'),
      hands('cape'),
      armBands('gold'),
    ],
  });

const bruiser: Person = {
  face: { jaw: 1.45, nose: 1.5, brows: 'heavy', eyes: 'narrow', mouth: 'frown' },
  skin: skinTones.tan,
  hair: ['mohawk', 0x2e2624],
  beard: 'short',
  wears: () => [
    bareChest(torso),
    strap(torso),
    necklace(torso, 'bone', 0.014),
    skirt(cuts.rags, 'fur', null),
    belt('leather', 0.06, 'steel'),
    bareArms(),
    pauldron(1.15, false, 'steel', 'leather'),
    hands(),
    bracers('leather', 0.008),
    trousers(),
    boots(),
    bootTops('fur', 1.1),
    held(armoury.hammer_b(), 'r', { size: 0.95, paint: { copper: 'steel' } }),
  ],
};

const wings = () =>
  [0, 1].flatMap((row) =>
    several(8, (i) =>
      blade(
        [0.07 + i * 0.036, 1.42 + 0.34 * sin(i * 0.33) - row * 0.01, -0.17 - i * 0.008 - row * 0.02],
        [0.02 + i * 0.016, -(0.55 + i * 0.085) * (row ? 0.45 : 1), -0.06],
        0.058,
        [0.3, 0, -1],
      ),
    ),
  );
const spiritHealer: Person = {
  face: { female: true, eyes: 'narrow', mouth: 'smile' },
  skin: 0xdfeaf4,
  eyes: 0x9fd8ff,
  hair: ['long', 0xf4f6fa],
  wears: (t) => [
    tunic(t, 'white'),
    scarf('cloth'),
    belt('gold', 0.014, null),
    skirt({ ...cuts.robe, reach: 1.1, torn: 0.12 }, 'white', null),
    panel(cuts.robe, 'cloth', 0.2),
    sleeves('bell', 'cloth', 'white'),
    hands(),
    [blades('cape', 'chest', wings, pair)],
  ],
};

const skeletonColors = {
  bone: dye(0xe4dcc4),
  hex: glow(0x7ae0d0),
  cloth: 0x5c5068,
  steel: { colors: [0x8e8078], dark: 0.4 },
  wood: 0x7a6248,
};

const monsters: Record<string, () => Figure> = {
  kobold_digger: () => kobold(false),
  grix: () => kobold(true),
  murloc: mudfin,
  emberkin,
  gloomshade,
  bruiser: () =>
    monster({
      parts: [partsOf(bruiser)],
      skin: bruiser.skin,
      colors: { trousers: 0x6a3c34 },
      bearing: hunched(14, 10),
      build: {
        legs: 0.9,
        trunk: 1.2,
        arms: 1.2,
        chest: 1.75,
        waist: 1.6,
        belly: 0.07,
        armGirth: 1.9,
        legGirth: 1.5,
        neck: 1.6,
        head: 0.98,
        hands: 1.5,
        feet: 1.25,
      },
    }),
  skel_minion: () =>
    monster({
      parts: [skeletonParts()],
      colors: skeletonColors,
      build: { head: 1.15, hands: 1.25 },
      bearing: hunched(26, 6),
    }),
  skel_warrior: () =>
    monster({
      colors: skeletonColors,
      build: { head: 1.1, chest: 1.1 },
      bearing: { ...hunched(10, 4), handL: [30, 0, 0, 1] },
      parts: [
        skeletonParts(),
        halfHelm(null),
        pauldron(1.1, false, 'steel', 'rust'),
        skirt(cuts.rags, 'cloth', null),
        belt('leather', 0.022, 'rust'),
        cape(0.6, 'cloth', null, 0.45),
        greaves(),
        held(armoury.sword_a(), 'r', { paint: { steel: 'rust', gold: 'steel' } }),
        held(shield('wood', 'cloth', 'rust'), 'l', { size: 0.85 }),
      ],
    }),
  npc_spirit_healer: () =>
    monster({
      floats: true,
      parts: [partsOf(spiritHealer)],
      skin: spiritHealer.skin,
      build: { armGirth: 0.9, waist: 0.92 },
      colors: { hair: 0xf4f6fa, cloth: 0xb4d4f0, cape: 0xe4eefa, white: 0xeef4fa },
      bearing: { armL: [-14, -20, 16], armR: [-14, -20, 16], handR: [-8, -64, 0, -1] },
    }),
};

export const rows: ArtRow[] = Object.entries(monsters).map(([file, figure]) => ({
  path: `/models/creatures/${file}.glb`,
  wave: 1,
  cost: 2,
  make: () => writeFigure('body', figure()),
}));
