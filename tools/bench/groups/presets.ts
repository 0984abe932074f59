import { ScriptedPlayer } from '../../../e2e/player';
import { longestFrame } from '../frames';
import { type Row, row } from '../table';

export const needsPage = true;

const TOWN = {
  low: { calls: 250, triangles: 400_000 },
  high: { calls: 450, triangles: 1_200_000 },
};
const NORTH_GATE = { x: 0, z: 96 };
const MOUNT_SPEED = 12; // yards a second
const RIDING = { seconds: 25, frames: 400 };

/** What the two other presets draw of the first town, and how evenly one rides out of it. */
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
  const rider = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: 3 });
  try {
    await rider.enterAs({ level: 20, at: NORTH_GATE });
    await rider.placeAt(NORTH_GATE, 0);
    await rider.page.evaluate((speed) => Object.assign(window.__game.world.player, { moveSpeed: speed }), MOUNT_SPEED);
    const [longest] = await Promise.all([longestFrame(rider, RIDING.frames), rider.hold('w', RIDING.seconds)]);
    rows.push(row('riding north, longest frame but for the render call', longest, 'ms', 50, 'ms budget', 1));
  } finally {
    await rider.leave();
  }
  return rows;
}
