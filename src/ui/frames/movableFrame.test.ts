// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { MovableFrame } from './movableFrame';

it('goes back to its place when the window is as large again as where it was put', () => {
  localStorage.setItem('qel_frame_target', '{"x":1500,"y":980}');
  const frame = document.createElement('div');
  const mover = new MovableFrame({
    frame,
    storageKey: 'qel_frame_target',
    unlockLabelKey: 'hudChrome.targetFrame.unlock',
    lockLabelKey: 'hudChrome.targetFrame.lock',
    fallbackSize: { width: 300, height: 70 },
    uiScale: () => 1,
    isMobileLayout: () => false,
  });
  const placeIn = (width: number, height: number) => {
    Object.assign(window, { innerWidth: width, innerHeight: height });
    mover.reapplyPosition();
    return [frame.style.left, frame.style.top];
  };
  expect([placeIn(1920, 1080), placeIn(1600, 900), placeIn(1920, 1080)]).toEqual([
    ['1500px', '980px'],
    ['1292px', '822px'],
    ['1500px', '980px'],
  ]);

  // But what he has thrown against the edge is kept where it lies.
  frame.querySelector('button')?.click();
  const point = (type: string, clientX: number, on: EventTarget = document) =>
    on.dispatchEvent(new PointerEvent(type, { clientX, pointerId: 1 }));
  placeIn(1600, 900);
  point('pointerdown', 0, frame);
  for (const type of ['pointermove', 'pointerup']) point(type, 1590);
  expect(placeIn(1920, 1080)).toEqual(['1292px', '8px']);
});
