// Walking to a place that may lie behind houses, rivers and half a map.
import { distXZ, type Point } from '../../../content/shared/geometry';
import { standUp } from '../../items/using';
import { isDeepWater } from '../../movement/ground';
import { findGridPath, findNearestStandablePoint, type PathOptions, straightPathWalkable } from '../../movement/paths';
import { claimPathSearch, moveToward } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { buildRoadGraph, type RoadZone, roadEntries } from './roads';

const REACHED = 1.2; // yards
const GOAL_DRIFT = 2.5; // a goal that has moved further than this needs a new way
const PROGRESS = 0.05;
const SKIP_AFTER = 30; // ticks without headway
/** The last leg may lead ninety yards away from a road, and a search looks to both sides as well. */
const LEG_SPAN = 128;
const SHORT_HOP = 12;
/** After a search that found nothing, one walks straight on for a while. */
const SEARCH_PAUSE = 20; // ticks

export interface Kal7Route {
  goalX: number;
  goalZ: number;
  waypoints: Point[];
  stalledTicks: number;
  bestWaypointDistance: number;
}

interface Ways {
  /** Absent: across country. */
  roads?: readonly (readonly Point[])[];
  zones?: readonly RoadZone[];
}

function optionsFor({ cfg }: WorldContext): PathOptions {
  return { seed: cfg.seed, maxSpan: LEG_SPAN, fallbackToStraight: false };
}

/** Onto the road by foot, then along it. */
export function findRoadEntryPath(ctx: WorldContext, from: Point, to: Point, ways: Required<Ways>): Point[] | null {
  const options = optionsFor(ctx);
  for (const entry of roadEntries(from, ways.roads)) {
    let path = findGridPath(from, entry, options);
    if (path.length === 0 && distXZ(from, entry) <= SHORT_HOP && straightPathWalkable(from, entry, options)) {
      path = [entry];
    }
    const onward = path.length > 0 ? buildRoadGraph(entry, to, ways.roads, ways.zones) : null;
    if (onward) return [...path, ...onward];
  }
  return null;
}

function plan(ctx: WorldContext, from: Point, goal: Point, { roads, zones }: Ways): Point[] {
  const { seed } = ctx.cfg;
  const start = findNearestStandablePoint(seed, from);
  const options = optionsFor(ctx);
  let legs: Point[] | null = null;
  if (roads && zones) {
    legs = buildRoadGraph(start, goal, roads, zones);
    const first = legs?.[0];
    const wet = isDeepWater(seed, from.x, from.z) && !isDeepWater(seed, goal.x, goal.z);
    if (first && (wet || findGridPath(start, first, options).length === 0)) {
      legs = findRoadEntryPath(ctx, start, goal, { roads, zones });
    }
  }
  const waypoints: Point[] = [];
  let at = start;
  for (const leg of legs ?? [goal]) {
    const path = findGridPath(at, leg, options);
    for (const point of path.length > 0 ? path : [leg]) {
      if (distXZ(waypoints.at(-1) ?? { x: Infinity, z: 0 }, point) > PROGRESS) waypoints.push(point);
    }
    at = leg;
    // The rest is found when he is there: a whole map's way would take longer than a tick has.
    if (waypoints.length > 24) break;
  }
  return waypoints;
}

/** The way as it stands now; a new one only when the goal has moved or he is stuck. */
export function planRoadPath(
  ctx: WorldContext,
  unit: Entity,
  goal: Point,
  known: Kal7Route | undefined,
  ways: Ways = {},
): Kal7Route {
  const { pos } = unit;
  const route = known && Math.hypot(known.goalX - goal.x, known.goalZ - goal.z) <= GOAL_DRIFT ? known : undefined;
  if (route) {
    while (route.waypoints.length > 0 && distXZ(pos, route.waypoints[0]) <= REACHED) nextWaypoint(route);
    const first = route.waypoints[0];
    if (first) {
      const distance = distXZ(pos, first);
      if (distance < route.bestWaypointDistance - PROGRESS) {
        route.bestWaypointDistance = distance;
        route.stalledTicks = 0;
      } else route.stalledTicks++;
      if (route.stalledTicks < SKIP_AFTER) return route;
      if (route.waypoints.length > 1) {
        nextWaypoint(route);
        return route;
      }
    }
    if (!first && distXZ(pos, goal) <= REACHED) return route;
  }
  if ((ctx.tickCount + unit.id) % SEARCH_PAUSE !== 0 && route?.waypoints.length === 0) return route;
  const waypoints = claimPathSearch(ctx) ? plan(ctx, pos, goal, ways) : [];
  return { goalX: goal.x, goalZ: goal.z, waypoints, stalledTicks: 0, bestWaypointDistance: Infinity };
}

function nextWaypoint(route: Kal7Route): void {
  route.waypoints.shift();
  route.stalledTicks = 0;
  route.bestWaypointDistance = Infinity;
}

/** One tick of walking. Answers the way, to be handed in again at the next. */
export function walkKal7Route(
  ctx: WorldContext,
  unit: Entity,
  goal: Point,
  speed: number,
  known: Kal7Route | undefined,
  ways?: Ways,
): Kal7Route {
  if (unit.sitting) standUp(unit);
  const route = planRoadPath(ctx, unit, goal, known, ways);
  moveToward(ctx, unit, route.waypoints[0] ?? goal, speed);
  return route;
}
