// What goes on over the first storey of the walls, and behind them.

import type { HallLayout } from '../../game/content/instances/rooms';
import type { Point } from '../../game/content/shared/geometry';
import type { Breach } from './givingWay';
import { CELL, piecesOf, WALL_SCALE } from './halls';
import type { Finish } from './kitPlacements';
import type { Mould } from './moulds';
import { MASONRY, Stonework, type Triple } from './stonework';
import type { Works } from './works';

/** Yards to the top of the walls' first storey. */
export const STOREY = 8;
const HEIGHT = 2.5;
const LIP = 0.2; // yards, of a raised floor

/** Plain courses over the walls, up into the dark, and over the passages between stubs. */
export function raiseUpperWalls(
  { cast, wallTint, face }: Works,
  { wallX, endWallHw = 24, zMin, zMax, stubs }: HallLayout,
): void {
  const raise = (x0: number, z0: number, x1: number, z1: number, more: Finish) => {
    const finish: Finish = { tint: wallTint, floor: 0, seenFrom: 'front', ...more };
    for (const { x, z, yaw, length } of piecesOf({ from: { x: x0, z: z0 }, to: { x: x1, z: z1 } }))
      if (!face?.breached?.(x, STOREY, z))
        cast.add('wall_upper', x, STOREY, z, yaw, [length / CELL, HEIGHT, WALL_SCALE], finish);
  };
  raise(-wallX, zMax, -wallX, zMin, { shell: true });
  raise(wallX, zMin, wallX, zMax, { shell: true });
  raise(-endWallHw, zMin, endWallHw, zMin, { shell: true });
  raise(endWallHw, zMax, -endWallHw, zMax, { shell: true });
  const passages = new Map(stubs.map(({ z, hd }) => [z, hd - 1]));
  for (const [z, out] of passages) {
    raise(wallX, z - out, -wallX, z - out, { overhead: true });
    raise(-wallX, z + out, wallX, z + out, { overhead: true });
  }
}

/**
 * A chamber behind a breached wall, along its outline from one end of the breach to the other. It opens toward `yaw`. Answers
 * the breach: for a camera behind the wall all that stands in the chamber is gone, as the wall is. Feet stop at the breach, so
 * a floor that nothing stands on is `raised` by more yards than one steps up.
 */
export function raiseChamber({ cast, wallTint }: Works, outline: readonly Point[], yaw: number, raised = 0): Breach {
  const outward = ({ x, z }: Point) => x * Math.sin(yaw) + z * Math.cos(yaw);
  const breach = { ...outline.reduce((a, b) => (outward(b) > outward(a) ? b : a)), yaw };
  const finish: Finish = { tint: wallTint, floor: 0, shell: true, seenFrom: breach };
  for (let k = 1; k < outline.length; k++)
    for (const piece of piecesOf({ from: outline[k - 1], to: outline[k] })) {
      const { x, z, length } = piece;
      cast.add('wall', x, 0, z, piece.yaw, [length / CELL, WALL_SCALE, WALL_SCALE], finish);
      cast.add('wall_upper', x, STOREY, z, piece.yaw, [length / CELL, HEIGHT, WALL_SCALE], finish);
    }
  if (raised) cast.lay(raisedFloor(outline, raised), finish);
  return breach;
}

function raisedFloor(outline: readonly Point[], height: number): Mould {
  const sill = new Stonework();
  const [first, last] = [outline[0], outline[outline.length - 1]];
  const riser = (from: number, to: number): Triple[] => [
    [first.x, from, first.z],
    [last.x, from, last.z],
    [last.x, to, last.z],
    [first.x, to, first.z],
  ];
  sill.face(riser(0, height - LIP), MASONRY, 0.8);
  sill.face(riser(height - LIP, height), MASONRY, 2.6);
  sill.face(outline.map(({ x, z }): Triple => [x, height, z]).reverse(), MASONRY, 1.1);
  return sill.mould();
}
