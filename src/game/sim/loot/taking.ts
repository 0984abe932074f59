import { cloneItemInstance } from '../../content/items/item';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { groupMemberIds } from '../groups/party';
import { addItem, addItemInstance, hasRoomFor } from '../items/bags';
import { itemMessages } from '../items/messages';
import type { CorpseLoot, Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';
import type { PlayerRecord } from '../world/playerRecord';
import { livingPlayer, lootLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { corpseHarvestTags, handOutCopper, settleEmptiedCorpse } from './corpses';
import { lootMessages } from './messages';
import { recordWorldBossLockout } from './personalLoot';
import { itemLink } from './rolls';
import { offerToGroup } from './sharing';

export const LOOT_REACH = 5; // yards
type LootItem = CorpseLoot['items'][number];
export interface LootRights {
  harvestable: boolean;
  hasLootRights: boolean;
  canInteract: boolean;
}

/** A fallen pet is none: it waits for its owner, and isn't skinned meanwhile. */
export function isCorpse(entity: Entity | undefined): entity is Entity {
  return entity?.kind === 'mob' && entity.dead && entity.ownerId === null;
}

export function canBeHarvested(corpse: Entity): boolean {
  return corpse.lootable && corpse.harvestClaimedBy === null && corpseHarvestTags(corpse).length > 0;
}

/** The kill is his or his group's. Anybody else is a stranger at the corpse. */
function hasClaim({ tappedById, lootRecipientIds }: Entity, pid: Id, group: readonly Id[]): boolean {
  return tappedById === pid || (tappedById !== null && group.includes(tappedById)) || !!lootRecipientIds?.includes(pid);
}

/** What one player may take from a corpse. `group` are the members of his party. A question for windows too. */
export function lootFor(corpse: Entity, pid: Id, group: readonly Id[] = [], freeForAll = true): CorpseLoot {
  const { loot } = corpse;
  if (!loot || !corpse.lootable) return { copper: 0, items: [] };
  const shares = hasClaim(corpse, pid, group) || (freeForAll && corpse.lootFfaTimer <= 0);
  const mayTake = ({ count, personalFor, openToAll }: LootItem) =>
    count > 0 && (personalFor ? personalFor.includes(pid) : openToAll || shares);
  return { copper: shares ? loot.copper : 0, items: loot.items.filter(mayTake) };
}

export interface CorpseAvailability {
  harvestable: boolean;
  hasLoot: boolean;
  canOpen: boolean;
}

/** What a corpse offers the page's player, by the same rule as the world hands it out. */
export function corpseAvailability(
  world: Pick<GameWorld, 'playerId' | 'partyInfo'>,
  corpse: Entity,
  freeForAll = true,
): CorpseAvailability {
  const party = world.partyInfo?.members.map((member) => member.pid);
  const { copper, items } = lootFor(corpse, world.playerId, party, freeForAll);
  const harvestable = canBeHarvested(corpse);
  const hasLoot = copper > 0 || items.length > 0;
  return { harvestable, hasLoot, canOpen: hasLoot || harvestable };
}

export function lootRights(ctx: WorldContext, pid: Id, corpse: Entity | undefined, freeForAll = true): LootRights {
  if (!isCorpse(corpse)) return { harvestable: false, hasLootRights: false, canInteract: false };
  const { copper, items } = lootFor(corpse, pid, groupMemberIds(ctx, pid), freeForAll);
  const harvestable = canBeHarvested(corpse);
  const hasLootRights = copper > 0 || items.length > 0;
  return { harvestable, hasLootRights, canInteract: harvestable || hasLootRights };
}

/** False when the copy has to stay for want of room. */
export function handOutCopy(
  ctx: WorldContext,
  looter: PlayerRecord,
  corpse: Entity,
  { itemId, instance, personalFor, openToAll }: LootItem,
  shared: boolean,
): boolean {
  const player = shared && !instance && !personalFor && !openToAll ? offerToGroup(ctx, corpse, itemId, looter) : looter;
  if (player === 'rolled') return true;
  if (!player || !hasRoomFor(player, { itemId, count: 1, instance })) return false;
  const options = { lootOrigin: 'monster-drop' } as const;
  if (instance) addItemInstance(ctx, player.entityId, itemId, cloneItemInstance(instance), 1, options);
  else addItem(ctx, player.entityId, itemId, 1, options);
  if (player !== looter) {
    ctx.changedHands(player.entityId);
    lootLine(ctx, looter.entityId, lootMessages.wentTo, { player: player.name, item: itemLink(itemId) });
  }
  return true;
}

/** Takes all that fits; false if that is nothing, though something lies there. `quiet` keeps full bags to itself. */
export function lootCorpse(ctx: WorldContext, pid: Id, corpseId: Id, freeForAll = true, quiet = false): boolean {
  const who = livingPlayer(ctx, pid);
  const corpse = ctx.entities.get(corpseId);
  // Another was quicker, or he has pressed twice.
  if (who && corpse?.dead && !corpse.loot) return true;
  if (!who || !corpse?.lootable || !corpse.loot) return false;
  const group = groupMemberIds(ctx, pid);
  const { copper, items } = lootFor(corpse, pid, group, freeForAll);
  if (copper <= 0 && items.length === 0) return refuse(ctx, pid, lootMessages.noPermission);
  if (distXZ(who.e.pos, corpse.pos) > LOOT_REACH) return refuse(ctx, pid, itemMessages.tooFar);

  const shared = hasClaim(corpse, pid, group);
  corpse.loot.copper -= copper;
  if (copper > 0) handOutCopper(ctx, who.meta, corpse, copper, shared);
  let taken = copper > 0;
  let leftBehind = false;
  for (const entry of items) {
    let wanted = entry.personalFor ? 1 : entry.count;
    for (; wanted > 0 && handOutCopy(ctx, who.meta, corpse, entry, shared); wanted--) {
      taken = true;
      if (entry.personalFor) {
        entry.personalFor = entry.personalFor.filter((other) => other !== pid);
        recordWorldBossLockout(ctx, who.meta, corpse);
      } else entry.count--;
    }
    leftBehind ||= wanted > 0;
  }
  if (leftBehind && !quiet) refuse(ctx, pid, itemMessages.bagsFull);
  settleEmptiedCorpse(ctx, corpse);
  if (who.e.targetId === corpseId) who.e.targetId = null;
  return taken;
}

/** Looting in passing: the player's own kills and what is nobody's, and never a complaint. */
export function autoLoot(ctx: WorldContext, pid: Id, corpseId: Id): boolean {
  const unit = ctx.entities.get(pid);
  const corpse = ctx.entities.get(corpseId);
  if (!unit || unit.dead || !corpse || distXZ(unit.pos, corpse.pos) > LOOT_REACH) return false;
  const isNobodys = corpse.tappedById === null;
  return lootRights(ctx, pid, corpse, isNobodys).hasLootRights && lootCorpse(ctx, pid, corpseId, isNobodys, true);
}
