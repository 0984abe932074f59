// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PerfSnapshot } from '../perfMonitor';
import type { SceneCensus } from '../rendererStats';
import { snapshotOf } from '../testSnapshot';
import { mayCapture, PerfDiagnosticsPanel } from './perfDiagnosticsPanel';

const census = { rows: [{ category: 'props', calls: 9 }], shadow: { measured: false } } as unknown as SceneCensus;
const newMonitor = () => ({
  startMeasurement: vi.fn(),
  snapshot: vi.fn(() => snapshotOf(40)),
  runSceneCensus: vi.fn(() => census),
});
let monitor: ReturnType<typeof newMonitor>;
let panel: PerfDiagnosticsPanel;

const status = () => document.querySelector('.diag-status')?.textContent ?? '';
const button = (name: string) =>
  [...document.querySelectorAll<HTMLButtonElement>('.diag-buttons button')].find(({ textContent }) =>
    textContent?.includes(name),
  );
/** Seconds of play, each with the monitor's word. */
const play = (seconds: number, change: Partial<PerfSnapshot> = {}): void => {
  for (let second = 0; second < seconds; second++) {
    vi.advanceTimersByTime(1000);
    panel.update(snapshotOf(40, change));
  }
};
const setVisibility = (state: 'visible' | 'hidden'): void => {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  Object.defineProperty(document, 'hidden', { value: state === 'hidden', configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
};

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance', 'Date'] });
  // A panel lives as long as its page: those of earlier tests still listen.
  monitor = newMonitor();
  document.body.replaceChildren();
  panel = new PerfDiagnosticsPanel({ ...monitor, desktopShell: false });
});
afterEach(() => void vi.useRealTimers());

it('scans by itself once the world is there, and says what it found', () => {
  button('Start')?.click();
  expect([status(), monitor.startMeasurement.mock.calls.length]).toEqual(['Waiting until you are in the world.', 0]);
  panel.setReady(true);
  panel.onMonitorReset();
  play(14);
  expect(status()).toBe('Measuring. 1 second left.');
  expect(button('Scanning')?.disabled).toBe(true);
  play(1);
  expect(status()).toMatch(/^\d+ of 100: /);
  expect(panel.reportText()).toContain('# Ostravel performance report');
  button('again')?.click();
  expect([status(), panel.reportText()]).toEqual(['Measuring. Play on.', null]);
});

it('begins again after a hidden spell, and waits for enough frames', () => {
  panel.setReady(true);
  panel.onMonitorReset();
  play(10);
  setVisibility('hidden');
  vi.advanceTimersByTime(20_000);
  setVisibility('visible');
  expect([status(), monitor.startMeasurement.mock.calls.length]).toEqual([
    'Welcome back. The scan has begun again.',
    1,
  ]);
  play(3);
  play(1, { hiddenPresentSkips: 4 });
  expect(monitor.startMeasurement).toHaveBeenCalledTimes(2);
  const few = snapshotOf(40);
  few.windows.last10s.frames = 9;
  play(16, { windows: few.windows, hiddenPresentSkips: 4 });
  expect(status()).toBe('Waiting for more frames: 9 of 10.');
  play(1, { hiddenPresentSkips: 4 });
  expect(monitor.runSceneCensus).toHaveBeenCalledTimes(1);
});

it.each([
  ['?diagnostics=capture', 'localhost', true],
  ['?diagnostics', 'localhost', false],
  ['?diagnostics=capture', 'ostravel.example', false],
])('leaves its report with %s at %s: %s', (search, host, may) => expect(mayCapture(search, host)).toBe(may));
