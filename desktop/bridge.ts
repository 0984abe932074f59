// The page's only way to the shell: an object of plain functions. It checks what passes, and the shell checks it again.
// Its page is sandboxed, so all that is imported here ends in one file with it.
import { MAX_ERROR_TEXT, MAX_FORWARDED_ERRORS, MAX_SOURCE_TEXT, type RendererErrorReport } from './diagnostics';
import { type Fields, isNumber, isRecord } from './records';
import type { DiscordActivity } from './storefronts/discordActivity';
import type { ShellNotification } from './window/notifyGuard';

/**
 * A request brings back the shell's answer as a promise; what is sent gets none.
 */
export interface BridgeTransport {
  request(channel: string, ...args: unknown[]): Promise<unknown>;
  send(channel: string, payload: unknown): void;
  /** Answers how to stop. */
  listen(channel: string, listener: (payload: unknown) => void): () => void;
}

const MAX_TITLE = 512;
const MAX_BODY = 1024;
const MAX_DETAILS = 256;

/**
 * Anything but text becomes an empty string, so the fields cut for a report are strings whatever
 * the page passed.
 */
const cut = (text: unknown, length: number): string => (typeof text === 'string' ? text.slice(0, length) : '');
const isText = (value: unknown): value is string => typeof value === 'string';

/** What the shell pushes, and the shape in which the page may hear it. */
const pushes = {
  onLoginCode: ['loginCode', isText],
  onWalletHandoffCode: ['walletHandoffCode', isText],
  onUpdateEvent: ['updateEvent', (event: unknown) => isRecord(event) && isText(event.type)],
  onGpuStatus: [
    'gpuStatus',
    (status: unknown) =>
      isRecord(status) &&
      typeof status.softwareRendering === 'boolean' &&
      typeof status.discreteInactive === 'boolean' &&
      isText(status.adapter),
  ],
  onPresentationChanged: [
    'presentationChanged',
    (state: unknown) => isRecord(state) && typeof state.hidden === 'boolean',
  ],
  onDisplayChanged: ['displayChanged', (change: unknown) => isRecord(change) && isNumber(change.scaleFactor)],
} as const;

export function sanitizeErrorReport(payload: unknown): RendererErrorReport | null {
  if (!isRecord(payload)) return null;
  const { kind, message, stack, source, line, col } = payload;
  if (kind !== 'error' && kind !== 'unhandledrejection') return null;
  return {
    kind,
    message: cut(message, MAX_ERROR_TEXT),
    stack: cut(stack, MAX_ERROR_TEXT),
    source: cut(source, MAX_SOURCE_TEXT),
    ...(typeof line === 'number' && { line }),
    ...(typeof col === 'number' && { col }),
  };
}

/**
 * Stricter than an error report: without a known kind and two texts there is no notice at all.
 * Texts that are too long are shortened, a title of 600 characters to 512.
 */
function sanitizeNotification(payload: unknown): ShellNotification | null {
  if (!isRecord(payload)) return null;
  const { kind, title, body } = payload;
  if ((kind !== 'update-ready' && kind !== 'party-invite') || !isText(title) || !isText(body)) return null;
  return { kind, title: cut(title, MAX_TITLE), body: cut(body, MAX_BODY) };
}

/** Undefined is dropped; null is the wish to show nothing. */
function sanitizeActivity(activity: unknown): DiscordActivity | null | undefined {
  if (activity === null) return null;
  if (!isRecord(activity) || !isText(activity.details)) return undefined;
  const start = isRecord(activity.timestamps) ? activity.timestamps.start : undefined;
  const details = cut(activity.details, MAX_DETAILS);
  // A start that is no number costs the activity its timestamps, not its details.
  return typeof start === 'number' ? { details, timestamps: { start } } : { details };
}

/**
 * Builds the page's object over one transport. Questions return the shell's promise, notices
 * return nothing, and subscriptions return a function that stops them. Input that fails a check
 * here is dropped or answered with a neutral value without troubling the shell.
 */
