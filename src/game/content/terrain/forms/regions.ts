// Which shapers, camps and hubs can touch a point: asked once a 128-yard cell instead of once a point.

import type { Bounds } from '../../zones/zoneDef';

const CELL = 128;
/**
 * Two words of 32 bits give 64 appliers a bit each; a 65th would wrap round in the shift and share
 * its bit with applier 32.
 */
const MAX_APPLIERS = 64;
const MAX_CELLS = 1_000_000;

export interface RegionCell {
  /** One bit an applier: 0 to 31 in the low word, 32 to 63 in the high one. */
  maskLow: number;
  maskHigh: number;
  campIndices: number[];
  hubIndices: number[];
}

export interface TerrainRegionIndex {
  rows: Map<number, Map<number, RegionCell>>;
  /** For points in no listed cell. */
  always: RegionCell;
  /**
   * Holds every applier, camp and hub, wherever their bounds lie.
   */
  full: RegionCell;
}

export interface RegionBounds {
  /** Null: the applier may touch any point. */
  applierBounds: (readonly Bounds[] | null)[];
  campBounds: Bounds[];
  hubBounds: Bounds[];
}

/** With one cell of margin; null for bounds that are broken or too large to list. */
export function cellRange({ minX, maxX, minZ, maxZ }: Bounds): [x0: number, x1: number, z0: number, z1: number] | null {
  if (![minX, maxX, minZ, maxZ].every(Number.isFinite) || minX > maxX || minZ > maxZ) return null;
  // Bounds from 0 to 100 lie in cell 0 and yield cells -1 to 1 on that axis.
  const [x0, z0] = [Math.floor(minX / CELL) - 1, Math.floor(minZ / CELL) - 1];
  const [x1, z1] = [Math.floor(maxX / CELL) + 1, Math.floor(maxZ / CELL) + 1];
  return (x1 - x0 + 1) * (z1 - z0 + 1) <= MAX_CELLS ? [x0, x1, z0, z1] : null;
}

const emptyCell = (): RegionCell => ({ maskLow: 0, maskHigh: 0, campIndices: [], hubIndices: [] });

function setBit(cell: RegionCell, applier: number): void {
  // `>>> 0` keeps the word unsigned: bit 31 alone would else read as -2147483648.
  if (applier < 32) cell.maskLow = (cell.maskLow | (1 << applier)) >>> 0;
  else cell.maskHigh = (cell.maskHigh | (1 << (applier - 32))) >>> 0;
}

export function regionHasApplier(cell: RegionCell, applier: number): boolean {
  // `& 31` turns applier 40 into bit 8 of the high word.
  return (((applier < 32 ? cell.maskLow : cell.maskHigh) >>> (applier & 31)) & 1) === 1;
}

export function buildTerrainRegionIndex({ applierBounds, campBounds, hubBounds }: RegionBounds): TerrainRegionIndex {
  if (applierBounds.length > MAX_APPLIERS) throw new Error('terrain region index supports at most 64 appliers');
  const index: TerrainRegionIndex = { rows: new Map(), always: emptyCell(), full: emptyCell() };
  const { rows, always, full } = index;

  function cellsOf(bounds: Bounds): RegionCell[] {
    const range = cellRange(bounds);
    // What can't be listed goes into `always`, which the last loop merges into every listed cell,
    // so that no point misses it.
    if (!range) return [always];
    const cells: RegionCell[] = [];
    for (let z = range[2]; z <= range[3]; z++) {
      const row = rows.get(z) ?? new Map<number, RegionCell>();
      rows.set(z, row);
      for (let x = range[0]; x <= range[1]; x++) {
        const cell = row.get(x) ?? emptyCell();
        row.set(x, cell);
        cells.push(cell);
      }
    }
    return cells;
  }

  for (const [applier, list] of applierBounds.entries()) {
    // Null puts the applier in `always`, while an empty list leaves it in `full` alone.
    // Overlapping bounds may yield a cell twice, which does a bit no harm.
    for (const cell of [full, ...(list?.flatMap(cellsOf) ?? [always])]) setBit(cell, applier);
  }
  for (const [camp, bounds] of campBounds.entries())
    for (const cell of [full, ...cellsOf(bounds)]) cell.campIndices.push(camp);
  for (const [hub, bounds] of hubBounds.entries())
    for (const cell of [full, ...cellsOf(bounds)]) cell.hubIndices.push(hub);

  // Has to wait until all three loops above are done: `regionAt` answers with a single cell and
  // doesn't look into `always` for a listed one.
  for (const cell of [...rows.values()].flatMap((row) => [...row.values()])) {
    cell.maskLow = (cell.maskLow | always.maskLow) >>> 0;
    cell.maskHigh = (cell.maskHigh | always.maskHigh) >>> 0;
    // Joining the lists can break the order of the camps, which decides how overlapping ones
    // blend. The comparator keeps 10 after 2.
    cell.campIndices = [...always.campIndices, ...cell.campIndices].sort((a, b) => a - b);
    cell.hubIndices = [...always.hubIndices, ...cell.hubIndices].sort((a, b) => a - b);
    Object.freeze(cell);
  }
  Object.freeze(always);
  Object.freeze(full);
  return index;
}

export function regionAt(index: TerrainRegionIndex, x: number, z: number): RegionCell {
  // Floor, unlike truncation, puts x = -1 in cell -1, as `cellRange` does.
  return index.rows.get(Math.floor(z / CELL))?.get(Math.floor(x / CELL)) ?? index.always;
}
