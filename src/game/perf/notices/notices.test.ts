// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { calmRenderer, snapshotOf } from '../testSnapshot';
import { captureErrorRecord } from './errorRecord';

const NONE = { softwareRendering: false, discreteInactive: false };
const options = { ...NONE, desktopShell: false, onWindows: true };
const nudge = { softwareNoticeAlreadyShown: false, discreteNoticeAlreadyShown: false, desktopShell: false };
const notice = () => document.querySelector<HTMLElement>('#gpu-notice');
/** A fresh page: the modules remember what they have shown. */
const page = async () => {
  vi.resetModules();
  document.body.replaceChildren();
  return { ...(await import('./gpuNotice')), ...(await import('./perfNudge')) };
};
beforeEach(() => localStorage.clear());

it('says what is wrong until it is dismissed, and speaks up for something new', async () => {
  let { showGpuNotice, updateGpuStatus, gpuNoticeShown } = await page();
  expect(showGpuNotice({ ...options, softwareRendering: true })).toBe(true);
  expect(notice()?.textContent).toMatch(/hardware acceleration/);
  expect(gpuNoticeShown()).toMatchObject({ softwareRendering: true });
  document.querySelector<HTMLElement>('.gpu-notice-dismiss')?.click();
  expect(notice()?.hidden).toBe(true);

  ({ showGpuNotice, updateGpuStatus, gpuNoticeShown } = await page());
  expect(showGpuNotice({ ...options, softwareRendering: true })).toBe(false);
  updateGpuStatus({ softwareRendering: true, discreteInactive: true });
  expect(notice()?.hidden).toBe(false);
  expect(document.querySelectorAll('#gpu-notice')).toHaveLength(1);
});

it('advises once, and not what the notice has said', async () => {
  const { perfNudgeDecision, showPerfNudge } = await page();
  const keyFor = (suggestionIds: string[], change = {}) =>
    perfNudgeDecision({ ...nudge, dismissedBefore: false, suggestionIds, ...change }).bodyKey;
  const both = ['hardware-acceleration', 'integrated-gpu'];
  expect(keyFor(both)).toBe('perfNudge.hardwareAccelerationWeb');
  expect(keyFor(both, { softwareNoticeAlreadyShown: true })).toBeNull();
  expect(keyFor(['integrated-gpu'], { discreteNoticeAlreadyShown: true })).toBeNull();
  expect(keyFor(['high-dpi'])).toBeNull();

  expect(showPerfNudge({ ...nudge, suggestionIds: ['integrated-gpu'] })).toBe(true);
  document.querySelector<HTMLElement>('.perf-nudge-dismiss')?.click();
  expect(showPerfNudge({ ...nudge, suggestionIds: ['integrated-gpu', 'high-dpi'] })).toBe(false);
});

it('makes a report only while the graphics card may be the cause', async () => {
  const { startPerfNudgeWatch } = await page();
  vi.useFakeTimers();
  let card = 'Adreno (TM) 740';
  const report = vi.fn(() => snapshotOf(16, { seconds: 20, renderer: { ...calmRenderer, glRenderer: card } }));
  startPerfNudgeWatch({ perf: { report }, cardInUse: () => card, desktopShell: false });
  vi.advanceTimersByTime(60_000);
  expect(report).not.toHaveBeenCalled();
  card = 'Google SwiftShader';
  vi.advanceTimersByTime(60_000);
  expect(document.querySelector('#perf-nudge')?.textContent).toMatch(/hardware acceleration/);
  vi.useRealTimers();
});

it('records faults as far as they are known', () => {
  const error = captureErrorRecord('error', { message: 'Bang', filename: 'a.js', lineno: 3 } as ErrorEvent);
  expect(error).toMatchObject({ kind: 'error', message: 'Bang', source: 'a.js', line: 3 });
  expect(error).not.toHaveProperty('col');
  const rejection = captureErrorRecord('unhandledrejection', { reason: 'no' } as PromiseRejectionEvent);
  expect(rejection).toEqual({ kind: 'unhandledrejection', message: 'no' });
});

it('tells of a newer game once a part of this one is gone, and not while the server is', async () => {
  await page();
  const { watchForUpdates } = await import('./updateNotice');
  const script = (hash: string) =>
    ['basics', `start-${hash}`].map((name) => `<script type="module" src="/assets/${name}.js"></script>`).join('');
  const extension = '<script type="module" src="chrome-extension://wallet/page.js"></script>';
  document.body.innerHTML = (extension + script('old')).replaceAll('module', 'text');
  // Only now, or they would be run.
  for (const each of document.querySelectorAll('script')) each.setAttribute('type', 'module');
  const answers = [Promise.reject(new Error('offline')), new Response(script('old')), new Response(script('new'))];
  vi.stubGlobal('fetch', async () => answers.shift());
  watchForUpdates();
  const shown = [];
  while (answers.length > 0) {
    dispatchEvent(new Event('vite:preloadError'));
    await vi.waitFor(() => expect(answers.length).toBe(2 - shown.length));
    await new Promise((done) => setTimeout(done));
    shown.push(document.getElementById('update-notice') !== null);
  }
  expect(shown).toEqual([false, false, true]);
  vi.unstubAllGlobals();
});

it.each([
  ['in Safari, which never asks for it again', 'Version/17.5 Safari/605.1.15', 1],
  ['in Chrome, which does', 'Chrome/130.0.0.0 Safari/537.36', 0],
])('offers to load the page anew once a part of it is lost %s', async (_, browser, reloads) => {
  await page();
  const { watchForUpdates } = await import('./updateNotice');
  const script = '<script type="module" src="/assets/index.js"></script>';
  document.body.innerHTML = script.replace('module', 'text');
  document.querySelector('script')?.setAttribute('type', 'module');
  vi.stubGlobal('navigator', {
    userAgent: `Mozilla/5.0 (Macintosh) AppleWebKit/605.1.15 (KHTML, like Gecko) ${browser}`,
  });
  const fetched = vi.fn(async () => new Response(script));
  vi.stubGlobal('fetch', fetched);
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  watchForUpdates();
  dispatchEvent(new Event('vite:preloadError'));
  await vi.waitFor(() => expect(fetched).toHaveBeenCalled());
  await new Promise((done) => setTimeout(done, 20));
  document.querySelector<HTMLElement>('#update-notice button')?.click();
  expect(reload).toHaveBeenCalledTimes(reloads);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
