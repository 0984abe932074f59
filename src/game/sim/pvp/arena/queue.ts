// Who waits for an arena match, and who is set against whom: always the closest in rating.
import {
  ARENA_LEVEL,
  ARENA_SLOTS,
  ARENA_TEAM_SIZE,
  type ArenaFormat,
  isRated,
  type RatedFormat,
} from '../../../content/contests/arenas';
import { DEVU_SLOTS } from '../../../content/contests/devuMaze';
import { isInstanceSpace } from '../../../content/instances/space';
import type { Id } from '../../../content/shared/constants';
import { partyOf } from '../../groups/party';
import type { PlayerRecord } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { assembleAnyhow } from '../assembly';
import { heldBackOf } from '../lending';
import { arenaMessages as text } from '../messages';
import { queuedUnitOf } from '../vcup/queue';
import { spawnFiestaBots } from './fiestaBots';
import type { ArenaQueueEntry } from './match';
import { startArenaMatch } from './matches';

export const ARENA_COLOR = '#ffa040';
export const FIESTA_COLOR = '#ff3df0';
export const DEVU_COLOR = '#7fd7ff';
const PAIRINGS_A_TICK = 5;

interface Lines {
  joined: string;
  left: string;
  teamLeft: string;
}
const devuLines: Lines = { joined: text.joinedDevu, left: text.leftDevu, teamLeft: text.teamLeftDevu };
const LINES: Record<ArenaFormat, Lines> = {
  '1v1': { joined: text.joined1v1, left: text.left1v1, teamLeft: text.left1v1 },
  '2v2': { joined: text.joined2v2, left: text.left2v2, teamLeft: text.teamLeft2v2 },
  fiesta: { joined: text.joinedFiesta, left: text.leftFiesta, teamLeft: text.teamLeftFiesta },
  devu3: devuLines,
  devu5: devuLines,
};

const colorOf = (format: ArenaFormat): string => (format === 'fiesta' ? FIESTA_COLOR : ARENA_COLOR);

/** The Fiesta and the mazes go by the standing of pairs. */
export function playerRating(record: PlayerRecord | undefined, format: ArenaFormat): number {
  return (format === '1v1' ? record?.arenaRating : record?.arena2v2Rating) ?? 0;
}

export function teamRating(ctx: WorldContext, pids: readonly Id[], format: ArenaFormat): number {
  const sum = pids.reduce((total, pid) => total + playerRating(ctx.players.get(pid), format), 0);
  return Math.round(sum / Math.max(1, pids.length));
}

export function entriesOf(ctx: WorldContext, format: Exclude<ArenaFormat, '1v1'>): ArenaQueueEntry[] {
  return {
    '2v2': ctx.arenaQueue2v2,
    fiesta: ctx.arenaQueueFiesta,
    devu3: ctx.arenaQueueDevu3,
    devu5: ctx.arenaQueueDevu5,
  }[format];
}

const TEAM_FORMATS = ['2v2', 'fiesta', 'devu3', 'devu5'] as const;

export function queuedFormat(ctx: WorldContext, pid: Id): ArenaFormat | null {
  if (ctx.arenaQueue1v1.includes(pid)) return '1v1';
  return TEAM_FORMATS.find((format) => entriesOf(ctx, format).some(({ pids }) => pids.includes(pid))) ?? null;
}

function takeOut(ctx: WorldContext, pid: Id): { format: ArenaFormat; pids: Id[] } | null {
  const alone = ctx.arenaQueue1v1.indexOf(pid);
  if (alone >= 0) return { format: '1v1', pids: ctx.arenaQueue1v1.splice(alone, 1) };
  for (const format of TEAM_FORMATS) {
    const entries = entriesOf(ctx, format);
    const index = entries.findIndex(({ pids }) => pids.includes(pid));
    if (index >= 0) return { format, pids: entries.splice(index, 1)[0].pids };
  }
  return null;
}

export function removeFromArenaQueues(ctx: WorldContext, pid: Id): boolean {
  return takeOut(ctx, pid) !== null;
}

