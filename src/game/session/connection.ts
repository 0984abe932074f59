// The game socket: greeting, awaited commands, coming back after a loss, and the end.
import type { CommandFrame } from '../sim/world/commands';
import { configuredOrigin, defaultOrigin, gameSocketUrl, normalizeOrigin } from './origin';
import { CONNECTION_LOST, type DownFrame, type HelloFrame, type SnapFrame, type WelcomeFrame } from './protocol';
import { WIRE_VERSION } from './version';

/** About five minutes: a realm may be carried to a newer version meanwhile. */
const MOST_ATTEMPTS = 42;
const BACKOFF = { firstMs: 500, longestMs: 10_000 };
/** A page that comes back to the front tries again within this long. */
const FOREGROUND_RETRY_MS = 1000;
const OUTCOME_PATIENCE_MS = 5000;
/** A realm speaks twenty times a second. A pulled cable closes nothing, so this much silence counts as a close. */
const LONGEST_SILENCE_MS = 8000;
const SOCKET_OPEN = 1;

type Timer = ReturnType<typeof setTimeout>;

/** Tells one page from another; no secret. A page on plain HTTP has no `randomUUID`. */
export function newClientSeed(): string {
  return crypto.getRandomValues(new Uint32Array(4)).join('-');
}

/** Spread out, so that a realm's players don't all knock at once after its restart. */
function backoffMs(attempt: number): number {
  return Math.min(BACKOFF.longestMs, BACKOFF.firstMs * 2 ** attempt) * (0.5 + Math.random() / 2);
}

export abstract class Connection {
  onDisconnect?: (reason: string) => void;
  /** The time of the next attempt is by the wall clock. */
  onConnectionLost?: (attempt: number, maxAttempts: number, nextAttemptAtMs: number) => void;
  onReconnected?: () => void;
  onSpectate?: (name: string | null) => void;
  /** Once, for whatever reason. */
  onEnd?: () => void;

  readonly base: string;
  /** While the realm has accepted the session. */
  connected = false;
  /** Never cleared. */
  sessionEnded = false;
  /** Whom it watches instead of playing. */
  spectating: string | null = null;
  protected ws: WebSocket | null = null;
  // The session is published for the console, and its token must not be.
  readonly #token: string;
  private welcomed = false;
  private heardAtMs = 0;
  private reconnectAttempts = 0;
  private reconnectTimer: Timer | null = null;
  private readonly pendingCommandOutcomes = new Map<number, { resolve(ok: boolean): void; timer: Timer }>();
  private nextCommandOutcomeId = 1;

  constructor(
    token: string,
    readonly characterId: number,
    origin: string,
    readonly clientSeed: string,
    private readonly profile: string,
  ) {
    this.#token = token;
    this.base = normalizeOrigin(origin) || configuredOrigin || defaultOrigin;
  }

  protected abstract takeWelcome(welcome: WelcomeFrame): void;
  protected abstract takeSnapshot(snap: SnapFrame, bytes: number, arrivedAtMs: number): void;
  /** The last chance to say something, and to let go of timers and listeners. */
  protected abstract beforeEnd(): void;

  protected openSocket(): void {
    const { protocol = '', host = '' } = globalThis.location ?? {};
    const ws = new WebSocket(gameSocketUrl(protocol, host, this.base));
    this.ws = ws;
    this.heardAtMs = performance.now();
    // A socket that was given up may still report, long after another has taken its place.
    const whileCurrent = (handle: (event: MessageEvent) => void) => (event: Event) => {
      if (this.ws === ws) handle(event as MessageEvent);
    };
    ws.onopen = whileCurrent(() => ws.send(JSON.stringify(this.greeting())));
    ws.onmessage = whileCurrent(({ data }) => this.hear(String(data)));
    ws.onclose = whileCurrent(() => this.socketClosed());
    // A socket that fails ends in its close.
    ws.onerror = () => {};
  }

