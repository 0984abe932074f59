import { gearStatBudget, spreadStatBudget } from '../items/budget';
import { ITEM_QUALITIES, type ItemStats, isWearable, qualityOf, qualityRank } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { harvestComponents } from '../items/materials';
import type { ReagentDraw } from './reagents';
import type { RecipeDef } from './recipe';
import { type CraftSkills, craftRole, craftTier, isSpecialized, roleLimits, type Standing } from './standing';

export const MASTERWORK_CHANCE = {
  base: 0.02,
  perTierAbove: 0.02,
  signedReagent: 0.03,
  specialized: 0.03,
  fineMaterial: 0.01,
  pristineMaterial: 0.02,
  luckyJack: 0.03,
  most: 0.15,
};

/**
 * What a masterwork has over the plain piece: the step to the next quality's budget, spread over the piece's own
 * stats. Null where there can be none, for the piece's sake or for the crafter's standing.
 */
export function masterworkStats(recipe: RecipeDef, standing: Standing): ItemStats | null {
  const item = itemDefs[recipe.resultItemId];
  const ceiling = roleLimits[craftRole(standing, recipe.professionId)].masterwork;
  if (!isWearable(item) || !ceiling || qualityRank(qualityOf(item)) >= qualityRank(ceiling)) return null;
  const finer = { ...item, quality: ITEM_QUALITIES[qualityRank(qualityOf(item)) + 1] };
  const step = Math.max(1, gearStatBudget(finer, recipe.level) - gearStatBudget(item, recipe.level));
  const gains = Object.entries(spreadStatBudget({ ...item.stats, armor: undefined }, step)).filter(([, by]) => by > 0);
  return gains.length > 0 ? Object.fromEntries(gains) : null;
}

function materialBonus({ stack: { itemId } }: ReagentDraw): number {
  if (Object.values(harvestComponents).some(({ specimenId }) => specimenId === itemId))
    return MASTERWORK_CHANCE.pristineMaterial;
  return itemId.startsWith('fine_') ? MASTERWORK_CHANCE.fineMaterial : 0;
}

/** `used` is what the craft takes from the bags; of its materials the best counts. */
export function masterworkChance(recipe: RecipeDef, skills: CraftSkills, used: readonly ReagentDraw[]): number {
  const { base, perTierAbove, signedReagent, specialized, most } = MASTERWORK_CHANCE;
  const tiersAbove = Math.max(0, craftTier(skills.get(recipe.professionId)) - craftTier(recipe.skillReq));
  return Math.min(
    most,
    base +
      tiersAbove * perTierAbove +
      (used.some(({ stack }) => stack.instance?.signer) ? signedReagent : 0) +
      (isSpecialized(skills, recipe.professionId) ? specialized : 0) +
      Math.max(0, ...used.map(materialBonus)),
  );
}
