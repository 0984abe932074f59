// What the last king asks of ten, and what becomes of them when they don't do it.
import { expect, it } from 'vitest';
import { eventsOf } from '../../../src/game/sim/world/testWorld';
import { Expedition } from '../dungeons/expedition';
import { type Choices, raidPlan } from './fellowship';

/**
 * Plays whole raids with chosen seeds and chosen neglect, and checks how they end. Everything goes
 * through play, which builds an expedition from the raid plan, prints one line about the outcome,
 * and gives back the report together with the expedition, so that a test can also look into the
 * members' bags and lockouts. The name must match the key under which the report keeps the boss.
 */
const KING = 'Nythraxis, Scourge of Thornpeak';

function play(difficulty: 'normal' | 'heroic', choices: Choices = {}) {
  const expedition = new Expedition(raidPlan(difficulty, choices));
  const report = expedition.play();
  const { cleared, deaths, wipes, bosses } = report;
  const told = cleared ? `won in ${bosses.get(KING)?.toFixed(0)} s` : 'lost';
  console.log(`${difficulty}, ${JSON.stringify(choices)}: ${told}, ${deaths} deaths, ${wipes} wipes`);
  return { ...report, expedition };
}

it.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])(
  'in the gear of his own hall they kill him on heroic too (seed %i)',
  (seed) => {
    const { cleared, expedition } = play('heroic', { seed });
    expect(cleared).toBe(true);
    for (const { seat } of expedition.party) {
      // Exactly three for each member, whichever seed was played.
      expect(seat.inventory.find(({ itemId }) => itemId === 'heroic_mark')?.count).toBe(3);
      expect(seat.raidLockouts().map(({ id }) => id)).toEqual(['nythraxis_boss_arena:heroic']);
    }
  },
);

it.each(['normal', 'heroic'] as const)('nobody holds the wardstones on %s, and all are lost', (difficulty) => {
  // One defeat is enough here, so the party does not try again.
  expect(play(difficulty, { neglect: { stones: true }, wipes: 1 }).cleared).toBe(false);
});

it('after a defeat the spirits walk back through the crypt, and he greets them as if for the first time', () => {
  const { wipes, events } = play('normal', { neglect: { stones: true }, wipes: 2 });
  const greetings = eventsOf(events, 'log').filter(({ text }) =>
    text.includes('Another kingdom comes to challenge me'),
  );
  // Two defeats mean two attempts, and each must bring the greeting once.
  expect([wipes, greetings.length]).toEqual([2, 2]);
});

it('a tank whom nobody relieves dies of the Dread Curse more often than not', () => {
  const isFallen = (seed: number) => {
    const { expedition, events } = play('heroic', { neglect: { relief: true }, wipes: 1, seed });
    const [{ me: tank }] = expedition.party;
    return eventsOf(events, 'death').some(({ entityId }) => entityId === tank.id);
  };
  // Three of five seeds is the smallest majority; a single seed would prove little where chance
  // has a hand.
  expect([1, 2, 3, 4, 5].filter(isFallen).length).toBeGreaterThanOrEqual(3);
});
