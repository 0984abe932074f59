// Places that take a player elsewhere as he walks into them.

import { travelPortalsOf } from '../../content/activeWorld';
import { isInstanceSpace } from '../../content/instances/space';
import { LOG_COLORS } from '../../content/shared/colors';
import { distXZ } from '../../content/shared/geometry';
import type { TravelPortalEnd } from '../../content/zones/assembly';
import { carry } from '../instances/doors';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { portalReach } from './entrances';

export function updatePortalTriggers(ctx: WorldContext, player: Entity): void {
  if (isInstanceSpace(player.pos.x) || ctx.rules.travel(ctx, player)) return;
  for (const { a, b, radius, enterText, leaveText } of travelPortalsOf(ctx.worldContent)) {
    const reach = portalReach(radius);
    if (distXZ(a, player.pos) < reach) landAtPortal(ctx, player, b, enterText);
    else if (distXZ(b, player.pos) < reach) landAtPortal(ctx, player, a, leaveText);
    else continue;
    return;
  }
}

export function landAtPortal(ctx: WorldContext, player: Entity, { landing }: TravelPortalEnd, text: string): void {
  carry(ctx, player, landing, landing.facing);
  ctx.emit({ type: 'log', text, color: LOG_COLORS.travel, pid: player.id });
}
