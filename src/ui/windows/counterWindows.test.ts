// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { InventoryEntry } from '../../game/content/items/item';
import { loadAllTexts, setLanguage, speakAlso } from '../../game/language/translate';
import type { MailMessage } from '../../game/sim/economy/views';
import { goodsScene, stack } from '../../game/sim/items/testGoods';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { dropStrayClicks } from '../hud/doubleClicks';
import type { HudServices } from '../hud/services';
import { Kal7VendorWindow } from '../kal7/vendor/vendorWindow';
import { ModalFocusStack } from '../kit/focus';
import { element, testHud, textsOf } from '../kit/testPage';
import { BagsWindow } from './bags/bagsWindow';
import { planDepositAll } from './bank/bankModel';
import { BankWindow } from './bank/bankWindow';
import { coinFieldsHtml, coinsIn } from './coinFields';
import { MailboxWindow } from './mailbox/mailboxWindow';
import { marketBrowseModel, noFilters, suggestedPrice } from './market/marketModels';
import { MarketWindow } from './market/marketWindow';
import { MARKUP } from './testHud';
import { TradeWindow } from './trade/tradeWindow';

vi.mock('../../game/audio/soundEffects', () => ({
  soundEffects: { click() {}, coin() {}, bagOpen() {}, cardShuffle() {} },
}));
vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Counter = { open(npcId?: number): void; refreshIfChanged(): void };

function openOver<Kind extends Counter>(Kind: new (hud: HudServices, root: HTMLElement) => Kind, world: GameWorld) {
  const idle = { refreshIfChanged() {}, open() {}, close() {}, takeAskNext: () => false };
  const shown: Counter[] = [];
  const { hud } = testHud(world, {
    focus: new ModalFocusStack(),
    windows: { bags: idle, char: idle, vendor: idle },
    loadedWindow: (name: string) => (name === 'bank' ? shown[0] : undefined),
    confirmDialog: vi.fn(),
    openMenu: vi.fn(),
    bindings: { labelInHand: null },
    showError: vi.fn(),
    closeOtherWindows() {},
    hideTooltip() {},
    consumePeek: () => false,
  } as unknown as HudServices);
  document.body.insertAdjacentHTML('beforeend', '<div id="prompt-stack"></div><canvas id="game-canvas"></canvas>');
  const window = new Kind(hud, element('#ui'));
  shown.push(window);
  window.open();
  return { window, hud };
}

/** The player's own world, with some of its readings and commands replaced. */
function worldWith<Part extends object>(part: Part, bags: InventoryEntry[] = [], people: string[] = []) {
  const scene = goodsScene(bags, people);
  return { ...scene, world: Object.defineProperties(scene.world, Object.getOwnPropertyDescriptors(part)) as GameWorld };
}

const type = (selector: string, text: string) => {
  const field = element(selector) as HTMLInputElement;
  field.value = text;
  field.dispatchEvent(new Event('input', { bubbles: true }));
};
const typedIn = (selector: string) => (element(selector) as HTMLInputElement).value;

const letter = (id: number, subject: string): MailMessage => ({
  id,
  subject,
  senderName: MARKUP,
  body: `${MARKUP}\n\nBye`,
  kind: 'player',
  copper: 0,
  items: [],
  read: false,
});

it('puts away all materials but the locked, in an order in which every place still holds its stack', async () => {
  const locked = { locked: true };
  const bags = [stack('copper_ore', 20), stack('worn_sword'), stack('iron_ore', 5, locked), stack('copper_ore', 9)];
  const { world, me, carried } = worldWith({}, bags, ['bursar_fernando']);
  expect(planDepositAll(bags, { slots: [], capacity: 1 })).toEqual({ sends: [3], full: true });
  const { sends } = planDepositAll(bags, world.bankInfo ?? { slots: [], capacity: 0 });
  for (const index of sends) await world.bankDeposit(index);
  expect([carried(), me.bank.inventory]).toEqual([
    ['worn_sword x1', 'iron_ore x5'],
    [stack('copper_ore', 20), stack('copper_ore', 9)],
  ]);
});

