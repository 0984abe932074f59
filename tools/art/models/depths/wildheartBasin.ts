// The tribe of the basin. Green shade and warm sun: each wears one colour that no leaf has.

import { coat } from '../creatures/beastFigure';
import { torso } from '../creatures/biped';
import { blade, plumage } from '../creatures/hide';
import { skullAt } from '../foes/trappings';
import { troll } from '../foes/trolls';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, placed, type Shape } from '../kit/grids';
import { eitherSide, plus, several, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { around, band, cord, cutout, horn, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { cape, cuts, mantle, necklace, panel, strap } from '../people/garments';
import { atop, atopBoth } from '../people/headwear';
import { armBands, bracers, shinWraps } from '../people/limbs';
import { held } from '../people/person';
import { pauldron } from '../people/plates';
import { armoury } from '../weapons/armoury';
import { shaft } from '../weapons/fittings';

/**
 * These take radians, while `turn` is given degrees, as in turn(90), so the two can't be swapped.
 * Nearly each ring of small things below hangs on this: the nine points of vineclaw's vine step on
 * by 1.9, which makes 15.2 radians or about 2.4 windings; hexcaller's four staff feathers step by
 * 1.6, close to a quarter turn, and so spread round the shaft; the seven spikes of her crown use
 * (i - 3) * 0.42, from -1.26 to 1.26, so the middle one stands at x = 0.
 */
const { cos, sin } = Math;

/**
 * A ramp from deep to pale, the order in which all five trolls pass their four colours, with one
 * shared `dark` so that the tribe's skins are shaded alike. It gives the same kind of object that
 * zulgar's `gold` spells out by hand; write it out like that when one figure needs a `dark` or
 * `light` of its own, for a change here alters all five.
 */
const skin = (...colors: number[]) => ({ colors, dark: 0.42 });
/**
 * Red, orange and yellow, from deep to bright like the other coats here. It becomes a swatch only
 * where zulgar's colours list it as `plume`, and there it serves his headdress, his mantle and the
 * three feathers on his staff at once. The name belongs to one figure: hexcaller has a `plume`
 * too, and hers is violet. A feather part therefore takes its colour from the troll whose `parts`
 * hold it.
 */
const PLUME = coat(0xc82838, 0xf08830, 0xf8d848);

/** Feathers that stand up behind the head, from ear to ear. */
const headdress = (swatch: string, count: number, long: number, width = 0.05) => [
  plumage(
    swatch,
    'head',
    several(count, (i) => {
      // Measured from straight up, in radians. The first feather leans 0.08 so that it stands just
      // off the middle line, and all the angles are positive, so this sum lays out the +x side
      // alone. Since i stops at count - 1, the last one stays short of 1.58, which is level with
      // the ground: with 7 feathers it leans 0.08 + 6 * 1.5 / 7 = 1.37, with 9 it leans 1.41. A
      // higher count packs them closer and doesn't widen the fan.
      const angle = 0.08 + (i * 1.5) / count;
      // Sideways, up and a little back, as faces look toward +z. It isn't scaled to length 1: the
      // backward part makes it about 1.024 long, so feathers come out some 2% longer than `long`
      // says.
      const out = [sin(angle), cos(angle), -0.22];
      // Root and tip lie on one ray from a point inside the head, the root 0.12 along it and the
      // tip at `long`, less 3.5% for each feather outward. For zulgar `long` is 0.78, so his ninth
      // tip is at 0.78 * 0.72 = 0.56. The part one sees is that figure less the 0.12: vineclaw's
      // last feather, 0.36 * 0.79 = 0.28, is only 0.16 long. Keep the shortest tip well beyond
      // 0.12, or the blade shrinks to nothing and then points inward.
      return blade(
        plus([0, 1.66, -0.05], times(out, 0.12)),
        plus([0, 1.66, -0.05], times(out, long * (1 - i * 0.035))),
        width,
        [0, 0.2, 1],
        0.02,
      );
    }),
  ),
];

/**
 * Each argument is the list of points of one stroke and becomes one thin cord, so the result is an
 * array that callers spread. Strokes are solid shapes and not a picture on the skin: their points
 * have to follow the surface, or they sink into it or float. Vineclaw's second stroke is his first
 * lowered by 0.02.
 */
const paint = (...lines: Vec[][]): Shape[] => lines.map((points) => cord(0.007, ...points));

/** A hide of leaves, and a spear on which the vine still grows. */
const vineclaw = () =>
  troll({
    colors: {
      // Chalked from head to foot, and his leaves are withered: green ones would be lost in the grass.
      skin: skin(0x9c9c88, 0xdcdcc4, 0xf4f0dc, 0xfffcf0),
      mane: 0xf0b030,
      leaf: coat(0x9c5420, 0xe89830, 0xffd868),
      cloth: 0x8c7c4c,
      chalk: 0xf8f0d8,
    },
    parts: [
      headdress('leaf', 7, 0.36, 0.06),
      mantle('leaf', 1.6, 0.075),
      atopBoth(
        'chalk',
        ...paint(
          [
            [0.03, 1.62, 0.1],
            [0.07, 1.6, 0.07],
          ],
          [
            [0.03, 1.6, 0.1],
            [0.07, 1.58, 0.07],
          ],
        ),
      ),
      shinWraps('leaf'),
      armBands('leaf'),
      held([
        shaft(-0.42, 0.74, 0.02),
        ...made(
          'leaf',
          cord(0.012, ...several(9, (i) => [0.032 * sin(i * 1.9), 0.1 + i * 0.08, 0.032 * cos(i * 1.9)])),
          ...several(5, (i) =>
            spike(
              [0.03 * sin(i * 2), 0.2 + i * 0.12, 0.03 * cos(i * 2)],
              [0.12 * sin(i * 2), 0.26 + i * 0.12, 0.12 * cos(i * 2)],
              0.018,
            ),
          ),
        ),
        ...made('bone', horn(0.05, [0, 0.72, 0], [0, 0.92, 0.02], [0, 1.12, 0])),
      ]),
    ],
  });

/** Painted red to the elbows. It isn't all paint. */
const bloodmane = () =>
  troll({
    colors: {
      skin: skin(0x744838, 0xa87858, 0xd0a880, 0xf0d8b0),
      mane: 0xe03028,
      cloth: 0x6c3028,
      chalk: 0xe83830,
      fur: 0x8c5c40,
    },
    build: { chest: 1.75, armGirth: 1.7, waist: 1.25 },
    parts: [
      headdress('mane', 9, 0.34, 0.06),
      atopBoth('bone', horn(0.04, [0.08, 1.7, 0.02], [0.2, 1.74, 0.08], [0.24, 1.68, 0.22], [0.18, 1.62, 0.3])),
      mantle('fur', 1.3, 0.06),
      necklace(torso, 'bone', 0.016, 0.17),
      on(
        'chalk',
        'chest',
        ...eitherSide((k) =>
          several(3, (i) => cord(0.009, [k * 0.03, 1.36 - i * 0.05, 0.135], [k * 0.11, 1.33 - i * 0.05, 0.115])),
        ),
      ),
      bracers('chalk', 0.006),
      shinWraps('fur'),
      held(armoury.axe_d(), 'l', { size: 0.74, paint: { steel: 'bone', iron: 'bone' } }),
      held(armoury.axe_d(), 'r', { size: 0.74, paint: { steel: 'bone', iron: 'bone' } }),
    ],
  });

/** Behind a skull that isn't hers, with the small ones rattling on her staff. */
const hexcaller = () =>
  troll({
    colors: {
      skin: skin(0x587050, 0x90a880, 0xc0d0a0, 0xe8e8c0),
      mane: 0x7840a8,
      cloth: 0x8040a0,
      plume: coat(0x6830a0, 0xc050c0, 0xf8c8e0),
      hex: glow(0xd0ff60),
      gold: { colors: [0xe0b048] },
    },
    build: { armGirth: 1.1, chest: 1.35 },
    parts: [
      skullAt('head', [0, 1.69, 0.08], 0.125),
      onBoth('hex', 'head', bead([0.052, 1.67, 0.215], 0.014, 6)),
      headdress('plume', 8, 0.46, 0.05),
      atop(
        'gold',
        ...several(7, (i) =>
          spike([0.1 * sin((i - 3) * 0.42), 1.78, 0.1], [0.17 * sin((i - 3) * 0.42), 1.9, 0.1], 0.018),
        ),
      ),
      mantle('plume', 1.25, 0.05),
      necklace(torso, 'gold', 0.016, 0.18),
      panel(cuts.knee, 'cloth', 0.4, 1),
      armBands('gold'),
      held([
        shaft(-0.42, 0.72, 0.02),
        ...made('bone', horn(0.03, [0, 0.7, 0], [0, 0.88, -0.1], [0, 1.02, 0.04], [0, 0.94, 0.2])),
        ...several(3, (i) => skullAt('root', [0.03 * (i - 1), 0.7 - 0.03 * i, 0.05 + i * 0.07], 0.045)).flat(),
        ...made('hex', bead([0, 0.84, 0.04], 0.05, 8)),
        ...made(
          'plume',
          ...several(4, (i) => spike([0, 0.66, 0], [0.1 * sin(i * 1.6), 0.4, 0.1 * cos(i * 1.6)], 0.03)),
        ),
      ]),
    ],
  });

/** A boar's whole head for a hat, tusks for armour, and the whip that they all remember. */
const fanglord = () =>
  troll({
    colors: {
      skin: skin(0x485c48, 0x78906c, 0xa8b890, 0xd8d8b0),
      mane: 0x38302c,
      cloth: 0x60402c,
      fur: 0x7c5438,
      flame: glow(0xffb040),
    },
    build: { chest: 1.9, waist: 1.55, belly: 0.12, armGirth: 1.85, legGirth: 1.5 },
    parts: [
      on(
        'fur',
        'head',
        bead([0, 1.74, 0.02], [0.15, 0.12, 0.17], 10),
        placed(vessel([0, 0, 0], [0.1, 0], [0.07, 0.16], [0.06, 0.18]), [0, 1.74, 0.12], turn(80)),
      ),
      on('dark', 'head', ...eitherSide((k) => bead([k * 0.026, 1.775, 0.31], [0.014, 0.018, 0.01], 5))),
      onBoth('flame', 'head', bead([0.08, 1.79, 0.15], 0.018, 6)),
      onBoth('bone', 'head', horn(0.034, [0.07, 1.68, 0.24], [0.17, 1.7, 0.3], [0.18, 1.86, 0.32])),
      onBoth('fur', 'head', spike([0.1, 1.82, -0.02], [0.19, 1.96, -0.06], 0.05)),
      mantle('fur', 1.7, 0.07),
      cape(0.9, 'fur', null, 0.4),
      onBoth(
        'bone',
        'clavicle.l',
        ...several(3, (i) =>
          horn(
            0.04,
            [0.17 + i * 0.04, 1.48, -0.04 + i * 0.03],
            [0.24 + i * 0.05, 1.62, -0.06 + i * 0.05],
            [0.3 + i * 0.05, 1.72 - i * 0.03, 0.02 + i * 0.07],
          ),
        ),
      ),
      strap(torso),
      strap(torso, -1),
      necklace(torso, 'bone', 0.02, 0.18),
      bracers('fur', 0.02),
      shinWraps('fur'),
      held([
        ...made('wood', rod([0, -0.12, 0], [0, 0.2, 0], 0.022, 0.018)),
        ...made(
          'leather',
          cord(
            0.016,
            [0, 0.2, 0],
            [0, 0.5, 0.08],
            [0.03, 0.78, -0.04],
            [0, 0.98, -0.2],
            [-0.03, 0.86, -0.42],
            [0, 0.6, -0.46],
          ),
        ),
        ...made('bone', ...several(3, (i) => spike([0, 0.6 - i * 0.02, -0.46], [0.06 * (i - 1), 0.46, -0.5], 0.02))),
      ]),
      held(armoury.dagger_c(), 'l', { size: 1.4, paint: { steel: 'bone' } }),
    ],
  });

/** The sun looks out of his mask, and he speaks for it. */
const zulgar = () =>
  troll({
    colors: {
      skin: skin(0x40645c, 0x74a088, 0xb0c8a0, 0xe0e0b8),
      mane: 0xf8f0d8,
      cloth: 0xc84030,
      plume: PLUME,
      jade: coat(0x207868, 0x40c0a0, 0xb0f8d8),
      gold: { colors: [0xf0b830], dark: 0.45, light: 1.35 },
      hex: glow(0xfff080),
      eye: dye(0xf8c040),
    },
    build: { legs: 0.98, chest: 1.65, trunk: 1.2, armGirth: 1.4 },
    bearing: {
      spine: [10],
      chest: [10],
      head: [-22],
      armL: [-20, 0, 14],
      armR: [-20, 0, 14],
      handR: [18, -22],
      footL: [0.08],
      footR: [0.08],
    },
    parts: [
      on(
        'gold',
        'head',
        placed(
          around(14, placed(cutout([0, 0, 0], 0.012, [-0.035, 0.17], [0.035, 0.17], [0, 0.33]), [0, 0, 0], turn(-90))),
          [0, 1.69, 0.09],
          turn(90),
        ),
        placed(vessel([0, 0, 0], [0.001, 0.05], [0.11, 0.035], [0.19, 0], [0.185, -0.02]), [0, 1.69, 0.12], turn(90)),
      ),
      on(
        'dark',
        'head',
        ...eitherSide((k) =>
          placed(bead([0, 0, 0], [0.034, 0.018, 0.012], 6), [k * 0.06, 1.71, 0.172], turn(0, 0, k * 12)),
        ),
        brick([0, 1.62, 0.168], [0.05, 0.014, 0.01]),
      ),
      onBoth('hex', 'head', bead([0.06, 1.71, 0.182], [0.016, 0.011, 0.008], 6)),
      on('jade', 'head', bead([0, 1.8, 0.16], [0.03, 0.04, 0.02], 6)),
      headdress('plume', 9, 0.78, 0.065),
      mantle('plume', 1.6, 0.07),
      cape(1.15, 'cloth', 'gold', 0.2),
      onBoth('gold', 'chest', placed(hoop(0.13, 0.02, 0.02, 12), [0.02, 1.36, 0.1], turn(70))),
      pauldron(1.15, true, 'gold', 'jade'),
      panel(cuts.robe, 'cloth', 0.42, 0.8),
      bracers('gold', 0.014),
      shinWraps('gold'),
      held([
        shaft(-0.46, 0.7, 0.024),
        ...made(
          'gold',
          placed(hoop(0.15, 0.03, 0.03, 14), [0, 0.88, 0], turn(0, 0, 90)),
          placed(around(8, spike([0, 0, 0.16], [0, 0, 0.27], 0.035)), [0, 0.88, 0], turn(0, 0, 90)),
          band([0, 0.7, 0], 0.032, 0.03),
        ),
        ...made('hex', bead([0, 0.88, 0], 0.075, 9)),
        ...made('plume', ...several(3, (i) => spike([0, 0.66, 0], [0.06 * (i - 1), 0.36, 0.06], 0.034))),
      ]),
    ],
  });

/**
 * The builders are handed over uncalled, under keys that differ from their own names: a function
 * may be renamed freely, but a key is part of what figureRows receives. Within a builder, `colors`
 * gives names to swatches and `parts` refer to them by those names, so bloodmane's `fur` recolours
 * both his mantle and his shin wraps. headdress takes its swatch as a plain string, so its
 * signature won't catch a misspelt one.
 */
export const rows = figureRows(
  {
    wildheart_stalker: vineclaw,
    wildheart_ravager: bloodmane,
    wildheart_hexcaller: hexcaller,
    wildheart_beastmaster: fanglord,
    wildheart_high_priest: zulgar,
  },
  3,
);
