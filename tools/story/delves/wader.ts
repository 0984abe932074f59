// A delver who keeps his feet dry where he can.

import { reliquaryModuleAt } from '../../../src/game/content/instances/delves/delveSpace';
import { blackwaterDepthIn } from '../../../src/game/content/instances/delves/litanyRooms';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../../src/game/content/shared/movement';
import { isBlocked } from '../../../src/game/sim/movement/colliders';
import { MinHeap } from '../../../src/game/sim/movement/minHeap';
import { straightPathWalkable } from '../../../src/game/sim/movement/paths';
import { Delver } from '../dungeons/delver';

/** What a yard costs, for one on dry ground. */
const COST = { dry: 1, shallow: 4, deep: 40 };
const MARGIN = 30; // yards
const SAMPLE = 1;

export class Wader extends Delver {
  depthAt({ x, z }: Point): 'dry' | 'shallow' | 'deep' {
    const room = reliquaryModuleAt(x, z, this.seat.delveRun?.modules);
    return blackwaterDepthIn(room.moduleId ?? '', { x: room.localX, z: room.localZ }) ?? 'dry';
  }

  protected get watchesHisStep(): boolean {
    return this.seat.delveRun !== null;
  }

  /** Where he stands, if that is deep; null with only dry land about. */
  nearestDeepWater(): Point | null {
    const { x, z } = this.me.pos;
    for (let yards = 0; yards <= 24; yards += 2) {
      for (const angle of [0, 1, 2, 3, 4, 5, 6, 7]) {
        const turn = (angle * Math.PI) / 4;
        const point = { x: x + Math.sin(turn) * yards, z: z + Math.cos(turn) * yards };
        if (this.depthAt(point) === 'deep' && !isBlocked(this.seat.cfg.seed, point.x, point.z, MOVEMENT.bodyRadius))
          return point;
      }
    }
    return null;
  }

  private isDryLine(from: Point, to: Point): boolean {
    const samples = Math.ceil(distXZ(from, to) / SAMPLE);
    for (let k = 1; k <= samples; k++) {
      const share = k / samples;
      const point = { x: from.x + (to.x - from.x) * share, z: from.z + (to.z - from.z) * share };
      if (this.depthAt(point) !== 'dry') return false;
    }
    return true;
  }

  protected override findWay(goal: Point): Point[] {
    const { seed } = this.seat.cfg;
    const { pos } = this.me;
    if (!this.watchesHisStep) return super.findWay(goal);
    if (this.isDryLine(pos, goal) && straightPathWalkable(pos, goal, { seed }, true)) return [];
    return this.searchDryWay(pos, goal) ?? super.findWay(goal);
  }

  /** Yard by yard, the cheapest way of all. */
  private searchDryWay(from: Point, to: Point): Point[] | null {
    const { seed } = this.seat.cfg;
    const originX = Math.floor(Math.min(from.x, to.x) - MARGIN);
    const originZ = Math.floor(Math.min(from.z, to.z) - MARGIN);
    const columns = Math.ceil(Math.abs(from.x - to.x)) + 2 * MARGIN + 2;
    const rows = Math.ceil(Math.abs(from.z - to.z)) + 2 * MARGIN + 2;
    const cellOf = ({ x, z }: Point) => Math.floor(z - originZ) * columns + Math.floor(x - originX);
    const pointOf = (cell: number) => ({
      x: originX + (cell % columns) + 0.5,
      z: originZ + Math.floor(cell / columns) + 0.5,
    });
    const [start, end] = [cellOf(from), cellOf(to)];
    const cost = new Float64Array(columns * rows).fill(Infinity);
    const before = new Int32Array(columns * rows).fill(-1);
    const open = new MinHeap();
    cost[start] = 0;
    open.push(0, start);
    while (open.size > 0) {
      const cell = open.pop();
      if (cell === end) break;
      const [column, row] = [cell % columns, Math.floor(cell / columns)];
      for (let dz = -1; dz <= 1; dz++) {
        for (let dx = -1; dx <= 1; dx++) {
          const [c, r] = [column + dx, row + dz];
          if ((dx === 0 && dz === 0) || c < 0 || r < 0 || c >= columns || r >= rows) continue;
          const next = r * columns + c;
          const point = pointOf(next);
          if (next !== end && isBlocked(seed, point.x, point.z, MOVEMENT.bodyRadius)) continue;
          const sum = cost[cell] + Math.hypot(dx, dz) * COST[this.depthAt(point)];
          if (sum >= cost[next]) continue;
          cost[next] = sum;
          before[next] = cell;
          open.push(sum + distXZ(point, to), next);
        }
      }
    }
    if (before[end] < 0) return null;
    const way: Point[] = [];
    for (let cell = before[end]; cell >= 0 && cell !== start; cell = before[cell]) way.unshift(pointOf(cell));
    return this.straighten(from, [...way, to]);
  }

  /** Corners that can be cut without getting wetter go. */
  private straighten(from: Point, way: Point[]): Point[] {
    const { seed } = this.seat.cfg;
    const kept: Point[] = [];
    let at = from;
    for (let k = 0; k < way.length; ) {
      let far = k;
      while (
        far + 1 < way.length &&
        this.isDryLine(at, way[far + 1]) &&
        straightPathWalkable(at, way[far + 1], { seed }, true)
      )
        far++;
      at = way[far];
      kept.push(at);
      k = far + 1;
    }
    return kept;
  }
}
