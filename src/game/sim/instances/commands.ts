import { key, number, oneOf } from '../world/checks';
import { closed, command } from '../world/command';
import { setDungeonDifficulty } from './difficulty';
import { enterDungeon, leaveDungeonInstance } from './doors';

const ID = ['id', number] as const;
const DELVE = ['delve', key] as const;

export const instanceCommands = {
  enterDungeon: command([['dungeon', key]], enterDungeon),
  leaveDungeon: command([], leaveDungeonInstance),
  setDungeonDifficulty: command([['difficulty', oneOf(['normal', 'heroic'])]], setDungeonDifficulty),

  enterDelve: closed('delves', [DELVE, ['tier', key]]),
  leaveDelve: closed('delves', []),
  delveInteract: closed('delves', [ID]),
  collectDelveChestLoot: closed('delves', [ID]),
  delveRiteChoose: closed('delves', [['intensity', key]]),
  companionUpgrade: closed('delves', [['companion', key]]),
  delveBuyShopItem: closed('delves', [DELVE, ['item', key]]),
  lockpickEngage: closed('delves', [ID, ['ante', oneOf([1, 2, 3])]]),
  lockpickAction: closed('delves', [['action', key]]),
};
