import { ScriptedPlayer } from '../../../e2e/player';
import { type Row, row } from '../table';

export const needsPage = true;

const TOWN = {
  low: { calls: 250, triangles: 400_000 },
  high: { calls: 450, triangles: 1_200_000 },
};

/** What the two other presets draw of the first town. */
export async function measure(): Promise<Row[]> {
  const rows: Row[] = [];
  for (const [preset, budget] of Object.entries(TOWN)) {
    const player = await ScriptedPlayer.visit({ query: `gfx=${preset}` });
    try {
      await player.enter();
      await player.page.evaluate(() => window.__game.fixDayPhase(0.5));
      await player.wait(4);
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      rows.push(
        row(`town on ${preset}, colour pass`, stats.calls - stats.shadowCalls, 'draw calls', budget.calls, 'budget', 1),
        row('  the same', stats.triangles - stats.shadowTriangles, 'triangles', budget.triangles, 'budget', 1),
      );
    } finally {
      await player.leave();
    }
  }
  return rows;
}
