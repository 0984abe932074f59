// Stacks, worn gear and bags in a save.

import { riftGearFromPayload } from '../../content/instances/rifts/riftGear';
import { type InventoryEntry, ITEM_QUALITIES, type ItemInstance, isWearable } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { BAG_SOCKETS, stackSizeOf } from '../../content/items/stacks';
import { EQUIP_SLOTS } from '../../content/shared/constants';
import { isRecord } from '../../content/shared/records';
import { wholeOr0 } from '../economy/counters';
import { sanitizeInstancePayload } from '../items/sanitizeInstancePayload';
import {
  anyNumber,
  flag,
  idIn,
  isKey,
  type Keeper,
  key,
  listOf,
  mended,
  oneOf,
  optional,
  orNull,
  plain,
  recordOf,
  shape,
  TIMELESS,
  text,
  wholeBetween,
  wholeNumber,
} from './keepers';

export const itemId = idIn(itemDefs);

const itemInstance = mended(
  shape<ItemInstance>({
    signer: optional(text),
    boundTo: optional(plain((owner) => typeof owner === 'string' || Number.isInteger(owner))),
    bindOnTrade: optional(flag),
    locked: optional(flag),
    rolled: optional(
      shape<NonNullable<ItemInstance['rolled']>>({
        quality: optional(oneOf(ITEM_QUALITIES)),
        masterwork: optional(flag),
        stats: optional(recordOf(anyNumber)),
      }),
    ),
    enchant: optional(key),
    charges: optional(recordOf(wholeNumber)),
    // Made anew once it is known of which item it is.
    rift: optional(plain(isRecord)),
  }),
  (instance) => sanitizeInstancePayload(instance).payload,
);

/** A copy as its item allows it: undefined leaves a plain one. */
export function soundCopy(item: string, instance: ItemInstance | undefined): ItemInstance | undefined {
  return instance?.rift ? (riftGearFromPayload(item, instance, instance.boundTo) ?? undefined) : instance;
}

const stack = mended(
  shape<InventoryEntry>({
    itemId,
    count: wholeBetween(1, Number.MAX_SAFE_INTEGER),
    instance: optional(itemInstance),
    craftedRecipeId: optional(key),
  }),
  ({ instance, ...entry }) => {
    const copy = soundCopy(entry.itemId, instance);
    return copy ? { ...entry, instance: copy } : entry;
  },
);

/**
 * What lies in a bank is kept though this version doesn't know it: a later one, or the one before, may know it again.
 * A count out of range is brought into it.
 */
const bankStack = mended(
  shape<InventoryEntry>({
    itemId: plain((id) => isKey(id) && id !== ''),
    count: { save: (count) => count, load: (stored) => wholeOr0(stored) || 1 },
    instance: optional(itemInstance),
    craftedRecipeId: optional(key),
  }),
  ({ instance, ...entry }) => {
    const item = itemDefs[entry.itemId];
    const copy = item ? soundCopy(entry.itemId, instance) : instance;
    const count = item ? Math.min(entry.count, stackSizeOf(item)) : entry.count;
    return { ...entry, count, ...(copy && { instance: copy }) };
  },
);
export const bankStacks = listOf(bankStack);

/** Room is not asked about: who has more than his bags hold keeps it, and can add nothing until he makes some. */
export const stacks = listOf(stack);

export const equipment = recordOf(idIn(itemDefs, isWearable), oneOf(EQUIP_SLOTS));
export const equipmentInstances = recordOf(itemInstance, oneOf(EQUIP_SLOTS));

export const bagSockets: Keeper<(string | null)[]> = mended(
  listOf(orNull(idIn(itemDefs, (item) => item.kind === 'bag'))),
  (bags) => Array.from({ length: BAG_SOCKETS }, (_, socket) => bags[socket] ?? null),
);

/** A stored stack in its current form; undefined when it is none, or of an item that no longer exists. */
export function normalizeInventoryEntry(stored: unknown): InventoryEntry | undefined {
  return stack.load(stored, TIMELESS);
}
