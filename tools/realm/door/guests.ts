// The game's sockets, and the limits that keep one from harming the others.
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocket, WebSocketServer } from 'ws';
import { byeReasons, type DownFrame } from '../../../src/game/session/protocol';
import { crowdsOf, Held, laneOf } from '../households';
import { Queue } from './queue';
import { sign, type Word } from './words';

/** Twenty friends, and as many dead sockets: when a line is cut, those count until they have been silent for too long. */
export const SOCKETS_OF_A_HOUSEHOLD = 40;
const LARGEST_FRAME_BYTES = 32 * 1024;
/** No browser divides so short a frame. A proxy may. */
const MOST_FRAGMENTS = 64;
/** A long one counts once more for each kilobyte: some take milliseconds to parse. */
const FRAMES = { perSecond: 120, burst: 240, bytes: 1024 };
const BURST_MS = (1000 * FRAMES.burst) / FRAMES.perSecond;
const GREETING_MS = 5000;
const PING_EVERY_MS = 10_000;
const LONGEST_SILENCE_MS = 30_000;
/** A reader this far behind would only fall further. He may come back, and is sent all anew. */
const MOST_UNREAD_BYTES = 1024 * 1024;
/** Time to read a last word, before the socket is cut. */
const FAREWELL_MS = 1000;
/** What comes within so long goes in together: a parcel costs the worlds more than what is in it. */
const GATHERING_MS = 5;
/** The worlds hear one after the other, and whoever has said little waits for one at most. */
const MOST_IN_A_PARCEL = 200;
/** Of one guest's, while the worlds are behind. What else he says waits with the system. */
const MOST_WAITING = 500;
/** At each look, all has been heard that had been said by the look before. */
const LOOK_EVERY_MS = 50;

class Guest {
  /** The worlds know of him. */
  hasGreeted = false;
  open = true;
  /** So much of what he has said waits to go in. */
  private waiting = 0;
  readonly lane: string;
  private readonly openedAtMs: number;
  private heardAtMs: number;
  private pingedAtMs: number;
  /** When he may say a whole burst at once again, as in `Allowance`. */
  private wholeAtMs: number;
  private lastPing: Buffer | undefined;

  constructor(
    private readonly socket: WebSocket,
    readonly address: string,
    private readonly now: () => number,
    private readonly handIn: (said: Word[1]) => void,
  ) {
    this.lane = laneOf(address);
    this.openedAtMs = this.wholeAtMs = this.heardAtMs = this.pingedAtMs = now();
    socket.on('message', (data: Buffer, isBinary) => {
      if (!this.admitFrame(data.length)) return;
      if (isBinary) this.bye(byeReasons.rejected);
      else this.handIn(data.toString());
    });
    // The worlds answer it themselves: that the door is awake says little.
    socket.on('ping', (data) => {
      this.lastPing = data;
      if (this.admitFrame()) this.handIn(sign.ping);
    });
    socket.on('pong', () => this.admitFrame());
    socket.on('close', () => this.leave());
    // An oversized or broken frame.
    socket.on('error', () => this.cut());
  }

  /** Once he has said goodbye, nobody counts what he still sends. */
  get plays(): boolean {
    return this.socket.readyState === WebSocket.OPEN;
  }

  private admitFrame(bytes = 0): boolean {
    this.heardAtMs = this.now();
    this.wholeAtMs += ((1 + Math.floor(bytes / FRAMES.bytes)) * 1000) / FRAMES.perSecond;
    const usedMs = this.wholeAtMs - this.heardAtMs;
    if (usedMs > BURST_MS) this.bye(byeReasons.tooFast);
    // He has been told, and goes on.
    if (usedMs > 2 * BURST_MS) this.cut();
    return this.open;
  }

  countWaiting(more: number): void {
    this.waiting += more;
    const isFull = this.waiting >= MOST_WAITING;
    if (isFull === this.socket.isPaused) return;
    if (isFull) this.socket.pause();
    else this.socket.resume();
  }

  /** What he has said since `heardUntilMs` may still come, all at once: for that he is neither too fast nor silent. */
  watch(nowMs: number, heardUntilMs: number): void {
    // The worlds are behind, and more of it may wait with the system.
    if (this.waiting > MOST_WAITING / 2) return;
    this.wholeAtMs = Math.max(this.wholeAtMs, heardUntilMs);
    if (!this.hasGreeted && heardUntilMs - this.openedAtMs > GREETING_MS) this.bye(byeReasons.rejected);
    else if (heardUntilMs - this.heardAtMs > LONGEST_SILENCE_MS) this.cut();
    else if (nowMs - this.pingedAtMs >= PING_EVERY_MS) {
      this.pingedAtMs = nowMs;
      this.socket.ping();
    }
  }

