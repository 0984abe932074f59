// The lock of a warded reliquary chest. It always opens in the end: a clumsy hand only spoils what is inside.
import { lockTiers } from '../../../content/instances/delves/lockTables';
import { CHEST_REACH } from '../../../content/instances/delves/rewards';
import type { Id } from '../../../content/shared/constants';
import { deedOnLockpickSuccess } from '../../deeds/delves';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { abandonLock, isAnte, type LockEndings, type LockpickSession, lockSeed, startLock, tellLockEnd } from './lock';
import { delveMessages, lockMessages as text } from './messages';
import { completeDelveRun, grantRiteBonus, reliquaryGearReward } from './rewards';
import { openSurfaceExit } from './rooms';
import { type DelveRun, delveRunForPlayer, enemiesLive, isNear } from './run';

export const isBountifulChest = ({ bountiful, rewardChestId }: DelveRun, chestId: Id): boolean =>
  bountiful && rewardChestId === chestId;

export function startDelveLockpick(ctx: WorldContext, pid: Id, chestId: Id, picks: number): boolean {
  const unit = ctx.resolve(pid)?.e;
  if (!unit) return false;
  const run = delveRunForPlayer(ctx, pid);
  if (!run) return refuse(ctx, pid, delveMessages.notInside);
  const state = run.objectState.get(chestId);
  const chest = ctx.entities.get(chestId);
  if (state?.kind !== 'locked_chest' || !chest) return refuse(ctx, pid, text.cannotPick);
  if (unit.dead || !isNear(unit, chest, CHEST_REACH)) return refuse(ctx, pid, text.moveCloser);
  if (!isAnte(picks)) return refuse(ctx, pid, text.chooseAnte);
  if (state.looted) {
    logLine(ctx, pid, '#aaa', text.isEmpty);
    return false;
  }
  if (enemiesLive(ctx, run)) return refuse(ctx, pid, delveMessages.enemiesRemain);
  if (run.lockpick) return run.lockpick.ownerId === pid || refuse(ctx, pid, text.isTaken);
  const bountiful = isBountifulChest(run, chestId);
  if (bountiful && picks > 1) return refuse(ctx, pid, text.masterOnly);
  const tier = bountiful || run.tierId === 'heroic' ? lockTiers.heroic : lockTiers.normal;
  startLock(ctx, run, {
    prefix: 'lp',
    chestId,
    ownerId: pid,
    ante: picks,
    tier,
    baseSeed: lockSeed(run.seed, chestId),
  });
  return true;
}

export const delveLockEndings = (ctx: WorldContext, run: DelveRun): LockEndings => ({
  opened: (session) => endDelveLockpick(ctx, run, session, true),
  failed: (session) => endDelveLockpick(ctx, run, session, false),
  failsQuietly: true,
});

function endDelveLockpick(ctx: WorldContext, run: DelveRun, session: LockpickSession, success: boolean): void {
  const { chestId, ownerId } = session;
  if (enemiesLive(ctx, run)) {
    abandonLock(ctx, run);
    ctx.error(ownerId, delveMessages.enemiesRemain);
    return;
  }
  session.state = 'SUCCESS';
  if (success) deedOnLockpickSuccess(ctx, ownerId, session.ante);
  else session.lootTier = 'low';
  run.lockpick = null;
  const { lootTier } = session;
  const bountiful = success && isBountifulChest(run, chestId);
  const items = reliquaryGearReward(lootTier, ctx.players.get(ownerId)?.cls ?? 'warrior', ctx.rng, bountiful);
  const state = run.objectState.get(chestId);
  const chest = ctx.entities.get(chestId);
  if (state && chest) {
    Object.assign(state, {
      looted: true,
      open: true,
      triggered: true,
      attemptAvailable: false,
      lootedTier: lootTier,
      pendingLoot: items,
      lootOwnerId: ownerId,
    });
    Object.assign(chest, { name: 'Opened Chest', templateId: 'delve_reward_chest', used: true });
  }
  grantRiteBonus(ctx, run, lootTier, completeDelveRun(ctx, run));
  openSurfaceExit(ctx, run);
  const { delveId, tierId } = run;
  const loot = { chestId, delveId, tierId, lootTier, bountiful, items: items.map((item) => ({ ...item })) };
  ctx.emit({ type: 'delveChestLoot', ...loot, pid: ownerId });
  tellLockEnd(ctx, session, 'success');
}
