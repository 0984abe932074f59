// @vitest-environment happy-dom
import { h, render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import {
  blockIpAction,
  chatRateLimitAction,
  cheaterMarkAction,
  dailyRewardsBanAction,
  resetPasswordAction,
  streamerAction,
  suspendAccountAction,
} from './actions/accountActions';
import { classLabel, historyBadge, rankLabel } from './kit/labels';
import { loadAdminLocale, lookupAdminText, lookupAdminTexts, setAdminLocale } from './language/adminText';
import { AntibotFieldEditor } from './pages/antibotConfigPage';
import { antibotValueText, diffAntibotVersion } from './pages/antibotValues';
import BlockedIpsPage from './pages/blockedIpsPage';
import { histogramBars, histogramPercentile } from './pages/histogram';
import { queryOnlinePlayers } from './pages/onlinePlayers';
import SharedIpsPage from './pages/sharedIpsPage';
import StaffPage from './pages/staffPage';
import UnstuckReportsPage from './pages/unstuckReportsPage';
import { mergeKnownIps } from './panels/accountRecords';
import { IpBlockDialog } from './panels/IpBlockDialog';
import type { AntibotField, CalibrationHistogram, OnlinePlayer } from './records';
import { AdminApiError, adminGet, unwrapAdminResponse } from './session/adminApi';
import { AdminSession, adminSession } from './session/adminSession';
import { formatAdminMoney, formatBytes, formatDurationShort, formatRelativeTime } from './session/format';
import { AdminLoginPage, splitSecondFactor } from './shell/AdminLoginPage';
import { resolveAdminRoute } from './shell/pageTable';
import { adminRouteHref, parseAdminRoute } from './shell/route';

beforeEach(() => {
  localStorage.clear();
  vi.unstubAllGlobals();
});

const answers = (status: number, body: unknown) =>
  vi.stubGlobal('fetch', async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }));

it.each([
  [200, { success: true, data: null }, 'request failed (200)'],
  [200, { success: 'true', data: 1 }, 'request failed (200)'],
  [500, { success: false, error: 'out of ink' }, 'out of ink'],
  [502, '<html>', 'unexpected response (502)'],
])('takes an answer with status %i and %j for a failure', async (status, body, message) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  await expect(unwrapAdminResponse(new Response(text, { status }))).rejects.toMatchObject({ status, message });
  expect(await unwrapAdminResponse(new Response('{"success":true}'))).toBeUndefined();
});

it('signs in with a second factor, and out when the sign-in has ended', async () => {
  const session = new AdminSession();
  answers(200, { success: true, data: { twoFactorRequired: true } });
  await session.login('a', 'b');
  expect([session.authed, session.current.twoFactorRequired]).toEqual([false, true]);
  answers(200, { success: true, data: { token: 't', username: 'Ann', roles: ['viewer'], permissions: ['a.view'] } });
  await session.login('a', 'b', '123456');
  expect([session.authed, session.current.name, session.can('a.view'), session.can('b.view')]).toEqual([
    ...[true, 'Ann', true, false],
  ]);
  const left = new AdminSession();
  const sent: unknown[] = [];
  vi.stubGlobal('fetch', async (path: string, { headers }: { headers: Record<string, string> }) => {
    sent.push([path, headers.Authorization]);
    return new Response('{}');
  });
  left.logout();
  expect([left.authed, sent]).toEqual([false, [['/admin/api/logout', 'Bearer t']]]);
  localStorage.setItem('quillmarch_admin_token', 't');
  answers(401, { success: false, error: 'not authenticated' });
  const failure = await adminGet('/admin/api/x').catch((error) => error);
  expect(session.handleAuthFailure(new AdminApiError(403, ''))).toBe(false);
  expect([session.handleAuthFailure(failure), session.authed, localStorage.length]).toEqual([true, false, 0]);
  expect(session.current.sessionMessage).toContain('has ended');
  // Nothing is sent without a token.
  await expect(adminGet('/admin/api/x')).rejects.toMatchObject({ status: 401, message: 'not signed in' });
  expect([splitSecondFactor(' 123 456 ').code, splitSecondFactor('ab12-cd34').recoveryCode]).toEqual([
    '123456',
    'ab12-cd34',
  ]);
});

it.each([
  ['page=ip&ip=%20', { page: 'overview' }],
  ['ip=10.0.0.1', { page: 'ip', ip: '10.0.0.1' }],
  ['page=accounts&ip=10.0.0.1', { page: 'accounts' }],
  ['page=guilds&guildId=2.5', { page: 'guilds' }],
  ['page=guilds&guildId=42', { page: 'guilds', guildId: 42 }],
  ['page=nowhere', { page: 'overview' }],
])('reads the address ?%s, and writes one that leads there', (query, route) => {
  const parsed = parseAdminRoute(new URL(`https://a.example/admin?${query}`));
  expect(parsed).toEqual(route);
  expect(parseAdminRoute(new URL(adminRouteHref(parsed), 'https://a.example'))).toEqual(route);
  expect(resolveAdminRoute(parsed, (right) => right === 'characters.view')).toEqual({ page: 'characters' });
});

