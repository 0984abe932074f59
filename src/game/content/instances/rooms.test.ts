import { expect, it } from 'vitest';
import { dungeonInteriorColliders, roomLiftAt, roomWallSegments } from './rooms';

const rooms = [
  { x0: -5, x1: 5, z0: 0, z1: 10 },
  { x0: -5, x1: 5, z0: 10, z1: 20, lift: 2 },
];
const door = { x: 0, z: 10, hw: 2, hd: 1 };

it('gives two touching rooms one wall with the door cut out', () => {
  const shared = (hw: number) =>
    roomWallSegments(rooms, [{ ...door, hw }])
      .filter((wall) => wall.axis === 'x' && wall.fixed === 10)
      .map(({ a, b }) => [a, b]);
  expect(shared(2)).toEqual([
    [-5, -2],
    [2, 5],
  ]);
  expect(shared(6)).toEqual([]);
});

it.each([
  [0, 10, 1],
  [0, 5, 0],
  [0, 15, 2],
  [4.5, 11, 2],
  [50, 50, 0],
])('lifts the floor at %d, %d to %d', (x, z, lift) => {
  expect(roomLiftAt(rooms, [door], x, z)).toBe(lift);
});

it('walls a hall in, and ignores the hall where there are rooms', () => {
  const hall = {
    zMin: -19,
    zMax: 113,
    sideWallZ: 47,
    sideWallHd: 66,
    wallX: 23,
    stubs: [],
    pillars: [{ x: 9, z: 9 }],
    tombs: [{ x: 3, z: 3 }],
    dais: { x: 0, z: 98, r: 10 },
  };
  const shapes = dungeonInteriorColliders(hall, 'coffins', 1);
  expect(shapes.map((shape) => shape.type)).toEqual(['obb', 'obb', 'obb', 'obb', 'circle', 'obb']);
  expect(shapes[5].topSlope?.eaveY).toBeGreaterThan(2);
  expect(dungeonInteriorColliders({ ...hall, rooms, doors: [door] }).some((shape) => shape.type === 'circle')).toBe(
    false,
  );
});
