import type { HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import { DelveTracker } from './delveTracker';
import { RiftTracker } from './riftTracker';
import './instanceTrackers.css';

export function createInstanceTrackers(hud: HudServices): readonly (DelveTracker | RiftTracker)[] {
  const stack = byId('right-tracker-stack');
  return [new DelveTracker(hud, stack), new RiftTracker(hud, stack)];
}
