import { gzipSync } from 'node:zlib';
import { goAndSee, passUnnoticed } from '../../../e2e/lands/zoneStation';
import { touredZones } from '../../../e2e/lands/zoneViews';
import { ScriptedPlayer } from '../../../e2e/player';
import type { TouredZone } from '../../../e2e/view';
import { Cores } from '../cores';
import { northernArt } from '../northernArt';
import { landStands } from '../standingLand';
import { type Row, row } from '../table';

/** Seconds after the first step that still count as entering, as for the first zone. */
const SETTLING = 10;

/** The addresses of all that page and workers ask for from now on. */
function watchRequests({ page }: ScriptedPlayer): Set<string> {
  const asked = new Set<string>();
  page.context().on('request', (request) => {
    if (request.method() === 'GET' && request.url().startsWith('http')) asked.add(request.url());
  });
  return asked;
}

/** What the first land brings: until the first step, and with what still comes then, such as the music of fights. */
async function enterFirstZone(): Promise<{ early: string[]; known: string[] }> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', unseen: true });
  try {
    const asked = watchRequests(player);
    await player.page.reload();
    await player.enter();
    const early = [...asked];
    await player.wait(SETTLING);
    return { early, known: [...asked] };
  } finally {
    await player.leave();
  }
}

/** A page of its own, or one zone's files would be counted with the other's. Neighbours that it brings along count. */
async function measureZone({ zone, square, sights }: TouredZone, known: readonly string[]): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: `gfx=medium&spawnZone=${zone.id}`, unseen: true });
  try {
    const asked = watchRequests(player);
    await player.enter();
    await passUnnoticed(player);
    await player.page.evaluate(() => window.__game.fixDayPhase(0.5));
    await player.wait(SETTLING);
    const onEntering = [...asked];
    const costs: { name: string; calls: number; triangles: number; shadowCalls: number; shadowTriangles: number }[] =
      [];
    for (const [name, view] of Object.entries({ [zone.hub.name]: square, ...sights })) {
      await goAndSee(player, view);
      await landStands(player);
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      const { shadowCalls, shadowTriangles } = stats;
      const [calls, triangles] = [stats.calls - shadowCalls, stats.triangles - shadowTriangles];
      costs.push({ name, calls, triangles, shadowCalls, shadowTriangles });
    }
    const [hub, ...others] = costs;
    const worst = (by: 'calls' | 'triangles') => others.reduce((most, cost) => (cost[by] > most[by] ? cost : most));
    const megabytes = async (urls: string[]) => {
      const fresh = urls.filter((url) => !known.includes(url));
      const sizes = await Promise.all(
        fresh.map(async (url) => gzipSync(await (await fetch(url)).arrayBuffer()).length),
      );
      return sizes.reduce((sum, size) => sum + size, 0) / 1e6;
    };
    return [
      row(`${hub.name}, colour pass`, hub.calls, 'draw calls', 350, 'budget', 1),
      row('  the same', hub.triangles, 'triangles', 600_000, 'budget', 1),
      row('  shadows', hub.shadowCalls, 'draw calls', 350, 'budget', 1),
      row('  the same', hub.shadowTriangles, 'triangles', 600_000, 'budget', 1),
      row(`  worst sight: ${worst('calls').name}`, worst('calls').calls, 'draw calls', 350, 'budget', 1),
      row(`  worst sight: ${worst('triangles').name}`, worst('triangles').triangles, 'triangles', 600_000, 'budget', 1),
      row(`entering ${zone.name}, with music`, await megabytes(onEntering), 'MB', 10, 'MB budget', 1),
      row('  and after a round of all its sights', await megabytes([...asked]), 'MB', 10, 'MB'),
    ];
  } finally {
    await player.leave();
  }
}

export async function measure(): Promise<Row[]> {
  const first = await enterFirstZone();
  const northern = new Set((await northernArt()).map(({ path }) => path));
  const early = first.early.map((url) => new URL(url).pathname).filter((path) => northern.has(path));
  if (early.length > 0) console.warn(`Fetched before the first step in the vale:\n${early.join('\n')}`);
  const cores = new Cores();
  const zones = await Promise.all(touredZones.map((toured) => cores.lend(1, () => measureZone(toured, first.known))));
  return [
    row('of the north before the first step', early.length, 'files', northern.size, 'in all', 0),
    ...zones.flat(),
  ];
}