  hear(said: Word[1]): void {
    if (said === sign.gone) this.cut();
    else if (said === sign.farewell) this.close();
    else if (said === sign.ping) this.socket.pong(this.lastPing);
    else if (this.socket.bufferedAmount > MOST_UNREAD_BYTES) this.cut();
    else this.socket.send(said);
  }

  bye(reason: string): void {
    if (!this.open) return;
    this.socket.send(JSON.stringify({ t: 'bye', reason } satisfies DownFrame));
    this.close();
  }

  private close(): void {
    this.leave();
    this.socket.close();
    setTimeout(() => this.socket.terminate(), FAREWELL_MS).unref();
  }

  private cut(): void {
    this.leave();
    this.socket.terminate();
  }

  private leave(): void {
    if (!this.open) return;
    this.open = false;
    this.handIn(sign.gone);
  }
}

export class Guests {
  private readonly server = new WebSocketServer({
    noServer: true,
    clientTracking: false,
    autoPong: false,
    maxPayload: LARGEST_FRAME_BYTES,
    maxFragments: MOST_FRAGMENTS,
  });
  private readonly present = new Map<number, Guest>();
  private readonly sockets = new Held();
  private lastId = 0;
  private readonly waiting = new Queue<[Guest, Word]>();
  private gathering: NodeJS.Timeout | undefined;
  /** What waits has been gathered for long enough. */
  private isDue = false;
  private areWorldsBusy = false;
  private lookedAtMs: number;

  constructor(
    private readonly handIn: (words: Word[]) => void,
    private readonly now: () => number,
  ) {
    this.lookedAtMs = now();
  }

  /** `refusal` is why he is turned away, if he is. Answers nobody if he has asked for a socket wrongly. */
  admit(
    request: IncomingMessage,
    socket: Duplex,
    head: Buffer,
    address: string,
    refusal: string | null,
  ): Guest | undefined {
    let admitted: Guest | undefined;
    this.server.handleUpgrade(request, socket, head, (ws) => {
      const crowds = crowdsOf(address);
      const isCrowded = this.sockets.by(crowds) >= SOCKETS_OF_A_HOUSEHOLD;
      const id = ++this.lastId;
      const guest = new Guest(ws, address, this.now, (said) => this.hear(id, guest, said));
      admitted = guest;
      this.present.set(id, guest);
      this.sockets.change(crowds, 1);
      const reason = refusal ?? (isCrowded ? byeReasons.crowdedAddress : null);
      if (reason) guest.bye(reason);
    });
    return admitted;
  }

  /** What the worlds have said. They send a parcel with every tick, though nothing may be in it. */
  tell(words: readonly Word[]): void {
    const nowMs = this.now();
    if (Math.abs(nowMs - this.lookedAtMs) >= LOOK_EVERY_MS) {
      for (const guest of this.present.values()) guest.watch(nowMs, this.lookedAtMs);
      this.lookedAtMs = nowMs;
    }
    for (const [id, said] of words) this.present.get(id)?.hear(said);
  }

  /** The worlds have heard the last parcel. */
  goOn(): void {
    this.areWorldsBusy = false;
    if (this.isDue) this.flush();
  }

  close(): void {
    for (const guest of this.present.values()) guest.hear(sign.gone);
    clearTimeout(this.gathering);
  }

  private hear(id: number, guest: Guest, said: Word[1]): void {
    if (said === sign.gone && this.present.delete(id)) this.sockets.change(crowdsOf(guest.address), -1);
    const isGreeting = typeof said === 'string' && !guest.hasGreeted;
    guest.hasGreeted ||= isGreeting;
    // Who leaves without a word has never been there.
    if (!guest.hasGreeted && said !== sign.ping) return;
    this.waiting.add(guest.lane, [guest, isGreeting ? [id, said, guest.address] : [id, said]]);
    guest.countWaiting(1);
    // Only frames come by the thousand.
    if (typeof said === 'string') this.gathering ??= setTimeout(() => this.flush(), GATHERING_MS);
    else this.flush();
  }

  private flush(): void {
    clearTimeout(this.gathering);
    this.gathering = undefined;
    this.isDue = !this.waiting.isEmpty;
    if (this.areWorldsBusy || !this.isDue) return;
    const taken = this.waiting.take(MOST_IN_A_PARCEL);
    for (const [guest] of taken) guest.countWaiting(-1);
    this.isDue = !this.waiting.isEmpty;
    this.areWorldsBusy = true;
    this.handIn(taken.map(([, word]) => word));
  }
}
