import { ARENA_FORMATS } from '../../content/contests/arenas';
import { flag, key, number, oneOf } from '../world/checks';
import { closed, command } from '../world/command';
import { pickFiestaAugment } from './arena/fiesta';
import { joinArenaQueue, leaveArenaQueue } from './arena/queue';
import { acceptDuel, declineDuel, requestDuel } from './duels';

const BRACKET = ['bracket', key] as const;
const ROLE = ['role', key] as const;

export const pvpCommands = {
  duelRequest: command([['id', number]], requestDuel, { alive: true }),
  duelAccept: command([], acceptDuel, { alive: true }),
  duelDecline: command([], declineDuel),

  bgQueueJoin: closed('contests', []),
  bgQueueLeave: closed('contests', []),
  bgRespond: closed('contests', [['accept', flag]]),

  arenaQueueJoin: command([['bracket', oneOf(ARENA_FORMATS)]], joinArenaQueue, { alive: true }),
  arenaQueueLeave: command([], leaveArenaQueue),
  arenaAugmentPick: command([['augment', key]], pickFiestaAugment),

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
