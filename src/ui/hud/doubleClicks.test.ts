// @vitest-environment happy-dom
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { dropStrayClicks } from './doubleClicks';

const boxes = {
  'window panel': ['letter:1', 'letter:2', 'burn'],
  'loot-roll': ['need:1'],
  'loot-roll next': ['need:2'],
  prompt: ['join'],
  'prompt item-prompt': ['destroy'],
};
let now = 0;
let heard: string[] = [];

/** A click some time after the last, at one spot. The page may change between the press and the lift. */
function click(ms: number, key: string, pressed = key): string {
  now += ms;
  heard = [];
  const where = { bubbles: true, cancelable: true, clientX: 100, detail: 1 };
  const at = (name: string) => document.querySelector(`[data-focus-key="${name}"]`);
  at(pressed)?.dispatchEvent(new PointerEvent('pointerdown', where));
  at(key)?.dispatchEvent(new MouseEvent('click', where));
  return heard.join();
}
const clicks = (...steps: Parameters<typeof click>[]) => steps.map((step) => click(...step) !== '');

beforeAll(() => {
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  vi.stubGlobal('requestAnimationFrame', (show: () => void) => show());
  dropStrayClicks();
  for (const type of ['pointerdown', 'click']) document.addEventListener(type, () => heard.push(type));
});

beforeEach(() => {
  const controls = (keys: string[]) => keys.map((key) => `<b data-focus-key="${key}"></b>`).join('');
  const shown = Object.entries(boxes).map(([type, keys]) => `<div class="${type}">${controls(keys)}</div>`);
  document.body.innerHTML = `${shown.join('')}${controls(['world'])}<b data-focus-key="rune" data-once></b>`;
  now += 5000;
});

it('gives the second of two clicks to the same control and to the next row', () => {
  expect(clicks([0, 'letter:1'], [150, 'letter:1'], [150, 'letter:2'])).toEqual([true, true, true]);
});

it.each([
  ['another page of the window', 'letter:1', 'burn'],
  ['the next roll', 'need:1', 'need:2'],
  ['a question', 'letter:1', 'destroy'],
  ['the world that a window lay over', 'join', 'world'],
  ['a rune that costs as much again', 'rune', 'rune'],
])('spares %s the second of two clicks, and nothing to who goes on clicking', (_, first, second) => {
  expect(clicks([0, first], [150, second])).toEqual([true, false]);
  expect(clicks([1000, second])).toEqual([true]);
});

it('spares what has come up before a finger lifts', () => {
  click(0, 'letter:1');
  expect(click(150, 'burn', 'letter:1')).toBe('pointerdown');
});

it('hears who knows what comes and clicks on at it', () => {
  expect(
    clicks([0, 'letter:1'], [250, 'burn'], [250, 'need:1'], [250, 'need:2'], [250, 'rune'], [250, 'rune']),
  ).toEqual([true, true, true, true, true, true]);
  // But a question wants reading.
  expect(clicks([600, 'letter:1'], [600, 'destroy'], [600, 'destroy'])).toEqual([true, false, true]);
});

it('takes Control and a click for the menu alone, though Safari sends both', () => {
  const letter = document.querySelector('[data-focus-key="letter:1"]');
  const events = [
    new PointerEvent('pointerdown', { bubbles: true }),
    new MouseEvent('contextmenu', { bubbles: true, ctrlKey: true }),
    new MouseEvent('click', { bubbles: true, detail: 1 }),
  ];
  heard = [];
  for (const event of events) letter?.dispatchEvent(event);
  expect([heard, clicks([1000, 'letter:1'])]).toEqual([['pointerdown'], [true]]);
});
