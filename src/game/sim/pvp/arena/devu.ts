// Protect Devu: two cats in a maze, and who keeps his alive for longer.
import {
  DEVU,
  devuDamageTakenMult,
  devuFamiliarTemplate,
  devuPulse,
  drawTeleportPoints,
  spareOne,
} from '../../../content/contests/devu';
import { devuMaze, devuOrigin } from '../../../content/contests/devuMaze';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { removeAuras } from '../../auras/applyAura';
import type { DamageOptions } from '../../combat/damage';
import { enterCombat } from '../../combat/engagement';
import { pvpController } from '../../combat/relations';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import { createMob } from '../../world/population/units';
import type { DevuMatchView, FamiliarView } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { readyArenaFighter, sendFighter } from '../lending';
import type { DevuState } from './devuState';
import {
  type ArenaMatch,
  arenaAllPids,
  arenaIsDown,
  arenaTeam,
  arenaTeamOf,
  isPresent,
  otherSide,
  type Side,
} from './match';
import { combatantOf, endArenaMatch, placeFighter } from './matches';

/**
 * The order matters: teleport points and health values are matched to the sides by their index
 * here.
 */
const SIDES = ['A', 'B'] as const;
/** From his familiar, where he comes back. */
const BESIDE = 1.5; // yards

/**
 * The maze is laid out around its own origin, and every slot has a copy elsewhere in the world;
 * each place from the layout must pass through here before it is used.
 */
const inMaze = ({ slot }: Pick<ArenaMatch, 'slot'>, { x, z }: Point): Point => {
  const origin = devuOrigin(slot);
  return { x: origin.x + x, z: origin.z + z };
};

const familiarId = ({ devuA, devuB }: DevuState, side: Side): Id => (side === 'A' ? devuA : devuB);

/**
 * Undefined for a familiar that is dead as well as for one that is gone, so callers can take its
 * health as 0 in both cases.
 */
function livingFamiliar(ctx: WorldContext, devu: DevuState, side: Side): Entity | undefined {
  const cat = ctx.entities.get(familiarId(devu, side));
  return cat?.dead ? undefined : cat;
}

/** Of a team, by their places in it. */
export function mazeSpawn(match: ArenaMatch, side: Side, index: number): Point & { facing: number } {
  const { spawnA, spawnB } = devuMaze();
  const spawns = side === 'A' ? spawnA : spawnB;
  // A place beyond the list falls back to the first one, so two fighters may share it.
  const spawn = spawns[index] ?? spawns[0];
  return { ...inMaze(match, spawn), facing: spawn.facing };
}

/**
 * Both familiars get the rounded mean of the fighters' levels: 10, 10 and 13 make 11. A fighter
 * without a unit counts as level 1.
 */
export function beginDevu(ctx: WorldContext, match: ArenaMatch, devu: DevuState): void {
  const levels = arenaAllPids(match).map((pid) => ctx.entities.get(pid)?.level ?? 1);
  const level = Math.max(1, Math.round(levels.reduce((sum, each) => sum + each, 0) / levels.length));
  const { devuStartA, devuStartB } = devuMaze();
  const summon = (start: Point): Id => {
    const { x, z } = inMaze(match, start);
    const cat = createMob(ctx.nextId++, devuFamiliarTemplate, level, ctx.groundPos(x, z));
    // Not hostile by itself: who may attack it is settled by isFoesFamiliar, through the entry in
    // devuCatMatches. Its health is the fixed DEVU.health, whatever level it was made with.
    cat.hostile = false;
    cat.hp = cat.maxHp = DEVU.health;
    ctx.addEntity(cat);
    ctx.devuCatMatches.set(cat.id, match);
    return cat.id;
  };
  devu.devuA = summon(devuStartA);
  devu.devuB = summon(devuStartB);
}

/**
 * The entry goes together with the creature; left behind, it would hold on to the finished match.
 */
export function cleanupDevuMatch(ctx: WorldContext, { devuA, devuB }: DevuState): void {
  for (const id of [devuA, devuB]) {
    ctx.devuCatMatches.delete(id);
    ctx.dropEntity(id);
  }
}