function tellUnqueued(ctx: WorldContext, pid: Id, format: ArenaFormat, line: string): void {
  if (!ctx.entities.has(pid)) return;
  ctx.emit({ type: 'arenaUnqueued', pid });
  logLine(ctx, pid, colorOf(format), line);
}

export function leaveArenaQueue(ctx: WorldContext, pid: Id): boolean {
  const taken = takeOut(ctx, pid);
  if (!taken) return false;
  const { left, teamLeft } = LINES[taken.format];
  for (const member of taken.pids) tellUnqueued(ctx, member, taken.format, member === pid ? left : teamLeft);
  return true;
}

const waitsForTheBall = (ctx: WorldContext, pid: Id): boolean => Boolean(ctx.vcup && queuedUnitOf(ctx.vcup, pid));

export function isFitForArena(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  return Boolean(
    unit && !unit.dead && !heldBackOf(ctx, pid) && !waitsForTheBall(ctx, pid) && !isInstanceSpace(unit.pos.x),
  );
}

export function joinArenaQueue(ctx: WorldContext, pid: Id, format: ArenaFormat): boolean {
  const party = partyOf(ctx, pid);
  const pids = party ? [...party.members] : [pid];
  const say = (template: string, values?: Record<string, string | number>) => refuse(ctx, pid, template, values);
  if (heldBackOf(ctx, pid)) return say(text.inMatch);
  if (queuedFormat(ctx, pid) || waitsForTheBall(ctx, pid)) return say(text.alreadyQueued);
  if (!isFitForArena(ctx, pid)) return say(text.notHere);
  if (pids.length > ARENA_TEAM_SIZE[format]) return say(text.partyTooLarge);
  if (party && party.leader !== pid) return say(text.leaderQueues);
  for (const member of pids) {
    const player = ctx.players.get(member)?.name ?? '';
    const level = ctx.entities.get(member)?.level ?? 0;
    if (isRated(format) && level < ARENA_LEVEL) {
      const template = member === pid ? text.underLevel : text.mateUnderLevel;
      return say(template, { player, level: ARENA_LEVEL });
    }
    if (!isFitForArena(ctx, member) || queuedFormat(ctx, member)) return say(text.mateNotReady, { player });
  }
  if (format === '1v1') ctx.arenaQueue1v1.push(pid);
  else entriesOf(ctx, format).push({ pids, rating: teamRating(ctx, pids, format) });
  for (const member of pids) logLine(ctx, member, colorOf(format), LINES[format].joined);
  if (format === 'fiesta' && ctx.cfg.fiestaBots) spawnFiestaBots(ctx, pid);
  return true;
}

/** Takes out whoever has died, gone into an instance, or been called elsewhere. */
function prune(ctx: WorldContext): void {
  const drop = (pids: readonly Id[], format: ArenaFormat): boolean => {
    if (pids.every((pid) => isFitForArena(ctx, pid))) return false;
    for (const pid of pids) tellUnqueued(ctx, pid, format, LINES[format].left);
    return true;
  };
  ctx.arenaQueue1v1 = ctx.arenaQueue1v1.filter((pid) => !drop([pid], '1v1'));
  for (const format of TEAM_FORMATS) {
    const entries = entriesOf(ctx, format);
    const kept = entries.filter(({ pids }) => !drop(pids, format));
    if (kept.length < entries.length) entries.splice(0, entries.length, ...kept);
  }
}

/** The earliest of those who are equally near. */
function closest<Entry extends { rating: number }>(to: Entry, others: readonly Entry[]): Entry {
  const gap = ({ rating }: Entry) => Math.abs(rating - to.rating);
  return others.reduce((best, other) => (gap(other) < gap(best) ? other : best));
}

function nextTeams(entries: readonly ArenaQueueEntry[]): [ArenaQueueEntry[], ArenaQueueEntry[]] | null {
  const pairs = entries.filter(({ pids }) => pids.length === 2);
  const alone = entries.filter(({ pids }) => pids.length === 1);
  const withNearest = ([first, ...others]: ArenaQueueEntry[]) => [first, closest(first, others)];
  if (pairs.length >= 2) return [[pairs[0]], [closest(pairs[0], pairs.slice(1))]];
  if (pairs.length === 1 && alone.length >= 2) return [pairs, withNearest(alone)];
  if (alone.length < 4) return null;
  const teamA = withNearest(alone);
  return [teamA, alone.filter((entry) => !teamA.includes(entry)).slice(0, 2)];
}

