// From the corpse to the graveyard and back to life.

import { zoneAt } from '../../content/activeWorld';
import { CORPSE_REVIVE_RANGE, type Id } from '../../content/shared/constants';
import { MAX_LEVEL, SICKNESS_LEVEL } from '../../content/shared/formulas';
import { distXZ, type Point } from '../../content/shared/geometry';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { clamp01 } from '../../content/shared/numbers';
import type { GraveyardSite } from '../../content/zones/assembly';
import { applyAura, removeAuras } from '../auras/applyAura';
import { cancelProfessionCast } from '../casting/advanceCast';
import { syncPersistentPaladinPartyAuras } from '../classes/kits/paladin';
import { groupMemberIds } from '../groups/party';
import { instanceAt } from '../instances/copies';
import { respawnInDelve } from '../instances/delves/entering';
import { isEngaged } from '../instances/encounters';
import { recordGhostBinding } from '../instances/ghosts';
import { instanceMessages } from '../instances/messages';
import { placeOutside } from '../instances/outside';
import { isPartyFighting, riftRunAt } from '../instances/rifts/run';
import { isBlocked } from '../movement/colliders';
import { type Footing, placeOnFooting } from '../movement/ground';
import { findArrivalSpot, findSafePos, straightPathWalkable } from '../movement/paths';
import { bringPetsAlong } from '../pets/savedPet';
import { battlegroundFacing, battlegroundSpawnPos } from '../pvp/battleground/matches';
import { arenaMessages } from '../pvp/messages';
import { isSpiritHealer } from '../quests/talkToNpc';
import type { Aura } from '../world/aura';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { worldMessages } from '../world/worldMessages';
import { LONG_AGO } from './engagement';
import { recalcPlayer } from './stats';

export const CORPSE_RUN_SHARE = 0.5;
const HEALER_REACH = 8; // yards
/** Yards. The longest lane is three seconds of a spirit's run; in a tight town a shorter one must do. */
const CLEAR_LANE = { halfWidth: 0.7, lengths: [27, 18, 9] };
/** Yards from a graveyard, nearest first, all well within its healer's reach. */
const START_STEPS = [0, 1, -1, 2, -2, 3, -3, 4, -4];
const START_OFFSETS = START_STEPS.flatMap((x) => START_STEPS.map((z) => ({ x, z }))).sort(
  (a, b) => Math.hypot(a.x, a.z) - Math.hypot(b.x, b.z),
);

const SICKNESSES = {
  resurrection: { id: 'resurrection_sickness', name: worldMessages.resurrectionSickness },
  unstuck: { id: 'unstuck_sickness', name: worldMessages.unstuckSickness },
};
export type SicknessKind = keyof typeof SICKNESSES;
const SICKNESS_PERCENT = -25;
/** Where it begins, and at the highest level. */
const SICKNESS_SECONDS = { least: 60, most: 300 };

export function isSickness(aura: Aura): boolean {
  return aura.id === SICKNESSES.resurrection.id || aura.id === SICKNESSES.unstuck.id;
}

export function sicknessOf(player: Entity): { kind: SicknessKind; remaining: number } | null {
  const aura = player.auras.find(isSickness);
  if (!aura) return null;
  return { kind: aura.id === SICKNESSES.unstuck.id ? 'unstuck' : 'resurrection', remaining: aura.remaining };
}

export function auraOutlivesDeath(aura: Aura): boolean {
  return aura.undispellable === true;
}

/** The nearest graveyard of the zone, else the nearest of all; from a dungeon or a rift, that of its door. */
export function graveyardFor(ctx: WorldContext, unit: Entity): GraveyardSite | undefined {
  const from = placeOutside(ctx, unit);
  const zone = zoneAt(from.x, from.z);
  const byDistance = ctx.worldContent.services.graveyards.toSorted((a, b) => distXZ(a, from) - distXZ(b, from));
  return byDistance.find((graveyard) => zoneAt(graveyard.x, graveyard.z) === zone) ?? byDistance[0];
}

export function respawnPointFor(ctx: WorldContext, unit: Entity): Point {
  const onField = battlegroundSpawnPos(ctx, unit.id);
  if (onField) return onField;
  const { x, z } = graveyardFor(ctx, unit) ?? ctx.worldContent.playerStart;
  return findClearStart(ctx, { x, z }) ?? findSafePos(ctx, x, z, -Infinity);
}

/** He wakes looking north, and will run that way: the nearest free spot from which no headstone or wall stops him. */
function findClearStart(ctx: WorldContext, graveyard: Point): Point | undefined {
  const way = { seed: ctx.cfg.seed, bodyRadius: CLEAR_LANE.halfWidth };
  const spots = START_OFFSETS.map(({ x, z }) => ({ x: graveyard.x + x, z: graveyard.z + z })).filter(
    ({ x, z }) => !isBlocked(way.seed, x, z, way.bodyRadius) && !ctx.playerGrid.hasInRadius(x, z, 2 * way.bodyRadius),
  );
  for (const length of CLEAR_LANE.lengths) {
    const start = spots.find((spot) => straightPathWalkable(spot, { x: spot.x, z: spot.z + length }, way));
    if (start) return start;
  }
  return undefined;
}

