// Small jobs that each compile the programs of a few things, cut so that no program is asked for twice, and what became
// of each.
import { InstancedMesh, Matrix4, type Mesh, type Object3D, Vector3 } from 'three';
import type { LinkRateController } from './linkPacing';

export interface CompileUnit {
  id: string;
  roots: readonly Object3D[];
  /** Starts all at once; fails with the first that failed, when all have settled. */
  run(): Promise<void>;
}
export interface SharedDedupe {
  readonly seen: Set<Object3D>;
  readonly seenKeys: Set<string>;
  readonly unitNumbers: Map<string, number>;
}
export const createSharedDedupe = (): SharedDedupe => ({
  seen: new Set(),
  seenKeys: new Set(),
  unitNumbers: new Map(),
});

export function buildCompileUnits(
  groups: readonly { id: string; roots: readonly Object3D[] }[],
  compile: (root: Object3D) => Promise<unknown>,
  {
    sharedDedupe: { seen, seenKeys, unitNumbers } = createSharedDedupe(),
    dedupeKeys,
    batchSize = 1,
  }: { sharedDedupe?: SharedDedupe; dedupeKeys?: (root: Object3D) => readonly string[]; batchSize?: number } = {},
): CompileUnit[] {
  const units: CompileUnit[] = [];
  const size = Math.max(1, Math.floor(batchSize) || 1);
  const isNew = (root: Object3D): boolean => {
    if (seen.has(root)) return false;
    seen.add(root);
    const keys = dedupeKeys?.(root) ?? [];
    const brings = keys.length === 0 || keys.some((key) => !seenKeys.has(key));
    for (const key of keys) seenKeys.add(key);
    return brings;
  };
  for (const { id, roots } of groups) {
    const wanted = roots.filter(isNew);
    for (let first = 0; first < wanted.length; first += size) {
      const number = unitNumbers.get(id) ?? 0;
      unitNumbers.set(id, number + 1);
      const batch = wanted.slice(first, first + size);
      units.push({
        id: `${id}:${number}`,
        roots: batch,
        async run() {
          const outcomes = await Promise.allSettled(batch.map((root) => compile(root)));
          for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
        },
      });
    }
  }
  return units;
}

const at = new Vector3();
const instance = new Matrix4();

/** To the middle of a thing, or to the nearest of its instances. */
export function groundDistanceSq(object: Object3D, x: number, z: number): number {
  const distanceSq = (point: Vector3) => (point.x - x) ** 2 + (point.z - z) ** 2;
  if (object instanceof InstancedMesh && object.count > 1 && object.instanceMatrix.count >= object.count) {
    let nearest = Infinity;
    for (let place = 0; place < object.count; place++) {
      object.getMatrixAt(place, instance);
      at.setFromMatrixPosition(instance).applyMatrix4(object.matrixWorld);
      nearest = Math.min(nearest, distanceSq(at));
    }
    return nearest;
  }
  const sphere = (object as Mesh).geometry?.boundingSphere;
  if (sphere) at.copy(sphere.center).applyMatrix4(object.matrixWorld);
  else at.setFromMatrixPosition(object.matrixWorld);
  return distanceSq(at);
}

export type PrewarmLane = 'programs.compile' | 'programs.compile-submit' | 'programs.compile-post-paint';
type RevealStatus = 'settled' | 'failed' | 'pending' | 'deferred' | 'post-reveal';

export interface PrewarmUnitRecord {
  id: string;
  lane: PrewarmLane;
  submittedAtMs: number | null;
  syncEndAtMs: number | null;
  settledAtMs: number | null;
  failedAtMs: number | null;
  programsBefore: number | null;
  programsAfter: number | null;
  programDelta: number | null;
  chargedLinks: number | null;
  syncMs: number | null;
  settledDurationMs: number | null;
  statusAtReveal: RevealStatus | null;
  roots?: string[];
}

const MOST_ROOT_LABELS = 32;

