/*
 * Checks how a build's settings are resolved from its stamp and environment, and how updates are
 * judged and reported. The cases are tables of input and expected result, run straight through the
 * imported functions without a shell or a network. They share nothing but the constant env, so
 * each stands alone.
 */
import { expect, it } from 'vitest';
import { effectiveApiOrigin, resolveDesktopConfig } from './desktopConfig';
import { PRODUCTION_API_ORIGIN as HOME } from './identity';
import { shouldNotifyProgress, updateEventPayload } from './updates/updateEvents';
import { evaluateUpdateOffer } from './updates/updateGuard';

/**
 * Given to every case, packaged ones too: that those still resolve to HOME or to their stamp shows
 * that an installed app ignores it.
 */
const env = {
  QEL_DISTRIBUTION: 'website',
  QEL_API_ORIGIN: 'http://localhost:1',
  QEL_CRASH_SUBMIT_URL: 'https://crash.example/env',
};

it.each<[string, object | null, boolean, object]>([
  [
    'an installed app without a stamp',
    null,
    true,
    {
      distribution: 'website',
      updaterEnabled: true,
      updateChannel: 'latest',
      apiOrigin: HOME,
      loginOrigin: HOME,
      crashSubmitUrl: '',
    },
  ],
  [
    "a store's build",
    { distribution: 'steam' },
    true,
    { distribution: 'steam', updaterEnabled: false, apiOrigin: HOME },
  ],
  [
    "a developer's run",
    { distribution: 'epic' },
    false,
    {
      distribution: 'website',
      updaterEnabled: false,
      updateChannel: 'dev',
      apiOrigin: env.QEL_API_ORIGIN,
      crashSubmitUrl: env.QEL_CRASH_SUBMIT_URL,
    },
  ],
  [
    'a build for testers',
    { apiOrigin: 'https://test.example/x', crashSubmitUrl: 'http://plain.example' },
    true,
    { updateChannel: 'dev', crashSubmitUrl: '' },
  ],
  ['an origin with a slash', { apiOrigin: `${HOME}/` }, true, { updateChannel: 'latest' }],
])('resolves %s', (_, qelDesktop, isPackaged, expected) => {
  // toMatchObject compares just the fields that a case names; the rest may be anything.
  expect(resolveDesktopConfig({ packagedMetadata: { qelDesktop }, env, isPackaged })).toMatchObject(expected);
});

// The default port 443 disappears, 8787 stays. 'nonsense' doesn't parse at all, while the mailto
// address parses but has no host; both end at HOME.
it('reduces an origin to scheme and host, and takes its own for nonsense', () => {
  const origins = ['HTTPS://Test.example:443/path?x', 'http://localhost:8787/', 'nonsense', 'mailto:a@b'];
  const reduced = ['https://test.example', 'http://localhost:8787', HOME, HOME];
  expect(origins.map((apiOrigin) => effectiveApiOrigin({ apiOrigin }))).toEqual(reduced);
});

// For ostravelApiOrigin a slash at the end makes no difference, but another scheme, another port
// or no address at all refuses the offer. An offer that names no origin passes.
it.each<[object, boolean]>([
  [{}, true],
  [{ ostravelApiOrigin: 'https://a.example/' }, true],
  [{ qelApiOrigin: 'https://a.example' }, true],
  [{ ostravelApiOrigin: '', qelApiOrigin: 'https://b.example' }, true],
  [{ ostravelApiOrigin: 'http://a.example' }, false],
  [{ ostravelApiOrigin: 'https://a.example:8443' }, false],
  [{ ostravelApiOrigin: 'no address' }, false],
])('takes the offer %j: %s', (info, ok) => {
  expect(evaluateUpdateOffer({ apiOrigin: 'https://a.example', info }).ok).toBe(ok);
});

it('tells a page of a download in steps, and never more than it may know', () => {
  let last = -1;
  const sent: number[] = [];
  for (const percent of [0.4, 9.99, 10, Number.NaN, 19.6, 20, 25, 95, 99.5, 100, 105]) {
    const event = shouldNotifyProgress(last, percent) && updateEventPayload('progress', { percent, path: '/home' });
    if (!event || !('percent' in event)) continue;
    // Follows the figure that was sent, not the raw one: 0.4 goes out as 0, so the next is due at
    // 10. 100 is sent although it is just 5 past 95, while NaN and 105 send nothing.
    last = event.percent;
    sent.push(last);
  }
  expect(sent).toEqual([0, 10, 20, 95, 100]);
  // The version is cut from 70 characters to 64, and the url is left out.
  expect(updateEventPayload('available', { version: '1'.repeat(70), url: 'x' })).toEqual({
    type: 'available',
    version: '1'.repeat(64),
  });
  expect(updateEventPayload('other')).toBeNull();
});
