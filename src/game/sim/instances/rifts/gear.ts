// Spending essence and gems on a piece of rift gear.

import { riftEssenceItem } from '../../../content/instances/riftItems';
import {
  isRiftGem,
  RIFT_ENCHANT_COST,
  type RiftGear,
  type RiftGearAction,
  type RiftGearRefusal,
  type RiftGearResult,
  recomputeRiftGearStats,
  secondaryOf,
  upgradeCost,
} from '../../../content/instances/rifts/riftGear';
import { type InventoryEntry, type ItemInstance, type PrimaryStat, primaryStatKeys } from '../../../content/items/item';
import { itemNameOf } from '../../../content/items/itemDefs';
import type { Id } from '../../../content/shared/constants';
import { countItem, removeItem } from '../../items/bags';
import { followCopy, itemPin } from '../../items/copyPins';
import { LOG_GREEN, logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { riftMessages as text } from './messages';

interface Work {
  ctx: WorldContext;
  pid: Id;
  itemId: string;
  instance: ItemInstance;
  gear: RiftGear;
}

const sentences: Partial<Record<RiftGearRefusal, string>> = {
  not_rift_gear: text.notRiftGear,
  max_upgrade: text.fullyUpgraded,
  insufficient_essence: text.needsEssence,
  invalid_stat: text.invalidStat,
  invalid_gem: text.invalidGem,
  sockets_full: text.socketsFull,
};

/** Finds the piece that is meant, in the bags, and puts `work` to it; what it answers instead of a result is why not. */
function onPiece(
  ctx: WorldContext,
  pid: Id,
  action: RiftGearAction,
  itemId: string,
  slotIndex: number | undefined,
  work: (piece: Work) => RiftGearResult | { reason: RiftGearRefusal; count?: number },
): RiftGearResult {
  const no = (reason: RiftGearRefusal, count?: number): RiftGearResult => {
    const sentence = sentences[reason];
    if (sentence) refuse(ctx, pid, sentence, { count });
    return { ok: false, action, itemId, reason };
  };
  const who = ctx.resolve(pid);
  if (who?.e.dead) return no('dead');
  if (!who) return no('not_found');
  const isMeant = (entry: InventoryEntry, index: number) =>
    entry.itemId === itemId && (slotIndex === undefined ? entry.instance?.rift !== undefined : index === slotIndex);
  const instance = who.meta.inventory.find(isMeant)?.instance;
  if (!instance?.rift) return no('not_rift_gear');
  const pin = itemPin(itemId, instance);
  const done = work({ ctx, pid, itemId, instance, gear: instance.rift });
  if ('reason' in done && !('ok' in done)) return no(done.reason, done.count);
  recomputeRiftGearStats(instance);
  followCopy(who.meta, pin, itemPin(itemId, instance));
  return done as RiftGearResult;
}

const hasEssence = ({ ctx, pid }: Work, count: number): boolean => countItem(ctx, pid, riftEssenceItem) >= count;

export function upgradeRiftGear(ctx: WorldContext, pid: Id, itemId: string, slotIndex?: number): RiftGearResult {
  return onPiece(ctx, pid, 'upgrade', itemId, slotIndex, (piece) => {
    const { instance, gear } = piece;
    const essenceSpent = upgradeCost(gear);
    if (gear.upgradeLevel >= gear.maxUpgradeLevel) return { reason: 'max_upgrade' };
    if (!hasEssence(piece, essenceSpent)) return { reason: 'insufficient_essence', count: essenceSpent };
    const upgradeLevel = gear.upgradeLevel + 1;
    instance.rift = { ...gear, upgradeLevel };
    removeItem(ctx, pid, riftEssenceItem, essenceSpent);
    const item = itemNameOf(itemId);
    logLine(ctx, pid, LOG_GREEN, text.upgraded, { item, level: upgradeLevel, most: gear.maxUpgradeLevel });
    return { ok: true, action: 'upgrade', itemId, upgradeLevel, essenceSpent };
  });
}

const isEnchantable = (stat: string): stat is PrimaryStat => primaryStatKeys.includes(stat as PrimaryStat);

export function enchantRiftGear(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  stat: string,
  slotIndex?: number,
): RiftGearResult {
  return onPiece(ctx, pid, 'enchant', itemId, slotIndex, (piece) => {
    const { instance, gear } = piece;
    if (!isEnchantable(stat)) return { reason: 'invalid_stat' };
    if (!hasEssence(piece, RIFT_ENCHANT_COST)) return { reason: 'insufficient_essence', count: RIFT_ENCHANT_COST };
    instance.rift = { ...gear, enchant: { stat, value: secondaryOf(gear.power) } };
    removeItem(ctx, pid, riftEssenceItem, RIFT_ENCHANT_COST);
    logLine(ctx, pid, LOG_GREEN, text.enchanted, { item: itemNameOf(itemId) });
    return { ok: true, action: 'enchant', itemId, essenceSpent: RIFT_ENCHANT_COST };
  });
}

export function socketRiftGem(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  gemId: string,
  slotIndex?: number,
): RiftGearResult {
  return onPiece(ctx, pid, 'socket', itemId, slotIndex, ({ instance, gear }) => {
    if (!isRiftGem(gemId) || countItem(ctx, pid, gemId) < 1) return { reason: 'invalid_gem' };
    if (gear.gems.length >= gear.gemSlots) return { reason: 'sockets_full' };
    instance.rift = { ...gear, gems: [...gear.gems, gemId] };
    removeItem(ctx, pid, gemId, 1);
    logLine(ctx, pid, LOG_GREEN, text.socketed, { gem: itemNameOf(gemId), item: itemNameOf(itemId) });
    return { ok: true, action: 'socket', itemId };
  });
}
