// A glowing weapon takes long to build, and a crowd brings many at once: each waits for its turn, the nearest first.
import type { Id } from '../../../game/content/shared/constants';

export interface SkinRequest {
  viewId: Id;
  skinId: string;
}

export class PendingSkinQueue {
  private readonly wanted = new Map<Id, string>();
  /** Used again by each `take`. */
  private readonly slots: SkinRequest[] = [];

  get size(): number {
    return this.wanted.size;
  }

  has(viewId: Id): boolean {
    return this.wanted.has(viewId);
  }

  enqueue(viewId: Id, skinId: string): void {
    this.wanted.set(viewId, skinId);
  }

  cancel(viewId: Id): void {
    this.wanted.delete(viewId);
  }

  clear(): void {
    this.wanted.clear();
  }

  /** Of the cheapest, so many; whoever has gone or changed his mind is dropped. Fills and answers the given list. */
  take(
    count: number,
    currentSkin: (viewId: Id) => string | null | undefined,
    out: SkinRequest[],
    costOf?: (viewId: Id) => number | undefined,
  ): SkinRequest[] {
    out.length = 0;
    while (out.length < count) {
      let cheapest: Id | null = null;
      let lowest = Infinity;
      for (const [viewId, skinId] of this.wanted) {
        if (currentSkin(viewId) !== skinId) {
          this.wanted.delete(viewId);
          continue;
        }
        const cost = costOf?.(viewId) ?? Infinity;
        if (cheapest !== null && !(cost < lowest)) continue;
        cheapest = viewId;
        lowest = cost;
      }
      const skinId = cheapest === null ? undefined : this.wanted.get(cheapest);
      if (cheapest === null || skinId === undefined) break;
      this.wanted.delete(cheapest);
      this.slots[out.length] ??= { viewId: cheapest, skinId };
      const slot = this.slots[out.length];
      slot.viewId = cheapest;
      slot.skinId = skinId;
      out.push(slot);
    }
    return out;
  }
}
