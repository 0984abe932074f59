// The session's own half, against a socket that the test speaks for. With a realm behind it: `tools/realm/wire`.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyMoveInput } from '../content/shared/moveInput';
import type { WorldEvent } from '../sim/world/worldEvent';
import { GameSession } from './gameSession';
import type { DownFrame, SnapFrame } from './protocol';
import { decodeTalentLoadout } from './selfReadings';
import { hashString53, WIRE_VERSION } from './version';
import { evaluateStableSchedule } from './wireForms';
import { isSame, pack, unpack } from './wireValues';

const ME = 7;

class FakeSocket {
  static all: FakeSocket[] = [];
  readyState = 1;
  bufferedAmount = 0;
  sent: Record<string, unknown>[] = [];
  onopen = () => {};
  onclose = () => {};
  onmessage = (_: { data: string }) => {};
  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send(text: string): void {
    this.sent.push(JSON.parse(text));
  }
  close(): void {}
}

beforeEach(() => {
  FakeSocket.all = [];
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'setTimeout', 'clearTimeout', 'performance'] });
  vi.stubGlobal('WebSocket', FakeSocket);
});
afterEach(() => void vi.useRealTimers().unstubAllGlobals());

function entered(own: object = {}) {
  const session = new GameSession('token', 1, 'paladin', 'https://realm.example/', 'seed');
  const [socket] = FakeSocket.all;
  const say = (frame: DownFrame) => socket.onmessage({ data: JSON.stringify(frame) });
  const snap = (time: number, parts: Partial<SnapFrame> = {}) =>
    say({ t: 'snap', tick: time * 20, time, ack: 0, ...parts });
  socket.onopen();
  say({ t: 'welcome', pid: ME, realm: 'Test', clockMs: 0, petSpecial: true, accountAdmin: null, barLayout: null });
  snap(0, { reset: true, came: [{ id: ME, kind: 'player', templateId: 'paladin', ...own }] });
  const tell = (...events: WorldEvent[]) => snap(0, { events: events.map((event) => ({ ...event, pid: ME })) });
  return { session, socket, say, snap, tell };
}

test('auras and cooldowns are counted down by the snapshots, but a permanent aura stays at nothing', () => {
  const aura = (id: string, ends: number, rest?: object) => [id, id, 'buff_armor', 5, 1, ME, 'holy', ends, rest];
  const { session, snap } = entered({
    auras: pack(
      [aura('brief', 3), aura('ward', 0, { permanent: true }), aura('endless', Infinity)].map((each) =>
        each.filter((part) => part !== undefined),
      ),
    ),
  });
  const state = () => [
    session.player.auras.map(({ id, remaining }) => `${id} ${remaining}`),
    session.player.cooldowns.get('hurried'),
  ];
  snap(2, { self: { units: [{ id: ME, cooldowns: [['hurried', [10, 2, 4]]] }] } });
  expect(state()).toEqual([['brief 1', 'ward 0', 'endless Infinity'], 10]);
  snap(4, { timers: 'unsupported' });
  expect(state()[1]).toBe(10);
  snap(7);
  expect(state()).toEqual([['ward 0', 'endless Infinity'], 3]);
  snap(10);
  expect(state()[1]).toBeUndefined();
  expect([[10, 0, 4], [10, 2, -1], [10, 2], 'soon'].map((schedule) => evaluateStableSchedule(schedule, 1))).toEqual([
    null,
    null,
    null,
    null,
  ]);
});

test('input: a press shed under backpressure rides on the next frame, and nothing goes out while he watches', () => {
  const { session, socket, say } = entered();
  expect([socket.url, socket.sent[0]]).toMatchObject([
    'wss://realm.example/ws',
    { t: 'hello', profile: 'qel-classic', resume: false },
  ]);
  socket.bufferedAmount = 70_000;
  session.setMoveInput({ ...emptyMoveInput(), jump: true }, null);
  expect(session.sendInput()).toBe(false);
  socket.bufferedAmount = 0;
  session.setMoveInput({ ...emptyMoveInput(), forward: true, swimSteer: 0.5 }, 2);
  expect([session.sendInput(0, 'changed'), session.sendInput(100, 'changed')]).toEqual([true, false]);
  const mi = { f: 1, b: 0, tl: 0, tr: 0, sl: 0, sr: 0, j: 1, dv: 0, sf: 0, ss: 0.5 };
  expect(socket.sent.slice(1)).toEqual([{ t: 'input', seq: 1, mi, facing: 2 }]);
  expect(session.netPipeline().summary()).toMatchObject({
    snapshots: 1,
    resets: 1,
    inputBackpressure: { sheds: 1, peakBufferedBytes: 70_000 },
  });

  say({ t: 'spectate', name: 'Bo' });
  expect([session.sendInput(), session.sortInventory(), socket.sent.length]).toEqual([false, false, 2]);
});

