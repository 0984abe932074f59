// What deeds are judged by, and how one is granted. Any rule may report here; the judging itself waits for the tick's end.
import { deedTable } from '../../content/deeds/deedTable';
import { itemDefs } from '../../content/items/itemDefs';
import type { DeedStatKey, Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { noteRelic } from '../deeds/reliquary';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

/** Which deeds are worth another look: those of a statistic go by `stat:` and its name, and `retro` means all. */
export type DeedKey = `stat:${DeedStatKey}` | 'items' | 'visited' | 'earned' | 'dungeonClears' | 'progress' | 'retro';

export function markDeedsDirty(ctx: WorldContext, pid: Id, key: DeedKey = 'progress'): void {
  ctx.deedDirtyPids.add(pid);
  const keys = ctx.deedDirtyKeys.get(pid);
  if (keys) keys.add(key);
  else ctx.deedDirtyKeys.set(pid, new Set([key]));
}

export function bumpDeedStat(ctx: WorldContext, pid: Id, key: DeedStatKey, by = 1): void {
  const counters = ctx.players.get(pid)?.deedStats.counters;
  if (!counters || by <= 0) return;
  counters[key] = (counters[key] ?? 0) + by;
  markDeedsDirty(ctx, pid, `stat:${key}`);
}

/** A mark that he has already is no news. */
export function markVisited(ctx: WorldContext, pid: Id, mark: string): void {
  const visited = ctx.players.get(pid)?.deedStats.visited;
  if (!visited || visited.has(mark)) return;
  visited.add(mark);
  noteRelic(ctx, pid, 'mark', mark);
  markDeedsDirty(ctx, pid, 'visited');
}

export function noteItemDiscovered(ctx: WorldContext, pid: Id, itemId: string, retro = false): void {
  const found = ctx.players.get(pid)?.deedStats.itemsDiscovered;
  const item = own(itemDefs, itemId);
  // A bank may hold what this version doesn't know.
  if (!found || !item || found.has(itemId)) return;
  found.add(itemId);
  const { heroicOf, mount } = item;
  // A heroic copy is the same relic.
  if (heroicOf) noteItemDiscovered(ctx, pid, heroicOf, retro);
  if (mount) noteRelic(ctx, pid, 'mount', mount, retro);
  noteRelic(ctx, pid, 'item', itemId, retro);
  markDeedsDirty(ctx, pid, 'items');
}

/** Once for ever. True when it is new. `retro`: for what he did before anybody counted; he gets no fanfare. */
export function grantDeed(ctx: WorldContext, record: PlayerRecord, deedId: string, retro = false): boolean {
  const deed = own(deedTable, deedId);
  if (!deed || !ctx.rules.hasDeeds || record.deedsEarned.has(deedId)) return false;
  if (record.isFiestaBot || record.isVcupBot) return false;
  record.deedsEarned.set(deedId, ctx.utcDay);
  record.renown += deed.renown;
  if (deed.milestone) record.unlockedMilestones.add(deed.milestone);
  record.wireRev++;
  markDeedsDirty(ctx, record.entityId, 'earned');
  ctx.emit({ type: 'deedUnlocked', deedId, pid: record.entityId, ...(retro && { retro }) });
  if (deed.reward?.kind === 'title') noteRelic(ctx, record.entityId, 'title', deedId, retro);
  return true;
}

export function grantDeedTo(ctx: WorldContext, pids: Iterable<Id>, deedId: string): void {
  for (const pid of pids) {
    const record = ctx.players.get(pid);
    if (record) grantDeed(ctx, record, deedId);
  }
}
