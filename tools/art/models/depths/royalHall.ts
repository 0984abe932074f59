// The dead king's hall under Thornpeak: himself, the guard he raises, and the three who betrayed him, as they are now.

import { coat } from '../creatures/beastFigure';
import { hunched, monster, torso } from '../creatures/biped';
import { captainAldren, deathstalkerVoss, priestMalric, skeleton } from '../foes/skeletons';
import { tongueOfFire } from '../foes/trappings';
import type { Figure } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, placed } from '../kit/grids';
import { between, eitherSide, plus, several, times, turn } from '../kit/maths';
import { channels, glow, type Swatch } from '../kit/paint';
import { around, band, cord, horn, links, made, on, onBoth, prism, rod, spike } from '../kit/sketch';
import { belt, cape, cuts, panel, skirt } from '../people/garments';
import { atop, crest, openHelm } from '../people/headwear';
import { bracers } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, greaves, kneeGuards, pauldron } from '../people/plates';
import { shaft } from '../weapons/fittings';

/**
 * Dresses skeletons as the guard and the king, and turns three figures made elsewhere into ghosts.
 * The first two hand colours, build, bearing and parts to skeleton and pass the result through
 * monster. The ghosts come from spectral, which leaves a figure's shape alone and rewrites its
 * palette. Parts name their colours by key, so a key used in a part has to be in the figure's
 * colours or among those the helpers supply. The table at the end gathers the makers for
 * figureRows.
 */
const { knee } = cuts;
/**
 * Both the guard and the king carry this as `hex`, so a change here recolours the two together.
 */
const GHOST_BLUE = glow(0x88d0ff);
const CROWN_GOLD = { colors: [0xd0a048], dark: 0.4, light: 1.4 };

/**
 * The weapon is built along y in the hand's own space: the shaft ends at 0.84, exactly where the
 * spike begins, with the blade before it, the hook behind it and a gold band below. Lengthen the
 * shaft and those heights have to move too.
 */
const royalGuard = () =>
  monster(
    skeleton({
      colors: {
        cloth: 0xa02840,
        cape: 0x78203c,
        gold: CROWN_GOLD,
        steel: { colors: [0x9498a8], dark: 0.4, light: 1.5 },
        hex: GHOST_BLUE,
      },
      build: { chest: 1.35, armGirth: 1.3, legGirth: 1.2, trunk: 1.06 },
      bearing: hunched(4, 10),
      parts: [
        openHelm(),
        crest('cloth', 0.15, 1.82),
        breastplate(torso),
        pauldron(1.35, true),
        cape(1.1, 'cape', 'gold', 0.3),
        skirt({ ...knee, torn: 0.2 }, 'cloth', 'gold'),
        belt('gold', 0.035, null),
        bracers('steel', 0.014),
        kneeGuards(),
        greaves(),
        held([
          shaft(-0.8, 0.84, 0.024),
          ...made(
            'steel',
            spike([0, 0.84, 0], [0, 1.3, 0], 0.045),
            placed(brick([0, 0, 0], [0.014, 0.13, 0.1], 0.012), [0, 0.78, 0.12], turn(0)),
            horn(0.05, [0, 0.78, -0.02], [0, 0.82, -0.16], [0, 0.7, -0.26]),
          ),
          ...made('gold', band([0, 0.66, 0], 0.03, 0.03)),
        ]),
      ],
    }),
  );

/** The same figure seen through: every colour gives way to one cold light, and the eyes stay. */
function spectral(figure: Figure, deep: number, pale: number): Figure {
  const faded = (color: number) => {
    const [r, g, b] = channels(color);
    // The three weights add up to 1, so brightness runs from 0 to 1 and the result from 0.25 to 1.
    // Black therefore lands a quarter of the way from deep to pale and not on deep itself: with
    // reds of 28 and 216 it gets 28 + 188 × 0.25 = 75.
    const light = 0.25 + 0.75 * (0.3 * r + 0.6 * g + 0.1 * b);
    // Packs red, green and blue back into one number, red highest. Rounding comes before the next
    // multiplication by 256; without it a fraction of one channel would spill into the one below.
    return between(channels(deep), channels(pale), light).reduce((sum, v) => sum * 256 + Math.round(v * 255), 0);
  };
  // Glowing swatches pass through untouched, which is what keeps the eyes. The others are copied
  // with new colours, and the fixed dark and light come after the spread so that they replace
  // whatever contrast the swatch had.
  const swatches = Object.entries(figure.palette).map(([name, swatch]): [string, Swatch] => [
    name,
    swatch.glows ? swatch : { ...swatch, colors: swatch.colors.map(faded), dark: 0.62, light: 1.15 },
  ]);
  // A shallow copy: the palette is new, while everything else is still shared with the figure that
  // was passed in.
  return { ...figure, palette: Object.fromEntries(swatches) };
}

