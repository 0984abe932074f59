import { expect, it } from 'vitest';
import { resolveWindowRestore } from './windowMemory';

const screen = (x: number, y: number, width: number, height: number, id: unknown = 1) => ({
  id,
  workArea: { x, y, width, height },
});
const defaults = { width: 1440, height: 900 };
const usual = screen(0, 0, 1920, 1040);

it.each([
  [usual, [240, 70, 1440, 900]],
  [screen(0, 0, 1921, 1041), [241, 71, 1440, 900]],
  [screen(0, 0, 1366, 728), [0, 0, 1366, 728]],
  [screen(0, 0, 800, 600), [-112, -60, 1024, 720]],
  [screen(0, 0, 801, 600), [-111, -60, 1024, 720]],
  [screen(0, 0, 0, 600), [0, 0, 1440, 900]],
  [{ workArea: usual.workArea }, [0, 0, 1440, 900]],
])('opens a first window in the middle of %j', (display, [x, y, width, height]) => {
  const placed = { x, y, width, height, maximized: false, restored: false };
  expect(resolveWindowRestore({ displays: [display], primaryId: 1, defaults })).toEqual(placed);
});

const left = screen(-1920, 0, 1920, 1040, 2);

it.each([
  ['where it was', { x: 100, y: 100, width: 1600, height: 900 }, 1, [100, 100, 1600, 900, true]],
  [
    'on another display than it was saved on',
    { x: -1800, y: 10, width: 1100, height: 800 },
    1,
    [-1800, 10, 1100, 800, true],
  ],
  [
    'beside its display, which has gone',
    { x: -1800, y: 100, width: 1600, height: 900 },
    7,
    [-1680, 70, 1440, 900, false],
  ],
  ['anew, when its title is out of reach', { x: 100, y: -1, width: 1600, height: 900 }, 1, [240, 70, 1440, 900, false]],
  ['with just enough of it to grab', { x: 1820, y: 990, width: 1100, height: 800 }, 1, [1820, 990, 1100, 800, true]],
  ['anew, with one pixel less', { x: 1821, y: 990, width: 1100, height: 800 }, 1, [240, 70, 1440, 900, false]],
  ['no smaller than it may be', { x: 100, y: 100, width: 800, height: 300 }, 1, [100, 100, 1024, 720, true]],
  ['anew, for an id of another type', { x: 100, y: 100, width: 1600, height: 900 }, '1', [240, 70, 1440, 900, false]],
])('reopens a window %s', (_, windowBounds, displayId, [x, y, width, height, restored]) => {
  const saved = { windowBounds, displayId, maximized: true };
  const place = resolveWindowRestore({ saved, displays: [usual, left], primaryId: 1, defaults });
  expect(place).toEqual({ x, y, width, height, restored, maximized: restored });
});
