// Who is told of an event.
import type { Id } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import { isHiddenFrom } from '../../../src/game/sim/combat/relations';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { playersBehind } from './personalFields';

const EVENT_RANGE = 60; // yards

/** The fields in which events name units. The first that an event has says where it happens. */
const UNIT_FIELDS = ['targetId', 'entityId', 'objectId', 'sourceId', 'killerId'] as const;
type Placed = Partial<Point> & { [Field in (typeof UNIT_FIELDS)[number]]?: unknown };

/** Visits each listener at least once. */
export function forEachListener(ctx: WorldContext, event: WorldEvent, visit: (pid: Id) => void): void {
  if (event.pid !== undefined) {
    visit(event.pid);
    return;
  }
  let subject: Entity | undefined;
  let ofUnits = false;
  for (const field of UNIT_FIELDS) {
    const id = (event as Placed)[field];
    if (typeof id !== 'number') continue;
    ofUnits = true;
    subject ??= ctx.entities.get(id);
    for (const pid of playersBehind(ctx, id)) visit(pid);
  }
  const { x = subject?.pos.x, z = subject?.pos.z } = event as Placed;
  if (x !== undefined && z !== undefined) {
    ctx.playerGrid.forEachInRadius(x, z, EVENT_RANGE, (player) => {
      if (!subject || !isHiddenFrom(ctx, player, subject)) visit(player.id);
    });
  }
  // One whose units have left the world is still no news for everybody.
  else if (!ofUnits) for (const pid of ctx.players.keys()) visit(pid);
}
