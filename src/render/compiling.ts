// A thing that is drawn before its programs are linked stalls the frame, so new things stay hidden until they are.
import type { Object3D } from 'three';
import { GPU_PRIORITY, type GpuWorkQueue, withinTime } from './pacing/gpuWorkQueue';
import type { Screen } from './pacing/screen';

const COMPILE_LIMIT_MS = 8000;

/** Never fails and never hangs: a tree whose compile went wrong is shown all the same. */
export async function compileGate(
  screen: Screen,
  queue: GpuWorkQueue,
  root: Object3D,
  priority: number = GPU_PRIORITY.liveView,
): Promise<void> {
  const name = root.name || root.type;
  try {
    // Only starting the links takes turns; the driver then works on many at once.
    const { linking } = await queue.run(() => ({ linking: screen.compile(root) }), priority);
    await withinTime(linking, COMPILE_LIMIT_MS, `Compiling ${name}`);
  } catch (error) {
    if (!queue.isClosed) console.warn(`Compiling ${name} failed`, error);
  }
}

/** Without a gate the group is simply added. A cancelled one stays hidden. */
export async function attachGated(
  scene: Object3D,
  group: Object3D,
  gate: ((group: Object3D) => Promise<void>) | null,
  cancelled: () => boolean,
): Promise<void> {
  scene.add(group);
  if (!gate) return;
  group.visible = false;
  await gate(group);
  group.visible = !cancelled();
}
