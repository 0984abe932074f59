// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

test('a key that is the game’s stays so while it is held, and none hands the next to the browser', () => {
  let canUseGameKeys = true;
  const callbacks = { canUseGameKeys: () => canUseGameKeys, onTab() {} } as unknown as InputCallbacks;
  const canvas = Object.assign(document.createElement('canvas'), { id: 'game-canvas', tabIndex: 0 });
  document.body.append(canvas);
  canvas.focus();
  new InputManager(canvas, callbacks, new KeyBindings('held'));
  const isRefused = (type: string, code: string, key: string, repeat = false) =>
    !window.dispatchEvent(new KeyboardEvent(type, { code, key, repeat, cancelable: true }));
  const hold = (code: string, key = code) => [isRefused('keydown', code, key), isRefused('keydown', code, key, true)];
  expect([hold('Tab'), hold('Quote', "'"), hold('AltLeft', 'Alt'), hold('F5')]).toEqual([
    [true, true],
    [true, true],
    [true, true],
    [false, false],
  ]);
  expect(isRefused('keyup', 'AltLeft', 'Alt')).toBe(true);
  canUseGameKeys = false;
  expect(hold('Tab')).toEqual([false, false]);

  // The game menu's keys work what he has clicked there.
  const menu = Object.assign(document.createElement('div'), { className: 'window', innerHTML: '<button></button>' });
  document.body.append(menu);
  const button = menu.firstElementChild as HTMLElement;
  button.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  button.focus();
  expect([isRefused('keydown', 'Enter', 'Enter'), document.activeElement]).toEqual([false, button]);
});
