// What the battleground's displays show, as plain records.

import type { Id } from '../../../game/content/shared/constants';
import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { BattlegroundInfoView } from '../../../game/sim/world/views';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';

export const TEAM_CLASSES = ['crimson', 'azure'] as const;
export const teamName = (team: 0 | 1): string => translate(`hudChrome.bg.${TEAM_CLASSES[team]}`);

export function battlegroundScoreModel(info: BattlegroundInfoView | null, pid: Id) {
  const match = info?.match;
  if (!match) return { active: false, sig: 'none' } as const;
  const { state, myTeam, scores, players, winner, capsToWin, respawnIn } = match;
  const timeLeft = Math.max(0, Math.floor(match.timeLeft));
  const board = [...players].sort((a, b) => a.team - b.team).map((player) => ({ ...player, me: player.pid === pid }));
  const verdict = winner === null ? 'draw' : winner === myTeam ? 'win' : 'loss';
  return {
    active: true,
    state,
    myTeam,
    scores,
    capsToWin,
    countdown: Math.max(0, Math.ceil(match.countdown)),
    result: state === 'ended' ? verdict : null,
    minutes: Math.floor(timeLeft / 60),
    seconds: timeLeft % 60,
    flagStates: match.flags.map((flag) => flag.state),
    board,
    respawnIn,
    sig: `${myTeam}:${[0, 1].map((team) => board.flatMap((row) => (row.team === team ? row.pid : [])).join()).join('|')}`,
  } as const;
}
export type BattlegroundScoreView = ReturnType<typeof battlegroundScoreModel>;
export type LiveScoreView = Extract<BattlegroundScoreView, { active: true }>;

export function battlegroundOfferModel(info: BattlegroundInfoView | null) {
  const proposal = info?.proposal;
  if (!proposal) return null;
  const { id, kind, accepted, size, myResponse } = proposal;
  const remaining = Math.max(0, Math.ceil(proposal.remaining));
  return { ...proposal, full: accepted >= size, remaining, sig: [id, kind, myResponse, accepted, size].join() };
}

export type ResultTone = 'resultWin' | 'resultNotWin' | 'cause' | 'bonus';

/** The end as a banner, as lines of the log, and as a sound. */
export function battlegroundResultBanner(end: WorldEventOf<'bgEnd'>) {
  const { draw, won, ended, firstWinBonus, ratingBefore, ratingAfter: rating } = end;
  const delta = formatNumber(rating - ratingBefore, { signDisplay: 'always' });
  const score = { crimson: end.scoreCrimson, azure: end.scoreAzure, rating, delta };
  const cause = ended === 'timer' ? 'Timer' : ended === 'forfeit' ? 'Forfeit' : null;
  const honor = { honor: firstWinBonus };
  const verdict: TextKey = `hudChrome.bg.result${draw ? 'Draw' : won ? 'Victory' : 'Defeat'}`;
  const lines = [
    ...(cause ? [translate(`hudChrome.bg.ended${cause}`)] : []),
    translate('hudChrome.bg.endBannerDetail', score),
    ...(firstWinBonus > 0 ? [translate('hudChrome.bg.firstWinBonusLine', honor)] : []),
  ];
  const logLines: { text: string; tone: ResultTone }[] = [
    { text: translate('hudChrome.bg.endLog', score), tone: won ? 'resultWin' : 'resultNotWin' },
    ...(cause ? [{ text: translate(`hudChrome.bg.ended${cause}Log`), tone: 'cause' as const }] : []),
    ...(firstWinBonus > 0 ? [{ text: translate('hudChrome.bg.firstWinBonusLog', honor), tone: 'bonus' as const }] : []),
  ];
  return { verdict, lines, logLines, cue: draw ? null : won ? 'victory' : 'defeat' } as const;
}
