// One tick of all runs, and what their rooms do when somebody in them is pulled or dies.
import { delveModulePassage } from '../../../content/instances/delves/delveRooms';
import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { advanceBaptistryWave, burstEggSac, sacsRemain } from './baptistry';
import { delveLockEndings } from './chestLock';
import { bark, keepCompany } from './companion';
import { resetDelveRun } from './entering';
import {
  heldSeals,
  queueRestless,
  updateBadAir,
  updateBlackwater,
  updateRaiseDeadChannel,
  updateRestlessRisings,
  updateSeals,
} from './hazards';
import { tickLockpickTimeout } from './lock';
import { updateNhaliaEncounter } from './nhalia';
import { spawnFinaleReward } from './rewards';
import { updateRitePlayback } from './rite';
import { advanceDelveModule, openModuleExit } from './rooms';
import {
  type DelveRun,
  delveOf,
  delveRunAt,
  enemiesLive,
  isInLastRoom,
  layoutOf,
  placeInRoom,
  playersInside,
} from './run';

const TICKS_PER_SECOND = Math.round(1 / TICK_SECONDS);
const RELEASED_AFTER = 300; // seconds without players
/** Who comes so near to an open passage walks through it. */
const THRESHOLD = 1.6; // yards

export function updateDelveRuns(ctx: WorldContext): void {
  const looksRound = ctx.tickCount % TICKS_PER_SECOND === 0;
  for (const run of ctx.delveRuns) {
    if (run.partyKey === null) continue;
    if (run.lockpick) tickLockpickTimeout(ctx, run, delveLockEndings(ctx, run));
    const inside = playersInside(ctx, run);
    if (inside.length > 0)
      updateRoom(
        ctx,
        run,
        inside.filter(({ dead }) => !dead),
      );
    if (!looksRound) continue;
    run.emptyFor = inside.length > 0 ? 0 : run.emptyFor + 1;
    if (run.emptyFor >= RELEASED_AFTER) resetDelveRun(ctx, run);
    else keepCompany(ctx, run);
  }
}

function updateRoom(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  updateSeals(ctx, run, living);
  updateRaiseDeadChannel(ctx, run);
  updateBadAir(ctx, run, living);
  updateBlackwater(ctx, run, living);
  updateRestlessRisings(ctx, run);
  updateRitePlayback(ctx, run);
  advanceBaptistryWave(ctx, run);
  updateNhaliaEncounter(ctx, run, living);
  if (isInLastRoom(run)) {
    if (run.rewardChestId === null && isBossDown(ctx, run)) spawnFinaleReward(ctx, run);
  } else if (!run.exitPortalOpen) {
    if (isCleared(ctx, run)) openModuleExit(ctx, run);
  } else walkThrough(ctx, run, living);
}

function isCleared(ctx: WorldContext, run: DelveRun): boolean {
  return (
    !enemiesLive(ctx, run) && run.restlessPending.length === 0 && heldSeals(run).length === 0 && !sacsRemain(ctx, run)
  );
}

function isBossDown(ctx: WorldContext, run: DelveRun): boolean {
  const { bosses } = delveOf(run);
  return !run.mobIds.some((id) => {
    const mob = ctx.entities.get(id);
    return mob && !mob.dead && bosses.includes(mob.templateId);
  });
}

function walkThrough(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  const layout = layoutOf(run);
  const passage = layout && placeInRoom(run, delveModulePassage(layout));
  if (passage && living.some(({ pos }) => distXZ(pos, passage) <= THRESHOLD)) advanceDelveModule(ctx, run);
}

export function onDelvePull(ctx: WorldContext, mob: Entity): void {
  const run = mob.mobBoss ? delveRunAt(ctx, mob.pos) : null;
  if (run) bark(ctx, run, 'boss_pull');
}

export function onDelveMobDeath(ctx: WorldContext, mob: Entity): void {
  const run = delveRunAt(ctx, mob.pos);
  if (!run) return;
  if (run.litanyBaptistry?.eggSacIds.includes(mob.id)) burstEggSac(ctx, run, mob);
  else if (run.mobIds.includes(mob.id)) queueRestless(ctx, run, mob);
}