export const hasFreeArena = (ctx: WorldContext): boolean => ctx.arenaBusySlots.size < ARENA_SLOTS;

function matchmakeArena1v1(ctx: WorldContext): void {
  for (let pairing = 0; pairing < PAIRINGS_A_TICK && ctx.arenaQueue1v1.length >= 2 && hasFreeArena(ctx); pairing++) {
    const waiting = ctx.arenaQueue1v1.map((pid) => ({ pid, rating: playerRating(ctx.players.get(pid), '1v1') }));
    const pair = [waiting[0].pid, closest(waiting[0], waiting.slice(1)).pid];
    ctx.arenaQueue1v1 = ctx.arenaQueue1v1.filter((pid) => !pair.includes(pid));
    startArenaMatch(ctx, '1v1', [pair[0]], [pair[1]]);
  }
}

function matchmakeArenaTeams(ctx: WorldContext, format: '2v2' | 'fiesta'): void {
  const entries = entriesOf(ctx, format);
  for (let pairing = 0; pairing < PAIRINGS_A_TICK && hasFreeArena(ctx); pairing++) {
    const teams = nextTeams(entries);
    if (!teams) return;
    const used = teams.flat();
    entries.splice(0, entries.length, ...entries.filter((entry) => !used.includes(entry)));
    const [a, b] = teams.map((team) => team.flatMap(({ pids }) => pids));
    startArenaMatch(ctx, format, a, b);
  }
}

/** Once a tick. */
export function matchmakeArenas(ctx: WorldContext): void {
  const waits = ctx.arenaQueue1v1.length > 0 || TEAM_FORMATS.some((format) => entriesOf(ctx, format).length > 0);
  if (!waits) return;
  prune(ctx);
  matchmakeArena1v1(ctx);
  matchmakeArenaTeams(ctx, '2v2');
  matchmakeArenaTeams(ctx, 'fiesta');
  matchmakeDevu(ctx, 'devu3');
  matchmakeDevu(ctx, 'devu5');
}

function matchmakeDevu(ctx: WorldContext, format: 'devu3' | 'devu5'): void {
  const entries = entriesOf(ctx, format);
  const ratingOf = (pid: Id) => playerRating(ctx.players.get(pid), format);
  while (ctx.devuBusySlots.size < DEVU_SLOTS) {
    const assembly = assembleAnyhow(entries, ARENA_TEAM_SIZE[format], ratingOf);
    if (!assembly) return;
    const { teams, groups } = assembly;
    entries.splice(0, entries.length, ...entries.filter((entry) => !groups.includes(entry)));
    startArenaMatch(ctx, format, ...teams);
  }
}

/** For fighters whose match could not begin: they come first again. */
export function requeueFirst(ctx: WorldContext, format: ArenaFormat, pids: readonly Id[]): void {
  if (!pids.every((pid) => ctx.entities.has(pid) && !ctx.arenaMatches.has(pid))) return;
  if (format === '1v1') ctx.arenaQueue1v1.unshift(...pids);
  else entriesOf(ctx, format).unshift({ pids: [...pids], rating: teamRating(ctx, pids, format) });
}

export function standingOf(record: PlayerRecord, format: ArenaFormat) {
  const solo = format === '1v1';
  return {
    rating: solo ? record.arenaRating : record.arena2v2Rating,
    wins: solo ? record.arenaWins : record.arena2v2Wins,
    losses: solo ? record.arenaLosses : record.arena2v2Losses,
    draws: solo ? record.arenaDraws : record.arena2v2Draws,
  };
}

export function applyResult(
  record: PlayerRecord,
  format: RatedFormat,
  rating: number,
  result: 'wins' | 'losses' | 'draws',
): void {
  const counter = { wins: 'Wins', losses: 'Losses', draws: 'Draws' } as const;
  const prefix = format === '1v1' ? 'arena' : 'arena2v2';
  record[`${prefix}Rating`] = rating;
  record[`${prefix}${counter[result]}`] += 1;
}
