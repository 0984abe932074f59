import type { Id } from '../../content/shared/constants';
import type { TradeSession } from '../../content/shared/later';
import type { WorldContext } from '../world/worldContext';

/** The door to trading: nothing opens a trade yet. */
export function tradeFor(ctx: WorldContext, pid: Id): TradeSession | null {
  return ctx.trades.get(pid) ?? null;
}
