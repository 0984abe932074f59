const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'keydown', 'click'];

interface Start {
  isDue(): boolean;
  begin(): Promise<void>;
}

export interface AudioUnlock {
  readonly unlocked: boolean;
  resumeWhenAllowed(context: Pick<AudioContext, 'state' | 'resume'>): void;
  /** What is refused begins with the next touch, if it `isWanted` then. */
  play(element: Pick<HTMLMediaElement, 'paused' | 'play'>, isWanted: () => boolean): void;
}

/**
 * Browsers allow sound only after the player has touched the page, and some let each new piece begin only within a touch, or
 * a few seconds after one. What has to wait is tried with every touch until it sounds.
 */
export function createAudioUnlock(target: EventTarget | undefined): AudioUnlock {
  const waiting = new Map<object, Start>();
  let unlocked = !target;

  function listen(): void {
    for (const gesture of GESTURES) target?.addEventListener(gesture, onTouch, { capture: true, passive: true });
  }
  function onTouch(): void {
    for (const [sound, { isDue, begin }] of waiting) {
      if (isDue()) begin().catch(() => {});
      else waiting.delete(sound);
    }
    // A pad clicks too, but the browser may not take that for a touch, and would go on waiting for one.
    if (globalThis.navigator?.userActivation?.hasBeenActive === false) return;
    unlocked = true;
    if (waiting.size > 0) return;
    for (const gesture of GESTURES) target?.removeEventListener(gesture, onTouch, { capture: true });
  }
  /** Only the state of a sound tells whether it was allowed: some browsers leave a refused start without an answer. */
  function awaitTouch(sound: object, start: Start): void {
    if (!start.isDue()) return;
    waiting.set(sound, start);
    listen();
  }
  listen();

  return {
    get unlocked() {
      return unlocked;
    },
    resumeWhenAllowed(context) {
      const isDue = () => context.state !== 'running' && context.state !== 'closed';
      if (unlocked && isDue()) context.resume().catch(() => {});
      awaitTouch(context, { isDue, begin: () => context.resume() });
    },
    play(element, isWanted) {
      element.play().catch(() => {});
      awaitTouch(element, { isDue: () => element.paused && isWanted(), begin: () => element.play() });
    },
  };
}

export const audioUnlock = createAudioUnlock(globalThis.window);

/** One that can begin again when its last loudspeaker has gone and another has come, as after a laptop's sleep. */
export function newAudioContext(): AudioContext {
  const ctx = new AudioContext();
  // Chrome leaves a start without a loudspeaker unanswered, and with it all later ones, until the context is told to rest.
  return Object.assign(ctx, { onerror: () => ctx.suspend().catch(() => {}) });
}
