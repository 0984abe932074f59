import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { angleToward, distXZ } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { raceCourse, raceStart } from '../../content/zones/thornpeak/stables';
import { dealDamage } from '../combat/damage';
import { addItem, removeItem } from '../items/bags';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { addMob, eventsOf, hold, run, teleport, testWorld } from '../world/testWorld';
import { World } from '../world/world';
import type { WorldEvent } from '../world/worldEvent';

const errorsIn = (events: WorldEvent[]) => eventsOf(events, 'error').map(({ text }) => text);

function recordOf({ ctx, playerId }: World) {
  const record = ctx.players.get(playerId);
  if (!record) throw new Error('nobody is here');
  return record;
}

function rider(...reins: string[]): World {
  const world = testWorld({ playerClass: 'mage', level: 20 });
  recordOf(world).ridingTrained = true;
  for (const mount of reins) addItem(world.ctx, world.playerId, `reins_${mount}`);
  return world;
}

function eat(world: World): void {
  world.player.hp--;
  world.useItem('baked_bread');
}

function attackFromAfar(world: World): void {
  world.targetEntity(addMob(world, 'forest_wolf', { x: 0, z: 40 }).id);
  world.startAutoAttack();
}

function mounted(): World {
  const world = rider('valorsteed');
  world.toggleMounted();
  run(world, 1.5);
  expect(world.player.mountKey).toBe('valorsteed');
  return world;
}

describe('a mount', () => {
  it('comes after its cast, carries him faster, and the key takes the one he rode last', () => {
    const world = rider('valorsteed', 'grag_bear');
    world.useItem('reins_grag_bear');
    run(world, 1.45);
    expect(world.player.mountKey).toBe('');
    run(world, 0.05);
    hold(world, { forward: true });
    run(world, 1);
    expect(world.player.pos.z).toBeCloseTo(11.2);

    hold(world, {});
    world.toggleMounted();
    expect(world.player.mountKey).toBe('');
    world.toggleMounted();
    run(world, 1.5);
    expect(world.player.mountKey).toBe('grag_bear');
    world.useItem('reins_valorsteed');
    expect(world.player.mountKey).toBe('valorsteed');
    expect(world.ownedMounts()).toEqual(['valorsteed', 'grag_bear']);
  });

  it('is not called without Riding, and a fight breaks its cast', () => {
    const world = rider('valorsteed');
    recordOf(world).ridingTrained = false;
    world.useItem('reins_valorsteed');
    expect(errorsIn(run(world, 2))).toEqual([expect.stringContaining("don't know how to ride")]);
    expect(world.ownedMounts()).toEqual(['valorsteed']);

    recordOf(world).ridingTrained = true;
    world.toggleMounted();
    dealDamage(world.ctx, addMob(world, 'forest_wolf', { x: 2, z: 0 }), world.player, 1, { school: 'physical' });
    run(world, 2);
    expect(world.player.mountKey).toBe('');
  });

  it('takes a shaman out of his wolf, whose speed would add to its own', () => {
    const world = testWorld({ playerClass: 'shaman', level: 20 });
    recordOf(world).ridingTrained = true;
    addItem(world.ctx, world.playerId, 'reins_valorsteed');
    world.castAbility('ghost_wolf');
    run(world, 4);
    expect(moveSpeedMultiplier(world.player)).toBeGreaterThan(1);
    world.toggleMounted();
    run(world, 1.5);
    expect(moveSpeedMultiplier(world.player)).toBeCloseTo(MOVEMENT.mountFactor);
  });

  it.each<[string, (world: World) => unknown, string]>([
    ['a wound', ({ ctx, player }) => dealDamage(ctx, null, player, 1, { school: 'fire' }), 'valorsteed'],
    ['death', ({ ctx, player }) => dealDamage(ctx, null, player, 1e6, { school: 'fire' }), ''],
    ['a spell', (world) => world.castAbility('frost_armor'), ''],
    ['an attack on a foe out of reach', attackFromAfar, ''],
    ['a meal', eat, ''],
    ['lost reins', ({ ctx, playerId }) => removeItem(ctx, playerId, 'reins_valorsteed'), ''],
  ])('after %s', (_, happen, mountKey) => {
    const world = mounted();
    happen(world);
    run(world, 0.2);
    expect(world.player.mountKey).toBe(mountKey);
  });
});

