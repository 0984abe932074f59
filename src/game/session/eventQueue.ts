// Events between their snapshot and the next frame. A page in the background gets snapshots, but draws no frames.
import type { WorldEvent } from '../sim/world/worldEvent';

/** After this many snapshots a spark is not worth playing any more. */
const FRESH_SNAPSHOTS = 40;
const MOST_MISSED = 300;
const LOOT_COLOR = 'var(--chat-loot)';
/** Rare enough to be celebrated late. */
const LATE_NEWS: ReadonlySet<string> = new Set<WorldEvent['type']>([
  ...(['learnAbility', 'respawn', 'levelup', 'deedUnlocked', 'mailArrived'] as const),
]);

/** What is still worth telling later. Mere lines come without their bubbles and sounds. */
function asMissed(event: WorldEvent): WorldEvent | null {
  if (event.type === 'log') return event.pid === undefined ? null : { ...event, entityId: undefined };
  if (event.type === 'loot') {
    const { text, pid, silent, callerLogs } = event;
    return silent || callerLogs ? null : { type: 'log', text, color: LOOT_COLOR, pid };
  }
  return LATE_NEWS.has(event.type) ? event : null;
}

const NO_EVENTS: readonly WorldEvent[] = [];

export class EventQueue {
  private missed: WorldEvent[] = [];
  /** A list a snapshot, the oldest first. */
  private readonly fresh: (readonly WorldEvent[])[] = [];
  private count = 0;

  push(batch: readonly WorldEvent[] = NO_EVENTS): void {
    if (this.count === 0 && batch.length === 0) return;
    this.count += batch.length;
    if (this.fresh.push(batch) <= FRESH_SNAPSHOTS) return;
    for (const event of this.fresh.shift() ?? NO_EVENTS) {
      const kept = asMissed(event);
      if (kept && this.missed.push(kept) > MOST_MISSED) this.missed.shift();
    }
  }

  drain(): readonly WorldEvent[] {
    if (this.count === 0) return NO_EVENTS;
    const events = this.missed.concat(...this.fresh);
    this.missed = [];
    this.count = this.fresh.length = 0;
    return events;
  }
}
