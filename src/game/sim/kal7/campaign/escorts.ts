// Somebody to bring from place to place: he waits to be fetched, and is waylaid at each stop.

import { type Kal7ArcStage, kal7StageFamily, kal7StageTarget } from '../../../content/kal7/arc/arcQuest';
import { kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { kal7MobHpAttack } from '../../../content/kal7/mobCurves';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { MobTemplate } from '../../../content/zones/mob';
import { turnOn } from '../../combat/engagement';
import { isDeepWater } from '../../movement/ground';
import { findNearestStandablePoint, findSafePos } from '../../movement/paths';
import { travelToward } from '../../movement/steering';
import { ESCORT_REACH, ownEscortId } from '../../quests/escorts';
import type { Entity } from '../../world/entity';
import { mapPerWorld } from '../../world/mapPerWorld';
import type { WorldContext } from '../../world/worldContext';
import { kal7Messages } from '../progress/messages';
import { removeKal7Mob, spawnKal7Mob } from './encounters';
import { kal7ProjectionsOf } from './maps';
import { type CurrentStage, kal7CurrentStages, recordKal7StageEvidence } from './stages';

const APPEARS_WITHIN = 52; // yards
const BESIDE_START = 8;
const ARRIVED = 3;
const HANDED_OVER_WITHIN = 10;
const AMBUSH_DISTANCE = 6;
const SPEED = 4.5;
const TIME_LIMIT = 600; // seconds
const RETURNS_AFTER = 30;
/** He outlives this many blows of one ambusher. */
const OUTLIVED_BLOWS = 30;

const namedEscorts: Readonly<Record<string, string>> = { 'M02-Q02:2': 'Ivo Juncofirme' };

export interface Kal7EscortRun {
  readonly key: string;
  readonly pid: Id;
  readonly questId: string;
  readonly stageIndex: number;
  npcId: Id | null;
  checkpoint: number;
  waitingCheckpoint: boolean;
  ambushIds: Id[];
  started: boolean;
  startedAt: number;
  respawnAt: number;
}

export const escortRuns = mapPerWorld<string, Kal7EscortRun>();

const isEscort = ({ kind }: Kal7ArcStage): boolean =>
  kal7StageFamily(kind) === 'escort' || kal7StageFamily(kind) === 'escortSupplies';

const plain = { attackSpeed: 2, armorPerLevel: 0, hpPerLevel: 0, dmgPerLevel: 0, scale: 1 };

function escortTemplate({ state, stage, record }: CurrentStage, level: number): MobTemplate {
  const { attack } = kal7MobHpAttack(level);
  const target = kal7StageTarget(stage);
  return {
    ...plain,
    loot: [],
    id: `kal7_escort_${state.questId.toLowerCase()}_${state.stageIndex}_${record.entityId}_${level}`,
    name: namedEscorts[`${state.questId}:${state.stageIndex}`] ?? target?.replaceAll('-', ' ') ?? 'Caravan Escort',
    minLevel: level,
    maxLevel: level,
    family: 'humanoid',
    hpBase: attack * OUTLIVED_BLOWS,
    dmgBase: 1,
    moveSpeed: SPEED,
    aggroRadius: 0,
    color: 0xb89a6a,
  };
}

export function kal7EscortAmbusherTemplate(run: Kal7EscortRun, level: number): MobTemplate {
  const { maxHp, attack } = kal7MobHpAttack(level);
  const { questId, stageIndex, checkpoint, pid } = run;
  return {
    ...plain,
    loot: [],
    id: `kal7_escort_ambush_${questId.toLowerCase()}_${stageIndex}_${checkpoint}_${pid}_${level}`,
    name: 'Road Ambusher',
    minLevel: level,
    maxLevel: level,
    family: checkpoint % 2 === 0 ? 'humanoid' : 'beast',
    hpBase: maxHp,
    dmgBase: attack,
    moveSpeed: 3.5,
    aggroRadius: 9,
    color: 0x765f4b,
  };
}

export function updateKal7Escorts(ctx: WorldContext): void {
  const inUse = new Set<string>();
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (!unit || unit.dead || !record.kal7ArcQuests) continue;
    for (const current of kal7CurrentStages(record).filter(({ stage }) => isEscort(stage))) {
      inUse.add(current.key);
      keepEscort(ctx, unit, current);
    }
  }
  for (const run of escortRuns(ctx).values()) if (!inUse.has(run.key)) finish(ctx, run);
}

function pointAt(ctx: WorldContext, { state, stage }: CurrentStage, step: number): Point | null {
  return kal7StageObjectivePoint(state.questId, stage, step, kal7ProjectionsOf(ctx));
}

