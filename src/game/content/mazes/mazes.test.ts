import { describe, expect, it } from 'vitest';
import { generateMaze } from './generateMaze';
import { FOUNTAIN, HEDGE_MAZE, hedgeMazeCameraFloor, hedgeMazeCell, hedgeMazePieces } from './hedgeMaze';

describe.each([1, 7, 20061])('the maze of seed %i', (seed) => {
  const maze = generateMaze(seed);
  const { vOpen, hOpen, pitch, walls } = maze;

  it('is the same every time, and from both ends', () => {
    expect(generateMaze(seed)).toEqual(maze);
    expect(generateMaze(seed + 1).vOpen).not.toEqual(vOpen);
    for (const open of [vOpen, hOpen]) expect(open.map((line) => line.toReversed()).reverse()).toEqual(open);
    expect([-maze.spawnB[0].x, -maze.spawnB[0].z]).toEqual([maze.spawnA[0].x, maze.spawnA[0].z]);
  });

  it('has no dead end, and a wall exactly where a passage is closed', () => {
    const walled = (cx: number, cz: number) =>
      walls.some(({ x, z, hw, hd }) => Math.abs((cx - 6) * pitch - x) < hw && Math.abs((cz - 6) * pitch - z) < hd);
    for (const { cx, cz } of maze.openCells) {
      const ways = [vOpen[cx - 1]?.[cz], vOpen[cx]?.[cz], hOpen[cx][cz - 1], hOpen[cx][cz]];
      expect(ways.filter(Boolean).length).toBeGreaterThan(1);
      if (cx < 12) expect(walled(cx + 0.5, cz)).toBe(!vOpen[cx][cz]);
      if (cz < 12) expect(walled(cx, cz + 0.5)).toBe(!hOpen[cx][cz]);
    }
  });
});

describe('the hedge maze', () => {
  it('has two arches, and corridors where its knights stand', () => {
    expect(hedgeMazePieces().arches).toEqual([
      { x: 387, z: 1088.5, rot: 0 },
      { x: 360, z: 944.5, rot: 0 },
    ]);
    expect([hedgeMazeCell(13, 1), hedgeMazeCell(3, 9), hedgeMazeCell(11, 13)]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });

  it('lifts the camera by a whole hedge over hedges and arches, and not in the open', () => {
    const { walls, arches } = hedgeMazePieces();
    for (const { x, z } of [...walls, ...arches]) expect(hedgeMazeCameraFloor(x, z)).toBe(HEDGE_MAZE.height);
    expect([hedgeMazeCameraFloor(FOUNTAIN.x, FOUNTAIN.z), hedgeMazeCameraFloor(360, 936)]).toEqual([0, 0]);
  });
});
