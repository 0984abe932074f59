import { expect, it } from 'vitest';
import { buildZoneHazeField } from './zoneHaze';

it('gives each land its own air, and blends them at their border', () => {
  const layout = { cols: 40, rows: 2, cell: 10, originX: 0, originZ: 0, sizeX: 400, sizeZ: 20 };
  const records = {
    vale: { color: 0x204080, far: 900 },
    marsh: { color: 0x808080, far: 250, precip: 'rain' as const },
  };
  const { rgba } = buildZoneHazeField(records, (x) => (x < 200 ? 'vale' : x < 390 ? 'marsh' : 'cave'), layout);
  const texel = (column: number) => [...rgba.subarray(4 * column, 4 * column + 4)];
  expect(texel(2)).toEqual([0x20, 0x40, 0x80, 0]);
  expect(texel(28)).toEqual([0x80, 0x80, 0x80, 184]);
  const [red, , , density] = texel(19);
  expect(red).toBeGreaterThan(0x28);
  expect(red).toBeLessThan(0x78);
  expect(density).toBeGreaterThan(20);
  // A land without a record has white air.
  expect(texel(39)[0]).toBeGreaterThan(0x90);
});
