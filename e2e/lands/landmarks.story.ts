// By keys: onto the walls of the three castles, and through the hedge maze.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { castleAt, raisedGroundAt } from '../../src/game/content/castles/castles';
import { FOUNTAIN, HEDGE_MAZE, hedgeDistance } from '../../src/game/content/mazes/hedgeMaze';
import type { Pos } from '../../src/game/content/shared/geometry';
import { points } from '../../src/game/content/towns/plan';
import { ScriptedPlayer } from '../player';
import { goAndSee, passUnnoticed } from './zoneStation';

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=low&spawnZone=evergarden' });
  await player.enter();
  await passUnnoticed(player);
}, 120_000);
afterAll(() => player.leave());

/** Where the camera was in every frame of a walk. */
async function eyesDuring(walk: () => Promise<void>): Promise<Pos[]> {
  const watch = await player.page.evaluateHandle(() => {
    const seen = { eyes: [] as Pos[], over: false };
    void (async () => {
      for (; !seen.over; await new Promise(requestAnimationFrame)) {
        const { x, y, z } = window.__game.renderer.camera.position;
        seen.eyes.push({ x, y, z });
      }
    })();
    return seen;
  });
  await walk();
  return watch.evaluate((seen) => Object.assign(seen, { over: true }).eyes);
}

// biome-ignore format: a table
it.each([
  ["the bulwark's watch tower", 15.6, points([250, 2342], [241.4, 2341], [241.5, 2317], [243, 2314.4], [217, 2314.4])],
  ["the Last Keep's wall", 10, points([356, 2030], [363, 2031], [363, 2054], [360.3, 2060])],
  ["Dawnhold's wall", 9.7, points([297, 887], [289.4, 888], [289.6, 912], [291.8, 916])],
])('climbs %s, the camera never in the stone', { timeout: 120_000 }, async (_goal, height, [at, ...way]) => {
  await goAndSee(player, { at, facing: 0 });
  const eyes = await eyesDuring(async () => {
    for (const corner of way) await player.walkTo(corner, 0.9);
  });
  expect(await player.page.evaluate(() => window.__game.world.player.pos.y)).toBeCloseTo(height);
  expect(eyes.filter(({ x, z }) => castleAt(x, z)).length).toBeGreaterThan(20);
  expect(eyes.filter(({ x, y, z }) => y < raisedGroundAt(x, z))).toEqual([]);
});

it('finds the Fountain Court, the camera never in a hedge', { timeout: 240_000 }, async () => {
  await goAndSee(player, { at: { x: 360, z: 936 }, facing: 0 });
  const eyes = await eyesDuring(() => player.walkTo({ x: FOUNTAIN.x, z: FOUNTAIN.z + 6 }));
  const overHedges = eyes.filter(({ x, z }) => hedgeDistance(x, z) === 0);
  expect(overHedges).not.toEqual([]);
  expect(overHedges.filter(({ y }) => y < HEDGE_MAZE.ground + HEDGE_MAZE.height + 0.3)).toEqual([]);
  expect(player.faults).toEqual([]);
});
