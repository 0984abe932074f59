import { SOWFIELD } from '../../src/game/content/contests/sowfield';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { attackedGoalX, type VcupState } from '../../src/game/sim/pvp/vcup/match';
import type { ScriptedPlayer } from '../player';

/** What he needs to see to play: himself, his mates, the ball and the match, in the world's frame. */
const look = ({ page }: ScriptedPlayer) =>
  page.evaluate(() => {
    const { cupInfo, entities, player: me } = window.__game.world;
    const match = cupInfo?.match;
    const ball = match && match.ballId !== null ? entities.get(match.ballId)?.pos : undefined;
    const mates = (match?.team === 'B' ? match.teamB : match?.teamA)?.flatMap(({ pid, me: isMe, role }) => {
      const at = isMe || role === 'keeper' ? undefined : entities.get(pid)?.pos;
      return at ? { x: at.x, z: at.z } : [];
    });
    const mayPass = !me.cooldowns.has('sport_pass');
    return { match, me: { x: me.pos.x, z: me.pos.z }, ball: ball && { x: ball.x, z: ball.z }, mates, mayPass };
  });

/** The world stands still but for the seconds that it is given: a ball waits for no script, and a busy machine is slow. */
async function stopTheClock({ page }: ScriptedPlayer) {
  const clock = await page.evaluateHandle(() => {
    const { sim } = window.__game;
    const tick = sim.tick.bind(sim);
    const runs = { until: sim.time };
    sim.tick = () => (sim.time < runs.until - 1e-6 ? tick() : []);
    return runs;
  });
  return async (seconds: number) => {
    await clock.evaluate((runs, more) => void Object.assign(runs, { until: window.__game.sim.time + more }), seconds);
    await page.waitForFunction((runs) => window.__game.sim.time >= runs.until - 1e-6, clock);
  };
}

/** Two seconds are left of whatever is played, in the page or in a realm's world. */
export const hurryCup = (cup: VcupState | null = window.__game.world.ctx.vcup): void => {
  for (const match of cup ? [cup.match, ...cup.practices] : [])
    if (match) Object.assign(match, { clock: 358, goldenClock: 118 });
};

interface Played {
  shots: number;
  passes: number;
  goals: number;
}

/** Chases the ball, passes, aims and shoots by keys until the match is over, or has seen enough. */
export async function playBall(player: ScriptedPlayer, isEnough: (played: Played) => boolean = () => false) {
  const { keyboard } = player.page;
  const { shootKey, passKey } = await player.page.evaluate(() => {
    const { bindings, actionBars } = window.__game.hud;
    const slot = actionBars.actions.findIndex((action) => action?.id === 'sport_pass') + 1;
    return { shootKey: bindings.codeAt('slot0', 0) ?? '', passKey: bindings.codeAt(`slot${slot}`, 0) ?? '' };
  });
  // A realm's clock waits for nobody.
  const isOnline = await player.page.evaluate(() => window.__game.online !== null);
  const run = isOnline ? (seconds: number) => player.wait(seconds) : await stopTheClock(player);
  const hold = async (key: string, seconds: number) => {
    await keyboard.down(key);
    await run(seconds);
    await keyboard.up(key);
  };
  const turnTo = (from: Point, to: Point) => player.face(angleToward(from, to), () => run(0.05));
  const played: Played = { shots: 0, passes: 0, goals: 0 };
  for (;;) {
    const { match, me, ball, mates = [], mayPass } = await look(player);
    if (match) played.goals = match.scoreA + match.scoreB;
    if (!match || match.phase === 'over' || isEnough(played)) break;
    if (!ball || (match.phase !== 'active' && match.phase !== 'golden')) {
      await run(0.5);
      continue;
    }
    const goal = {
      x: attackedGoalX(SOWFIELD.goals, match.team ?? 'A') + match.origin.x,
      z: SOWFIELD.centre.z + match.origin.z,
    };
    // Out of his own half he plays it to a mate, who as a rule stays behind the ball.
    const mate = distXZ(me, goal) > 36 ? mates[0] : undefined;
    if (distXZ(me, ball) < 3 && distXZ(ball, goal) < 24) {
      await turnTo(me, goal);
      await hold(shootKey, 0.65);
      played.shots++;
    } else if (mate && mayPass && distXZ(me, ball) < 3) {
      await turnTo(me, mate);
      await keyboard.press(passKey);
      await run(0.3);
      played.passes += (await look(player)).mayPass ? 0 : 1;
    } else {
      await turnTo(me, distXZ(me, ball) < 2 ? goal : ball);
      await hold('w', Math.min(0.5, Math.max(0.15, distXZ(me, ball) / 14)));
    }
  }
  if (!isOnline) await player.page.evaluate(() => Reflect.deleteProperty(window.__game.sim, 'tick'));
  return played;
}
