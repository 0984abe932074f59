// Into a delve and out of it again, by the stairs, on foot or beaten.

import { delveAffixes } from '../../../content/instances/delves/affixes';
import { type DelveDef, type DelveTier, delveDefs, delveTierOf } from '../../../content/instances/delves/delveDefs';
import { reliquaryModuleAt } from '../../../content/instances/delves/delveSpace';
import { spaceAt } from '../../../content/instances/space';
import { LOG_COLORS } from '../../../content/shared/colors';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { SeededRandom } from '../../../content/shared/random';
import { own } from '../../../content/shared/records';
import { stopCast } from '../../casting/advanceCast';
import { revivePlayer } from '../../combat/spirit';
import { partyOf } from '../../groups/party';
import { itemMessages } from '../../items/messages';
import { findArrivalSpot } from '../../movement/paths';
import { forceDismount } from '../../riding/mounts';
import { characterKey } from '../../world/characterKey';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { instanceKeyFor } from '../copies';
import { despawnCompanion, keepCompany } from './companion';
import { abandonLock } from './lock';
import { delveMessages as text } from './messages';
import { handOverLoot } from './rewards';
import { buildDelveModule, carryInto, clearRoom, furnishRun, roomEntry, unfurnishRun } from './rooms';
import { type DelveRun, delveOf, delveRunAt, delveRunForPlayer, freeRun, membersOf, playersInside } from './run';

const BOARD_REACH = 8; // yards
/** One comes out before the keeper, not inside him. */
const BEFORE_KEEPER = 2.5;
const SEALED_FATE = 2; // deaths in one run
const BOUNTIFUL = { salt: 1611514111, normal: 0.02, heroic: 0.05 };
const AFFIX_SALT = 1511112926;
const ROOM_SALT = 374761393;
const LARGEST_SEED = 2147483647;
const REVIVED = 0.5;

export function isAtBoard(ctx: WorldContext, pid: Id, { doorPos }: DelveDef): boolean {
  const unit = ctx.entities.get(pid);
  return !!unit && distXZ(unit.pos, doorPos) <= BOARD_REACH;
}

function delveEntryRefusal(ctx: WorldContext, pid: Id): string | null {
  const unit = ctx.resolve(pid)?.e;
  if (!unit || unit.dead) return text.cannotEnter;
  const space = spaceAt(unit.pos.x);
  if (space === 'dungeon' || space === 'rift') return text.leaveDungeonFirst;
  if (space === 'arena') return text.leaveArenaFirst;
  if (space === 'delve') return text.alreadyInside;
  if (ctx.trades.has(pid)) return text.notWhileTrading;
  if (ctx.duels.has(pid)) return text.notInDuel;
  if (ctx.arenaMatches.has(pid)) return text.notInArenaMatch;
  return ctx.bgMatches.has(pid) ? text.notInBattleground : null;
}

/** As the wire may ask for it: before the delve's own keeper. */
export function enterDelveAtBoard(ctx: WorldContext, pid: Id, delveId: string, tierId: string): boolean {
  const delve = own(delveDefs, delveId);
  if (!delve) return false;
  const refusal = delveEntryRefusal(ctx, pid);
  if (refusal) return refuse(ctx, pid, refusal);
  return isAtBoard(ctx, pid, delve) ? enterDelve(ctx, pid, delveId, tierId) : refuse(ctx, pid, itemMessages.tooFar);
}

