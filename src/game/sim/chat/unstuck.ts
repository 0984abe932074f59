// The way out for who is trapped: stand still for ten seconds, and be taken to the graveyard.
import { zoneAt } from '../../content/activeWorld';
import { isInstanceSpace } from '../../content/instances/space';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { hasMoveInput } from '../../content/shared/moveInput';
import { hasLostControl, isRooted } from '../auras/control';
import { COMBAT_LINGER_SECONDS } from '../combat/engagement';
import { moveToRespawnPoint, revivePlayer } from '../combat/spirit';
import { tradeFor } from '../economy/trade';
import { instanceAt, instanceKeyFor } from '../instances/copies';
import { delveRunForPlayer } from '../instances/delves/run';
import { isEngaged } from '../instances/encounters';
import { riftRunAt } from '../instances/rifts/run';
import { dropFlagsOf } from '../pvp/battleground/flags';
import { fieldFightOf } from '../pvp/battleground/match';
import { duelFor } from '../pvp/duels';
import { heldBackOf, leadOutside } from '../pvp/lending';
import { characterKey } from '../world/characterKey';
import { type Entity, isEatingOrDrinking } from '../world/entity';
import type { PendingUnstuck, PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

const UNSTUCK_COOLDOWN_ID = 'system_unstuck';
const COUNTDOWN = 10; // seconds
const RETRY_COOLDOWN = 15;
const DONE_COOLDOWN = 300;
const FLAT_DRIFT = 0.5; // yards
const VERTICAL_DRIFT = 1;
const REVIVAL_SHARE = 0.5;

const isFighting = (player: Entity) => !player.dead && (player.inCombat || player.combatTimer < COMBAT_LINGER_SECONDS);
const isBusy = (player: Entity) => player.castingAbility !== null || player.sitting || isEatingOrDrinking(player);
const isHeld = (player: Entity) => hasLostControl(player) || isRooted(player);

/** Of all the contests only the battleground is large enough to be lost in, and its dead are called back anyway. */
const mayBeFreed = (ctx: WorldContext, { id, dead }: Entity) => !dead && fieldFightOf(ctx, id) !== null;

/** Below, one frees himself only where he belongs: elsewhere he has no way in that he could have come by. */
function areaOf(ctx: WorldContext, player: Entity): string | null {
  const { id, pos } = player;
  if (!isInstanceSpace(pos.x) || mayBeFreed(ctx, player)) return zoneAt(pos.x, pos.z).id;
  const rift = riftRunAt(ctx, pos);
  if (rift) return rift.memberIds.has(id) ? `rift ${rift.instanceId} ${rift.floorIndex}` : null;
  const delve = delveRunForPlayer(ctx, id);
  if (delve) return `delve ${delve.seed} ${delve.moduleIndex}`;
  const copy = instanceAt(ctx, pos);
  const record = ctx.players.get(id);
  // He may have parted from the group with which he came in.
  const belongs = copy?.partyKey === instanceKeyFor(ctx, id) || (record && copy?.enteredBy.has(characterKey(record)));
  return copy && belongs ? `dungeon ${copy.exitId}` : null;
}

function blockedReason(ctx: WorldContext, player: Entity, record: PlayerRecord): string | null {
  if (record.pendingUnstuck) return 'already_active';
  if (player.cooldowns.get(UNSTUCK_COOLDOWN_ID)) return 'cooldown';
  if (player.jailed) return 'jailed';
  if (duelFor(ctx, player.id) || (heldBackOf(ctx, player.id) && !mayBeFreed(ctx, player))) return 'competitive';
  if (tradeFor(ctx, player.id)) return 'trading';
  if (isFighting(player) || isEngaged(ctx, instanceAt(ctx, player.pos))) return 'combat';
  if (isHeld(player)) return 'controlled';
  if (!player.onGround && !player.dead) return 'falling';
  if (hasMoveInput(record.moveInput)) return 'moving';
  if (isBusy(player)) return 'busy';
  return areaOf(ctx, player) === null ? 'invalid_area' : null;
}

export function requestUnstuck(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: record, e: player } = who;
  const reason = blockedReason(ctx, player, record);
  if (reason) {
    const seconds = Math.ceil(player.cooldowns.get(UNSTUCK_COOLDOWN_ID) ?? 1);
    ctx.emit({ type: 'unstuck', phase: 'blocked', reason, pid, ...(reason === 'cooldown' && { seconds }) });
    return false;
  }
  record.pendingUnstuck = {
    startedAt: ctx.time,
    endsAt: ctx.time + COUNTDOWN,
    origin: { ...player.pos },
    zoneId: zoneAt(player.pos.x, player.pos.z).id,
    area: areaOf(ctx, player) ?? '',
    damageTaken: record.counters.damageTaken,
    lastAnnouncedSecond: COUNTDOWN,
    startedDead: player.dead,
  };
  player.cooldowns.set(UNSTUCK_COOLDOWN_ID, RETRY_COOLDOWN);
  ctx.emit({ type: 'unstuck', phase: 'started', seconds: COUNTDOWN, pid });
  return true;
}