/** A familiar is a foe to the other team alone, and only while they fight. */
export function isFoesFamiliar(ctx: WorldContext, viewer: Entity, cat: Entity): boolean {
  const match = ctx.devuCatMatches.get(cat.id);
  // The question is asked of whoever pvpController names for the viewer. If there is nobody, or he
  // isn't present in the match, no side is found and the answer is false.
  const hunter = match?.state === 'active' ? pvpController(ctx, viewer) : null;
  const side = match && hunter && isPresent(ctx, match, hunter.id) ? arenaTeamOf(match, hunter.id) : null;
  return !!match?.devu && side !== null && familiarId(match.devu, otherSide(side)) === cat.id;
}

/** Once a tick of the fight. */
export function updateDevuActive(ctx: WorldContext, match: ArenaMatch, devu: DevuState): void {
  const pids = arenaAllPids(match);
  // Infinity marks one who isn't there. It doesn't run down, and his time begins with the full
  // DEVU.down once he is present again.
  for (const pid of pids) if (!isPresent(ctx, match, pid)) devu.respawn.set(pid, Infinity);
  // The flag is raised before the teleport is looked at, so the tick that brings sudden death no
  // longer moves the familiars, and the news is sent only once.
  if (!devu.suddenDeath && match.timer >= DEVU.suddenDeathAt) {
    devu.suddenDeath = true;
    for (const pid of pids) ctx.emit({ type: 'devuSuddenDeath', pid });
  }
  if (!devu.suddenDeath && match.timer >= devu.nextTeleportAt) {
    // Counted on from the planned time and not from the clock, so a late tick doesn't shift the
    // jumps after it.
    devu.nextTeleportAt += DEVU.teleportEvery;
    teleportDevuFamiliars(ctx, match, devu);
  }
  // Goes by the world's tick count and not the match's clock, so the first pulse can come some
  // ticks after sudden death has begun.
  if (devu.suddenDeath && ctx.tickCount % DEVU.pulseEvery === 0) applyDevuSuddenDeath(ctx, match, devu);
  // The pulse may just have killed a familiar and ended the match; nobody is to be brought back
  // after that.
  if (match.state !== 'active') return;
  for (const [pid, seconds] of devu.respawn) {
    const unit = isPresent(ctx, match, pid) ? ctx.entities.get(pid) : undefined;
    if (!unit) continue;
    const left = seconds === Infinity ? DEVU.down : seconds - TICK_SECONDS;
    // Taking off a tick again and again leaves tiny remainders, which would otherwise cost him one
    // more tick. Setting or deleting the present entry is allowed while a Map is being walked
    // through.
    if (left > 1e-6) devu.respawn.set(pid, left);
    else respawnDevuFighter(ctx, match, devu, unit);
  }
  // The match's clock moves in ticks, but the status goes out only when its whole second changes.
  if (Math.floor(match.timer) !== devu.lastStatusSecond) {
    devu.lastStatusSecond = Math.floor(match.timer);
    emitDevuStatus(ctx, match, devu);
  }
}

export function teleportDevuFamiliars(ctx: WorldContext, match: ArenaMatch, devu: DevuState): void {
  // The first point belongs to A's familiar and the second to B's; that of a dead one is left
  // unused.
  for (const [index, point] of drawTeleportPoints(devu.rng).entries()) {
    const cat = livingFamiliar(ctx, devu, SIDES[index]);
    if (!cat) continue;
    const to = inMaze(match, point);
    // Read before the move, since the event needs the old place as well as the new.
    const { x: fromX, z: fromZ } = cat.pos;
    placeOnGround(ctx, cat, to.x, to.z);
    for (const pid of arenaAllPids(match))
      ctx.emit({ type: 'devuTeleport', catId: cat.id, fromX, fromZ, toX: to.x, toZ: to.z, pid });
  }
}

