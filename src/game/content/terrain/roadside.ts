import { distanceToSegment, distXZ, type Point, type Pos } from '../shared/geometry';
import type { Circle } from '../zones/zoneDef';
import { CellIndex } from './cellIndex';

export interface RoadsideSite extends Pos {
  /** The facing that looks at the road. */
  roadYaw: number;
  areaId: string | null;
}

export interface RoadsideEnvironment {
  roadClear(x: number, z: number): number;
  groundAt(x: number, z: number): number;
  blocked(x: number, z: number): boolean;
  areaAt?(x: number, z: number): string | null;
}

const defaults = {
  /** Yards of road between two sites near a hub, and in the open. */
  spacing: 22,
  openSpacing: 44,
  /** A hub is near within its radius times `reachScale`, plus `reachPad`. */
  reachScale: 1,
  reachPad: 12,
  offset: 3.2,
  /** The band of road distance in which a site must end. */
  clearMin: 2.2,
  clearMax: 5,
  /** From the given lines themselves, which the drawn road strays from. */
  authoredClearMin: 0,
  nudgeStep: 0.4,
  maxNudges: 8,
  minSeparation: 12,
  minGroundY: -3.7,
};
export type RoadsideOptions = Partial<typeof defaults>;

/** Places for lamps along the roads, left and right in turn. */
export function* placeRoadsideSites(
  roads: readonly (readonly Point[])[],
  hubs: readonly Circle[],
  land: RoadsideEnvironment,
  options: RoadsideOptions = {},
): Generator<RoadsideSite, void> {
  const rules = { ...defaults, ...options };
  const taken = new CellIndex<Point>(Math.max(1, rules.minSeparation));
  const nearHub = (point: Point) =>
    hubs.some((hub) => distXZ(hub, point) <= hub.radius * rules.reachScale + rules.reachPad);
  const nearLine = ({ x, z }: Point) =>
    roads.some((road) =>
      road.some((to, i) => i > 0 && distanceToSegment(road[i - 1], to, x, z) < rules.authoredClearMin),
    );

  function siteBeside(onRoad: Point, outward: Point): RoadsideSite | undefined {
    let offset = rules.offset;
    for (let nudges = 0; nudges <= rules.maxNudges; nudges++) {
      const site = { x: onRoad.x + outward.x * offset, z: onRoad.z + outward.z * offset };
      const clear = land.roadClear(site.x, site.z);
      if (clear < rules.clearMin || clear > rules.clearMax) {
        offset += clear < rules.clearMin ? rules.nudgeStep : -rules.nudgeStep;
        continue;
      }
      if (nearLine(site) || taken.at(site.x, site.z).some((other) => distXZ(other, site) < rules.minSeparation)) return;
      const y = land.groundAt(site.x, site.z);
      if (y < rules.minGroundY || land.blocked(site.x, site.z)) return;
      taken.add(site, site.x, site.z, rules.minSeparation);
      return { ...site, y, roadYaw: yawToRoad(land, site, onRoad), areaId: land.areaAt?.(onRoad.x, onRoad.z) ?? null };
    }
  }

  for (const road of roads) {
    let side = 1;
    let along = rules.spacing / 2;
    for (let i = 1; i < road.length; i++) {
      const from = road[i - 1];
      const stretch = distXZ(from, road[i]);
      if (stretch <= 1e-6) continue;
      const dx = (road[i].x - from.x) / stretch;
      const dz = (road[i].z - from.z) / stretch;
      while (along < stretch) {
        const onRoad = { x: from.x + dx * along, z: from.z + dz * along };
        const site = siteBeside(onRoad, { x: -dz * side, z: dx * side });
        if (site) yield site;
        side = -side;
        along += nearHub(onRoad) ? rules.spacing : rules.openSpacing;
      }
      along -= stretch;
    }
  }
}

function yawToRoad(land: RoadsideEnvironment, { x, z }: Point, onRoad: Point): number {
  const riseX = land.roadClear(x + 0.5, z) - land.roadClear(x - 0.5, z);
  const riseZ = land.roadClear(x, z + 0.5) - land.roadClear(x, z - 0.5);
  const rise = Math.hypot(riseX, riseZ);
  return Number.isFinite(rise) && rise > 1e-6 ? Math.atan2(-riseX, -riseZ) : Math.atan2(onRoad.x - x, onRoad.z - z);
}
