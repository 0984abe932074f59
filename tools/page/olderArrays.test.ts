import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import { COPYING_METHODS } from './olderArrays';

it('lets an older browser change copies of a list', () => {
  const answers = runInNewContext(`
    for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
    ${COPYING_METHODS}
    const list = [3, 1, 2];
    JSON.stringify([list.toSorted((a, b) => b - a), list.toReversed(), list.toSpliced(1, 1, 7, 8), list.with(0, 9), list]);
  `);
  expect(answers).toBe('[[3,2,1],[2,1,3],[3,7,8,2],[9,1,2],[3,1,2]]');
});
