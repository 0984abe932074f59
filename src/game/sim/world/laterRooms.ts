// The places that the rooms still to come have in the tick and in a player's leaving.
import type { Id } from '../../content/shared/constants';
import type { WorldContext } from './worldContext';

/** Their stages in the tick's order, by the label that a profiler gets for each. */
export const CONTEST_STAGES = ['cardDuel'];
export const ACTIVITY_STAGES = ['valecup', 'battleground'];

/** Here he will leave his queues and matches. */
export function leaveLaterRooms(ctx: WorldContext, pid: Id): void {
  ctx.delvePetStash.delete(pid);
}
