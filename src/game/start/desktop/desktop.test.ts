// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { refusals } from '../../session/api/refusals';
import type { DesktopBridge, UpdateEvent } from '../../session/desktopBridge';
import { SETTINGS_CHANGE_EVENT, SettingsStore } from '../../settings/settings';
import type { GameWorld } from '../../sim/world/gameWorld';
import { followAppState } from '../nativeApp/appState';
import type { OtaPlugin } from '../nativeApp/nativeApp';
import { createOtaRecovery, watchNativeOtaEvents } from '../nativeApp/otaUpdates';
import { createDesktopOptions } from './desktopOptions';
import { dismissUpdate, firstUpdateState, reduceDesktopUpdate, updateToAnnounce } from './desktopUpdate';
import { detectSystem } from './downloadView';
import { joinShell } from './joinShell';
import { createPadWatch } from './joinWorld';
import { createPresenceUpdater, type PresenceInput, startPresenceFeed, updateRichPresence } from './richPresence';
import { mountDesktopUpdateToast } from './updateToast';

const after = (...events: (UpdateEvent | 'dismiss')[]) =>
  events.reduce((state, event) => (event === 'dismiss' ? dismissUpdate(state) : reduceDesktopUpdate(state, event)), {
    ...firstUpdateState,
  });
const progress = (percent: number): UpdateEvent => ({ type: 'progress', percent });
const found: UpdateEvent[] = [{ type: 'checking' }, { type: 'available', version: '2' }];

it.each<[string, (UpdateEvent | 'dismiss')[], object]>([
  [
    'a download never goes back',
    [...found, progress(40), progress(30), progress(Number.NaN)],
    { mode: 'downloading', percent: 40 },
  ],
  ['nor beyond its end', [...found, progress(100.4)], { percent: 100 }],
  ['the first look finds nothing', [{ type: 'checking' }, { type: 'not-available' }], { mode: 'uptodate' }],
  [
    'a later look is silent',
    [{ type: 'checking' }, { type: 'error' }, { type: 'checking' }, { type: 'not-available' }],
    { mode: 'hidden' },
  ],
  ['a failure ends it', [...found, { type: 'error' }], { mode: 'hidden' }],
  [
    'what is ready stays so',
    [...found, { type: 'downloaded' }, { type: 'error' }, { type: 'checking' }],
    { mode: 'ready', version: '2' },
  ],
  [
    'what was sent away stays away',
    [...found, 'dismiss', { type: 'available', version: '3' }, progress(9)],
    { mode: 'hidden' },
  ],
  [
    'until it is ready',
    [...found, 'dismiss', { type: 'downloaded', version: '2' }],
    { mode: 'ready', dismissed: false },
  ],
])('update toast: %s', (_, events, expected) => expect(after(...events)).toMatchObject(expected));

it('takes a trembling stick for no hand, and a quick press for one', () => {
  const pad = { buttons: [], axes: [0.03, 0], timestamp: 0 };
  const gamepad = { pad, presses: 0 };
  const isUsed = createPadWatch({ gamepad } as never);
  const beat = (change: object): boolean => {
    pad.timestamp += 16;
    Object.assign(gamepad, change);
    return isUsed();
  };
  expect([beat({}), beat({ presses: 1 }), beat({}), beat({ pad: { ...pad, axes: [0, -0.9] } })]).toEqual([
    ...[false, true, false, true],
  ]);
});

it('announces an update once', () => {
  const ready = after(...found, { type: 'downloaded' });
  expect([updateToAnnounce('downloading', ready), updateToAnnounce('ready', ready)]).toEqual([{ version: '2' }, null]);
});

