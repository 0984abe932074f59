// The workshop's part in the story: it makes, refines or takes apart what a stage asks for.
import { type Kal7StageKind, kal7StageTarget } from '../../../content/kal7/arc/arcQuest';
import { kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import type { WorldContext } from '../../world/worldContext';
import { addToLedger, takeKal7LedgerItems } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { kal7ProjectionsOf } from './maps';
import { kal7CurrentStages, recordKal7StageEvidence } from './stages';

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

export function kal7CampaignProfession(ctx: WorldContext, pid: Id): Kal7ProfessionResult {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead) return 'unavailable';
  const { meta: record, e: unit } = who;
  const current = kal7CurrentStages(record).find(({ stage }) => results[stage.kind]);
  const target = current && kal7StageTarget(current.stage);
  if (!current || !target) return 'unavailable';
  const { state, stage } = current;
  const point = kal7StageObjectivePoint(state.questId, stage, state.stageProgress, kal7ProjectionsOf(ctx));
  if (!point || distXZ(point, unit.pos) > REACH) return 'too-far';
  if (!takeKal7LedgerItems(record, ...kal7ReceiptIngredients(stage.kind, target))) return 'materials-required';
  if (stage.kind === 'salvage-receipt') addToLedger(record, 'items', SALVAGED, 2);
  else addToLedger(record, 'items', target, 1);
  const evidence = { kind: 'stage', stageKind: stage.kind, target } as const;
  const advanced = recordKal7StageEvidence(record, state, evidence);
  markKal7StateChanged(record);
  return advanced === 'blocked' ? 'unavailable' : (results[stage.kind] ?? 'unavailable');
}
