// Looks at the player's machine and browser rather than at the game.
import { classifyGpu } from '../../settings/device';
import { forcedTier } from '../../settings/graphics';
import type { PerfSnapshot } from '../perfMonitor';

/**
 * TEXTS needs a title and body for each of these, and the advice in advice.ts is looked up by the
 * same ids.
 */
export type DoctorFindingId =
  | 'hardware-acceleration'
  | 'integrated-gpu'
  | 'high-dpi'
  | 'forced-high-graphics'
  | 'low-memory'
  | 'browser-stalls'
  | 'heap-pressure'
  | 'context-loss';

/**
 * The diagnosis takes only id, severity and action from this; title and body are for callers that
 * show the doctor's findings directly.
 */
export interface PerfDoctorFinding {
  id: DoctorFindingId;
  severity: 'critical' | 'warning';
  title: string;
  body: string;
  action?: { label: string; href: string };
}

const MOST_FINDINGS = 3;
/**
 * One of the three is enough for poor frames: fewer than 45 fps, a 95th percentile from 28 ms, or
 * 3 long frames.
 */
const POOR = { fps: 45, p95Ms: 28, longFrames: 3 };
const HIGH_DPI = { screen: 2, drawn: 1.7 };
const LOW_MEMORY_GB = 4;
/**
 * The count must be reached together with one of the two times.
 */
const STALLS = { count: 3, p95Ms: 80, maxMs: 150 };
const FULL_HEAP = 0.75;
const FORCED_HIGH = new Set(['high', 'ultra', 'insane']);

/**
 * Gates most of the doctor's findings and also the scene and shadow rules of the diagnosis. A
 * window without frames is not poor: without the first check, its 0 fps would look like the worst
 * case.
 */
export function hasPoorFrames({ windows }: Pick<PerfSnapshot, 'windows'>): boolean {
  const { frames, fps, frameMs } = windows.last10s;
  return frames > 0 && (fps < POOR.fps || frameMs.p95 >= POOR.p95Ms || frameMs.long50 >= POOR.longFrames);
}

/**
 * No forced tier becomes an empty string, which is not in the set, so automatic detection never
 * counts as forced.
 */
export const isForcedHighGraphics = (search: string): boolean => FORCED_HIGH.has(forcedTier(search) ?? '');

/** This page again, with the lowest graphics. */
export function lowGraphicsHref(search: string): string {
  const query = new URLSearchParams(search);
  // set() replaces an existing value and keeps the other parameters: '?a=1&gfx=ultra' becomes
  // 'a=1&gfx=low'.
  query.set('gfx', 'low');
  // Outside a browser there may be no location, and the link then starts at '/' with no hash.
  const { pathname = '/', hash = '' } = (globalThis.location ?? {}) as Partial<Location>;
  return `${pathname}?${query}${hash}`;
}

export const isSoftwareGpuRenderer = (renderer: string): boolean => classifyGpu(renderer) === 'software';

/** Every chip that Intel has built into a processor, whatever it calls it, and AMD's of the same kind. */
export const isIntegratedGpuRenderer = (renderer: string): boolean =>
  /intel(?!.*\barc\b)|\b(u?hd|iris)\b.*graphics|radeon(\(tm\))? ?(vega|graphics|\d{3}m\b)/i.test(renderer);

/**
 * Either test suffices, so a chip that the general classification puts elsewhere is still
 * recognised by its name.
 */
export const isIntegratedGpu = (renderer: string): boolean =>
  classifyGpu(renderer) === 'midIntegrated' || isIntegratedGpuRenderer(renderer);

