// From a town's layout to the plain lists that rules, maps and picture read.

import type { BuildingPlot, FenceProp, FullTownProps } from '../zones/assembly';
import type { BuildingPlacement, FencePlacement, Placement, StallPlacement, TownLayout, WellPlacement } from './town';
import { followsGate } from './walls';

export function placedProp({ id, assetId, position, rotation, nativeDimensions: size }: Placement) {
  return { id, assetId, ...position, w: size.width, d: size.depth, rot: rotation, height: size.height };
}

export function buildingProp(building: BuildingPlacement): BuildingPlot {
  return { ...placedProp(building), kind: building.kind };
}

export function wellProp({ id, assetId, position, radius, height }: WellPlacement): FullTownProps['wells'][number] {
  return { id, assetId, ...position, r: radius, height };
}

export function stallProp(stall: StallPlacement): FullTownProps['stalls'][number] {
  const { halfWidth, halfDepth } = stall.footprint;
  return { ...placedProp(stall), r: Math.hypot(halfWidth, halfDepth), canopyVariant: stall.canopyVariant };
}

export function fenceProp({ id, assetId, start, end, width, height }: FencePlacement): FenceProp {
  return { id, assetId, x1: start.x, z1: start.z, x2: end.x, z2: end.z, width, height };
}

export function wallProps({ segments, gates }: TownLayout['wall']): FullTownProps['walls'] {
  return segments.map((segment) => {
    const { id, assetId, height, footprint } = segment;
    return {
      id,
      assetId,
      ...footprint.center,
      w: 2 * footprint.halfWidth,
      d: 2 * footprint.halfDepth,
      rot: footprint.rotation,
      height,
      ...(followsGate(segment, gates) && { mirrored: true }),
    };
  });
}
