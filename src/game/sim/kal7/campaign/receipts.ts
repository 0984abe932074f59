// The workshop's part in the story: it makes, refines or takes apart what a stage asks for.
import { type Kal7ArcStage, type Kal7StageKind, kal7StageTarget } from '../../../content/kal7/arc/arcQuest';
import { type Kal7ArcQuestState, kal7CurrentStage } from '../../../content/kal7/arc/arcQuests';
import { kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import type { Kal7ArcMapProjection } from '../../../content/kal7/arc/projection';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { WorldContext } from '../../world/worldContext';
import { addToLedger, takeKal7LedgerItems } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { kal7ProjectionsOf } from './maps';
import { recordKal7StageEvidence } from './stages';

/** Yards. Whoever has just fetched what it takes can order it where he stands. */
const REACH = 50;
const SALVAGED = 'profession-salvaged-parts';
const CITY_WORK = 'city-infrastructure-';

export type Kal7ProfessionResult =
  'crafted' | 'refined' | 'salvaged' | 'materials-required' | 'too-far' | 'unavailable';

const results: Partial<Record<Kal7StageKind, Kal7ProfessionResult>> = {
  'craft-receipt': 'crafted',
  'refine-receipt': 'refined',
  'salvage-receipt': 'salvaged',
};

/** What goes in, by the name of what comes out. */
export function kal7ReceiptIngredients(
  kind: Kal7StageKind,
  target: string,
): readonly [count: number, fits: (key: string) => boolean] {
  if (kind === 'salvage-receipt') return [1, (key) => key === target];
  if (kind === 'craft-receipt' && target.startsWith(CITY_WORK)) {
    const refined = `refined-regional-r${/r(\d+)$/.exec(target)?.[1] ?? ''}`;
    return [2, (key) => key === refined];
  }
  return [kind === 'refine-receipt' ? 2 : 4, (key) => key.startsWith('material-')];
}

export interface Kal7WorkshopOrder {
  state: Kal7ArcQuestState;
  stage: Kal7ArcStage;
  target: string;
  isHere: boolean;
}

/** The one for which he has come here, else the first that he has taken. */
export function kal7WorkshopOrder(
  quests: Readonly<Record<string, Kal7ArcQuestState>> = {},
  at: Point,
  projections?: readonly Kal7ArcMapProjection[],
): Kal7WorkshopOrder | undefined {
  const orders = Object.values(quests).flatMap((state) => {
    const stage = kal7CurrentStage(state);
    const target = stage && results[stage.kind] && kal7StageTarget(stage);
    if (!target) return [];
    const point = kal7StageObjectivePoint(state.questId, stage, state.stageProgress, projections);
    return { state, stage, target, isHere: !!point && distXZ(point, at) <= REACH };
  });
  return orders.find(({ isHere }) => isHere) ?? orders[0];
}

export function kal7CampaignProfession(ctx: WorldContext, pid: Id): Kal7ProfessionResult {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead) return 'unavailable';
  const { meta: record, e: unit } = who;
  const order = kal7WorkshopOrder(record.kal7ArcQuests, unit.pos, kal7ProjectionsOf(ctx));
  if (!order) return 'unavailable';
  const { state, stage, target, isHere } = order;
  if (!isHere) return 'too-far';
  if (!takeKal7LedgerItems(record, ...kal7ReceiptIngredients(stage.kind, target))) return 'materials-required';
  if (stage.kind === 'salvage-receipt') addToLedger(record, 'items', SALVAGED, 2);
  else addToLedger(record, 'items', target, 1);
  const evidence = { kind: 'stage', stageKind: stage.kind, target } as const;
  const advanced = recordKal7StageEvidence(record, state, evidence);
  markKal7StateChanged(record);
  return advanced === 'blocked' ? 'unavailable' : (results[stage.kind] ?? 'unavailable');
}
