import { describe, expect, it } from 'vitest';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { stack } from '../../../game/sim/items/testGoods';
import { type BagFilter, bagFilterFrom, bagGridModel } from './bagGridModel';
import { findStack, holdStack } from './itemDrag';
import { promptCount } from './itemPrompt';
import { type ItemActionContext, resolveItemAction } from './resolveItemAction';

describe('a click on a stack', () => {
  it.each<[string, ItemActionContext, string, boolean?]>([
    ['soul_stone', { vendorOpen: true }, 'hudChrome.itemSoulbound'],
    ['soul_stone', { bankOpen: true, bankDeposit: true }, 'bankDeposit'],
    ['boar_hide', { vendorOpen: true }, 'itemUi.tooltip.cannotVendor'],
    ['boar_hide', { bankOpen: true }, 'hudChrome.bank.cannotDepositNow'],
    ['boar_hide', {}, 'discardQuest'],
    ['firebottle', {}, 'use'],
    ['linen_pouch', {}, 'equipBag'],
    ['keen_dirk', { vendorOpen: true }, 'vendorSell'],
    ['keen_dirk', { vendorOpen: true, tradeOpen: true }, 'trade'],
    ['keen_dirk', { marketSell: true }, 'hud.errors.marketListBound', true],
    ['keen_dirk', { mailAttach: true }, 'hudChrome.mailbox.cannotMail', true],
    ['keen_dirk', { petFeed: true }, 'hud.pet.petEatsFoodOnly'],
  ])('of %s beside %o: %s', (itemId, open, outcome, bound) => {
    const action = resolveItemAction(itemDefs[itemId], open, bound ? { boundTo: 1 } : undefined);
    expect(action.code === 'blocked' ? action.refusal : action.code).toBe(outcome);
  });

  it('finds its stack again after the bags have moved, and never another copy', () => {
    const signed = stack('copper_ore', 4, { signer: 'Ann' });
    const held = holdStack([stack('worn_sword'), signed], 1);
    expect(findStack([signed, stack('copper_ore', 4)], held)).toEqual({ slotIndex: 0 });
    expect(findStack([{ ...signed, count: 9 }, { ...signed, count: 20 }, signed], held)).toEqual({ slotIndex: 2 });
    expect(findStack([stack('worn_sword'), stack('copper_ore', 4)], held)).toBeNull();
  });

  it('turns whatever is typed into a count that can be sent', () => {
    expect(['0', '-3', 'many', '', '2.9', '1e6'].map((typed) => promptCount(typed, 12))).toEqual([1, 1, 1, 1, 2, 12]);
    expect(promptCount('5', 0.5)).toBe(1);
  });
});

describe('the bag grid', () => {
  const bags = ['mystery', 'soggy_boot', 'boar_hide', 'keen_dirk', 'copper_ore'].map((itemId) => stack(itemId));

  it.each<[Partial<BagFilter>, string, number]>([
    [{}, 'mystery soggy_boot boar_hide keen_dirk copper_ore', 11],
    [{ sort: 'quality' }, '[quest] boar_hide [other] keen_dirk copper_ore soggy_boot mystery', 0],
    [{ search: '  BO ', sort: 'name' }, '[quest] boar_hide [other] soggy_boot', 0],
    [{ search: 'dírk' }, 'keen_dirk', 0],
    [{ chip: 'quest' }, 'boar_hide', 0],
    [{ chip: 'material' }, 'copper_ore', 0],
  ])('under %o shows %s', (filter, shown, emptyCells) => {
    const model = bagGridModel(bags, bagFilterFrom(filter), 16);
    expect(model.rows.map((row) => ('stack' in row ? row.stack.itemId : `[${row.section}]`)).join(' ')).toBe(shown);
    expect(model.emptyCells).toBe(emptyCells);
  });

  it('shows as materials what the crafts have a use for, and no trophy', () => {
    const isMaterial = (itemId: string) =>
      bagGridModel([stack(itemId)], bagFilterFrom({ chip: 'material' }), 3).state !== 'noMatch';
    const useful = ['stag_antler', 'mudfin_scale', 'copper_ore', 'fine_iron_ore', 'pristine_hide', 'arcane_dust'];
    expect(useful.filter((itemId) => !isMaterial(itemId))).toEqual([]);
    expect(['old_cragmaws_pelt', 'gleamstag_charm', 'worn_sword'].filter(isMaterial)).toEqual([]);
  });

  it('tells no match from overfull, and survives a spoilt stored filter', () => {
    expect(bagGridModel(bags, bagFilterFrom({ chip: 'mount' }), 3)).toMatchObject({ state: 'noMatch', overflow: 2 });
    expect(bagFilterFrom({ chip: 'constructor', search: 7, sort: null })).toEqual({
      chip: 'all',
      search: '',
      sort: 'bag',
    });
  });
});