export function applyDevuSuddenDeath(ctx: WorldContext, match: ArenaMatch, devu: DevuState): void {
  const pulse = devuPulse(match.timer);
  const [hpA, hpB] = SIDES.map((side) => livingFamiliar(ctx, devu, side)?.hp ?? 0);
  // If this pulse would kill both, only one is drained and the other is spared. With a pulse of
  // 100, health of 80 and 60 comes here, while 120 and 60 goes on to the loop, where only the
  // weaker falls.
  if (hpA > 0 && hpB > 0 && Math.max(hpA, hpB) <= pulse) {
    const a = { hp: hpA, damageTaken: devu.dmgToDevuA };
    const b = { hp: hpB, damageTaken: devu.dmgToDevuB };
    const dying = otherSide(spareOne(devu.rng, a, b));
    drain(ctx, match, devu, dying, pulse);
    return;
  }
  // The state is asked before each side, because a death on A's side has already ended the match
  // when B's turn comes.
  for (const side of SIDES) if (match.state === 'active') drain(ctx, match, devu, side, pulse);
}

function drain(ctx: WorldContext, match: ArenaMatch, devu: DevuState, side: Side, pulse: number): void {
  const cat = livingFamiliar(ctx, devu, side);
  // Goes around damageDevuFamiliar, which refuses damage without a source and would multiply the
  // pulse.
  if (cat) wound(ctx, match, devu, null, cat, pulse, { school: 'shadow' });
}

/** In place of all that protects a unit: nothing shields, heals or saves a familiar. Answers the damage. */
export function damageDevuFamiliar(
  ctx: WorldContext,
  match: ArenaMatch,
  source: Entity | null,
  cat: Entity,
  amount: number,
  options: DamageOptions,
): number {
  // Answers 0 for anything but a foe's blow in the running fight, and the attacker then doesn't
  // enter combat either.
  if (!match.devu || match.state !== 'active' || cat.dead || !source || !isFoesFamiliar(ctx, source, cat)) return 0;
  enterCombat(ctx, source, cat);
  return wound(ctx, match, match.devu, source, cat, Math.round(amount * devuDamageTakenMult(match.timer)), options);
}

function wound(
  ctx: WorldContext,
  match: ArenaMatch,
  devu: DevuState,
  source: Entity | null,
  cat: Entity,
  amount: number,
  { crit = false, school, ability = null, kind = 'hit', attackAnimationStarted }: DamageOptions,
): number {
  // Only what was left can be taken: a blow of 500 on 120 health counts as 120. The sums in
  // `dmgToDevuA` and `dmgToDevuB` thus never hold more than was really lost.
  const dealt = Math.min(amount, cat.hp);
  const side = cat.id === devu.devuA ? 'A' : 'B';
  devu[`dmgToDevu${side}`] += dealt;
  cat.hp -= dealt;
  ctx.emit({
    type: 'damage',
    sourceId: source?.id ?? -1,
    targetId: cat.id,
    amount: dealt,
    crit,
    school,
    ability,
    kind,
    ...(attackAnimationStarted && { attackAnimationStarted }),
  });
  // Marked dead before the match is ended, so that whatever asks for a living familiar from then
  // on no longer finds this one.
  if (cat.hp <= 0) {
    cat.dead = true;
    removeAuras(ctx, cat, () => true);
    ctx.emit({ type: 'death', entityId: cat.id, killerId: source?.id ?? -1 });
    endArenaMatch(ctx, match, otherSide(side), 'defeat');
  }
  return dealt;
}

export function fallInDevu(match: ArenaMatch, devu: DevuState, fallen: Entity, killer: Entity | null): void {
  devu.respawn.set(fallen.id, DEVU.down);
  devu.deaths.set(fallen.id, (devu.deaths.get(fallen.id) ?? 0) + 1);
  // A pet's kill goes to its owner. Without a killer the id is -1, and a death that the other team
  // didn't cause adds a death but no kill.
  const killerId = killer?.ownerId ?? killer?.id ?? -1;
  const side = arenaTeamOf(match, fallen.id);
  if (side && arenaTeamOf(match, killerId) === otherSide(side))
    devu.kills.set(killerId, (devu.kills.get(killerId) ?? 0) + 1);
}

/**
 * The waiting time is removed first, then he is moved, and then made ready. With 1.5 yards along
 * both axes he stands about 2.1 from his familiar; without a living one he goes to his starting
 * place.
 */
