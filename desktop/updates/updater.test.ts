// The real updater against a feed on this machine. Only installing is written down instead of done.
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import type { HandClock } from '../standIn/clock';
import { createLocalUpdater } from '../standIn/localUpdater';
import { ModelPlatform } from '../standIn/modelPlatform';
import type { RecordedPage } from '../standIn/modelWindow';
import { startShell } from '../startShell';

const program = Buffer.alloc(300_000, 'a program');
const files = new Map<string, Buffer | string>();
const asked: string[] = [];
const server = createServer((request, response) => {
  // Each system asks for a feed of its own, such as `dev-mac.yml`.
  const path = new URL(request.url ?? '', 'http://x').pathname.replace(/-[\w-]+(?=\.yml$)/, '');
  asked.push(path);
  const file = files.get(path);
  response.writeHead(file ? 200 : 404).end(file);
});
const folder = mkdtempSync(join(tmpdir(), 'updates-'));
let origin = '';
beforeAll(async () => {
  vi.stubEnv('APPIMAGE', join(folder, 'old.AppImage'));
  await once(server.listen(0, '127.0.0.1'), 'listening');
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterEach(() => void asked.splice(0));
afterAll(() => {
  vi.unstubAllEnvs();
  server.close();
  rmSync(folder, { recursive: true, force: true });
});

function publish(stampedFor: string, offered = program): void {
  const sha512 = createHash('sha512').update(program).digest('base64');
  const feed = `version: 9.9.9
files:
  - url: Ostravel.AppImage
    sha512: ${sha512}
    size: ${program.length}
releaseDate: '2027-01-01T00:00:00.000Z'
ostravelApiOrigin: ${stampedFor}
`;
  files.set('/desktop-updates/dev.yml', feed);
  files.set('/desktop-updates/Ostravel.AppImage', offered);
}

function start(distribution = 'website') {
  const cacheFolder = mkdtempSync(join(folder, 'cache-'));
  const configFile = join(cacheFolder, 'app-update.yml');
  writeFileSync(configFile, `provider: generic\nurl: ${origin}/desktop-updates\nupdaterCacheDirName: updates\n`);
  const onInstall = vi.fn();
  const lines: unknown[] = [];
  const write = (...line: unknown[]) => void lines.push(line[0]);
  const platform = new ModelPlatform({ packaged: true, appFolder: cacheFolder, env: { QEL_DISTRIBUTION: 'website' } });
  writeFileSync(join(cacheFolder, 'package.json'), JSON.stringify({ qelDesktop: { distribution, apiOrigin: origin } }));
  const transports = { file: { getFile: () => ({}) }, console: {} };
  platform.libraries.logger = () => ({ error: write, warn: write, info: write, debug() {}, transports });
  const app = { version: '0.1.0', name: 'ostravel', cacheFolder, configFile, onInstall };
  platform.libraries.updater = () => ({ autoUpdater: createLocalUpdater(createRequire(import.meta.url), app) });
  platform.startDetached = () => {
    throw new Error('not here');
  };
  startShell(platform);
  platform.emit('ready');
  (platform.clock as HandClock).advance(15_000);
  const page = platform.windows[0].page as RecordedPage;
  const heard = () => page.on('updateEvent').map((event) => (event as { type: string }).type);
  return { platform, lines, onInstall, heard };
}

const install = (platform: ModelPlatform) => platform.request({ origin: 'app://rezirezuvedezorad' }, 'installUpdate');

it('fetches an update that was made for its server, and installs it when asked', async () => {
  publish(`${origin}/`);
  const { platform, onInstall, heard } = start();
  await expect.poll(() => heard().at(-1)).toBe('downloaded');
  expect(heard().slice(0, 2)).toEqual(['checking', 'available']);
  expect(await install(platform)).toBeNull();
  expect(onInstall).not.toHaveBeenCalled();
  (platform.clock as HandClock).advance(0);
  expect(onInstall).toHaveBeenCalledOnce();
});

it('takes neither a changed file nor an offer for another server, and says that it is over', async () => {
  publish(origin, Buffer.concat([program.subarray(1), Buffer.from('b')]));
  const changed = start();
  await expect.poll(() => changed.heard().at(-1)).toBe('error');
  expect(changed.heard()).not.toContain('downloaded');

  publish('https://elsewhere.example');
  asked.length = 0;
  const foreign = start();
  await expect.poll(() => foreign.heard()).toEqual(['checking', 'error']);
  expect(foreign.lines).toContain('[updater] REFUSED update: baked for another API origin; not downloading');
  expect(asked).toEqual(['/desktop-updates/dev.yml']);
});

it("never asks for updates of a store's build", async () => {
  const { platform, lines, heard } = start('steam');
  (platform.clock as HandClock).advance(5 * 60 * 60 * 1000);
  expect(await install(platform)).toBeNull();
  expect([asked, heard()]).toEqual([[], []]);
  expect(lines).toContain('[updater] install requested but auto-update is unavailable on this build');
});
