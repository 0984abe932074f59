// What the page may ask for. Each handler first looks who asks; the bridge's own checks count for nothing here.
import type { DeepLinks } from './deepLinks';
import { type DesktopConfig, walletConnectionSupported } from './desktopConfig';
import { isDisplayMode, type PrefsStore } from './desktopPrefs';
import { clampText } from './diagnostics';
import type { Logger } from './logging';
import type { SendingFrame, ShellPlatform } from './platform';
import { sanitizeDiscordActivity } from './storefronts/discordActivity';
import type { DiscordPresence } from './storefronts/discordPresence';
import type { EpicShell } from './storefronts/epic';
import type { SteamShell } from './storefronts/steam';
import type { MainWindow } from './window/mainWindow';
import { type NotifyGuard, showShellNotification } from './window/notifyGuard';
import type { PowerSave } from './window/powerSave';

export interface BridgeServices {
  platform: ShellPlatform;
  log: Logger;
  desktopConfig: DesktopConfig;
  prefs: PrefsStore;
  /**
   * Decides for each message whether the frame that sent it may be served.
   */
  trustedSender: (from: SendingFrame) => boolean;
  deepLinks: DeepLinks;
  window: MainWindow;
  powerSave: PowerSave;
  notifyGuard: NotifyGuard;
  presence: DiscordPresence;
  steam: SteamShell;
  epic: EpicShell;
  setShellStrings: (input: unknown) => void;
  onRendererError: (report: unknown) => void;
}

/**
 * Ties each channel to the service that does the work. It only registers: settings and the current
 * window are read when a message comes, so answers follow later changes.
 */
export function registerBridgeHandlers(services: BridgeServices): void {
  const { platform, log, desktopConfig, prefs, trustedSender, deepLinks, window, powerSave } = services;
  const { notifyGuard, presence, steam, epic, setShellStrings, onRendererError } = services;

  /** `neutral` is all that a stranger hears. */
  function answer<Result>(channel: string, neutral: Result, act: (given: unknown) => Result | Promise<Result>): void {
    // The sender is judged before act runs, so a stranger's message has no effect, and it gets an
    // ordinary value rather than an error.
    platform.answer(channel, (from, given) => (trustedSender(from) ? act(given) : neutral));
  }

  answer('steamLinkTicket', null, () => steam.getLinkTicket());
  answer('steamLinkSupported', false, () => steam.enabled);
  answer('steamLinkSettled', null, () => {
    steam.cancelLinkTicket();
    return null;
  });
  answer('epicLinkProof', null, () => epic.getLinkProof());
  answer('epicLinkSupported', false, () => epic.enabled);
  answer('epicLinkSettled', null, () => {
    epic.cancelLinkProof();
    return null;
  });
  answer('walletConnectionSupported', false, () => walletConnectionSupported(desktopConfig));

  // A login origin that is no address makes openDesktopLogin throw. That is not caught here, so it
  // doesn't pass for the null of success.
  answer('openBrowserLogin', null, () => {
    deepLinks.openDesktopLogin();
    return null;
  });
  // Taking clears the code: a second call gives null until another link arrives.
  answer<string | null>('takeLoginCode', null, () => deepLinks.takeLoginCode());
  answer<string | null>('takeWalletHandoffCode', null, () => deepLinks.takeWalletHandoffCode());
  // The method is async, so a code that makes no address ends as a rejection as well, and the page
  // hears false for both.
  answer('openWalletBrowser', false, (code) =>
    deepLinks.openDesktopWalletHandoff(code).then(
      () => true,
      () => false,
    ),
  );

  answer('setShellStrings', null, (strings) => {
    setShellStrings(strings);
    return null;
  });
  // This channel has no answer, so it can't go through answer() and must check the sender itself.
  platform.listen('rendererError', (from, report) => {
    if (trustedSender(from)) onRendererError(report);
  });

  answer('getGpuForceOptOut', false, () => prefs.values.gpuForceOptOut);
  answer('setGpuForceOptOut', false, (optOut) => {
    if (typeof optOut !== 'boolean') return false;
    // Only the preference is stored here; the handler changes nothing in the running engine.
    const saved = prefs.change({ gpuForceOptOut: optOut });
    if (!saved) log.warn('[gpu] could not persist the GPU force preference');
    return saved;
  });
  answer<string>('getDisplayMode', 'borderless', () => prefs.values.displayMode);
  answer('setDisplayMode', false, (mode) => {
    if (!isDisplayMode(mode)) return false;
    // Already in this mode: success, with no write and no touch to the window.
    if (mode === prefs.values.displayMode) return true;
    if (!prefs.change({ displayMode: mode })) {
      log.warn('[shell] could not persist the display mode preference');
      return false;
    }
    // Comes after the save, so a failed write leaves the window in the mode that is still stored.
    // Without a window the saved mode counts as success.
    window.current()?.setFullScreen(mode === 'borderless');
    return true;
  });

  answer('notifyGamepadActivity', false, () => {
    powerSave.notifyActivity();
    return true;
  });
  // focusMainWindow is handed over detached from window, so it must work without its this.
  answer('showNotification', false, (request) =>
    showShellNotification(platform, notifyGuard, window.current(), request, window.focusMainWindow),
  );
  answer('setDiscordActivity', false, (activity) => {
    const sound = activity === null ? null : sanitizeDiscordActivity(activity, clampText);
    // A null here has two sources: the wish to clear, which goes on, and an activity that the
    // sanitizer refused. Without this test a refused one would clear what is shown.
    if (activity !== null && !sound) return false;
    presence.setActivity(sound);
    return true;
  });
  answer('setDiscordPresenceEnabled', false, (enabled) => {
    if (typeof enabled !== 'boolean') return false;
    if (enabled === prefs.values.discordPresenceEnabled) return true;
    if (!prefs.change({ discordPresenceEnabled: enabled })) {
      log.warn('[discord] could not persist the presence preference');
      return false;
    }
    // As with the display mode, presence is switched only once the choice is stored.
    presence.setEnabled(enabled);
    return true;
  });
}
