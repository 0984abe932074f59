// For whoever tunes how Tab chooses: its reach and angle, lying on the ground. Shown under `?targetcone`.
import {
  BufferAttribute,
  BufferGeometry,
  DoubleSide,
  Group,
  Line,
  LineBasicMaterial,
  Mesh,
  MeshBasicMaterial,
  type Scene,
} from 'three';
import { groundHeight } from '../../game/content/terrain/height';
import { disposeTree } from '../assets/materials';
import { inCategory } from '../measuring/renderCategory';

const ROWS = 16;
const COLUMNS = 48;
const RING_SEGMENTS = 96;
const LIFT = 0.15; // yards above the ground

interface ConeSectorGrid {
  /** Across and ahead, for each point. */
  local: Float32Array;
  triangles: Uint16Array;
  outline: Uint16Array;
  vertexCount: number;
}

export function buildConeSectorGrid(
  reach: number,
  halfAngleAt: (distance: number) => number,
  rows = ROWS,
  columns = COLUMNS,
): ConeSectorGrid {
  const vertexCount = (rows + 1) * (columns + 1);
  const local = new Float32Array(2 * vertexCount);
  const triangles: number[] = [];
  const indexOf = (row: number, column: number) => row * (columns + 1) + column;
  for (let row = 0; row <= rows; row++) {
    const distance = (reach * row) / rows;
    for (let column = 0; column <= columns; column++) {
      const angle = ((column / columns) * 2 - 1) * halfAngleAt(distance);
      const corner = indexOf(row, column);
      local[2 * corner] = Math.sin(angle) * distance;
      local[2 * corner + 1] = Math.cos(angle) * distance;
      if (row === rows || column === columns) continue;
      const above = corner + columns + 1;
      triangles.push(corner, above, corner + 1, corner + 1, above, above + 1);
    }
  }
  const along = (count: number, at: (step: number) => number) => Array.from({ length: count + 1 }, (_, i) => at(i));
  const outline = [
    ...along(rows, (row) => indexOf(row, 0)),
    ...along(columns, (column) => indexOf(rows, column)),
    ...along(rows, (row) => indexOf(rows - row, columns)),
  ];
  return { local, triangles: new Uint16Array(triangles), outline: new Uint16Array(outline), vertexCount };
}

/** Lays points, given across and ahead of the player, on the ground about him. */
function drape(
  positions: BufferAttribute,
  local: Float32Array,
  { x, z }: { x: number; z: number },
  facing: number,
  seed: number,
): void {
  const [sin, cos] = [Math.sin(facing), Math.cos(facing)];
  for (let i = 0; i < positions.count; i++) {
    const [across, ahead] = [local[2 * i], local[2 * i + 1]];
    const atX = x + across * cos + ahead * sin;
    const atZ = z - across * sin + ahead * cos;
    positions.setXYZ(i, atX, groundHeight(atX, atZ, seed) + LIFT, atZ);
  }
  positions.needsUpdate = true;
}

export class TargetConeDebug {
  private readonly group = inCategory('ui3d', new Group());
  private readonly cone: { positions: BufferAttribute; local: Float32Array };
  private readonly ring: { positions: BufferAttribute; local: Float32Array };

  constructor(
    scene: Scene,
    private readonly seed: number,
    halfAngleAt: (distance: number) => number,
    reach: number,
    ringRadius: number,
  ) {
    const grid = buildConeSectorGrid(reach, halfAngleAt);
    this.cone = { positions: new BufferAttribute(new Float32Array(3 * grid.vertexCount), 3), local: grid.local };
    const geometryOf = (positions: BufferAttribute, index?: Uint16Array) => {
      const geometry = new BufferGeometry().setAttribute('position', positions);
      return index ? geometry.setIndex(new BufferAttribute(index, 1)) : geometry;
    };
    const see = (color: number, opacity: number) => ({ color, opacity, transparent: true, depthWrite: false });
    const circle = Array.from({ length: RING_SEGMENTS + 1 }, (_, i) => {
      const angle = (2 * Math.PI * i) / RING_SEGMENTS;
      return [Math.sin(angle) * ringRadius, Math.cos(angle) * ringRadius];
    });
    this.ring = {
      positions: new BufferAttribute(new Float32Array(3 * circle.length), 3),
      local: new Float32Array(circle.flat()),
    };
    const sector = new MeshBasicMaterial({ ...see(0x49c0ff, 0.16), side: DoubleSide });
    const parts = [
      new Mesh(geometryOf(this.cone.positions, grid.triangles), sector),
      new Line(geometryOf(this.cone.positions, grid.outline), new LineBasicMaterial(see(0x9be0ff, 0.85))),
      new Line(geometryOf(this.ring.positions), new LineBasicMaterial(see(0xffb24d, 0.55))),
    ];
    for (const part of parts) part.frustumCulled = false;
    this.group.name = 'target-cone';
    scene.add(this.group.add(...parts));
  }

  sync(at: { x: number; z: number }, facing: number): void {
    drape(this.cone.positions, this.cone.local, at, facing, this.seed);
    drape(this.ring.positions, this.ring.local, at, facing, this.seed);
  }

  dispose(): void {
    disposeTree(this.group.removeFromParent());
  }
}
