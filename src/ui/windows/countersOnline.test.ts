// @vitest-environment happy-dom
// The counters' windows on a real realm: the HUD of one player, and another who is only a session.
import { expect, it, vi } from 'vitest';
import { layTable, type Player, type Table } from '../../../tools/realm/wire/testClients';
import { TICK_SECONDS } from '../../game/content/shared/constants';
import { stack } from '../../game/sim/items/testGoods';
import { teleport } from '../../game/sim/world/testWorld';
import type { HudController } from '../hud/hudController';
import { wholeHud } from '../hud/testWholeHud';
import { element, textsOf } from '../kit/testPage';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

const HEIRLOOM = stack('thorium_warblade', 1, { signer: 'Haldren', enchant: 'enchant_mainhand_str_1' });
/** Until the realm has looked again at one whom nothing has stirred. */
const A_LOOK = 12; // ticks
const OTHERS_GOODS = 44; // ticks, until the market shows what somebody else has done
const TICK_MS = 1000 * TICK_SECONDS;
/** On the HUD's clock, so that it looks at its windows in each tick. */
const FRAME_MS = 250;

/** It steps a whole realm, which a busy machine does slowly. */
const PATIENCE_MS = 180_000;

let table: Table;
let ann: Player;
let bob: Player;
let hud: HudController;
let hudTime = 0;

async function ticks(count: number): Promise<void> {
  for (let tick = 0; tick < count; tick++) {
    await table.step();
    hud.handleEvents(ann.events.splice(0));
    vi.advanceTimersByTime(TICK_MS);
    hudTime += FRAME_MS;
    hud.updateHud(hudTime, TICK_SECONDS);
  }
  await vi.dynamicImportSettled();
}

const carried = () => ann.session.inventory.map(({ itemId, count }) => `${itemId} x${count}`);

async function click(...selectors: string[]): Promise<void> {
  for (const selector of selectors) element(selector).click();
  await ticks(4);
}

async function type(selector: string, text: string): Promise<void> {
  (element(selector) as HTMLInputElement).value = text;
  element(selector).dispatchEvent(new Event('input', { bubbles: true }));
  await ticks(2);
}

async function visit(templateId: string, window: 'bank' | 'mailbox' | 'market'): Promise<void> {
  while (hud.closeAll());
  const { world } = table;
  const { pos } = [...world.entities.values()].find((unit) => unit.templateId === templateId) ?? expect.unreachable();
  for (const player of [ann, bob]) teleport(world, table.unitOf(player), { x: pos.x + 1, z: pos.z + 1 });
  await ticks(A_LOOK);
  hud.withWindow(window, (counter) => counter.open());
  await ticks(4);
}

