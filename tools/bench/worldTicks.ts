// What a tick of the rules costs, in the worlds that matter. Times are milliseconds; a tick may take 50.

import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { DEFAULT_SEED, PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../src/game/content/shared/moveInput';
import { SeededRandom } from '../../src/game/content/shared/random';
import type { WorldAssembly } from '../../src/game/content/zones/assembly';
import { drakelandsBroodCamps } from '../../src/game/content/zones/drakelands/mobs';
import { raiseUndeadMinion } from '../../src/game/sim/classes/kits/warlockArmy';
import { aggroMob } from '../../src/game/sim/combat/engagement';
import { revivePlayer } from '../../src/game/sim/combat/spirit';
import { bandTogether } from '../../src/game/sim/groups/testParty';
import { instanceAt, placeInCopy } from '../../src/game/sim/instances/copies';
import { enterDelve } from '../../src/game/sim/instances/delves/entering';
import { delveRunForPlayer } from '../../src/game/sim/instances/delves/run';
import { enterDungeonDoor } from '../../src/game/sim/instances/doors';
import { enterRift } from '../../src/game/sim/instances/rifts/entering';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { findNearestStandablePoint } from '../../src/game/sim/movement/paths';
import { revivePet } from '../../src/game/sim/pets/care';
import { livePetsOf, petOf } from '../../src/game/sim/pets/pets';
import { summonPetEntity } from '../../src/game/sim/pets/summoning';
import { tamePet } from '../../src/game/sim/pets/taming';
import type { Entity } from '../../src/game/sim/world/entity';
import { addMob, testWorld } from '../../src/game/sim/world/testWorld';
import { World } from '../../src/game/sim/world/world';

export interface TickTimes {
  mean: number;
  median: number;
  /** Only one tick in a hundred is slower. */
  p99: number;
}

const WARM_UP_TICKS = 200;
export const BOT_LEVEL = 10;
const CROWD_PLAYERS = 200;
const CROWD_ARMIES = 10;
const PET_KEEPERS = ['hunter', 'warlock', 'mage'] as const;
const FULL_ARMY = { necromancy_skeletal_warrior: 3, necromancy_bone_mage: 2, necromancy_gravewing: 1 };
const MOBS_PER_PLAYER = 5;
const CROWD_MOBS = ['forest_wolf', 'wild_boar', 'webwood_spider', 'vale_bandit'];

/** `play` runs before each tick and is timed with it: commands are work of the world too. */
export function timeTicks(world: World, ticks: number, play?: () => void): TickTimes {
  const times = new Float64Array(ticks);
  for (let tick = -WARM_UP_TICKS; tick < ticks; tick++) {
    const start = performance.now();
    play?.();
    world.tick();
    if (tick >= 0) times[tick] = performance.now() - start;
  }
  const mean = times.reduce((sum, time) => sum + time) / ticks;
  times.sort();
  return { mean, median: times[ticks >> 1], p99: times[Math.floor(ticks * 0.99)] };
}

export function enter(world: WorldAssembly = builtinWorld): World {
  const entered = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world, idleMobTickRadius: 100 });
  entered.setPlayerLevel(BOT_LEVEL);
  return entered;
}

/** A tireless hunter: runs to the nearest creature, kills it with all he knows, loots, and gets up when he falls. */
export function hunt(world: World, player: Entity): void {
  const { ctx } = world;
  const pid = player.id;
  if ((ctx.tickCount + pid) % 5 !== 0) return;
  if (player.dead) revivePlayer(ctx, player, player.pos, 1, 'none');
  const target = ctx.entities.get(player.targetId ?? 0);
  if (!target || target.dead || target.aiState === 'evade') {
    if (target?.dead) world.autoLoot(target.id, pid);
    world.tabTarget(pid);
    world.setMoveInput(
      { ...emptyMoveInput(), forward: true },
      player.facing + 0.02 + 0.2 * Math.sin(ctx.time / 7),
      pid,
    );
    return;
  }
  world.setMoveInput(
    { ...emptyMoveInput(), forward: distXZ(player.pos, target.pos) > 4.5 },
    angleToward(player.pos, target.pos),
    pid,
  );
  if (!player.autoAttack) world.startAutoAttack(pid);
  const attacks = ctx.players.get(pid)?.known.filter(({ def }) => def.requiresTarget && def.id !== 'tame_beast') ?? [];
  // He knows none once he has left the realm.
  if (attacks.length > 0 && player.gcdRemaining === 0 && !player.castingAbility)
    world.castAbility(attacks[ctx.tickCount % attacks.length].def.id, pid);
}

