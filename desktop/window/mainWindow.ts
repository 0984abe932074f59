// The game's one window: born hidden where it last was, shown once it has something to show, and told what it can't see.
import { join } from 'node:path';
import { attachRendererCrashRecovery } from '../crashGuard';
import type { PrefsStore } from '../desktopPrefs';
import { APP_ORIGIN, PRODUCT_NAME } from '../identity';
import type { Logger } from '../logging';
import type { ShellPlatform, ShellWindow, Timer } from '../platform';
import type { Fields } from '../records';
import { isDevToolsToggleShortcut, navigationAllowed } from '../shellGuards';
import type { ShellStrings } from '../shellStrings';
import { createGpuReporter } from './gpuStatusEvents';
import type { PowerSave } from './powerSave';
import { MIN_WINDOW_HEIGHT, MIN_WINDOW_WIDTH, resolveWindowRestore } from './windowMemory';
import {
  type DisplayReading,
  displayChangedPayload,
  displayWirePayload,
  presentationStatePayload,
  shouldForwardDisplayChange,
} from './windowNotices';

export const DEFAULT_WINDOW_WIDTH = 1440;
export const DEFAULT_WINDOW_HEIGHT = 900;
export const SHOW_FALLBACK_MS = 4000;
export const WINDOW_BOUNDS_SAVE_DEBOUNCE_MS = 700;
export const MOVE_DISPLAY_DEBOUNCE_MS = 250;
export const HIDDEN_REDERIVE_INTERVAL_MS = 15_000;

export interface MainWindowOptions {
  platform: ShellPlatform;
  log: Logger;
  prefs: PrefsStore;
  powerSave: PowerSave;
  appOrigins: ReadonlySet<string>;
  devServerUrl: string | null;
  strings: () => ShellStrings;
  onConsoleLine: (line: Fields) => void;
}

export type MainWindow = ReturnType<typeof createMainWindowKeeper>;

