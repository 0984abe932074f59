// Things that a stage lays out for one player, and the crystals of energy that are there for all.

import {
  type Kal7ArcStage,
  type Kal7StageFamily,
  type Kal7StageKind,
  kal7StageFamily,
  kal7StageTarget,
  kal7StageTargets,
} from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest } from '../../../content/kal7/arc/arcQuests';
import { kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { scaleKal7Reward } from '../../../content/kal7/growth/training';
import { CAST_GATHERING, type Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { breakStealth } from '../../auras/stealth';
import { itemMessages } from '../../items/messages';
import { findSafePos } from '../../movement/paths';
import { beginWork } from '../../professions/work';
import type { Entity } from '../../world/entity';
import { mapPerWorld } from '../../world/mapPerWorld';
import type { PlayerRecord } from '../../world/playerRecord';
import { createObject } from '../../world/population/units';
import { lootLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { kal7StatusValues } from '../combat/sides';
import { addCurrency, addToLedger } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { kal7ProjectionsOf } from './maps';
import { type CurrentStage, kal7CurrentStages, recordKal7StageEvidence } from './stages';

const OBJECTIVE_PREFIX = 'kal7_objective_';
const WALLET_PREFIX = 'kal7_wallet_';
const REACH = 6; // yards
const PICKUP_SECONDS = 2;
const ENERGY_SECONDS = 5;
const OBJECT_NODE = 'kal7-object:';
const ENERGY_NODE = 'kal7-energy:';
const ENERGY_ITEM = 'kal7_object_energy_crystal';

const itemByFamily: Partial<Record<Kal7StageFamily, readonly [itemId: string, name: string]>> = {
  gather: ['kal7_object_gather_patch', 'Resource Patch'],
  travel: ['kal7_object_waypoint_crystal', 'Waypoint Crystal'],
  inspect: ['kal7_object_clue_magnifier', 'Clue'],
  interact: ['kal7_object_switch', 'Mechanism'],
};
const itemByKind: Partial<Record<Kal7StageKind, readonly [itemId: string, name: string]>> = {
  'reconstruct-evidence': ['kal7_object_evidence_ledger', 'Evidence'],
  'explore-landmarks': ['kal7_object_survey_compass', 'Survey Point'],
  'discover-shortcut': ['kal7_object_survey_compass', 'Survey Point'],
  'track-signs': ['kal7_object_tracking_map', 'Tracks'],
};

/** What the cast bar calls it. All else is gathered. */
const deedByFamily: Partial<Record<Kal7StageFamily, string>> = {
  travel: 'working',
  inspect: 'examining',
  interact: 'working',
};

/** Laid out for one player, whom alone it concerns. */
export function isKal7QuestObject({ kind, templateId }: Entity): boolean {
  return kind === 'object' && (templateId.startsWith(OBJECTIVE_PREFIX) || templateId.startsWith(WALLET_PREFIX));
}

const isPickup = ({ kind }: Kal7ArcStage): boolean =>
  kind !== 'collect-quest-wallet' &&
  kind !== 'travel' &&
  (kind === 'discover-waypoint' || ['gather', 'inspect', 'interact'].includes(kal7StageFamily(kind)));

/** The objects of each player, so that no tick looks through the whole world. */
const ownersOfObjects = mapPerWorld<Id, Set<Id>>();

function objectsOf(ctx: WorldContext, pid: Id): Set<Id> {
  const byPlayer = ownersOfObjects(ctx);
  const mine = byPlayer.get(pid) ?? new Set<Id>();
  byPlayer.set(pid, mine);
  return mine;
}

function findOwn(ctx: WorldContext, pid: Id, accepts: (object: Entity) => boolean): Entity | undefined {
  for (const id of objectsOf(ctx, pid)) {
    const object = ctx.entities.get(id);
    if (object?.lootable && accepts(object)) return object;
  }
  return undefined;
}

/** What this stage has laid out for him, or its creature has dropped. */
export function ownStageObject(ctx: WorldContext, record: PlayerRecord, key: string): Entity | undefined {
  return findOwn(
    ctx,
    record.entityId,
    ({ templateId }) => templateId === OBJECTIVE_PREFIX + key || templateId.startsWith(`${WALLET_PREFIX}${key}:`),
  );
}

function layOut(ctx: WorldContext, pid: Id, templateId: string, itemId: string, name: string, at: Point): Entity {
  // A rock or a wall may stand at the very spot.
  const { x, z } = findSafePos(ctx, at.x, at.z, Number.NEGATIVE_INFINITY);
  const object = createObject(ctx.nextId++, ctx.groundPos(x, z), templateId, name);
  object.objectItemId = itemId;
  object.ownerId = pid;
  ctx.addEntity(object);
  objectsOf(ctx, pid).add(object.id);
  return object;
}

function remove(ctx: WorldContext, pid: Id, object: Entity): void {
  objectsOf(ctx, pid).delete(object.id);
  ctx.dropEntity(object.id);
}

export function syncKal7StageObjects(ctx: WorldContext): void {
  const byPlayer = ownersOfObjects(ctx);
  for (const pid of byPlayer.keys()) {
    if (ctx.players.has(pid)) continue;
    for (const id of objectsOf(ctx, pid)) ctx.dropEntity(id);
    byPlayer.delete(pid);
  }
  const projections = kal7ProjectionsOf(ctx);
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (!unit || unit.dead || !record.kal7ArcQuests) continue;
    const wanted = new Set<string>();
    for (const { state, stage, key } of kal7CurrentStages(record)) {
      if (!isPickup(stage)) continue;
      const templateId = OBJECTIVE_PREFIX + key;
      wanted.add(templateId);
      if (findOwn(ctx, unit.id, (object) => object.templateId === templateId)) continue;
      const point = kal7StageObjectivePoint(state.questId, stage, state.stageProgress, projections);
      const [itemId, name] = itemByKind[stage.kind] ?? itemByFamily[kal7StageFamily(stage.kind)] ?? ['', ''];
      if (point) layOut(ctx, unit.id, templateId, itemId, name, point);
    }
    for (const id of objectsOf(ctx, unit.id)) {
      const object = ctx.entities.get(id);
      const kept = object?.lootable && (wanted.has(object.templateId) || object.templateId.startsWith(WALLET_PREFIX));
      if (object && !kept) remove(ctx, unit.id, object);
    }
  }
}

export function dropKal7Wallet(ctx: WorldContext, { record, key }: CurrentStage, mob: Entity): void {
  if (ownStageObject(ctx, record, key)) return;
  const templateId = `${WALLET_PREFIX}${key}:${mob.templateId}`;
  layOut(ctx, record.entityId, templateId, 'kal7_object_supply_crate', 'Recovered Quest Item', mob.pos);
}

function startKal7ObjectCast(ctx: WorldContext, unit: Entity, seconds: number, nodeKey: string): void {
  breakStealth(ctx, unit);
  unit.gatherCastNodeId = nodeKey;
  unit.gatherCastToolRarity = '';
  unit.gatherCastEffectConfirmed = false;
  beginWork(ctx, unit, CAST_GATHERING, seconds);
}

function deedAt(ctx: WorldContext, pid: Id, { templateId }: Entity): string {
  const record = ctx.players.get(pid);
  const stage = record && kal7CurrentStages(record).find(({ key }) => templateId === OBJECTIVE_PREFIX + key)?.stage;
  return (stage && deedByFamily[kal7StageFamily(stage.kind)]) ?? CAST_GATHERING;
}

export function startKal7QuestPickup(ctx: WorldContext, pid: Id, objectId?: Id): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit || unit.dead || unit.castingAbility) return false;
  const object = findOwn(
    ctx,
    pid,
    (each) => (objectId === undefined || each.id === objectId) && distXZ(each.pos, unit.pos) <= REACH,
  );
  if (object) startKal7ObjectCast(ctx, unit, PICKUP_SECONDS, `${OBJECT_NODE}${deedAt(ctx, pid, object)}:${object.id}`);
  else if (objectId !== undefined) ctx.error(pid, itemMessages.tooFar);
  return object !== undefined;
}

