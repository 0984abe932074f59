// What the page and its ground workers say to each other. Workers know the built-in world; another is sent to them once,
// before the first request that means it.

import { activeWorld } from '../activeWorld';
import { runAtOnce } from '../shared/steps';
import type { WorldAssembly } from '../zones/assembly';
import type { Bounds } from '../zones/zoneDef';
import { buildTerrainChunk, type ChunkBuffers, type ChunkParams } from './chunk';
import { type FarStand, type FarStandParams, findFarStand } from './growth/farStand';
import { terrainEditsMutated, worldLayoutMutated } from './lattice';
import { measureShore, type ShoreValues } from './shore';

export interface WaterFillParams {
  x: Float32Array;
  z: Float32Array;
  seed: number;
}
export type ZoneBuildJob =
  | ({ kind: 'chunk' } & ChunkParams)
  | ({ kind: 'water-fill' } & WaterFillParams)
  | ({ kind: 'far-stand' } & FarStandParams);
export type ZoneBuildRequest = ZoneBuildJob & { id: number };
/** Null means the built-in one. */
export interface WorldNotice {
  readonly kind: 'world';
  readonly world: WorldAssembly | null;
}
/** The present world was edited in the page. */
export interface WorldEditNotice {
  readonly kind: 'world-edit';
  readonly edit: WorldEdit;
  /** Absent: anywhere. */
  readonly changed?: Bounds;
}
/** Without zones only the brush was at work. */
export type WorldEdit = Pick<WorldAssembly, 'terrainEdits' | 'biomePaint' | 'waterLevel'> &
  Partial<Pick<WorldAssembly, 'zones' | 'camps' | 'roads'>>;
export type ZoneBuildReply = { id: number } & (
  | ({ ok: true; kind: 'chunk' } & ChunkBuffers)
  | ({ ok: true; kind: 'water-fill' } & ShoreValues)
  | ({ ok: true; kind: 'far-stand' } & FarStand)
  | { ok: false; error: string }
);

export function takeWorldEdit({ edit, changed }: WorldEditNotice): void {
  Object.assign(activeWorld(), edit);
  if (edit.zones) worldLayoutMutated(changed);
  else terrainEditsMutated(changed);
}

export function answerZoneBuildRequest(request: ZoneBuildRequest): ZoneBuildReply {
  const { id } = request;
  try {
    if (request.kind === 'chunk') return { id, ok: true, kind: 'chunk', ...buildTerrainChunk(request) };
    if (request.kind === 'far-stand') return { id, ok: true, kind: 'far-stand', ...findFarStand(request) };
    return { id, ok: true, kind: 'water-fill', ...runAtOnce(measureShore(request.x, request.z, request.seed)) };
  } catch (error) {
    return { id, ok: false, error: error instanceof Error ? error.message : String(error) };
  }
}

/** Handed over instead of copied. */
export function buffersOf(message: object): ArrayBuffer[] {
  return Object.values(message).flatMap((value) => (ArrayBuffer.isView(value) ? [value.buffer as ArrayBuffer] : []));
}
