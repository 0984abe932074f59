// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setShellHidden } from '../../settings/pageHidden';
import type { InputManager } from '../inputManager';
import { GamepadBindings } from './gamepadBindings';
import { GamepadInput, type PadFocus, type PadHotbar } from './gamepadInput';
import { BUTTON, BUTTON_COUNT } from './padButtons';
import { gamepadBrand } from './padFamily';

const buttons = Array.from({ length: BUTTON_COUNT }, () => ({ pressed: false, touched: false, value: 0 }));
const pad = { id: 'pad', index: 0, connected: true, axes: [0, 0, 0, 0], buttons };
const actions: string[] = [];
const moves: unknown[] = [];
const steps: boolean[][] = [];
let open = false;
let polled: GamepadInput;
let bindings: GamepadBindings;

const input = {
  setGamepadMove: (move?: unknown) => moves.push(move),
  setGamepadLookActive: () => {},
  applyLook: vi.fn(),
  triggerJump: () => actions.push('jumped'),
  hoverAt: vi.fn(),
} as unknown as InputManager;
const focus = {
  isPointerMode: () => open,
  step: (_: unknown, rising: boolean[]) => steps.push([...rising]),
  enter() {},
  leave() {},
  drop() {},
} as unknown as PadFocus;
const hotbar = {
  isOn: true,
  isEditing: false,
  toggleEdit: () => actions.push('edit'),
  hold() {},
  lift() {},
  release: vi.fn(),
};

function poll(...down: number[]): string[] {
  actions.length = 0;
  for (const [index, button] of buttons.entries()) button.pressed = down.includes(index);
  polled.poll(0.05);
  return [...actions];
}

beforeEach(() => {
  localStorage.clear();
  open = false;
  vi.spyOn(document, 'hasFocus').mockReturnValue(true);
  Object.assign(navigator, { getGamepads: () => [pad] });
  bindings = new GamepadBindings();
  polled = new GamepadInput(input, bindings, focus, hotbar as unknown as PadHotbar, {
    onAction: (action) => actions.push(action),
    onPadChange: () => {},
    settings: () => ({ gamepadStickDeadzone: 0.15, gamepadCameraSpeed: 2, gamepadInvertY: false }),
  });
});
afterEach(() => polled.stop());

it('acts once for a press, also for one that began over a window', () => {
  expect([poll(BUTTON.Y), poll(BUTTON.Y), poll(), poll(BUTTON.Y)]).toEqual([['jumped'], [], [], ['jumped']]);
  open = true;
  steps.length = 0;
  poll(BUTTON.A);
  poll(BUTTON.A);
  expect(steps.map((rising) => rising[BUTTON.A])).toEqual([true, false]);
  open = false;
  expect(poll(BUTTON.A)).toEqual([]);
});

it('gives a direction its other use where its own would do nothing', () => {
  expect(poll(BUTTON.UP)).toEqual(['bags']);
  for (const action of ['none', 'slot3']) {
    bindings.bind(BUTTON.UP, action);
    poll();
    expect(poll(BUTTON.UP)).toEqual(['targetFriendly']);
  }
});

it('takes the later button of a chord for nothing else', () => {
  poll(BUTTON.LB);
  expect(poll(BUTTON.LB, BUTTON.Y)).toEqual(['edit']);
  poll();
  poll(BUTTON.Y);
  expect(poll(BUTTON.LB, BUTTON.Y)).toEqual(['edit']);
});

it('lets the cells be arranged with the cursor, and drops what is carried only with the pad', () => {
  hotbar.release.mockClear();
  poll(BUTTON.LB, BUTTON.R3);
  poll();
  expect(hotbar.release).not.toHaveBeenCalled();
  vi.mocked(document.hasFocus).mockReturnValue(false);
  poll();
  expect(hotbar.release).toHaveBeenCalled();
});

it('takes its pointer off the screen when it is switched off', () => {
  const pointer = () => [...document.querySelectorAll<HTMLElement>('#pad-cursor')].at(-1)?.hidden;
  poll(BUTTON.LB, BUTTON.R3);
  expect(pointer()).toBe(false);
  polled.setEnabled(false);
  expect(pointer()).toBe(true);
});

it('stands still without the focus, with a broken axis, and without a pad', () => {
  pad.axes = [0, -1, 0, 0];
  poll();
  expect(moves.at(-1)).toMatchObject({ forward: true });
  vi.mocked(document.hasFocus).mockReturnValue(false);
  expect(poll(BUTTON.X)).toEqual([]);
  expect(moves.at(-1)).toBeUndefined();
  vi.mocked(document.hasFocus).mockReturnValue(true);
  expect(poll(BUTTON.X)).toEqual([]);
  pad.axes = [Number.NaN, Number.NaN];
  poll();
  expect(moves.at(-1)).toMatchObject({ forward: false, back: false });
});

