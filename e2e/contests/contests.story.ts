import { afterAll, beforeAll, expect, it } from 'vitest';
import { arenaOrigin } from '../../src/game/content/contests/arenas';
import { battlegroundOrigin } from '../../src/game/content/contests/battleground';
import { devuOrigin } from '../../src/game/content/contests/devuMaze';
import { distXZ } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import { FIESTA_MOMENTS, type FiestaMoment, playFiesta, queueForFiesta } from './fiestaByKeys';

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
  expect((await ownThings()).level).toBe(20);
  await playFiesta(player, 'fireball', async (moment) => void lived.push(moment));
  expect(lived.sort()).toEqual([...FIESTA_MOMENTS].sort());
  await player.until(() => !window.__game.world.arenaInfo?.match, undefined, 20);
  await player.revealed();
  expect(distXZ(await player.me(), home)).toBeLessThan(1);
  expect(await ownThings()).toEqual(own);
  expect(player.faults).toEqual([]);
});

it('the places of the contests leave nothing behind, however often one comes', async () => {
  const { page } = player;
  const home = await player.me();
  await page.evaluate(() => {
    const { entities, ctx, playerId } = window.__game.sim;
    // Those in sight change by themselves.
    for (const id of [...entities.keys()]) if (id !== playerId) ctx.dropEntity(id);
    // The field's ground is fetched with its queue.
    window.__game.sim.setPlayerLevel(20);
    window.__game.sim.bgQueueJoin();
  });
  await page.waitForLoadState('networkidle');
  await page.evaluate(() => window.__game.sim.bgQueueLeave());
  const [arena, court, maze, field] = [arenaOrigin(0), arenaOrigin(1), devuOrigin(0), battlegroundOrigin(0)];
  const places = [arena, court, { x: maze.x + 2, z: maze.z + 2 }, { x: field.x, z: field.z - 60 }];
  const visit = async () => {
    for (const place of places) {
      await player.placeAt(place);
      await page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
      await player.wait(0.5);
    }
    await player.placeAt(home);
    await player.setDrawing(true);
    await player.setDrawing(false);
    return page.evaluate(() => {
      const { renderer } = window.__game;
      const { geometries, textures } = renderer.perfStats();
      // Who stands about comes into view by and by.
      const bodies = new Set([...renderer.views.values()].map(({ group }) => group as object));
      const roots = renderer.scene.children.filter((child) => !bodies.has(child)).length;
      return { geometries, textures, roots, fires: renderer.ambientPointSources.length };
    });
  };
  await visit();
  const first = await visit();
  let last = first;
  for (let visits = 2; visits < 5; visits++) last = await visit();
  expect([last.roots, last.fires]).toEqual([first.roots, first.fires]);
  // What idle moments have made ready meanwhile stays.
  for (const key of ['geometries', 'textures'] as const) expect(last[key] / first[key], key).toBeLessThanOrEqual(1.02);
  expect(player.faults).toEqual([]);
});