export function prewarmUnitLifecycle(now: () => number, labelOf?: (root: Object3D) => string) {
  const records: PrewarmUnitRecord[] = [];
  const byUnit = new WeakMap<CompileUnit, PrewarmUnitRecord>();
  const time = () => Math.round(now());
  let revealed = false;
  return {
    records,
    recordFor(unit: CompileUnit, lane: PrewarmLane): PrewarmUnitRecord {
      const known = byUnit.get(unit);
      if (known) {
        if (known.submittedAtMs === null) known.lane = lane;
        return known;
      }
      const record: PrewarmUnitRecord = {
        id: unit.id,
        lane,
        submittedAtMs: null,
        syncEndAtMs: null,
        settledAtMs: null,
        failedAtMs: null,
        programsBefore: null,
        programsAfter: null,
        programDelta: null,
        chargedLinks: null,
        syncMs: null,
        settledDurationMs: null,
        statusAtReveal: revealed ? 'post-reveal' : null,
      };
      if (labelOf && unit.roots.length > 0) record.roots = unit.roots.slice(0, MOST_ROOT_LABELS).map(labelOf);
      byUnit.set(unit, record);
      records.push(record);
      return record;
    },
    markSubmitted(record: PrewarmUnitRecord): void {
      record.submittedAtMs = time();
    },
    markSyncEnd(
      record: PrewarmUnitRecord,
      counts: { programsBefore: number; programsAfter: number; chargedLinks: number },
    ): void {
      record.syncEndAtMs = time();
      record.syncMs = record.submittedAtMs === null ? null : record.syncEndAtMs - record.submittedAtMs;
      Object.assign(record, counts, { programDelta: counts.programsAfter - counts.programsBefore });
    },
    markSettled(record: PrewarmUnitRecord): void {
      record.settledAtMs = time();
      const since = record.syncEndAtMs ?? record.submittedAtMs;
      record.settledDurationMs = since === null ? null : record.settledAtMs - since;
    },
    markFailed(record: PrewarmUnitRecord): void {
      record.failedAtMs = time();
    },
    markReveal(): void {
      revealed = true;
      for (const record of records) {
        record.statusAtReveal ??=
          record.failedAtMs !== null
            ? 'failed'
            : record.settledAtMs !== null
              ? 'settled'
              : record.submittedAtMs !== null
                ? 'pending'
                : 'deferred';
      }
    },
  };
}
export type PrewarmUnitLifecycle = ReturnType<typeof prewarmUnitLifecycle>;

/** Units that were asked for and are neither linked nor given up. */
export const hasCompileDebt = (records: readonly PrewarmUnitRecord[]): boolean =>
  records.some(({ settledAtMs, failedAtMs }) => settledAtMs === null && failedAtMs === null);

export function submitPrewarmUnit(
  unit: CompileUnit,
  lane: PrewarmLane,
  {
    lifecycle,
    pacing,
    programCount,
    onError,
  }: {
    lifecycle: PrewarmUnitLifecycle;
    pacing: Pick<LinkRateController, 'markSubmitted' | 'markSyncEnd' | 'markSettled' | 'markFailed'>;
    programCount: () => number;
    onError: (error: unknown) => void;
  },
): { id: string; done: Promise<void> } {
  const record = lifecycle.recordFor(unit, lane);
  lifecycle.markSubmitted(record);
  pacing.markSubmitted(unit.id);
  const programsBefore = programCount();
  const work = (async () => unit.run())();
  const programsAfter = programCount();
  const chargedLinks = Math.max(0, programsAfter - programsBefore) || 0;
  lifecycle.markSyncEnd(record, { programsBefore, programsAfter, chargedLinks });
  pacing.markSyncEnd(unit.id, chargedLinks);
  const done = work.then(
    () => {
      lifecycle.markSettled(record);
      pacing.markSettled(unit.id);
    },
    (error) => {
      lifecycle.markFailed(record);
      pacing.markFailed(unit.id);
      onError(error);
    },
  );
  return { id: unit.id, done };
}
