// The copies of the dungeons. Every one is there from the world's start, empty and free; a party claims it, and it is
// released when it has stood empty for a while. Only records and questions, so that any rule may import it.
import type { DungeonDef } from '../../content/instances/dungeonDefs';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import {
  DUNGEON_SLOTS,
  dungeonAtX,
  dungeonInstanceOrigin,
  dungeonSlotAt,
  dungeonsByIndex,
} from '../../content/instances/space';
import type { DungeonDifficulty, Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { partyOf } from '../groups/party';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

/** What a player who went out in the middle of a fight will find again if he is soon back. */
export interface CombatExit {
  at: number;
  foes: { mobId: Id; threat: number; evadeEpoch: number }[];
}

export interface DungeonInstance {
  readonly dungeonId: string;
  readonly slot: number;
  /** Null while it is free. */
  partyKey: string | null;
  difficulty: DungeonDifficulty;
  /** Seconds without players, or without those whose copy it is. */
  emptyFor: number;
  claimedAt?: number;
  /** By `characterKey`, like the next: they outlast a session. */
  clearedBy: Set<string>;
  enteredBy: Set<string>;
  scriptedReturnPositions: Map<Id, Point & { facing: number }>;
  combatExitMemory: Map<Id, CombatExit>;
  /** All that ever fought here, adds and the dead included. */
  mobIds: Id[];
  objectIds: Id[];
  /** Names the claim too: no other ever has the same. */
  exitId: Id | null;
  bossExitId: Id | null;
  /** World time before which it can't be reset again. */
  resetAvailableAt: number;
}

/** Keeps a player of one dungeon to one claim of it. */
export interface DungeonResetLock {
  /** World time; infinite after a normal run was finished. */
  availableAt: number;
  claimId: Id;
  /** Seconds for which he has stayed away from that run. */
  awayFor?: number;
}

export function freeState(): Omit<DungeonInstance, 'dungeonId' | 'slot'> {
  return {
    partyKey: null,
    difficulty: 'normal',
    emptyFor: 0,
    claimedAt: undefined,
    clearedBy: new Set(),
    enteredBy: new Set(),
    scriptedReturnPositions: new Map(),
    combatExitMemory: new Map(),
    mobIds: [],
    objectIds: [],
    exitId: null,
    bossExitId: null,
    resetAvailableAt: 0,
  };
}

/** The copies of a dungeon follow each other, in the order of their slots. */
export function createDungeonInstances(): DungeonInstance[] {
  return dungeonsByIndex.flatMap(({ id }) =>
    Array.from({ length: DUNGEON_SLOTS }, (_, slot) => ({ dungeonId: id, slot, ...freeState() })),
  );
}

const firstOf = new Map(dungeonsByIndex.map(({ id }, place) => [id, place * DUNGEON_SLOTS]));

export const dungeonOf = ({ dungeonId }: DungeonInstance): DungeonDef => dungeonDefs[dungeonId];

export function instanceOriginOf({ dungeonId, slot }: DungeonInstance): Point {
  return dungeonInstanceOrigin(dungeonDefs[dungeonId].index, slot);
}

/** From a copy's own frame into the world's. */
export function placeInCopy(copy: DungeonInstance, { x, z }: Point): Point {
  const origin = instanceOriginOf(copy);
  return { x: origin.x + x, z: origin.z + z };
}

/** The claimed copy in whose part of space a point lies. */
export function instanceAt(ctx: WorldContext, { x, z }: Point): DungeonInstance | null {
  const dungeon = dungeonAtX(x);
  const slot = dungeonSlotAt(z);
  if (!dungeon || slot < 0 || slot >= DUNGEON_SLOTS) return null;
  const copy = ctx.instances[(firstOf.get(dungeon.id) ?? 0) + slot];
  return copy?.partyKey ? copy : null;
}

export function instanceClaimIdAt(ctx: WorldContext, point: Point): Id | null {
  return instanceAt(ctx, point)?.exitId ?? null;
}

export function entityInDungeon(ctx: WorldContext, unit: Entity, dungeonId: string): boolean {
  return instanceAt(ctx, unit.pos)?.dungeonId === dungeonId;
}

/** Whose copies a player may use: his party's, or his own when he is alone. */
export function instanceKeyFor(ctx: WorldContext, pid: Id): string {
  const party = partyOf(ctx, pid);
  const record = ctx.players.get(pid);
  return party ? `party:${party.id}` : `solo:${record ? characterKey(record) : pid}`;
}

export function claimedCopy(ctx: WorldContext, partyKey: string, dungeonId: string): DungeonInstance | null {
  return ctx.instances.find((copy) => copy.partyKey === partyKey && copy.dungeonId === dungeonId) ?? null;
}

/** The claim in which his body lies, or to which his spirit is bound. */
export function boundClaimOf(ctx: WorldContext, record: PlayerRecord): Id | null {
  const binding = ctx.ghostInstanceBindings.get(characterKey(record));
  return binding?.kind === 'dungeon' ? binding.claimId : (ctx.entities.get(record.entityId)?.corpseInstanceId ?? null);
}

/** Whether he stands in one copy of a dungeon while his group has another. */
export function isApartFromGroup(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  const here = unit && instanceAt(ctx, unit.pos);
  const groups = here && claimedCopy(ctx, instanceKeyFor(ctx, pid), here.dungeonId);
  return !!groups && groups !== here;
}

/** Those who stand or lie in it, and the spirits of those who lie there. */
export function playersOf(ctx: WorldContext, copy: DungeonInstance): PlayerRecord[] {
  return [...ctx.players.values()].filter((record) => {
    const unit = ctx.entities.get(record.entityId);
    return !!unit && (instanceAt(ctx, unit.pos) === copy || boundClaimOf(ctx, record) === copy.exitId);
  });
}

/** He has a place in this very copy, whatever keeps others out: as a fallen one, or as one who has cleared it. */
export function belongsTo(ctx: WorldContext, record: PlayerRecord, copy: DungeonInstance): boolean {
  return boundClaimOf(ctx, record) === copy.exitId || copy.clearedBy.has(characterKey(record));
}
