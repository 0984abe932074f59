// Systems don't count a gamepad as use, and would darken the screen in the middle of a fight.
import type { Timer } from '../platform';
import { requirePositive } from '../records';

export const POWER_SAVE_IDLE_MS = 60_000;
export const POWER_SAVE_MIN_PING_INTERVAL_MS = 10_000;

interface PowerSaveOptions {
  /** Keeps the display awake; answers under which id. */
  start: (kind: 'display') => number;
  stop: (id: number) => void;
  setTimer: (run: () => void, ms: number) => Timer;
  clearTimer: (timer: Timer) => void;
  now: () => number;
  idleMs?: number;
  minPingIntervalMs?: number;
}

export function createPowerSave({
  start,
  stop,
  setTimer,
  clearTimer,
  now,
  idleMs = POWER_SAVE_IDLE_MS,
  minPingIntervalMs = POWER_SAVE_MIN_PING_INTERVAL_MS,
}: PowerSaveOptions) {
  requirePositive('createPowerSave', { idleMs, minPingIntervalMs });
  let blockerId: number | null = null;
  let releaseTimer: Timer = null;
  let lastPingAt: number | null = null;
  let hidden = false;
  let stopped = false;

  function disarm(): void {
    if (releaseTimer !== null) clearTimer(releaseTimer);
    releaseTimer = null;
  }

  function release(): void {
    disarm();
    lastPingAt = null;
    if (blockerId === null) return;
    const id = blockerId;
    blockerId = null;
    stop(id);
  }

  return {
    /** May be called in every frame. */
    notifyActivity(): void {
      if (stopped || hidden) return;
      const at = now();
      if (lastPingAt !== null && at - lastPingAt < minPingIntervalMs) return;
      lastPingAt = at;
      try {
        blockerId ??= start('display');
      } catch {
        return;
      }
      disarm();
      releaseTimer = setTimer(release, idleMs);
    },
    setHidden(value: unknown): void {
      if (stopped) return;
      hidden = value === true;
      if (hidden) release();
    },
    shutdown(): void {
      if (stopped) return;
      stopped = true;
      release();
    },
  };
}

export type PowerSave = ReturnType<typeof createPowerSave>;
