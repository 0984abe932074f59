// Nobody is in two matches: whoever enters one leaves every queue and every open offer.
import type { Id } from '../../content/shared/constants';
import { leaveDungeonFinder } from '../finder/queue';
import type { WorldContext } from '../world/worldContext';
import { leaveArenaQueue } from './arena/queue';
import { callAway } from './battleground/queue';
import { leaveCardDuelQueue } from './cards/cardDuel';
import { leaveVcupQueue } from './vcup/queue';

/** Each match asks for it through `borrowFighter`. */
export function leaveOtherQueues(ctx: WorldContext, pid: Id): void {
  leaveDungeonFinder(ctx, pid);
  leaveArenaQueue(ctx, pid);
  callAway(ctx, pid);
  leaveVcupQueue(ctx, pid);
  leaveCardDuelQueue(ctx, pid);
}
