import { key, number, oneOf, optional } from '../../world/checks';
import { command } from '../../world/command';
import { companionUpgrade, delveBuyShopItem } from './board';
import { enterDelveAtBoard, leaveDelve } from './entering';
import { delveInteract } from './interact';
import { lockpickAction, lockpickEngage } from './lockKeepers';
import { collectDelveChestLoot } from './rewards';
import { delveRiteChoose } from './rite';

const ID = ['id', number] as const;
const DELVE = ['delve', key] as const;

export const delveCommands = {
  enterDelve: command([DELVE, ['tier', key]], enterDelveAtBoard),
  leaveDelve: command([], leaveDelve),
  delveInteract: command([ID], delveInteract),
  collectDelveChestLoot: command([ID], collectDelveChestLoot),
  delveRiteChoose: command([['intensity', key]], delveRiteChoose),
  companionUpgrade: command([['companion', key]], companionUpgrade, { once: true }),
  delveBuyShopItem: command([DELVE, ['item', key]], delveBuyShopItem, { once: true }),
  lockpickEngage: command([ID, ['ante', oneOf([1, 2, 3])]], lockpickEngage),
  /** A tool, or `abort`. With the lock's own id, a move that comes too late finds no other lock. */
  lockpickAction: command(
    [
      ['action', key],
      ['session', optional(key)],
    ],
    lockpickAction,
  ),
};
