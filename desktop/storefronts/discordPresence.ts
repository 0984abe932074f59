// The line under the player's name in Discord. Nothing here may ever be noticed in the game: Discord may be missing, quit,
// or not know the game, and something else may listen in its place.
//
//   idle ─► connecting ─► handshaking ─► ready        off: switched off by the player
//             ▲  └─ next path ┘            │
//             └──────── backoff ◄──────────┘

import type { Environment, Timer } from '../platform';
import { type Fields, isRecord, requirePositive } from '../records';
import { type ClampText, type DiscordActivity, fallbackClampText, sameActivity } from './discordActivity';
import {
  decodeFrames,
  EMPTY_FRAME_BUFFER,
  encodeHandshake,
  encodePong,
  encodeSetActivity,
  type Frame,
  OPCODES,
} from './discordPresenceCodec';

export const DISCORD_MIN_SEND_INTERVAL_MS = 15_000;
export const DISCORD_BASE_BACKOFF_MS = 2000;
export const DISCORD_MAX_BACKOFF_MS = 60_000;
export const DISCORD_ANSWER_TIMEOUT_MS = 10_000;
export const DISCORD_PIPE_SLOTS = 10;
export const DISCORD_LOG_TEXT_MAX = 200;

const UNKNOWN_CLIENT = 4000;

/** Slot by slot, since a single Discord takes the first. */
export function candidatePipePaths(system: string | undefined, env: Environment = {}): string[] {
  const slots = Array.from({ length: DISCORD_PIPE_SLOTS }, (_, slot) => `discord-ipc-${slot}`);
  if (system === 'win32') return slots.map((slot) => `\\\\?\\pipe\\${slot}`);
  const { XDG_RUNTIME_DIR: runtime, TMPDIR } = env;
  const packaged =
    system === 'linux' && runtime ? [`${runtime}/app/com.discordapp.Discord`, `${runtime}/snap.discord`] : [];
  const bases = new Set([runtime, ...packaged, TMPDIR, '/tmp'].filter(Boolean));
  return slots.flatMap((slot) => [...bases].map((base) => `${base}/${slot}`));
}

/** As Node's sockets offer it. */
export interface Connection {
  on(event: 'connect' | 'error' | 'close', listener: () => void): unknown;
  on(event: 'data', listener: (chunk: Buffer) => void): unknown;
  write(bytes: Buffer): unknown;
  end(): unknown;
  destroy(): unknown;
}

export interface DiscordPresenceOptions {
  clientId?: string | null;
  connect: (path: string) => Connection | null | undefined;
  /** Throws when nothing is there. */
  statPath: (path: string) => { isSocket(): boolean; uid: number };
  uid?: number | null;
  platform?: string;
  env?: Environment;
  now: () => number;
  setTimeoutFn: (run: () => void, ms: number) => Timer;
  clearTimeoutFn: (timer: Timer) => void;
  random: () => number;
  pid: number;
  log: { warn(...values: unknown[]): void; debug(...values: unknown[]): void };
  clampText?: ClampText;
  initiallyEnabled?: boolean;
  minSendIntervalMs?: number;
  maxBackoffMs?: number;
  answerTimeoutMs?: number;
}

type State = 'idle' | 'connecting' | 'handshaking' | 'ready' | 'backoff' | 'off';
/** Never taken back: no usable id, refused by Discord, the shell is quitting. */
type Terminal = 'absent' | 'invalid-client' | 'disposed';

const OPERATIONS = ['connect', 'statPath', 'clampText', 'now', 'setTimeoutFn', 'clearTimeoutFn', 'random'] as const;