it('says why a full bank takes no material, and marks what is bound to the player', () => {
  const bound = stack('worn_sword', 1, { boundTo: 'Tester' });
  const { world, me } = worldWith({ bankDeposit: vi.fn() }, [stack('copper_ore', 3)], ['bursar_fernando']);
  while (me.bank.inventory.length < (world.bankInfo?.capacity ?? 0)) me.bank.inventory.push({ ...bound });
  openOver(BankWindow, world);
  element('.bank-deposit-all').click();
  expect([textsOf('.bank-status'), vi.mocked(world.bankDeposit).mock.calls]).toEqual([
    ['Your bank has no room for them.'],
    [],
  ]);
  const cell = element('[data-slot]');
  expect([cell.getAttribute('aria-label'), cell.querySelector('.bi-badge') !== null]).toEqual([
    expect.stringContaining('bound to you'),
    true,
  ]);
});

it('names the level for a potion of KAL7 only to who has yet to reach it', () => {
  const { world, npc } = worldWith({}, [], ['provisioner_hale']);
  npc.vendorItems = ['minor_healing_potion', 'lesser_healing_potion', 'healing_potion'];
  const { window } = openOver(Kal7VendorWindow, world);
  window.open(npc.id);
  const notesAt = (level: number) => {
    world.player.level = level;
    window.refreshIfChanged();
    return textsOf('.vi-sub');
  };
  expect([29, 30].map(notesAt)).toEqual([['Requires level 30', 'Requires level 70'], ['Requires level 70']]);
});

it('lets the bags settle once they are sorted, which a realm takes a moment for', () => {
  const { world, me } = worldWith({ sortInventory() {} }, [stack('worn_sword'), stack('copper_ore', 3)]);
  const { window } = openOver(BagsWindow, world);
  const settles = () => element('.bag-grid').classList.contains('bag-grid-settle');
  element('.bag-sort-btn').click();
  const early = settles();
  me.inventory.reverse();
  window.refreshIfChanged();
  expect([early, settles()]).toEqual([false, true]);
});

it('puts on four bags by four quick clicks, and a sword by a double click', () => {
  const pouches = Array.from({ length: 4 }, () => stack('linen_pouch'));
  const { world, me } = worldWith({}, [...pouches, stack('eastbrook_arming_sword')]);
  const { window, hud } = openOver(BagsWindow, world);
  hud.loadedWindow = () => undefined;
  window.relocalize();
  dropStrayClicks();
  for (const waited of [0, 150, 150, 150, 900, 150]) {
    vi.advanceTimersByTime(waited);
    for (const type of ['pointerdown', 'click'])
      element('[data-stack]').dispatchEvent(new MouseEvent(type, { bubbles: true, detail: 1 }));
    window.refreshIfChanged();
  }
  expect([me.bags, me.equipment.mainhand]).toEqual([pouches.map(({ itemId }) => itemId), 'eastbrook_arming_sword']);
});

it('lets a finger and a pad do what Shift and Ctrl do', () => {
  const { world, me } = worldWith({}, [stack('copper_ore', 5)]);
  const { window, hud } = openOver(BagsWindow, world);
  const offered = () => vi.mocked(hud.openMenu).mock.lastCall?.[1] ?? [];
  const labels = () => offered().map(({ label }) => label);
  Object.assign(hud, { isMobileLayout: () => true, loadedWindow: () => undefined });
  window.relocalize();
  element('.bag-more-btn').click();
  element('[data-stack]').click();
  expect([labels(), element('.bag-more-btn').getAttribute('aria-pressed')]).toEqual([['Split', 'Lock'], 'false']);
  offered()[1].run?.();
  expect(me.inventory).toEqual([stack('copper_ore', 5, { locked: true })]);

  Object.assign(hud.bindings, { labelInHand: () => 'X' });
  Object.assign(hud.windows.vendor, { isOpen: true });
  window.refreshIfChanged();
  element('[data-stack]').dispatchEvent(new MouseEvent('contextmenu', { bubbles: true }));
  expect(labels()).toEqual(['Sell some', 'Unlock']);
});

