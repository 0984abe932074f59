// A thing that is drawn before its programs are linked stalls the frame, so new things stay hidden until they are.
import type { Object3D } from 'three';
import { recordRendererWatchdog } from './pacing/watchdog';

const ATTACH_WATCHDOG_MS = 10_000;

/** The thing isn't wanted any more: its owner has let it go while it waited. */
export class AttachCancelledError extends Error {
  override name = 'AttachCancelledError';
}

/**
 * Without a compile the group is simply added. A compile that fails or never settles shows it all the same; a cancelled
 * one leaves it hidden, for the owner to remove.
 */
export async function attachGated(
  scene: Object3D,
  group: Object3D,
  compile?: ((group: Object3D) => Promise<unknown>) | null,
  cancelled: () => boolean = () => false,
): Promise<void> {
  const name = group.name || group.type;
  const stopIfCancelled = () => {
    if (cancelled()) throw new AttachCancelledError(`Attaching ${name} was cancelled`);
  };
  stopIfCancelled();
  if (!compile) {
    scene.add(group);
    return;
  }
  group.visible = false;
  scene.add(group);
  const startedAt = performance.now();
  const watchdog = setTimeout(() => {
    if (cancelled() || group.visible) return;
    group.visible = true;
    console.warn(`Gated scene attach never settled after ${ATTACH_WATCHDOG_MS}ms, revealed anyway`, name);
    recordRendererWatchdog({ kind: 'attach-watchdog', key: name, ageMs: performance.now() - startedAt });
  }, ATTACH_WATCHDOG_MS);
  try {
    await compile(group);
  } catch {
    // It is shown all the same: a stall is better than a gap.
  } finally {
    clearTimeout(watchdog);
  }
  stopIfCancelled();
  group.visible = true;
}
