import { afterAll, beforeAll, expect, it } from 'vitest';
import { openWindow } from '../hud/openWindow';
import { beyondPad, openWindows, padAndDesk, unfold, walkWindows } from '../hud/windowWalk';
import { ScriptedPlayer } from '../player';
import type { PadHands } from './padHands';
import { PadPlayer } from './padPlayer';

let player: ScriptedPlayer;
let pad: PadHands;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
  // The game is begun by the pad too: a class is chosen, and a name drawn.
  const hands = await PadPlayer.plugIn(player);
  await hands.enter('mage');
  await player.become({ cls: 'mage', level: 12, at: { x: 2, z: 6 }, bags: { baked_bread: 4, spring_water: 3 } });
  pad = hands.pad;
});
afterAll(() => player?.leave());

it('reaches every control of every window, and closes each with any of a desk’s hands', async () => {
  expect((await walkWindows(player.page, padAndDesk(player.page, pad))).length).toBeGreaterThan(23);
});

it('passes a text field without typing in it, and tells what the focus is on', async () => {
  const { page } = player;
  await pad.press('UP');
  await page.waitForSelector('#bags .pad-focus');
  const seen: string[] = [];
  // The bags begin with their first thing. The search stands between it and the filters.
  for (const way of ['UP', 'DOWN', 'DOWN'] as const) {
    await pad.press(way);
    seen.push(await page.evaluate(() => document.querySelector('.pad-focus')?.tagName ?? ''));
  }
  expect(seen).toContain('INPUT');
  expect(seen.at(-1)).toBe('BUTTON');
  await page.waitForSelector('#tooltip:has-text("Restores")');
  await pad.press('B');
  expect(await openWindows(page)).toEqual([]);
});

it('leads to the meters and to all else that lies about the screen', async () => {
  const { page } = player;
  await page.evaluate(() => window.__game.hud.toggleWindow('meters'));
  await page.waitForSelector('#meters-window');
  await pad.press('DOWN');
  await page.waitForSelector('#ctx-menu [data-act=panels].pad-focus');
  await pad.press('A');
  await page.waitForSelector('#ctx-menu', { state: 'hidden' });
  await page.waitForSelector('#ui .pad-focus');
  await unfold(page);
  await page.waitForSelector('#community-menu a');
  expect(await beyondPad(page)).toEqual([]);
  await pad.press('B');
  expect(await page.isVisible('.pad-focus')).toBe(false);
  await page.evaluate(() => window.__game.hud.toggleWindow('meters'));
});

it('takes hold of an enlarged map, and moves it', async () => {
  const { page } = player;
  await openWindow(page, 'map');
  await page.waitForSelector('#map-window .pad-focus');
  await page.evaluate(() => {
    document.getElementById('map-zoom-in')?.click();
    window.__game.hud.padLayer?.focus.show(document.getElementById('map-canvas'));
  });
  await pad.press('A');
  const west = () => page.evaluate(() => window.__game.hud.windows.map.model?.view.center.x ?? Number.NaN);
  const before = await west();
  await pad.press('LEFT');
  await expect.poll(west).toBeGreaterThan(before);
  for (let open = 2; open > 0 && (await openWindows(page)).length > 0; open--) await pad.press('B');
});

it('opens another land from the map of them all', async () => {
  const { page } = player;
  await openWindow(page, 'map');
  await page.waitForSelector('#map-window .pad-focus');
  await page.evaluate(() => {
    document.getElementById('map-level-toggle')?.click();
    window.__game.hud.padLayer?.focus.show(document.getElementById('map-canvas'));
  });
  for (const button of ['A', 'UP', 'A'] as const) await pad.press(button);
  await page.waitForSelector('#map-summary:has-text("Map of Mirefen Marsh.")', { state: 'attached' });
  await pad.press('B');
  expect(await openWindows(page)).toEqual([]);
});

it('takes a quest with one button', async () => {
  await player.standBy('marshal_redbrook', { yards: 3 });
  await pad.press('A');
  await player.page.waitForSelector('#quest-dialog .qd-list-item.pad-focus');
  await pad.press('A');
  await player.page.waitForSelector('#quest-dialog .btn-primary.pad-focus');
  await pad.press('A');
  await player.until(() => window.__game.world.questLog.has('q_wolves'));
  if ((await openWindows(player.page)).length > 0) await pad.press('B');
});

it('casts from the held half, walks by the stick, and stops when it is pulled out', async () => {
  const wolf = await player.meet('forest_wolf', 18);
  await player.target(wolf);
  await pad.down('LT');
  await pad.press('RIGHT');
  await player.until(() => window.__game.world.player.castingAbility !== null);
  await pad.up('LT');

  await pad.stick('left', 0, -1);
  await player.until(() => window.__game.input.readMoveInput().forward);
  await pad.pullOut();
  expect(await player.page.evaluate(() => window.__game.input.readMoveInput().forward)).toBe(false);
  expect(player.faults).toEqual([]);
});
