// The desktop app for longer: signing in, Discord, crashes and an update, each with a real process, page and socket.
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TOTP } from 'otpauth';
import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest';
import { decodeFrames, encodeFrame, OPCODES } from '../../desktop/storefronts/discordPresenceCodec';
import { RECHECK_INTERVAL_MS } from '../../desktop/updates/updater';
import { distXZ } from '../../src/game/content/shared/geometry';
import { type BuildStamp, stageApp } from '../../tools/desktop/stage';
import type { TestRealm } from '../../tools/realm/testRealm';
import { chooseRealm, createCharacter, enterWorld, logIn, PASSWORD } from '../online/screens';
import { ScriptedPlayer } from '../player';
import { ownRealm } from '../realm';
import { type AppLaunch, DesktopApp, freePort, launchOnceMore, originAt } from './desktopApp';

const root = mkdtempSync(join(tmpdir(), 'desktop-'));
const soon = { timeout: 60_000 };
let port: number;
let realm: TestRealm;
let made = 0;

beforeAll(async () => {
  port = await freePort();
  realm = await ownRealm({ allowedOrigins: [originAt(port)] });
});
afterAll(async () => {
  await realm.stop();
  rmSync(root, { recursive: true, force: true });
});

async function start(stamp: BuildStamp = {}, more: Partial<AppLaunch> = {}): Promise<[DesktopApp, AppLaunch]> {
  const own = join(root, String(made++));
  const site = process.env.GAME_DIST ?? 'dist';
  const appFolder = await stageApp({ out: join(own, 'app'), site, stamp: { apiOrigin: realm.url, ...stamp } });
  // Wide enough for the header's own controls.
  const viewport = { width: 960, height: 540 };
  const launch = { appFolder, data: join(own, 'data'), port, viewport, ...more };
  const app = await DesktopApp.start(launch);
  onTestFinished(() => app.close().catch(() => {}));
  return [app, launch];
}

it('opens as it was left, with the settings of the game', async () => {
  const [first, launch] = await start();
  const page = await first.page();
  await page.waitForSelector('#btn-play:enabled');
  const setMode = (mode: string) =>
    page.evaluate((wanted) => Reflect.get(globalThis, 'qelDesktop').setDisplayMode(wanted), mode);
  await setMode('windowed');
  const place = { x: 70, y: 80, width: 1100, height: 760 };
  await first.ask('windows.0.moveTo', place);
  // A hand would need as long for the next choice.
  await expect.poll(() => first.prefs().windowBounds, soon).toEqual(place);
  await setMode('borderless');
  await page.selectOption('#lang-select', 'fr_FR');
  await expect.poll(() => page.evaluate(() => localStorage.locale)).toBe('fr_FR');
  await first.close();

  const again = await DesktopApp.start(launch);
  onTestFinished(() => again.close().catch(() => {}));
  await expect.poll(() => again.ask('windows.0.isFullScreen'), soon).toBe(true);
  expect(await again.ask('windows.0.normalBounds')).toEqual(place);
  expect(await (await again.page()).evaluate(() => localStorage.locale)).toBe('fr_FR');
});

it('signs in through the browser, and hands the link of a second launch to the first', async () => {
  const account = realm.client();
  await account.register('maren', PASSWORD, 'maren@example.com');
  const { secret } = await account.twoFactorSetup(PASSWORD);
  const second = new TOTP({ secret });
  await account.twoFactorEnable(second.generate());

  const [app, launch] = await start();
  const player = await app.player({ graphicsPreset: 1 });
  const { page } = player;
  const codes: string[] = [];
  const follow = async (link: string) => {
    codes.push(new URL(link).searchParams.get('code') ?? '');
    expect(await launchOnceMore({ ...launch, args: [link] })).toBe(0);
  };
  const isSignedIn = () => page.evaluate(() => localStorage.getItem('qel_session') !== null);
  const linkFor = async () => `ostravel://desktop-login?code=${await account.desktopLoginCode()}`;
  // Any web page can open such a link. The player hasn't asked for this one.
  await follow(await linkFor());
  expect(await isSignedIn()).toBe(false);

  await page.waitForSelector('#btn-play:enabled');
  await page.click('#nav-btn-login');
  await page.click('#btn-login-browser');
  await expect.poll(() => app.ask<string[]>('openedInBrowser')).toEqual([`${realm.url}/desktop-login`]);
  const browser = await ScriptedPlayer.visit({ url: `${realm.url}/desktop-login` });
  await browser.page.waitForSelector('#login-panel:not([hidden])');
  await logIn(browser.page, 'maren');
  await browser.page.waitForSelector('#login-2fa-code:visible');
  // The same code doesn't work twice.
  const next = second.generate({ timestamp: Date.now() + 30_000 });
  await browser.page.fill('#login-2fa-code', next);
  await browser.page.keyboard.press('Enter');
  await browser.page.click('#btn-handoff');
  const link = await browser.page.getAttribute('#handoff-again[href]', 'href');
  await browser.leave();
  await follow(link ?? '');
  await page.waitForSelector('#realm-list .realm-row');
  expect([await isSignedIn(), await app.ask('windowCount')]).toEqual([true, 1]);

  await chooseRealm(page);
  await createCharacter(page, 'Maren', 'druid');
  await enterWorld(player);
  await player.hold('w', 1);
  expect(realm.live.world.ctx.players.size).toBe(1);
  const { players, entities } = realm.live.world.ctx;
  const [pid] = players.keys();
  const unit = entities.get(pid) ?? expect.unreachable();
  const yardsSoon = async () => {
    const { x, z } = unit.pos;
    await new Promise((later) => setTimeout(later, 300));
    return distXZ(unit.pos, { x, z });
  };
  await page.keyboard.press('NumLock');
  await expect.poll(yardsSoon, soon).toBeGreaterThan(0);
  // Nobody sees any more where he runs.
  await app.ask('windows.0.minimize');
  await expect.poll(yardsSoon, soon).toBe(0);
  expect(player.faults).toEqual([]);

  await account.redeemDesktopLogin(codes[1]).then(
    () => expect.fail('the code worked twice'),
    ({ status }) => expect(status).toBe(400),
  );
  for (const code of codes) expect(app.log()).not.toContain(code);
});

