// Where one can walk from some starting point without swimming, climbing or jumping, in steps of a yard.
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import { WATER_LEVEL } from '../../content/terrain/water';
import { crossesFence, isBlocked } from '../movement/colliders';
import { crossesBarrier } from '../movement/ground';
import { MinHeap } from '../movement/minHeap';

const SIDE = 8192; // yards: more than the world is long
const STEPS = [SIDE, -SIDE, 1, -1];
const DEEPEST_FORD = 0.8; // yards

const cellOf = ({ x, z }: Point) => (Math.round(x) + SIDE / 2) * SIDE + Math.round(z) + SIDE / 2;
const pointOf = (cell: number): Point => ({ x: Math.floor(cell / SIDE) - SIDE / 2, z: (cell % SIDE) - SIDE / 2 });

/**
 * Flooding the whole land would take a minute. So each place looks for the nearest that is known to be joined to the
 * start, and all that it has passed on the way is known from then on.
 */
export class Footpaths {
  private readonly joined = new Set<number>();
  private readonly cutOff = new Set<number>();
  private readonly signposts: Point[];

  constructor(
    private readonly seed: number,
    start: Point,
  ) {
    this.joined.add(cellOf(start));
    this.signposts = [start];
  }

  /** Whether one gets to within `leeway` yards of the place, along either axis. */
  leadTo(place: Point, leeway: number): boolean {
    const offsets = Array.from({ length: 2 * leeway + 1 }, (_, index) => index - leeway);
    const cells = offsets.flatMap((dx) => offsets.map((dz) => cellOf(place) + dx * SIDE + dz));
    if (cells.some((cell) => this.joined.has(cell))) return true;
    return cells.some((cell) => !this.cutOff.has(cell) && this.isFooting(pointOf(cell)) && this.join(cell));
  }

  private join(first: number): boolean {
    const from = pointOf(first);
    const goal = this.signposts.reduce((best, post) => (distXZ(post, from) < distXZ(best, from) ? post : best));
    const seen = new Set([first]);
    const frontier = new MinHeap();
    frontier.push(0, first);
    while (frontier.size > 0) {
      const cell = frontier.pop();
      for (const step of STEPS) {
        const next = cell + step;
        if (seen.has(next) || !this.isStep(pointOf(cell), pointOf(next))) continue;
        if (this.joined.has(next)) {
          for (const passed of seen) this.joined.add(passed);
          this.signposts.push(from);
          return true;
        }
        seen.add(next);
        frontier.push(distXZ(pointOf(next), goal), next);
      }
    }
    for (const passed of seen) this.cutOff.add(passed);
    return false;
  }

  private isFooting({ x, z }: Point): boolean {
    const { seed } = this;
    return groundHeight(x, z, seed) >= WATER_LEVEL - DEEPEST_FORD && !isBlocked(seed, x, z, MOVEMENT.bodyRadius);
  }

  private isStep(from: Point, to: Point): boolean {
    const { seed } = this;
    const rise = groundHeight(to.x, to.z, seed) - groundHeight(from.x, from.z, seed);
    if (Math.abs(rise) > MOVEMENT.stepHeight || crossesBarrier(to.x, from.z, to.z)) return false;
    return this.isFooting(to) && !crossesFence(seed, from.x, from.z, to.x, to.z, MOVEMENT.bodyRadius);
  }
}
