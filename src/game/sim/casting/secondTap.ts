import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';

export const ONE_PRESS = 0.5; // seconds

export function noteUse(ctx: WorldContext, pid: Id, id: string): void {
  const record = ctx.players.get(pid);
  if (record) record.lastUse = { id, at: ctx.time };
}

/** Who hits a key twice means it once: what it has just given him is neither thrown away nor paid for again. */
export function isSecondTap(ctx: WorldContext, pid: Id, id: string): boolean {
  const last = ctx.players.get(pid)?.lastUse;
  return last?.id === id && ctx.time - last.at < ONE_PRESS;
}
