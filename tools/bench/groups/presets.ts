/*
 * Holds the colour pass of the `low` and `high` presets to budgets of their own, in the first town
 * and in the costliest hub. Each preset gets a page and a player to itself, and both tours run at
 * the same time. On each tour the town is counted first, then every toured zone's square once its
 * land stands.
 */
import { goAndSee, passUnnoticed } from '../../../e2e/lands/zoneStation';
import { touredZones } from '../../../e2e/lands/zoneViews';
import { ScriptedPlayer } from '../../../e2e/player';
import { landStands } from '../standingLand';
import { type Row, row } from '../table';

const HUB = {
  low: { calls: 250, triangles: 400_000 },
  high: { calls: 450, triangles: 1_200_000 },
};

/** What another preset draws of the first town, and of whichever hub costs it most. */
async function measurePreset(preset: string, budget: { calls: number; triangles: number }): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: `gfx=${preset}`, unseen: true });
  const look = async (name: string) => {
    const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
    // Shadows are part of the renderer's totals and are taken off here.
    return { name, calls: stats.calls - stats.shadowCalls, triangles: stats.triangles - stats.shadowTriangles };
  };
  try {
    await player.enter();
    await player.page.evaluate(() => window.__game.fixDayPhase(0.5));
    await player.wait(4);
    await landStands(player);
    const town = await look('town');
    await passUnnoticed(player);
    // The town opens the list, so there is something to compare even without zones, and it may
    // itself turn out the worst.
    const hubs = [town];
    for (const { zone, square } of touredZones) {
      await goAndSee(player, square);
      await landStands(player);
      hubs.push(await look(zone.hub.name));
    }
    // Picked once for each measure, so the two rows may name different hubs: one with 240 calls
    // and 300,000 triangles leads in calls, one with 200 and 380,000 in triangles. In a tie the
    // earlier hub stays.
    const worst = (by: 'calls' | 'triangles') => hubs.reduce((most, hub) => (hub[by] > most[by] ? hub : most));
    const [most, finest] = [worst('calls'), worst('triangles')];
    return [
      row(`town on ${preset}, colour pass`, town.calls, 'draw calls', budget.calls, 'budget', 1),
      row('  the same', town.triangles, 'triangles', budget.triangles, 'budget', 1),
      row(`  worst hub: ${most.name}`, most.calls, 'draw calls', budget.calls, 'budget', 1),
      row(`  worst hub: ${finest.name}`, finest.triangles, 'triangles', budget.triangles, 'budget', 1),
    ];
  } finally {
    await player.leave();
  }
}

export async function measure(): Promise<Row[]> {
  // `Promise.all` keeps the order of `HUB` whichever tour ends first. If one fails, there are no
  // rows at all.
  return (await Promise.all(Object.entries(HUB).map(([preset, budget]) => measurePreset(preset, budget)))).flat();
}
