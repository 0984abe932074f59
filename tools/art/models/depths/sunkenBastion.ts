// The garrison that went down with its walls, and those who sing to it: verdigris, blue cloth and pearl.

import { coat } from '../creatures/beastFigure';
import { blade, blades, hunched, manlike, monster, torso } from '../creatures/biped';
import { drowned } from '../foes/drowned';
import { skeleton } from '../foes/skeletons';
import { backBanner, barnacles, ringOf, towerShield, weed } from '../foes/trappings';
import { shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, placed, tube } from '../kit/grids';
import { eitherSide, several, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, band, cord, horn, links, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import {
  armingShirt,
  belt,
  bib,
  cape,
  collar,
  cuts,
  fringe,
  mantle,
  panel,
  skirt,
  skirtWeights,
  tunic,
} from '../people/garments';
import { closedHelm, hood } from '../people/hats';
import { headParts } from '../people/head';
import { atop, atopBoth, crest, openHelm } from '../people/headwear';
import { boots, bracers, clawedFeet, hands, sleeves, trousers } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, greaves, kneeGuards, pauldron } from '../people/plates';
import { armoury } from '../weapons/armoury';
import { shaft } from '../weapons/fittings';

/**
 * Puts together five drowned figures and gathers them into rows. The revenant and the commander
 * are skeletons passed through monster, the acolyte comes from manlike, the thrall from drowned,
 * and the fogbinder from monster directly, with floats set. Each maker hands over colours, build,
 * bearing and a list of parts, and the parts refer to colours by key. Three of the garment cuts
 * are unpacked here for the skirts. Where one needs more tearing, the cut is spread into a new
 * object, so the shared one stays as it was for the next figure.
 */
const { robe, knee, rags } = cuts;
/**
 * Used by the revenant alone, under the key `steel`. Parts that ask for steel, such as his greaves
 * and the shield, turn red through that key, and the hammer joins them because its own `iron` is
 * mapped to `steel` when it is put in his hand. Drop that mapping and the hammer no longer follows
 * this swatch. The commander's steel is written out in his own colours, so a change here doesn't
 * reach him.
 */
const RUSTED = { colors: [0xa84c30], dark: 0.4, light: 1.45 };
/**
 * One swatch shared by the revenant, the commander and the fogbinder, each under the key `gold`. A
 * change here shows on buckles, trims, the standard and the lamp frame at once. To recolour a
 * single figure, give it a swatch of its own in its colours and leave this one alone. The acolyte
 * and the thrall set no gold: linen, coral and rust do that work for them.
 */
const SEA_GOLD = { colors: [0xd8b868], dark: 0.4, light: 1.4 };

/** Behind a door off its hinges, in plate gone green. */
const revenant = () =>
  monster(
    skeleton({
      // Red as coral, for all else down there is green.
      colors: { bone: 0xecf0dc, steel: RUSTED, gold: SEA_GOLD, cloth: 0xa83c3c, weed: 0x588848, wood: 0xd05c44 },
      build: { chest: 1.2, armGirth: 1.2 },
      bearing: { ...hunched(14, 8), handL: [34, 0, 0, 1] },
      parts: [
        closedHelm(),
        breastplate(torso),
        pauldron(1.15, true),
        barnacles('clavicle.l', [0.2, 1.5, 0], 0.05, 6),
        weed('chest', [0.5, 0.25], ...ringOf(5, [0.19, 1.42, 0.15], 120, 300)),
        skirt({ ...knee, torn: 0.4 }, 'cloth', null),
        belt('leather', 0.03, 'gold'),
        greaves(),
        held(towerShield('wood', 'steel', 0.24, 0.46), 'l'),
        held(armoury.hammer_a(), 'r', { size: 1.1, paint: { iron: 'steel' } }),
      ],
    }),
  );

