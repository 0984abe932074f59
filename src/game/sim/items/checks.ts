// How a command names a copy of an item.

import type { RiftGear } from '../../content/instances/rifts/riftGear';
import { ITEM_QUALITIES, type ItemInstance } from '../../content/items/item';
import type { ItemCopy } from '../../content/items/stacks';
import { type Check, either, flag, json, key, number, oneOf, optional, recordOf, shape, text } from '../world/checks';

const LONGEST_RIFT_GEAR = 2048; // characters of JSON

/** Each field needs a row here: a copy whose mark was dropped on the way would never be found in the bags. */
type ChecksOf<Shape> = { [Field in keyof Required<Shape>]: Check<Shape[Field] | undefined> };

const rolled: ChecksOf<NonNullable<ItemInstance['rolled']>> = {
  quality: optional(oneOf(ITEM_QUALITIES)),
  masterwork: optional(flag),
  stats: optional(recordOf(number)),
};
const instance: ChecksOf<ItemInstance> = {
  signer: optional(text),
  boundTo: optional(either(number, text)),
  bindOnTrade: optional(flag),
  locked: optional(flag),
  rolled: optional(shape(rolled)),
  enchant: optional(key),
  charges: optional(recordOf(number)),
  rift: optional(json<RiftGear>(LONGEST_RIFT_GEAR)),
};

export const itemInstance: Check<ItemInstance> = shape(instance);

const copy: ChecksOf<ItemCopy> = {
  itemId: key,
  instance: optional(itemInstance),
  craftedRecipeId: optional(key),
};
export const itemCopy = shape(copy) as Check<ItemCopy>;
export const bagRef = shape({ slotIndex: number, seen: optional(itemCopy) });
