// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { dropStrayClicks } from './doubleClicks';

it('spares a window that has come under the pointer the second of two clicks, but nothing else', () => {
  document.body.innerHTML = ['talk', 'shop'].map((id) => `<div class="window panel"><b id="${id}"></b></div>`).join('');
  dropStrayClicks();
  const heard: string[] = [];
  document.addEventListener('click', ({ target }) => heard.push((target as Element).id));
  const press = (id: string, clientX: number) => {
    const where = { bubbles: true, clientX, detail: 1 };
    document.getElementById(id)?.dispatchEvent(new PointerEvent('pointerdown', where));
    document.getElementById(id)?.dispatchEvent(new MouseEvent('click', where));
  };
  press('talk', 100);
  press('talk', 100);
  press('shop', 103);
  press('shop', 103);
  expect(heard).toEqual(['talk', 'talk']);
  press('shop', 200);
  expect(heard).toEqual(['talk', 'talk', 'shop']);
});