it('says how many stacks the bank has really taken, once it has', async () => {
  const bankDeposit = vi.fn().mockResolvedValueOnce(true).mockResolvedValue(false);
  const { world } = worldWith({ bankDeposit }, [stack('copper_ore', 3), stack('iron_ore', 3)], ['bursar_fernando']);
  openOver(BankWindow, world);
  element('.bank-deposit-all').click();
  const early = textsOf('.bank-status').join();
  await vi.advanceTimersByTimeAsync(0);
  expect([early, bankDeposit.mock.calls.length, textsOf('.bank-status')]).toEqual(['', 2, ['Stacks put away: 1.']]);
});

it('takes out each stack that quick clicks name, one after the other', async () => {
  const { world, me } = worldWith({}, [], ['bursar_fernando']);
  const bankWithdraw = vi.spyOn(world, 'bankWithdraw');
  me.bank.inventory = [stack('keen_dirk'), stack('worn_sword'), stack('handaxe')];
  openOver(BankWindow, world);
  for (const slot of [0, 1]) element(`[data-slot="${slot}"]`).click();
  await vi.runAllTimersAsync();
  expect([bankWithdraw.mock.calls.length, me.bank.inventory]).toEqual([2, [stack('handaxe')]]);
});

it('takes no second click on a stack before the first is answered', async () => {
  const answers: ((ok: boolean) => void)[] = [];
  const bankWithdraw = vi.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  const { world, me } = worldWith({ bankWithdraw }, [], ['bursar_fernando']);
  me.bank.inventory = [stack('keen_dirk'), stack('keen_dirk')];
  openOver(BankWindow, world);
  element('[data-slot="0"]').click();
  element('[data-slot="0"]').click();
  expect(bankWithdraw.mock.calls).toEqual([[0, undefined]]);
  me.bank.inventory.shift();
  answers[0](true);
  await vi.runAllTimersAsync();
  expect(bankWithdraw).toHaveBeenCalledTimes(1);
  element('[data-slot="0"]').click();
  expect([textsOf('.bank-capacity').join().trim(), bankWithdraw.mock.calls.length]).toEqual(['1/24', 2]);
});

it('asks an officer again when another has bought at the price that he was told', () => {
  const guildBankInfo = {
    canEdit: true,
    treasury: 9e6,
    purchasedSlots: 24,
    nextExpansionPrice: 10_000,
    capacity: 24,
    slots: [],
  };
  const guildBankBuySlots = vi.fn();
  const { world } = worldWith({ guildBankInfo, guildBankBuySlots }, [], ['bursar_fernando']);
  openOver(BankWindow, world);
  for (const selector of ['.bank-tab[data-tab="guild"]', '.gbank-pane [data-buy]']) element(selector).click();
  guildBankInfo.nextExpansionPrice = 20_000;
  const accept = () => element('.gbank-buy-prompt .btn-primary').click();
  accept();
  expect([guildBankBuySlots.mock.calls.length, textsOf('.gbank-buy-prompt .prompt-text')]).toEqual([
    0,
    [expect.stringContaining('2g')],
  ]);
  accept();
  expect(guildBankBuySlots).toHaveBeenCalledOnce();
});

