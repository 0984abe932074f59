// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

test('Escape leaves a field, and only the next one is the game’s', () => {
  const canvas = Object.assign(document.createElement('canvas'), { tabIndex: 0 });
  const field = document.createElement('input');
  document.body.append(canvas, field);
  const onUiKey = vi.fn();
  new InputManager(canvas, { onUiKey } as unknown as InputCallbacks, new KeyBindings('escape'));
  const press = () => {
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { code: 'Escape', bubbles: true }));
    return onUiKey.mock.calls.length;
  };
  field.focus();
  expect([press(), document.activeElement, press()]).toEqual([0, canvas, 1]);
});
