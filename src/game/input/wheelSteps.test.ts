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