/** A fish's face for a hood, with the living one inside its mouth. */
const tideboundAcolyte = () =>
  manlike({
    skin: 0xa8c4c0,
    colors: {
      cloth: 0x2878b0,
      cape: 0x3c98a8,
      linen: 0xe8e4cc,
      fin: coat(0x2c6c98, 0x48b8c0, 0xf0c878),
      eye: glow(0xffe078),
      coral: 0xf08870,
    },
    build: { waist: 0.95 },
    parts: [
      headParts({ cheeks: 0.85, jaw: 0.9 }, 420),
      atopBoth('dark', bead([0.041, 1.652, 0.094], [0.02, 0.014, 0.012], 6)),
      hood('cape', 0.16),
      atopBoth('white', bead([0.098, 1.76, 0.055], [0.034, 0.04, 0.04], 8)),
      atopBoth('eye', bead([0.122, 1.765, 0.07], [0.016, 0.024, 0.024], 6)),
      [
        blades('fin', 'head', () =>
          several(5, (i) =>
            blade([0, 1.82 - i * 0.045, 0.05 - i * 0.06], [0, 0.28 - i * 0.025, -0.06 - i * 0.05], 0.05, [1, 0, 0]),
          ),
        ),
        blades(
          'fin',
          'head',
          () =>
            several(3, (i) =>
              blade([0.13, 1.64 - i * 0.035, -0.03], [0.19 - i * 0.02, 0.09 - i * 0.07, -0.08], 0.04, [0.3, 0, 1]),
            ),
          { pair: true },
        ),
      ],
      atop(
        'linen',
        ...several(7, (i) =>
          spike(
            [(i - 3) * 0.028, 1.735 - (i - 3) ** 2 * 0.004, 0.13],
            [(i - 3) * 0.03, 1.69 - (i - 3) ** 2 * 0.004, 0.14],
            0.011,
          ),
        ),
      ),
      tunic(torso),
      bib(torso, 'linen', 0.035),
      mantle('fin', 1.1, 0.05),
      skirt({ ...robe, torn: 0.12 }, 'cloth', 'linen'),
      panel(robe, 'cape', 0.22, 0.85),
      belt('linen', 0.02, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      boots('dark', 0.2),
      held([
        shaft(-1, 0.62),
        ...made(
          'coral',
          horn(0.036, [0, 0.58, 0], [0, 0.78, -0.14], [0, 1, -0.1]),
          horn(0.036, [0, 0.58, 0], [0, 0.78, 0.14], [0, 1, 0.1]),
          horn(0.03, [0, 0.6, 0], [0, 0.86, 0], [0, 1.08, 0]),
        ),
        ...made('white', bead([0, 0.74, 0], 0.055, 8)),
      ]),
    ],
  });

/** Whoever was in the cells when the water came. */
const thrall = () =>
  drowned({
    colors: { cloth: 0xb8b08c, hex: glow(0x90ffe8) },
    build: { belly: 0.05, waist: 0.95, arms: 1.15 },
    bearing: { ...hunched(26, 6), armL: [-70, 0, 8], armR: [-64, 0, 8], head: [-20, 0, -16] },
    parts: [
      tunic(torso),
      on('rust', 'chest', band([0, 1.475, -0.01], 0.105, 0.026, 0.018)),
      on('rust', 'chest', links(9, 0.036, [0, 1.46, 0.1], [0.03, 1.24, 0.17], [0.05, 1.06, 0.16])),
      bracers('rust', 0.014),
      ...(['l', 'r'] as const).map((side, i) =>
        on(
          'rust',
          `forearm.${side}`,
          links(6, 0.036, [(i ? -1 : 1) * 0.43, 0.94, 0.03], [(i ? -1 : 1) * 0.44, 0.66, 0.05]),
        ),
      ),
      skirt(rags, 'cloth', null),
      belt('leather', 0.014, null),
      trousers(),
      clawedFeet('skin', 0.02),
    ],
  });

/** His plume still stands, and so does his standard. */
const knightCommander = () =>
  monster(
    skeleton(
      {
        colors: {
          bone: 0xd8e0d0,
          steel: { colors: [0x88a8ac], dark: 0.36, light: 1.5 },
          gold: SEA_GOLD,
          cloth: 0x2458a0,
          cape: 0x2c6ca8,
          hex: glow(0x90f0ff),
        },
        build: { chest: 1.4, armGirth: 1.35, legGirth: 1.25, trunk: 1.1, hands: 1.2 },
        bearing: hunched(4, 12),
        parts: [
          openHelm(),
          crest('cloth', 0.3, 1.8),
          armingShirt(torso),
          breastplate(torso),
          pauldron(1.5, true),
          on(
            'gold',
            'chest',
            placed(hoop(0.07, 0.012, 0.012, 12), [0, 1.33, 0.15], turn(90)),
            bead([0, 1.33, 0.15], 0.03),
          ),
          collar('steel', 0.1, 0.7),
          cape(1.35, 'cape', 'gold', 0.25),
          backBanner('cloth', 'gold', 1.7, 8, 0.26),
          skirt({ ...knee, torn: 0.2 }, 'cloth', 'gold'),
          belt('gold', 0.035, null),
          sleeves('long', 'cape', 'steel'),
          bracers('steel', 0.018),
          kneeGuards(),
          greaves(),
          held([
            shaft(-0.8, 0.9, 0.026),
            ...made(
              'steel',
              placed(bead([0, 0, 0], [0.018, 0.34, 0.15], 8), [0, 0.82, 0.12]),
              spike([0, 1.1, 0], [0, 1.42, 0], 0.05),
              horn(0.05, [0, 0.8, 0], [0, 0.84, -0.14], [0, 0.74, -0.26]),
            ),
            ...made('gold', brick([0, 0.82, 0], [0.034, 0.09, 0.045])),
          ]),
        ],
      },
      true,
    ),
  );

/** Fog from the waist down. The wheel of a lost ship stands behind him, and his lamp calls others after it. */
const fogbinder = () =>
  monster({
    floats: true,
    skin: 0x5c9490,
    colors: {
      cloth: 0x34a894,
      cape: 0x1c5c6c,
      mist: coat(0x4ca8a0, 0xa8e8dc, 0xf4fffa),
      wood: 0xa87c50,
      gold: SEA_GOLD,
      hex: glow(0xb0fff0),
      flame: glow(0xffe090),
      hair: 0xe8fff8,
    },
    build: { trunk: 1.1, arms: 1.15, chest: 1.1, hands: 1.3 },
    bearing: { ...hunched(8, 16), armL: [-60, 0, 26], handL: [20, 0, 0, 0] },
    parts: [
      headParts({ cheeks: 0.78, jaw: 0.9, nose: 1.2 }, 620),
      atopBoth('hex', bead([0.041, 1.653, 0.096], [0.02, 0.012, 0.01], 6)),
      atop(
        'cape',
        placed(
          vessel([0, 0, 0], [0.1, 0.02], [0.34, -0.07], [0.345, -0.055], [0.13, 0.07], [0.06, 0.2], [0.001, 0.34]),
          [0, 1.735, -0.02],
          turn(-10),
        ),
      ),
      atop('gold', band([0, 1.79, -0.03], 0.13, 0.016)),
      on(
        'mist',
        'head',
        ...several(5, (i) =>
          horn(
            0.034,
            [(i - 2) * 0.026, 1.55, 0.08],
            [(i - 2) * 0.045, 1.36, 0.17],
            [(i - 2) * 0.05, 1.16 + 0.04 * Math.abs(i - 2), 0.2],
          ),
        ),
      ),
      on(
        'wood',
        'chest',
        placed(hoop(0.5, 0.024, 0.04, 20), [0, 1.46, -0.26], turn(90)),
        ...several(8, (i) =>
          placed(rod([0, 0.1, 0], [0, 0.68, 0], 0.018, 0.026), [0, 1.46, -0.26], turn(0, 0, i * 45 + 12)),
        ),
      ),
      on('gold', 'chest', placed(hoop(0.44, 0.012, 0.012, 20), [0, 1.46, -0.245], turn(90))),
      tunic(torso),
      mantle('mist', 1.35, 0.07),
      belt('gold', 0.03, null),
      fringe('cape', 0.5, 0.07),
      [
        shaped(
          'mist',
          skirtWeights,
          () =>
            tube(
              [
                [0, 1.1, 0, 0.16],
                [0, 0.84, -0.01, 0.22],
                [0.05, 0.56, -0.08, 0.19],
                [-0.06, 0.36, -0.24, 0.1],
                [0.05, 0.26, -0.46, 0.005],
              ],
              16,
            ),
          { tone: ({ along }) => 0.2 + 0.8 * along },
        ),
      ],
      on(
        'mist',
        skirtWeights,
        ...eitherSide((k) =>
          horn(0.08, [k * 0.12, 0.9, 0], [k * 0.3, 0.64, 0.06], [k * 0.26, 0.42, -0.1], [k * 0.42, 0.34, -0.26]),
        ),
      ),
      sleeves('bell', 'cloth', 'mist'),
      hands(),
      onBoth('mist', 'forearm.l', horn(0.05, [0.4, 0.98, 0], [0.44, 0.78, -0.04], [0.42, 0.6, -0.1])),
      held([
        shaft(-0.8, 0.86),
        ...made(
          'gold',
          cord(0.018, [0, 0.84, 0], [0, 1.02, 0.06], [0, 1.02, 0.22], [0, 0.94, 0.26]),
          band([0, 0.86, 0.26], 0.07, 0.014),
          band([0, 0.66, 0.26], 0.07, 0.014),
          around(4, rod([0.065, 0.66, 0], [0.065, 0.86, 0], 0.008), [0, 0, 0.26]),
        ),
        ...made('flame', vessel([0, 0.67, 0.26], [0.05, 0], [0.056, 0.1], [0.02, 0.17])),
      ]),
    ],
  });

/**
 * The keys are the names the figures go out under, and the values are the makers themselves, not
 * finished figures, so a new creature needs its function named here without calling it. Most keys
 * differ from their function's name, which can then be renamed freely. The fogbinder is entered in
 * short form, so renaming that function would rename the row as well unless the old key is written
 * out.
 */
export const rows = figureRows(
  {
    bastion_revenant: revenant,
    tidebound_acolyte: tideboundAcolyte,
    drowned_thrall: thrall,
    knight_commander: knightCommander,
    fogbinder,
  },
  3,
);
