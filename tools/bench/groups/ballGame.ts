// The ball game: what it costs, and whether the village still plays it well.
import { CUP_BRACKETS, type CupBracket } from '../../../src/game/content/contests/vcup';
import { startVcupExhibition, startVcupPractice } from '../../../src/game/sim/pvp/vcup/updateValeCup';
import { watchVcupMatch } from '../../story/contests/ballWatch';
import { type Row, row } from '../table';
import { enter, timeTicks } from '../worldTicks';

const MATCHES = 40;

/**
 * Mean milliseconds of a tick in the same world, first without ball games and then with them: one
 * exhibition and eight practices. The caller subtracts the one from the other, so that only the
 * share of the games is left.
 */
function crowdedPitches(): { before: number; playing: number } {
  const world = enter();
  const before = timeTicks(world, 600).mean;
  const { ctx } = world;
  if (!ctx.vcup) throw new Error('This world has no ground');
  ctx.vcup.lastWatchedAt = Infinity;
  const live = startVcupExhibition(ctx, ctx.vcup, 5);
  if (live) live.briefingTimer = 0;
  for (let slot = 0; slot < 8; slot++) {
    const pid = world.addPlayer('rogue', `Learner${slot}`);
    startVcupPractice(ctx, pid, 5);
    world.seat(pid).vcupReady();
  }
  // A practice that did not start would make the row look cheap without anyone noticing.
  if (ctx.vcup.practices.length !== 8) throw new Error('Not every pitch is in use');
  return { before, playing: timeTicks(world, 600).mean };
}

/**
 * Each match takes its index as its seed, 0 to 39, and every row is drawn from these same matches.
 */
function watch(bracket: CupBracket): Row[] {
  const seen = Array.from({ length: MATCHES }, (_, seed) => watchVcupMatch(bracket, seed));
  const count = (accept: (match: (typeof seen)[number]) => boolean) => seen.filter(accept).length;
  const of = `${MATCHES} matches of ${bracket} a side`;
  // Sorted for the typical length below, which takes index 20 of 40: the upper of the two middle
  // values.
  const lengths = seen.map(({ seconds }) => seconds).sort((a, b) => a - b);
  // Draws count for neither side. With 18 wins for a, 14 for b and 8 draws this is 14, which is
  // 0.35 of the 40 matches against a least of 0.25.
  const fewest = Math.min(
    count(({ a, b }) => a > b),
    count(({ a, b }) => b > a),
  );
  // A match with both troubles counts once.
  const odd = count(({ out, longestStill }) => out || longestStill > 10);
  const inAll = (what: string, value: number) => row(`${of}: ${what}`, value, 'matches', MATCHES, 'matches');
  return [
    { ...inAll('won by the weaker side', fewest), least: 0.25 },
    {
      ...inAll(
        'without a goal',
        count(({ a, b }) => a + b === 0),
      ),
      aim: 0.1,
    },
    { ...row(`${of}: the typical length`, lengths[MATCHES / 2], 's', 120, 's'), least: 1 },
    { ...inAll('with a ball astray, or at one spot for ten seconds', odd), aim: 0 },
  ];
}

export function measure(): Row[] {
  const { before, playing } = crowdedPitches();
  return [
    row('nine ball games of five a side, in a tick', playing - before, 'ms', 50, 'ms a tick may take', 0.04),
    ...CUP_BRACKETS.flatMap(watch),
  ];
}
