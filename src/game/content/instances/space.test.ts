import { expect, it } from 'vitest';
import { delveList } from './delves/delveDefs';
import { delveDefAt, delveSlotOrigin, dungeonAtX, dungeonInstanceOrigin, dungeonsByIndex } from './space';

it('has a column of its own for each dungeon and each delve', () => {
  const lost = dungeonsByIndex.filter((dungeon) => dungeonAtX(dungeonInstanceOrigin(dungeon.index, 0).x) !== dungeon);
  const strayed = delveList.filter((delve) => delveDefAt(delveSlotOrigin(delve.index, 0).x) !== delve);
  expect([...lost, ...strayed].map(({ name }) => name)).toEqual([]);
});
