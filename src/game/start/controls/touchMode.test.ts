// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { RunningWorld } from '../runningWorld';
import type { WorldPointer } from './pointer';
import { followTouchMode } from './touchMode';

it('closes what is open by Android’s Back, time and again, and lets nobody fall out of the world', async () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 (Linux; Android 14) Chrome/140');
  const steps: unknown[] = [];
  vi.spyOn(history, 'state', 'get').mockImplementation(() => steps.at(-1) ?? null);
  vi.spyOn(history, 'pushState').mockImplementation((state) => void steps.push(state));
  const closeAll = vi.fn();
  const game = { hud: { cancelGroundAim: () => false, closeAll }, settings: { get: () => 0 } };
  await followTouchMode(game as unknown as RunningWorld, {} as WorldPointer);
  for (const times of [1, 2]) {
    expect(steps).toHaveLength(1);
    steps.pop();
    dispatchEvent(new Event('popstate'));
    expect(closeAll).toHaveBeenCalledTimes(times);
  }
});

it('changes the controls as a tablet comes off its keyboard, and on again', async () => {
  const setActive = vi.fn();
  vi.doMock('../../../ui/touch/touchLayer', () => ({
    buildTouchPage: () => {},
    TouchLayer: class {
      setActive = setActive;
    },
  }));
  vi.doMock('../../input/touch/touchControls', () => ({ TouchControls: class {} }));
  const coarse = Object.assign(new EventTarget(), { matches: false });
  vi.stubGlobal('matchMedia', () => coarse);
  vi.spyOn(navigator, 'maxTouchPoints', 'get').mockReturnValue(5);
  const game = { hud: { addPiece: () => {} }, input: {}, settings: { get: () => 0 } };
  await followTouchMode(game as unknown as RunningWorld, {} as WorldPointer);
  expect(setActive).not.toHaveBeenCalled();
  for (const isOff of [true, false]) {
    coarse.matches = isOff;
    coarse.dispatchEvent(new Event('change'));
    await vi.waitFor(() => expect(setActive).toHaveBeenLastCalledWith(isOff));
  }
});
