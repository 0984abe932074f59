import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { addItemStacks, BAG_SOCKETS, bagCapacity } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { LOG_GREEN, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { holdsItemAt, takeCopy } from './bags';
import { itemMessages } from './messages';

function isSocket(socket: number): boolean {
  return Number.isInteger(socket) && socket >= 0 && socket < BAG_SOCKETS;
}

export function equipBagInSlot(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  chosenSocket?: number,
  slotIndex?: number,
): boolean {
  const player = ctx.players.get(pid);
  if (!player || itemDefs[itemId]?.kind !== 'bag') return false;
  const { bags, inventory } = player;
  if (!holdsItemAt(player, itemId)) return refuse(ctx, pid, itemMessages.notHeld);
  if (chosenSocket === undefined && !bags.includes(null)) return refuse(ctx, pid, itemMessages.bagSlotsFull);
  const socket = chosenSocket ?? bags.indexOf(null);
  if (!isSocket(socket)) return false;
  const oldBag = bags[socket];
  const stacksAfter = inventory.length - 1 + (oldBag ? 1 : 0);
  if (stacksAfter > bagCapacity(bags.with(socket, itemId))) return refuse(ctx, pid, itemMessages.tooManyToSwapBag);
  const index = slotIndex ?? inventory.findIndex((entry) => entry.itemId === itemId);
  if (!holdsItemAt(player, itemId, index)) return refuse(ctx, pid, itemMessages.notHeld);
  // A socket holds only an id: whatever else the copy carries would be lost.
  if (inventory[index].instance || inventory[index].craftedRecipeId) return refuse(ctx, pid, itemMessages.specialBag);

  takeCopy(player, itemId, index);
  if (oldBag) addItemStacks(inventory, oldBag, 1);
  bags[socket] = itemId;
  onInventoryChangedForQuests(ctx, player);
  logLine(ctx, pid, LOG_GREEN, itemMessages.equipped, { item: itemNameOf(itemId) });
  return true;
}

export function unequipBagSlot(ctx: WorldContext, pid: Id, socket: number): boolean {
  const player = ctx.players.get(pid);
  const bag = isSocket(socket) && player?.bags[socket];
  if (!player || !bag) return false;
  if (player.inventory.length + 1 > bagCapacity(player.bags.with(socket, null)))
    return refuse(ctx, pid, itemMessages.tooManyToRemoveBag);

  player.bags[socket] = null;
  addItemStacks(player.inventory, bag, 1);
  onInventoryChangedForQuests(ctx, player);
  logLine(ctx, pid, LOG_GREEN, itemMessages.unequipped, { item: itemNameOf(bag) });
  return true;
}
