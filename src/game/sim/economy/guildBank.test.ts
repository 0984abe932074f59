import { expect, test } from 'vitest';
import { goodsScene, stack } from '../items/testGoods';
import type { GoodsKeeper, GuildBankAccess } from './keeper';

test('the slower of two officers isn’t given what has slid into the slot', async () => {
  const state = { inventory: [stack('keen_dirk'), stack('worn_sword')], purchasedSlots: 24, treasury: 0 };
  const access: GuildBankAccess = { state, canEdit: true, record() {} };
  const goodsKeeper: GoodsKeeper = { changed() {}, addressee: () => null, guildBankOf: () => access };
  const { world, carried } = goodsScene([], ['bursar_fernando'], { config: { goodsKeeper } });
  expect(await world.guildBankWithdraw(0, undefined, 'keen_dirk')).toBe(true);
  expect(await world.guildBankWithdraw(0, undefined, 'keen_dirk')).toBe(false);
  expect([carried(), state.inventory]).toEqual([['keen_dirk x1'], [stack('worn_sword')]]);
});
