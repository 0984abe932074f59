// The dead of the far lands: the burnt, the buried, the wrecked, and the one who still hunts.

import { coat } from '../creatures/beastFigure';
import { hunched, type Kin, monster, torso } from '../creatures/biped';
import { blade, plumage, strapRound } from '../creatures/hide';
import { antler } from '../creatures/stag';
import { type Figure, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, drape, hoop, joinShapes, placed } from '../kit/grids';
import { several, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, band, horn, made, on, onBoth, rod } from '../kit/sketch';
import { STAB } from '../people/acts';
import { armingShirt, belt, cape, collar, cuts, mantle, skirt, strap, trunkWeights, tunic } from '../people/garments';
import { curledHorns, hood, woollenCap } from '../people/hats';
import { atop, tricorn } from '../people/headwear';
import { boathook, oar } from '../people/lands/belongings';
import { boots, bootTops, bracers, clawedFeet, shinWraps, shoulderSpines, trousers } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, pauldron } from '../people/plates';
import { legsAndBoots } from '../people/workClothes';
import { armoury } from '../weapons/armoury';
import { shield } from '../weapons/fittings';
import { drowned } from './drowned';
import { skeleton } from './skeletons';
import { backBanner, barnacles, tongueOfFire } from './trappings';

/**
 * Builds seven undead and lists them by name in a table at the end. They come from two stocks:
 * most start from skeleton(), whose result goes through monster(), while the deckhand and the
 * warden start from drowned(), which does that step itself. Colours shared by a pair of figures
 * stand in constants, and the parts refer to them by swatch name, so a new value there changes
 * both figures at once. The cuts taken here are common garment shapes, copied with a spread
 * wherever a figure needs its own tear or width.
 */
const { robe, knee, rags, tails } = cuts;

/**
 * The order of the spreads matters. Everything in `kin` comes in first, then colors and parts are
 * written again as a blend of common and own; without that the caller's lists would replace the
 * common ones. Own colours come last and win. `kin.colors` may be left out, but `kin.parts` must
 * be a list, since spreading undefined into an array throws.
 */
const ashbone = (kin: Kin) =>
  monster(
    skeleton({
      ...kin,
      // Ash lies on them, or they would be lost on the black rock.
      colors: { bone: coat(0x2c2428, 0x585054, 0xa8a09c), hex: glow(0xff7828), cloth: 0xb03820, ...kin.colors },
      parts: [
        on('hex', 'chest', tongueOfFire([0, 1.17, 0.01], 0.24)),
        skirt(rags, 'cloth', null),
        belt('leather', 0.022, 'rust'),
        ...kin.parts,
      ],
    }),
  );

/**
 * The crest is three flames running back over the skull, each lower and smaller than the last:
 * heights 1.75, 1.738 and 1.702, sizes 0.24, 0.2 and 0.16. Squaring i makes the line fall away
 * faster towards the back.
 */
export const ashboneRaider = () =>
  ashbone({
    bearing: hunched(24, 10),
    parts: [
      atop('hex', ...several(3, (i) => tongueOfFire([0, 1.75 - i * i * 0.012, 0.03 - i * 0.06], 0.24 - i * 0.04))),
      shoulderSpines('bone'),
      shinWraps('cloth'),
      held(armoury.axe_a(), 'r', { size: 1.1, paint: { steel: 'rust', gold: 'rust' } }),
    ],
  });

/**
 * The two banners differ only in the sign of 18, which sets them apart to either side. The
 * hammer's own metals are all repainted as rust to match the pauldrons.
 */
const ashboneWarcaller = () =>
  ashbone({
    build: { chest: 1.25 },
    bearing: hunched(6, 8),
    parts: [
      curledHorns('white'),
      pauldron(1.1, true, 'rust', 'bone'),
      cape(0.8, 'cloth', null, 0.5),
      backBanner('cloth', 'hex', 1.25, 18, 0.15),
      backBanner('cloth', 'hex', 1.25, -18, 0.15),
      held(armoury.hammer_b(), 'r', { paint: { steel: 'rust', gold: 'rust', copper: 'rust' } }),
    ],
  });

/**
 * Worn by both the wight and the king. The king spreads it into a new object to add a cape colour,
 * so the wight's palette stays as it is. Steel is green here, so anything painted with that swatch
 * takes the tint.
 */
const BARROW = {
  cloth: 0xc0c8d4,
  gold: { colors: [0xc08848], dark: 0.4, light: 1.4 },
  steel: { colors: [0x58a090], dark: 0.4, light: 1.4 },
  hex: glow(0x98c8ff),
};
/**
 * Hung on the chest and not the head, so it stays put when the skull turns.
 */
