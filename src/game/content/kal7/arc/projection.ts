// A campaign map as it lies in a world that isn't its own.
import { distXZ, type Point } from '../../shared/geometry';
import type { Kal7ObjectiveAnchor } from './authoredMaps';

interface Rectangle {
  readonly xMin: number;
  readonly xMax: number;
  readonly zMin: number;
  readonly zMax: number;
}

export interface Kal7ArcMapProjection {
  readonly mapId: string;
  readonly targetZoneId: string;
  readonly source: Rectangle;
  readonly target: Rectangle;
  readonly contentTarget?: Rectangle;
  /** Places of the map and where they have come to lie. */
  readonly controlPoints: readonly { readonly source: Point; readonly target: Point }[];
  /** Of offsets round such a place. */
  readonly localScale?: number;
  readonly objectiveAnchors?: readonly Kal7ObjectiveAnchor[];
  readonly portalIn: Point;
  readonly portalOut: Point;
}

export const KAL7_LOCAL_SCALE = 0.1;

export function remapAuthoredPoint(
  projections: readonly Kal7ArcMapProjection[] | undefined,
  mapId: string,
  point: Point,
): Point {
  const projection = projections?.find((row) => row.mapId === mapId);
  if (!projection) return point;
  const { controlPoints, localScale = KAL7_LOCAL_SCALE, source, target, contentTarget = target } = projection;
  if (controlPoints.length > 0) {
    const nearest = controlPoints.reduce((best, row) =>
      distXZ(row.source, point) < distXZ(best.source, point) ? row : best,
    );
    return {
      x: nearest.target.x + (point.x - nearest.source.x) * localScale,
      z: nearest.target.z + (point.z - nearest.source.z) * localScale,
    };
  }
  const share = (at: number, from: number, to: number): number => (to > from ? (at - from) / (to - from) : 0.5);
  return {
    x: contentTarget.xMin + share(point.x, source.xMin, source.xMax) * (contentTarget.xMax - contentTarget.xMin),
    z: contentTarget.zMin + share(point.z, source.zMin, source.zMax) * (contentTarget.zMax - contentTarget.zMin),
  };
}
