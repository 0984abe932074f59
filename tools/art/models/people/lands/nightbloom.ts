// The people of Moonrest wear pale things, so as to be seen by starlight.

import { turn } from '../../kit/maths';
import { glow } from '../../kit/paint';
import { badge, belt, cape, cuts, fringe, mantle, scarf, skirt, star, tunic } from '../garments';
import { tallHat, turban } from '../hats';
import { bareArms, boots, hands, sleeves } from '../limbs';
import { held, skinTones } from '../person';
import { herbBasket, lanternStaff } from '../props';
import { shuttle } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { DRESS, legsAndBoots, WHITE } from '../workClothes';
import { specimen, spyglass, wreath } from './belongings';

/**
 * Defines four townspeople and exports the rows that folkRows makes of them. Two or three colours
 * carry an outfit: garments name 'cloth' and 'cape' in turn as main paint and trim, so a change to
 * one palette number runs through several pieces. Where a palette adds 'gem', it is a glow and not
 * a flat colour, and pieces reach it by that name. Hair takes its number directly and does not
 * follow the palette.
 */
const folk: Record<string, Townsperson> = {
  npc_lamplighter_sorrel: {
    trade: 'praying',
    greeting: 'bow',
    face: { nose: 1.4, cheeks: 0.88, droop: 0.8, mouth: 'smile' },
    skin: skinTones.deep,
    hair: ['crop', 0x2a2426],
    beard: 'moustache',
    colors: { cloth: 0xd9b066, cape: 0x5860b0 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // The two paints trade places: the skirt is 'cloth' trimmed with 'cape', the cape is 'cape'
    // trimmed with 'cloth'. Swapping the palette numbers therefore keeps the contrast at both
    // edges.
    wears: (t) => [
      tallHat('cape', 'cloth'),
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      scarf('white'),
      cape(0.5, 'cape', 'cloth'),
      sleeves('long', 'cloth', 'cape'),
      hands('white'),
      held(lanternStaff(), 'r', { by: turn(0, -60), paint: { iron: 'dark', wood: 'leather' } }),
    ],
  },
  npc_lira_dewsong: {
    trade: 'sampling',
    greeting: 'welcome',
    face: { female: true, eyes: 'almond', mouth: 'smile', ears: 'pointed' },
    skin: skinTones.tan,
    hair: ['long', 0x303868],
    colors: { cloth: 0x9fd0b0, cape: 0xe8ecf8, gem: glow(0xb8c8ff) },
    build: { waist: 0.9, armGirth: 0.86 },
    // The wreath and the specimen both name 'gem', so they glow in the same 0xb8c8ff. The basket
    // is sent to 'l' to keep it clear of the specimen, which takes held's default hand.
    wears: (t) => [
      wreath('leaf', 'gem'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      fringe('cape', 0.36, 0.08),
      belt('cape', 0.016, null),
      bareArms(),
      hands(),
      held(herbBasket(), 'l'),
      held(specimen('gem', 0.05)),
    ],
  },
  npc_weaver_amelle: {
    trade: 'weaving',
    greeting: 'wave',
    face: { female: true, age: 0.6, cheeks: 1.15, mouth: 'smile', droop: 0.4 },
    skin: skinTones.brown,
    hair: ['bun', 0xe6e9f4],
    colors: { cloth: 0x8890d8, cape: 0xe6e9f4 },
    build: { waist: 1.14 },
    // The mantle lies over a cape of the same paint, so they read as one shawl. That colour,
    // 0xe6e9f4, is also written separately for her hair; to keep the match, change both.
    wears: (t) => [
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      mantle('cape', 1.5, 0.07),
      cape(0.6, 'cape', null, 0.2),
      belt('cape', 0.016, null),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      held(shuttle()),
    ],
  },
  npc_astronomer_cassian: {
    trade: 'sampling',
    greeting: 'bow',
    face: { nose: 1.5, brows: 'arched', age: 0.8, quirk: 0.8 },
    skin: skinTones.fair,
    hair: ['long', WHITE],
    beard: 'full',
    colors: { cloth: 0x7868c8, cape: 0xd8dcf0 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // star(5, 0.05) is the badge's shape and [0, 1.22] its place: zero sideways keeps it on the
    // centre line. It names 'gold' like the belt and the skirt trim, a paint his palette leaves
    // alone.
    wears: (t) => [
      turban('cape', 'gold'),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'gold'),
      boots(),
      badge(t, 'gold', star(5, 0.05), [0, 1.22]),
      cape(1.2, 'cape'),
      belt('gold', 0.02, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(spyglass()),
    ],
  },
};

/**
 * The array holds only what folkRows returns, so the entries above are its single source.
 */
export const rows = folkRows(folk, 2);
