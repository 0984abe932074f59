// Goods that change hands on a realm, with its owner there, away, or asleep through a restart.
import { expect, test } from 'vitest';
import { POST } from '../../../../src/game/content/economy/counters';
import type { InventoryEntry } from '../../../../src/game/content/items/item';
import type { Id } from '../../../../src/game/content/shared/constants';
import { placeOnGround } from '../../../../src/game/sim/movement/ground';
import { eventsOf } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player, type Table } from '../testClients';

/**
 * Carries every kind of detail that could get lost on the way: signer, enchantment, rolled stats
 * and recipe.
 */
const SWORD: InventoryEntry = {
  itemId: 'worn_sword',
  count: 1,
  instance: { signer: 'Ada', enchant: 'enchant_a', rolled: { masterwork: true, stats: { str: 2 } } },
  craftedRecipeId: 'recipe_sword',
};
/**
 * Shares the item id with the sword above, so goods told apart by id alone would be mixed up.
 */
const PLAIN_TWIN: InventoryEntry = { itemId: 'worn_sword', count: 1 };
const HERBS: InventoryEntry = { itemId: 'silverleaf_herb', count: 20 };

/** A mailbox, a Merchant and a banker to where the characters stand. */
function bringCounters({ world }: Table): void {
  const { postOffice, market, bankerIds } = world.ctx;
  // The first of each kind will do. This has to be repeated after a restart, as the new world has
  // its counters in their usual places.
  for (const [id] of [postOffice.mailboxIds, market.merchantIds, bankerIds] as Id[][]) {
    const counter = world.entities.get(id);
    if (counter) placeOnGround(world.ctx, counter, 0, 0);
  }
}

const A_SECOND = 20; // ticks

/**
 * The steps let the logout arrive, so that what follows finds the owner away.
 */
async function leave(table: Table, player: Player): Promise<void> {
  player.session.logout();
  await table.step(2);
}

/**
 * Opens a new session for the same character; callers go on with the player returned, not with the
 * old one.
 */
async function comeBack(table: Table, player: Player): Promise<Player> {
  const back = table.open(player);
  await table.step(2);
  return back;
}

test('what is traded, sent and sold is the same piece after a restart, and paid for once', async () => {
  const table = await layTable();
  bringCounters(table);
  // One sword is for the trade, the other for the letter, and the herbs are for the market.
  const ada = await table.join('Ada', 'warrior', { copper: 1000, inventory: [SWORD, HERBS, SWORD] });
  const bo = await table.join('Bo', 'warrior', { copper: 5000, inventory: [PLAIN_TWIN] });

  ada.session.tradeRequest(bo.session.playerId);
  await table.step();
  bo.session.tradeAccept();
  await table.step();
  // The offer names an id and a count; which piece is meant is settled by the realm, and Bo is
  // shown it in full below.
  ada.session.setTradeOffer([{ itemId: 'worn_sword', count: 1 }], 0);
  await table.step();
  expect(bo.session.tradeInfo?.theirs.lines.length).toBe(1);
  bo.session.setTradeOffer([], 700);
  await table.step();
  // Read after both offers have been made, since a commitment is to one revision of the trade and
  // both must name the same.
  const seen = bo.session.tradeInfo;
  expect(seen?.theirs.lines).toEqual([{ itemId: 'worn_sword', count: 1, goods: [SWORD] }]);
  bo.session.commitTrade(seen?.revision ?? 0);
  ada.session.commitTrade(seen?.revision ?? 0);
  await table.step(2);
  // The 700 changes hands once: 1000 + 700 and 5000 - 700.
  expect([ada.session.copper, bo.session.copper]).toEqual([1700, 4300]);
  expect(bo.session.inventory).toEqual([PLAIN_TWIN, SWORD]);

  await leave(table, bo);
  const parcels = [{ itemId: 'worn_sword', count: 1, instance: SWORD.instance }];
  // The name is found in spite of its odd case, and the markup in the subject must arrive just as
  // it was written.
  ada.session.mailSend('bO', 'For <b>you</b>', 'Keep it dry.', 5, parcels);
  ada.session.marketList(HERBS.itemId, 20, 1000);
  await table.step(2);
  // Goods leave the bag when they are posted or listed. The purse pays the 5 enclosed and the
  // postage, but nothing for the listing.
  expect([ada.session.inventory, ada.session.copper]).toEqual([[], 1700 - 5 - POST.postage]);

  await table.realm.restart();
  bringCounters(table);
  const reader = await comeBack(table, bo);
  expect(reader.session.mailUnread).toBe(0);
  // Moves the world's clock past the delivery time, which would take far too many steps to wait
  // out.
  table.world.ctx.time += POST.deliverySeconds;
  await table.step(A_SECOND);
  expect(reader.session.mailUnread).toBe(1);
  const letter = reader.session.mailInfo?.messages[0];
  expect(letter).toMatchObject({ subject: 'For <b>you</b>', copper: 5, items: [SWORD] });
  reader.session.mailTake(letter?.id ?? 0);
  // Part of the name is enough, in any case: "LEAF" finds silverleaf_herb.
  reader.session.marketSearch({ ...marketQuery, search: 'LEAF' });
  await table.step(2);
  const [row, ...others] = reader.session.marketInfo?.listings ?? [];
  expect([row, others]).toMatchObject([{ itemId: HERBS.itemId, count: 20, price: 1000, sellerName: 'Ada' }, []]);
  reader.session.marketBuy(row.id);
  await table.step(2);
  // In order of arrival: his own, the traded one, the one from the letter, and the herbs he
  // bought.
  expect(reader.session.inventory).toEqual([PLAIN_TWIN, SWORD, SWORD, HERBS]);
  expect(reader.session.copper).toBe(4300 + 5 - 1000);

  const seller = await comeBack(table, ada);
  expect(seller.session.marketCollectPending).toBe(true);
  seller.session.marketCollect();
  await table.step(2);
  // Ada was away at the sale, so the proceeds waited for her: 1000 less a twentieth is 950.
  expect(seller.session.copper).toBe(1700 - 5 - POST.postage + 950);
});

