// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { InputManager } from '../inputManager';
import { KeyBindings } from '../keyBindings';
import { TouchControls } from './touchControls';

// The page as the layer builds it, without its style sheets: joystick and canvas in known places.
let input: InputManager;
let controls: TouchControls;
const callbacks = {
  settings: () => ({ joystickDeadzone: 0.12, mobileCameraJoystick: false }),
  onRecenterCamera: vi.fn(),
  onGroundAimMove: vi.fn(() => false),
  onGroundAimTap: vi.fn(() => false),
  onWorldTap: vi.fn(),
};

beforeEach(() => {
  vi.resetAllMocks();
  document.body.className = '';
  document.body.innerHTML = `<canvas id="game-canvas"></canvas><div id="mobile-controls"><div id="mobile-move-zone"></div>
    <div id="mobile-move-joystick"><div id="mobile-autorun-target"></div><i id="mobile-move-stick"></i></div>
    <button id="mobile-jump"></button></div>`;
  for (const element of document.querySelectorAll<HTMLElement>('body *')) {
    element.setPointerCapture = () => {};
    element.hasPointerCapture = () => false;
    element.getBoundingClientRect = () => new DOMRect(39, 239, 122, 122);
  }
  const canvas = document.querySelector('canvas') as HTMLCanvasElement;
  input = new InputManager(canvas, {} as never, new KeyBindings('x'));
  controls = new TouchControls(input, canvas, callbacks);
  controls.setActive(true);
});

const touch = (type: string, on: string, pointerId: number, clientX: number, clientY: number, pointerType = 'touch') =>
  document.querySelector(on)?.dispatchEvent(
    new PointerEvent(`pointer${type}`, {
      bubbles: true,
      cancelable: true,
      pointerType,
      pointerId,
      clientX,
      clientY,
    }),
  );
const ZONE = '#mobile-move-zone';
const WORLD = '#game-canvas';

it('a pen walks as well', () => {
  touch('down', ZONE, 1, 100, 300, 'pen');
  touch('move', ZONE, 1, 100, 250, 'pen');
  expect(input.readMoveInput().forward).toBe(true);
});

it('one thumb walks while the other looks round, and a third finger jumps', () => {
  const jump = vi.fn();
  controls.bindButton('mobile-jump', jump, { pressFirst: true });
  const { camYaw } = input;
  touch('down', ZONE, 1, 100, 300);
  touch('move', ZONE, 1, 100, 250);
  touch('down', WORLD, 2, 500, 200);
  touch('move', WORLD, 2, 560, 200);
  touch('move', WORLD, 2, 600, 200);
  touch('down', '#mobile-jump', 3, 700, 300);
  expect(input.readMoveInput()).toMatchObject({ forward: true, strafeLeft: false });
  expect(input.camYaw).toBeLessThan(camYaw);
  expect(input.isMouselookActive()).toBe(true);
  expect(jump).toHaveBeenCalledOnce();
  touch('up', ZONE, 1, 100, 250);
  touch('up', WORLD, 2, 600, 200);
  expect(input.anyMoveHeld() || input.isMouselookActive()).toBe(false);
  expect(callbacks.onWorldTap).not.toHaveBeenCalled();
});

it('pushed far up, the run goes on by itself until the joystick is touched again, or the page is left', () => {
  touch('down', ZONE, 1, 100, 300);
  touch('move', ZONE, 1, 100, 180);
  touch('up', ZONE, 1, 100, 180);
  expect(input.autorun).toBe(true);
  touch('down', ZONE, 2, 100, 300);
  expect(input.autorun).toBe(false);
  touch('move', ZONE, 2, 100, 180);
  window.dispatchEvent(new Event('blur'));
  expect(input.anyMoveHeld()).toBe(false);
});

it('a lost touch stops the character', () => {
  touch('down', ZONE, 1, 100, 300);
  touch('move', ZONE, 1, 100, 250);
  touch('cancel', ZONE, 1, 100, 250);
  expect(input.anyMoveHeld()).toBe(false);
});

it('two fingers zoom; the one that stays longer neither turns the view by its place nor taps', () => {
  const { camDist, camYaw } = input;
  touch('down', WORLD, 1, 400, 200);
  touch('down', WORLD, 2, 500, 200);
  touch('move', WORLD, 2, 560, 200);
  expect(input.camDist).toBeLessThan(camDist);
  touch('up', WORLD, 1, 400, 200);
  touch('move', WORLD, 2, 640, 260);
  expect(input.camYaw).toBe(camYaw);
  touch('up', WORLD, 2, 640, 260);
  expect(callbacks.onWorldTap).not.toHaveBeenCalled();
});

it('a tap picks once and a second one brings the camera back; while a spot is chosen, both only choose it', () => {
  const tap = () => {
    touch('down', WORLD, 1, 400, 200);
    touch('up', WORLD, 1, 402, 200);
  };
  tap();
  tap();
  expect(callbacks.onWorldTap).toHaveBeenCalledOnce();
  expect(callbacks.onRecenterCamera).toHaveBeenCalledOnce();
  callbacks.onGroundAimMove.mockReturnValue(true);
  tap();
  expect(callbacks.onGroundAimTap).toHaveBeenLastCalledWith(402, 200);
  expect(callbacks.onWorldTap).toHaveBeenCalledOnce();
});

it('a tap beside the resting joystick is meant for whoever stands there, one on it is not', () => {
  for (const on of ['#mobile-move-joystick', ZONE]) {
    touch('down', on, 1, 150, 120);
    touch('up', on, 1, 152, 120);
  }
  expect(callbacks.onWorldTap.mock.calls).toEqual([[152, 120]]);
  // The other thumb’s next tap is no second one of this.
  touch('down', WORLD, 2, 500, 200);
  touch('up', WORLD, 2, 500, 200);
  expect(callbacks.onWorldTap).toHaveBeenLastCalledWith(500, 200);
  expect(callbacks.onRecenterCamera).not.toHaveBeenCalled();
});

it('a thumb that ends a run, or rests while another finger chooses a spot, taps nothing', () => {
  const rest = () => {
    touch('down', ZONE, 1, 150, 120);
    touch('up', ZONE, 1, 150, 120);
  };
  input.setAutorun(true);
  rest();
  expect(input.autorun).toBe(false);
  callbacks.onGroundAimMove.mockReturnValue(true);
  touch('down', WORLD, 2, 400, 200);
  rest();
  expect([callbacks.onWorldTap, callbacks.onGroundAimTap].flatMap(({ mock }) => mock.calls)).toEqual([]);
  touch('up', WORLD, 2, 400, 200);
  expect(callbacks.onGroundAimTap.mock.calls).toEqual([[400, 200]]);
});

it('a finger that chooses a spot goes on choosing after a zoom', () => {
  callbacks.onGroundAimMove.mockReturnValue(true);
  touch('down', WORLD, 1, 400, 200);
  touch('down', WORLD, 2, 500, 200);
  touch('up', WORLD, 2, 500, 200);
  touch('move', WORLD, 1, 440, 220);
  expect(callbacks.onGroundAimMove).toHaveBeenLastCalledWith(440, 220);
  touch('up', WORLD, 1, 440, 220);
  expect(callbacks.onGroundAimTap).not.toHaveBeenCalled();
});

it('a window stops every thumb that steers', () => {
  touch('down', ZONE, 1, 100, 300);
  touch('move', ZONE, 1, 100, 250);
  document.body.classList.add('mobile-window-open');
  touch('move', ZONE, 1, 100, 240);
  expect(input.anyMoveHeld()).toBe(false);
});