export function cancelUnstuck(ctx: WorldContext, record: PlayerRecord, reason: string): void {
  if (!record.pendingUnstuck) return;
  record.pendingUnstuck = undefined;
  ctx.emit({ type: 'unstuck', phase: 'cancelled', reason, pid: record.entityId });
}

function breakReason(ctx: WorldContext, player: Entity, record: PlayerRecord, pending: PendingUnstuck): string | null {
  const { pos } = player;
  if (record.counters.damageTaken > pending.damageTaken) return 'damaged';
  if (isFighting(player) || isEngaged(ctx, instanceAt(ctx, pos))) return 'combat';
  if (isBusy(player)) return 'busy';
  if (heldBackOf(ctx, player.id) && !mayBeFreed(ctx, player)) return 'state_changed';
  const drifted = distXZ(pos, pending.origin) > FLAT_DRIFT || Math.abs(pos.y - pending.origin.y) > VERTICAL_DRIFT;
  if (drifted || hasMoveInput(record.moveInput)) return 'moved';
  const changed = player.dead !== pending.startedDead || player.jailed || isHeld(player) || tradeFor(ctx, player.id);
  return changed || areaOf(ctx, player) !== pending.area ? 'state_changed' : null;
}

export function updatePendingUnstuck(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    const pending = record.pendingUnstuck;
    if (!pending) continue;
    const player = ctx.entities.get(record.entityId);
    const reason = player ? breakReason(ctx, player, record, pending) : null;
    const seconds = Math.ceil(pending.endsAt - ctx.time - TICK_SECONDS / 2);
    if (!player || reason) cancelUnstuck(ctx, record, reason ?? 'disconnected');
    else if (seconds <= 0) complete(ctx, player, record, pending);
    else if (seconds < pending.lastAnnouncedSecond) {
      pending.lastAnnouncedSecond = seconds;
      ctx.emit({ type: 'unstuck', phase: 'countdown', seconds, pid: player.id });
    }
  }
}

function complete(ctx: WorldContext, player: Entity, record: PlayerRecord, pending: PendingUnstuck): void {
  const { origin, zoneId, startedAt, startedDead } = pending;
  record.pendingUnstuck = undefined;
  const match = ctx.bgMatches.get(player.id);
  // Or it would be the shortest way home with the flag.
  if (match) dropFlagsOf(ctx, match, player.id);
  if (startedDead) revivePlayer(ctx, player, player.pos, REVIVAL_SHARE, 'none');
  if (!match) leadOutside(ctx, player);
  moveToRespawnPoint(ctx, player);
  player.cooldowns.set(UNSTUCK_COOLDOWN_ID, DONE_COOLDOWN);
  ctx.emit({
    type: 'unstuck',
    phase: 'completed',
    reason: startedDead ? 'revived_at_graveyard' : 'moved_to_graveyard',
    area: zoneId,
    origin,
    destination: { ...player.pos },
    duration: ctx.time - startedAt,
    distance: distXZ(origin, player.pos),
    pid: player.id,
  });
}