it(
  'moves each copy once, and shows both players what will change hands',
  async () => {
    table = await layTable();
    const goods = [stack('copper_ore', 20), HEIRLOOM, stack('keen_dirk')];
    ann = await table.join('Ann', 'warrior', { copper: 55_000, inventory: goods, autoEquip: false });
    bob = await table.join('Bob', 'mage', { copper: 50_000, inventory: [], autoEquip: false });
    hud = await wholeHud(ann.session);

    await visit('bursar_fernando', 'bank');
    await click('#bags [data-stack="0"]', '#bags [data-stack="0"]');
    expect(carried()).toEqual(['thorium_warblade x1', 'keen_dirk x1']);
    await click('#bank-window [data-slot]');

    ann.session.tradeRequest(bob.session.playerId);
    await ticks(2);
    // Ann is writing when Bob agrees.
    hud.chat.openInput('One moment');
    const writtenIn = document.activeElement;
    bob.session.tradeAccept();
    await ticks(A_LOOK);
    expect(hud.loadedWindow('trade')?.isOpen).toBe(true);
    expect(document.activeElement).toBe(writtenIn);
    hud.chat.closeInput();
    await click('#bags [data-item="thorium_warblade"]');
    bob.session.setTradeOffer([], 30_000);
    await ticks(A_LOOK);
    expect(bob.session.tradeInfo?.theirs.lines[0].goods).toEqual([HEIRLOOM]);
    await click('#trade-window [data-accept]');
    bob.session.commitTrade(bob.session.tradeInfo?.revision ?? 0);
    await ticks(A_LOOK);
    expect([ann.session.copper, carried(), bob.session.inventory]).toEqual([
      85_000,
      ['keen_dirk x1', 'copper_ore x20'],
      [HEIRLOOM],
    ]);
    expect(hud.loadedWindow('trade')?.isOpen).toBe(false);

    await visit('mailbox', 'mailbox');
    await click('.mail-tab[data-tab="send"]');
    await type('#mail-to', 'bob');
    await click('#bags [data-item="copper_ore"]');
    await click('.mail-send-btn', '.mail-send-btn');
    expect([carried(), ann.session.copper]).toEqual([['keen_dirk x1'], 84_970]);

    await visit('the_merchant', 'market');
    await click('.mkt-tab[data-tab="sell"]');
    await click('#bags [data-item="keen_dirk"]');
    for (const [coin, count] of Object.entries({ gold: '0', silver: '50', copper: '0' }))
      await type(`#market-window [data-coin="${coin}"]`, count);
    await click('#market-window [data-list]');
    await ticks(OTHERS_GOODS);
    bob.session.marketBuy(bob.session.marketInfo?.listings.find(({ sellerName }) => sellerName === 'Ann')?.id ?? -1);
    await ticks(OTHERS_GOODS);
    await click('.mkt-tab[data-tab="collect"]');
    expect(textsOf('.mkt-sale .item-name')).toEqual(['Keen Dirk']);
    await click('#market-window [data-collect]');
    expect(ann.session.copper).toBe(84_970 + 4750);

    ann.session.guildCreate('The Weighers');
    await ticks(2);
    ann.session.guildInvite('Bob');
    await ticks(2);
    bob.session.guildAccept();
    await ticks(2);
    ann.session.guildPromote('Bob');
    await visit('bursar_fernando', 'bank');
    await click('.bank-tab[data-tab="guild"]', '.gbank-pane [data-buy]', '.gbank-open-prompt .btn-primary');
    await click('[data-gold="deposit"]');
    await type('.gbank-gold-prompt [data-coin="silver"]', '7');
    await click('.gbank-gold-prompt [data-ok]');
    expect([ann.session.copper, ann.session.guildBankInfo?.treasury]).toEqual([89_720 - 50_000 - 700, 700]);

    for (const _ of bob.session.inventory) void bob.session.guildBankDeposit(0);
    await ticks(A_LOOK);
    // The other officer is quicker, and the next stack slides into the place that she has clicked.
    void bob.session.guildBankWithdraw(0);
    await table.settle();
    await click('[data-guild-slot="0"]');
    await ticks(A_LOOK);
    expect([carried(), bob.session.inventory]).toEqual([[], [HEIRLOOM]]);
    await click('[data-guild-slot="0"]');
    expect(carried()).toEqual(['keen_dirk x1']);

    // The page of this test may not fetch from the realm, so it is handed what the realm would answer.
    const { store } = table.realm;
    const log = store.goods.guildBankLog(store.guilds.of(ann.characterId)?.id ?? 0);
    vi.spyOn(ann.session, 'guildBankLog').mockResolvedValue(log);
    await click('.gbank-view-tab[data-tab="log"]');
    expect(textsOf('.gbank-log-text').slice(0, 2)).toEqual([
      'Ann took out 1 Keen Dirk.',
      'Bob took out 1 Osmium Warblade.',
    ]);

    // On a phone the two share the screen, and are closed as one.
    document.body.classList.add('mobile-touch');
    await click('#bags [data-close]');
    expect(hud.loadedWindow('bank')?.isOpen).toBe(false);
  },
  PATIENCE_MS,
);
