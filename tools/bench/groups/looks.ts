/*
 * Measures a crowd of players in different looks: what it costs to draw, how long its arrival
 * holds the page, and which programs were linked late. One page serves for all of it, so the order
 * of the readings decides what each one contains. Late links are taken before the crowd arrives
 * and again at the end, and go into one list.
 */
import { gatherLookers } from '../../../e2e/crowd/lookers';
import { takeLateLinks } from '../../../e2e/drawing/parallelCompile';
import { ScriptedPlayer } from '../../../e2e/player';
import { longestTask } from '../pageTasks';
import { type Row, row } from '../table';

const ARRIVING_SECONDS = 5;
/** As long as the driver would take, so that whatever isn't waited for shows. */
const FRAMES_TO_LINK = 3;

/** A square full of players in looks of their own, on `medium`. */
export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: FRAMES_TO_LINK, unseen: true });
  const { page } = player;
  try {
    await player.enter('rogue');
    // A fixed time of day keeps the light from changing between runs.
    await page.evaluate(() => window.__game.fixDayPhase(0.5));
    await player.wait(4);
    const late = await takeLateLinks(player);
    // Read before anyone arrives, so the number leaves out the programs that the crowd brings.
    const { programs } = await page.evaluate(() => window.__game.renderer.perfStats());
    const arriving = await longestTask(player, async () => {
      await gatherLookers(player);
      // The wait belongs to the measured span, so that work put off until after the gathering is
      // still caught.
      await player.wait(ARRIVING_SECONDS);
    });
    await player.wait(4);
    // Taken before the player's own look is changed below, so the draw counts hold the plain
    // crowd.
    const stats = await page.evaluate(() => window.__game.renderer.perfStats());
    // Each state lasts two seconds and is taken back before the next, so that programs needed only
    // for that look come into use while late links are still being gathered.
    for (const state of ['stealthed', 'ghost'] as const) {
      await page.evaluate((field) => Object.assign(window.__game.world.player, { [field]: true }), state);
      await player.wait(2);
      await page.evaluate((field) => Object.assign(window.__game.world.player, { [field]: false }), state);
    }
    late.push(...(await takeLateLinks(player)));
    return [
      row('40 players in looks, colour pass', stats.calls - stats.shadowCalls, 'draw calls', 550, 'budget', 1),
      row('  the same', stats.triangles - stats.shadowTriangles, 'triangles', 900_000, 'budget', 1),
      row('  shadows', stats.shadowCalls, 'draw calls', 250, 'budget', 1),
      row('  the same', stats.shadowTriangles, 'triangles', 600_000, 'budget', 1),
      row('  longest task as they arrive, besides drawing', arriving, 'ms', 50, 'ms budget', 1),
      row('programs at the first step', programs, '', 120, 'budget', 1),
      {
        ...row('  linked late: arriving, crowd, stealth, death', late.length, '', 1, 'is too many', 0),
        note: `${late}`,
      },
    ];
  } finally {
    await player.leave();
  }
}