export function createMainWindowKeeper(options: MainWindowOptions) {
  const { platform, log, prefs, powerSave, appOrigins, devServerUrl, strings, onConsoleLine } = options;
  const { clock } = platform;
  let mainWindow: ShellWindow | null = null;
  let revealMainWindow: (() => boolean) | null = null;
  let lastDisplayPush: DisplayReading | null = null;
  let rederiveTimer: Timer | null = null;

  const liveWindow = (): ShellWindow | null => (mainWindow?.isDestroyed() ? null : mainWindow);

  /** Answers whether there is a window. One whose page has just crashed hears nothing. */
  function send(channel: string, payload: unknown): boolean {
    const window = liveWindow();
    if (window && !window.isPageDestroyed()) window.send(channel, payload);
    return window !== null;
  }

  function stopRederiving(): void {
    if (rederiveTimer !== null) clock.clearInterval(rederiveTimer);
    rederiveTimer = null;
  }

  /** Asks the window itself each time: some systems lose the event of a restored window. */
  function sendPresentationState(): void {
    const window = liveWindow();
    if (!window) return;
    const hidden = window.isMinimized() || !window.isVisible();
    powerSave.setHidden(hidden);
    if (!hidden) stopRederiving();
    else rederiveTimer ??= clock.setInterval(sendPresentationState, HIDDEN_REDERIVE_INTERVAL_MS);
    send('presentationChanged', presentationStatePayload(hidden));
  }

  function sendDisplayChange(): void {
    const window = liveWindow();
    if (!window) return;
    const reading = displayChangedPayload(platform.displayAt(window.bounds()));
    if (!shouldForwardDisplayChange(lastDisplayPush, reading)) return;
    lastDisplayPush = reading;
    send('displayChanged', displayWirePayload(reading));
  }

  function focusMainWindow(): void {
    const window = liveWindow();
    if (!window) return;
    if (!window.isVisible() && !revealMainWindow?.()) window.show();
    // First of all: two of the systems ignore the wish to focus a minimized window.
    if (window.isMinimized()) window.restore();
    window.focus();
  }

  const logGpuStatus = createGpuReporter(platform, log, (status) => send('gpuStatus', status));

  /** A pause that begins anew with each call, and belongs to one window. */
  function debounce(ms: number, run: () => void) {
    let timer: Timer | null = null;
    const cancel = (): void => {
      if (timer !== null) clock.clearTimeout(timer);
      timer = null;
    };
    const restart = (): void => {
      cancel();
      timer = clock.setTimeout(() => {
        timer = null;
        run();
      }, ms);
    };
    return { restart, cancel };
  }

  function toggleDevTools(window: ShellWindow): void {
    if (window.areDevToolsOpen()) window.closeDevTools();
    else window.openDevTools();
  }

  function loadPage(window: ShellWindow): void {
    window.load(devServerUrl ?? `${APP_ORIGIN}/index.html`);
    if (devServerUrl || platform.env.QEL_OPEN_DEVTOOLS === '1') window.openDevTools();
  }

  function createMainWindow(): void {
    const restore = resolveWindowRestore({
      saved: prefs.values,
      displays: platform.displays(),
      primaryId: platform.primaryDisplay().id,
      defaults: { width: DEFAULT_WINDOW_WIDTH, height: DEFAULT_WINDOW_HEIGHT },
    });
    const { x, y, width, height } = restore;
    const window = platform.createWindow({
      x,
      y,
      width,
      height,
      minWidth: MIN_WINDOW_WIDTH,
      minHeight: MIN_WINDOW_HEIGHT,
      title: PRODUCT_NAME,
      backgroundColor: '#05070a',
      icon: join(platform.appFolder, 'build', 'icon.png'),
      shown: false,
      page: {
        bridgeScript: join(platform.appFolder, 'shell', 'bridge.cjs'),
        isolated: true,
        sandboxed: true,
        systemAccess: false,
        webSecurity: true,
        insecureContent: false,
        guestPages: false,
        spellcheck: false,
        disabledFeatures: 'Autofill',
        throttledWhenHidden: false,
      },
    });
    mainWindow = window;
    lastDisplayPush = null;

    /** Full screen and maximized come only now: either would show the window before its page has painted. */
    function showMainWindow(): boolean {
      if (window.isDestroyed() || window.isVisible()) return false;
      if (prefs.values.displayMode === 'borderless') window.setFullScreen(true);
      else if (restore.maximized) window.maximize();
      window.show();
      return true;
    }
    revealMainWindow = showMainWindow;

    function captureWindowBounds(): void {
      // Some systems call the full screen the window's normal bounds, and windowed mode would go back to that.
      if (window.isDestroyed() || window.isFullScreen()) return;
      const windowBounds = window.normalBounds();
      const displayId = platform.displayAt(windowBounds)?.id;
      if (!prefs.change({ windowBounds, displayId, maximized: window.isMaximized() }))
        log.warn('[shell] could not persist the window geometry');
    }

    const showFallback = debounce(SHOW_FALLBACK_MS, () => {
      if (showMainWindow())
        log.warn(`[shell] no first paint within ${SHOW_FALLBACK_MS} ms; the fallback showed the window`);
    });
    const boundsSave = debounce(WINDOW_BOUNDS_SAVE_DEBOUNCE_MS, captureWindowBounds);
    const moveDisplay = debounce(MOVE_DISPLAY_DEBOUNCE_MS, () => {
      if (!window.isDestroyed()) sendDisplayChange();
    });

    showFallback.restart();
    window.on('painted', () => {
      showFallback.cancel();
      showMainWindow();
    });
    for (const event of ['minimized', 'restored', 'hidden', 'shown', 'focused'] as const)
      window.on(event, sendPresentationState);
    window.on('resized', boundsSave.restart);
    window.on('moved', () => {
      boundsSave.restart();
      moveDisplay.restart();
    });
    window.on('closing', () => {
      boundsSave.cancel();
      captureWindowBounds();
    });
    window.on('key', (press, consume) => {
      if (!isDevToolsToggleShortcut(press)) return;
      consume();
      toggleDevTools(window);
    });
    window.on('windowWanted', (url) => {
      if (/^https?:\/\//.test(url)) platform.openExternal(url).catch(() => {});
    });
    window.on('navigating', ({ url, isMainFrame }, cancel) => {
      if (!navigationAllowed(url, isMainFrame !== false, appOrigins)) cancel();
    });
    window.on('loaded', () => void logGpuStatus());
    window.on('loaded', sendPresentationState);
    attachRendererCrashRecovery(platform, window, log, strings);
    window.on('consoleLine', onConsoleLine);
    window.on('closed', () => {
      powerSave.setHidden(true);
      for (const timer of [showFallback, moveDisplay, boundsSave]) timer.cancel();
      stopRederiving();
      mainWindow = null;
    });
    loadPage(window);
  }

  return { current: liveWindow, createMainWindow, focusMainWindow, sendDisplayChange, send };
}
