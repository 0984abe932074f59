// One socket, and the limits that keep it from harming the others.
import type { WebSocket } from 'ws';
import { isRecord } from '../../../src/game/content/shared/records';
import { byeReasons, type DownFrame } from '../../../src/game/session/protocol';

export const LARGEST_FRAME_BYTES = 32 * 1024;
/** A long one counts once more for each kilobyte: some take milliseconds to parse. */
const FRAMES = { perSecond: 120, burst: 240, bytes: 1024 };
const GREETING_MS = 5000;
const PING_EVERY_MS = 10_000;
const LONGEST_SILENCE_MS = 30_000;
/** A reader this far behind would only fall further. He may come back, and is sent all anew. */
const MOST_UNREAD_BYTES = 1024 * 1024;
/** Time to read a last word, before the socket is cut. */
const FAREWELL_MS = 1000;

export interface LinkListener {
  /** A record of which nothing else is known yet. */
  hear(frame: Record<string, unknown>): void;
  /** Once, however it ended. */
  lose(): void;
}

export class Link {
  /** Until he has been let in, whoever waits for his greeting. */
  listener: LinkListener | null = null;
  greeted = false;
  open = true;
  private readonly openedAtMs: number;
  private heardAtMs: number;
  private pingedAtMs: number;
  private allowance = FRAMES.burst;

  constructor(
    private readonly socket: WebSocket,
    readonly address: string,
    private readonly now: () => number,
  ) {
    this.openedAtMs = this.heardAtMs = this.pingedAtMs = now();
    socket.on('message', (data, binary) => {
      if (this.admitFrame((data as Buffer).length)) this.read(binary ? '' : data.toString());
    });
    socket.on('ping', () => this.admitFrame());
    socket.on('pong', () => this.admitFrame());
    socket.on('close', () => this.end());
    // An oversized or broken frame; the library closes the socket.
    socket.on('error', () => this.end());
  }

  private admitFrame(bytes = 0): boolean {
    const nowMs = this.now();
    const earned = (Math.max(0, nowMs - this.heardAtMs) / 1000) * FRAMES.perSecond;
    this.allowance = Math.min(FRAMES.burst, this.allowance + earned) - 1 - Math.floor(bytes / FRAMES.bytes);
    this.heardAtMs = nowMs;
    if (this.allowance < 0) this.bye(byeReasons.tooFast);
    return this.open;
  }

  private read(text: string): void {
    let frame: unknown;
    try {
      frame = JSON.parse(text);
    } catch {}
    if (isRecord(frame)) this.listener?.hear(frame);
    else this.bye(byeReasons.rejected);
  }

  /** Once a tick. */
  watch(nowMs: number): void {
    if (!this.greeted && nowMs - this.openedAtMs > GREETING_MS) this.bye(byeReasons.rejected);
    else if (nowMs - this.heardAtMs > LONGEST_SILENCE_MS) this.cut();
    else if (nowMs - this.pingedAtMs >= PING_EVERY_MS) {
      this.pingedAtMs = nowMs;
      this.socket.ping();
    }
  }

  send(frame: DownFrame): void {
    this.sendText(JSON.stringify(frame));
  }

  sendText(text: string): void {
    if (!this.open) return;
    if (this.socket.bufferedAmount > MOST_UNREAD_BYTES) this.cut();
    else this.socket.send(text);
  }

  /** Final: the client won't try again. */
  bye(reason: string): void {
    this.send({ t: 'bye', reason });
    this.close();
  }

  close(): void {
    if (!this.open) return;
    this.end();
    this.socket.close();
    setTimeout(() => this.socket.terminate(), FAREWELL_MS).unref();
  }

  /** Without a word, so that the client comes back. */
  cut(): void {
    this.end();
    this.socket.terminate();
  }

  private end(): void {
    if (!this.open) return;
    this.open = false;
    this.listener?.lose();
  }
}
