// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

const canvas = Object.assign(document.createElement('canvas'), { tabIndex: 0 });
const field = Object.assign(document.createElement('input'), { type: 'search' });
document.body.append(canvas, field);
const onUiKey = vi.fn();
new InputManager(canvas, { onUiKey } as unknown as InputCallbacks, new KeyBindings('escape'));

test('Escape leaves a field, and only the next one is the game’s', () => {
  const press = () => {
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { code: 'Escape', bubbles: true }));
    return onUiKey.mock.calls.length;
  };
  field.focus();
  expect([press(), document.activeElement, press()]).toEqual([0, canvas, 1]);
});

test('Enter leaves a search, but not where it ends a word of Japanese, which Safari tells only by a number', () => {
  const press = (keyCode: number) => {
    const event = new KeyboardEvent('keydown', { code: 'Enter', bubbles: true });
    field.dispatchEvent(Object.defineProperty(event, 'keyCode', { value: keyCode }));
    return document.activeElement;
  };
  field.focus();
  expect([press(229), press(13)]).toEqual([field, canvas]);
});
