// The rules strike at once, but a drawn sword takes a third of a second to come down, and a bolt to arrive.
// A blow and all that follows from it wait here for that moment. Only events are read, so a realm's wait alike.
import type { Id } from '../content/shared/constants';
import type { WorldEvent } from '../sim/world/worldEvent';

export interface BlowStage {
  readonly playerId: Id;
  /** Starts at once what leads up to an event. For a blow it answers the seconds until that is seen to land. */
  begin(event: WorldEvent): number;
  /** Events whose moment has come, in their order. */
  deliver(batch: readonly WorldEvent[]): void;
}

interface Waiting {
  seconds: number;
  batch: WorldEvent[];
}

/** Answers to what the player does now, which no kill has brought about. */
const NEVER_HELD = new Set<WorldEvent['type']>(['error', 'castStart', 'castStop', 'respawn']);

export class HeldEvents {
  /** In the order of their coming. */
  private readonly waiting: Waiting[] = [];

  get isEmpty(): boolean {
    return this.waiting.length === 0;
  }

  /** One tick's events. */
  take(batch: readonly WorldEvent[], stage: BlowStage): void {
    const now: WorldEvent[] = [];
    const groups = new Map<number, Waiting>();
    /** Seconds until the player's latest blow lands, and until a death is seen, with the rewards that follow it. */
    let ownBlow = 0;
    let kill = 0;
    for (const event of batch) {
      let seconds = stage.begin(event);
      if (event.type === 'damage') {
        if (event.sourceId === stage.playerId) ownBlow = seconds;
      } else if (event.type === 'death') {
        seconds = this.secondsUntilStruck(event.entityId);
        kill = Math.max(kill, seconds);
        this.hastenBlowsOf(event.entityId, seconds);
      } else if (event.type === 'aura') seconds = this.secondsUntilStruck(event.targetId, groups.values());
      else if (event.type === 'comboPoint') seconds = ownBlow;
      else if (event.pid !== undefined && !NEVER_HELD.has(event.type)) seconds = kill;

      if (seconds <= 0) {
        now.push(event);
        continue;
      }
      let group = groups.get(seconds);
      if (!group) {
        group = { seconds, batch: [] };
        groups.set(seconds, group);
        this.waiting.push(group);
      }
      group.batch.push(event);
    }
    if (now.length > 0) stage.deliver(now);
  }

  /** By the picture's clock. Infinity lets everything go. */
  advance(dt: number, stage: BlowStage): void {
    const { waiting } = this;
    for (let index = 0; index < waiting.length; index++) {
      waiting[index].seconds -= dt;
      if (waiting[index].seconds > 0) continue;
      const [{ batch }] = waiting.splice(index--, 1);
      if (batch.length > 0) stage.deliver(batch);
    }
  }

  /** Nobody is seen to be struck by the dead: the blow that they had begun lands as they fall. Their bolts fly on. */
  private hastenBlowsOf(id: Id, seconds: number): void {
    const isTheirs = (event: WorldEvent) => event.type === 'damage' && event.sourceId === id && event.ability === null;
    const hastened: WorldEvent[] = [];
    for (const group of this.waiting) {
      if (group.seconds <= seconds || !group.batch.some(isTheirs)) continue;
      hastened.push(...group.batch.filter(isTheirs));
      group.batch = group.batch.filter((event) => !isTheirs(event));
    }
    if (hastened.length > 0) this.waiting.push({ seconds, batch: hastened });
  }

  private secondsUntilStruck(id: Id, among: Iterable<Waiting> = this.waiting): number {
    let latest = 0;
    for (const { seconds, batch } of among)
      if (batch.some((event) => event.type === 'damage' && event.targetId === id)) latest = Math.max(latest, seconds);
    return latest;
  }
}