/** The hunter of the built-in world, set down at another camp every half minute. */
function roam(world: World): void {
  const { camps } = builtinWorld;
  if (world.tickCount % 600 === 0) {
    const { x, z } = findNearestStandablePoint(DEFAULT_SEED, camps[(world.tickCount / 600) % camps.length].center);
    placeOnGround(world.ctx, world.player, x, z);
  }
  hunt(world, world.player);
}

export function measureEmptyWorld(ticks = 5000): TickTimes {
  return timeTicks(testWorld(), ticks);
}

export function measureBuiltinWorld(ticks = 5000): TickTimes & { entities: number } {
  const world = enter();
  return { ...timeTicks(world, ticks, () => roam(world)), entities: world.entities.size };
}

/** The whole land awake: somebody stands in every hub, and one fights his way through the dragons' nests. */
export function measureEveryHub(ticks = 3000): TickTimes {
  const world = enter();
  const { ctx, player } = world;
  const setDown = (unit: Entity, at: Point) => {
    const { x, z } = findNearestStandablePoint(DEFAULT_SEED, at);
    placeOnGround(ctx, unit, x, z);
  };
  for (const { hub } of builtinWorld.zones) setDown(world.seat(world.addPlayer('warrior', hub.name)).player, hub);
  world.setPlayerLevel(MAX_LEVEL);
  return timeTicks(world, ticks, () => {
    if (ctx.tickCount % 200 === 0)
      setDown(player, drakelandsBroodCamps[(ctx.tickCount / 200) % drakelandsBroodCamps.length].center);
    hunt(world, player);
  });
}

/** Gives a player what he lacks of his pet, and of his army. */
function muster(world: World, keeper: Entity, hasArmy: boolean): void {
  const { ctx } = world;
  const pet = petOf(ctx, keeper.id);
  if (pet?.dead) revivePet(ctx, keeper.id);
  else if (!pet && keeper.templateId === 'hunter') tamePet(ctx, keeper, addMob(world, 'forest_wolf', keeper.pos));
  else if (!pet && keeper.templateId === 'mage') summonPetEntity(ctx, keeper, 'water_elemental');
  else if (!pet) summonPetEntity(ctx, keeper, hasArmy ? 'graveguard' : keeper.id % 4 < 2 ? 'emberkin' : 'gloomshade');
  for (const [kind, count] of hasArmy ? Object.entries(FULL_ARMY) : []) {
    const held = livePetsOf(ctx, keeper).filter(({ templateId }) => templateId === kind).length;
    for (let missing = count - held; missing > 0; missing--) raiseUndeadMinion(ctx, keeper, kind, 30);
  }
}

/** Sets each player down among the hills, trees and houses of the first zone, with five creatures, which it answers. */
export function gatherCrowd(world: World, players: readonly Entity[]): Entity[] {
  const random = new SeededRandom(1);
  const near = (x: number, z: number, reach: number) =>
    findNearestStandablePoint(DEFAULT_SEED, { x: x + random.range(-reach, reach), z: z + random.range(-reach, reach) });
  return players.flatMap((player) => {
    const { x, z } = near(0, 0, 110);
    world.setPlayerLevel(BOT_LEVEL, player.id);
    placeOnGround(world.ctx, player, x, z);
    return Array.from({ length: MOBS_PER_PLAYER }, () =>
      addMob(world, random.pick(CROWD_MOBS), near(x, z, 12), 8, { hpBase: 1000, aggroRadius: 25 }),
    );
  });
}

