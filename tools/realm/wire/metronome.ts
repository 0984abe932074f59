import { TICK_SECONDS } from '../../../src/game/content/shared/constants';

const TICK_MS = TICK_SECONDS * 1000;
/** After a longer stall the world has been slow, and doesn't race to make up for it. */
const MOST_OWED_TICKS = 5;

/** Calls `tick` twenty times a second. Each is due by the start, not by the one before, so nothing drifts. */
export function startMetronome(tick: () => void): { stop(): void } {
  let dueAtMs = performance.now() + TICK_MS;
  let timer: NodeJS.Timeout | null = setTimeout(beat, TICK_MS);

  // One tick a turn of the event loop, so that sockets are heard between those that catch up.
  function beat(): void {
    const nowMs = performance.now();
    dueAtMs = Math.max(dueAtMs, nowMs - (MOST_OWED_TICKS - 1) * TICK_MS) + TICK_MS;
    tick();
    if (timer) timer = setTimeout(beat, Math.max(0, dueAtMs - performance.now()));
  }

  return {
    stop() {
      if (timer) clearTimeout(timer);
      timer = null;
    },
  };
}
