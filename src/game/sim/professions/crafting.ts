// Where the casts of the crafts end. Nothing starts one yet, so there is nothing to finish.
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export function completeCraftCast(_ctx: WorldContext, _unit: Entity, _player: PlayerRecord): void {}
export function completeDisenchantCast(_ctx: WorldContext, _unit: Entity, _player: PlayerRecord): void {}
export function completeApplyEnchantCast(_ctx: WorldContext, _unit: Entity, _player: PlayerRecord): void {}
export function completeSalvageCast(_ctx: WorldContext, _unit: Entity, _player: PlayerRecord): void {}
export function completeRechargeCast(_ctx: WorldContext, _unit: Entity, _player: PlayerRecord): void {}
