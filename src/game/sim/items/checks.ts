// How a command names a copy of an item.
import { ITEM_QUALITIES, type ItemInstance } from '../../content/items/item';
import type { RiftGear } from '../../content/shared/later';
import { type Check, either, flag, json, key, number, oneOf, optional, recordOf, shape, text } from '../world/checks';

const LONGEST_RIFT_GEAR = 2048; // characters of JSON

export const bagRef = shape({ slotIndex: number });

export const itemInstance: Check<ItemInstance> = shape({
  signer: optional(text),
  boundTo: optional(either(number, text)),
  bindOnTrade: optional(flag),
  locked: optional(flag),
  rolled: optional(
    shape({ quality: optional(oneOf(ITEM_QUALITIES)), masterwork: optional(flag), stats: optional(recordOf(number)) }),
  ),
  enchant: optional(key),
  charges: optional(recordOf(number)),
  rift: optional(json<RiftGear>(LONGEST_RIFT_GEAR)),
});
