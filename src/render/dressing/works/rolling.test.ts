import { Object3D, Vector3 } from 'three';
import { expect, it } from 'vitest';
import { rollingOf } from './rolling';

it('rolls a boulder over its own middle, and not where it is set down anew', () => {
  const body = new Object3D();
  const roll = rollingOf('rift_roller', body);
  const top = () => new Vector3(0, 3.2, 0).applyQuaternion(body.quaternion).add(body.position);
  roll?.(new Vector3(0, 0, 0), true);
  const quarter = (Math.PI / 2) * 1.6;
  for (let step = 1; step <= 10; step++) roll?.(new Vector3(0, 0, (quarter * step) / 10), false);
  expect(top().distanceTo(new Vector3(0, 1.6, 1.6))).toBeLessThan(1e-6);
  roll?.(new Vector3(0, 0, -20), false);
  expect(top().distanceTo(new Vector3(0, 1.6, 1.6))).toBeLessThan(1e-6);
});
