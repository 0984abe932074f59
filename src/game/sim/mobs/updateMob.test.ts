import { describe, expect, test } from 'vitest';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import { dealDamage } from '../combat/damage';
import { aggroMob, applyTaunt } from '../combat/engagement';
import { applyHeal } from '../combat/healing';
import { bandTogether } from '../groups/testParty';
import { isBlocked } from '../movement/colliders';
import { tamePet } from '../pets/taming';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, hold, run, type TestWorldOptions, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';

/** With a player whom nothing kills. */
function field(options?: TestWorldOptions): World {
  const world = testWorld(options);
  Object.assign(world.player, { hp: 1e6, maxHp: 1e6 });
  return world;
}

/** Out of the world and in again, as the same character. */
function comeBack(world: World): void {
  const saved = world.saveCharacter(world.playerId);
  const pid = world.addPlayer('hunter', 'Again');
  world.removePlayer(world.playerId);
  (world.ctx.players.get(pid) ?? expect.unreachable()).characterId = 1;
  world.loadCharacter(pid, saved);
}

function hit(world: World, mob: Entity, amount: number, by = world.player): void {
  dealDamage(world.ctx, by, mob, amount, { school: 'fire', direct: true });
}

function addHealer(world: World, at: Point): Entity {
  const healer = world.entities.get(world.addPlayer('priest', 'Healer')) as Entity;
  teleport(world, healer, at);
  return healer;
}

describe('pulling', () => {
  test('a wolf notices who comes near, and brings the neighbours of its kind, but not theirs', () => {
    const world = field();
    const mobs = [30, 38, 46].map((z) => addMob(world, 'forest_wolf', { x: 0, z }));
    mobs.push(addMob(world, 'wild_boar', { x: 0, z: 36 }, 1, { aggroRadius: 0 }));
    run(world, 2);
    expect(mobs[0].aiState).toBe('idle');
    hold(world, { forward: true }, 0);
    run(world, 5, () => mobs[0].inCombat);
    expect(mobs.map((mob) => mob.aiState)).toEqual(['chase', 'chase', 'idle', 'idle']);
    expect(world.player.inCombat).toBe(true);
  });

  test.each<[string, number, (world: World) => unknown]>([
    ['for a while', 21, () => {}],
    ['until he walks off', 6, (world) => hold(world, { forward: true }, Math.PI)],
    [
      'once',
      5,
      (world) => {
        teleport(world, world.player, { x: 0, z: -16 });
        comeBack(world);
      },
    ],
  ])('who comes back into the world beside it is left in peace %s, and so is his companion', (_, seconds, act) => {
    const world = field({ playerClass: 'hunter' });
    tamePet(world.ctx, world.player, addMob(world, 'forest_wolf', { x: 0, z: 5 }));
    comeBack(world);
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: -8 });
    run(world, 3);
    expect(wolf.aiState).toBe('idle');
    act(world);
    run(world, seconds - 3, () => wolf.inCombat);
    expect(wolf.inCombat).toBe(true);
  });

  test('shot from beyond its notice, it comes all the way and bites', () => {
    const world = field();
    hit(world, addMob(world, 'forest_wolf', { x: 0, z: 30 }), 1);
    expect(eventsOf(run(world, 6), 'damage').some((blow) => blow.targetId === world.playerId)).toBe(true);
  });

  test('past its leash it runs home untouchable and is whole again; the player leaves combat', () => {
    const world = field();
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: -10 });
    hit(world, wolf, 20);
    hold(world, { forward: true }, 0);
    run(world, 20, () => wolf.aiState === 'evade');
    expect(distXZ(wolf.pos, wolf.spawnPos)).toBeCloseTo(45.25, 0);
    hit(world, wolf, 1000);
    run(world, 6);
    expect(wolf).toMatchObject({ aiState: 'idle', hp: wolf.maxHp, tappedById: null, inCombat: false });
    expect(distXZ(wolf.pos, wolf.spawnPos)).toBeLessThanOrEqual(1);
    expect(world.player.inCombat).toBe(false);
  });

  test('far camps sleep, and wake when somebody comes within the radius', () => {
    const camps = [{ mobId: 'forest_wolf', center: { x: 0, z: 130 }, radius: 10, count: 4 }];
    const world = field({ camps, config: { idleMobTickRadius: 100 } });
    const strolled = () =>
      [...world.entities.values()].some((mob) => mob.kind === 'mob' && distXZ(mob.pos, mob.spawnPos) > 0);
    run(world, 20);
    expect(strolled()).toBe(false);
    teleport(world, world.player, { x: 0, z: 50 });
    run(world, 20);
    expect(strolled()).toBe(true);
  });
});