export function completeKal7QuestPickup(ctx: WorldContext, record: PlayerRecord, objectId: Id): boolean {
  const pid = record.entityId;
  const unit = ctx.entities.get(pid);
  const object = findOwn(ctx, pid, (each) => each.id === objectId);
  if (!unit || unit.dead || !object) return false;
  if (distXZ(object.pos, unit.pos) > REACH) {
    ctx.error(pid, itemMessages.tooFar);
    return false;
  }
  const { templateId } = object;
  if (templateId.startsWith(WALLET_PREFIX)) {
    // One of a stage that is past is only cleared away.
    remove(ctx, pid, object);
    return pickUpKal7QuestWallet(record, templateId);
  }
  const current = kal7CurrentStages(record).find(({ key }) => templateId === OBJECTIVE_PREFIX + key);
  if (!current) return false;
  const { state, stage } = current;
  const target = kal7StageTarget(stage, state.stageProgress);
  if (recordKal7StageEvidence(record, state, { kind: 'stage', stageKind: stage.kind, target }) === 'blocked')
    return false;
  const yields = stage.kind === 'gather-resource-patches' ? target : salvageOf(state.questId, stage);
  if (yields) addToLedger(record, 'items', yields, 1);
  remove(ctx, pid, object);
  return true;
}

/** A mended anchor leaves over what the same quest will salvage. */
function salvageOf(questId: string, { kind }: Kal7ArcStage): string | undefined {
  if (kind !== 'repair-public-anchor') return undefined;
  const salvage = kal7ArcQuest(questId)?.stages.find((stage) => stage.kind === 'salvage-receipt');
  return salvage && kal7StageTargets(salvage)[0];
}

