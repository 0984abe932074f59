// The two big men of the vale's woods.

import { hunched, monster } from '../creatures/biped';
import type { Figure } from '../kit/body';
import { bead } from '../kit/grids';
import { horn, rod } from '../kit/sketch';
import { armingShirt, bareChest, belt, cape, cuts, mantle, skirt } from '../people/garments';
import { halfHelm } from '../people/hats';
import { atop, atopBoth, crest } from '../people/headwear';
import { bareArms, boots, bracers, clawedFeet, hands, shoulderSpines, trousers } from '../people/limbs';
import { held, type Person, partsOf, skinTones } from '../people/person';
import { breastplate, greaves, pauldron } from '../people/plates';
import { greatAxe } from '../people/props';
import { skullAt, treeClub } from './trappings';

/** All belly, under the head and hide of a boar, with half a tree for a club. */
export function mogger(): Figure {
  // Describes a person, not yet a figure: partsOf turns him into parts further down, and monster
  // then gives him his bulk. The face is set here because it belongs to the person, while the
  // proportions of the body wait for build.
  const man: Person = {
    face: {
      jaw: 1.55,
      nose: 1.7,
      cheeks: 1.3,
      brows: 'heavy',
      eyes: 'narrow',
      mouth: 'frown',
      grin: 0.8,
      smirk: -1,
      quirk: 0.8,
    },
    hair: ['bald', 0x5a3424],
    // The boar's head is fitted over his own. Its snout ends at depth 0.22 with a radius of 0.052,
    // and the nose, 0.056 wide and centred at 0.225, caps that end, so shift them together. Ears,
    // tusks and eyes are given for one side and paired by atopBoth.
    wears: (t) => [
      atop(
        'fur',
        bead([0, 1.765, -0.03], [0.135, 0.1, 0.15], 9),
        rod([0, 1.78, 0.05], [0, 1.76, 0.22], 0.08, 0.052, 7),
      ),
      atop('nose', bead([0, 1.76, 0.225], [0.056, 0.046, 0.016])),
      atopBoth('fur', horn(0.05, [0.08, 1.81, -0.04], [0.15, 1.88, -0.05], [0.21, 1.89, -0.02])),
      atopBoth('bone', horn(0.02, [0.05, 1.73, 0.17], [0.12, 1.75, 0.22], [0.13, 1.86, 0.24])),
      atopBoth('dark', bead([0.066, 1.815, 0.085], 0.014, 5)),
      crest('dark', 0.09, 1.85),
      bareChest(t),
      mantle('fur', 1.1, 0.06),
      cape(0.6, 'fur', null, 0.3),
      skirt(cuts.rags, 'leather', null),
      belt('linen', 0.02, null),
      bareArms(),
      hands(),
      bracers('fur', 0.012),
      trousers(),
      clawedFeet('skin', 0.035),
      held(treeClub(), 'r', { size: 0.85 }),
    ],
  };
  // His whole outfit enters as one entry in parts. The fur colours set here serve the boar's head,
  // mantle, cape and bracers alike. A waist of 2.05 over a chest of 1.65 makes him all belly.
  return monster({
    parts: [partsOf(man)],
    skin: skinTones.tan,
    // A black boar's: the clearings round his camp are straw and dry leaves.
    colors: {
      fur: { colors: [0x141018, 0x2a2228, 0x4c4044] },
      nose: 0xd89a8c,
      trousers: 0x7c1c24,
      hair: 0x241c20,
      leather: 0x5c1c20,
    },
    bearing: hunched(12, 20),
    build: {
      legs: 0.74,
      trunk: 1.15,
      arms: 1.15,
      chest: 1.65,
      waist: 2.05,
      belly: 0.13,
      armGirth: 1.8,
      legGirth: 1.7,
      neck: 1.7,
      head: 1.25,
      hands: 1.5,
      feet: 1.3,
    },
  });
}

/** Tall, horned, and plated in what he took from the watch. */
export function gorrak(): Figure {
  // Takes the same road as mogger: a person first, then a monster's build around him.
  const man: Person = {
    face: { jaw: 1.35, nose: 1.3, brows: 'heavy', eyes: 'narrow', mouth: 'frown', worry: -1, age: 0.5 },
    hair: ['crop', 0x2e2624],
    beard: 'braided',
    // Shirt and breastplate are both cut from the same t, so they follow one body. Spreading
    // cuts.knee makes a copy, so the torn hem of 0.2 stays his own and the shared cut is
    // unchanged. The paint option gives the axe's wood the leather colour.
    wears: (t) => [
      halfHelm(null),
      atopBoth('bone', horn(0.042, [0.09, 1.74, 0], [0.22, 1.73, 0.02], [0.31, 1.83, 0.05], [0.28, 2.02, 0.08])),
      armingShirt(t),
      breastplate(t, 'steel', 'leather'),
      cape(1.1, 'cloth', null, 0.25),
      skirt({ ...cuts.knee, torn: 0.2 }, 'leather', null),
      belt('dark', 0.045, null),
      skullAt('hips', [0, 1.04, 0.14], 0.05),
      bareArms(),
      pauldron(1.3, true, 'steel', 'leather'),
      shoulderSpines('bone'),
      hands('leather'),
      bracers('steel', 0.016),
      trousers(),
      boots(),
      greaves(),
      held(greatAxe(), 'r', { size: 0.85, paint: { wood: 'leather' } }),
    ],
  };
  // Here the chest of 1.55 outdoes the waist of 1.2, so he tapers where mogger bulges, and
  // hunched(4, 8) keeps him far more upright than mogger's hunched(12, 20).
  return monster({
    parts: [partsOf(man)],
    skin: skinTones.tan,
    colors: { cloth: 0x9a2a28, trousers: 0x3a3434, steel: { colors: [0x70747c], dark: 0.36, light: 1.7 } },
    bearing: hunched(4, 8),
    build: {
      trunk: 1.15,
      arms: 1.12,
      chest: 1.55,
      waist: 1.2,
      armGirth: 1.6,
      legGirth: 1.35,
      neck: 1.4,
      hands: 1.3,
      feet: 1.15,
    },
  });
}
