// Events and snapshots may disagree for a moment on whether a channel runs. Until they agree, the event is believed.
import type { Id } from '../../../game/content/shared/constants';

export const RECONCILE_SECONDS = 0.5;

export class ChannelStopLatch {
  private readonly pending = new Map<Id, { mode: 'started' | 'stopped'; targetId: Id | null; reconcileAt: number }>();

  /** A duration of 0 is a stop. */
  noteEvent(sourceId: Id, targetId: Id | null, duration: number, now: number): void {
    const mode = duration > 0 ? 'started' : 'stopped';
    this.pending.set(sourceId, { mode, targetId, reconcileAt: now + RECONCILE_SECONDS });
  }

  /** Whether the channel that a snapshot shows, if it shows one, may be drawn. */
  allowsSnapshot(sourceId: Id, snapshotTargetId: Id | null, now: number): boolean {
    const event = this.pending.get(sourceId);
    if (event) {
      const contradicts =
        event.mode === 'started' || (snapshotTargetId !== null && snapshotTargetId === event.targetId);
      if (contradicts && now < event.reconcileAt) return false;
      this.pending.delete(sourceId);
    }
    return snapshotTargetId !== null;
  }

  prune(liveIds: { has(id: Id): boolean }): void {
    if (this.pending.size === 0) return;
    for (const id of this.pending.keys()) if (!liveIds.has(id)) this.pending.delete(id);
  }

  clear(): void {
    this.pending.clear();
  }
}
