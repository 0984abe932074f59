import { interiorViews, lookInside } from '../../../e2e/interiorStation';
import { ScriptedPlayer } from '../../../e2e/player';
import { type Row, row } from '../table';

export const needsPage = true;

/** A dungeon may cost what the first town costs. */
const BUDGET = { calls: 350, triangles: 600_000 };

export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium' });
  try {
    await player.enter();
    const worst = new Map<string, { calls: number; triangles: number }>();
    for (const { id, place } of interiorViews) {
      await lookInside(player, place);
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      const known = worst.get(id) ?? { calls: 0, triangles: 0 };
      worst.set(id, {
        calls: Math.max(known.calls, stats.calls - stats.shadowCalls),
        triangles: Math.max(known.triangles, stats.triangles - stats.shadowTriangles),
      });
    }
    return [...worst].flatMap(([id, { calls, triangles }]) => [
      row(`${id}, colour pass`, calls, 'draw calls', BUDGET.calls, 'budget', 1),
      row('  the same', triangles, 'triangles', BUDGET.triangles, 'budget', 1),
    ]);
  } finally {
    await player.leave();
  }
}
