// All that strangers send is read on one thread, and some of it takes long to read. So each household is heard for a piece at a
// time, and has its turn before any has a second: whatever one sends, the others hardly wait for it. Whoever plays is heard before
// them all, and at once: he can't say much before he is sent away (`guests.ts`), and to come back he needs a visitor's turn. Once he
// has said goodbye he is a visitor again, whatever he still sends. All this takes the place of each socket's own `push` and `_read`,
// which Node calls with what it has read, and to read on.
import type { IncomingMessage, RequestListener, Server, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { networkAddress } from '../callerAddress';
import { laneOf } from '../households';
import { Queue } from './queue';

type Hear = () => void;

interface Guest {
  readonly plays: boolean;
}

/** It is read so much at a time. Whoever is cut off for it is heard no further, and has cost little. */
const MORSEL_BYTES = 8 * 1024;
/** On a connection. The rest waits with the system. */
const MOST_UNHEARD = 8;

/** Then the system is asked what has come from others meanwhile. To ask it after each piece would cost more than the piece. */
const ROUND_MS = 1;

/**
 * The system hands over one connection a round, and others wait behind it, whoever's they are. So while any come, nothing else is
 * heard for so long.
 */
const WELCOME_MS = 5;

/** A connection. What comes on it waits here until it is heard. */
class Speaker {
  /** Who plays on it. */
  guest?: Guest;
  private readonly unheard: (Buffer | null)[] = [];
  private isWanted = true;
  private readonly push: Socket['push'];

  constructor(
    private readonly socket: Socket,
    /** He speaks for many: only when it has been read is it known who has sent it. */
    public isProxy: boolean,
    /** Whose turns he has, unless he is a proxy. */
    public lane: string,
    private readonly takeTurn: (speaker: Speaker) => void,
  ) {
    this.push = socket.push.bind(socket);
    const read = socket._read.bind(socket);
    socket.push = (piece: Buffer | null) => this.take(piece);
    // Else each morsel that is heard would bring eight more.
    socket._read = (size) => void (this.unheard.length === 0 && read(size));
    // Without a listener the server's parser would read past the stream.
    socket.on('data', () => {});
  }

  /** With what has come meanwhile: of twenty players in a household each says many little things. */
  readonly hear = (): void => {
    const { socket, unheard } = this;
    if (socket.destroyed) return void unheard.splice(0);
    // Whoever is cut off for one morsel is so only after this, and the next may be as bad.
    const endMs = performance.now() + ROUND_MS;
    do this.isWanted = this.push(unheard.shift());
    while (unheard.length > 0 && socket.readableLength === 0 && performance.now() < endMs);
    if (unheard.length > 0) this.takeTurn(this);
  };

  /** It is 64 kB at most, and Node reads no more once the answer is false. */
  private take(piece: Buffer | null): boolean {
    const { unheard } = this;
    const hasTurn = unheard.length > 0;
    unheard.push(...morselsOf(piece));
    if (!hasTurn) {
      if (this.guest?.plays) this.hear();
      else this.takeTurn(this);
    }
    return this.isWanted && unheard.length < MOST_UNHEARD;
  }
}

export class Hearing {
  private readonly speakers = new WeakMap<Duplex, Speaker>();
  /** One in each round: its answer goes on after its turn, and all that are begun wait for the same disk. */
  private readonly visitors = new Queue<Hear>();
  /** What proxies bring. */
  private readonly unread: Hear[] = [];
  private isHearing = false;
  private hasConnected = false;
  private heardAtMs = 0;

  constructor(server: Server, isProxy: (address: string) => boolean) {
    const takeTurn = ({ isProxy, lane, hear }: Speaker) => {
      if (isProxy) this.unread.push(hear);
      else this.visitors.add(lane, hear);
      this.hearSoon();
    };
    server.on('connection', (socket: Socket) => {
      this.hasConnected = true;
      const address = networkAddress(socket.remoteAddress ?? '') ?? '';
      this.speakers.set(socket, new Speaker(socket, isProxy(address), laneOf(address), takeTurn));
    });
  }

  /** `address` is the visitor's. If he comes through a proxy, his turn is yet to come. */
  visit(request: IncomingMessage, response: ServerResponse, address: string, serve: RequestListener): void {
    const { socket } = request;
    if (this.speakers.get(socket)?.isProxy)
      this.takeTurn(laneOf(address), () => socket.destroyed || serve(request, response));
    else serve(request, response);
  }

  /** Likewise. As long as he plays he needs no turns. */
  play(socket: Duplex, address: string, admit: () => Guest | undefined): void {
    const speaker = this.speakers.get(socket);
    if (!speaker) return;
    const enter = () => {
      speaker.guest = admit();
    };
    if (speaker.isProxy) {
      // From now on it brings nobody else's words on it.
      speaker.isProxy = false;
      speaker.lane = laneOf(address);
      this.takeTurn(speaker.lane, enter);
    } else enter();
  }

  private takeTurn(lane: string, hear: Hear): void {
    this.visitors.add(lane, hear);
    this.hearSoon();
  }

  private hearSoon(): void {
    if (!this.isHearing) setImmediate(() => this.hearOn());
    this.isHearing = true;
  }

  private hearOn(): void {
    const isWelcoming = this.hasConnected && performance.now() - this.heardAtMs < WELCOME_MS;
    this.hasConnected = false;
    if (!isWelcoming) {
      // One at least, however busy the machine is.
      const endMs = performance.now() + ROUND_MS;
      do this.unread.shift()?.();
      while (this.unread.length > 0 && performance.now() < endMs);
      this.visitors.take(1)[0]?.();
      this.heardAtMs = performance.now();
    }
    this.isHearing = this.unread.length > 0 || !this.visitors.isEmpty;
    if (this.isHearing) setImmediate(() => this.hearOn());
  }
}

function morselsOf(piece: Buffer | null): (Buffer | null)[] {
  if (!piece || piece.length <= MORSEL_BYTES) return [piece];
  const count = Math.ceil(piece.length / MORSEL_BYTES);
  return Array.from({ length: count }, (_, n) => piece.subarray(n * MORSEL_BYTES, (n + 1) * MORSEL_BYTES));
}
