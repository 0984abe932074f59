import type { CraftingStationType } from '../zones/assembly';

export interface RecipeReagent {
  itemId: string;
  count: number;
}

/** Both crafts must be the crafter's majors, each at this tier or above. */
export interface ComboRequirement {
  craftA: string;
  craftB: string;
  minTier: number;
}

export interface RecipeDef {
  id: string;
  professionId: string;
  resultItemId: string;
  resultCount: number;
  reagents: readonly RecipeReagent[];
  /** Decides when it can be trained and what it teaches. It never keeps anybody from crafting. */
  skillReq: number;
  /** Twice this is the copper that one craft costs. */
  itemLevelBudget: number;
  level: number;
  stationType?: CraftingStationType;
  /** Absent: everybody knows it. */
  acquisition?: readonly 'trainer'[];
  comboRequirement?: ComboRequirement;
}

/** Item id to count, in the order in which they are shown. */
export type ReagentCounts = Record<string, number>;

export function reagentsOf(counts: ReagentCounts): RecipeReagent[] {
  return Object.entries(counts).map(([itemId, count]) => ({ itemId, count }));
}

export type RecipeTerms = Omit<RecipeDef, 'id' | 'resultItemId' | 'resultCount' | 'reagents'>;

/** For writing recipe tables. */
export function recipe(resultItemId: string, terms: RecipeTerms, counts: ReagentCounts, resultCount = 1): RecipeDef {
  const { professionId, ...rest } = terms;
  return {
    id: `recipe_${resultItemId}`,
    professionId,
    resultItemId,
    resultCount,
    reagents: reagentsOf(counts),
    ...rest,
  };
}
