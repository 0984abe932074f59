// Ways round obstacles, and free spots to stand on.
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { type CollisionOptions, crossesFence, isBlocked, pushOutOfColliders } from './colliders';
import { crossesBarrier, isDeepWater, isSteepGround, risesTooSteeply, walkingHeight } from './ground';
import { MinHeap } from './minHeap';

export interface PathOptions extends CollisionOptions {
  seed: number;
  bodyRadius?: number;
  /** Deep water may be crossed at its surface. */
  swim?: boolean;
  maxClimbSlope?: number;
  /** Most columns and rows of the search grid. */
  maxSpan?: number;
  /** False: without a way the answer is empty, not the straight line. */
  fallbackToStraight?: boolean;
}

const GRID_MARGIN = 12; // cells of one yard
const SPAN_LIMIT = 160;
const SAMPLE_SPACING = 0.5;
/** A straight line may graze what the body already leans on. */
const GRAZE = 0.05;

function canStandAt(x: number, z: number, radius: number, options: PathOptions): boolean {
  return (options.swim || !isDeepWater(options.seed, x, z)) && !isBlocked(options.seed, x, z, radius, options);
}

function canClimb(fromY: number, toY: number, x: number, z: number, run: number, options: PathOptions): boolean {
  if (toY <= fromY) return true;
  if (options.maxClimbSlope !== undefined) return toY - fromY <= options.maxClimbSlope * run;
  return !risesTooSteeply(options.seed, fromY, x, z, run);
}

/** With `skipLast` the end itself may be a place where nobody can stand. */
export function straightPathWalkable(from: Point, to: Point, options: PathOptions, skipLast = false): boolean {
  const { seed } = options;
  const radius = (options.bodyRadius ?? MOVEMENT.bodyRadius) - GRAZE;
  const length = distXZ(from, to);
  if (length < 1e-6) return true;
  if (crossesBarrier(to.x, from.z, to.z)) return false;
  if (!options.ignoreFences && crossesFence(seed, from.x, from.z, to.x, to.z, radius)) return false;
  const samples = Math.ceil(length / SAMPLE_SPACING);
  let height = walkingHeight(seed, from.x, from.z);
  for (let sample = 1; sample <= samples; sample++) {
    const x = from.x + ((to.x - from.x) * sample) / samples;
    const z = from.z + ((to.z - from.z) * sample) / samples;
    if (!(skipLast && sample === samples) && !canStandAt(x, z, radius, options)) return false;
    const next = walkingHeight(seed, x, z);
    if (!canClimb(height, next, x, z, length / samples, options)) return false;
    height = next;
  }
  return true;
}

const UNDECIDED = 0;
const OPEN = 1;
const CLOSED = 2;

/** The cells of one search. Ground is looked at only where the search comes by. */
class PathGrid {
  readonly originX: number;
  readonly originZ: number;
  private readonly states: Uint8Array;
  readonly heights: Float32Array;

  constructor(
    from: Point,
    to: Point,
    readonly columns: number,
    readonly rows: number,
    private readonly options: PathOptions,
  ) {
    this.originX = Math.min(from.x, to.x) - GRID_MARGIN;
    this.originZ = Math.min(from.z, to.z) - GRID_MARGIN;
    this.states = new Uint8Array(columns * rows);
    this.heights = new Float32Array(columns * rows);
  }

  /** The cell of a way's end: open, whatever stands at its centre. */
  admit(point: Point): number {
    const cell = Math.floor(point.z - this.originZ) * this.columns + Math.floor(point.x - this.originX);
    this.states[cell] = OPEN;
    this.heights[cell] = walkingHeight(this.options.seed, point.x, point.z);
    return cell;
  }

  isOpen(column: number, row: number): boolean {
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return false;
    const cell = row * this.columns + column;
    if (this.states[cell] === UNDECIDED) {
      const x = this.originX + column + 0.5;
      const z = this.originZ + row + 0.5;
      this.states[cell] = canStandAt(x, z, this.options.bodyRadius ?? MOVEMENT.bodyRadius, this.options)
        ? OPEN
        : CLOSED;
      this.heights[cell] = walkingHeight(this.options.seed, x, z);
    }
    return this.states[cell] === OPEN;
  }

  centre(cell: number): Point {
    return { x: this.originX + (cell % this.columns) + 0.5, z: this.originZ + Math.floor(cell / this.columns) + 0.5 };
  }
}

/** The corners of a way from `from`, ending with `to`. */
export function findGridPath(from: Point, to: Point, options: PathOptions): Point[] {
  const end = { x: to.x, z: to.z };
  const fallback = options.fallbackToStraight === false ? [] : [end];
  const columns = Math.ceil(Math.abs(to.x - from.x)) + 2 * GRID_MARGIN;
  const rows = Math.ceil(Math.abs(to.z - from.z)) + 2 * GRID_MARGIN;
  if (!(Math.max(columns, rows) <= (options.maxSpan ?? SPAN_LIMIT))) return fallback;
  if (straightPathWalkable(from, to, options, true)) return [end];
  const cells = searchGrid(new PathGrid(from, to, columns, rows, options), from, to, options);
  return cells ? smoothPath([from, ...cells, end], options) : fallback;
}

