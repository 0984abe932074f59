/*
 * Takes a new mage through one Fiesta in the page and checks that nothing of it stays with her
 * afterwards. Place and belongings are noted before the queue and compared once the match is gone,
 * so the order of the steps matters. All of it runs on the one player that is set up beforehand.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { distXZ } from '../src/game/content/shared/geometry';
import { FIESTA_MOMENTS, type FiestaMoment, playFiesta, queueForFiesta } from './fiestaByKeys';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await (await ScriptedPlayer.visit({ query: 'gfx=low' })).enter('mage');
});
afterAll(() => player?.leave());

const ownThings = () =>
  player.page.evaluate(() => {
    const { world, hud } = window.__game;
    const { level, maxHp } = world.player;
    return { level, maxHp, honor: world.honor, bar: hud.actionBars.actions, bags: world.inventory };
  });

it('a newcomer plays a whole Fiesta, and stands again where he stood', async () => {
  const [home, own] = [await player.me(), await ownThings()];
  const lived: FiestaMoment[] = [];
  await queueForFiesta(player);
  await player.until(() => window.__game.world.arenaInfo?.match?.state === 'active', undefined, 40);
  await player.revealed();
  // Shows that the match does change what `ownThings` reads, so the comparison at the end means
  // something.
  expect((await ownThings()).level).toBe(20);
  await playFiesta(player, 'fireball', async (moment) => void lived.push(moment));
  // Sorted on both sides: each moment has to come exactly once, in whatever order.
  expect(lived.sort()).toEqual([...FIESTA_MOMENTS].sort());
  await player.until(() => !window.__game.world.arenaInfo?.match, undefined, 20);
  await player.revealed();
  expect(distXZ(await player.me(), home)).toBeLessThan(1);
  expect(await ownThings()).toEqual(own);
  expect(player.faults).toEqual([]);
});
