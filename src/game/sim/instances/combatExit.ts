// Stepping out of a fight doesn't end it: the foes wait for a while, and know who comes back.
import type { Id } from '../../content/shared/constants';
import { dropFromThreat } from '../mobs/threat';
import type { WorldContext } from '../world/worldContext';
import type { DungeonInstance } from './copies';

const MEMORY_SECONDS = 30;

/** A copy of a dungeon, or the floor of a rift. */
type Place = Pick<DungeonInstance, 'mobIds' | 'combatExitMemory'>;

export function rememberCombatExit(ctx: WorldContext, copy: Place, pid: Id): void {
  const foes = copy.mobIds.flatMap((mobId) => {
    const mob = ctx.entities.get(mobId);
    const threat = mob?.threat.get(pid) ?? 0;
    if (!mob || mob.dead || !mob.inCombat || threat <= 0) return [];
    mob.combatExitHoldUntil = Math.max(mob.combatExitHoldUntil, ctx.time + MEMORY_SECONDS);
    return [{ mobId, threat, evadeEpoch: mob.evadeEpoch }];
  });
  copy.combatExitMemory.set(pid, { at: ctx.time, foes });
  for (const unit of ctx.entities.values()) if (unit.ownerId === pid) dropFromThreat(ctx, unit.id);
  dropFromThreat(ctx, pid);
}

/** Those who have not yet calmed down go for him again. */
export function recallCombatExit(ctx: WorldContext, copy: Place, pid: Id): void {
  const memory = copy.combatExitMemory.get(pid);
  copy.combatExitMemory.delete(pid);
  if (!memory || ctx.time - memory.at > MEMORY_SECONDS) return;
  for (const { mobId, threat, evadeEpoch } of memory.foes) {
    const mob = ctx.entities.get(mobId);
    if (!mob || mob.dead || mob.evadeEpoch !== evadeEpoch) continue;
    mob.threat.set(pid, Math.max(threat, mob.threat.get(pid) ?? 0));
    if (mob.aggroTargetId !== null) continue;
    mob.aggroTargetId = pid;
    mob.aiState = 'chase';
    mob.inCombat = true;
    mob.leashAnchor = { ...mob.pos };
  }
}
