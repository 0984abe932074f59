import { expect, test, vi } from 'vitest';
import { delveDefs } from '../../../../src/game/content/instances/delves/delveDefs';
import { distXZ } from '../../../../src/game/content/shared/geometry';
import { handleDeath } from '../../../../src/game/sim/combat/handleDeath';
import { resetDelveRun } from '../../../../src/game/sim/instances/delves/entering';
import { spawnDelveObject } from '../../../../src/game/sim/instances/delves/objects';
import { delveRunForPlayer } from '../../../../src/game/sim/instances/delves/run';
import { jumpTo } from '../../../../src/game/sim/instances/delves/testDelve';
import { enterRift } from '../../../../src/game/sim/instances/rifts/entering';
import { riftRunOf } from '../../../../src/game/sim/instances/rifts/run';
import { countItem } from '../../../../src/game/sim/items/bags';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player } from '../testClients';

const { id: RELIQUARY, doorPos, finaleModuleId } = delveDefs.collapsed_reliquary;
const PRIZE = 'boar_hide';
const AT_THE_BOARD = { level: 12, pos: { x: doorPos.x, z: doorPos.z + 4 } };

test('two go down by one board and never meet; each sees only so much of a lock, and finds his run again', async () => {
  const table = await layTable();
  const { world } = table;
  const { ctx } = world;
  const [ada, bo] = [await table.join('Ada', 'warrior', AT_THE_BOARD), await table.join('Bo', 'mage', AT_THE_BOARD)];
  const far = await table.join('Cy', 'rogue', { level: 12 });
  ctx.players.get(table.unitOf(ada).id)?.delveClears.set(`${RELIQUARY}:heroic`, 1);
  for (const { session } of [ada, bo, far]) session.enterDelve(RELIQUARY, 'normal');
  await table.step(4);
  const locked = ({ session }: Player) => session.delveShopOffers(RELIQUARY).filter(({ unlocked }) => !unlocked).length;
  expect([locked(ada), locked(bo)]).toEqual([0, 2]);
  expect(eventsOf(far.events, 'error').map(({ text }) => text)).toEqual(['Too far away.']);

  const runOf = (player: Player) => delveRunForPlayer(ctx, table.unitOf(player).id);
  const [hers, his] = [runOf(ada), runOf(bo)];
  if (!hers || !his) throw new Error('nobody is inside');
  expect([ada, bo].map(({ session }) => session.delveRun?.slot)).toEqual([hers.slot, his.slot]);
  expect(hers.slot).not.toBe(his.slot);
  expect(ada.session.entities.has(table.unitOf(bo).id)).toBe(false);
  expect(ada.session.companionState?.companionId).toBe('companion_tessa');

  jumpTo(ctx, hers, finaleModuleId);
  for (const id of hers.mobIds) {
    const mob = ctx.entities.get(id);
    if (mob) handleDeath(ctx, mob, null);
  }
  await table.step(2);
  const chest = ctx.entities.get(hers.rewardChestId ?? -1);
  if (!chest) throw new Error('no chest');
  teleport(world, table.unitOf(ada), { x: chest.pos.x, z: chest.pos.z - 3 });
  ada.session.lockpickEngage(chest.id, 3);
  await table.step(3);
  const lock = ada.session.lockpickState;
  expect(lock?.w).toBe(7);
  expect(Math.max(...(lock?.visible.map(({ col }) => col) ?? []))).toBe(2);

  ada.session.logout();
  await table.step(4);
  const back = table.open(ada);
  await table.step(4);
  expect([runOf(back) === hers, back.session.delveRun?.moduleIndex]).toEqual([true, hers.modules.length - 1]);
  back.session.logout();
  await table.step(4);
  resetDelveRun(ctx, hers);
  const late = table.open(ada);
  await table.step(4);
  expect([runOf(late), distXZ(table.unitOf(late).pos, doorPos) < 8]).toEqual([null, true]);
});

test('what somebody has won below and not yet taken is his when the realm stops', async () => {
  const table = await layTable();
  const { ctx } = table.world;
  const [ada, bo] = [await table.join('Ada', 'warrior', AT_THE_BOARD), await table.join('Bo', 'mage', { level: 20 })];
  ada.session.enterDelve(RELIQUARY, 'normal');
  await table.step(2);
  const [hers, his] = [table.unitOf(ada).id, table.unitOf(bo).id];
  const { state } = spawnDelveObject(
    ctx,
    delveRunForPlayer(ctx, hers) ?? expect.unreachable(),
    'locked_chest',
    doorPos,
  );
  Object.assign(state, { looted: true, lootOwnerId: hers, pendingLoot: [{ itemId: PRIZE, count: 1 }] });
  enterRift(ctx, his, { seed: 5, baseLevel: 20 });
  const lord = ctx.entities.get(riftRunOf(ctx, his)?.mobIds[0] ?? -1) ?? expect.unreachable();
  handleDeath(ctx, lord, null);
  lord.loot = { copper: 0, items: [{ itemId: PRIZE, count: 1, personalFor: [his] }] };

  await table.realm.restart();
  vi.advanceTimersByTime(3000);
  await table.step(6);
  const posted = table.world.ctx.postOffice.mail.flatMap(({ items }) => items.map(({ itemId }) => itemId));
  expect([countItem(table.world.ctx, table.unitOf(ada).id, PRIZE), posted]).toEqual([1, [PRIZE]]);
});
