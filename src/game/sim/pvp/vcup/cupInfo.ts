// What a player is shown of the ball game.

import { isAtCupStands } from '../../../content/contests/sowfield';
import { CUP_BOARD_ROWS, CUP_BRACKETS, CUP_TIMES, type CupBracket } from '../../../content/contests/vcup';
import type { Id } from '../../../content/shared/constants';
import type { Entity } from '../../world/entity';
import { isBot, type PlayerRecord } from '../../world/playerRecord';
import type { ValeCupInfo, VcupLiveSummary, VcupMatchView, VcupRosterRow } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { cupSideOf, type VcupMatch, type VcupState } from './match';
import { deserterSeconds, queuedUnitOf, queuePositionOf, queueSizeOf, standingRole } from './queue';

type Summary = Pick<ValeCupInfo, 'queueSizes' | 'live' | 'board' | 'guildBoard' | 'practicing'>;

/** The clock on show moves once a second, and so does all else that only time or a coming and going changes. */
const SUMMARY_TICKS = 20;
const kept = new WeakMap<VcupState, { revision: number; until: number; summary: Summary }>();

/** Everybody sees the same, so it is put together once. */
function summaryOf(ctx: WorldContext, vcup: VcupState): Summary {
  const last = kept.get(vcup);
  if (last && last.revision === vcup.revision && last.until > ctx.tickCount) return last.summary;
  const fresh: Summary = {
    queueSizes: Object.fromEntries(CUP_BRACKETS.map((bracket) => [bracket, queueSizeOf(vcup, bracket)])) as Record<
      CupBracket,
      number
    >,
    live: vcup.match && liveSummary(vcup.match),
    board: winnersBoard(ctx, vcup),
    guildBoard: vcupGuildBoard(ctx),
    practicing: vcup.practices.flatMap(({ practice }) => ctx.players.get(practice?.ownerPid ?? 0)?.name ?? []),
  };
  // Kept as it is while nothing in it has changed, and with it whatever was made from it.
  const summary = last && JSON.stringify(last.summary) === JSON.stringify(fresh) ? last.summary : fresh;
  kept.set(vcup, { revision: vcup.revision, until: ctx.tickCount + SUMMARY_TICKS, summary });
  return summary;
}

/** As long as this stays the same, others have changed nothing that this player is shown. */
export function cupNewsMark(ctx: WorldContext, { id, name, pos }: Entity): unknown {
  const { vcup } = ctx;
  if (!vcup) return null;
  const isInvolved =
    vcup.seats.has(id) ||
    (vcup.match && isAtCupStands(pos.x, pos.z)) ||
    queuedUnitOf(vcup, id) ||
    deserterSeconds(ctx, { name }) > 0;
  return isInvolved ? ctx.tickCount : summaryOf(ctx, vcup);
}

function liveSummary({ id, nationA, nationB, scoreA, scoreB, bracket, clock }: VcupMatch): VcupLiveSummary {
  return { id, nationA, nationB, scoreA, scoreB, bracket, clock: Math.floor(clock) };
}

const peopleOf = (ctx: WorldContext): PlayerRecord[] => [...ctx.players.values()].filter((record) => !isBot(record));

const byCodeUnits = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);

/** Those who are here, and those who have won here and gone. */
function winnersBoard(ctx: WorldContext, { winners }: VcupState): ValeCupInfo['board'] {
  const wins = new Map(winners);
  for (const { name, vcupWins } of peopleOf(ctx)) if (vcupWins > 0) wins.set(name, vcupWins);
  return [...wins]
    .map(([name, count]) => ({ name, wins: count }))
    .sort((a, b) => b.wins - a.wins || byCodeUnits(a.name, b.name))
    .slice(0, CUP_BOARD_ROWS);
}

export function vcupGuildBoard(ctx: WorldContext): ValeCupInfo['guildBoard'] {
  const guilds = new Map<string, { name: string; wins: number; losses: number }>();
  for (const { entityId, vcupGuildWins, vcupGuildLosses } of peopleOf(ctx)) {
    const name = ctx.entities.get(entityId)?.guild;
    if (!name || vcupGuildWins + vcupGuildLosses === 0) continue;
    const row = guilds.get(name) ?? { name, wins: 0, losses: 0 };
    row.wins += vcupGuildWins;
    row.losses += vcupGuildLosses;
    guilds.set(name, row);
  }
  return [...guilds.values()]
    .sort((a, b) => b.wins - a.wins || a.losses - b.losses || byCodeUnits(a.name, b.name))
    .slice(0, CUP_BOARD_ROWS);
}

