// What is left overhead in the Collapsed Reliquary. The vault still stands on whatever each room has for pillars; where it
// came down, one looks up into the hill that lies on it.

import type { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { drawAt } from '../dressings';
import type { Finish, RunOut } from '../kitPlacements';
import type { Mould } from '../moulds';
import { MASONRY, Stonework, type Triple } from '../stonework';
import { makeVaults } from '../vaults';
import type { Works } from '../works';

const RISE = { spring: 5.6, crown: 11.6, size: 1 };
const SEEN: RunOut = [10, 22];
/** Yards to a facet of the hill, and how high it hangs. */
const FACET = 5.5;
const HILL = { foot: 12.4, rough: 3.4 };

/** A place where it came down, and how far round it. */
export type Hole = Point & { r: number };

/** Its edge follows the courses. */
const isFallenAt = (holes: readonly Hole[]) => (x: number, z: number) =>
  holes.some(
    (hole) => Math.hypot(x - hole.x, z - hole.z) < hole.r * (0.8 + 0.36 * drawAt(Math.round(x / 2), Math.round(z / 2))),
  );

function hillOver({ wallX, zMin, zMax }: HallLayout): Mould {
  const hill = new Stonework();
  const columns = Math.ceil((2 * wallX) / FACET);
  const rows = Math.ceil((zMax - zMin) / FACET);
  const point = (i: number, j: number): Triple => {
    const inner = i > 0 && i < columns && j > 0 && j < rows;
    const [x, z] = [-wallX + (2 * wallX * i) / columns, zMin + ((zMax - zMin) * j) / rows];
    const [dx, dz] = inner ? [drawAt(x, z) - 0.5, drawAt(z, x) - 0.5] : [0, 0];
    return [x + 0.7 * FACET * dx, HILL.foot + HILL.rough * drawAt(1.7 * x, z), z + 0.7 * FACET * dz];
  };
  for (let i = 0; i < columns; i++)
    for (let j = 0; j < rows; j++) {
      const [a, b, c, d] = [point(i, j), point(i + 1, j), point(i + 1, j + 1), point(i, j + 1)];
      hill.face([a, b, c], MASONRY, 0.36 + 0.2 * drawAt(a[0], a[2]));
      hill.face([a, c, d], MASONRY, 0.36 + 0.2 * drawAt(c[0], c[2]));
    }
  return hill.mould();
}

/** Over all of the room; beyond its last pillars one great span reaches from wall to wall. */
export function* raiseBrokenVault(
  { cast, wallTint }: Works,
  layout: HallLayout,
  holes: readonly Hole[],
  cells?: Color,
): Generator<void> {
  const { wallX, zMin, zMax, pillars } = layout;
  const finish: Finish = {
    // Little light comes up here.
    tint: wallTint.clone().multiplyScalar(1.8),
    overhead: true,
    seenFrom: 'below',
    runOut: SEEN,
  };
  const last = Math.max(...pillars.map(({ z }) => z));
  const end = zMax - last > 40 ? last : zMax;
  const isFallen = isFallenAt(holes);
  const vault = makeVaults({ wallX, zMin, zMax: end, pillars }, isFallen, RISE, cells);
  yield;
  cast.lay(vault, finish);
  yield;
  if (end < zMax) {
    const third = (zMax - end) / 3;
    const springers = [end + third, end + 2 * third].map((z) => ({ x: wallX, z }));
    cast.lay(makeVaults({ wallX, zMin: end, zMax, pillars: springers }, isFallen, RISE, cells), finish);
  }
  cast.lay(hillOver(layout), finish);
}
