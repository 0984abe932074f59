// The cast that disenchanting, salvage and enchanting share, and how each finds the copy that it is about.
import { type InventoryEntry, isLocked } from '../../content/items/item';
import { WORK_SECONDS } from '../../content/professions/workshop';
import { type EquipSlot, isEquipSlot } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { beginWork } from './work';

export interface ItemWork {
  itemId: string;
  bagSlot?: number;
  enchantId?: string;
  equipSlot?: EquipSlot;
  confirmReplace?: boolean;
  /** What the target was when the cast began. Bags can be sorted in two seconds. */
  targetPin?: string;
}

function storeItemWork(unit: Entity, work: ItemWork): void {
  unit.enchantCastItemId = work.itemId;
  unit.enchantCastBagSlot = (work.bagSlot ?? -1) + 1;
  unit.enchantCastEnchantId = work.enchantId ?? '';
  unit.enchantCastEquipSlot = work.equipSlot ?? '';
  unit.enchantCastConfirmReplace = work.confirmReplace ?? false;
  unit.enchantCastTargetPin = work.targetPin ?? '';
}

export function beginItemWorkCast(ctx: WorldContext, unit: Entity, ability: string, work: ItemWork): void {
  storeItemWork(unit, work);
  beginWork(ctx, unit, ability, WORK_SECONDS.itemWork);
}

/** The work of the cast that has just ended; the unit forgets it. */
export function finishItemWork(unit: Entity): ItemWork {
  const work = {
    itemId: unit.enchantCastItemId,
    bagSlot: unit.enchantCastBagSlot > 0 ? unit.enchantCastBagSlot - 1 : undefined,
    enchantId: unit.enchantCastEnchantId,
    equipSlot: isEquipSlot(unit.enchantCastEquipSlot) ? unit.enchantCastEquipSlot : undefined,
    confirmReplace: unit.enchantCastConfirmReplace,
    targetPin: unit.enchantCastTargetPin,
  };
  storeItemWork(unit, { itemId: '' });
  return work;
}

/** The copy that he will miss least: a plain one, then one without an enchantment, of which a locked one goes last, then any. -1 for none. */
export function plainestCopyAt(inventory: readonly InventoryEntry[], itemId: string): number {
  const last = (wanted: (stack: InventoryEntry) => boolean) =>
    inventory.findLastIndex((stack) => stack.itemId === itemId && wanted(stack));
  const places = [
    last(({ instance }) => !instance),
    last(({ instance }) => !instance?.enchant && !isLocked(instance)),
    last(({ instance }) => !instance?.enchant),
    last(() => true),
  ];
  return places.find((index) => index >= 0) ?? -1;
}
