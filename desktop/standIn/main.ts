// The staged app without its runtime: the same shell and the same pages, in Chromium. `STAND_IN` says how, and whoever has
// started this process may steer the modelled system by messages.
import { createReadStream, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createRequire } from 'node:module';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { getMimeType, mimes } from 'hono/utils/mime';
import { type BrowserContext, chromium } from 'playwright-core';
import { findChromium } from '../../e2e/browser';
import { buildStampOf, readPackagedMetadata } from '../desktopConfig';
import { APP_ORIGIN, PACKAGE_NAME, PRODUCT_NAME } from '../identity';
import { startDetached } from '../nodeProcess';
import type { Libraries, ShellPlatform } from '../platform';
import type { SteamLibrary } from '../storefronts/steam';
import { BINDING, ChromiumPage } from './chromiumPage';
import { HurriedClock } from './hurriedClock';
import { createLocalUpdater } from './localUpdater';
import { ModelPlatform } from './modelPlatform';
import type { ModelWindow } from './modelWindow';
import { handOver, takeLock } from './singleInstance';

export interface StandInSetting {
  appFolder: string;
  packaged?: boolean;
  /** This machine's, unless another is given. */
  system?: NodeJS.Platform;
  /** The pages' storage belongs to it, so a later run should have the same. */
  port: number;
  /** On the screen, for a player; addresses for the browser are really opened then. */
  visible?: boolean;
  viewport?: { width: number; height: number };
}

const setting: StandInSetting = JSON.parse(process.env.STAND_IN ?? '{}');
const WEB_ORIGIN = `http://${new URL(APP_ORIGIN).host}.localhost:${setting.port}`;
const CONTENT_TYPES = { ...mimes, ogg: 'audio/ogg', ktx2: 'image/ktx2' };

class StandIn extends ModelPlatform {
  context: BrowserContext | null = null;
  /** What the store's own software would answer. */
  steamTicket: number[] | null = null;
  installs = 0;
  residentBytes = (): number => process.memoryUsage().rss;
  private readonly userData = join(this.appDataFolder(), PRODUCT_NAME);
  private handingOver: Promise<void> | null = null;
  private isEnding = false;

  override readonly libraries: Libraries = {
    logger: (load) => load('electron-log/node'),
    updater: (load) => ({ autoUpdater: this.createUpdater(load) }),
    steam: (load) => (this.steamTicket ? this.steamWith(this.steamTicket) : load('steamworks.js')),
  };

  constructor() {
    super({
      system: process.platform,
      env: process.env,
      commandLine: process.argv.slice(2),
      appData: process.env.XDG_CONFIG_HOME ?? join(homedir(), '.config'),
      clock: new HurriedClock(),
      ...setting,
    });
    this.appVersion = String(readPackagedMetadata(this.appFolder)?.version);
  }

  private steamWith(ticket: number[]): SteamLibrary {
    const made = { getBytes: () => Uint8Array.from(ticket), cancel() {} };
    return { init: () => ({ auth: { getAuthTicketForWebApi: async () => made } }) };
  }

  private createUpdater(load: (name: string) => unknown) {
    const { apiOrigin } = buildStampOf(readPackagedMetadata(this.appFolder));
    const configFile = join(this.userData, 'app-update.yml');
    writeFileSync(configFile, `provider: generic\nurl: ${apiOrigin}/desktop-updates\nupdaterCacheDirName: updates\n`);
    const onInstall = () => void this.installs++;
    return createLocalUpdater(load, {
      version: this.appVersion,
      name: PACKAGE_NAME,
      cacheFolder: this.userData,
      configFile,
      onInstall,
    });
  }

  override startDetached: ShellPlatform['startDetached'] = () => {
    throw new Error('the stand-in starts no second self');
  };

  override takeSingleInstanceLock(): boolean {
    const isFirst = takeLock(this.userData, (commandLine) => this.emit('secondInstance', commandLine));
    if (!isFirst) this.handingOver = handOver(this.userData, this.commandLine);
    return isFirst;
  }

  override exit(status: number): void {
    this.exitStatus = status;
    void this.end(status);
  }

  override quit(): void {
    super.quit();
    void this.end(0);
  }

  private async end(status: number): Promise<void> {
    // Chromium tells that it closes while it still writes the pages' storage.
    if (this.isEnding) return;
    this.isEnding = true;
    await this.handingOver;
    await this.context?.close();
    process.exit(status);
  }

