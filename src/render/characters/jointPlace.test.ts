import { Group, Matrix4, Vector3 } from 'three';
import { expect, it } from 'vitest';
import { placeOfJoint } from './jointPlace';

it('is where the renderer will draw the joint, also below what keeps a matrix of its own', () => {
  const [still, body, arm, hand] = [new Group(), new Group(), new Group(), new Group()];
  still.add(body.add(arm.add(hand)));
  still.matrixAutoUpdate = false;
  still.matrix.copy(new Matrix4().makeRotationX(0.4).setPosition(9, 1, 2));
  still.matrixWorldNeedsUpdate = true;
  body.position.set(3, 0, -2);
  body.rotation.y = 2;
  body.scale.set(1.2, 0.8, 1.1);
  arm.position.set(0.3, 1.4, 0);
  arm.rotation.set(0.5, -0.2, 1);
  hand.position.set(0, 0.6, 0.1);
  const drawn = hand.getWorldPosition(new Vector3());
  expect(placeOfJoint(hand, new Vector3()).distanceTo(drawn)).toBeLessThan(1e-6);
});