export function createDiscordPresence(given: DiscordPresenceOptions) {
  const options = {
    uid: null,
    env: {},
    clampText: fallbackClampText,
    minSendIntervalMs: DISCORD_MIN_SEND_INTERVAL_MS,
    maxBackoffMs: DISCORD_MAX_BACKOFF_MS,
    answerTimeoutMs: DISCORD_ANSWER_TIMEOUT_MS,
    ...given,
  };
  const { clientId, connect, statPath, uid, platform, env, now, setTimeoutFn, clearTimeoutFn, random, pid, log } =
    options;
  const { clampText, minSendIntervalMs, maxBackoffMs, answerTimeoutMs } = options;
  for (const name of OPERATIONS) {
    if (typeof options[name] !== 'function') throw new TypeError(`createDiscordPresence: ${name} must be a function`);
  }
  requirePositive('createDiscordPresence', { minSendIntervalMs, maxBackoffMs, answerTimeoutMs });
  if (!Number.isInteger(pid)) throw new TypeError('createDiscordPresence: pid must be an integer');
  if (typeof log?.warn !== 'function' || typeof log.debug !== 'function')
    throw new TypeError('createDiscordPresence: log must provide warn and debug');

  const paths = clientId ? candidatePipePaths(platform, env) : [];
  let state: State = 'idle';
  let terminal: Terminal | null = clientId ? null : 'absent';
  let enabled = options.initiallyEnabled !== false;
  let socket: Connection | null = null;
  let inbound = EMPTY_FRAME_BUFFER;
  let pathIndex = 0;
  let connectAttempts = 0;
  let desired: DiscordActivity | null = null;
  let lastSentActivity: DiscordActivity | null | undefined;
  let lastSendAt = 0;
  let pendingNonce: string | null = null;
  let nonceCounter = 0;
  let loggedActivityError = false;
  let backoffMs = 0;
  const timers: Record<'retry' | 'send' | 'answer', Timer | null> = { retry: null, send: null, answer: null };

  function disarm(...names: (keyof typeof timers)[]): void {
    for (const name of names) {
      if (timers[name] !== null) clearTimeoutFn(timers[name]);
      timers[name] = null;
    }
  }

  function arm(name: keyof typeof timers, ms: number, run: () => void): void {
    disarm(name);
    timers[name] = setTimeoutFn(() => {
      timers[name] = null;
      run();
    }, ms);
  }

  const clampLogValue = (value: unknown): unknown =>
    typeof value === 'number' ? value : clampText(String(value ?? ''), DISCORD_LOG_TEXT_MAX);

  /** The reference goes first, so that what the stream still says concerns nobody. */
  function destroySocket(): void {
    if (!socket) return;
    const old = socket;
    socket = null;
    inbound = EMPTY_FRAME_BUFFER;
    pendingNonce = null;
    disarm('answer');
    try {
      old.destroy();
    } catch {}
  }

  function dropAndRetry(): void {
    destroySocket();
    scheduleRetry();
  }

  function scheduleRetry(): void {
    if (terminal || timers.retry !== null) return;
    state = 'backoff';
    backoffMs = Math.min(backoffMs === 0 ? DISCORD_BASE_BACKOFF_MS : backoffMs * 2, maxBackoffMs);
    // Machines that wake from sleep together shouldn't all knock together.
    const delay = Math.max(1, Math.round(backoffMs * (0.5 + random() * 0.5)));
    arm('retry', delay, () => {
      if (terminal || state !== 'backoff') return;
      if (enabled && desired) startWalk();
      else state = 'idle';
    });
  }

  function write(bytes: Buffer): boolean {
    if (!socket) return false;
    try {
      socket.write(bytes);
      return true;
    } catch {
      dropAndRetry();
      return false;
    }
  }

  function armAnswerTimer(): void {
    arm('answer', answerTimeoutMs, () => {
      if (!socket) return;
      log.debug('[discord] peer never answered within the timeout; reconnecting');
      dropAndRetry();
    });
  }

  /** In a folder that all users may write to, another's socket is no Discord of ours. */
  function candidateIsOurs(path: string): boolean {
    if (platform === 'win32') return true;
    try {
      const status = statPath(path);
      return status.isSocket() && (typeof uid !== 'number' || status.uid === uid);
    } catch {
      return false;
    }
  }

  function dial(path: string): Connection | null {
    connectAttempts++;
    try {
      return connect(path) ?? null;
    } catch {
      return null;
    }
  }

  function startWalk(): void {
    state = 'connecting';
    pathIndex = 0;
    connectNextPath();
  }

  function beginConnect(): void {
    if (!terminal && enabled && (state === 'idle' || state === 'off')) startWalk();
  }

  function connectNextPath(): void {
    if (terminal || !enabled) return;
    while (pathIndex < paths.length) {
      const path = paths[pathIndex++];
      const connection = candidateIsOurs(path) ? dial(path) : null;
      if (!connection) continue;
      attach(connection);
      return;
    }
    pathIndex = 0;
    log.debug('[discord] no local IPC socket answered; retrying later');
    scheduleRetry();
  }

  function attach(connection: Connection): void {
    socket = connection;
    const isCurrent = () => socket === connection;
    const ended = (): void => {
      if (!isCurrent()) return;
      destroySocket();
      disarm('send');
      if (terminal || state === 'off') return;
      // Whoever hangs up before READY is no Discord; the real one may be behind a later path.
      if (state === 'connecting' || state === 'handshaking') goOnWalking();
      else scheduleRetry();
    };
    connection.on('connect', () => {
      if (!isCurrent()) return;
      state = 'handshaking';
      inbound = EMPTY_FRAME_BUFFER;
      if (write(encodeHandshake(clientId as string))) armAnswerTimer();
    });
    connection.on('data', (chunk) => {
      if (!isCurrent()) return;
      const { frames, rest, error } = decodeFrames(inbound.length === 0 ? chunk : Buffer.concat([inbound, chunk]));
      inbound = rest;
      for (const frame of frames) {
        if (isCurrent()) handleFrame(frame);
      }
      if (!error || !isCurrent()) return;
      log.debug('[discord] dropping a corrupt IPC stream:', error);
      dropAndRetry();
    });
    connection.on('error', ended);
    connection.on('close', ended);
  }

  function goOnWalking(): void {
    state = 'connecting';
    connectNextPath();
  }

  function handleFrame({ opcode, payload }: Frame): void {
    const fields: Fields = isRecord(payload) ? payload : {};
    if (opcode === OPCODES.PING) write(encodePong(payload));
    else if (opcode === OPCODES.CLOSE) handleClose(fields);
    else if (opcode !== OPCODES.FRAME || !isRecord(payload)) return;
    else if (fields.evt === 'READY') onReady();
    else if (pendingNonce !== null && fields.nonce === pendingNonce) onAnswer(fields);
  }

  function handleClose({ code, message }: Fields): void {
    if (state === 'ready') dropAndRetry();
    else if (!Number.isInteger(code) || code === UNKNOWN_CLIENT) onInvalidClient(code, message);
    else {
      log.debug('[discord] client closed during the handshake:', code);
      destroySocket();
      goOnWalking();
    }
  }

  function onInvalidClient(code: unknown, message: unknown): void {
    log.warn(
      '[discord] presence refused by the client, disabling for this run:',
      clampLogValue(code),
      clampLogValue(message),
    );
    end('invalid-client');
  }

  function end(mark: Terminal): void {
    terminal = mark;
    disarm('retry', 'send', 'answer');
    destroySocket();
    desired = null;
  }

  function onReady(): void {
    state = 'ready';
    pathIndex = 0;
    disarm('answer');
    pendingNonce = null;
    // A new connection knows nothing of what the last one was told.
    lastSentActivity = undefined;
    flush();
  }

  function onAnswer({ evt, data }: Fields): void {
    // Anybody can say READY; only now it is known that Discord is there.
    backoffMs = 0;
    disarm('answer');
    if (evt === 'ERROR' && !loggedActivityError) {
      loggedActivityError = true;
      log.warn('[discord] presence update rejected:', clampLogValue(isRecord(data) ? data.message : undefined));
    }
    pendingNonce = null;
    flush();
  }

  const nextNonce = (): string => `qel-${++nonceCounter}`;

  /** All ways to a write lead through here: one at a time, not too often, and always the newest. */
  function flush(): void {
    if (state !== 'ready' || !socket || pendingNonce !== null || sameActivity(desired, lastSentActivity)) return;
    const wait = minSendIntervalMs - (now() - lastSendAt);
    if (wait > 0) {
      if (timers.send === null) arm('send', wait, flush);
      return;
    }
    disarm('send');
    const nonce = nextNonce();
    if (!write(encodeSetActivity(nonce, pid, desired))) return;
    pendingNonce = nonce;
    lastSentActivity = desired;
    lastSendAt = now();
    armAnswerTimer();
  }

  function switchOff(): void {
    if (state === 'ready' && socket) {
      write(encodeSetActivity(nextNonce(), pid, null));
      try {
        socket?.end();
      } catch {}
    }
    disarm('retry', 'send', 'answer');
    destroySocket();
    desired = null;
    lastSentActivity = undefined;
    state = 'off';
  }

  return {
    /** Null for nothing. The first that is something opens the first connection. */
    setActivity(activity?: DiscordActivity | null): void {
      if (terminal) return;
      desired = activity ?? null;
      if (!enabled) return;
      if (desired) beginConnect();
      flush();
    },
    setEnabled(value: unknown): void {
      const on = value === true;
      if (terminal === 'disposed' || on === enabled) return;
      enabled = on;
      if (!on) switchOff();
      else if (state === 'off') state = 'idle';
    },
    dispose(): void {
      if (terminal !== 'disposed') end('disposed');
    },
    /** For tests: where it stands. */
    status: () => ({ state, terminal, connectAttempts, backoffMs }),
  };
}

export type DiscordPresence = ReturnType<typeof createDiscordPresence>;
