// The Old Beacon's stair as ground, and the bodies that keep a walker off its flanks and on its steps.

import { hasCustomTopology } from '../activeWorld';
import {
  BEACON_LANTERN,
  BEACON_PARAPET,
  BEACON_STAIR,
  stairHeightAt,
  stairReachAt,
  stairTurnOf,
} from '../models/beaconStair';
import type { CollisionShape } from '../shared/geometry';
import { MOVEMENT } from '../shared/movement';
import { FULL_TURN, lerp } from '../shared/numbers';

const { ground, coreRadius, coreHeight, startAngle, flight1End, balcony1End, flight2End, balcony2End } = BEACON_STAIR;
const { stairOut, balconyOut } = BEACON_STAIR;
const { height: PARAPET, thickness: THICKNESS } = BEACON_PARAPET;
/** Radians that one body covers: in so many, a stair must rise by less than a step. */
const PIECE = 0.12;

/** How far it stands above the ground that was levelled for it. */
export function spiralStairLift(x: number, z: number): number {
  const dx = x - BEACON_STAIR.x;
  const dz = z - BEACON_STAIR.z;
  const out = Math.sqrt(dx * dx + dz * dz);
  if (out > balconyOut + 0.6) return 0;
  if (out <= coreRadius) return coreHeight;
  const turn = stairTurnOf(Math.atan2(dx, dz));
  return out <= stairReachAt(turn) ? stairHeightAt(turn) : 0;
}

/** The top of the lantern's tower, which nobody can stand on; minus infinity beside it. */
export const beaconLanternAt = (x: number, z: number): number =>
  (x - BEACON_STAIR.x) ** 2 + (z - BEACON_STAIR.z) ** 2 < BEACON_LANTERN.radius ** 2 && !hasCustomTopology()
    ? ground + BEACON_LANTERN.top
    : -Infinity;

export const nearBeaconStair = (x: number, z: number, margin: number): boolean =>
  (x - BEACON_STAIR.x) ** 2 + (z - BEACON_STAIR.z) ** 2 < (balconyOut + margin) ** 2 && !hasCustomTopology();

/** A block between two angles and two radii. */
function block(from: number, to: number, inner: number, outer: number, top: number): CollisionShape {
  const rot = startAngle + (from + to) / 2;
  const out = (inner + outer) / 2;
  return {
    type: 'obb',
    x: BEACON_STAIR.x + out * Math.sin(rot),
    z: BEACON_STAIR.z + out * Math.cos(rot),
    hw: out * Math.tan((to - from) / 2),
    hd: (outer - inner) / 2,
    rot,
    moveTopY: ground + top,
    cameraTopY: ground + top,
  };
}

/** One looks and shoots over it. */
const parapet = (...place: Parameters<typeof block>): CollisionShape => ({ ...block(...place), cameraTopY: -Infinity });

function inPieces<Shape>(from: number, to: number, make: (from: number, to: number) => Shape): Shape[] {
  const pieces = Math.ceil((to - from) / PIECE);
  return Array.from({ length: pieces }, (_, k) => make(lerp(from, to, k / pieces), lerp(from, to, (k + 1) / pieces)));
}

/** Where the balconies stand out beyond the flights, and where the second one ends. */
function cheek(turn: number, inner: number): CollisionShape {
  const half = THICKNESS / (stairOut + balconyOut);
  return parapet(turn - half, turn + half, inner, balconyOut, stairHeightAt(turn) + PARAPET);
}

export function beaconColliders(): CollisionShape[] {
  const { x, z } = BEACON_STAIR;
  const round = { type: 'circle', x, z } as const;
  const stretches = [
    [0, flight1End],
    [flight1End, balcony1End],
    [balcony1End, flight2End],
    [flight2End, balcony2End],
  ];
  return [
    { ...round, r: coreRadius, moveTopY: ground + coreHeight, cameraTopY: ground + coreHeight, raisedGround: true },
    { ...round, r: BEACON_LANTERN.radius, cameraTopY: ground + BEACON_LANTERN.top },
    ...stretches.flatMap(([start, end]) =>
      inPieces(start, end, (from, to) => {
        const reach = stairReachAt((from + to) / 2);
        const flank = { ...block(from, to, coreRadius, reach, stairHeightAt(from)), raisedGround: true };
        return [
          // The lowest steps are taken from the ground, also by those who look for a way.
          ...(stairHeightAt(from) > MOVEMENT.stepHeight ? [flank] : []),
          parapet(from, to, reach - THICKNESS, reach, stairHeightAt(to) + PARAPET),
        ];
      }).flat(),
    ),
    ...[flight1End, balcony1End, flight2End].map((turn) => cheek(turn, stairOut - THICKNESS)),
    cheek(balcony2End, coreRadius),
    // Round the gallery, but for the second balcony.
    ...inPieces(balcony2End, flight2End + FULL_TURN, (from, to) =>
      parapet(from, to, coreRadius - THICKNESS, coreRadius, coreHeight + PARAPET),
    ),
  ];
}