/** Nothing that he held, aimed at or had queued comes along. */
function relocate(ctx: WorldContext, player: Entity, to: Footing): void {
  cancelProfessionCast(ctx, player);
  // Who comes back where his spirit stands keeps looking the way he did.
  if (to.x !== player.pos.x || to.z !== player.pos.z) player.facing = battlegroundFacing(ctx, player.id);
  player.prevFacing = player.facing;
  placeOnFooting(ctx, player, to);
  bringPetsAlong(ctx, player);
  const record = ctx.players.get(player.id);
  if (record) record.moveInput = emptyMoveInput();
  player.targetId = null;
  player.followTargetId = null;
  player.autoAttack = false;
  player.queuedOnSwing = null;
  player.queuedCastAbility = null;
  player.queuedCastAim = null;
}

function startAfresh(ctx: WorldContext, player: Entity): void {
  removeAuras(ctx, player, (aura) => !auraOutlivesDeath(aura));
  player.ccDr.clear();
  player.combatTimer = LONG_AGO;
  player.inCombat = false;
  recalcPlayer(ctx, player);
}

export function releaseSpirit(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who?.e.dead || who.e.ghost) return false;
  if (ctx.arenaMatches.has(pid)) return refuse(ctx, pid, arenaMessages.cannotRelease);
  if (respawnInDelve(ctx, pid)) return true;
  const player = who.e;
  if (ctx.bgMatches.has(pid)) {
    // The next wave calls him back: there is no body to seek.
    haunt(ctx, player, respawnPointFor(ctx, player));
    return true;
  }
  const binding = recordGhostBinding(ctx, who.meta, player.pos);
  const { corpsePosOverride: moved } = binding ?? {};
  const grave = moved ?? (player.onGround ? null : player.pos);
  player.corpsePos = grave ? ctx.groundPos(grave.x, grave.z) : { ...player.pos };
  player.corpseInstanceId = binding?.corpseInstanceId ?? null;
  haunt(ctx, player, binding?.entry ?? respawnPointFor(ctx, player));
  return true;
}

function haunt(ctx: WorldContext, player: Entity, graveyard: Point): void {
  player.ghost = true;
  relocate(ctx, player, findArrivalSpot(ctx, graveyard));
  startAfresh(ctx, player);
  player.hp = player.maxHp;
  player.resource = player.resourceType === 'rage' ? 0 : player.maxResource;
}

export function resurrectAtCorpse(ctx: WorldContext, pid: Id): boolean {
  const ghost = ctx.resolve(pid)?.e;
  if (!ghost?.ghost || !ghost.corpsePos || ctx.bgMatches.has(pid)) return false;
  if (distXZ(ghost.pos, ghost.corpsePos) > CORPSE_REVIVE_RANGE) return false;
  const rift = riftRunAt(ctx, ghost.pos);
  const isFighting = rift ? isPartyFighting(ctx, rift) : isEngaged(ctx, instanceAt(ctx, ghost.pos));
  if (isFighting) return refuse(ctx, pid, instanceMessages.partyFighting);
  revivePlayer(ctx, ghost, ghost.pos, CORPSE_RUN_SHARE, 'none');
  return true;
}

export function resurrectAtHealer(ctx: WorldContext, pid: Id): boolean {
  const ghost = ctx.resolve(pid)?.e;
  if (!ghost?.ghost) return false;
  let attended = false;
  ctx.grid.forEachInRadius(ghost.pos.x, ghost.pos.z, HEALER_REACH, (unit) => {
    attended ||= isSpiritHealer(unit);
  });
  if (attended) revivePlayer(ctx, ghost, ghost.pos, 1, 'resurrection');
  else ctx.error(pid, worldMessages.noHealerNear);
  return attended;
}

/** `share` is of his health and mana; other resources come back empty. */
export function revivePlayer(
  ctx: WorldContext,
  player: Entity,
  at: Footing,
  share: number,
  kind: SicknessKind | 'none',
): void {
  player.dead = false;
  player.ghost = false;
  player.corpsePos = null;
  player.corpseInstanceId = null;
  const record = ctx.players.get(player.id);
  if (record) ctx.ghostInstanceBindings.delete(characterKey(record));
  relocate(ctx, player, at);
  startAfresh(ctx, player);
  player.hp = Math.max(1, Math.round(player.maxHp * share));
  player.resource = player.resourceType === 'mana' ? Math.round(player.maxResource * share) : 0;
  if (kind !== 'none') applySicknessAura(ctx, player, kind);
  syncPersistentPaladinPartyAuras(ctx, groupMemberIds(ctx, player.id));
  ctx.emit({ type: 'respawn', pid: player.id });
}

/** The end of /unstuck for the living. */
export function moveToRespawnPoint(ctx: WorldContext, player: Entity): void {
  if (player.dead) return;
  relocate(ctx, player, respawnPointFor(ctx, player));
  applySicknessAura(ctx, player, 'unstuck');
}

function sicknessSeconds(kind: SicknessKind, level: number): number {
  const { least, most } = SICKNESS_SECONDS;
  if (level < SICKNESS_LEVEL) return 0;
  return kind === 'unstuck'
    ? most
    : least + (most - least) * clamp01((level - SICKNESS_LEVEL) / (MAX_LEVEL - SICKNESS_LEVEL));
}

/** One sickness at a time. */
export function applySicknessAura(
  ctx: WorldContext,
  player: Entity,
  kind: SicknessKind,
  seconds = sicknessSeconds(kind, player.level),
): void {
  if (seconds <= 0) return;
  const { id, name } = SICKNESSES[kind];
  removeAuras(ctx, player, (aura) => isSickness(aura) && aura.id !== id);
  applyAura(ctx, player, {
    id,
    name,
    kind: 'buff_allstats_pct',
    value: SICKNESS_PERCENT,
    duration: seconds,
    remaining: seconds,
    sourceId: player.id,
    school: 'shadow',
    undispellable: true,
  });
}
