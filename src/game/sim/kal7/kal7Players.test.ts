import { expect, it, vi } from 'vitest';
import { isHostileTo } from '../combat/relations';
import { loseDuel } from '../pvp/duels';
import { isRival } from '../pvp/opponents';
import type { Entity } from '../world/entity';
import { run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import { kal7NearbyHostiles } from './combat/areas';
import { applyKal7Control } from './combat/controls';
import { kal7Rules } from './kal7Rules';

/** Two players side by side, far from any town. */
function meeting(levels: [number, number] = [60, 20]) {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const [one, other] = [world.playerId, world.addPlayer('paladin', 'Outro', 'lancer')];
  const players = [one, other].map((pid) => world.entities.get(pid) as Entity);
  players.forEach((player, index) => {
    world.setPlayerLevel(levels[index], player.id);
    teleport(world, player, { x: 2 * index, z: 0 });
  });
  return { world, one: players[0], other: players[1] };
}

const aim = (world: World, who: Entity, at: Entity) => world.run(who.id, 'targetEntity', [at.id]);
const strike = (world: World, who: Entity, at: Entity) => world.run(who.id, 'kal7BasicAttack', [at.id]);

it('lets players fight out in the land who mean it, and marks who kills without a right', () => {
  const { world, one, other } = meeting();
  const { record } = world;
  record.fame = 3;
  expect(isHostileTo(world.ctx, one, other)).toBe(false);
  strike(world, one, other);
  run(world, 1);
  expect(other.hp).toBe(other.maxHp);

  aim(world, one, other);
  expect([isHostileTo(world.ctx, one, other), isHostileTo(world.ctx, other, one)]).toEqual([true, false]);
  expect([world.kal7OpenWorldFoes(), isRival(world, other)]).toEqual([[other.id], false]);
  strike(world, one, other);
  run(world, 1);
  // Struck once, he may strike back without choosing the other first.
  expect(isHostileTo(world.ctx, other, one)).toBe(true);
  run(world, 60, () => {
    strike(world, one, other);
    return other.dead;
  });
  expect([other.dead, one.pkMarked, record.fame]).toEqual([true, true, 2]);
  record.playtimeSeconds += 600;
  run(world, 0.1);
  expect(one.pkMarked).toBe(false);
  // Levels and kills are deeds of the classic game alone.
  expect([...record.deedsEarned.keys()]).toEqual([]);
});

it('spares whom he has only chosen the blows that he deals all around', () => {
  const { world, one, other } = meeting([60, 60]);
  vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  aim(world, one, other);
  const struckAllAround = () => kal7NearbyHostiles(world.ctx, one, one.pos, 8, 9).includes(other);
  expect([isHostileTo(world.ctx, one, other), struckAllAround()]).toEqual([true, false]);
  strike(world, one, other);
  run(world, 1);
  expect(struckAllAround()).toBe(true);
});

it('leaves in peace the young, who are near a town, and companions', () => {
  const { world, one, other } = meeting();
  const may = () => isHostileTo(world.ctx, one, other);
  aim(world, one, other);
  world.setPlayerLevel(19, other.id);
  expect(may()).toBe(false);
  world.setPlayerLevel(20, other.id);
  expect(may()).toBe(true);
  const { hub } = world.ctx.worldContent.zones[0];
  teleport(world, other, { x: hub.x + 30, z: hub.z });
  expect(may()).toBe(false);
  teleport(world, other, { x: 2, z: 0 });
  world.run(one.id, 'partyInvite', [other.id]);
  world.run(other.id, 'partyAccept', []);
  expect(may()).toBe(false);
});

it('marks nobody who only defends himself', () => {
  const { world, one, other } = meeting([20, 60]);
  aim(world, one, other);
  strike(world, one, other);
  run(world, 1);
  run(world, 60, () => one.dead);
  expect([one.dead, other.pkMarked]).toEqual([true, false]);
});

it('lets a quarrel rest a minute after its last blow', () => {
  const { world, one, other } = meeting([60, 60]);
  aim(world, one, other);
  strike(world, one, other);
  run(world, 1);
  const fights = () => world.ctx.players.get(other.id)?.kal7TargetCombat !== undefined;
  // Whoever steers doesn't strike back.
  world.record.moveInput.turnLeft = true;
  const until = world.time + 58;
  run(world, 70, () => {
    one.hp = one.maxHp;
    return !fights();
  });
  expect([fights(), other.autoAttack, world.time > until]).toEqual([false, false, true]);
});

it('ends with a duel what the opponent has done', () => {
  const { world, one, other } = meeting();
  const { ctx } = world;
  world.duelRequest(other.id);
  world.run(other.id, 'duelAccept', []);
  run(world, 4);
  for (const kind of ['stun', 'defense-break'] as const) {
    const control = { effectId: `kal7_1_${kind}`, kind, durationSeconds: 8, magnitude: 0.3, name: 'Test' };
    expect(applyKal7Control(ctx, other, { ...control, sourceId: one.id }).ok).toBe(true);
  }
  loseDuel(ctx, other.id);
  expect([other.kal7Effects?.active, other.auras]).toEqual([[], []]);
});

it('marks nobody for a death in a duel', () => {
  const { world, one, other } = meeting([60, 60]);
  world.duelRequest(other.id);
  aim(world, one, other);
  expect(isHostileTo(world.ctx, one, other)).toBe(true);
  world.run(other.id, 'duelAccept', []);
  expect(isHostileTo(world.ctx, one, other)).toBe(false);
  run(world, 4);
  expect(isRival(world, other)).toBe(true);
  one.kal7UltGauge = 100;
  other.hp = 10;
  vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  world.castAbility('kal7_ultimate_1');
  run(world, 3);
  expect([other.dead, one.pkMarked, isHostileTo(world.ctx, one, other)]).toEqual([true, false, false]);
});