const torc = () => on('gold', 'chest', band([0, 1.47, 0.01], 0.115, 0.016, 0.02));

/**
 * The left hand is set after the spread so that hunched() cannot replace it; it is the hand that
 * carries the shield. The two straps differ only in sign, which crosses them over the trunk.
 */
const barrowWight = () =>
  monster(
    skeleton(
      {
        colors: BARROW,
        bearing: { ...hunched(20, 4), handL: [30, 0, 0, 1] },
        parts: [
          hood('cloth', 0.05),
          torc(),
          tunic(torso),
          strap(torso, 1, 'linen', 0.03),
          strap(torso, -1, 'linen', 0.03),
          skirt({ ...robe, width: 0.22, depth: 0.2, torn: 0.4 }, 'cloth', null),
          belt('gold', 0.03, null),
          bracers('gold'),
          held(armoury.sword_a(), 'r', { size: 0.8, paint: { steel: 'gold' } }),
          held(shield('steel', 'gold', 'gold'), 'l', { size: 0.7 }),
        ],
      },
      true,
    ),
  );

/**
 * One crown point is drawn at the front and repeated seven times round, about 51 degrees apart.
 * The beard blades shorten outwards: their tips are at 1.14, 1.22 and 1.3, so the one nearest the
 * middle hangs lowest. plumage() gives a single part, hence the brackets that make it a list like
 * its neighbours.
 */
const barrowKing = () =>
  monster(
    skeleton(
      {
        colors: { ...BARROW, cape: 0x485898 },
        build: { chest: 1.4, waist: 1.2, armGirth: 1.3, trunk: 1.1 },
        bearing: hunched(4, 8),
        parts: [
          atop(
            'gold',
            band([0, 1.73, -0.005], 0.108, 0.024, 0.012),
            around(7, horn(0.028, [0, 1.73, 0.105], [0, 1.88, 0.125], [0, 2.06, 0.2])),
          ),
          [
            plumage(
              'cloth',
              'head',
              several(3, (i) =>
                blade(
                  [0.01 + i * 0.025, 1.53, 0.09 - i * 0.02],
                  [0.01 + i * 0.03, 1.14 + i * 0.08, 0.2],
                  0.03,
                  [0, 0, 1],
                ),
              ),
            ),
          ],
          torc(),
          armingShirt(torso),
          breastplate(torso, 'steel', 'gold'),
          pauldron(1.3, true, 'gold', 'steel'),
          collar('cape', 0.24, 0.9),
          cape(1.3, 'cape', null, 0.3),
          skirt({ ...robe, torn: 0.25 }, 'cloth', null),
          belt('gold', 0.04, null),
          bracers('gold', 0.012),
          held(armoury.sword_b(), 'r', { size: 1.25, paint: { steel: 'gold' } }),
        ],
      },
      true,
    ),
  );

/** Red, and under black kelp: the downs are green, the sky over the bay is blue. */
const SAILCLOTH = { cloth: 0xf0dcb8, cape: 0xb02434, weed: 0x1c2028, trousers: 0x342430 };

/**
 * The two stripes are bands laid round the torso at 1.16 and 1.26. They use trunkWeights so that
 * they bend with the trunk and do not stay stiff on one joint.
 */
const drownedDeckhand = () =>
  drowned({
    colors: SAILCLOTH,
    build: { belly: 0.02, waist: 0.95 },
    bearing: { ...hunched(20, 8), head: [-16, 0, 18] },
    parts: [
      woollenCap('cape'),
      tunic(torso),
      ...[1.16, 1.26].map((y) => on('cape', trunkWeights, strapRound(torso, [0, y, 0], [0, 1, 0], 0.04, 0.02))),
      skirt(rags, 'cloth', null),
      belt('leather', 0.014, null),
      trousers(),
      clawedFeet('skin', 0.02),
      held(oar(), 'r', { size: 0.75 }),
    ],
  });

