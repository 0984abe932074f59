import { expect, test } from 'vitest';
import type { Aura } from '../sim/world/aura';
import { Entity } from '../sim/world/entity';
import { auraList, cooldownSchedules } from './wireForms';
import { isSame } from './wireValues';

const aura = (fields: Partial<Aura>) =>
  ({ id: 'a', name: 'A', kind: 'dot', duration: 9, value: 2, sourceId: 1, remaining: 9, ...fields }) as Aura;

/** A change that it misses would never be sent. */
test('what still holds is known without making it anew', () => {
  const unit = new Entity(1, { x: 0, y: 0, z: 0 });
  const told = auraList.toWire([aura({ stacks: 1 })], 0, unit);
  const lists: [number, Aura[]][] = [
    [0, [aura({ stacks: 1 })]],
    [1, [aura({ stacks: 1, remaining: 8 })]],
    [0, [aura({ stacks: 1, tickTimer: 3 })]],
    [0, [aura({ stacks: 2 })]],
    [0, [aura({})]],
    [0, [aura({ stacks: 1, permanent: true })]],
    [1, [aura({ stacks: 1 })]],
    [0, [aura({ stacks: 1, value: 3 })]],
    [0, []],
  ];
  const answers = lists.map(([time, auras]) => auraList.stillHolds?.(auras, told, time, unit));
  expect(answers).toEqual(lists.map(([time, auras]) => isSame(auraList.toWire(auras, time, unit), told)));
  expect(answers).toEqual([true, true, true, false, false, false, false, false, false]);

  const schedules = cooldownSchedules.toWire(new Map([['smite', 6]]), 0, unit);
  const holds = (seconds: number, time: number) =>
    cooldownSchedules.stillHolds?.(new Map([['smite', seconds]]), schedules, time, unit);
  expect([holds(6, 0), holds(5, 1), holds(4, 1)]).toEqual([true, true, false]);
  unit.auras.push(aura({ kind: 'stasis', value: 3 }));
  expect(holds(6, 0)).toBe(false);
});
