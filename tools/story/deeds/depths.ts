// Under the ground: dungeons and the raid, both delves, and the rifts.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import type { GrantedDeedId } from '../../../src/game/content/deeds/deed';
import type { DelveTierId } from '../../../src/game/content/instances/delves/delveDefs';
import type { LockAnteId } from '../../../src/game/content/instances/delves/lockTables';
import { heroicDungeonTuning } from '../../../src/game/content/instances/dungeonDefs';
import type { DungeonDifficulty, Id } from '../../../src/game/content/shared/constants';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { bandTogether } from '../../../src/game/sim/groups/testParty';
import { type DungeonInstance, instanceAt, placeInCopy } from '../../../src/game/sim/instances/copies';
import { type DelveScene, delveScene } from '../../../src/game/sim/instances/delves/testDelve';
import { enterDungeonDoor } from '../../../src/game/sim/instances/doors';
import { PHASE } from '../../../src/game/sim/instances/raid/tuning';
import { spawnNaturalRift } from '../../../src/game/sim/instances/rifts/portals';
import { riftRunAt } from '../../../src/game/sim/instances/rifts/run';
import type { Entity } from '../../../src/game/sim/world/entity';
import { eventsOf, run, teleport } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import { nextMove } from '../delves/lockpicker';
import { type Attempt, fall, hero, recordOf, STURDY, strike, strikeDown, unitOf } from './attempt';

const RAID = 'nythraxis_boss_arena';

interface Party {
  world: World;
  pid: Id;
  copy: DungeonInstance;
  find(mobId: string): Entity;
}

function dungeonParty(dungeonId: string, difficulty: DungeonDifficulty, size = dungeonId === RAID ? 10 : 1): Party {
  const { world, pid, unit } = hero();
  const { ctx } = world;
  const pids = [pid];
  while (pids.length < size) pids.push(world.addPlayer('warrior', `Friend${pids.length}`));
  for (const each of pids) {
    world.setPlayerLevel(20, each);
    recordOf(world, each).questsDone.add('q_nythraxis_bound_guardian');
  }
  if (size > 1) bandTogether(ctx, pids);
  world.setDungeonDifficulty(difficulty);
  for (const each of pids)
    if (!enterDungeonDoor(ctx, each, dungeonId)) throw new Error(`the door of ${dungeonId} stays shut`);
  const copy = instanceAt(ctx, unit.pos);
  if (!copy) throw new Error('nobody is inside');
  return {
    world,
    pid,
    copy,
    find(mobId) {
      const found = copy.mobIds.map((id) => ctx.entities.get(id)).find((mob) => mob?.templateId === mobId);
      if (!found) throw new Error(`no ${mobId} here`);
      return found;
    },
  };
}

/** The king must be brought to his second phase, and all live through it. */
function weakenKing({ world, copy }: Party, king: Entity): void {
  const { ctx } = world;
  king.weapon.min = king.weapon.max = 0;
  const raid = [...ctx.players.keys()].map((pid) => unitOf(world, pid));
  const heal = () => {
    for (const unit of raid) unit.hp = unit.maxHp;
  };
  for (const [index, unit] of raid.entries()) teleport(world, unit, placeInCopy(copy, { x: index * 12 - 54, z: 70 }));
  teleport(world, raid[0], placeInCopy(copy, { x: 0, z: 92 }));
  world.targetEntity(king.id);
  world.startAutoAttack();
  run(world, 1);
  king.hp = king.maxHp * PHASE.transitionAt;
  run(world, 60, () => {
    heal();
    return king.nythraxis?.phase === 2;
  });
}

function bossKill(party: Party, mobId: string): Attempt {
  const { world, pid, find } = party;
  const boss = find(mobId);
  if (boss.templateId === heroicDungeonTuning[RAID].finalBossId) weakenKing(party, boss);
  return { world, pid, earn: () => strikeDown(world, pid, boss) };
}

export const dungeonClear = (dungeonId: string, difficulty: DungeonDifficulty, size?: number): Attempt =>
  bossKill(dungeonParty(dungeonId, difficulty, size), heroicDungeonTuning[dungeonId].finalBossId);

/** What he calls is dead before he is, unless it is spared. */
function addsFirst(dungeonId: string, mobId: string, sparesOne = false): Attempt {
  const party = dungeonParty(dungeonId, 'normal');
  const { world, pid, find } = party;
  const boss = find(mobId);
  return {
    world,
    pid,
    earn() {
      teleport(world, unitOf(world, pid), { x: boss.pos.x, z: boss.pos.z - 2 });
      world.targetEntity(boss.id);
      world.startAutoAttack();
      const calls = boss.template?.summonAdds?.atHpPct.length ?? 0;
      run(world, 120, () => {
        unitOf(world, pid).hp = 1e6;
        // Slowly, so that he calls each time.
        boss.hp = Math.max(boss.maxHp * 0.1, boss.hp - boss.maxHp * 0.002);
        return boss.firedSummons === calls;
      });
      for (const id of [...boss.summonedIds].slice(sparesOne ? 1 : 0)) {
        const add = world.ctx.entities.get(id);
        if (add && !add.dead) strikeDown(world, pid, add);
      }
      strikeDown(world, pid, boss);
    },
  };
}