it('shows his land in Discord, comes back from crashes, and is silent while minimized', async () => {
  const folder = mkdtempSync(join(root, 'run-'));
  const lines: (string | null)[] = [];
  const sockets: Socket[] = [];
  const discord = createServer((socket) => {
    sockets.push(socket);
    let inbound = Buffer.alloc(0);
    const say = (payload: object) => {
      const bytes = encodeFrame(OPCODES.FRAME, payload);
      for (let at = 0; at < bytes.length; at += 7) socket.write(bytes.subarray(at, at + 7));
    };
    socket.on('data', (chunk) => {
      const { frames, rest } = decodeFrames(Buffer.concat([inbound, chunk]));
      inbound = rest as Buffer<ArrayBuffer>;
      for (const { opcode, payload } of frames) {
        const { args, nonce } = payload as { args?: { activity?: { details: string } }; nonce?: string };
        if (opcode === OPCODES.HANDSHAKE) say({ evt: 'READY' });
        else lines.push(args?.activity?.details ?? null);
        if (nonce) say({ nonce });
      }
    });
  });
  discord.listen(join(folder, 'discord-ipc-0'));
  onTestFinished(() => {
    for (const socket of sockets) socket.destroy();
    discord.close();
  });

  const env = { XDG_RUNTIME_DIR: folder, QEL_DISCORD_APP_ID: '1'.repeat(19) };
  const [app] = await start({}, { env });
  let player = await app.player();
  await player.page.waitForSelector('#btn-play:enabled');
  expect(sockets).toHaveLength(0);
  await player.page.selectOption('#lang-select', 'de_DE');
  await player.enter();
  await expect.poll(() => lines, soon).toHaveLength(1);
  expect(lines[0]).toMatch(/^Erkundet .*Ostbachtal/);
  for (const socket of sockets) socket.destroy();
  await expect.poll(() => lines, soon).toHaveLength(2);

  await app.ask('windows.0.minimize');
  await expect.poll(() => player.page.evaluate(() => window.__game.audio.graph?.ctx.state), soon).toBe('suspended');
  await app.ask('windows.0.restore');
  await expect.poll(() => player.page.evaluate(() => window.__game.audio.graph?.ctx.state), soon).toBe('running');

  await app.set('nextChoice', 0);
  for (let crashes = 1; crashes <= 3; crashes++) {
    const { page } = player;
    const tools = await page.context().newCDPSession(page);
    tools.send('Page.crash').catch(() => {});
    await expect.poll(() => app.log().match(/\[renderer\] gone/g)?.length, soon).toBe(crashes);
    await expect.poll(async () => (await app.page()) !== page, soon).toBe(true);
    player = await app.player();
    await player.page.waitForSelector('#btn-play:enabled');
  }
  expect(await app.ask('questions')).toMatchObject([{ buttons: ['Neu laden', 'Beenden'] }]);
  expect(app.log()).toContain('[renderer] player chose reload after repeated crashes');
});

it('finds a newer version on the realm, and installs it when asked', async () => {
  const [app] = await start({}, { packaged: true });
  const { page } = await app.player();
  await page.waitForSelector('#btn-play:enabled');
  await app.ask('windows.0.blur');
  const modes = await page.evaluateHandle(() => {
    const seen: string[] = [];
    new MutationObserver(() => {
      const mode = document.getElementById('desktop-update-toast')?.dataset.mode ?? '';
      if (mode && seen.at(-1) !== mode) seen.push(mode);
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
    return seen;
  });

  const program = Buffer.alloc(2_000_000, 'a newer game');
  const updates = join(realm.data, 'desktop-updates');
  mkdirSync(updates, { recursive: true });
  writeFileSync(join(updates, 'Ostravel.AppImage'), program);
  writeFileSync(
    join(updates, 'dev-linux.yml'),
    `version: 9.9.9
files:
  - url: Ostravel.AppImage
    sha512: ${createHash('sha512').update(program).digest('base64')}
    size: ${program.length}
ostravelApiOrigin: ${realm.url}
`,
  );
  // The first look of a run found nothing. The next would be hours later.
  await app.ask('clock.hurry', RECHECK_INTERVAL_MS);
  await expect.poll(() => modes.jsonValue(), soon).toEqual(['checking', 'downloading', 'ready']);
  expect(await page.innerText('#desktop-update-title')).toContain('9.9.9');
  await expect.poll(() => app.ask<unknown[]>('notices')).toHaveLength(1);
  await page.click('.desktop-update-restart');
  await expect.poll(() => app.ask('installs')).toBe(1);
});
