import { ScriptedPlayer } from '../../../e2e/player';
import { VALE_PLACES } from '../../../e2e/valePlaces';
import { type Row, row } from '../table';

export const needsPage = true;

/** The colour pass on `medium` at each dressed place, against the town's budget. */
export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium' });
  try {
    await player.enter();
    // Or the creatures would make an end of the round.
    await player.page.evaluate(() => window.__game.world.setPlayerLevel(20));
    const rows: Row[] = [];
    for (const { name, at, facing } of VALE_PLACES) {
      await player.placeAt(at, facing);
      await player.wait(2);
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      rows.push(
        row(`${name}, colour pass`, stats.calls - stats.shadowCalls, 'draw calls', 350, 'budget', 1),
        row('  the same', stats.triangles - stats.shadowTriangles, 'triangles', 600_000, 'budget', 1),
      );
    }
    return rows;
  } finally {
    await player.leave();
  }
}
