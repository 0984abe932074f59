import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';

/** A screen that nobody sees: WebKit's browser draws into a window only, and Firefox has no WebGL without one. */
export interface HiddenScreen {
  /** What a program needs in order to open its window there. */
  env: NodeJS.ProcessEnv;
  close(): void;
}

export async function openHiddenScreen(): Promise<HiddenScreen> {
  const server = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1920x1200x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const [display] = await once(createInterface(server.stdout), 'line');
  return { env: { ...process.env, DISPLAY: `:${display}`, GDK_BACKEND: 'x11' }, close: () => server.kill() };
}
