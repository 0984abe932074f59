// Requests on their way in, with their bodies whole.
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { type Holding, MOST_HELD } from './bodyRoom';
import { GrowingBody, letGo } from './largeBuffer';
import type { Body } from './words';

/** Of a body that nobody has asked for yet. The rest of it has to wait. */
const UNASKED_BYTES = 16 * 1024;
/** Each piece costs as much as a kilobyte in one, and even a slow line brings hundreds of bytes at once. */
const CRUMBS = { allowed: 100, bytes: 128 };

class Upload {
  private readonly body = new GrowingBody(MOST_HELD.household);
  private count = 0;
  private bytes = 0;
  /** Why it is no longer wanted. */
  private dropped: Exclude<Body, Uint8Array> | null = null;
  private mostBytes = UNASKED_BYTES;
  private answer: ((body: Body) => void) | null = null;

  constructor(
    private readonly request: IncomingMessage,
    private readonly holding: Holding,
  ) {
    request.on('data', (piece: Buffer) => {
      this.bytes += piece.length;
      if (++this.count > CRUMBS.allowed && this.bytes < this.count * CRUMBS.bytes) request.socket.destroy();
      else if (!this.dropped) this.take(piece);
    });
  }

  read(mostBytes: number): Promise<Body> {
    const { request } = this;
    const declaredBytes = Number(request.headers['content-length'] ?? 0);
    return new Promise((resolve) => {
      this.answer = resolve;
      this.mostBytes = mostBytes;
      const finish = () => resolve(this.body.take());
      if (this.dropped) resolve(this.dropped);
      else if (Math.max(this.bytes, declaredBytes) > mostBytes) this.drop('tooLarge');
      else if (request.readableEnded) finish();
      else if (request.destroyed) resolve('brokenOff');
      else {
        request.on('end', finish).on('close', () => resolve('brokenOff'));
        request.resume();
      }
    });
  }

  /** The rest is read for nothing: a refusal reaches no one who is still sending. */
  drop(why: Exclude<Body, Uint8Array>): void {
    this.dropped = why;
    letGo(this.body.take());
    this.holding.release();
    this.answer?.(why);
    this.request.resume();
  }

  private take(piece: Buffer): void {
    if (!this.holding.add(piece.length)) return void this.drop('noRoom');
    this.body.add(piece);
    if (this.bytes > this.mostBytes && this.answer) this.drop('tooLarge');
    else if (this.bytes > this.mostBytes) this.request.pause();
  }
}

const uploads = new WeakMap<IncomingMessage, Upload>();

export const readBody = async (request: IncomingMessage, mostBytes: number): Promise<Body> =>
  uploads.get(request)?.read(mostBytes) ?? new Uint8Array();

/** Once it has been answered. */
export const dropBody = (request: IncomingMessage): void => uploads.get(request)?.drop('brokenOff');

/** As Node's parser is told of an upgrade. */
const ANOTHER_PROTOCOL = 2;

/** Else it would make a request of each of the thousands in a packet, though nobody answers them any more. */
function stopParsing(socket: Duplex): void {
  const { parser } = socket as { parser?: { onIncoming: () => number } | null };
  if (parser) parser.onIncoming = () => ANOTHER_PROTOCOL;
}

/** A browser asks for the second thing when it has had the first, which may be before we know that all of that has gone. */
const MOST_ASKED = 2;

/** A browser and its proxies write fifty at most. */
export const MOST_HEADERS = 500;

/** Node drops those above it, and a proxy's word on who is calling stands last. */
export const hasMostHeaders = ({ rawHeaders }: IncomingMessage): boolean => rawHeaders.length >= 2 * MOST_HEADERS;

/**
 * Cuts off whoever asks on a connection for one thing after the other without waiting for any, or sends a body in crumbs. No
 * browser does, and there is room for thousands of either in one packet.
 */
export function oneByOne(handle: RequestListener, holdFor: (request: IncomingMessage) => Holding): RequestListener {
  const unanswered = new WeakMap<Duplex, Set<ServerResponse>>();
  return (request, response) => {
    const { socket, headers } = request;
    const own = unanswered.get(socket) ?? new Set();
    if (own.size === MOST_ASKED || hasMostHeaders(request)) {
      stopParsing(socket);
      return void socket.destroy();
    }
    if (!unanswered.has(socket)) {
      unanswered.set(socket, own);
      // Before 24, Node tells only the answer that is going out. The next would wait for good, with its file open.
      socket.once('close', () => {
        for (const each of own) {
          each.destroy();
          setImmediate(() => each.closed || each.emit('close'));
        }
      });
    }
    own.add(response);
    response.once('finish', () => own.delete(response));
    if (headers['transfer-encoding'] || headers['content-length']) {
      uploads.set(request, new Upload(request, holdFor(request)));
      // He may wait for it before he sends the body.
      if (headers.expect) response.writeContinue();
    }
    // What isn't even a request is answered before anybody looks at its body, which would keep its room for good.
    response.once('close', () => dropBody(request));
    handle(request, response);
  };
}
