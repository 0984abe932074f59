// Making things. A batch is a chain of casts, and each of them is checked anew when it ends.
import {
  type InventoryEntry,
  type ItemInstance,
  type ItemQuality,
  type ItemStats,
  isWearable,
  qualityOf,
  qualityRank,
} from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { bagCapacity, newStack, stacksFit } from '../../content/items/stacks';
import { MASTERWORK_CHANCE, masterworkChance, masterworkStats } from '../../content/professions/masterwork';
import { holdsReagents, reagentNeeds, takeReagents, trialBags } from '../../content/professions/reagents';
import type { RecipeDef } from '../../content/professions/recipe';
import { recipeById } from '../../content/professions/recipeIndex';
import { checkAttunement, craftTier } from '../../content/professions/standing';
import {
  craftFee,
  craftSeconds,
  isCommissionEligible,
  knowsRecipe,
  maxCraftBatch,
  stationTypesInRange,
} from '../../content/professions/workshop';
import { CAST_CRAFTING, type Id } from '../../content/shared/constants';
import { killXp } from '../../content/shared/formulas';
import { clamp } from '../../content/shared/numbers';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { grantExperience } from '../combat/experience';
import { addItem, addItemInstance } from '../items/bags';
import { bumpDeedStat, markVisited } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { practise, zoneMatesOf } from './archetype';
import { professionMessages } from './messages';
import { beginWork, isBusy, KILL_XP_SHARE, paced, QUIETLY } from './work';

export type CraftRefusal =
  | 'unknown_recipe'
  | 'busy'
  | 'station_required'
  | 'combo_requirement_unmet'
  | 'recipe_not_learned'
  | 'locked'
  | 'insufficient_materials'
  | 'no_bag_space';
type Variance = 'better' | 'worse' | 'even';

export interface CraftResult {
  ok: boolean;
  recipeId: string;
  reason?: CraftRefusal;
  itemId?: string;
  count?: number;
  quality?: ItemQuality;
  selfSignedBonusApplied?: boolean;
  masterwork?: boolean;
  commission?: boolean;
  variance?: Variance;
}

interface Batch {
  recipe: RecipeDef;
  commission: boolean;
  /** Counting the running craft. */
  remaining: number;
  total: number;
}

/** The share of a jack of all trades' work that comes out better than usual, and the share that comes out worse. */
const VARIANCE_SHARE = 0.2;

function isSignedQuality(quality: ItemQuality): boolean {
  return qualityRank(quality) >= qualityRank('rare');
}

export function activeMobileStationCraft(ctx: WorldContext, { mobileStation }: PlayerRecord): string | null {
  return mobileStation && ctx.time < mobileStation.expiresAt ? mobileStation.craftId : null;
}

/** What one craft puts into the bags: with `stats`, its first copy is a masterwork. */
function productsOf(recipe: RecipeDef, signer: string, commission: boolean, stats: ItemStats | null): InventoryEntry[] {
  const item = itemDefs[recipe.resultItemId];
  const bound = commission && isCommissionEligible(item) ? { bindOnTrade: true } : undefined;
  const copies = (count: number, instance?: ItemInstance) =>
    count > 0 ? [newStack(item.id, count, instance, isWearable(item) ? recipe.id : undefined)] : [];
  if (!stats) return copies(recipe.resultCount, isSignedQuality(qualityOf(item)) ? { signer, ...bound } : bound);
  const masterwork = { signer, rolled: { masterwork: true, stats }, ...bound };
  return [...copies(1, masterwork), ...copies(recipe.resultCount - 1, bound)];
}

export function checkCraft(
  ctx: WorldContext,
  unit: Entity,
  player: PlayerRecord,
  recipe: RecipeDef,
  commission = false,
): CraftRefusal | null {
  const { inventory, craftSkills, archetype } = player;
  const stations = stationTypesInRange(ctx.stationPlacements, unit.pos, activeMobileStationCraft(ctx, player));
  if (recipe.stationType && !stations.has(recipe.stationType)) return 'station_required';
  if (!checkAttunement(recipe.comboRequirement, craftSkills, archetype).ok) return 'combo_requirement_unmet';
  if (!knowsRecipe(recipe, player.knownRecipes)) return 'recipe_not_learned';
  const needs = reagentNeeds(recipe, inventory, player);
  if (!holdsReagents(inventory, needs))
    return holdsReagents(inventory, needs, true) ? 'locked' : 'insufficient_materials';

  // Room for whichever way the roll goes, so that no masterwork is lost to full bags.
  const afterwards = trialBags(inventory);
  takeReagents(afterwards, needs);
  const fits = (stats: ItemStats | null) =>
    stacksFit(afterwards, bagCapacity(player.bags), productsOf(recipe, player.name, commission, stats));
  return fits(null) && fits(masterworkStats(recipe, archetype)) ? null : 'no_bag_space';
}

function drawVariance(ctx: WorldContext): Variance {
  const draw = ctx.rng.next();
  if (draw < VARIANCE_SHARE) return 'worse';
  return draw < 1 - VARIANCE_SHARE ? 'even' : 'better';
}

