// Materials made of others, and pieces forged of those before them.
import { kal7EquipmentById } from '../../../content/kal7/gear/equipment';
import { kal7EquipmentRecipeById, kal7MaterialRecipe } from '../../../content/kal7/growth/recipes';
import type { Kal7MaterialKey } from '../../../content/kal7/materials';
import type { Id } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import { completeKal7TutorialStep } from '../campaign/lessons';
import {
  addCurrency,
  addMaterial,
  addToLedger,
  currenciesOf,
  hasMaterials,
  ledgerCount,
  spendMaterials,
} from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { takeOff } from './enhancing';
import { equipKal7Item, ownsKal7Item, refreshKal7Gear } from './equipping';

export type Kal7CraftResult =
  | { ok: true; output: Kal7MaterialKey; count: number }
  | { ok: true; itemId: number; consumedItemId?: number }
  | {
      ok: false;
      code:
        | 'unknown-recipe'
        | 'no-materials'
        | 'no-copper'
        | 'wrong-class'
        | 'already-owned'
        | 'no-previous-item'
        | 'preview-pending'
        | 'no-darksteel';
    };

export function craftKal7Material(ctx: WorldContext, pid: Id, recipeId: string): Kal7CraftResult {
  const record = ctx.players.get(pid);
  const recipe = kal7MaterialRecipe(recipeId);
  if (!record) return { ok: false, code: 'unknown-recipe' };
  if (!recipe) return craftKal7Equipment(ctx, pid, recipeId);
  if (!hasMaterials(record, recipe.materials)) return { ok: false, code: 'no-materials' };
  if (record.copper < recipe.copperCost) return { ok: false, code: 'no-copper' };
  spendMaterials(record, recipe.materials);
  record.copper -= recipe.copperCost;
  addMaterial(record, recipe.output, recipe.outputCount);
  markKal7StateChanged(record);
  completeKal7TutorialStep(record, 'craft-item');
  return { ok: true, output: recipe.output, count: recipe.outputCount };
}

export function craftKal7Equipment(ctx: WorldContext, pid: Id, recipeId: string): Kal7CraftResult {
  const who = ctx.resolve(pid);
  const recipe = kal7EquipmentRecipeById(recipeId);
  const item = recipe && kal7EquipmentById(recipe.itemId);
  if (!who || !recipe || !item) return { ok: false, code: 'unknown-recipe' };
  const { meta: record } = who;
  const { itemId, previousItemId, metal, metalCount, darksteelCost } = recipe;
  if (item.classId !== record.kal7ClassId) return { ok: false, code: 'wrong-class' };
  if (ownsKal7Item(record, itemId)) return { ok: false, code: 'already-owned' };
  if (previousItemId && !ownsKal7Item(record, previousItemId)) return { ok: false, code: 'no-previous-item' };
  const previous = previousItemId ? record.kal7EquipmentInstances?.[previousItemId] : undefined;
  if (previous?.pendingRoll) return { ok: false, code: 'preview-pending' };
  if (!hasMaterials(record, { [metal]: metalCount })) return { ok: false, code: 'no-materials' };
  if (currenciesOf(record).darksteel < darksteelCost) return { ok: false, code: 'no-darksteel' };

  const wasWorn = previousItemId !== undefined && record.kal7Equipment?.[item.equipSlot] === previousItemId;
  spendMaterials(record, { [metal]: metalCount });
  addCurrency(record, 'darksteel', -darksteelCost);
  const { [previousItemId ?? -1]: _, ...others } = record.kal7EquipmentInstances ?? {};
  record.kal7EquipmentInstances = {
    ...others,
    [itemId]: { ...previous, itemId, enhancement: previous?.enhancement ?? 0 },
  };
  if (previousItemId) {
    const waiting = ledgerCount(record, 'items', String(previousItemId));
    if (waiting > 0) addToLedger(record, 'items', String(previousItemId), -waiting);
  }
  if (wasWorn && previousItemId) {
    // Who isn't ready for the new piece yet stands without one.
    takeOff(record, previousItemId);
    equipKal7Item(ctx, pid, itemId);
  }
  // The codex counts what he owns, worn or not.
  refreshKal7Gear(ctx, record);
  markKal7StateChanged(record);
  return { ok: true, itemId, ...(previousItemId && { consumedItemId: previousItemId }) };
}
