import { afterAll, beforeAll, expect, test } from 'vitest';
import { distXZ } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import { hurryCup, playBall } from './ballPlay';

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await (await ScriptedPlayer.visit()).enterAs({ level: 8, copper: 5000 });
});
afterAll(() => player.leave());

test('a match of three a side is played by keys, from the briefing to the way back', async () => {
  const { page } = player;
  await player.placeAt({ x: -6, z: -77 }, Math.PI);
  await player.talk('groundskeeper_bram');
  await page.click('[data-action=valecup]');
  await page.click('[data-bracket="3"]');
  await page.click('[data-act=practice]');
  await page.waitForSelector('#vcup-briefing', { state: 'visible' });
  await player.revealed();
  await page.keyboard.press('Enter');
  await player.until(() => window.__game.world.cupInfo?.match?.phase === 'active');
  await playBall(player, ({ shots, passes, goals }) => shots > 1 && passes > 0 && goals > 0);
  await page.evaluate(hurryCup, undefined);
  await page.waitForSelector('#vcup-match-hud:has-text("FULL TIME")');
  await player.until(() => !window.__game.world.cupInfo?.match, undefined, 20);
  await player.revealed();
  expect(distXZ(await player.me(), { x: -6, z: -77 })).toBeLessThan(6);
  expect(player.faults).toEqual([]);
});

test('bots play for who stands in the stands, and he bets on them', async () => {
  const { page } = player;
  await player.placeAt({ x: -28, z: -87 }, Math.PI);
  await player.until(() => window.__game.world.cupInfo?.spectate?.bets.open, undefined, 60);
  await page.click('#vcup-bets [data-fold]');
  await page.click('#vcup-bets [data-back=A]');
  await player.until(() => window.__game.world.cupInfo?.spectate?.bets.mySide === 'A');
  await player.until(() => window.__game.world.cupInfo?.spectate?.phase === 'active', undefined, 60);
  // Nobody else bets: when it is over, which nobody waits for here, he has his coin back.
  const before = await page.evaluate(() => window.__game.world.copper);
  await page.evaluate(hurryCup, undefined);
  await player.until(() => !window.__game.world.cupInfo?.spectate, undefined, 40);
  expect(await page.evaluate(() => window.__game.world.copper)).toBe(before + 100);
});
