// One round through all states, each begun in the midst of the one before. `pairs.story.ts` tries every pair.
import { beforeAll, expect, it } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { meadow } from './pairing';
import { statesOf, tryTogether } from './together';

beforeAll(loadFieldGround);

it('refuses with a sentence, or leaves nobody stuck', () => {
  const world = meadow();
  const names = statesOf('classic');
  const faults = names.flatMap((second, index) => {
    const first = names.at(index - 1) ?? second;
    return tryTogether(world, first, second).map((fault) => `${first}, ${second}: ${fault}`);
  });
  expect(faults).toEqual([]);
});
