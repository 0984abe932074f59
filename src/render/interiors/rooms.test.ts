import { expect, it } from 'vitest';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from '../../game/content/instances/keeps';
import { buildAuthoredRiftFloor } from '../../game/content/instances/rifts/authoredRift';
import { type RoomsLayout, roomWallSegments } from '../../game/content/instances/rooms';
import { piecesOfRooms } from './rooms';

const BEFORE_IT = 2; // yards

it.each([
  ['Dawnhold', dawnholdInteriorLayout],
  ['the Last Keep', lastKeepInteriorLayout],
  ['a rift whose rooms overlap', buildAuthoredRiftFloor(0, 1, 1).layout as RoomsLayout],
])('whoever stands before a wall of %s sees stone', (_, { rooms, doors = [] }) => {
  const walls = roomWallSegments(rooms, doors);
  const stone = walls.flatMap((wall) => [-1, 1].flatMap((side) => piecesOfRooms(rooms, wall, side)));
  const isWalled = (x: number, z: number) =>
    stone.some(({ piece }) => {
      const [dx, dz, sin, cos] = [x - piece.x, z - piece.z, Math.sin(piece.yaw), Math.cos(piece.yaw)];
      const [out, aside] = [dx * sin + dz * cos, dx * cos - dz * sin];
      return Math.abs(out - BEFORE_IT) < 0.01 && Math.abs(aside) < piece.length / 2 + 0.01;
    });
  const bare: string[] = [];
  for (const { axis, fixed, a, b } of walls)
    for (let along = a + 0.05; along < b; along += 0.25)
      for (const across of [fixed - BEFORE_IT, fixed + BEFORE_IT]) {
        const [x, z] = axis === 'x' ? [along, across] : [across, along];
        const isInside = rooms.some(({ x0, x1, z0, z1 }) => x > x0 && x < x1 && z > z0 && z < z1);
        if (isInside && !isWalled(x, z)) bare.push(`${x}, ${z}`);
      }
  expect(bare).toEqual([]);
});
