// Where the stages of a quest are played.
import type { Point } from '../../shared/geometry';
import { fnv1aHash } from '../../shared/random';
import { type Kal7ArcQuestDef, type Kal7ArcStage, kal7StageTargets } from './arcQuest';
import { kal7ArcQuest } from './arcQuests';
import { kal7AuthoredMaps } from './authoredMaps';
import { kal7MissionSite } from './placement';
import { type Kal7ArcMapProjection, remapAuthoredPoint } from './projection';

const BESIDE_POINT = 8; // yards

/** Where somebody stands who is met at an errand. */
export const besideObjective = ({ x, z }: Point): Point => ({ x: x + BESIDE_POINT, z });

/** At which step's place he is wanted who has come so far. A zone stays where it is while its seconds pass. */
export const kal7PlacedStep = ({ kind }: Kal7ArcStage, progress: number): number =>
  kind === 'survive-zone' ? 0 : progress;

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
