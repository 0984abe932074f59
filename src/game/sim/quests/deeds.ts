// The tallies that deeds are judged by. They are kept from the first step on, though no deed is awarded yet.
import type { DeedStatKey, Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

export function markDeedsDirty(ctx: WorldContext, pid: Id): void {
  ctx.deedDirtyPids.add(pid);
}

export function bumpDeedStat(ctx: WorldContext, pid: Id, key: DeedStatKey, by = 1): void {
  const counters = ctx.players.get(pid)?.deedStats.counters;
  if (!counters) return;
  counters[key] = (counters[key] ?? 0) + by;
  markDeedsDirty(ctx, pid);
}

export function markVisited(ctx: WorldContext, pid: Id, mark: string): void {
  ctx.players.get(pid)?.deedStats.visited.add(mark);
  markDeedsDirty(ctx, pid);
}

export function noteItemDiscovered(ctx: WorldContext, pid: Id, itemId: string): void {
  ctx.players.get(pid)?.deedStats.itemsDiscovered.add(itemId);
  markDeedsDirty(ctx, pid);
}

/** Once a tick: where the marked players will be judged. */
export function updateDeeds(ctx: WorldContext): void {
  if (ctx.deedDirtyPids.size > 0) ctx.deedDirtyPids.clear();
}

/** Where a catch will count for the anglers' deeds. */
export function deedOnFishingCatch(_ctx: WorldContext, _pid: Id, _zoneId: string, _itemId: string): void {}

/** Where a boss's helpers will join its encounter. */
export function deedOnBossAdds(_ctx: WorldContext, _boss: Entity, _addIds: readonly Id[]): void {}

/** Where those whom Gravebreaker has touched will lose the deed of its dodgers. */
export function deedOnSplashHit(_ctx: WorldContext, _boss: Entity): void {}

/** Where a king who has spoken his rage to its end will deny the wardens' deed. */
export function deedOnRageResolved(_ctx: WorldContext, _boss: Entity): void {}

/** Where a raid's victory will count for all who took part. */
export function deedOnRaidBossKill(_ctx: WorldContext, _boss: Entity, _pids: readonly Id[]): void {}
