import { goAndSee } from '../../e2e/lands/zoneStation';
import type { ScriptedPlayer } from '../../e2e/player';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import type { ZoneDef } from '../../src/game/content/zones/zoneDef';
import { longestTask } from './pageTasks';

const MOUNT_SPEED = 12; // yards a second

/** By land: from where nothing of it stands yet. One gets to the others only by a jump, behind a curtain. */
const SET_OUT_FROM: Record<string, Point | undefined> = {
  mirefen_marsh: { x: 0, z: 10 },
  thornpeak_heights: { x: 0, z: 370 },
  galecrest: { x: 10, z: 440 },
  evergarden: { x: 400, z: 530 },
  wraithwood: { x: 390, z: 1090 },
  drakelands: { x: 404, z: 1650 },
  frostveil: { x: 340, z: 1890 },
  amberfall: { x: 0, z: 1890 },
  nightbloom: { x: -350, z: 1990 },
  palmreach: { x: -330, z: 1430 },
  willowfen: { x: -400, z: 870 },
};

/** Rides into a land as far as its hub, over whatever stands in the way. Answers the longest task besides drawing. */
export async function rideInto(player: ScriptedPlayer, { id, hub }: ZoneDef): Promise<number | null> {
  const from = SET_OUT_FROM[id];
  if (!from) return null;
  await goAndSee(player, { at: from, facing: angleToward(from, hub) });
  await player.revealed();
  return longestTask(player, () =>
    player.page.evaluate(
      async ({ start, goal, seconds }) => {
        const { world } = window.__game;
        const { player: rider, ctx } = world;
        let ridden = 0;
        for (let last = performance.now(); ridden < 1; ) {
          await new Promise(requestAnimationFrame);
          const now = performance.now();
          ridden += Math.min(0.1, (now - last) / 1000) / seconds;
          last = now;
          const [x, z] = [start.x + (goal.x - start.x) * ridden, start.z + (goal.z - start.z) * ridden];
          Object.assign(rider.pos, ctx.groundPos(x, z));
          Object.assign(rider.prevPos, rider.pos);
          rider.fallStartY = rider.pos.y;
          ctx.rebucket(rider);
        }
      },
      { start: from, goal: { x: hub.x, z: hub.z }, seconds: distXZ(from, hub) / MOUNT_SPEED },
    ),
  );
}
