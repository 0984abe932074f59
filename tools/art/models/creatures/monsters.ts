// The two-legged creatures, each with its file.
import { type Figure, shaped, solid } from '../kit/body';
import { ball } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead } from '../kit/grids';
import { several } from '../kit/maths';
import { glow } from '../kit/paint';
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
  tunic,
} from '../people/garments';
import { halfHelm, hood } from '../people/hats';
import { onHead } from '../people/head';
import { armBands, bareArms, boots, bootTops, bracers, hands, sleeves, trousers } from '../people/limbs';
import { held, type Person, partsOf, skinTones } from '../people/person';
import { greaves, pauldron } from '../people/plates';
import { armoury } from '../weapons/armoury';
import { shield } from '../weapons/fittings';
import { coat } from './beastFigure';
import { blade, blades, hunched, type Monster, monster, torso } from './biped';
import { skeletonColors, skeletonParts } from './bones';
import { emberkin } from './emberkin';
import { digger, tunnelKing } from './kobold';
import { spearFisher } from './mudfin';

const { sin } = Math;
/**
 * For shapes described on the left side only, at positive x: the eye of the gloomshade and the
 * healer's feathers.
 */
const pair = { pair: true };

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

/**
 * A person, not yet a figure: the table below turns it into parts with partsOf and has to pass its
 * skin to `monster` separately.
 */
const bruiser: Person = {
  face: { jaw: 1.45, nose: 1.5, brows: 'heavy', eyes: 'narrow', mouth: 'frown' },
  skin: skinTones.tan,
  hair: ['mohawk', 0x2e2624],
  beard: 'short',
  // Takes no torso from the caller: chest, strap and necklace all lie on the one imported from
  // biped. The hammer's `paint` swaps swatches, so what is copper on it comes out as steel.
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

/**
 * Two rows of eight feathers. Their roots climb from 1.42 to about 1.76 at the sixth and sink to
 * 1.67 at the last, which gives the wing its bent top edge. The second argument of `blade` is a
 * reach from the root, not a point: the long row hangs 0.55 to 1.145 down. The other row has 0.45
 * of that and sits 0.02 further back, so it covers the tops of the long feathers from behind.
 */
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
  // The skirt spreads the robe's cut first and then replaces `reach` and `torn`; the panel keeps
  // the plain cut. The wings ride on the chest bone and use the `cape` swatch, which nothing else
  // here wears.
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

/**
 * Order matters in both spreads. The caller's colours come after skeletonColors and win, so `{}`
 * leaves the skeleton as it is; `handL` comes after `hunched` and sets the hand that carries the
 * shield. The sword's steel is painted as rust and its gold as steel, so a caller who changes
 * those two swatches recolours the sword as well.
 */
const boneWarrior = (colors: Monster['colors']) =>
  monster({
    colors: { ...skeletonColors, ...colors },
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
  });

/**
 * The values are functions, so the table itself builds no figure. Keys needn't match the function
 * names: `grix` is tunnelKing and `murloc` is spearFisher.
 */
const monsters: Record<string, () => Figure> = {
  kobold_digger: digger,
  grix: tunnelKing,
  murloc: spearFisher,
  emberkin,
  gloomshade,
  // Inside the arrow, `bruiser` means the person above, not this key. The head stays near its
  // usual size while chest, arms and waist grow by half or more, and that makes him look huge.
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
  // Bare bones without armour or weapon, bent much lower than the warrior: 26 against 10.
  skel_minion: () =>
    monster({
      parts: [skeletonParts()],
      colors: skeletonColors,
      build: { head: 1.15, hands: 1.25 },
      bearing: hunched(26, 6),
    }),
  skel_warrior: () => boneWarrior({}),
  // The red clay that they came out of is still on them: on pale flagstones white bones can't be seen.
  restless_bones: () =>
    boneWarrior({
      bone: coat(0x64200c, 0xa44424, 0xd07850),
      cloth: 0x8c2028,
      steel: { colors: [0x4c4044], dark: 0.4 },
      rust: 0x5c3424,
      wood: 0x3c2820,
      leather: 0x3c2420,
    }),
  // No `hunched` here, so she stays upright, and only the arms and the right hand are posed. The
  // hair colour repeats the one in the person; change both together.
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

export const rows = figureRows(monsters);
