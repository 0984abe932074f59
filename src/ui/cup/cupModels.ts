// What the overlays of a match show, as plain records. Each has a signature that changes when its markup must.

import { isSportRole, type SportRole, sportRoleKits } from '../../game/content/abilities/sport';
import type { CupBracket } from '../../game/content/contests/vcup';
import type { ValeCupInfo, VcupMatchView, VcupRosterRow } from '../../game/sim/world/views';
import { minutesAndSeconds } from '../windows/valecup/valeCupQueueModel';

const seconds = (left: number) => Math.max(0, Math.ceil(left));
const rosterSig = (rows: readonly VcupRosterRow[]) =>
  rows.map(({ pid, name, role, me, bot }) => [pid, name, role, me, bot]);
const HIDDEN = { visible: false, sig: 'hidden' } as const;

export function valeCupBriefingModel(info: ValeCupInfo | null) {
  const match = info?.match;
  if (match?.phase !== 'briefing') return HIDDEN;
  const { nationA, nationB, awayPalette, teamA, teamB, iAmReady, bets, team: myTeam } = match;
  const mine = [...teamA, ...teamB].find(({ me }) => me);
  const myRole: SportRole | null = mine && isSportRole(mine.role) ? mine.role : null;
  const rated = match.rated !== false;
  return {
    visible: true,
    rated,
    practice: match.practice,
    nationA,
    nationB,
    awayPalette,
    myTeam,
    myRole,
    teamA,
    teamB,
    iAmReady,
    kit: sportRoleKits[myRole ?? 'allrounder'],
    briefingLeft: seconds(match.briefingLeft),
    poolA: bets.poolA,
    poolB: bets.poolB,
    bettors: bets.count,
    format: Math.max(teamA.length, teamB.length),
    sig: JSON.stringify([
      rated,
      match.practice,
      nationA,
      nationB,
      awayPalette,
      myTeam ?? '-',
      myRole ?? '-',
      rosterSig(teamA),
      rosterSig(teamB),
    ]),
  } as const;
}
export type BriefingView = Extract<ReturnType<typeof valeCupBriefingModel>, { visible: true }>;

export function valeCupSpectatorModel(info: ValeCupInfo | null) {
  const match = info?.spectate;
  if (!info || !match || (match.phase !== 'briefing' && match.phase !== 'countdown')) return HIDDEN;
  const { id: matchId, phase, nationA, nationB, awayPalette, teamA, teamB, bets } = match;
  const { poolA, poolB, open, mySide, myStake, count: bettors } = bets;
  const prizePool = poolA + poolB;
  const share = (pool: number) => (prizePool > 0 ? (100 * pool) / prizePool : 50);
  return {
    visible: true,
    matchId,
    phase,
    nationA,
    nationB,
    awayPalette,
    teamA,
    teamB,
    poolA,
    poolB,
    prizePool,
    open,
    mySide,
    myStake,
    bettors,
    pctA: share(poolA),
    pctB: share(poolB),
    /** What a coin becomes; null while nobody backs that side. */
    oddsA: poolA > 0 ? prizePool / poolA : null,
    oddsB: poolB > 0 ? prizePool / poolB : null,
    lockA: !open || mySide === 'B',
    lockB: !open || mySide === 'A',
    countdown: seconds(match.briefingLeft),
    record: info.betRecord ?? { wins: 0, losses: 0, net: 0 },
    sig: JSON.stringify([
      matchId,
      nationA,
      nationB,
      awayPalette,
      ...[teamA, teamB].map((side) => side.map(({ name, role, bot }) => [name, role, bot])),
    ]),
  } as const;
}
export type SpectatorView = Extract<ReturnType<typeof valeCupSpectatorModel>, { visible: true }>;

/** A spectator in the stands reads the score too. */
export function valeCupMatchModel(info: ValeCupInfo | null) {
  const match = info?.match ?? info?.spectate;
  if (!match || match.phase === 'briefing') return { active: false, sig: 'inactive' } as const;
  const { id, nationA, nationB, awayPalette, scoreA, scoreB, phase, golden, team: myTeam } = match;
  return {
    active: true,
    nationA,
    nationB,
    awayPalette,
    scoreA,
    scoreB,
    phase,
    golden,
    myTeam,
    countdown: seconds(match.countdown),
    ...minutesAndSeconds(match.timeLeft),
    returnIn: match.returnIn ?? 0,
    sig: [id, nationA, nationB, awayPalette ? 1 : 0, myTeam ?? '-'].join('|'),
  } as const;
}
export type MatchHudView = Extract<ReturnType<typeof valeCupMatchModel>, { active: true }>;

export function valeCupIndicatorModel(info: ValeCupInfo | null, mayShowLive: boolean) {
  if (!info || info.match) return { kind: 'hidden', sig: 'hidden' } as const;
  if (info.queued && info.bracket) {
    const { bracket, position, role } = info;
    const waiting = info.queueSizes[bracket as CupBracket] ?? 0;
    return {
      kind: 'queued',
      bracket,
      position,
      waiting,
      role,
      sig: ['q', bracket, position, waiting].join('|'),
    } as const;
  }
  const { live } = info;
  if (!live || !mayShowLive) return { kind: 'hidden', sig: 'hidden' } as const;
  const { id, nationA, nationB, scoreA, scoreB } = live;
  return {
    kind: 'live',
    nationA,
    nationB,
    scoreA,
    scoreB,
    awayPalette: nationA === nationB,
    ...minutesAndSeconds(live.clock),
    sig: ['l', id, nationA, nationB, scoreA, scoreB].join('|'),
  } as const;
}
export type IndicatorView = ReturnType<typeof valeCupIndicatorModel>;

export type RosterSide = VcupMatchView['teamA'];