/**
 * Stands below its first use, which is fine because the tests run after the whole module has been
 * read.
 */
const marketQuery = {
  search: '',
  itemType: 'all',
  subtype: 'all',
  armorClass: 'all',
  primaryStat: 'all',
  rarity: 'all',
  sort: 'name',
  page: 0,
  collapseLowest: false,
};

test('a letter and a listing have as long left after a restart as before, though the realm is old', async () => {
  const table = await layTable();
  bringCounters(table);
  // Ninety days of world time. A deadline restored without regard to the clock would then be off
  // by far more than the second allowed below.
  table.world.ctx.time += 90 * 86_400;
  const ada = await table.join('Ada', 'warrior', { copper: 1000, inventory: [HERBS] });
  ada.session.mailSend('Ada', '', '', 5, []);
  ada.session.marketList(HERBS.itemId, 5, 100);
  await table.step(2);
  // Looks up the world at each call, because the restart puts another in its place. Listings of
  // the house are passed over to find Ada's own.
  const secondsLeft = () => {
    const { postOffice, market, time } = table.world.ctx;
    const [letter, listing] = [postOffice.mail[0], market.marketListings.find(({ house }) => !house)];
    return [letter.deliverAt, letter.expiresAt, listing?.expiresAt ?? 0].map((at) => at - time);
  };
  const before = secondsLeft();
  await table.realm.restart();
  // Keeps the differences above a second, so an empty list means that all three deadlines held.
  expect(secondsLeft().filter((left, index) => Math.abs(left - before[index]) > 1)).toEqual([]);
});

test('a blocked sender finds nobody, and a deleted character sends his parcels home', async () => {
  const table = await layTable();
  bringCounters(table);
  const ada = await table.join('Ada', 'warrior', { copper: 1000, inventory: [SWORD] });
  const bo = await table.join('Bo', 'warrior', { copper: 1000, inventory: [HERBS] });
  bo.session.blockAdd('Ada');
  await table.step();
  ada.session.mailSend('Bo', '', '', 0, []);
  await table.step();
  bo.session.blockRemove('Ada');
  await table.step();
  ada.session.mailSend('Bo', 'A sword', '', 0, [{ itemId: 'worn_sword', count: 1, instance: SWORD.instance }]);
  bo.session.marketList(HERBS.itemId, 5, 100);
  await table.step();
  // A blocked sender gets the code for a name that does not exist, and so is not told of the
  // block.
  expect(eventsOf(ada.events, 'mailResult').map(({ code }) => code)).toEqual(['noRecipient', 'sent']);

  await leave(table, bo);
  const { store, live } = table.realm;
  // Bo has to be out of the world first; the callback deletes his character from the store as part
  // of the erasure.
  expect(live.erase(bo.characterId, 'Bo', () => store.characters.delete(bo.characterId))).toBe(true);
  // His listing goes with him, but the sword was Ada's gift: the letter now has her as its
  // recipient and is marked as returned.
  expect([store.goods.all('Eastbrook', 'listings'), store.goods.all('Eastbrook', 'letters')]).toMatchObject([
    [],
    [{ recipientKey: String(ada.characterId), returned: true, items: [SWORD] }],
  ]);
});

