import type { LockAnteId } from '../../content/instances/delves/lockTables';
import type { Id } from '../../content/shared/constants';
import type { DelveRun } from '../instances/delves/run';
import { grantDeedTo } from '../quests/deeds';
import type { WorldContext } from '../world/worldContext';

export function deedOnDelveClear(ctx: WorldContext, pids: readonly Id[], { nhaliaBoss }: DelveRun): void {
  if (nhaliaBoss?.struckUntil.size === 0) grantDeedTo(ctx, pids, 'dgn_nhalia_unstruck');
}

export function deedOnRiteComplete(ctx: WorldContext, pid: Id, mistakes: number): void {
  if (mistakes === 0) grantDeedTo(ctx, [pid], 'dgn_rite_faultless');
}

export const deedOnCompanionRevive = (ctx: WorldContext, ownerId: Id): void =>
  grantDeedTo(ctx, [ownerId], 'dgn_companion_rescue');

export function deedOnLockpickSuccess(ctx: WorldContext, ownerId: Id, ante: LockAnteId): void {
  if (ante === 1) grantDeedTo(ctx, [ownerId], 'dgn_lock_one_pick');
}
