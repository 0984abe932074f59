// What keeps a player out of a dungeon: until the daily reset after a heroic victory, and from a second copy while the
// first still stands.
import { heroicDungeonTuning, heroicMarkItemId } from '../../content/instances/dungeonDefs';
import type { DungeonDifficulty, Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { mailHeroicMarks } from '../economy/postOffice';
import { groupMemberIds, type PartyRecord } from '../groups/party';
import { addItem } from '../items/bags';
import { markDeedsDirty } from '../quests/deeds';
import { characterKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { claimDungeonInstance } from './claim';
import { claimedCopy, type DungeonInstance, type DungeonResetLock, instanceKeyFor, playersOf } from './copies';
import { instanceMessages } from './messages';
import { isRaidCapable } from './raidDoors';

const DAY_MS = 86_400_000;
const RESET_WAIT = 300; // seconds

/** The clock that lockouts run by. A world without one counts from its own beginning. */
export function lockoutNowMs(ctx: WorldContext): number {
  return ctx.cfg.lockoutNowMs?.() ?? ctx.time * 1000;
}

/** The next midnight of the world's clocks. */
export const raidResetMs = (nowMs: number): number => (Math.floor(nowMs / DAY_MS) + 1) * DAY_MS;

export const dayOf = (ms: number): string => new Date(ms).toISOString().slice(0, 10);

export const heroicKey = (dungeonId: string): string => `${dungeonId}:heroic`;

export function isLockedOut(ctx: WorldContext, record: PlayerRecord, key: string): boolean {
  return (record.raidLockouts.get(key) ?? 0) > lockoutNowMs(ctx);
}

/** Once a second: a new day begins for all who are in the world. */
export function updateResetDay(ctx: WorldContext): void {
  const now = lockoutNowMs(ctx);
  const day = dayOf(now);
  if (day === ctx.resetDay) return;
  ctx.resetDay = day;
  for (const { raidLockouts } of ctx.players.values()) {
    for (const [key, until] of raidLockouts) if (until <= now) raidLockouts.delete(key);
  }
}

const lockKey = (record: PlayerRecord, dungeonId: string): string => `${characterKey(record)}:${dungeonId}`;

function setResetLock(ctx: WorldContext, record: PlayerRecord, dungeonId: string, lock: DungeonResetLock): void {
  ctx.dungeonResetLocks.set(lockKey(record, dungeonId), { ...lock });
}

function activeLock(ctx: WorldContext, record: PlayerRecord, dungeonId: string): DungeonResetLock | null {
  const lock = ctx.dungeonResetLocks.get(lockKey(record, dungeonId));
  return lock && lock.availableAt > ctx.time ? lock : null;
}

const isWait = ({ availableAt }: DungeonResetLock): boolean => availableAt < Infinity;

/** Whether anybody of the group is still bound to another claim of that dungeon than this one. */
export function isBoundElsewhere(ctx: WorldContext, pid: Id, dungeonId: string, claimId: Id | null): boolean {
  return groupMemberIds(ctx, pid).some((member) => {
    const record = ctx.players.get(member);
    const lock = record && activeLock(ctx, record, dungeonId);
    return !!lock && lock.claimId !== claimId;
  });
}

/** Gives his group a fresh copy, and lets it have no other until it has waited. */
export function claimAnew(ctx: WorldContext, copy: DungeonInstance, pid: Id, difficulty: DungeonDifficulty): void {
  claimDungeonInstance(ctx, copy, instanceKeyFor(ctx, pid), difficulty);
  if (copy.exitId === null) throw new Error('Dungeon reset replacement claim has no identity.');
  copy.resetAvailableAt = ctx.time + RESET_WAIT;
  const lock = { availableAt: copy.resetAvailableAt, claimId: copy.exitId };
  for (const member of groupMemberIds(ctx, pid)) {
    const mate = ctx.players.get(member);
    if (mate) setResetLock(ctx, mate, copy.dungeonId, lock);
  }
}

/**
 * Who joins a group takes over the longest wait between resets that it has. A finished run is no wait: it binds those who were
 * there, and would shut him out of his own dungeon for good.
 */
export function inheritDungeonResetLocks(ctx: WorldContext, pid: Id): void {
  const record = ctx.players.get(pid);
  if (!record) return;
  const partyKey = instanceKeyFor(ctx, pid);
  const others = groupMemberIds(ctx, pid).flatMap((member) => (member === pid ? [] : (ctx.players.get(member) ?? [])));
  for (const dungeonId of new Set(ctx.instances.map((copy) => copy.dungeonId))) {
    if (isRaidCapable(dungeonId)) continue;
    const copy = claimedCopy(ctx, partyKey, dungeonId);
    const ofCopy: DungeonResetLock | null =
      copy && copy.exitId !== null && copy.resetAvailableAt > ctx.time
        ? { availableAt: copy.resetAvailableAt, claimId: copy.exitId }
        : null;
    const candidate =
      ofCopy ?? others.map((other) => activeLock(ctx, other, dungeonId)).find((lock) => lock && isWait(lock));
    if (candidate && candidate.availableAt > (activeLock(ctx, record, dungeonId)?.availableAt ?? 0)) {
      setResetLock(ctx, record, dungeonId, candidate);
    }
  }
}

/** What some of these groups have begun, the farthest before all. Of a finished one nobody who joins them has anything. */
export function begunCopyOf(
  ctx: WorldContext,
  groups: readonly { leaderPid: Id; members: readonly Id[] }[],
  { dungeonId, difficulty }: Pick<DungeonInstance, 'dungeonId' | 'difficulty'>,
): DungeonInstance | null {
  const fallen = ({ mobIds }: DungeonInstance) => mobIds.filter((id) => ctx.entities.get(id)?.dead !== false).length;
  const [farthest = null] = groups
    .toSorted((a, b) => b.members.length - a.members.length)
    .flatMap(({ leaderPid }) => claimedCopy(ctx, instanceKeyFor(ctx, leaderPid), dungeonId) ?? [])
    .filter((copy) => copy.difficulty === difficulty && copy.clearedBy.size === 0)
    .toSorted((a, b) => fallen(b) - fallen(a));
  return farthest;
}

/** Of players who all come from the same run. Once they are a group, they may have it from each other. */
export function sharedLockOf(ctx: WorldContext, pids: readonly Id[], dungeonId: string): DungeonResetLock | null {
  const records = pids.flatMap((pid) => ctx.players.get(pid) ?? []);
  const [first, ...others] = records.map((record) => activeLock(ctx, record, dungeonId));
  return first && others.every((lock) => lock?.claimId === first.claimId) ? first : null;
}

/**
 * For a group that was brought together for a dungeon: it goes on in the copy that some of them have `begun`, or else has a new
 * one. Nobody's last run is waited for, and what else they have left of it stays with whoever is still inside.
 */
export function settleInDungeon(
  ctx: WorldContext,
  { leader, members }: PartyRecord,
  { dungeonId, difficulty }: Pick<DungeonInstance, 'dungeonId' | 'difficulty'>,
  { begun, lock }: { begun: DungeonInstance | null; lock: DungeonResetLock | null },
): void {
  // Leaving and queueing again spares no group the wait for its next run, unless the heroic one follows the normal one.
  if (lock && !begun && (difficulty === 'normal' || isWait(lock))) {
    // A finished run ends only once they have all stayed away from it for a while.
    const why = isWait(lock) ? instanceMessages.resetTooSoon : instanceMessages.sameDifficulty;
    for (const pid of members) ctx.notice(pid, why);
    return;
  }

  for (const record of members.flatMap((pid) => ctx.players.get(pid) ?? [])) {
    if (activeLock(ctx, record, dungeonId)?.claimId !== begun?.exitId)
      ctx.dungeonResetLocks.delete(lockKey(record, dungeonId));
  }
  const key = instanceKeyFor(ctx, leader);
  const left = claimedCopy(ctx, key, dungeonId);
  if (left) left.partyKey = `left:${left.exitId}`;
  if (begun) begun.partyKey = key;
  else if (lock) {
    const free = ctx.instances.find((copy) => copy.dungeonId === dungeonId && copy.partyKey === null);
    if (free) claimAnew(ctx, free, leader, difficulty);
  }
}

/** A finished normal run keeps its players to itself until it is released. */
export function lockNormalClearers(ctx: WorldContext, copy: DungeonInstance): void {
  const { dungeonId, difficulty, exitId } = copy;
  if (difficulty !== 'normal' || isRaidCapable(dungeonId) || exitId === null) return;
  for (const record of playersOf(ctx, copy)) {
    setResetLock(ctx, record, dungeonId, { availableAt: Infinity, claimId: exitId });
  }
}

/** The marks of a heroic victory, once a day, and the lockout that follows it. */
export function awardHeroicClear(ctx: WorldContext, copy: DungeonInstance, credited: readonly PlayerRecord[]): void {
  const row = own(heroicDungeonTuning, copy.dungeonId);
  if (copy.difficulty !== 'heroic' || !row) return;
  const until = raidResetMs(lockoutNowMs(ctx));
  const key = heroicKey(copy.dungeonId);
  for (const record of new Set([...playersOf(ctx, copy), ...credited])) {
    const pid = record.entityId;
    const hand = credited.includes(record) ? addItem : copy.enteredBy.has(characterKey(record)) && mailHeroicMarks;
    if (hand && credited.length > 0 && !isLockedOut(ctx, record, key)) {
      hand(ctx, pid, heroicMarkItemId, row.marksPerParticipant);
      noteMarked(ctx, record, copy.dungeonId, dayOf(until));
    }
    record.raidLockouts.set(key, until);
  }
}

function noteMarked(ctx: WorldContext, record: PlayerRecord, dungeonId: string, date: string): void {
  if (record.heroicDaily.date !== date) record.heroicDaily = { date, marked: new Set() };
  record.heroicDaily.marked.add(dungeonId);
  markDeedsDirty(ctx, record.entityId);
}
