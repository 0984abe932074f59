// Bank, post, market and trade for `npm run look`, each beside the bags.
import type { InventoryEntry } from '../../src/game/content/items/item';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';

const BRANNOC_BLADE = {
  itemId: 'thorium_warblade',
  count: 1,
  instance: { signer: 'Brannoc', enchant: 'enchant_mainhand_str_1', rolled: { masterwork: true, stats: { str: 6 } } },
};
const stacks = (goods: Record<string, number>): InventoryEntry[] =>
  Object.entries(goods).map(([itemId, count]) => ({ itemId, count }));

const carried: InventoryEntry[] = [
  BRANNOC_BLADE,
  { itemId: 'ironlink_hauberk', count: 1, instance: { boundTo: '1' } },
  // biome-ignore format: a list
  ...stacks({
    copper_ore: 20, iron_ore: 14, rough_hide: 8, spider_leg: 6, baked_bread: 12, spring_water: 9, boar_hide: 2,
    minor_healing_potion: 5, redbrook_blade: 1, keen_dirk: 1, linen_pouch: 1, ironbark_log: 12, tallow_candle: 3,
  }),
];
// biome-ignore format: a list
const stored: InventoryEntry[] = stacks({
  thorium_warblade: 1, arcane_dust: 14, arcane_essence: 3, fine_iron_ore: 12, smithing_flux: 20, wolf_fang: 17,
  gravecaller_staff: 1, apprentice_staff: 1, militia_vest: 1, crossroads_saber: 1, tough_jerky: 20, soggy_boot: 1,
  spool_of_thread: 11, cooking_salt: 9, roasted_boar: 6, linen_scrap: 18, firebottle: 2, glass_vial: 13,
});

/** So that his back doesn't hide them. */
const BESIDE = { left: 1, facing: -0.3 };

async function closeAll({ page }: ScriptedPlayer): Promise<void> {
  await page.evaluate(() => {
    while (window.__game.hud.closeAll());
  });
}

/** A realm keeps the guilds' banks. Here the page's own world is given one to show. */
function lendGuildBank(canEdit: boolean): void {
  const { sim } = window.__game;
  const goods = ['iron_ore', 'arcane_dust', 'minor_healing_potion', 'keen_dirk', 'copper_ore', 'ironbark_log'];
  const entries = goods.map((itemId, at) => ({ itemId, count: at === 3 ? 1 : 20 - at * 2 }));
  const info = {
    canEdit,
    treasury: 1_284_750,
    purchasedSlots: 30,
    nextExpansionPrice: 50_000,
    capacity: 30,
    slots: [...entries, { itemId: 'ironlink_hauberk', count: 1, instance: { boundTo: '9' } }],
  };
  Object.defineProperty(sim, 'guildBankInfo', { configurable: true, get: () => info });
  const at = Date.UTC(2026, 4, 3, 18, 20);
  const log = [
    { op: 'withdraw', actor: 'Ysolde', itemId: 'minor_healing_potion', count: 5 },
    { op: 'deposit_gold', actor: 'Brannoc', copper: 125_000 },
    { op: 'deposit', actor: 'Tamsin', itemId: 'arcane_dust', count: 18 },
    { op: 'buy_slots', actor: 'Ysolde', copper: 25_000 },
    { op: 'admin_purge', itemId: 'soggy_boot', count: 3 },
    { op: 'withdraw_gold', copper: 9_000 },
    { op: 'deposit', actor: 'Brannoc', itemId: 'ironbark_log', count: 10 },
    { op: 'open_bank', actor: 'Ysolde', copper: 50_000 },
  ];
  sim.guildBankLog = async () => log.map((entry, index) => ({ id: 90 - index, at: at - index * 5_400_000, ...entry }));
}

type Shoot = (picture: string) => Promise<void>;

