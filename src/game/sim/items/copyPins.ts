// How a saved build knows the very copies that were worn.
import { isPlainRecord } from '../../content/classes/allocation';
import type { ItemInstance } from '../../content/items/item';
import { EQUIP_SLOTS, type EquipSlot } from '../../content/shared/constants';
import type { PlayerRecord } from '../world/playerRecord';

/** Tells one copy of an item from another. A lock is the player's note, not part of the item. */
export function itemPin(itemId: string, instance: ItemInstance | undefined): string {
  const sorted = (_key: string, value: unknown) =>
    isPlainRecord(value) ? Object.fromEntries(Object.entries(value).sort()) : value;
  return itemId + JSON.stringify({ ...instance, locked: undefined }, sorted);
}

export function wornPin(record: PlayerRecord, slot: EquipSlot): string | undefined {
  const itemId = record.equipment[slot];
  return itemId && itemPin(itemId, record.equipmentInstance[slot]);
}

/**
 * A copy has been changed, and his builds are to go on finding it. `slot`: where he wears it. A twin that he carried beside it
 * still answers to the old pin, and serves as many places as before.
 */
export function followCopy(record: PlayerRecord, from: string, to: string, slot?: EquipSlot): void {
  const worn = EQUIP_SLOTS.filter((each) => wornPin(record, each) === from).length;
  const carried = record.inventory.filter((entry) => itemPin(entry.itemId, entry.instance) === from);
  const twins = carried.reduce((sum, { count }) => sum + count, worn);
  for (const { gear = {} } of record.loadouts) {
    const places = EQUIP_SLOTS.filter((each) => gear[each]?.pin === from);
    const moved = slot && places.includes(slot) ? [slot] : places.slice(twins);
    for (const place of moved) Object.assign(gear[place] ?? {}, { pin: to });
  }
  record.wireRev += 1;
}
