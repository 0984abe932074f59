// The door's own thread, on which all that strangers send is read. It serves the files, and lets in to the worlds only what is
// whole and admitted: so whatever somebody sends costs the door's time, and not theirs.
import { once } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import type { MessagePort } from 'node:worker_threads';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { PROFILE_HEADER } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { callerAddress, networkAddress } from '../callerAddress';
import { boundConnections } from '../connections';
import { sendDownload } from '../download';
import { isOnThisMachine } from '../ownAddresses';
import { Bounds } from '../routes/bounds';
import { isAllowedOrigin, isOwnHost } from '../routes/origins';
import { plainPage } from '../routes/plainPage';
import { Refusal } from '../routes/route';
import { isLoopback, type RealmSettings } from '../settings';
import { serveSite } from '../site';
import { Turns } from '../turns';
import { BodyRoom } from './bodyRoom';
import { Guests } from './guests';
import { Hearing } from './hearing';
import { dropBody, hasMostHeaders, MOST_HEADERS, oneByOne, readBody } from './visitors';
import type { Answer, Asked, Counter, FromDoor, ToDoor } from './words';

export interface DoorPlan {
  settings: RealmSettings;
  /** What it serves, and under which path. */
  folders: { folder: string; under?: string }[];
  /** A folder for what it packs on the way. */
  packedFiles: string;
}

/** All other paths lead to files. */
const TO_THE_WORLDS = ['/api/*', '/admin/api/*', '/c/*', '/p/*'];
const METHODS = ['GET', 'POST', 'PUT', 'DELETE'];

/** The system keeps so many connections until they are let in. Whoever comes then has to try again, after a second or three. */
const MOST_OUTSIDE = 2048;

/** For what has been asked when the door closes. */
const LONGEST_FAREWELL_MS = 5000;

interface Visit extends HttpBindings {
  begin(): void;
  answer(answer: Answer): void;
}

