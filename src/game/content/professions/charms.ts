// An enchanter's charm, slotted on a gathering profession: what it adds, how many charges it holds, what they cost.
import { type InventoryEntry, ITEM_QUALITIES, type ItemQuality, isLocked, qualityRank } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { bestHeldTool, checkTool, type NodeKind, nodeKinds, nodeYieldItem } from '../items/materials';
import { arcaneMaterialByQuality } from './breaking';
import { craftProfessionPerks } from './crafts';
import { GATHERING_CAPS } from './gatheringCaps';
import type { Crafter } from './reagents';
import { isSpecialized } from './standing';

type Stacks = readonly InventoryEntry[];

/**
 * With 'always' a charm that has charges works on its own; with 'prompt' gatherOutlook counts it
 * only once the player has confirmed.
 */
export type ConfirmMode = 'always' | 'prompt';
export interface ToolEffectSlot {
  effectId: string;
  /** Charges left. */
  durability: number;
  /** The most that it has held since the charm was placed. */
  maxDurability: number;
  craftedBy?: string;
  confirmMode: ConfirmMode;
}

export interface ToolEffect {
  quantity: number;
  /** Tiers that the tool counts as higher, for the grade of what it brings up. */
  grade: number;
  startingDurability: number;
  professions: readonly string[];
}

export const CHARGES_PER_RARITY = 10;
/**
 * How many charges one unit of material buys back. It is separate from CHARGES_PER_RARITY, which
 * sets how far a finer tool raises the ceiling.
 */
const CHARGES_PER_MATERIAL = 10;
const SIGNERS_PRICE = 0.5;
const ON_LAND = { startingDurability: 20, professions: ['mining', 'logging', 'herbalism'] };

export const toolEffects: ReadonlyMap<string, ToolEffect> = new Map([
  ['gatherers_cache', { quantity: 1, grade: 0, ...ON_LAND }],
  ['artisans_eye', { quantity: 0, grade: 1, ...ON_LAND }],
]);

/**
 * A tool two steps above common holds 20 + 10 * 2 = 40 charges, and a poor one no fewer than a
 * common one. An effect that isn't in the table starts from 0, but the steps still count.
 */
export function chargeCeiling(effectId: string, rarity: ItemQuality): number {
  const steps = Math.max(0, qualityRank(rarity) - qualityRank('common'));
  return (toolEffects.get(effectId)?.startingDurability ?? 0) + CHARGES_PER_RARITY * steps;
}

export function charmEffectOf(itemId: string): string | undefined {
  const use = itemDefs[itemId]?.use;
  return use?.type === 'toolEffect' ? use.effectId : undefined;
}

export interface CharmRequest {
  professionId: string;
  effectId: string;
  confirmMode: ConfirmMode;
}
export type CharmCheck =
  | { ok: false; reason: 'invalid_request' | 'no_tool' | 'no_charm' | 'no_gain' }
  | { ok: true; consumeIndex: number; slot: ToolEffectSlot };

export function checkToolCharm(
  inventory: Stacks,
  { professionId, effectId, confirmMode }: CharmRequest,
  playerName: string,
  current: ToolEffectSlot | undefined,
): CharmCheck {
  if (!toolEffects.get(effectId)?.professions.includes(professionId)) return { ok: false, reason: 'invalid_request' };
  const tool = bestHeldTool(inventory, professionId);
  if (!tool) return { ok: false, reason: 'no_tool' };
  // Locked stacks are left out here, so a player whose only matching charm is locked gets
  // 'no_charm'.
  const charms = inventory.filter(({ itemId, instance }) => charmEffectOf(itemId) === effectId && !isLocked(instance));
  // His own first: it is the cheaper to recharge.
  const charm = charms.find(({ instance }) => instance?.signer === playerName) ?? charms[0];
  if (!charm) return { ok: false, reason: 'no_charm' };

  const ceiling = chargeCeiling(effectId, tool.quality);
  const craftedBy = charm.instance?.signer;
  const same = current?.effectId === effectId && current.confirmMode === confirmMode;
  // The stored maximum must equal the ceiling, not just reach it. A slot that held 40 under a
  // better tool isn't full under one with a ceiling of 30, so a new charm may go in, and its
  // maximum becomes 30.
  const full = current?.maxDurability === ceiling && current.durability >= ceiling;
  // Putting his own charm over an unsigned one or another's is a gain even at full charge, because
  // quoteToolRecharge halves the price for the signer.
  const becomesHisOwn = craftedBy === playerName && current?.craftedBy !== playerName;
  if (same && full && !becomesHisOwn) return { ok: false, reason: 'no_gain' };
  const slot = { effectId, durability: ceiling, maxDurability: ceiling, ...(craftedBy && { craftedBy }), confirmMode };
  // The filter above kept the same entry objects, so indexOf finds the charm's place in the whole
  // inventory and not in the filtered list.
  return { ok: true, consumeIndex: inventory.indexOf(charm), slot };
}

