// Watches bots play the ball game, and remembers what a spectator would.
import { SOWFIELD } from '../../../src/game/content/contests/sowfield';
import type { CupBracket } from '../../../src/game/content/contests/vcup';
import { TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { isCupInPlay } from '../../../src/game/sim/pvp/vcup/match';
import { cupWorld } from '../../../src/game/sim/pvp/vcup/testPitch';
import { startVcupExhibition } from '../../../src/game/sim/pvp/vcup/updateValeCup';

const ONE_SPOT = 3; // yards
const LONGEST = 700; // seconds

export function watchVcupMatch(bracket: CupBracket, seed: number) {
  const world = cupWorld({ seed });
  const { ctx, cup } = world;
  cup.lastWatchedAt = Infinity;
  cup.nextMatchId = seed + 1;
  const match = startVcupExhibition(ctx, cup, bracket);
  if (!match) throw new Error('no exhibition has begun');
  match.briefingTimer = 0;
  const { minX, maxX, minZ, maxZ } = SOWFIELD.pitch;
  let spot = SOWFIELD.centre;
  let still = 0;
  let longestStill = 0;
  let out = false;
  let saves = 0;
  let passes = 0;
  let holder: number | null = null;
  let lastKickAt = 0;
  // The limit is in game time, so a match that never ends still returns what was seen up to then.
  for (let tick = 0; !match.ended && tick * TICK_SECONDS < LONGEST; tick++) {
    world.tick();
    const { ball } = match;
    if (!ball || !isCupInPlay(match)) {
      // A pause in play is no standstill. The spot stays, and the count begins anew when play goes
      // on.
      still = 0;
      continue;
    }
    out ||= ball.x < minX || ball.x > maxX || ball.z < minZ || ball.z > maxZ;
    // The spot is an anchor and follows only when the ball gets more than 3 yards away from it. A
    // ball that rolls to and fro inside that circle therefore counts as still.
    if (distXZ(ball, spot) > ONE_SPOT) {
      spot = { x: ball.x, z: ball.z };
      still = 0;
    }
    still += TICK_SECONDS;
    longestStill = Math.max(longestStill, still);
    // Counts the change from nobody to somebody, so a ball held for many ticks is one save.
    if (ball.holderPid !== null && holder === null) saves++;
    holder = ball.holderPid;
    // Only a pass stays on the ground.
    if (ball.lastKickAt > lastKickAt && ball.vy === 0) passes++;
    // Remembers the latest kick, so that each is looked at on one tick only.
    lastKickAt = Math.max(lastKickAt, ball.lastKickAt);
  }
  const { scoreA: a, scoreB: b, clock, goldenClock } = match;
  return { a, b, seconds: clock + goldenClock, longestStill, out, saves, passes };
}
