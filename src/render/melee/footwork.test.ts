import { Group } from 'three';
import { expect, test } from 'vitest';
import type { EntityView } from '../entityView';
import { Footwork } from './footwork';

test('the slain flies, lies where he came down, and rises where he truly is', () => {
  const root = new Group();
  const motion = { dead: true };
  const visual = { root, animator: { strikeShare: null }, stoop() {} };
  const view = { group: new Group(), visual, motion, liveScale: 2 } as unknown as EntityView;
  view.group.rotation.y = Math.PI / 2;
  const footwork = new Footwork();
  const after = (frames: number) => {
    for (let frame = 0; frame < frames; frame++) footwork.step(view, undefined, 0.05);
    return view.group.localToWorld(root.position.clone()).multiplyScalar(2).toArray();
  };
  footwork.throwBack({ x: 1, y: 0.2, z: -1 });
  expect(after(4)[1]).toBeGreaterThan(0.4);
  for (const frames of [6, 100]) {
    const [x, y, z] = after(frames);
    expect([x, y, z].map((value) => Math.round(100 * value) / 100)).toEqual([1, 0.2, -1]);
    // His shadow lies under him.
    expect(footwork.footing).toBeCloseTo(0.2);
  }
  motion.dead = false;
  expect(Math.hypot(...after(2), footwork.footing)).toBeCloseTo(0);
});
