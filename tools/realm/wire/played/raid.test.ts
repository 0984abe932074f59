import { expect, test } from 'vitest';
import { dealDamage } from '../../../../src/game/sim/combat/damage';
import { instanceAt } from '../../../../src/game/sim/instances/copies';
import { enterDungeonDoor } from '../../../../src/game/sim/instances/doors';
import { WARD_CALLS, WARD_LIT } from '../../../../src/game/sim/instances/raid/deathlessRage';
import { bossOf } from '../../../../src/game/sim/instances/raid/encounterState';
import { GRAVEBREAKER_AURA } from '../../../../src/game/sim/instances/raid/gravebreaker';
import { BOSS, CAST_RAGE, CAST_WARD, PHASE, RAGE, WARDSTONE } from '../../../../src/game/sim/instances/raid/tuning';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player } from '../testClients';

test("the last king's rage shows to all in his hall, also to who comes back in the midst of it", async () => {
  const table = await layTable({ devCommands: true });
  const { world } = table;
  const { ctx } = world;
  const [ada, bo] = [await table.join('Ada', 'warrior', { level: 20 }), await table.join('Bo', 'mage', { level: 20 })];
  ada.session.partyInvite(table.unitOf(bo).id);
  await table.step();
  bo.session.partyAccept();
  await table.step();
  for (const player of [ada, bo]) enterDungeonDoor(ctx, table.unitOf(player).id, 'nythraxis_boss_arena', true);
  const copy = instanceAt(ctx, table.unitOf(ada).pos);
  const king = copy && bossOf(ctx, copy);
  if (!king) throw new Error('there is no king');
  for (const player of [ada, bo]) {
    const unit = table.unitOf(player);
    unit.maxHp = unit.hp = 1e6;
    teleport(world, unit, { x: king.pos.x, z: king.pos.z - 10 });
  }
  dealDamage(ctx, table.unitOf(ada), king, king.maxHp * (1 - PHASE.transitionAt), { school: 'physical' });
  const { nythraxis } = king;
  if (!nythraxis) throw new Error('he takes no notice');
  // His greeting was long ago.
  nythraxis.dialogueBusyUntil = 0;
  await table.step(66);
  // Who answers him has only just come through the door, and is heard all the same.
  expect(eventsOf(ada.events, 'log').some(({ text }) => text.includes('Your kingdom is gone'))).toBe(true);
  nythraxis.transitionTimer = 0.1;
  await table.step(3);
  const seenBy = ({ session }: Player) => [...session.entities.values()];
  const kingSeenBy = (player: Player) => seenBy(player).find(({ templateId }) => templateId === BOSS);
  nythraxis.gravebreakerTimer = 0;
  king.swingTimer = 2;
  await table.step(3);
  const blade = kingSeenBy(bo)?.auras.find(({ id }) => id === GRAVEBREAKER_AURA);
  expect(blade?.remaining).toBeCloseTo(king.swingTimer, 0);

  nythraxis.deathlessTimer = 0.1;
  await table.step(3);
  const stones = (player: Player) => seenBy(player).filter(({ objectItemId }) => objectItemId === WARDSTONE);
  const [threshold] = stones(ada).sort((a, b) => a.pos.z - b.pos.z);
  teleport(world, table.unitOf(ada), { x: threshold.pos.x, z: threshold.pos.z - 2 });
  await table.step();
  ada.session.pickUpObject(threshold.id);
  bo.session.logout();
  await table.step(4);
  const late = table.open(bo, 'mage');
  await table.step(4);

  for (const player of [ada, late]) {
    const shown = kingSeenBy(player);
    expect(shown).toMatchObject({ castingAbility: CAST_RAGE, castTotal: RAGE.cast });
    expect(shown?.castRemaining).toBeCloseTo(king.castRemaining, 0);
    expect(shown?.nythraxis).toBeUndefined();
    expect(stones(player).map(({ auras }) => auras.map(({ id }) => id))).toEqual(Array(3).fill([WARD_LIT, WARD_CALLS]));
    const channeller = player.session.entities.get(table.unitOf(ada).id);
    expect(channeller).toMatchObject({ castingAbility: CAST_WARD, channeling: true });
    expect(
      eventsOf(player.events, 'spellfx').some(({ fx, sourceId }) => fx === 'beam' && sourceId === threshold.id),
    ).toBe(true);
  }
});