it('leaves a half-written letter alone when another arrives, and shows markup as text', () => {
  const mailInfo = {
    messages: [letter(1, MARKUP)],
    totalCount: 1,
    unread: 1,
    postage: 30,
    maxAttachments: 3,
    deliverySeconds: 45,
  };
  const mailSend = vi.fn();
  const { world, me } = worldWith({ mailInfo, mailSend, mailMarkRead: vi.fn() }, [stack('copper_ore', 12)]);
  const { window, hud } = openOver(MailboxWindow, world);
  element('[data-letter="1"]').click();
  expect([textsOf('.mail-letter-subject, .mail-letter-body p'), element('img:not(.item-icon)')]).toEqual([
    [MARKUP, MARKUP, 'Bye'],
    null,
  ]);

  element('[data-tab="send"]').click();
  type('#mail-to', 'Ann');
  type('#mail-body', 'Dear');
  type('[data-coin="silver"]', '150');
  window.stageParcel('copper_ore');
  const field = element('#mail-body');
  world.mailInfo?.messages.push(letter(2, 'News'));
  window.refreshIfChanged();
  expect(element('#mail-body')).toBe(field);

  element('.mail-send-btn').click();
  expect(hud.showError).toHaveBeenCalledWith('You can’t pay for the coins and the postage.');
  type('[data-coin="silver"]', '0');
  me.copper = 30;
  element('.mail-send-btn').click();
  expect(mailSend).toHaveBeenCalledWith('Ann', '', 'Dear', 0, [{ itemId: 'copper_ore', count: 12 }]);
  window.onEvent({ type: 'mailResult', code: 'sent' });
  expect([typedIn('#mail-to'), typedIn('#mail-body'), element('[data-remove]')]).toEqual(['Ann', '', null]);
});

it('repaints the market’s answer and never its questions', async () => {
  const { world, me } = worldWith({}, [stack('copper_ore', 12)], ['the_merchant']);
  me.copper = 10_000;
  const { window, hud } = openOver(MarketWindow, world);
  const search = element('.mkt-search');
  const menu = element('[data-market-filter-menu="rarity"] [role="listbox"]');
  element('[data-market-filter-menu="rarity"] button').click();
  type('.mkt-search', 'loaf');
  await vi.advanceTimersByTimeAsync(300);
  window.refreshIfChanged();
  expect([textsOf('.mkt-row .item-name'), element('.mkt-search') === search, menu.isConnected && !menu.hidden]).toEqual(
    [['Cottage Loaf'], true, true],
  );
  element('[data-buy]').click();
  expect(vi.mocked(hud.confirmDialog).mock.calls[0][1]).toMatch(/^20 Cottage Loaf for /);

  element('[data-tab="sell"]').click();
  window.stageMarketSell('copper_ore');
  type('.mkt-qty', '5');
  type('[data-coin="silver"]', '1');
  type('[data-coin="copper"]', '20');
  world.marketCancel(0);
  window.refreshIfChanged();
  element('[data-list]').click();
  expect(world.marketInfo?.listings.find(({ mine }) => mine)).toBeUndefined();
  world.marketSearch({ search: '', ...noFilters, sort: 'name', page: 0, collapseLowest: false });
  expect(world.marketInfo?.listings[0]).toMatchObject({ itemId: 'copper_ore', count: 5, price: 600, mine: true });
});

it.each([
  ['1.000', 1000],
  ['1.000000', 1_000_000],
  ['1.5', 1],
  ['0.500', 0],
])('reads a price of %s as %i', (typed, coins) => {
  document.body.innerHTML = coinFieldsHtml('price');
  type('[data-coin="copper"]', typed);
  expect(coinsIn(document)).toBe(coins);
});

it('keeps the market open for who steps away from the Merchant and comes back', async () => {
  const { world } = worldWith({}, [], ['the_merchant']);
  const { window } = openOver(MarketWindow, world);
  const { x, z } = world.player.pos;
  const shownAt = async (at: number) => {
    Object.assign(world.player.pos, { x: at, z });
    await vi.advanceTimersByTimeAsync(2000);
    window.refreshIfChanged();
    return [textsOf('.mkt-empty'), textsOf('.mkt-row').length > 0, window.isSellTab];
  };
  expect([await shownAt(x + 90), await shownAt(x)]).toEqual([
    [['The Merchant is out of reach.'], false, false],
    [[], true, false],
  ]);
  element('.mkt-tab[data-tab=sell]').click();
  // Meanwhile his bags are his own again.
  expect([(await shownAt(x + 90))[2], (await shownAt(x))[2]]).toEqual([false, true]);
});

