import { Color } from 'three';
import { expect, it } from 'vitest';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from '../../game/content/instances/keeps';
import { roomWallSegments } from '../../game/content/instances/rooms';
import { dressings } from './dressings';
import { CELL } from './halls';
import { placeAuthoredWalls } from './rooms';
import type { Works } from './works';

it.each([
  ['dawnhold', dawnholdInteriorLayout],
  ['lastkeep', lastKeepInteriorLayout],
] as const)('each room of %s has stone before the whole of its walls', (variant, layout) => {
  const stone: { x: number; z: number; yaw: number; half: number }[] = [];
  const add = (_kind: string, x: number, _y: number, z: number, yaw: number, [length]: number[]) =>
    stone.push({ x, z, yaw, half: (length * CELL) / 2 });
  const [cast, fires] = [
    { add, face() {} },
    { light() {}, addTorchGlow() {} },
  ];
  const tints = { wallTint: new Color(), floorTint: new Color() };
  placeAuthoredWalls({ cast, fires, variant, dressing: dressings[variant], ...tints } as unknown as Works, layout);

  const walls = roomWallSegments(layout.rooms, layout.doors);
  const bare = layout.rooms.flatMap(({ id, x0, x1, z0, z1 }) =>
    [
      { axis: 'x', across: 'z', fixed: z0, from: x0, to: x1, yaw: 0 },
      { axis: 'x', across: 'z', fixed: z1, from: x0, to: x1, yaw: Math.PI },
      { axis: 'z', across: 'x', fixed: x0, from: z0, to: z1, yaw: Math.PI / 2 },
      { axis: 'z', across: 'x', fixed: x1, from: z0, to: z1, yaw: -Math.PI / 2 },
    ].flatMap(({ axis, across, fixed, from, to, yaw }) => {
      const faults: string[] = [];
      for (let at = from + 1.1; at < to - 1; at += 0.25) {
        const isWall = walls.some((wall) => wall.axis === axis && wall.fixed === fixed && at > wall.a && at < wall.b);
        const isSeen = stone.some(
          (piece) =>
            piece[across as 'x'] === fixed &&
            Math.abs(piece[axis as 'x'] - at) < piece.half + 0.01 &&
            Math.cos(piece.yaw - yaw) > 0.9,
        );
        if (isWall && !isSeen) faults.push(`${id}: ${across} ${fixed}, ${axis} ${at}`);
      }
      return faults;
    }),
  );
  expect(bare).toEqual([]);
});