/** A*: the centres of the cells between the two ends, or null. */
function searchGrid(grid: PathGrid, from: Point, to: Point, options: PathOptions): Point[] | null {
  const { columns, heights } = grid;
  const start = grid.admit(from);
  const goal = grid.admit(to);
  const costs = new Float32Array(heights.length).fill(Infinity);
  const parents = new Int32Array(heights.length);
  const frontier = new MinHeap();
  const pointOf = (cell: number) => (cell === start ? from : cell === goal ? to : grid.centre(cell));
  costs[start] = 0;
  frontier.push(0, start);
  while (frontier.size > 0) {
    const cell = frontier.pop();
    if (cell === goal) {
      const between: Point[] = [];
      for (let at = cell; at !== start; at = parents[at]) if (at !== goal) between.push(grid.centre(at));
      return between.reverse();
    }
    const fromColumn = cell % columns;
    const fromRow = (cell - fromColumn) / columns;
    for (let row = fromRow - 1; row <= fromRow + 1; row++) {
      for (let column = fromColumn - 1; column <= fromColumn + 1; column++) {
        const next = row * columns + column;
        const diagonal = row !== fromRow && column !== fromColumn;
        const run = diagonal ? Math.SQRT2 : 1;
        const cost = Math.fround(costs[cell] + run);
        if (!grid.isOpen(column, row) || cost >= costs[next]) continue;
        if (cell === start || next === goal) {
          // An end may lean on a thin wall while the centre of its cell lies in it: only the true line can tell.
          if (!straightPathWalkable(pointOf(cell), pointOf(next), options, true)) continue;
        } else {
          if (diagonal && !(grid.isOpen(column, fromRow) && grid.isOpen(fromColumn, row))) continue;
          const x = grid.originX + column + 0.5;
          const z = grid.originZ + row + 0.5;
          if (!canClimb(heights[cell], heights[next], x, z, run, options)) continue;
          if (crossesBarrier(x, z + fromRow - row, z)) continue;
        }
        costs[next] = cost;
        parents[next] = cell;
        frontier.push(cost + octile(column - (goal % columns), row - Math.floor(goal / columns)), next);
      }
    }
  }
  return null;
}

function octile(columns: number, rows: number): number {
  const a = Math.abs(columns);
  const b = Math.abs(rows);
  return Math.max(a, b) + (Math.SQRT2 - 1) * Math.min(a, b);
}

/** Keeps only the points that can't be cut, and drops the first. */
function smoothPath(points: Point[], options: PathOptions): Point[] {
  const last = points.length - 1;
  const corners: Point[] = [];
  for (let anchor = 0, at = 1; at < last; at++) {
    if (straightPathWalkable(points[anchor], points[at + 1], options, at + 1 === last)) continue;
    corners.push(points[at]);
    anchor = at;
  }
  return [...corners, points[last]];
}

/** Empty when there is no way over dry ground. */
export function findChargePath(ctx: WorldContext, unit: Entity, target: Entity): Point[] {
  return findGridPath(unit.pos, target.pos, { seed: ctx.cfg.seed, fallbackToStraight: false });
}

const STANDING_RINGS = 24;
const STANDING_RING_STEP = 0.75;

export function findNearestStandablePoint(seed: number, point: Point, allowWater = false): Point {
  const valid = ({ x, z }: Point) =>
    canStandAt(x, z, MOVEMENT.bodyRadius, { seed, swim: allowWater }) && !isSteepGround(seed, x, z);
  const first = pushOutOfColliders(seed, point.x, point.z);
  let best = valid(first) ? first : null;
  for (let ring = 1; !best && ring <= STANDING_RINGS; ring++) {
    const radius = ring * STANDING_RING_STEP;
    const samples = Math.max(12, Math.ceil(10 * radius));
    for (let sample = 0; sample < samples; sample++) {
      const angle = (2 * Math.PI * sample) / samples;
      const spot = pushOutOfColliders(seed, point.x + Math.sin(angle) * radius, point.z + Math.cos(angle) * radius);
      if (valid(spot) && (!best || distXZ(spot, point) < distXZ(best, point))) best = spot;
    }
  }
  return best ?? first;
}

const GOLDEN_ANGLE = 2.39996;
const SPIRAL_POINTS = 80;
const SPIRAL_SPREAD = 1.98;

/** The first point of a sunflower spiral that is high enough and clear; the given one when none is. */
export function findSafePos(ctx: WorldContext, x: number, z: number, minHeight: number, radius = 0.6): Point {
  const { seed } = ctx.cfg;
  for (let n = 0; n <= SPIRAL_POINTS; n++) {
    const reach = SPIRAL_SPREAD * Math.sqrt(n);
    const spot = { x: x + Math.sin(n * GOLDEN_ANGLE) * reach, z: z + Math.cos(n * GOLDEN_ANGLE) * reach };
    if (groundHeight(spot.x, spot.z, seed) >= minHeight && !isBlocked(seed, spot.x, spot.z, radius)) return spot;
  }
  return { x, z };
}
