// Which entities get a view, in which order, and how many a frame.
import { isInstanceSpace } from '../game/content/instances/space';
import { itemDefs } from '../game/content/items/itemDefs';
import { isCarriedOff, isLastingQuestObject } from '../game/content/models/questObjects';
import type { Id } from '../game/content/shared/constants';
import { distXZ } from '../game/content/shared/geometry';
import { own } from '../game/content/shared/records';
import { hasUsedObject } from '../game/sim/quests/objectives';
import type { Entity } from '../game/sim/world/entity';
import type { GameWorld } from '../game/sim/world/gameWorld';

// Yards. The gap keeps a view at the edge from being made and removed by turns.
export const VIEW_CREATE_RANGE = 120;
export const VIEW_DESTROY_RANGE = 140;
/** Within which a body must be there when the curtain lifts; the others come in the frames after. */
export const FIRST_SIGHT = 50;
/** What is larger than this, as a multiple of a man's size, is seen from farther away. */
const LARGE = 2;

/** By what a body's size stretches both ranges. */
export const viewReach = ({ scale }: Entity): number => Math.max(1, scale / LARGE);

export function isEntityShown(entity: Entity, sim: GameWorld, showAllQuestObjects: boolean): boolean {
  if (entity.kind === 'mob') return !entity.dead || entity.corpseTimer > 0;
  if (entity.templateId === 'spirit_healer') return sim.player.ghost || showAllQuestObjects;
  if (!entity.objectItemId || showAllQuestObjects) return true;
  if (isLastingQuestObject(entity.objectItemId)) return true;
  if (!entity.lootable || isInstanceSpace(entity.pos.x)) return entity.lootable;
  const questId = own(itemDefs, entity.objectItemId)?.questId;
  return (
    !(questId && sim.questsDone.has(questId)) && !(isCarriedOff(entity.objectItemId) && hasUsedObject(sim, entity))
  );
}

/** For whose bodies the curtain waits. */
export const awaitedAtArrival = (sim: GameWorld): Entity[] =>
  [...sim.entities.values()].filter(
    (entity) =>
      entity.kind !== 'object' && distXZ(entity.pos, sim.player.pos) < FIRST_SIGHT && isEntityShown(entity, sim, false),
  );

/** Lower is built first. */
export function entityBuildPriority(entity: Entity, player: Entity, distanceSq: number): number {
  const hostileMob = entity.kind === 'mob' && entity.hostile;
  if (entity.id === player.id) return -100;
  if (entity.id === player.targetId) return -90;
  if (hostileMob && distanceSq <= 35 ** 2) return 0;
  if (entity.kind === 'npc' && distanceSq <= 45 ** 2) return 1;
  if (entity.template?.worldBoss) return 1;
  if (entity.kind === 'object') return entity.lootable ? 2 : 7;
  if (entity.kind === 'player') return 3;
  if (entity.kind === 'mob') return hostileMob ? 4 : 5;
  return 6;
}

/** What one goes to and uses, as opposed to what one picks up. */
export const isInteractionLandmark = ({ kind, objectItemId }: Entity): boolean => kind === 'object' && !objectItemId;

export interface ViewBudgetInputs {
  lowGfx: boolean;
  constrainedMemory: boolean;
  /** Since the first frame in this world. */
  entryElapsedMs: number;
  /** Seconds. */
  dt: number;
  frameMsEma: number;
  dropFrameMs: number;
}

const BACKOFF_SECONDS = 1;
/** The first frames have enough to do: whatever stands near is there already. */
const ENTRY_MS = 1000;

/** How many views this frame may make. */
export function viewCreateBudgetForFrame(
  { lowGfx, constrainedMemory, entryElapsedMs, dt, frameMsEma, dropFrameMs }: ViewBudgetInputs,
  state: { backoffSeconds: number },
): number {
  const most = lowGfx ? 2 : constrainedMemory ? 4 : 8;
  const base = entryElapsedMs < ENTRY_MS ? most / 2 : most;
  if (!(dt > 0 && Number.isFinite(dt))) return base;
  if (dt >= 0.05) state.backoffSeconds = BACKOFF_SECONDS;
  if (state.backoffSeconds > 0) {
    state.backoffSeconds = Math.max(0, state.backoffSeconds - dt);
    return 1;
  }
  return dt >= 0.033 || frameMsEma >= dropFrameMs ? Math.ceil(base / 2) : base;
}

const RETRY_MS = 5000;

/**
 * A body that couldn't be built is left alone for a while. The kind says which: an entity's first, or a form that it is to
 * change into.
 */
export class ViewCreateRetryCooldown {
  private readonly failures = new Map<Id, { kind: string; retryAt: number }>();

  canAttempt(id: Id, kind: string, now: number): boolean {
    const failure = this.failures.get(id);
    return failure?.kind !== kind || failure.retryAt <= now;
  }

  markFailed(id: Id, kind: string, now: number, waitMs = RETRY_MS): void {
    this.failures.set(id, { kind, retryAt: now + waitMs });
  }

  markSucceeded(id: Id, kind: string): void {
    if (this.failures.get(id)?.kind === kind) this.failures.delete(id);
  }

  prune(now: number, entities: ReadonlyMap<Id, Entity>): void {
    if (this.failures.size === 0) return;
    for (const [id, { retryAt }] of this.failures) if (retryAt <= now || !entities.has(id)) this.failures.delete(id);
  }
}

/** Spare things by key, the longest unused of which are disposed of when there are too many. */
export class SparePool<Thing> {
  private readonly spares: { key: string; thing: Thing }[] = [];

  constructor(
    private readonly limit: number,
    private readonly dispose: (thing: Thing) => void,
  ) {}

  get size(): number {
    return this.spares.length;
  }

  take(key: string): Thing | null {
    const index = this.spares.findLastIndex((spare) => spare.key === key);
    return index < 0 ? null : this.spares.splice(index, 1)[0].thing;
  }

  put(key: string, thing: Thing): void {
    this.spares.push({ key, thing });
    this.drain(this.limit);
  }

  drain(keep = 0): void {
    for (const { thing } of this.spares.splice(0, Math.max(0, this.spares.length - keep))) this.dispose(thing);
  }
}