it('walks on with a stick that was held while a window was open', () => {
  pad.axes = [0, -1, 0, 0];
  poll();
  open = true;
  poll(BUTTON.A);
  expect(moves.at(-1)).toBeUndefined();
  open = false;
  poll();
  expect(moves.at(-1)).toMatchObject({ forward: true });
  pad.axes = [0, 0, 0, 0];
});

it('lets go of everything when the page is hidden, where no frame follows', () => {
  pad.axes = [0, -1, 0, 0];
  poll();
  hotbar.release.mockClear();
  setShellHidden(true);
  expect([moves.at(-1), hotbar.release.mock.calls.length]).toEqual([undefined, 1]);
  setShellHidden(false);
  pad.axes = [0, 0, 0, 0];
});

it('keeps its bindings, and takes none for a button that has none', () => {
  localStorage.setItem('qel_gamepad', JSON.stringify({ 3: 'bags', 16: 'map', 2: 7, 0: 'no such thing' }));
  const bindings = new GamepadBindings();
  expect([BUTTON.Y, BUTTON.HOME, BUTTON.X, BUTTON.A].map((button) => bindings.actionFor(button))).toEqual([
    'bags',
    'none',
    'attack',
    'confirm',
  ]);
  bindings.bind(BUTTON.Y, 'none');
  expect(bindings.actionFor(BUTTON.Y)).toBe('none');
});

it.each([
  ['DualSense Wireless Controller', 'playstation'],
  ['Microsoft X-Box 360 pad', 'xbox'],
  ['Joy-Con (L)', 'nintendo'],
  ['Gamepad (STANDARD GAMEPAD Vendor: 054c Product: 09cc)', 'playstation'],
  ['057e-2009-Pro', 'nintendo'],
  ['USB pad', 'generic'],
])('knows "%s"', (id, family) => expect(gamepadBrand(id)).toBe(family));

it('goes on with the other pad when one is pulled out', () => {
  const other = { ...pad, index: 1 };
  const pulled = Object.assign(new Event('gamepaddisconnected'), { gamepad: pad });
  Object.assign(navigator, { getGamepads: () => [null, other] });
  dispatchEvent(pulled);
  expect([polled.isConnected(), poll(BUTTON.Y)]).toEqual([true, ['jumped']]);
  Object.assign(navigator, { getGamepads: () => [] });
  dispatchEvent(Object.assign(new Event('gamepaddisconnected'), { gamepad: other }));
  expect(polled.isConnected()).toBe(false);
});

it('takes up the pad on which a button goes down, with that press, and none whose button is stuck', () => {
  const lying = { ...pad, index: 1, buttons: buttons.map(() => ({ pressed: false, touched: false, value: 0 })) };
  Object.assign(navigator, { getGamepads: () => [pad, lying] });
  lying.buttons[BUTTON.X].pressed = true;
  poll();
  expect([polled.pad?.index, poll(BUTTON.Y)]).toEqual([0, ['jumped']]);
  lying.buttons[BUTTON.Y].pressed = true;
  expect([poll(), polled.pad?.index]).toEqual([['jumped'], 1]);
  // Nor one that a driver shows twice, the second a frame late.
  expect([poll(BUTTON.Y), polled.pad?.index]).toEqual([[], 1]);
});

it('hears nothing of a mouse that calls itself a pad, until a button goes down on it', () => {
  poll();
  const mouse = { ...pad, id: 'mouse', index: 1, mapping: '', axes: [-1, -1, -1, -1] };
  Object.assign(navigator, { getGamepads: () => [null, mouse] });
  dispatchEvent(Object.assign(new Event('gamepaddisconnected'), { gamepad: pad }));
  poll();
  expect([polled.isConnected(), moves.at(-1)]).toEqual([false, undefined]);
  expect([poll(BUTTON.Y), polled.isConnected()]).toEqual([['jumped'], true]);
});

it('takes a pad of another layout at the press by which the browser tells of it', () => {
  dispatchEvent(Object.assign(new Event('gamepaddisconnected'), { gamepad: pad }));
  buttons[BUTTON.A].pressed = true;
  Object.assign(navigator, { getGamepads: () => [{ ...pad, id: 'old pad', mapping: '' }] });
  dispatchEvent(new Event('gamepadconnected'));
  expect(polled.isConnected()).toBe(true);
});

it('doesn’t aim where the mouse was left lying', () => {
  vi.mocked(input.hoverAt).mockClear();
  poll();
  expect(input.hoverAt).not.toHaveBeenCalled();
  poll(BUTTON.Y);
  expect(input.hoverAt).toHaveBeenCalledWith(null);
});
