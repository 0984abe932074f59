import { key, oneOf } from '../world/checks';
import { command } from '../world/command';
import { delveCommands } from './delves/commands';
import { setDungeonDifficulty } from './difficulty';
import { enterDungeon, leaveDungeonInstance } from './doors';
import { riftCommands } from './rifts/commands';

export const instanceCommands = {
  ...riftCommands,
  ...delveCommands,
  enterDungeon: command([['dungeon', key]], enterDungeon),
  leaveDungeon: command([], leaveDungeonInstance),
  setDungeonDifficulty: command([['difficulty', oneOf(['normal', 'heroic'])]], setDungeonDifficulty),
};