it('still offers the restart after a reload, but looks no longer', () => {
  let tell: (event: UpdateEvent) => void = () => {};
  const bridge = {
    onUpdateEvent(listener: typeof tell) {
      tell = listener;
    },
  } as unknown as DesktopBridge;
  const reloaded = () => {
    document.body.innerHTML = '';
    mountDesktopUpdateToast(bridge);
    const card = document.getElementById('desktop-update-toast');
    return card?.hidden ? 'hidden' : card?.dataset.mode;
  };
  expect(reloaded()).toBe('hidden');
  tell({ type: 'checking' });
  expect(reloaded()).toBe('hidden');
  tell({ type: 'downloaded', version: '2' });
  expect(reloaded()).toBe('ready');
  document.querySelector<HTMLElement>('.desktop-update-later')?.click();
  expect(reloaded()).toBe('hidden');
});

it('tells Discord of each new land, in its own time, and takes back what it should not show', () => {
  const { update } = createPresenceUpdater({ intervalMs: 100 });
  const here: PresenceInput = { enabled: true, inWorld: true, zoneId: 'a', zoneName: 'Vale', sessionStartSec: 7 };
  const set = (zone: string) => ({ kind: 'set', activity: { details: `Exploring ${zone}`, timestamps: { start: 7 } } });
  const off = { ...here, enabled: false };
  expect([update(0, off), update(1, off)]).toEqual([{ kind: 'clear' }, null]);
  expect([update(2, here), update(200, here)]).toEqual([set('Vale'), null]);
  const next = { ...here, zoneId: 'b', zoneName: 'Marsh' };
  expect([update(210, next), update(220, here), update(230, next), update(330, next)]).toEqual([
    set('Marsh'),
    null,
    null,
    null,
  ]);
  expect([update(340, { ...here, inWorld: false }), update(350, { ...here, inWorld: false })]).toEqual([
    { kind: 'clear' },
    null,
  ]);
});

it('shows the land anew when the line was switched off and on between two looks', () => {
  const sink = vi.fn();
  let isOn = true;
  const change = (on: boolean): void => {
    isOn = on;
    dispatchEvent(new Event(SETTINGS_CHANGE_EVENT));
  };
  const world = { playerId: 1, player: { pos: { x: 0, z: 0 } } } as GameWorld;
  startPresenceFeed({ sink, isEnabled: () => isOn, sessionStartSec: 7 });
  updateRichPresence(world, 10_000);
  change(false);
  change(true);
  updateRichPresence(world, 11_000);
  expect(sink.mock.calls).toEqual([[expect.objectContaining({ details: expect.any(String) })], sink.mock.calls[0]]);
});

it.each([
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64)', 'win'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 'mac'],
  ['Mozilla/5.0 (X11; Linux x86_64)', 'linux'],
  ['Mozilla/5.0 (Linux; Android 14)', null],
])('takes %s for %s', (agent, system) => expect(detectSystem(agent)).toBe(system));

it('tells the shell of every fault of the page, with its stack, from the start screens on', () => {
  const told: object[] = [];
  const bridge = {
    takeLoginCode: async () => null,
    onLoginCode: () => () => {},
    reportRendererError: (report: object) => void told.push(report),
  } as unknown as DesktopBridge;
  joinShell(bridge, () => {}, new Promise(() => {}));
  const error = new Error('no such model');
  dispatchEvent(new ErrorEvent('error', { error, message: error.message }));
  expect(told).toEqual([expect.objectContaining({ kind: 'error', message: 'no such model', stack: error.stack })]);
});

