import { flag, key, listOf, nullable, number, optional, recordOf, shape, text } from '../world/checks';
import { command } from '../world/command';
import { applyLoadout, deleteLoadout, saveLoadout } from './loadouts';
import { applyTalentBuild, prestigePlayer } from './talents';

export const classCommands = {
  applyTalents: command([['allocation', shape({ spec: nullable(key), rows: recordOf(key) })]], applyTalentBuild),
  respec: command([], (ctx, pid) => applyTalentBuild(ctx, pid, { spec: null, rows: {} })),
  saveLoadout: command(
    [
      ['name', text],
      ['bar', listOf(nullable(key))],
      ['withGear', optional(flag)],
    ],
    (ctx, pid, name, bar, withGear) => saveLoadout(ctx, pid, name, bar, withGear) >= 0,
  ),
  switchLoadout: command([['index', number]], applyLoadout),
  deleteLoadout: command([['index', number]], deleteLoadout, { once: true }),
  prestige: command([], prestigePlayer, { once: true }),
};
