// What happens when something dies: the shell itself, one of the engine's helpers, or the page.
import type { Logger } from './logging';
import type { ShellPlatform, ShellWindow } from './platform';
import type { ShellStrings } from './shellStrings';

export const CRASH_WINDOW_MS = 60_000;
export const MAX_AUTO_RELOADS = 2;

/**
 * Any reason not named here, a missing one included, counts as a crash.
 */
export function classifyRendererExit(reason: unknown): 'benign' | 'crash' {
  return reason === 'clean-exit' || reason === 'killed' ? 'benign' : 'crash';
}

export function rendererCrashAction(
  recent: readonly number[],
  nowMs: number,
  { windowMs = CRASH_WINDOW_MS, maxAutoReloads = MAX_AUTO_RELOADS } = {},
): { action: 'reload' | 'dialog'; recent: number[] } {
  // Crashes at 0, 10000 and 20000 ms make a list of three, one over the limit, so the third asks
  // the player. Had the third come at 60000, the first would have dropped out, being exactly one
  // window old, and the page would reload.
  const crashes = [...recent.filter((at) => nowMs - at < windowMs), nowMs];
  return { action: crashes.length <= maxAutoReloads ? 'reload' : 'dialog', recent: crashes };
}

function describe(error: unknown): string {
  return error instanceof Error ? error.stack || error.message : String(error);
}

type Texts = () => ShellStrings;

/** Tells the player, whatever else goes wrong, and ends the process. */
function endWithMessage(platform: ShellPlatform, strings: Texts, log?: () => void): void {
  // Logging and the message box each have their own try, so that neither failing can keep the
  // process from its exit.
  try {
    log?.();
  } catch {}
  try {
    const { fatalTitle, fatalBody } = strings();
    platform.showErrorBox(fatalTitle, fatalBody);
  } catch {}
  platform.exit(1);
}

export function installProcessCrashGuards(platform: ShellPlatform, log: Logger, strings: Texts): void {
  platform.onUncaughtError((error) =>
    endWithMessage(platform, strings, () => log.error('[main] uncaught exception', describe(error))),
  );
  platform.onUnhandledRejection((reason) => {
    // String() can itself throw, for instance on an object without a prototype; the second log
    // call then does without the reason. Unlike an uncaught error, a rejection doesn't end the
    // process.
    try {
      log.error('[main] unhandled rejection', describe(reason));
    } catch {
      try {
        log.error('[main] unhandled rejection (unprintable reason)');
      } catch {}
    }
  });
  platform.on('childGone', (exit) => {
    const level = classifyRendererExit(exit.reason) === 'benign' ? 'info' : 'error';
    log[level]('[child] process gone', exit);
  });
}

export function attachRendererCrashRecovery(
  platform: ShellPlatform,
  window: ShellWindow,
  log: Logger,
  strings: Texts,
): void {
  let recent: number[] = [];

  async function askPlayer(): Promise<void> {
    const { crashTitle, crashBody, crashReload, crashQuit } = strings();
    let choice: number;
    try {
      choice = await window.ask({
        type: 'error',
        title: crashTitle,
        message: crashBody,
        buttons: [crashReload, crashQuit],
        defaultButton: 0,
        cancelButton: 1,
      });
    } catch (error) {
      log.error('[renderer] crash dialog failed', error);
      // The page is dead and the player can't be asked, so quitting is all that is left.
      platform.quit();
      return;
    }
    if (choice !== 0) {
      log.warn('[renderer] player chose quit after repeated crashes');
      platform.quit();
      return;
    }
    // A chosen reload starts the count afresh, with two automatic reloads to come.
    recent = [];
    log.warn('[renderer] player chose reload after repeated crashes');
    // The window may have been closed while the question stood open.
    if (!window.isDestroyed()) window.reload();
  }

  window.on('pageGone', (exit) => {
    const reason = exit.reason ?? 'unknown';
    // A benign exit is neither counted nor followed by a reload.
    if (classifyRendererExit(reason) === 'benign') {
      log.info('[renderer] gone (benign)', exit);
      return;
    }
    log.error('[renderer] gone', exit);
    if (window.isDestroyed() || window.isPageDestroyed()) {
      log.warn('[renderer] window already gone; skipping recovery');
      return;
    }
    // The same package would fail the same way.
    if (reason === 'integrity-failure') return endWithMessage(platform, strings);
    const decision = rendererCrashAction(recent, platform.clock.now());
    // Stored before acting, so the crash that leads to the question is counted too.
    recent = decision.recent;
    if (decision.action === 'dialog') return void askPlayer();
    log.warn('[renderer] auto-reloading after crash', { attempt: recent.length });
    window.reload();
  });
}
