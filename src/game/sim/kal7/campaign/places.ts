// Stages that are met by being somewhere, and for how long.
import { type Kal7StageKind, kal7StageTarget } from '../../../content/kal7/arc/arcQuest';
import { kal7PlacedStep, kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { distXZ } from '../../../content/shared/geometry';
import type { WorldContext } from '../../world/worldContext';
import { markKal7StateChanged } from '../playerFields';
import { prepareKal7StarterWeaponStep, topUpKal7EnhanceStepScrolls, topUpKal7FirstScroll } from './lessons';
import { kal7ProjectionsOf } from './maps';
import { applyKal7XpLedger } from './rewards';
import { kal7CurrentStages, recordKal7StageEvidence } from './stages';

export const STAGE_RADIUS = 14; // yards
/** Of each of several places to stand by, which lie closer together: he is to walk from one to the next. */
const STEP_RADIUS = 7;

const byPresence: readonly Kal7StageKind[] = ['travel', 'survive-zone', 'defend-anchor', 'defend-random-landmark'];

export function updateKal7StageLocations(ctx: WorldContext): void {
  const projections = kal7ProjectionsOf(ctx);
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (!unit) continue;
    if (!unit.dead) applyKal7XpLedger(ctx, record);
    if (!record.kal7ArcQuests) continue;
    if (!unit.dead) {
      prepareKal7StarterWeaponStep(ctx, record);
      topUpKal7FirstScroll(ctx, record);
      topUpKal7EnhanceStepScrolls(record);
    }
    for (const { state, stage } of kal7CurrentStages(record)) {
      if (!byPresence.includes(stage.kind)) continue;
      const holds = stage.kind === 'survive-zone';
      if (unit.dead) {
        if (holds && state.stageProgress > 0) {
          state.stageProgress = 0;
          markKal7StateChanged(record);
        }
        delete state.lastEvidenceAt;
        continue;
      }
      const step = kal7PlacedStep(stage, state.stageProgress);
      const point = kal7StageObjectivePoint(state.questId, stage, step, projections);
      const target = kal7StageTarget(stage);
      const radius = stage.kind === 'travel' || holds ? STAGE_RADIUS : STEP_RADIUS;
      if (!point || distXZ(point, unit.pos) > radius) {
        delete state.lastEvidenceAt;
      } else if (stage.kind === 'travel') {
        if (target) recordKal7StageEvidence(record, state, { kind: 'travel', target });
      } else if (!holds) {
        recordKal7StageEvidence(record, state, { kind: 'stage', stageKind: stage.kind, target });
      } else if (state.lastEvidenceAt === undefined) {
        state.lastEvidenceAt = ctx.time;
      } else if (ctx.time - state.lastEvidenceAt >= 1 - 1e-6) {
        state.lastEvidenceAt = ctx.time;
        recordKal7StageEvidence(record, state, { kind: 'stage', stageKind: stage.kind, target });
      }
    }
  }
}
