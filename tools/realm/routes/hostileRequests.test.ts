import { once } from 'node:events';
import fs, { mkdirSync, mkdtempSync, realpathSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { type OutgoingHttpHeaders, request } from 'node:http';
import { syncBuiltinESMExports } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { createServer } from 'vite';
import { afterAll, beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { refusals } from '../../../src/game/session/api/refusals';
import { WIRE_VERSION } from '../../../src/game/session/version';
import { markOf } from '../../art/pipeline/contentMarks';
import { besideRealm } from '../devServer';
import { type TestCharacter, type TestRealm, testRealm } from '../testRealm';
import { Bounds } from './bounds';
import type { Route } from './route';
import { allRoutes } from './router';

const FRIEND = 'https://friend.example';
const OPEN =
  `GET status, GET realms, GET maps/public, GET maps/:id, GET editor/assets/:sha256, GET project-stats, GET releases, GET leaderboard, GET arena/leaderboard, GET battleground/leaderboard, GET deeds/rarity, GET public/characters/:name/sheet,
  GET account/email/confirm, POST site-presence, POST perf-report, POST register, POST login, POST password/forgot, POST password/reset,
  POST auth/apple, POST auth/apple/new, POST auth/apple/link, POST desktop-login/exchange,
  POST auth/discord/start, GET auth/discord/callback, POST auth/discord/exchange, POST auth/discord/native/exchange,
  POST auth/discord/new, POST auth/discord/link, GET auth/github/callback, GET stand-ins/discord, GET stand-ins/discord/posts, GET stand-ins/github,
  POST desktop-wallet/open, POST desktop-wallet/challenge, POST desktop-wallet/complete, GET stand-ins/card.js,
  POST stand-ins/card/show, POST stand-ins/card/pay, POST stand-ins/chain/send`.split(/,\s+/);

/** A project's folder: the built game and the realm's data side by side. A Mac has it behind a link. */
const project = realpathSync.native(mkdtempSync(join(tmpdir(), 'project-')));
const data = join(project, 'kept (1)');
let realm: TestRealm;
let victim: TestCharacter;
let rogue: TestCharacter;

beforeAll(async () => {
  const site = join(project, 'dist');
  mkdirSync(site);
  for (const file of [
    'dist/index.html',
    'dist/play.html',
    'dist/wiki.html',
    'dist/tune.ogg',
    'dist/first.js',
    'dist/first.js.br',
    'dist/.env',
    'notes.txt',
  ])
    writeFileSync(join(project, file), `This is ${file}`);
  realm = await testRealm({ site, data, standIns: true, allowedOrigins: [FRIEND], publicUrl: 'https://play.example' });
  victim = realm.addCharacter('Victim');
  rogue = realm.addCharacter('Rogue');
  realm.store.accounts.setEmail(victim.accountId, 'victim@example.org');
});
beforeEach(() => realm.advance(15 * 60_000));
afterAll(async () => {
  await realm.stop();
  rmSync(project, { recursive: true });
});

interface Sent {
  body?: unknown;
  headers?: OutgoingHttpHeaders;
  token?: string;
  to?: string;
}

/** Not `fetch`, which tidies paths and keeps some headers to itself. A text as `body` is sent as it stands. */
function send(line: string, { body, headers, token, to = realm.url }: Sent = {}) {
  const [method, path] = line.split(' ');
  const payload = typeof body === 'string' ? body : (JSON.stringify(body) ?? '');
  const all = {
    'Content-Length': Buffer.byteLength(payload),
    ...(token && { Authorization: `Bearer ${token}` }),
    ...headers,
  };
  return new Promise<{ status?: number; headers: OutgoingHttpHeaders; bytes: Buffer; text: string }>(
    (resolve, reject) => {
      const outgoing = request(to, { method, path, headers: all, agent: false }, async (response) => {
        const bytes = Buffer.concat(await response.toArray());
        resolve({ status: response.statusCode, headers: response.headers, bytes, text: bytes.toString() });
      });
      outgoing.on('error', reject).end(payload);
    },
  );
}

function everythingStored(): string {
  const { db } = realm.store;
  const tables = db.all<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table'");
  return JSON.stringify(tables.map(({ name }) => db.all(`SELECT * FROM ${name}`)));
}

it('answers 401 on every route that is not meant to be open', async () => {
  const routes = allRoutes({ standIns: true });
  const names = (open: boolean) =>
    routes.filter((route) => route.open === open).map(({ method, path }) => `${method} ${path}`);
  expect(names(true).sort()).toEqual(OPEN.toSorted());
  for (const name of names(false)) {
    const line = name.replace(' ', ' /api/').replace(':id', String(victim.characterId));
    for (const token of [undefined, 'f'.repeat(64)])
      expect((await send(line, { token, body: {} })).status, line).toBe(401);
  }
});

it('refuses a body of the wrong shape on every route that reads one, and nothing changes', async () => {
  const before = everythingStored();
  const deep = `${'['.repeat(5000)}${']'.repeat(5000)}`;
  for (const { method, path, body: schema } of allRoutes({ standIns: true })) {
    if (!schema) continue;
    const line = `${method} /api/${path.replace(':id', String(rogue.characterId))}`;
    const entries: Record<string, { type: string }> = Reflect.get(schema, 'entries');
    const fields = Object.keys(entries);
    const isSwitch = fields.every((field) => entries[field].type === 'boolean');
    const each = (json: string) => `{${fields.map((field) => `"${field}":${json}`).join()}}`;
    realm.advance(60_000);
    for (const body of [
      '',
      'null',
      '[]',
      '{"a":',
      deep,
      each(isSwitch ? '1' : 'true'),
      each('1e999'),
      each('[[]]'),
      each('"a\\u0000b"'),
    ]) {
      const { status, text } = await send(line, { body, token: rogue.token });
      expect([status, text], `${line} ${body.slice(0, 80)}`).toEqual([400, `{"error":"${refusals.invalidRequest}"}`]);
    }
  }
  expect(everythingStored()).toBe(before);
});

it('refuses each of these, and nothing changes', async () => {
  const before = everythingStored();
  const { token } = rogue;
  const theirs = `/api/characters/${victim.characterId}`;
  const cases: [line: string, Sent, status: number, text: string][] = [
    [`DELETE ${theirs}`, { token, body: { name: 'Victim' } }, 404, refusals.characterNotFound],
    [`POST ${theirs}/appearance`, { token, body: { helmHidden: true } }, 404, refusals.characterNotFound],
    ['DELETE /api/characters/1%20OR%201=1', { token, body: { name: 'Victim' } }, 404, refusals.characterNotFound],
    ["GET /api/public/characters/'%20OR%20''='/sheet", {}, 404, refusals.characterNotFound],
    ['GET /api/public/characters/Victim%00/sheet', {}, 404, refusals.characterNotFound],
    [
      'POST /api/characters',
      { token, body: '{"__proto__":{"name":"Sly","class":"mage"}}' },
      400,
      refusals.invalidRequest,
    ],
    ['POST /api/characters', { token, body: { name: 'Sly', class: 'constructor' } }, 400, refusals.invalidClass],
    ['POST /api/login', { body: { username: 'x'.repeat(20_000) } }, 413, refusals.requestTooLarge],
    ['POST /api/password/reset', { body: { token: victim.token, password: 'mine now' } }, 400, refusals.invalidLink],
    [`GET /api/account/email/confirm?token=${victim.token}`, {}, 400, refusals.invalidLink],
    ['POST /api/logout', { token, headers: { Origin: 'https://evil.example' } }, 403, refusals.foreignOrigin],
    ['POST /api/logout', { token, headers: { Origin: 'null' } }, 403, refusals.foreignOrigin],
    [
      'GET /api/status',
      { headers: { Host: 'evil.example', Origin: 'http://evil.example' } },
      403,
      refusals.unknownHost,
    ],
  ];
  for (const [line, sent, status, error] of cases)
    expect(await send(line, sent), line).toMatchObject({ status, text: JSON.stringify({ error }) });
  expect(everythingStored()).toBe(before);
  expect(realm.lines).toEqual([]);
});

it('hands out no file beyond the built game', async () => {
  const ways = ['/../', '/..%2f', '/%2e%2e/', '/%2e%2e%2f', '/..%5c', '/x/../../', `/${project}/`];
  const paths = ways.flatMap((way) => [`${way}notes.txt`, `${way}kept%20(1)/realm.sqlite`]);
  for (const path of [...paths, '/.env', '/%00', '/%', '/api/nothing'])
    expect([400, 404], path).toContain((await send(`GET ${path}`)).status);
});

it('answers its own page, an allowed one and the desktop shell', async () => {
  for (const origin of [realm.url, 'https://play.example', FRIEND, 'app://rezirezuvedezorad']) {
    const asked = await send('OPTIONS /api/account', {
      headers: { Origin: origin, 'Access-Control-Request-Method': 'GET' },
    });
    const answered = await send('GET /api/account', { headers: { Origin: origin } });
    expect([asked.status, answered.status]).toEqual([204, 401]);
    for (const { headers } of [asked, answered]) expect(headers['access-control-allow-origin']).toBe(origin);
  }
});

it('goes by an address and the name that its keeper has given it, whoever it is open to', async () => {
  const answers = async (Host: string) => (await send('GET /api/status', { headers: { Host } })).status;
  for (const host of [
    '127.0.0.1:1',
    '192.168.1.7',
    '[::1]:80',
    '[fe80::1]',
    'localhost:5173',
    'a.localhost',
    'play.example',
  ])
    expect(await answers(host), host).toBe(200);
  for (const host of ['mypc.local', '127.0.0.1.evil.example', 'localhost.evil.example', 'play.example.'])
    expect(await answers(host), host).toBe(403);
  // A person who has opened it reads what to do.
  const { text } = await send('GET /', { headers: { Host: 'mypc.local', Accept: 'text/html' } });
  expect(text).toContain(refusals.unknownHost);
});

it('believes no header about who is calling or where a link leads, and says so once', async () => {
  const said = vi.spyOn(console, 'log').mockImplementation(() => {});
  const forgot = (username: string, n: number) =>
    send('POST /api/password/forgot', {
      body: { username },
      headers: { Host: 'localhost:1', 'X-Forwarded-For': `10.0.0.${n}` },
    });
  await forgot('Victim_account', 0);
  expect(realm.linkMailedTo('victim@example.org')).toMatch(/^https:\/\/play\.example\/\?reset=[0-9a-f]{64}$/);
  // This machine may call more often than others, since a proxy on it may speak for all.
  const rest = await Promise.all(Array.from({ length: 25 * 20 - 1 }, (_, n) => forgot('Nobody', n % 250)));
  expect(new Set(rest.map(({ status }) => status))).toEqual(new Set([200]));
  const { status, text } = await forgot('Nobody', 20);
  expect([status, JSON.parse(text)]).toMatchObject([
    429,
    { code: 'rate_limit.exceeded', params: { retryAfterSeconds: 60 } },
  ]);
  expect(said.mock.calls).toEqual([[expect.stringContaining('--proxy 127.0.0.1')]]);
  said.mockRestore();
  // That keeps nobody from signing in.
  expect((await send('POST /api/login', { body: { username: 'Nobody', password: 'a guess' } })).status).toBe(401);

  for (const visitorId of ['a', 'b', 'a']) await send('POST /api/site-presence', { body: { visitorId, page: 'home' } });
  expect([...realm.running.openPages.visitorsByPage()]).toEqual([['home', 2]]);
});

it('counts the calls of each account, and all that come from a household', async () => {
  const statusOf = async (token: string) => (await send('GET /api/account', { token })).status;
  let calls = 0;
  while (calls < 500 && (await statusOf(rogue.token)) !== 429) calls++;
  expect([calls, await statusOf(victim.token)]).toEqual([120, 200]);
  let minutes = 0;
  const bounds = new Bounds(() => minutes * 60_000);
  const isAdmitted = (admit: () => void) => {
    try {
      admit();
      return true;
    } catch {
      return false;
    }
  };
  // Also those that come to nothing.
  const admitted = Array.from({ length: 1300 }, (_, n) => isAdmitted(() => bounds.admitCaller(`2001:db8::${n}`)));
  expect(admitted.lastIndexOf(true)).toBe(1199);

  const register = allRoutes({ standIns: false }).find(({ path }) => path === 'register') as Route;
  const tries = Array(70).fill(() => bounds.admitCall(register, '10.0.0.1', undefined));
  const accounts: number[] = [];
  for (; minutes < 24 * 60; minutes++) accounts.push(tries.filter(isAdmitted).length);
  expect([accounts.slice(0, 5), accounts.reduce((sum, each) => sum + each)]).toEqual([[60, 60, 60, 20, 0], 200]);
});

it('writes no letter and keeps no token for each call that asks for one', async () => {
  const { token, accountId } = victim;
  const written = () => realm.mail().length;
  const before = written();
  for (let n = 0; n < 15; n++) await send('GET /api/account/export', { token });
  expect(written() - before).toBe(10);
  realm.advance(60 * 60_000);
  for (let n = 0; n < 15; n++) await send('POST /api/password/forgot', { body: { username: 'victim_account' } });
  expect(written() - before).toBe(13);

  const address = '11111111111111111111111111111112';
  const ask = async () =>
    JSON.parse((await send('POST /api/wallet/challenge', { token, body: { address } })).text).nonce;
  const [first, second] = [await ask(), await ask()];
  const { tokens } = realm.store;
  expect([tokens.find('walletLink', first), tokens.find('walletLink', second)]).toMatchObject([
    undefined,
    { accountId },
  ]);
});

it('gives whoever calls from many places no more guesses than one, and never shuts an owner out of his home', () => {
  const { guesses } = realm.running;
  realm.store.accounts.noteSignIn(victim.accountId, '2001:db8:0:7::1');
  const tries = (guess: 'password' | 'code', address: string, most = 6) => {
    let admitted = 0;
    while (admitted < most && guesses.begin(guess, 'victim_ACCOUNT', address)) admitted++;
    return admitted;
  };
  const everywhere = (guess: 'password' | 'code', block: number) =>
    Array.from({ length: 30 }, (_, n) => tries(guess, `192.0.${block}.${n}`)).reduce((sum, each) => sum + each);
  expect([everywhere('code', 1), everywhere('password', 2)]).toEqual([20, 100]);
  // At home his device has another address each day.
  expect(tries('code', '2001:db8:0:7::2')).toBe(5);
  realm.advance(15 * 60_000);
  for (let quarter = 0; quarter < 30; quarter++) {
    expect(tries('password', '2001:db8:0:7::2')).toBe(5);
    realm.advance(15 * 60_000);
  }
  // Being right costs nothing.
  for (let n = 0; n < 30; n++) guesses.begin('code', 'Victim_account', '2001:db8:0:7::3')?.();
  expect([tries('code', '192.0.1.1'), tries('code', '2001:db8:0:7::3')]).toEqual([0, 5]);
});

it('serves the built game: compressed, by ranges, and once', async () => {
  const page = await send('GET /play', { headers: { 'Accept-Encoding': 'gzip' } });
  expect(gunzipSync(page.bytes).toString()).toBe('This is dist/play.html');
  const small = await send('GET /play', { headers: { 'Accept-Encoding': 'gzip, deflate, br, zstd' } });
  expect(brotliDecompressSync(small.bytes).toString()).toBe('This is dist/play.html');
  // A copy that the build has packed, until somebody puts something else in the file's place.
  const thorough = () => send('GET /first.js', { headers: { 'Accept-Encoding': 'br' } });
  expect((await thorough()).text).toBe('This is dist/first.js.br');
  utimesSync(join(project, 'dist/first.js'), new Date(), new Date(Date.now() + 60_000));
  expect(brotliDecompressSync((await thorough()).bytes).toString()).toBe('This is dist/first.js');
  expect((await send('GET /play/', { headers: { 'If-None-Match': page.headers.etag } })).status).toBe(304);
  expect((await send('GET /?reset=1')).text).toBe('This is dist/index.html');
  for (const path of ['/wiki', '/wiki/', '/wiki/quests', '/wiki/no/such?page'])
    expect((await send(`GET ${path}`)).text).toBe('This is dist/wiki.html');
  for (const path of ['/wikipedia', '/wikis/quests', '/no.js']) expect((await send(`GET ${path}`)).status).toBe(404);
  const tune = await send('GET /tune.ogg');
  const ranges: [headers: OutgoingHttpHeaders, status: number, text: string][] = [
    [{ Range: 'bytes=8-11' }, 206, 'dist'],
    [{ Range: 'bytes=-3', 'If-Range': tune.headers.etag }, 206, 'ogg'],
    [{ Range: 'bytes=8-', 'If-Range': '"another"' }, 200, tune.text],
    [{ Range: 'bytes=999-' }, 416, ''],
  ];
  for (const [headers, status, text] of ranges)
    expect(await send('GET /tune.ogg', { headers }), headers.Range as string).toMatchObject({ status, text });
  // An old page's address may lead to newer content by now.
  const mark = markOf(tune.bytes);
  for (const [query, kept] of [
    [`?v=${mark}`, true],
    ['?v=000000', false],
    ['?v=', false],
    ['', false],
  ] as const)
    expect((await send(`GET /tune.ogg${query}`)).headers['cache-control']?.includes('immutable'), query).toBe(kept);
});

it('completes the address of the picture that chat programs show with a link, and no other', async () => {
  const page = (site: string) =>
    `<meta property="og:image" content="${site}/logo.png"><meta property="og:url" content="/"><img src="/logo.png">`;
  writeFileSync(join(project, 'dist/shared.html'), page(''));
  const packed = await send('GET /shared', { headers: { 'Accept-Encoding': 'gzip' } });
  const sent = [(await send('GET /shared')).text, gunzipSync(packed.bytes).toString()];
  expect(sent).toEqual([page('https://play.example'), page('https://play.example')]);
});

it('sends a file as it is when there is no room to pack it, or somebody has cleared what was packed', async () => {
  const encodingOf = async (path: string) => {
    const { headers, text } = await send(`GET ${path}`, { headers: { 'Accept-Encoding': 'gzip' } });
    return headers['content-encoding'] ?? text;
  };
  const disk = vi.spyOn(fs, 'statfsSync').mockReturnValue({ blocks: 1e6, bavail: 1000, bsize: 4096 } as fs.StatsFs);
  syncBuiltinESMExports();
  const onFullDisk = await encodingOf('/wiki');
  disk.mockRestore();
  syncBuiltinESMExports();
  const later = await encodingOf('/wiki');
  rmSync(join(data, 'packed'), { recursive: true });
  expect([onFullDisk, later, await encodingOf('/wiki')]).toEqual([
    'This is dist/wiki.html',
    'gzip',
    'This is dist/wiki.html',
  ]);
});

it("behind the dev server it is reached, and its data isn't", async () => {
  const server = { ...besideRealm(realm.url, data), host: '127.0.0.1', port: 0 };
  const dev = await createServer({
    configFile: false,
    root: project,
    logLevel: 'silent',
    server,
    optimizeDeps: { noDiscovery: true },
  });
  onTestFinished(() => dev.close());
  await dev.listen();
  const to = new URL(dev.resolvedUrls?.local[0] ?? '').origin;
  expect((await send('GET /api/account', { to, token: rogue.token, headers: { Origin: to } })).status).toBe(200);
  expect((await send('GET /notes.txt', { to })).status).toBe(200);

  // It says who is calling, and what a page writes about that itself is of no use.
  await realm.restart({ proxies: ['127.0.0.1'] });
  const [blocked, open] = ['192.0.2.7', '192.0.2.8'];
  realm.store.addresses.block(blocked, victim.accountId, '', null);
  const outcomes = async (through: string, address: string) => {
    const headers = { 'X-Forwarded-For': address };
    const login = await send('POST /api/login', { to: through, headers, body: { username: 'Nobody', password: 'x' } });
    const socket = new WebSocket(`${through.replace('http', 'ws')}/ws`, { headers });
    const hello = { t: 'hello', token: 'x', character: 1, seed: '', profile: 'qel-classic', resume: false };
    socket.on('open', () => socket.send(JSON.stringify({ ...hello, version: WIRE_VERSION })));
    const [farewell] = await once(socket, 'message');
    return [JSON.parse(login.text).error, JSON.parse(String(farewell)).reason];
  };
  const strangers = [refusals.invalidCredentials, refusals.notAuthenticated];
  expect(await outcomes(realm.url, `${open}, ${blocked}`)).toEqual([refusals.rejected, refusals.rejected]);
  expect(await outcomes(realm.url, `${blocked}, ${open}`)).toEqual(strangers);
  expect(await outcomes(to, blocked)).toEqual(strangers);

  writeFileSync(join(data, 'letter.txt'), 'A link');
  for (const file of ['realm.sqlite', 'realm.sqlite-wal', 'letter.txt', 'letter.txt?raw', 'letter.txt?import&raw']) {
    for (const folder of ['/kept%20(1)', `/@fs${pathToFileURL(data).pathname}`])
      expect((await send(`GET ${folder}/${file}`, { to })).status, `${folder}/${file}`).toBe(403);
  }
});
