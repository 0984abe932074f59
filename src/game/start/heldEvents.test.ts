import { expect, test } from 'vitest';
import type { WorldEvent } from '../sim/world/worldEvent';
import { type BlowStage, HeldEvents } from './heldEvents';

const [HERO, WOLF, BOAR] = [1, 2, 3];
const SWING_SECONDS = 0.3;
const SLOW: (string | null)[] = [null, 'Fire Bolt'];

const damage = (sourceId: number, targetId: number, ability: string | null = null): WorldEvent => ({
  type: 'damage',
  sourceId,
  targetId,
  ability,
  amount: 5,
  crit: false,
  school: 'physical',
  kind: 'hit',
});
const death = (entityId: number): WorldEvent => ({ type: 'death', entityId, killerId: HERO });

/** Plain swings and bolts take their time; what else has a name lands at once. */
function staged() {
  const held = new HeldEvents();
  const batches: string[][] = [];
  const stage: BlowStage = {
    playerId: HERO,
    begin: (event) => (event.type === 'damage' && SLOW.includes(event.ability) ? SWING_SECONDS : 0),
    deliver: (batch) => batches.push(batch.map(({ type }) => type)),
  };
  return {
    take(...batch: WorldEvent[]) {
      held.take(batch, stage);
      return batches.splice(0);
    },
    after(seconds: number) {
      held.advance(seconds, stage);
      return batches.splice(0);
    },
  };
}

test('a killing blow, the death and its rewards come together when the blade lands; a refusal does not wait', () => {
  const { take, after } = staged();
  const reward: WorldEvent = { type: 'xp', amount: 40, pid: HERO };
  expect(take(damage(HERO, WOLF), death(WOLF), reward, { type: 'error', text: 'No.', pid: HERO })).toEqual([['error']]);
  expect(after(0.29)).toEqual([]);
  expect(after(0.02)).toEqual([['damage', 'death', 'xp']]);
  expect(after(1)).toEqual([]);
});

test("others' blows hold up nothing of the player's", () => {
  const { take } = staged();
  expect(take(damage(WOLF, BOAR), { type: 'xp', amount: 40, pid: HERO }, damage(HERO, BOAR, 'Rend'))).toEqual([
    ['xp', 'damage'],
  ]);
});

test('nobody is reported dead before a blow of an earlier tick has reached him', () => {
  const { take, after } = staged();
  take(damage(HERO, WOLF));
  after(0.1);
  expect(take(damage(HERO, WOLF, 'Rend'), death(WOLF))).toEqual([['damage']]);
  expect(after(Infinity)).toEqual([['damage'], ['death']]);
});

test('what the slain had begun lands as he falls, and not from his corpse', () => {
  const { take, after } = staged();
  take(damage(WOLF, HERO));
  expect(take(damage(HERO, WOLF, 'Rend'), death(WOLF))).toEqual([['damage', 'death']]);
  expect(after(0.01)).toEqual([['damage']]);
  take(damage(BOAR, HERO));
  after(0.1);
  take(damage(HERO, BOAR), death(BOAR));
  expect(after(0.21)).toEqual([['damage']]);
  after(1);
  take(damage(WOLF, HERO, 'Fire Bolt'));
  expect(take(damage(HERO, WOLF, 'Rend'), death(WOLF))).toEqual([['damage', 'death']]);
  expect([after(0.1), after(0.21)]).toEqual([[], [['damage']]]);
  // The hero’s own blade comes down no sooner for it.
  take(damage(HERO, BOAR), damage(WOLF, HERO));
  take(damage(HERO, WOLF, 'Rend'), death(WOLF));
  expect([after(0.1), after(0.21)]).toEqual([[['damage']], [['damage']]]);
});
