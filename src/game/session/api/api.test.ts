// @vitest-environment happy-dom
// The client against answers that our own realm never gives. What it does give is tested beside the routes.
import { afterEach, expect, it, vi } from 'vitest';
import { translate } from '../../language/translate';
import { apiUrl, gameSocketUrl, normalizeOrigin } from '../origin';
import { ApiClient } from './apiClient';
import { localizeApiError } from './errorText';
import { refusals } from './refusals';
import { ApiError } from './request';

function answerWith(body: unknown, status = 200) {
  const fetch = vi.fn(async (_url: string, _sent: RequestInit) => {
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

it('reduces an address to its origin, and finds routes and socket there', () => {
  expect([' https://a.example:8/x?y#z/ ', ' // '].map(normalizeOrigin)).toEqual(['https://a.example:8', '']);
  expect(() => normalizeOrigin('ftp://a.example')).toThrow('unsupported origin protocol: ftp:');
  expect([apiUrl('/api/x'), apiUrl('/api/x', 'http://a/'), apiUrl('https://b/y', 'http://a')]).toEqual([
    '/api/x',
    'http://a/api/x',
    'https://b/y',
  ]);
  expect([gameSocketUrl('https:', 'page:1'), gameSocketUrl('https:', 'page', 'http://a:2/x')]).toEqual([
    'wss://page:1/ws',
    'ws://a:2/ws',
  ]);
});

it('remembers a session for the next visit, and keeps it while a provider asks for a choice', async () => {
  const api = new ApiClient();
  const fetch = answerWith({ token: 't', username: 'Orla', emailMissing: 1, accountId: '7' });
  expect(await api.register('orla', 'secret', 'o@a.b', '', '', { marketingOptIn: false })).toBeUndefined();
  const sent = { username: 'orla', password: 'secret', email: 'o@a.b', turnstileToken: '', ref: '' };
  expect(JSON.parse(String(fetch.mock.calls[0][1].body))).toEqual(sent);

  answerWith({ choose: true, linkToken: 5, username: 'Other' });
  expect(await api.appleLogin('x', 'y')).toEqual({ choose: true, linkToken: '', username: 'Other' });
  expect(new ApiClient()).toMatchObject({ token: 't', username: 'Orla', emailMissing: false });
  api.clearSession();
  expect(new ApiClient().token).toBe('');
});

it('takes a host without a realm for one that is down', async () => {
  const api = new ApiClient();
  const offline = { online: false, players: 0, cap: 0 };
  answerWith('<!doctype html>');
  expect([await api.realms(), await api.realmStatus('')]).toEqual([
    { current: '', realms: [], characters: {} },
    offline,
  ]);
  await expect(api.login('orla', 'secret')).rejects.toThrow('request failed (200)');
  answerWith({ players_online: 3, players_cap: -1 });
  expect([await api.realmStatus(''), await api.realmStatus('ftp://a')]).toEqual([
    { online: true, players: 3, cap: 0 },
    offline,
  ]);
  answerWith('no', 500);
  await expect(api.uploadCard(1, 'png')).rejects.toThrow('card upload failed (500)');
});

it('takes only a whole result of a wallet hand-off', async () => {
  const result = { kind: 'link', address: 'a', signature: 's', nonce: 'n' };
  const cases = [
    [
      { status: 'complete', result: { ...result, more: 1 } },
      { status: 'complete', result },
    ],
    [{ status: 'complete', result: { ...result, nonce: 1 } }, { status: 'missing' }],
    [{ status: 'pending', result }, { status: 'pending' }],
    [{ status: 'expired' }, { status: 'missing' }],
  ];
  for (const [answer, expected] of cases) {
    answerWith(answer);
    expect(await new ApiClient().desktopWalletHandoffResult('code')).toEqual(expected);
  }
});

it('words a failure by its code, then as a lost connection, then by its text', () => {
  const lost = translate('loading.connectionLost');
  const limited = { error: 'Too many attempts, wait', code: 'rate_limit.exceeded' };
  const cases = [
    [
      new ApiError(429, { ...limited, params: { retryAfterSeconds: 1200 } }),
      'Too many attempts. Try again in 1,200 s.',
    ],
    [new ApiError(429, limited), translate('errors.api.tooManyAttempts')],
    [
      new ApiError(403, { code: 'moderation.suspended_until', params: { date: 'soon' } }),
      'This account is suspended until soon.',
    ],
    [new ApiError(403, { error: 'no', code: 'constructor' }), 'no'],
    [new ApiError(503, {}), lost],
    [new ApiError(500, {}), 'request failed (500)'],
    [new ApiError(503, { error: 'realm is full' }), translate('loading.realmFull')],
    [new TypeError('Failed to fetch.'), lost],
    [new Error('Failed to fetch'), 'Failed to fetch'],
    ['Character Taken Over', translate('errors.api.takenOver')],
    [new ApiError(500, { error: refusals.serverFault }), translate('errors.api.serverFault')],
    ['too many failed attempts, sorry', translate('moderation.tooManyFailed')],
  ];
  expect(cases.map(([error]) => localizeApiError(error))).toEqual(cases.map(([, text]) => text));
});
