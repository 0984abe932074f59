/*
 * Exercises the Discord presence from the frame codec up to whole connections, with no real socket
 * or clock. The first three tests call pure functions. The others build a presence through
 * start(), whose connect function puts a Peer into the shared peers list for each path dialled, so
 * a test plays Discord by making that peer emit and reads what it was sent. Time passes only
 * through clock.advance, so timers must be driven by hand, and the peers list and log calls are
 * renewed before each test.
 */
import { EventEmitter } from 'node:events';
import { beforeEach, expect, it, vi } from 'vitest';
import { clampText } from '../diagnostics';
import { HandClock } from '../standIn/clock';
import { resolveDiscordClientId, sanitizeDiscordActivity } from './discordActivity';
import { type Connection, candidatePipePaths } from './discordPipe';
import { createDiscordPresence, type DiscordPresenceOptions } from './discordPresence';
import { decodeFrames, encodeFrame, MAX_FRAME_BYTES, OPCODES } from './discordPresenceCodec';

it('finds its frames however the stream is cut', () => {
  // The umlaut takes two bytes in UTF-8, so a length counted in characters would cut the second
  // frame short and lose the third.
  const sent = ['first', 'zwölf', 'third'].map((text) => encodeFrame(OPCODES.FRAME, { text }));
  const stream = Buffer.concat([...sent, sent[0].subarray(0, 5)]);
  // A start of a frame, header or body, is neither a frame nor an error: the decoder just waits
  // for more.
  for (let at = 0; at < sent[0].length; at++)
    expect(decodeFrames(stream.subarray(0, at))).toMatchObject({ frames: [], error: null });
  const { frames, rest } = decodeFrames(stream);
  expect(frames.map(({ payload }) => payload)).toEqual([{ text: 'first' }, { text: 'zwölf' }, { text: 'third' }]);
  expect(rest).toHaveLength(5);

  const header = (opcode: number, length: number) => {
    const bytes = encodeFrame(opcode).subarray(0, 8);
    bytes.writeUInt32LE(length, 4);
    return bytes;
  };
  // Both length and opcode are bad here, and the length is judged first. The whole frame before
  // the bad header is still handed over.
  expect(decodeFrames(Buffer.concat([sent[0], header(9, MAX_FRAME_BYTES + 1)]))).toMatchObject({
    frames: [{}],
    error: 'oversize',
  });
  expect(decodeFrames(header(5, MAX_FRAME_BYTES)).error).toBe('bad-opcode');
  // An empty body is no JSON, so its payload is null, but the frame still counts and the next one
  // is found after it.
  expect(decodeFrames(Buffer.concat([header(1, 0), sent[0]])).frames.map(({ payload }) => payload)).toEqual([
    null,
    { text: 'first' },
  ]);
});

it('lets nothing out but a line and a time', () => {
  const clean = (payload: unknown) => sanitizeDiscordActivity(payload, clampText);
  // 125 characters are kept and this clampText adds three dots, so the line comes to 128. The
  // unknown member party is dropped without refusing the rest.
  expect(clean({ details: 'a'.repeat(200), party: 1 })).toEqual({ details: `${'a'.repeat(125)}...` });
  expect(clean({ details: 'Vale', timestamps: { start: 5, end: 9 } })).toEqual({
    details: 'Vale',
    timestamps: { start: 5 },
  });
  // Blank details and an unusable start refuse the whole payload. Timestamps that are present but
  // null count as unusable, unlike timestamps left out.
  const refused = [
    { details: '\n ' },
    { details: 'x', timestamps: null },
    { details: 'x', timestamps: { start: 0.5 } },
    null,
  ];
  expect(refused.map(clean)).toEqual(refused.map(() => null));
  expect(
    ['off', '1'.repeat(14), '1'.repeat(15)].map((id) => resolveDiscordClientId({ QEL_DISCORD_APP_ID: id })),
  ).toEqual([null, null, '1'.repeat(15)]);
});

