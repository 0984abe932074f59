import type { Id } from '../../content/shared/constants';
import type { Duel } from '../../content/shared/later';
import type { WorldContext } from '../world/worldContext';

/** The door to duels: nothing starts one yet. */
export function duelFor(ctx: WorldContext, pid: Id): Duel | null {
  return ctx.duels.get(pid) ?? null;
}
