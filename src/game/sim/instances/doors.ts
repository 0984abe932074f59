// In and out of the dungeons.
import { type DungeonDef, dungeonDefs } from '../../content/instances/dungeonDefs';
import { isInstanceSpace } from '../../content/instances/space';
import { LOG_COLORS } from '../../content/shared/colors';
import type { DungeonDifficulty, Id } from '../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { doorFacing } from '../../content/towns/fixtures';
import { pointAtBearing } from '../../content/towns/plan';
import { hasLostControl } from '../auras/control';
import { cancelProfessionCast } from '../casting/advanceCast';
import { CORPSE_RUN_SHARE, revivePlayer } from '../combat/spirit';
import { groupMemberIds, partyOf } from '../groups/party';
import { itemMessages } from '../items/messages';
import { dropFromThreat } from '../mobs/threat';
import { ENTRANCE_REACH, turnBeyond } from '../movement/entrances';
import { placeOnGround } from '../movement/ground';
import { findArrivalSpot, findSafePos } from '../movement/paths';
import { bringPetsAlong } from '../pets/savedPet';
import { markVisited } from '../quests/deeds';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { claimDungeonInstance } from './claim';
import { recallCombatExit, rememberCombatExit } from './combatExit';
import {
  belongsTo,
  boundClaimOf,
  claimedCopy,
  type DungeonInstance,
  dungeonOf,
  instanceAt,
  instanceKeyFor,
  placeInCopy,
} from './copies';
import { difficultyIn } from './difficulty';
import { isEngaged } from './encounters';
import { heroicKey, isBoundElsewhere, isLockedOut } from './lockouts';
import { instanceMessages as text } from './messages';
import { isRaidCapable, isRaidOnly, opensRoyalDoor, RAID_ARENA, ROYAL_CRYPT } from './raidDoors';
import { passRiftWay, riftWayAt } from './rifts/ways';

/** How near a door he must be who asks for it. */
const DOOR_REACH = 8; // yards
const BEFORE_DOOR = 5;
const WORTH_A_VISIT = ['drowned_temple', 'the_last_keep', 'dawnhold_castle'];

/** What `enterDungeonDoor` has found out about the one who knocks. */
interface Knock {
  ctx: WorldContext;
  pid: Id;
  record: PlayerRecord;
  unit: Entity;
  dungeon: DungeonDef;
  /** His group's copy, if it has one. */
  copy: DungeonInstance | null;
  difficulty: DungeonDifficulty;
  belongs: boolean;
}

/** Why a door of the raid stays shut, if it does. */
function raidRefusal({ ctx, pid, record, dungeon }: Knock): string | null {
  const raid = partyOf(ctx, pid)?.raid === true;
  if (raid && !isRaidCapable(dungeon.id)) return text.noRaidsHere;
  if (!raid && isRaidOnly(dungeon.id)) return text.raidOnly;
  return dungeon.id === RAID_ARENA && !opensRoyalDoor(record) ? text.royalDoorSealed : null;
}

function lockoutRefusal({ ctx, pid, record, unit, dungeon, copy, difficulty, belongs }: Knock): string | null {
  const isHeroic = (copy?.difficulty ?? difficulty) === 'heroic';
  if (isHeroic && !belongs && isLockedOut(ctx, record, heroicKey(dungeon.id))) return text.lockedToHeroic;
  if (dungeon.id === RAID_ARENA && !isHeroic && !belongs && isLockedOut(ctx, record, dungeon.id)) return text.lockedTo;
  if (isRaidCapable(dungeon.id)) return null;
  const returnsToBody = unit.ghost && copy !== null && boundClaimOf(ctx, record) === copy.exitId;
  return !returnsToBody && isBoundElsewhere(ctx, pid, dungeon.id, copy?.exitId ?? null) ? text.resetTooSoon : null;
}

function claimFor({ ctx, pid, dungeon, difficulty }: Knock): DungeonInstance | null {
  const free = ctx.instances.find((copy) => copy.dungeonId === dungeon.id && copy.partyKey === null);
  if (!free) return null;
  claimDungeonInstance(ctx, free, instanceKeyFor(ctx, pid), difficulty);
  return free;
}

/** What he should know before he goes on. */
function warn({ ctx, pid, unit, dungeon, difficulty }: Knock, copy: DungeonInstance): void {
  const caution = (template: string, values?: { name: string; count: number }) =>
    logLine(ctx, pid, LOG_COLORS.fatigue, template, values);
  if (!isRaidCapable(dungeon.id) && !unit.ghost && copy.difficulty !== difficulty) {
    caution(copy.difficulty === 'heroic' ? text.isHeroic : text.isNormal);
  }
  warnOfCompany(ctx, pid, { name: dungeon.name, count: dungeon.suggestedPlayers });
}