it('sorts and finds goods on the market by the name that the player reads', async () => {
  await Promise.all([speakAlso('names'), loadAllTexts('de_DE')]);
  setLanguage('de_DE');
  onTestFinished(() => setLanguage('en'));
  const { world } = worldWith({}, [], ['the_merchant']);
  const { window } = openOver(MarketWindow, world);
  expect(textsOf('.mkt-row .item-name').slice(0, 2)).toEqual(['Bauernlaib', 'Beinschützer des Vorreiters']);
  for (const words of ['bauernl', 'LOAF']) {
    type('.mkt-search', words);
    await vi.advanceTimersByTimeAsync(300);
    window.refreshIfChanged();
    expect(textsOf('.mkt-row .item-name')).toEqual(['Bauernlaib']);
  }
});

it('finds what is worn on the head by the name of that slot', async () => {
  const { world } = worldWith({}, [], ['the_merchant']);
  const { window } = openOver(MarketWindow, world);
  type('.mkt-search', 'helmet');
  await vi.advanceTimersByTimeAsync(300);
  window.refreshIfChanged();
  const helmets = ["Acolyte's Circlet", "Monarch's Crown", "Roadwarden's Helm", "Wayfarer's Hood"];
  expect(textsOf('.mkt-row .item-name')).toEqual(helmets);
});

it('counts only other sellers’ goods, and suggests a price between the vendor’s and ten times that', () => {
  const { world } = worldWith({}, [stack('copper_ore', 2)], ['the_merchant']);
  world.marketList('copper_ore', 1, 10);
  const info = world.marketInfo;
  if (!info) throw new Error('The Merchant is not there');
  const others = info.listings.length - 1;
  expect(marketBrowseModel(info, noFilters)).toMatchObject({ start: 0, end: others, total: others });
  const reasonOf = (filter: string, filters = noFilters) =>
    marketBrowseModel({ ...info, filter, listings: [] }, filters);
  expect([
    reasonOf('x', { ...noFilters, rarity: 'epic' }),
    reasonOf(' ', { ...noFilters, rarity: 'epic' }),
    reasonOf(''),
  ]).toMatchObject([{ reason: 'search' }, { reason: 'filtered' }, { reason: 'browse' }]);
  expect([{ buyValue: 50, sellValue: 2 }, { sellValue: 2 }, { sellValue: 0 }].map(suggestedPrice)).toEqual([20, 8, 4]);
});

it('accepts the trade that the player sees, and not the one that has come since', () => {
  const side = (count: number) => ({
    lines: [{ itemId: 'keen_dirk', count, goods: [stack('keen_dirk', count)] }],
    copper: 0,
    accepted: false,
  });
  const tradeInfo = { otherPid: 9, otherName: MARKUP, mine: side(1), theirs: side(2), revision: 4 };
  const [commitTrade, tradeCancel] = [vi.fn(), vi.fn()];
  const { world } = worldWith({ tradeInfo, commitTrade, tradeCancel, setTradeOffer: vi.fn(), copper: 50 });
  const { window } = openOver(TradeWindow, world);
  tradeInfo.revision = 5;
  element('[data-accept]').click();
  expect([commitTrade.mock.calls, element('img:not(.item-icon)')]).toEqual([[[4]], null]);
  // He knows of the coins that he has typed himself.
  type('[data-coin="copper"]', '7');
  element('[data-accept]').click();
  expect(commitTrade).toHaveBeenLastCalledWith(6);
  // But not that he has fewer than those.
  type('[data-coin="copper"]', '70');
  element('[data-accept]').click();
  expect(commitTrade).toHaveBeenCalledTimes(2);
  window.close();
  expect(tradeCancel).toHaveBeenCalledOnce();
});
