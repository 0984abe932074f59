// Where the spirit of one who fell in a dungeon rises.
import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { characterKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { dungeonOf, instanceAt, instanceClaimIdAt, placeInCopy } from './copies';
import { riftRejoinPoint } from './rifts/entering';
import { claimedRuns, riftRunAt } from './rifts/run';

/** Ties a spirit to the place of its death until it lives again. */
export type GhostBinding =
  { kind: 'dungeon'; claimId: Id } | { kind: 'rift'; instanceId: Id; memberEntityId: Id; floorIndex: number };

export interface ResolvedBinding {
  binding: GhostBinding;
  entry: Point;
  /** The party has gone on to another floor, and has taken the body along. */
  corpsePosOverride?: Point;
  corpseInstanceId: Id | null;
}

export function resolveGhostBinding(ctx: WorldContext, binding: GhostBinding, pos: Point): ResolvedBinding | null {
  if (binding.kind === 'rift') {
    const { instanceId, memberEntityId, floorIndex } = binding;
    const entry = riftRejoinPoint(ctx, instanceId, memberEntityId, pos, floorIndex);
    const run = claimedRuns(ctx).find((each) => each.instanceId === instanceId);
    if (!entry || !run) return null;
    return {
      binding: { ...binding, floorIndex: run.floorIndex },
      entry,
      corpseInstanceId: null,
      ...(run.floorIndex !== floorIndex && { corpsePosOverride: entry }),
    };
  }
  const copy = instanceAt(ctx, pos);
  if (copy?.exitId !== binding.claimId) return null;
  return { binding, entry: placeInCopy(copy, dungeonOf(copy).entry), corpseInstanceId: binding.claimId };
}

function bindingAt(ctx: WorldContext, { entityId }: PlayerRecord, pos: Point): GhostBinding | null {
  const claimId = instanceClaimIdAt(ctx, pos);
  if (claimId !== null) return { kind: 'dungeon', claimId };
  const run = riftRunAt(ctx, pos);
  if (!run) return null;
  return { kind: 'rift', instanceId: run.instanceId, memberEntityId: entityId, floorIndex: run.floorIndex };
}

/** Null for one who died in the open. */
export function recordGhostBinding(ctx: WorldContext, record: PlayerRecord, pos: Point): ResolvedBinding | null {
  const binding = bindingAt(ctx, record, pos);
  const resolved = binding && resolveGhostBinding(ctx, binding, pos);
  if (resolved) ctx.ghostInstanceBindings.set(characterKey(record), resolved.binding);
  return resolved;
}

/** For a spirit that comes back to the world: where its party has carried its body meanwhile, if it has. */
export function followCarriedBody(ctx: WorldContext, record: PlayerRecord, pos: Point): Point | null {
  const key = characterKey(record);
  const binding = ctx.ghostInstanceBindings.get(key);
  const resolved = binding ? resolveGhostBinding(ctx, binding, pos) : null;
  if (!resolved?.corpsePosOverride) return null;
  ctx.ghostInstanceBindings.set(key, resolved.binding);
  return resolved.corpsePosOverride;
}
