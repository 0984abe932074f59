// Every state is tried in the midst of every other.
import { beforeAll, expect, it } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { meadow } from './pairing';
import { stateNames, tryTogether } from './together';

beforeAll(loadFieldGround);

it.each(stateNames)('whatever is begun while %s is refused with a sentence or ends it cleanly', (first) => {
  let world = meadow();
  const faults = stateNames.flatMap((second, number) => {
    // Copies stay taken for minutes.
    if (number % 4 === 0 && first.startsWith('in ')) world = meadow();
    const outcome = tryTogether(world, first, second, number);
    console.log(`${first} + ${second}: ${outcome.summary} ${outcome.faults.map((f) => `FAULT ${f}`).join('; ')}`);
    return outcome.faults.map((fault) => `${second}: ${fault}`);
  });
  expect(faults).toEqual([]);
});
