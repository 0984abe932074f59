import type { SettingsStore } from '../../settings/settings';

/** Nothing of the pad is fetched before one is there. Browsers tell of it at its first press. */
export function watchForPads(settings: SettingsStore): void {
  // Some browsers keep pads from a page with a plain address.
  if (!settings.get('gamepadEnabled') || !('getGamepads' in navigator)) return;
  const join = (): void => {
    import('./startPad').then(
      ({ moveByPad }) => moveByPad(settings.get('gamepadStickDeadzone')),
      (error) => console.warn('The controls for the gamepad could not be loaded', error),
    );
  };
  if (navigator.getGamepads().some((pad) => pad?.connected)) join();
  else addEventListener('gamepadconnected', join, { once: true });
}