export function createBridge({ request, send, listen }: BridgeTransport) {
  /** For what the page doesn't wait for: no failure may reach it. */
  function notify(channel: string, ...args: unknown[]): void {
    // A request can fail in two ways: the try takes a throw on the spot, the catch on the promise
    // a later rejection.
    try {
      request(channel, ...args).catch(() => {});
    } catch {}
  }

  const subscribe = (name: keyof typeof pushes) => {
    const [channel, fits] = pushes[name];
    return (callback: unknown): (() => void) => {
      // The page gets something to call in either case, so its clean-up needs no test of its own.
      if (typeof callback !== 'function') return () => {};
      return listen(channel, (payload) => {
        // A payload of the wrong shape is dropped silently: an update event { type: 5 } doesn't
        // reach the callback.
        if (fits(payload)) callback(payload);
      });
    };
  };

  // Counts over the whole life of this bridge and is not reset, so a page that fails in a loop
  // can't flood the shell.
  let forwardedErrors = 0;
  function forwardRendererError(payload: unknown): void {
    const report = sanitizeErrorReport(payload);
    if (!report || forwardedErrors >= MAX_FORWARDED_ERRORS) return;
    // Counted before sending, so a failed send uses up one of the allowed reports too; a report
    // refused above uses none.
    forwardedErrors++;
    try {
      send('rendererError', report);
    } catch {}
  }

  const bridge = {
    openBrowserLogin: () => request('openBrowserLogin'),
    takeLoginCode: () => request('takeLoginCode'),
    onLoginCode: subscribe('onLoginCode'),
    openWalletBrowser: (code: unknown) => request('openWalletBrowser', code),
    takeWalletHandoffCode: () => request('takeWalletHandoffCode'),
    onWalletHandoffCode: subscribe('onWalletHandoffCode'),
    // Strings of the wrong shape resolve to null, the same answer that the shell's handler gives
    // after taking good ones.
    setShellStrings: (strings: unknown) =>
      isRecord(strings) ? request('setShellStrings', strings) : Promise.resolve(null),
    reportRendererError: forwardRendererError,
    steamLinkTicket: () => request('steamLinkTicket'),
    steamLinkSupported: () => request('steamLinkSupported'),
    walletConnectionSupported: () => request('walletConnectionSupported'),
    steamLinkSettled: () => request('steamLinkSettled'),
    epicLinkProof: () => request('epicLinkProof'),
    epicLinkSupported: () => request('epicLinkSupported'),
    epicLinkSettled: () => request('epicLinkSettled'),
    onUpdateEvent: subscribe('onUpdateEvent'),
    installUpdate: () => request('installUpdate'),
    onGpuStatus: subscribe('onGpuStatus'),
    getGpuForceOptOut: () => request('getGpuForceOptOut'),
    // Whatever is not exactly true goes out as false, so 1 or 'yes' clears the opt-out.
    setGpuForceOptOut: (optOut: unknown) => request('setGpuForceOptOut', optOut === true),
    getDisplayMode: () => request('getDisplayMode'),
    // An unknown mode gets false at once, as it would from the shell's own check.
    setDisplayMode: (mode: unknown) =>
      mode === 'borderless' || mode === 'windowed' ? request('setDisplayMode', mode) : Promise.resolve(false),
    notifyGamepadActivity: () => notify('notifyGamepadActivity'),
    showNotification(notice: unknown): void {
      const sound = sanitizeNotification(notice);
      if (sound) notify('showNotification', sound);
    },
    setDiscordActivity(activity: unknown): void {
      const sound = sanitizeActivity(activity);
      // Compared with undefined, not tested for truth, because null has to pass: it clears the
      // activity.
      if (sound !== undefined) notify('setDiscordActivity', sound);
    },
    setDiscordPresenceEnabled(enabled: unknown): void {
      // Unlike the GPU switch above, a value that is no boolean changes nothing.
      if (typeof enabled === 'boolean') notify('setDiscordPresenceEnabled', enabled);
    },
    onPresentationChanged: subscribe('onPresentationChanged'),
    onDisplayChanged: subscribe('onDisplayChanged'),
  };
  return bridge;
}

/** The faults of this script's own world. The page's don't reach it: the page reports them itself. */
export function relayOwnErrors(world: EventTarget, report: (payload: Fields) => void): void {
  // Renames the event's fields to those that sanitizeErrorReport reads. The thrown value may be
  // null or have no stack, hence the optional access.
  world.addEventListener('error', (event) => {
    const { message, error, filename, lineno, colno } = event as ErrorEvent;
    report({ kind: 'error', message, stack: error?.stack, source: filename, line: lineno, col: colno });
  });
  world.addEventListener('unhandledrejection', (event) => {
    const { reason } = event as PromiseRejectionEvent;
    // A promise can be rejected with anything. Text is its own message; for undefined both fields
    // stay undefined, which sanitizeErrorReport turns into empty strings.
    report({ kind: 'unhandledrejection', message: isText(reason) ? reason : reason?.message, stack: reason?.stack });
  });
}
