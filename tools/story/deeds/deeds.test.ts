// Every deed is earned in play, once and with its fanfare.
import { expect, it } from 'vitest';
import { deedIds, deedTable } from '../../../src/game/content/deeds/deedTable';
import { run } from '../../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { recordOf } from './attempt';
import { attemptAt } from './earning';
import { markAttempt } from './places';

const LONGEST_WAIT = 60; // seconds

it.each(deedIds)('%s', async (deedId) => {
  const { world, pid, earn } = await attemptAt(deedTable[deedId]);
  run(world, 0.1);
  expect(recordOf(world, pid).deedsEarned.has(deedId)).toBe(false);
  const told: WorldEvent[] = [];
  const { emit } = world.ctx;
  world.ctx.emit = (event) => {
    if (event.type === 'deedUnlocked' && event.deedId === deedId && event.pid === pid) told.push(event);
    emit(event);
  };
  await earn();
  run(world, LONGEST_WAIT, () => told.length > 0);
  run(world, 1);
  world.ctx.emit = emit;
  expect(told).toEqual([{ type: 'deedUnlocked', deedId, pid }]);
});

const marks = deedIds.flatMap((id) => {
  const { trigger } = deedTable[id];
  return trigger.kind === 'visit' ? [trigger.markId] : trigger.kind === 'visits' ? trigger.markIds : [];
});

it('every mark that a deed asks for is left where it says', () => {
  const missed = [...new Set(marks)].filter((mark) => {
    const { world, pid, earn } = markAttempt(mark);
    const { visited } = recordOf(world, pid).deedStats;
    earn();
    run(world, LONGEST_WAIT, () => visited.has(mark));
    return !visited.has(mark);
  });
  expect(missed).toEqual([]);
});
