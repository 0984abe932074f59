// The door to battlegrounds: no match is fought yet.
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** True when the aura is a carried flag, and the match takes its dropping over. */
export function bgCancelFlagAura(_ctx: WorldContext, _unit: Entity, _auraId: string): boolean {
  return false;
}

/** Credits a healer with his share of a team mate's kills. */
export function noteBattlegroundSupport(_ctx: WorldContext, _target: Entity, _healer: Entity): void {}
