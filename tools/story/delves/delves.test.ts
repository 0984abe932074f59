// One who goes down into the first delve with nobody but Tessa, and comes up by the stairs.
import { expect, it } from 'vitest';
import { eventsOf } from '../../../src/game/sim/world/testWorld';
import { Descent } from './descent';

it('a paladin of level nine clears the Collapsed Reliquary with Tessa, picks the lock and takes what is his', () => {
  const descent = new Descent({
    delveId: 'collapsed_reliquary',
    level: 9,
    builds: [{ cls: 'paladin', spec: 'retribution' }],
  });
  const { cleared, rooms, events } = descent.play();
  expect([cleared, rooms.at(-1)]).toEqual([true, 'reliquary_finale']);
  expect(eventsOf(events, 'lockpickEnd')).toMatchObject([{ outcome: 'success', lootTier: 'premium' }]);
  const [{ items }] = eventsOf(events, 'delveChestLoot');
  const { seat } = descent.party[0];
  const has = [...Object.values(seat.equipment), ...seat.inventory.map(({ itemId }) => itemId)];
  expect(items.filter(({ itemId }) => !has.includes(itemId))).toEqual([]);
  expect([seat.delveRun, seat.delveMarks]).toEqual([null, 5]);
});
