// An arena match from the way in to the way home.
import {
  ARENA_SLOTS,
  ARENA_TIMES,
  type ArenaFormat,
  arenaLayout,
  arenaOrigin,
  isDevu,
  isRated,
} from '../../../content/contests/arenas';
import { DEVU } from '../../../content/contests/devu';
import { DEVU_SLOTS } from '../../../content/contests/devuMaze';
import { ratingAfter, ratingChange } from '../../../content/contests/ratings';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, facingToward, type Point } from '../../../content/shared/geometry';
import { deedOnArenaEnd } from '../../deeds/contests';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import { logLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { arenaHonorReward, fiestaHonorReward, type MatchResult, opponentKey } from '../honor';
import {
  borrowFighter,
  forgetFighter,
  type ReturnPoint,
  readyArenaFighter,
  returnFighter,
  sendFighter,
} from '../lending';
import { arenaMessages as text } from '../messages';
import { beginDevu, cleanupDevuMatch, fallInDevu, mazeSpawn, updateDevuActive } from './devu';
import { createDevuState } from './devuState';
import { fiestaKnockDown, fiestaRestoreChar, fiestaStandardize, updateFiestaActive } from './fiesta';
import { updateFiestaBots } from './fiestaBots';
import { createFiestaState } from './fiestaState';
import { type ArenaMatch, arenaAllPids, arenaTeam, arenaTeamOf, isPresent, otherSide, type Side } from './match';
import {
  ARENA_COLOR,
  applyResult,
  DEVU_COLOR,
  FIESTA_COLOR,
  matchmakeArenas,
  playerRating,
  requeueFirst,
  teamRating,
} from './queue';

const FIGHT_COLOR = '#ff5a3c';
const FIESTA_COUNTDOWN = 5; // seconds
const HELD_WITHIN = 1.5; // yards
/** Shares of health closer than this are a draw. */
const DRAW_MARGIN = 0.02;

type Reason = 'defeat' | 'timeout' | 'forfeit';

const sayToAll = (ctx: WorldContext, match: ArenaMatch, color: string, template: string): void => {
  for (const pid of arenaAllPids(match)) logLine(ctx, pid, color, template);
};

function countDown(ctx: WorldContext, match: ArenaMatch, seconds: number): void {
  for (const pid of arenaAllPids(match)) ctx.emit({ type: 'arenaCountdown', seconds, pid });
}

/** Sand and water in turn, while both have room. */
function freeSlot(ctx: WorldContext, format: ArenaFormat): number | null {
  if (isDevu(format))
    return Array.from({ length: DEVU_SLOTS }, (_, slot) => slot).find((slot) => !ctx.devuBusySlots.has(slot)) ?? null;
  const free = Array.from({ length: ARENA_SLOTS }, (_, slot) => slot).filter((slot) => !ctx.arenaBusySlots.has(slot));
  return free.find((slot) => slot % 2 === ctx.nextArenaMatchId % 2) ?? free[0] ?? null;
}

const busySlots = (ctx: WorldContext, format: ArenaFormat): Set<number> =>
  isDevu(format) ? ctx.devuBusySlots : ctx.arenaBusySlots;

/** Where a fighter begins, and begins again. */
export function arenaSpawn({ format, slot }: ArenaMatch, side: Side, index: number): Point {
  const layout = arenaLayout(slot);
  const origin = arenaOrigin(slot);
  const team = side === 'A' ? layout.spawnsA2v2 : layout.spawnsB2v2;
  const { x, z } = format === '1v1' ? (side === 'A' ? layout.spawnA : layout.spawnB) : (team[index] ?? team[0]);
  return { x: origin.x + x, z: origin.z + z };
}

function startOf(match: ArenaMatch, pid: Id): ReturnPoint | null {
  const side = arenaTeamOf(match, pid);
  if (!side) return null;
  const index = arenaTeam(match, side).indexOf(pid);
  if (match.devu) return mazeSpawn(match, side, index);
  const at = arenaSpawn(match, side, index);
  const foes = arenaSpawn(match, otherSide(side), 0);
  return { ...at, facing: facingToward(at, { x: at.x, z: foes.z }, 0) };
}

export function placeFighter(ctx: WorldContext, match: ArenaMatch, unit: Entity): void {
  const start = startOf(match, unit.id);
  if (start) sendFighter(ctx, unit, start, start.facing);
}

/** Nobody steals up on the others before the fight: he may shift his feet, no more. */
function holdAtStart(ctx: WorldContext, match: ArenaMatch): void {
  for (const pid of arenaAllPids(match)) {
    const unit = ctx.entities.get(pid);
    const start = startOf(match, pid);
    const strayed = unit && start ? distXZ(unit.pos, start) : 0;
    if (!unit || !start || strayed <= HELD_WITHIN) continue;
    const share = HELD_WITHIN / strayed;
    const kept = { x: start.x + (unit.pos.x - start.x) * share, z: start.z + (unit.pos.z - start.z) * share };
    placeOnGround(ctx, unit, kept.x, kept.z);
  }
}

export function startArenaMatch(
  ctx: WorldContext,
  format: ArenaFormat,
  teamA: readonly Id[],
  teamB: readonly Id[],
): ArenaMatch | null {
  const pids = [...teamA, ...teamB];
  const units = pids.map((pid) => ctx.entities.get(pid)).filter((unit) => unit !== undefined);
  const slot = freeSlot(ctx, format);
  if (slot === null || units.length < pids.length || pids.some((pid) => !ctx.players.has(pid))) {
    requeueFirst(ctx, format, teamB);
    requeueFirst(ctx, format, teamA);
    return null;
  }
  const isFiesta = format === 'fiesta';
  const match: ArenaMatch = {
    id: ctx.nextArenaMatchId++,
    format,
    teamA,
    teamB,
    slot,
    state: 'countdown',
    timer: isFiesta ? FIESTA_COUNTDOWN : isDevu(format) ? DEVU.countdown : ARENA_TIMES.countdown,
    returns: new Map(),
    preMatchPools: new Map(),
    preMatchPets: new Map(),
    ratingA: teamRating(ctx, teamA, format),
    ratingB: teamRating(ctx, teamB, format),
    defeated: new Set(),
    resultRecorded: false,
    practice: isFiesta && pids.some((pid) => ctx.players.get(pid)?.isFiestaBot),
    honorTeamAKey: opponentKey(ctx, teamA),
    honorTeamBKey: opponentKey(ctx, teamB),
    fiesta: isFiesta ? createFiestaState(ctx) : undefined,
    devu: isDevu(format) ? createDevuState(ctx, format) : undefined,
  };
  busySlots(ctx, format).add(slot);
  for (const unit of units) {
    borrowFighter(ctx, match, unit);
    ctx.arenaMatches.set(unit.id, match);
  }
  for (const unit of units) placeFighter(ctx, match, unit);
  if (isFiesta) for (const pid of arenaAllPids(match)) fiestaStandardize(ctx, pid);
  if (match.devu) beginDevu(ctx, match, match.devu);
  for (const unit of units) readyArenaFighter(ctx, unit, { clearPrep: true });
  countDown(ctx, match, match.timer);
  const [color, welcome] = welcomeTo(match);
  sayToAll(ctx, match, color, welcome);
  return match;
}

function welcomeTo({ format, slot, fiesta }: ArenaMatch): [color: string, line: string] {
  if (fiesta) return [FIESTA_COLOR, text.welcomeFiesta];
  if (isDevu(format)) return [DEVU_COLOR, text.welcomeDevu];
  return [ARENA_COLOR, arenaLayout(slot).id === 'drowned_court' ? text.sandsDrowned : text.sands];
}

/** Once a tick. */
export function updateArenaMatches(ctx: WorldContext): void {
  matchmakeArenas(ctx);
  updateFiestaBots(ctx);
  if (ctx.arenaMatches.size === 0) return;
  for (const match of new Set(ctx.arenaMatches.values())) updateMatch(ctx, match);
}

/** With one of his fighters a side gives up, but in the maze only with the last. */
function isGone(ctx: WorldContext, match: ArenaMatch, side: Side): boolean {
  const away = (pid: Id) => !isPresent(ctx, match, pid);
  return match.devu ? arenaTeam(match, side).every(away) : arenaTeam(match, side).some(away);
}

function updateMatch(ctx: WorldContext, match: ArenaMatch): void {
  const goneA = isGone(ctx, match, 'A');
  const goneB = isGone(ctx, match, 'B');
  if (goneA || goneB) {
    if (match.state === 'over') closeArenaMatch(ctx, match);
    else endArenaMatch(ctx, match, goneA && goneB ? null : goneA ? 'B' : 'A', 'forfeit');
  } else if (match.state === 'active') {
    match.timer += TICK_SECONDS;
    if (match.fiesta) updateFiestaActive(ctx, match, match.fiesta);
    else if (match.devu) updateDevuActive(ctx, match, match.devu);
    else if (match.timer >= ARENA_TIMES.limit) endArenaMatch(ctx, match, leaderByHealth(ctx, match), 'timeout');
  } else waitFor(ctx, match);
}

function waitFor(ctx: WorldContext, match: ArenaMatch): void {
  const before = Math.ceil(match.timer);
  match.timer -= TICK_SECONDS;
  if (match.timer > 0) {
    const left = Math.ceil(match.timer);
    if (match.state !== 'countdown') return;
    holdAtStart(ctx, match);
    if (left < before) countDown(ctx, match, left);
  } else if (match.state === 'over') closeArenaMatch(ctx, match);
  else beginFight(ctx, match);
}

function beginFight(ctx: WorldContext, match: ArenaMatch): void {
  match.state = 'active';
  match.timer = 0;
  const pids = arenaAllPids(match);
  for (const pid of pids) {
    const unit = ctx.entities.get(pid);
    if (unit) readyArenaFighter(ctx, unit, { keepValidTargetPids: pids });
    ctx.emit({ type: 'arenaStart', pid });
    const team = arenaTeamOf(match, pid) ?? 'A';
    if (match.fiesta) ctx.emit({ type: 'fiestaScore', a: 0, b: 0, limit: match.fiesta.scoreLimit, team, pid });
  }
  sayToAll(ctx, match, FIGHT_COLOR, match.fiesta ? text.fightFiesta : text.fight);
}

/** The mean share of health of a side, its fallen counting as nothing. */
function healthOf(ctx: WorldContext, { defeated }: ArenaMatch, pids: readonly Id[]): number {
  const shares = pids.map((pid) => {
    const unit = ctx.entities.get(pid);
    return unit && !unit.dead && !defeated.has(pid) ? unit.hp / unit.maxHp : 0;
  });
  return shares.reduce((sum, share) => sum + share, 0) / pids.length;
}

function leaderByHealth(ctx: WorldContext, match: ArenaMatch): Side | null {
  const lead = healthOf(ctx, match, match.teamA) - healthOf(ctx, match, match.teamB);
  return Math.abs(lead) < DRAW_MARGIN ? null : lead > 0 ? 'A' : 'B';
}

/** Where a fighter has died: his side may have lost with him. */
export function onArenaDeath(ctx: WorldContext, fallen: Entity, killer: Entity | null): void {
  const { id: pid } = fallen;
  const match = ctx.arenaMatches.get(pid);
  const side = match && arenaTeamOf(match, pid);
  if (!side || match.state !== 'active') return;
  if (match.fiesta) {
    fiestaKnockDown(ctx, match, fallen, killer);
    return;
  }
  if (match.devu) {
    fallInDevu(match, match.devu, fallen, killer);
    return;
  }
  match.defeated.add(pid);
  if (arenaTeam(match, side).every((mate) => match.defeated.has(mate)))
    endArenaMatch(ctx, match, otherSide(side), 'defeat');
}

export function endArenaMatch(ctx: WorldContext, match: ArenaMatch, winner: Side | null, reason: Reason): void {
  if (match.resultRecorded) {
    if (reason === 'forfeit') closeArenaMatch(ctx, match);
    return;
  }
  match.resultRecorded = true;
  const { ratingA, ratingB } = match;
  const deltaA = !isRated(match.format)
    ? 0
    : winner === 'B'
      ? -ratingChange(ratingB, ratingA, 1)
      : ratingChange(ratingA, ratingB, winner ? 1 : 0.5);
  for (const side of ['A', 'B'] as const) {
    for (const pid of arenaTeam(match, side))
      tellResult(ctx, match, pid, side, winner, side === 'A' ? deltaA : -deltaA, reason);
  }
  deedOnArenaEnd(ctx, match, winner, reason !== 'forfeit');
  if (reason === 'forfeit') {
    closeArenaMatch(ctx, match);
    return;
  }
  const present = arenaAllPids(match).filter((pid) => isPresent(ctx, match, pid));
  for (const pid of present) {
    const unit = match.defeated.has(pid) ? undefined : ctx.entities.get(pid);
    if (unit) readyArenaFighter(ctx, unit, { clearPrep: true });
  }
  match.state = 'over';
  // Where somebody is missing the others go home at once.
  match.timer = present.length === arenaAllPids(match).length ? ARENA_TIMES.goingHome : 0;
  sayToAll(ctx, match, match.fiesta ? FIESTA_COLOR : ARENA_COLOR, match.fiesta ? text.decidedFiesta : text.decided);
}

function tellResult(
  ctx: WorldContext,
  match: ArenaMatch,
  pid: Id,
  side: Side,
  winner: Side | null,
  change: number,
  reason: Reason,
): void {
  const record = ctx.players.get(pid);
  if (!record) return;
  const { format, practice } = match;
  const result: MatchResult = winner === null ? 'draw' : winner === side ? 'win' : 'loss';
  const foesKey = side === 'A' ? match.honorTeamBKey : match.honorTeamAKey;
  const ratingBefore = playerRating(record, format);
  if (isRated(format)) {
    const counter = { win: 'wins', loss: 'losses', draw: 'draws' } as const;
    applyResult(record, format, ratingAfter(ratingBefore, change), counter[result]);
    if (reason !== 'forfeit') arenaHonorReward(ctx, record, format, foesKey, result);
  } else if (format === 'fiesta' && !practice && reason !== 'forfeit') {
    fiestaHonorReward(ctx, record, foesKey, result === 'win');
  }
  const listed = (pids: readonly Id[]) => pids.filter((id) => id !== pid).map((id) => combatantOf(ctx, id));
  const enemies = listed(arenaTeam(match, otherSide(side)));
  ctx.emit({
    type: 'arenaEnd',
    format,
    draw: result === 'draw',
    won: result === 'win',
    oppName: enemies.map(({ name }) => name).join(' & '),
    ratingBefore,
    ratingAfter: playerRating(record, format),
    allies: listed(arenaTeam(match, side)),
    enemies,
    pid,
  });
}

export function combatantOf(ctx: WorldContext, pid: Id) {
  const record = ctx.players.get(pid);
  return { pid, name: record?.name ?? '?', cls: record?.cls ?? 'warrior', level: ctx.entities.get(pid)?.level ?? 1 };
}

export function closeArenaMatch(ctx: WorldContext, match: ArenaMatch): void {
  const pids = arenaAllPids(match);
  for (const pid of pids) if (ctx.arenaMatches.get(pid) === match) release(ctx, match, pid);
  busySlots(ctx, match.format).delete(match.slot);
  if (match.devu) cleanupDevuMatch(ctx, match.devu);
}

function release(ctx: WorldContext, match: ArenaMatch, pid: Id): void {
  const unit = ctx.entities.get(pid);
  ctx.arenaMatches.delete(pid);
  if (match.fiesta) fiestaRestoreChar(ctx, pid);
  if (unit) returnFighter(ctx, match, unit);
  else forgetFighter(ctx, pid);
}

/** He is given back before he goes, so that nobody is saved on the sand. Unless mates of his stay, the others have won. */
export function leaveArena(ctx: WorldContext, pid: Id): void {
  const match = ctx.arenaMatches.get(pid);
  const side = match && arenaTeamOf(match, pid);
  if (!match || !side) return;
  const goesOn = match.devu && arenaTeam(match, side).some((mate) => mate !== pid && isPresent(ctx, match, mate));
  if (goesOn) release(ctx, match, pid);
  else if (!match.resultRecorded) endArenaMatch(ctx, match, otherSide(side), 'forfeit');
  else closeArenaMatch(ctx, match);
}
