// What all the casts of the professions share: who is free for one, how it begins, and how often.
import { type Id, isShapeshiftForm } from '../../content/shared/constants';
import { hasLostControl } from '../auras/control';
import { standUp } from '../items/using';
import { isSwimming } from '../movement/swimming';
import { forceDismount } from '../riding/mounts';
import { type Entity, isEatingOrDrinking } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { livingPlayer, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { professionMessages } from './messages';

const PACE = { actions: 10, seconds: 60 };

/** A gather or a craft is worth this much of a kill of its level. */
export const KILL_XP_SHARE = 0.2;
/** For goods whose result event says what they are. */
export const QUIETLY = { silent: true, callerLogs: true };

export function isBusy(unit: Entity): boolean {
  return unit.castingAbility !== null || isEatingOrDrinking(unit) || hasLostControl(unit);
}

/** Why he can neither gather nor fish just now. */
export function outdoorWorkRefusal(ctx: WorldContext, unit: Entity): string | null {
  if (unit.inCombat) return professionMessages.inCombat;
  if (isSwimming(ctx.cfg.seed, unit)) return professionMessages.swimming;
  if (isBusy(unit)) return professionMessages.busy;
  return unit.auras.some(({ kind }) => isShapeshiftForm(kind)) ? professionMessages.shapeshifted : null;
}

export function beginWork(
  ctx: WorldContext,
  unit: Entity,
  ability: string,
  time: number,
  gatherNodeType?: string,
): void {
  standUp(unit);
  forceDismount(unit);
  unit.castingAbility = ability;
  unit.castTotal = unit.castRemaining = time;
  unit.channeling = false;
  unit.castTargetId = unit.castAim = unit.queuedCastAbility = unit.queuedCastAim = null;
  ctx.emit({ type: 'castStart', entityId: unit.id, ability, time, ...(gatherNodeType && { gatherNodeType }) });
}

/** Runs a living player's command unless he has given too many of late. Only those that come off are counted. */
export function paced(
  ctx: WorldContext,
  pid: Id,
  act: (unit: Entity, player: PlayerRecord) => { ok: boolean },
): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  const recent = who.meta.craftActionTimes.filter((at) => ctx.time - at < PACE.seconds);
  if (recent.length >= PACE.actions) return refuse(ctx, pid, professionMessages.tooFast);
  const { ok } = act(who.e, who.meta);
  if (ok) who.meta.craftActionTimes = [...recent, ctx.time];
  return ok;
}