const TEXTS: Record<DoctorFindingId, [title: string, body: string]> = {
  'hardware-acceleration': [
    'Software rendering (no real GPU)',
    'The game is not running on a real GPU. Update your graphics drivers. On Windows, set the game to High performance under Settings > System > Display > Graphics; in a browser, enable hardware acceleration and restart it.',
  ],
  'integrated-gpu': [
    'Running on the integrated (power-saving) GPU',
    'This session is rendering on an integrated GPU. If this computer also has a gaming GPU, the browser is not using it: on Windows, set your browser to High performance under Settings > System > Display > Graphics and restart it. The desktop app picks the gaming GPU automatically.',
  ],
  'high-dpi': [
    'High-DPI rendering is expensive here',
    'This screen is rendering a lot of pixels. Lower graphics quality if movement or camera turns feel choppy.',
  ],
  'forced-high-graphics': [
    'Forced high graphics is hurting performance',
    'This session is overriding automatic graphics detection. Switch back to Auto or Low for smoother laptop play.',
  ],
  'low-memory': [
    'Low memory device detected',
    'Close extra tabs and apps before playing. Browser games share memory with the operating system and extensions.',
  ],
  'browser-stalls': [
    'Browser or extension stalls detected',
    'Something outside the game is blocking the browser main thread. Try disabling extensions or ad blockers for this site.',
  ],
  'heap-pressure': [
    'Browser memory pressure detected',
    'Reloading the game or closing other tabs may reduce stutters during long sessions.',
  ],
  'context-loss': [
    'Graphics context reset detected',
    'The browser reset the game graphics context. Lower graphics quality and update your browser or GPU drivers if this repeats.',
  ],
};

/** At most three, in the order of the rules. */
export function perfDoctorFindings(
  snapshot: PerfSnapshot,
  search = globalThis.location?.search ?? '',
  { desktopShell = false } = {},
): PerfDoctorFinding[] {
  const { renderer, device, browser } = snapshot;
  const { longTasks, memory } = browser;
  const poor = hasPoorFrames(snapshot);
  const inSoftware = renderer !== null && isSoftwareGpuRenderer(renderer.glRenderer);
  // Three tasks with a 95th percentile of 60 ms and a longest of 160 count as stalls; two tasks
  // don't, however long they are.
  const stalls = longTasks.count >= STALLS.count && (longTasks.p95 >= STALLS.p95Ms || longTasks.max >= STALLS.maxMs);
  const findings: PerfDoctorFinding[] = [];
  // Takes null and undefined as well as booleans, because the conditions below stop early at a
  // missing renderer or memory reading. Such a finding is simply not made.
  const find = (
    when: boolean | null | undefined,
    id: DoctorFindingId,
    severity: PerfDoctorFinding['severity'],
    offersLow = false,
  ) => {
    if (!when) return;
    const [title, body] = TEXTS[id];
    // Only attached when the finding offers low graphics; otherwise the field is left out
    // entirely.
    const action = { label: 'Use Low graphics', href: lowGraphicsHref(search) };
    findings.push({ id, severity, title, body, ...(offersLow && { action }) });
  };

  // Does not wait for poor frames, unlike the ones that follow up to the context loss.
  find(inSoftware, 'hardware-acceleration', 'critical');
  // Software rendering rules this out, so one renderer name can't give both findings.
  const integrated = poor && !inSoftware && !desktopShell && renderer && isIntegratedGpu(renderer.glRenderer);
  find(integrated, 'integrated-gpu', 'warning');
  // The screen must be dense and the game must really draw at that density: a ratio of 2 on the
  // screen but 1.5 in the renderer is no finding.
  const drawsDense = renderer && device.dpr >= HIGH_DPI.screen && renderer.pixelRatio >= HIGH_DPI.drawn;
  find(poor && drawsDense, 'high-dpi', 'warning', true);
  find(poor && isForcedHighGraphics(search), 'forced-high-graphics', 'warning', true);
  // An unknown amount of memory is null and must be excluded first, because null <= 4 is true in
  // JavaScript.
  find(poor && device.deviceMemory !== null && device.deviceMemory <= LOW_MEMORY_GB, 'low-memory', 'warning', true);
  find(poor && stalls, 'browser-stalls', 'warning');
  // A limit of 0 is skipped before dividing. With 1536 MB used of 2048 the share is 0.75, which is
  // just enough.
  find(poor && memory && memory.limitMB > 0 && memory.usedMB / memory.limitMB >= FULL_HEAP, 'heap-pressure', 'warning');
  find(renderer && renderer.contextLost + renderer.contextRestored > 0, 'context-loss', 'critical', true);
  // The calls above are in order of precedence, not of severity, so moving one changes which
  // findings survive when more than three apply.
  return findings.slice(0, MOST_FINDINGS);
}