async function atTheBank(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await page.evaluate((inventory) => {
    const { ctx, playerId } = window.__game.sim;
    const record = ctx.players.get(playerId);
    Object.assign(record?.bank ?? {}, { inventory, purchasedSlots: 12, bonusSlots: 8 });
    const source = { maxSlots: 2, slots: 0 };
    record?.bankBonusSources.push(
      { ...source, id: 'email', slots: 2 },
      { ...source, id: 'discord', slots: 2 },
      { ...source, id: 'wallet' },
      { id: 'referrals', slots: 4, maxSlots: 10, count: 2, cap: 5 },
    );
  }, stored);
  await player.standBy('bursar_fernando', BESIDE);
  await player.approach(await player.find('bursar_fernando'), 3.5);
  await page.keyboard.press('f');
  await page.waitForSelector('.bank-grid button');
  await player.wait(0.4);
  await shoot('bank');
  await page.locator('.bank-bonus').scrollIntoViewIfNeeded();
  await page.hover('.bank-grid [data-slot="17"]');
  await shoot('bank-bonus');

  await page.evaluate(lendGuildBank, true);
  await page.click('.bank-tab[data-tab="guild"]');
  await shoot('guild-officer');
  await page.click('[data-gold="deposit"]');
  await player.wait(0.3);
  await shoot('guild-gold');
  await page.keyboard.press('Escape');
  await page.click('.gbank-view-tab[data-tab="log"]');
  await page.waitForSelector('.gbank-log-row');
  await shoot('guild-log');
  await page.evaluate(lendGuildBank, false);
  await page.click('.gbank-view-tab[data-tab="contents"]');
  await shoot('guild-member');
  await closeAll(player);
}

async function atTheMailbox(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  const box = await player.standBy('mailbox', BESIDE);
  await page.evaluate((sword) => {
    const { sim } = window.__game;
    const friend = sim.seat(sim.addPlayer('mage', 'Ysolde'));
    Object.assign(friend.player.pos, sim.player.pos);
    const goods = [sword, { itemId: 'minor_healing_potion', count: 5 }];
    Object.assign(sim.ctx.players.get(friend.playerId) ?? {}, { copper: 90_000, inventory: goods });
    const me = sim.player.name;
    friend.mailSend(me, 'Thursday', 'The usual table.\nBring the dice, and not the ones you brought last time.', 0, []);
    friend.mailSend(me, 'As promised', 'Mind the edge.', 12_550, [
      { ...sword },
      { itemId: 'minor_healing_potion', count: 5 },
    ]);
    friend.mailSend(me, '', '', 0, []);
    const { mail } = sim.ctx.postOffice;
    for (const letter of mail) letter.deliverAt = 0;
    Object.assign(mail[mail.length - 1], { kind: 'npc', letterId: 'q_greyjaw', senderName: 'Marshal Redbrook' });
    const [meat] = [{ itemId: 'roasted_boar', count: 2 }];
    mail[mail.length - 1].items.push(meat);
  }, BRANNOC_BLADE);
  await player.wait(1.2);
  await page.keyboard.press('KeyF');
  await page.waitForSelector('.mail-row');
  await shoot('inbox');
  await page.click('.mail-row >> nth=0');
  await shoot('letter');
  await page.click('[data-back]');
  await page.click('.mail-tab[data-tab="send"]');
  await page.fill('#mail-to', 'Ysolde');
  await page.fill('#mail-subject', 'The dice');
  await page.fill(
    '#mail-body',
    'They are perfectly good dice.\n\nHere is what you lent me, and something for the roof.',
  );
  for (const index of [0, 2, 9]) await page.click(`#bags [data-stack="${index}"]`);
  await page.fill('[data-coins="mail"] [data-coin="silver"]', '40');
  await shoot('letter-writing');
  await closeAll(player);
  void box;
}

