// Every state is tried in the midst of every other, in both games.
import { beforeAll, describe, expect, it } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { meadow } from './pairing';
import { statesOf, tryTogether } from './together';

/** Those of an instance stay taken for minutes after he has left. */
const PAIRS_PER_WORLD = 4;

beforeAll(loadFieldGround);

describe.each(['classic', 'kal7'] as const)('%s', (game) => {
  const names = statesOf(game);
  const field = () => meadow(game === 'kal7' ? kal7Rules : undefined);

  it.each(names)('whatever is begun while %s is refused with a sentence, or leaves nobody stuck', (first) => {
    let world = field();
    const faults = names.flatMap((second, index) => {
      if (index % PAIRS_PER_WORLD === 0) world = field();
      return tryTogether(world, first, second).map((fault) => `${second}: ${fault}`);
    });
    expect(faults).toEqual([]);
  });
});
