// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

test('a tap of the jump key waits for the world, however long a frame takes', () => {
  vi.useFakeTimers();
  const input = new InputManager(document.createElement('canvas'), {} as InputCallbacks, new KeyBindings('test'));
  for (const type of ['keydown', 'keyup']) window.dispatchEvent(new KeyboardEvent(type, { code: 'Space' }));
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  const seenByTicks = [1, 2, 3].map(() => {
    const { jump } = input.readMoveInput();
    input.noteTick();
    return jump;
  });
  expect(seenByTicks).toEqual([true, true, false]);
});
