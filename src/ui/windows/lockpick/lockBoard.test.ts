import { expect, it } from 'vitest';
import { lockpickBoardLayout, lockpickFeedbackLine } from './lockBoard';

it('draws what has been shown of a lock, and leaves the rest in the dark', () => {
  const visible = [
    { col: 2, row: 3, kind: 'trap' },
    { col: 2, row: 1, kind: 'open' },
    { col: 0, row: 2, kind: 'open' },
    { col: 1, row: 2, kind: 'gate' },
  ] as const;
  const { columns, seatCol } = lockpickBoardLayout({ w: 5, h: 5, col: 1, row: 2, visible: [...visible] });
  expect(columns.map(({ state }) => state)).toEqual(['set', 'active', 'ahead', 'fog', 'fog']);
  expect(columns.map(({ notches }) => notches.map(({ row }) => row))).toEqual([[2], [2], [1, 3], [], []]);
  expect([columns[1].isGate, columns[1].markerRow, columns[2].markerRow, seatCol]).toEqual([true, 2, null, 4]);
  const seen = lockpickBoardLayout({ w: 5, h: 1, col: 0, row: 0, visible: [{ col: 3, row: 0, kind: 'seat' }] });
  expect([seen.seatCol, seen.columns[1].state]).toEqual([3, 'ahead']);
  expect(lockpickFeedbackLine('pageCleared')).toEqual({ result: 'pageCleared', tone: 'win' });
  expect(lockpickFeedbackLine('constructor')).toEqual({ result: null, tone: 'good' });
});
