import { expect, it } from 'vitest';
import { bankPrices, guildBankPrices } from '../../content/economy/counters';
import type { InventoryEntry } from '../../content/items/item';
import { stack } from '../items/testGoods';
import { teleport } from '../world/testWorld';
import { worldMessages } from '../world/worldMessages';
import { soundBank } from './bank';
import { bankFit } from './counters';
import { guildBankRefusal, revertGuildBankJournal } from './guildBank';
import type { GuildBankEntry } from './keeper';
import { guildBankMessages, bankMessages as text } from './messages';
import { counterScene } from './testCounters';

const HERB = 'silverleaf_herb';

it.each<[moved: number, index: number, count: number | undefined, capacity: number]>([
  [20, 0, undefined, 1],
  [5, 0, 5.9, 1],
  [0, 0, 21, 1],
  [0, 0, 0, 1],
  [0, 0, Number.NaN, 1],
  [0, 0, 5, 0],
  [2, 1, 1, 1],
  [0, 2, undefined, 9],
  [0, 0.5, undefined, 9],
  [0, -1, undefined, 9],
])('moves %d of what stands at %s when asked for %s with %d places', (moved, index, count, capacity) => {
  const source = [stack(HERB, 20), stack(HERB, 2, { signer: 'Bo' })];
  const before = source.map(({ count: held }) => held);
  const destination: InventoryEntry[] = [];
  expect(bankFit(source, index, count, destination, capacity).moved).toBe(moved);
  const held = [...source, ...destination].reduce((sum, each) => sum + each.count, 0);
  expect([held, destination[0]?.count ?? 0, before]).toEqual([22, moved, [20, 2]]);
});

it('counts as visited by one who only talks to the banker', () => {
  const { world, players } = counterScene([[]]);
  world.greetNpc(world.ctx.bankerIds[0]);
  expect([...players[0].deedStats.visited]).toContain('npc:bank');
});

it('keeps goods with the banker, in slots that are bought one block after another', () => {
  const { world, players, told } = counterScene([[stack(HERB, 20), stack('greyjaw_fang')]]);
  const [me] = players;
  void world.bankDeposit(0, 5);
  void world.bankDeposit(1);
  expect(told()).toEqual([text.questItem]);
  expect(world.bankInfo).toMatchObject({ slots: [stack(HERB, 5)], capacity: 24, nextExpansionCost: 500 });
  me.copper = bankPrices.reduce((sum, price) => sum + price, 0);
  for (const _ of bankPrices) world.bankBuySlots();
  expect(world.bankInfo).toMatchObject({ capacity: 24 + 6 * 8, purchasedSlots: 48, nextExpansionCost: null });
  told();
  expect([me.copper, world.bankBuySlots(), told()]).toEqual([0, false, [text.cannotExpand]]);

  // Bags don't keep what this version doesn't know.
  me.bank.inventory = [stack('of_tomorrow')];
  void world.bankWithdraw(0);
  expect([me.bank.inventory, told()]).toEqual([[stack('of_tomorrow')], [worldMessages.cannotDoThat]]);
  expect(guildBankRefusal(stack('of_tomorrow'), 'withdraw')).toBe(guildBankMessages.notWithdrawable);

  // A bank that has shrunk gives all back, and takes nothing.
  me.bank.inventory = Array.from({ length: 80 }, () => stack('training_mace'));
  void world.bankDeposit(0);
  void world.bankWithdraw(79);
  expect([told()[0], me.bank.inventory.length, me.inventory.length]).toEqual([text.full, 79, 3]);
  teleport(world, world.player, { x: 50, z: 0 });
  void world.bankWithdraw(0);
  expect([world.bankInfo, told()]).toEqual([null, [text.tooFar]]);
  expect([17, 1000].map((purchasedSlots) => soundBank({ ...me.bank, purchasedSlots }).purchasedSlots)).toEqual([
    12, 48,
  ]);
});

it('keeps out of a guild’s bank what its owner can’t part with, and gives back what the journal tells', () => {
  const stacks = [stack('greyjaw_fang'), stack('heroic_mark'), stack('worn_sword', 1, { boundTo: '9' }), stack(HERB)];
  expect(stacks.map((each) => guildBankRefusal(each))).toEqual([
    guildBankMessages.questItem,
    guildBankMessages.soulbound,
    guildBankMessages.notStorable,
    null,
  ]);
  const keen = stack('worn_sword', 1, { enchant: 'enchant_a' });
  const state = { inventory: [stack(HERB, 3), stack('worn_sword')], purchasedSlots: 30, treasury: 700 };
  const entries: GuildBankEntry[] = [
    { op: 'open_bank', purchasedSlotsBefore: 0, purchasedSlotsAfter: 24, copperPaid: guildBankPrices[0] },
    { op: 'deposit_gold', copperDelta: 26_000 },
    { op: 'deposit', goods: stack(HERB, 3) },
    { op: 'deposit', goods: keen },
    { op: 'deposit', goods: stack('worn_sword') },
    { op: 'buy_slots', purchasedSlotsBefore: 24, purchasedSlotsAfter: 30, copperDelta: -25_000 },
    { op: 'admin_purge', goods: keen },
    { op: 'withdraw_gold', copperDelta: -300 },
  ];
  revertGuildBankJournal(state, entries.slice(5));
  expect(state).toEqual({
    inventory: [stack(HERB, 3), stack('worn_sword'), keen],
    purchasedSlots: 24,
    treasury: 26_000,
  });
  revertGuildBankJournal(state, entries.slice(0, 5));
  expect(state).toEqual({ inventory: [], purchasedSlots: 0, treasury: 0 });
});
