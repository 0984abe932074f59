// Getting into the saddle, and out of it.

import { isInstanceSpace } from '../../content/instances/space';
import { itemDefs } from '../../content/items/itemDefs';
import { isAtRaceStart } from '../../content/riding/course';
import { LESSON_MOUNT, mountDefOf, mountList } from '../../content/riding/mountDefs';
import { type Id, isProfessionCastKind, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { MOVEMENT } from '../../content/shared/movement';
import { removeAuras } from '../auras/applyAura';
import { isBeastShape } from '../auras/auraKinds';
import { hasAuraKind } from '../auras/find';
import { breakGhostWolf } from '../auras/stealth';
import { stopCast } from '../casting/advanceCast';
import { castingMessages } from '../casting/messages';
import { standUp } from '../items/using';
import { isSwimming } from '../movement/swimming';
import { isUnderCupTruce } from '../pvp/vcup/match';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { isLessonOpen, startRidingLesson } from './lesson';
import { ridingMessages } from './messages';

const OWNERSHIP_PERIOD = 4; // ticks

type Rider = Pick<PlayerRecord, 'inventory' | 'ownedMounts'>;

/** A mount is his while he carries its reins. */
export function ownsMount({ inventory, ownedMounts }: Rider, key: string): boolean {
  for (const { itemId } of inventory) if (itemDefs[itemId]?.mount === key) return true;
  return ownedMounts.has(key);
}

export function mountsOwnedBy({ inventory, ownedMounts }: Rider): string[] {
  const reins = inventory.flatMap(({ itemId }) => itemDefs[itemId]?.mount ?? []);
  if (reins.length === 0 && ownedMounts.size === 0) return [];
  return mountList.map(({ key }) => key).filter((key) => reins.includes(key) || ownedMounts.has(key));
}

function isLessonMount(player: PlayerRecord, key: string): boolean {
  return key === LESSON_MOUNT && player.mountTraining !== undefined;
}

function mayRide(player: PlayerRecord, key: string): boolean {
  return isLessonMount(player, key) || ownsMount(player, key);
}

/** No mount goes indoors, into deep water or onto the pitch. */
export function isMountBlocked(ctx: WorldContext, unit: Entity): boolean {
  return isInstanceSpace(unit.pos.x) || isSwimming(ctx.cfg.seed, unit) || isUnderCupTruce(ctx, unit);
}

/** The mount key: down if he is up; else the lesson's horse, the mount he rode last, or the first he owns. */
export function toggleMounted(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  if (unit.mountKey) return summonMount(ctx, pid, unit.mountKey);
  // It is on its way.
  if (unit.mountCastRemaining > 0) return true;
  if (player.mountTraining) return summonLessonMount(ctx, pid);
  const chosen = ctx.rules.chosenMount(player);
  if (chosen) return summonMount(ctx, pid, chosen);
  if (chosen === null) return refuse(ctx, pid, ridingMessages.noMount);
  const owned = mountsOwnedBy(player);
  const key = owned.find((other) => other === player.lastMountKey) ?? owned[0];
  if (key) return summonMount(ctx, pid, key);
  if (!isLessonOpen(player) || !isAtRaceStart(unit.pos)) return refuse(ctx, pid, ridingMessages.noMount);
  return startRidingLesson(ctx, pid) && summonLessonMount(ctx, pid);
}

/** Calling the mount he sits on sends it away. */
export function summonMount(ctx: WorldContext, pid: Id, key: string): boolean {
  const who = ctx.resolve(pid);
  if (!who || !mountDefOf(key)) return false;
  const { meta: player, e: unit } = who;
  if (unit.mountKey === key) return forceDismount(unit);
  if (unit.mountCastRemaining > 0) return false;
  if (!player.ridingTrained && !isLessonMount(player, key)) return refuse(ctx, pid, ridingMessages.cannotRide);
  if (!mayRide(player, key)) return refuse(ctx, pid, ridingMessages.notOwned);
  if (ctx.bgMatches.has(pid)) return refuse(ctx, pid, ridingMessages.cannotMountInBattle);
  if (isMountBlocked(ctx, unit)) return refuse(ctx, pid, ridingMessages.cannotMountHere);
  if (unit.dead) return false;
  if (unit.inCombat) return refuse(ctx, pid, ridingMessages.inCombat);
  if (hasAuraKind(unit, 'polymorph')) return refuse(ctx, pid, castingMessages.bewitched);

  if (unit.mountKey) seatRider(ctx, unit, player, key);
  else startMountCast(ctx, unit, key);
  return true;
}

export function summonLessonMount(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who || who.e.mountCastRemaining > 0) return false;
  const { meta: player, e: unit } = who;
  if (unit.mountKey) return forceDismount(unit);
  if (!player.mountTraining) return player.ridingTrained ? false : refuse(ctx, pid, ridingMessages.cannotRide);
  if (isMountBlocked(ctx, unit)) return refuse(ctx, pid, ridingMessages.cannotMountHere);
  if (unit.dead) return false;
  if (unit.inCombat) return refuse(ctx, pid, ridingMessages.inCombat);
  if (hasAuraKind(unit, 'polymorph')) return refuse(ctx, pid, castingMessages.bewitched);
  if (isAtWork(unit)) return refuse(ctx, pid, ridingMessages.busy);

  startMountCast(ctx, unit, LESSON_MOUNT);
  return true;
}

