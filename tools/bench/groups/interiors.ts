import { interiorViews, lookInside } from '../../../e2e/interiorStation';
import { ScriptedPlayer } from '../../../e2e/player';
import { enterRift, leaveRift, riftThemeViews } from '../../../e2e/riftStation';
import { type View, view } from '../../../e2e/view';
import { type Row, row } from '../table';

export const needsPage = true;

/** A dungeon may cost what the first town costs. */
const BUDGET = { calls: 350, triangles: 600_000 };

export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium' });
  try {
    await player.enter();
    const worst = new Map<string, { calls: number; triangles: number }>();
    const look = async (id: string, place: View) => {
      await lookInside(player, place);
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      const known = worst.get(id) ?? { calls: 0, triangles: 0 };
      worst.set(id, {
        calls: Math.max(known.calls, stats.calls - stats.shadowCalls),
        triangles: Math.max(known.triangles, stats.triangles - stats.shadowTriangles),
      });
    };
    for (const { id, place } of interiorViews) await look(id, place);
    for (const { seed, at } of riftThemeViews()) {
      const { x, z } = await enterRift(player, seed);
      await look("a rift's floor, the worst of all themes", view(x + at.x, z + at.z, 0));
      await leaveRift(player);
    }
    return [...worst].flatMap(([id, { calls, triangles }]) => [
      row(`${id}, colour pass`, calls, 'draw calls', BUDGET.calls, 'budget', 1),
      row('  the same', triangles, 'triangles', BUDGET.triangles, 'budget', 1),
    ]);
  } finally {
    await player.leave();
  }
}