/** Wounds close every second and everybody runs off now and then, so that the thousand never stop fighting and chasing. */
export function stirCrowd(world: World, players: readonly Entity[]): void {
  const { ctx } = world;
  if (ctx.tickCount % 20 === 0) for (const unit of ctx.entities.values()) if (!unit.dead) unit.hp = unit.maxHp;
  for (const player of players) {
    const runs = (ctx.tickCount + player.id) % 100 < 30;
    if (runs)
      world.setMoveInput(
        { ...emptyMoveInput(), forward: true },
        player.id + Math.floor((ctx.tickCount + player.id) / 100) * Math.PI,
        player.id,
      );
    else hunt(world, player);
  }
}

/**
 * 200 players of all classes, each with five creatures on him.
 * `withPets`: every second player has one, and ten of those a full army.
 */
/** `stage`: of the tick, timed by itself; the clock that it takes slows all others. */
export function measureCrowd(
  ticks = 600,
  withPets = false,
  stage?: string,
): TickTimes & { players: number; fightingMobs: number; pets: number; stageMean: number } {
  const world = enter({ ...builtinWorld, camps: [] });
  const { ctx } = world;
  while (ctx.players.size < CROWD_PLAYERS) {
    const { size } = ctx.players;
    const classes = withPets && size % 2 === 1 ? PET_KEEPERS : PLAYER_CLASSES;
    world.addPlayer(classes[(size >> Number(withPets)) % classes.length], 'Bot');
  }
  const players = [...ctx.players.keys()].map((pid) => ctx.entities.get(pid) as Entity);
  const mobs = gatherCrowd(world, players);
  const keepers = withPets ? players.filter((_, index) => index % 2 === 1) : [];
  const necromancers = keepers.filter(({ templateId }) => templateId === 'warlock').slice(0, CROWD_ARMIES);
  for (const { id } of necromancers) world.applyTalents({ spec: 'demonology', rows: {} }, id);
  let lapStart = 0;
  let stageMs = 0;
  const perfLap = (label: string) => {
    const now = performance.now();
    if (label === stage) stageMs += now - lapStart;
    lapStart = now;
  };
  if (stage) ctx.cfg.perfLap = perfLap;
  const times = timeTicks(world, ticks, () => {
    if (ctx.tickCount % 20 === 0) for (const keeper of keepers) muster(world, keeper, necromancers.includes(keeper));
    stirCrowd(world, players);
  });
  const pets = players.reduce((sum, player) => sum + livePetsOf(ctx, player).length, 0);
  const fightingMobs = mobs.filter((mob) => mob.inCombat).length;
  return { ...times, players: players.length, fightingMobs, pets, stageMean: stageMs / (ticks + WARM_UP_TICKS) };
}

/** As many as a realm takes in. */
const MOST_PLAYERS = 200;

/** All players of a full realm in dungeons, each party among the foes of a copy of its own. */
export function measureDungeons(ticks = 600): TickTimes & { players: number; fightingMobs: number } {
  const bare = { ...builtinWorld, camps: [] };
  const world = new World({ seed: DEFAULT_SEED, world: bare, idleMobTickRadius: 100, devCommands: true });
  const { ctx } = world;
  const players = ctx.instances
    .toSorted((a, b) => a.slot - b.slot)
    .flatMap(({ dungeonId }): Entity[] => {
      const { spawns, suggestedPlayers } = dungeonDefs[dungeonId];
      if (spawns.length === 0 || ctx.players.size + suggestedPlayers > MOST_PLAYERS) return [];
      const pids = Array.from({ length: suggestedPlayers }, (_, place) =>
        world.addPlayer(PLAYER_CLASSES[place % PLAYER_CLASSES.length], 'Bot'),
      );
      bandTogether(ctx, pids);
      return pids.flatMap((pid, place) => {
        world.setPlayerLevel(MAX_LEVEL, pid);
        enterDungeonDoor(ctx, pid, dungeonId, true);
        const unit = ctx.entities.get(pid);
        const copy = unit && instanceAt(ctx, unit.pos);
        if (!copy) throw new Error(`no way into ${dungeonId}`);
        const foe = placeInCopy(copy, spawns[Math.floor((place * spawns.length) / suggestedPlayers)]);
        const { x, z } = findNearestStandablePoint(DEFAULT_SEED, foe);
        placeOnGround(ctx, unit, x, z);
        return unit;
      });
    });
  const times = timeTicks(world, ticks, () => stirCrowd(world, players));
  const fightingMobs = [...ctx.entities.values()].filter((mob) => mob.kind === 'mob' && mob.inCombat).length;
  return { ...times, players: players.length, fightingMobs };
}

