import { EQUIP_SLOTS } from '../../content/shared/constants';
import { bagRef } from '../items/checks';
import { flag, key, number, oneOf, optional, recordOf, shape } from '../world/checks';
import { closed, command } from '../world/command';
import { findToolNode, startGather } from './gathering';

const RECIPE = ['recipe', key] as const;
const PROFESSION = ['profession', key] as const;
const ITEM = ['item', key] as const;
const REF = ['ref', optional(bagRef)] as const;
const ORDER = ['id', number] as const;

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
    (ctx, pid, node) => startGather(ctx, pid, node),
  ),
  useGatherTool: command([PROFESSION], findToolNode),

  craftItem: closed('crafting', [RECIPE, ['commission', optional(flag)], ['count', optional(number)]], {
    trim: (recipe, commission, count) => [recipe, commission === true || undefined, craftCount(count)],
  }),
  trainRecipe: closed('crafting', [RECIPE]),
  salvageItem: closed('crafting', [ITEM, REF]),
  disenchantItem: closed('crafting', [ITEM, REF]),
  enchantItem: closed('crafting', [
    ITEM,
    ['enchant', key],
    ['options', optional(shape({ equipSlot: optional(oneOf(EQUIP_SLOTS)), confirmReplace: optional(flag) }))],
  ]),
  slotToolEffect: closed('crafting', [PROFESSION, ['effect', key], ['mode', optional(oneOf(['prompt']))]]),
  rechargeToolEffect: closed('crafting', [PROFESSION]),
  setTownFocus: closed('crafting', [
    ['draft', recordOf(number)],
    ['tier', key],
  ]),
  openCommissionOrder: closed('crafting', [RECIPE, ['count', number], ['copper', number]]),
  acceptCommissionOrder: closed('crafting', [ORDER]),
  cancelCommissionOrder: closed('crafting', [ORDER]),
  deliverCommissionOrder: closed('crafting', [ORDER]),
};
