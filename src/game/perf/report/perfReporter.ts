/*
 * Posts a report on the running game to the server at intervals, and one more when the page is
 * hidden or left. A single timer drives `send`, which checks that there is enough to tell, builds
 * the body, hands it to `post` and plans the next round without waiting for the answer. `post`
 * writes the outcome into a state object that the console can read while it changes. The monitor's
 * worst window and the pending list key are settled after a good answer, so a failed post leaves
 * both for the next report. Once stopped, a reporter stays stopped.
 */
import { fnv1aHash } from '../../content/shared/random';
import type { SettingsStore } from '../../settings/settings';
import type { PerfMonitor } from '../perfMonitor';
import { readPerfSwitches } from '../switches';
import { buildPerfReport, type PerfReport, perfSessionId, type WorldTelemetry } from './perfReport';
import { prewarmDigestStore } from './prewarmDigestStore';

export interface PerfReporterOptions {
  perf: Pick<PerfMonitor, 'report' | 'drainWorstWindow'>;
  settings: Pick<SettingsStore, 'get'>;
  /** Where the server is, for a page that doesn't come from it. */
  base?: string;
  /**
   * Asked anew for each post, so a later login counts; `null` leaves out the header.
   */
  tokenProvider(): string | null;
  characterIdProvider(): number | null;
  worldTelemetryProvider?(): WorldTelemetry | null;
  desktopShell?: boolean;
  shellHidden?(): boolean;
}

/**
 * Before the jitter, so the first report is due after 16 to 24 seconds and the others 48 to 72
 * apart.
 */
const CADENCE = { firstMs: 20_000, everyMs: 60_000, leastSeconds: 15 };
const TRACE_CADENCE = { firstMs: 5000, everyMs: 10_000, leastSeconds: 4 };
/** Few, for the slowest machines matter most. */
const LEAST_FRAMES = 30;
const NOT_READY_RETRY_MS = 15_000;
/** The browser lets a leaving page send no more than 64 KB. */
const KEEPALIVE_BYTES = 60_000;
/** The server takes no more than 256 KB. */
const MOST_BYTES = 250_000;
const FINAL_REST_MS = 2000;
const JITTER = { least: 0.8, most: 1.2 };

type SkipReason = 'hidden' | 'not-ready' | 'no-renderer';

export interface PerfReporterState {
  enabled: boolean;
  traceEnabled: boolean;
  sessionId: string;
  nextSendAt: number | null;
  lastSkipReason: SkipReason | null;
  lastSnapshotSeconds: number;
  lastSnapshotFrames: number;
  lastAttemptAt: number | null;
  lastError: string | null;
  lastHttpStatus: number | null;
  lastBodyBytes: number;
  /**
   * Counts attempts, so it runs ahead of successes and failures together while a post is under
   * way.
   */
  sendCount: number;
  failCount: number;
  successCount: number;
  lastSuccessAt: number | null;
}

const newState = (enabled: boolean, traceEnabled: boolean, sessionId: string): PerfReporterState => ({
  enabled,
  traceEnabled,
  sessionId,
  nextSendAt: null,
  lastSkipReason: null,
  lastSnapshotSeconds: 0,
  lastSnapshotFrames: 0,
  lastAttemptAt: null,
  lastError: null,
  lastHttpStatus: null,
  lastBodyBytes: 0,
  sendCount: 0,
  failCount: 0,
  successCount: 0,
  lastSuccessAt: null,
});

declare global {
  interface Window {
    /** For the console. */
    __perfReporter?: { state: PerfReporterState; sendNow(): void; stop(): void };
  }
}

const log = (level: 'debug' | 'warn', message: string): void => console[level](`[perf-report] ${message}`);

/**
 * Bytes, as the limits are: "é" is one character but two bytes.
 */
const sizeOf = (text: string): number => new TextEncoder().encode(text).length;

/** A developer's trace can be longer than all the rest, and stays behind where there is no room for it. */
function bodyWithin(most: number, report: PerfReport): string {
  // Without a trace the body goes back whatever its size, so the caller has to measure it again.
  const body = JSON.stringify(report);
  if (!report.rawSummary.devTrace || sizeOf(body) <= most) return body;
  return JSON.stringify({ ...report, rawSummary: { ...report.rawSummary, devTrace: undefined } });
}

/** Spreads the pages of many players over the minute. */
export function jitteredDelay(baseMs: number, sessionId: string, use: number): number {
  // A share of 0 gives 0.8 of the base, a half gives the base itself. `use` goes into the hash so
  // that a page's delays differ although its session id stays the same.
  const share = fnv1aHash(`${sessionId}:${use}`) / 2 ** 32;
  return Math.round(baseMs * (JITTER.least + (JITTER.most - JITTER.least) * share));
}

