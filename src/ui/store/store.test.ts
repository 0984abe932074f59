// @vitest-environment happy-dom
import { setImmediate } from 'node:timers/promises';
import { expect, it, vi } from 'vitest';
import type { SorviumSku } from '../../game/session/api/storeRecords';
import type { StoreSnapshot } from '../../game/session/sorvium/storeSnapshot';
import { hudWallet, NO_WALLET } from '../../game/session/wallets/hudWallet';
import { testWorld } from '../../game/sim/world/testWorld';
import type { HudController } from '../hud/hudController';
import { wholeHud } from '../hud/testWholeHud';
import { element, textsOf } from '../kit/testPage';
import { armoryRows } from './armoryRows';
import { BalanceCache } from './balanceCache';
import { remainingText, remainingTimeText } from './dailyRewards';
import { wheelLandingAngle, wheelValues } from './spinWheel';
import { type SorviumHooks, StoreHud } from './storeHud';
import { storeViewModel } from './storeViewModel';

const PACK: SorviumSku = { sku: 'big', usd: 9.99, sorvium: 1050 };
const SKIN = 'cinderbrand';

/** A realm that sells one blade for 600, to an account with this much. */
function shop(balance: number) {
  const state = { balance, owned: false, price: 600 };
  const hooks = {
    balance: async () => state.balance,
    snapshot: vi.fn(async (): Promise<StoreSnapshot> => ({ available: true, balance: state.balance, skus: [PACK] })),
    buy: vi.fn(async (_rail: string, _sku: string) => {
      state.balance += PACK.sorvium;
    }),
    storeSnapshot: async () => ({
      available: true,
      balance: state.balance,
      items: [{ kind: 'skin' as const, itemId: SKIN, owned: state.owned, costSorvium: state.price }],
    }),
    spend: vi.fn(async (_id: string, _kind: string, cost: number) => {
      if (cost !== state.price)
        return { granted: false, reason: 'price_changed' as const, balance: state.balance, costSorvium: state.price };
      state.balance -= cost;
      state.owned = true;
      return { granted: true, balance: state.balance };
    }),
  } satisfies SorviumHooks;
  return { state, hooks };
}

async function openStore(hooks: SorviumHooks): Promise<HudController> {
  const world = testWorld({ playerClass: 'warrior' });
  const hud = await wholeHud(world);
  hud.store = new StoreHud(hud);
  hud.store.openShop(hooks);
  element('.store-promo-card-open').click();
  await hud.window('dailyRewards');
  await vi.waitFor(() => expect(element('.armory-card')).toBeTruthy());
  return hud;
}
const settle = async () => {
  for (let turn = 0; turn < 5; turn++) await setImmediate();
};
const press = async (selector: string) => {
  element(selector).click();
  await settle();
};

it('leads from a skin that is too dear to a pack and back, and shows one balance everywhere', async () => {
  const { hooks, state } = shop(100);
  const hud = await openStore(hooks);
  expect(element('.store-promo-card')).toBeNull();
  hud.windows.bags.open();
  await press(`[data-armory-skin=${SKIN}]`);
  await press('[data-armory-buy]');
  expect(textsOf('#confirm-dialog-body')[0]).toContain('500 more Sorvium');
  await press('#confirm-dialog [data-ok]');
  await hud.window('sorvium');
  await vi.waitFor(() => expect(element('.sorvium-pack:not(:disabled)')).toBeTruthy());

  const pack = element('.sorvium-pack');
  pack.click();
  pack.click();
  await settle();
  expect(hooks.buy.mock.calls).toEqual([['stripe', 'big']]);
  const shown = ['.sorvium-launcher-balance', '[data-sorvium-balance]', '[data-store-balance]'].map(
    (selector) => textsOf(selector)[0],
  );
  expect(shown).toEqual(['1,150', '1,150 Sorvium', '1,150']);

  // Dearer than when he looked: he is asked again, and pays what he said yes to.
  state.price = 700;
  await press(`[data-armory-skin=${SKIN}]`);
  await press('[data-armory-buy]');
  await press('#confirm-dialog [data-ok]');
  expect([state.owned, textsOf('#confirm-dialog-body')[0]]).toEqual([false, expect.stringContaining('700 Sorvium')]);
  await press('#confirm-dialog [data-ok]');
  expect([state.owned, textsOf('.sorvium-launcher-balance')[0]]).toEqual([true, '450']);
  expect(textsOf('.armory-inspect-actions .armory-pill')).toEqual(['Owned']);
  // Its card has been painted anew meanwhile.
  element('.armory-inspect-close').click();
  expect(document.activeElement).toBe(element(`[data-armory-skin=${SKIN}]`));
});