function clear(ctx: WorldContext, run: Kal7EscortRun): void {
  for (const id of [...run.ambushIds, run.npcId ?? -1]) removeKal7Mob(ctx, id);
  run.ambushIds = [];
  run.npcId = null;
}

function finish(ctx: WorldContext, run: Kal7EscortRun): void {
  clear(ctx, run);
  escortRuns(ctx).delete(run.key);
}

function keepEscort(ctx: WorldContext, unit: Entity, current: CurrentStage): void {
  const { record, state, stage, key } = current;
  let run = escortRuns(ctx).get(key);
  if (!run) {
    run = {
      key,
      pid: record.entityId,
      questId: state.questId,
      stageIndex: state.stageIndex,
      npcId: null,
      checkpoint: state.stageProgress,
      waitingCheckpoint: false,
      ambushIds: [],
      started: false,
      startedAt: 0,
      respawnAt: 0,
    };
    escortRuns(ctx).set(key, run);
  }
  const start = pointAt(ctx, current, 0);
  if (!start) return;
  if (run.npcId === null) {
    if (ctx.time < run.respawnAt || distXZ(start, unit.pos) > APPEARS_WITHIN) return;
    const beside = { x: start.x - BESIDE_START, z: start.z - BESIDE_START };
    const free = findSafePos(ctx, beside.x, beside.z, Number.NEGATIVE_INFINITY);
    const { seed } = ctx.cfg;
    // He can't swim.
    const at = isDeepWater(seed, free.x, free.z) ? findNearestStandablePoint(seed, beside) : free;
    const npc = spawnKal7Mob(ctx, escortTemplate(current, unit.level), unit.level, at);
    npc.hostile = false;
    npc.escortId = ownEscortId(record.entityId);
    npc.questIds = [state.questId];
    run.npcId = npc.id;
    return;
  }
  const npc = ctx.entities.get(run.npcId);
  if (!npc || npc.dead || (run.started && ctx.time - run.startedAt > TIME_LIMIT)) {
    if (run.started) ctx.error(record.entityId, kal7Messages.escortLost);
    clear(ctx, run);
    Object.assign(run, { started: false, waitingCheckpoint: false, respawnAt: ctx.time + RETURNS_AFTER });
    return;
  }
  if (!run.started || run.ambushIds.some((id) => ctx.entities.get(id)?.dead === false)) return;
  if (run.waitingCheckpoint) {
    if (distXZ(unit.pos, npc.pos) > HANDED_OVER_WITHIN) return;
    const evidence = { kind: 'stage', stageKind: stage.kind, target: kal7StageTarget(stage) } as const;
    const result = recordKal7StageEvidence(record, state, evidence);
    for (const id of run.ambushIds) removeKal7Mob(ctx, id);
    Object.assign(run, { checkpoint: run.checkpoint + 1, waitingCheckpoint: false, ambushIds: [] });
    if (result === 'advanced' || result === 'ready') finish(ctx, run);
    return;
  }
  const next = pointAt(ctx, current, Math.min(run.checkpoint, (stage.goal ?? 1) - 1));
  if (!next) return;
  if (distXZ(npc.pos, next) > ARRIVED) travelToward(ctx, npc, next, SPEED);
  else {
    spawnKal7EscortAmbush(ctx, run, npc);
    run.waitingCheckpoint = true;
  }
}

function spawnKal7EscortAmbush(ctx: WorldContext, run: Kal7EscortRun, npc: Entity): void {
  const at = { x: npc.pos.x, z: npc.pos.z + AMBUSH_DISTANCE };
  const ambusher = spawnKal7Mob(ctx, kal7EscortAmbusherTemplate(run, npc.level), npc.level, at);
  turnOn(ambusher, npc);
  run.ambushIds = [ambusher.id];
}

export function startKal7Escort(ctx: WorldContext, unit: Entity, key?: string): boolean {
  let nearest: Kal7EscortRun | undefined;
  let least = ESCORT_REACH;
  for (const run of escortRuns(ctx).values()) {
    const npc = run.npcId === null ? undefined : ctx.entities.get(run.npcId);
    if (run.pid !== unit.id || run.started || !npc || npc.dead || (key && run.key !== key)) continue;
    const distance = distXZ(unit.pos, npc.pos);
    if (distance >= least) continue;
    nearest = run;
    least = distance;
  }
  if (!nearest) return false;
  const npc = ctx.entities.get(nearest.npcId ?? -1);
  if (npc) npc.escortId = nearest.key;
  nearest.started = true;
  nearest.startedAt = ctx.time;
  return true;
}
