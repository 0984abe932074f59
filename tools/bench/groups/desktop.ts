// The desktop app against the browser, on the same build.
import { closeSync, mkdtempSync, openSync, rmSync, truncateSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DesktopApp, freePort } from '../../../e2e/desktop/desktopApp';
import { ScriptedPlayer } from '../../../e2e/player';
import { stageApp } from '../../desktop/stage';
import { type Row, row } from '../table';

const FILM_BYTES = 200_000_000;
const MEGABYTE = 1e6;

async function secondsToFirstStep(player: ScriptedPlayer): Promise<number> {
  // The second time, so that both have drawn the start page before.
  await player.page.reload();
  // Started after the reload, so that only the way from the start page to the first step is timed.
  const start = performance.now();
  await player.enter();
  return (performance.now() - start) / 1000;
}

/** The most that the shell holds while it hands out nearly all of a large file, beyond what it held before. */
async function megabytesForRange(app: DesktopApp, port: number): Promise<number> {
  const held = () => app.ask<number>('residentBytes');
  const before = await held();
  let most = before;
  // This leaves out the first byte alone: still a range, which is answered with 206, yet nearly
  // the whole file. An answer with another status would make the memory figure mean something
  // else.
  const response = await fetch(`http://127.0.0.1:${port}/film.webm`, { headers: { Range: 'bytes=1-' } });
  if (response.status !== 206) throw new Error(`The film was answered with ${response.status}`);
  let bytes = 0;
  let nextLook = 0;
  for await (const chunk of response.body ?? []) {
    bytes += chunk.length;
    // Looks at the first chunk, as nextLook is still 0, and then about once in 10 MB. Asking the
    // app at each chunk would slow the transfer down, since reading waits for the reply.
    if (bytes < nextLook) continue;
    nextLook += 10 * MEGABYTE;
    most = Math.max(most, await held());
  }
  return (most - before) / MEGABYTE;
}

export async function measure(): Promise<Row[]> {
  const folder = mkdtempSync(join(tmpdir(), 'desktop-'));
  const browser = await ScriptedPlayer.visit();
  // The browser is left before the app starts, so that the two do not compete for the machine.
  const inBrowser = await secondsToFirstStep(browser).finally(() => browser.leave());
  const port = await freePort();
  const site = process.env.GAME_DIST ?? 'dist';
  const appFolder = await stageApp({ out: join(folder, 'app'), site, stamp: { apiOrigin: process.env.GAME_URL } });
  const film = join(appFolder, 'dist', 'film.webm');
  closeSync(openSync(film, 'w'));
  // Lengthens the empty file to its full size. The added bytes read as zeros, so there is no need
  // to write 200 MB.
  truncateSync(film, FILM_BYTES);
  const viewport = { width: 640, height: 360 };
  const app = await DesktopApp.start({ appFolder, data: join(folder, 'data'), port, viewport });
  try {
    const inApp = await secondsToFirstStep(await app.player());
    return [
      row('Play to the first step, in the desktop app', inApp, 's', inBrowser, 's in the browser', 1.2),
      row('  its memory for a range of 200 MB', await megabytesForRange(app, port), 'MB', 20, 'MB budget', 1),
    ];
  } finally {
    // The app goes first, because its own files and its data lie in the folder that is removed
    // next.
    await app.close();
    rmSync(folder, { recursive: true, force: true });
  }
}
