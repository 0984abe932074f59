/*
 * Starts Firefox on a hidden screen with a profile of its own, and wraps it as a `RemoteBrowser`.
 * Its error output tells the address of a WebSocket, over which all commands then go as numbered
 * JSON messages. Answers find their callers by that number, through a map that the socket's
 * listener and `call` share. The session has to be opened before any other command, and closing
 * ends Firefox before its screen and profile go.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import WebSocket from 'ws';
import { openHiddenScreen } from './hiddenScreen';
import type { RemoteBrowser } from './remotePage';

/** Without a graphics card the game is still drawn, and nothing is opened beside it. */
const PREFERENCES = {
  'webgl.force-enabled': true,
  'browser.shell.checkDefaultBrowser': false,
  'datareporting.policy.dataSubmissionEnabled': false,
};

/** Prints where it listens, and speaks WebDriver BiDi there. */
async function addressOf(firefox: ReturnType<typeof spawn>): Promise<string> {
  if (!firefox.stderr) throw new Error('Firefox has no output');
  // The loop runs dry when the output ends, as it does if Firefox quits before it has told an
  // address; hence the error below.
  for await (const line of createInterface(firefox.stderr)) {
    const [, address] = /BiDi listening on (ws:\S+)/.exec(line) ?? [];
    if (address) return address;
  }
  throw new Error('Firefox did not start');
}

export async function launchFirefox(program: string, width: number, height: number): Promise<RemoteBrowser> {
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  const lines = Object.entries(PREFERENCES).map(([name, value]) => `user_pref('${name}', ${value});`);
  // Firefox reads `user.js` when it starts, so the file has to be there before the process is. A
  // line looks like `user_pref('webgl.force-enabled', true);`.
  writeFileSync(join(profile, 'user.js'), lines.join('\n'));
  const screen = await openHiddenScreen();
  const args = ['--remote-debugging-port', '0', '--profile', profile, 'about:blank'];
  const firefox = spawn(program, args, { env: screen.env, stdio: ['ignore', 'ignore', 'pipe'] });
  // Port 0 lets the system choose, so the address can only come from the output. A `maxPayload` of
  // 0 means no limit, as a screenshot arrives in a single message.
  const socket = new WebSocket(`${await addressOf(firefox)}/session`, { maxPayload: 0 });
  // Leaving the loop in `addressOf` pauses the stream. Unless it flows again, the pipe fills up
  // and Firefox hangs on its next line.
  firefox.stderr.resume();
  await once(socket, 'open');

  // biome-ignore lint/suspicious/noExplicitAny: each command has an answer of its own
  type Answer = any;
  const waiting = new Map<number, (answer: Answer) => void>();
  // Events carry no id, so they find nobody waiting and are dropped.
  socket.on('message', (data) => {
    const answer = JSON.parse(String(data));
    waiting.get(answer.id)?.(answer);
    waiting.delete(answer.id);
  });
  let sent = 0;
  const call = (method: string, params: object): Promise<Answer> =>
    new Promise((resolve, reject) => {
      waiting.set(++sent, ({ type, result, message }) =>
        type === 'success' ? resolve(result) : reject(new Error(`${method}: ${message}`)),
      );
      socket.send(JSON.stringify({ id: sent, method, params }));
    });

  await call('session.new', { capabilities: {} });
  const { contexts } = await call('browsingContext.getTree', {});
  const { context } = contexts[0];
  await call('browsingContext.setViewport', { context, viewport: { width, height } });
  return {
    open: (url) => call('browsingContext.navigate', { context, url, wait: 'interactive' }),
    async evaluate(expression) {
      const answer = await call('script.evaluate', { expression, target: { context }, awaitPromise: true });
      // Code that throws in the page is still a successful command; the failure shows only in the
      // type of its result.
      if (answer.type === 'exception') throw new Error(answer.exceptionDetails.text);
      return answer.result.value;
    },
    perform: (actions) => call('input.performActions', { context, actions }),
    picture: async () => (await call('browsingContext.captureScreenshot', { context })).data,
    async close() {
      // Listens before it asks for the end, so that a quick exit isn't missed. The profile can go
      // only once Firefox no longer writes to it.
      const end = once(firefox, 'exit');
      await call('browser.close', {}).catch(() => firefox.kill());
      await end;
      screen.close();
      rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