it.each([
  ['fr_CA', 'fr_CA'],
  ['fr-CA', 'de_DE'],
])('begins with ?lang=%s in %s, where German was chosen before', async (asked, spoken) => {
  localStorage.setItem('locale', 'de_DE');
  history.replaceState({}, '', `?lang=${asked}`);
  onTestFinished(() => history.replaceState({}, '', location.pathname));
  vi.resetModules();
  expect((await import('./language/adminText')).currentAdminLocale()).toBe(spoken);
});

it('reads in English what a language lacks', async () => {
  const { de_DE } = await import('./language/locales/de_DE');
  Reflect.deleteProperty(de_DE, 'nav.openMenu');
  await loadAdminLocale('de_DE');
  setAdminLocale('de_DE');
  onTestFinished(() => setAdminLocale('en'));
  expect([lookupAdminText('nav.openMenu'), lookupAdminText('dialog.account')]).toEqual(['Open the menu', 'Konto']);
});

it('parts sentences with a space only where the language does', async () => {
  const together = () => lookupAdminTexts(['staff.viewerMay', 'staff.atOnce']);
  expect(together()).toBe('Viewers only read. A role takes effect at once.');
  await loadAdminLocale('ja_JP');
  setAdminLocale('ja_JP');
  onTestFinished(() => setAdminLocale('en'));
  expect(together()).toBe('閲覧者は見るだけです。役割はすぐに有効になります。');
});

it('writes times, sums and sizes', () => {
  expect([59.4, 3600, 172_800, 172_799].map(formatDurationShort)).toEqual(['59s', '1h 0m', '2d 0h', '47h 59m']);
  expect([1_234_567, 5, 10_000, -3].map(formatAdminMoney)).toEqual(['123g 45s 67c', '5c', '1g 0s 0c', '0c']);
  expect([1536, 1024 ** 3].map(formatBytes)).toEqual(['2 KiB', '1.00 GiB']);
  const ago = (seconds: number) => formatRelativeTime(new Date(Date.now() - seconds * 1000).toISOString());
  expect([ago(90), ago(-60), formatRelativeTime(null)]).toEqual(['1m ago', 'just now', 'never']);
});

describe('an action is refused before it is sent', () => {
  const key = (checked: object) => Reflect.get(checked, 'errorKey');
  it.each([
    [suspendAccountAction(1, 1, ''), 'alert.noteRequired'],
    [resetPasswordAction(1, 'short', 'x'), 'alert.passwordLength'],
    [resetPasswordAction(1, 'x'.repeat(128), 'x'), undefined],
    [dailyRewardsBanAction(1, 'x', 8761), 'alert.dailyRewardsBanDurationInvalid'],
    [dailyRewardsBanAction(1, 'x'), undefined],
    [cheaterMarkAction(1, 101, 'x'), 'alert.cheaterMarkDurationInvalid'],
    [streamerAction(1, true, { x: 'javascript:alert(1)' }), 'alert.invalidStreamerUrl'],
    [streamerAction(1, true, { x: 'https://x.com/a', kick: ' ' }), undefined],
  ])('%#', (checked, expected) => expect(key(checked)).toBe(expected));

  it('all fields of a form at once', () => {
    expect(chatRateLimitAction(1, 'two', '5', ' ')).toEqual({
      errors: { messages: 'generalChatRateLimit.messagesError', reason: 'generalChatRateLimit.reasonRequired' },
    });
    expect(blockIpAction('::1', 'Block', '', '').body).toEqual({ ip: '::1', reason: '', expiresAt: null });
  });
});

it('estimates within a histogram, and leaves out its empty ends', () => {
  const histogram = (counts: number[], more: Partial<CalibrationHistogram> = {}): CalibrationHistogram => ({
    id: 'x',
    count: counts.reduce((sum, count) => sum + count, 0),
    sum: 0,
    min: 2,
    max: 18,
    overflowCount: 0,
    buckets: counts.map((count, index) => ({ le: 10 * (index + 1), count })),
    ...more,
  });
  const two = histogram([5, 5]);
  expect([0.5, 0.95].map((quantile) => histogramPercentile(two, quantile))).toEqual([10, expect.closeTo(17.2)]);
  expect(histogramPercentile(histogram([0]), 0.5)).toBeNull();
  expect(histogramBars(histogram([0, 3, 0, 2, 0])).map(({ value }) => value)).toEqual([3, 0, 2]);
  expect(histogramBars(histogram([], { overflowCount: 4 }))).toEqual([{ label: '>0', value: 4 }]);
});

