import { expect, it } from 'vitest';
import { delveDefs } from '../../../game/content/instances/delves/delveDefs';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { delveBoardModel, delveShopRows } from './delveBoardModel';

const delve = delveDefs.collapsed_reliquary;
const visitor = { level: 7, partySize: 1, marks: 15, companionRank: 1 };

it.each([
  [{}, true, { rank: 2, affordable: true }],
  [{ level: 6 }, false, { rank: 2 }],
  [{ partySize: 3 }, false, { rank: 2 }],
  [{ marks: 14 }, true, { rank: 2, affordable: false }],
  [{ companionRank: 3 }, true, null],
])('offers %o what he may do', (change, canEnter, upgrade) => {
  const model = delveBoardModel(delve, { ...visitor, ...change });
  expect(model.canEnter).toBe(canEnter);
  if (upgrade) expect(model.upgrade).toMatchObject(upgrade);
  else expect(model.upgrade).toBeNull();
});

it('sells what there is, and says what opens the rest', () => {
  const offer = { marks: 10, unlocked: false, requiresHeroicClear: false, requiresClears: 0 };
  const rows = delveShopRows(
    [
      { ...offer, itemId: 'no_such_thing', unlocked: true },
      { ...offer, itemId: 'worn_sword', unlocked: true },
      { ...offer, itemId: 'keen_dirk', requiresHeroicClear: true, requiresClears: 3 },
      { ...offer, itemId: 'handaxe', marks: 30, requiresClears: 3 },
    ],
    itemDefs,
    20,
  );
  expect(rows.map(({ itemId, needs, affordable }) => [itemId, needs, affordable])).toEqual([
    ['worn_sword', null, true],
    ['keen_dirk', 'heroic', true],
    ['handaxe', 3, false],
  ]);
});
