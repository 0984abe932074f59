// The door to riding: nobody owns a mount yet, and nobody teaches it.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { movementMessages } from './messages';

export function toggleMounted(ctx: WorldContext, pid: Id): false {
  ctx.error(pid, movementMessages.noMount);
  return false;
}

export function learnRiding(ctx: WorldContext, pid: Id): false {
  ctx.error(pid, movementMessages.ridingClosed);
  return false;
}

export function forceDismount(_ctx: WorldContext, unit: Entity): void {
  unit.mountKey = '';
  unit.mountCastKey = '';
  unit.mountCastRemaining = 0;
}
