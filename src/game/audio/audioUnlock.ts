const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'keydown', 'click'];

export interface AudioUnlock {
  readonly unlocked: boolean;
  resumeWhenAllowed(context: BaseAudioContext & Pick<AudioContext, 'resume'>): void;
}

/** Browsers allow sound only after the player has touched the page. Contexts wait here until then. */
export function createAudioUnlock(target: EventTarget | undefined): AudioUnlock {
  const waiting = new Set<Pick<AudioContext, 'resume'>>();
  const resume = (context: Pick<AudioContext, 'resume'>) => context.resume().catch(() => {});
  let unlocked = !target;

  function unlock(): void {
    for (const context of waiting) resume(context);
    // A pad clicks too, but the browser may not take that for a touch, and would go on waiting for one.
    if (globalThis.navigator?.userActivation?.hasBeenActive === false) return;
    unlocked = true;
    for (const gesture of GESTURES) target?.removeEventListener(gesture, unlock, { capture: true });
    waiting.clear();
  }
  for (const gesture of GESTURES) target?.addEventListener(gesture, unlock, { capture: true, passive: true });

  return {
    get unlocked() {
      return unlocked;
    },
    resumeWhenAllowed(context) {
      if (context.state === 'running' || context.state === 'closed') return;
      if (unlocked) resume(context);
      else waiting.add(context);
    },
  };
}

export const audioUnlock = createAudioUnlock(globalThis.window);