export function enterDelve(ctx: WorldContext, pid: Id, delveId: string, tierId: string): boolean {
  const who = ctx.resolve(pid);
  const delve = own(delveDefs, delveId);
  if (!who || !delve) return false;
  const { meta: record, e: unit } = who;
  const refusal = delveEntryRefusal(ctx, pid);
  if (refusal) return refuse(ctx, pid, refusal);
  const { name, minLevel, maxPlayers } = delve;
  const tier = delve.tiers.find(({ id }) => id === tierId);
  if (!tier) return refuse(ctx, pid, text.unknownTier);
  if (unit.level < minLevel) return refuse(ctx, pid, text.needsLevel, { level: minLevel, name });
  const isTooGreen = ({ minPlayerLevel = 0 }: DelveTier) => unit.level < minPlayerLevel;
  const refuseTier = ({ minPlayerLevel: level, label }: DelveTier) =>
    refuse(ctx, pid, text.needsTierLevel, { level, name, label });
  if (isTooGreen(tier)) return refuseTier(tier);
  if ((partyOf(ctx, pid)?.members.length ?? 1) > maxPlayers)
    return refuse(ctx, pid, text.partyTooLarge, { name, count: maxPlayers + 1 });

  const key = instanceKeyFor(ctx, pid);
  const ofDelve = ctx.delveRuns.filter((run) => run.delveId === delveId);
  const run = ofDelve.find(({ partyKey }) => partyKey === key) ?? ofDelve.find(({ partyKey }) => partyKey === null);
  if (!run) return refuse(ctx, pid, text.allBusy, { name });
  if (run.partyKey === null) claimDelveRun(ctx, run, key, tierId);
  // His party's run is as hard as it is, whatever he has asked for.
  const joined = delveTierOf(delve, run.tierId);
  if (isTooGreen(joined)) return refuseTier(joined);

  forceDismount(unit);
  carryInto(ctx, unit, roomEntry(run));
  unit.targetId = null;
  unit.autoAttack = false;
  run.emptyFor = 0;
  run.enteredBy.add(characterKey(record));
  run.deedMaxParty = Math.max(run.deedMaxParty, playersInside(ctx, run).length);
  keepCompany(ctx, run);
  logLine(ctx, pid, LOG_COLORS.travel, delve.enterText);
  ctx.emit({ type: 'delveEntered', delveId, tierId: run.tierId, pid });
  return true;
}

function claimDelveRun(ctx: WorldContext, run: DelveRun, partyKey: string, tierId: string): void {
  const delve = delveOf(run);
  const seed = ctx.rng.int(1, LARGEST_SEED);
  Object.assign(run, freeRun(delve), {
    partyKey,
    seed,
    tierId,
    bountiful: new SeededRandom((seed ^ BOUNTIFUL.salt) >>> 0).chance(
      tierId === 'heroic' ? BOUNTIFUL.heroic : BOUNTIFUL.normal,
    ),
    affixes: rollDelveAffixes(delve, tierId, seed),
    modules: drawModules(delve, seed),
  });
  furnishRun(run);
  buildDelveModule(ctx, run);
}

/** In the order of their drawing. */
function drawn<T>(list: readonly T[], random: SeededRandom, count: number): T[] {
  const pool = [...list];
  for (let k = pool.length - 1; k > 0; k--) {
    const other = random.int(0, k);
    [pool[k], pool[other]] = [pool[other], pool[k]];
  }
  return pool.slice(0, count);
}

function drawModules({ modules, moduleCount: [least, most], finaleModuleId }: DelveDef, seed: number): string[] {
  const random = new SeededRandom((seed ^ ROOM_SALT) >>> 0);
  return [...drawn(modules, random, random.int(least, most)), finaleModuleId];
}

export function rollDelveAffixes(delve: DelveDef, tierId: string, seed: number): string[] {
  const { affixCount } = delveTierOf(delve, tierId);
  if (affixCount <= 0) return [];
  const candidates = Object.values(delveAffixes).filter(
    ({ blessing, themes }) => !blessing && themes.includes(delve.theme),
  );
  return drawn(candidates, new SeededRandom((seed ^ AFFIX_SALT) >>> 0), affixCount).map(({ id }) => id);
}

// Out.

export function beforeKeeper(ctx: WorldContext, { doorPos, boardNpcId }: DelveDef): Point {
  const facing = ctx.worldContent.npcs[boardNpcId]?.facing ?? 0;
  return { x: doorPos.x + Math.sin(facing) * BEFORE_KEEPER, z: doorPos.z + Math.cos(facing) * BEFORE_KEEPER };
}