  override async openExternal(url: string): Promise<void> {
    await super.openExternal(url);
    if (!setting.visible) return;
    const opener = { darwin: 'open', win32: 'explorer' }[this.system] ?? 'xdg-open';
    startDetached(opener, [url], process.env);
  }

  override onUncaughtError(listener: (error: unknown) => void): void {
    super.onUncaughtError(listener);
    process.on('uncaughtException', listener);
  }

  override onUnhandledRejection(listener: (reason: unknown) => void): void {
    super.onUnhandledRejection(listener);
    process.on('unhandledRejection', listener);
  }

  override fetchFile = async (file: string): Promise<Response> => {
    const { size } = await stat(file);
    const type = getMimeType(file, CONTENT_TYPES) ?? 'application/octet-stream';
    const body = size > 0 ? (Readable.toWeb(createReadStream(file)) as ReadableStream) : null;
    return new Response(body, { headers: { 'Content-Type': type, 'Content-Length': String(size) } });
  };

  protected override createPage(window: () => ModelWindow): ChromiumPage {
    return new ChromiumPage(window, {
      context: () => this.context as BrowserContext,
      toWeb: (url) => url.replace(APP_ORIGIN, WEB_ORIGIN),
      toApp: (url) => url.replace(WEB_ORIGIN, APP_ORIGIN),
      request: (...message) => this.request(...message),
      tell: (...message) => this.tell(...message),
      viewport: setting.viewport,
      visible: setting.visible ?? false,
    });
  }

  async start(): Promise<void> {
    const { startShell }: { startShell: (platform: ShellPlatform) => void } = createRequire(import.meta.url)(
      join(this.appFolder, 'shell', 'startShell.cjs'),
    );
    startShell(this);
    if (this.isQuitting || this.exitStatus !== null) return;
    await new Promise<void>((listening) => {
      createServer((request, response) => void this.serveHttp(request, response)).listen(
        setting.port,
        '127.0.0.1',
        listening,
      );
    });
    const profile = join(this.userData, 'profile');
    mkdirSync(profile, { recursive: true });
    this.context = await chromium.launchPersistentContext(profile, {
      ...findChromium(),
      headless: !setting.visible,
      viewport: setting.visible ? null : setting.viewport,
      args: [
        '--remote-debugging-port=0',
        '--disable-renderer-backgrounding',
        '--disable-backgrounding-occluded-windows',
        ...(setting.visible ? [] : ['--use-angle=swiftshader-webgl', '--enable-unsafe-swiftshader', '--mute-audio']),
      ],
    });
    this.context.on('close', () => this.quit());
    this.emit('ready');
    process.send?.({ devTools: readFileSync(join(profile, 'DevToolsActivePort'), 'utf8').split('\n')[0] });
  }

  /** Chromium can't open the app's own scheme, so it asks here, and the shell's handler answers. */
  private async serveHttp(request: IncomingMessage, response: ServerResponse): Promise<void> {
    try {
      if (request.url === `/${BINDING}/key`) {
        const key = JSON.parse(Buffer.concat(await request.toArray()).toString());
        response.end(this.windows[0]?.press(key) === false ? 'consumed' : '');
        return;
      }
      const headers = new Headers(request.headers.range ? { Range: request.headers.range } : {});
      const answer = await this.serve(`${APP_ORIGIN}${request.url}`, { headers });
      response.writeHead(answer.status, Object.fromEntries(answer.headers));
      if (answer.body)
        await pipeline(Readable.fromWeb(answer.body as import('node:stream/web').ReadableStream), response);
      else response.end();
    } catch {
      response.destroy();
    }
  }
}

const platform = new StandIn();

/** `windows.0.minimize` with its arguments, or the name of a value; with `set`, a value to put there. */
process.on(
  'message',
  async ({ id, path, args, set }: { id: number; path: string; args: unknown[]; set?: [unknown] }) => {
    const names = path.split('.');
    const last = names.pop() as string;
    try {
      const owner = names.reduce<object>((from, name) => Reflect.get(from, name), platform);
      if (set) Reflect.set(owner, last, set[0]);
      const member: unknown = Reflect.get(owner, last);
      const result = typeof member === 'function' ? await member.apply(owner, args) : member;
      process.send?.({ id, result: member instanceof Set ? [...member] : result });
    } catch (error) {
      process.send?.({ id, error: String(error) });
    }
  },
);

await platform.start();
