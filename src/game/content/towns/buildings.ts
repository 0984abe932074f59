/*
 * Turns the size, place and rotation of a building into the records that others use: a placement
 * with its door, the fit of a lot on uneven ground, a height, and tests for points within the
 * walls. `makeBuildingPlacement` places the model first and then derives the entrance from it
 * through `frontSocket`. The ground fit and the point tests take a plot instead, measured by `w`
 * across the front and by `d` towards the door.
 */
import type { Point } from '../shared/geometry';
import type { BuildingKind, BuildingPlot } from '../zones/assembly';
import { inFrontOf, placeModel, rotateOffset } from './plan';
import type { BuildingPlacement, BuildingSocket, Placement } from './town';

const FRONT_CLEARANCE = 1.5; // yards from a door to where one stands before it
export const footprintSampleStep = 0.5;

/**
 * The heights have to add up: 1.35 below grade and 15 above it make the model's 16.35. The
 * approach lies 5.5 yards from the plot's centre, which is half the depth of 9 plus 1.
 */
export const grandArmouryLandmark = {
  landmark: 'eastbrook_grand_armoury',
  plot: { x: 17.5, z: -5.5, w: 13, d: 9, rot: -Math.PI / 2 },
  nativeBounds: { width: 13, height: 16.35, depth: 9 },
  foundationDepth: 1.35,
  aboveGradeHeight: 15,
  modelUnitsPerWorldYard: 1,
  frontApproachWorld: { x: 12, z: -5.5 },
} as const;

export const buildingHeightByKind: Record<BuildingKind, number> = {
  house: 8,
  inn: 7.8,
  chapel: 10.8,
  hollowHouse: 8,
  hollowInn: 8.5,
  hollowChapel: 10.5,
  hollowSmith: 6.2,
  hollowMarket: 5.2,
};

export type Lot = Pick<BuildingPlot, 'x' | 'z' | 'w' | 'd' | 'rot'>;

export interface BuildingGroundFit {
  entranceWorld: Point;
  entranceGroundY: number;
  minGroundY: number;
  maxGroundY: number;
  modelBottomY: number;
  cameraTopY: number;
  /** How much masonry must be added below the model so that no side of it hangs in the air. */
  foundationSkirtDepth: number;
}

/** A place on a building's front, and where one stands to use it. */
export function frontSocket(
  building: Placement,
  name: string,
  lateral: number,
  clearance = FRONT_CLEARANCE,
): BuildingSocket {
  return {
    id: `${building.id}_${name}`,
    localPosition: { x: lateral, z: building.nativeDimensions.depth / 2 },
    position: inFrontOf(building, 0, lateral),
    standingPoint: inFrontOf(building, clearance, lateral),
  };
}

export function makeBuildingPlacement(
  id: string,
  assetId: string,
  kind: BuildingKind,
  position: Point,
  width: number,
  height: number,
  depth: number,
  rotation: number,
  entranceOffsetX = 0,
  frontClearance = FRONT_CLEARANCE,
): BuildingPlacement {
  const placed = placeModel(id, assetId, position, rotation, { width, height, depth });
  const entrance = frontSocket(placed, 'entrance', entranceOffsetX, frontClearance);
  return {
    ...placed,
    kind,
    maxCornerRadius: Math.hypot(width / 2, depth / 2),
    frontClearance,
    frontStandingPoint: entrance.standingPoint,
    sockets: { entrance },
  };
}

/** A building stands at the height of its door; the rest of the plot may lie above or below that. */
export function buildingGroundFit(
  plot: BuildingPlot,
  groundAt: (x: number, z: number) => number,
  doorOffset = 0,
): BuildingGroundFit {
  // Rounding up keeps samples at most `footprintSampleStep` apart, and the loops below include
  // both edges: a width of 5.5 gives 11 steps and 12 points. The floor of 1 prevents a division by
  // zero for a lot without extent.
  const across = Math.max(1, Math.ceil(plot.w / footprintSampleStep));
  const along = Math.max(1, Math.ceil(plot.d / footprintSampleStep));
  let minGroundY = Infinity;
  let maxGroundY = -Infinity;
  for (let i = 0; i <= across; i++) {
    for (let j = 0; j <= along; j++) {
      const { x, z } = footprintPoint(plot, plot.w * (i / across - 0.5), plot.d * (j / along - 0.5));
      const y = groundAt(x, z);
      minGroundY = Math.min(minGroundY, y);
      maxGroundY = Math.max(maxGroundY, y);
    }
  }
  const entranceWorld = footprintPoint(plot, doorOffset, plot.d / 2);
  const entranceGroundY = groundAt(entranceWorld.x, entranceWorld.z);
  const modelBottomY = entranceGroundY - (isGrandArmoury(plot) ? grandArmouryLandmark.foundationDepth : 0);
  // With the ground at 10 by the door and 8 at the lowest sample, an ordinary building needs a
  // skirt of 2; the armoury, whose bottom sits at 8.65, needs 0.65. The clamp gives 0 where the
  // lot lies higher than the model's bottom.
  return {
    entranceWorld,
    entranceGroundY,
    minGroundY,
    maxGroundY,
    modelBottomY,
    cameraTopY: entranceGroundY + buildingHeight(plot),
    foundationSkirtDepth: Math.max(0, modelBottomY - minGroundY),
  };
}

export function isGrandArmoury(building: Pick<BuildingPlot, 'landmark'>): boolean {
  return building.landmark === grandArmouryLandmark.landmark;
}

/** Yards above the ground. */
export function buildingHeight(building: BuildingPlot): number {
  // The landmark's height wins even over a height set on its plot.
  if (isGrandArmoury(building)) return grandArmouryLandmark.aboveGradeHeight;
  return building.height ?? buildingHeightByKind[building.kind];
}

export function footprintPoint(plot: Pick<Lot, 'x' | 'z' | 'rot'>, lateral: number, forward: number): Point {
  return rotateOffset(plot, plot.rot, lateral, forward);
}

/**
 * Turns the offset back into the lot's own frame and compares it with half the sides, edges
 * included. For the armoury, the point 12, -5.5 is 5.5 forward against a half depth of 4.5:
 * outside, unless `margin` is at least 1.
 */
export function lotContainsPoint(plot: Lot, x: number, z: number, margin = 0): boolean {
  const dx = x - plot.x;
  const dz = z - plot.z;
  const cos = Math.cos(plot.rot);
  const sin = Math.sin(plot.rot);
  return Math.abs(dx * cos - dz * sin) <= plot.w / 2 + margin && Math.abs(dx * sin + dz * cos) <= plot.d / 2 + margin;
}

const innsTestedByLot = new Set<string | undefined>(['eastbrook_inn', 'fenbridge_crooked_reed_inn']);

/** Older maps count a building's rotation the other way round. Walls follow `lotContainsPoint`. */
export function buildingContainsPoint(building: BuildingPlot, x: number, z: number, margin = 0): boolean {
  // The sign is flipped on a copy, so the record keeps its rotation. A building without an id is
  // not in the set and is flipped too.
  return lotContainsPoint(
    innsTestedByLot.has(building.id) ? building : { ...building, rot: -building.rot },
    x,
    z,
    margin,
  );
}
