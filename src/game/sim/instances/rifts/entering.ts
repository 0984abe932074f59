// Through a portal, down from floor to floor, and home again.

import { clampBaseLevel, riftPlan } from '../../../content/instances/rifts/riftPlan';
import type { Id } from '../../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../../content/shared/geometry';
import type { TextValues } from '../../../content/shared/placeholders';
import { cueAt } from '../../combat/cues';
import { CORPSE_RUN_SHARE, revivePlayer } from '../../combat/spirit';
import { PARTY_SIZE, partyOf } from '../../groups/party';
import { itemMessages } from '../../items/messages';
import { dropFromThreat } from '../../mobs/threat';
import { findSafePos } from '../../movement/paths';
import { forceDismount } from '../../riding/mounts';
import { characterKey } from '../../world/characterKey';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { recallCombatExit, rememberCombatExit } from '../combatExit';
import { instanceKeyFor } from '../copies';
import { abandonLock } from '../delves/lock';
import { carry, warnOfCompany } from '../doors';
import { clearRiftFloor, placeRiftEntities } from './floors';
import { mailLeftPrizes } from './loot';
import { RIFT_COLORS, riftMessages as text } from './messages';
import {
  claimedRuns,
  floorOfRun,
  freeRiftRun,
  isOnFloor,
  isPartyFighting,
  membersPresent,
  placeOnFloor,
  type RiftEvent,
  type RiftInstance,
  riftEventOf,
  riftRunAt,
} from './run';
import { sendRiftState } from './state';

const LEAST_LEVEL = 20;
/** One comes out this far from the middle of a portal, so as not to fall back in. */
const BEFORE_PORTAL = 4.7; // yards
const RUNS_OF_ONE_RIFT = 32;
const SILENCE = 4; // seconds

/** `portal` is the object that he walks into, if he does. */
interface Way {
  seed: number;
  baseLevel: number;
  portal?: Entity;
}

function isRunOf(run: RiftInstance, { seed, portal }: Way): boolean {
  if (portal) return run.eventId === portal.riftEventId;
  return run.eventId === null && run.seed === seed >>> 0;
}

/** Whoever walks to and fro before a portal isn't told the same at every step. */
function turnAway(
  ctx: WorldContext,
  record: PlayerRecord,
  about: 'self' | 'rift',
  template: string,
  values?: TextValues,
): false {
  record.riftSilence ??= {};
  if (ctx.time < (record.riftSilence[about] ?? 0)) return false;
  record.riftSilence[about] = ctx.time + SILENCE;
  return refuse(ctx, record.entityId, template, values);
}

/** The dead come back to their own, once the fighting is over. */
function ghostRefusal(ctx: WorldContext, pid: Id, run: RiftInstance | undefined): string | null {
  if (!run?.memberIds.has(pid)) return text.notWhileDead;
  return isPartyFighting(ctx, run) ? text.stillFighting : null;
}

/** The run that is his already, or else his party's, which is held under the party's present key from then on. */
function runFor(ctx: WorldContext, pid: Id, runs: readonly RiftInstance[]): RiftInstance | undefined {
  const key = instanceKeyFor(ctx, pid);
  const own = runs.find((run) => run.progressed && run.memberIds.has(pid));
  if (own) return own;
  const others = partyOf(ctx, pid)?.members.filter((member) => member !== pid) ?? [];
  const hasFriend = (run: RiftInstance) => others.some((member) => run.memberIds.has(member));
  const found =
    runs.find((run) => run.partyKey === key) ??
    runs.find((run) => run.progressed && hasFriend(run)) ??
    runs.find(hasFriend);
  if (found) found.partyKey = key;
  return found;
}

const hasDeadMember = (ctx: WorldContext, { memberIds }: RiftInstance): boolean =>
  [...memberIds].some((pid) => ctx.entities.get(pid)?.dead === true);

function claimRiftRun(
  ctx: WorldContext,
  pid: Id,
  { seed, baseLevel, portal }: Way,
  event: RiftEvent | null,
  from: Point,
): RiftInstance | null {
  const run = ctx.riftInstances.find(({ partyKey }) => partyKey === null);
  if (!run) return null;
  const level = clampBaseLevel(baseLevel);
  Object.assign(run, freeRiftRun(), {
    instanceId: ctx.nextRiftInstanceId++,
    eventId: event?.eventId ?? null,
    partyKey: instanceKeyFor(ctx, pid),
    startedAt: ctx.time,
    outcome: 'active',
    upgrade: event?.upgrade ?? null,
    seed: seed >>> 0,
    baseLevel: level,
    floorCount: riftPlan(seed, level).floorCount,
    returnPos: portal ? beforePortal(portal.pos, from) : { x: from.x, z: from.z },
    tier: event?.tier ?? null,
    portalId: portal?.id ?? null,
  });
  if (event) event.status = 'active';
  placeRiftEntities(ctx, run);
  return run;
}

