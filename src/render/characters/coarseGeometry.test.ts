import { SphereGeometry } from 'three';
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