test('an awaited command fails after five seconds; a line that has gone silent counts as closed', async () => {
  const { session, socket } = entered();
  const lost = vi.fn();
  session.onConnectionLost = lost;
  const outcome = session.kal7ClaimAchievement('first');
  expect(socket.sent.at(-1)).toEqual({ cmd: 'kal7', m: 'claimAchievement', achievementId: 'first', rid: 1 });
  vi.advanceTimersByTime(5000);
  expect([await outcome, session.connected]).toEqual([false, true]);
  vi.advanceTimersByTime(3100);
  expect([session.connected, session.petSpecialCommandsSupported, lost.mock.calls.length]).toEqual([false, false, 1]);
});

test('a page that comes to the front finds its socket dead, and the late close of that one opens no third', () => {
  const { session, socket } = entered();
  socket.readyState = 3;
  session.handleForegroundBackground(true);
  vi.advanceTimersByTime(1000);
  FakeSocket.all[1].onopen();
  socket.onclose();
  vi.advanceTimersByTime(5000);
  expect([FakeSocket.all.length, FakeSocket.all[1].sent[0].resume]).toEqual([2, true]);
});

test('ten minutes without a frame leave the chat, and no more than the last sparks', () => {
  const { session, tell } = entered();
  const spark: WorldEvent = { type: 'spellfx', sourceId: ME, targetId: ME, school: 'fire', fx: 'nova' };
  tell({ type: 'log', text: 'Are you there?', color: '#fff', entityId: 3 });
  tell({ type: 'loot', text: 'You receive: Wolf Fang', itemId: 'wolf_fang' });
  for (let tick = 0; tick < 12_000; tick++) tell(spark);
  const events = session.drainEvents();
  expect(events.slice(0, 2)).toMatchObject([
    { type: 'log', text: 'Are you there?', color: '#fff', entityId: undefined, pid: ME },
    { type: 'log', text: 'You receive: Wolf Fang', pid: ME },
  ]);
  expect([events.length, session.drainEvents().length]).toEqual([42, 0]);
});

test('of hours in the background the latest lines are left, in order and silent, however much was said', () => {
  const { session, tell } = entered();
  for (let line = 1; line <= 5000; line++) tell({ type: 'log', text: String(line), color: '#fff', entityId: 3 });
  const lines = session.drainEvents().filter((event) => event.type === 'log');
  expect(lines.map(({ text }) => Number(text))).toEqual(Array.from({ length: 340 }, (_, index) => 4661 + index));
  // Only those of the last two seconds still name a speaker for their bubble.
  expect(lines.filter(({ entityId }) => entityId !== undefined)).toHaveLength(40);
});

test('a race is followed by its events and the clock of the page', () => {
  const { session, tell } = entered();
  tell({ type: 'mountRaceCountdown', raceId: 'a', countdownTicks: 60 });
  vi.advanceTimersByTime(1500);
  expect(session.mountRaceView).toMatchObject({ phase: 'countdown', goTicksLeft: 30 });
  const jump = { type: 'mountRaceJump', jump: 1, cleared: 1, mask: 2, jumpsTotal: 7 } as const;
  tell(
    { type: 'mountRaceStart', raceId: 'a', timeLimitTicks: 100, jumpsTotal: 7 },
    { ...jump, raceId: 'a' },
    { ...jump, raceId: 'b', mask: 4 },
  );
  vi.advanceTimersByTime(1000);
  expect(session.mountRaceView).toMatchObject({ phase: 'racing', clearedMask: 2, ticksLeft: 80 });
  tell({ type: 'mountRaceEnd', raceId: 'a', outcome: 'timeout', ticks: 100 });
  expect(session.mountRaceView).toBeNull();
});

