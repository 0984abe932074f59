import { itemDefs } from '../game/content/items/itemDefs';
import { abilityIconRecipe, auraGroupRecipe, itemIconRecipe } from './derivedRecipes';
import { type IconRecipe, makeIconRecipe } from './recipe';
import { abilityIconRecipes } from './tables/abilityIconRecipes';
import { auraIconRecipes } from './tables/auraIconRecipes';
import { crestIconRecipes } from './tables/crestIconRecipes';
import { itemIconRecipes } from './tables/itemIconRecipes';
import type { RecipeTable } from './tables/recipeRows';

export const fallbackIconRecipe = makeIconRecipe('junk', 'silverWhite', ['sigil_rune']);

let furtherAbilities: RecipeTable = new Map();

/** Of another game in the same engine. */
export function addAbilityIconRecipes(recipes: RecipeTable): void {
  furtherAbilities = recipes;
}

const ofAbility = (id: string) => abilityIconRecipes.get(id) ?? furtherAbilities.get(id) ?? abilityIconRecipe(id);
const ofAura = (id: string) => auraIconRecipes.get(id) ?? ofAbility(id) ?? auraGroupRecipe(id);
/** A heroic piece shows the one that it was made from. */
const ofItem = (id: string) => itemIconRecipes.get(itemDefs[id]?.heroicOf ?? id) ?? itemIconRecipe(id);
const rulesByKind = new Map<string, (id: string) => IconRecipe | undefined>([
  ['ability', ofAbility],
  ['item', ofItem],
  ['crest', (id) => crestIconRecipes.get(id)],
]);

/** Never fails: an unknown kind is taken for an aura, an unknown id gets a grey rune. */
export const resolveIconRecipe = (kind: string, id: string): IconRecipe =>
  (rulesByKind.get(kind) ?? ofAura)(id) ?? fallbackIconRecipe;

/** Of an aura of that name, or of the ability that it comes from. */
export const hasAuraIconRecipe = (id: string): boolean =>
  auraIconRecipes.has(id) || abilityIconRecipes.has(id) || furtherAbilities.has(id);
