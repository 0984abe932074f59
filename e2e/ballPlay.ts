import { SOWFIELD } from '../src/game/content/contests/sowfield';
import { angleToward, distXZ } from '../src/game/content/shared/geometry';
import { attackedGoalX } from '../src/game/sim/pvp/vcup/match';
import type { ScriptedPlayer } from './player';

/** What he needs to see to play: himself, the ball and the match, in the world's frame. */
const look = ({ page }: ScriptedPlayer) =>
  page.evaluate(() => {
    const { cupInfo, entities, player: me } = window.__game.world;
    const match = cupInfo?.match;
    const ball = match && match.ballId !== null ? entities.get(match.ballId)?.pos : undefined;
    return { match, me: { x: me.pos.x, z: me.pos.z }, ball: ball && { x: ball.x, z: ball.z } };
  });

/** Chases the ball, aims and shoots by keys until the match is over. Answers how often he shot. */
export async function playBall(player: ScriptedPlayer): Promise<number> {
  const shootKey = (await player.page.evaluate(() => window.__game.hud.bindings.codeAt('slot0', 0))) ?? '';
  let shots = 0;
  for (;;) {
    const { match, me, ball } = await look(player);
    if (!match || match.phase === 'over') return shots;
    if (!ball || (match.phase !== 'active' && match.phase !== 'golden')) {
      await player.wait(0.5);
      continue;
    }
    const goal = {
      x: attackedGoalX(SOWFIELD.goals, match.team ?? 'A') + match.origin.x,
      z: SOWFIELD.centre.z + match.origin.z,
    };
    if (distXZ(me, ball) < 3 && distXZ(ball, goal) < 24) {
      await player.face(angleToward(me, goal));
      await player.hold(shootKey, 0.65);
      shots++;
    } else {
      await player.face(angleToward(me, distXZ(me, ball) < 2 ? goal : ball));
      await player.hold('w', 0.4);
    }
  }
}
