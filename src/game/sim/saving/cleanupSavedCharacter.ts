import { sameFields } from '../../content/items/item';
import { isRecord } from '../../content/shared/records';
import { TIMELESS } from './keepers';
import { normalizeInventoryEntry } from './keptGoods';
import { questLogEntry } from './keptQuests';

/** Quests that were taken out of the game, and leave no trace in old saves. */
const REMOVED_QUESTS: ReadonlySet<unknown> = new Set();

const listIn = (stored: unknown): unknown[] => (Array.isArray(stored) ? stored : []);
const soundStacks = (stored: unknown) => listIn(stored).flatMap((entry) => normalizeInventoryEntry(entry) ?? []);

/** A copy of a save without the quests and items that the game no longer has. */
export function cleanupSavedCharacter(stored: Record<string, unknown>): {
  changed: boolean;
  state: Record<string, unknown>;
} {
  const quests = {
    questLog: listIn(stored.questLog)
      .filter((entry) => isRecord(entry) && !REMOVED_QUESTS.has(entry.questId))
      .flatMap((entry) => questLogEntry.load(entry, TIMELESS) ?? []),
    questsDone: listIn(stored.questsDone).filter((id) => !REMOVED_QUESTS.has(id)),
  };
  const goods = {
    inventory: soundStacks(stored.inventory),
    ...(stored.vendorBuyback !== undefined && { vendorBuyback: soundStacks(stored.vendorBuyback) }),
  };
  const changed =
    Object.entries(quests).some(([field, list]) => list.length < listIn(stored[field]).length) ||
    Object.entries(goods).some(([field, list]) => !sameFields(list, stored[field]));
  return { changed, state: { ...stored, ...quests, ...goods } };
}
