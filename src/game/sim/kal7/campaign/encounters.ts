// The creatures that a stage sends against whoever is at it: his own, one after the other.

import { kal7ArcMap } from '../../../content/kal7/arc/arcMaps';
import { type Kal7ArcStage, kal7StageFamily } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7ArcQuests } from '../../../content/kal7/arc/arcQuests';
import { besideObjective, kal7PlacedStep, kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { kal7NormalName } from '../../../content/kal7/creatureKeys';
import { type Kal7MobRank, kal7GuardianDefenses, kal7MobStatCurve } from '../../../content/kal7/mobCurves';
import { kal7KillXp } from '../../../content/kal7/mobTables';
import { kal7FamilyOfName } from '../../../content/kal7/questFamilies';
import type { Id } from '../../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../../content/shared/geometry';
import { clamp } from '../../../content/shared/numbers';
import { pointAtBearing } from '../../../content/towns/plan';
import type { MobTemplate } from '../../../content/zones/mob';
import { aggroMob } from '../../combat/engagement';
import { findSafePos } from '../../movement/paths';
import { hasLineOfSightBetween } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import { mapPerWorld } from '../../world/mapPerWorld';
import type { PlayerRecord } from '../../world/playerRecord';
import { createMob } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { kal7ProjectionsOf } from './maps';
import { ownStageObject } from './pickups';
import { STAGE_RADIUS } from './places';
import {
  type CurrentStage,
  ENCOUNTER_PREFIX,
  kal7CurrentStages,
  kal7StageMobNames,
  recordKal7StageEvidence,
} from './stages';

const ENCOUNTER_RADIUS = 40; // yards
/** From a great foe. */
export const UNNOTICED = 12;
const SIDES = 8;
const ELITE_KINDS = ['optional-elite-resolution', 'inspect-and-resolve-elite', 'interrupt-ritual'];

export interface Kal7EncounterRun {
  readonly key: string;
  readonly ownerPid: Id;
  readonly questId: string;
  readonly stageIndex: number;
  readonly entityId: Id;
}

export function kal7StageRank(stage: Kal7ArcStage): Kal7MobRank {
  if (stage.kind === 'guardian-resolution') return 'guardian';
  return ELITE_KINDS.includes(stage.kind) || stage.kind === 'survive-zone' ? 'veteran' : 'normal';
}

export function kal7StageMobName(stage: Kal7ArcStage, step: number): string | undefined {
  const names = stage.kind === 'survive-zone' ? [stage.guardian ?? ''] : kal7StageMobNames(stage);
  return names[Math.min(step, names.length - 1)] || undefined;
}

export function kal7StageEncounterTemplate(
  questId: string,
  stageIndex: number,
  step: number,
  name: string,
  rank: Kal7MobRank,
): MobTemplate | null {
  const quest = kal7ArcQuest(questId);
  const map = kal7ArcMap(quest?.mapId ?? '');
  if (!quest || !map) return null;
  const normal = kal7NormalName(name);
  return {
    id: `${ENCOUNTER_PREFIX}${questId.toLowerCase()}_${stageIndex}_${step}_${normal}`,
    name: name.replaceAll('_', ' '),
    minLevel: map.levelMin,
    maxLevel: map.levelMax,
    family: kal7FamilyOfName(normal),
    ...kal7MobStatCurve(map.levelMin, map.levelMax, rank, rank === 'veteran'),
    ...(rank === 'guardian' && kal7GuardianDefenses(map.sequence, quest.order)),
    attackSpeed: 2,
    armorPerLevel: 0,
    moveSpeed: 3.5,
    aggroRadius: 9,
    kal7XpReward: kal7KillXp(map.sequence),
    loot: [{ copper: 2 + map.sequence, chance: 1 }],
    boss: rank === 'guardian',
    elite: rank === 'veteran',
    kal7BossDamageReductionBps: rank === 'guardian' ? 250 : 0,
    scale: rank === 'normal' ? 1 : 1.25,
    color: 0x7a6c5d,
  };
}

/** `ground`, or as far from `viewer` on the next side where no tree, cart or wall hides who stands there. */
function groundInSight(ctx: WorldContext, viewer: Point, ground: Point): Point {
  const [bearing, away] = [angleToward(viewer, ground), distXZ(viewer, ground)];
  const safeAt = ({ x, z }: Point): Point => findSafePos(ctx, x, z, Number.NEGATIVE_INFINITY);
  for (let side = 0; side < SIDES; side++) {
    const safe = safeAt(pointAtBearing(viewer, bearing + (side / SIDES) * 2 * Math.PI, away));
    if (hasLineOfSightBetween(ctx.cfg.seed, viewer, safe)) return safe;
  }
  return safeAt(ground);
}

const foeGround = (ctx: WorldContext, point: Point): Point => groundInSight(ctx, point, besideObjective(point));

/** Where the strong and the great foes of the story appear. Camps leave them room, so that each is met alone. */
export function kal7FoeGrounds(ctx: WorldContext): Point[] {
  return kal7ArcQuests.flatMap(({ questId, stages }) =>
    stages
      .filter((stage) => kal7StageRank(stage) !== 'normal')
      .flatMap((stage) => kal7StageObjectivePoint(questId, stage, 0, kal7ProjectionsOf(ctx)) ?? [])
      .map((point) => foeGround(ctx, point)),
  );
}

/** By run-time template, who is made from it: two players may be at the same stage. */
const usersOfTemplates = mapPerWorld<string, Set<Id>>();

function registerKal7Template(ctx: WorldContext, template: MobTemplate, id: Id): void {
  const all = usersOfTemplates(ctx);
  all.set(template.id, (all.get(template.id) ?? new Set<Id>()).add(id));
  ctx.kal7RuntimeMobTemplates.set(template.id, template);
}

function releaseKal7Template(ctx: WorldContext, id: Id): void {
  const all = usersOfTemplates(ctx);
  for (const [templateId, ids] of all) {
    if (!ids.delete(id) || ids.size > 0) continue;
    all.delete(templateId);
    ctx.kal7RuntimeMobTemplates.delete(templateId);
  }
}

export function spawnKal7Mob(ctx: WorldContext, template: MobTemplate, level: number, at: Point): Entity {
  const fitting = clamp(level, template.minLevel, template.maxLevel);
  const mob = createMob(ctx.nextId++, template, fitting, ctx.groundPos(at.x, at.z));
  registerKal7Template(ctx, template, mob.id);
  mob.runScoped = true;
  ctx.addEntity(mob);
  return mob;
}

/** A body lies as long as any other. */
export function removeKal7Mob(ctx: WorldContext, id: Id): void {
  if (ctx.entities.get(id)?.dead) return;
  if (ctx.entities.has(id)) ctx.dropEntity(id);
  releaseKal7Template(ctx, id);
}

function endRun(ctx: WorldContext, run: Kal7EncounterRun): void {
  removeKal7Mob(ctx, run.entityId);
  kal7ArcEncounterRuns(ctx).delete(run.key);
}

export const kal7ArcEncounterRuns = mapPerWorld<string, Kal7EncounterRun>();

function hasKal7Encounter({ kind, guardian }: Kal7ArcStage): boolean {
  const family = kal7StageFamily(kind);
  return family === 'combat' || kind === 'collect-quest-wallet' || (kind === 'survive-zone' && !!guardian);
}

function releaseGoneMobs(ctx: WorldContext): void {
  for (const ids of usersOfTemplates(ctx).values()) {
    for (const id of ids) if (!ctx.entities.has(id)) releaseKal7Template(ctx, id);
  }
}

export function updateKal7StageEncounters(ctx: WorldContext): void {
  releaseGoneMobs(ctx);
  const inUse = new Set<string>();
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (!unit || unit.dead || !record.kal7ArcQuests) continue;
    for (const current of kal7CurrentStages(record).filter(({ stage }) => hasKal7Encounter(stage))) {
      inUse.add(current.key);
      keepEncounter(ctx, unit, current);
    }
  }
  for (const run of kal7ArcEncounterRuns(ctx).values()) if (!inUse.has(run.key)) endRun(ctx, run);
}