it('pages, sorts and merges what it was told', () => {
  const player = (pid: number, name: string, level: number) =>
    ({ pid, name, level, class: 'mage', zone: 'vale' }) as OnlinePlayer;
  const labels = { class: (id: string) => id, zone: (id: string) => id };
  const view = (options: object) =>
    queryOnlinePlayers([player(2, 'b', 1), player(1, 'a', 1), player(3, 'ä', 9)], {
      query: '',
      locale: 'en',
      labels,
      limit: 2,
      ...options,
    });
  expect(view({ sort: 'level', dir: 'desc' }).rows.map(({ pid }) => pid)).toEqual([3, 1]);
  expect(view({ page: 9 })).toMatchObject({ page: 2, total: 3, rows: [{ pid: 2 }] });
  const [early, late] = ['2030-01-01T00:00:00.000Z', '2030-01-02T00:00:00.000Z'];
  const sessions = [
    { ip: 'b', startedAt: 'never' },
    { ip: 'a', startedAt: late },
  ];
  expect(mergeKnownIps({ lastLoginIp: 'a', lastLogin: early, recentSessions: sessions })).toEqual([
    { ip: 'a', lastSeenAt: late, isLastLogin: true },
    { ip: 'b', lastSeenAt: null, isLastLogin: false },
  ]);
});

it('says what a saved version has changed, also of settings that are gone', () => {
  const fields: AntibotField[] = [{ id: 'on', label: 'Look', group: 'g', type: 'boolean', default: true }];
  const entry = {
    id: 1,
    createdAt: '',
    adminUsername: null,
    note: '',
    beforeData: { gone: 3 },
    afterData: { on: false },
  };
  expect(diffAntibotVersion(entry, fields)).toEqual([
    { id: 'on', label: 'Look', before: 'On', after: 'Off' },
    { id: 'gone', label: 'gone', before: '3', after: antibotValueText(undefined) },
  ]);
});

it('speaks the language that an operator chooses, down to what the realm knows by an id', async () => {
  const root = document.createElement('div');
  render(h(AdminLoginPage, null), root);
  const text = () => root.querySelector('button')?.textContent;
  const ids = ['ban', 'rewards_ip_ban', 'filter_add', 'spectate'];
  const words = () => [text(), ...ids.map((id) => historyBadge(id).text), classLabel('mage'), rankLabel('leader')];
  const english = words();
  const choose = async (code: string) => {
    const menu = root.querySelector('select') as HTMLSelectElement;
    menu.value = code;
    menu.dispatchEvent(new Event('change'));
    await vi.waitFor(() => expect(localStorage.getItem('locale')).toBe(code));
  };
  await choose('de_DE');
  await vi.waitFor(() => expect(text()).toBe('Anmelden'));
  expect(words().filter((word, at) => word === english[at])).toEqual([]);
  expect([document.documentElement.lang, historyBadge('from_the_future').text]).toEqual(['de-DE', 'From the future']);
  await choose('en');
});

it('leaves a number as it is typed', () => {
  const fields: AntibotField[] = [{ id: 'share', label: 'Share', group: 'g', type: 'number', default: 5 }];
  const root = document.createElement('div');
  const onChange = vi.fn();
  const show = (share: number) =>
    act(() =>
      render(
        h(AntibotFieldEditor, { fields, values: { share }, invalid: [], open: {}, onChange, onToggle: () => {} }),
        root,
      ),
    );
  show(5);
  const field = root.querySelector('input') as HTMLInputElement;
  expect(field.value).toBe('5');
  field.value = '92.50';
  field.dispatchEvent(new Event('input'));
  show(92.5);
  expect([onChange.mock.calls, field.value]).toEqual([[['share', 92.5]], '92.50']);
  show(7);
  expect(field.value).toBe('7');
});

it('turns back from a page that a list has lost', async () => {
  localStorage.setItem('quillmarch_admin_token', 't');
  let total = 2;
  vi.stubGlobal('fetch', async (path: string) => {
    const page = Number(path.split('page=')[1]);
    const rows = page <= total ? [{ ip: `10.0.0.${page}`, createdAt: '', reason: '', expiresAt: null }] : [];
    return Response.json({ success: true, data: { rows, total, page, limit: 1 } });
  });
  const root = document.createElement('div');
  render(h(BlockedIpsPage, null), root);
  const next = await vi.waitUntil(() => root.querySelector<HTMLButtonElement>('nav button:last-child'));
  // Somebody else has unblocked the second one.
  total = 1;
  next.click();
  await vi.waitFor(() => expect(root.querySelector('nav span')?.textContent).toBe('Page 1 of 1 (1)'));
  expect(root.textContent).toContain('10.0.0.1');
});

