// What counts for a stage.
import {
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
import { kal7NormalName } from '../../../content/kal7/creatureKeys';
import type { PlayerRecord } from '../../world/playerRecord';
import { markKal7StateChanged } from '../playerFields';

export const ENCOUNTER_PREFIX = 'kal7_quest_';

export type Kal7StageEvidence =
  | { kind: 'kill' | 'talk' | 'travel'; target: string }
  | { kind: 'stage'; stageKind: Kal7StageKind; target?: string; amount?: number };

export type Kal7Advance = 'blocked' | 'progress' | 'advanced' | 'ready';

export function kal7StageMobNames(stage: Kal7ArcStage): string[] {
  return [...kal7StageTargets(stage), ...(stage.sources ?? []), ...(stage.guardian ? [stage.guardian] : [])];
}

export function matchesKal7StageTarget(stage: Kal7ArcStage, templateId: string, questId: string): boolean {
  const names = kal7StageMobNames(stage);
  // By its name, and not by its quest: a friend in his party may be at another stage of the same.
  if (names.length === 0) return templateId.startsWith(`${ENCOUNTER_PREFIX}${questId.toLowerCase()}_`);
  const plain = kal7NormalName(templateId);
  return names.some(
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
  if (evidence.kind === 'talk') {
    return (stage.kind === 'talk' || stage.kind === 'deliver') && kal7StageTargets(stage).includes(evidence.target);
  }
  const bykill = KILL_FAMILIES.includes(kal7StageFamily(stage.kind)) || stage.kind === 'collect-quest-wallet';
  return bykill && matchesKal7StageTarget(stage, evidence.target, questId);
}

/** Whether such a creature is what he is after. A wallet is only dropped by the one that his own stage has sent. */
export function kal7StageSeeks(state: Kal7ArcQuestState, templateId: string): boolean {
  const stage = kal7CurrentStage(state);
  if (!stage || !takesEvidence(stage, { kind: 'kill', target: templateId }, state.questId)) return false;
  return stage.kind !== 'collect-quest-wallet' || templateId.startsWith(ENCOUNTER_PREFIX);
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
