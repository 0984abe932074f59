// The rooms of a run: one is filled at a time, and emptied again when its players go on.
import type { DelveSpawn } from '../../../content/instances/delves/delveModules';
import { delveModuleEntry, delveModulePassage } from '../../../content/instances/delves/delveRooms';
import { delveSites } from '../../../content/instances/delves/delveSpace';
import { furnish, unfurnish } from '../../../content/instances/interiors';
import { LOG_COLORS } from '../../../content/shared/colors';
import type { Id } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import { SeededRandom } from '../../../content/shared/random';
import { stopCast } from '../../casting/advanceCast';
import { clearGroundEffects } from '../../casting/groundEffects';
import { clearTargetsOn } from '../../mobs/evading';
import { mobTemplateOf } from '../../mobs/templates';
import { dropFromThreat } from '../../mobs/threat';
import { pushOutOfColliders } from '../../movement/colliders';
import { placeOnGround } from '../../movement/ground';
import { findArrivalSpot } from '../../movement/paths';
import { bringPetsAlong } from '../../pets/savedPet';
import type { Entity } from '../../world/entity';
import { createMob } from '../../world/population/units';
import { logLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { startBaptistry } from './baptistry';
import { bringCompanion } from './companion';
import { delveMessages as text } from './messages';
import { createNhaliaBoss } from './nhalia';
import { placeDelveInteractables, placeSolids, spawnDelveObject } from './objects';
import {
  type DelveRun,
  delveRunAt,
  emptyRoom,
  isInLastRoom,
  layoutOf,
  livingInside,
  moduleOf,
  placeInRoom,
  tellMembers,
  tierOf,
} from './run';

const COLORS = { room: '#cc9', hint: '#aaa', passage: '#8cf' };
const DEFAULT_DAIS = { x: 0, z: 52, r: 0 };

export const daisOf = (run: DelveRun): Point & { r: number } => layoutOf(run)?.dais ?? DEFAULT_DAIS;

export function roomEntry(run: DelveRun): Point {
  const layout = layoutOf(run);
  return placeInRoom(run, layout ? delveModuleEntry(layout) : { x: 0, z: 0 });
}

/** A creature of the run, at its template's level and the tier's bonus. Nothing where there is no such template. */
export function spawnRunMob(
  ctx: WorldContext,
  run: DelveRun,
  mobId: string,
  at: Point,
  levelBonus = tierOf(run).enemyLevelBonus,
): Entity | null {
  const template = mobTemplateOf(mobId);
  if (!template) return null;
  const { x, z } = pushOutOfColliders(ctx.cfg.seed, at.x, at.z, MOVEMENT.bodyRadius);
  const mob = createMob(ctx.nextId++, template, template.minLevel + levelBonus, ctx.groundPos(x, z));
  mob.facing = Math.PI;
  mob.prevFacing = Math.PI;
  if (mobId === 'grave_silt_bulwark' && run.affixes.includes('belligerent_dead')) {
    mob.maxHp = Math.round(mob.maxHp * 1.1);
    mob.hp = mob.maxHp;
  }
  ctx.addEntity(mob);
  run.mobIds.push(mob.id);
  return mob;
}

export const spawnInRoom = (ctx: WorldContext, run: DelveRun, { mobId, x, z }: DelveSpawn): Entity | null =>
  spawnRunMob(ctx, run, mobId, placeInRoom(run, { x, z }));

export function dropRunMob(ctx: WorldContext, id: Id): void {
  const mob = ctx.entities.get(id);
  if (!mob) return;
  clearTargetsOn(ctx, mob);
  ctx.dropEntity(id);
}

/** Creatures, objects, and whatever its encounters had set going. */
export function clearRoom(ctx: WorldContext, run: DelveRun): void {
  const ids = [
    ...run.mobIds,
    ...(run.litanyBaptistry?.eggSacIds ?? []),
    ...(run.nhaliaBoss?.bells.map(({ entityId }) => entityId) ?? []),
  ];
  for (const id of ids) dropRunMob(ctx, id);
  for (const id of run.objectIds) ctx.dropEntity(id);
  clearGroundEffects(ctx, (at) => delveRunAt(ctx, at) === run);
  Object.assign(run, emptyRoom());
  placeSolids(ctx, run);
}

/** All rooms stand from the start, so that who has fallen in one isn't left lying in the void. */
export function furnishRun({ origin, modules }: DelveRun): void {
  for (const site of delveSites(origin, modules)) furnish(site);
}

export function unfurnishRun({ origin, modules }: DelveRun): void {
  for (const site of delveSites(origin, modules)) unfurnish(site.origin);
}

function pickSpawns(
  { seed, moduleIndex }: DelveRun,
  sets: readonly { weight: number; spawns: readonly DelveSpawn[] }[],
) {
  const total = sets.reduce((sum, { weight }) => sum + weight, 0);
  let left = new SeededRandom((seed ^ Math.imul(moduleIndex + 1, 2654435761)) >>> 0).range(0, total);
  for (const set of sets) {
    left -= set.weight;
    if (left < 0) return set.spawns;
  }
  return sets[0]?.spawns ?? [];
}

export function buildDelveModule(ctx: WorldContext, run: DelveRun): void {
  clearRoom(ctx, run);
  const module = moduleOf(run);
  const layout = layoutOf(run);
  if (!module || !layout) return;
  // The walls that a shut door makes must stand before anybody is put beside them.
  placeDelveInteractables(ctx, run, module);
  if (module.id === 'litany_baptistry') startBaptistry(ctx, run);
  else for (const spawn of pickSpawns(run, module.spawnSets)) spawnInRoom(ctx, run, spawn);

  const isLast = isInLastRoom(run);
  const room = module.name;
  if (!isLast) {
    const { state } = spawnDelveObject(ctx, run, 'module_exit', placeInRoom(run, delveModulePassage(layout)));
    state.open = false;
  } else if (run.delveId === 'drowned_litany') run.nhaliaBoss = createNhaliaBoss();
  tellMembers(ctx, run, COLORS.room, isLast ? text.defeatBoss : text.clearRoom, { room });
  if (run.moduleIndex === 0 && !isLast) tellMembers(ctx, run, COLORS.hint, text.passageToCome);
  run.companionFell = false;
  bringCompanion(ctx, run, roomEntry(run));
}

export function openModuleExit(ctx: WorldContext, run: DelveRun): void {
  if (run.exitPortalOpen) return;
  run.exitPortalOpen = true;
  for (const [id, state] of run.objectState) {
    const object = ctx.entities.get(id);
    if (state.kind !== 'module_exit' || !object) continue;
    state.open = true;
    object.name = 'Exit to next chamber';
  }
  tellMembers(ctx, run, COLORS.passage, text.passageOpens);
}

/** Puts a player down there or beside whoever stands there, out of whatever he was doing. */
export function carryInto(ctx: WorldContext, unit: Entity, at: Point): void {
  if (unit.castingAbility) stopCast(ctx, unit);
  dropFromThreat(ctx, unit.id);
  const { x, z } = findArrivalSpot(ctx, at);
  placeOnGround(ctx, unit, x, z);
  unit.facing = 0;
  unit.prevFacing = 0;
  bringPetsAlong(ctx, unit);
}

export function advanceDelveModule(ctx: WorldContext, run: DelveRun): boolean {
  if (!run.exitPortalOpen || isInLastRoom(run)) return false;
  const passing = livingInside(ctx, run);
  run.moduleIndex++;
  buildDelveModule(ctx, run);
  const room = moduleOf(run)?.name ?? text.nextChamber;
  for (const unit of passing) {
    carryInto(ctx, unit, roomEntry(run));
    logLine(ctx, unit.id, LOG_COLORS.travel, text.passedThrough, { room });
  }
  return true;
}

/** Beyond the dais, as far as the room goes. */
export function openSurfaceExit(ctx: WorldContext, run: DelveRun): void {
  const layout = layoutOf(run);
  if (run.surfaceExitId !== null || !layout) return;
  const { x, z } = daisOf(run);
  const at = placeInRoom(run, { x, z: Math.min(layout.zMax - 2, z + 6) });
  run.surfaceExitId = spawnDelveObject(ctx, run, 'surface_exit', at).object.id;
  tellMembers(ctx, run, COLORS.passage, text.stairsOpen);
}
