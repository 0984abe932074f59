// The geometry a town is planned with. Two kinds of angle occur and must not be mixed:
// bearings and rotations (0 along +z, turning toward +x), and circle angles (0 along +x, turning toward +z).

import type { Point } from '../shared/geometry';
import { FULL_TURN } from '../shared/numbers';
import type { Dimensions, Footprint, MailboxSpot, NpcSpot, Placement, RingGate, StationSpot, TownRoad } from './town';

export function points(...pairs: [x: number, z: number][]): Point[] {
  return pairs.map(([x, z]) => ({ x, z }));
}

/** The point `lateral` yards to the side and `forward` yards ahead of something at `origin`. */
export function rotateOffset(origin: Point, rotation: number, lateral: number, forward: number): Point {
  const cos = Math.cos(rotation);
  const sin = Math.sin(rotation);
  return { x: origin.x + lateral * cos + forward * sin, z: origin.z - lateral * sin + forward * cos };
}

export function pointAtBearing(origin: Point, bearing: number, distance: number): Point {
  return rotateOffset(origin, bearing, 0, distance);
}

export function bearingTo(from: Point, to: Point): number {
  return Math.atan2(to.x - from.x, to.z - from.z);
}

export function segmentFootprint(id: string, start: Point, end: Point, width: number): Footprint {
  return {
    id,
    center: { x: (start.x + end.x) / 2, z: (start.z + end.z) / 2 },
    halfWidth: Math.hypot(end.x - start.x, end.z - start.z) / 2,
    halfDepth: width / 2,
    rotation: Math.atan2(-(end.z - start.z), end.x - start.x),
  };
}

export function pointOnCircle(center: Point, radius: number, angle: number): Point {
  return { x: center.x + radius * Math.cos(angle), z: center.z + radius * Math.sin(angle) };
}

/** Into [0, 2π). */
export function normalizeAngle(angle: number): number {
  const rest = angle % FULL_TURN;
  return rest < 0 ? rest + FULL_TURN : rest;
}

/** A gap whose ends lie exactly `width` apart on the circle, also when the crossing itself lies off it. */
export function gateOnCircle(
  { center, radius }: { center: Point; radius: number },
  id: string,
  roadId: string,
  crossing: Point,
  width: number,
): RingGate {
  const angle = normalizeAngle(Math.atan2(crossing.z - center.z, crossing.x - center.x));
  const half = Math.asin(width / (2 * radius));
  const start = pointOnCircle(center, radius, angle - half);
  const end = pointOnCircle(center, radius, angle + half);
  return { id, roadId, crossing, width, angle, startAngle: angle - half, endAngle: angle + half, start, end };
}

export function placeModel(
  id: string,
  assetId: string,
  position: Point,
  rotation: number,
  size: Dimensions,
): Placement {
  const footprint = { id, center: { ...position }, halfWidth: size.width / 2, halfDepth: size.depth / 2, rotation };
  return { id, assetId, position, rotation, nativeDimensions: size, footprint };
}

/** A point in the frame of something placed, counted from the middle of its front. */
export function inFrontOf({ position, rotation, nativeDimensions }: Placement, yards: number, lateral = 0): Point {
  return rotateOffset(position, rotation, lateral, nativeDimensions.depth / 2 + yards);
}

export function npcSpot(id: string, position: Point, facing: number, anchorId: string): NpcSpot {
  return { id, position: { ...position }, facing, anchorId, bodyRadius: 0.6 };
}

export function stationSpot(
  town: string,
  type: StationSpot['type'],
  masterNpcId: string,
  position: Point,
): StationSpot {
  return { id: `station_${town}_${type}`, type, masterNpcId, position: { ...position }, interactionRadius: 20 };
}

export function mailboxSpot(town: string, position: Point, frontStandingPoint: Point): MailboxSpot {
  const assetId = '/models/props/mailbox_pillar.glb';
  return {
    id: `mailbox_${town}`,
    templateId: 'mailbox',
    assetId,
    position,
    bodyRadius: 0.8,
    interactionRadius: 7,
    frontStandingPoint,
  };
}

export function roadThrough(gate: RingGate, inside: Point[], outside: Point[]): TownRoad {
  return { id: gate.roadId, gateId: gate.id, halfWidth: 1.5, points: [...inside, { ...gate.crossing }, ...outside] };
}

export function byId<Row extends { id: string }>(rows: readonly Row[]): Readonly<Record<string, Row>> {
  return Object.freeze(Object.fromEntries(rows.map((row) => [row.id, row])));
}

/** A layout that names what it lacks stops the load, rather than leave a hole in the town. */
export function mustFind<Row extends { id: string }>(rows: readonly Row[], id: string, what: string): Row {
  const found = rows.find((row) => row.id === id);
  if (!found) throw new Error(`missing ${what} ${id}`);
  return found;
}

export function deepFreeze<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value;
  for (const inner of Object.values(value)) deepFreeze(inner);
  return Object.freeze(value);
}
