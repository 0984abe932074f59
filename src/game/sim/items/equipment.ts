import { type InventoryEntry, isWearable } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { itemRequiredLevel } from '../../content/items/levels';
import { addItemStacks, type ItemCopy, newStack } from '../../content/items/stacks';
import {
  canEquipInSlot,
  defaultEquipSlot,
  type EquipRefusal,
  equipRefusal,
  handSlotToClear,
  isClearUpgrade,
  type Wearer,
  wornItem,
} from '../../content/items/wearing';
import { type EquipSlot, type Id, isEquipSlot } from '../../content/shared/constants';
import { recalcPlayer } from '../combat/stats';
import { markDeedsDirty } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_GREEN, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { hasRoomFor, holdsItemAt, takeCopy } from './bags';
import { itemMessages } from './messages';

type Player = { meta: PlayerRecord; e: Entity };

const equipRefusalTexts: Record<EquipRefusal, string> = {
  slot: itemMessages.wrongEquipSlot,
  class: itemMessages.cannotEquip,
  level: itemMessages.equipLevel,
  unique: itemMessages.uniqueEquipped,
};

function wearerOf({ meta, e }: Player): Wearer {
  // What he puts on he keeps; the level that a match lends him he doesn't.
  const level = meta.fiestaRestore?.level ?? e.level;
  return { cls: meta.cls, spec: meta.talents.spec, level, equipment: meta.equipment };
}

function wornStack(player: PlayerRecord, slot: EquipSlot | null): InventoryEntry | null {
  const itemId = slot && player.equipment[slot];
  return slot && itemId ? newStack(itemId, 1, player.equipmentInstance[slot], player.equipmentRecipe[slot]) : null;
}

function wear(player: PlayerRecord, slot: EquipSlot, copy: ItemCopy | null): void {
  const { equipment, equipmentInstance, equipmentRecipe } = player;
  for (const worn of [equipment, equipmentInstance, equipmentRecipe]) delete worn[slot];
  if (copy) equipment[slot] = copy.itemId;
  if (copy?.instance) equipmentInstance[slot] = copy.instance;
  if (copy?.craftedRecipeId) equipmentRecipe[slot] = copy.craftedRecipeId;
}

/** Back into the bags, room or not. */
function takeOff(player: PlayerRecord, slot: EquipSlot): void {
  const worn = wornStack(player, slot);
  if (worn) addItemStacks(player.inventory, worn.itemId, 1, worn.instance, worn.craftedRecipeId);
  wear(player, slot, null);
}

function gearChanged(ctx: WorldContext, { meta, e }: Player, line: string, itemId: string): true {
  onInventoryChangedForQuests(ctx, meta);
  markDeedsDirty(ctx, e.id);
  recalcPlayer(ctx, e);
  logLine(ctx, e.id, LOG_GREEN, line, { item: itemNameOf(itemId) });
  return true;
}

export function equipInventoryItem(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  chosenSlot?: EquipSlot,
  slotIndex?: number,
): boolean {
  const who = ctx.resolve(pid);
  const item = itemDefs[itemId];
  if (!who || !isWearable(item) || !holdsItemAt(who.meta, itemId)) return false;
  const player = who.meta;
  if (!holdsItemAt(player, itemId, slotIndex)) return refuse(ctx, pid, itemMessages.notHeld);
  const wearer = wearerOf(who);
  const slot = chosenSlot ?? defaultEquipSlot(wearer, item);
  if (!slot) return false;
  const refusal = equipRefusal(wearer, item, slot);
  if (refusal) return refuse(ctx, pid, equipRefusalTexts[refusal], { level: itemRequiredLevel(item) });
  const otherHand = handSlotToClear(item, slot, player.equipment, wearer.cls, wearer.spec);
  const displaced = wornStack(player, otherHand);
  // The new item frees one cell; only a second item coming back needs another.
  if (displaced && player.equipment[slot] && !hasRoomFor(player, displaced))
    return refuse(ctx, pid, itemMessages.bagsFull);

  const copy = takeCopy(player, itemId, slotIndex);
  takeOff(player, slot);
  if (otherHand) takeOff(player, otherHand);
  wear(player, slot, copy);
  return gearChanged(ctx, who, itemMessages.equipped, itemId);
}

/** A piece moves from one hand to the other, and what was there takes its place, so that the bags need no room. */
export function swapHands(ctx: WorldContext, pid: Id, from: EquipSlot, to: EquipSlot): boolean {
  const who = ctx.resolve(pid);
  const moved = who && wornStack(who.meta, from);
  if (!who || !moved) return false;
  const { cls, spec } = wearerOf(who);
  const other = wornStack(who.meta, to);
  const fits = ({ itemId }: ItemCopy, slot: EquipSlot) => canEquipInSlot(cls, itemDefs[itemId], slot, spec);
  // Nobody gives away the only weapon that he strikes with.
  if (!fits(moved, to) || (other ? !fits(other, from) : from === 'mainhand')) return false;
  wear(who.meta, to, moved);
  wear(who.meta, from, other);
  return gearChanged(ctx, who, itemMessages.equipped, moved.itemId);
}

export function unequipItem(ctx: WorldContext, pid: Id, slot: EquipSlot): boolean {
  const who = ctx.resolve(pid);
  const worn = who && isEquipSlot(slot) ? wornStack(who.meta, slot) : null;
  if (!who || !worn) return false;
  if (!hasRoomFor(who.meta, worn)) return refuse(ctx, pid, itemMessages.bagsFull);
  takeOff(who.meta, slot);
  return gearChanged(ctx, who, itemMessages.unequipped, worn.itemId);
}

/** After a change of specialisation, which may have taken the right to a second weapon with it. */
export function revalidateOffhandForSpec(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  const item = who && wornItem(who.meta.equipment, 'offhand');
  if (!who || !item || canEquipInSlot(who.meta.cls, item, 'offhand', who.meta.talents.spec)) return;
  takeOff(who.meta, 'offhand');
  gearChanged(ctx, who, itemMessages.unequipped, item.id);
}

export function maybeAutoEquip(ctx: WorldContext, pid: Id, itemId: string): void {
  const who = ctx.resolve(pid);
  if (who && isClearUpgrade(wearerOf(who), itemDefs[itemId])) equipInventoryItem(ctx, pid, itemId);
}
