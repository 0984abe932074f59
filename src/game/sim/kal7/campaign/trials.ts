// The campaign's own dungeon: a copy for one player, seal guardians first, then a master for each step.

import { sanctumHallLayout } from '../../../content/instances/halls';
import { kal7ArcMap } from '../../../content/kal7/arc/arcMaps';
import { type Kal7ArcStage, kal7StageFamily } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest } from '../../../content/kal7/arc/arcQuests';
import {
  dungeonSourceKind,
  kal7DungeonForQuest,
  kal7StoryBoundDungeon,
} from '../../../content/kal7/arc/dungeonSources';
import { kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { kal7GuardianDefenses, kal7MobStatCurve, kal7MobXpFactor } from '../../../content/kal7/mobCurves';
import type { Kal7DungeonTickets } from '../../../content/kal7/playerState';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { MobTemplate } from '../../../content/zones/mob';
import { turnOn } from '../../combat/engagement';
import { releaseDungeonInstance } from '../../instances/claim';
import {
  claimedCopy,
  type DungeonInstance,
  dungeonOf,
  instanceAt,
  instanceOriginOf,
  placeInCopy,
} from '../../instances/copies';
import { enterScriptedDungeon, leaveDungeonInstance } from '../../instances/doors';
import { lockoutNowMs } from '../../instances/lockouts';
import type { Entity } from '../../world/entity';
import { mapPerWorld } from '../../world/mapPerWorld';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { noteKal7Waiting } from '../autoplay/waiting';
import { markKal7StateChanged } from '../playerFields';
import { kal7Messages } from '../progress/messages';
import { parseKal7DungeonTickets, refreshKal7DungeonTickets } from '../savedState';
import { kal7StageEncounterTemplate, kal7StageMobName, removeKal7Mob, spawnKal7Mob } from './encounters';
import { kal7ProjectionsOf } from './maps';
import { type CurrentStage, kal7CurrentStages } from './stages';

const TRIAL_ROOM = 'campaign_trial_room';
const CAMPAIGN_RADIUS = 15; // yards
const GUARDIANS = 3;
const GUARDIAN_CIRCLE = 8;
/** From whoever has just won a fight to the next master: he may draw breath first, and choose his moment. */
const MASTER_AWAY = 22;
/** As many creatures of his map is the master worth. */
const MASTER_XP = 20;

export interface Kal7CampaignRun {
  readonly key: string;
  readonly claimKey: string;
  readonly ownerPid: Id;
  readonly questId: string;
  readonly stageIndex: number;
  readonly instanceSlot: number;
  readonly returnPos: Point;
  inside: boolean;
  guardIds: Id[];
  bossId: Id | null;
}

export interface Kal7Admission {
  ok: boolean;
  source: 'daily' | 'story-bound';
  dungeonId: number | undefined;
  /** What the player's tickets become. */
  state: Kal7DungeonTickets | undefined;
}

export function consumeKal7DungeonTicket(questId: string, saved: unknown, nowMs: number): Kal7Admission {
  const dungeonId = kal7DungeonForQuest(questId);
  const state = parseKal7DungeonTickets(saved);
  if (dungeonId === undefined || dungeonSourceKind(dungeonId) !== 'kal7-ticketed') {
    return { ok: false, source: 'daily', dungeonId, state };
  }
  if (kal7StoryBoundDungeon(questId) !== undefined) return { ok: true, source: 'story-bound', dungeonId, state };
  const tickets = refreshKal7DungeonTickets(saved, nowMs);
  if (tickets.count < 1) return { ok: false, source: 'daily', dungeonId, state: tickets };
  return { ok: true, source: 'daily', dungeonId, state: { ...tickets, count: tickets.count - 1 } };
}

export const campaignRuns = mapPerWorld<string, Kal7CampaignRun>();

export const isTrial = ({ kind }: Kal7ArcStage): boolean => kal7StageFamily(kind) === 'dungeon';

function masterTemplate({ state, stage }: CurrentStage): MobTemplate | null {
  const name = kal7StageMobName(stage, state.stageProgress);
  const quest = kal7ArcQuest(state.questId);
  const map = kal7ArcMap(quest?.mapId ?? '');
  const base = name && kal7StageEncounterTemplate(state.questId, state.stageIndex, state.stageProgress, name, 'normal');
  if (!base || !quest || !map) return null;
  return {
    ...base,
    ...kal7MobStatCurve(map.levelMin, map.levelMax, 'guardian', true),
    ...kal7GuardianDefenses(map.sequence, quest.order),
    // A kill multiplies by the rank once more.
    kal7XpReward: ((base.kal7XpReward ?? 0) * MASTER_XP) / kal7MobXpFactor('guardian'),
    boss: true,
    elite: true,
    kal7BossDamageReductionBps: 500,
    scale: 1.25,
  };
}

function guardianTemplate({ state, stage, record }: CurrentStage, index: number): MobTemplate | null {
  const name = kal7StageMobName(stage, state.stageProgress);
  const base = name && kal7StageEncounterTemplate(state.questId, state.stageIndex, state.stageProgress, name, 'normal');
  if (!base) return null;
  return {
    ...base,
    id: `kal7_dungeon_guard_${state.questId.toLowerCase()}_${state.stageIndex}_${record.entityId}_${index}`,
    name: `Seal Guardian ${index + 1}`,
    family: index === 1 ? 'beast' : 'humanoid',
    kal7XpReward: 0,
    loot: [],
  };
}

export function updateKal7Campaign(ctx: WorldContext): void {
  const inUse = new Set<string>();
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (!unit || !record.kal7ArcQuests) continue;
    for (const current of kal7CurrentStages(record).filter(({ stage }) => isTrial(stage))) {
      inUse.add(current.key);
      const { state, stage } = current;
      const point = kal7StageObjectivePoint(state.questId, stage, state.stageProgress, kal7ProjectionsOf(ctx));
      const run = campaignRuns(ctx).get(current.key);
      if (point && run) keepRun(ctx, unit, current, run, point);
      else if (point && !unit.dead && distXZ(point, unit.pos) <= CAMPAIGN_RADIUS) admit(ctx, unit, current);
    }
  }
  for (const run of campaignRuns(ctx).values()) if (!inUse.has(run.key)) endKal7CampaignRun(ctx, run);
}

