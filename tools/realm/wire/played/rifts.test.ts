import { expect, test } from 'vitest';
import { buildRiftFloor } from '../../../../src/game/content/instances/rifts/buildRiftFloor';
import { distXZ } from '../../../../src/game/content/shared/geometry';
import { abandonRiftInstance } from '../../../../src/game/sim/instances/rifts/entering';
import { spawnNaturalRift } from '../../../../src/game/sim/instances/rifts/portals';
import { floorOfRun, riftRunOf } from '../../../../src/game/sim/instances/rifts/run';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { layTable } from '../testClients';

test('a client builds the very floor that he stands on, also when he comes back, and sees what burns there', async () => {
  const table = await layTable();
  const { world } = table;
  const { ctx } = world;
  if (ctx.naturalRiftPortals.length === 0) spawnNaturalRift(ctx, 0);
  const [portal] = ctx.naturalRiftPortals;
  const [ada, bo] = [await table.join('Ada', 'warrior', { level: 20 }), await table.join('Bo', 'mage', { level: 20 })];
  bo.session.enterRift(portal.seed, portal.baseLevel);
  await table.step(2);
  expect(eventsOf(bo.events, 'error').map(({ text }) => text)).toEqual(['Too far away.']);

  teleport(world, table.unitOf(ada), portal.position);
  await table.step(4);
  const rift = riftRunOf(ctx, table.unitOf(ada).id);
  if (!rift) throw new Error('she is not inside');
  const floorOf = ({ session }: typeof ada) => {
    const { seed = 0, baseLevel = 0, floorIndex = 0, upgrade } = session.riftFloor ?? {};
    return buildRiftFloor(seed, baseLevel, floorIndex, upgrade);
  };
  expect(floorOf(ada)).toEqual(floorOfRun(rift));
  expect(ada.session.riftEventExpiresAtMs).not.toBeNull();
  const [lord] = rift.mobIds;
  const boss = ctx.entities.get(lord);
  if (boss) Object.assign(boss, { inCombat: true, combatTimer: 0 });
  rift.bossDeathZones.push({ x: 1, z: 2, radius: 9, remaining: 4, total: 4, bossId: lord });
  await table.step(2);
  expect(ada.session.riftBossDeathZones()).toMatchObject([{ x: 1, z: 2, radius: 9, total: 4 }]);

  ada.session.logout();
  await table.step(4);
  const back = table.open(ada);
  await table.step(4);
  expect([riftRunOf(ctx, table.unitOf(back).id) === rift, floorOf(back).name]).toEqual([true, floorOfRun(rift).name]);
  back.session.logout();
  await table.step(4);
  abandonRiftInstance(ctx, rift);
  const late = table.open(ada);
  await table.step(4);
  expect([late.session.riftFloor, distXZ(table.unitOf(late).pos, portal.position) < 8]).toEqual([null, true]);
});
