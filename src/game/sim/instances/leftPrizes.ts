import type { WorldContext } from '../world/worldContext';
import { handOverLoot } from './delves/rewards';
import { mailLeftPrizes } from './rifts/loot';
import { claimedRuns } from './rifts/run';

/** The world is about to end: what somebody has won in a delve or a rift, and not yet taken, is his all the same. */
export function handOverPrizes(ctx: WorldContext): void {
  for (const run of ctx.delveRuns) handOverLoot(ctx, run);
  for (const run of claimedRuns(ctx)) mailLeftPrizes(ctx, run);
}
