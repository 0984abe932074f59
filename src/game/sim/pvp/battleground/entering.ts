// The way onto Thornhollow Fields, for ten at once or for one who fills a gap.
import {
  battlegroundOrigin,
  bgRuneTypes,
  CAPTURES_TO_WIN,
  FIELD_TIMES,
  type FieldTeam,
  FLAG_TEMPLATE,
  fieldTeams,
  otherTeam,
  RUNE_TEMPLATE,
  type RuneType,
} from '../../../content/contests/battleground';
import { bgFieldPointPair, bgFieldPoints, bgFieldTeams } from '../../../content/contests/field/places';
import type { Id } from '../../../content/shared/constants';
import type { Point, Pos } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import { createObject } from '../../world/population/units';
import { logLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { opponentKey } from '../honor';
import { borrowFighter, readyArenaFighter, sendFighter } from '../lending';
import { battlegroundMessages as text } from '../messages';
import {
  type BattlegroundFlag,
  type BattlegroundMatch,
  type BattlegroundRune,
  fightersOf,
  type TeamPids,
} from './match';
import { battlegroundRatingOf, FIELD_COLOR, freeFieldSlot } from './queue';
import { formBattlegroundParty, joinBackfillParty } from './teamParty';

export const noStats = () => ({ kills: 0, deaths: 0, captures: 0, assists: 0 });

/** A place on the field, in the world. */
export function onField(ctx: WorldContext, { slot }: Pick<BattlegroundMatch, 'slot'>, { x, z }: Point): Pos {
  const origin = battlegroundOrigin(slot);
  return ctx.groundPos(origin.x + x, origin.z + z);
}

function teamRatingOf(ctx: WorldContext, pids: readonly Id[]): number {
  return pids.reduce((sum, pid) => sum + battlegroundRatingOf(ctx, pid), 0) / Math.max(1, pids.length);
}

export interface MatchOptions {
  slot?: number;
  rated?: boolean;
  grouped?: boolean;
}

export function startBattleground(
  ctx: WorldContext,
  teams: TeamPids,
  { slot = freeFieldSlot(ctx) ?? -1, rated = true, grouped = false }: MatchOptions = {},
): BattlegroundMatch | null {
  if (slot < 0) {
    ctx.bgQueue.unshift(...teams.map((pids) => ({ pids, waited: 0 })));
    return null;
  }
  ctx.bgBusySlots.add(slot);
  const match: BattlegroundMatch = {
    id: ctx.nextBgMatchId++,
    slot,
    teams,
    stats: new Map(teams.flat().map((pid) => [pid, noStats()])),
    scores: [0, 0],
    flags: [flagOf(ctx, slot, 0), flagOf(ctx, slot, 1)],
    runes: layRunes(ctx, slot),
    state: 'countdown',
    timer: FIELD_TIMES.countdown,
    winner: null,
    waveIn: [...FIELD_TIMES.firstWaves],
    returns: new Map(),
    preMatchPools: new Map(),
    preMatchPets: new Map(),
    pendingFlagPress: new Set(),
    honorTeamKeys: [opponentKey(ctx, teams[0]), opponentKey(ctx, teams[1])],
    rated,
    grouped,
    ratingAvg: [teamRatingOf(ctx, teams[0]), teamRatingOf(ctx, teams[1])],
    backfilled: new Set(),
    backfillDeclined: new Set(),
    autoPartyPids: new Map(),
    brokenParties: [],
    resultRecorded: false,
    fightersReleased: false,
    timeWarningsFired: new Set(),
    recentDamage: new Map(),
    recentSupport: new Map(),
    killHonorPairs: new Map(),
    assistHonorPairs: new Map(),
    viewTick: -1,
    viewShared: null,
  };
  for (const pid of fightersOf(match)) admit(ctx, match, pid);
  for (const flag of match.flags) showFlag(ctx, flag);
  for (const rune of match.runes) showRune(ctx, rune);
  for (const team of [0, 1] as const) {
    for (const [index, pid] of teams[team].entries()) placeBattlegroundFighter(ctx, match, pid, team, index);
    formBattlegroundParty(ctx, match, team);
    for (const pid of teams[team]) {
      ctx.emit({ type: 'bgFound', team, pid });
      ctx.emit({ type: 'bgCountdown', seconds: FIELD_TIMES.countdown, pid });
      logLine(ctx, pid, FIELD_COLOR, text.fightFor, { team: fieldTeams[team].name, caps: CAPTURES_TO_WIN });
    }
  }
  return match;
}

function admit(ctx: WorldContext, match: BattlegroundMatch, pid: Id): void {
  const unit = ctx.entities.get(pid);
  if (unit) borrowFighter(ctx, match, unit);
  ctx.bgMatches.set(pid, match);
}

/** Into a battle that is being fought. */
export function joinBackfill(ctx: WorldContext, match: BattlegroundMatch, team: FieldTeam, pid: Id): void {
  const { teams, stats, state, timer } = match;
  const name = fieldTeams[team].name;
  admit(ctx, match, pid);
  stats.set(pid, noStats());
  match.backfilled.add(pid);
  for (const other of fightersOf(match)) logLine(ctx, other, FIELD_COLOR, text.backfillArrived, { team: name });
  teams[team].push(pid);
  placeBattlegroundFighter(ctx, match, pid, team, teams[team].length - 1);
  joinBackfillParty(ctx, match, team, pid);
  ctx.emit({ type: 'bgFound', team, pid });
  if (state === 'countdown') ctx.emit({ type: 'bgCountdown', seconds: Math.max(0, Math.ceil(timer)), pid });
  logLine(ctx, pid, FIELD_COLOR, text.backfillJoin, { team: name });
}

/** Rested and unprepared, before his own flag. */
export function placeBattlegroundFighter(
  ctx: WorldContext,
  match: BattlegroundMatch,
  pid: Id,
  team: FieldTeam,
  index: number,
): void {
  const unit = ctx.entities.get(pid);
  if (!unit) return;
  const { spawns } = bgFieldTeams[team];
  sendFighter(ctx, unit, onField(ctx, match, spawns[index % spawns.length]), fieldTeams[team].facing);
  readyArenaFighter(ctx, unit, { clearPrep: true });
}

// What lies on the field.

function flagOf(ctx: WorldContext, slot: number, team: FieldTeam): BattlegroundFlag {
  const home = onField(ctx, { slot }, bgFieldTeams[team].flag);
  const carried = { carrier: null, dropTimer: 0, carrySeconds: 0, vulnStacks: 0 };
  return { team, home, pos: { ...home }, footing: { ...home }, state: 'home', ...carried, entityId: -1 };
}

/** Those of the second kind are alike at first, so that neither side finds the better one. */
function layRunes(ctx: WorldContext, slot: number): BattlegroundRune[] {
  const second: RuneType = ctx.rng.int(0, 1) === 0 ? 'damage' : 'defense';
  const lay = (type: RuneType) => (point: Point) => ({
    type,
    pos: onField(ctx, { slot }, point),
    active: true,
    cooldown: 0,
    entityId: -1,
  });
  return [...bgFieldPoints.map(lay('sprint')), ...bgFieldPointPair.map(lay(second))];
}

function addObject(ctx: WorldContext, templateId: string, name: string, color: number, at: Pos): Entity {
  const object = createObject(ctx.nextId++, { ...at }, templateId, name);
  Object.assign(object, { color, lootable: false, respawnTimer: Infinity });
  ctx.addEntity(object);
  return object;
}

export function showFlag(ctx: WorldContext, flag: BattlegroundFlag): void {
  const { name, color } = fieldTeams[flag.team];
  const object = addObject(ctx, FLAG_TEMPLATE, `${name} Flag`, color, flag.pos);
  object.facing = object.prevFacing = fieldTeams[otherTeam(flag.team)].facing;
  flag.entityId = object.id;
}

export function showRune(ctx: WorldContext, rune: BattlegroundRune): void {
  const { name, color } = bgRuneTypes[rune.type];
  rune.entityId = addObject(ctx, RUNE_TEMPLATE, name, color, rune.pos).id;
}

export function hideObject(ctx: WorldContext, thing: BattlegroundFlag | BattlegroundRune): void {
  ctx.dropEntity(thing.entityId);
  thing.entityId = -1;
}