/** To who comes with fewer than a place is made for. */
export function warnOfCompany(ctx: WorldContext, pid: Id, place: { name: string; count: number }): void {
  if (groupMemberIds(ctx, pid).length < place.count) logLine(ctx, pid, LOG_COLORS.fatigue, text.needsParty, place);
}

/** Beside whoever stands there: a party comes through a door within a moment. */
export function carry(ctx: WorldContext, unit: Entity, to: Point, facing: number): void {
  cancelProfessionCast(ctx, unit);
  const { x, z } = findArrivalSpot(ctx, to, facing);
  placeOnGround(ctx, unit, x, z);
  turnBeyond(ctx, unit, facing);
  bringPetsAlong(ctx, unit);
  unit.targetId = null;
  unit.autoAttack = false;
  ignoreDoorHere(ctx, unit);
}

/** The door by which he has come out, or beside which he was thrown, takes him only once he has stepped away from it. */
export function ignoreDoorHere(ctx: WorldContext, unit: Entity): void {
  const record = ctx.players.get(unit.id);
  if (record) record.refusedDoorId = doorAt(ctx, unit)?.id;
}

/** Past all refusals: into the copy's entrance, and back to life where a spirit finds its way in. */
function stepInside(ctx: WorldContext, copy: DungeonInstance, record: PlayerRecord, unit: Entity): void {
  const dungeon = dungeonOf(copy);
  // Who died in the hall of the kings must walk to it through the crypt, and still is a spirit there.
  const passesThrough = dungeon.id === ROYAL_CRYPT && boundClaimOf(ctx, record) !== null;
  dropFromThreat(ctx, unit.id);
  carry(ctx, unit, placeInCopy(copy, dungeon.entry), 0);
  copy.emptyFor = 0;
  if (unit.ghost && !passesThrough) revivePlayer(ctx, unit, unit.pos, CORPSE_RUN_SHARE, 'none');
  if (unit.dead) return;
  copy.enteredBy.add(characterKey(record));
  recallCombatExit(ctx, copy, unit.id);
}

/** With `override` a developer passes the doors that only a raid may. */
export function enterDungeonDoor(ctx: WorldContext, pid: Id, dungeonId: string, override = false): boolean {
  const who = ctx.resolve(pid);
  const dungeon = own(dungeonDefs, dungeonId);
  if (!who || !dungeon || dungeon.internalOnly) return false;
  const { meta: record, e: unit } = who;
  if (unit.dead && !unit.ghost) return false;
  const copy = claimedCopy(ctx, instanceKeyFor(ctx, pid), dungeonId);
  const difficulty = difficultyIn(ctx, record, dungeonId);
  const belongs = copy !== null && belongsTo(ctx, record, copy);
  const knock: Knock = { ctx, pid, record, unit, dungeon, copy, difficulty, belongs };

  const sealed = override && ctx.devCommands ? null : raidRefusal(knock);
  if (sealed) return refuse(ctx, pid, sealed);
  if (isEngaged(ctx, copy)) return refuse(ctx, pid, text.royalDoorShut);
  const { name } = dungeon;
  const locked = lockoutRefusal(knock);
  if (locked) return refuse(ctx, pid, locked, { name });
  const inside = copy ?? claimFor(knock);
  if (!inside) return refuse(ctx, pid, text.allBusy, { name });

  warn(knock, inside);
  stepInside(ctx, inside, record, unit);
  logLine(ctx, pid, LOG_COLORS.travel, dungeon.enterText);
  if (WORTH_A_VISIT.includes(dungeonId)) markVisited(ctx, pid, `dungeon:${dungeonId}`);
  return true;
}

/** What a client may ask for: he must stand before that door. */
export function enterDungeon(ctx: WorldContext, pid: Id, dungeonId: string): boolean {
  const unit = ctx.entities.get(pid);
  const isNear = ctx.dungeonDoorIds.some((id) => {
    const door = ctx.entities.get(id);
    return !!unit && door?.dungeonId === dungeonId && distXZ(door.pos, unit.pos) <= DOOR_REACH;
  });
  return isNear ? enterDungeonDoor(ctx, pid, dungeonId) : refuse(ctx, pid, itemMessages.tooFar);
}

