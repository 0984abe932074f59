// Ways round obstacles, and free spots to stand on.
import { hasCustomTopology } from '../../content/activeWorld';
import { hedgeMazeRoute, nearHedgeMaze } from '../../content/mazes/hedgeMaze';
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import { rotateOffset } from '../../content/towns/plan';
import type { Circle } from '../../content/zones/zoneDef';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { type CollisionOptions, crossesFence, isBlocked, pushOutOfColliders } from './colliders';
import { crossesBarrier, isDeepWater, isLava, isSteepGround, risesTooSteeply, walkingHeight } from './ground';
import { MinHeap } from './minHeap';

export interface PathOptions extends CollisionOptions {
  seed: number;
  bodyRadius?: number;
  /** Deep water may be crossed at its surface. */
  swim?: boolean;
  maxClimbSlope?: number;
  /** Most columns and rows of the search grid. */
  maxSpan?: number;
  /** Places that are open to feet, but not to be walked through. */
  shunned?: readonly Circle[];
  /** False: without a way the answer is empty, not the straight line. */
  fallbackToStraight?: boolean;
}

/** Cells of one yard around the two ends. The wide one is tried second: a town's next gate lies beyond the narrow one. */
const GRID_MARGINS = [12, 30];
const SPAN_LIMIT = 160;
/** So short that no ledge which is too high for feet passes for a ramp. */
const SAMPLE_SPACING = 0.4;
/** A straight line may graze what the body already leans on. */
const GRAZE = 0.05;

function canStandAt(x: number, z: number, radius: number, options: PathOptions): boolean {
  const { seed, swim, shunned } = options;
  if (shunned?.some((place) => Math.hypot(place.x - x, place.z - z) < place.radius + radius)) return false;
  return (swim || !isDeepWater(seed, x, z)) && !isLava(seed, x, z) && !isBlocked(seed, x, z, radius, options);
}

function canClimb(fromY: number, toY: number, x: number, z: number, run: number, options: PathOptions): boolean {
  if (toY <= fromY) return true;
  if (options.maxClimbSlope !== undefined) return toY - fromY <= options.maxClimbSlope * run;
  return !risesTooSteeply(options.seed, fromY, x, z, run);
}

/** Whether a cell's neighbour is up a ramp, and not up a ledge or a short cliff between the two. */
function risesEvenly(from: Point, to: Point, options: PathOptions): boolean {
  const length = distXZ(from, to);
  const samples = Math.ceil(length / SAMPLE_SPACING);
  let height = walkingHeight(options.seed, from.x, from.z);
  for (let sample = 1; sample <= samples; sample++) {
    const x = from.x + ((to.x - from.x) * sample) / samples;
    const z = from.z + ((to.z - from.z) * sample) / samples;
    const next = walkingHeight(options.seed, x, z);
    if (!canClimb(height, next, x, z, length / samples, options)) return false;
    height = next;
  }
  return true;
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
/** Open, but not at its centre: whether it leads anywhere only the true line can tell. */
const NARROW = 2;
const CLOSED = 3;

/** The cells of one search. Ground is looked at only where the search comes by. */
class PathGrid {
  readonly columns: number;
  readonly rows: number;
  /** The search has come to the edge, so a wider grid might hold a way. */
  overrun = false;
  private readonly originX: number;
  private readonly originZ: number;
  private readonly heights: Float32Array;
  private readonly states: Uint8Array;
  /** Where a body stands in each narrow cell. */
  private readonly footholds = new Map<number, Point>();

  constructor(
    from: Point,
    to: Point,
    margin: number,
    private readonly options: PathOptions,
  ) {
    // One may stand right over the other's head, on a ledge: the two are never in the same cell.
    const isBeside = Math.abs(to.x - from.x) < 1 && Math.abs(to.z - from.z) < 1;
    this.originX = (isBeside ? (from.x + to.x) / 2 : Math.min(from.x, to.x)) - margin;
    this.originZ = (isBeside ? (from.z + to.z) / 2 : Math.min(from.z, to.z)) - margin;
    this.columns = Math.ceil(Math.abs(to.x - from.x)) + 2 * margin;
    this.rows = Math.ceil(Math.abs(to.z - from.z)) + 2 * margin;
    this.states = new Uint8Array(this.columns * this.rows);
    this.heights = new Float32Array(this.columns * this.rows);
  }

  /** The cell of a way's end: open, whatever stands at its centre. */
  admit(point: Point): number {
    const cell = Math.floor(point.z - this.originZ) * this.columns + Math.floor(point.x - this.originX);
    this.setFoothold(cell, point);
    return cell;
  }

  stateAt(column: number, row: number): number {
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) {
      this.overrun = true;
      return CLOSED;
    }
    const cell = row * this.columns + column;
    if (this.states[cell] === UNDECIDED) this.decide(cell, this.originX + column + 0.5, this.originZ + row + 0.5);
    return this.states[cell];
  }

  /** Whether one gets from a cell to its neighbour; neither is closed. */
  leadsTo(fromColumn: number, fromRow: number, column: number, row: number): boolean {
    const { columns, states, heights, options } = this;
    const from = fromRow * columns + fromColumn;
    const to = row * columns + column;
    if (states[from] === NARROW || states[to] === NARROW)
      return straightPathWalkable(this.pointOf(from), this.pointOf(to), options, true);
    const diagonal = row !== fromRow && column !== fromColumn;
    // No corner is cut.
    if (diagonal && (this.stateAt(column, fromRow) !== OPEN || this.stateAt(fromColumn, row) !== OPEN)) return false;
    const x = this.originX + column + 0.5;
    const z = this.originZ + row + 0.5;
    const run = diagonal ? Math.SQRT2 : 1;
    if (crossesBarrier(x, z + fromRow - row, z)) return false;
    if (!canClimb(heights[from], heights[to], x, z, run, options)) return false;
    return heights[to] - heights[from] <= MOVEMENT.stepHeight || risesEvenly(this.pointOf(from), { x, z }, options);
  }

  pointOf(cell: number): Point {
    const { columns, originX, originZ } = this;
    return (
      this.footholds.get(cell) ?? { x: originX + (cell % columns) + 0.5, z: originZ + Math.floor(cell / columns) + 0.5 }
    );
  }

  /** An alley can be wide enough for a body and still miss the centre of every cell along it. */
  private decide(cell: number, x: number, z: number): void {
    const { options } = this;
    const radius = options.bodyRadius ?? MOVEMENT.bodyRadius;
    this.heights[cell] = walkingHeight(options.seed, x, z);
    this.states[cell] = canStandAt(x, z, radius, options) ? OPEN : CLOSED;
    if (this.states[cell] === OPEN) return;
    const aside = pushOutOfColliders(options.seed, x, z, radius, options);
    const inCell = Math.max(Math.abs(aside.x - x), Math.abs(aside.z - z)) <= 0.5;
    if (inCell && canStandAt(aside.x, aside.z, radius, options)) this.setFoothold(cell, aside);
  }

  private setFoothold(cell: number, point: Point): void {
    this.states[cell] = NARROW;
    this.footholds.set(cell, point);
    this.heights[cell] = walkingHeight(this.options.seed, point.x, point.z);
  }
}

