import { describe, expect, it } from 'vitest';
import { applyAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { Sparring } from '../classes/testSparring';
import { addMob, eventsOf, run, type TestWorldOptions, teleport, testWorld } from '../world/testWorld';
import { applyKnockback } from './forced';
import { isDeepWater } from './ground';

const hill = (delta: number): TestWorldOptions => ({
  terrainEdits: [{ x: 0, z: 22, radius: 12, delta, falloff: 'flat', mode: 'level' }],
});
const FENCE: TestWorldOptions = { props: { fences: [{ x1: -20, z1: 10, x2: 20, z2: 10 }] } };
const GREAT_TREE: TestWorldOptions = { props: { greatTrees: [{ x: 0, z: 13, r: 3 }] } };

describe('a leap of 20 yards', () => {
  it.each([
    ['clears a fence', FENCE, 19.9, 20.1],
    ['ends before a tree', GREAT_TREE, 7, 12],
    ['ends before a cliff', hill(10), 6, 10],
    ['ends before a lake', hill(-12), 6, 11],
  ])('%s', (_name, place, from, to) => {
    const world = testWorld({ ...place, level: 20 });
    const { player } = world;
    world.castAbilityAt('heroic_leap', { x: 0, z: 20 });
    run(world, 2);
    expect(player.pos.z).toBeGreaterThan(from);
    expect(player.pos.z).toBeLessThan(to);
    expect([player.hp, isDeepWater(world.ctx.cfg.seed, player.pos.x, player.pos.z)]).toEqual([player.maxHp, false]);
  });

  it.each([false, true])('lands its blow unless it is stunned in the air: %s', (stunned) => {
    const { world, player, foe } = new Sparring('warrior');
    teleport(world, foe, { x: 0, z: 21 });
    world.castAbilityAt('heroic_leap', { x: 0, z: 20 });
    run(world, 0.5);
    if (stunned) applyAura(world.ctx, player, makeAura(foe, 'stun', 'Stun', 'stun', 1, 0));
    expect(eventsOf(run(world, 2), 'damage').length).toBe(stunned ? 0 : 1);
    expect(player.onGround).toBe(true);
  });
});

it('a knockback stops at a fence', () => {
  const world = testWorld(FENCE);
  const boar = addMob(world, 'wild_boar', { x: 0, z: 7 });
  applyKnockback(world.ctx, world.player, boar, 6);
  expect(boar.pos.z).toBeGreaterThan(8.5);
  expect(boar.pos.z).toBeLessThan(10);
});

it('the bewitched amble on the spot, unless they are rooted', () => {
  const world = testWorld();
  const [wolf, tree] = [8, 20].map((x) => addMob(world, 'wild_boar', { x, z: 7 }));
  const bewitch = (unit: typeof wolf) =>
    applyAura(world.ctx, unit, makeAura(world.player, 'polymorph', 'Bewitch', 'polymorph', 20, 0));
  for (const unit of [wolf, tree]) bewitch(unit);
  applyAura(world.ctx, tree, makeAura(world.player, 'root', 'Root', 'root', 20, 0));
  let farthest = 0;
  for (let ticks = 0; ticks < 300; ticks++) {
    world.tick();
    farthest = Math.max(farthest, Math.hypot(wolf.pos.x - 8, wolf.pos.z - 7));
  }
  expect(farthest).toBeGreaterThan(0.8);
  expect(farthest).toBeLessThan(4);
  expect(tree.pos).toMatchObject({ x: 20, z: 7 });
});

it('Oath Chain drags its victim to three yards in a second, then slows it', () => {
  const { world, foe } = new Sparring('paladin', { spec: 'protection' });
  teleport(world, foe, { x: 0, z: 21 });
  world.castAbility('oath_chain');
  run(world, 0.5);
  expect(foe.pos.z).toBeCloseTo(12);
  run(world, 0.6);
  expect(foe.pos.z).toBeCloseTo(3);
  expect([findAura(foe, 'oath_chain_pull'), findAura(foe, 'oath_chain_slow')?.value]).toEqual([undefined, 0.5]);
});
