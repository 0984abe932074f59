import type { DesktopOptions, GraphicsApplyOutcome, OptionsHooks } from '../../ui/hud/services';
import { readDeviceProfile } from '../settings/device';
import { SETTINGS_CHANGE_EVENT, type SettingsStore } from '../settings/settings';
import type { ThemeStore } from '../settings/theme';
import { applyTheme } from './applySettings';
import { clearResumeMarker } from './arrival/resumeMarker';
import { createGraphicsRebuild } from './graphicsRebuild/steps';
import type { GraphicsRebuildResult } from './graphicsRebuild/transaction';
import { performanceOverlayOf } from './measuring/performanceOverlay';
import { findNativeApp } from './nativeApp/nativeApp';
import { createBugReportService } from './online/bugReports';
import { createCommunityService, deedBroadcasts } from './online/communityService';
import { createReportHooks } from './online/playerReports';
import type { RunningWorld } from './runningWorld';
import { fillScreen } from './screens/mobilePreflight';

const CURTAIN_LOOK_MS = 250;
const OUTCOMES: Record<GraphicsRebuildResult['status'], GraphicsApplyOutcome> = {
  applied: 'applied',
  unchanged: 'saved',
  'rolled-back': 'failed',
  fatal: 'fatal',
};

/** The setting follows the screen, which a key or a reload leaves too, and only a click may enter. */
function followFullscreen(settings: SettingsStore): void {
  const record = () => settings.set('fullscreen', Number(document.fullscreenElement !== null));
  record();
  document.addEventListener('fullscreenchange', record);
  addEventListener(SETTINGS_CHANGE_EVENT, () => {
    const wanted = settings.get('fullscreen') >= 0.5;
    if (wanted === (document.fullscreenElement !== null)) return;
    Promise.resolve(wanted ? fillScreen() : document.exitFullscreen()).catch(record);
  });
  if (readDeviceProfile().platform !== 'android') return;
  // With each call, and each look at another app, a phone gives it up. The next touch takes it back.
  let wasFull = false;
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) wasFull = settings.get('fullscreen') >= 0.5;
    else if (wasFull) addEventListener('pointerup', () => settings.set('fullscreen', 1), { once: true });
  });
}

/** What the options window may do to the running game. */
export function createOptionsHooks(
  game: RunningWorld,
  theme: ThemeStore,
  desktop: DesktopOptions | null,
): OptionsHooks {
  const graphics = createGraphicsRebuild(game);
  const renewPicture = (): void => {
    // After a rebuild, which empties the context itself, there is nothing to bring back.
    if (graphics.active) return;
    // Behind a curtain the same renderer is still at work on a place, and would be taken from under it.
    if (game.worldHeld) setTimeout(renewPicture, CURTAIN_LOOK_MS);
    else void graphics.renew();
  };
  game.renderer.screen.canvas.addEventListener('webglcontextrestored', renewPicture);
  const { online } = game;
  // An offline world is gone with its page. And who swims down and forward presses what closes the browser's tab.
  const askBeforeLeaving = (event: BeforeUnloadEvent): void => {
    if (!online || game.input.movesByControl) event.preventDefault();
  };
  // The desktop app can't ask: its window would just refuse to close.
  if (!desktop) addEventListener('beforeunload', askBeforeLeaving);
  // The app's window is full or not by a setting of its own, and an iPhone's browser has no full screen.
  if (!desktop?.displayMode && document.fullscreenEnabled) followFullscreen(game.settings);
  return {
    onSettingChange: (key, value) => void game.settings.set(key, value),
    captureKey: (take) => game.input.captureKey(take),
    applyGraphics: async (target) => OUTCOMES[(await graphics.rebuild(target)).status],
    theme,
    performanceOverlay: performanceOverlayOf(game),
    applyTheme: () => applyTheme(theme),
    online: online !== null,
    bugReport: online && createBugReportService(game),
    reports: online && createReportHooks(online.characterId),
    community: online && createCommunityService(online.characterId),
    deedBroadcasts: online && deedBroadcasts,
    desktop,
    nativeShell: findNativeApp() !== undefined,
    async logout() {
      removeEventListener('beforeunload', askBeforeLeaving);
      if (online) clearResumeMarker();
      online?.logout();
      game.worldHeld = game.drawHeld = true;
      graphics.invalidate();
      await game.renderer.shutdown().finally(() => location.reload());
    },
  };
}
