import { EventEmitter, once } from 'node:events';
import { createServer } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import { text } from 'node:stream/consumers';
import { setImmediate as nextRound } from 'node:timers/promises';
import type { Worker } from 'node:worker_threads';
import { expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameSession } from '../../../src/game/session/gameSession';
import { defaultSettings } from '../settings';
import { testRealm } from '../testRealm';
import { layTable, type Player, TestSocket } from '../wire/testClients';
import { BodyRoom, MOST_HELD } from './bodyRoom';
import { Doorway } from './doorway';
import { Hearing } from './hearing';
import { Queue } from './queue';
import { MOST_HEADERS, oneByOne, readBody } from './visitors';

const CUT = 'cut off';

it('hears out a slow line, and cuts off whoever asks for all at once, hides from where he calls or sends crumbs', async () => {
  const realm = await testRealm({ now: Date.now });
  onTestFinished(() => realm.stop());
  const { hostname, port } = new URL(realm.url);
  /** Answers the status that comes back. */
  const send = (text: string) =>
    new Promise<string>((resolve) => {
      let heard = '';
      const socket = connect(Number(port), hostname, () => socket.write(text)).on('error', () => {});
      socket.on('data', (data) => {
        heard += data;
        if (heard.includes('\r\n\r\n')) socket.end();
      });
      // Newer Nodes say by themselves that there are too many headers.
      socket.on('close', () => resolve(/(?<=^HTTP\/1.1 )(?!431)\d+/.exec(heard)?.[0] ?? CUT));
    });
  const head = (line: string) => `${line} HTTP/1.1\r\nHost: ${hostname}\r\n`;
  const inPieces = (bytes: number, count: number) =>
    `${head('POST /api/login')}Transfer-Encoding: chunked\r\n\r\n${`${bytes.toString(16)}\r\n${' '.repeat(bytes)}\r\n`.repeat(count)}0\r\n\r\n`;

  const asked = head('GET /api/status');
  const cases: [outcomes: string[], head: string][] = [
    [['200', '200', CUT], asked],
    [['200', '200', CUT], `${asked}Expect: 100-continue\r\n`],
    [['200', '200', CUT], `${asked}Expect: nothing\r\n`],
    [['200', '200', CUT], asked + 'a:\r\n'.repeat(400)],
    [[CUT, CUT, CUT], asked + 'a:\r\n'.repeat(MOST_HEADERS)],
  ];
  for (const [outcomes, each] of cases) {
    const answers = [1, 2, 1000].map((times) => send(`${each}\r\n`.repeat(times)));
    expect(await Promise.all(answers), each.slice(0, 99)).toEqual(outcomes);
  }
  const bodies = [inPieces(500, 30), inPieces(1, 50), inPieces(500, 200), inPieces(1, 5000)];
  expect(await Promise.all(bodies.map(send))).toEqual(['400', '400', '413', CUT]);
});

