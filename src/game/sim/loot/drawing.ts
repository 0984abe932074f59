// How one entry or group of a loot table is drawn, and what a heroic run makes of it.

import { heroicItemId } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { itemLevel } from '../../content/items/levels';
import type { LootEntry } from '../../content/zones/mob';
import { instanceAt } from '../instances/copies';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** At most one entry, by its share. What is there already leaves its share to the others. */
export function pickFromGroup(
  draw: number,
  group: readonly LootEntry[],
  dropped?: ReadonlySet<string>,
): LootEntry | undefined {
  const shareOf = (entries: readonly LootEntry[]) => entries.reduce((sum, { chance }) => sum + chance, 0);
  const open = dropped ? group.filter(({ itemId }) => !itemId || !dropped.has(itemId)) : group;
  const scaled = open.length < group.length ? (draw * shareOf(open)) / shareOf(group) : draw;
  let sum = 0;
  return open.find(({ chance }) => {
    sum += chance;
    return scaled < sum;
  });
}

/** It was killed in a heroic run, and belongs to it. */
export function isHeroicCorpse(ctx: WorldContext, corpse: Entity): boolean {
  const copy = instanceAt(ctx, corpse.pos);
  return copy?.difficulty === 'heroic' && copy.mobIds.includes(corpse.id);
}

/** The piece that a heroic run drops in place of this one, if it is the better. */
export function heroicUpgrade(itemId: string): string {
  const [base, variant] = [itemDefs[itemId], itemDefs[heroicItemId(itemId)]];
  return base && variant && (itemLevel(variant) ?? 0) > (itemLevel(base) ?? 0) ? variant.id : itemId;
}