/** Only a script leads in here, and it says where the way back ends. */
export function enterScriptedDungeon(
  ctx: WorldContext,
  dungeonId: string,
  claimKey: string,
  pid: Id,
  returnPosition: Point,
): DungeonInstance | null {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead || !own(dungeonDefs, dungeonId)?.internalOnly) return null;
  const copy =
    claimedCopy(ctx, claimKey, dungeonId) ??
    ctx.instances.find((other) => other.dungeonId === dungeonId && other.partyKey === null);
  if (!copy) return null;
  if (copy.partyKey === null) claimDungeonInstance(ctx, copy, claimKey, 'normal');
  if (!copy.scriptedReturnPositions.has(pid)) {
    const { x, z } = returnPosition;
    copy.scriptedReturnPositions.set(pid, { x, z, facing: who.e.facing });
  }
  stepInside(ctx, copy, who.meta, who.e);
  return copy;
}

/** Where one stands who has come out of this dungeon: clear of its door, with his back to it. */
export function placeBeforeDoor(ctx: WorldContext, { doorPos, leaveOffset }: DungeonDef): Point & { facing: number } {
  const wanted = leaveOffset
    ? { x: doorPos.x + leaveOffset.x, z: doorPos.z + leaveOffset.z }
    : pointAtBearing(doorPos, doorFacing(ctx.worldContent, doorPos), BEFORE_DOOR);
  const { x, z } = findSafePos(ctx, wanted.x, wanted.z, -Infinity);
  return { x, z, facing: angleToward(doorPos, wanted) };
}

export function leaveDungeonInstance(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who || (who.e.dead && !who.e.ghost)) return false;
  const copy = instanceAt(ctx, who.e.pos);
  if (!copy) return refuse(ctx, pid, text.notInside);
  if (isEngaged(ctx, copy)) return refuse(ctx, pid, text.royalDoorHolds);
  const scripted = copy.scriptedReturnPositions.get(pid);
  const to = scripted ?? placeBeforeDoor(ctx, dungeonOf(copy));
  rememberCombatExit(ctx, copy, pid);
  copy.scriptedReturnPositions.delete(pid);
  carry(ctx, who.e, to, to.facing);
  if (scripted && who.e.ghost) {
    // Nothing leads a spirit back into a script's room, so its body comes along.
    who.e.corpsePos = { ...who.e.pos };
    who.e.corpseInstanceId = null;
  }
  if (!scripted) logLine(ctx, pid, LOG_COLORS.travel, dungeonOf(copy).leaveText);
  return true;
}

function exitNear(ctx: WorldContext, id: Id | null, pos: Point): Entity | undefined {
  const exit = id === null ? undefined : ctx.entities.get(id);
  return exit && distXZ(exit.pos, pos) <= ENTRANCE_REACH.dungeon_exit ? exit : undefined;
}

/** The door or exit that he is walking into. */
function doorAt(ctx: WorldContext, unit: Entity): Entity | undefined {
  const { pos } = unit;
  const way = riftWayAt(ctx, unit);
  if (way) return way;
  const copy = isInstanceSpace(pos.x) ? instanceAt(ctx, pos) : null;
  const exit = copy && (exitNear(ctx, copy.exitId, pos) ?? exitNear(ctx, copy.bossExitId, pos));
  if (exit) return exit;
  for (const id of ctx.dungeonDoorIds) {
    const door = ctx.entities.get(id);
    if (door?.dungeonId && distXZ(door.pos, pos) <= ENTRANCE_REACH.dungeon_door) return door;
  }
  return undefined;
}

/** In the midst of a charge, or driven by his fear, nobody means to go through a door. */
const goesWhereHeWants = (unit: Entity): boolean => unit.chargeTargetId === null && !hasLostControl(unit);

/** A door that turns him away says so once; he must step back before it speaks again. */
export function checkDungeonPortals(ctx: WorldContext, player: Entity, record: PlayerRecord): void {
  const door = doorAt(ctx, player);
  if (!door) record.refusedDoorId = undefined;
  else if (record.refusedDoorId !== door.id && !(goesWhereHeWants(player) && passThrough(ctx, player.id, door)))
    record.refusedDoorId = door.id;
}

function passThrough(ctx: WorldContext, pid: Id, door: Entity): boolean {
  const { templateId, dungeonId } = door;
  const passed = passRiftWay(ctx, pid, door);
  if (passed !== null) return passed;
  return templateId === 'dungeon_exit' ? leaveDungeonInstance(ctx, pid) : enterDungeonDoor(ctx, pid, dungeonId ?? '');
}
