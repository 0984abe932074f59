import { expect, test } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { eventsOf, hold, run, TEST_GRAVEYARD, teleport, testWorld } from '../world/testWorld';
import { World } from '../world/world';
import { dealDamage } from './damage';
import { grantExperience } from './experience';
import { restoreCooldownSnapshot, snapshotCooldowns } from './snapshots';

function die(world: World): void {
  dealDamage(world.ctx, null, world.player, 1e6, { school: 'physical' });
}

test('the corpse run: from the graveyard to within 35 yards, and back at half strength without the old fall', () => {
  const world = testWorld({ playerClass: 'mage' });
  const { player } = world;
  Object.assign(player, { onGround: false, fallStartY: 80, vy: -30 });
  die(world);
  world.releaseSpirit();
  expect(player.ghost && distXZ(player.pos, TEST_GRAVEYARD)).toBe(0);
  teleport(world, player, { x: 35.1, z: 0 });
  expect(world.resurrectAtCorpse()).toBe(false);
  teleport(world, player, { x: 35, z: 0 });
  world.resurrectAtCorpse();
  expect(eventsOf(run(world, 0.5), 'respawn')).toHaveLength(1);
  expect(player).toMatchObject({
    dead: false,
    hp: Math.round(player.maxHp / 2),
    resource: Math.round(player.maxResource / 2),
  });
});

test('who is killed in mid-air comes down', () => {
  const world = testWorld();
  hold(world, { jump: true });
  run(world, 0.3);
  expect(world.player.pos.y).toBeGreaterThan(0.5);
  die(world);
  run(world, 1);
  expect(world.player.pos.y).toBe(0);
});

test('from every graveyard a spirit runs straight off, and could have spoken to its healer', () => {
  const world = new World({
    seed: DEFAULT_SEED,
    playerClass: 'mage',
    playerName: 'Tester',
    world: { ...builtinWorld, camps: [] },
  });
  const { player } = world;
  for (const graveyard of builtinWorld.services.graveyards) {
    teleport(world, player, graveyard);
    die(world);
    world.releaseSpirit();
    const start = { ...player.pos };
    hold(world, { forward: true });
    run(world, 2);
    expect(player.pos.z - start.z, graveyard.id).toBeGreaterThan(16.5);
    teleport(world, player, start);
    expect(world.resurrectAtHealer(), graveyard.id).toBe(true);
  }
});

test.each([
  [9, undefined],
  [15, 180],
])('the healer revives a player of level %i with %s seconds of sickness', (level, seconds) => {
  const world = testWorld({ level });
  const { str } = world.player.stats;
  die(world);
  world.releaseSpirit();
  world.resurrectAtHealer();
  expect(world.player).toMatchObject({ dead: false, hp: world.player.maxHp });
  expect(world.player.auras.find((aura) => aura.id === 'resurrection_sickness')?.duration).toBe(seconds);
  expect(world.player.stats.str).toBe(seconds ? Math.floor(str * 0.75) : str);
});

test('only kills draw on the rested pool, and one grant may bring several levels', () => {
  const world = testWorld();
  world.record.restedXp = 1000;
  grantExperience(world.ctx, world.playerId, 1000);
  grantExperience(world.ctx, world.playerId, 300, { fromKill: true });
  const events = world.tick();
  expect(eventsOf(events, 'xp')).toMatchObject([{ amount: 1000 }, { amount: 600, rested: 300 }]);
  expect(eventsOf(events, 'levelup').map((event) => event.level)).toEqual([2, 3]);
  expect([world.xp, world.restedXp, world.lifetimeXp]).toEqual([300, 700, 1600]);
});

test('at the last level experience only marks virtual ones', () => {
  const world = testWorld({ level: 25 });
  grantExperience(world.ctx, world.playerId, 50_000);
  expect(eventsOf(world.tick(), 'virtualLevelUp').map((event) => event.level)).toEqual([21, 22]);
  expect([world.player.level, world.xp]).toEqual([20, 0]);
});

test('saved cooldowns come back without what is broken, also from the older form', () => {
  const state = { charges: 0, maxCharges: 2, recharge: 40, rechargeLength: 30, recharges: [50, 5] };
  const saved = snapshotCooldowns(
    [
      ['a', 3],
      ['b', NaN],
    ],
    12,
    0,
    [['c', state]],
  );
  const cooldowns = new Map<string, number>();
  const charges = new Map<string, typeof state>();
  expect(restoreCooldownSnapshot(saved, cooldowns, 100, charges)).toBe(112);
  expect([...cooldowns]).toEqual([
    ['a', 3],
    ['c', 30],
  ]);
  expect(charges.get('c')).toMatchObject({ recharge: 30, recharges: [5, 30] });

  const old = { abilities: { d: 9 }, charges: { d: { spent: 1, cdMax: 20 } } };
  expect(restoreCooldownSnapshot(old, cooldowns, 0, charges, () => ({ maxCharges: 2, cooldown: 20 }))).toBe(-1);
  expect([charges.get('d')?.charges, cooldowns.has('d')]).toEqual([1, false]);
});