it('pages the shared addresses only while one page does not hold them', async () => {
  localStorage.setItem('quillmarch_admin_token', 't');
  let total = 2;
  vi.stubGlobal('fetch', async (path: string) => {
    const page = Number(new URL(path, 'http://o').searchParams.get('page'));
    const rows = page <= total ? [{ ip: `10.0.0.${page}`, accountCount: 2, lastSeenAt: '', blocked: false }] : [];
    return Response.json({ success: true, data: { rows, total, page, limit: 1 } });
  });
  const root = document.createElement('div');
  render(h(SharedIpsPage, null), root);
  const next = await vi.waitUntil(() => root.querySelector<HTMLButtonElement>('nav button:last-child'));
  total = 1;
  next.click();
  await vi.waitFor(() =>
    expect([root.querySelector('nav'), root.querySelector('td a')?.textContent]).toEqual([null, '10.0.0.1']),
  );
});

it('names all whom a block of an address shuts out', async () => {
  localStorage.setItem('quillmarch_admin_token', 't');
  answers(200, { success: true, data: { accounts: [{ username: 'Ann' }, { username: 'Ben' }] } });
  const root = document.createElement('div');
  render(h(IpBlockDialog, { ip: '10.0.0.7', onConfirm: () => {}, onCancel: () => {} }), root);
  await vi.waitFor(() => expect(root.textContent).toContain('Ann, Ben'));
  render(null, root);
});

it('asks before it takes a role away or gives one', async () => {
  answers(200, {
    success: true,
    data: { token: 't', username: 'Ann', roles: ['admin'], permissions: ['staff.manage'] },
  });
  await adminSession.login('a', 'b');
  onTestFinished(() => adminSession.logout());
  const sent: unknown[] = [];
  vi.stubGlobal('fetch', async (path: string, { body }: RequestInit) => {
    if (body) sent.push([path, JSON.parse(String(body))]);
    return Response.json({ success: true, data: { staff: [{ accountId: 7, username: 'Ben', role: 'moderator' }] } });
  });
  const root = document.createElement('div');
  document.body.append(root);
  onTestFinished(() => {
    render(null, root);
    root.remove();
  });
  render(h(StaffPage, null), root);
  (await vi.waitUntil(() => root.querySelector<HTMLButtonElement>('td:last-child button'))).click();
  const giveReason = async (words: string) => {
    const reason = root.querySelector('textarea') ?? expect.unreachable();
    reason.value = words;
    await act(() => void reason.dispatchEvent(new Event('input', { bubbles: true })));
    root.querySelector<HTMLButtonElement>('.confirm-action [type=submit]')?.click();
  };
  await vi.waitUntil(() => root.querySelector('textarea'));
  expect([root.querySelector('.confirm-action dl')?.textContent, sent]).toEqual([
    expect.stringMatching(/Ben.*Moderator/),
    [],
  ]);
  await giveReason('On leave');
  await vi.waitFor(() =>
    expect(sent).toEqual([['/admin/api/staff/7/revoke', { role: 'moderator', reason: 'On leave' }]]),
  );
  await vi.waitUntil(() => !root.querySelector('.confirm-action'));

  const name = root.querySelector<HTMLInputElement>('.toolbar input') ?? expect.unreachable();
  name.value = 'Cleo';
  await act(() => void name.dispatchEvent(new Event('input', { bubbles: true })));
  root.querySelector<HTMLButtonElement>('.toolbar [type=submit]')?.click();
  await vi.waitFor(() =>
    expect(root.querySelector('.confirm-action dl')?.textContent).toMatch(/Cleo.*Moderators.*keep order/),
  );
  expect(sent.length).toBe(1);
  await giveReason('New here');
  await vi.waitFor(() =>
    expect(sent[1]).toEqual(['/admin/api/staff/grant', { username: 'Cleo', role: 'moderator', reason: 'New here' }]),
  );
});

it('offers earlier reports only while there may be some', async () => {
  const reports = Array.from({ length: 50 }, (_, id) => ({
    id,
    createdAt: '',
    accountId: 1,
    name: 'Ann',
    outcome: 'completed',
    reason: '',
    area: { id: 'vale', kind: 'overworld', instanceId: '', slot: null },
    place: { localX: 0, localY: 0, localZ: 0, x: 0, y: 0, z: 0 },
  }));
  localStorage.setItem('quillmarch_admin_token', 't');
  vi.stubGlobal('fetch', async (path: string) =>
    Response.json({
      success: true,
      data: { days: 30, hotspots: [], reports: path.includes('beforeId') ? [] : reports },
    }),
  );
  const root = document.createElement('div');
  render(h(UnstuckReportsPage, null), root);
  const more = () => root.querySelector<HTMLButtonElement>('section > button');
  await vi.waitFor(() => expect(more()).not.toBeNull());
  more()?.click();
  await vi.waitFor(() => expect(more()).toBeNull());
  expect(root.querySelectorAll('li')).toHaveLength(50);
});
