import { byId, makeElement } from '../../../ui/kit/elements';
import { translate } from '../../language/translate';
import { isTouchFirst, mediaMatches, readDeviceProfile } from '../../settings/device';
import { findNativeApp } from '../nativeApp/nativeApp';
import { updateViewportVars } from '../viewport';

const INSTALL_STEPS = {
  ios: ['iosShareStep', 'iosOpenStep'],
  android: ['androidInstallStep', 'androidOpenStep'],
  other: [],
} as const;
/** A browser reports its new size some time after it has gone to the full screen. */
const RESIZE_DELAYS_MS = [0, 250, 800];

export function mobilePreflightSteps(): { detail: string; steps: string[] } {
  const { platform } = readDeviceProfile();
  const installed = mediaMatches('(display-mode: standalone), (display-mode: fullscreen)');
  const turn = mediaMatches('(orientation: landscape)') ? [] : (['baseLandscape'] as const);
  const steps = [...(installed ? [] : INSTALL_STEPS[platform]), ...turn, 'basePerformance'] as const;
  return {
    detail: translate(`mobilePreflight.${platform}${installed ? 'Standalone' : 'Install'}Detail`),
    steps: steps.map((step) => translate(`mobilePreflight.${step}`)),
  };
}

/** Puts every overlay of the phone layout back to how a page starts. */
export function resetMobileChrome(): void {
  document.body.classList.remove(
    'mobile-preflight-open',
    'mobile-more-open',
    'mobile-chat-open',
    'mobile-chatlog-peek',
  );
  document.querySelector('#mobile-controls')?.classList.remove('expanded');
  document.querySelector('#mobile-more')?.classList.remove('active');
  byId('mobile-preflight').hidden = true;
  const extras = document.querySelector<HTMLElement>('#mobile-extra-controls');
  if (!extras) return;
  for (const side of ['left', 'top', 'right', 'bottom', 'transform']) extras.style.removeProperty(side);
  delete extras.dataset.windowMoved;
}

/** Turned sideways as well, for a phone whose owner has locked its turning. Others keep the upright layout. */
export async function fillScreen(): Promise<void> {
  await document.documentElement.requestFullscreen?.();
  const orientation: { lock?(to: 'landscape'): Promise<void> } | undefined = screen.orientation;
  await orientation?.lock?.('landscape');
}

/** In a phone's browser: a word of advice before the world, and the tap that allows the full screen. */
export async function showMobilePreflight(): Promise<void> {
  const device = readDeviceProfile();
  if (findNativeApp() || !isTouchFirst(device) || !device.coarsePointer) return;
  const panel = byId('mobile-preflight');
  const button = byId('mobile-preflight-continue');
  const advise = () => {
    const { detail, steps } = mobilePreflightSteps();
    byId('mobile-preflight-detail').textContent = detail;
    byId('mobile-preflight-steps').replaceChildren(...steps.map((step) => makeElement('li', {}, step)));
  };
  advise();
  // Who has turned it need not be told any more.
  addEventListener('resize', advise);
  document.body.classList.add('mobile-preflight-open');
  panel.hidden = false;
  button.focus();
  await new Promise((resolve) => button.addEventListener('click', resolve, { once: true }));
  removeEventListener('resize', advise);
  fillScreen().catch(() => {});
  for (const delay of RESIZE_DELAYS_MS) setTimeout(updateViewportVars, delay);
  resetMobileChrome();
}
