import { recipeById } from '../../content/professions/recipeIndex';
import { stationTypesInRange, teachingStationType, trainerFee, trainerState } from '../../content/professions/workshop';
import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import type { CraftingStation } from '../../content/zones/assembly';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { paced } from './work';

export type TrainRefusal =
  'train_already_known' | 'train_not_taught_here' | 'train_out_of_range' | 'train_tier_unmet' | 'train_cannot_afford';

export interface TrainResult {
  ok: boolean;
  recipeId: string;
  fee: number; // copper
  /** None for a recipe that doesn't exist. */
  reason?: TrainRefusal;
}

export function checkRecipeTraining(
  stations: readonly CraftingStation[],
  player: PlayerRecord,
  at: Point,
  recipeId: string,
): TrainResult {
  const recipe = recipeById(recipeId);
  if (!recipe) return { ok: false, recipeId, fee: 0 };
  const fee = trainerFee(recipe);
  const refused = (reason: TrainRefusal) => ({ ok: false, recipeId, fee, reason });
  const state = trainerState(recipe, player.knownRecipes, player.craftSkills);
  const stationType = teachingStationType(recipe);
  if (state === 'known') return refused('train_already_known');
  if (!state) return refused('train_not_taught_here');
  if (!stationType || !stationTypesInRange(stations, at).has(stationType)) return refused('train_out_of_range');
  if (state === 'locked') return refused('train_tier_unmet');
  return player.copper < fee ? refused('train_cannot_afford') : { ok: true, recipeId, fee };
}

export function trainRecipe(ctx: WorldContext, pid: Id, recipeId: string): boolean {
  return paced(ctx, pid, (unit, player) => {
    player.lastTrainResult = checkRecipeTraining(ctx.stationPlacements, player, unit.pos, recipeId);
    const { fee, ...result } = player.lastTrainResult;
    if (result.ok) {
      player.copper -= fee;
      player.knownRecipes.add(recipeId);
    }
    ctx.emit({ type: 'trainResult', ...result, pid });
    return result;
  });
}
