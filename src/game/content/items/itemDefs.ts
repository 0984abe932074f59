import { mobTemplates } from '../zones/allMobs';
import { buildHeroicLootItems } from './heroic';
import type { ItemDef } from './item';
import { baseItems } from './tables/baseItems';
import { reliquaryItems } from './tables/delveItems';
import { farZoneItems } from './tables/farZoneItems';
import { deathlessArmourItems, epicJewelleryItems, heroicDungeonItems } from './tables/heroicDungeonItems';
import { interactableTexts } from './tables/interactableTexts';
import { mirefenItems } from './tables/mirefenItems';
import { professionItems } from './tables/professionItems';
import { riftRewardItems } from './tables/riftItems';
import { templeItems } from './tables/templeItems';
import { thornpeakItems } from './tables/thornpeakItems';
import { warfareGear } from './tables/warfareItems';
import { wildheartItems } from './tables/wildheartItems';

function joinItemTables(...tables: Record<string, ItemDef>[]): Record<string, ItemDef> {
  // No prototype: ids come from commands and saves, and "constructor" must not be an item.
  const all: Record<string, ItemDef> = Object.assign(Object.create(null), ...tables);
  for (const [id, { deny, enough }] of Object.entries(interactableTexts)) {
    const item = all[id];
    if (item) all[id] = { ...item, pickupDeny: deny, pickupEnough: enough };
  }
  // Last, so that a variant has all that its base has.
  return Object.assign(all, buildHeroicLootItems(all, mobTemplates));
}

export const itemDefs: Readonly<Record<string, ItemDef>> = joinItemTables(
  baseItems,
  professionItems,
  mirefenItems,
  thornpeakItems,
  farZoneItems,
  templeItems,
  wildheartItems,
  heroicDungeonItems,
  deathlessArmourItems,
  epicJewelleryItems,
  reliquaryItems,
  riftRewardItems,
  warfareGear,
);

/** The English name; an unknown item goes by its id. */
export function itemNameOf(itemId: string): string {
  return itemDefs[itemId]?.name ?? itemId;
}