it('hears whoever comes through a proxy in turn, on however many connections a household calls', async () => {
  // Nobody is heard before all have spoken, however long that takes them.
  vi.useFakeTimers({ toFake: ['setImmediate', 'performance'] });
  const heard: string[] = [];
  const server = createServer();
  onTestFinished(() => {
    vi.useRealTimers();
    server.close().closeAllConnections();
  });
  const hearing = new Hearing(server, () => true);
  server.on('request', (request, response) => {
    const address = String(request.headers.from);
    hearing.visit(request, response, address, () => void heard.push(address));
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const sockets: Socket[] = [];
  for (const address of [...Array(20).fill('10.0.0.1'), '10.0.0.2']) {
    const caller = connect((server.address() as AddressInfo).port, '127.0.0.1');
    const [socket] = await once(server, 'connection');
    caller.write(`GET / HTTP/1.1\r\nHost: here\r\nFrom: ${address}\r\n\r\n`);
    sockets.push(socket);
  }
  while (sockets.some(({ bytesRead }) => bytesRead === 0)) await nextRound();
  expect(heard).toEqual([]);
  vi.runAllTimers();
  expect([heard.length, heard.indexOf('10.0.0.2') < 2]).toEqual([sockets.length, true]);
});

it('hears at once whoever plays, though nobody has a turn', async () => {
  const server = createServer();
  const hearing = new Hearing(server, () => false);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const caller = connect((server.address() as AddressInfo).port, '127.0.0.1');
  const [socket] = await once(server, 'connection');
  vi.useFakeTimers({ toFake: ['setImmediate'] });
  onTestFinished(() => {
    vi.useRealTimers();
    server.close().closeAllConnections();
  });
  hearing.play(socket, '10.0.0.1', () => ({ plays: true }));
  caller.write('GET / HTTP/1.1\r\nHost: here\r\n\r\n');
  await once(server, 'request');
});

it('hears what somebody has said before he stopped speaking', async () => {
  const server = createServer();
  new Hearing(server, () => false);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close().closeAllConnections());
  connect((server.address() as AddressInfo).port).end('POST / HTTP/1.0\r\nContent-Length: 5\r\n\r\nHello');
  const [request] = await once(server, 'request');
  expect(await text(request)).toBe('Hello');
});

it('waits for no body whose sender has gone before anybody asked for it', async () => {
  const server = createServer();
  const body = new Promise((resolve) => {
    const serve = oneByOne(
      (request) => request.on('close', () => resolve(readBody(request, 100))),
      () => new BodyRoom().holdFor('10.0.0.1'),
    );
    server.on('request', serve);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close());
  const socket = connect((server.address() as AddressInfo).port, '127.0.0.1');
  socket.write('POST / HTTP/1.1\r\nHost: here\r\nContent-Length: 50\r\n\r\nhalf of it', () => socket.destroy());
  expect(await body).toBe('brokenOff');
});

it('gives back the room of a body whose request was answered before anybody looked at it', async () => {
  const calls = new EventEmitter();
  const holding = { add: () => calls.emit('add'), release: () => void calls.emit('release') };
  const released = once(calls, 'release');
  const refuse = oneByOne(
    async (_, response) => {
      await once(calls, 'add');
      response.writeHead(400).end();
    },
    () => holding,
  );
  const server = createServer(refuse);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close().closeAllConnections());
  await fetch(`http://127.0.0.1:${(server.address() as AddressInfo).port}`, { method: 'POST', body: 'abc' });
  await released;
});

it('lets go of all that was still to be answered when its caller hangs up', async () => {
  const closed: unknown[] = [];
  const server = createServer();
  const asked = new Promise<void>((resolve) => {
    const serve = oneByOne(
      ({ url }, response) => {
        response.on('close', () => closed.push(url));
        if (url === '/second') resolve();
      },
      () => new BodyRoom().holdFor('10.0.0.1'),
    );
    server.on('request', serve);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close());
  const socket = connect((server.address() as AddressInfo).port, '127.0.0.1');
  for (const path of ['/first', '/second']) socket.write(`GET ${path} HTTP/1.1\r\nHost: here\r\n\r\n`);
  await asked;
  socket.destroy();
  await expect.poll(() => closed).toEqual(['/first', '/second']);
});

it('lets a household hold so much at once, others as well, and everybody sign in', () => {
  const room = new BodyRoom();
  const [first, second, signIn, other] = ['a', 'a', 'a', 'b'].map((address) => room.holdFor(address));
  expect([first.add(MOST_HELD.household), second.add(20e6)]).toEqual([true, false]);
  expect([signIn.add(100), other.add(20e6)]).toEqual([true, true]);
  first.release();
  expect(second.add(20e6)).toBe(true);
});

it('hears each household before it hears any for a second time', () => {
  const queue = new Queue<string>();
  for (const said of ['a1', 'a2', 'a3', 'b1', 'b2', 'c1']) queue.add(said[0], said);
  expect([queue.take(4), queue.take(4), queue.isEmpty]).toEqual([['a1', 'b1', 'c1', 'a2'], ['b2', 'a3'], true]);

  // Behind a proxy that nobody has named, all players are one. Were the rest copied each time, this would take a minute.
  for (let said = 0; said < 50_000; said++) queue.add('a', 'a1');
  while (!queue.isEmpty) queue.take(200);
});

it('answers what it has been asked before it closes', async () => {
  const house = new EventEmitter();
  const answer = async () => {
    house.emit('asked');
    await once(house, 'decided');
    return new Response('yes');
  };
  const plan = { settings: { ...defaultSettings, port: 0 }, folders: [], packedFiles: '' };
  const door = await Doorway.open(
    plan,
    () => Date.now(),
    { answer, greet() {} },
    () => {},
  );
  const answered = fetch(`http://127.0.0.1:${door.address.port}/api/status`);
  await once(house, 'asked');
  const closed = door.close();
  house.emit('decided');
  expect(await (await answered).text()).toBe('yes');
  await closed;
});

it('is followed by another door when its thread fails, and who plays comes back', async () => {
  const threads: Worker[] = [];
  const note = (thread: Worker) => void threads.push(thread);
  process.on('worker', note);
  vi.stubGlobal('WebSocket', WebSocket);
  const realm = await testRealm({ byHand: false });
  const { token, characterId } = realm.addCharacter('Ada');
  const session = new GameSession(token, characterId, 'warrior', realm.url);
  onTestFinished(async () => {
    session.close();
    await realm.stop();
    process.off('worker', note);
    vi.unstubAllGlobals();
  });
  const isBack = new Promise<void>((resolve) => {
    session.onReconnected = resolve;
  });
  await expect.poll(() => session.connected).toBe(true);
  const pid = realm.live.pidOf(characterId);
  await threads[0].terminate();
  await isBack;
  expect([realm.live.pidOf(characterId), (await fetch(`${realm.url}/api/status`)).status]).toEqual([pid, 200]);
});

it('lets twenty friends of one household back in who have lost their line together', async () => {
  const table = await layTable({ proxies: ['127.0.0.1'] });
  onTestFinished(() => {
    TestSocket.address = '';
  });
  TestSocket.address = '192.0.2.7';
  const friends: Player[] = [];
  for (let index = 0; index < 20; index++) friends.push(await table.join(`Friend${index}`));
  for (const { socket } of friends) {
    // Nothing of it reaches the realm.
    socket.close = () => {};
    socket.onclose?.({} as never);
  }
  for (let second = 0; second < 10; second++) {
    vi.advanceTimersByTime(1000);
    await table.step();
  }
  expect(friends.map(({ reports: [, ...then] }) => then)).toEqual(friends.map(() => ['back']));
});
