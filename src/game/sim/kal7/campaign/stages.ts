// What counts for a stage, and where it is played.
import {
  type Kal7ArcQuestDef,
  type Kal7ArcStage,
  type Kal7StageKind,
  kal7StageFamily,
  kal7StageTargets,
} from '../../../content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7CurrentStage,
  kal7StageCount,
  kal7StagePosition,
} from '../../../content/kal7/arc/arcQuests';
import { kal7AuthoredMaps } from '../../../content/kal7/arc/authoredMaps';
import { kal7MissionSite } from '../../../content/kal7/arc/placement';
import { type Kal7ArcMapProjection, remapAuthoredPoint } from '../../../content/kal7/arc/projection';
import type { Point } from '../../../content/shared/geometry';
import { fnv1aHash } from '../../../content/shared/random';
import type { PlayerRecord } from '../../world/playerRecord';
import { markKal7StateChanged } from '../playerFields';

export const ENCOUNTER_PREFIX = 'kal7_quest_';

export type Kal7StageEvidence =
  | { kind: 'kill' | 'talk' | 'travel'; target: string }
  | { kind: 'stage'; stageKind: Kal7StageKind; target?: string; amount?: number };

export type Kal7Advance = 'blocked' | 'progress' | 'advanced' | 'ready';

/** As names stand in the ids of creatures: without accents, in lower case, with underscores. */
export function kal7NormalName(name: string): string {
  return name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
}

export function kal7StageMobNames(stage: Kal7ArcStage): string[] {
  return [...kal7StageTargets(stage), ...(stage.sources ?? []), ...(stage.guardian ? [stage.guardian] : [])];
}

export function matchesKal7StageTarget(stage: Kal7ArcStage, templateId: string, questId: string): boolean {
  const own = `${ENCOUNTER_PREFIX}${questId.toLowerCase()}_`;
  if (templateId.startsWith(own)) return true;
  const plain = kal7NormalName(templateId);
  return kal7StageMobNames(stage).some(
    (name) =>
      templateId === name ||
      templateId === `kal7_${name}` ||
      templateId.endsWith(`_${name}`) ||
      plain.endsWith(`_${kal7NormalName(name)}`),
  );
}

const KILL_FAMILIES = ['combat', 'dungeon'];

function takesEvidence(stage: Kal7ArcStage, evidence: Kal7StageEvidence, questId: string): boolean {
  if (evidence.kind === 'stage') return stage.kind === evidence.stageKind;
  if (evidence.kind === 'travel') return stage.kind === 'travel';
  if (evidence.kind === 'talk') return stage.kind === 'talk' || stage.kind === 'deliver';
  const bykill = KILL_FAMILIES.includes(kal7StageFamily(stage.kind)) || stage.kind === 'collect-quest-wallet';
  return bykill && matchesKal7StageTarget(stage, evidence.target, questId);
}

/** One piece of evidence never reaches into the next stage. */
export function advanceKal7ArcStage(state: Kal7ArcQuestState, evidence: Kal7StageEvidence): Kal7Advance {
  const quest = kal7ArcQuest(state.questId);
  const stage = kal7CurrentStage(state);
  if (!quest || !stage || !takesEvidence(stage, evidence, quest.questId)) return 'blocked';
  const goal = stage.goal ?? 1;
  state.stageProgress = Math.min(goal, state.stageProgress + (evidence.kind === 'stage' ? (evidence.amount ?? 1) : 1));
  if (state.stageProgress < goal) return 'progress';
  state.stageIndex++;
  state.stageProgress = 0;
  delete state.lastEvidenceAt;
  if (state.stageIndex < kal7StageCount(quest, state)) return 'advanced';
  state.state = 'ready';
  return 'ready';
}

export function recordKal7StageEvidence(
  record: PlayerRecord,
  state: Kal7ArcQuestState,
  evidence: Kal7StageEvidence,
): Kal7Advance {
  const result = advanceKal7ArcStage(state, evidence);
  if (result !== 'blocked') markKal7StateChanged(record);
  return result;
}

/** Where the n-th step of a stage is played. */
export function kal7StageObjectivePoint(
  questId: string,
  stage: Kal7ArcStage,
  step: number,
  projections?: readonly Kal7ArcMapProjection[],
): Point | null {
  const quest = kal7ArcQuest(questId);
  if (!quest) return null;
  const { mapId, order } = quest;
  const stageIndex = quest.stages.indexOf(stage);
  const anchored = (anchors: Kal7ArcMapProjection['objectiveAnchors']): Point | undefined => {
    const points = anchors?.find((row) => row.questId === questId && row.stageIndex === stageIndex)?.points;
    return points?.[Math.min(step, points.length - 1)];
  };
  const placed = anchored(projections?.find((row) => row.mapId === mapId)?.objectiveAnchors);
  if (placed) return placed;
  const authored = anchored(kal7AuthoredMaps[mapId]?.objectiveAnchors);
  if (authored) return remapAuthoredPoint(projections, mapId, authored);
  const site = kal7MissionSite(mapId, order);
  if (!site) return null;
  if (stage.kind === 'travel') return remapAuthoredPoint(projections, mapId, site.pos);
  return remapAuthoredPoint(projections, mapId, aroundSite(quest, stage, step, site.pos));
}

function aroundSite(quest: Kal7ArcQuestDef, stage: Kal7ArcStage, step: number, site: Point): Point {
  const targets = kal7StageTargets(stage);
  const target = targets[Math.min(step, targets.length - 1)] ?? `${stage.kind}:${quest.questId}`;
  const hash = fnv1aHash(`${target}:${step}`) >>> 0;
  const angle = ((hash % 16) / 16) * 2 * Math.PI;
  const radius = 7 + ((hash >>> 8) % 8);
  return { x: site.x + Math.sin(angle) * radius, z: site.z + Math.cos(angle) * radius };
}

export interface CurrentStage {
  readonly record: PlayerRecord;
  readonly state: Kal7ArcQuestState;
  readonly stage: Kal7ArcStage;
  /** Names this player's stage among all runs. */
  readonly key: string;
}

interface KnownStages {
  readonly quests: PlayerRecord['kal7ArcQuests'];
  readonly revision: number | undefined;
  readonly stages: readonly CurrentStage[];
}

/** They are asked for several times a tick, and change a few times a minute. */
const known = new WeakMap<PlayerRecord, KnownStages>();

/** What a player is at, in the order in which he took it. */
export function kal7CurrentStages(record: PlayerRecord): readonly CurrentStage[] {
  const { kal7ArcQuests: quests, kal7Revision: revision } = record;
  const last = known.get(record);
  if (last && last.quests === quests && last.revision === revision) return last.stages;
  const stages = findCurrentStages(record);
  known.set(record, { quests, revision, stages });
  return stages;
}

function findCurrentStages(record: PlayerRecord): CurrentStage[] {
  return Object.values(record.kal7ArcQuests ?? {}).flatMap((state) => {
    const stage = kal7CurrentStage(state);
    const key = `${record.entityId}:${state.questId}:${kal7StagePosition(state)}`;
    return stage ? [{ record, state, stage, key }] : [];
  });
}
