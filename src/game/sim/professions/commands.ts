import { RESPEC_TIERS } from '../../content/professions/focus';
import { EQUIP_SLOTS } from '../../content/shared/constants';
import { bagRef } from '../items/checks';
import { flag, key, number, oneOf, optional, recordOf, shape } from '../world/checks';
import { command } from '../world/command';
import { startDisenchant, startSalvage } from './breaking';
import {
  acceptCommissionOrder,
  cancelCommissionOrder,
  createCommissionOrder,
  deliverCommissionOrder,
} from './commissions';
import { craftItem } from './crafting';
import { startEnchant } from './enchanting';
import { findToolNode, startGather } from './gathering';
import { applyToolEffect, startToolRecharge } from './toolSlots';
import { setTownFocus } from './townFocus';
import { trainRecipe } from './training';

const RECIPE = ['recipe', key] as const;
const PROFESSION = ['profession', key] as const;
const ITEM = ['item', key] as const;
const REF = ['ref', optional(bagRef)] as const;
const ORDER = ['id', number] as const;
const ONCE = { once: true } as const;

/** One piece is what a frame without a count asks for. */
function craftCount(count: number | undefined): number | undefined {
  return count !== undefined && Number.isFinite(count) && Math.floor(count) !== 1 ? Math.floor(count) : undefined;
}

export const professionCommands = {
  harvestNode: command(
    [
      ['node', key],
      ['useEffect', optional(flag)],
    ],
    startGather,
  ),
  useGatherTool: command([PROFESSION], findToolNode),

  craftItem: command([RECIPE, ['commission', optional(flag)], ['count', optional(number)]], craftItem, {
    once: true,
    trim: (recipe, commission, count) => [recipe, commission === true || undefined, craftCount(count)],
  }),
  trainRecipe: command([RECIPE], trainRecipe, ONCE),

  salvageItem: command([ITEM, REF], (ctx, pid, item, ref) => startSalvage(ctx, pid, item, ref?.slotIndex), ONCE),
  disenchantItem: command([ITEM, REF], (ctx, pid, item, ref) => startDisenchant(ctx, pid, item, ref?.slotIndex), ONCE),
  enchantItem: command(
    [
      ITEM,
      ['enchant', key],
      ['options', optional(shape({ equipSlot: optional(oneOf(EQUIP_SLOTS)), confirmReplace: optional(flag) }))],
    ],
    (ctx, pid, itemId, enchantId, options) => startEnchant(ctx, pid, { itemId, enchantId, ...options }),
    ONCE,
  ),

  slotToolEffect: command(
    [PROFESSION, ['effect', key], ['mode', optional(oneOf(['prompt']))]],
    (ctx, pid, professionId, effectId, mode) =>
      applyToolEffect(ctx, pid, { professionId, effectId, confirmMode: mode ?? 'always' }),
    ONCE,
  ),
  rechargeToolEffect: command([PROFESSION], startToolRecharge, ONCE),
  setTownFocus: command(
    [
      ['draft', recordOf(number)],
      ['tier', oneOf(RESPEC_TIERS)],
    ],
    setTownFocus,
  ),

  openCommissionOrder: command(
    [RECIPE, ['scope', oneOf(['open', 'crafter'])], ['crafter', optional(key)]],
    createCommissionOrder,
    ONCE,
  ),
  acceptCommissionOrder: command([ORDER], acceptCommissionOrder, ONCE),
  cancelCommissionOrder: command([ORDER], cancelCommissionOrder, ONCE),
  deliverCommissionOrder: command([ORDER], deliverCommissionOrder, { alive: true, once: true }),
};
