import { readDeviceProfile } from '../settings/device';

/** An on-screen keyboard takes at least a quarter of the height. */
const KEYBOARD_HEIGHT_SHARE = 0.75;

/** Writes `--app-vw` and `--app-vh`: the size of what can be seen, which an opening keyboard must not shrink in play. */
export function updateViewportVars(page: Window = window): void {
  const { innerWidth, innerHeight, visualViewport: visual, document } = page;
  const keyboardAware = document.body.classList.contains('game-active') && readDeviceProfile().platform !== 'other';
  const keyboardOpen = !!visual && visual.height < KEYBOARD_HEIGHT_SHARE * innerHeight;
  const followsVisual = visual && (!keyboardAware || (innerHeight >= innerWidth && !keyboardOpen));
  const size = followsVisual
    ? { vw: visual.width * visual.scale, vh: visual.height * visual.scale }
    : { vw: innerWidth, vh: innerHeight };
  for (const [name, pixels] of Object.entries(size)) {
    document.documentElement.style.setProperty(`--app-${name}`, `${Math.max(1, Math.round(pixels))}px`);
  }
}
