import type { Id } from '../content/shared/constants';
import type { Point } from '../content/shared/geometry';

/** A walk ordered by a click: where it ends, and the corners on the way. The frame steers along it. */
export class ClickMoveWalk {
  /** The point being walked to now; null when no walk runs. */
  target: Point | null = null;
  goal: Point | null = null;
  stopRadius = 0;
  entityId: Id | null = null;
  attack = false;
  /** The steering's own facing, which runs ahead of the world's between ticks. */
  facing: number | null = null;
  /** Counts the orders, so that a marker knows when to pulse again. */
  pulse = 0;
  private waypoints: Point[] = [];

  get onLastLeg(): boolean {
    return this.waypoints.length === 0;
  }

  start(goal: Point, stopRadius: number, entityId: Id | null, waypoints: readonly Point[], attack = false): void {
    Object.assign(this, { stopRadius, entityId, attack });
    this.pulse++;
    this.reroute(goal, waypoints);
  }

  reroute(goal: Point, waypoints: readonly Point[]): void {
    this.goal = { x: goal.x, z: goal.z };
    this.waypoints = [...waypoints];
    this.target = this.waypoints.shift() ?? this.goal;
  }

  /** False when there is no further waypoint. */
  advance(): boolean {
    const next = this.waypoints.shift();
    if (next) this.target = next;
    return next !== undefined;
  }

  clear(): void {
    this.target = this.goal = this.entityId = this.facing = null;
    this.attack = false;
    this.waypoints.length = 0;
  }
}
