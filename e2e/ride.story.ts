// Through all hubs and home, twice: what a page that plays for hours must bear.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { takeLateLinks } from './parallelCompile';
import { ScriptedPlayer } from './player';
import type { View } from './view';
import { goAndSee, passUnnoticed } from './zoneStation';
import { touredZones } from './zoneViews';

const HOME: View = { at: { x: 0, z: -10 }, facing: 0 };
const MOUNT_SPEED = 8; // yards a second
const LEG_SECONDS = 6;

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: 3 });
  await player.enter('rogue');
  await passUnnoticed(player);
});
afterAll(() => player?.leave());

async function held(): Promise<{ megabytes: number; geometries: number; textures: number; programs: number }> {
  const tools = await player.page.context().newCDPSession(player.page);
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize, backingStorageSize = 0 } = (await tools.send('Runtime.getHeapUsage')) as {
    usedSize: number;
    backingStorageSize?: number;
  };
  const onCard = await player.page.evaluate(() => {
    const { geometries, textures, programs } = window.__game.renderer.perfStats();
    return { geometries, textures, programs };
  });
  return { megabytes: (usedSize + backingStorageSize) / 1e6, ...onCard };
}

/** Out of the hub, as one rides on. */
async function rideOn(): Promise<void> {
  await player.page.evaluate((speed) => Object.assign(window.__game.world.player, { moveSpeed: speed }), MOUNT_SPEED);
  await player.hold('w', LEG_SECONDS);
}

async function lap(): Promise<Awaited<ReturnType<typeof held>>> {
  for (const view of [...touredZones.map(({ square }) => square), HOME]) {
    await goAndSee(player, view);
    const { calls, triangles } = await player.page.evaluate(() => {
      const stats = window.__game.renderer.perfStats();
      return { calls: stats.calls - stats.shadowCalls, triangles: stats.triangles - stats.shadowTriangles };
    });
    const place = JSON.stringify(view.at);
    expect.soft(calls, `draw calls at ${place}`).toBeLessThanOrEqual(350);
    expect.soft(triangles, `triangles at ${place}`).toBeLessThanOrEqual(600_000);
    await takeLateLinks(player); // a jump has a curtain
    await rideOn();
    expect.soft(await takeLateLinks(player), `late programs near ${place}`).toEqual([]);
    const { megabytes } = await held();
    expect.soft(megabytes, `memory at ${place}`).toBeLessThanOrEqual(450);
  }
  return held();
}

it('rides through all hubs within its budgets, and a second lap leaves no more behind than the first', async () => {
  const first = await lap();
  const second = await lap();
  console.log('after one lap and after two', first, second);
  expect(first.programs).toBeLessThanOrEqual(120);
  for (const key of ['megabytes', 'geometries', 'textures'] as const)
    expect.soft(second[key] / first[key], key).toBeLessThanOrEqual(1.1);
  expect(player.faults).toEqual([]);
});
