// Where the lamps stand along the roads: the same list for the picture and for the feet.
import { travelPortalsOf, zoneContaining, zonesOf } from '../../content/activeWorld';
import { STREETLAMP_RADIUS } from '../../content/models/sizes';
import { distXZ } from '../../content/shared/geometry';
import { terrainHeight } from '../../content/terrain/lattice';
import { placeDeciding } from '../../content/terrain/paint/places';
import { roadDistance } from '../../content/terrain/roads';
import { placeRoadsideSites, type RoadsideSite } from '../../content/terrain/roadside';
import { Collider, colliderOverlaps } from './collider';
import { collisionWorldFor } from './colliders';
import type { CollisionWorld } from './collisionWorld';

const SITE_RADIUS = 0.5; // yards
/** From the road's given line, which those walk who go from point to point. */
const LINE_CLEARANCE = 2;
/** No post shall stand before the eyes with which a newcomer first sees the world, or a land beyond a portal. */
const ARRIVAL_CLEARANCE = 10;

export function roadsideSitesFor(seed: number): readonly RoadsideSite[] {
  return collisionWorldFor(seed).roadsideSites;
}

/** The last step of building a collision world. Trees need no test: they keep off the roads by themselves. */
export function* raiseLampPosts(world: CollisionWorld): Generator<void, void> {
  const { assembly, seed } = world;
  const landings = travelPortalsOf(assembly).flatMap(({ a, b }) => [a.landing, b.landing]);
  const arrivals = [assembly.playerStart, ...landings];
  const lamps = placeRoadsideSites(
    assembly.litRoads?.length ? assembly.litRoads : assembly.roads,
    zonesOf(assembly).map((zone) => zone.hub),
    {
      roadClear: roadDistance,
      groundAt: (x, z) => terrainHeight(x, z, seed),
      blocked: (x, z) =>
        arrivals.some((arrival) => distXZ(arrival, { x, z }) < ARRIVAL_CLEARANCE) ||
        placeDeciding('unlit', x, z, terrainHeight(x, z, seed)) !== undefined ||
        world.builtAt(x, z).some((collider) => colliderOverlaps(collider, x, z, SITE_RADIUS)),
      areaAt: (x, z) => zoneContaining(x, z)?.id ?? null,
    },
    { authoredClearMin: LINE_CLEARANCE },
  );
  const sites: RoadsideSite[] = [];
  for (const site of lamps) {
    sites.push(site);
    yield;
  }
  world.roadsideSites = sites;
  for (const { x, z } of sites) {
    world.add(new Collider({ type: 'circle', x, z, r: STREETLAMP_RADIUS, cameraTopY: -Infinity }));
  }
}
