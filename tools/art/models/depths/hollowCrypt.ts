// Who lies in the crypt under the vale, and who calls them: bone and candlelight on slate.

import { coat } from '../creatures/beastFigure';
import { hunched, manlike, monster, torso } from '../creatures/biped';
import { onSkin } from '../creatures/quadruped';
import { spiderOf } from '../creatures/spiderRig';
import { antler } from '../creatures/stag';
import { widow } from '../creatures/widows';
import { skeleton } from '../foes/skeletons';
import { skullAt, tongueOfFire } from '../foes/trappings';
import type { Figure } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, placed, plate } from '../kit/grids';
import { eitherSide, plus, several, stray, times, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { band, cord, horn, links, made, on, onBoth, rod, spike } from '../kit/sketch';
import { belt, cape, collar, cuts, mantle, panel, scarf, skirt, strap, tunic } from '../people/garments';
import { hood, tallHat } from '../people/hats';
import { atop } from '../people/headwear';
import { spade } from '../people/lands/belongings';
import { shinWraps, sleeves } from '../people/limbs';
import { fixed, held } from '../people/person';
import { lantern, shaft } from '../weapons/fittings';

/**
 * Builds the five inhabitants of the crypt as figure recipes and hands them to figureRows under
 * their row names. Four dress a skeleton in garments, ornaments and a held thing, then pass it
 * through monster or manlike; the spider starts from widow instead and has its palette amended
 * afterwards. Parts name their paint by key, so a key used in a part has to be found among the
 * figure's colours. Worn parts are given in whole-body coordinates, with y up and z towards the
 * face, while held things are built round the hand at zero.
 */
const { robe, tails } = cuts;

/** Still half in his winding sheet, with his own grave marker for a club. */
const shambler = () =>
  monster(
    skeleton({
      colors: { linen: 0xd8d4c0, cloth: 0xb8c4c4, wood: 0x8a7050 },
      build: { arms: 1.12, hands: 1.2 },
      bearing: { ...hunched(36, 10), head: [-34, 0, 20], armL: [-64, 0, 6], footR: [0.02, 0, -0.06, 0, -24] },
      parts: [
        hood('cloth', 0.5),
        strap(torso, 1, 'linen', 0.034),
        strap(torso, -1, 'linen', 0.03),
        skirt({ ...robe, width: 0.21, depth: 0.18, reach: 0.62, torn: 0.5 }, 'cloth', null),
        belt('linen', 0.02, null),
        shinWraps('linen'),
        held(
          made(
            'wood',
            brick([0, 0.3, 0], [0.022, 0.46, 0.045]),
            brick([0, 0.52, 0], [0.024, 0.045, 0.2]),
            spike([0, 0.76, 0], [0, 0.9, 0], 0.05),
          ),
        ),
      ],
    }),
  );

/** There is nothing under the tall cowl, nor behind the hole in the robe, but a small cold light. */
const hollowAcolyte = () =>
  manlike(
    skeleton(
      {
        colors: { cloth: 0x7a4494, cape: 0x4c2c68, hex: glow(0xc890ff), linen: 0xd8c8e0 },
        parts: [
          hood('cape', 0.02),
          atop('cape', placed(horn(0.15, [0, 0, 0], [0, 0.2, -0.01], [0, 0.46, -0.06]), [0, 1.74, -0.015])),
          atop('dark', bead([0, 1.64, 0.045], [0.088, 0.112, 0.075], 9)),
          atop('hex', ...eitherSide((k) => bead([k * 0.036, 1.655, 0.118], [0.015, 0.009, 0.008], 6))),
          collar('cape', 0.14, 0.7),
          tunic(torso),
          on('dark', 'chest', bead([0, 1.27, 0.1], [0.062, 0.08, 0.04], 9)),
          on('hex', 'chest', bead([0, 1.27, 0.135], [0.02, 0.03, 0.012], 6)),
          skirt({ ...robe, torn: 0.2 }, 'cloth', null),
          panel(robe, 'cape', 0.2, 0.85),
          belt('linen', 0.016, null),
          sleeves('bell', 'cloth', 'cape'),
          held([
            shaft(-1, 0.62),
            ...made(
              'linen',
              band([0, 0.64, 0], 0.05, 0.02),
              ...several(3, (i) => rod([0, 0.6, 0], [0, 0.84, (i - 1) * 0.13], 0.014)),
            ),
            ...several(3, (i) => made('hex', tongueOfFire([0, 0.84, (i - 1) * 0.13], 0.13))).flat(),
          ]),
        ],
      },
      true,
    ),
  );

/** Frost on black legs, and a dead man's ribs closed over what she carries. */
function bonechillWidow(): Figure {
  // Shared by the shell and by the ribs, which are measured from this centre. The spikes and the
  // skull are typed as plain coordinates, so they must be moved by hand if it changes.
  const globe = [0, 0.82, -0.36];
  // The second argument is a callback because the ribs need the abdomen's real surface, which
  // depends on the radius and stoutness given here.
  const figure = widow(
    { spider: spiderOf(1.02, 0.6), globe, radius: 0.34, stout: 1.35, eyes: 1.3, shell: [0x5a7c98, 0xa0c4dc, 0xf0faff] },
    (abdomen) => [
      ...onBoth(
        'bone',
        'belly',
        ...several(5, (i) => {
          // Finds one point of rib i. The search starts on the globe's long axis, from 0.2 ahead
          // of the centre at i = 0 to 0.28 behind it at i = 4, and leaves with no z part, so a rib
          // stays close to one upright plane.
          const way = (out: number, up: number) => {
            // The surface's own outward direction is renamed, since out is already the sideways
            // share of the search direction.
            const { at, out: off } = onSkin(abdomen, plus(globe, [0, 0, 0.2 - i * 0.12]), [out, up, 0]);
            // Lifted off the skin by more than the cord's 0.026, or the ribs would sink into the
            // shell.
            return plus(at, times(off, 0.06));
          };
          // Runs from just beside the spine, over the shoulder and the flank, to a little under
          // the belly. Only positive x is drawn; onBoth supplies the other half of the cage, which
          // stays open beneath.
          return cord(0.026, way(0.02, 1), way(0.7, 0.7), way(1, 0), way(0.8, -0.6));
        }),
      ),
      ...on(
        'bone',
        'belly',
        ...several(6, (i) => spike([0, 1.16 - 0.02 * i, 0 - i * 0.11], [0, 1.4 - 0.02 * i, -0.08 - i * 0.12], 0.045)),
      ),
      ...skullAt('belly', [0, 0.98, 0.02], 0.13),
    ],
  );
  // The spread comes first so that these three keys win over the widow's own. The ribs and spikes
  // are painted with bone, so that key has to remain.
  return {
    ...figure,
    palette: {
      ...figure.palette,
      mark: glow(0x78c8ff),
      ember: glow(0xc8f0ff),
      bone: coat(0x9c9484, 0xdcd4bc, 0xf8f4e4),
    },
  };
}

/** He buried all the others. His coffin is ready: he carries it. */
function sextonMarrow(): Figure {
  // The rim in order, foot first: 0.18 wide at the foot, 0.34 at the shoulders and 0.2 at the
  // head, over a height of 1.2. The points must follow one another round the edge, and each has
  // its mirror in x.
  const outline = [
    [-0.09, -0.62],
    [0.09, -0.62],
    [0.17, 0.3],
    [0.1, 0.58],
    [-0.1, 0.58],
    [-0.17, 0.3],
  ];
  // Modelled upright round its own zero and hung on the chest later by fixed. The gold cross sits
  // at negative z because that side faces away from his back once the coffin is worn.
  const coffin = [
    ...made('wood', placed(plate(outline, 0.07, 0.94), [0, 0, 0], turn(0, 90))),
    ...made('gold', brick([0, 0.2, -0.08], [0.018, 0.2, 0.012]), brick([0, 0.27, -0.08], [0.09, 0.02, 0.012])),
  ];
  // The lantern's glass is repainted with the flame key and the spade's iron with steel, so flame
  // must stay among the colours. The chain starts behind one shoulder, crosses the breast at z
  // 0.13 and ends behind the other side, as if it bore the coffin.
  return monster(
    skeleton({
      // In sackcloth: the vault is dark and blue.
      colors: { cloth: 0xf0d8a4, cape: 0xd8a860, wood: 0xb87c48, gold: { colors: [0xe8b860] }, flame: glow(0xffb850) },
      build: { chest: 1.15, arms: 1.1, trunk: 1.06 },
      bearing: { ...hunched(26, 8), handL: [40, 74, 0, 1], armL: [-30, 0, 14] },
      parts: [
        tallHat('cape', 'cloth'),
        atop('cape', band([0, 1.94, -0.014], 0.12, 0.05, 0.012)),
        scarf('cloth'),
        tunic(torso, 'cape'),
        skirt({ ...tails, reach: 0.74, torn: 0.3 }, 'cape', null),
        belt('leather', 0.03, 'gold'),
        sleeves('long', 'cape', 'cloth'),
        fixed(coffin, 'chest', [0, 1.28, -0.24], turn(-6, 0, 12), 1.15),
        on('rust', 'chest', links(12, 0.03, [0.16, 1.46, -0.12], [0.04, 1.32, 0.13], [-0.16, 1.14, -0.06])),
        held(lantern('gold'), 'l', { size: 1.3, paint: { glass: 'flame' } }),
        held(spade(), 'r', { size: 1.1, paint: { iron: 'steel' } }),
      ],
    }),
  );
}

/** Antlers, a black cope as wide as a door, and a staff on which the called ones hang. */
function morthen() {
  // One antler only, on the side of positive x; onBoth mirrors it. Its beam starts at 1.78, on the
  // skull, and climbs to 2.36, so a change to the head's height has to be repeated here.
  const rack = antler(
    0.032,
    [
      [0.06, 1.78, 0],
      [0.22, 1.92, -0.06],
      [0.46, 2.02, -0.08],
      [0.56, 2.36, 0],
    ],
    [
      [0.22, 0.02, 0.22, 0.14],
      [0.45, -0.05, 0.32, 0.04],
      [0.7, 0.22, 0.14, 0.02],
      [0.85, -0.06, 0.2, 0.06],
    ],
  );
  // Skirt and front panel carry the same width and depth, or the panel would part from the cloth
  // under it. On the staff, thread and skull share the z of 0.02 + i * 0.11, and the skull sits
  // 0.06 below the thread's end before its jitter: for i = 2 the thread stops at 0.78 and the
  // skull hangs near 0.72. The skulls are lists of parts, hence the flat().
  return manlike(
    skeleton(
      {
        colors: { bone: 0xe8e0c8, cloth: 0x6a3488, cape: 0x352848, gold: { colors: [0xa8a070] }, hex: glow(0x98f070) },
        build: { trunk: 1.12, chest: 1.25, hands: 1.15 },
        parts: [
          onBoth('bone', 'head', ...rack),
          collar('cape', 0.26, 1),
          mantle('cape', 1.7, 0.075),
          tunic(torso),
          on(
            'bone',
            'chest',
            ...several(4, (i) =>
              cord(0.011, [-0.12, 1.42 - i * 0.05, 0.08], [0, 1.36 - i * 0.06, 0.15], [0.12, 1.42 - i * 0.05, 0.08]),
            ),
          ),
          cape(1.26, 'cape', 'gold', 0.12),
          skirt({ width: 0.46, depth: 0.42, reach: 1, torn: 0.16 }, 'cape', null),
          panel({ ...robe, width: 0.46, depth: 0.42 }, 'cloth', 0.32, 0.95),
          belt('gold', 0.03, null),
          sleeves('bell', 'cloth', 'cape'),
          held([
            shaft(-0.64, 0.84, 0.026),
            ...made(
              'bone',
              horn(0.04, [0, 0.8, 0], [0, 1.04, -0.12], [0, 1.2, 0.06], [0, 1.1, 0.28]),
              ...several(3, (i) =>
                rod([0, 1.08 - i * 0.02, 0.02 + i * 0.11], [0, 0.86 - 0.04 * i, 0.02 + i * 0.11], 0.006),
              ),
            ),
            ...several(3, (i) => skullAt('root', [0, 0.8 - 0.04 * i + 0.01 * stray(i), 0.02 + i * 0.11], 0.058)).flat(),
            ...made('hex', tongueOfFire([0, 1.12, -0.03], 0.3)),
          ]),
        ],
      },
      true,
    ),
  );
}

/**
 * The keys name the rows and need not match the functions, as crypt_sexton shows; morthen is
 * shorthand, so renaming that function would rename its row. Builders are passed uncalled.
 */
export const rows = figureRows(
  {
    crypt_shambler: shambler,
    hollow_acolyte: hollowAcolyte,
    bonechill_widow: bonechillWidow,
    crypt_sexton: sextonMarrow,
    morthen,
  },
  3,
);
