import type { CardMinigameInfo } from '../../../game/sim/world/views';

export interface CardDuelView {
  state: 'inMatch' | 'queued' | 'idle' | 'unavailable';
  hand: { value: number; playable: boolean }[];
  deckCount: number;
  discardCount: number;
  opponentName: string;
  myRounds: number;
  opponentRounds: number;
  waitingOnOpponent: boolean;
}

export function cardDuelModel(info: CardMinigameInfo | null): CardDuelView {
  const match = info?.match;
  const waitingOnOpponent = match?.waitingOnOpponent ?? false;
  return {
    state: match ? 'inMatch' : info?.queued ? 'queued' : info?.available ? 'idle' : 'unavailable',
    hand: (match?.hand ?? []).map((value) => ({ value, playable: !waitingOnOpponent })),
    deckCount: match?.deckCount ?? 0,
    discardCount: match?.discardCount ?? 0,
    opponentName: match?.opponent.name ?? '',
    myRounds: match?.myRounds ?? 0,
    opponentRounds: match?.opponentRounds ?? 0,
    waitingOnOpponent,
  };
}
