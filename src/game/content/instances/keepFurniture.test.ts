import { expect, it } from 'vitest';
import { keepFurniture } from './keepFurniture';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from './keeps';

it.each([
  ['dawnhold', dawnholdInteriorLayout],
  ['lastkeep', lastKeepInteriorLayout],
] as const)('no banner of %s hangs in a doorway', (castle, { doors }) => {
  const astray = keepFurniture[castle].filter(([kind, x, z, yaw, scale = 1]) => {
    if (!kind.startsWith('banner')) return false;
    const half = scale * (kind.includes('triple') ? 1.1 : 0.5);
    const [halfX, halfZ] = Math.abs(Math.sin(yaw)) > 0.5 ? [1, half] : [half, 1];
    return doors.some((door) => Math.abs(x - door.x) < door.hw + halfX && Math.abs(z - door.z) < door.hd + halfZ);
  });
  expect(astray).toEqual([]);
});
