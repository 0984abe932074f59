/*
 * Builds one small sample of each shape and walks its triangles once, checking that normals agree
 * with the winding and that every edge is shared by two triangles running opposite ways.
 */
import { expect, it } from 'vitest';
import { bead, brick, type Shape } from './grids';
import { cross, dot, minus, unit, type Vec } from './maths';
import { claw, facet, horn, prism, rod, spike } from './sketch';

const shapes: Record<string, Shape> = {
  horn: horn(0.03, [0, 0, 0], [0.02, 0.1, 0], [0.08, 0.2, 0.01]),
  claw: claw(0.02, [0, 0, 0], [0, -0.05, 0.04], [0, -0.08, 0.02]),
  spike: spike([0, 0, 0], [0.1, 0.05, 0], 0.01),
  rod: rod([0, 0, 0], [0, 0, 1], 0.001),
  bead: bead([0, 1, 0], 0.02),
  crystal: facet([0, 0, 0], [0, 0.1, 0.3], 5, [0.02, 0], [0.03, 0.6], [0.001, 1]),
  pot: prism([0, 0, 0], [0.1, 0], [0.12, 0.2], [0.001, 0.21]),
  block: brick([0, 0, 0], [0.1, 0.2, 0.1]),
  slat: brick([0, 0, 0], [0.1, 0.2, 0.002]),
};

it.each(Object.entries(shapes))('closes a %s, and lights it from outside', (_, { pos, nor, idx }) => {
  // Edges match by place, not index, since corners at one spot may be separate vertices with their
  // own normals.
  const placeOf = (corner: number) => pos[corner].map((part) => Math.round(part * 1e6)).join();
  const open = new Set<string>();
  for (let i = 0; i < idx.length; i += 3) {
    const corners = idx.slice(i, i + 3);
    const [a, b, c]: Vec[] = corners.map((corner) => pos[corner]);
    const outward = unit(cross(minus(b, a), minus(c, a)));
    for (const [k, corner] of corners.entries()) {
      expect(dot(nor[corner], outward)).toBeGreaterThan(-0.01);
      const [from, to] = [placeOf(corner), placeOf(corners[(k + 1) % 3])];
      // A neighbour walks the shared edge backward: "A B" waits until "B A" removes it. A hole or
      // a flipped triangle leaves edges over.
      if (!open.delete(`${to} ${from}`)) open.add(`${from} ${to}`);
    }
  }
  expect([...open]).toEqual([]);
});
