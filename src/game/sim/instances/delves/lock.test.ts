import { expect, it } from 'vitest';
import { nextMove } from '../../../../../tools/story/delves/lockpicker';
import { lockTiers } from '../../../content/instances/delves/lockTables';
import { eventsOf, run as pass } from '../../world/testWorld';
import { generateLockPage, judgeMove, visibleCells } from './lockPage';
import { delveScene } from './testDelve';

const SEEDS = 400; // all of them are in the long stories

it('makes the same page of the same seed, with its path free and its traps beside it', () => {
  const page = generateLockPage(7, { ...lockTiers.heroic, trapCount: 99 });
  expect(page).toEqual(generateLockPage(7, { ...lockTiers.heroic, trapCount: 99 }));
  expect([page.traps[0], page.traps.at(-1), page.open.at(-1)]).toEqual([[], [], [page.seatRow]]);
  for (const col of page.gates) expect([page.open[col].length, page.traps[col]]).toEqual([1, []]);
  const bare = generateLockPage(7, { ...lockTiers.heroic, width: 0 });
  expect(bare.open.every((rows) => rows.length === 1)).toBe(true);
});

it.each(Object.entries(lockTiers))('opens to who goes by what he sees: %s', (_, tier) => {
  for (let seed = 1; seed <= SEEDS; seed++) {
    const page = generateLockPage(seed * 7919, tier);
    let at = { col: 0, row: page.startRow };
    while (at.col < tier.cols - 1) {
      const cells = visibleCells(page, at.col);
      expect(Math.max(...cells.map(({ col }) => col))).toBe(Math.min(tier.cols - 1, at.col + tier.visibilityWindow));
      const tool = nextMove({ ...at, visible: cells, allowed: [...tier.allowedActions] });
      const judged = tool && judgeMove(page, at.col, at.row, tool);
      if (!judged || !('col' in judged)) throw new Error(`seed ${seed} catches him in column ${at.col}`);
      at = judged;
    }
  }
});

it('refuses a stale lock, another tool and another hand, and lets go on withdrawal', () => {
  const { world, pids, find, clear, stand, run } = delveScene('collapsed_reliquary', {
    players: 2,
    room: 'reliquary_finale',
  });
  clear();
  world.tick();
  const chest = find('delve_locked_chest');
  for (const pid of pids) stand({ x: 0, z: 63 }, pid);
  const [ann, bob] = pids.map((pid) => world.seat(pid));
  ann.lockpickEngage(chest.id, 2);
  const [{ sessionId }] = eventsOf(world.tick(), 'lockpickSession');
  const says = (act: () => boolean) => {
    act();
    return eventsOf(world.tick(), 'error').map((event) => event.text);
  };
  expect(says(() => ann.lockpickAction('level', 'lp_0_0'))).toEqual(['No lock attempt in progress.']);
  expect(says(() => ann.lockpickAction('hammer', sessionId))).toEqual(['That tool slips off this lock.']);
  expect(says(() => bob.lockpickAction('level'))).toEqual(['That is not your lock.']);
  expect([ann.lockpickState?.tries, bob.lockpickState]).toEqual([2, null]);
  // A late move costs a try.
  const late = pass(world, 6.1, () => ann.lockpickState?.tries === 1);
  expect(eventsOf(late, 'lockpickStep')).toMatchObject([{ result: 'retry', col: 0, tries: 1 }]);
  ann.lockpickAction('abort');
  expect(eventsOf(world.tick(), 'lockpickEnd')).toMatchObject([{ outcome: 'abandoned' }]);
  expect([run.lockpick, run.objectState.get(chest.id)?.looted]).toEqual([null, undefined]);
});
