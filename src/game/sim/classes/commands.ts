import { flag, key, listOf, nullable, number, optional, recordOf, shape, text } from '../world/checks';
import { command } from '../world/command';
import { applyLoadout, deleteLoadout, saveLoadout } from './loadouts';
import { applyTalentBuild, prestigePlayer } from './talents';

export const classCommands = {
  applyTalents: command([['allocation', shape({ spec: nullable(key), rows: recordOf(key) })]], applyTalentBuild),
  /** Gives back what was chosen in the rows. The specialisation is changed, never given up. */
  respec: command([], (ctx, pid) => {
    const spec = ctx.players.get(pid)?.talents.spec ?? null;
    return applyTalentBuild(ctx, pid, { spec, rows: {} });
  }),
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
