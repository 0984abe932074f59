// The staged app on the stand-in: the shell, its handler, its bridge and its policy, with a player before them.
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { stageApp } from '../../tools/desktop/stage';
import type { ScriptedPlayer } from '../player';
import { type AppLaunch, DesktopApp, freePort } from './desktopApp';

const folder = mkdtempSync(join(tmpdir(), 'desktop-'));
let launch: AppLaunch;
let app: DesktopApp;
let player: ScriptedPlayer;

beforeAll(async () => {
  const site = process.env.GAME_DIST ?? 'dist';
  // Nobody listens there: offline play must need no realm.
  const stamp = { apiOrigin: 'http://127.0.0.1:9' };
  const appFolder = await stageApp({ out: join(folder, 'app'), site, stamp });
  launch = { appFolder, data: join(folder, 'data'), port: await freePort(), viewport: { width: 640, height: 360 } };
  app = await DesktopApp.start(launch);
});
afterAll(async () => {
  await app.close();
  rmSync(folder, { recursive: true, force: true });
});

it('plays offline under its policy, with music in pieces, and keeps the window as the player wants it', async () => {
  player = await app.player();
  const { page } = player;
  await expect.poll(() => app.ask('windows.0.isVisible')).toBe(true);
  expect(await app.ask('windows.0.isFullScreen')).toBe(true);
  const violations = await page.evaluate(async () => {
    const seen: string[] = [];
    addEventListener('securitypolicyviolation', ({ violatedDirective }) => seen.push(violatedDirective));
    document.body.append(Object.assign(document.createElement('script'), { textContent: 'globalThis.foreign = true' }));
    await new Promise((later) => setTimeout(later, 50));
    return [seen, 'foreign' in globalThis];
  });
  expect(violations).toEqual([['script-src-elem'], false]);
  // That was the only one.
  player.faults.splice(0);

  await player.enter('warrior');
  await player.fight(await player.meet('forest_wolf', 3));

  const [song] = readdirSync(join(launch.appFolder, 'dist', 'audio', 'music'));
  const heard = await page.evaluate(async (file) => {
    const part = await fetch(file, { headers: { Range: 'bytes=1000-1999' } });
    const music = Object.assign(new Audio(file), { muted: true });
    await new Promise((loaded) => music.addEventListener('loadedmetadata', loaded));
    music.currentTime = 20;
    await new Promise((sought) => music.addEventListener('seeked', sought));
    return [part.status, (await part.arrayBuffer()).byteLength, music.currentTime];
  }, `/audio/music/${song}`);
  expect(heard).toEqual([206, 1000, 20]);

  await player.open('options-menu');
  await page.click('#options-menu [data-focus-key="hud.options.graphics"]');
  await page.click('[data-focus-key="hud.options.displayMode:1"]');
  await expect.poll(() => app.prefs().displayMode).toBe('windowed');
  expect(await app.ask('windows.0.isFullScreen')).toBe(false);
  expect(player.faults).toEqual([]);
});
