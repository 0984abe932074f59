import { afterAll, expect, it } from 'vitest';
import { gatherLookers } from '../crowd/lookers';
import { ScriptedPlayer } from '../player';
import { takeLateLinks } from './parallelCompile';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

it('no frame that a player sees links a program: not for a crowd, a critical hit, nor for who hides or dies', async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: 3 });
  await player.enter('rogue');
  await gatherLookers(player, 10);
  await player.until(
    () => [...window.__game.renderer.views.values()].every(({ group }) => group.visible),
    undefined,
    30,
  );
  for (const state of ['stealthed', 'ghost'] as const) {
    await player.page.evaluate((field) => Object.assign(window.__game.world.player, { [field]: true }), state);
    await player.wait(1);
  }
  await player.page.evaluate(() => window.__game.renderer.screenFlash(0.4));
  await player.wait(0.5);
  expect(await takeLateLinks(player)).toEqual([]);
  expect(player.faults).toEqual([]);
});
