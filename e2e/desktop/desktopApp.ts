// The staged app as a process of its own, with the system round it in a test's hands.
import { type ChildProcess, spawn } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { StandInSetting } from '../../desktop/standIn/main';
import { ScriptedPlayer } from '../player';

export interface AppLaunch extends Partial<StandInSetting> {
  appFolder: string;
  /** Preferences, log and profile. The next launch finds them there. */
  data: string;
  port: number;
  env?: Record<string, string>;
  args?: string[];
}

/** Below those that the system gives away by itself: until the app listens there, another test might get it. */
export async function freePort(): Promise<number> {
  for (;;) {
    const port = randomInt(20_000, 32_000);
    const server = createServer().listen(port, '127.0.0.1');
    const isFree = await once(server, 'listening').then(
      () => true,
      () => false,
    );
    server.close();
    if (isFree) return port;
  }
}

/** The page's origin, which a realm must be told to allow. */
export const originAt = (port: number): string => `http://rezirezuvedezorad.localhost:${port}`;

function spawnApp({ data, env, args = [], ...setting }: AppLaunch): ChildProcess {
  const { APPIMAGE: _, ...own } = process.env;
  // One system, whatever the tests run on: on a Mac an app outlives its window.
  const standIn = JSON.stringify({ system: 'linux', ...setting });
  return spawn(process.execPath, ['--import', 'tsx', 'desktop/standIn/main.ts', ...args], {
    env: { ...own, XDG_CONFIG_HOME: data, STAND_IN: standIn, ...env },
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
}

/** A launch that only hands its command line over; answers how it ended. */
export async function launchOnceMore(launch: AppLaunch): Promise<number> {
  const [status] = await once(spawnApp(launch), 'exit');
  return status;
}

export class DesktopApp {
  private lastId = 0;
  private readonly waiting = new Map<number, (answer: { result?: unknown; error?: string }) => void>();

  private constructor(
    private readonly process: ChildProcess,
    private readonly browser: Browser,
    private readonly launch: AppLaunch,
  ) {
    process.on('message', (answer: { id: number; result?: unknown; error?: string }) =>
      this.waiting.get(answer.id)?.(answer),
    );
  }

  static async start(launch: AppLaunch): Promise<DesktopApp> {
    const child = spawnApp(launch);
    const ended = once(child, 'exit').then(([status]) => {
      throw new Error(`The app ended with ${status}`);
    });
    const [{ devTools }] = (await Promise.race([once(child, 'message'), ended])) as [{ devTools: string }];
    ended.catch(() => {});
    return new DesktopApp(child, await chromium.connectOverCDP(`http://127.0.0.1:${devTools}`), launch);
  }

  /** A value of the modelled system, or the answer of one of its operations: `windows.0.minimize`. */
  ask<Result>(path: string, ...args: unknown[]): Promise<Result> {
    return this.tell({ path, args });
  }

  set(path: string, value: unknown): Promise<unknown> {
    return this.tell({ path, args: [], set: [value] });
  }

  private tell<Result>(message: object): Promise<Result> {
    const id = ++this.lastId;
    return new Promise((resolve, reject) => {
      this.waiting.set(id, ({ result, error }) => {
        this.waiting.delete(id);
        if (error) reject(new Error(error));
        else resolve(result as Result);
      });
      this.process.send({ id, ...message });
    });
  }

  /** The game's page, which is another one after a crash. */
  async page(): Promise<Page> {
    const shown = () =>
      this.browser
        .contexts()[0]
        .pages()
        .find((page) => page.url().startsWith(originAt(this.launch.port)));
    while (!shown()) await new Promise((later) => setTimeout(later, 50));
    return shown() as Page;
  }

  async player(settings = {}): Promise<ScriptedPlayer> {
    return ScriptedPlayer.take(this.browser, await this.page(), settings);
  }

  prefs(): Record<string, unknown> {
    return JSON.parse(readFileSync(join(this.launch.data, 'Ostravel', 'desktop-prefs.json'), 'utf8'));
  }

  log(): string {
    const file = join(this.launch.data, 'ostravel', 'logs', 'main.log');
    return existsSync(file) ? readFileSync(file, 'utf8') : '';
  }

  /** As the player closes it. */
  async close(): Promise<void> {
    if (this.process.exitCode !== null) return;
    const ended = once(this.process, 'exit');
    await this.ask('windows.0.close').catch(() => {});
    await ended;
  }
}
