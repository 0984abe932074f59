import { makeElement } from '../../../ui/kit/elements';
import { LANGUAGE_CHANGE_EVENT } from '../../language/page';
import { translate } from '../../language/translate';
import { readDeviceProfile } from '../../settings/device';
import { detectBrowserEngine } from '../../settings/motion';
import { read, write } from '../../settings/storage';
import { findNativeApp } from '../nativeApp/nativeApp';

/** The oldest that the build is made for. */
const OLDEST_SUPPORTED = { chromium: 109, gecko: 121, webkit: 16, unknown: Infinity };

export function isSupportedBrowser(userAgent: string, hasWebGl2: boolean): boolean {
  const { engine, version } = detectBrowserEngine(userAgent);
  return hasWebGl2 && version >= OLDEST_SUPPORTED[engine];
}

export function buildBrowserSupportNotice(page: Document, dismiss: () => void): HTMLElement {
  const name = 'browser-support-notice';
  const text = (key: 'title' | 'body' | 'getDesktopApp' | 'continueInBrowser' | 'dismissAria') =>
    translate(`hudChrome.landing.browserSupport.${key}`);
  const download = page.getElementById('nav-btn-download');
  const desktop = makeElement(
    'button',
    { type: 'button', class: `btn btn-primary ${name}-desktop` },
    text('getDesktopApp'),
  );
  desktop.hidden = !download || download.closest('[hidden]') !== null;
  desktop.addEventListener('click', () => {
    download?.click();
    dismiss();
  });
  const stay = makeElement(
    'button',
    { type: 'button', class: `btn ${name}-continue`, 'aria-label': text('dismissAria') },
    text('continueInBrowser'),
  );
  stay.addEventListener('click', dismiss);
  return makeElement(
    'div',
    { id: name, class: `${name} panel`, role: 'status' },
    makeElement('b', { class: `${name}-title` }, text('title')),
    makeElement('p', { class: `${name}-body` }, text('body')),
    desktop,
    stay,
  );
}

/** Call it once the language has loaded, or failed to. */
export function showBrowserSupportNotice(page: Document = document): void {
  const supported = isSupportedBrowser(navigator.userAgent, 'WebGL2RenderingContext' in globalThis);
  if (supported || readDeviceProfile().nativeApp || findNativeApp() || read('qel_browser_notice')) return;
  const dismiss = (): void => {
    write('qel_browser_notice', 'dismissed');
    notice.remove();
    page.removeEventListener(LANGUAGE_CHANGE_EVENT, rebuild);
  };
  const rebuild = (): void => {
    const old = notice;
    notice = buildBrowserSupportNotice(page, dismiss);
    old.replaceWith(notice);
  };
  let notice = page.body.appendChild(buildBrowserSupportNotice(page, dismiss));
  page.addEventListener(LANGUAGE_CHANGE_EVENT, rebuild);
}
