import { expect, test } from 'vitest';
import { goodsScene, stack } from '../items/testGoods';
import type { GoodsKeeper, GuildBankAccess } from './keeper';

test('the slower of two officers isn’t given what has slid into the slot, be it the plain twin', async () => {
  const signed = stack('keen_dirk', 1, { signer: 'Ada' });
  const plain = stack('keen_dirk');
  const state = { inventory: [signed, plain], purchasedSlots: 24, treasury: 0 };
  const access: GuildBankAccess = { state, canEdit: true, record() {} };
  const goodsKeeper: GoodsKeeper = { changed() {}, addressee: () => null, guildBankOf: () => access };
  const { world, me } = goodsScene([], ['bursar_fernando'], { config: { goodsKeeper } });
  expect(await world.guildBankWithdraw(0, undefined, signed)).toBe(true);
  expect(await world.guildBankWithdraw(0, undefined, signed)).toBe(false);
  expect([me.inventory, state.inventory]).toEqual([[signed], [plain]]);
});
