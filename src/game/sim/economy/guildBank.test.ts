import { expect, test } from 'vitest';
import type { InventoryEntry } from '../../content/items/item';
import { goodsScene, stack } from '../items/testGoods';
import { revertGuildBankJournal } from './guildBank';
import type { GoodsKeeper, GuildBankAccess, GuildBankEntry } from './keeper';

/** At a banker, an officer of a guild whose bank holds `stored`. */
function guildScene(bags: InventoryEntry[], stored: InventoryEntry[]) {
  const state = { inventory: stored, purchasedSlots: 24, treasury: 0 };
  const journal: GuildBankEntry[] = [];
  const access: GuildBankAccess = { state, canEdit: true, record: (entry) => void journal.push(entry) };
  const goodsKeeper: GoodsKeeper = { changed() {}, addressee: () => null, guildBankOf: () => access };
  return { state, journal, ...goodsScene(bags, ['bursar_fernando'], { config: { goodsKeeper } }) };
}

test('what is given to the guild goes without its giver’s lock, in part or whole', async () => {
  const { state, world, me } = guildScene([stack('copper_ore', 9, { locked: true }), stack('iron_ore', 4)], []);
  await world.guildBankDeposit(1, 3);
  await world.guildBankDeposit(0);
  expect([me.inventory, state.inventory]).toEqual([
    [stack('iron_ore')],
    [stack('iron_ore', 3), stack('copper_ore', 9)],
  ]);
});

test('the slower of two officers isn’t given what has slid into the slot, be it the plain twin', async () => {
  const signed = stack('keen_dirk', 1, { signer: 'Ada' });
  const plain = stack('keen_dirk');
  const { state, world, me } = guildScene([], [signed, plain]);
  expect(await world.guildBankWithdraw(0, undefined, signed)).toBe(true);
  expect(await world.guildBankWithdraw(0, undefined, signed)).toBe(false);
  expect([me.inventory, state.inventory]).toEqual([[signed], [plain]]);
});

test('what binds in a trade passes through the guild’s hands as it is', async () => {
  const work = stack('keen_dirk', 1, { signer: 'Tester', bindOnTrade: true });
  const { world } = guildScene([work], []);
  await world.guildBankDeposit(0);
  const mate = world.addPlayer('warrior', 'Bo');
  await world.seat(mate).guildBankWithdraw(0);
  expect(world.ctx.players.get(mate)?.inventory.at(-1)).toEqual(work);
});

test('undoing its journal leaves a bank as it was', async () => {
  const work = stack('keen_dirk', 1, { bindOnTrade: true });
  const { state, journal, world } = guildScene([work], [stack('copper_ore', 9)]);
  const before = structuredClone(state);
  await world.guildBankDeposit(0);
  await world.guildBankWithdraw(0, 4);
  await world.guildBankWithdraw(1);
  expect(journal).toHaveLength(3);
  revertGuildBankJournal(state, journal);
  expect(state).toEqual(before);
});
