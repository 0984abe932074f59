import { ARENA_FORMATS } from '../../content/contests/arenas';
import { flag, key, number, oneOf } from '../world/checks';
import { command } from '../world/command';
import { pickFiestaAugment } from './arena/fiesta';
import { joinArenaQueue, leaveArenaQueue } from './arena/queue';
import { pressFlagKey } from './battleground/flags';
import { respondToBattlegroundProposal } from './battleground/proposals';
import { joinBattlegroundQueue, leaveBattlegroundQueue } from './battleground/queue';
import { leaveBattleground } from './battleground/result';
import { concedeCardDuel, leaveCardDuelQueue, playCardDuelCard, queueCardDuel } from './cards/cardDuel';
import { acceptDuel, declineDuel, requestDuel } from './duels';
import { placeVcupBet } from './vcup/bets';
import { readyForVcup } from './vcup/matches';
import { joinVcupQueue, leaveVcupQueue, setVcupRole } from './vcup/queue';
import { startVcupPractice } from './vcup/updateValeCup';

const BRACKET = ['bracket', number] as const;
const ROLE = ['role', key] as const;
/** A player who answers too late, or leaves what has ended, has done nothing wrong. */
const QUIET = { quiet: true } as const;

export const pvpCommands = {
  duelRequest: command([['id', number]], requestDuel, { alive: true }),
  duelAccept: command([], acceptDuel, { alive: true }),
  duelDecline: command([], declineDuel, QUIET),

  bgQueueJoin: command([], joinBattlegroundQueue),
  bgQueueLeave: command([], leaveBattlegroundQueue, QUIET),
  bgRespond: command([['accept', flag]], respondToBattlegroundProposal),
  bgFlagAction: command([], pressFlagKey),
  bgLeave: command([], leaveBattleground),

  arenaQueueJoin: command([['bracket', oneOf(ARENA_FORMATS)]], joinArenaQueue, { alive: true }),
  arenaQueueLeave: command([], leaveArenaQueue, QUIET),
  arenaAugmentPick: command([['augment', key]], pickFiestaAugment),

  vcupQueueJoin: command([BRACKET, ['nation', key], ROLE, ['asGuild', flag]], joinVcupQueue),
  vcupQueueLeave: command([], leaveVcupQueue, QUIET),
  vcupPracticeStart: command([BRACKET], startVcupPractice),
  vcupSetRole: command([ROLE], setVcupRole),
  vcupReady: command([], readyForVcup, QUIET),
  vcupBet: command(
    [
      ['side', key],
      ['amount', number],
    ],
    placeVcupBet,
  ),

  joinCardDuelQueue: command([], queueCardDuel),
  leaveCardDuelQueue: command([], leaveCardDuelQueue, QUIET),
  playCardInDuel: command([['card', number]], playCardDuelCard),
  forfeitCardDuel: command([], concedeCardDuel),
};
