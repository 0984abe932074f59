import { TICK_SECONDS } from '../../content/shared/constants';
import { playerWithKey } from '../world/characterKey';
import type { WorldContext } from '../world/worldContext';
import { releaseDungeonInstance } from './claim';
import { type DungeonInstance, instanceAt, instanceClaimIdAt, instanceKeyFor } from './copies';
import { rulesOf } from './encounters';
import { updateResetDay } from './lockouts';

const TICKS_PER_SECOND = Math.round(1 / TICK_SECONDS);
const RELEASED_AFTER = 300; // seconds without those whose copy it is

/** Encounters run in every tick; who has left is looked at once a second. */
export function updateDungeonInstances(ctx: WorldContext): void {
  const looksRound = ctx.tickCount % TICKS_PER_SECOND === 0;
  for (const copy of ctx.instances) {
    if (copy.partyKey === null) continue;
    rulesOf(copy)?.update?.(ctx, copy);
    if (looksRound) copy.emptyFor++;
  }
  if (!looksRound) return;
  updateResetDay(ctx);
  const keys = new Map([...ctx.players.keys()].map((pid) => [pid, instanceKeyFor(ctx, pid)]));
  const holders = new Set(keys.values());
  const visited = new Set<DungeonInstance>();
  for (const [pid, key] of keys) {
    const unit = ctx.entities.get(pid);
    const copy = unit && instanceAt(ctx, unit.pos);
    if (!copy?.partyKey) continue;
    visited.add(copy);
    if (copy.partyKey === key || !holders.has(copy.partyKey)) copy.emptyFor = 0;
  }
  for (const copy of ctx.instances) {
    if (copy.emptyFor < RELEASED_AFTER) continue;
    // One who has parted from his group stays, and it is free to begin another.
    if (visited.has(copy)) copy.partyKey = `left:${copy.exitId}`;
    else releaseDungeonInstance(ctx, copy);
  }
  freeWhoStaysAway(ctx);
}

/** From a finished run, which lasts for as long as anybody is still inside: he may have parted from him, and can't go back. */
function freeWhoStaysAway(ctx: WorldContext): void {
  for (const [key, lock] of ctx.dungeonResetLocks) {
    if (lock.availableAt < Infinity) continue;
    const player = playerWithKey(ctx, key.slice(0, key.lastIndexOf(':')));
    const unit = player && ctx.entities.get(player.entityId);
    const isInside = unit !== undefined && instanceClaimIdAt(ctx, unit.pos) === lock.claimId;
    lock.awayFor = isInside ? 0 : (lock.awayFor ?? 0) + 1;
    if (lock.awayFor >= RELEASED_AFTER) ctx.dungeonResetLocks.delete(key);
  }
}