export type RechargeQuote =
  | { ok: false; reason: 'invalid_request' | 'no_tool' | 'already_full' | 'tool_capped' }
  | { ok: true; newMax: number; ceiling: number; restored: number; materialItemId: string; count: number };

export function quoteToolRecharge(
  inventory: Stacks,
  professionId: string,
  { effectId, durability, maxDurability, craftedBy }: ToolEffectSlot,
  { name, craftSkills }: Crafter,
): RechargeQuote {
  if (!Object.hasOwn(GATHERING_CAPS, professionId)) return { ok: false, reason: 'invalid_request' };
  const tool = bestHeldTool(inventory, professionId);
  if (!tool) return { ok: false, reason: 'no_tool' };
  const newMax = chargeCeiling(effectId, tool.quality);
  const restored = newMax - durability;
  // With nothing to restore, the reason depends on the slot's own maximum. At 30 of 40 charges
  // with a tool that allows 20, restored is -10 and the answer is 'tool_capped'; at 40 of 40 it is
  // 'already_full'.
  if (restored <= 0) return { ok: false, reason: durability >= maxDurability ? 'already_full' : 'tool_capped' };

  // A better tool once used keeps its dearer material: leaving it at home saves nothing.
  const ceiling = Math.max(maxDurability, newMax);
  // The finest quality whose ceiling fits sets the material. A slot that once held 40 is still
  // paid for in the material of a tool two steps above common, even if a common tool now restores
  // it only to 20.
  const rarity = ITEM_QUALITIES.findLast((each) => chargeCeiling(effectId, each) <= ceiling) ?? tool.quality;
  const specialist = isSpecialized(craftSkills, 'enchanting') ? craftProfessionPerks.enchanting.rechargeDiscountPct : 0;
  // The specialist's discount works only on a charm he signed himself: 0.5 * (1 - 0.25) = 0.375.
  // Restoring 40 charges then costs 4 * 0.375 = 1.5, rounded up to 2 units, against 4 for anyone
  // else's charm. An unsigned one costs the full price.
  const price = craftedBy === name ? SIGNERS_PRICE * (1 - specialist) : 1;
  const count = Math.max(1, Math.ceil((restored / CHARGES_PER_MATERIAL) * price));
  return { ok: true, newMax, ceiling, restored, materialItemId: arcaneMaterialByQuality[rarity], count };
}

export interface Gatherer {
  inventory: Stacks;
  gatheringProficiency: ReadonlyMap<string, number>;
  toolEffectSlots: ReadonlyMap<string, ToolEffectSlot>;
}
export interface GatherOutlook {
  itemId: string;
  /** What the tool alone would bring up. */
  baseItemId: string;
  extraUnits: number;
  effectApplied: boolean;
}

/** What this node gives this gatherer, before any luck. `confirmed`: he has agreed to spend a charge. */
export function gatherOutlook(
  { inventory, gatheringProficiency, toolEffectSlots }: Gatherer,
  node: { type: NodeKind; zoneId: string; tier: number; materialTier?: number },
  confirmed: boolean,
): GatherOutlook {
  const { professionId } = nodeKinds[node.type];
  const { tier } = checkTool(inventory, professionId, gatheringProficiency.get(professionId) ?? 0, node.tier);
  const slot = toolEffectSlots.get(professionId);
  // This only looks ahead: no charge is taken here. A slot at 0 charges stays in the map but does
  // nothing until it is recharged.
  const applies = slot && slot.durability > 0 && (slot.confirmMode === 'always' || confirmed);
  const effect = applies ? toolEffects.get(slot.effectId) : undefined;
  // Both items come from the same node and differ only by the charm's grade, so comparing them
  // shows whether the charm changes the item. A quantity charm leaves them equal and adds to
  // extraUnits instead.
  return {
    itemId: nodeYieldItem(node, tier + (effect?.grade ?? 0)),
    baseItemId: nodeYieldItem(node, tier),
    extraUnits: effect?.quantity ?? 0,
    effectApplied: effect !== undefined,
  };
}
