// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

test('a tap of the jump key waits for the world, however long a frame takes', () => {
  vi.useFakeTimers();
  const callbacks = { onUiKey() {}, onAbilityDown() {}, onAbilityUp() {} } as unknown as InputCallbacks;
  const input = new InputManager(document.createElement('canvas'), callbacks, new KeyBindings('test'));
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

test('a slot on Shift+R leaves the emote wheel shut, and one on Shift+W lets him walk on', () => {
  const bindings = new KeyBindings('combos');
  bindings.bind('slot1', 0, 'Shift+KeyR');
  bindings.bind('slot2', 0, 'Shift+KeyW');
  const callbacks = { onAbilityDown: vi.fn(), onAbilityUp: vi.fn(), onEmoteWheel: vi.fn() };
  const input = new InputManager(document.createElement('canvas'), callbacks as unknown as InputCallbacks, bindings);
  for (const code of ['KeyR', 'KeyW']) window.dispatchEvent(new KeyboardEvent('keydown', { code, shiftKey: true }));
  expect(callbacks.onAbilityDown.mock.calls).toEqual([[1], [2]]);
  expect([callbacks.onEmoteWheel.mock.calls, input.readMoveInput().forward]).toEqual([[], true]);
});

test('who dives by the Control key casts all the same, and is asked before that closes the tab', () => {
  const bindings = new KeyBindings('diving');
  const onAbilityDown = vi.fn();
  const callbacks = { onAbilityDown, onAbilityUp() {} } as unknown as InputCallbacks;
  const input = new InputManager(document.createElement('canvas'), callbacks, bindings);
  const cast = (code = 'Digit1') => {
    const key = new KeyboardEvent('keydown', { code, ctrlKey: true, cancelable: true });
    window.dispatchEvent(key);
    window.dispatchEvent(new KeyboardEvent('keyup', { code }));
    return [onAbilityDown.mock.lastCall?.[0], key.defaultPrevented, input.movesByControl];
  };
  expect(cast()).toEqual([undefined, false, false]);
  window.dispatchEvent(new KeyboardEvent('keydown', { code: 'ControlLeft', ctrlKey: true }));
  // The browser's own, which make the page larger and copy what is marked.
  document.body.append('Come to the well');
  getSelection()?.selectAllChildren(document.body);
  for (const code of ['Equal', 'KeyC']) expect(cast(code)).toEqual([undefined, false, true]);
  expect(cast()).toEqual([0, true, true]);
  bindings.bind('slot5', 0, 'Ctrl+Digit1');
  expect(cast()).toEqual([5, true, true]);
});

test('a thumb button that means nothing takes nobody out of the world', () => {
  new InputManager(document.createElement('canvas'), {} as InputCallbacks, new KeyBindings('thumbs'));
  const release = new MouseEvent('mouseup', { button: 3, cancelable: true });
  window.dispatchEvent(release);
  expect(release.defaultPrevented).toBe(true);
});

test('a run that begins with the stick pushed outlasts its wobble, and ends with the next push', () => {
  const input = new InputManager(document.createElement('canvas'), {} as InputCallbacks, new KeyBindings('stick'));
  const push = { forward: true, back: false, strafeLeft: false, strafeRight: false };
  input.setGamepadMove(push);
  input.setAutorun(true);
  input.setGamepadMove({ ...push, strafeLeft: true });
  input.setGamepadMove();
  expect(input.autorun).toBe(true);
  input.setGamepadMove(push);
  expect(input.autorun).toBe(false);
});

test('who walks or plays on has left the button that he was about to press', () => {
  const canvas = document.createElement('canvas');
  canvas.tabIndex = 0;
  const shop = Object.assign(document.createElement('div'), { className: 'window', innerHTML: '<button></button>' });
  const button = shop.firstElementChild as HTMLElement;
  document.body.append(canvas, shop);
  new InputManager(canvas, {} as InputCallbacks, new KeyBindings('walking'));
  const focusAfter = (code: string) => {
    button.focus();
    window.dispatchEvent(new KeyboardEvent('keydown', { code }));
    return document.activeElement;
  };
  expect([focusAfter('KeyW'), focusAfter('NumLock'), focusAfter('F9')]).toEqual([canvas, canvas, button]);
});

test('what has taken the focus by itself gets no jump, only what he has gone to by Tab', () => {
  const canvas = document.createElement('canvas');
  const button = document.createElement('button');
  document.body.append(canvas, button);
  const heard = vi.fn();
  button.addEventListener('keydown', heard);
  const input = new InputManager(canvas, { onTab() {} } as unknown as InputCallbacks, new KeyBindings('jumping'));
  const send = (type: string, code: string, repeat = false) =>
    button.dispatchEvent(new KeyboardEvent(type, { code, repeat, bubbles: true }));
  const press = (code: string) => {
    for (const type of ['keydown', 'keyup']) send(type, code);
  };
  button.focus();
  // He may be walking by an arrow.
  for (const isHeld of [false, true]) send('keydown', 'ArrowUp', isHeld);
  heard.mockClear();
  press('Space');
  expect([heard.mock.calls.length, input.readMoveInput().jump]).toEqual([0, true]);
  for (const _ of [1, 2]) input.noteTick();
  button.focus();
  press('Tab');
  press('Space');
  expect([heard.mock.calls.length, input.readMoveInput().jump]).toEqual([2, false]);
});