async function atTheMarket(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await player.standBy('the_merchant', BESIDE);
  await page.evaluate((sword) => {
    const { sim } = window.__game;
    const seller = sim.seat(sim.addPlayer('rogue', 'Tamsin'));
    Object.assign(seller.player.pos, sim.player.pos);
    const goods = ['redbrook_blade', 'gravecaller_staff', 'militia_vest', 'apprentice_staff', 'crossroads_saber'];
    const inventory = [
      sword,
      ...[...goods, 'linen_pouch'].map((itemId) => ({ itemId, count: 1 })),
      { itemId: 'iron_ore', count: 20 },
    ];
    Object.assign(sim.ctx.players.get(seller.playerId) ?? {}, { copper: 90_000, inventory });
    seller.marketListInstance(sword.itemId, 184_500, sword.instance);
    for (const [at, itemId] of goods.entries()) seller.marketList(itemId, 1, 1250 * (at + 1) ** 2);
    seller.marketList('iron_ore', 20, 900);
    sim.marketList('copper_ore', 10, 350);
    sim.marketList('keen_dirk', 1, 4200);
    for (const { id, itemId } of [...sim.ctx.market.marketListings]) if (itemId === 'keen_dirk') seller.marketBuy(id);
  }, BRANNOC_BLADE);
  await player.talk('the_merchant');
  await page.click('[data-action="market"]');
  await page.waitForSelector('.mkt-row');
  await player.wait(0.4);
  await shoot('market-browse');
  await page.click('[data-market-filter-menu="itemType"] button');
  await page.click('[data-market-filter-menu="itemType"] [data-val="weapon"]');
  await page.click('[data-market-filter-menu="subtype"] button');
  await player.wait(0.4);
  await shoot('market-filter');
  await page.keyboard.press('Escape');
  await page.click('.mkt-tab[data-tab="sell"]');
  await page.click('#bags [data-item="iron_ore"]');
  await page.fill('.mkt-qty', '10');
  await player.wait(0.4);
  await shoot('market-sell');
  await page.click('.mkt-tab[data-tab="collect"]');
  await shoot('market-collect');
  await closeAll(player);
}

async function faceToFace(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await page.evaluate((sword) => {
    const { sim } = window.__game;
    const other = sim.seat(sim.addPlayer('priest', 'Maelis'));
    Object.assign(other.player.pos, sim.ctx.groundPos(sim.player.pos.x + 2, sim.player.pos.z + 2));
    const inventory = [sword, { itemId: 'thorium_warblade', count: 1 }, { itemId: 'arcane_dust', count: 12 }];
    Object.assign(sim.ctx.players.get(other.playerId) ?? {}, { copper: 90_000, inventory });
    other.tradeRequest(sim.playerId);
  }, BRANNOC_BLADE);
  await page.waitForSelector('#prompt-stack .prompt');
  await shoot('trade-request');
  await page.click('#prompt-stack .btn-primary');
  await page.waitForSelector('.trade-sides');
  await page.click('#bags [data-item="iron_ore"]');
  await page.click('#bags [data-item="redbrook_blade"]');
  await page.fill('[data-coins="trade"] [data-coin="gold"]', '2');
  await player.wait(1);
  await page.evaluate(() => {
    const { sim } = window.__game;
    const other = sim.seat(sim.tradeInfo?.otherPid ?? 0);
    other.setTradeOffer(
      [
        { itemId: 'thorium_warblade', count: 2 },
        { itemId: 'arcane_dust', count: 8 },
      ],
      1250,
    );
    other.commitTrade(other.tradeInfo?.revision ?? 0);
  });
  await player.wait(0.5);
  await shoot('trade');
  await closeAll(player);
}

const station =
  (play: (player: ScriptedPlayer, shoot: Shoot) => Promise<void>): Station =>
  async (fileFor) => {
    const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
    try {
      await player.enterAs({ level: 20, copper: 247_310, saved: { inventory: carried, bags: ['travelers_knapsack'] } });
      await player.page.evaluate(() => window.__game.fixDayPhase(0.45));
      await play(player, (picture) => player.picture(fileFor(`counter-${picture}`)));
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  };

export const counterStations: Record<string, Station> = {
  bank: station(atTheBank),
  post: station(atTheMailbox),
  market: station(atTheMarket),
  trade: station(faceToFace),
};
