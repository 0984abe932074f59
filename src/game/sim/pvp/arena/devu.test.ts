/*
 * Plays the maze of the two familiars with three players on each side, from the queue to the end
 * of the match. mazeScene makes the match and hands out its parts; the tests then move the match's
 * own clock to just before an event and let a little time run, instead of waiting for it.
 */
import { expect, it } from 'vitest';
import { DEVU, devuPulse } from '../../../content/contests/devu';
import { distXZ } from '../../../content/shared/geometry';
import { dealDamage } from '../../combat/damage';
import { isHostileTo } from '../../combat/relations';
import { setPlayerLevel } from '../../world/population/players';
import { eventsOf, run, testWorld } from '../../world/testWorld';
import { leaveArena } from './matches';

function mazeScene() {
  const world = testWorld({ level: 10 });
  const { ctx } = world;
  const pids = [
    world.playerId,
    ...['priest', 'hunter', 'mage', 'rogue', 'warlock'].map((cls, i) => world.addPlayer(cls as 'mage', `Foe${i}`)),
  ];
  const seats = pids.map((pid) => {
    setPlayerLevel(ctx, pid, 10);
    return world.seat(pid);
  });
  for (const seat of seats) seat.arenaQueueJoin('devu3');
  run(world, 0.1);
  const match = ctx.arenaMatches.get(pids[0]);
  const devu = match?.devu;
  if (!match || !devu) throw new Error('Nobody is in the maze');
  // Teams are drawn from the queue in no order the tests rely on, so seats are found by pid.
  const seatOf = (pid: number) => seats[pids.indexOf(pid)];
  // Index 0 is the familiar of team A and 1 that of team B; `strike` and the checks below count on
  // this order.
  const cats = [devu.devuA, devu.devuB].map((id) => {
    const cat = ctx.entities.get(id);
    if (!cat) throw new Error('There is no familiar');
    return cat;
  });
  const strike = (pid: number, cat: number, amount: number) =>
    dealDamage(ctx, seatOf(pid).player, cats[cat], amount, { school: 'physical' });
  return { world, ctx, match, devu, cats, seatOf, strike };
}

it('is won by whoever kills the other familiar, and gives the fallen back beside their own', () => {
  const { world, ctx, match, devu, cats, seatOf, strike } = mazeScene();
  const [mine, theirs] = [match.teamA[0], match.teamB[0]];
  const { player } = seatOf(mine);
  // The array is worked out from left to right: the blow falls in the countdown and does nothing,
  // then the fight begins.
  expect([strike(mine, 1, 50), run(world, DEVU.countdown + 0.1).length > 0]).toEqual([0, true]);
  expect(cats.map((cat) => isHostileTo(ctx, player, cat))).toEqual([false, true]);
  // His own familiar can't be hurt by him; the other loses exactly 50, since nothing multiplies
  // damage this early.
  expect([strike(mine, 0, 50), strike(mine, 1, 50), seatOf(mine).arenaInfo?.match?.devu?.devuB.hp]).toEqual([
    0,
    50,
    DEVU.health - 50,
  ]);

  dealDamage(ctx, seatOf(theirs).player, player, 1e6, { school: 'physical' });
  expect([player.dead, seatOf(mine).releaseSpirit(), seatOf(mine).arenaInfo?.match?.devu?.respawnIn]).toEqual([
    true,
    false,
    10,
  ]);
  run(world, DEVU.down + 0.1);
  expect([player.dead, distXZ(player.pos, cats[0].pos) < 3]).toEqual([false, true]);
  expect([devu.kills.get(theirs), devu.deaths.get(mine)]).toEqual([1, 1]);

  // One who leaves is himself again at once; the others fight on.
  leaveArena(ctx, match.teamA[1]);
  // One of six has gone home, so five are still lent their strength.
  expect([match.state, seatOf(match.teamA[1]).player.pos.x < 1000, ctx.lentFighters.size]).toEqual(['active', true, 5]);
  // Sets the clock a tenth of a second before the jump, and the 0.2 seconds that follow carry it
  // past.
  match.timer = DEVU.teleportEvery - 0.1;
  expect(eventsOf(run(world, 0.2), 'devuTeleport').map(({ catId }) => catId)).toContain(cats[1].id);
  // A jump leaves the wound as it was.
  expect([distXZ(cats[0].pos, cats[1].pos) > 5 * 6.7, cats[1].hp]).toEqual([true, DEVU.health - 50]);

  strike(mine, 1, 1e6);
  expect([match.state, seatOf(theirs).arenaInfo?.match?.devu?.phase]).toEqual(['over', 'over']);
  // The next moments clear everything away, the familiars included.
  run(world, 0.1);
  expect([
    ctx.arenaMatches.size,
    ctx.devuBusySlots.size,
    ctx.devuCatMatches.size,
    ctx.entities.has(cats[0].id),
  ]).toEqual([0, 0, 0, false]);
});

it('ends in sudden death, from which one familiar is spared', () => {
  const { world, match, cats, strike } = mazeScene();
  run(world, DEVU.countdown + 0.1);
  match.timer = DEVU.suddenDeathAt - 0.5;
  // Leaves the second familiar weaker than the first, and it is the one that falls at the end.
  strike(match.teamA[0], 1, 100);
  const events = run(world, 90, () => match.state === 'over');
  // One event for each of the six players, although sudden death lasts for many ticks.
  expect(eventsOf(events, 'devuSuddenDeath')).toHaveLength(6);
  expect([match.state, cats[0].dead, cats[1].dead, devuPulse(660)]).toEqual(['over', false, true, DEVU.health * 0.04]);
});
