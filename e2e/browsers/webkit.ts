import { spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';
import { freePort } from '../desktop/desktopApp';
import { openHiddenScreen } from './hiddenScreen';
import type { RemoteBrowser } from './remotePage';

/** WebKit, Safari's engine, in the small browser that comes with its driver. That speaks the older WebDriver, over HTTP. */
export async function launchWebKit(driverProgram: string, width: number, height: number): Promise<RemoteBrowser> {
  const screen = await openHiddenScreen();
  const port = await freePort();
  const driver = spawn(driverProgram, [`--port=${port}`], {
    // Root has no sandbox.
    env: { ...screen.env, WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1' },
    stdio: 'ignore',
  });
  // biome-ignore lint/suspicious/noExplicitAny: each command has an answer of its own
  const call = async (method: 'GET' | 'POST' | 'DELETE', path: string, body?: object): Promise<any> => {
    const answer = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method,
      body: body && JSON.stringify(body),
    });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${path}: ${value.message}`);
    return value;
  };

  const start = () => call('POST', '', { capabilities: {} });
  // It takes a moment until the driver listens.
  const { sessionId } = await start().catch(() => pause(2000).then(start));
  const session = `/${sessionId}`;
  await call('POST', `${session}/timeouts`, { script: 600_000, pageLoad: 300_000 });
  const run = (script: string) => call('POST', `${session}/execute/sync`, { script, args: [] });
  // The window's frame comes on top.
  await call('POST', `${session}/window/rect`, { width, height });
  const [innerWidth, innerHeight] = await run('return [innerWidth, innerHeight]');
  await call('POST', `${session}/window/rect`, { width: 2 * width - innerWidth, height: 2 * height - innerHeight });
  return {
    open: (url) => call('POST', `${session}/url`, { url }),
    async evaluate(expression) {
      const script = `const [done] = arguments;
        (${expression}).then((value) => done([value]), (error) => done([null, String(error)]));`;
      const [value, error] = await call('POST', `${session}/execute/async`, { script, args: [] });
      if (error) throw new Error(error);
      return value;
    },
    perform: (actions) => call('POST', `${session}/actions`, { actions }),
    picture: () => call('GET', `${session}/screenshot`),
    async close() {
      await call('DELETE', session);
      driver.kill();
      screen.close();
    },
  };
}