/** He may still be hurt from the stage before, and chooses himself when the great fight begins. */
function unnoticedGround(ctx: WorldContext, from: Point, ground: Point): Point {
  if (distXZ(from, ground) >= UNNOTICED) return ground;
  return groundInSight(ctx, from, pointAtBearing(from, angleToward(from, ground), UNNOTICED));
}

function keepEncounter(ctx: WorldContext, unit: Entity, { record, state, stage, key }: CurrentStage): void {
  const holds = stage.kind === 'survive-zone';
  const step = kal7PlacedStep(stage, state.stageProgress);
  const name = kal7StageMobName(stage, step);
  const point = kal7StageObjectivePoint(state.questId, stage, step, kal7ProjectionsOf(ctx));
  if (!name || !point || distXZ(point, unit.pos) > ENCOUNTER_RADIUS) return;
  const run = kal7ArcEncounterRuns(ctx).get(key);
  if (ownStageObject(ctx, record, key)) {
    if (run) endRun(ctx, run);
    return;
  }
  if (run) {
    const mob = ctx.entities.get(run.entityId);
    // Whoever happens to stand by, and is struck first, takes nobody's story from him.
    if (mob?.threat.has(unit.id)) mob.tappedById = unit.id;
    // He comes for whoever holds the post, however far that hero is above him.
    if (holds && mob && !mob.dead && distXZ(point, unit.pos) <= STAGE_RADIUS) aggroMob(ctx, mob, unit, false);
    // One that has failed would only fail again.
    const rests = (ctx.faultyUntil.get(run.entityId) ?? 0) > ctx.time;
    if (holds || rests || (mob && !mob.dead)) return;
    endRun(ctx, run);
  }
  const rank = kal7StageRank(stage);
  const template = kal7StageEncounterTemplate(state.questId, state.stageIndex, step, name, rank);
  if (!template) return;
  const ground = foeGround(ctx, point);
  const at = rank === 'guardian' ? unnoticedGround(ctx, unit.pos, ground) : ground;
  const mob = spawnKal7Mob(ctx, template, unit.level, at);
  kal7ArcEncounterRuns(ctx).set(key, {
    key,
    ownerPid: record.entityId,
    questId: state.questId,
    stageIndex: state.stageIndex,
    entityId: mob.id,
  });
}

/** The creature that this player's stage waits for. */
export function kal7EncounterMob(ctx: WorldContext, key: string): Entity | undefined {
  const mob = ctx.entities.get(kal7ArcEncounterRuns(ctx).get(key)?.entityId ?? -1);
  return mob && !mob.dead ? mob : undefined;
}

export function recordKal7ArcKill(
  ctx: WorldContext,
  record: PlayerRecord,
  mob: Entity,
  dropWallet: (current: CurrentStage) => void,
): void {
  for (const current of kal7CurrentStages(record)) {
    if (current.stage.kind !== 'collect-quest-wallet') {
      recordKal7StageEvidence(record, current.state, { kind: 'kill', target: mob.templateId });
    } else if (kal7ArcEncounterRuns(ctx).get(current.key)?.entityId === mob.id) dropWallet(current);
  }
}
