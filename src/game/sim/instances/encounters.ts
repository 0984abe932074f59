// What a dungeon's own encounter adds to the life of its copies.
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { type DungeonInstance, dungeonOf, instanceAt } from './copies';
import { nythraxisRules } from './raid/nythraxis';

export interface EncounterRules {
  /** Mobs, objects and exit are in place; nobody is inside yet. */
  onClaim?(ctx: WorldContext, copy: DungeonInstance): void;
  /** Once a tick while the copy is claimed. */
  update?(ctx: WorldContext, copy: DungeonInstance): void;
  /** All that is in the copy is dropped after this. */
  onRelease?(ctx: WorldContext, copy: DungeonInstance): void;
  /** A creature at rest has been drawn into a fight. */
  onPull?(ctx: WorldContext, copy: DungeonInstance, mob: Entity, puller: Entity): void;
  onMobDeath?(ctx: WorldContext, copy: DungeonInstance, mob: Entity): void;
  /** Meanwhile nobody comes in or goes out, and no spirit returns to its body. */
  isEngaged?(ctx: WorldContext, copy: DungeonInstance): boolean;
  /** Somebody near uses an object of the copy. Null: it is there to be taken, like any other. */
  useObject?(ctx: WorldContext, copy: DungeonInstance, pid: Id, object: Entity): boolean | null;
}

/** By dungeon. Most need none: their creatures' templates say it all. */
const encounterRules: Readonly<Record<string, () => EncounterRules>> = { nythraxis_boss_arena: () => nythraxisRules };

export const rulesOf = ({ dungeonId }: DungeonInstance): EncounterRules | undefined =>
  own(encounterRules, dungeonId)?.();

export function isEngaged(ctx: WorldContext, copy: DungeonInstance | null): boolean {
  return (copy && rulesOf(copy)?.isEngaged?.(ctx, copy)) ?? false;
}

export function useInstanceObject(ctx: WorldContext, pid: Id, object: Entity): boolean | null {
  const copy = instanceAt(ctx, object.pos);
  if (!copy) return null;
  const isFixed = dungeonOf(copy).objects?.some((row) => row.interactOnly && row.itemId === object.objectItemId);
  return rulesOf(copy)?.useObject?.(ctx, copy, pid, object) ?? (isFixed ? false : null);
}
