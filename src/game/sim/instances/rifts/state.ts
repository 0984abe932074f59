// What a player's client is told of the floor he is on: enough to build it anew.

import type { Id } from '../../../content/shared/constants';
import type { RiftFloorState } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { lockoutNowMs } from '../lockouts';
import { floorOfRun, isOnFloor, originOfRun, type RiftInstance, riftEventOf } from './run';

/** The same record until the floor changes: map and picture ask for it in every frame. */
export function riftFloorView(ctx: WorldContext, run: RiftInstance): RiftFloorState {
  run.view ??= buildRiftFloorView(ctx, run);
  return run.view;
}

function buildRiftFloorView(ctx: WorldContext, run: RiftInstance): RiftFloorState {
  const { eventId, instanceId, seed, baseLevel, floorIndex, floorCount, upgrade, tier } = run;
  const event = riftEventOf(ctx, eventId);
  const contentId = event?.contentId ?? `procedural-v1:${seed}:${baseLevel}`;
  const { name, themeName } = floorOfRun(run);
  return {
    eventId,
    instanceId,
    seed,
    baseLevel,
    floorIndex,
    floorCount,
    origin: originOfRun(run),
    contentId,
    contentHash: event?.contentHash ?? contentId,
    upgrade,
    name,
    themeName,
    tier,
  };
}

/** By the wall's clock; null for a rift that is no race, or whose way back has closed. */
export function riftExpiryMs(ctx: WorldContext, run: RiftInstance): number | null {
  const event = riftEventOf(ctx, run.eventId);
  if (!event || event.portalId === null) return null;
  return Math.round(lockoutNowMs(ctx) + (event.expiresAt - ctx.time) * 1000);
}

export function sendRiftState(ctx: WorldContext, pid: Id, run: RiftInstance, active: boolean): void {
  if (active) run.shownTo.add(pid);
  else run.shownTo.delete(pid);
  const expiresAtMs = riftExpiryMs(ctx, run);
  ctx.emit({ type: 'riftState', active, ...riftFloorView(ctx, run), expiresAtMs, pid });
}

/** Once a second: a spell or a healer may have taken somebody out by another way than the rift's own. */
export function noteStrays(ctx: WorldContext, run: RiftInstance): void {
  for (const pid of run.shownTo) {
    const unit = ctx.entities.get(pid);
    if (!unit) run.shownTo.delete(pid);
    else if (!isOnFloor(run, unit.pos)) sendRiftState(ctx, pid, run, false);
  }
}