/** Every run of both delves, a pair in each, among all who live in its first room. */
export function measureDelves(ticks = 600): TickTimes {
  const bare = { ...builtinWorld, camps: [] };
  const world = new World({ seed: DEFAULT_SEED, world: bare, idleMobTickRadius: 100, devCommands: true });
  const { ctx } = world;
  const players = ctx.delveRuns.flatMap((run, place): Entity[] => {
    const pids = [0, 1].map((k) => world.addPlayer(PLAYER_CLASSES[(2 * place + k) % PLAYER_CLASSES.length], 'Bot'));
    bandTogether(ctx, pids);
    return pids.flatMap((pid) => {
      world.setPlayerLevel(MAX_LEVEL, pid);
      const unit = ctx.entities.get(pid);
      if (!unit || !enterDelve(ctx, pid, run.delveId, 'heroic')) throw new Error(`no way into ${run.delveId}`);
      for (const id of delveRunForPlayer(ctx, pid)?.mobIds ?? []) {
        const mob = ctx.entities.get(id);
        if (mob) aggroMob(ctx, mob, unit, true);
      }
      return unit;
    });
  });
  return timeTicks(world, ticks, () => stirCrowd(world, players));
}

/** Every run of the rifts, each another one with a full party, among all who live on its first floor. */
export function measureRifts(ticks = 600): TickTimes {
  const bare = { ...builtinWorld, camps: [] };
  const world = new World({ seed: DEFAULT_SEED, world: bare, idleMobTickRadius: 100, devCommands: true });
  const { ctx } = world;
  const players = ctx.riftInstances.flatMap((run, place): Entity[] => {
    const pids = [0, 1, 2, 3, 4].map((k) =>
      world.addPlayer(PLAYER_CLASSES[(place + k) % PLAYER_CLASSES.length], 'Bot'),
    );
    bandTogether(ctx, pids);
    return pids.flatMap((pid) => {
      world.setPlayerLevel(MAX_LEVEL, pid);
      const unit = ctx.entities.get(pid);
      if (!unit || !enterRift(ctx, pid, { seed: place + 1, baseLevel: 20 + (place % 4) })) throw new Error('no way in');
      for (const id of run.mobIds) {
        const mob = ctx.entities.get(id);
        if (mob) aggroMob(ctx, mob, unit, true);
      }
      return unit;
    });
  });
  return timeTicks(world, ticks, () => stirCrowd(world, players));
}

/** With the garbage collected. */
export function megabytesInUse(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  const { heapUsed, arrayBuffers } = process.memoryUsage();
  return (heapUsed + arrayBuffers) / 2 ** 20;
}

/** Megabytes in use after the hunter has seen every camp, and after `ticks` more. */
export function measureMemory(ticks = 100_000): { beforeMb: number; afterMb: number; kills: number } {
  const world = enter();
  const megabytesAfter = (count: number) => {
    for (let tick = 0; tick < count; tick++) {
      roam(world);
      world.tick();
    }
    return megabytesInUse();
  };
  const beforeMb = megabytesAfter(600 * builtinWorld.camps.length);
  return { beforeMb, afterMb: megabytesAfter(ticks), kills: world.record.counters.kills };
}