export function performCraft(
  ctx: WorldContext,
  unit: Entity,
  player: PlayerRecord,
  recipe: RecipeDef,
  commission = false,
): CraftResult {
  const reason = checkCraft(ctx, unit, player, recipe, commission);
  if (reason) return { ok: false, recipeId: recipe.id, reason };

  player.copper = Math.max(0, player.copper - craftFee(recipe));
  const needs = reagentNeeds(recipe, player.inventory, player);
  const used = takeReagents(player.inventory, needs);
  onInventoryChangedForQuests(ctx, player);

  const variance = player.archetype.isJackOfAllTrades ? drawVariance(ctx) : undefined;
  const luck = variance === 'better' ? MASTERWORK_CHANCE.luckyJack : 0;
  const chance = Math.min(MASTERWORK_CHANCE.most, masterworkChance(recipe, player.craftSkills, used) + luck);
  const stats = ctx.rng.chance(chance) && variance !== 'worse' ? masterworkStats(recipe, player.archetype) : null;
  const products = productsOf(recipe, player.name, commission, stats);
  for (const { itemId, count, instance, craftedRecipeId } of products) {
    if (instance) addItemInstance(ctx, unit.id, itemId, instance, count, { ...QUIETLY, craftedRecipeId });
    else addItem(ctx, unit.id, itemId, count, { ...QUIETLY, craftedRecipeId });
  }

  const gained = practise(ctx, player, recipe.professionId, craftTier(recipe.skillReq));
  const experience = Math.round(gained * killXp(recipe.level, unit.level) * KILL_XP_SHARE);
  if (experience > 0) grantExperience(ctx, unit.id, experience);
  return {
    ok: true,
    recipeId: recipe.id,
    itemId: recipe.resultItemId,
    count: recipe.resultCount,
    quality: qualityOf(itemDefs[recipe.resultItemId]),
    selfSignedBonusApplied: needs.some((need) => need.selfSignedBonusApplied),
    ...(stats && { masterwork: true }),
    ...(products[0].instance?.bindOnTrade && { commission: true }),
    ...(variance && { variance }),
  };
}

function recordCraftProgress(
  ctx: WorldContext,
  pid: Id,
  recipe: RecipeDef,
  { masterwork, quality }: CraftResult,
): void {
  bumpDeedStat(ctx, pid, 'craftsPerformed');
  if (recipe.stationType) bumpDeedStat(ctx, pid, 'hubCraftsPerformed');
  if (masterwork) {
    bumpDeedStat(ctx, pid, 'masterworksCrafted');
    markVisited(ctx, pid, 'masterwork:first');
    markVisited(ctx, pid, `masterwork:${recipe.professionId}`);
  }
  if (quality && isSignedQuality(quality)) markVisited(ctx, pid, `craft_rare:${recipe.professionId}`);
}

function report(ctx: WorldContext, player: PlayerRecord, result: CraftResult): CraftResult {
  const { selfSignedBonusApplied, commission, variance, ...told } = result;
  player.lastCraftResult = result;
  ctx.emit({ type: 'craftResult', ...told, pid: player.entityId });
  return result;
}

function announceMasterwork(ctx: WorldContext, player: PlayerRecord, { id, resultItemId }: RecipeDef): void {
  const pid = player.entityId;
  player.lastMasterwork = { recipeId: id, itemId: resultItemId, crafter: pid };
  ctx.emit({ type: 'masterwork', ...player.lastMasterwork, pid });
  const text = fillPlaceholders(professionMessages.masterwork, { player: player.name, item: itemNameOf(resultItemId) });
  for (const other of zoneMatesOf(ctx, pid)) ctx.notice(other, text);
}

function beginCraftCast(ctx: WorldContext, unit: Entity, { recipe, commission, remaining, total }: Batch): void {
  unit.craftCastRecipeId = recipe.id;
  unit.craftCastCommission = commission;
  unit.craftCastBatchRemaining = remaining;
  unit.craftCastBatchTotal = total;
  beginWork(ctx, unit, CAST_CRAFTING, craftSeconds(recipe));
}

export function craftItem(ctx: WorldContext, pid: Id, recipeId: string, commission = false, count = 1): boolean {
  return paced(ctx, pid, (unit, player) => {
    const recipe = recipeById(recipeId);
    const reason = isBusy(unit) ? 'busy' : recipe && checkCraft(ctx, unit, player, recipe, commission);
    if (reason || !recipe) return report(ctx, player, { ok: false, recipeId, reason: reason ?? 'unknown_recipe' });
    const total = clamp(Math.floor(count), 1, maxCraftBatch(recipe, player.inventory, player));
    beginCraftCast(ctx, unit, { recipe, commission, remaining: total, total });
    return { ok: true };
  });
}

export function completeCraft(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const { craftCastRecipeId: recipeId, craftCastCommission: commission, craftCastBatchTotal: total } = unit;
  const remaining = unit.craftCastBatchRemaining - 1;
  unit.craftCastRecipeId = '';
  unit.craftCastCommission = false;
  unit.craftCastBatchRemaining = unit.craftCastBatchTotal = 0;

  const recipe = recipeById(recipeId);
  const result = report(
    ctx,
    player,
    recipe ? performCraft(ctx, unit, player, recipe, commission) : { ok: false, recipeId, reason: 'unknown_recipe' },
  );
  if (!recipe || !result.ok) return;
  recordCraftProgress(ctx, unit.id, recipe, result);
  if (result.masterwork) announceMasterwork(ctx, player, recipe);
  if (remaining <= 0 || unit.dead || isBusy(unit)) return;

  const reason = checkCraft(ctx, unit, player, recipe, commission);
  if (reason) report(ctx, player, { ok: false, recipeId, reason });
  else beginCraftCast(ctx, unit, { recipe, commission, remaining, total });
}
