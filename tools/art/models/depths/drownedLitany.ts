// The choir under the marsh: what the black water kept, pale enough to be seen over it.

import { coat } from '../creatures/beastFigure';
import { hunched, manlike, torso } from '../creatures/biped';
import { blade, plumage } from '../creatures/hide';
import { type LooseMotion, looseClips } from '../creatures/looseClips';
import { RAPTOR, raptorParts } from '../creatures/raptor';
import { runnerClips, runnerRig } from '../creatures/runner';
import { spiderOf } from '../creatures/spiderRig';
import { zigzag } from '../creatures/stones';
import { widow } from '../creatures/widows';
import { beastColors } from '../creatures/wolf';
import { drowned } from '../foes/drowned';
import { ogre } from '../foes/ogres';
import { ringOf, weed } from '../foes/trappings';
import { troll } from '../foes/trolls';
import { type Figure, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, lathe, placed } from '../kit/grids';
import { curve, eitherSide, plus, several, stray, turn } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { makeRig } from '../kit/rig';
import { band, cord, horn, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { faceParts } from '../people/features';
import {
  belt,
  bib,
  cape,
  collar,
  cuts,
  fringe,
  mantle,
  necklace,
  panel,
  scarf,
  skirt,
  strap,
  trunkWeights,
  tunic,
} from '../people/garments';
import { hairParts } from '../people/hair';
import { faceCloth } from '../people/hats';
import { headParts } from '../people/head';
import { atop, atopBoth, reedHat } from '../people/headwear';
import { personFigure } from '../people/lands/belongings';
import { boots, bracers, clawedFeet, hands, shinWraps, sleeves, trousers } from '../people/limbs';
import { held, skinTones } from '../people/person';
import { fishSpear } from '../people/props';
import { flask } from '../people/trades/tools';
import { legsAndBoots } from '../people/workClothes';
import { book, shaft } from '../weapons/fittings';

/**
 * Builds ten figures, each from a function without arguments that is listed by name at the end and
 * handed over uncalled. Most give colours, proportions and a list of parts to a shared body, which
 * supplies the skeleton and movement. The runner and the bell put together their own pieces, rig,
 * palette and clips, and the small spider adjusts a finished widow. A part names a colour key and
 * the bone or bones it follows, so the key must exist in the figure's palette and the bone in its
 * rig. Later helpers such as belts and cloaks are laid over the same trunk.
 */
const { PI, sin } = Math;
/**
 * These skirt cuts are shared, so a figure that wants a change spreads the cut into a new object
 * and overrides fields there, as with the torn hems. Where a front panel lies on a skirt, both are
 * given the same cut, or the panel would not follow the cloth.
 */
const { robe, knee } = cuts;

/**
 * One glow ties the marsh creatures together. It is used for eyes, for the spider's mark, for the
 * light in the cup and for the crack in the bell, so changing it here changes all of those at
 * once.
 */
const WITCHLIGHT = glow(0xa8ffb8);
/**
 * Worn by the acolyte and by the reed-hatted woman alike, so their hats and mantles keep one
 * colour.
 */
const REED = coat(0x6c7838, 0xa8ac58, 0xe0d490);
/**
 * Used as the gold of the cantor and of the canticle. The tolling bell mixes a gold of its own and
 * doesn't follow changes made here.
 */
const BRONZE = { colors: [0x8ca078], dark: 0.38, light: 1.45 };

/** Leads the responses, and gets them. Even the weed that took him is red. */
const cantor = () =>
  drowned({
    colors: {
      cloth: 0xff7048,
      cape: 0xffa078,
      weed: 0xff8058,
      skin: coat(0xf0b0a0, 0xffdccc, 0xfff0e8),
      gold: BRONZE,
      hex: WITCHLIGHT,
    },
    build: { waist: 0.95, belly: 0.02, trunk: 1.06 },
    bearing: { ...hunched(6, 8), armL: [-40, 0, 10], handL: [40, 0, 0, 0.6] },
    parts: [
      atop(
        'gold',
        ...several(5, (i) =>
          vessel(
            [(i - 2) * 0.05, 1.76, -0.02],
            [0.018, 0],
            [0.018, 0.3 - Math.abs(i - 2) * 0.06],
            [0.01, 0.3 - Math.abs(i - 2) * 0.06],
          ),
        ),
      ),
      tunic(torso),
      bib(torso, 'cape', 0.05),
      collar('cape', 0.13, 0.8),
      skirt({ ...robe, torn: 0.24 }, 'cloth', null),
      panel(robe, 'cape', 0.22, 0.85),
      belt('gold', 0.022, null),
      clawedFeet('skin', 0.02),
      held(book(1.3), 'l'),
      held([
        shaft(-0.7, 0.6),
        ...made(
          'gold',
          vessel([0, 0.44, 0.14], [0.09, 0], [0.06, 0.05], [0.045, 0.14], [0.01, 0.17]),
          cord(0.014, [0, 0.6, 0], [0, 0.74, 0.06], [0, 0.66, 0.14]),
        ),
      ]),
    ],
  });

/** A cloak of cut reeds, and something foul in a bottle. */
const reedbound = () =>
  manlike({
    skin: 0xb0a890,
    colors: { reed: REED, cloth: 0x6c6448, cape: 0x7c8448, hex: WITCHLIGHT, glass: glow(0xc0f060) },
    parts: [
      headParts({ cheeks: 0.85 }, 400),
      atopBoth('hex', bead([0.04, 1.652, 0.096], [0.016, 0.01, 0.01], 6)),
      faceCloth('cape'),
      reedHat('reed'),
      [
        plumage(
          'reed',
          'head',
          several(7, (i) =>
            blade([0.02 + i * 0.02, 1.8, -0.06], [0.04 + i * 0.055, 2.08 - i * 0.035, -0.18], 0.022, [0, 0.2, 1]),
          ),
        ),
      ],
      tunic(torso),
      mantle('reed', 1.5, 0.036),
      [
        plumage(
          'reed',
          ['spine', 'chest'],
          several(11, (i) =>
            blade(
              [0.02 + i * 0.017, 1.44, -0.13 + i * 0.006],
              [0.05 + i * 0.036, 0.72 + 0.06 * stray(i), -0.3 + i * 0.02],
              0.034,
              [0, 0, -1],
              0.02,
            ),
          ),
        ),
      ],
      fringe('reed', 0.62, 0.034),
      skirt({ ...robe, torn: 0.3 }, 'cloth', null),
      belt('leather', 0.022, null),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      shinWraps('reed'),
      boots('dark', 0.2),
      held(flask('glass'), 'r', { size: 1.5 }),
      held(flask('glass'), 'l', { size: 1.1 }),
    ],
  });

/** A runner of the shallows: its snout is a fish spear, its tail an oar. */
function spearjaw(): Figure {
  // The same rig goes to the body parts, the sculpting and the clips. They have to agree on bones
  // and proportions, so don't build a second one for any of them.
  const rig = runnerRig(RAPTOR);
  // The spear and its barbs are measured from this point, so moving it moves the whole weapon.
  const snout = [0, 1.775, 1.3];
  // The added parts are set on top of the ordinary raptor body. The spear runs 0.78 forward of the
  // snout, and four barbs on each side point outward and back, their tips 0.08 behind their roots.
  // The back fin is highest at its fourth blade, 1.66, and falls off by the square of the
  // distance: 1.48 at the first, 1.34 at the last. The tail blades all start at height 1.2 and end
  // from 1.72 down to 0.72, so they fan out above and below like an oar.
  const parts = [
    ...raptorParts(rig),
    ...on('bone', 'head', horn(0.05, snout, plus(snout, [0, 0, 0.34]), plus(snout, [0, -0.02, 0.78]))),
    ...onBoth(
      'bone',
      'head',
      ...several(4, (i) =>
        spike(plus(snout, [0.01, 0, 0.18 + i * 0.13]), plus(snout, [0.085, -0.01, 0.1 + i * 0.13]), 0.018),
      ),
    ),
    plumage(
      'stripe',
      ['hips', 'chest'],
      several(8, (i) =>
        blade([0, 1.24, 0.36 - i * 0.11], [0, 1.66 - (i - 3) ** 2 * 0.02, 0.18 - i * 0.13], 0.07, [1, 0, 0]),
      ),
    ),
    plumage(
      'stripe',
      'tail_3',
      several(6, (i) => blade([0, 1.2, -1.7 - i * 0.05], [0, 1.72 - i * 0.2, -2.2 - i * 0.06], 0.09, [1, 0, 0])),
    ),
  ];
  // The overrides come after the spread, so the shared beast colours fill in everything but the
  // scales and stripes.
  const palette = {
    ...beastColors,
    scale: coat(0x3c6c5c, 0x70a884, 0xb0d0a0, 0xf0ecc0),
    stripe: coat(0x2c7878, 0x50b8b0, 0xc8f0c8),
  };
  // Speed and seconds belong together in each gait: 2.5 × 0.8 gives 2 units of ground for a cycle,
  // 7 × 0.52 gives 3.64. Changing one alone changes the stride.
  return {
    pieces: sculpt(parts, rig),
    rig,
    palette,
    clips: runnerClips(rig, { speed: 2.5, seconds: 0.8, stance: 0.5 }, { speed: 7, seconds: 0.52, stance: 7 / 24 }),
  };
}

/**
 * The widow builder takes the measurements and a function that returns extra parts. The globe has
 * radius 0.2 around height 0.56, so its crown is near 0.76, and the two silk cords peak at 0.77
 * and 0.76 to lie across it. Change the globe and the cords need new heights.
 */
const widowling = () => {
  const figure = widow(
    {
      spider: spiderOf(0.62, 0.34),
      globe: [0, 0.56, -0.17],
      radius: 0.2,
      stout: 1.25,
      eyes: 1.7,
      shell: [0x54683c, 0x94a864, 0xdce0a0],
    },
    () =>
      on(
        'silk',
        'belly',
        cord(0.014, [0.2, 0.6, -0.16], [0, 0.77, -0.14], [-0.2, 0.6, -0.16]),
        cord(0.014, [0.14, 0.62, -0.32], [0, 0.76, -0.24], [-0.14, 0.62, -0.32]),
      ),
  );
  // Figure and palette are both copied, with the mark replaced after the spread. The pieces, rig
  // and clips pass through as the widow builder made them.
  return { ...figure, palette: { ...figure.palette, mark: WITCHLIGHT } };
};

/** The graveyard slid into the marsh, and got up as one man with the silt dried on him. */
export const siltBulwark = () =>
  ogre({
    colors: {
      skin: coat(0xb08c68, 0xe8c8a0, 0xfce8cc),
      fur: 0xd8b888,
      stone: coat(0xb0a490, 0xe4dccc, 0xfcf8ec),
      eye: WITCHLIGHT,
      weed: 0x68903c,
      steel: { colors: [0x7c8478], dark: 0.4, light: 1.5 },
    },
    build: { chest: 2.2, legs: 0.68 },
    parts: [
      ...[
        [0.1, 1.47, -0.14, 14],
        [-0.02, 1.53, -0.17, -5],
        [-0.13, 1.45, -0.14, -20],
      ].map(([x, y, z, lean]) =>
        on(
          'stone',
          'chest',
          placed(brick([0, 0, 0], [0.085, 0.15, 0.022], 0.012), [x, y, z], turn(-12, 0, lean)),
          placed(bead([0, 0.14, 0], [0.085, 0.07, 0.024], 9), [x, y, z], turn(-12, 0, lean)),
        ),
      ),
      weed('chest', [0.4, 0.2], ...ringOf(6, [0.21, 1.46, 0.15], 60, 300)),
      weed('head', [0.2, 0.3], ...ringOf(5, [0.09, 1.72, 0.1], 40, 320)),
      held(
        [
          ...made(
            'stone',
            placed(brick([0, 0, 0], [0.03, 0.17, 0.26], 0.02), [0.08, 0, -0.04]),
            placed(bead([0, 0, -0.24], [0.03, 0.17, 0.12], 9), [0.08, 0, -0.04]),
          ),
          ...made('dark', brick([0.114, 0, -0.1], [0.004, 0.08, 0.012]), brick([0.114, 0, -0.1], [0.004, 0.012, 0.1])),
        ],
        'l',
      ),
      held([
        ...made('wood', rod([0, -0.14, 0], [0, 0.5, 0], 0.026)),
        ...made('stone', placed(brick([0, 0, 0], [0.05, 0.13, 0.09], 0.03), [0, 0.56, 0])),
      ]),
    ],
  });

/** His second mouth is the one that he eats with. Pink as what lives in drains. */
export const devourer = () =>
  troll({
    colors: {
      skin: { colors: [0xd87c64, 0xffb49c, 0xffd8c4, 0xfff0e4], dark: 0.42 },
      mane: 0xf4c89c,
      maw: 0x9c2c40,
      cloth: 0x5c5038,
      weed: 0x547c34,
      hex: WITCHLIGHT,
    },
    build: { waist: 2.1, chest: 1.75, belly: 0.2, legs: 0.74, legGirth: 1.7, armGirth: 1.7, arms: 1.4 },
    parts: [
      on('maw', trunkWeights, bead([0, 1.2, 0.15], [0.1, 0.062, 0.045], 10)),
      on('dark', trunkWeights, bead([0, 1.2, 0.172], [0.068, 0.036, 0.03], 9)),
      on(
        'bone',
        trunkWeights,
        ...several(8, (i) =>
          spike([(i - 3.5) * 0.026, 1.25 - (i - 3.5) ** 2 * 0.0025, 0.195], [(i - 3.5) * 0.024, 1.205, 0.215], 0.013),
        ),
        ...several(7, (i) =>
          spike([(i - 3) * 0.026, 1.15 + (i - 3) ** 2 * 0.003, 0.195], [(i - 3) * 0.024, 1.195, 0.215], 0.013),
        ),
      ),
      weed('chest', [0.5, 0.3], ...ringOf(6, [0.2, 1.42, 0.16], 80, 280)),
      weed('head', [0.26, 0.3], ...ringOf(4, [0.09, 1.72, 0.1], 80, 280)),
      necklace(torso, 'bone', 0.016, 0.15),
      shinWraps('cloth'),
    ],
  });

/** Sings until it is struck, and for a little after. */
const choirThrall = () =>
  drowned({
    colors: {
      cloth: 0xe0e4d8,
      skin: { colors: [0x8cb0a8, 0xc8e0d8, 0xe8f0ec, 0xd0d0e0], dark: 0.42 },
      hex: WITCHLIGHT,
    },
    build: { belly: 0, waist: 0.8, chest: 0.85, head: 1.35, arms: 1.2, legs: 0.92 },
    bearing: { ...hunched(2, 6), armL: [-90, 10, 10], armR: [-90, 10, 10], head: [-26, 0, 8] },
    parts: [
      atop('dark', bead([0, 1.56, 0.09], [0.032, 0.05, 0.024], 9)),
      tunic(torso),
      skirt({ ...robe, width: 0.2, depth: 0.18, reach: 0.6, torn: 0.4 }, 'cloth', null),
      on('linen', 'chest', band([0, 1.47, 0], 0.11, 0.02, 0.012)),
      trousers('skin'),
      clawedFeet('skin', 0.02),
    ],
  });

/** Still under water, wherever she stands: her hair and her veil float. The frame behind her held the marsh's bells. */
function drownedCanticle(): Figure {
  // Thirteen locks fan around the back of the head and leave the face free. Each is a horn through
  // four points, and the points climb as they go outward, which makes the hair drift up instead of
  // hanging.
  const hair = several(13, (i) => {
    // The seventh lock has angle 0 and sits straight behind; the outermost reach 2.04 radians,
    // about 117 degrees, to either side.
    const angle = (i - 6) * 0.34;
    // Here the cosine is subtracted, so angle 0 puts the root at depth -0.1, the farthest back,
    // and the outer locks come round toward the front.
    const root = [0.1 * sin(angle), 1.74, -0.05 - 0.05 * Math.cos(angle)];
    // The sideways reach grows with the sine of the angle, so the middle lock rises almost
    // straight while the outer ones spread. The offsets of 3 and 7 give each wobble a different
    // input, so a lock's sway and height don't shift in step.
    return horn(
      0.036,
      root,
      plus(root, [0.16 * sin(angle), 0.2, -0.04]),
      plus(root, [0.3 * sin(angle) + 0.05 * stray(i), 0.42 + 0.06 * stray(i + 3), 0.02]),
      plus(root, [0.44 * sin(angle), 0.62 + 0.1 * stray(i + 7), -0.08]),
    );
  });
  // The given x and y mark the middle of the bell's mouth, which is also the point it tilts and
  // scales about. The tilt follows the side it hangs on: -15 degrees at x -0.5, 9 at x 0.3. The
  // fixed depth keeps the bells against the frame behind her.
  const bell = (x: number, y: number, size: number) =>
    placed(
      vessel([0, 0, 0], [0.11, 0], [0.09, 0.04], [0.06, 0.15], [0.02, 0.2]),
      [x, y, -0.28],
      turn(0, 0, x * 30),
      size,
    );
  // Frame, bells and the weed hung on the frame all follow the chest, so they stay together when
  // she moves. Skirt and panel repeat the same width, depth and reach and must be changed as a
  // pair. In the cup, the glowing bead at 0.36 sits level with the rim at 0.12 + 0.245.
  return manlike({
    skin: 0xc0d8cc,
    colors: {
      cloth: 0x3c6c70,
      cape: coat(0x68a098, 0xb0dcc8, 0xf0fff0),
      gold: BRONZE,
      hair: coat(0x1c3c38, 0x3c7c68, 0x88c8a0),
      iris: WITCHLIGHT,
      wood: 0x6c5c48,
      hex: WITCHLIGHT,
      weed: 0x588c48,
      lip: { colors: [0x3c5860] },
    },
    build: { trunk: 1.12, waist: 0.86, armGirth: 0.85, chest: 1.02 },
    parts: [
      faceParts({ female: true, cheeks: 0.82, worry: 1, droop: 0.3 }),
      atop('dark', bead([0, 1.566, 0.09], [0.02, 0.032, 0.02], 8)),
      hairParts('crop'),
      on('hair', 'head', ...hair),
      on(
        'wood',
        'chest',
        ...eitherSide((k) => rod([k * 0.1, 1.12, -0.24], [k * 0.62, 2.02, -0.3], 0.034, 0.026)),
        cord(0.03, [-0.7, 1.94, -0.3], [0, 2.06, -0.3], [0.72, 1.9, -0.3]),
      ),
      on('gold', 'chest', bell(-0.5, 1.72, 1.1), bell(0.52, 1.66, 1.35), bell(0.3, 1.8, 0.8)),
      weed('chest', [0.5, 0.4], [0.6, 1.96, -0.3], [-0.6, 1.98, -0.3], [-0.3, 2.02, -0.3]),
      tunic(torso),
      mantle('cape', 1.35, 0.07),
      cape(1.35, 'cape', null, 0.4),
      skirt({ width: 0.5, depth: 0.46, reach: 1, torn: 0.16 }, 'cloth', 'cape'),
      panel({ width: 0.5, depth: 0.46, reach: 1 }, 'cape', 0.34, 0.9),
      weed('hips', [0.7, 0.5], ...ringOf(6, [0.2, 1, 0.17], 30, 390)),
      belt('gold', 0.026, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(
        [
          ...made('wood', rod([0, -0.1, 0], [0, 0.14, 0], 0.016)),
          ...made('gold', vessel([0, 0.12, 0], [0.03, 0], [0.075, 0.04], [0.095, 0.16], [0.15, 0.24], [0.13, 0.245])),
          ...made('hex', bead([0, 0.36, 0], 0.035, 7)),
        ],
        'r',
        { size: 1.25 },
      ),
    ],
  });
}

/**
 * She goes through the person builder instead of the monster bodies, so face, skin, eyes and hair
 * are given as settings and not as parts.
 */
const edda = () =>
  personFigure({
    face: { female: true, nose: 1.2, cheeks: 1.1, age: 0.55, brows: 'heavy', smirk: 0.7 },
    skin: skinTones.brown,
    eyes: 0x8a6a3a,
    hair: ['tied', 0x8c8880],
    colors: { cloth: 0x8c7c40, cape: 0x4c7c58, trousers: 0x50483c, reed: REED },
    build: { chest: 1.08, waist: 1.08, armGirth: 1.15 },
    // The clothes come from a function because tunic and strap are cut to the trunk it is handed.
    // The other clothed figures here use the imported torso instead.
    wears: (t) => [
      reedHat('reed'),
      tunic(t),
      strap(t),
      scarf('cape'),
      mantle('reed', 0.95, 0.034),
      skirt(knee, 'cloth', 'leather'),
      belt(),
      cape(0.7, 'cape', null, 0.1),
      sleeves('long', 'cloth', 'leather'),
      hands(),
      bracers('leather'),
      legsAndBoots(0.42),
      held(fishSpear(), 'r', { size: 1.05 }),
    ],
  });

/** Cracked, still hung in its yoke, and swinging by itself, which has kept its silver bright. */
function tollingBell(): Figure {
  // The joints form a chain, with positions measured from the ground. The base carries the yoke
  // and stands still while the bell swings, the mid joint lies at the yoke beam's height of 1.72,
  // and the head joint at 1.6 carries the clapper. Since the head hangs below mid, the clapper
  // takes on the bell's swing before its own turn is added.
  const rig = makeRig(
    { root: [null, [0, 0, 0]], base: ['root', [0, 0.1, 0]], mid: ['base', [0, 1.72, 0]], head: ['mid', [0, 1.6, 0]] },
    {},
  );
  // Pairs of radius and height, from the lip up to the crown. The last radius is 0.001 and not 0,
  // so the top ring keeps separate points.
  const profile = [
    [0.5, 0.36],
    [0.54, 0.4],
    [0.44, 0.62],
    [0.36, 1.1],
    [0.3, 1.42],
    [0.16, 1.56],
    [0.001, 1.58],
  ];
  // Six points climb the wall of the bell, and the glowing crack is drawn between neighbours. The
  // height goes from 0.42 to 1.27.
  const crack = several(6, (i) => {
    const y = 0.42 + i * 0.17;
    // Narrows with height to stay close to the profile: at height 1.1 it gives 0.37 where the
    // bell's wall is at 0.36. A new profile needs a new slope here.
    const radius = 0.55 - i * 0.045;
    // The points alternate between 0.21 and 0.39 radians, which gives the crack its jagged line.
    const angle = 0.3 + 0.09 * (i % 2 ? 1 : -1);
    // Sine for x and cosine for z put angle 0 at the front, so the crack runs just to one side of
    // the middle.
    return [radius * sin(angle), y, radius * Math.cos(angle)];
  });
  // The bone named for each group decides what moves: the shell, its bands and the crack swing on
  // mid, the clapper on head, and yoke, legs and weed stay with the base. Six crack points make
  // five strokes, and each stroke is thinner than the one below, from 0.022 to 0.01. A sixth
  // stroke would read past the last point.
  const parts = [
    shaped('bell', 'mid', () => lathe(profile, 16), {
      // Over the bell's heights this runs from 0.38 at the mouth to 0.99 at the crown. A bell
      // taller than 1.6 would push it over 1.
      tone: ({ y }) => 0.2 + 0.5 * y,
      // Normals that point up or forward come out lighter and those that point down darker, with
      // the result staying between about 0.44 and 0.8.
      shade: ({ normal }) => 0.62 + 0.16 * normal[1] + 0.08 * normal[2],
    }),
    ...on('gold', 'mid', band([0, 0.46, 0], 0.53, 0.03, 0.02), band([0, 1.2, 0], 0.345, 0.024, 0.018)),
    ...on('hex', 'mid', ...several(5, (i) => zigzag(crack[i], crack[i + 1], 0.022 - i * 0.003, 0.008, 2))),
    ...on('dark', 'head', rod([0, 1.4, 0], [0, 0.42, 0], 0.03), bead([0, 0.36, 0], 0.1, 8)),
    ...on(
      'wood',
      'base',
      brick([0, 1.72, 0], [0.66, 0.075, 0.09], 0.03),
      ...eitherSide((k) => [
        rod([k * 0.58, 0.12, 0.24], [k * 0.56, 1.76, 0], 0.05),
        rod([k * 0.58, 0.12, -0.24], [k * 0.56, 1.76, 0], 0.05),
        brick([k * 0.58, 0.05, 0], [0.05, 0.05, 0.32]),
      ]),
    ),
    ...on('gold', 'mid', ...[-0.12, 0.12].map((x) => band([x, 1.62, 0], 0.03, 0.08))),
    ...weed('base', [0.4, 0], [0.5, 1.66, 0.09], [-0.42, 1.66, 0.09], [-0.56, 1.66, -0.09]),
  ];
  // Time runs from 0 to 1, and a full sine wave ends where it began, so the clip loops without a
  // jump. The clapper turns against the bell, 1.6 times as far and 0.9 radians late, so it seems
  // to lag and strike. At a swing of 22 its own turn reaches 35.2 degrees.
  const swung =
    (far: number): LooseMotion =>
    (t) => ({
      move: [0, 0, 0],
      turns: { mid: turn(far * sin(2 * PI * t)), head: turn(-far * 1.6 * sin(2 * PI * t - 0.9)) },
    });
  // Pairs of time and degrees: it is down to 84 by 0.55, rebounds to 76 at 0.7 and settles at 82.
  const fall = curve([0, 0], [0.55, 84], [0.7, 76], [1, 82]);
  // Walking is the idle swing made wider and twice as quick. The factor (1 - t) lets the struck
  // and dying swings fade to zero by the end, so a hit hands back to rest without a jerk. In death
  // the base tips over with yoke and all, while the bell still rocks inside it.
  const clips = looseClips(rig, {
    Idle: [2.2, 24, swung(22)],
    Walk: [1.1, 20, swung(34)],
    Hit: [0.5, 14, (t) => ({ move: [0, 0, 0], turns: { mid: turn(18 * sin(4 * PI * t) * (1 - t)) } })],
    Death: [
      1,
      20,
      (t) => ({ move: [0, 0.05 * t, 0], turns: { base: turn(-fall(t)), mid: turn(20 * sin(3 * PI * t) * (1 - t)) } }),
    ],
  });
  // This palette has to be complete, because no shared body adds to it: the keys are those the
  // parts above ask for. A part with a new key needs an entry here.
  return {
    pieces: sculpt(parts, rig),
    rig,
    clips,
    palette: {
      bell: coat(0xdcd8d0, 0xfffcf4, 0xffffff),
      gold: dye(0xb89858),
      hex: WITCHLIGHT,
      dark: dye(0x3c3c38),
      wood: dye(0xd0c0a0),
      weed: dye(0x588c48),
    },
  };
}

/**
 * The keys are the names the figures are published under, and some differ from the function's
 * name. The silt giant and the devourer are also exported as functions, so a change to them can
 * reach beyond this table.
 */
export const rows = figureRows(
  {
    drowned_cantor: cantor,
    reedbound_acolyte: reedbound,
    spearjaw,
    mirefen_widowling: widowling,
    silt_bulwark: siltBulwark,
    sump_devourer: devourer,
    choir_thrall: choirThrall,
    drowned_canticle: drownedCanticle,
    edda_reedhand: edda,
    tolling_bell: tollingBell,
  },
  3,
);