function admit(ctx: WorldContext, unit: Entity, current: CurrentStage): void {
  const { record, state, key } = current;
  const nowMs = lockoutNowMs(ctx);
  const { ok, source, state: tickets } = consumeKal7DungeonTicket(state.questId, record.kal7DungeonTickets, nowMs);
  if (!ok) {
    turnAway(ctx, record, state.questId, tickets);
    return;
  }
  const claimKey = `kal7-campaign:${key}`;
  const returnPos = { x: unit.pos.x, z: unit.pos.z };
  const copy = enterScriptedDungeon(ctx, TRIAL_ROOM, claimKey, unit.id, returnPos);
  if (!copy) return;
  record.kal7DungeonTickets = tickets;
  record.kal7TicketAtStake = source === 'daily';
  if (record.kal7AutoQuest) record.kal7AutoQuest.waitsForTicket = false;
  markKal7StateChanged(record);
  const run: Kal7CampaignRun = {
    key,
    claimKey,
    ownerPid: unit.id,
    questId: state.questId,
    stageIndex: state.stageIndex,
    instanceSlot: copy.slot,
    returnPos,
    inside: true,
    guardIds: [],
    bossId: null,
  };
  campaignRuns(ctx).set(key, run);
  spawnKal7SealGuardians(ctx, unit, current, run, copy);
}

function spawnKal7SealGuardians(
  ctx: WorldContext,
  unit: Entity,
  current: CurrentStage,
  run: Kal7CampaignRun,
  copy: DungeonInstance,
): void {
  const centre = placeInCopy(copy, { x: 0, z: dungeonOf(copy).entry.z + 30 });
  for (let index = 0; index < GUARDIANS; index++) {
    const template = guardianTemplate(current, index);
    if (!template) continue;
    const angle = (index / GUARDIANS) * 2 * Math.PI;
    const at = { x: centre.x + Math.sin(angle) * GUARDIAN_CIRCLE, z: centre.z + Math.cos(angle) * GUARDIAN_CIRCLE };
    const mob = spawnKal7Mob(ctx, template, unit.level, at);
    copy.mobIds.push(mob.id);
    run.guardIds.push(mob.id);
    turnOn(mob, unit);
  }
}

