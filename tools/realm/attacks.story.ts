// What a hostile outsider does to a realm while twenty players walk and fight in it. None of it may stop the world.
import { execFile, fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { request } from 'node:http';
import { connect, type Socket } from 'node:net';
import { networkInterfaces } from 'node:os';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { SECOND_PROFILE } from '../../src/game/content/shared/profileClasses';
import { buildPerfReport } from '../../src/game/perf/report/perfReport';
import { snapshotOf } from '../../src/game/perf/testSnapshot';
import { coresAtHand, keepTo } from '../bench/cores';
import { emptyRecords, largestMap, largestModel, modelFile } from './maps/testBodies';
import { type Entrant, TestGuest } from './testGuests';
import type { Besieged, SiegeReport } from './testSiege';

/** Between two ticks, in milliseconds, unless a quiet stretch has longer ones too: other work on the machine. */
const LONGEST_PAUSE = 100;
const QUIET_MS = 10_000;
/** An attack that is over sooner is watched for so long all the same. */
const LEAST_MS = 5000;
/** No player may notice that another household floods the realm. */
const LONGEST_SILENCE = 500;
/** As a small rented server has. The players and whoever attacks take the others. */
const REALM_CORES = Number(process.env.REALM_CORES ?? 0);
/** Of this machine, but not its own: what calls from there is no proxy, and so a household like others. */
const OUTSIDE = Object.values(networkInterfaces())
  .flat()
  .find((each) => each?.family === 'IPv4' && !each.internal)?.address;
/** Nearly as many as a household may have. */
const CONNECTIONS = 290;
const PLAY = [
  'GET /ws HTTP/1.1',
  'Connection: Upgrade',
  'Upgrade: websocket',
  'Sec-WebSocket-Version: 13',
  // What a browser makes up for each socket.
  `Sec-WebSocket-Key: ${Buffer.alloc(16).toString('base64')}`,
  '\r\n',
].join('\r\n');
const EMPTY_FRAME = Buffer.from([0x81, 0x80, 0, 0, 0, 0]);
const GOODBYE = Buffer.from([0x88, 0x80, 0, 0, 0, 0]);

interface Sent {
  token?: string;
  body?: string | Buffer;
  headers?: Record<string, string>;
  /** Another of this machine's own addresses: anything from 127.0.0.1 to 127.255.255.254. */
  from?: string;
}

/** Answers the status, or 0 when the connection was cut. */
function send({ url }: Besieged, line: string, { token, body = '', headers, from }: Sent = {}): Promise<number> {
  const [method, path] = line.split(' ');
  const all = { 'Content-Length': Buffer.byteLength(body), ...(token && { Authorization: `Bearer ${token}` }) };
  return new Promise((resolve) => {
    const options = { method, path, headers: { ...all, ...headers }, agent: false, localAddress: from };
    const outgoing = request(url, options, (response) => {
      response.resume().on('close', () => resolve(response.statusCode ?? 0));
    });
    outgoing.on('error', () => resolve(0)).end(body);
  });
}

/** One after the other, as fast as they are answered. */
async function inTurn(times: number, each: (index: number) => Promise<unknown>): Promise<void> {
  for (let index = 0; index < times; index++) await each(index);
}

/** Uploads a model, and answers its address. */
async function shareModel(realm: Besieged): Promise<string> {
  const model = largestModel();
  await send(realm, 'POST /api/editor/assets?name=Tower', { token: realm.strangers[0].token, body: model });
  return `GET /api/editor/assets/${createHash('sha256').update(model).digest('hex')}`;
}

/** From one of fifty households, as a proxy would say. */
const calledFrom = (n: number): string => `X-Forwarded-For: 10.0.4.${n % 50}`;

/** Asks, and then neither reads nor hangs up. */
function dangle({ url }: Besieged, line: string, body = ''): Socket {
  const { hostname, port, host } = new URL(url);
  const socket = connect(Number(port), hostname).on('error', () => {});
  socket.pause().write(`${line} HTTP/1.1\r\nHost: ${host}\r\n${body ? '' : '\r\n'}${body}`);
  return socket;
}

/** As fast as it is read, and until the connection is cut. Whoever is cut off comes back. */
async function pour(
  { url }: Besieged,
  head: string,
  more: string | Buffer,
  connections = 10,
  localAddress?: string,
): Promise<void> {
  const { hostname, port, host } = new URL(url);
  const end = performance.now() + LEAST_MS;
  const keepOn = async () => {
    while (performance.now() < end) {
      const options = { port: Number(port), host: hostname, localAddress, allowHalfOpen: true };
      const socket = connect(options).on('error', () => {});
      socket.resume().write(head.replace('\r\n', `\r\nHost: ${host}\r\n`));
      while (!socket.destroyed && performance.now() < end) {
        if (!socket.write(more)) await new Promise((goOn) => socket.once('drain', goOn).once('close', goOn));
      }
      socket.destroy();
    }
  };
  await Promise.all(Array.from({ length: connections }, keepOn));
}

/** All at once, from one household. */
function enterAll({ url }: Besieged, people: readonly Entrant[], household: string): Promise<TestGuest[]> {
  return Promise.all(people.map((who) => TestGuest.enter(url, who, household)));
}

/** In a process of its own, since whoever floods is busy himself. His second call is timed, which loads nothing any more. */
const ANOTHER = `
  const headers = { 'X-Forwarded-For': '10.0.7.2' };
  const ask = () =>
    new Promise((done) => http.get(process.argv[1], { agent: false, headers }, (answer) => answer.resume().on('close', done)));
  ask().then(async () => {
    const start = performance.now();
    await ask();
    console.log(performance.now() - start);
  });`;

/** Who comes anew is answered at once, however many others wait. */
async function besideAnother({ url }: Besieged, flood: Promise<unknown>): Promise<void> {
  await setTimeout(LEAST_MS / 2);
  const { stdout: waited } = await promisify(execFile)(process.execPath, ['-e', ANOTHER, `${url}/nothing`]);
  await flood;
  expect(Number(waited)).toBeLessThan(LONGEST_SILENCE);
}

const asking = (path: string) => `GET ${path} HTTP/1.1\r\nHost: 127.1\r\n`;

/** What one household sends on all the connections that it may have: how each begins, and how it goes on. */
const floods: Record<string, [head: string, more: string | Buffer]> = {
  'requests that expect something': ['', `${asking('/nothing')}Expect: nothing\r\n\r\n`.repeat(1500)],
  'requests to no host': ['', 'GET /nothing HTTP/1.1\r\n\r\n'.repeat(2000)],
  'what is no request': ['', '\0'.repeat(50_000)],
  'thousands of headers': ['', `${asking('/nothing')}${'a:\r\n'.repeat(3900)}\r\n`],
  'paths of slashes': ['', `${asking(`/desktop-updates${'/'.repeat(15_000)}x`)}\r\n`],
  'bodies in crumbs': ['POST /nothing HTTP/1.1\r\nTransfer-Encoding: chunked\r\n\r\n', '1\r\n \r\n'.repeat(10_000)],
  'frames of nothing': [PLAY, Buffer.concat(Array(10_000).fill(EMPTY_FRAME))],
  'words after a goodbye': [PLAY, Buffer.concat([GOODBYE, Buffer.alloc(10_000)])],
};

/** Each is over when it has done its worst. */
const attacks: Record<string, (realm: Besieged) => Promise<unknown>> = {
  ...Object.fromEntries(
    Object.entries(floods).map(([what, [head, more]]) => [
      `a household of ${CONNECTIONS} connections: ${what}`,
      (realm: Besieged) => besideAnother(realm, pour(realm, head, more, CONNECTIONS, OUTSIDE)),
    ]),
  ),

  'megabytes of empty records in place of a map': (realm) =>
    inTurn(20, (n) => {
      const body = `{"doc":${emptyRecords(5e6)}}`;
      return send(realm, 'POST /api/maps', { token: realm.strangers[n % 10].token, body });
    }),

  'megabytes of empty records in a bug report': (realm) =>
    inTurn(20, (n) => {
      const body = `{"description":"It is slow","meta":${emptyRecords(8e6)}}`;
      return send(realm, 'POST /api/bug-reports', { token: realm.strangers[n % 10].token, body });
    }),

  'performance reports of empty records': (realm) =>
    inTurn(60, () => send(realm, 'POST /api/perf-report', { body: `{"rawSummary":${emptyRecords(260_000)}}` })),

  'performance reports that would fill the disk, from ten households': (realm) => {
    const settings = { get: () => 3 } as unknown as Parameters<typeof buildPerfReport>[1];
    const report = buildPerfReport(snapshotOf(20), settings, 'tab', null, null);
    const body = JSON.stringify({ ...report, rawSummary: { text: 'x'.repeat(250_000) } });
    const send60 = (n: number) =>
      inTurn(60, () => send(realm, 'POST /api/perf-report', { body, from: `127.0.3.${n}` }));
    return Promise.all(Array.from({ length: 10 }, (_, n) => send60(n + 1)));
  },

  'models that are described at length': (realm) =>
    inTurn(20, (n) => {
      const nodes = Array(2.7e6).fill({});
      const body = modelFile({ asset: { version: '2.0' }, nodes }, 4);
      return send(realm, 'POST /api/editor/assets', { token: realm.strangers[n % 10].token, body });
    }),

  'the largest maps, saved and read and copied': async (realm) => {
    const map = largestMap();
    await Promise.all(
      realm.strangers.map(async ({ token }, n) => {
        for (let saved = 0; saved < 3; saved++) await send(realm, 'POST /api/maps', { token, body: map });
        for (let read = 0; read < 10; read++) await send(realm, `GET /api/maps/${3 * n + 1}`, { token });
        await send(realm, `POST /api/maps/${3 * n + 1}/fork`, { token, body: '{}' });
      }),
    );
  },

  'the largest models, uploaded at once': (realm) =>
    Promise.all(
      realm.strangers.map(({ token }, n) =>
        inTurn(2, (m) => send(realm, 'POST /api/editor/assets', { token, body: largestModel(16 + 4 * (2 * n + m)) })),
      ),
    ),

  'thousands of requests in each packet': (realm) => {
    const head = 'GET /nothing HTTP/1.1\r\n\r\n';
    return pour(realm, head, head.replace('\r\n', '\r\nHost: 127.1\r\n').repeat(2000));
  },

  'bodies in crumbs': (realm) =>
    pour(realm, 'POST /api/perf-report HTTP/1.1\r\nTransfer-Encoding: chunked\r\n\r\n', '1\r\n \r\n'.repeat(10_000)),

  'frames of nothing, without end': (realm) => pour(realm, PLAY, Buffer.concat(Array(10_000).fill(EMPTY_FRAME))),

  'a thousand downloads that nobody reads': async (realm) => {
    const line = await shareModel(realm);
    const sockets = Array.from({ length: 1000 }, (_, n) => dangle(realm, line, `${calledFrom(n)}\r\n\r\n`));
    await besideAnother(realm, setTimeout(LEAST_MS));
    for (const socket of sockets) socket.destroy();
  },

  'greetings without an account, from a hundred households': async ({ url }) => {
    const end = performance.now() + LEAST_MS;
    const greetOn = async (household: string) => {
      const nobody = { token: 'f'.repeat(64), characterId: 1 };
      while (performance.now() < end) await TestGuest.enter(url, nobody, household);
    };
    await Promise.all(Array.from({ length: 100 }, (_, n) => greetOn(`10.0.5.${n}`)));
  },

  'a hundred players who say all that they may, each from a household of his own': async ({ url, crowd }) => {
    const guests = await Promise.all(crowd.slice(0, 100).map((who, n) => TestGuest.enter(url, who, `10.0.6.${n}`)));
    const sayAll = (times: number) => {
      for (const guest of guests) for (let said = 0; said < times; said += 2) guest.run('sellAllJunk').run('tabTarget');
    };
    // At once what a socket may say at most, and then as fast as that is earned again.
    sayAll(220);
    for (let tenths = 0; tenths < LEAST_MS / 100; tenths++) {
      await setTimeout(100);
      sayAll(10);
    }
    for (const guest of guests) guest.leave();
    expect(guests.flatMap(({ refusal }) => refusal ?? [])).toEqual([]);
  },

  'a household that asks on a thousand connections through a proxy': async (realm) => {
    const end = performance.now() + LEAST_MS;
    const ask = (household: string) => send(realm, 'GET /nothing', { headers: { 'X-Forwarded-For': household } });
    const askOn = async () => {
      while (performance.now() < end) await ask('10.0.7.1');
    };
    await besideAnother(realm, Promise.all(Array.from({ length: 1000 }, askOn)));
  },

  'ten who read a model again and again': async (realm) => {
    const line = await shareModel(realm);
    const end = performance.now() + LEAST_MS;
    const readOn = async () => {
      while (performance.now() < end) await send(realm, line);
    };
    await Promise.all(Array.from({ length: 10 }, readOn));
  },

  'sixty uploads that never end': async (realm) => {
    const sockets = Array.from({ length: 60 }, (_, n) => {
      const { token } = realm.strangers[n % 10];
      const head = `Authorization: Bearer ${token}\r\nContent-Length: 8000000\r\n\r\n`;
      return dangle(realm, 'POST /api/editor/assets', head + 'x'.repeat(7e6));
    });
    await setTimeout(LEAST_MS);
    for (const socket of sockets) socket.destroy();
  },

  'hundreds of requests that lack their last sign, until all get it at once': async (realm) => {
    const body = JSON.stringify({ name: Array(5000).fill({}) });
    const sockets = Array.from({ length: CONNECTIONS }, (_, n) => {
      const head = `Authorization: Bearer ${realm.strangers[n % 10].token}\r\nContent-Length: ${body.length}\r\n\r\n`;
      return dangle(realm, 'POST /api/characters', head + body.slice(0, -1));
    });
    await setTimeout(LEAST_MS / 2);
    for (const socket of sockets) socket.write(body.slice(-1));
    await setTimeout(LEAST_MS / 2);
    for (const socket of sockets) socket.destroy();
  },

  'letters, challenges and links without end, in ten accounts': (realm) => {
    const asked = ['GET /api/account/export', 'POST /api/wallet/challenge', 'POST /api/desktop-wallet/create'];
    const body = JSON.stringify({ address: '1'.repeat(32), kind: 'link' });
    return Promise.all(
      realm.strangers.map(({ token }, n) =>
        inTurn(600, (call) => send(realm, asked[call % asked.length], { token, body, from: `127.0.1.${n}` })),
      ),
    );
  },

  'sign-ins from ten households, and calls without a token': (realm) => {
    const body = JSON.stringify({ username: 'Stranger0_account', password: 'a guess' });
    return Promise.all(
      realm.strangers.map(async (_, n) => {
        const from = `127.0.2.${n + 1}`;
        const guesses = Array.from({ length: 60 }, () => send(realm, 'POST /api/login', { body, from }));
        await inTurn(1500, () => send(realm, 'GET /api/account', { token: 'f'.repeat(64), from }));
        await Promise.all(guesses);
      }),
    );
  },

  'the first player of the second game': async ({ url, lancer }) => {
    const guest = await TestGuest.enter(url, lancer, '10.0.0.1', SECOND_PROFILE);
    await setTimeout(LEAST_MS);
    guest.leave();
    expect(guest.refusal).toBeNull();
  },

  'invitations without end, to nine who would rather group with each other': async (realm) => {
    const [pest, ...friends] = await enterAll(realm, realm.strangers, '10.0.0.2');
    const reached = new Set<TestGuest>();
    for (const friend of friends) {
      friend.onEvent = async (event) => {
        if (event.type !== 'partyInvite') return;
        if (event.fromPid !== pest.pid) reached.add(friend);
        // To read it and to find the button.
        await setTimeout(2000);
        friend.run(event.fromPid === pest.pid ? 'partyDecline' : 'partyAccept');
      };
    }
    const pairs = [0, 2, 4, 6].map((index) => friends.slice(index, index + 2));
    for (let tenths = 0; tenths < 200 && reached.size < pairs.length; tenths++) {
      for (const { pid } of friends) pest.run('partyInvite', pid);
      if (tenths % 10 === 9) for (const [one, other] of pairs) one.run('partyInvite', other.pid);
      await setTimeout(100);
    }
    for (const guest of [pest, ...friends]) guest.leave();
    expect(reached.size).toBe(pairs.length);
  },

  'a household that fills the realm and hangs up, again and again': async (realm) => {
    const end = performance.now() + 2 * LEAST_MS;
    while (performance.now() < end) {
      for (let index = 0; index < realm.crowd.length; index += 36) {
        const guests = await enterAll(realm, realm.crowd.slice(index, index + 36), '10.0.0.3');
        for (const guest of guests) guest.hangUp();
      }
      const newcomers = await enterAll(realm, realm.strangers, '10.0.0.4');
      expect(newcomers.flatMap(({ refusal }) => refusal ?? [])).toEqual([]);
      for (const newcomer of newcomers) newcomer.leave();
    }
  },
};

let child: ReturnType<typeof fork>;
let realm: Besieged;
let quiet: SiegeReport;

async function report(): Promise<SiegeReport> {
  child.send('report');
  const [answer] = await once(child, 'message');
  return answer;
}

const inWords = ({ ticks, pause, wholePause, silence, megabytes }: SiegeReport): string =>
  `${ticks} ticks, longest pause ${pause.toFixed()} ms (${wholePause.toFixed()} on this busy machine), ` +
  `players wait ${silence.toFixed()} ms, ${megabytes.toFixed()} MB`;

beforeAll(async () => {
  const cores = coresAtHand();
  const ofRealm = cores.splice(-REALM_CORES, REALM_CORES);
  if (REALM_CORES) keepTo(cores);
  child = fork(new URL('testSiege.ts', import.meta.url), { execArgv: ['--import', 'tsx'] });
  [realm] = await once(child, 'message');
  if (REALM_CORES) keepTo(ofRealm, child.pid);
  await setTimeout(QUIET_MS);
  await report();
  await setTimeout(QUIET_MS);
  quiet = await report();
  console.log(`quiet: ${inWords(quiet)}`);
});
afterAll(() => void child.disconnect());

it.each(Object.entries(attacks))('goes on under %s', async (name, attack) => {
  await report();
  await Promise.all([attack(realm), setTimeout(LEAST_MS)]);
  const seen = await report();
  console.log(`${name}: ${inWords(seen)}`);
  expect(seen.players).toBe(quiet.players);
  expect(seen.pause).toBeLessThanOrEqual(Math.max(LONGEST_PAUSE, quiet.pause));
  expect(seen.silence).toBeLessThanOrEqual(Math.max(LONGEST_SILENCE, 2 * quiet.silence));
  await expect.poll(async () => (await report()).openFiles).toBe(0);
});
