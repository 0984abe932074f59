import { kal7CodexCollectionById, kal7CodexCollectionForClass } from '../../../content/kal7/collections/codex';
import type { Kal7Materials } from '../../../content/kal7/materials';
import type { Kal7CodexState } from '../../../content/kal7/playerState';
import type { Id } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';
import { codexCollectionProgress } from '../stats/collections';

export type Kal7RegisterResult =
  | { ok: true; registered: number; completed: boolean }
  | {
      ok: false;
      reason:
        | 'unknown-collection'
        | 'locked'
        | 'automatic-collection'
        | 'unknown-requirement'
        | 'invalid-count'
        | 'stale-progress'
        | 'already-complete'
        | 'insufficient-items';
    };

interface Registration {
  classId: number;
  level: number;
  collectionId: string;
  requirementId: string;
  count: number;
  /** What the player's window showed: a second click must not spend twice. */
  expectedRegistered: number;
  state: Kal7CodexState;
  materials: Kal7Materials;
}

/** Changes `state` and `materials`, and neither when it refuses. */
export function registerCodexMaterial(request: Registration): Kal7RegisterResult {
  const { classId, level, collectionId, requirementId, count, expectedRegistered, state, materials } = request;
  const collection = kal7CodexCollectionForClass(collectionId, classId);
  if (!collection) return { ok: false, reason: 'unknown-collection' };
  if (level < collection.requiredLevel) return { ok: false, reason: 'locked' };
  if (collection.registration !== 'manual') return { ok: false, reason: 'automatic-collection' };
  const requirement = collection.requirements.find((row) => row.id === requirementId);
  if (requirement?.kind !== 'material') return { ok: false, reason: 'unknown-requirement' };
  if (!Number.isSafeInteger(count) || count < 1) return { ok: false, reason: 'invalid-count' };
  const registered = state.registered[collectionId]?.[requirementId] ?? 0;
  if (registered !== expectedRegistered) return { ok: false, reason: 'stale-progress' };
  const missing = requirement.requiredCount - registered;
  if (missing <= 0) return { ok: false, reason: 'already-complete' };
  const taken = Math.min(count, missing);
  const held = materials[requirement.materialKey] ?? 0;
  if (held < taken) return { ok: false, reason: 'insufficient-items' };
  materials[requirement.materialKey] = held - taken;
  state.registered[collectionId] = { ...state.registered[collectionId], [requirementId]: registered + taken };
  const { completed } = codexCollectionProgress(collectionId, { classId, level, kal7Codex: state });
  return { ok: true, registered: registered + taken, completed };
}

export function registerKal7CodexRequirement(
  ctx: WorldContext,
  pid: Id,
  collectionId: string,
  requirementId: string,
  count: number,
  expectedRegistered: number,
): Kal7RegisterResult {
  const who = ctx.resolve(pid);
  const classId = who?.meta.kal7ClassId;
  if (!who || classId === undefined) return { ok: false, reason: 'locked' };
  const { meta: record, e: unit } = who;
  const state = { version: 1, registered: { ...record.kal7Codex?.registered } } as const;
  const materials = { ...record.kal7Materials };
  const asked = { collectionId, requirementId, count, expectedRegistered };
  const result = registerCodexMaterial({ classId, level: unit.level, ...asked, state, materials });
  if (!result.ok) return result;
  record.kal7Codex = state;
  record.kal7Materials = materials;
  markKal7StateChanged(record);
  reapplyKal7Stats(ctx, record);
  return result;
}

export function registerAllKal7Codex(ctx: WorldContext, pid: Id, collectionId: string): Kal7RegisterResult {
  const record = ctx.players.get(pid);
  if (record?.kal7ClassId === undefined) return { ok: false, reason: 'locked' };
  const requirement = kal7CodexCollectionForClass(collectionId, record.kal7ClassId)?.requirements.find(
    ({ kind }) => kind === 'material',
  );
  if (!requirement) {
    return { ok: false, reason: kal7CodexCollectionById(collectionId) ? 'automatic-collection' : 'unknown-collection' };
  }
  const registered = record.kal7Codex?.registered[collectionId]?.[requirement.id] ?? 0;
  const count = requirement.requiredCount - registered;
  return registerKal7CodexRequirement(ctx, pid, collectionId, requirement.id, count, registered);
}
