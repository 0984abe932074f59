// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { dropStrayClicks } from './doubleClicks';

it('spares what has come under the pointer the second of two clicks, but neither the same control nor the next row', () => {
  const controls = (keys: string[]) => keys.map((key) => `<b data-focus-key="${key}"></b>`).join('');
  const windows = [['letter:1', 'letter:2', 'burn'], ['bread']];
  document.body.innerHTML = windows.map((keys) => `<div class="window panel">${controls(keys)}</div>`).join('');
  dropStrayClicks();
  const heard: (string | undefined)[] = [];
  document.addEventListener('click', ({ target }) => heard.push((target as HTMLElement).dataset.focusKey));
  const press = (key: string, clientX: number) => {
    const where = { bubbles: true, clientX, detail: 1 };
    const control = document.querySelector(`[data-focus-key="${key}"]`);
    control?.dispatchEvent(new PointerEvent('pointerdown', where));
    control?.dispatchEvent(new MouseEvent('click', where));
  };
  for (const key of ['letter:1', 'letter:1', 'letter:2', 'burn', 'bread']) press(key, 100);
  expect(heard).toEqual(['letter:1', 'letter:1', 'letter:2']);
  press('bread', 200);
  expect(heard).toHaveLength(4);
});
