import { VALE_PLACES } from '../../../e2e/lands/valePlaces';
import { ScriptedPlayer } from '../../../e2e/player';
import { landStands } from '../standingLand';
import { type Row, row } from '../table';

const SOWFIELD_STAND = { at: { x: -28, z: -87 }, facing: Math.PI };

/** The colour pass on `medium` at each dressed place, against the town's budget. */
export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', unseen: true });
  try {
    await player.enter();
    // Or the creatures would make an end of the round.
    await player.page.evaluate(() => window.__game.world.setPlayerLevel(20));
    const rows: Row[] = [];
    const look = async (name: string): Promise<void> => {
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      rows.push(
        row(`${name}, colour pass`, stats.calls - stats.shadowCalls, 'draw calls', 350, 'budget', 1),
        row('  the same', stats.triangles - stats.shadowTriangles, 'triangles', 600_000, 'budget', 1),
      );
    };
    for (const { name, at, facing } of VALE_PLACES) {
      await player.placeAt(at, facing);
      await landStands(player);
      await player.wait(2);
      await look(name);
    }
    // Bots begin a match for whoever stands here long enough.
    await player.placeAt(SOWFIELD_STAND.at, SOWFIELD_STAND.facing);
    await player.until(() => window.__game.world.cupInfo?.spectate?.phase === 'active', undefined, 120);
    await look('the Sowfield, with a match on');
    return rows;
  } finally {
    await player.leave();
  }
}