it('leaves the focus to the checkout, or to whatever the player does while he is waiting for it', async () => {
  const { hooks } = shop(5);
  await openStore(hooks);
  await press('[data-buy-sorvium]');
  await vi.waitFor(() => expect(element('.sorvium-pack:not(:disabled)')).toBeTruthy());
  const elsewhere = document.body.appendChild(document.createElement('input'));
  hooks.buy.mockImplementationOnce(async () => elsewhere.focus());
  await press('.sorvium-pack');
  expect([hooks.buy.mock.calls.length, document.activeElement]).toEqual([1, elsewhere]);
});

it('offers a bought blade for use, though an older look at the store answers in the middle of it', async () => {
  const { hooks, state } = shop(0);
  const hud = await openStore(hooks);
  const answers: (() => void)[] = [];
  const look = hooks.storeSnapshot;
  hooks.storeSnapshot = async () => {
    const seen = await look();
    await new Promise<void>((resolve) => answers.push(resolve));
    return seen;
  };
  const window = await hud.window('dailyRewards');
  window.openTab('store');
  await settle();
  state.balance = 1000;
  await hud.store?.refreshSorvium();
  answers.shift()?.();
  await settle();
  expect(textsOf('[data-store-balance]')).toEqual(['1,000']);

  await press(`[data-armory-skin=${SKIN}]`);
  await press('[data-armory-buy]');
  await press('#confirm-dialog [data-ok]');
  window.openTab('store');
  await settle();
  for (const answer of answers) answer();
  await settle();
  expect(textsOf('.armory-inspect-actions .armory-pill')).toEqual(['Owned']);
});

it('keeps what it showed when a refresh fails, sells nothing meanwhile, and says why a purchase failed', async () => {
  const { hooks } = shop(5);
  const hud = await openStore(hooks);
  await press('[data-buy-sorvium]');
  const panel = await hud.window('sorvium');
  await vi.waitFor(() => expect(element('.sorvium-pack:not(:disabled)')).toBeTruthy());
  hooks.buy.mockRejectedValueOnce(new Error('<b>Declined</b>'));
  await press('.sorvium-pack');
  expect(textsOf('.sorvium-error')).toEqual(['<b>Declined</b>']);
  hooks.snapshot.mockRejectedValueOnce(new Error());
  await panel.render();
  expect([textsOf('[data-sorvium-balance]'), element('.sorvium-pack:not(:disabled)')]).toEqual([['5 Sorvium'], null]);
});

it('never changes the way to pay by itself', async () => {
  const { hooks } = shop(5);
  const priced = (usdcAmountBase: string | null): StoreSnapshot => ({
    available: true,
    balance: 5,
    skus: [PACK],
    nativeRails: { sol: false, usdc: true, qel: false },
    nativePrices: [{ sku: 'big', solAmountBase: null, usdcAmountBase, qelAmountBase: null, qelDiscountBps: null }],
  });
  hooks.snapshot.mockResolvedValueOnce(priced('9'));
  const hud = await openStore(hooks);
  await press('[data-buy-sorvium]');
  const panel = await hud.window('sorvium');
  await vi.waitFor(() => expect(element('[data-rail=usdc]:not(:disabled)')).toBeTruthy());
  await press('[data-rail=usdc]');
  hooks.snapshot.mockResolvedValueOnce(priced(null));
  await panel.render();
  expect([element('[data-rail=usdc][aria-pressed=true]:disabled'), element('.sorvium-pack:disabled')]).not.toContain(
    null,
  );
});

it('lets go of a purchase that fails in a closed window, and keeps its packs through a change of language', async () => {
  const { hooks } = shop(5);
  const hud = await openStore(hooks);
  await press('[data-buy-sorvium]');
  const panel = await hud.window('sorvium');
  await vi.waitFor(() => expect(element('.sorvium-pack:not(:disabled)')).toBeTruthy());
  let decline = (_: Error) => {};
  hooks.buy.mockReturnValueOnce(new Promise((_, reject) => (decline = reject)));
  await press('.sorvium-pack');
  panel.close();
  panel.relocalize();
  decline(new Error('Declined'));
  await settle();
  panel.open();
  await vi.waitFor(() => expect(element('.sorvium-pack:not(:disabled)')).toBeTruthy());
  expect(textsOf('.sorvium-error')).toEqual(['Declined']);

  hooks.snapshot.mockRejectedValueOnce(new Error());
  panel.relocalize();
  await settle();
  expect([textsOf('[data-sorvium-balance]'), element('.sorvium-pack:not(:disabled)')]).toEqual([['5 Sorvium'], null]);
});

