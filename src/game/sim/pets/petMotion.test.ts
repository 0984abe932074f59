import { expect, it } from 'vitest';
import { zoneAt } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED, TICK_SECONDS } from '../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import { dealDamage } from '../combat/damage';
import { addItem } from '../items/bags';
import { isBlocked } from '../movement/colliders';
import { isDeepWater } from '../movement/ground';
import { findGridPath, findNearestStandablePoint } from '../movement/paths';
import { hasLineOfSight } from '../movement/sight';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, hold, run, teleport, testWorld } from '../world/testWorld';
import { World } from '../world/world';
import { summonPetEntity } from './summoning';

const inn = { kind: 'inn', x: 0, z: 10, w: 14, d: 8, rot: 0 } as const;

function summon(world: World, templateId = 'gloomshade'): Entity {
  return summonPetEntity(world.ctx, world.player, templateId) as Entity;
}

/** Ticks once; the pet has walked, not jumped, and stands clear. */
function walk(world: World, pet: Entity) {
  const from = { ...pet.pos };
  const events = world.tick();
  if (distXZ(from, pet.pos) > 1) expect.fail(`jumped from ${from.x}, ${from.z}`);
  if (isBlocked(world.ctx.cfg.seed, pet.pos.x, pet.pos.z, 0.3)) expect.fail(`in a wall at ${pet.pos.x}, ${pet.pos.z}`);
  return events;
}

it.each(['gloomshade', 'emberkin'])(
  'a %s goes round the inn after a bandit, and holds its fire until it sees him',
  (kind) => {
    const world = testWorld({ playerClass: 'warlock', level: 10, props: { buildings: [inn] } });
    const pet = summon(world, kind);
    const bandit = addMob(world, 'vale_bandit', { x: 0, z: 17 }, 5, { aggroRadius: 0, hpBase: 5000 });
    world.targetEntity(bandit.id);
    world.petAttack();
    while (bandit.hp === bandit.maxHp && world.time < 15) {
      const shots = eventsOf(walk(world, pet), 'spellfx').filter(({ fx }) => fx === 'projectile');
      if (shots.length > 0) expect(hasLineOfSight(world.ctx, pet, bandit)).toBe(true);
    }
    expect(bandit.hp).toBeLessThan(bandit.maxHp);
  },
);

it('keeps up with a rider at an even pace', () => {
  const world = testWorld({ playerClass: 'warlock' });
  const pet = summon(world);
  world.record.ridingTrained = true;
  addItem(world.ctx, world.playerId, 'reins_valorsteed');
  world.player.mountKey = 'valorsteed';
  hold(world, { forward: true });
  run(world, 3);
  for (let tick = 0; tick < 200; tick++) {
    walk(world, pet);
    expect(distXZ(pet.prevPos, pet.pos)).toBeCloseTo(distXZ(world.player.prevPos, world.player.pos), 1);
  }
  expect(world.player.mountKey).toBe('valorsteed');
  expect(distXZ(pet.pos, world.player.pos)).toBeLessThan(4);
});

it('walks to an owner in plain sight, jumps to one who is far off, and is at the graveyard with his spirit', () => {
  const world = testWorld({ playerClass: 'warlock' });
  const pet = summon(world);
  const gap = () => distXZ(pet.pos, world.player.pos);
  teleport(world, world.player, { x: 0, z: 70 });
  walk(world, pet);
  teleport(world, world.player, { x: 0, z: 300 });
  world.tick();
  expect(gap()).toBeLessThan(3);
  dealDamage(world.ctx, null, world.player, 1e6, { school: 'fire' });
  world.releaseSpirit();
  expect([world.player.ghost, gap() < 3]).toEqual([true, true]);
});

it('follows for ten minutes through town, over the lake and across the border', () => {
  const world = new World({ seed: DEFAULT_SEED, playerClass: 'warlock', world: { ...builtinWorld, camps: [] } });
  const pet = summon(world);
  const { player } = world;
  const [vale, marsh] = builtinWorld.zones;
  const townsfolk = Object.values(builtinWorld.npcs).filter(({ pos }) => distXZ(pos, vale.hub) < vale.hub.radius);
  const stops = [...townsfolk.map(({ pos }) => pos), vale.lakes[0], vale.hub, marsh.hub, vale.hub];
  const seen = { swam: false, zones: new Set<string>(), farthest: 0 };

  /** A player's way, in legs short enough for a search. */
  const nextLeg = (goal: Point) => {
    const share = Math.min(1, 60 / distXZ(player.pos, goal));
    const wanted = {
      x: player.pos.x + (goal.x - player.pos.x) * share,
      z: player.pos.z + (goal.z - player.pos.z) * share,
    };
    return findGridPath(player.pos, findNearestStandablePoint(DEFAULT_SEED, wanted, true), {
      seed: DEFAULT_SEED,
      swim: true,
    });
  };
  for (let stop = 0; world.time < 600; stop++) {
    const goal = stops[stop % stops.length];
    for (let legs = 0; legs < 8 && distXZ(player.pos, goal) > 3; legs++) {
      for (const corner of nextLeg(goal)) {
        for (let left = 20; left > 0 && distXZ(player.pos, corner) > 0.4; left -= TICK_SECONDS) {
          hold(world, { forward: true }, angleToward(player.pos, corner));
          walk(world, pet);
          seen.swam ||= isDeepWater(DEFAULT_SEED, pet.pos.x, pet.pos.z);
          seen.zones.add(zoneAt(pet.pos.x, pet.pos.z).id);
          seen.farthest = Math.max(seen.farthest, distXZ(pet.pos, player.pos));
        }
      }
    }
    world.tick();
  }
  expect([seen.swam, [...seen.zones]]).toEqual([true, [vale.id, marsh.id]]);
  expect(seen.farthest).toBeLessThan(20);
});
