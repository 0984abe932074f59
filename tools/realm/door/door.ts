// The worlds' side of the door. What is said in a tick goes out in a few parcels.
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { MessageChannel, type MessagePort, Worker } from 'node:worker_threads';
import type { Download } from '../download';
import type { Caller } from '../routes/request';
import { Turns } from '../turns';
import { Link } from '../wire/link';
import { type DoorPlan, keepDoor } from './doorkeeper';
import { type Answer, type Asked, type Body, type Counter, type FromDoor, sign, type ToDoor, type Word } from './words';

/** After so long of hearing what guests say, a tick that is due may come first. */
const HEARING_MS = 5;
/** So many are heard all the same: on a core that others want too, that time may be over with the first. */
const LEAST_WORDS = 3;

/** What passes through is soon gone, and clearing up a little often costs no more. */
const MEMORY = { maxYoungGenerationSizeMb: 12 };

/** They set out while the worlds are still writing to the others. */
const WORDS_AHEAD = 40;

/** Whoever is behind the door. */
export interface House {
  answer(request: Request, caller: Caller): Response | Promise<Response>;
  /** `frame` is the first that he sends. */
  greet(link: Link, frame: unknown): void;
}

export class Door {
  /** When nobody can come in any more, whether it was closed or its thread has failed. */
  readonly shut: Promise<unknown>;
  private isShut = false;
  private readonly links = new Map<number, Link>();
  private readonly bodies = new Map<number, (body: Body) => void>();
  /** Hundreds that lack their last byte may become whole at once. One is looked into at a time, and a tick comes in between. */
  private readonly turns = new Turns(1);
  private words: Word[] = [];
  /** Parcels of words. */
  private sent = 0;

  private constructor(
    private readonly port: MessagePort,
    private readonly taken: Counter,
    private readonly house: House,
    readonly address: AddressInfo,
  ) {
    this.shut = once(port, 'close').then(() => this.fallShut());
    port.on('message', (message: FromDoor) => {
      if ('words' in message) void this.hearAll(message.words);
      else if ('asked' in message) void this.answer(message.id, message.asked);
      else if ('body' in message) this.bodies.get(message.id)?.(message.body);
    });
  }

  static async open(plan: DoorPlan, now: () => number, house: House): Promise<Door> {
    const { port1, port2 } = new MessageChannel();
    const taken: Counter = new Int32Array(new SharedArrayBuffer(4));
    if (now === Date.now) {
      const script = join(import.meta.dirname, 'startThread.mjs');
      const workerData = { port: port2, taken, plan };
      const thread = new Worker(script, {
        execArgv: [],
        workerData,
        transferList: [port2],
        resourceLimits: MEMORY,
      });
      thread.on('error', (error) => console.error("The door's thread has failed", error));
      // Another thread can't go by a clock that a test sets.
    } else keepDoor(port2, taken, plan, now);
    const [message]: FromDoor[] = await Promise.race([once(port1, 'message'), once(port1, 'close')]);
    if (message && 'isOpenAt' in message) return new Door(port1, taken, house, message.isOpenAt);
    port1.close();
    throw message && 'error' in message ? message.error : new Error('The door has not opened');
  }

  /** After each tick, though nothing may have been said: by it the door looks after its guests. */
  send(): void {
    this.sent++;
    this.tell({ words: this.words });
    this.words = [];
  }

  /** Answers what tells, from now on, whether something of all that has been said so far is still on its way out. */
  follow(): () => boolean {
    const last = this.sent + Math.sign(this.words.length);
    // In a year there are more parcels than such a counter can hold, and it begins anew.
    return () => !this.isShut && ((last - Atomics.load(this.taken, 0)) | 0) > 0;
  }

  /** Once what has been asked is answered. */
  async close(): Promise<void> {
    this.tell({ isClosing: true });
    await this.shut;
  }

  private fallShut(): void {
    this.isShut = true;
    for (const link of this.links.values()) link.end();
    for (const take of this.bodies.values()) take('brokenOff');
  }

  private tell(message: ToDoor, moved: (ArrayBuffer | ReadableStream)[] = []): void {
    this.port.postMessage(message, moved as ArrayBuffer[]);
  }

  private say(guest: number, said: Word[1]): void {
    const count = this.words.push([guest, said]);
    if (count === WORDS_AHEAD) this.send();
    // Between two ticks it goes as soon as all has been said.
    else if (count === 1) queueMicrotask(() => this.words.length > 0 && this.send());
  }

  private async hearAll(words: Word[]): Promise<void> {
    let sinceMs = performance.now();
    let heard = 0;
    for (const word of words) {
      if (heard >= LEAST_WORDS && performance.now() - sinceMs > HEARING_MS) {
        await setImmediate();
        sinceMs = performance.now();
        heard = 0;
      }
      heard++;
      if (this.isShut) return;
      this.hear(word);
    }
    this.tell({ haveHeard: true });
  }

  private hear([guest, said, address]: Word): void {
    if (said === sign.ping) this.say(guest, sign.ping);
    else if (said === sign.gone) {
      this.links.get(guest)?.end();
      this.links.delete(guest);
    } else if (typeof said === 'string') {
      if (address !== undefined) this.links.set(guest, this.linkTo(guest, address));
      this.links.get(guest)?.hear(said);
    }
  }

  private linkTo(guest: number, address: string): Link {
    const leave = (how: Word[1]) => {
      this.links.delete(guest);
      this.say(guest, how);
    };
    const line = {
      say: (text: string) => this.say(guest, text),
      close: () => leave(sign.farewell),
      cut: () => leave(sign.gone),
    };
    const link = new Link(line, address);
    link.listener = { hear: (frame) => this.house.greet(link, frame), lose() {} };
    return link;
  }

  private async answer(id: number, { method, url, headers, address }: Asked): Promise<void> {
    let download: Download | undefined;
    const caller: Caller = {
      address,
      readBody: async (mostBytes) => {
        this.tell({ id, mostBytes });
        const body = await new Promise<Body>((resolve) => this.bodies.set(id, resolve));
        await new Promise<void>((begin) => {
          void this.turns.take(address, () => {
            begin();
            return setImmediate();
          });
        });
        return body;
      },
      sendFile(file) {
        download = file;
        return new Response();
      },
    };
    const answering = Promise.resolve()
      .then(() => this.house.answer(new Request(url, { method, headers }), caller))
      // What the door has taken for an address, and is none.
      .catch(() => new Response(null, { status: 400 }));
    await setImmediate();
    this.tell({ id, isBegun: true });
    const response = await answering;
    this.bodies.delete(id);
    if (download) return this.tell({ id, answer: { download } });
    // What is written bit by bit also leaves so, as fast as it is read.
    const isLong = response.headers.has('Transfer-Encoding');
    const body = response.body && (isLong ? response.body : await response.arrayBuffer());
    const answer: Answer = { status: response.status, headers: [...response.headers], body };
    this.tell({ id, answer }, body ? [body] : []);
  }
}
