import { Bone, Group, Mesh, type Object3D } from 'three';
import { expect, test } from 'vitest';
import { cloneRigged } from './skinning';

test('bones are passed over but for those that lead to something held', () => {
  const [hip, leg, arm, hand] = ['hip', 'leg', 'arm', 'hand'].map((name) => Object.assign(new Bone(), { name }));
  const rig = cloneRigged(new Group().add(hip.add(leg, arm.add(hand))));
  const shownIn = (root: Object3D) => {
    const shown: string[] = [];
    root.traverse(({ name, visible }) => visible && name && shown.push(name));
    return shown;
  };
  expect(shownIn(rig)).toEqual([]);
  rig.getObjectByName('hand')?.add(new Mesh());
  expect(shownIn(rig)).toEqual(['hip', 'arm', 'hand']);
  expect(shownIn(cloneRigged(rig))).toEqual(['hip', 'arm', 'hand']);
});
