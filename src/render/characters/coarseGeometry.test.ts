import { CylinderGeometry, PlaneGeometry, SphereGeometry } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { expect, it, vi } from 'vitest';
import { coarseCopyOf } from './coarseGeometry';

it('keeps the shape and the paint with far fewer triangles, and goes with its source', () => {
  const head = new SphereGeometry(0.2, 64, 32);
  const copy = coarseCopyOf(head, 0.05);
  copy.computeBoundingSphere();
  expect(copy.index?.count).toBeLessThan((head.index?.count ?? 0) / 4);
  expect(copy.index?.count).toBeGreaterThan(300);
  expect(copy.boundingSphere?.radius).toBeCloseTo(0.2, 1);
  expect(copy.attributes.uv).toBe(head.attributes.uv);
  expect(coarseCopyOf(head, 0.05)).toBe(copy);

  const released = vi.fn();
  copy.addEventListener('dispose', released);
  head.dispose();
  expect(released).toHaveBeenCalled();
});

it('keeps a belt on its shirt, and leaves out a seam that would only be scraps', () => {
  const shirt = new CylinderGeometry(0.15, 0.15, 0.5, 48, 24, true);
  const belt = new CylinderGeometry(0.162, 0.162, 0.06, 48, 4, true);
  const seam = new PlaneGeometry(0.006, 0.4, 2, 12).rotateZ(0.5).translate(0, 0, 0.153);
  const { index, attributes } = coarseCopyOf(mergeGeometries([shirt, belt, seam]), 0.04);
  const [ofShirt, ofBelt] = [shirt, belt].map(({ attributes }) => attributes.position.count);
  const radii = { shirt: [] as number[], belt: [] as number[], seam: [] as number[] };
  for (const vertex of index?.array ?? []) {
    const piece = vertex < ofShirt ? 'shirt' : vertex < ofShirt + ofBelt ? 'belt' : 'seam';
    radii[piece].push(Math.hypot(attributes.position.getX(vertex), attributes.position.getZ(vertex)));
  }
  expect(Math.max(...radii.shirt)).toBeCloseTo(0.15);
  expect(Math.min(...radii.belt)).toBeCloseTo(0.162);
  expect(radii.seam).toEqual([]);
});
