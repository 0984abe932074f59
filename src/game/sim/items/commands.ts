import { EQUIP_SLOTS } from '../../content/shared/constants';
import { flag, key, number, oneOf, optional, shape } from '../world/checks';
import { command } from '../world/command';
import { equipBagInSlot, unequipBagSlot } from './bagSlots';
import { discardItem, moveInventoryStack, sortInventory, splitInventoryStack } from './bags';
import { bagRef, itemInstance } from './checks';
import { equipInventoryItem, unequipItem } from './equipment';
import { setItemLocked, unbindItem } from './locks';
import { useItem } from './using';
import { buyBackItem, buyFromVendor, buyHeroicItem, sellAllJunk, sellToVendor } from './vendors';

const ITEM = ['item', key] as const;
const COUNT = ['count', optional(number)] as const;
const REF = ['ref', optional(bagRef)] as const;
const SLOT = ['slot', oneOf(EQUIP_SLOTS)] as const;
const NPC = ['npc', number] as const;

export const itemCommands = {
  useItem: command([ITEM, REF], (ctx, pid, item, ref) => useItem(ctx, pid, item, ref?.slotIndex), { once: true }),
  equipItem: command(
    [ITEM, REF],
    (ctx, pid, item, ref) => equipInventoryItem(ctx, pid, item, undefined, ref?.slotIndex),
    { alive: true, once: true },
  ),
  equipItemToSlot: command(
    [ITEM, SLOT, REF],
    (ctx, pid, item, slot, ref) => equipInventoryItem(ctx, pid, item, slot, ref?.slotIndex),
    { alive: true, once: true },
  ),
  setAutoEquip: command([['on', flag]], (ctx, pid, on) => {
    const record = ctx.players.get(pid);
    if (record) record.autoEquip = on;
  }),
  unequipItem: command([SLOT], unequipItem, { alive: true, once: true }),
  equipBag: command(
    [ITEM, ['socket', optional(number)], REF],
    (ctx, pid, item, socket, ref) => equipBagInSlot(ctx, pid, item, socket, ref?.slotIndex),
    { alive: true, once: true },
  ),
  unequipBag: command([['socket', number]], unequipBagSlot, { alive: true, once: true }),

  sortInventory: command([], sortInventory),
  moveInventoryStack: command(
    [
      ['from', number],
      ['to', number],
    ],
    moveInventoryStack,
    { once: true },
  ),
  splitInventoryStack: command(
    [
      ['index', number],
      ['count', number],
    ],
    splitInventoryStack,
    { once: true },
  ),
  discardItem: command(
    [ITEM, COUNT, REF],
    (ctx, pid, item, count, ref) => discardItem(ctx, pid, item, count, ref?.slotIndex),
    { once: true },
  ),
  setItemLocked: command(
    [ITEM, ['locked', flag], REF],
    (ctx, pid, item, locked, ref) => setItemLocked(ctx, pid, item, locked, ref?.slotIndex),
    { once: true },
  ),
  unbindItem: command([ITEM], unbindItem, { once: true }),

  buyItem: command(
    [NPC, ITEM, ['amount', optional(shape({ count: optional(number), bulk: optional(flag) }))]],
    buyFromVendor,
  ),
  sellItem: command(
    [ITEM, COUNT, REF],
    (ctx, pid, item, count, ref) => sellToVendor(ctx, pid, item, count, ref?.slotIndex),
    { once: true },
  ),
  sellAllJunk: command([], sellAllJunk, { once: true }),
  buyBackItem: command(
    [ITEM, ['index', optional(number)], ['instance', optional(itemInstance)], ['recipe', optional(key)]],
    buyBackItem,
  ),
  buyHeroicItem: command([NPC, ITEM], (ctx, pid, _npc, item) => buyHeroicItem(ctx, pid, item)),
};