test('strangers fill half of a mailbox, and leave the rest to friends, guild mates and his own characters', async () => {
  const table = await layTable();
  bringCounters(table);
  const { people, guilds } = table.realm.store;
  // Ada has a character but does not enter, so nothing empties her mailbox meanwhile.
  const ada = table.realm.addCharacter('Ada');
  const enter = async (name: string, owner?: number) => {
    const player = table.open(table.realm.addCharacter(name, 'warrior', { copper: 5000 }, owner));
    await table.step();
    return player;
  };
  const [pest, stranger, friend, mate] = [
    await enter('Pest'),
    await enter('Mal'),
    await enter('Bo'),
    await enter('Cy'),
  ];
  // A character on Ada's own account, which is what sets him apart from the strangers.
  const twin = await enter('Adam', ada.accountId);
  people.befriend(ada.characterId, friend.characterId);
  guilds.join(guilds.found('Harvest', ada.characterId) ?? 0, mate.characterId);
  // Asks the world directly instead of the session, for the answer whether the letter was
  // accepted.
  const write = ({ session }: Player) => table.world.seat(session.playerId).mailSend('Ada', '', '', 0, []);

  const pestering = Array.from({ length: POST.capacity }, () => write(pest));
  // As many tries as the box has room for, of which the first half succeeds.
  expect(pestering.filter(Boolean)).toHaveLength(POST.capacity / 2);
  // Must come after the pest: Mal has sent nothing yet and is still refused, since strangers share
  // one half between them.
  expect([stranger, friend, mate, twin].map(write)).toEqual([false, true, true, true]);
});

test('a guild shares a bank, in which rank counts at each command', async () => {
  const table = await layTable();
  bringCounters(table);
  const ada = await table.join('Ada', 'warrior', { copper: 60_000, inventory: [SWORD, HERBS] });
  const bo = await table.join('Bo', 'warrior', { copper: 0, inventory: [] });
  const { guilds } = table.realm.store;
  ada.session.guildCreate('The Weighers');
  await table.step();
  ada.session.guildInvite('Bo');
  await table.step();
  bo.session.guildAccept();
  await table.step();

  // Sent in this order because the bank has no room before slots are bought: its capacity of 24 is
  // just the 24 purchased. The deposit takes the sword from the first place in the bag.
  void ada.session.guildBankBuySlots();
  void ada.session.guildBankDeposit(0);
  void ada.session.guildBankDepositGold(4000);
  await table.step(2);
  const seen = { treasury: 4000, capacity: 24, purchasedSlots: 24, nextExpansionPrice: 25_000, slots: [SWORD] };
  await table.step(10);
  // Both see the same bank and differ in what they may do with it.
  expect([ada.session.guildBankInfo, bo.session.guildBankInfo]).toEqual([
    { ...seen, canEdit: true },
    { ...seen, canEdit: false },
  ]);

  // Sent together, what he may do is what he may do when it arrives.
  void bo.session.guildBankWithdraw(0);
  await table.step();
  ada.session.guildPromote('Bo');
  await table.step();
  // Both ask for the same slot. Bo's request goes out first and gets the sword, and Ada's must not
  // produce a second one.
  void bo.session.guildBankWithdraw(0);
  void ada.session.guildBankWithdraw(0);
  await table.step(2);
  expect([bo.session.inventory, ada.session.inventory]).toEqual([[SWORD], [HERBS]]);
  ada.session.guildDemote('Bo');
  await table.step();
  bo.session.guildBankWithdrawGold(10);
  ada.session.guildDisband();
  await table.step(2);
  // Bo is demoted by the time he asks, so he gets no gold, and the guild still stands with 4000 in
  // its treasury.
  expect([bo.session.copper, guilds.of(ada.characterId)?.name]).toEqual([0, 'The Weighers']);

  const guildId = guilds.of(ada.characterId)?.id ?? 0;
  const log = (await ada.session.guildBankLog()) as { actor: string; op: string }[];
  // Newest first, and without a line for any of the refused commands.
  expect(log.map(({ actor, op }) => `${actor} ${op}`)).toEqual([
    'Bo withdraw',
    'Ada deposit_gold',
    'Ada deposit',
    'Ada open_bank',
  ]);
  await table.realm.restart();
  expect(table.realm.store.goods.guildBank(guildId)).toEqual({ inventory: [], purchasedSlots: 24, treasury: 4000 });
});

test('slots that an account has earned are there at entry, and goods outlast those that are gone', async () => {
  const table = await layTable();
  bringCounters(table);
  // Fills 24 slots and the 4 of the saved bonus, though the account turns out to have earned just
  // 2.
  const inventory = Array.from({ length: 28 }, () => SWORD);
  const character = table.realm.addCharacter('Ada', 'warrior', {
    inventory: [],
    bank: { inventory, purchasedSlots: 0, bonusSlots: 4 },
  });
  table.realm.store.accounts.setEmail(character.accountId, 'ada@example.org', true);
  const { session } = table.open(character);
  await table.step(2);
  // The bonus is worked out anew at entry: 24 + 2 for the e-mail = 26, whatever the save said.
  expect(session.bankInfo).toMatchObject({
    capacity: 26,
    bonusSources: [
      { id: 'email', slots: 2, maxSlots: 2 },
      { id: 'wallet', slots: 0, maxSlots: 2 },
      { id: 'referrals', slots: 0, maxSlots: 10, count: 0, cap: 5 },
    ],
  });
  // The last of 28 pieces, beyond the capacity of 26, must still come out.
  void session.bankWithdraw(27);
  await table.step(2);
  // One fewer, and the 27 left are not cut down to 26.
  expect([session.inventory, session.bankInfo?.slots.length]).toEqual([[SWORD], 27]);
});