export function pickUpKal7QuestWallet(record: PlayerRecord, templateId: string): boolean {
  const current = kal7CurrentStages(record).find(({ key }) => templateId.startsWith(`${WALLET_PREFIX}${key}:`));
  if (current?.stage.kind !== 'collect-quest-wallet') return false;
  const target = templateId.slice(`${WALLET_PREFIX}${current.key}:`.length);
  return recordKal7StageEvidence(record, current.state, { kind: 'kill', target }) !== 'blocked';
}

export function startKal7EnergyGather(ctx: WorldContext, pid: Id, objectId?: Id): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit || unit.dead || unit.castingAbility) return false;
  let source: Entity | undefined;
  ctx.grid.forEachInRadius(unit.pos.x, unit.pos.z, REACH, (object) => {
    if (object.objectItemId === ENERGY_ITEM && (objectId === undefined || object.id === objectId)) source ??= object;
  });
  if (!source) {
    if (objectId !== undefined) ctx.error(pid, itemMessages.tooFar);
    return false;
  }
  const haste = kal7StatusValues(unit)[92] ?? 0;
  startKal7ObjectCast(ctx, unit, (ENERGY_SECONDS * 10000) / (10000 + haste), ENERGY_NODE + source.id);
  return true;
}

function completeKal7EnergyGather(ctx: WorldContext, unit: Entity, record: PlayerRecord, sourceId: Id): void {
  const source = ctx.entities.get(sourceId);
  if (source?.objectItemId !== ENERGY_ITEM || distXZ(source.pos, unit.pos) > REACH) return;
  const gain = scaleKal7Reward(1, 'energy', kal7StatusValues(unit));
  addCurrency(record, 'energy', gain);
  markKal7StateChanged(record);
  lootLine(ctx, unit.id, itemMessages.received, { item: gain > 1 ? `Energy x${gain}` : 'Energy' });
}

/** Answers whether the work that has just ended was one of these. */
export function finishKal7ObjectCast(ctx: WorldContext, unit: Entity, record: PlayerRecord): boolean {
  const node = unit.gatherCastNodeId;
  const isEnergy = node.startsWith(ENERGY_NODE);
  if (!isEnergy && !node.startsWith(OBJECT_NODE)) return false;
  unit.gatherCastNodeId = '';
  const id = Number(node.slice(node.lastIndexOf(':') + 1));
  if (isEnergy) completeKal7EnergyGather(ctx, unit, record, id);
  else completeKal7QuestPickup(ctx, record, id);
  return true;
}
