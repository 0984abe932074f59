import { beforeAll, it } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { meadow } from './pairing';
import { tryTogether } from './together';

beforeAll(loadFieldGround);
it('probe', () => {
  for (const [a, b] of [
    ['in a rift', 'a spirit'],
    ['posting his sickle', 'riding'],
    ['riding', 'posting his sickle'],
  ] as const) {
    console.log(a, b, tryTogether(meadow(), a, b, 1));
  }
});
