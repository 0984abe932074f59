// The door to parties and raids: so far everybody is by himself.
import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';

export interface Party {
  id: number;
  leader: Id;
  /** In the order of joining. */
  members: Id[];
  raid: boolean;
}

export function partyOf(_ctx: WorldContext, _pid: Id): Party | null {
  return null;
}

/** His party, or himself alone. */
export function groupMemberIds(ctx: WorldContext, pid: Id): readonly Id[] {
  return partyOf(ctx, pid)?.members ?? [pid];
}
