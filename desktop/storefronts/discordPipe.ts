// The connection to the Discord of this machine: finds it, keeps it, and tries again where there is none.
//
//   idle ─► connecting ─► handshaking ─► ready        off: switched off by the player
//             ▲  └─ next path ┘            │
//             └──────── backoff ◄──────────┘

import type { Environment, Timer } from '../platform';
import { type Fields, isRecord } from '../records';
import {
  decodeFrames,
  EMPTY_FRAME_BUFFER,
  encodeHandshake,
  encodePong,
  type Frame,
  OPCODES,
} from './discordPresenceCodec';

export const DISCORD_BASE_BACKOFF_MS = 2000;
export const DISCORD_PIPE_SLOTS = 10;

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

export interface PipeOptions {
  clientId?: string | null;
  connect: (path: string) => Connection | null | undefined;
  /** Throws when nothing is there. */
  statPath: (path: string) => { isSocket(): boolean; uid: number };
  uid?: number | null;
  platform?: string;
  env?: Environment;
  setTimeoutFn: (run: () => void, ms: number) => Timer;
  clearTimeoutFn: (timer: Timer) => void;
  random: () => number;
  log: { warn(...values: unknown[]): void; debug(...values: unknown[]): void };
}

interface Patience {
  maxBackoffMs: number;
  answerTimeoutMs: number;
}

/** Who has something to say to Discord. */
interface Speaker {
  /** Whether it is still worth the trouble to try again. */
  hasNews(): boolean;
  onReady(): void;
  onMessage(fields: Fields): void;
  /** Discord doesn't know the game. */
  onRefused(code: unknown, message: unknown): void;
}

/** One timer, which a second start replaces. */
export class SingleTimer {
  private timer: Timer | null = null;

  constructor(private readonly options: Pick<PipeOptions, 'setTimeoutFn' | 'clearTimeoutFn'>) {}

  get isRunning(): boolean {
    return this.timer !== null;
  }

  start(ms: number, run: () => void): void {
    this.stop();
    this.timer = this.options.setTimeoutFn(() => {
      this.timer = null;
      run();
    }, ms);
  }

  stop(): void {
    if (this.timer !== null) this.options.clearTimeoutFn(this.timer);
    this.timer = null;
  }
}

export class DiscordPipe {
  state: 'idle' | 'connecting' | 'handshaking' | 'ready' | 'backoff' | 'off' = 'idle';
  connectAttempts = 0;
  backoffMs = 0;
  private isShut = false;
  private socket: Connection | null = null;
  private inbound = EMPTY_FRAME_BUFFER;
  private pathIndex = 0;
  private readonly paths: readonly string[];
  private readonly retry: SingleTimer;
  private readonly answer: SingleTimer;

  constructor(
    private readonly options: PipeOptions & Patience,
    private readonly speaker: Speaker,
  ) {
    this.paths = options.clientId ? candidatePipePaths(options.platform, options.env) : [];
    this.retry = new SingleTimer(options);
    this.answer = new SingleTimer(options);
  }

  get isReady(): boolean {
    return this.state === 'ready' && this.socket !== null;
  }

  begin(): void {
    if (this.state === 'idle' || this.state === 'off') this.startWalk();
  }

  /** Answers whether it could be written; if not, another connection is on its way. */
  write(bytes: Buffer): boolean {
    if (!this.socket) return false;
    try {
      this.socket.write(bytes);
      return true;
    } catch {
      this.dropAndRetry();
      return false;
    }
  }

  /** What has just been written wants an answer. */
  expectAnswer(): void {
    this.answer.start(this.options.answerTimeoutMs, () => {
      if (!this.socket) return;
      this.options.log.debug('[discord] peer never answered within the timeout; reconnecting');
      this.dropAndRetry();
    });
  }

  /** Anybody can say READY; only now it is known that Discord is there. */
  answered(): void {
    this.backoffMs = 0;
    this.answer.stop();
  }

  switchOff(): void {
    if (this.state === 'ready') {
      try {
        this.socket?.end();
      } catch {}
    }
    this.retry.stop();
    this.destroySocket();
    this.state = 'off';
  }

  switchOn(): void {
    if (this.state === 'off') this.state = 'idle';
  }

  /** For good. */
  shut(): void {
    this.isShut = true;
    this.retry.stop();
    this.destroySocket();
  }

  /** The reference goes first, so that what the stream still says concerns nobody. */
  private destroySocket(): void {
    const old = this.socket;
    if (!old) return;
    this.socket = null;
    this.inbound = EMPTY_FRAME_BUFFER;
    this.answer.stop();
    try {
      old.destroy();
    } catch {}
  }

