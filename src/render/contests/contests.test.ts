import { expect, it } from 'vitest';
import { buildDashedRing } from './dashedRing';
import { flagChange } from './fieldMarkers';

it('tells what has happened to a flag', () => {
  expect([
    flagChange(null, 'home'),
    flagChange('home', 'carried'),
    flagChange('dropped', 'carried'),
    flagChange('carried', 'dropped'),
    flagChange('carried', 'home'),
    flagChange('dropped', 'home'),
    flagChange(null, 'carried'),
  ]).toEqual([null, 'pickup', 'pickup', null, 'capture', 'return', 'pickup']);
});

it('draws a ring in dashes that leave gaps', () => {
  const ring = buildDashedRing({ inner: 1, outer: 2, dashes: 24, duty: 0.5, segments: 8, phase: 0 });
  expect([ring.positions.length / 3, ring.indices.length]).toEqual([432, 24 * 8 * 6]);
  const angles = new Set<number>();
  for (let k = 0; k < ring.positions.length; k += 3)
    angles.add(Math.round((Math.atan2(ring.positions[k + 2], ring.positions[k]) * 180) / Math.PI));
  expect([angles.has(7), angles.has(11)]).toEqual([true, false]);
});