/** `share` is of his health and mana; energy and focus come back whole. */
function bringRound(ctx: WorldContext, unit: Entity, at: Point, share: number): void {
  revivePlayer(ctx, unit, findArrivalSpot(ctx, at), share, 'none');
  if (unit.resourceType === 'energy' || unit.resourceType === 'focus') unit.resource = 100;
}

/** On foot: nothing is mended, and the run waits for him a while. */
export function leaveDelve(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.resolve(pid)?.e;
  const run = delveRunForPlayer(ctx, pid);
  if (!unit || unit.dead) return false;
  if (!run) return refuse(ctx, pid, text.notInside);
  if (run.lockpick?.ownerId === pid) abandonLock(ctx, run);
  const delve = delveOf(run);
  carryInto(ctx, unit, beforeKeeper(ctx, delve));
  unit.targetId = null;
  unit.autoAttack = false;
  if (playersInside(ctx, run).length === 0) despawnCompanion(ctx, run);
  logLine(ctx, pid, LOG_COLORS.travel, delve.leaveText);
  return true;
}

/** By the stairs, or beaten: all who are inside, and the run is over. */
export function leadOut(ctx: WorldContext, run: DelveRun): void {
  const delve = delveOf(run);
  for (const unit of playersInside(ctx, run)) {
    if (unit.castingAbility) stopCast(ctx, unit);
    bringRound(ctx, unit, beforeKeeper(ctx, delve), 1);
    logLine(ctx, unit.id, LOG_COLORS.travel, delve.leaveText);
  }
  resetDelveRun(ctx, run);
}

function failDelveRun(ctx: WorldContext, run: DelveRun): void {
  const { delveId, tierId } = run;
  for (const pid of membersOf(ctx, run)) {
    ctx.emit({ type: 'delveFailed', delveId, tierId, pid });
    logLine(ctx, pid, LOG_COLORS.danger, text.runLost);
  }
  leadOut(ctx, run);
}

export function resetDelveRun(ctx: WorldContext, run: DelveRun): void {
  abandonLock(ctx, run);
  handOverLoot(ctx, run);
  despawnCompanion(ctx, run);
  clearRoom(ctx, run);
  unfurnishRun(run);
  Object.assign(run, freeRun(delveOf(run)));
}

/** Where he stands again who was in a run when he left the world, if it still lasts. */
export function delvePlaceHolding(ctx: WorldContext, record: PlayerRecord, at: Point): Point | null {
  const run = delveRunAt(ctx, at);
  if (!run?.enteredBy.has(characterKey(record))) return null;
  return reliquaryModuleAt(at.x, at.z, run.modules).moduleIndex === run.moduleIndex ? at : roomEntry(run);
}

/**
 * He goes out of the world: what he hasn't taken comes along, and the lock is free for another. He may have walked out of
 * his run before, or never been there when his party opened the chest.
 */
export function quitDelve(ctx: WorldContext, pid: Id): void {
  for (const run of ctx.delveRuns) {
    if (run.lockpick?.ownerId === pid) abandonLock(ctx, run);
    handOverLoot(ctx, run, pid);
  }
}

/** In place of a graveyard: the first death costs a walk, the second the run. False for who lies elsewhere. */
export function respawnInDelve(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  const run = delveRunForPlayer(ctx, pid);
  if (!who?.e.dead || who.e.ghost || !run) return false;
  const { e: unit, meta: record } = who;
  const deaths = (run.deathsThisRun.get(characterKey(record)) ?? 0) + 1;
  run.deathsThisRun.set(characterKey(record), deaths);
  if (deaths >= SEALED_FATE) {
    failDelveRun(ctx, run);
    return true;
  }
  bringRound(ctx, unit, roomEntry(run), REVIVED);
  despawnCompanion(ctx, run);
  run.companionFell = false;
  keepCompany(ctx, run);
  return true;
}
