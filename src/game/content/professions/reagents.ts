// Which copies in the bags serve as a reagent, and in which order they go.
import { type InventoryEntry, isLocked } from '../items/item';
import { fineGradeOf } from '../items/materials';
import { craftProfessionPerks } from './crafts';
import type { RecipeDef, RecipeReagent } from './recipe';
import { type CraftSkills, isSpecialized } from './standing';

type Stacks = readonly InventoryEntry[];

export interface Crafter {
  name: string;
  craftSkills: CraftSkills;
}
export interface ReagentNeed extends RecipeReagent {
  selfSignedBonusApplied: boolean;
}
/** So many units from this stack. */
export interface ReagentDraw {
  stack: InventoryEntry;
  count: number;
}

function stacksServingAs(inventory: Stacks, itemId: string): InventoryEntry[] {
  const fine = fineGradeOf(itemId);
  return inventory.filter((stack) => stack.itemId === itemId || stack.itemId === fine);
}

export function countReagent(inventory: Stacks, itemId: string, lockedToo = false): number {
  return stacksServingAs(inventory, itemId).reduce(
    (sum, { count, instance }) => sum + (lockedToo || !isLocked(instance) ? count : 0),
    0,
  );
}

export function holdsReagents(inventory: Stacks, reagents: readonly RecipeReagent[], lockedToo = false): boolean {
  return reagents.every(({ itemId, count }) => countReagent(inventory, itemId, lockedToo) >= count);
}

/** What one craft takes from this crafter. A specialist saves a fifth, rounded up; his own signed goods one more. */
export function reagentNeeds(recipe: RecipeDef, inventory: Stacks, { name, craftSkills }: Crafter): ReagentNeed[] {
  const { professionId } = recipe;
  const discount = isSpecialized(craftSkills, professionId)
    ? craftProfessionPerks[professionId].materialDiscountPct
    : 0;
  return recipe.reagents.map(({ itemId, count }) => {
    const discounted = Math.max(1, count - Math.ceil(count * discount));
    const selfSignedBonusApplied =
      discounted > 1 && stacksServingAs(inventory, itemId).some(({ instance }) => instance?.signer === name);
    return { itemId, count: discounted - Number(selfSignedBonusApplied), selfSignedBonusApplied };
  });
}

/** Plain stacks first, then signed ones, then the fine grade; among equals the last in the bags. Never a locked one. */
export function planReagent(inventory: Stacks, { itemId, count }: RecipeReagent): ReagentDraw[] {
  const worth = (stack: InventoryEntry) => (stack.itemId === itemId ? 0 : 2) + (stack.instance ? 1 : 0);
  const stacks = stacksServingAs(inventory, itemId).filter(({ instance }) => !isLocked(instance));
  const draws: ReagentDraw[] = [];
  let owed = count;
  for (const stack of stacks.reverse().sort((a, b) => worth(a) - worth(b))) {
    if (owed <= 0) break;
    draws.push({ stack, count: Math.min(owed, stack.count) });
    owed -= stack.count;
  }
  return draws;
}

/** Takes what there is of them out of the list: ask `holdsReagents` first. */
export function takeReagents(inventory: InventoryEntry[], reagents: readonly RecipeReagent[]): ReagentDraw[] {
  return reagents.flatMap((reagent) => {
    const draws = planReagent(inventory, reagent);
    for (const { stack, count } of draws) {
      stack.count -= count;
      if (stack.count === 0) inventory.splice(inventory.indexOf(stack), 1);
    }
    return draws;
  });
}

/** Bags to try something out on. The instances are shared: a trial changes only counts. */
export function trialBags(inventory: Stacks): InventoryEntry[] {
  return inventory.map((stack) => ({ ...stack }));
}