it('keeps its rows as the shell has them, and puts back what the shell cannot keep', async () => {
  const shell = { mode: 'windowed' as 'windowed' | 'borderless', optOut: true, full: false };
  const settings = new SettingsStore();
  const redraw = vi.fn();
  const told: boolean[] = [];
  const bridge = {
    getDisplayMode: async () => shell.mode,
    getGpuForceOptOut: async () => shell.optOut,
    setDisplayMode: async (mode: 'windowed' | 'borderless') => {
      if (!shell.full) shell.mode = mode;
      return !shell.full;
    },
    setGpuForceOptOut: async (optOut: boolean) => {
      shell.optOut = optOut;
      return true;
    },
    setDiscordPresenceEnabled: (on: boolean) => void told.push(on),
  } as unknown as DesktopBridge;
  createDesktopOptions(bridge, settings, redraw);
  const rows = () => [settings.get('displayMode'), settings.get('forceHighPerfGpu')];
  await vi.waitFor(() => expect(rows()).toEqual([1, false]));
  settings.set('displayMode', 0);
  settings.set('forceHighPerfGpu', true);
  await vi.waitFor(() => expect(shell).toMatchObject({ mode: 'borderless', optOut: false }));
  shell.full = true;
  redraw.mockClear();
  settings.set('displayMode', 1);
  await vi.waitFor(() => expect(redraw).toHaveBeenCalled());
  expect(rows()).toEqual([0, true]);
  settings.set('discordPresence', false);
  expect([told[0], told.at(-1)]).toEqual([true, false]);
});

/** A shell that says what a test wants it to say. */
const heard: Record<string, (report: { percent?: unknown }) => void> = {};
const remove = vi.fn();
const updates: OtaPlugin = {
  addListener: async (event, listener) => {
    heard[event] = listener;
    return { remove };
  },
  apply: vi.fn(async () => false),
};
const overlay = { render: vi.fn(), hide: vi.fn() };
const onFatalRecoveryFailed = vi.fn();
let inWorld = false;
beforeEach(() => {
  vi.clearAllMocks();
  inWorld = true;
  Reflect.set(globalThis, 'qelNativeApp', { updates });
});
const start = () => createOtaRecovery({ isInWorld: () => inWorld, overlay, onFatalRecoveryFailed });

it('leaves a player in the world alone, and rescues one whom the realm refuses', async () => {
  const recovery = start();
  expect(recovery.handleIncompatibleDisconnect(refusals.incompatible)).toBe(false);
  heard.download({ percent: 41.7 });
  expect([recovery.state().percent, overlay.render.mock.calls.length]).toEqual([42, 0]);
  expect(recovery.handleIncompatibleDisconnect('something else')).toBe(false);
  expect(recovery.handleIncompatibleDisconnect(refusals.incompatible)).toBe(true);
  expect(overlay.render).toHaveBeenLastCalledWith({ phase: 'downloading', percent: 42, fatal: true });
  heard.downloadComplete({});
  await vi.waitFor(() => expect(onFatalRecoveryFailed).toHaveBeenCalledOnce());
  expect([recovery.state().phase, vi.mocked(updates.apply).mock.calls.length]).toEqual(['ready', 1]);
});

it('hears nothing after it has let go, nor where there is no shell', async () => {
  const onProgress = vi.fn();
  const stop = watchNativeOtaEvents({ onProgress, onComplete() {}, onFailed() {} });
  stop();
  await vi.waitFor(() => expect(remove).toHaveBeenCalledTimes(3));
  heard.download({ percent: 1 });
  expect(onProgress).not.toHaveBeenCalled();
  Reflect.deleteProperty(globalThis, 'qelNativeApp');
  expect(start().handleIncompatibleDisconnect(refusals.incompatible)).toBe(false);
});

it('tells the session of the background until that ends, also if it ends first', async () => {
  let tell: (state: { isActive: boolean }) => void = () => {};
  const onAppState = vi.fn((listener: typeof tell) => {
    tell = listener;
    return Promise.resolve({ remove });
  });
  Reflect.set(globalThis, 'qelNativeApp', { onAppState });
  const session = {
    sessionEnded: false,
    onEnd: undefined as (() => void) | undefined,
    handleForegroundBackground: vi.fn(),
  };
  await followAppState(session);
  tell({ isActive: false });
  expect(session.handleForegroundBackground).toHaveBeenCalledWith(false);
  expect(remove).not.toHaveBeenCalled();
  session.onEnd?.();
  expect(remove).toHaveBeenCalledOnce();
  session.sessionEnded = true;
  await followAppState(session);
  expect(remove).toHaveBeenCalledTimes(2);
});
