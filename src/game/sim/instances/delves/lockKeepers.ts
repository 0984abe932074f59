// Who has locks. Both of a lock's commands, and its reading, go through this list.
import type { Id } from '../../../content/shared/constants';
import type { LockpickState } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { riftLockEndings, startRiftLockpick } from '../rifts/cache';
import { riftRunOf } from '../rifts/run';
import { delveLockEndings, startDelveLockpick } from './chestLock';
import { type LockEndings, type LockHolder, lockViewOf, movePick } from './lock';
import { delveRunForPlayer } from './run';

interface LockKeeper {
  /** Null: what he points at, or where he stands, is none of this keeper's. */
  engage(ctx: WorldContext, pid: Id, objectId: Id, ante: number): boolean | null;
  /** The lock that may be worked where he stands. */
  at(ctx: WorldContext, pid: Id): { holder: LockHolder; endings: LockEndings } | null;
}

const delves: LockKeeper = {
  engage: (ctx, pid, objectId, ante) =>
    delveRunForPlayer(ctx, pid) ? startDelveLockpick(ctx, pid, objectId, ante) : null,
  at(ctx, pid) {
    const run = delveRunForPlayer(ctx, pid);
    return run && { holder: run, endings: delveLockEndings(ctx, run) };
  },
};

const rifts: LockKeeper = {
  engage(ctx, pid, objectId, ante) {
    const run = riftRunOf(ctx, pid);
    return run && startRiftLockpick(ctx, run, pid, objectId, ante);
  },
  at(ctx, pid) {
    const run = riftRunOf(ctx, pid);
    return run && { holder: run, endings: riftLockEndings(ctx, run) };
  },
};

const keepers: readonly LockKeeper[] = [delves, rifts];

export function lockpickEngage(ctx: WorldContext, pid: Id, objectId: Id, ante: number): boolean {
  for (const keeper of keepers) {
    const answer = keeper.engage(ctx, pid, objectId, ante);
    if (answer !== null) return answer;
  }
  return startDelveLockpick(ctx, pid, objectId, ante);
}

function lockAt(ctx: WorldContext, pid: Id): ReturnType<LockKeeper['at']> {
  for (const keeper of keepers) {
    const found = keeper.at(ctx, pid);
    if (found) return found;
  }
  return null;
}

const NO_ENDINGS: LockEndings = { opened: () => {}, failed: () => {} };

export function lockpickAction(ctx: WorldContext, pid: Id, action: string, sessionId?: string): boolean {
  const lock = lockAt(ctx, pid);
  return movePick(ctx, lock?.holder ?? null, lock?.endings ?? NO_ENDINGS, { pid, action, sessionId });
}

export function lockpickStateOf(ctx: WorldContext, pid: Id): LockpickState | null {
  const session = lockAt(ctx, pid)?.holder.lockpick;
  return session?.ownerId === pid ? lockViewOf(session) : null;
}
