// Group loot. Without parties no roll ever opens, and every copy goes to whoever loots it.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** True when the copy went to a roll or to the master looter instead of to the looter. */
export function offerToGroup(_ctx: WorldContext, _corpse: Entity, _itemId: string): boolean {
  return false;
}

/** An open roll keeps its corpse in the world. */
export function corpseHasPendingRolls(_ctx: WorldContext, _corpse: Entity): boolean {
  return false;
}

/** A leaving player's answers no longer count. */
export function dropPlayerFromLootRolls(_ctx: WorldContext, _pid: Id): void {}

/** The chosen looter while he is a member, else the leader; nobody while master loot is off. */
export function actingMasterLooter(
  master: { enabled: boolean; looter: Id },
  leader: Id,
  members: readonly Id[],
): Id | null {
  if (!master.enabled) return null;
  return members.includes(master.looter) ? master.looter : leader;
}