export function respawnDevuFighter(ctx: WorldContext, match: ArenaMatch, devu: DevuState, unit: Entity): void {
  devu.respawn.delete(unit.id);
  const side = arenaTeamOf(match, unit.id);
  const cat = side && livingFamiliar(ctx, devu, side);
  if (cat) sendFighter(ctx, unit, { x: cat.pos.x + BESIDE, z: cat.pos.z + BESIDE }, unit.facing);
  else placeFighter(ctx, match, unit);
  readyArenaFighter(ctx, unit, { clearPrep: true });
  ctx.emit({ type: 'respawn', pid: unit.id });
}

/**
 * Rounds up, so the last tenth of a second still shows as 1, and a time already past shows as 0.
 */
const secondsLeft = (seconds: number): number => Math.max(0, Math.ceil(seconds));

/**
 * Each player gets an event of his own, in which "my" and "enemy" are seen from his side. In
 * sudden death both countdowns stand at 0.
 */
export function emitDevuStatus(ctx: WorldContext, match: ArenaMatch, devu: DevuState): void {
  const { suddenDeath, nextTeleportAt } = devu;
  const hpOf = (side: Side) => livingFamiliar(ctx, devu, side)?.hp ?? 0;
  for (const side of SIDES) {
    for (const pid of arenaTeam(match, side)) {
      ctx.emit({
        type: 'devuStatus',
        myHp: hpOf(side),
        myMax: DEVU.health,
        enemyHp: hpOf(otherSide(side)),
        enemyMax: DEVU.health,
        teleportIn: suddenDeath ? 0 : secondsLeft(nextTeleportAt - match.timer),
        suddenDeathIn: suddenDeath ? 0 : secondsLeft(DEVU.suddenDeathAt - match.timer),
        suddenDeath,
        mult: devuDamageTakenMult(match.timer),
        team: side,
        pid,
      });
    }
  }
}

export function devuMatchView(
  ctx: WorldContext,
  match: ArenaMatch,
  devu: DevuState,
  pid: Id,
  team: Side,
): DevuMatchView {
  const { state, timer } = match;
  const isActive = state === 'active';
  // Outside the fight the match's clock measures another phase, so the times are shown only while
  // it runs, and the multiplier is taken for time 0.
  const counts = isActive && !devu.suddenDeath;
  const respawnIn = devu.respawn.get(pid) ?? 0;
  const familiar = (side: Side): FamiliarView => {
    const cat = ctx.entities.get(familiarId(devu, side));
    const alive = cat !== undefined && !cat.dead;
    // A familiar that has been removed is shown at 0, 0 and not alive; a dead one that is still
    // there keeps its place.
    const { x = 0, z = 0 } = cat?.pos ?? {};
    return { entityId: familiarId(devu, side), hp: alive ? cat.hp : 0, maxHp: DEVU.health, x, z, alive };
  };
  const fighter = (id: Id) => {
    const { name, cls } = combatantOf(ctx, id);
    const [kills, deaths] = [devu.kills.get(id) ?? 0, devu.deaths.get(id) ?? 0];
    return { pid: id, name, cls, kills, deaths, down: arenaIsDown(match, id), me: id === pid };
  };
  // One who is absent has Infinity in `respawn`; he is shown as down with 0 seconds, as no number
  // could be given.
  return {
    team,
    size: devu.teamSize,
    phase: isActive && devu.suddenDeath ? 'sudden' : state,
    matchElapsed: isActive ? Math.floor(timer) : 0,
    teleportIn: counts ? secondsLeft(devu.nextTeleportAt - timer) : 0,
    suddenDeathIn: counts ? secondsLeft(DEVU.suddenDeathAt - timer) : 0,
    damageTakenMult: devuDamageTakenMult(isActive ? timer : 0),
    down: devu.respawn.has(pid),
    respawnIn: respawnIn === Infinity ? 0 : secondsLeft(respawnIn),
    devuA: familiar('A'),
    devuB: familiar('B'),
    teamA: match.teamA.map(fighter),
    teamB: match.teamB.map(fighter),
  };
}
