import { expect, test } from 'vitest';
import { dungeonDefs } from '../../../../src/game/content/instances/dungeonDefs';
import { distXZ } from '../../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../../src/game/content/shared/moveInput';
import { dealDamage } from '../../../../src/game/sim/combat/damage';
import { releaseDungeonInstance } from '../../../../src/game/sim/instances/claim';
import { instanceAt } from '../../../../src/game/sim/instances/copies';
import { lockoutNowMs } from '../../../../src/game/sim/instances/lockouts';
import type { Entity } from '../../../../src/game/sim/world/entity';
import { eventsOf } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player } from '../testClients';

const { doorPos, spawns } = dungeonDefs.hollow_crypt;
const AT_THE_DOOR = { level: 20, pos: { x: doorPos.x, z: doorPos.z - 6 } };

test('each party hears only of its own copy, and who comes back finds it while it stands', async () => {
  const table = await layTable();
  const { ctx } = table.world;
  const [ada, bo] = [await table.join('Ada', 'warrior', AT_THE_DOOR), await table.join('Bo', 'mage', AT_THE_DOOR)];
  const cy = await table.join('Cy', 'rogue', AT_THE_DOOR);
  for (const { session } of [ada, bo]) session.enterDungeon('hollow_crypt');
  await table.step(8);

  const copyOf = (player: Player) => instanceAt(ctx, table.unitOf(player).pos);
  const [hers, his] = [copyOf(ada), copyOf(bo)];
  expect([hers?.dungeonId, his?.dungeonId, hers === his]).toEqual(['hollow_crypt', 'hollow_crypt', false]);
  const foreign = ({ session }: Player, copy: typeof hers) =>
    [...session.entities.values()].filter(({ pos }) => instanceAt(ctx, pos) !== copy).map((unit) => unit.name);
  expect([foreign(ada, hers), foreign(bo, his), foreign(cy, null)]).toEqual([[], [], []]);
  const mobs = [...ada.session.entities.values()].filter(({ kind }) => kind === 'mob');
  expect(mobs).toHaveLength(spawns.length);

  ctx.players.get(table.unitOf(ada).id)?.raidLockouts.set('hollow_crypt:heroic', lockoutNowMs(ctx) + 3_600_000);
  dealDamage(ctx, table.unitOf(ada), ctx.entities.get(mobs[0].id) as Entity, 7, { school: 'fire' });
  await table.step();
  expect([ada, bo, cy].map(({ events }) => eventsOf(events, 'damage').length > 0)).toEqual([true, false, false]);

  expect(ada.session.raidLockouts()[0]).toMatchObject({ id: 'hollow_crypt:heroic' });
  expect(ada.session.raidLockouts()[0].msRemaining / 3_600_000).toBeCloseTo(1, 1);

  bo.session.logout();
  await table.step(4);
  const back = table.open(bo);
  await table.step(4);
  expect(copyOf(back)).toBe(his);
  back.session.logout();
  await table.step(4);
  if (his) releaseDungeonInstance(ctx, his);
  const late = table.open(bo);
  await table.step(4);
  expect([copyOf(late), distXZ(table.unitOf(late).pos, doorPos) < 8]).toEqual([null, true]);
});

test('who steers with the mouse is out of a castle for good, though his page hears late which way its door has turned him', async () => {
  const table = await layTable();
  const { doorPos: gate } = dungeonDefs.dawnhold_castle;
  const ada = await table.join('Ada', 'warrior', { level: 20, pos: { x: gate.x, z: gate.z + 6 } });
  const unit = table.unitOf(ada);
  const isInside = () => instanceAt(table.world.ctx, unit.pos) !== null;
  const runOn = async (facing: number, ticks: number) => {
    for (const wasInside = isInside(); ticks > 0 && isInside() === wasInside; ticks--) {
      ada.session.setMoveInput({ ...emptyMoveInput(), forward: true }, facing);
      ada.session.sendInput();
      await table.step();
    }
  };
  ada.session.enterDungeon('dawnhold_castle');
  await table.step(8);
  await runOn(Math.PI, 40);
  expect(isInside()).toBe(false);
  await runOn(Math.PI, 5);
  await runOn(ada.session.player.facing, 20);
  expect(isInside()).toBe(false);
});