test('a rift closes by the clock of the realm, whatever that of the page says', () => {
  const { session, say, snap, tell } = entered();
  const ahead = 600_000;
  const clockMs = Date.now() + ahead;
  say({ t: 'welcome', pid: ME, realm: 'Test', clockMs, petSpecial: true, accountAdmin: null, barLayout: null });
  const floor = {
    eventId: 'this',
    instanceId: 1,
    seed: 5,
    baseLevel: 20,
    floorIndex: 0,
    origin: { x: 0, z: 0 },
    upgrade: null,
  };
  tell({ type: 'riftState', active: true, ...floor, expiresAtMs: clockMs + 60_000 } as WorldEvent);
  expect(((session.riftEventExpiresAtMs ?? 0) - Date.now()) / 60_000).toBeCloseTo(1, 0);
  const won = { type: 'riftRaceWorld' as const, tier: 'A', winnerNames: ['Ann'], clearTime: 60 };
  // All the world is told, and no player by his id.
  snap(0, { events: [{ ...won, eventId: 'other' }] });
  expect(session.riftEventExpiresAtMs).not.toBeNull();
  snap(0, { events: [{ ...won, eventId: 'this' }] });
  expect(session.riftEventExpiresAtMs).toBeNull();
  tell({ type: 'riftState', active: false, ...floor, expiresAtMs: null } as WorldEvent);
});

test('routes that are missing or answer little give what the windows can show', async () => {
  const { session } = entered();
  const answers: Record<string, object> = {
    '/api/public/characters/A%2Fb/sheet': { name: 'Ab', class: 'mage' },
    '/api/leaderboard?board=guilds&page=2&pageSize=50': { leaders: [{}, {}] },
  };
  vi.stubGlobal('fetch', async (url: string) => {
    const answer = answers[url.replace('https://realm.example', '')];
    return Response.json(answer ?? {}, { status: answer ? 200 : 404 });
  });
  expect(await session.characterProfile(' A/b ')).toMatchObject({
    cls: 'mage',
    classLabel: 'mage',
    level: 1,
    guild: null,
  });
  expect(await session.guildLeaderboard(2)).toMatchObject({ page: 2, total: 2 });
  expect(await session.dailyRewardLeaderboard(2, 10)).toEqual({
    leaders: [],
    page: 0,
    pageCount: 1,
    total: 0,
    pageSize: 10,
    day: '',
  });
  expect(await session.deedsRecent()).toBeNull();
  await expect(session.spinDailyReward()).rejects.toThrow('daily spin unavailable');
});

test('values, talents and the hash', () => {
  const value = { map: new Map([[1, new Set(['a'])]]), never: Infinity, list: [null, undefined], absent: undefined };
  const copy = unpack(JSON.parse(JSON.stringify(pack(value))));
  expect([copy, isSame(value, copy), isSame({ ...value, list: undefined }, copy)]).toEqual([value, true, false]);
  const builds = [
    { spec: 'holy', rows: { 5: 'a' } },
    { spec: null, rows: { '05': 'a' } },
    { spec: '', rows: {} },
    { spec: null, rows: [] },
    { spec: null, rows: {}, more: 1 },
  ];
  expect(builds.map(decodeTalentLoadout)).toEqual([builds[0], null, null, null, null]);
  expect(hashString53('abc')).toBe('1dtlchkfkb1');
});

test('is of the version of its realm whichever game the page has loaded before', async () => {
  vi.resetModules();
  await import('../content/kal7/skills/pageAbilities');
  expect((await import('./version')).WIRE_VERSION).toBe(WIRE_VERSION);
});

test('the walking suit is off at once, when it is in that paint', () => {
  const { session, socket } = entered({ skin: 1, skinCatalog: 'mech' });
  const worn = (paint: string) => {
    session.unequipMechChroma(paint);
    return [socket.sent.at(-1), session.player.skinCatalog];
  };
  const frame = (chroma: string) => expect.objectContaining({ cmd: 'unequip_mech_chroma', chroma });
  expect(worn('amber_crimson')).toEqual([frame('amber_crimson'), 'mech']);
  expect(worn('crimson_amber')).toEqual([frame('crimson_amber'), 'class']);
});