it('asks for a wallet, and takes one only where there can be one', async () => {
  const hud = await wholeHud(testWorld());
  const window = await hud.window('dailyRewards');
  const buttons = async () => {
    window.openTab('rewards');
    await settle();
    return [textsOf('.dr-wallet').length, textsOf('[data-wallet-connect]:not(:disabled)').length];
  };
  expect(await buttons()).toEqual([1, 0]);
  hudWallet.publish({ ...NO_WALLET, enabled: true });
  expect(await buttons()).toEqual([1, 1]);

  // Whoever has linked one is looked at anew, and only then.
  const asked = vi.spyOn(hud.world(), 'dailyRewards');
  window.refreshIfChanged();
  hudWallet.publish({ ...NO_WALLET, enabled: true, linkedAddress: 'Ab12' });
  for (let beat = 0; beat < 2; beat++) window.refreshIfChanged();
  expect(asked).toHaveBeenCalledOnce();
  hudWallet.publish(NO_WALLET);
});

it('offers a rail only where a pack has a price on it', () => {
  const snapshot: StoreSnapshot = {
    available: true,
    balance: 0,
    skus: [PACK],
    nativeRails: { sol: true, usdc: true, qel: false },
    walletBalances: { solLamports: '9', usdcBaseUnits: null, qelBaseUnits: null },
    nativePrices: [{ sku: 'big', solAmountBase: '9', usdcAmountBase: null, qelAmountBase: '1', qelDiscountBps: null }],
  };
  const { rails, buyRows, disabled } = storeViewModel(snapshot);
  expect([rails, buyRows[0].solAffordable, disabled]).toEqual([
    { stripe: true, sol: true, usdc: false, qel: false },
    ...[true, false],
  ]);
  expect(storeViewModel({ ...snapshot, balance: null })).toMatchObject({ disabled: true, buyRows: [] });
});

it('lets a hunter wear bows whatever he holds, and others what is in their hand', () => {
  const cosmetics = { weaponSkinIds: ['winterbite', SKIN], weaponSkinLoadout: { bow: 'winterbite' } };
  const row = (cls: 'hunter' | 'warrior', mainhandItemId: string | null, id: string) =>
    armoryRows(null, [], { cls, mainhandItemId, skinCatalog: 'class', cosmetics })
      .flatMap(({ rows }) => rows)
      .find(({ skin }) => skin.id === id);
  expect(row('hunter', 'worn_sword', 'winterbite')).toMatchObject({
    applied: true,
    canApplyNow: true,
    shortfall: null,
    purchasable: false,
    eligibleClasses: ['hunter'],
  });
  expect(
    [row('hunter', 'worn_sword', SKIN), row('warrior', 'worn_sword', SKIN), row('warrior', null, SKIN)].map(
      (found) => found?.canApplyNow,
    ),
  ).toEqual([false, true, false]);
  const order = armoryRows(null, [], { cls: 'mage', mainhandItemId: null, skinCatalog: 'class', cosmetics });
  expect(order.map(({ rarity }) => rarity)).toEqual(['legendary', 'epic', 'rare', 'uncommon']);
});

it('the balance is read seldom, and a read that something overtook is dropped', async () => {
  let now = 100_000;
  const reads: ((balance: number) => void)[] = [];
  const onChanged = vi.fn();
  const read = () => new Promise<number>((resolve) => reads.push(resolve));
  const cache = new BalanceCache({ enabled: () => true, read, now: () => now, onChanged });
  cache.refresh();
  cache.refresh(true);
  cache.set(7);
  reads[0](3);
  await settle();
  now += 10_000;
  cache.refresh();
  expect([cache.balance, reads.length, onChanged.mock.calls.length]).toEqual([7, 1, 1]);
  now += 20_000;
  cache.refresh();
  cache.reset();
  reads[1](4);
  await settle();
  expect(cache.balance).toBeNull();
});

it('the wheel rests with what was won under the pointer, and time is told as a player counts it', () => {
  const segment = 360 / wheelValues.length;
  for (const [index, value] of wheelValues.entries())
    expect((wheelLandingAngle(value) + index * segment) % 360).toBe(0);
  const at = (minutes: number) => new Date(minutes * 60_000).toISOString();
  expect([
    remainingText(at(1), 1000),
    remainingText(at(61), 0),
    remainingText(at(1560), 0),
    remainingText(at(0), 5),
  ]).toEqual([...['1m', '1h 1m', '26h 0m'], 'less than a minute']);
  expect(remainingTimeText(at(1560), 0)).toBe('1d 2h');
});