describe('threat', () => {
  test.each([
    [10, 115, false],
    [10, 131, true],
    [3, 109, false],
    [3, 111, true],
  ])('a healer %i yards off with %i percent of the threat takes the wolf: %s', (distance, percent, takes) => {
    const world = field();
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 3 });
    const healer = addHealer(world, { x: distance, z: 3 });
    aggroMob(world.ctx, wolf, world.player, false);
    wolf.threat.set(world.playerId, 100).set(healer.id, percent);
    world.tick();
    expect(wolf.aggroTargetId).toBe(takes ? healer.id : world.playerId);
  });

  test('a healer who mends all that the fighter takes does not steal the wolf', () => {
    const world = field();
    const { player, ctx } = world;
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 3 }, 2, { hpBase: 2000 });
    const healer = addHealer(world, { x: 2, z: 0 });
    hit(world, wolf, 5);
    world.targetEntity(wolf.id);
    world.startAutoAttack();
    for (let second = 0; second < 30; second++) {
      applyHeal(ctx, healer, player, player.maxHp - player.hp, 'Mend');
      run(world, 1);
      expect(wolf.aggroTargetId).toBe(player.id);
    }
    expect(wolf.threat.get(healer.id)).toBeGreaterThan(10);
  });

  test('a taunt holds for three seconds, and a leaver is forgotten', () => {
    const world = field();
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 3 });
    const other = addHealer(world, { x: 2, z: 0 });
    hit(world, wolf, 5, other);
    applyTaunt(world.ctx, world.player, wolf);
    wolf.threat.set(other.id, 1000);
    run(world, 2.9);
    expect(wolf.aggroTargetId).toBe(world.playerId);
    run(world, 0.2);
    expect(wolf.aggroTargetId).toBe(other.id);
    world.removePlayer(other.id);
    expect(wolf).toMatchObject({ aggroTargetId: world.playerId, tappedById: null });
  });

  test('poison that works on after its mixer has gone through a door draws nobody after him', () => {
    const world = field();
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 3 });
    hit(world, wolf, 1);
    const gone = addHealer(world, { x: 107_250, z: 0 });
    hit(world, wolf, 20, gone);
    run(world, 1);
    expect(wolf).toMatchObject({ aiState: 'attack', aggroTargetId: world.playerId });
  });
});

describe('pursuit', () => {
  const inn = { kind: 'inn', x: 0, z: 10, w: 16, d: 10, rot: 0 } as const;

  /** Ticks until `done`, and fails if the wolf is ever inside something. */
  function chase(world: World, wolf: Entity, seconds: number, done: () => boolean): void {
    run(world, seconds, () => {
      expect(isBlocked(world.cfg.seed, wolf.pos.x, wolf.pos.z, 0.4)).toBe(false);
      return done();
    });
  }

  test('follows a player round the inn, not through it', () => {
    const world = field({ props: { buildings: [inn] } });
    const wolf = addMob(world, 'forest_wolf', { x: -6, z: -14 }, 1, { moveSpeed: 4 });
    hit(world, wolf, 1);
    for (const corner of [
      { x: 10, z: 3 },
      { x: 10, z: 17 },
      { x: 0, z: 17 },
    ]) {
      hold(world, { forward: true }, angleToward(world.player.pos, corner));
      chase(world, wolf, 5, () => distXZ(world.player.pos, corner) < 0.3);
    }
    hold(world, {});
    chase(world, wolf, 10, () => wolf.aiState === 'attack');
    expect(wolf.aiState).toBe('attack');
  });

  test('finds the way out of a pen that opens away from its prey', () => {
    const sides = [
      [-6, 17, -6, 8],
      [-6, 8, 6, 8],
      [6, 8, 6, 17],
    ];
    const world = field({ props: { fences: sides.map(([x1, z1, x2, z2]) => ({ x1, z1, x2, z2 })) } });
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 14 });
    hit(world, wolf, 1);
    chase(world, wolf, 10, () => wolf.aiState === 'attack');
    expect(wolf.aiState).toBe('attack');
  });

  test.each([
    ['the far end of a long fence', [[-22, 8, 22, 8]]],
    // Wide enough for a body, and so placed that the middle of no cell lies in it.
    [
      'an alley',
      [
        [-99, 8, -8, 8],
        [-8, 8, -8, 12],
        [-6, 12, -6, 8],
        [-6, 8, 99, 8],
      ],
    ],
  ])('comes by %s', (_, lines) => {
    const world = field({ props: { fences: lines.map(([x1, z1, x2, z2]) => ({ x1, z1, x2, z2 })) } });
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 14 });
    hit(world, wolf, 1);
    chase(world, wolf, 15, () => wolf.aiState !== 'chase');
    expect(wolf.aiState).toBe('attack');
  });

  test('gives up on a player atop a cliff, without climbing it', () => {
    const world = field({ terrainEdits: [{ x: 0, z: 0, radius: 10, delta: 12, falloff: 'flat' }] });
    const wolf = addMob(world, 'forest_wolf', { x: 3, z: 25 });
    hit(world, wolf, 1);
    run(world, 12, () => wolf.aiState === 'evade' || wolf.pos.y > 2);
    expect(wolf.aiState).toBe('evade');
  });

  test('keeps after whoever runs round it, though it is slow and hardly leaves its place', () => {
    const world = field();
    const { pos } = world.player;
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 0 }, 1, { moveSpeed: 3.5 });
    teleport(world, world.player, { x: 3, z: 0 });
    hit(world, wolf, 1);
    run(world, 20, () => {
      hold(world, { forward: true }, Math.atan2(pos.x, pos.z) + Math.PI / 2 + Math.hypot(pos.x, pos.z) - 3);
      return wolf.aiState === 'evade';
    });
    expect(wolf.aiState).not.toBe('evade');
  });
});