/** The stump of his mast is still lashed to his back, and he bears the wheel for a shield. */
function wreckWarden(): Figure {
  // Modelled lying flat, then turned by 90 degrees so that it stands on edge with its axle along
  // x. The rim is at 0.2 and the spokes reach 0.31, and the 0.11 that stands out makes the
  // handles.
  const wheel = placed(
    joinShapes(hoop(0.2, 0.018, 0.03), around(8, rod([0, 0, 0], [0, 0, 0.31], 0.014, 0.02)), bead([0, 0, 0], 0.05)),
    [0.07, 0, 0],
    turn(0, 0, 90),
  );
  // Here u runs across and v runs down. The top edge falls from 2.24 to 2.08, the same slope as
  // the yard it hangs from, so moving one means moving the other. The sine in u makes the foot
  // ragged, with drops between 0.42 and 0.82, and the sine in v bellies the cloth backwards by up
  // to 0.1 halfway down, while both ends stay at z -0.22.
  const sail = (u: number, v: number) => [
    0.5 * (2 * u - 1),
    2.16 - 0.16 * (u - 0.5) - v * (0.62 + 0.2 * Math.sin(u * 22)),
    -0.22 - 0.1 * Math.sin(Math.PI * v),
  ];
  // Mast, yard and sail all hang on the chest, so they lean as one piece when he moves. The mast
  // ends at 2.36, well above the yard. The sail has one fixed shade all over, so its folds show by
  // shape alone.
  return drowned({
    colors: SAILCLOTH,
    build: { chest: 1.55, waist: 1.45, belly: 0.06, armGirth: 1.6, legGirth: 1.4, trunk: 1.1, hands: 1.4 },
    bearing: { ...hunched(12, 10), handL: [30, 0, 0, 1] },
    parts: [
      tricorn('cape', 'rust'),
      tunic(torso, 'cape'),
      barnacles('clavicle.r', [-0.2, 1.46, 0], 0.05, 7),
      skirt({ ...tails, torn: 0.3 }, 'cape', null),
      belt('leather', 0.04, 'rust'),
      legsAndBoots(0.42),
      on(
        'wood',
        'chest',
        rod([0, 1.05, -0.17], [0, 2.36, -0.19], 0.04, 0.028),
        rod([-0.56, 2.25, -0.21], [0.56, 2.07, -0.21], 0.018),
      ),
      [shaped('cloth', 'chest', () => drape(sail, [0, 1], [0, 1], 14, 3, 0.01), { shade: () => 0.66 })],
      held(made('wood', wheel), 'l'),
      held(boathook(), 'r', { size: 0.7, paint: { steel: 'rust' } }),
    ],
  });
}

/**
 * He is whitened through the palette: leather, rust and fur keep their swatch names but get pale
 * colours, so ordinary boots and belts need no special version. The spear maps steel to hex, which
 * makes its head glow, and the attack is set to STAB for that weapon. On the horn in his left hand
 * the gold ring, at 0.078, is just wider than the mouth, at 0.075, and so sits round it.
 */
const paleHuntsman = () =>
  monster(
    skeleton({
      // All of him is pale, to his boots.
      colors: {
        bone: 0xf8fcff,
        cloth: 0xd8e4f8,
        cape: 0xf0f6ff,
        fur: 0xf8fcff,
        leather: 0xb4c0dc,
        rust: 0xc8d0e4,
        hex: glow(0x90ffe0),
      },
      build: { trunk: 1.12, arms: 1.12, chest: 1.15 },
      bearing: hunched(8, 8),
      attack: STAB,
      parts: [
        hood('cape', 0.1),
        onBoth(
          'bone',
          'head',
          ...antler(
            0.028,
            [
              [0.07, 1.78, 0],
              [0.22, 1.9, -0.04],
              [0.42, 2.02, -0.06],
              [0.48, 2.32, -0.02],
            ],
            [
              [0.2, 0, 0.18, 0.14],
              [0.45, -0.04, 0.28, 0.04],
              [0.65, 0.2, 0.1, 0],
            ],
          ),
        ),
        mantle('fur', 1.35, 0.06),
        cape(1.2, 'cape', null, 0.45),
        strap(torso),
        skirt({ ...knee, torn: 0.3 }, 'cloth', null),
        belt('leather', 0.025, 'rust'),
        bracers(),
        boots('leather', 0.42),
        bootTops(),
        held(
          [
            ...made('bone', horn(0.075, [0, 0.34, -0.16], [0, 0.2, -0.02], [0, 0, 0], [0, -0.16, -0.08])),
            ...made('gold', placed(hoop(0.078, 0.014, 0.008), [0, 0.33, -0.15], turn(-45))),
          ],
          'l',
        ),
        held(armoury.spear_a(), 'r', { size: 0.85, paint: { wood: 'leather', steel: 'hex' } }),
      ],
    }),
  );

/**
 * The values are the makers themselves, not called here. A figure missing from this list is not
 * among the exported rows, even if its maker is exported.
 */
export const rows = figureRows(
  {
    ashbone_raider: ashboneRaider,
    ashbone_warcaller: ashboneWarcaller,
    barrow_wight: barrowWight,
    barrow_king: barrowKing,
    drowned_deckhand: drownedDeckhand,
    wreck_warden: wreckWarden,
    pale_huntsman: paleHuntsman,
  },
  2,
);