/** Thorns as high as the crags outside have grown from his shoulders, and blades stand round his crown. */
const nythraxis = () =>
  monster(
    skeleton({
      colors: {
        bone: coat(0x8880a8, 0xc4bcd8, 0xf0ecf8),
        steel: { colors: [0x545070], dark: 0.4, light: 2.2 },
        gold: CROWN_GOLD,
        cloth: 0x6c2c78,
        cape: 0x48305c,
        thorn: coat(0x3c3458, 0x64588c, 0xb8a0d8),
        hex: GHOST_BLUE,
        fur: 0x786c98,
      },
      build: {
        legs: 0.95,
        trunk: 1.2,
        chest: 1.75,
        waist: 1.3,
        arms: 1.2,
        armGirth: 2.1,
        legGirth: 1.9,
        hands: 1.75,
        feet: 1.4,
        head: 1.15,
        neck: 1.4,
      },
      bearing: { ...hunched(12, 14), footL: [0.05], footR: [0.05] },
      parts: [
        atop(
          'gold',
          band([0, 1.735, -0.005], 0.112, 0.028, 0.014),
          around(6, placed(prism([0, 0, 0], [0.018, 0], [0.026, 0.05], [0.001, 0.2]), [0, 1.75, 0.112], turn(14))),
        ),
        atop('hex', ...several(2, (i) => tongueOfFire([0, 1.76, -0.02 + 0.04 * i], 0.14 + 0.05 * (i % 2)))),
        pauldron(1.3, true, 'steel', 'gold'),
        onBoth(
          'thorn',
          'chest',
          ...several(4, (i) => {
            // Four thorns start in a row that steps outward and down, from x 0.05 and y 1.44 to x
            // 0.185 and y 1.35.
            const foot = [0.05 + i * 0.045, 1.44 - i * 0.03, -0.12];
            // The first thorn goes nearly straight up and later ones lean out and shorten: 0.1
            // across and 0.62 up for the first, 0.49 across and 0.32 up for the last.
            const out = [0.1 + i * 0.13, 0.62 - i * 0.1, -0.16];
            // The middle point lies 0.6 along the straight way and the tip is pushed a little
            // further, up and forward, which bends the thorn. The first tip comes to 0.17, 2.12,
            // -0.18.
            return horn(0.05 - i * 0.004, foot, plus(foot, times(out, 0.6)), plus(plus(foot, out), [0.02, 0.06, 0.1]));
          }),
          ...several(3, (i) => {
            // Repeats the foot and direction worked out for the thorns above, so that the barb
            // starts on its thorn. Change those formulas in both places, or the barbs float free.
            const foot = plus(
              [0.05 + (i % 3) * 0.045, 1.44 - (i % 3) * 0.03, -0.12],
              times([0.1 + (i % 3) * 0.13, 0.62 - (i % 3) * 0.1, -0.16], i > 2 ? 0.62 : 0.34),
            );
            // Odd barbs point outward and even ones inward, so they don't line up along one side.
            return spike(foot, plus(foot, [i % 2 ? 0.12 : -0.07, 0.09, -0.02]), 0.02);
          }),
        ),
        on('hex', 'chest', bead([0, 1.29, 0.01], [0.07, 0.1, 0.05], 9), tongueOfFire([0, 1.3, 0.04], 0.16)),
        on(
          'rust',
          'chest',
          ...eitherSide((k) => links(6, 0.03, [k * 0.17, 1.42, 0.09], [k * 0.1, 1.22, 0.15], [0, 1.12, 0.14])),
        ),
        cape(1.3, 'cape', 'gold', 0.35),
        skirt({ ...knee, reach: 0.66, torn: 0.3 }, 'cloth', null),
        panel({ ...knee, reach: 0.66 }, 'cape', 0.34, 1.1),
        belt('steel', 0.045, null),
        bracers('steel', 0.018),
        greaves(),
        kneeGuards(),
        // His sword was drawn for two hands; its guard is the ribs of the last who took it from him.
        held([
          ...made('wood', rod([0, -0.18, 0], [0, 0.1, 0], 0.018)),
          ...made(
            'bone',
            bead([0, -0.2, 0], 0.03),
            ...eitherSide((k) =>
              several(2, (i) =>
                horn(
                  0.02,
                  [0, 0.1 + i * 0.03, 0],
                  [0, 0.12 + i * 0.04, k * 0.1],
                  [0, 0.22 + i * 0.06, k * (0.14 - i * 0.03)],
                ),
              ),
            ),
          ),
          ...made(
            'steel',
            placed(
              prism([0, 0, 0], [0.07, 0], [0.075, 0.5], [0.05, 0.78], [0.001, 0.98]),
              [0, 0.1, 0],
              undefined,
              [0.22, 1, 1.05],
            ),
            ...several(3, (i) => spike([0, 0.4 + i * 0.2, -0.05], [0, 0.46 + i * 0.2, -0.14], 0.03)),
          ),
          ...made(
            'hex',
            cord(0.009, [0.017, 0.16, 0], [0.019, 0.5, 0.012], [0.014, 0.82, 0]),
            cord(0.009, [-0.017, 0.16, 0], [-0.019, 0.5, 0.012], [-0.014, 0.82, 0]),
          ),
        ]),
      ],
    }),
  );

export const rows = figureRows(
  {
    royal_guard: royalGuard,
    // The maker is called inside the arrow, so spectral gets its figure when the row is built.
    // Each spirit has its own pair of tints: blue here, then violet, then green.
    spirit_aldren: () => spectral(captainAldren(), 0x1c4470, 0xd8f4ff),
    spirit_malric: () => spectral(priestMalric(), 0x482c78, 0xf0e0ff),
    spirit_voss: () => spectral(deathstalkerVoss(), 0x1c5058, 0xd8fff0),
    nythraxis,
  },
  3,
);
