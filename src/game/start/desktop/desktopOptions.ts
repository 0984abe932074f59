// Three settings that the shell keeps. What it can't keep goes back to what it was, and the row with it.
import type { DesktopOptions } from '../../../ui/hud/services';
import type { DesktopBridge } from '../../session/desktopBridge';
import { SETTINGS_CHANGE_EVENT, type SettingsStore } from '../../settings/settings';

const MODES = ['borderless', 'windowed'] as const;

export function createDesktopOptions(
  bridge: DesktopBridge,
  settings: SettingsStore,
  redraw: () => void,
): DesktopOptions {
  const { getDisplayMode, setDisplayMode, getGpuForceOptOut, setGpuForceOptOut, setDiscordPresenceEnabled } = bridge;
  /** As the shell has them; null until it has said so. */
  let displayMode: number | null = null;
  let forceGpu: boolean | null = null;

  async function refresh(): Promise<void> {
    const [mode, optOut] = await Promise.all([getDisplayMode?.(), getGpuForceOptOut?.()]);
    if (mode !== undefined) displayMode = MODES.indexOf(mode);
    if (optOut !== undefined) forceGpu = !optOut;
    const { values } = settings;
    const known = {
      displayMode: displayMode ?? values.displayMode,
      forceHighPerfGpu: forceGpu ?? values.forceHighPerfGpu,
    };
    if (known.displayMode === values.displayMode && known.forceHighPerfGpu === values.forceHighPerfGpu) return;
    // Both at once: after the first alone, the second would look like a wish of the player's.
    settings.patch(known);
    redraw();
  }

  function pass(): void {
    const wanted = settings.values;
    setDiscordPresenceEnabled?.(wanted.discordPresence);
    const changes: Promise<boolean>[] = [];
    if (setDisplayMode && displayMode !== null && displayMode !== wanted.displayMode) {
      displayMode = wanted.displayMode;
      changes.push(setDisplayMode(MODES[displayMode]));
    }
    if (setGpuForceOptOut && forceGpu !== null && forceGpu !== wanted.forceHighPerfGpu) {
      forceGpu = wanted.forceHighPerfGpu;
      changes.push(setGpuForceOptOut(!forceGpu));
    }
    if (changes.length === 0) return;
    Promise.all(changes).then(
      (kept) => (kept.includes(false) ? refresh() : undefined),
      () => refresh(),
    );
  }

  addEventListener(SETTINGS_CHANGE_EVENT, pass);
  setDiscordPresenceEnabled?.(settings.get('discordPresence'));
  refresh().catch(() => {});
  return {
    displayMode: setDisplayMode !== undefined,
    gpuPreference: setGpuForceOptOut !== undefined,
    discordPresence: setDiscordPresenceEnabled !== undefined,
    refresh: () => void refresh().catch(() => {}),
  };
}
