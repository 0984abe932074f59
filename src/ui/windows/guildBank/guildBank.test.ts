import { expect, it } from 'vitest';
import { TREASURY_LIMIT } from '../../../game/content/economy/counters';
import type { GuildBankInfo } from '../../../game/sim/economy/views';
import { stack } from '../../../game/sim/items/testGoods';
import { goldRefusal } from './goldPrompt';
import { guildBankLogState } from './guildBankLog';
import { guildBankModel } from './guildBankModel';

const bank = (info: Partial<GuildBankInfo> = {}): GuildBankInfo => ({
  canEdit: true,
  treasury: 500,
  purchasedSlots: 24,
  nextExpansionPrice: 600,
  capacity: 24,
  slots: [],
  ...info,
});

it('reads the log with care', () => {
  const entry = { id: 1, at: 5.5, op: 'deposit', actor: 'Ann', itemId: 'copper_ore', count: 3 };
  const read = (change: object) => guildBankLogState([{ ...entry, ...change }]);
  expect(guildBankLogState(null).kind).toBe('refused');
  expect(read({})).toMatchObject({ rows: [{ kind: 'depositItem', at: 5, actor: 'Ann', count: 3, copper: 0 }] });
  expect(read({ actor: 'x'.repeat(99) })).toMatchObject({ rows: [{ actor: null }] });
  expect(read({ op: 'admin_purge' })).toMatchObject({ rows: [{ kind: 'adminPurge', actor: null }] });
  const spoilt = [
    { id: 0 },
    { id: 1.5 },
    { at: Infinity },
    { op: 'constructor' },
    { count: 0 },
    { itemId: '' },
    { op: 'deposit_gold' },
  ];
  expect(spoilt.map((change) => read(change).kind)).toEqual(spoilt.map(() => 'empty'));
});

it('lets members look, and tells whose purse pays', () => {
  const member = guildBankModel(bank({ canEdit: false }), 9e9);
  expect(member).toMatchObject({
    readOnly: true,
    buy: null,
    treasury: { canDepositGold: false, canWithdrawGold: false },
  });
  expect(guildBankModel(bank(), 9e9).buy).toEqual({ price: 600, affordable: false });
  expect(guildBankModel(bank({ purchasedSlots: 0, nextExpansionPrice: null }), 49_999.5)).toMatchObject({
    kind: 'unopened',
    buy: { price: 50_000, affordable: false },
  });
  expect(guildBankModel(bank({ treasury: TREASURY_LIMIT }), 0).treasury.canDepositGold).toBe(false);
  const held = bank({ slots: [stack('keen_dirk', 1, { boundTo: '3' }), stack('copper_ore')] });
  expect(guildBankModel(held, 0)).toMatchObject({ hasDormant: true, slots: [{ dormant: true }, { dormant: false }] });
});

it('refuses gold that can’t be moved, the purse first', () => {
  const world = { copper: 100, guildBankInfo: bank({ treasury: TREASURY_LIMIT - 50 }) };
  expect([50, 51, 101].map((amount) => goldRefusal('deposit', amount, world))).toEqual([
    null,
    'The guild treasury cannot hold that much.',
    'You don’t have that much.',
  ]);
  expect(goldRefusal('withdraw', TREASURY_LIMIT, world)).toBe('You can’t move that much.');
});
