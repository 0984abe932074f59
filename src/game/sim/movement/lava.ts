import { hasCustomTopology } from '../../content/activeWorld';
import { lavaSurfaceAt } from '../../content/terrain/forms/volcanoes';
import { dealDamage } from '../combat/damage';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { movementMessages } from './messages';

/** Twice a second, or one could run through a channel between two burns. */
const BURN_PERIOD = 10; // ticks
const BURN_SHARE = 0.03; // of maximum health

export function updateLavaBurn(ctx: WorldContext, player: Entity): void {
  const { x, y, z } = player.pos;
  if (ctx.tickCount % BURN_PERIOD !== 0 || player.dead || y > lavaSurfaceAt(x, z) || hasCustomTopology()) return;
  const amount = Math.max(1, Math.round(player.maxHp * BURN_SHARE));
  dealDamage(ctx, null, player, amount, {
    school: 'fire',
    ability: movementMessages.lava,
    kind: 'hit',
    indirect: true,
  });
}
