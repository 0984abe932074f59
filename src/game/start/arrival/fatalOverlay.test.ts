// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { BUTTON, BUTTON_COUNT } from '../../input/gamepad/padButtons';
import { showDisconnectOverlay } from './fatalOverlay';

it('keeps the keys from the game, and takes a new press on the pad for an answer', async () => {
  const buttons = Array.from({ length: BUTTON_COUNT }, () => ({ pressed: false }));
  const confirm = buttons[BUTTON.A];
  Reflect.set(navigator, 'getGamepads', () => [null, { buttons }]);
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  const gameKey = vi.fn();
  addEventListener('keydown', gameKey);
  const frames = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  const press = async () => {
    confirm.pressed = false;
    await frames();
    confirm.pressed = true;
    await frames();
  };

  document.body.innerHTML = '<div id="loading-screen"></div>';
  showDisconnectOverlay('The realm has closed.');
  const button = document.querySelector('button');
  // That was meant for the fight.
  await press();
  expect(reload).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(document.activeElement).toBe(button), 3000);

  button?.blur();
  document.body.dispatchEvent(new KeyboardEvent('keydown', { code: 'Enter', bubbles: true }));
  expect([gameKey.mock.calls.length, document.activeElement]).toEqual([0, button]);
  expect(reload).not.toHaveBeenCalled();
  await press();
  expect(reload).toHaveBeenCalledOnce();
});