function beforePortal(portal: Point, from: Point): Point {
  const away = distXZ(portal, from);
  if (away >= BEFORE_PORTAL) return { x: from.x, z: from.z };
  const [dx, dz] = away < 0.01 ? [0, 1] : [(from.x - portal.x) / away, (from.z - portal.z) / away];
  return { x: portal.x + dx * BEFORE_PORTAL, z: portal.z + dz * BEFORE_PORTAL };
}

/** What a manifest has to say of the floor that one comes to. */
function tellLore(ctx: WorldContext, run: RiftInstance, pid: Id, opening?: string): void {
  const { upgrade, floorIndex, floorCount } = run;
  if (!upgrade) return;
  const isBoss = floorIndex === floorCount - 1;
  const detail = isBoss ? upgrade.boss.concept : upgrade.floors[floorIndex]?.environmentalDetails[0];
  for (const line of [opening, detail]) if (line) logLine(ctx, pid, RIFT_COLORS.lore, '{line}', { line });
}

const entryOf = (run: RiftInstance): Point => placeOnFloor(run, floorOfRun(run).entry);

function arrive(ctx: WorldContext, run: RiftInstance, unit: Entity, line: string): void {
  forceDismount(unit);
  carry(ctx, unit, entryOf(run), 0);
  sendRiftState(ctx, unit.id, run, true);
  logLine(ctx, unit.id, RIFT_COLORS.travel, line, { floor: floorOfRun(run).name });
}

function join(ctx: WorldContext, run: RiftInstance, record: PlayerRecord, unit: Entity): void {
  run.memberIds.add(unit.id);
  run.enteredBy.add(characterKey(record));
  run.emptyFor = 0;
  dropFromThreat(ctx, unit.id);
  arrive(ctx, run, unit, text.stepThrough);
  warnOfCompany(ctx, unit.id, { name: riftPlan(run.seed, run.baseLevel).name, count: PARTY_SIZE });
  if (unit.ghost) revivePlayer(ctx, unit, unit.pos, CORPSE_RUN_SHARE, 'none');
  recallCombatExit(ctx, run, unit.id);
  cueAt(ctx, unit.pos, 'arcane', 'burst', { sfxKey: 'rift_portal_enter' });
  tellLore(ctx, run, unit.id, run.upgrade?.synopsis);
}

export function enterRift(ctx: WorldContext, pid: Id, way: Way): boolean {
  const who = ctx.resolve(pid);
  if (!who || (who.e.dead && !who.e.ghost)) return false;
  const { meta: record, e: unit } = who;
  const { portal } = way;
  if (portal && unit.level < LEAST_LEVEL) return turnAway(ctx, record, 'self', text.tooLow);
  const runs = claimedRuns(ctx).filter((run) => isRunOf(run, way));
  if (unit.ghost) {
    const run = runs.find(({ memberIds }) => memberIds.has(pid));
    const refusal = ghostRefusal(ctx, pid, run);
    if (refusal || !run) return turnAway(ctx, record, 'self', refusal ?? text.notWhileDead);
    join(ctx, run, record, unit);
    return true;
  }

  const event = portal ? riftEventOf(ctx, portal.riftEventId) : null;
  if (portal && (!event || event.status === 'cleared' || event.status === 'collapsed')) {
    const names = event?.firstClear?.memberNames.join(', ') || text.anotherParty;
    return turnAway(ctx, record, 'rift', text.alreadyCleared, { names });
  }
  if (event) {
    if (event.upgradeStatus === 'pending') event.upgradeStatus = 'fallback';
    event.contentLocked = true;
  }

  const active = runs.filter(({ outcome }) => outcome === 'active');
  const known = runFor(ctx, pid, active);
  for (const other of active) {
    const isStale = other !== known && other.memberIds.has(pid) && !other.progressed;
    if (isStale && membersPresent(ctx, other).length === 0 && !hasDeadMember(ctx, other))
      abandonRiftInstance(ctx, other);
  }
  const isFull = !known && runs.length >= RUNS_OF_ONE_RIFT;
  const run = known ?? (isFull ? null : claimRiftRun(ctx, pid, way, event, unit.pos));
  if (!run) return turnAway(ctx, record, 'rift', text.unstable);
  join(ctx, run, record, unit);
  return true;
}

