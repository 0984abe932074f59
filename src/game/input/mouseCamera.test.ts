// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { MouseCamera, type MouseCameraHost, RIGHT_BUTTON } from './mouseCamera';

test('Firefox, which announces each lock, is asked for one only where a drag would end, or while it still grants one', () => {
  vi.useFakeTimers();
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (X11; Linux x86_64; rv:128.0) Gecko/20100101 Firefox/128.0' });
  vi.stubGlobal('screen', { left: 1920, top: 0, width: 1920, height: 1080 });
  const requestPointerLock = vi.fn();
  const canvas = Object.assign(document.createElement('canvas'), { requestPointerLock });
  const host = { lockCursorOnRotate: true, turnByDrag() {}, noteIntent() {}, updateCursor() {} };
  /** Locks that a drag to a place of the second screen asks for, and resting there until it ends. */
  const locksAt = (screenX: number, restMs = 0) => {
    const mouse = new MouseCamera(canvas, host as unknown as MouseCameraHost);
    const event = (type: string, more: MouseEventInit) =>
      Object.defineProperty(new MouseEvent(type, { button: RIGHT_BUTTON, ...more }), 'timeStamp', { value: 100 });
    requestPointerLock.mockClear();
    mouse.press(event('mousedown', {}));
    for (let moves = 0; moves < 2; moves++)
      mouse.move(event('mousemove', { screenX, screenY: 500, movementX: 20 } as MouseEventInit));
    vi.advanceTimersByTime(restMs);
    mouse.release(event('mouseup', {}));
    vi.advanceTimersByTime(5000);
    return requestPointerLock.mock.calls.length;
  };
  expect([locksAt(1921), locksAt(2500), locksAt(3838), locksAt(2500, 4900)]).toEqual([1, 0, 1, 1]);
  vi.useRealTimers();
});

test('the view does not leap when Firefox locks the pointer', () => {
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (X11; Linux x86_64; rv:128.0) Gecko/20100101 Firefox/128.0' });
  const canvas = document.createElement('canvas');
  const turnByDrag = vi.fn();
  const mouse = new MouseCamera(canvas, {
    turnByDrag,
    noteIntent() {},
    updateCursor() {},
  } as unknown as MouseCameraHost);
  const move = (movementX: number) => mouse.move(new MouseEvent('mousemove', { movementX } as MouseEventInit));
  mouse.press(new MouseEvent('mousedown', { button: RIGHT_BUTTON }));
  for (const x of [20, 5]) move(x);
  Object.defineProperty(document, 'pointerLockElement', { value: canvas, configurable: true });
  for (const x of [818, 7]) move(x);
  Reflect.deleteProperty(document, 'pointerLockElement');
  expect(turnByDrag.mock.calls.map(([x]) => x)).toEqual([5, 7]);
});

test('a turn of the view that ends over a window is no right click there, but the next press is', () => {
  const canvas = document.createElement('canvas');
  const slot = document.createElement('button');
  document.body.append(canvas, slot);
  const host = { turnByDrag() {}, noteIntent() {}, updateCursor() {} };
  const mouse = new MouseCamera(canvas, host as unknown as MouseCameraHost);
  const event = (type: string, timeStamp: number) =>
    Object.defineProperty(new MouseEvent(type, { button: RIGHT_BUTTON, bubbles: true }), 'timeStamp', {
      value: timeStamp,
    });
  const onMenu = vi.fn();
  slot.addEventListener('contextmenu', onMenu);
  mouse.press(event('mousedown', 1000));
  for (const type of ['pointerup', 'mouseup']) mouse.release(event(type, 2000));
  slot.dispatchEvent(event('contextmenu', 2001));
  expect(onMenu).not.toHaveBeenCalled();
  mouse.release(event('mouseup', 3000));
  slot.dispatchEvent(event('contextmenu', 3001));
  expect(onMenu).toHaveBeenCalledOnce();
});

test('on a Mac Control makes a click one with the right button, though it is let go first', () => {
  const canvas = document.createElement('canvas');
  const clickWorld = vi.fn();
  const host = { clickWorld, noteIntent() {}, updateCursor() {} };
  for (const userAgent of ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 'Mozilla/5.0 (Windows NT 10.0)']) {
    vi.stubGlobal('navigator', { userAgent });
    const mouse = new MouseCamera(canvas, host as unknown as MouseCameraHost);
    canvas.onmousedown = (event) => mouse.press(event);
    canvas.onmouseup = (event) => mouse.release(event);
    canvas.dispatchEvent(new MouseEvent('mousedown', { ctrlKey: true }));
    canvas.dispatchEvent(new MouseEvent('mouseup'));
  }
  expect(clickWorld.mock.calls.map(([, , button]) => button)).toEqual([RIGHT_BUTTON, 0]);
});

test.each([
  [0, RIGHT_BUTTON],
  [RIGHT_BUTTON, 0],
])('on a Mac buttons %i and %i are both down and both let go while Control dives', (first, second) => {
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)' });
  const mouse = new MouseCamera(document.createElement('canvas'), {
    noteIntent() {},
    updateCursor() {},
  } as unknown as MouseCameraHost);
  mouse.press(new MouseEvent('mousedown', { button: first }));
  mouse.press(new MouseEvent('mousedown', { button: second, ctrlKey: true }));
  expect([mouse.leftDown, mouse.rightDown]).toEqual([true, true]);
  for (const button of [first, second]) mouse.release(new MouseEvent('mouseup', { button }));
  expect(mouse.anyDown).toBe(false);
});
