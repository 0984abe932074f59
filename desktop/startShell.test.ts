import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createBridge } from './bridge';
import type { SendingFrame } from './platform';
import { HandClock } from './standIn/clock';
import { FIRST_DISPLAY, ModelPlatform, type ModelSetting } from './standIn/modelPlatform';
import type { RecordedPage } from './standIn/modelWindow';
import { startShell } from './startShell';

const page: SendingFrame = { origin: 'app://rezirezuvedezorad' };
const folders: string[] = [];
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => {
  for (const folder of folders.splice(0)) rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

interface Launch extends ModelSetting {
  stamp?: object;
  prefs?: object;
  prepare?: (platform: ModelPlatform) => void;
}

/** The shell on a model of a system, and what it has logged. */
function launch({ stamp = {}, prefs, prepare, ...setting }: Launch = {}) {
  const appFolder = mkdtempSync(join(tmpdir(), 'app-'));
  const appData = setting.appData ?? mkdtempSync(join(tmpdir(), 'data-'));
  folders.push(appFolder, ...(setting.appData ? [] : [appData]));
  writeFileSync(join(appFolder, 'package.json'), JSON.stringify({ name: 'ostravel', qelDesktop: stamp }));
  const prefsFile = join(appData, 'Ostravel', 'desktop-prefs.json');
  if (prefs) {
    mkdirSync(join(appData, 'Ostravel'), { recursive: true });
    writeFileSync(prefsFile, JSON.stringify(prefs));
  }
  const clock = new HandClock();
  const platform = new ModelPlatform({ clock, appFolder, ...setting, appData });
  const lines: unknown[][] = [];
  const write = (...line: unknown[]) => void lines.push(line);
  const logger = { error: write, warn: write, info: write, debug() {} };
  const transports = { file: { getFile: () => ({ path: '/log' }) }, console: {} };
  platform.libraries.logger = () => ({ ...logger, transports });
  prepare?.(platform);
  startShell(platform);
  return {
    platform,
    clock,
    lines,
    appData,
    readPrefs: () => JSON.parse(readFileSync(prefsFile, 'utf8')),
    prefsFile,
    logged: (start: string) => lines.filter(([text]) => String(text).startsWith(start)).length,
    /** Started, and its window shown. */
    open() {
      platform.emit('ready');
      platform.windows[0].emit('painted');
      return { window: platform.windows[0], page: platform.windows[0].page as RecordedPage };
    },
  };
}

const ANSWERS = /^(answer|listen) /;

it.each([
  ['win32', true, ['appendSwitch', 'appendSwitch', 'runTool query', 'runTool add'], ['removeMenu']],
  ['win32', false, ['appendSwitch', 'appendSwitch'], ['removeMenu']],
  ['darwin', true, ['appendSwitch', 'appendSwitch'], []],
  ['linux', true, ['appendSwitch', 'appendSwitch'], ['removeMenu']],
])('starts in its order on %s, packaged: %s', (system, packaged, levers, menu) => {
  const alone = (platform: ModelPlatform) => {
    platform.startDetached = () => {
      throw new Error('no');
    };
  };
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { platform } = launch({ system, packaged, env: { QEL_DISABLE_GPU_FORCE: '' }, prepare: alone });
  const before = ['setUserDataFolder Ostravel', 'startCrashReporter -', ...levers, 'onUncaughtError', 'on childGone'];
  const lock = ['claimScheme ostravel', 'takeSingleInstanceLock', 'on secondInstance'];
  const links = system === 'darwin' ? ['on urlOpened'] : [];
  const steps = [...before, 'declareScheme app', ...menu, ...lock, ...links];
  expect(platform.calls.filter((call) => !ANSWERS.test(call))).toEqual([
    ...steps,
    'on ready',
    'on allWindowsClosed',
    'on quitting',
  ]);
  // All that the page may ask stands ready before the app is known to the system.
  expect(platform.calls.findLastIndex((call) => ANSWERS.test(call))).toBeLessThan(
    platform.calls.indexOf('claimScheme ostravel'),
  );

  platform.calls.length = 0;
  platform.emit('ready');
  expect(platform.calls).toEqual([
    'serveScheme app',
    'guardPermissions',
    'createWindow',
    'on displayChanged',
    'answer installUpdate',
    'on activated',
  ]);
  expect(['pointerLock', 'fullscreen', 'media', 'notifications'].map(platform.permits)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

it('leaves everything to the instance that runs already', () => {
  const { platform } = launch({ prepare: (each) => Object.assign(each, { holdsLock: false }) });
  expect(platform.calls.slice(-2)).toEqual(['takeSingleInstanceLock', 'quit']);
  platform.emit('ready');
  expect(platform.windows).toHaveLength(0);
});

it('outlives its window on a Mac, and keeps a code for the next', async () => {
  const { platform, open } = launch({ system: 'darwin' });
  open().window.close();
  expect(platform.isQuitting).toBe(false);
  platform.emit('urlOpened', 'rezirezuvedezorad://desktop-login/x?code=a%20b&code=c#d');
  expect(platform.windows).toHaveLength(0);
  platform.emit('activated');
  expect(platform.windows).toHaveLength(1);
  expect(await platform.request(page, 'takeLoginCode')).toBe('a b');
  expect(await platform.request(page, 'takeLoginCode')).toBeNull();
  platform.emit('quitting');

  const other = launch({ system: 'linux' });
  other.open().window.close();
  expect(other.platform.isQuitting).toBe(true);
});

const walletCode = 'Az09-_'.repeat(7).concat('x');

it.each<[string, [login: unknown, wallet: unknown]]>([
  ['ostravel://desktop-login?code=abc', ['abc', null]],
  [`ostravel://wallet-handoff?code=${walletCode}`, [null, walletCode]],
  [`ostravel://wallet-handoff?code=${walletCode}x`, [null, null]],
  ['ostravel://Desktop-Login?code=abc', [null, null]],
  ['ostravel://desktop-login?code=', [null, null]],
  ['ostravel://', [null, null]],
  ['rezirezuvedezorad://desktop-login?code=abc', [null, null]],
  ['https://desktop-login?code=abc', [null, null]],
])('hears of %s from a second launch', async (link, codes) => {
  const { platform, open } = launch();
  const { window, page: shown } = open();
  window.minimize();
  platform.emit('secondInstance', ['/opt/ostravel', '--flag', link]);
  expect(window.isMinimized()).toBe(false);
  expect([shown.on('loginCode')[0] ?? null, shown.on('walletHandoffCode')[0] ?? null]).toEqual(codes);
  const taken = ['takeLoginCode', 'takeWalletHandoffCode'].map((channel) => platform.request(page, channel));
  expect(await Promise.all(taken)).toEqual(codes);
});

it('shows a window when it has painted, or has kept the player waiting', () => {
  const first = launch({
    prefs: {
      displayMode: 'windowed',
      maximized: true,
      displayId: 1,
      windowBounds: { x: 9, y: 9, width: 1200, height: 800 },
    },
  });
  first.platform.emit('ready');
  const [window] = first.platform.windows;
  first.clock.advance(3999);
  expect(window.isVisible()).toBe(false);
  window.emit('painted');
  expect([window.isVisible(), window.isMaximized(), window.isFullScreen()]).toEqual([true, true, false]);
  first.clock.advance(60_000);
  expect(first.logged('[shell] no first paint')).toBe(0);

  const slow = launch();
  slow.platform.emit('ready');
  slow.clock.advance(4000);
  expect([slow.platform.windows[0].isFullScreen(), slow.logged('[shell] no first paint within 4000 ms')]).toEqual([
    true,
    1,
  ]);
});

it('comes back where it was windowed, whatever it was last', async () => {
  const first = launch({ prefs: { displayMode: 'windowed' } });
  const { window } = first.open();
  const place = { x: 50, y: 60, width: 1100, height: 750 };
  window.moveTo(place);
  first.clock.advance(699);
  expect(first.readPrefs().windowBounds).toBeUndefined();
  first.clock.advance(1);
  expect(first.readPrefs()).toMatchObject({ windowBounds: place, displayId: 1 });
  expect(await first.platform.request(page, 'setDisplayMode', 'borderless')).toBe(true);
  expect(window.isFullScreen()).toBe(true);
  window.close();

  const { appData } = first;
  const second = launch({ appData }).open().window;
  expect([second.isFullScreen(), second.normalBounds()]).toEqual([true, place]);
  const other = { ...FIRST_DISPLAY, id: 2, workArea: { x: 1920, y: 0, width: 1600, height: 1000 } };
  const third = launch({ appData, displays: [other] }).open().window;
  expect(third.normalBounds()).toEqual({ x: 2000, y: 50, width: 1440, height: 900 });
});

it('leaves no timer behind with a window', () => {
  const { platform, clock, open } = launch({ system: 'darwin' });
  const before = clock.armed;
  const { window } = open();
  window.moveTo({ x: 1 });
  window.minimize();
  window.close();
  expect(clock.armed).toBe(before);
  platform.emit('activated');
  clock.advance(60_000);
  expect(platform.windows[0].isVisible()).toBe(true);
});

it('tells the page what it cannot see, and only what is new', () => {
  const { platform, clock, open } = launch();
  const { window, page: shown } = open();
  window.emit('loaded');
  shown.sent.length = 0;
  window.minimize();
  clock.advance(30_000);
  window.restore();
  clock.advance(60_000);
  expect(shown.on('presentationChanged')).toEqual([true, true, true, false].map((hidden) => ({ hidden })));

  const second = { id: 2, workArea: { x: 1920, y: 0, width: 1920, height: 1040 }, scaleFactor: 2 };
  platform.allDisplays = [FIRST_DISPLAY, second];
  window.setFullScreen(false);
  for (const x of [10, 20, 2500, 2600]) {
    window.moveTo({ x });
    clock.advance(250);
  }
  platform.emit('displayChanged');
  expect(shown.on('displayChanged')).toEqual([{ scaleFactor: 1 }, { scaleFactor: 2 }]);
});

it('keeps the display awake while a pad is in use and the window seen', async () => {
  const { platform, clock, open } = launch();
  const { window } = open();
  const play = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await platform.request(page, 'notifyGamepadActivity');
      clock.advance(1000);
    }
  };
  await play(200);
  expect([platform.awake.size, platform.awakeCalls]).toEqual([1, 1]);
  window.minimize();
  expect(platform.awake.size).toBe(0);
  await play(20);
  window.restore();
  await play(1);
  expect([platform.awake.size, platform.awakeCalls]).toEqual([1, 2]);
  clock.advance(60_000);
  expect(platform.awake.size).toBe(0);
});

it('shows notices only beside the game, and not many', async () => {
  const { platform, clock, open } = launch();
  const { window } = open();
  const notice = (kind: string, title = 'A <b> & c') =>
    platform.request(page, 'showNotification', { kind, title, body: 'Text' });
  expect(await notice('party-invite')).toBe(false);
  window.minimize();
  expect([await notice('party-invite', ' \n'), await notice('other')]).toEqual([false, false]);
  expect([await notice('party-invite'), await notice('party-invite'), await notice('update-ready')]).toEqual([
    true,
    false,
    true,
  ]);
  expect(platform.notices[0].title).toBe('A &lt;b&gt; &amp; c');
  for (let more = 0; more < 60; more++) {
    clock.advance(10_000);
    await notice('party-invite');
  }
  expect(platform.notices).toHaveLength(50);
  platform.clickNotice();
  expect([window.isMinimized(), window.isFocused()]).toEqual([false, true]);
});

it('reloads a page that has crashed, and asks from the third time in a minute', async () => {
  const { platform, clock, lines, open } = launch();
  const { window, page: shown } = open();
  const crash = (reason = 'crashed') => window.emit('pageGone', { reason, exitCode: 5 });
  await platform.request(page, 'setShellStrings', { crashBody: 'Neu\tladen?', crashQuit: 'x'.repeat(301), other: 'y' });
  crash('killed');
  crash();
  clock.advance(59_000);
  crash();
  expect([shown.reloads, platform.questions]).toEqual([2, []]);
  clock.advance(999);
  crash();
  await vi.waitFor(() => expect(shown.reloads).toBe(3));
  expect(platform.questions).toMatchObject([
    { message: 'Neu laden?', buttons: ['Reload', 'Quit'], defaultButton: 0, cancelButton: 1 },
  ]);
  platform.nextChoice = new Error('no dialog');
  for (let times = 0; times < 3; times++) crash();
  await vi.waitFor(() => expect(platform.isQuitting).toBe(true));
  expect(lines.at(-1)?.[0]).toBe('[renderer] crash dialog failed');
});

it('ends with a word when it cannot go on', () => {
  const { platform, lines, open } = launch();
  const { window } = open();
  platform.reject({ toString: null });
  expect([lines.at(-1), platform.exitStatus]).toEqual([['[main] unhandled rejection (unprintable reason)'], null]);
  window.emit('pageGone', { reason: 'integrity-failure' });
  expect([platform.exitStatus, platform.errorBoxes]).toEqual([
    1,
    [['Ostravel', expect.stringContaining('needs to close')]],
  ]);
  platform.fail(new Error('broken'));
  expect([lines.at(-1)?.[0], platform.errorBoxes]).toEqual([
    '[main] uncaught exception',
    expect.objectContaining({ length: 2 }),
  ]);
});

/** What each request answers a stranger, and arguments that make no sense. */
const requests: Record<string, [neutral: unknown, refused?: unknown, nonsense?: unknown[]]> = {
  openBrowserLogin: [null],
  takeLoginCode: [null],
  openWalletBrowser: [false, false, [null, 7, 'short', `${'a'.repeat(42)}=`]],
  takeWalletHandoffCode: [null],
  setShellStrings: [null, null, [null, 'text', [1]]],
  steamLinkTicket: [null],
  steamLinkSupported: [false],
  walletConnectionSupported: [false],
  steamLinkSettled: [null],
  epicLinkProof: [null],
  epicLinkSupported: [false],
  epicLinkSettled: [null],
  installUpdate: [null],
  getGpuForceOptOut: [false],
  setGpuForceOptOut: [false, false, ['true', 1, undefined]],
  getDisplayMode: ['borderless'],
  setDisplayMode: [false, false, ['Windowed', null, {}]],
  notifyGamepadActivity: [false],
  showNotification: [false, false, [null, { kind: 'party-invite', title: 1, body: 'x' }]],
  setDiscordActivity: [false, false, [undefined, 'x', { details: '' }, { details: 'x', timestamps: { start: -1 } }]],
  setDiscordPresenceEnabled: [false, false, ['yes', null]],
};

it('does nothing for strangers, and nothing that makes no sense', async () => {
  const { platform, prefsFile, lines, open } = launch({ prefs: { gpuForceOptOut: true, displayMode: 'windowed' } });
  const { window } = open();
  window.minimize();
  platform.emit('secondInstance', ['', 'ostravel://desktop-login?code=abc']);
  window.minimize();
  const before = readFileSync(prefsFile, 'utf8');
  const good = {
    setGpuForceOptOut: false,
    setDisplayMode: 'borderless',
    setDiscordPresenceEnabled: false,
    openWalletBrowser: walletCode,
  };
  for (const [channel, [neutral, refused, nonsense = []]] of Object.entries(requests)) {
    for (const from of [null, { origin: 'https://elsewhere.example' }, { origin: 'null', url: 'about:srcdoc' }])
      expect([channel, await platform.request(from, channel, Reflect.get(good, channel))]).toEqual([channel, neutral]);
    for (const given of nonsense)
      expect([channel, await platform.request(page, channel, given)]).toEqual([channel, refused]);
  }
  const report = { kind: 'error', message: 'Bearer 123456789' };
  platform.tell({ origin: 'https://elsewhere.example' }, 'rendererError', report);
  expect([readFileSync(prefsFile, 'utf8'), platform.openedInBrowser, platform.notices, platform.awakeCalls]).toEqual([
    before,
    [],
    [],
    0,
  ]);
  expect(lines.flat()).not.toContain('[renderer]');
  expect(await platform.request(page, 'takeLoginCode')).toBe('abc');
  for (let times = 0; times < 40; times++) platform.tell(page, 'rendererError', report);
  expect(lines.filter(([area]) => area === '[renderer]')).toHaveLength(30);
  expect(JSON.stringify(lines)).not.toContain('123456789');
});

it('keeps memory, file and window together when a choice cannot be written', async () => {
  const { platform, prefsFile, logged, open } = launch({ prefs: { displayMode: 'windowed' } });
  const { window } = open();
  rmSync(prefsFile);
  mkdirSync(join(prefsFile, 'taken'), { recursive: true });
  const answers = ['setDisplayMode', 'setGpuForceOptOut', 'setDiscordPresenceEnabled'].map((channel, at) =>
    platform.request(page, channel, ['borderless', true, false][at]),
  );
  expect(await Promise.all(answers)).toEqual([false, false, false]);
  expect([window.isFullScreen(), await platform.request(page, 'getDisplayMode')]).toEqual([false, 'windowed']);
  expect(await platform.request(page, 'getGpuForceOptOut')).toBe(false);
  expect(
    logged('[shell] could not persist') + logged('[gpu] could not persist') + logged('[discord] could not persist'),
  ).toBe(3);
});

it('says when there is nowhere to sign in', async () => {
  const { platform, open } = launch({ stamp: { loginOrigin: 'nowhere' } });
  open();
  await expect(platform.request(page, 'openBrowserLogin')).rejects.toThrow();
  expect(platform.openedInBrowser).toEqual([]);
});

it('opens web addresses in the browser, and no window for anything', () => {
  const { platform, open } = launch();
  const { window } = open();
  for (const url of ['https://a.example/x', 'mailto:a@b', 'file:///etc/passwd', 'app://rezirezuvedezorad/play'])
    window.emit('windowWanted', url);
  expect([platform.openedInBrowser, platform.windows.length]).toEqual([['https://a.example/x'], 1]);
  expect(
    ['app://rezirezuvedezorad/play', 'https://a.example/', 'file:///etc/passwd', 'data:text/html,x'].map((url) =>
      window.navigate(url),
    ),
  ).toEqual([true, false, false, false]);
  expect([window.press({ key: 'F12' }), window.areDevToolsOpen(), window.press({ key: 'w' })]).toEqual([
    false,
    true,
    true,
  ]);
});

it('mirrors the warnings of a page until there are too many', () => {
  const { lines, open } = launch();
  const { window } = open();
  for (let times = 0; times < 300; times++) {
    window.emit('consoleLine', { level: 'info', message: 'hello' });
    window.emit('consoleLine', { level: 'warning', message: 'token=abc', sourceId: 'a.js', lineNumber: 1 });
  }
  const mirrored = lines.filter(([area]) => area === '[renderer-console]');
  expect([mirrored.length, mirrored[0]]).toEqual([200, ['[renderer-console]', 'token=[redacted]', 'a.js:1']]);
  expect(lines.at(-2)?.[0]).toContain('mirror cap reached');
});

it('reports the graphics card to each new page, and to the log when it is another', async () => {
  const { platform, logged, open } = launch();
  const { window, page: shown } = open();
  const strong = { vendorId: 0x10de, deviceId: 1, active: false };
  platform.gpu = {
    auxAttributes: { glRenderer: 'x'.repeat(99) },
    gpuDevice: [strong, { vendorId: 0x8086, active: true }],
  };
  for (let loads = 1; loads <= 2; loads++) {
    window.emit('loaded');
    await vi.waitFor(() => expect(shown.on('gpuStatus')).toHaveLength(loads));
  }
  expect(shown.on('gpuStatus')[1]).toEqual({
    softwareRendering: false,
    discreteInactive: true,
    adapter: 'x'.repeat(64),
  });
  expect([logged('[gpu] active renderer'), logged('[gpu] a discrete GPU is present but INACTIVE')]).toEqual([1, 1]);
});

it('passes on what the shell says only to whoever listens by then, and only what makes sense', () => {
  const listeners = new Set<(payload: unknown) => void>();
  const bridge = createBridge({
    request: async () => null,
    send() {},
    listen(_, listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  const push = (payload: unknown) => listeners.forEach((listener) => void listener(payload));
  const status = { softwareRendering: false, discreteInactive: true, adapter: 'weak' };
  const [first, late] = [vi.fn(), vi.fn()];
  const stop = bridge.onGpuStatus(first);
  push(status);
  push({ discreteInactive: 'no' });
  bridge.onGpuStatus(late);
  stop();
  push({ ...status, adapter: 'strong' });
  expect([first.mock.calls, late.mock.calls]).toEqual([[[status]], [[{ ...status, adapter: 'strong' }]]]);
});

it('runs without a log library, and without a manifest', () => {
  const { platform } = launch({
    prepare(each) {
      each.libraries.logger = () => null;
      rmSync(join(each.appFolder, 'package.json'));
    },
  });
  platform.emit('ready');
  expect(console.info).toHaveBeenCalledWith(
    '[shell-log]',
    '[shell] starting',
    expect.objectContaining({ distribution: 'website', logFile: null }),
  );
  expect(existsSync(join(platform.appFolder, 'package.json'))).toBe(false);
});
