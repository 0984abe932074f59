import { expect, onTestFinished, test, vi } from 'vitest';
import { startMetronome } from './metronome';

test('ticks that take their time make no drift, and a stall is made up for by five ticks at most', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers().restoreAllMocks());
  let nowMs = 0;
  let ticks = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => nowMs);
  // Timers come late, as they do on a busy machine.
  const pass = (ms: number) => {
    for (const end = nowMs + ms; nowMs < end; nowMs += 1.25) vi.advanceTimersByTime(1);
  };
  const metronome = startMetronome(() => ticks++);
  pass(10_025);
  expect(ticks).toBe(200);

  nowMs += 60_000;
  pass(1000);
  expect(ticks - 200).toBeGreaterThan(20);
  expect(ticks - 200).toBeLessThanOrEqual(25);
  metronome.stop();
  expect(vi.getTimerCount()).toBe(0);
});