it('looks for Discord where each system has it', () => {
  const env = { XDG_RUNTIME_DIR: '/run/u', TMPDIR: '/tmp' };
  // Four folders for each of ten slots: the runtime folder, the two packaged ones below it, and
  // /tmp, which TMPDIR repeats here and which is therefore taken once.
  expect(candidatePipePaths('linux', env)).toHaveLength(40);
  expect(candidatePipePaths('linux', env)[2]).toBe('/run/u/snap.discord/discord-ipc-0');
  expect(candidatePipePaths('darwin', { TMPDIR: '/var/t' }).slice(0, 3)).toEqual([
    '/var/t/discord-ipc-0',
    '/tmp/discord-ipc-0',
    '/var/t/discord-ipc-1',
  ]);
  expect(candidatePipePaths('win32')[9]).toBe('\\\\?\\pipe\\discord-ipc-9');
});

/** A peer on a path, as Discord or as something else would be. */
class Peer extends EventEmitter implements Connection {
  // biome-ignore lint/suspicious/noExplicitAny: it is read as each test expects it
  readonly received: { opcode: number; payload: any }[] = [];
  destroyed = false;
  constructor(readonly path: string) {
    super();
  }
  write(bytes: Buffer) {
    this.received.push(...decodeFrames(bytes).frames);
  }
  end() {}
  /**
   * Emits close at once, within the call. The pipe has let go of its reference by then, so this
   * close must not set off a second retry.
   */
  destroy() {
    this.destroyed = true;
    this.emit('close');
  }
  say(opcode: number, payload?: unknown) {
    this.emit('data', encodeFrame(opcode, payload));
  }
  ready() {
    this.emit('connect');
    this.say(OPCODES.FRAME, { evt: 'READY' });
  }
  /** The answer to the latest command. */
  answer(more = {}) {
    this.say(OPCODES.FRAME, { nonce: this.received.at(-1)?.payload.nonce, ...more });
  }
  /**
   * The handshake has another opcode and is left out. A command without an activity, which clears
   * the line, shows as null.
   */
  get lines() {
    return this.received
      .filter(({ opcode }) => opcode === OPCODES.FRAME)
      .map(({ payload }) => payload.args.activity?.details ?? null);
  }
}

let clock: HandClock;
let peers: Peer[];
const log = { warn: vi.fn(), debug: vi.fn() };
beforeEach(() => {
  clock = new HandClock();
  peers = [];
  vi.clearAllMocks();
});

function start(changes: Partial<DiscordPresenceOptions> = {}) {
  return createDiscordPresence({
    clientId: '1'.repeat(19),
    connect: (path) => {
      peers.push(new Peer(path));
      return peers[peers.length - 1];
    },
    // Paths below /file are no sockets and those below /tmp belong to user 99, so in each slot
    // only the three folders under /run are dialled.
    statPath: (path) => ({ isSocket: () => !path.startsWith('/file'), uid: path.startsWith('/tmp') ? 99 : 5 }),
    uid: 5,
    platform: 'linux',
    env: { XDG_RUNTIME_DIR: '/run', TMPDIR: '/file' },
    pid: 7,
    log,
    clampText,
    now: clock.now,
    setTimeoutFn: clock.setTimeout,
    clearTimeoutFn: clock.clearTimeout,
    // The highest jitter, which makes each delay the full backoff: 2000 * (0.5 + 1 * 0.5) = 2000.
    random: () => 1,
    ...changes,
  });
}

const inZone = (details: string) => ({ details });

it('connects with the first activity, and then sends the newest, one every 15 seconds', () => {
  const presence = start();
  presence.setActivity(null);
  expect([peers.length, clock.armed]).toEqual([0, 0]);
  presence.setActivity(inZone('One'));
  presence.setActivity(inZone('Two'));
  peers[0].ready();
  expect(peers[0].received[0].payload).toEqual({ v: 1, client_id: '1'.repeat(19) });
  expect(peers[0].lines).toEqual(['Two']);
  peers[0].answer();
  clock.advance(3000);
  // 3 of the 15 seconds have passed, so the first of these starts a timer of 12 seconds. The other
  // two only replace what it will send.
  for (const zone of ['Three', 'Four', 'Five']) presence.setActivity(inZone(zone));
  clock.advance(11_999);
  expect(peers[0].lines).toEqual(['Two']);
  clock.advance(1);
  expect(peers[0].lines).toEqual(['Two', 'Five']);
  peers[0].answer({ evt: 'ERROR', data: { message: 'no\nthanks' } });
  expect(log.warn).toHaveBeenCalledWith('[discord] presence update rejected:', 'no thanks');
  // A new object with the same content equals what was sent, so even after a minute nothing more
  // is written.
  presence.setActivity({ ...inZone('Five') });
  clock.advance(60_000);
  expect(peers[0].lines).toHaveLength(2);
  peers[0].say(OPCODES.PING, { sign: 1 });
  expect(peers[0].received.at(-1)).toEqual({ opcode: OPCODES.PONG, payload: { sign: 1 } });
});

