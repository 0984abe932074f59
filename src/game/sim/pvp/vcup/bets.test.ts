import { expect, it, test } from 'vitest';
import { SeededRandom } from '../../../content/shared/random';
import { eventsOf, run, teleport } from '../../world/testWorld';
import { withdrawVcupBet } from './bets';
import type { VcupMatch } from './match';
import { closeVcupMatch, endVcupMatch } from './matches';
import { cupWorld } from './testPitch';
import { startVcupExhibition } from './updateValeCup';

const PURSE = 1000;
const STANDS = { x: -11, z: -86 };

function bettors(count: number) {
  const world = cupWorld();
  const { ctx, cup } = world;
  const seats = [
    world.playerId,
    ...Array.from({ length: count - 1 }, (_, i) => world.addPlayer('mage', `Bettor${i}`)),
  ].map((pid) => world.seat(pid));
  for (const { player } of seats) teleport(world, player, STANDS);
  const purses = () => seats.map(({ copper }) => copper);
  const open = (): VcupMatch => {
    for (const record of ctx.players.values()) record.copper = PURSE;
    cup.lastWatchedAt = ctx.time;
    const match = startVcupExhibition(ctx, cup, 1);
    if (!match) throw new Error('no exhibition has begun');
    return match;
  };
  return { world, ctx, cup, seats, purses, open };
}

test.each([
  ['A', [1300, 700]],
  ['B', [700, 1300]],
  [null, [1000, 1000]],
] as const)('300 on A and 300 on B, won by %s', (winner, expected) => {
  const { world, ctx, seats, purses, open } = bettors(2);
  const match = open();
  seats[0].vcupBet('A', 100);
  seats[0].vcupBet('A', 200.9);
  seats[1].vcupBet('B', 300);
  expect([purses(), seats[0].cupInfo?.spectate?.bets]).toEqual([
    [700, 700],
    { poolA: 300, poolB: 300, open: true, mySide: 'A', myStake: 300, count: 2 },
  ]);
  // Until it is decided, a save counts it as still his.
  expect(world.saveCharacter(world.playerId).copper).toBe(PURSE);
  endVcupMatch(ctx, match, winner);
  endVcupMatch(ctx, match, 'A');
  expect([purses(), eventsOf(world.tick(), 'vcupBetSettled').length]).toEqual([expected, 2]);
});

it('pays nobody the stake of one who leaves as he was last saved, and so still has it', () => {
  const { ctx, seats, purses, open } = bettors(2);
  const match = open();
  seats[0].vcupBet('A', 300);
  seats[1].vcupBet('B', 300);
  withdrawVcupBet(ctx, seats[0].playerId);
  endVcupMatch(ctx, match, 'B');
  expect(purses()[1]).toBe(PURSE);
});

it('takes no nonsense, and none from afar or from those who play', () => {
  const { world, seats, purses, open } = bettors(2);
  const match = open();
  const [me, far] = seats;
  teleport(world, far.player, { x: 200, z: 200 });
  const bets: [string, number][] = [
    ['A', 0],
    ['A', Number.NaN],
    ['C', 5],
    ['A', -5],
    ['A', PURSE + 1],
  ];
  expect([...bets.map(([side, amount]) => me.vcupBet(side, amount)), far.vcupBet('A', 5)]).not.toContain(true);
  expect([me.vcupBet('A', 5), me.vcupBet('B', 5), purses(), match.bets.poolA]).toEqual([true, false, [995, PURSE], 5]);
  run(world, 30.1);
  expect([match.phase, me.vcupBet('A', 5)]).toEqual(['countdown', false]);
});

it('never makes money, and loses none but what flooring takes', () => {
  const { world, ctx, cup, seats, purses, open } = bettors(8);
  const random = new SeededRandom(7);
  const total = () => purses().reduce((sum, copper) => sum + copper, 0);
  for (let round = 0; round < 40; round++) {
    const match = open();
    for (const seat of seats) if (random.chance(0.8)) seat.vcupBet(random.pick(['A', 'B']), random.int(1, PURSE));
    if (round % 4 === 0) {
      // Somebody wants to play: the bots make way.
      seats[0].vcupQueueJoin(1, 'vale', 'striker', false);
      seats[1].vcupQueueJoin(1, 'moon', 'striker', false);
      run(world, 0.1);
      expect([match.ended, cup.match?.rated, purses()]).toEqual([true, true, seats.map(() => PURSE)]);
      if (cup.match) closeVcupMatch(ctx, cup.match);
      for (const { player } of seats) teleport(world, player, STANDS);
      continue;
    }
    endVcupMatch(ctx, match, random.pick(['A', 'B', null]));
    const lost = seats.length * PURSE - total();
    expect(lost >= 0 && lost < seats.length).toBe(true);
    closeVcupMatch(ctx, match);
    run(world, 0.05);
  }
  expect([cup.botPids.length, ctx.entities.size]).toEqual([
    0,
    seats.length + ctx.worldContent.services.graveyards.length,
  ]);
});
