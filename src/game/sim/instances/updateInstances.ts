import { TICK_SECONDS } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';
import { releaseDungeonInstance } from './claim';
import { instanceAt } from './copies';
import { rulesOf } from './encounters';
import { updateResetDay } from './lockouts';

const TICKS_PER_SECOND = Math.round(1 / TICK_SECONDS);
const RELEASED_AFTER = 300; // seconds without players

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
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    const copy = unit && instanceAt(ctx, unit.pos);
    if (copy) copy.emptyFor = 0;
  }
  for (const copy of ctx.instances) if (copy.emptyFor >= RELEASED_AFTER) releaseDungeonInstance(ctx, copy);
}
