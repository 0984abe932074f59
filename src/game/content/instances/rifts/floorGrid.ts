// Where a body can go on a floor, in cells of a yard: whatever a floor is given must leave the way to all that is there.

import type { CollisionShape, Point } from '../../shared/geometry';

const HALF_WIDTH = 41; // yards
const COLUMNS = 2 * HALF_WIDTH + 1;
const NEIGHBOURS = [1, -1, COLUMNS, -COLUMNS];

/** How far a point lies outside a shape; below zero within it. */
function gapTo(shape: CollisionShape, x: number, z: number): number {
  const dx = x - shape.x;
  const dz = z - shape.z;
  if (shape.type === 'circle') return Math.hypot(dx, dz) - shape.r;
  const cos = Math.cos(shape.rot);
  const sin = Math.sin(shape.rot);
  const outX = Math.abs(dx * cos - dz * sin) - shape.hw;
  const outZ = Math.abs(dx * sin + dz * cos) - shape.hd;
  return Math.hypot(Math.max(0, outX), Math.max(0, outZ)) + Math.min(0, Math.max(outX, outZ));
}

/** Along each axis, from its middle: a wall is long, but only one way. */
function reachOf(shape: CollisionShape, margin: number): readonly [x: number, z: number] {
  if (shape.type === 'circle') return [shape.r + margin, shape.r + margin];
  const { hw, hd, rot } = shape;
  const [cos, sin] = [Math.abs(Math.cos(rot)), Math.abs(Math.sin(rot))];
  return [hw * cos + hd * sin + margin, hw * sin + hd * cos + margin];
}

export const isClearOf = (shapes: readonly CollisionShape[], x: number, z: number, radius: number): boolean =>
  shapes.every((shape) => gapTo(shape, x, z) >= radius);

export class FloorGrid {
  private readonly rows: number;
  private readonly blocked: Uint8Array;
  private reached: Uint8Array;

  /** `radius` is that of the body that must pass. */
  constructor(
    private readonly zMin: number,
    zMax: number,
    shapes: readonly CollisionShape[],
    private readonly radius: number,
  ) {
    this.rows = Math.ceil(zMax - zMin) + 1;
    this.blocked = new Uint8Array(COLUMNS * this.rows);
    this.reached = new Uint8Array(COLUMNS * this.rows);
    // Nobody leaves by the rim.
    for (let row = 0; row < this.rows; row++) this.blocked[row * COLUMNS] = this.blocked[(row + 1) * COLUMNS - 1] = 1;
    for (const shape of shapes) this.block(shape);
  }

  block(shape: CollisionShape): void {
    const [reachX, reachZ] = reachOf(shape, this.radius);
    const firstRow = Math.max(0, Math.floor(shape.z - reachZ - this.zMin));
    const lastRow = Math.min(this.rows - 1, Math.ceil(shape.z + reachZ - this.zMin));
    const firstColumn = Math.max(0, Math.floor(shape.x - reachX + HALF_WIDTH));
    const lastColumn = Math.min(COLUMNS - 1, Math.ceil(shape.x + reachX + HALF_WIDTH));
    for (let row = firstRow; row <= lastRow; row++) {
      for (let column = firstColumn; column <= lastColumn; column++) {
        if (gapTo(shape, column - HALF_WIDTH, row + this.zMin) < this.radius) this.blocked[row * COLUMNS + column] = 1;
      }
    }
  }

  /** Answers a copy that can be blocked further. */
  copy(): FloorGrid {
    const copy: FloorGrid = Object.create(FloorGrid.prototype);
    return Object.assign(copy, this, { blocked: this.blocked.slice(), reached: this.reached.slice() });
  }

  /** Spreads from a point to all that can be walked to. */
  flood(from: Point): this {
    const reached = new Uint8Array(this.blocked.length);
    const start = this.cellOf(from);
    const open = [start];
    reached[start] = 1;
    for (let cell = open.pop(); cell !== undefined; cell = open.pop()) {
      for (const step of NEIGHBOURS) {
        const next = cell + step;
        if (next < 0 || next >= reached.length || reached[next] || this.blocked[next]) continue;
        reached[next] = 1;
        open.push(next);
      }
    }
    this.reached = reached;
    return this;
  }

  private cellOf({ x, z }: Point): number {
    return Math.round(z - this.zMin) * COLUMNS + Math.round(x) + HALF_WIDTH;
  }

  /** Whether one can walk to within `within` yards of a point. */
  reaches({ x, z }: Point, within = 1): boolean {
    for (let dz = -within; dz <= within; dz++) {
      for (let dx = -within; dx <= within; dx++) if (this.reached[this.cellOf({ x: x + dx, z: z + dz })]) return true;
    }
    return false;
  }

  /** The reached cell nearest to a point, of those that `allows`. */
  nearest(to: Point, allows: (x: number, z: number) => boolean): Point {
    let best: Point = to;
    let least = Infinity;
    const firstRow = Math.round(to.z - this.zMin);
    for (let away = 0; away < this.rows && away * away < least; away++) {
      for (const row of away ? [firstRow - away, firstRow + away] : [firstRow]) {
        if (row < 0 || row >= this.rows) continue;
        for (let column = 0; column < COLUMNS; column++) {
          if (!this.reached[row * COLUMNS + column]) continue;
          const [x, z] = [column - HALF_WIDTH, row + this.zMin];
          const distance = (x - to.x) ** 2 + (z - to.z) ** 2;
          if (distance < least && allows(x, z)) {
            least = distance;
            best = { x, z };
          }
        }
      }
    }
    return best;
  }
}