/** As a client may ask for it: before the portal of that very rift, or anywhere in a developer's world. */
export function enterRiftByCommand(ctx: WorldContext, pid: Id, seed: number, baseLevel: number): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit) return false;
  if (riftRunAt(ctx, unit.pos)) return refuse(ctx, pid, text.leaveFirst);
  const portal = ctx.riftPortalIds
    .flatMap((id) => ctx.entities.get(id) ?? [])
    .find(({ riftSeed, pos }) => riftSeed === seed >>> 0 && distXZ(pos, unit.pos) <= BEFORE_PORTAL);
  if (portal) return enterRift(ctx, pid, { seed, baseLevel: portal.riftBaseLevel ?? baseLevel, portal });
  return ctx.devCommands ? enterRift(ctx, pid, { seed, baseLevel }) : refuse(ctx, pid, itemMessages.tooFar);
}

/** All who are there go down together, the fallen too. */
export function descendRift(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  const run = unit && riftRunAt(ctx, unit.pos);
  if (!run?.descentOpen || run.floorIndex >= run.floorCount - 1) return false;
  const passing = membersPresent(ctx, run);
  const fallen = [...run.memberIds].flatMap((id) => {
    const member = ctx.entities.get(id);
    return member?.corpsePos && isOnFloor(run, member.corpsePos) ? member : [];
  });
  clearRiftFloor(ctx, run);
  run.floorIndex++;
  placeRiftEntities(ctx, run);
  const entry = entryOf(run);
  for (const member of fallen) member.corpsePos = ctx.groundPos(entry.x, entry.z);
  for (const member of passing) {
    arrive(ctx, run, member, text.descend);
    tellLore(ctx, run, member.id);
  }
  return true;
}

export function leaveRiftInstance(ctx: WorldContext, run: RiftInstance, pid: Id, onlyIfOnFloor = false): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit || (unit.dead && !unit.ghost) || (onlyIfOnFloor && !isOnFloor(run, unit.pos))) return false;
  if (run.lockpick?.ownerId === pid) abandonLock(ctx, run);
  rememberCombatExit(ctx, run, pid);
  const spot = findSafePos(ctx, run.returnPos.x, run.returnPos.z, -Infinity);
  const portal = ctx.entities.get(run.portalId ?? -1);
  unit.riftSliding = false;
  unit.riftSlideX = 0;
  unit.riftSlideZ = 0;
  // Away from the portal: who runs on would be inside again.
  carry(ctx, unit, spot, portal ? angleToward(portal.pos, spot) : unit.facing);
  sendRiftState(ctx, pid, run, false);
  logLine(ctx, pid, RIFT_COLORS.travel, text.leave);
  return true;
}

export function leaveRift(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  const run = unit && riftRunAt(ctx, unit.pos);
  return run ? leaveRiftInstance(ctx, run, pid) : refuse(ctx, pid, text.notInside);
}

/** He leaves the world; his place in the run stays his. */
export function quitRift(ctx: WorldContext, pid: Id): void {
  for (const run of claimedRuns(ctx)) {
    if (run.lockpick?.ownerId === pid) abandonLock(ctx, run);
    if (run.memberIds.has(pid)) mailLeftPrizes(ctx, run, pid);
  }
}

/** Nobody is left in it: the slot is free for the next party. */
export function abandonRiftInstance(ctx: WorldContext, run: RiftInstance): void {
  const { instanceId, eventId } = run;
  for (const [key, binding] of ctx.ghostInstanceBindings) {
    if (binding.kind === 'rift' && binding.instanceId === instanceId) ctx.ghostInstanceBindings.delete(key);
  }
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (unit?.corpsePos && isOnFloor(run, unit.corpsePos)) unit.corpsePos = null;
  }
  abandonLock(ctx, run);
  mailLeftPrizes(ctx, run);
  for (const pid of run.shownTo) sendRiftState(ctx, pid, run, false);
  clearRiftFloor(ctx, run);
  Object.assign(run, freeRiftRun());
  const event = riftEventOf(ctx, eventId);
  const isOver = event?.status === 'active' && event.portalId === null;
  if (event && isOver && !claimedRuns(ctx).some((other) => other.eventId === eventId)) event.status = 'collapsed';
}

/** Where a member who fell comes back to: the floor that his party is on now. */
export function riftRejoinPoint(
  ctx: WorldContext,
  instanceId: Id,
  memberId: Id,
  at: Point,
  floorIndex?: number,
): Point | null {
  const run = claimedRuns(ctx).find((each) => each.instanceId === instanceId);
  if (!run?.memberIds.has(memberId)) return null;
  const floor = floorIndex ?? run.floorIndex;
  const isHis = Number.isInteger(floor) && floor >= 0 && floor <= run.floorIndex && isOnFloor(run, at, floor);
  return isHis || isOnFloor(run, at) ? entryOf(run) : null;
}
