// Through all hubs and home, twice: what a page that plays for hours must bear.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { zoneAt } from '../../src/game/content/activeWorld';
import { takeLateLinks } from '../drawing/parallelCompile';
import { ScriptedPlayer } from '../player';
import { type View, view } from '../view';
import { goAndSee, passUnnoticed } from './zoneStation';
import { touredZones } from './zoneViews';

const MOUNT = 'valorsteed';
const [NORTH, EAST, SOUTH, WEST] = [0, Math.PI / 2, Math.PI, -Math.PI / 2];
const HOME = view(0, -10, NORTH);
/** Enough to be thirty yards into the next land. */
const CROSSING_SECONDS = 5.5;

/** Each land, and where one rides into it; where nobody can, one jumps to its hub. The round ends where it began. */
const ROUND: [land: string, border?: View][] = [
  ['mirefen_marsh', view(0, 150, NORTH)],
  ['galecrest', view(150, 440, EAST)],
  ['evergarden', view(400, 670, NORTH)],
  ['wraithwood', view(390, 1230, NORTH)],
  ['drakelands', view(404, 1790, NORTH)],
  ['frostveil', view(210, 1890, WEST)],
  ['amberfall', view(-150, 1890, WEST)],
  ['nightbloom', view(-350, 1850, SOUTH)],
  ['palmreach', view(-330, 1290, SOUTH)],
  ['willowfen', view(-400, 730, SOUTH)],
  ['veiled_hollow'],
  ['thornpeak_heights', view(0, 510, NORTH)],
  ['farshore_isle'],
  ['eastbrook_vale', view(0, 210, SOUTH)],
];
const hubs: Record<string, View> = {
  eastbrook_vale: HOME,
  ...Object.fromEntries(touredZones.map(({ zone, square }) => [zone.id, square])),
};

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: 3 });
  await player.enterAs({ cls: 'rogue', level: 20, bags: { [`reins_${MOUNT}`]: 1 }, saved: { ridingTrained: true } });
  await passUnnoticed(player);
});
afterAll(() => player?.leave());

interface Held {
  megabytes: number;
  geometries: number;
  textures: number;
  programs: number;
}

async function held(): Promise<Held> {
  const tools = await player.page.context().newCDPSession(player.page);
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize, backingStorageSize = 0 } = (await tools.send('Runtime.getHeapUsage')) as {
    usedSize: number;
    backingStorageSize?: number;
  };
  await tools.detach();
  const onCard = await player.page.evaluate(() => {
    const { geometries, textures, programs } = window.__game.renderer.perfStats();
    return { geometries, textures, programs };
  });
  return { megabytes: (usedSize + backingStorageSize) / 1e6, ...onCard };
}

async function rideAcross(border: View, land: string): Promise<void> {
  await goAndSee(player, border);
  if (!(await player.page.evaluate(() => window.__game.world.player.mountKey))) {
    await player.page.keyboard.press('KeyX');
    await player.until(() => window.__game.world.player.mountKey);
  }
  await takeLateLinks(player); // a jump has a curtain
  await player.hold('w', CROSSING_SECONDS);
  expect.soft(await takeLateLinks(player), `late programs on the way into ${land}`).toEqual([]);
  const { x, z } = await player.me();
  expect.soft(zoneAt(x, z).id).toBe(land);
}

async function lap(): Promise<Held> {
  for (const [land, border] of ROUND) {
    if (border) await rideAcross(border, land);
    const onTheWay = await held();
    await goAndSee(player, hubs[land]);
    const { calls, triangles } = await player.page.evaluate(() => {
      const stats = window.__game.renderer.perfStats();
      return { calls: stats.calls - stats.shadowCalls, triangles: stats.triangles - stats.shadowTriangles };
    });
    expect.soft(calls, `draw calls in the hub of ${land}`).toBeLessThanOrEqual(350);
    expect.soft(triangles, `triangles in the hub of ${land}`).toBeLessThanOrEqual(600_000);
    const there = await held();
    const megabytes = Math.max(onTheWay.megabytes, there.megabytes);
    expect.soft(megabytes, `memory about ${land}`).toBeLessThanOrEqual(450);
    console.info(land, { calls, triangles, ...there, megabytes: Math.round(megabytes) });
  }
  return held();
}

it('rides through all hubs within its budgets, and a second lap leaves no more behind than the first', async () => {
  const first = await lap();
  const second = await lap();
  expect(first.programs).toBeLessThanOrEqual(120);
  for (const key of ['megabytes', 'geometries', 'textures'] as const)
    expect.soft(second[key] / first[key], key).toBeLessThanOrEqual(1.1);
  expect(player.faults).toEqual([]);
});