// Delves.

/** The last room, whose lord has fallen. */
function delveEnd(delveId: string, tierId: DelveTierId): DelveScene {
  const room = delveId === 'drowned_litany' ? 'litany_apse' : 'reliquary_finale';
  const scene = delveScene(delveId, { room, tierId });
  scene.clear();
  scene.world.tick();
  return scene;
}

function pickLock({ world, find, stand, pids }: DelveScene, ante: LockAnteId): void {
  const seat = world.seat(pids[0]);
  stand({ x: 0, z: 63 });
  seat.lockpickEngage(find('delve_locked_chest').id, ante);
  while (seat.lockpickState) {
    const move = nextMove(seat.lockpickState);
    if (!move) throw new Error('the lock leads nowhere');
    seat.lockpickAction(move);
    world.tick();
  }
}

function performRite({ world, find, stand, pids, unit }: DelveScene, mistakes = 0): void {
  const seat = world.seat(pids[0]);
  stand({ x: 0, z: 66 });
  seat.delveInteract(find('delve_drowned_reliquary').id);
  seat.delveRiteChoose('gentle');
  while (seat.delveRun?.rite && seat.delveRun.rite.phase !== 'open') {
    const pulses = eventsOf(
      run(world, 60, () => seat.delveRun?.rite?.phase === 'input'),
      'delveRitePulse',
    );
    const order = pulses.slice(-seat.delveRun.rite.total);
    // The last shrine first is wrong, and the order is shown anew.
    if (mistakes-- > 0) order.reverse().splice(1);
    for (const { shrineKind } of order) {
      const shrine = find(`delve_${shrineKind}`);
      teleport(world, unit(), shrine.pos);
      seat.delveInteract(shrine.id);
    }
  }
}

export function delveClear(delveId: string, tierId: DelveTierId, ante: LockAnteId = 3): Attempt {
  const scene = delveEnd(delveId, tierId);
  const earn = () => (delveId === 'drowned_litany' ? performRite(scene) : pickLock(scene, ante));
  return { world: scene.world, pid: scene.pids[0], earn };
}

function rescue(): Attempt {
  const { world, pids } = delveScene('collapsed_reliquary');
  recordOf(world, pids[0]).companionUpgrades.set('companion_tessa', 3);
  return {
    world,
    pid: pids[0],
    earn() {
      fall(world, pids[0]);
      run(world, 1);
      fall(world, pids[0]);
    },
  };
}

// Rifts.

export function riftClear(rank: 'C' | 'S'): Attempt {
  const bounds = { xMin: -400, xMax: 400, zMin: -400, zMax: 400, hub: { x: 300, z: 300, radius: 5, name: 'Camp' } };
  const lures = { riftPortalEligible: true, riftTierWeights: { [rank]: 1 } };
  const field = { ...builtinWorld.zones[0], ...bounds, ...lures, lakes: [], pois: [] };
  const { world, pid, unit } = hero({ config: { riftPortals: false }, content: { zones: [field] } });
  if (!spawnNaturalRift(world.ctx, 3)) throw new Error('no rift has opened');
  teleport(world, unit, world.ctx.naturalRiftPortals[0].position);
  world.tick();
  const rift = riftRunAt(world.ctx, unit.pos);
  if (!rift) throw new Error('nobody is inside');
  const slayAll = () => {
    for (const id of [...rift.mobIds]) {
      const mob = world.ctx.entities.get(id);
      if (mob && !mob.dead) strikeDown(world, pid, mob);
    }
  };
  const goDown = () => {
    rift.puzzleSolved = true;
    run(world, 1.1);
    const way = world.ctx.entities.get(rift.descentId ?? -1);
    if (!way) throw new Error(`no way down from floor ${rift.floorIndex}`);
    teleport(world, unit, way.pos);
    run(world, 0.1);
  };
  while (rift.floorIndex < rift.floorCount - 1) {
    slayAll();
    goDown();
  }
  return { world, pid, earn: slayAll };
}

type DepthDeed = Extract<GrantedDeedId, `dgn_${string}`>;
export const depthDeeds: Record<DepthDeed, () => Attempt> = {
  dgn_morthen_deathless: () => dungeonClear('hollow_crypt', 'heroic'),
  dgn_korzul_deathless: () => dungeonClear('gravewyrm_sanctum', 'heroic'),
  dgn_nythraxis_deathless: () => dungeonClear(RAID, 'heroic'),
  dgn_morthen_three: () => dungeonClear('hollow_crypt', 'normal', 3),
  dgn_vael_alone: () => addsFirst('sunken_bastion', 'vael_the_mistcaller'),
  dgn_velkhar_alone: () => addsFirst('gravewyrm_sanctum', 'grand_necromancer_velkhar'),
  dgn_nythraxis_untouched: () => dungeonClear(RAID, 'normal'),
  dgn_nythraxis_wardens: () => dungeonClear(RAID, 'normal'),
  dgn_korzul_swift: () => dungeonClear('gravewyrm_sanctum', 'normal'),
  dgn_nhalia_unstruck: () => delveClear('drowned_litany', 'normal'),
  dgn_rite_faultless: () => delveClear('drowned_litany', 'normal'),
  dgn_companion_rescue: rescue,
  dgn_lock_one_pick: () => delveClear('collapsed_reliquary', 'normal', 1),
};

