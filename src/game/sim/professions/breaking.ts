// Disenchanting and salvage: one copy leaves the bags, and materials come in its place.
import {
  type InventoryEntry,
  type ItemDef,
  type ItemInstance,
  isLocked,
  qualityOf,
  qualityRank,
} from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bagCapacity, newStack, stacksFit } from '../../content/items/stacks';
import {
  type BreakingYield,
  disenchantYield,
  isDisenchantable,
  isSalvageable,
  salvageYield,
} from '../../content/professions/breaking';
import { trialBags } from '../../content/professions/reagents';
import { CAST_DISENCHANTING, CAST_SALVAGING, type Id } from '../../content/shared/constants';
import { addItem, addItemInstance, takeOne } from '../items/bags';
import { bumpDeedStat } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { practiseEnchanting } from './enchanting';
import { beginItemWorkCast, finishItemWork, type ItemWork, plainestCopyAt } from './itemWork';
import { isBusy, paced, QUIETLY } from './work';

export type BreakingRefusal =
  'unknown_item' | 'busy' | 'not_disenchantable' | 'not_salvageable' | 'not_held' | 'locked' | 'no_bag_space';

export interface BreakingResult {
  ok: boolean;
  itemId: string;
  reason?: BreakingRefusal;
  materialItemId?: string;
  count?: number;
  secondaryItemId?: string;
  secondaryCount?: number;
}

interface Breaking {
  cast: string;
  event: 'disenchantResult' | 'salvageResult';
  kept: 'lastDisenchantResult' | 'lastSalvageResult';
  unfit(item: ItemDef): BreakingRefusal | null;
  yields(item: ItemDef, instance?: ItemInstance): { material: BreakingYield; secondary?: BreakingYield };
  afterwards(ctx: WorldContext, player: PlayerRecord, copy: Omit<InventoryEntry, 'count'>): void;
}

const DISENCHANTING: Breaking = {
  cast: CAST_DISENCHANTING,
  event: 'disenchantResult',
  kept: 'lastDisenchantResult',
  unfit: (item) => (isDisenchantable(item) ? null : 'not_disenchantable'),
  yields: (item) => disenchantYield(item),
  afterwards(ctx, player, { itemId, instance, craftedRecipeId }) {
    // What players have made teaches nothing, or making and breaking would be a school of its own.
    if (craftedRecipeId || instance?.signer || instance?.rolled?.masterwork) return;
    practiseEnchanting(ctx, player, qualityRank(qualityOf(itemDefs[itemId])) - qualityRank('common'));
  },
};

const SALVAGE: Breaking = {
  cast: CAST_SALVAGING,
  event: 'salvageResult',
  kept: 'lastSalvageResult',
  unfit: (item) => (isSalvageable(item) ? null : 'not_salvageable'),
  yields: (item, instance) => ({ material: salvageYield(item, instance?.rift) }),
  afterwards: (ctx, player) => bumpDeedStat(ctx, player.entityId, 'salvagesPerformed'),
};

function stackPin(stack: InventoryEntry | undefined): string {
  return stack ? JSON.stringify([stack.itemId, stack.instance, stack.craftedRecipeId]) : '';
}

/** The place in the bags of the copy to break, or why none can be. The copy that is tested is the one that is taken. */
function findCopy(how: Breaking, player: PlayerRecord, { itemId, bagSlot }: ItemWork): number | BreakingRefusal {
  const item = itemDefs[itemId];
  if (!item) return 'unknown_item';
  const index = bagSlot ?? plainestCopyAt(player.inventory, itemId);
  const stack = player.inventory[index];
  const unfit = how.unfit(item);
  if (unfit || stack?.itemId !== itemId) return unfit ?? 'not_held';
  if (isLocked(stack.instance)) return 'locked';

  const { material, secondary } = how.yields(item, stack.instance);
  const richest = [newStack(material.itemId, material.most)];
  if (secondary) richest.push(newStack(secondary.itemId, secondary.most, { bindOnTrade: true }));
  const afterwards = trialBags(player.inventory);
  takeOne(afterwards, index);
  return stacksFit(afterwards, bagCapacity(player.bags), richest) ? index : 'no_bag_space';
}

function breakCopy(ctx: WorldContext, how: Breaking, player: PlayerRecord, index: number): BreakingResult {
  const pid = player.entityId;
  const copy = takeOne(player.inventory, index);
  onInventoryChangedForQuests(ctx, player);
  const { material, secondary } = how.yields(itemDefs[copy.itemId], copy.instance);
  const roll = ({ least, most }: BreakingYield) => (least < most ? ctx.rng.int(least, most) : least);
  const result: BreakingResult = {
    ok: true,
    itemId: copy.itemId,
    materialItemId: material.itemId,
    count: roll(material),
  };
  addItem(ctx, pid, material.itemId, result.count, QUIETLY);
  if (secondary) {
    result.secondaryItemId = secondary.itemId;
    result.secondaryCount = roll(secondary);
    addItemInstance(ctx, pid, secondary.itemId, { bindOnTrade: true }, result.secondaryCount, QUIETLY);
  }
  how.afterwards(ctx, player, copy);
  return result;
}

function report(ctx: WorldContext, how: Breaking, player: PlayerRecord, result: BreakingResult): BreakingResult {
  player[how.kept] = result;
  ctx.emit({ type: how.event, ...result, pid: player.entityId });
  return result;
}

function startBreaking(ctx: WorldContext, how: Breaking, pid: Id, work: ItemWork): boolean {
  return paced(ctx, pid, (unit, player) => {
    const found = isBusy(unit) ? 'busy' : findCopy(how, player, work);
    if (typeof found === 'string') return report(ctx, how, player, { ok: false, itemId: work.itemId, reason: found });
    beginItemWorkCast(ctx, unit, how.cast, { ...work, targetPin: stackPin(player.inventory[found]) });
    return { ok: true };
  });
}

function completeBreaking(ctx: WorldContext, how: Breaking, unit: Entity, player: PlayerRecord): void {
  const work = finishItemWork(unit);
  const { itemId, bagSlot, targetPin } = work;
  const moved = bagSlot !== undefined && stackPin(player.inventory[bagSlot]) !== targetPin;
  const found = moved ? 'not_held' : findCopy(how, player, work);
  const result = typeof found === 'string' ? { ok: false, itemId, reason: found } : breakCopy(ctx, how, player, found);
  report(ctx, how, player, result);
}

export function startDisenchant(ctx: WorldContext, pid: Id, itemId: string, bagSlot?: number): boolean {
  return startBreaking(ctx, DISENCHANTING, pid, { itemId, bagSlot });
}

export function completeDisenchant(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  completeBreaking(ctx, DISENCHANTING, unit, player);
}

export function startSalvage(ctx: WorldContext, pid: Id, itemId: string, bagSlot?: number): boolean {
  return startBreaking(ctx, SALVAGE, pid, { itemId, bagSlot });
}

export function completeSalvage(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  completeBreaking(ctx, SALVAGE, unit, player);
}
