// Who of those that are here now is ranked best.
import type { PlayerRecord } from '../world/playerRecord';
import type { ArenaLadderRow, ArenaStanding } from '../world/views';
import type { WorldContext } from '../world/worldContext';

const ROWS = 10;
const KEPT_SECONDS = 5;

export function ladderOf(ctx: WorldContext, standing: (record: PlayerRecord) => ArenaStanding): ArenaLadderRow[] {
  return [...ctx.players.values()]
    .filter(({ isFiestaBot }) => !isFiestaBot)
    .map((record) => ({ pid: record.entityId, name: record.name, cls: record.cls, ...standing(record) }))
    .filter(({ wins, losses, draws }) => wins + losses + draws > 0)
    .sort((a, b) => b.rating - a.rating || a.name.localeCompare(b.name))
    .slice(0, ROWS);
}

/** Everybody looks at the same ladders, and again and again: they are made anew every few seconds. */
export function keptLadders<Ladders>(make: (ctx: WorldContext) => Ladders): (ctx: WorldContext) => Ladders {
  const kept = new WeakMap<WorldContext, { until: number; ladders: Ladders }>();
  return (ctx) => {
    const last = kept.get(ctx);
    if (last && last.until > ctx.time) return last.ladders;
    const fresh = make(ctx);
    // The same as long as it says the same, and with it whatever was made from it.
    const ladders = last && JSON.stringify(last.ladders) === JSON.stringify(fresh) ? last.ladders : fresh;
    kept.set(ctx, { until: ctx.time + KEPT_SECONDS, ladders });
    return ladders;
  };
}
