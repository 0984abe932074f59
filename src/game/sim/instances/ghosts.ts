// Where the spirit of one who fell in a dungeon rises.
import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { characterKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { dungeonOf, instanceAt, placeInCopy } from './copies';

/** Ties a spirit to the place of its death until it lives again. */
export type GhostBinding =
  { kind: 'dungeon'; claimId: Id } | { kind: 'rift'; instanceId: Id; memberEntityId: Id; floorIndex: number };

export interface ResolvedBinding {
  binding: GhostBinding;
  entry: Point;
  /** The body has been moved. */
  corpsePosOverride?: Point;
  corpseInstanceId: Id | null;
}

export function resolveGhostBinding(ctx: WorldContext, binding: GhostBinding, pos: Point): ResolvedBinding | null {
  if (binding.kind !== 'dungeon') return null;
  const copy = instanceAt(ctx, pos);
  if (copy?.exitId !== binding.claimId) return null;
  return { binding, entry: placeInCopy(copy, dungeonOf(copy).entry), corpseInstanceId: binding.claimId };
}

/** Null for one who died in the open. */
export function recordGhostBinding(ctx: WorldContext, record: PlayerRecord, pos: Point): ResolvedBinding | null {
  const claimId = instanceAt(ctx, pos)?.exitId ?? null;
  const resolved = claimId === null ? null : resolveGhostBinding(ctx, { kind: 'dungeon', claimId }, pos);
  if (resolved) ctx.ghostInstanceBindings.set(characterKey(record), resolved.binding);
  return resolved;
}
