import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../builtinWorld';
import { classDefs } from '../classes/classDefs';
import { houseStock } from '../economy/houseStock';
import { delveSpoils } from '../instances/delves/rewards';
import { dungeonDefs } from '../instances/dungeonDefs';
import { heroicLootTable } from '../instances/heroicLoot';
import { heroicMarkWares } from '../instances/heroicWares';
import {
  RIFT_MOUNT,
  riftboundBandIds,
  riftEpicItemIds,
  riftLegendaryItemIds,
  riftRareItemIds,
} from '../instances/riftItems';
import { recipeIndex } from '../professions/recipeIndex';
import type { EquipSlot, PlayerClass } from '../shared/constants';
import { mobTemplates } from '../zones/allMobs';
import { questDefs } from '../zones/allQuests';
import { npcDefs } from '../zones/allZones';
import { itemStatBudget, spreadStatBudget } from './budget';
import type { InventoryEntry, ItemDef } from './item';
import { itemDefs } from './itemDefs';
import { itemLevel, itemRequiredLevel } from './levels';
import { harvestComponents, nodeYieldItem } from './materials';
import { type SetProc, setBonusTotals, warfareSetBonuses } from './sets';
import { addItemStacks, compareBagItems, mergePartialStacks } from './stacks';
import { weaponKindOf, weaponSkinKindsFor } from './weaponSkins';
import { defaultEquipSlot, type Equipment, equipRefusal, handSlotToClear } from './wearing';

describe('the item tables', () => {
  it('hold every item that the world names', () => {
    const named = [
      ...Object.values(mobTemplates).flatMap(({ loot }) => loot.map(({ itemId }) => itemId)),
      ...Object.values(npcDefs).flatMap(({ vendorItems = [] }) => vendorItems),
      ...Object.values(questDefs).flatMap((quest) => [
        ...Object.values(quest.itemRewards),
        ...(quest.requiredItems ?? []),
        ...quest.objectives.map(({ itemId }) => itemId),
      ]),
      ...Object.values(classDefs).flatMap(({ startWeapon, startChest }) => [startWeapon, startChest]),
      ...Object.values(harvestComponents).flatMap(({ itemId, specimenId }) => [itemId, specimenId]),
      ...['eastbrook_vale', 'mirefen_marsh', 'frostveil'].flatMap((zoneId) =>
        (['ore', 'wood', 'herb'] as const).map((type) => nodeYieldItem({ type, zoneId }, 5)),
      ),
      ...builtinWorld.groundObjects.map(({ itemId }) => itemId),
      ...Object.values(dungeonDefs).flatMap(({ objects = [] }) => objects.map(({ itemId }) => itemId)),
    ];
    expect(named.filter((id) => id && !itemDefs[id])).toEqual([]);
  });

  it('hold no gear and no mount that nobody can come by', () => {
    const rows = [...Object.values(mobTemplates).flatMap(({ loot }) => loot), ...Object.values(heroicLootTable).flat()];
    const sources = new Set([
      ...[...rows, ...heroicMarkWares, ...houseStock].map(({ itemId }) => itemId),
      ...Object.values(npcDefs).flatMap(({ vendorItems = [] }) => vendorItems),
      ...Object.values(questDefs).flatMap(({ itemRewards }) => Object.values(itemRewards)),
      ...Object.values(classDefs).flatMap(({ startWeapon, startChest }) => [startWeapon, startChest]),
      ...recipeIndex.map(({ resultItemId }) => resultItemId),
      ...Object.values(delveSpoils).flat(),
      ...[...riftRareItemIds, ...riftEpicItemIds, ...riftLegendaryItemIds, ...riftboundBandIds, `reins_${RIFT_MOUNT}`],
    ]);
    const gear = Object.values(itemDefs).filter(({ kind }) => /weapon|armor|held_offhand|mount|bag/.test(kind));
    expect(gear.filter(({ id, heroicOf }) => !sources.has(id) && !heroicOf).map(({ id }) => id)).toEqual([]);
  });

  it('give every weapon a shape, and let no trade with a vendor turn a profit', () => {
    const items = Object.values(itemDefs);
    expect(items.filter((item) => item.weapon && !weaponKindOf(item.id))).toEqual([]);
    expect(items.filter(({ buyValue, sellValue }) => buyValue && buyValue < 2 * sellValue)).toEqual([]);
  });

  it('spread a stat budget by largest remainder', () => {
    expect(itemStatBudget(28, 'epic', 'legs')).toBe(18);
    expect(spreadStatBudget({ armor: 315, str: 11, sta: 9 }, 21)).toEqual({ armor: 315, str: 12, sta: 9 });
    expect(spreadStatBudget({ int: 1, spi: 1 }, 7)).toEqual({ int: 4, spi: 3 });
  });

  it('ask a level of rare gear by where it is found', () => {
    const { moggers_shiv, hollowbone_hauberk, keen_dirk, thorium_warblade } = itemDefs;
    const { furyforged_warhelm, iron_vow_band } = itemDefs;
    expect([moggers_shiv, hollowbone_hauberk, keen_dirk, thorium_warblade].map(itemRequiredLevel)).toEqual([
      6, 7, 1, 20,
    ]);
    expect([25, 0.5].map((requiredLevel) => itemRequiredLevel({ ...keen_dirk, requiredLevel }))).toEqual([20, 1]);
    const dropped = [moggers_shiv, keen_dirk, thorium_warblade];
    expect([...dropped, furyforged_warhelm, iron_vow_band].map(itemLevel)).toEqual([9, 6, 23, 31, 26]);
  });

  it('add up the tiers of sets, but take only the largest reduction', () => {
    const proc = { id: 'set_test' } as SetProc;
    const set = { name: 'Test', bonuses: warfareSetBonuses(proc, '') };
    const totals = (...worn: [string, number][]) => setBonusTotals(worn, { a: set, b: set });
    expect(totals(['a', 3], ['none', 7])).toMatchObject({ pvpDefenseRating: 40, pvpOffenseRating: 0, procs: [] });
    expect(totals(['a', 7])).toMatchObject({ pvpDefenseRating: 120, pvpOffenseRating: 120, procs: [proc] });
    expect(totals(['a', 4], ['b', 4])).toMatchObject({ pvpOffenseRating: 80, ccDurationReduction: 0.15 });
  });

  it('offer skins for what the hand holds, and to a hunter for his bow', () => {
    expect(weaponSkinKindsFor('warrior', 'heroic_worn_sword', 'class')).toEqual(['sword']);
    expect(weaponSkinKindsFor('warrior', 'ironbark_boar_spear', 'class')).toEqual([]);
    expect(weaponSkinKindsFor('hunter', 'worn_sword', 'mech')).toEqual(['crossbow', 'bow', 'sword']);
  });
});