it("passes by what isn't Discord, and dials no socket of another user", () => {
  const presence = start();
  presence.setActivity(inZone('Vale'));
  peers[0].emit('connect');
  peers[0].emit('close');
  peers[1].emit('error');
  peers[2].emit('connect');
  // Any whole code but 4000 during the handshake only moves on to the next path.
  peers[2].say(OPCODES.CLOSE, { code: 1000 });
  expect(peers.map(({ path }) => path)).toEqual([
    '/run/discord-ipc-0',
    '/run/app/com.discordapp.Discord/discord-ipc-0',
    '/run/snap.discord/discord-ipc-0',
    '/run/discord-ipc-1',
  ]);
});

it('waits longer for a silent peer each time, until it has really answered', () => {
  const presence = start();
  // The second peer is ready 12 seconds after the first send, so it is told after 3 more and given
  // up 10 later: 13 in all. READY alone doesn't reset the backoff, hence 4000 after 2000.
  presence.setActivity(inZone('Vale'));
  // Ten seconds after what it was told. The second time that is late, for the pace.
  for (const [silence, wait] of [
    [10_000, 2000],
    [13_000, 4000],
  ]) {
    peers[peers.length - 1].ready();
    clock.advance(silence);
    expect(presence.status()).toMatchObject({ state: 'backoff', backoffMs: wait });
    clock.advance(wait);
  }
  const last = peers[peers.length - 1];
  last.ready();
  // The last send was 14 seconds ago, so the command to be answered goes out only after this
  // second.
  clock.advance(1000);
  last.answer();
  expect(presence.status()).toMatchObject({ state: 'ready', backoffMs: 0 });
  // A new Discord is told again what the old one knew.
  last.emit('close');
  clock.advance(15_000);
  peers[peers.length - 1].ready();
  expect(peers[peers.length - 1].lines).toEqual(['Vale']);
});

it('clears the line when it is switched off, and comes back with the next activity', () => {
  const presence = start();
  presence.setActivity(inZone('Vale'));
  peers[0].ready();
  presence.setEnabled(false);
  // The clearing command goes out at once, though the first is unanswered and the 15 seconds
  // aren't over. No timer may outlive the switch.
  expect([peers[0].lines, peers[0].destroyed, clock.armed]).toEqual([['Vale', null], true, 0]);
  // Neither an activity set while off nor switching on opens a connection; only the next
  // setActivity does.
  presence.setActivity(inZone('Marsh'));
  presence.setEnabled(true);
  expect(peers).toHaveLength(1);
  presence.setActivity(inZone('Marsh'));
  expect(peers).toHaveLength(2);
});

it('is still for good once Discord knows no such game, or the shell quits', () => {
  const refused = start();
  refused.setActivity(inZone('Vale'));
  peers[0].emit('connect');
  peers[0].say(OPCODES.CLOSE, { code: 4000, message: 'Invalid Client ID' });
  const disposed = start();
  disposed.setActivity(inZone('Vale'));
  peers[1].ready();
  // Leaves a retry running, which dispose has to stop.
  peers[1].emit('close');
  disposed.dispose();
  const absent = start({ clientId: null });
  for (const presence of [refused, disposed, absent]) {
    presence.setEnabled(false);
    presence.setEnabled(true);
    presence.setActivity(inZone('Marsh'));
  }
  clock.advance(999_999);
  expect([peers.length, clock.armed]).toEqual([2, 0]);
  expect(log.warn).toHaveBeenCalledWith(expect.stringContaining('refused by the client'), 4000, 'Invalid Client ID');
});

it('drops a stream that makes no sense', () => {
  const presence = start();
  presence.setActivity(inZone('Vale'));
  peers[0].ready();
  // Opcode and length both read as 4294967295, and the length is checked first, hence oversize.
  peers[0].emit('data', Buffer.alloc(8, 255));
  expect(presence.status().state).toBe('backoff');
  expect(log.debug).toHaveBeenCalledWith('[discord] dropping a corrupt IPC stream:', 'oversize');
});
