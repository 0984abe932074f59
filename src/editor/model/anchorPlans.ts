// Where the stages of a quest send the player, as the author has put them.

import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { isRecord } from '../../game/content/shared/records';

export interface AnchorPlan {
  mapId: string;
  questId: string;
  stageIndex: number;
  points: Point[];
}

export interface QuestAnchorDocument {
  version: 1;
  plans: readonly AnchorPlan[];
}

export type AnchorIssue =
  | { code: 'point_count'; expected: number; actual: number }
  | { code: 'invalid_coordinate'; pointIndex: number }
  | { code: 'point_overlap'; pointIndex: number; otherPointIndex: number };

interface StageAnchor {
  readonly questId: string;
  readonly stageIndex: number;
  readonly points: readonly Point[];
}

export const maxAnchorPoints = 64;
const maxPlans = 4000;
const isAnchorId = (value: unknown): value is string => typeof value === 'string' && /^[\w-]{1,64}$/.test(value);
const farthest = 100_000; // yards
const anchorCoordinate = (value: unknown): value is number => typeof value === 'number' && Math.abs(value) <= farthest;
const isSound = (point: Point | undefined): point is Point =>
  point !== undefined && Number.isFinite(point.x) && Number.isFinite(point.z);

export function checkAnchorPlan({ points }: AnchorPlan, expected: number, spacing = 4): AnchorIssue[] {
  const issues: AnchorIssue[] = [];
  if (points.length !== expected) issues.push({ code: 'point_count', expected, actual: points.length });
  for (const [pointIndex, point] of points.entries())
    if (!isSound(point)) issues.push({ code: 'invalid_coordinate', pointIndex });
  for (const [pointIndex, point] of points.entries()) {
    if (!isSound(point)) continue;
    const isClose = (other: Point, index: number) =>
      index < pointIndex && isSound(other) && Math.hypot(other.x - point.x, other.z - point.z) < spacing;
    const otherPointIndex = points.findIndex(isClose);
    if (otherPointIndex >= 0) issues.push({ code: 'point_overlap', pointIndex, otherPointIndex });
  }
  return issues;
}

/** Whole, or not at all. */
export function parseAnchorPlan(value: unknown): AnchorPlan | null {
  if (!isRecord(value)) return null;
  const { mapId, questId, stageIndex, points } = value;
  if (!isAnchorId(mapId) || !isAnchorId(questId)) return null;
  if (!Number.isInteger(stageIndex) || (stageIndex as number) < 0) return null;
  if (!Array.isArray(points) || points.length > maxAnchorPoints) return null;
  if (!points.every((point) => isRecord(point) && anchorCoordinate(point.x) && anchorCoordinate(point.z))) return null;
  return { mapId, questId, stageIndex: stageIndex as number, points: points.map(({ x, z }) => ({ x, z })) };
}

/** One bad plan spoils the document: half of somebody's work must not pass for all of it. */
export function parseAnchorDocument(value: unknown): QuestAnchorDocument | null {
  if (!isRecord(value) || !Array.isArray(value.plans) || value.plans.length > maxPlans) return null;
  const plans = value.plans.map(parseAnchorPlan);
  return plans.every((plan) => plan !== null) ? plans.reduce(addAnchorPlan, anchorDocumentOf([])) : null;
}

const copyPoints = (points: readonly Point[]): Point[] => points.map(({ x, z }) => ({ x, z }));
const copyAnchor = <Anchor extends StageAnchor>(anchor: Anchor): Anchor => ({
  ...anchor,
  points: copyPoints(anchor.points),
});
const isOf = (questId: string, stageIndex: number) => (plan: StageAnchor) =>
  plan.questId === questId && plan.stageIndex === stageIndex;

export const anchorDocumentOf = (plans: readonly AnchorPlan[]): QuestAnchorDocument => ({
  version: 1,
  plans: plans.map(copyAnchor),
});

export const findAnchorPlan = (
  { plans }: QuestAnchorDocument,
  questId: string,
  stageIndex: number,
): AnchorPlan | undefined => plans.find(isOf(questId, stageIndex));

export function addAnchorPlan({ plans }: QuestAnchorDocument, plan: AnchorPlan): QuestAnchorDocument {
  const isSame = isOf(plan.questId, plan.stageIndex);
  const copy = copyAnchor(plan);
  return {
    version: 1,
    plans: plans.some(isSame) ? plans.map((other) => (isSame(other) ? copy : other)) : [...plans, copy],
  };
}

function withPoints(
  document: QuestAnchorDocument,
  questId: string,
  stageIndex: number,
  change: (points: Point[]) => void,
): QuestAnchorDocument {
  const plan = findAnchorPlan(document, questId, stageIndex);
  if (!plan) return document;
  const points = copyPoints(plan.points);
  change(points);
  return addAnchorPlan(document, { ...plan, points });
}

/** No farther out than it is read back: one point beyond would cost the author all his plans. */
export const setAnchorPoint = (
  document: QuestAnchorDocument,
  questId: string,
  stageIndex: number,
  index: number,
  { x, z }: Point,
): QuestAnchorDocument =>
  withPoints(document, questId, stageIndex, (points) => {
    points[Math.min(index, points.length)] = { x: clamp(x, -farthest, farthest), z: clamp(z, -farthest, farthest) };
  });

export const removeAnchorPoint = (
  document: QuestAnchorDocument,
  questId: string,
  stageIndex: number,
  index: number,
): QuestAnchorDocument => withPoints(document, questId, stageIndex, (points) => void points.splice(index, 1));

/** A stage with a plan takes its points; every other keeps its own. */
export function mergeAnchorsIntoProjections<
  Projection extends { readonly mapId: string; readonly objectiveAnchors?: readonly StageAnchor[] },
>({ plans }: QuestAnchorDocument, projections: readonly Projection[]): Projection[] {
  return projections.map((projection) => {
    const own = plans.filter(({ mapId }) => mapId === projection.mapId);
    const kept = projection.objectiveAnchors?.filter(({ questId, stageIndex }) => !own.some(isOf(questId, stageIndex)));
    if (own.length === 0 && !kept) return { ...projection };
    const planned = own.map(({ questId, stageIndex, points }) => ({ questId, stageIndex, points: copyPoints(points) }));
    return { ...projection, objectiveAnchors: [...planned, ...(kept ?? []).map(copyAnchor)] };
  });
}