describe('at the stables', () => {
  function learner(copper: number) {
    const world = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld, idleMobTickRadius: 60 });
    world.setPlayerLevel(20);
    const marla = [...world.entities.values()].find(({ templateId }) => templateId === 'stablemaster_marla');
    if (!marla) throw new Error('no stablemaster');
    teleport(world, world.player, { x: marla.pos.x, z: marla.pos.z - 3 });
    recordOf(world).copper = copper;
    world.buyItem(marla.id, 'riding_training');
    return world;
  }

  function atTheStart(): World {
    const world = learner(800_000);
    world.acceptQuest('q_riding_lessons');
    teleport(world, world.player, raceStart);
    world.startMountRace();
    return world;
  }

  /** Straight from gate to gate, as far as the clock allows. */
  function ride(world: World, jumps: boolean): WorldEvent[] {
    const { player } = world;
    const events = run(world, 3);
    const beyondArch = { x: raceCourse.arch.x + 10, z: raceCourse.arch.z };
    for (const gate of [...raceCourse.jumps, beyondArch]) {
      while (world.mountRaceView && distXZ(player.pos, gate) > 0.6) {
        const jump = jumps && gate !== beyondArch && distXZ(player.pos, gate) < 5.5;
        hold(world, { forward: true, jump }, angleToward(player.pos, gate));
        events.push(...world.tick());
      }
    }
    hold(world, {});
    return events;
  }

  it('Riding costs 80 gold to the copper', () => {
    expect(errorsIn(learner(799_999).tick())).toEqual(['Not enough money.']);
    expect(recordOf(learner(800_000))).toMatchObject({ copper: 0, ridingTrained: true });
  });

  it('the learner is lent a horse, waits for the start, and a clean round ends the lesson', () => {
    const world = atTheStart();
    hold(world, { forward: true });
    run(world, 1);
    expect(world.player.mountKey).toBe('valorsteed');
    expect(distXZ(world.player.pos, raceStart)).toBe(0);

    hold(world, {});
    run(world, 2, () => world.mountRaceView?.goTicksLeft === 0);
    world.cancelMountRace();
    world.startMountRace();
    const events = ride(world, true);
    expect(eventsOf(events, 'mountRaceJump').map(({ cleared }) => cleared)).toEqual([1, 2, 3, 4, 5, 6, 7]);
    expect(eventsOf(events, 'mountRaceEnd').map(({ outcome }) => outcome)).toEqual(['abandoned', 'finished']);
    expect(world.questState('q_riding_lessons')).toBe('ready');
    run(world, 0.2);
    expect(world.player).toMatchObject({ mountKey: '', inCombat: false });
  });

  it('a rider who does not jump stands before the first fence until his time is up', () => {
    const world = atTheStart();
    const events = ride(world, false);
    expect(eventsOf(events, 'mountRaceJump')).toEqual([]);
    expect(eventsOf(events, 'mountRaceEnd')).toMatchObject([{ outcome: 'timeout', ticks: 400 }]);
    expect(distXZ(world.player.pos, raceCourse.jumps[0])).toBeLessThan(2);
  });

  it('no race begins in a land without the course', () => {
    const world = mounted();
    teleport(world, world.player, raceStart);
    world.startMountRace();
    expect(errorsIn(world.tick())).toEqual(['Too far away.']);
    expect(world.mountRaceView).toBeNull();
  });

  it('no race begins on foot or elsewhere, and leaving the paddock ends race and lesson', () => {
    const world = learner(800_000);
    world.tick();
    world.startMountRace();
    expect(errorsIn(world.tick())).toEqual(['Too far away.']);
    teleport(world, world.player, raceStart);
    world.startMountRace();
    expect(world.mountRaceView).toBeNull();

    const pupil = atTheStart();
    teleport(pupil, pupil.player, { x: 320, z: 560 });
    expect(eventsOf(run(pupil, 0.3), 'mountRaceEnd')).toMatchObject([{ outcome: 'abandoned' }]);
    expect(pupil.player.mountKey).toBe('');
  });
});
