// What mounts, spirits and the codex add to a character.

import type { Kal7CodexCollection, Kal7ExpandedRequirement } from '../../../content/kal7/collections/codex';
import { kal7CodexCollectionForClass, kal7CodexCollections } from '../../../content/kal7/collections/codex';
import { kal7MountAlbum, kal7MountDef } from '../../../content/kal7/collections/mounts';
import { kal7SpiritAlbum, kal7SpiritDef } from '../../../content/kal7/collections/spirits';
import { kal7EquipmentById } from '../../../content/kal7/gear/equipment';
import type { Kal7Growth, Kal7MountState, Kal7SpiritState } from '../../../content/kal7/playerState';
import type { Kal7StatBonuses, Kal7StatKey } from '../../../content/kal7/statuses';

/**
 * One shape for spirits, mounts and codex, so that their sums can be added alike. A source without
 * speeds leaves them out, and they count as 0.
 */
export interface Kal7CollectionBonuses {
  readonly stats: Kal7StatBonuses;
  readonly penetrationBps: number;
  readonly moveSpeedBps?: number;
  readonly basicAttackSpeedBps?: number;
}

/**
 * Writes into sums and returns that same object, so a caller must hand in one it owns. A stat
 * missing on either side counts as 0: { maxHp: 5 } and { maxHp: 2, dodge: 3 } give { maxHp: 7,
 * dodge: 3 }.
 */
function addTo(sums: Kal7StatBonuses, added: Kal7StatBonuses): Kal7StatBonuses {
  for (const key in added) {
    const stat = key as Kal7StatKey;
    sums[stat] = (sums[stat] ?? 0) + (added[stat] ?? 0);
  }
  return sums;
}

/**
 * The equipped spirit gives its own stats, and the album adds its bonuses for all that were
 * discovered, equipped or not.
 */
export function kal7SpiritStatBonuses(state: Kal7SpiritState | undefined): Kal7CollectionBonuses {
  // Penetration is split off because it is totalled apart from the stats. Gathering the others
  // into a new object also keeps addTo from writing into the shared definition.
  const { penetrationBps = 0, ...stats } = kal7SpiritDef(state?.equippedSpiritId ?? '')?.stats ?? {};
  return { stats: addTo({ ...stats }, kal7SpiritAlbum.bonuses(state?.discovered ?? [])), penetrationBps };
}

/**
 * Built like the spirit's bonuses, but the two speeds are taken out and handed on by themselves,
 * so they never enter the stat sums.
 */
export function kal7MountStatBonuses(state: Kal7MountState | undefined): Kal7CollectionBonuses {
  const {
    moveSpeedBps = 0,
    basicAttackSpeedBps = 0,
    ...stats
  } = kal7MountDef(state?.equippedMountId ?? '')?.stats ?? {};
  return {
    stats: addTo({ ...stats }, kal7MountAlbum.bonuses(state?.discovered ?? [])),
    penetrationBps: 0,
    moveSpeedBps,
    basicAttackSpeedBps,
  };
}

export interface Kal7CodexContext extends Kal7Growth {
  classId: number;
  /** Absent: high enough for all. */
  level?: number;
  /** Pieces that wait in the reward ledger, by item id. */
  rewardItems?: Readonly<Record<string, number>>;
}

/**
 * The outer current and required are totals over all rows, fit for a progress bar; whether the
 * collection is completed is decided row by row.
 */
export interface Kal7CollectionProgress {
  collectionId: string;
  unlocked: boolean;
  completed: boolean;
  current: number;
  required: number;
  requirements: { requirement: Kal7ExpandedRequirement; current: number; required: number; complete: boolean }[];
}

export function codexCollectionProgress(collectionId: string, context: Kal7CodexContext): Kal7CollectionProgress {
  const collection = kal7CodexCollectionForClass(collectionId, context.classId);
  // An id that yields no collection for this class gives an empty, locked result instead of an
  // error, so callers needn't check first.
  if (!collection) {
    return { collectionId, unlocked: false, completed: false, current: 0, required: 0, requirements: [] };
  }
  const requirements = collection.requirements.map((requirement) => {
    const required = requirement.requiredCount;
    // Capped row by row, so a surplus in one can't hide a gap in another: 7 of 5 and 1 of 3 total
    // 6 of 8, not 8 of 8.
    const current = Math.min(required, kal7CodexRequirementProgress(collection, requirement, context));
    return { requirement, current, required, complete: current >= required };
  });
  // Progress is counted below the required level too; only unlocked and completed wait for it.
  const unlocked = context.level === undefined || context.level >= collection.requiredLevel;
  // The length check is needed because every() is true for an empty list, which would make a
  // collection without requirements complete and grant its bonuses.
  return {
    collectionId,
    unlocked,
    completed: unlocked && requirements.length > 0 && requirements.every((row) => row.complete),
    current: requirements.reduce((sum, row) => sum + row.current, 0),
    required: requirements.reduce((sum, row) => sum + row.required, 0),
    requirements,
  };
}

function kal7CodexRequirementProgress(
  collection: Kal7CodexCollection<Kal7ExpandedRequirement>,
  requirement: Kal7ExpandedRequirement,
  context: Kal7CodexContext,
): number {
  switch (requirement.kind) {
    case 'material':
      // Registered materials are kept per collection, so what was given to one doesn't count for
      // another that asks for the same.
      return context.kal7Codex?.registered[collection.id]?.[requirement.id] ?? 0;
    case 'mount':
      return context.kal7Mounts?.discovered?.includes(requirement.mountId) ? 1 : 0;
    case 'spirit':
      return context.kal7Spirits?.discovered?.includes(requirement.spiritId) ? 1 : 0;
    case 'equipment':
      return hasReached(requirement.itemId, context) ? 1 : 0;
  }
}

/** A piece is forged of the one before it, so its ranks aren't lost with it. */
function hasReached(itemId: number, { kal7EquipmentInstances = {}, rewardItems = {} }: Kal7CodexContext): boolean {
  const wanted = kal7EquipmentById(itemId);
  // Class and slot must match, and the rank must be at least the wanted one: rank 5 meets a demand
  // for rank 3, rank 2 doesn't. An unknown id on either side fails.
  const isSuccessor = (id: string) => {
    const item = kal7EquipmentById(Number(id));
    if (!wanted || item?.classId !== wanted.classId) return false;
    return item.equipSlot === wanted.equipSlot && item.catalogRank >= wanted.catalogRank;
  };
  // An id without an instance counts as whole, which lets pieces that exist only in the reward
  // ledger pass.
  const isWhole = (id: string) => !kal7EquipmentInstances[Number(id)]?.destroyed;
  // Being held is enough, worn or not. A ledger entry whose count has fallen to 0 is left out.
  const held = [
    ...Object.keys(kal7EquipmentInstances),
    ...Object.keys(rewardItems).filter((id) => rewardItems[id] > 0),
  ];
  return held.some((id) => isWhole(id) && isSuccessor(id));
}

/**
 * A collection gives all its bonuses or none; partial progress adds nothing.
 */
export function kal7CodexStatBonuses(context: Kal7CodexContext): Kal7CollectionBonuses {
  const stats: Kal7StatBonuses = {};
  for (const collection of kal7CodexCollections) {
    if (!codexCollectionProgress(collection.id, context).completed) continue;
    // Added one by one, so two bonuses to the same stat sum up instead of the later replacing the
    // earlier.
    for (const { stat, amount } of collection.bonuses) addTo(stats, { [stat]: amount });
  }
  return { stats, penetrationBps: 0 };
}
