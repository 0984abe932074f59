import { afterAll, beforeAll, expect, it } from 'vitest';
import { windowRows } from '../../src/ui/hud/windows';
import { layoutFaults } from '../hud/layoutFaults';
import { openWindow } from '../hud/openWindow';
import { walkWindows, windowNames } from '../hud/windowWalk';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 800, height: 450, query: 'gfx=low' });
});
afterAll(() => player.leave());

it('chooses the second game, and has it fight by itself', async () => {
  const { page } = player;
  await page.click('#btn-play');
  await page.click('.game-choice [data-profile=kal7-gameplay-port]');
  await page.waitForSelector('#offline-select .mini-class[data-class=lancer]');
  expect(await page.locator('#offline-select .mini-class').count()).toBe(5);
  await player.enter('lancer', 'Ilvane');

  // The first camp lies outside the village. Where one of them stands, nothing hides him.
  const camp = await page.evaluate(() => {
    const { entities, player } = window.__game.world;
    const away = ({ x, z }: { x: number; z: number }) => Math.hypot(x - player.pos.x, z - player.pos.z);
    const foes = [...entities.values()].filter(({ kind, hostile, dead }) => kind === 'mob' && hostile && !dead);
    const { x, z } = foes.sort((a, b) => away(a.pos) - away(b.pos))[0].pos;
    return { x, z };
  });
  await player.placeAt(camp);
  await page.keyboard.press('Shift+KeyR');
  await player.until(() => window.__game.world.kal7AutoBattleActive());
  await player.until(() => document.getElementById('kal7-auto-battle')?.getAttribute('aria-pressed') === 'true');
  await player.until(() => window.__game.world.xp > 0 || window.__game.world.player.level > 1, undefined, 60);
  await page.keyboard.press('Shift+KeyR');
  await player.until(() => !window.__game.world.kal7AutoBattleActive());
  expect(player.faults).toEqual([]);
});

it('keeps its controls for thumbs apart, and closes every window by its corner', async () => {
  const { page } = player;
  await page.evaluate(() => window.__game.settings.set('interfaceMode', 2));
  await page.waitForSelector('#mobile-auto-battle');
  for (const [width, height] of [
    [390, 844],
    [844, 390],
  ]) {
    await page.setViewportSize({ width, height });
    expect(await layoutFaults(page), `${width} x ${height}`).toEqual([]);
  }

  const { own, without } = await page.evaluate(() => {
    const { buttons, without } = window.__game.hud.profile;
    return { own: buttons.map(([action]) => action), without };
  });
  const toggle = async (action: string) => {
    await page.evaluate((wanted) => window.__game.hud.toggleWindow(wanted), action);
    await page.waitForSelector('[data-window-open]');
    return true;
  };
  // The keepers of the counters live in the first game.
  const shared = windowNames.filter((name) => !without.includes(name) && !('tiedToNpc' in windowRows[name]));
  const { walked, hidden } = await walkWindows(
    page,
    Object.fromEntries([
      ...shared.map((name) => [name, () => openWindow(page, name)]),
      ...own.map((action) => [action, () => toggle(action)]),
    ]),
    (corner) => page.click(corner, { timeout: 10_000 }),
  );
  expect(walked).toBeGreaterThan(18);
  expect(hidden).toEqual({});
  expect(player.faults).toEqual([]);
});
