import { Group, PerspectiveCamera, Vector3 } from 'three';
import { expect, test } from 'vitest';
import type { EntityView } from '../../entityView';
import { beginBodies, createBodies, keepInSight } from './bodiesInSight';

const camera = new PerspectiveCamera(60, 2);
camera.position.set(0, 1, 8);
camera.updateMatrixWorld();

function viewAt(z: number, { height = 2, distance = 0 } = {}): EntityView {
  const group = new Group();
  group.position.z = z;
  const visual = { outline: { front: 0.5, back: 0.5, side: 0.5 }, root: new Group() };
  return { group, visual, height, distance, liveScale: 1, mountLift: 0, footwork: { offset: new Vector3() } } as never;
}

test('effects know where the bodies of the fight are on the screen', () => {
  const bodies = createBodies();
  const look = (...views: EntityView[]) => {
    beginBodies(bodies, 0, 0.1);
    for (const view of views) keepInSight(bodies, camera, view);
    return bodies.uBodyCount.value;
  };
  expect(look(viewAt(0, { height: 9 }), viewAt(0, { distance: 40 }), viewAt(20))).toBe(0);
  expect(look(...Array.from({ length: 30 }, () => viewAt(0)))).toBe(8);
  const [x, y, perWidth, perHeight] = bodies.uBodies.value;
  expect([x, y]).toEqual([expect.closeTo(0), expect.closeTo(0)]);
  // A body that is twice as tall as it is broad, on a screen that is twice as broad as it is tall.
  expect(perWidth / perHeight).toBeCloseTo((2 * 1) / 0.62);
});

test('the more spells land, the less of them lies over a body', () => {
  const bodies = createBodies();
  const after = (landed: number) => {
    for (let k = 0; k < 30; k++) beginBodies(bodies, landed, 0.1);
    return bodies.uShown.value;
  };
  expect(after(6)).toBeLessThan(0.5 * after(1));
  expect(after(0)).toBeCloseTo(after(1));
});
