// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest';
import { showMobilePreflight } from '../screens/mobilePreflight';
import { trackOutboundLinks } from './analytics';
import { captureAttribution, readStoredAttribution } from './attribution';
import { isSupportedBrowser, showBrowserSupportNotice } from './browserSupport';
import { sitePageKind, startSitePresence } from './sitePresence';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('records where a visitor came from, without anybody’s query', () => {
  const landing = 'https://game.example/?utm_source=forum&secret=1';
  expect(captureAttribution('', landing, 'https://game.example/guide')).toBeNull();
  expect(captureAttribution('?discord_code=7', landing, 'https://discord.com/')).toBeNull();
  expect(captureAttribution('?utm_source=forum&secret=1', landing, 'https://me:pw@forum.example/t/7?key=9')).toEqual({
    utmSource: 'forum',
    landingUrl: 'https://game.example/',
    referrer: 'https://forum.example/t/7',
  });
  for (const rubbish of [['forum'], 'forum', { utmSource: 7, referrer: 'javascript:alert(1)' }])
    expect(readStoredAttribution(rubbish)).toBeNull();
});

it.each([
  ['/', 'home'],
  ['/playground', 'play'],
  ['/wiki/quests', 'guide'],
  ['/social', 'links'],
  ['/store/items/', 'store/items'],
])('calls the page at %s "%s"', (path, kind) => {
  history.replaceState(null, '', path);
  expect(sitePageKind()).toBe(kind);
});

it('pings at once and then by the clock, but not while hidden or after the page has gone', () => {
  vi.useFakeTimers();
  const fetch = vi.fn(() => Promise.reject(new TypeError('nobody there')));
  vi.stubGlobal('fetch', fetch);
  const visibility = vi.spyOn(document, 'visibilityState', 'get');
  const pingsAfter = (state: DocumentVisibilityState, ms: number) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
    vi.advanceTimersByTime(ms);
    return fetch.mock.calls.length;
  };
  startSitePresence();
  expect([pingsAfter('hidden', 90_000), pingsAfter('visible', 45_000)]).toEqual([1, 3]);
  dispatchEvent(new Event('pagehide'));
  expect(pingsAfter('visible', 90_000)).toBe(4);
});

it('tracks links to the two sites and their subdomains, not to look-alikes', () => {
  window.queueAnalytics = vi.fn();
  document.body.innerHTML = '<a href="https://ptb.discord.com/x"></a><a href="https://notgithub.com/x"></a>';
  document.addEventListener('click', (event) => event.preventDefault(), true);
  trackOutboundLinks();
  for (const link of document.querySelectorAll('a')) link.click();
  expect(window.queueAnalytics).toHaveBeenCalledExactlyOnceWith('event', 'DiscordClick', {
    url: 'https://ptb.discord.com/x',
    path: '/x',
  });
});

it('asks a phone’s browser for the full screen, lying down, and advises none of its own app', async () => {
  // Its last looks at the screen's size would come when the page has gone.
  vi.useFakeTimers();
  vi.stubGlobal('matchMedia', () => ({ matches: true, addEventListener() {} }));
  Object.defineProperty(navigator, 'maxTouchPoints', { value: 5, configurable: true });
  document.body.innerHTML = `<div id="mobile-preflight"><p id="mobile-preflight-detail"></p>
    <ul id="mobile-preflight-steps"></ul><button id="mobile-preflight-continue"></button></div>`;
  const lock = vi.fn(() => Promise.reject(new Error('no turning here')));
  vi.stubGlobal('screen', { orientation: { lock } });
  document.documentElement.requestFullscreen = () => Promise.resolve();
  const settled = showMobilePreflight();
  // It lies down already.
  expect(document.getElementById('mobile-preflight-steps')?.textContent).not.toContain('on its side');
  document.getElementById('mobile-preflight-continue')?.click();
  await settled;
  await vi.waitFor(() => expect(lock).toHaveBeenCalledWith('landscape'));

  vi.stubGlobal('qelNativeApp', {});
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Lynx/2.9');
  await showMobilePreflight();
  showBrowserSupportNotice();
  expect(document.getElementById('browser-support-notice')).toBeNull();
});

it('takes old and unknown browsers, and those without WebGL 2, for unsupported', () => {
  const firefox = (version: number) => `Mozilla/5.0 Gecko/20100101 Firefox/${version}.0`;
  expect(isSupportedBrowser(firefox(128), true)).toBe(true);
  expect(isSupportedBrowser(firefox(128), false)).toBe(false);
  expect(isSupportedBrowser(firefox(102), true)).toBe(false);
  expect(isSupportedBrowser('Lynx/2.9', true)).toBe(false);
});
