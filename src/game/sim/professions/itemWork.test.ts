import { describe, expect, it } from 'vitest';
import { stack } from '../items/testGoods';
import { plainestCopyAt } from './itemWork';
import { workshop } from './testWorkshop';

const BLADE = 'thorium_warblade';
const [BOAR, HARE] = ['enchant_mainhand_str_0', 'enchant_mainhand_agi_0'];
const enchanted = (enchant = BOAR, stats: object = { str: 2 }) => stack(BLADE, 1, { enchant, rolled: { stats } });

describe('breaking', () => {
  it.each(['disenchant', 'salvage'] as const)(
    '%s takes the plainest copy, no locked one, and none that has moved',
    (verb) => {
      const { world, me, finish } = workshop([stack(BLADE), enchanted(), stack(BLADE, 1, { locked: true })]);
      const attempt = (slotIndex?: number, meanwhile?: () => void) => {
        world[`${verb}Item`](BLADE, slotIndex === undefined ? undefined : { slotIndex });
        meanwhile?.();
        return finish(`${verb}Result`)[0].reason;
      };
      const swap = () => world.moveInventoryStack(0, 1);
      expect([
        attempt(2),
        attempt(0, swap),
        attempt(1, () => world.setItemLocked(BLADE, true, { slotIndex: 1 })),
      ]).toEqual(['locked', 'not_held', 'not_held']);
      world.setItemLocked(BLADE, false, { slotIndex: 1 });
      expect([attempt(), attempt()]).toEqual([undefined, 'locked']);
      expect(me.inventory.filter(({ itemId }) => itemId === BLADE)).toEqual([
        enchanted(),
        stack(BLADE, 1, { locked: true }),
      ]);
    },
  );

  it('gives a rare piece’s essence and what it is made of, and teaches only from found pieces', () => {
    const crafted = { ...stack('ironedge_longsword'), craftedRecipeId: 'recipe_ironedge_longsword' };
    const { world, me, finish, fillBags } = workshop([crafted, stack('elderwood_battle_staff'), stack(BLADE)]);
    const skillAfter = (itemId: string) => {
      world.disenchantItem(itemId);
      return finish('disenchantResult')[0].reason ?? me.craftSkills.get('enchanting');
    };
    expect([skillAfter('ironedge_longsword'), skillAfter('elderwood_battle_staff')]).toEqual([undefined, 1]);
    expect(me.inventory.slice(-2)).toEqual([
      stack('arcane_essence'),
      stack('resonant_timber', 1, { bindOnTrade: true }),
    ]);
    me.inventory.splice(1);
    fillBags();
    expect([skillAfter(BLADE), skillAfter('arcane_dust')]).toEqual(['no_bag_space', 'not_disenchantable']);
  });
});

describe('enchanting', () => {
  it('takes of two marked copies the one that isn’t locked', () => {
    const bags = [stack(BLADE, 1, { signer: 'Ann' }), stack(BLADE, 1, { locked: true }), enchanted()];
    expect([plainestCopyAt(bags, BLADE), plainestCopyAt(bags.slice(1), BLADE)]).toEqual([0, 0]);
  });

  it('changes a worn piece’s stats at once, and replaces only when told to', () => {
    const resonant = stack('resonant_steel', 1, { bindOnTrade: true });
    const { world, me, finish, carried } = workshop([
      stack('arcane_dust', 6),
      stack('arcane_shard'),
      stack('arcane_essence', 2),
      resonant,
    ]);
    const { mainhand = '' } = me.equipment;
    const { str, agi } = world.player.stats;
    world.saveLoadout('Duel', [], true);
    const attempt = (enchantId: string, confirmReplace = false) => {
      world.enchantItem(mainhand, enchantId, { equipSlot: 'mainhand', confirmReplace });
      return finish('enchantResult')[0].reason ?? [world.player.stats.str - str, world.player.stats.agi - agi];
    };
    // biome-ignore format: a list
    expect([attempt('enchant_chest_sta_0'), attempt(BOAR), attempt(HARE), attempt(BOAR, true), attempt(HARE, true),
      attempt(BOAR, true), attempt('enchant_mainhand_str_2', true)])
      .toEqual(['wrong_slot', [2, 0], 'already_enchanted', 'same_enchant', [0, 2], 'insufficient_materials', [6, 0]]);
    expect([carried(), me.craftSkills.get('enchanting')]).toEqual([[], 3]);
    // His saved build still knows the blade.
    world.unequipItem('mainhand');
    world.switchLoadout(0);
    expect(me.equipmentInstance.mainhand?.enchant).toBe('enchant_mainhand_str_2');
  });

  it('keeps all else of a carried copy, and spares an enchantment that slid in during the cast', () => {
    const made = { ...stack(BLADE, 1, { signer: 'Ann' }), craftedRecipeId: 'recipe_thorium_warblade' };
    const { world, me, finish } = workshop([
      enchanted('enchant_mainhand_int_2', { int: 6 }),
      made,
      stack('arcane_dust', 6),
    ]);
    world.enchantItem(BLADE, BOAR);
    finish('enchantResult');
    expect(me.inventory.at(-1)).toEqual({ ...made, instance: { signer: 'Ann', ...enchanted().instance } });
    world.enchantItem(BLADE, HARE, { confirmReplace: true });
    world.moveInventoryStack(0, 2);
    expect(finish('enchantResult')).toMatchObject([{ reason: 'already_enchanted' }]);
  });
});
