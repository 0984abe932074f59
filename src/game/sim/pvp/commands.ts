import { flag, key, number } from '../world/checks';
import { closed } from '../world/command';

const BRACKET = ['bracket', key] as const;
const ROLE = ['role', key] as const;

export const pvpCommands = {
  duelRequest: closed('duels', [['id', number]]),
  duelAccept: closed('duels', []),
  duelDecline: closed('duels', []),

  bgQueueJoin: closed('contests', []),
  bgQueueLeave: closed('contests', []),
  bgRespond: closed('contests', [['accept', flag]]),

  arenaQueueJoin: closed('contests', [BRACKET]),
  arenaQueueLeave: closed('contests', []),
  arenaAugmentPick: closed('contests', [['augment', key]]),

  vcupQueueJoin: closed('contests', [BRACKET, ['nation', key], ROLE, ['asGuild', flag]]),
  vcupQueueLeave: closed('contests', []),
  vcupPracticeStart: closed('contests', [BRACKET]),
  vcupSetRole: closed('contests', [ROLE]),
  vcupReady: closed('contests', []),

  joinCardDuelQueue: closed('contests', []),
  leaveCardDuelQueue: closed('contests', []),
  playCardInDuel: closed('contests', [['card', number]]),
  forfeitCardDuel: closed('contests', []),
};