/** Tells the game's server now and then how the game runs here. Answers how to stop it. */
export function startPerfReporter(options: PerfReporterOptions): () => void {
  const query = new URLSearchParams(location.search);
  const forget = (): void => void Reflect.deleteProperty(window, '__perfReporter');
  if ([query.get('perfReport'), query.get('perf_report')].includes('0')) {
    const nothing = (): void => {};
    window.__perfReporter = { state: newState(false, false, ''), sendNow: nothing, stop: nothing };
    log('debug', 'disabled by URL parameter');
    return forget;
  }

  const { traceEnabled } = readPerfSwitches();
  const cadence = traceEnabled ? TRACE_CADENCE : CADENCE;
  const state = newState(true, traceEnabled, perfSessionId());
  let stopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let delays = 0;
  let lastFinalAt = Number.NEGATIVE_INFINITY;

  // Uses up a number with each jittered delay, so call it just for a delay that will be waited.
  const pause = (ms: number) => (traceEnabled ? ms : jitteredDelay(ms, state.sessionId, delays++));
  const plan = (ms: number): void => {
    if (stopped) return;
    clearTimeout(timer);
    state.nextSendAt = Date.now() + ms;
    timer = setTimeout(() => send(), ms);
  };
  // With no retry time the timer that is already running stays, so a tab that was merely hidden
  // goes on reporting when it comes back.
  const skip = (reason: SkipReason, retryMs: number | null): void => {
    state.lastSkipReason = reason;
    if (retryMs !== null) {
      state.nextSendAt = null;
      plan(retryMs);
    }
    log('debug', `skipped: ${reason}`);
  };

  async function post(body: string, bytes: number, keepalive: boolean): Promise<void> {
    const token = options.tokenProvider();
    // Taken before the first await, since another report may be built while this one is under way
    // and replace the key.
    const listKey = prewarmDigestStore.pendingKey;
    const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) };
    const fail = (error: string): void => {
      state.failCount++;
      state.lastError = error;
      log('warn', `post failed: ${error}`);
    };
    try {
      const answer = await fetch(`${options.base ?? ''}/api/perf-report`, { method: 'POST', headers, body, keepalive });
      state.lastHttpStatus = answer.status;
      // `fetch` doesn't reject for an HTTP error, so a refusal has to be looked for here.
      if (!answer.ok) {
        const text = (await answer.text().catch(() => '')).slice(0, 160);
        fail(`HTTP ${answer.status}${text && `: ${text}`}`);
        return;
      }
      state.successCount++;
      state.lastSuccessAt = Date.now();
      state.lastError = null;
      options.perf.drainWorstWindow();
      if (listKey !== null) prewarmDigestStore.commit(listKey);
      log('debug', `posted ${bytes} bytes`);
    } catch (error) {
      fail(error instanceof Error ? error.message : String(error));
    }
  }

  function send(isFinal = false): void {
    if (stopped) return;
    const retry = (ms: number) => (isFinal ? null : ms);
    // A final report is sent just because the page is going out of sight, so the check is not for
    // it.
    if (!isFinal && (document.visibilityState !== 'visible' || options.shellHidden?.())) {
      skip('hidden', pause(cadence.everyMs));
      return;
    }
    const snapshot = options.perf.report();
    state.lastSnapshotSeconds = snapshot.seconds;
    state.lastSnapshotFrames = snapshot.frames;
    if (snapshot.seconds < cadence.leastSeconds || snapshot.frames < LEAST_FRAMES) {
      skip('not-ready', retry(NOT_READY_RETRY_MS));
      return;
    }
    const report = buildPerfReport(
      snapshot,
      options.settings,
      state.sessionId,
      options.characterIdProvider(),
      options.worldTelemetryProvider?.() ?? null,
      options.desktopShell,
    );
    if (!report) {
      // Not `retry(pause(...))`, which would use up a delay for a final report too.
      skip('no-renderer', isFinal ? null : pause(cadence.everyMs));
      return;
    }
    const body = bodyWithin(isFinal ? KEEPALIVE_BYTES : MOST_BYTES, report);
    const bytes = sizeOf(body);
    state.lastAttemptAt = Date.now();
    state.lastSkipReason = state.lastError = state.lastHttpStatus = null;
    state.lastBodyBytes = bytes;
    state.sendCount++;
    const fits = bytes <= KEEPALIVE_BYTES;
    if (isFinal && !fits) log('debug', `final post too large for keepalive: ${bytes} bytes`);
    // Browsers refuse `keepalive` with a larger body, so such a final report goes as a plain
    // request, which may not outlive the page. Nothing awaits `post`, as it catches a failed
    // request itself.
    void post(body, bytes, isFinal && fits);
    if (!isFinal) plan(pause(cadence.everyMs));
  }

  /** Leaving a page tells of itself twice. */
  const sendFinal = (): void => {
    const now = performance.now();
    if (now - lastFinalAt < FINAL_REST_MS) return;
    // Noted before sending, so a final report that is skipped starts the rest as well.
    lastFinalAt = now;
    send(true);
  };
  const onVisibility = (): void => {
    if (document.visibilityState === 'hidden') sendFinal();
  };
  const stop = (): void => {
    // Keeps `send` and `plan` from doing more. A post under way is not broken off and still writes
    // its outcome into the state.
    stopped = true;
    state.enabled = false;
    state.nextSendAt = null;
    clearTimeout(timer);
    removeEventListener('pagehide', sendFinal);
    document.removeEventListener('visibilitychange', onVisibility);
    forget();
  };
  const sendNow = (): void => {
    // `send` plans the next round itself. The checks for a hidden page and for too few frames hold
    // here too.
    clearTimeout(timer);
    send();
  };

  window.__perfReporter = { state, sendNow, stop };
  addEventListener('pagehide', sendFinal);
  document.addEventListener('visibilitychange', onVisibility);
  plan(pause(cadence.firstMs));
  return stop;
}
