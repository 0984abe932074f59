import { expect, it } from 'vitest';
import { RAID_BOSS_ID } from '../instances/heroicLoot';
import { buildHeroicLootItems, makeHeroicVariant } from './heroic';
import type { ItemDef } from './item';
import { itemDefs } from './itemDefs';

const legs: ItemDef = { ...itemDefs.tideguard_greaves, quality: 'epic', stats: { armor: 315, str: 11, sta: 9 } };
const { hollow_vigil_staff: staff, briarroot_staff: twoHander, kingsbane_last_oath: legendary } = itemDefs;
const quiver: ItemDef = { ...itemDefs.cragmaw_huntquiver, quality: 'uncommon', stats: { agi: 1 } };

it.each<[string, ItemDef, number, Partial<ItemDef>]>([
  ['never loses stats', legs, 22, { stats: legs.stats, heroicOf: legs.id }],
  ['gets one rating from a boss', legs, 25, { stats: legs.stats, critRating: 40 }],
  ['gets two in the raid', legs, 27, { stats: { armor: 315, str: 12, sta: 9 }, hitRating: 55, critRating: 20 }],
  ['hits harder', staff, 22, { stats: { int: 10, spi: 4 }, weapon: { min: 32, max: 53, speed: 3 } }],
  ['hastens a caster', staff, 27, { hasteRating: 65, critRating: 20 }],
  ['pays for both hands', twoHander, 22, { stats: { str: 6, sta: 6 }, weapon: { min: 43, max: 60, speed: 3.3 } }],
  ['gives a quiver less', quiver, 22, { stats: { agi: 4 } }],
  ['honours a legend', legendary, 27, { stats: { str: 17, agi: 17, sta: 15 }, hitRating: 70, critRating: 30 }],
  [
    'keeps its first rating',
    { ...legs, critRating: 20, hasteRating: 65 },
    27,
    { critRating: 55, hitRating: 20, hasteRating: 65 },
  ],
])('a heroic variant %s', (_, item, level, expected) => {
  expect(makeHeroicVariant(item, level)).toMatchObject(expected);
});

it('makes variants of the rare gear of heroic dungeons only, the best for the raid', () => {
  const mob = (id: string, ...itemIds: string[]) => ({ id, loot: itemIds.map((itemId) => ({ itemId, chance: 1 })) });
  const mobs = {
    boss: mob(
      'boss',
      'tideguard_greaves',
      'eelscale_treads',
      'riptide_dirk',
      'fenmist_robe',
      'gravewoven_bag',
      'nothing',
    ),
    outdoors: mob('outdoors', 'boneglass_shiv'),
    [RAID_BOSS_ID]: mob(RAID_BOSS_ID, 'riptide_dirk'),
  };
  const bossLoot = { boss: mob('boss', 'heroic_eelscale_treads', 'heroic_riptide_dirk').loot };
  const variants = buildHeroicLootItems(itemDefs, mobs, new Set(['boss', RAID_BOSS_ID]), bossLoot);
  expect(Object.entries(variants).map(([id, { hitRating, critRating }]) => [id, hitRating, critRating])).toEqual([
    ['heroic_tideguard_greaves', undefined, undefined],
    ['heroic_eelscale_treads', undefined, 40],
    ['heroic_riptide_dirk', 65, 20],
  ]);
});