export function isAtWork({ castingAbility }: Entity): boolean {
  return castingAbility !== null && isProfessionCastKind(castingAbility);
}

/** He needs his hands, his own shape, and to be seen. */
function prepareToMount(ctx: WorldContext, unit: Entity): void {
  standUp(unit);
  if (unit.castingAbility) stopCast(ctx, unit);
  unit.autoAttack = false;
  removeAuras(ctx, unit, ({ kind }) => kind === 'stealth' || isBeastShape(kind));
  breakGhostWolf(ctx, unit);
}

function startMountCast(ctx: WorldContext, unit: Entity, key: string): void {
  prepareToMount(ctx, unit);
  unit.mountCastKey = key;
  unit.mountCastRemaining = MOVEMENT.mountCastSeconds;
}

export function seatRider(ctx: WorldContext, unit: Entity, player: PlayerRecord, key: string): void {
  prepareToMount(ctx, unit);
  clearMountCast(unit);
  unit.mountKey = key;
  if (!isLessonMount(player, key)) player.lastMountKey = key;
}

function clearMountCast(unit: Entity): void {
  unit.mountCastKey = '';
  unit.mountCastRemaining = 0;
}

/** Also ends the calling of a mount that hasn't come yet. */
export function forceDismount(unit: Entity): true {
  unit.mountKey = '';
  clearMountCast(unit);
  return true;
}

/** One tick of a living player. Wounds don't unseat a rider; they only keep him from getting up. */
export function updateMount(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  if (!unit.mountKey && unit.mountCastRemaining <= 0) return;
  const checksReins = unit.mountKey && ctx.tickCount % OWNERSHIP_PERIOD === unit.id % OWNERSHIP_PERIOD;
  const unfit = hasAuraKind(unit, 'polymorph') || (checksReins && !mayRide(player, unit.mountKey));
  if (unfit || isMountBlocked(ctx, unit)) forceDismount(unit);
  else if (unit.mountCastKey && unit.inCombat) {
    clearMountCast(unit);
    ctx.error(unit.id, ridingMessages.inCombat);
  } else if (unit.mountCastRemaining > 0) advanceMountCast(ctx, unit, player);
}

function advanceMountCast(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  unit.mountCastRemaining -= TICK_SECONDS;
  if (unit.mountCastRemaining > TIMER_EPSILON) return;
  const key = unit.mountCastKey;
  if (mountDefOf(key) && mayRide(player, key)) seatRider(ctx, unit, player, key);
  else forceDismount(unit);
}
