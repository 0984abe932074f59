import {
  BoxGeometry,
  BufferAttribute,
  type BufferGeometry,
  Euler,
  Matrix4,
  MeshStandardMaterial,
  Quaternion,
  Texture,
  Vector3,
} from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { expect, it, vi } from 'vitest';
import { runAtOnce } from '../../../game/content/shared/steps';
import { mergeCopies } from './mergeCopies';

const shade = (geometry: BufferGeometry, value: number) =>
  geometry.setAttribute('color', new BufferAttribute(new Float32Array(72).fill(value), 3));
const copies = [0, 1].map((turn) => ({
  geometry: shade(new BoxGeometry(1, 2, 3), 0.25 + turn / 2),
  place: new Matrix4().compose(
    new Vector3(40 * turn, 5, -7),
    new Quaternion().setFromEuler(new Euler(0.3, turn, 0.1)),
    new Vector3(1, 2 - turn / 2, 0.5),
  ),
}));

it('merges shapes as the library does, to the precision that it keeps', () => {
  const merged = runAtOnce(mergeCopies(copies, new MeshStandardMaterial({ map: new Texture() })));
  const whole = mergeGeometries(copies.map(({ geometry, place }) => geometry.clone().applyMatrix4(place)));
  expect(merged?.index?.array).toEqual(whole.index?.array);
  for (const name of ['position', 'normal', 'color', 'uv'])
    for (let vertex = 0; vertex < whole.attributes.position.count; vertex++)
      for (const part of name === 'uv' ? [0, 1] : [0, 1, 2])
        expect(merged?.attributes[name].getComponent(vertex, part)).toBeCloseTo(
          whole.attributes[name].getComponent(vertex, part),
          name === 'normal' ? 1 : 4,
        );
});

it('keeps no uv without a picture, and refuses shapes that differ', () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const plain = new MeshStandardMaterial();
  expect(runAtOnce(mergeCopies(copies, plain))?.hasAttribute('uv')).toBe(false);
  expect(runAtOnce(mergeCopies([...copies, { ...copies[0], geometry: new BoxGeometry() }], plain))).toBeNull();
  expect(reported).toHaveBeenCalledOnce();
});