// The same, each with the one thing that costs its deed.

/** Once the fight has begun, one of them falls. The others give up, and try again. */
function mourned(dungeonId: string): Attempt {
  const party = dungeonParty(dungeonId, 'heroic', dungeonId === RAID ? 10 : 2);
  const { world, pid, find } = party;
  const boss = find(heroicDungeonTuning[dungeonId].finalBossId);
  const attempt = bossKill(party, boss.templateId);
  const friend = [...world.ctx.players.keys()].find((other) => other !== pid) ?? pid;
  const hit = { school: 'physical' } as const;
  dealDamage(world.ctx, unitOf(world, pid), boss, 1, hit);
  dealDamage(world.ctx, boss, unitOf(world, friend), 1e7, hit);
  boss.threat.clear();
  run(world, 1.1);
  return attempt;
}

function spoiltKing(spoil: (king: Entity, party: Party) => void): Attempt {
  const party = dungeonParty(RAID, 'normal');
  const king = party.find(heroicDungeonTuning[RAID].finalBossId);
  const attempt = bossKill(party, king.templateId);
  spoil(king, party);
  return attempt;
}

/** Nobody dies meanwhile. */
function endure({ world }: Party, seconds: number, until: () => boolean): void {
  const isOver = run(world, seconds, () => {
    for (const pid of world.ctx.players.keys()) unitOf(world, pid).hp = STURDY;
    return until();
  });
  if (!until()) throw new Error(`nothing came of it, but ${isOver.length} events`);
}

export const missedDepths: Record<Exclude<DepthDeed, 'dgn_companion_rescue'>, () => Attempt> = {
  dgn_morthen_deathless: () => mourned('hollow_crypt'),
  dgn_korzul_deathless: () => mourned('gravewyrm_sanctum'),
  dgn_nythraxis_deathless: () => mourned(RAID),
  dgn_morthen_three: () => dungeonClear('hollow_crypt', 'normal', 4),
  dgn_vael_alone: () => addsFirst('sunken_bastion', 'vael_the_mistcaller', true),
  dgn_velkhar_alone: () => addsFirst('gravewyrm_sanctum', 'grand_necromancer_velkhar', true),
  dgn_nythraxis_untouched: () =>
    spoiltKing((king, party) => {
      const { world, pid } = party;
      const friend = [...world.ctx.players.keys()].find((other) => other !== pid) ?? pid;
      const before = king.nythraxis?.gravebreakerCasts ?? 0;
      endure(party, 60, () => {
        const { x, z } = unitOf(world, pid).pos;
        teleport(world, unitOf(world, friend), { x: x + 0.5, z });
        return (king.nythraxis?.gravebreakerCasts ?? 0) > before;
      });
    }),
  dgn_nythraxis_wardens: () =>
    spoiltKing((king, party) => {
      const state = king.nythraxis;
      if (!state) throw new Error('he has no second phase');
      endure(party, 120, () => state.deathlessCastRemaining > 0);
      endure(party, 60, () => state.deathlessCastRemaining <= 0);
    }),
  dgn_korzul_swift() {
    const party = dungeonParty('gravewyrm_sanctum', 'normal');
    if (party.copy.claimedAt !== undefined) party.copy.claimedAt -= 15 * 60;
    return bossKill(party, heroicDungeonTuning.gravewyrm_sanctum.finalBossId);
  },
  dgn_nhalia_unstruck() {
    const scene = delveScene('drowned_litany', { room: 'litany_apse' });
    const { world, pids, run: delve, unit, find } = scene;
    strike(world, pids[0], find('sister_nhalia_drowned_canticle'));
    run(world, 600, () => {
      const boss = find('sister_nhalia_drowned_canticle');
      boss.hp = boss.maxHp;
      unit().hp = STURDY;
      return (delve.nhaliaBoss?.struckUntil.size ?? 0) > 0;
    });
    scene.clear();
    world.tick();
    return { world, pid: pids[0], earn: () => performRite(scene) };
  },
  dgn_rite_faultless() {
    const scene = delveEnd('drowned_litany', 'normal');
    return { world: scene.world, pid: scene.pids[0], earn: () => performRite(scene, 1) };
  },
  dgn_lock_one_pick: () => delveClear('collapsed_reliquary', 'normal', 3),
};
