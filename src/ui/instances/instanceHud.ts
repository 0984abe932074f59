import type { HudOverlay, HudServices } from '../hud/services';
import type { createInstanceTrackers } from './instanceTrackers';

/** Nothing of the trackers is fetched before the first delve or rift. */
export class InstanceHud implements HudOverlay {
  private trackers: ReturnType<typeof createInstanceTrackers> = [];
  private isFetching = false;

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const { delveRun, riftFloor, lockpickState } = this.hud.world();
    for (const tracker of this.trackers) tracker.update();
    if ((delveRun || riftFloor) && this.trackers.length === 0 && !this.isFetching) void this.fetch();
    // Who comes back to the page finds his lock as he left it.
    if (lockpickState && !this.hud.loadedWindow('lockpick')?.isOpen)
      this.hud.withWindow('lockpick', (panel) => panel.resume());
  }

  relocalize(): void {
    for (const tracker of this.trackers) tracker.relocalize();
  }

  private async fetch(): Promise<void> {
    this.isFetching = true;
    try {
      const { createInstanceTrackers } = await import('./instanceTrackers');
      this.trackers = createInstanceTrackers(this.hud);
    } finally {
      this.isFetching = false;
    }
  }
}
