// Putting an enchantment on a piece that is worn or carried. One that is there already goes only if he has said so.
import type { ItemInstance } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bagCapacity, newStack, stacksFit } from '../../content/items/stacks';
import { type EnchantDef, enchantDefs, replaceEnchantment, replaceRefusal } from '../../content/professions/enchants';
import { holdsReagents, takeReagents, trialBags } from '../../content/professions/reagents';
import { craftRole, roleLimits } from '../../content/professions/standing';
import { CAST_ENCHANTING_APPLY, type Id } from '../../content/shared/constants';
import { recalcPlayer } from '../combat/stats';
import { addItemInstance, takeOne } from '../items/bags';
import { followCopy, itemPin } from '../items/copyPins';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { practise } from './archetype';
import { beginItemWorkCast, finishItemWork, type ItemWork, plainestCopyAt } from './itemWork';
import { isBusy, paced, QUIETLY } from './work';

export type EnchantRefusal =
  | 'unknown_item'
  | 'unknown_enchant'
  | 'busy'
  | 'wrong_slot'
  | 'not_held'
  | 'already_enchanted'
  | 'same_enchant'
  | 'insufficient_materials'
  | 'no_bag_space';

export interface EnchantResult {
  ok: boolean;
  itemId: string;
  enchantId: string;
  reason?: EnchantRefusal;
}

interface Target {
  instance: ItemInstance | undefined;
  /** Absent for a worn piece. */
  bagIndex?: number;
}

/** Work above what his standing allows counts as the best that it does allow. */
export function practiseEnchanting(ctx: WorldContext, player: PlayerRecord, workTier: number): void {
  const { tier } = roleLimits[craftRole(player.archetype, 'enchanting')];
  practise(ctx, player, 'enchanting', Math.min(workTier, tier));
}

function findTarget(player: PlayerRecord, { itemId, equipSlot, confirmReplace }: ItemWork): Target | null {
  const { inventory, equipment, equipmentInstance } = player;
  if (equipSlot) return equipment[equipSlot] === itemId ? { instance: equipmentInstance[equipSlot] } : null;
  const enchanted = inventory.findIndex((stack) => stack.itemId === itemId && stack.instance?.enchant);
  const bagIndex = confirmReplace && enchanted >= 0 ? enchanted : plainestCopyAt(inventory, itemId);
  return bagIndex < 0 ? null : { instance: inventory[bagIndex].instance, bagIndex };
}

function checkEnchant(player: PlayerRecord, work: ItemWork): EnchantRefusal | { enchant: EnchantDef; target: Target } {
  const item = itemDefs[work.itemId];
  const enchant = enchantDefs.get(work.enchantId ?? '');
  if (!item) return 'unknown_item';
  if (!enchant) return 'unknown_enchant';
  if (item.slot !== enchant.itemSlot) return 'wrong_slot';
  const target = findTarget(player, work);
  if (!target) return 'not_held';
  const current = target.instance?.enchant;
  const stays = current && (work.confirmReplace ? replaceRefusal(current, enchant.id) : 'already_enchanted');
  if (stays) return stays;
  if (!holdsReagents(player.inventory, enchant.reagents)) return 'insufficient_materials';
  if (target.bagIndex === undefined) return { enchant, target };

  const afterwards = trialBags(player.inventory);
  takeOne(afterwards, target.bagIndex);
  takeReagents(afterwards, enchant.reagents);
  const enchanted = newStack(item.id, 1, replaceEnchantment(target.instance, enchant));
  return stacksFit(afterwards, bagCapacity(player.bags), [enchanted]) ? { enchant, target } : 'no_bag_space';
}

function performEnchant(ctx: WorldContext, unit: Entity, player: PlayerRecord, work: ItemWork): EnchantRefusal | null {
  const checked = checkEnchant(player, work);
  if (typeof checked === 'string') return checked;
  const { enchant, target } = checked;
  const instance = replaceEnchantment(target.instance, enchant);
  const carried = target.bagIndex === undefined ? null : takeOne(player.inventory, target.bagIndex);
  takeReagents(player.inventory, enchant.reagents);
  if (carried) {
    const { itemId, craftedRecipeId } = carried;
    addItemInstance(ctx, unit.id, itemId, instance, 1, { ...QUIETLY, movement: true, craftedRecipeId });
  } else if (work.equipSlot) {
    player.equipmentInstance[work.equipSlot] = instance;
    onInventoryChangedForQuests(ctx, player);
    recalcPlayer(ctx, unit);
  }
  followCopy(player, itemPin(work.itemId, target.instance), itemPin(work.itemId, instance), work.equipSlot);
  practiseEnchanting(ctx, player, enchant.tier);
  return null;
}

function report(ctx: WorldContext, player: PlayerRecord, work: ItemWork, reason: EnchantRefusal | null): EnchantResult {
  const result = { ok: !reason, itemId: work.itemId, enchantId: work.enchantId ?? '', ...(reason && { reason }) };
  player.lastEnchantResult = result;
  ctx.emit({ type: 'enchantResult', ...result, pid: player.entityId });
  return result;
}

export function startEnchant(ctx: WorldContext, pid: Id, work: ItemWork): boolean {
  return paced(ctx, pid, (unit, player) => {
    const checked = isBusy(unit) ? 'busy' : checkEnchant(player, work);
    if (typeof checked === 'string') return report(ctx, player, work, checked);
    beginItemWorkCast(ctx, unit, CAST_ENCHANTING_APPLY, { ...work, targetPin: checked.target.instance?.enchant });
    return { ok: true };
  });
}

export function completeEnchant(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const work = finishItemWork(unit);
  // He agreed to lose one enchantment, not whichever has taken its place since.
  const current = findTarget(player, work)?.instance?.enchant;
  const swapped = work.confirmReplace && current && current !== work.targetPin;
  report(ctx, player, work, swapped ? 'already_enchanted' : performEnchant(ctx, unit, player, work));
}
