// The terms of a craft that world and windows must agree on: where, how long, for how much, and who may learn it.

import type { InventoryEntry } from '../items/item';
import { type ItemDef, type ItemKind, isWearable } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { distXZ, type Point } from '../shared/geometry';
import type { CraftingStation, CraftingStationType } from '../zones/assembly';
import { craftStationTypes } from './crafts';
import { type Crafter, holdsReagents, reagentNeeds, takeReagents, trialBags } from './reagents';
import type { RecipeDef } from './recipe';
import { type CraftSkills, craftTier } from './standing';

export const STATION_REACH = 20; // yards
export const MAX_BATCH = 50; // crafts
export const WORK_SECONDS = { consumable: 2, craft: 3, itemWork: 2, recharge: 3 };
const CONSUMABLES: readonly ItemKind[] = ['food', 'drink', 'potion', 'elixir'];
const TRAINER_FEES = [0, 500, 2500, 10_000, 25_000]; // copper, by tier

/** A station in the field counts for crafting, never for training. */
export function stationTypesInRange(
  stations: readonly CraftingStation[],
  at: Point,
  mobileStationCraft: string | null = null,
): Set<CraftingStationType> {
  const types = new Set(stations.filter(({ pos }) => distXZ(pos, at) <= STATION_REACH).map(({ type }) => type));
  const mobile = mobileStationCraft && craftStationTypes[mobileStationCraft];
  return mobile ? types.add(mobile) : types;
}

export function craftSeconds({ resultItemId }: RecipeDef): number {
  return CONSUMABLES.includes(itemDefs[resultItemId]?.kind) ? WORK_SECONDS.consumable : WORK_SECONDS.craft;
}

export function craftFee({ itemLevelBudget }: RecipeDef): number {
  return Math.max(0, Math.ceil(2 * itemLevelBudget));
}

export function isCommissionEligible(item: ItemDef | undefined): boolean {
  return isWearable(item);
}

/** How many times in a row the bags allow it. Each round is worked out anew: signed goods run out on the way. */
export function maxCraftBatch(recipe: RecipeDef, inventory: readonly InventoryEntry[], crafter: Crafter): number {
  const bags = trialBags(inventory);
  for (let rounds = 0; rounds < MAX_BATCH; rounds++) {
    const needs = reagentNeeds(recipe, bags, crafter);
    if (!holdsReagents(bags, needs)) return rounds;
    takeReagents(bags, needs);
  }
  return MAX_BATCH;
}

export function isTaught({ acquisition }: RecipeDef): boolean {
  return acquisition?.includes('trainer') ?? false;
}

export function knowsRecipe(recipe: RecipeDef, learnt: ReadonlySet<string>): boolean {
  return !isTaught(recipe) || learnt.has(recipe.id);
}

/** A pair's recipe is made anywhere, and taught at the station of its craft. */
export function teachingStationType(recipe: RecipeDef): CraftingStationType | undefined {
  return recipe.stationType ?? craftStationTypes[recipe.professionId];
}

export function trainerFee({ skillReq }: RecipeDef): number {
  return TRAINER_FEES[Math.min(craftTier(skillReq), TRAINER_FEES.length - 1)];
}

export type TrainerState = 'teachable' | 'locked' | 'known';

/** Null for a recipe that no trainer teaches. */
export function trainerState(recipe: RecipeDef, learnt: ReadonlySet<string>, skills: CraftSkills): TrainerState | null {
  if (!isTaught(recipe)) return null;
  if (learnt.has(recipe.id)) return 'known';
  return craftTier(skills.get(recipe.professionId)) >= craftTier(recipe.skillReq) ? 'teachable' : 'locked';
}