export function keepDoor(
  worlds: MessagePort,
  taken: Counter,
  { settings, folders, packedFiles }: DoorPlan,
  now: () => number,
): void {
  const say = (message: FromDoor) => worlds.postMessage(message);
  const visits = new Map<number, Visit>();
  /** One is begun at a time, and each household has its turn: a tick never waits for many. */
  const turns = new Turns(1);
  const bounds = new Bounds(now);
  const guests = new Guests((words) => say({ words }), now);
  const bodyRoom = new BodyRoom();
  const addressOf = (incoming: IncomingMessage) => callerAddress(incoming, settings.proxies);
  let lastId = 0;

  async function ask(exchange: Context<{ Bindings: HttpBindings }>): Promise<Response> {
    const { incoming, outgoing } = exchange.env;
    const { method, url, headers } = exchange.req.raw;
    const id = ++lastId;
    const address = addressOf(incoming);
    const asked: Asked = { method, url, headers: [...headers], address };
    const answered = new Promise<Answer>((answer) => {
      void turns.take(address, async () => {
        // He has gone, and left what he has sent.
        if (incoming.socket.destroyed) return answer({ status: 400, headers: [], body: null });
        await new Promise<void>((begin) => {
          visits.set(id, { incoming, outgoing, begin, answer });
          say({ id, asked });
        });
      });
    });
    const answer = await answered;
    visits.delete(id);
    if ('download' in answer) return (await sendDownload(exchange, answer.download, address)) ?? exchange.notFound();
    return new Response(answer.body as BodyInit, answer);
  }

  const app = new Hono<{ Bindings: HttpBindings }>();
  app.use(async ({ env }, next) => {
    await next();
    dropBody(env.incoming);
  });
  app.use(async ({ env, req }, next) => {
    const { headers } = env.incoming;
    if (!isOwnHost(headers, settings)) {
      if (req.header('Accept')?.includes('text/html'))
        return plainPage(403, `<p style="max-width:32em">${refusals.unknownHost}</p>`);
      throw new Refusal(403, refusals.unknownHost);
    }
    if (!isAllowedOrigin(headers, settings)) throw new Refusal(403, refusals.foreignOrigin);
    await next();
  });
  // Whatever origin has come this far is allowed.
  app.use(
    '/api/*',
    cors({ origin: (origin) => origin, allowHeaders: ['Authorization', 'Content-Type', PROFILE_HEADER], maxAge: 600 }),
  );
  app.use('/api/*', async (exchange, next) => {
    await next();
    if (!exchange.res.headers.has('Cache-Control')) exchange.header('Cache-Control', 'no-store');
  });
  for (const path of TO_THE_WORLDS) {
    app.use(path, ({ env }, next) => {
      bounds.admitCaller(addressOf(env.incoming));
      return next();
    });
    app.on(METHODS, path, ask);
  }
  for (const { folder, under } of folders) serveSite(app, folder, packedFiles, addressOf, settings.publicUrl, under);
  app.notFound((exchange) => exchange.json({ error: refusals.notFound }, 404));
  app.onError((error, exchange) => {
    if (error instanceof Refusal) return exchange.json({ error: error.message, ...error.coded }, error.status as 400);
    console.error(`${exchange.req.method} ${exchange.req.path} failed`, error);
    return exchange.json({ error: refusals.serverFault }, 500);
  });

  /** One that the keeper hasn't named. It must be on this machine, or any visitor could have him trust a stranger's word. */
  function lookForProxy({ socket, headers }: IncomingMessage): void {
    const address = networkAddress(socket.remoteAddress ?? '') ?? '';
    if (!headers['x-forwarded-for'] || settings.proxies.includes(address) || !isOnThisMachine(address)) return;
    server.off('request', lookForProxy);
    console.log(
      `Players come through a proxy at ${address}, and all count as one. Add --proxy ${address}, as docs/hosting.md says.`,
    );
  }

  const server = createServer({ requireHostHeader: false });
  server.maxHeadersCount = MOST_HEADERS;
  // On this machine anything may be a proxy, named or not.
  boundConnections(server, (address) => isLoopback(address) || settings.proxies.includes(address));
  const hearing = new Hearing(server, (address) => settings.proxies.includes(address));
  // The process's own `Request` and `Response` stay as they are: a test's client lives in it too.
  const serve = getRequestListener(app.fetch, { overrideGlobalObjects: false });
  const visit = oneByOne(
    (request, response) => hearing.visit(request, response, addressOf(request), serve),
    (request) => bodyRoom.holdFor(addressOf(request)),
  );
  // Else Node answers some by itself, however many come.
  for (const event of ['request', 'checkContinue', 'checkExpectation']) server.on(event, visit);
  server.on('request', lookForProxy);
  server.on('upgrade', (request, socket, head) => {
    const { headers, url } = request;
    if (hasMostHeaders(request)) return void socket.destroy();
    socket.on('error', () => {});
    if (url === '/ws' && isOwnHost(headers, settings)) {
      const refusal = isAllowedOrigin(headers, settings) ? null : refusals.foreignOrigin;
      const address = addressOf(request);
      return hearing.play(socket, address, () => guests.admit(request, socket, head, address, refusal));
    }
    socket.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n', () => socket.destroy());
  });

  /** Who has asked for something is answered, and who is still speaking is not heard out. */
  async function close(): Promise<void> {
    server.close(() => worlds.close());
    server.closeIdleConnections();
    const answered = [...visits.values()].map(({ incoming, outgoing }) => {
      if (!incoming.complete) incoming.destroy();
      return outgoing.closed || once(outgoing, 'close');
    });
    if (answered.length > 0)
      await Promise.race([Promise.allSettled(answered), setTimeout(LONGEST_FAREWELL_MS, null, { ref: false })]);
    server.closeAllConnections();
    guests.close();
  }

  worlds.on('message', (message: ToDoor) => {
    if ('words' in message) {
      guests.tell(message.words);
      Atomics.add(taken, 0, 1);
    } else if ('haveHeard' in message) guests.goOn();
    else if ('isClosing' in message) void close();
    else {
      const visit = visits.get(message.id);
      if ('isBegun' in message) visit?.begin();
      else if ('answer' in message) visit?.answer(message.answer);
      else if (visit)
        void readBody(visit.incoming, message.mostBytes).then((body) => {
          // Handed over, and not copied, unless it is one of many in a buffer.
          const isAlone = typeof body !== 'string' && body.length === body.buffer.byteLength;
          worlds.postMessage({ id: message.id, body } satisfies FromDoor, isAlone ? [body.buffer as ArrayBuffer] : []);
        });
    }
  });
  once(server.listen(settings.port, settings.host, MOST_OUTSIDE), 'listening').then(
    () => say({ isOpenAt: server.address() as AddressInfo }),
    (error) => say({ error }),
  );
}
