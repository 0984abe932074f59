// The way that a traveller would take: along the roads, round the lakes, and wide of whatever he'd rather not wake.
// The rules' own search ends at 160 yards and knows only walls, so this one runs over a coarser lattice of the whole land.

import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../src/game/content/shared/movement';
import { roadsideDistance } from '../../src/game/content/terrain/roads';
import { points } from '../../src/game/content/towns/plan';
import { isBlocked } from '../../src/game/sim/movement/colliders';
import { isDeepWater, isSteepGround } from '../../src/game/sim/movement/ground';
import { MinHeap } from '../../src/game/sim/movement/minHeap';
import { straightPathWalkable } from '../../src/game/sim/movement/paths';

/** A circle that costs `toll` yards more for each yard walked in it. */
export interface Hazard extends Point {
  radius: number;
  toll: number;
}

interface Errand {
  from: Point;
  goal: Point;
  reach: number;
  longest: number;
}

const SPACING = 2; // yards
const SIDE = 4096; // knots
const ROAD_HALF_WIDTH = 2.5; // yards
/** What a yard of it feels like. */
const GOING = { road: 1, open: 1.3, water: 5, brink: 8, none: Infinity };
/** A little over the road's, so that the search presses on instead of trying every field. */
const HASTE = 1.1;
/** Yards by which a way may be longer than the straight line. The wide search is tried second. */
const DETOURS = [50, 400];
/** Who stands in a nook looks this many knots far for one that he can walk to. */
const FIRST_STEP = 3;
const BRINK = points([SPACING, 0], [-SPACING, 0], [0, SPACING], [0, -SPACING]);
const NEIGHBOURS = [-SIDE - 1, -SIDE, -SIDE + 1, -1, 1, SIDE - 1, SIDE, SIDE + 1];

function knotAt({ x, z }: Point): number {
  return (Math.round(z / SPACING) + SIDE / 2) * SIDE + Math.round(x / SPACING) + SIDE / 2;
}

function pointOf(knot: number): Point {
  return { x: ((knot % SIDE) - SIDE / 2) * SPACING, z: (Math.floor(knot / SIDE) - SIDE / 2) * SPACING };
}

export function tollAt(point: Point, hazards: readonly Hazard[]): number {
  let sum = 0;
  for (const hazard of hazards) {
    const { x, z, radius, toll } = hazard;
    // Dearer toward the middle, so that who is in it finds the shortest way out.
    if (Math.abs(x - point.x) < radius && Math.abs(z - point.z) < radius) {
      const depth = 1 - distXZ(hazard, point) / radius;
      if (depth > 0) sum += toll * (0.5 + depth);
    }
  }
  return sum;
}

/** Ground is looked at where a search first comes by, and remembered. */
export class Routes {
  private readonly goings = new Map<number, number>();
  /** For each knot, a bit for each neighbour that can be walked to. */
  private readonly exits = new Map<number, number>();

  constructor(private readonly seed: number) {}

  isStraight(from: Point, to: Point): boolean {
    return straightPathWalkable(from, to, { seed: this.seed, swim: true }, true);
  }

  isDryFooting(point: Point): boolean {
    return this.goingAt(point) <= GOING.open;
  }

  /** The points of the cheapest way to anywhere within `reach` of the goal; null when there is none. */
  find(from: Point, goal: Point, reach: number, hazards: readonly Hazard[]): Point[] | null {
    for (const detour of DETOURS) {
      const way = this.search({ from, goal, reach, longest: distXZ(from, goal) + detour }, hazards);
      if (way) return way;
    }
    return null;
  }

  private search({ from, goal, reach, longest }: Errand, hazards: readonly Hazard[]): Point[] | null {
    const costs = new Map<number, number>();
    const parents = new Map<number, number>();
    const closed = new Set<number>();
    const frontier = new MinHeap();
    const offer = (knot: number, length: number, parent?: number) => {
      const point = pointOf(knot);
      if (distXZ(from, point) + distXZ(point, goal) > longest) return;
      const cost = (costs.get(parent ?? -1) ?? 0) + length * (this.goingOf(knot) + tollAt(point, hazards));
      if (cost >= (costs.get(knot) ?? Infinity)) return;
      costs.set(knot, cost);
      if (parent !== undefined) parents.set(knot, parent);
      frontier.push(cost + HASTE * distXZ(point, goal), knot);
    };
    for (const knot of this.firstSteps(from)) offer(knot, distXZ(from, pointOf(knot)));

    while (frontier.size > 0) {
      const knot = frontier.pop();
      if (closed.has(knot)) continue;
      closed.add(knot);
      if (this.arrives(pointOf(knot), goal, reach)) {
        const way: Point[] = [];
        for (let at: number | undefined = knot; at !== undefined; at = parents.get(at)) way.push(pointOf(at));
        return way.reverse();
      }
      const exits = this.exitsOf(knot);
      for (const [bit, step] of NEIGHBOURS.entries()) {
        const isDiagonal = Math.abs(step) !== 1 && Math.abs(step) !== SIDE;
        if (exits & (1 << bit) && !closed.has(knot + step))
          offer(knot + step, SPACING * (isDiagonal ? Math.SQRT2 : 1), knot);
      }
    }
    return null;
  }

  /** Within reach, or one straight stride from it. */
  private arrives(point: Point, goal: Point, reach: number): boolean {
    const distance = distXZ(point, goal);
    if (distance <= reach - MOVEMENT.bodyRadius) return true;
    return distance <= 2 * SPACING && this.isStraight(point, goal);
  }

  private firstSteps(from: Point): number[] {
    const centre = knotAt(from);
    const ring = (size: number) => {
      const offsets = Array.from({ length: 2 * size + 1 }, (_, index) => index - size);
      const knots = offsets.flatMap((row) => offsets.map((column) => centre + row * SIDE + column));
      return knots.filter((knot) => this.goingOf(knot) < GOING.none);
    };
    for (let size = 1; size <= FIRST_STEP; size++) {
      const open = ring(size).filter((knot) => this.isStraight(from, pointOf(knot)));
      if (open.length > 0) return open;
    }
    // He stands on something, and can step down wherever he likes.
    return ring(FIRST_STEP);
  }

  private goingAt({ x, z }: Point): number {
    const { seed } = this;
    if (isBlocked(seed, x, z, MOVEMENT.bodyRadius)) return GOING.none;
    if (isDeepWater(seed, x, z)) return GOING.water;
    if (isSteepGround(seed, x, z)) return GOING.none;
    if (roadsideDistance(x, z) <= ROAD_HALF_WIDTH) return GOING.road;
    // One slides down a cliff that he could not climb again.
    return BRINK.some((by) => isSteepGround(seed, x + by.x, z + by.z)) ? GOING.brink : GOING.open;
  }

  private goingOf(knot: number): number {
    const going = this.goings.get(knot) ?? this.goingAt(pointOf(knot));
    this.goings.set(knot, going);
    return going;
  }

  /** All that was learnt of the land. It grows with every place that somebody goes to. */
  forget(): void {
    this.goings.clear();
    this.exits.clear();
  }

  private exitsOf(knot: number): number {
    let exits = this.exits.get(knot);
    if (exits !== undefined) return exits;
    exits = 0;
    for (const [bit, step] of NEIGHBOURS.entries()) {
      if (this.goingOf(knot + step) < GOING.none && this.isStraight(pointOf(knot), pointOf(knot + step)))
        exits |= 1 << bit;
    }
    this.exits.set(knot, exits);
    return exits;
  }
}
