// The line under the player's name in Discord. Nothing here may ever be noticed in the game: Discord may be missing, quit,
// or not know the game, and something else may listen in its place.

import { type Fields, isRecord, requirePositive } from '../records';
import { type ClampText, type DiscordActivity, fallbackClampText, sameActivity } from './discordActivity';
import { DiscordPipe, type PipeOptions, SingleTimer } from './discordPipe';
import { encodeSetActivity } from './discordPresenceCodec';

export const DISCORD_MIN_SEND_INTERVAL_MS = 15_000;
export const DISCORD_MAX_BACKOFF_MS = 60_000;
export const DISCORD_ANSWER_TIMEOUT_MS = 10_000;
export const DISCORD_LOG_TEXT_MAX = 200;

export interface DiscordPresenceOptions extends PipeOptions {
  now: () => number;
  pid: number;
  clampText?: ClampText;
  initiallyEnabled?: boolean;
  minSendIntervalMs?: number;
  maxBackoffMs?: number;
  answerTimeoutMs?: number;
}

/**
 * Spread before the given options, so a member passed as undefined still replaces its default; for
 * clampText that ends in the TypeError below.
 */
const DEFAULTS = {
  clampText: fallbackClampText,
  minSendIntervalMs: DISCORD_MIN_SEND_INTERVAL_MS,
  maxBackoffMs: DISCORD_MAX_BACKOFF_MS,
  answerTimeoutMs: DISCORD_ANSWER_TIMEOUT_MS,
};

const OPERATIONS = ['connect', 'statPath', 'clampText', 'now', 'setTimeoutFn', 'clearTimeoutFn', 'random'] as const;

export function createDiscordPresence(given: DiscordPresenceOptions): DiscordPresence {
  const options = { ...DEFAULTS, ...given };
  // Checked even where there is no client id, so that a wrong set-up shows at once and not at the
  // first timer or connection.
  for (const name of OPERATIONS) {
    if (typeof options[name] !== 'function') throw new TypeError(`createDiscordPresence: ${name} must be a function`);
  }
  const { minSendIntervalMs, maxBackoffMs, answerTimeoutMs, pid, log } = options;
  requirePositive('createDiscordPresence', { minSendIntervalMs, maxBackoffMs, answerTimeoutMs });
  if (!Number.isInteger(pid)) throw new TypeError('createDiscordPresence: pid must be an integer');
  if (typeof log?.warn !== 'function' || typeof log.debug !== 'function')
    throw new TypeError('createDiscordPresence: log must provide warn and debug');
  return new DiscordPresence(options);
}

/** Never taken back: no usable id, refused by Discord, the shell is quitting. */
type Terminal = 'absent' | 'invalid-client' | 'disposed';

/**
 * Decides what to say and when, while the pipe decides how to reach Discord. Only the newest
 * activity is kept; there is no queue.
 */
export class DiscordPresence {
  private terminal: Terminal | null;
  private enabled: boolean;
  private desired: DiscordActivity | null = null;
  /**
   * Undefined: this connection has been told nothing. Null: it has been told to show nothing. The
   * two differ, so a new connection is sent even a null.
   */
  private lastSentActivity: DiscordActivity | null | undefined;
  /**
   * Kept across connections, so that reconnecting doesn't get round the interval.
   */
  private lastSendAt = 0;
  /**
   * The command still waiting for its answer; while it is set, flush sends nothing.
   */
  private pendingNonce: string | null = null;
  private nonceCounter = 0;
  private loggedActivityError = false;
  private readonly pipe: DiscordPipe;
  private readonly nextSend: SingleTimer;

  constructor(private readonly options: DiscordPresenceOptions & typeof DEFAULTS) {
    this.terminal = options.clientId ? null : 'absent';
    this.enabled = options.initiallyEnabled !== false;
    this.nextSend = new SingleTimer(options);
    this.pipe = new DiscordPipe(options, {
      // Asked when a backoff is over. Without news the pipe goes idle, and the next activity
      // begins anew.
      hasNews: () => this.enabled && this.desired !== null,
      onReady: () => this.onReady(),
      onMessage: (fields) => {
        // Other messages are ignored, such as a reply to the clearing command, whose nonce is
        // never stored here.
        if (this.pendingNonce !== null && fields.nonce === this.pendingNonce) this.onAnswer(fields);
      },
      onRefused: (code, message) => this.onInvalidClient(code, message),
    });
  }

