// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { onWheelStep } from './wheelSteps';

it.each([
  ['the notches of a mouse', 100, 50, 3, 3],
  ['the slow notches of a mouse on a Mac', 4, 250, 3, 3],
  ['its quicker ones', 12, 80, 5, 5],
  ['a short stroke over a touchpad', 4, 12, 24, 2],
])('hears %s', (_, deltaY, gapMs, events, steps) => {
  const element = document.createElement('canvas');
  const step = vi.fn();
  onWheelStep(element, step);
  for (let i = 0; i < events; i++)
    element.dispatchEvent(
      Object.defineProperty(new WheelEvent('wheel', { deltaY }), 'timeStamp', { value: i * gapMs }),
    );
  expect(step.mock.calls.map(([direction]) => direction)).toEqual(Array(steps).fill(-1));
});

it('leaves a pinch to the page until that is as large as before', () => {
  const element = document.createElement('canvas');
  const step = vi.fn();
  onWheelStep(element, step);
  const isRefused = (scale: number) => {
    vi.stubGlobal('visualViewport', { scale });
    const pinch = new WheelEvent('wheel', { deltaY: 5, cancelable: true });
    return !element.dispatchEvent(Object.assign(pinch, { ctrlKey: true }));
  };
  expect([isRefused(1.6), step.mock.calls.length, isRefused(1), step.mock.calls.length]).toEqual([false, 0, true, 1]);
});