function turnAway(
  ctx: WorldContext,
  record: PlayerRecord,
  questId: string,
  tickets: Kal7DungeonTickets | undefined,
): void {
  record.kal7DungeonTickets = tickets;
  const quest = record.kal7AutoQuest;
  if (quest?.questId !== questId || quest.suspended) return;
  quest.suspended = true;
  quest.waitsForTicket = true;
  noteKal7Waiting(record, 'ticket');
  markKal7StateChanged(record);
  ctx.error(record.entityId, kal7Messages.noTickets);
}

function keepRun(ctx: WorldContext, unit: Entity, current: CurrentStage, run: Kal7CampaignRun, point: Point): void {
  const copy = claimedCopy(ctx, run.claimKey, TRIAL_ROOM);
  if (!copy) {
    endKal7CampaignRun(ctx, run);
    return;
  }
  if (unit.dead) return;
  if (instanceAt(ctx, unit.pos) !== copy) {
    if (run.inside) {
      run.inside = false;
      current.record.kal7TicketAtStake = false;
    } else if (distXZ(point, unit.pos) > CAMPAIGN_RADIUS) endKal7CampaignRun(ctx, run);
    return;
  }
  const boss = run.bossId === null ? undefined : ctx.entities.get(run.bossId);
  if (boss && !boss.dead) return;
  if (run.bossId !== null) {
    removeKal7Mob(ctx, run.bossId);
    run.bossId = null;
  }
  if (run.guardIds.some((id) => ctx.entities.get(id)?.dead === false)) return;
  for (const id of run.guardIds) removeKal7Mob(ctx, id);
  run.guardIds = [];
  spawnKal7CampaignBoss(ctx, unit, current, run, copy);
}

function spawnKal7CampaignBoss(
  ctx: WorldContext,
  unit: Entity,
  current: CurrentStage,
  run: Kal7CampaignRun,
  copy: DungeonInstance,
): void {
  const template = masterTemplate(current);
  if (!template) return;
  const reached = unit.pos.z - instanceOriginOf(copy).z;
  const ahead = reached + MASTER_AWAY;
  const z = ahead > sanctumHallLayout.dais.z ? reached - MASTER_AWAY : ahead;
  const master = spawnKal7Mob(ctx, template, unit.level, placeInCopy(copy, { x: 0, z }));
  copy.mobIds.push(master.id);
  run.bossId = master.id;
}

export function endKal7CampaignRun(ctx: WorldContext, run: Kal7CampaignRun): void {
  campaignRuns(ctx).delete(run.key);
  const record = ctx.players.get(run.ownerPid);
  if (record && run.inside) record.kal7TicketAtStake = false;
  const copy = claimedCopy(ctx, run.claimKey, TRIAL_ROOM);
  const owner = ctx.entities.get(run.ownerPid);
  if (copy && owner && instanceAt(ctx, owner.pos) === copy) leaveDungeonInstance(ctx, owner.id);
  for (const id of [...run.guardIds, run.bossId ?? -1]) removeKal7Mob(ctx, id);
  if (copy) releaseDungeonInstance(ctx, copy);
}

/** Who has walked out finds the room shut until he has gone well away. The auto quest begins it anew at once. */
export function giveUpLeftTrial(ctx: WorldContext, key: string): void {
  const run = campaignRuns(ctx).get(key);
  if (run && !run.inside) endKal7CampaignRun(ctx, run);
}

/** The stage whose trial holds him, whichever quest he follows. */
export function kal7TrialAround(ctx: WorldContext, record: PlayerRecord): CurrentStage | undefined {
  return kal7CurrentStages(record).find(({ key }) => campaignRuns(ctx).get(key)?.inside);
}

/** Whom to fight in there: the nearest guardian, else the master. */
export function kal7CampaignTargetFor(ctx: WorldContext, unit: Entity, key: string): Entity | undefined {
  const run = campaignRuns(ctx).get(key);
  if (!run?.inside) return undefined;
  const living = (id: Id | null): Entity[] => {
    const mob = id === null ? undefined : ctx.entities.get(id);
    return mob && !mob.dead ? [mob] : [];
  };
  const guards = run.guardIds.flatMap(living).sort((a, b) => distXZ(a.pos, unit.pos) - distXZ(b.pos, unit.pos));
  return guards[0] ?? living(run.bossId)[0];
}
