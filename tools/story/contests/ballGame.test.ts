/*
 * Puts the ball game to the test with bots alone and with a scripted player among them. The first
 * test has watchVcupMatch run an exhibition and judges its figures; the second ticks a practice
 * match by hand and compares the scores.
 */
import { expect, it, test } from 'vitest';
import { cupWorld } from '../../../src/game/sim/pvp/vcup/testPitch';
import { BallPlayer } from './ballPlayer';
import { watchVcupMatch } from './ballWatch';

test.each([1, 3, 5] as const)('bots play a game of %i a side that goes somewhere', (bracket) => {
  const { a, b, seconds, out, longestStill, saves, passes } = watchVcupMatch(bracket, 3);
  expect([out, longestStill < 10, seconds > 60, a + b > 0]).toEqual([false, true, true, true]);
  if (bracket >= 3) expect(Math.min(saves, passes)).toBeGreaterThan(0);
});

it('is won against bots by who chases, aims and charges well, and lost by who stands still', () => {
  const play = (moves: boolean) => {
    const world = cupWorld({ seed: 11 });
    world.vcupPracticeStart(1);
    const [match] = world.cup.practices;
    const player = new BallPlayer(world);
    while (!match.ended) {
      // Even the idle one plays through the briefing, because that is where play reports him
      // ready.
      if (moves || match.phase === 'briefing') player.play();
      world.tick();
    }
    return match.scoreA - match.scoreB;
  };
  expect([Math.sign(play(true)), Math.sign(play(false))]).toEqual([1, -1]);
});