export function vcupMatchView(ctx: WorldContext, match: VcupMatch, pid: Id): VcupMatchView {
  const { phase, golden, bets, ball } = match;
  const row = (each: Id): VcupRosterRow => ({
    pid: each,
    name: ctx.players.get(each)?.name ?? '',
    role: match.roles.get(each) ?? 'allrounder',
    me: each === pid,
    bot: match.bots.has(each),
    ready: match.ready.has(each),
  });
  const left = golden ? CUP_TIMES.golden - match.goldenClock : CUP_TIMES.regular - match.clock;
  const wager = bets.wagers.get(pid);
  return {
    id: match.id,
    phase,
    rated: match.rated,
    practice: match.practice !== null,
    countdown: phase === 'countdown' ? Math.ceil(match.timer) : 0,
    timeLeft: Math.max(0, Math.ceil(left)),
    golden,
    scoreA: match.scoreA,
    scoreB: match.scoreB,
    nationA: match.nationA,
    nationB: match.nationB,
    awayPalette: match.awayPalette,
    team: cupSideOf(match, pid),
    // Who has left the world is on the sheet no longer.
    teamA: match.teamA.filter((each) => ctx.players.has(each)).map(row),
    teamB: match.teamB.filter((each) => ctx.players.has(each)).map(row),
    ballId: ball?.entityId ?? null,
    kickoffTeam: match.kickoffTeam,
    holderPid: ball?.holderPid ?? null,
    briefingLeft: phase === 'briefing' ? Math.max(0, Math.ceil(match.briefingTimer)) : 0,
    iAmReady: match.ready.has(pid),
    bets: {
      poolA: bets.poolA,
      poolB: bets.poolB,
      open: phase === 'briefing' && !bets.settled,
      mySide: wager?.side ?? null,
      myStake: wager?.stake ?? 0,
      count: bets.wagers.size,
    },
    origin: { ...match.origin },
    ...(phase === 'over' && { returnIn: Math.max(0, Math.ceil(match.timer)) }),
  };
}

/** For who is neither queued nor near: nearly everybody, and a realm asks for each of them in every tick. */
const atRest = new WeakMap<PlayerRecord, { summary: Summary; info: ValeCupInfo }>();
/** A page asks several times a frame, and nothing has changed since the tick. */
const inPlay = new WeakMap<PlayerRecord, { tick: number; info: ValeCupInfo }>();

export function valeCupInfoFor(ctx: WorldContext, pid: Id): ValeCupInfo | null {
  const who = ctx.resolve(pid);
  const { vcup } = ctx;
  if (!who || !vcup) return null;
  const { meta: record, e: unit } = who;
  const match = vcup.seats.get(pid) ?? null;
  const watched = match ? null : vcup.match && isAtCupStands(unit.pos.x, unit.pos.z) ? vcup.match : null;
  const summary = summaryOf(ctx, vcup);
  const queued = match ? null : queuedUnitOf(vcup, pid);
  const deserterFor = Math.ceil(deserterSeconds(ctx, record));
  const rests = !match && !watched && !queued && deserterFor === 0;
  const rest = rests ? atRest.get(record) : undefined;
  if (rest && rest.summary === summary && stillShows(rest.info, record, unit)) return rest.info;
  const last = rests ? undefined : inPlay.get(record);
  if (last?.tick === ctx.tickCount) return last.info;

  const side = match && cupSideOf(match, pid);
  const ownNation = match && (side === 'A' ? match.nationA : match.nationB);
  const info: ValeCupInfo = {
    ...summary,
    live: match?.practice ? null : summary.live,
    standing: { wins: record.vcupWins, losses: record.vcupLosses, draws: record.vcupDraws },
    queued: queued !== null,
    bracket: queued?.bracket ?? null,
    nation: queued?.unit.nation ?? ownNation,
    role: match?.roles.get(pid) ?? queued?.unit.roles.get(pid) ?? standingRole(record),
    position: queued ? queuePositionOf(vcup, pid, queued.bracket) : 0,
    deserterFor,
    match: match && vcupMatchView(ctx, match, pid),
    spectate: watched && vcupMatchView(ctx, watched, pid),
    betRecord: { wins: record.vcupBetWins, losses: record.vcupBetLosses, net: record.vcupBetNet },
    myGuild: unit.guild || null,
    guildStanding: { wins: record.vcupGuildWins, losses: record.vcupGuildLosses },
  };
  if (rests) atRest.set(record, { summary, info });
  else inPlay.set(record, { tick: ctx.tickCount, info });
  return info;
}

function stillShows(info: ValeCupInfo, record: PlayerRecord, { guild }: Entity): boolean {
  const { standing, guildStanding, betRecord } = info;
  return (
    standing.wins === record.vcupWins &&
    standing.losses === record.vcupLosses &&
    standing.draws === record.vcupDraws &&
    guildStanding.wins === record.vcupGuildWins &&
    guildStanding.losses === record.vcupGuildLosses &&
    betRecord.net === record.vcupBetNet &&
    betRecord.wins === record.vcupBetWins &&
    betRecord.losses === record.vcupBetLosses &&
    info.role === standingRole(record) &&
    info.myGuild === (guild || null)
  );
}
