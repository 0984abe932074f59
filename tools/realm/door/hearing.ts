// All that strangers send is read on one thread, and some of it takes long to read. So each household is heard for a piece at a
// time, and has its turn before any has a second: whatever one sends, the others hardly wait for it.
import type { IncomingMessage, RequestListener, Server, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { Duplex } from 'node:stream';
import { networkAddress } from '../callerAddress';
import { laneOf } from '../households';
import { Queue } from './queue';

type Done = (error?: Error | null) => void;

/**
 * A connection that is heard when its turn comes, and then with all that has come on it, some 64 kB at most: of twenty players
 * in a household each says many little things. The server takes it for the connection itself.
 */
class Line extends Duplex {
  private isAsked = false;
  private hasNews = false;

  constructor(
    private readonly socket: Socket,
    private readonly takeTurn: (line: Line, hear: () => void) => void,
  ) {
    super();
    socket.on('readable', () => {
      this.hasNews = true;
      this.listen();
    });
    socket.on('end', () => takeTurn(this, () => this.push(null)));
    socket.on('timeout', () => this.emit('timeout'));
    socket.on('error', (error) => this.destroy(error));
    socket.on('close', () => this.destroy());
  }

  get remoteAddress(): string | undefined {
    return this.socket.remoteAddress;
  }

  setTimeout(ms: number): this {
    this.socket.setTimeout(ms);
    return this;
  }

  /** When all has been said, whether or not the other side hangs up. */
  destroySoon(): void {
    this.end(() => this.destroy());
  }

  override _read(): void {
    this.isAsked = true;
    this.listen();
  }

  private listen(): void {
    if (!this.isAsked || !this.hasNews) return;
    this.isAsked = this.hasNews = false;
    this.takeTurn(this, () => {
      const piece = this.socket.read();
      if (piece) this.push(piece);
      // The news was of the end, or had come with what was read before.
      else this._read();
    });
  }

  override _write(piece: Buffer, _: string, done: Done): void {
    this.socket.write(piece, done);
  }

  override _writev(pieces: { chunk: Buffer }[], done: Done): void {
    this.socket.cork();
    for (const { chunk } of pieces.slice(0, -1)) this.socket.write(chunk);
    this.socket.write(pieces[pieces.length - 1].chunk, done);
    this.socket.uncork();
  }

  override _final(done: Done): void {
    this.socket.end(done);
  }

  override _destroy(error: Error | null, done: Done): void {
    this.socket.destroy();
    done(error);
  }
}

/** For what proxies bring, in each round: only when it has been read is it known who has sent it. */
const READING_MS = 2;

export class Hearing {
  private readonly waiting = new Queue<() => void>();
  private readonly unread: (() => void)[] = [];
  /** Whose turns a connection has. That of a proxy has none until somebody has asked for something on it. */
  private readonly lanes = new WeakMap<Duplex, string>();
  private isHearing = false;

  constructor(server: Server, isProxy: (address: string) => boolean) {
    const takeTurn = (line: Line, hear: () => void) => this.takeTurn(this.lanes.get(line), hear);
    // It takes any stream for a connection, and its own listener is the first.
    const [serve] = server.listeners('connection');
    server.off('connection', serve as () => void).on('connection', (socket: Socket) => {
      const address = networkAddress(socket.remoteAddress ?? '') ?? '';
      const line = new Line(socket, takeTurn);
      if (!isProxy(address)) this.lanes.set(line, laneOf(address));
      serve.call(server, line);
    });
  }

  /** `address` is the visitor's. If he comes through a proxy, his turn is yet to come. */
  visit(request: IncomingMessage, response: ServerResponse, address: string, serve: RequestListener): void {
    const { socket } = request;
    if (this.lanes.has(socket)) return void serve(request, response);
    const lane = laneOf(address);
    this.lanes.set(socket, lane);
    // The next may be another's.
    response.once('close', () => this.lanes.delete(socket));
    this.takeTurn(lane, () => {
      if (!socket.destroyed) serve(request, response);
    });
  }

  /** Likewise. From then on he has his household's turns for players. */
  play(socket: Duplex, address: string, admit: () => void): void {
    const hasHadTurn = this.lanes.has(socket);
    this.lanes.set(socket, `player ${laneOf(address)}`);
    if (hasHadTurn) admit();
    else this.takeTurn(laneOf(address), admit);
  }

  private takeTurn(lane: string | undefined, hear: () => void): void {
    if (lane === undefined) this.unread.push(hear);
    else this.waiting.add(lane, hear);
    if (!this.isHearing) setImmediate(() => this.hearOn());
    this.isHearing = true;
  }

  /** One in each round of the event loop: what comes from others meanwhile is seen, and gets its turn. */
  private hearOn(): void {
    const sinceMs = performance.now();
    while (this.unread.length > 0 && performance.now() - sinceMs < READING_MS) this.unread.shift()?.();
    this.waiting.take(1)[0]?.();
    this.isHearing = this.unread.length > 0 || !this.waiting.isEmpty;
    if (this.isHearing) setImmediate(() => this.hearOn());
  }
}
