import { afterAll, beforeAll, expect, it } from 'vitest';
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
