// Slotting a charm, recharging it, and spending its charges.
import type { ItemQuality } from '../../content/items/item';
import { bestHeldTool, nodeKinds } from '../../content/items/materials';
import {
  type CharmRequest,
  chargeCeiling,
  checkToolCharm,
  quoteToolRecharge,
  type ToolEffectSlot,
  toolEffects,
} from '../../content/professions/charms';
import { GATHERING_CAPS } from '../../content/professions/gatheringCaps';
import { holdsReagents, takeReagents } from '../../content/professions/reagents';
import { WORK_SECONDS } from '../../content/professions/workshop';
import { resourceNode } from '../../content/professions/worldNodes';
import { CAST_TOOL_RECHARGE, type Id } from '../../content/shared/constants';
import { clamp } from '../../content/shared/numbers';
import { isRecord } from '../../content/shared/records';
import { takeOne } from '../items/bags';
import { isSignerName } from '../items/sanitizeInstancePayload';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import type { WorldEventFields } from '../world/worldEvent';
import { beginWork, isBusy, paced } from './work';

export type ToolEffectRefusal =
  | 'invalid_request'
  | 'busy'
  | 'no_tool'
  | 'no_charm'
  | 'no_gain'
  | 'no_slot'
  | 'already_full'
  | 'tool_capped'
  | 'insufficient_materials';

type Outcome = WorldEventFields['toolEffectResult'];

function report(ctx: WorldContext, pid: Id, outcome: Outcome): Outcome {
  ctx.emit({ type: 'toolEffectResult', ...outcome, pid });
  return outcome;
}

export function applyToolEffect(ctx: WorldContext, pid: Id, request: CharmRequest): boolean {
  return paced(ctx, pid, (unit, player) => {
    const { professionId, effectId } = request;
    const about = { action: 'slot', professionId, effectId } as const;
    const checked = checkToolCharm(player.inventory, request, player.name, player.toolEffectSlots.get(professionId));
    if (!checked.ok) return report(ctx, pid, { ...about, ...checked });

    takeOne(player.inventory, checked.consumeIndex);
    onInventoryChangedForQuests(ctx, player);
    player.toolEffectSlots.set(professionId, checked.slot);
    // What he agreed to at the start of a gather was said of the old charm.
    const node = resourceNode(unit.gatherCastNodeId);
    if (!node || nodeKinds[node.type].professionId === professionId) {
      unit.gatherCastToolRarity = '';
      unit.gatherCastEffectConfirmed = false;
    }
    return report(ctx, pid, { ...about, ok: true });
  });
}

/** What would be reported if the recharge happened now; `pay` makes it happen. */
function checkToolRecharge(player: PlayerRecord, professionId: string): { outcome: Outcome; pay?(): void } {
  const slot = player.toolEffectSlots.get(professionId);
  const about = { action: 'recharge', professionId, ...(slot && { effectId: slot.effectId }) } as const;
  const refused = (reason: ToolEffectRefusal, price?: object) => ({
    outcome: { ...about, ok: false, reason, ...price },
  });
  if (!Object.hasOwn(GATHERING_CAPS, professionId)) return refused('invalid_request');
  if (!slot) return refused('no_slot');
  const quote = quoteToolRecharge(player.inventory, professionId, slot, player);
  if (!quote.ok) return refused(quote.reason);
  const { materialItemId, count } = quote;
  const price = [{ itemId: materialItemId, count }];
  if (!holdsReagents(player.inventory, price)) return refused('insufficient_materials', { materialItemId, count });
  return {
    outcome: { ...about, ok: true, materialItemId, count },
    pay() {
      takeReagents(player.inventory, price);
      slot.durability = quote.newMax;
      slot.maxDurability = quote.ceiling;
    },
  };
}

export function startToolRecharge(ctx: WorldContext, pid: Id, professionId: string): boolean {
  return paced(ctx, pid, (unit, player) => {
    if (isBusy(unit)) return report(ctx, pid, { action: 'recharge', ok: false, professionId, reason: 'busy' });
    const { outcome } = checkToolRecharge(player, professionId);
    if (!outcome.ok) return report(ctx, pid, outcome);
    unit.toolRechargeCastProfessionId = professionId;
    beginWork(ctx, unit, CAST_TOOL_RECHARGE, WORK_SECONDS.recharge);
    return outcome;
  });
}

export function completeToolRecharge(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const { outcome, pay } = checkToolRecharge(player, unit.toolRechargeCastProfessionId);
  unit.toolRechargeCastProfessionId = '';
  pay?.();
  if (outcome.ok) onInventoryChangedForQuests(ctx, player);
  report(ctx, unit.id, outcome);
}

/**
 * After a gather that the charm was applied to. The slot holds no more than the poorer of the tools at the cast's start
 * and end allows, and gives a charge only if it `helped`. Answers whether that was its last.
 */
export function settleCharm(player: PlayerRecord, professionId: string, startRarity: string, helped: boolean): boolean {
  const slot = player.toolEffectSlots.get(professionId);
  if (!slot) return false;
  for (const rarity of [startRarity as ItemQuality | '', bestHeldTool(player.inventory, professionId)?.quality])
    if (rarity) slot.durability = Math.min(slot.durability, chargeCeiling(slot.effectId, rarity));
  if (helped) slot.durability--;
  return helped && slot.durability <= 0;
}

/** From saved data, of which nothing is trusted. */
export function parseToolEffectSlots(saved: unknown): Map<string, ToolEffectSlot> | undefined {
  const slots = new Map<string, ToolEffectSlot>();
  const whole = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? Math.floor(value) : 0);
  for (const professionId of Object.keys(GATHERING_CAPS)) {
    const stored = isRecord(saved) ? saved[professionId] : undefined;
    if (!isRecord(stored) || typeof stored.effectId !== 'string') continue;
    const { effectId, craftedBy, confirmMode = 'always' } = stored;
    const effect = toolEffects.get(effectId);
    if (!effect?.professions.includes(professionId)) continue;
    const maxDurability = whole(stored.maxDurability) > 0 ? whole(stored.maxDurability) : effect.startingDurability;
    slots.set(professionId, {
      effectId,
      durability: clamp(whole(stored.durability), 0, maxDurability),
      maxDurability,
      ...(isSignerName(craftedBy) && { craftedBy }),
      confirmMode: confirmMode === 'always' ? 'always' : 'prompt',
    });
  }
  return slots.size > 0 ? slots : undefined;
}
