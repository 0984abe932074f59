import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { removeAuras } from './applyAura';
import { endState } from './states';

const GHOST_WOLF = { id: 'ghost_wolf' };

export function breakStealth(ctx: WorldContext, unit: Entity): void {
  if (unit.stealthed) removeAuras(ctx, unit, (aura) => aura.kind === 'stealth');
}

export function breakGhostWolf(ctx: WorldContext, unit: Entity): void {
  endState(ctx, unit, GHOST_WOLF);
}
