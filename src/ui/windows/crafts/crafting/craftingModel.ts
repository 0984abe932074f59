// Every figure in a recipe's row comes from the function that the world will ask when it is crafted.
import type { InventoryEntry } from '../../../../game/content/items/item';
import { itemDefs } from '../../../../game/content/items/itemDefs';
import { craftStationTypes } from '../../../../game/content/professions/crafts';
import { type Crafter, countReagent, planReagent, reagentNeeds } from '../../../../game/content/professions/reagents';
import type { ComboRequirement, RecipeDef, RecipeReagent } from '../../../../game/content/professions/recipe';
import {
  type AttunementCheck,
  checkAttunement,
  craftTier,
  skillGain,
} from '../../../../game/content/professions/standing';
import { craftSeconds, isCommissionEligible, maxCraftBatch } from '../../../../game/content/professions/workshop';
import type { CraftingStationType } from '../../../../game/content/zones/assembly';
import type { CraftingIdentity } from '../../../../game/sim/world/views';

export type Difficulty = 'full' | 'reduced' | 'minimal' | 'none';
const DIFFICULTY_BY_GAIN: Record<number, Difficulty> = { 0: 'none', 0.25: 'minimal', 0.5: 'reduced' };

export interface ReagentRow {
  itemId: string;
  required: number;
  have: number;
  satisfied: boolean;
  /** How many of those required would be of the fine grade. */
  fineSubstituted: number;
}

export interface RecipeRow {
  recipe: RecipeDef;
  reagents: ReagentRow[];
  comboRequirement?: ComboRequirement & {
    met: boolean | null;
    reason: AttunementCheck['reason'] | 'syncing';
    unmetCrafts: string[];
  };
  difficulty: Difficulty;
  station: { type: CraftingStationType; inRange: boolean } | null;
  commissionEligible: boolean;
  durationSec: number;
  /** Bag space and being busy are left to the world. */
  craftable: boolean;
  batchLimit: number;
}

export interface Workbench extends Crafter {
  inventory: readonly InventoryEntry[];
  identity: CraftingIdentity;
  /** In reach, the nearest first. */
  stations: ReadonlySet<CraftingStationType>;
}

export function reagentRow(
  inventory: readonly InventoryEntry[],
  { itemId, count: required }: RecipeReagent,
): ReagentRow {
  const have = countReagent(inventory, itemId);
  const satisfied = have >= required;
  const draws = satisfied ? planReagent(inventory, { itemId, count: required }) : [];
  const fineSubstituted = draws.reduce((sum, { stack, count }) => sum + (stack.itemId === itemId ? 0 : count), 0);
  return { itemId, required, have, satisfied, fineSubstituted };
}

function comboRow(requirement: ComboRequirement, { identity, craftSkills }: Workbench): RecipeRow['comboRequirement'] {
  if (!identity.synced) return { ...requirement, met: null, reason: 'syncing', unmetCrafts: [] };
  const { ok, reason, unmetCrafts } = checkAttunement(requirement, craftSkills, identity);
  return { ...requirement, met: ok, reason, unmetCrafts };
}

export function craftingWindowModel(recipes: readonly RecipeDef[], bench: Workbench): RecipeRow[] {
  const { inventory, craftSkills, identity, stations } = bench;
  return recipes.map((recipe) => {
    const reagents = reagentNeeds(recipe, inventory, bench).map((need) => reagentRow(inventory, need));
    const comboRequirement = recipe.comboRequirement && comboRow(recipe.comboRequirement, bench);
    const station = recipe.stationType ? { type: recipe.stationType, inRange: stations.has(recipe.stationType) } : null;
    const craftable =
      reagents.every(({ satisfied }) => satisfied) && comboRequirement?.met !== false && station?.inRange !== false;
    const gain = skillGain(craftSkills, identity, recipe.professionId, craftTier(recipe.skillReq));
    return {
      recipe,
      reagents,
      ...(comboRequirement && { comboRequirement }),
      difficulty: DIFFICULTY_BY_GAIN[gain] ?? 'full',
      station,
      commissionEligible: isCommissionEligible(itemDefs[recipe.resultItemId]),
      durationSec: craftSeconds(recipe),
      craftable,
      batchLimit: craftable ? maxCraftBatch(recipe, inventory, bench) : 0,
    };
  });
}

/** Which craft a player most likely means who hasn't chosen one. */
export function craftAtHand(recipes: readonly RecipeDef[], bench: Workbench): string | undefined {
  const [nearestStation] = bench.stations;
  const likelihood = ({ recipe: { professionId }, craftable }: RecipeRow) =>
    4 * Number(nearestStation !== undefined && craftStationTypes[professionId] === nearestStation) +
    2 * Number(craftable) +
    Number(professionId === bench.identity.activeArchetype);
  const [likeliest] = craftingWindowModel(recipes, bench).sort((a, b) => likelihood(b) - likelihood(a));
  return likeliest?.recipe.professionId;
}