/** The corners of a way from `from`, ending with `to`. */
export function findGridPath(from: Point, to: Point, options: PathOptions): Point[] {
  const end = { x: to.x, z: to.z };
  const fallback = options.fallbackToStraight === false ? [] : [end];
  // Who stands on a rock or a crate sets out from beside it.
  const start = pushOutOfColliders(options.seed, from.x, from.z, options.bodyRadius, options);
  const corridors = alongCorridors(start, end, options);
  if (corridors) return corridors;
  const extent = Math.ceil(Math.max(Math.abs(to.x - start.x), Math.abs(to.z - start.z)));
  for (const margin of GRID_MARGINS) {
    if (!(extent + 2 * margin <= (options.maxSpan ?? SPAN_LIMIT))) break;
    if (straightPathWalkable(start, to, options, true)) return [end];
    const grid = new PathGrid(start, to, margin, options);
    const between = searchGrid(grid, start, to);
    if (between) return smoothPath([start, ...between, end], options);
    // No grid is wide enough to reach somebody on a roof.
    if (!grid.overrun || isBlocked(options.seed, to.x, to.z, GRAZE, options)) break;
  }
  return fallback;
}

/** In the hedge maze the way round a hedge may be far longer than any grid is wide. */
function alongCorridors(from: Point, to: Point, options: PathOptions): Point[] | null {
  if (!(nearHedgeMaze(from.x, from.z, 0) || nearHedgeMaze(to.x, to.z, 0)) || hasCustomTopology()) return null;
  if (straightPathWalkable(from, to, options, true)) return [to];
  const cells = hedgeMazeRoute(from, to, (end, cell) => straightPathWalkable(cell, end, options, true));
  return cells.length > 0 ? smoothPath([from, ...cells, to], options) : null;
}

/** A*: a point in each cell between the two ends, or null. */
function searchGrid(grid: PathGrid, from: Point, to: Point): Point[] | null {
  const { columns, rows } = grid;
  const start = grid.admit(from);
  const goal = grid.admit(to);
  const costs = new Float32Array(columns * rows).fill(Infinity);
  const parents = new Int32Array(columns * rows);
  const frontier = new MinHeap();
  costs[start] = 0;
  frontier.push(0, start);
  while (frontier.size > 0) {
    const cell = frontier.pop();
    if (cell === goal) {
      const between: Point[] = [];
      for (let at = cell; at !== start; at = parents[at]) if (at !== goal) between.push(grid.pointOf(at));
      return between.reverse();
    }
    const fromColumn = cell % columns;
    const fromRow = (cell - fromColumn) / columns;
    for (let row = fromRow - 1; row <= fromRow + 1; row++) {
      for (let column = fromColumn - 1; column <= fromColumn + 1; column++) {
        const next = row * columns + column;
        const run = row !== fromRow && column !== fromColumn ? Math.SQRT2 : 1;
        const cost = Math.fround(costs[cell] + run);
        if (grid.stateAt(column, row) === CLOSED || cost >= costs[next]) continue;
        if (!grid.leadsTo(fromColumn, fromRow, column, row)) continue;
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

const ROW = 5; // people
const ROWS = 5;
const ELBOW_ROOM = 1.6; // yards

/** Beside each other in the order of their coming, the next row a step ahead. */
function spreadAround(at: Point, facing: number, place: number): Point {
  const inRow = place % ROW;
  const aside = ELBOW_ROOM * Math.ceil(inRow / 2) * (inRow % 2 === 0 ? -1 : 1);
  return rotateOffset(at, facing, aside, ELBOW_ROOM * Math.floor(place / ROW));
}

/** Beside those players who stand there now, as long as there is room; no nearer to what he has his back to. */
export function findArrivalSpot(ctx: WorldContext, at: Point, facing = 0): Point {
  for (let place = 0; place < ROW * ROWS; place++) {
    const spot = spreadAround(at, facing, place);
    const isTaken = ctx.playerGrid.hasInRadius(spot.x, spot.z, ELBOW_ROOM / 2);
    if (!isTaken && straightPathWalkable(at, spot, { seed: ctx.cfg.seed })) return spot;
  }
  return at;
}