describe('stacks', () => {
  it('top up before they append, and keep apart what differs', () => {
    const list: InventoryEntry[] = [{ itemId: 'heroic_mark', count: 15 }];
    addItemStacks(list, 'heroic_mark', 15);
    addItemStacks(list, 'heroic_mark', 1, undefined, 'a_recipe');
    addItemStacks(list, 'heroic_mark', 2, { enchant: 'keen' });
    expect(list.map(({ count }) => count)).toEqual([20, 10, 1, 1, 1]);
    expect(list[3].instance).not.toBe(list[4].instance);
  });

  it('merge and sort: gear first and the better first, trash and the unknown last', () => {
    const ids = [
      'mystery',
      'soggy_boot',
      'copper_ore',
      'baked_bread',
      'worn_sword',
      'copper_ore',
      'keen_dirk',
      'boar_hide',
      'copper_ore',
    ];
    const list = ids.map((itemId) => ({ itemId, count: itemId === 'copper_ore' ? 9 : 1 }));
    mergePartialStacks(list);
    expect(
      list
        .sort(compareBagItems)
        .map(({ itemId, count }) => `${itemId} ${count}`)
        .join(),
    ).toBe('keen_dirk 1,worn_sword 1,baked_bread 1,copper_ore 20,copper_ore 7,boar_hide 1,soggy_boot 1,mystery 1');
  });
});

describe('wearing', () => {
  const wearer = (who: string, equipment: Equipment = {}, level = 20) => {
    const [cls, spec = null] = who.split(' ');
    return { cls: cls as PlayerClass, spec, level, equipment };
  };
  const GREAT = 'eastbrook_greatsword';

  it.each<[string, string, EquipSlot, number, string | null]>([
    ['mage', 'militia_vest', 'chest', 20, 'class'],
    ['warrior', 'woven_robe', 'chest', 1, null],
    ['warrior', 'woven_robe', 'legs', 1, 'slot'],
    ['rogue', GREAT, 'mainhand', 20, 'class'],
    ['priest', 'worn_sword', 'mainhand', 20, 'class'],
    ['mage', 'valeborn_spellblade', 'mainhand', 20, null],
    ['mage', 'moggers_shiv', 'mainhand', 1, 'class'],
    ['rogue', 'moggers_shiv', 'mainhand', 5, 'level'],
    ['warrior', 'worn_sword', 'offhand', 20, 'class'],
    ['warrior fury', GREAT, 'offhand', 20, null],
    ['hunter', 'eastbrook_buckler', 'offhand', 20, 'class'],
  ])('%s with %s in %s at level %i: %s', (who, itemId, slot, level, refusal) => {
    expect(equipRefusal(wearer(who, {}, level), itemDefs[itemId], slot)).toBe(refusal);
  });

  it.each<[string, string, Equipment, EquipSlot, EquipSlot | null]>([
    ['rogue', 'keen_dirk', {}, 'mainhand', null],
    ['rogue', 'keen_dirk', { mainhand: 'rusty_dagger' }, 'offhand', null],
    ['hunter', 'keen_dirk', { mainhand: GREAT }, 'mainhand', null],
    ['hunter', GREAT, { offhand: 'moggers_hide_quiver' }, 'mainhand', null],
    ['warrior', GREAT, { mainhand: 'worn_sword', offhand: 'eastbrook_buckler' }, 'mainhand', 'offhand'],
    ['warrior', 'eastbrook_buckler', { mainhand: GREAT }, 'offhand', 'mainhand'],
    ['warrior fury', 'ironshod_maul', { mainhand: GREAT }, 'offhand', null],
  ])('%s takes %s beside %o into %s and empties %s', (who, itemId, equipment, slot, cleared) => {
    const dressed = wearer(who, equipment);
    const item: ItemDef = itemDefs[itemId];
    expect(defaultEquipSlot(dressed, item)).toBe(slot);
    expect(handSlotToClear(item, slot, equipment, dressed.cls, dressed.spec)).toBe(cleared);
  });
});
