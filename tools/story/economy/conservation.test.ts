import { expect, it } from 'vitest';
import { haggle } from './haggle';

/** So that none of what is to be guarded is merely never done. */
const BUSY = ['mailSend', 'mailTake', 'marketList', 'marketListInstance', 'marketBuy', 'marketCancel', 'marketCollect']
  .concat(['bankDeposit', 'bankWithdraw', 'guildBankDeposit', 'guildBankWithdraw', 'guildBankWithdrawGold'])
  .concat(['commitTrade']);

it('neither makes nor loses a coin or a copy, whatever eight players try', () => {
  const { done } = haggle(1, 5000);
  expect(BUSY.filter((name) => !done.get(name))).toEqual([]);
});