  /** Null for nothing. The first that is something opens the first connection. */
  setActivity(activity?: DiscordActivity | null): void {
    // Stored even while disabled, but acted on only when enabled. begin does nothing if a
    // connection is already on its way.
    if (this.terminal) return;
    this.desired = activity ?? null;
    if (!this.enabled) return;
    if (this.desired) this.pipe.begin();
    this.flush();
  }

  setEnabled(value: unknown): void {
    const on = value === true;
    // Anything but true counts as off. The other two terminal marks let the flag change, but
    // setActivity stays shut.
    if (this.terminal === 'disposed' || on === this.enabled) return;
    this.enabled = on;
    if (on) this.pipe.switchOn();
    else this.switchOff();
  }

  dispose(): void {
    if (this.terminal !== 'disposed') this.end('disposed');
  }

  /** For tests: where it stands. */
  status() {
    const { state, connectAttempts, backoffMs } = this.pipe;
    return { state, terminal: this.terminal, connectAttempts, backoffMs };
  }

  /**
   * The pipe is shut for good, so no retry can start after this.
   */
  private end(mark: Terminal): void {
    this.terminal = mark;
    this.nextSend.stop();
    this.pipe.shut();
    this.desired = null;
  }

  private switchOff(): void {
    // Goes past flush, since neither the interval nor a pending answer may hold it up. It must
    // come before the pipe is switched off, which destroys the socket. If the write fails, the
    // retry it schedules is stopped there too.
    if (this.pipe.isReady) this.pipe.write(encodeSetActivity(this.nextNonce(), this.options.pid, null));
    this.nextSend.stop();
    this.pipe.switchOff();
    this.desired = null;
    this.lastSentActivity = undefined;
  }

  private onInvalidClient(code: unknown, message: unknown): void {
    this.options.log.warn(
      '[discord] presence refused by the client, disabling for this run:',
      this.clampLogValue(code),
      this.clampLogValue(message),
    );
    this.end('invalid-client');
  }

  private onReady(): void {
    // The old answer can't come any more, and a nonce left here would block flush for good.
    this.pendingNonce = null;
    // A new connection knows nothing of what the last one was told.
    this.lastSentActivity = undefined;
    this.flush();
  }

  private onAnswer({ evt, data }: Fields): void {
    // An ERROR is an answer too: it proves the peer is alive, so the backoff is reset. The refused
    // activity stays marked as sent and isn't repeated.
    this.pipe.answered();
    if (evt === 'ERROR' && !this.loggedActivityError) {
      this.loggedActivityError = true;
      const message = isRecord(data) ? data.message : undefined;
      this.options.log.warn('[discord] presence update rejected:', this.clampLogValue(message));
    }
    // Has to be cleared before flush, which would otherwise return at once.
    this.pendingNonce = null;
    this.flush();
  }

  private clampLogValue(value: unknown): unknown {
    return typeof value === 'number' ? value : this.options.clampText(String(value ?? ''), DISCORD_LOG_TEXT_MAX);
  }

  private nextNonce(): string {
    return `qel-${++this.nonceCounter}`;
  }

  /** All ways to a write lead through here: one at a time, not too often, and always the newest. */
  private flush(): void {
    const { pipe, desired, options } = this;
    if (!pipe.isReady || this.pendingNonce !== null || sameActivity(desired, this.lastSentActivity)) return;
    const now = options.now();
    // Sent at 100000 and now at 103000, this is 15000 - 3000 = 12000 still to wait.
    const wait = options.minSendIntervalMs - (now - this.lastSendAt);
    if (wait > 0) {
      // A running timer is left alone, since flush reads the desired activity afresh when it
      // fires.
      if (!this.nextSend.isRunning) this.nextSend.start(wait, () => this.flush());
      return;
    }
    this.nextSend.stop();
    const nonce = this.nextNonce();
    // On failure nothing is marked as sent; the pipe reconnects, and onReady flushes again.
    if (!pipe.write(encodeSetActivity(nonce, options.pid, desired))) return;
    this.pendingNonce = nonce;
    this.lastSentActivity = desired;
    this.lastSendAt = now;
    pipe.expectAnswer();
  }
}
