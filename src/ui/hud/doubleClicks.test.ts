// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { dropStrayClicks, SteadyClicks } from './doubleClicks';

it('gives the second of two clicks to the same control and to the next row, but not to what the first has brought or bared', () => {
  const controls = (keys: string[]) => keys.map((key) => `<b data-focus-key="${key}"></b>`).join('');
  const boxes = {
    'window panel': ['letter:1', 'letter:2', 'burn'],
    'loot-roll': ['need'],
    prompt: ['join'],
    'prompt item-prompt': ['destroy'],
  };
  const shown = Object.entries(boxes).map(([type, keys]) => `<div class="${type}">${controls(keys)}</div>`);
  document.body.innerHTML = `${shown.join('')}${controls(['world'])}`;
  Element.prototype.getClientRects = function (this: Element) {
    return (this.isConnected ? [this] : []) as never;
  };
  dropStrayClicks();
  const heard = new Set<string>();
  for (const type of ['pointerdown', 'click']) document.addEventListener(type, () => heard.add(type));
  const press = (key: string, clientX: number, pressed = key) => {
    heard.clear();
    const where = { bubbles: true, clientX, detail: 1 };
    const at = (name: string) => document.querySelector(`[data-focus-key="${name}"]`);
    at(pressed)?.dispatchEvent(new PointerEvent('pointerdown', where));
    at(key)?.dispatchEvent(new MouseEvent('click', where));
    return [...heard].at(-1);
  };
  const inWindow = ['letter:1', 'letter:1', 'letter:2', 'burn'].map((key) => press(key, 100));
  expect(inWindow).toEqual(['click', 'click', 'click', 'pointerdown']);
  expect([press('letter:1', 200), press('burn', 200, 'letter:1')]).toEqual(['click', 'pointerdown']);
  expect([press('join', 300), press('need', 300), press('need', 400)]).toEqual(['click', 'pointerdown', 'click']);
  document.querySelector('.loot-roll')?.remove();
  expect([press('world', 400), press('world', 400)]).toEqual([undefined, 'click']);
  // One clicks on in rhythm, and reads a question only after that.
  const now = vi.spyOn(performance, 'now');
  const aSecondLater = (key: string) => {
    now.mockReturnValue(performance.now() + 1000);
    return press(key, 400);
  };
  expect(['letter:1', 'destroy', 'letter:1', 'burn'].map(aSecondLater)).toEqual([
    'click',
    'pointerdown',
    'click',
    'click',
  ]);
});

it('leaves the next of a dear kind to who has had the time to read what has moved up', () => {
  const clicks = new SteadyClicks();
  const now = vi.spyOn(performance, 'now');
  const strays = (steps: [ms: number, id: string][]) =>
    steps.map(([ms, id]) => {
      now.mockReturnValue(performance.now() + ms);
      return clicks.isStray(id, new MouseEvent('click', { detail: 1 }));
    });
  expect(
    strays([
      [0, 'ticket:dawn'],
      [900, 'ticket:dawn'],
      [900, 'ticket:dusk'],
      [900, 'ticket:dusk'],
      [300, 'ticket:dusk'],
      [300, 'roll'],
      [900, 'roll'],
      [900, 'keep'],
    ]),
  ).toEqual([false, false, true, false, false, true, false, false]);
});
