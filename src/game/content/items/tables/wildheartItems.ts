// The arms and leggings of the Wildheart tribe.

import { classGroups } from '../classGroups';
import { armor, dagger, items, weapon } from './rows';

const { mailClasses, clothClasses, leatherClasses, staffClasses, greatswordClasses } = classGroups;
const hand = 'twohand';

export const wildheartItems = items({
  duskwhisper: dagger('Duskwhisper', 'epic', [20, 31, 1.7], 9000, {
    stats: { agi: 12, sta: 6 },
    requiredClass: leatherClasses,
    requiredLevel: 20,
    weaponProcs: [
      {
        id: 'duskwhisper_bolt',
        name: 'Duskbolt',
        trigger: 'weaponHit',
        chance: 0.08,
        effects: [{ kind: 'chainArc', school: 'shadow', damage: 20, jumps: 0, falloff: 0.6, radius: 8 }],
      },
    ],
  }),
  wildheart_tuskblade: weapon('Wildheart Tuskblade', 'epic', [33, 53, 2.6], 8000, {
    hand,
    stats: { str: 14, sta: 9 },
    requiredClass: greatswordClasses,
  }),
  wildheart_hexwood_staff: weapon('Hexwood Staff of the Basin', 'epic', [40, 60, 3], 8000, {
    hand,
    stats: { int: 15, spi: 8 },
    requiredClass: staffClasses,
  }),
  wildheart_fangknife: dagger('Fangknife of Zulgar', 'epic', [19, 30, 1.7], 8000, {
    stats: { agi: 12, sta: 6 },
    requiredClass: leatherClasses,
  }),
  fanglords_beastspear: weapon("Fanglord's Beastspear", 'rare', [40, 60, 3.2], 3200, {
    hand,
    stats: { str: 7, agi: 5, sta: 5 },
    requiredClass: greatswordClasses,
  }),
  bloodmane_warleggings: armor(
    'Bloodmane Warleggings',
    'uncommon',
    'legs',
    'mail',
    { armor: 153, str: 3, sta: 4 },
    800,
    {
      requiredClass: mailClasses,
    },
  ),
  vineclaw_stalking_breeches: armor(
    'Vineclaw Stalking Breeches',
    'uncommon',
    'legs',
    'leather',
    { armor: 95, agi: 5, sta: 2 },
    800,
    { requiredClass: leatherClasses },
  ),
  sunbone_ritual_sarong: armor(
    'Sunbone Ritual Sarong',
    'uncommon',
    'legs',
    'cloth',
    { armor: 55, int: 4, spi: 3 },
    800,
    { requiredClass: clothClasses },
  ),
});