describe('mechanics', () => {
  test('a death frenzies the pack; the wolf returns in its time, but not in the face of a player', () => {
    const world = field();
    const [wolf, mate] = [3, 12].map((z) => addMob(world, 'forest_wolf', { x: 0, z }));
    hit(world, wolf, 1000);
    expect(mate.auras.map((aura) => aura.id)).toEqual(['pack_frenzy']);
    world.ctx.dropEntity(mate.id);
    run(world, 80);
    expect(wolf).toMatchObject({ dead: true, lootable: false });
    teleport(world, world.player, { x: 0, z: -40 });
    run(world, 0.2);
    expect(wolf).toMatchObject({ dead: false, hp: wolf.maxHp, aiState: 'idle', tappedById: null });
  });

  test('a common one returns sooner where strangers hunt too, up to three, and still not in the face of a player', () => {
    const world = field({ level: 10 });
    const hunters = [world.playerId, ...['Ada', 'Ben', 'Cid'].map((name) => world.addPlayer('mage', name))];
    const slay = (id = 'wild_boar') => {
      const mob = addMob(world, id, { x: 0, z: 3 });
      hit(world, mob, 1000);
      return mob;
    };
    const boar = slay();
    expect(boar.respawnTimer).toBe(100 / 3);
    expect(slay('old_greyjaw').respawnTimer).toBe(100);
    bandTogether(world.ctx, hunters.slice(1));
    expect(slay().respawnTimer).toBe(50);
    run(world, 110);
    expect(boar).toMatchObject({ dead: true, lootable: false });
  });

  test('Mogger calls two lackeys, enrages, and takes both back when he is left alone', () => {
    const world = field();
    const mogger = addMob(world, 'mogger', { x: 0, z: 3 });
    const adds = () => [...world.entities.values()].filter((unit) => unit.summonedAdd);
    hit(world, mogger, Math.ceil(mogger.maxHp * 0.31));
    run(world, 1);
    expect(adds().map((add) => add.aggroTargetId)).toEqual([world.playerId, world.playerId]);
    expect(mogger.enraged).toBe(false);
    mogger.hp = Math.floor(mogger.maxHp * 0.29);
    run(world, 1);
    expect(mogger.enraged).toBe(true);
    teleport(world, world.player, { x: 0, z: 300 });
    run(world, 20);
    expect([adds(), mogger.enraged, mogger.hp]).toEqual([[], false, mogger.maxHp]);
  });

  test.each([true, false])('a ground pound is announced, and misses who steps out (stays: %s)', (stays) => {
    const world = field();
    const aoePulse = { min: 10, max: 10, radius: 6, every: 2, name: 'Pound' };
    const mob = addMob(world, 'wild_boar', { x: 0, z: 3 }, 1, { aoePulse });
    hit(world, mob, 1);
    expect(eventsOf(run(world, 2.2), 'spellfxAt').map((cue) => cue.fx)).toEqual(['runeCircle']);
    hold(world, { back: !stays }, 0);
    expect(eventsOf(run(world, 1.5), 'damage').some((blow) => blow.ability === 'Pound')).toBe(stays);
  });

  test('poison stacks up to its limit', () => {
    const world = field();
    const stackPoison = { chance: 1, perTick: 3, interval: 2, duration: 12, maxStacks: 5, name: 'Venom' };
    hit(world, addMob(world, 'forest_wolf', { x: 0, z: 3 }, 1, { stackPoison }), 1);
    run(world, 25);
    expect(world.player.auras.filter((aura) => aura.kind === 'dot')).toMatchObject([{ stacks: 5, value: 15 }]);
  });
});
