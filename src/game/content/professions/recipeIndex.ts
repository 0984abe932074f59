export interface Recipe {
  id: string;
  resultItemId: string;
  level: number;
  reagents: { itemId: string; count: number }[];
}

/** Nothing can be crafted yet. */
export const recipeIndex: readonly Recipe[] = [];
