import { Object3D, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { BLOW_SHARE } from '../../game/content/models/blows';
import { BladeTrails } from './bladeTrails';

test('a trail goes round the body, also when a slow machine saw the blade but twice, and ends at the blade', () => {
  const trails = new BladeTrails();
  const node = new Object3D();
  const swungBlade = { node, tip: new Vector3(0, 0, 1) };
  const swinging = { animator: { strikeShare: BLOW_SHARE }, swungBlade, root: new Object3D(), weaponGlow: null };
  const points: Vector3[] = [];
  const batch = {
    brush: () => batch,
    grid: () => true,
    vertex: (x: number, y: number, z: number) => points.push(new Vector3(x, y, z)),
  };
  const swingTo = (turn: number, seconds: number) => {
    node.position.set(Math.sin(turn), 1, Math.cos(turn));
    node.rotation.y = turn;
    trails.follow(swinging as never, 2);
    trails.draw(seconds, batch as never);
  };
  for (const turn of [-1.4, 1.4]) swingTo(turn, 0.12);
  const tips = points.filter((_, k) => k % 2);
  expect(tips.length).toBeGreaterThan(8);
  // Both tips are two yards out; straight from one to the other it would come as near as a third of a yard.
  for (const { x, z } of tips) expect(Math.hypot(x, z)).toBeGreaterThan(1.5);

  // Past its swing the blade takes along what is left of the trail.
  swinging.animator.strikeShare = 0.7;
  swingTo(1.6, 0.001);
  expect(points.at(-1)?.distanceTo(new Vector3(2 * Math.sin(1.6), 1, 2 * Math.cos(1.6)))).toBeCloseTo(0);

  // But none reaches from where a rogue was to the back of his foe.
  points.length = 0;
  swinging.root.position.x = 20;
  swingTo(1.7, 0.001);
  expect(points).toEqual([]);
});
