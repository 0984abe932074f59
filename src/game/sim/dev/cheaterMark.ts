import type { Id } from '../../content/shared/constants';
import { applyAura, removeAuras } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import type { WorldContext } from '../world/worldContext';
import { devMessages } from './messages';

export const CHEATER_MARK = 'cheater_mark';

/** For the host alone: a brand that all can see, for so many seconds. 0 lifts it. */
export function setCheaterMark(ctx: WorldContext, pid: Id, seconds: number): void {
  const unit = ctx.resolve(pid)?.e;
  if (!unit || !Number.isFinite(seconds)) return;
  if (seconds <= 0) {
    removeAuras(ctx, unit, ({ id }) => id === CHEATER_MARK);
    return;
  }
  const mark = makeAura(unit, CHEATER_MARK, devMessages.cheaterMark, 'mark', seconds, 0, 'physical');
  if (applyAura(ctx, unit, { ...mark, undispellable: true })) unit.cheaterMark = true;
}
