// @vitest-environment happy-dom
import { expect, it, onTestFinished, vi } from 'vitest';
import { BUTTON, BUTTON_COUNT } from '../../input/gamepad/padButtons';
import { moveByPad } from './startPad';

it('goes back one step at a time, and is gone once a world is entered', () => {
  document.body.innerHTML = `<div id="start-screen">
    <header class="homepage-header"><button id="mobile-menu-toggle"></button><button id="nav-btn-play"></button></header>
    <section class="start-panel"><button id="first" data-first></button><button id="btn-realm-back"></button></section>
    <dialog id="question" open><button id="answer"></button></dialog>
  </div>`;
  const pressed: string[] = [];
  document.addEventListener('click', ({ target }) => pressed.push((target as Element).id));
  Element.prototype.checkVisibility = function (this: Element) {
    return !this.closest('dialog:not([open])');
  };
  for (const side of ['offsetWidth', 'offsetHeight'] as const)
    vi.spyOn(HTMLElement.prototype, side, 'get').mockReturnValue(40);
  onTestFinished(() => void vi.restoreAllMocks());
  vi.spyOn(document, 'hasFocus').mockReturnValue(true);
  const buttons = Array.from({ length: BUTTON_COUNT }, () => ({ pressed: false, value: 0 }));
  Object.assign(navigator, { getGamepads: () => [{ id: '', index: 0, connected: true, axes: [], buttons }] });
  let nextFrame: FrameRequestCallback | null = null;
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => {
    nextFrame = frame;
  });
  const frame = (): void => {
    const due = nextFrame;
    nextFrame = null;
    due?.(performance.now());
  };
  const press = (button: number): string | undefined => {
    for (const isDown of [true, false]) {
      buttons[button].pressed = isDown;
      frame();
    }
    return document.querySelector('.pad-focus')?.id;
  };

  // The press by which the browser has heard of the pad means nothing else.
  buttons[BUTTON.A].pressed = true;
  moveByPad(0.15);
  frame();
  expect([press(BUTTON.HOME), pressed]).toEqual(['answer', []]);
  press(BUTTON.B);
  expect([document.querySelector('dialog')?.open, press(BUTTON.HOME), pressed]).toEqual([false, 'first', []]);
  press(BUTTON.B);
  expect(pressed).toEqual(['btn-realm-back']);

  document.body.classList.add('game-active');
  press(BUTTON.A);
  expect([nextFrame, document.querySelector('.pad-focus'), pressed.length]).toEqual([null, null, 1]);
});
