import { expect, test } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { npcDefs } from '../../content/zones/allZones';
import { isBlocked } from '../movement/colliders';
import { isDeepWater } from '../movement/ground';
import { addMob, eventsOf, hold, run, teleport, testWorld } from './testWorld';
import { World } from './world';

const builtIn = () =>
  new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld, idleMobTickRadius: 100 });

test('the events of many commands leave with the next tick, once and in order', () => {
  const world = testWorld();
  world.tick();
  for (const word of ['one', 'two', 'three']) world.chat(word);
  expect(eventsOf(world.tick(), 'log').map((event) => event.chat?.words)).toEqual(['one', 'two', 'three']);
  expect(world.tick()).toEqual([]);
});

test('the same seed tells the same story', () => {
  const story = (seed: number) => {
    const world = testWorld({ seed, camps: [{ mobId: 'forest_wolf', center: { x: 0, z: 8 }, radius: 5, count: 2 }] });
    run(world, 2);
    world.tabTarget();
    world.startAutoAttack();
    return JSON.stringify(run(world, 30));
  };
  expect(story(5)).toBe(story(5));
  expect(story(5)).not.toBe(story(6));
});

test('the tab key goes through those ahead, nearest first, and skips who is behind', () => {
  const world = testWorld();
  const [far, near] = [35, 25, -22].map((z) => addMob(world, 'forest_wolf', { x: 0, z }).id);
  const next = () => world.tabTarget() && world.player.targetId;
  expect([next(), next(), next()]).toEqual([near, far, near]);
  // Who hunts wolves near the den of the old one doesn't want him.
  const greyjaw = addMob(world, 'old_greyjaw', { x: 0, z: 20 }).id;
  expect([next(), next(), next()]).toEqual([far, greyjaw, near]);
});

test('who is bitten while he looks elsewhere turns on the biter with one press, and may go on from there', () => {
  const world = testWorld();
  const [far, other, biter] = [
    { x: 0, z: 15 },
    { x: 2, z: 25 },
    { x: 0, z: -2 },
  ].map((at) => addMob(world, 'forest_wolf', at));
  world.targetEntity(far.id);
  biter.aggroTargetId = world.playerId;
  const next = () => {
    world.tabTarget();
    return world.player.targetId;
  };
  expect([next(), next(), next()]).toEqual([biter.id, far.id, other.id]);
});

test('whom one has left out of sight is no longer the target, save a companion', () => {
  const world = testWorld({ npcs: [{ ...npcDefs.trader_wilkes, pos: { x: 0, z: 5 } }] });
  const villager = [...world.entities.values()].find(({ kind }) => kind === 'npc') ?? expect.unreachable();
  const friend = world.entities.get(world.addPlayer('priest', 'Friend')) ?? expect.unreachable();
  for (const [unit, far] of [
    [villager, null],
    [friend, friend.id],
  ] as const) {
    world.targetEntity(unit.id);
    for (const [yards, expected] of [
      [100, unit.id],
      [280, far],
    ] as const) {
      teleport(world, world.player, { x: 0, z: yards });
      world.tick();
      expect(world.player.targetId, `${unit.name} at ${yards}`).toBe(expected);
    }
  }
});

test('when the primary player leaves, the next takes his place, and his commands come to nothing', () => {
  const world = testWorld();
  const first = world.playerId;
  const second = world.addPlayer('mage', 'Second');
  world.targetEntity(first, second);
  world.removePlayer(first);
  world.tick();
  expect([world.playerId, world.player.targetId, world.chat('hello', first)]).toEqual([second, null, false]);
  world.removePlayer(second);
  expect([world.tick(), world.playerId, world.ctx.playerGrid.cellCount]).toEqual([[], -1, 0]);
});

test('in the built-in world every camp is full, and nobody stands in a wall, a lake or another', () => {
  const world = builtIn();
  const mobs = [...world.entities.values()].filter((unit) => unit.kind === 'mob' && !unit.escortId);
  expect(mobs).toHaveLength(builtinWorld.camps.reduce((sum, camp) => sum + camp.count, 0));
  for (const unit of [world.player, ...mobs]) {
    const { x, z } = unit.pos;
    expect(isBlocked(DEFAULT_SEED, x, z, 0.5), unit.name).toBe(false);
    expect(isDeepWater(DEFAULT_SEED, x, z) && !unit.template?.canSwim, unit.name).toBe(false);
    expect(
      mobs.some((other) => other !== unit && distXZ(other.pos, unit.pos) < 0.5),
      unit.name,
    ).toBe(false);
  }
});

test('a closed door refuses once, not twenty times a second', () => {
  const world = builtIn();
  for (const copy of world.ctx.instances) copy.partyKey = 'somebody';
  teleport(world, world.player, dungeonDefs.hollow_crypt.doorPos);
  hold(world, {});
  expect(eventsOf(run(world, 1), 'error')).toHaveLength(1);
});
