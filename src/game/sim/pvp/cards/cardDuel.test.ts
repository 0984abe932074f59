import { expect, it } from 'vitest';
import { npcDefs } from '../../../content/zones/allZones';
import { eventsOf, run, testWorld } from '../../world/testWorld';
import { cardMessages as text } from '../messages';

function table() {
  const master = { ...npcDefs.card_master, pos: { x: 0, z: 3 } };
  const world = testWorld({ npcs: [master] });
  const me = world.seat(world.playerId);
  const lines = (ask: () => void) => {
    ask();
    return world.tick().flatMap((event) => (event.type === 'error' || event.type === 'log' ? event.text : []));
  };
  const sitDown = () => {
    const foe = world.seat(world.addPlayer('mage', 'Foe'));
    me.joinCardDuelQueue();
    foe.joinCardDuelQueue();
    run(world, 0.1);
    return foe;
  };
  return { world, ctx: world.ctx, me, lines, sitDown };
}

it('is won by the first with two rounds, and shows nobody the other hand', () => {
  const { world, ctx, me, lines, sitDown } = table();
  expect([me.cardMinigameInfo.available, lines(me.joinCardDuelQueue)]).toEqual([false, [text.alone]]);
  const foe = sitDown();
  const duel = ctx.cardDuels.get(world.playerId);
  if (!duel) throw new Error('nobody sat down');
  expect(me.cardMinigameInfo.match).toMatchObject({ opponent: { name: 'Foe' }, deckCount: 16, hand: { length: 4 } });
  Object.assign(duel.handA, { hand: [9, 9, 9, 5] });
  Object.assign(duel.handB, { hand: [1, 1, 1, 5] });
  expect(lines(() => me.playCardInDuel(7))).toEqual([text.notHeld]);
  expect(me.playCardInDuel(5)).toBe(true);
  expect(JSON.stringify(foe.cardMinigameInfo)).not.toContain('9');
  expect([me.cardMinigameInfo.match?.waitingOnOpponent, lines(() => me.playCardInDuel(9))]).toEqual([
    true,
    [text.alreadyPlayed],
  ]);
  foe.playCardInDuel(5);
  expect(eventsOf(world.tick(), 'cardRoundResolved').map(({ outcome }) => outcome)).toEqual(['push', 'push']);
  for (let round = 0; round < 2; round++) {
    foe.playCardInDuel(1);
    me.playCardInDuel(9);
  }
  expect(eventsOf(world.tick(), 'cardDuelMatchEnd').map(({ won }) => won)).toEqual([true, false]);
  expect([ctx.cardDuels.size, ctx.players.get(world.playerId)?.deedStats.counters.cardDuelsWon]).toEqual([0, 1]);
});

it('is void before the first round is won, and afterwards lost by who concedes, waits too long or leaves', () => {
  const { world, ctx, me, sitDown } = table();
  const won = () => ctx.players.get(world.playerId)?.deedStats.counters.cardDuelsWon ?? 0;
  const foe = sitDown();
  const again = () => {
    me.joinCardDuelQueue();
    foe.joinCardDuelQueue();
    run(world, 0.1);
    const duel = ctx.cardDuels.get(world.playerId);
    if (duel) duel.roundsA = 1;
    return duel;
  };
  foe.forfeitCardDuel();
  expect([ctx.cardDuels.size, won()]).toEqual([0, 0]);
  again();
  foe.forfeitCardDuel();
  expect(won()).toBe(1);
  again();
  run(world, 90.1);
  expect([ctx.cardDuels.size, won()]).toEqual([0, 1]);
  const hand = again()?.handA.hand ?? [];
  me.playCardInDuel(hand[0]);
  run(world, 90.1);
  expect([ctx.cardDuels.size, won()]).toEqual([0, 2]);
  again();
  world.removePlayer(foe.playerId);
  expect([ctx.cardDuels.size, won()]).toEqual([0, 3]);
});
