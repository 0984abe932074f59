// Hidden things are made ready child by child: programs, pictures, and one drawing too small to be seen.
import type { Group, Object3D } from 'three';
import type { IdleOutcome } from '../idle';

export interface WarmUpUnit {
  label: string;
  run(): unknown;
}
export interface WarmUpHooks {
  supportsAsyncCompile: boolean;
  idleSlot(): Promise<Pick<IdleOutcome, 'forcedProgress'>>;
  onForcedProgress?(phase: 'compile' | 'upload', child: Object3D): void;
  compileChild(child: Object3D): Promise<unknown>;
  /** Where programs don't link in the background: the pictures alone. */
  prepareChildAssets?(child: Object3D): unknown;
  warmChildUnits?(group: Group, child: Object3D): readonly WarmUpUnit[];
  /** As one turn of the queue for GPU work. */
  runUpload?(step: () => unknown, label?: string): Promise<unknown>;
}

/** The groups are hidden when it begins and when it ends, however it ends. */
export async function warmPrewarmGroups(groups: readonly Group[], hooks: WarmUpHooks): Promise<void> {
  const { supportsAsyncCompile, runUpload = async (step) => step() } = hooks;
  const hide = () => {
    for (const group of groups) group.visible = false;
  };
  const slot = async (phase: 'compile' | 'upload', child: Object3D) => {
    const { forcedProgress } = await hooks.idleSlot();
    if (forcedProgress) hooks.onForcedProgress?.(phase, child);
  };
  hide();
  try {
    for (const group of groups) {
      for (const child of [...group.children]) {
        if (!supportsAsyncCompile) {
          await slot('upload', child);
          await runUpload(() => hooks.prepareChildAssets?.(child));
          continue;
        }
        await slot('compile', child);
        await hooks.compileChild(child);
        for (const { label, run } of hooks.warmChildUnits?.(group, child) ?? []) {
          await slot('upload', child);
          await runUpload(run, label);
        }
      }
    }
  } finally {
    hide();
  }
}