  private greeting(): HelloFrame {
    const { characterId: character, clientSeed: seed, welcomed: resume } = this;
    const profile = this.profile || 'qel-classic';
    return { t: 'hello', token: this.#token, character, seed, profile, version: WIRE_VERSION, resume };
  }

  private hear(text: string): void {
    if (this.sessionEnded) return;
    this.heardAtMs = performance.now();
    const frame: DownFrame = JSON.parse(text);
    if (frame.t === 'snap') this.takeSnapshot(frame, text.length, this.heardAtMs);
    else if (frame.t === 'outcome') this.settle(frame.rid, frame.ok);
    else if (frame.t === 'welcome') this.accept(frame);
    else if (frame.t === 'spectate') this.spectate(frame.name);
    else if (frame.t === 'bye') {
      this.close();
      this.onDisconnect?.(frame.reason);
    }
  }

  private accept(welcome: WelcomeFrame): void {
    const wasLost = this.reconnectAttempts > 0;
    this.connected = this.welcomed = true;
    this.reconnectAttempts = 0;
    this.takeWelcome(welcome);
    if (this.spectating !== null) this.spectate(null);
    if (wasLost) this.onReconnected?.();
  }

  private spectate(name: string | null): void {
    this.spectating = name;
    this.onSpectate?.(name);
  }

  /** To be asked on a steady beat. After a beat that came late it was the page that slept, and proves nothing. */
  protected watchSilence(nowMs: number, onTime: boolean): void {
    if (!onTime) this.heardAtMs = nowMs;
    else if (this.ws && nowMs - this.heardAtMs > LONGEST_SILENCE_MS) this.socketClosed();
  }

  protected socketClosed(): void {
    this.dropSocket();
    if (this.sessionEnded || this.reconnectTimer !== null) return;
    if (this.reconnectAttempts < MOST_ATTEMPTS) {
      this.reconnectIn(backoffMs(++this.reconnectAttempts));
      return;
    }
    this.endSession();
    this.onDisconnect?.(CONNECTION_LOST);
  }

  private dropSocket(): void {
    const { ws } = this;
    this.ws = null;
    this.connected = false;
    ws?.close();
    this.failAwaitedCommands();
  }

  private reconnectIn(delayMs: number): void {
    if (this.reconnectTimer !== null) clearTimeout(this.reconnectTimer);
    this.reconnectTimer = setTimeout(() => {
      this.reconnectTimer = null;
      this.openSocket();
    }, delayMs);
    this.onConnectionLost?.(this.reconnectAttempts, MOST_ATTEMPTS, Date.now() + delayMs);
  }

  /** In the background a socket may have died unreported, and timers have crawled. */
  protected comeToForeground(): void {
    if (this.sessionEnded || this.ws?.readyState === SOCKET_OPEN) return;
    if (this.reconnectTimer !== null) this.reconnectIn(Math.random() * FOREGROUND_RETRY_MS);
    else if (this.connected) this.socketClosed();
  }

  /** For good. It leaves the socket as it is. */
  endSession(): void {
    if (this.sessionEnded) return;
    this.beforeEnd();
    this.sessionEnded = true;
    this.failAwaitedCommands();
    if (this.reconnectTimer !== null) clearTimeout(this.reconnectTimer);
    this.reconnectTimer = null;
    this.onEnd?.();
  }

  close(): void {
    this.endSession();
    this.dropSocket();
  }

  canSendCommand(): boolean {
    return this.connected && !this.sessionEnded && this.ws?.readyState === SOCKET_OPEN;
  }

  protected rawCmd(frame: CommandFrame): void {
    this.ws?.send(JSON.stringify(frame));
  }

  /** Answers whether it was sent. One that can't be is dropped: later it would come as a surprise. */
  cmd(frame: CommandFrame): boolean {
    const sendable = this.spectating === null && this.canSendCommand();
    if (sendable) this.rawCmd(frame);
    return sendable;
  }

  /** The realm's verdict; false when none comes. It never rejects. */
  cmdWithOutcome(frame: CommandFrame): Promise<boolean> {
    return new Promise((resolve) => {
      if (!this.cmdThen(frame, resolve)) resolve(false);
    });
  }

  /** Answers whether it was sent; if so, `resolve` is called once. */
  protected cmdThen(frame: CommandFrame, resolve: (ok: boolean) => void): boolean {
    const rid = this.nextCommandOutcomeId;
    if (!this.cmd({ ...frame, rid })) return false;
    this.nextCommandOutcomeId = (rid % Number.MAX_SAFE_INTEGER) + 1;
    const timer = setTimeout(() => this.settle(rid, false), OUTCOME_PATIENCE_MS);
    this.pendingCommandOutcomes.set(rid, { resolve, timer });
    return true;
  }

  private settle(rid: number, ok: boolean): void {
    const waiting = this.pendingCommandOutcomes.get(rid);
    if (!waiting) return;
    this.pendingCommandOutcomes.delete(rid);
    clearTimeout(waiting.timer);
    waiting.resolve(ok);
  }

  private failAwaitedCommands(): void {
    for (const rid of this.pendingCommandOutcomes.keys()) this.settle(rid, false);
  }
}