  private dropAndRetry(): void {
    this.destroySocket();
    this.scheduleRetry();
  }

  private scheduleRetry(): void {
    if (this.isShut || this.retry.isRunning) return;
    const { maxBackoffMs, random } = this.options;
    this.state = 'backoff';
    this.backoffMs = Math.min(this.backoffMs === 0 ? DISCORD_BASE_BACKOFF_MS : this.backoffMs * 2, maxBackoffMs);
    // Machines that wake from sleep together shouldn't all knock together.
    const delay = Math.max(1, Math.round(this.backoffMs * (0.5 + random() * 0.5)));
    this.retry.start(delay, () => {
      if (this.state !== 'backoff') return;
      if (this.speaker.hasNews()) this.startWalk();
      else this.state = 'idle';
    });
  }

  private startWalk(): void {
    this.pathIndex = 0;
    this.walkOn();
  }

  private walkOn(): void {
    this.state = 'connecting';
    while (this.pathIndex < this.paths.length) {
      const path = this.paths[this.pathIndex++];
      const connection = this.isOurs(path) ? this.dial(path) : null;
      if (!connection) continue;
      this.attach(connection);
      return;
    }
    this.pathIndex = 0;
    this.options.log.debug('[discord] no local IPC socket answered; retrying later');
    this.scheduleRetry();
  }

  /** In a folder that all users may write to, another's socket is no Discord of ours. */
  private isOurs(path: string): boolean {
    const { platform, statPath, uid } = this.options;
    if (platform === 'win32') return true;
    try {
      const status = statPath(path);
      return status.isSocket() && (typeof uid !== 'number' || status.uid === uid);
    } catch {
      return false;
    }
  }

  private dial(path: string): Connection | null {
    this.connectAttempts++;
    try {
      return this.options.connect(path) ?? null;
    } catch {
      return null;
    }
  }

  private attach(connection: Connection): void {
    this.socket = connection;
    const whileCurrent =
      <Given extends unknown[]>(listener: (...given: Given) => void) =>
      (...given: Given) => {
        if (this.socket === connection) listener(...given);
      };
    connection.on(
      'connect',
      whileCurrent(() => this.shakeHands()),
    );
    connection.on(
      'data',
      whileCurrent((chunk: Buffer) => this.read(chunk)),
    );
    connection.on(
      'error',
      whileCurrent(() => this.ended()),
    );
    connection.on(
      'close',
      whileCurrent(() => this.ended()),
    );
  }

  private shakeHands(): void {
    this.state = 'handshaking';
    this.inbound = EMPTY_FRAME_BUFFER;
    if (this.write(encodeHandshake(this.options.clientId as string))) this.expectAnswer();
  }

  private read(chunk: Buffer): void {
    const { socket, inbound } = this;
    const { frames, rest, error } = decodeFrames(inbound.length === 0 ? chunk : Buffer.concat([inbound, chunk]));
    this.inbound = rest;
    // Any of them may end the connection.
    for (const frame of frames) if (this.socket === socket) this.take(frame);
    if (!error || this.socket !== socket) return;
    this.options.log.debug('[discord] dropping a corrupt IPC stream:', error);
    this.dropAndRetry();
  }

  private ended(): void {
    const wasReady = this.state === 'ready';
    this.destroySocket();
    // Whoever hangs up before READY is no Discord; the real one may be behind a later path.
    if (wasReady) this.scheduleRetry();
    else this.walkOn();
  }

  private take({ opcode, payload }: Frame): void {
    const fields: Fields = isRecord(payload) ? payload : {};
    if (opcode === OPCODES.PING) this.write(encodePong(payload));
    else if (opcode === OPCODES.CLOSE) this.takeClose(fields);
    else if (opcode !== OPCODES.FRAME || !isRecord(payload)) return;
    else if (fields.evt === 'READY') {
      this.state = 'ready';
      this.answer.stop();
      this.speaker.onReady();
    } else if (this.state === 'ready') this.speaker.onMessage(fields);
  }

  private takeClose({ code, message }: Fields): void {
    if (this.state === 'ready') this.dropAndRetry();
    else if (!Number.isInteger(code) || code === UNKNOWN_CLIENT) this.speaker.onRefused(code, message);
    else {
      this.options.log.debug('[discord] client closed during the handshake:', code);
      this.destroySocket();
      this.walkOn();
    }
  }
}
