import { expect, it } from 'vitest';
import { roadDistance } from './roads';
import { wheelsAt } from './wheels';

it('has wheels keep to their sides of a road, and their tracks end before towns and crossings', () => {
  const sides = { left: 0, right: 0, jumps: 0, astray: 0 };
  for (let z = 60; z < 180; z++) {
    for (let x = -20; x < 20; x += 0.5) {
      const { across, worn } = { ...wheelsAt(x, z) };
      if (worn === 0 || Math.abs(across) > 2) continue;
      sides[across < 0 ? 'left' : 'right']++;
      if (Math.abs(Math.abs(across) - roadDistance(x, z)) > 0.8) sides.astray++;
      const beside = wheelsAt(x + 0.5, z);
      if (beside.worn > 0 && Math.abs(beside.across - across) > 1) sides.jumps++;
    }
  }
  expect(Math.min(sides.left, sides.right)).toBeGreaterThan(200);
  expect([sides.jumps, sides.astray]).toEqual([0, 0]);
  expect([wheelsAt(0, 0).worn, wheelsAt(-150, -20).worn]).toEqual([0, 0]);
});
