import { onDemand } from '../../game/files/onDemand';
import type { HudOverlay, HudServices } from '../hud/services';

const trackersCode = onDemand('the trackers of delves and rifts', () => import('./instanceTrackers'));

/** Nothing of the trackers is fetched before the first delve or rift. */
export class InstanceHud implements HudOverlay {
  private trackers: readonly { update(): void; relocalize(): void }[] = [];

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const { delveRun, riftFloor, lockpickState } = this.hud.world();
    if ((delveRun || riftFloor) && this.trackers.length === 0)
      this.trackers = trackersCode()?.createInstanceTrackers(this.hud) ?? [];
    for (const tracker of this.trackers) tracker.update();
    // Who comes back to the page finds his lock as he left it.
    if (lockpickState && !this.hud.loadedWindow('lockpick')?.isOpen)
      this.hud.withWindow('lockpick', (panel) => panel.resume());
  }

  /** A lock hears Escape before what was opened over it. */
  dismiss(): boolean {
    const lock = this.hud.loadedWindow('lockpick');
    if (!lock?.isOpen) return false;
    lock.close();
    return true;
  }

  relocalize(): void {
    for (const tracker of this.trackers) tracker.relocalize();
  }
}
