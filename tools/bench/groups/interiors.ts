/*
 * Leads one player on `medium` through the interiors, the rift floors, every delve and the raid,
 * and notes what the colour pass draws in each. `count` reads the renderer's statistics and keeps
 * the highest figures for each label in `worst`, so that views sharing a label end up in one pair
 * of rows. The raid comes last: it leaves developer commands on and a timer running in the page
 * that nothing here stops.
 */
import { enterDelve, leaveDelve, skipToLast } from '../../../e2e/instances/delveStation';
import { interiorViews, lookInside } from '../../../e2e/instances/interiorStation';
import { enterRift, leaveRift, riftThemeViews } from '../../../e2e/instances/riftStation';
import { ScriptedPlayer } from '../../../e2e/player';
import { type View, view } from '../../../e2e/view';
import { delveDefs } from '../../../src/game/content/instances/delves/delveDefs';
import { BOSS, PHASE } from '../../../src/game/sim/instances/raid/tuning';
import { type Row, row } from '../table';

/** A dungeon may cost what the first town costs. */
const BUDGET = { calls: 350, triangles: 600_000 };

/** The king's hall once his stones are lit. Nobody can bring ten friends here, so a developer's word opens the door. */
async function reachSecondPhase(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  // All of this lives in the page. The timer refills the player's health every 50 ms, and runs
  // until the page goes.
  await page.evaluate(() => {
    const { sim, world } = window.__game;
    Object.assign(sim.ctx, { devCommands: true });
    Object.assign(sim.ctx.cfg, { admitDevCommand: () => true });
    world.setPlayerLevel(20);
    world.chat('/dev raid normal');
    setInterval(() => Object.assign(world.player, { hp: world.player.maxHp }), 50);
  });
  await player.revealed();
  const king = await player.track(BOSS);
  const { x, z } = await player.placeOf(king);
  // One of his blows would end it.
  await page.evaluate(
    (id) => Object.assign(window.__game.world.entities.get(id)?.weapon ?? {}, { min: 0, max: 0 }),
    king,
  );
  await player.placeAt({ x, z: z - 12 }, 0);
  await player.target(king);
  await page.keyboard.press('j');
  // The king's health is cut only once he carries his own fight state, the same state whose phase
  // is waited for at the end.
  await player.until((id) => window.__game.world.entities.get(id)?.nythraxis, king, 20);
  await page.evaluate(
    ([id, share]) => {
      // Brings him straight to the share at which the phase turns, without the damage being dealt:
      // a share of 0.5 would leave 500 of 1,000. The change of phase itself is left to the game,
      // hence the wait that follows.
      const boss = window.__game.world.entities.get(id);
      if (boss) boss.hp = share * boss.maxHp;
    },
    [king, PHASE.transitionAt],
  );
  await player.until((id) => window.__game.world.entities.get(id)?.nythraxis?.phase === 2, king, 90);
}

export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', unseen: true });
  try {
    await player.enter();
    const worst = new Map<string, { calls: number; triangles: number }>();
    const count = async (id: string) => {
      const stats = await player.page.evaluate(() => window.__game.renderer.perfStats());
      const known = worst.get(id) ?? { calls: 0, triangles: 0 };
      // The statistics count the shadows in, so they are taken off: 500 calls with 180 for shadows
      // leave 320. Calls and triangles are raised separately, and a label's two figures may come
      // from different views.
      worst.set(id, {
        calls: Math.max(known.calls, stats.calls - stats.shadowCalls),
        triangles: Math.max(known.triangles, stats.triangles - stats.shadowTriangles),
      });
    };
    const look = async (id: string, place: View) => {
      await lookInside(player, place);
      await count(id);
    };
    for (const { id, place } of interiorViews) await look(id, place);
    for (const { seed, at } of riftThemeViews()) {
      const { x, z } = await enterRift(player, seed);
      // A view is given relative to its rift, so the place where the player came in is added to
      // it. All themes share this label and yield one pair of rows.
      await look("a rift's floor, the worst of all themes", view(x + at.x, z + at.z, 0));
      await leaveRift(player);
    }
    await player.page.evaluate(() => window.__game.world.setPlayerLevel(20));
    for (const delveId of Object.keys(delveDefs)) {
      await enterDelve(player, delveId);
      await count(`${delveId}, its first room and its last`);
      await skipToLast(player);
      // The same label as for the first room, so the costlier of the two rooms stays.
      await count(`${delveId}, its first room and its last`);
      await leaveDelve(player);
    }
    await reachSecondPhase(player);
    await count("the raid's second phase");
    // A `Map` keeps the order in which labels were first added, so the rows follow the tour.
    return [...worst].flatMap(([id, { calls, triangles }]) => [
      row(`${id}, colour pass`, calls, 'draw calls', BUDGET.calls, 'budget', 1),
      row('  the same', triangles, 'triangles', BUDGET.triangles, 'budget', 1),
    ]);
  } finally {
    await player.leave();
  }
}
