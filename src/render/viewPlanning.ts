// Which entities get a view, in which order, and how many a frame.
import { isInstanceSpace } from '../game/content/instances/space';
import { itemDefs } from '../game/content/items/itemDefs';
import type { Id } from '../game/content/shared/constants';
import { own } from '../game/content/shared/records';
import type { Entity } from '../game/sim/world/entity';
import type { GameWorld } from '../game/sim/world/gameWorld';

// Yards. The gap keeps a view at the edge from being made and removed by turns.
export const VIEW_CREATE_RANGE = 120;
export const VIEW_DESTROY_RANGE = 140;

export function isEntityShown(entity: Entity, sim: GameWorld, showAllQuestObjects: boolean): boolean {
  if (entity.kind === 'mob') return !entity.dead || entity.corpseTimer > 0;
  if (entity.templateId === 'spirit_healer') return sim.player.ghost || showAllQuestObjects;
  if (!entity.objectItemId || showAllQuestObjects) return true;
  const questId = isInstanceSpace(entity.pos.x) ? undefined : own(itemDefs, entity.objectItemId)?.questId;
  return entity.lootable && !(questId && sim.questsDone.has(questId));
}

/** Lower is built first. */
export function entityBuildPriority(entity: Entity, player: Entity, distanceSq: number): number {
  const hostileMob = entity.kind === 'mob' && entity.hostile;
  if (entity.id === player.id) return -100;
  if (entity.id === player.targetId) return -90;
  if (hostileMob && distanceSq <= 35 ** 2) return 0;
  if (entity.kind === 'npc' && distanceSq <= 45 ** 2) return 1;
  if (entity.kind === 'object') return entity.lootable ? 2 : 7;
  if (entity.kind === 'player') return 3;
  if (entity.kind === 'mob') return hostileMob ? 4 : 5;
  return 6;
}

const BACKOFF_SECONDS = 1;

export class ViewCreateBudget {
  private backoffSeconds = 0;

  constructor(
    private readonly base: number,
    private readonly dropFrameMs: number,
  ) {}

  forFrame(dt: number, frameMsEma: number): number {
    if (!(dt > 0 && Number.isFinite(dt))) return this.base;
    if (dt >= 0.05) this.backoffSeconds = BACKOFF_SECONDS;
    if (this.backoffSeconds > 0) {
      this.backoffSeconds = Math.max(0, this.backoffSeconds - dt);
      return 1;
    }
    return dt >= 0.033 || frameMsEma >= this.dropFrameMs ? Math.ceil(this.base / 2) : this.base;
  }
}

const RETRY_MS = 5000;

/** An entity whose body couldn't be built is left alone for a while. */
export class ViewCreateRetryCooldown {
  private readonly retryAt = new Map<Id, number>();

  canAttempt(id: Id, now: number): boolean {
    return (this.retryAt.get(id) ?? 0) <= now;
  }

  markFailed(id: Id, now: number): void {
    this.retryAt.set(id, now + RETRY_MS);
  }

  markSucceeded(id: Id): void {
    this.retryAt.delete(id);
  }

  prune(now: number, entities: ReadonlyMap<Id, Entity>): void {
    if (this.retryAt.size === 0) return;
    for (const [id, at] of this.retryAt) if (at <= now || !entities.has(id)) this.retryAt.delete(id);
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
