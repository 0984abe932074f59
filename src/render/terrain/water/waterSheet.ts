// The geometry of water: a grid over the wet part of a zone, and plain plates for all the rest.
import { BufferGeometry, Float32BufferAttribute } from 'three';
import { clamp01, lerp, smoothstep } from '../../../game/content/shared/numbers';
import type { Bounds } from '../../../game/content/zones/zoneDef';

/** A cell is kept while one of its corners is less than this far above the water, in yards. */
const DRY_ABOVE = 0.75;

/** Row-major, with `columns` vertices a row. */
export function wetGridIndices(depths: ArrayLike<number>, columns: number, rows: number): number[] {
  const indices: number[] = [];
  for (let row = 0; row + 1 < rows; row++) {
    for (let column = 0; column + 1 < columns; column++) {
      const a = row * columns + column;
      const below = a + columns;
      if (Math.max(depths[a], depths[a + 1], depths[below], depths[below + 1]) <= -DRY_ABOVE) continue;
      indices.push(a, below, a + 1, below, below + 1, a + 1);
    }
  }
  return indices;
}

/** 0 at every corner of a cell that touches shallows, so that no swell rises through a beach between two vertices. */
export function bakeSwellGate(depths: ArrayLike<number>, columns: number, rows: number, floor: number): Float32Array {
  return new Float32Array(columns * rows).map((_, vertex) => {
    const [column, row] = [vertex % columns, Math.floor(vertex / columns)];
    let shallowest = Infinity;
    for (let j = Math.max(0, row - 1); j <= Math.min(rows - 1, row + 1); j++) {
      for (let i = Math.max(0, column - 1); i <= Math.min(columns - 1, column + 1); i++) {
        shallowest = Math.min(shallowest, depths[j * columns + i]);
      }
    }
    return clamp01((shallowest - floor) * 0.8);
  });
}

export const SHEET_CELL = 8; // yards; the shoreline itself is drawn from the land's picture, which is finer
const PROBES = [-4, -2, 0, 2, 4];
const SWELL_FLOOR = 0.3;

function flatGeometry(positions: number[], gate: ArrayLike<number>, indices: number[]): BufferGeometry {
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aSwellGate', new Float32BufferAttribute(gate, 1))
    .setIndex(indices);
}

/** At y 0. Null where the whole rectangle is dry. */
export function sheetGeometry(
  { minX, maxX, minZ, maxZ }: Bounds,
  depthAt: (x: number, z: number) => number,
): BufferGeometry | null {
  const [columns, rows] = [maxX - minX, maxZ - minZ].map((size) => Math.ceil(size / SHEET_CELL) + 1);
  const positions: number[] = [];
  const [deepest, shallowest]: number[][] = [[], []];
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [x, z] = [Math.min(maxX, minX + column * SHEET_CELL), Math.min(maxZ, minZ + row * SHEET_CELL)];
      positions.push(x, 0, z);
      let most = -Infinity;
      let least = Infinity;
      for (const dx of PROBES) {
        for (const dz of PROBES) {
          const depth = depthAt(x + dx, z + dz);
          most = Math.max(most, depth);
          least = Math.min(least, depth);
        }
      }
      deepest.push(most);
      shallowest.push(least);
    }
  }
  const indices = wetGridIndices(deepest, columns, rows);
  if (indices.length === 0) return null;
  // The rim lies still, to meet its neighbours without a crack.
  const onRim = (vertex: number) => vertex < columns || vertex >= (rows - 1) * columns || (vertex + 1) % columns < 2;
  const gate = bakeSwellGate(shallowest, columns, rows, SWELL_FLOOR).map((value, vertex) =>
    onRim(vertex) ? 0 : value,
  );
  return flatGeometry(positions, gate, indices);
}

/** The parts of `bounds` that none of the rectangles covers. */
export function waterGapRegions(rectangles: readonly Bounds[], bounds: Bounds): Bounds[] {
  const cuts = (low: 'minX' | 'minZ', high: 'maxX' | 'maxZ'): number[] => {
    const inner = rectangles
      .flatMap((each) => [each[low], each[high]])
      .filter((at) => at > bounds[low] && at < bounds[high]);
    return [...new Set([bounds[low], ...inner, bounds[high]])].sort((a, b) => a - b);
  };
  const [xs, zs] = [cuts('minX', 'maxX'), cuts('minZ', 'maxZ')];
  return xs
    .slice(1)
    .flatMap((maxX, i) => zs.slice(1).map((maxZ, j) => ({ minX: xs[i], maxX, minZ: zs[j], maxZ })))
    .filter((cell) => {
      const [x, z] = [(cell.minX + cell.maxX) / 2, (cell.minZ + cell.maxZ) / 2];
      return !rectangles.some((each) => x >= each.minX && x <= each.maxX && z >= each.minZ && z <= each.maxZ);
    });
}

const SEA_CELL = 24; // yards; fine enough for the long waves of the open sea, which have no others
const OFF_THE_COAST = 48;
const TO_THE_FLAT = 72;

/**
 * The sea around `land`, out to `bounds`: a gate above 1 lets it heave. It lies still along both edges, where it meets
 * the sheets of the zones and the flat plates beyond.
 */
export function seaGeometry(land: Bounds, bounds: Bounds): BufferGeometry {
  const positions: number[] = [];
  const gate: number[] = [];
  const indices: number[] = [];
  for (const { minX, maxX, minZ, maxZ } of waterGapRegions([land], bounds)) {
    const [columns, rows] = [maxX - minX, maxZ - minZ].map((size) => Math.ceil(size / SEA_CELL) + 1);
    const first = gate.length;
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        const x = lerp(minX, maxX, column / (columns - 1));
        const z = lerp(minZ, maxZ, row / (rows - 1));
        const out = Math.max(land.minX - x, x - land.maxX, land.minZ - z, z - land.maxZ);
        const left = Math.min(x - bounds.minX, bounds.maxX - x, z - bounds.minZ, bounds.maxZ - z);
        positions.push(x, 0, z);
        gate.push(2 * smoothstep(0, OFF_THE_COAST, out) * smoothstep(0, TO_THE_FLAT, left));
        if (column === 0 || row === 0) continue;
        const here = first + row * columns + column;
        indices.push(here - columns - 1, here - 1, here - columns, here - 1, here, here - columns);
      }
    }
  }
  return flatGeometry(positions, gate, indices);
}

export function plateGeometry(plates: readonly Bounds[]): BufferGeometry {
  const positions = plates.flatMap(({ minX, maxX, minZ, maxZ }) => [
    minX,
    0,
    minZ,
    maxX,
    0,
    minZ,
    minX,
    0,
    maxZ,
    maxX,
    0,
    maxZ,
  ]);
  const indices = plates.flatMap((_, plate) => [0, 2, 1, 2, 3, 1].map((corner) => plate * 4 + corner));
  return flatGeometry(positions, new Float32Array(plates.length * 4), indices);
}
