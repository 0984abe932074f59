// After an edit of the land: all that stands on it, or lies in it, follows.

import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import type { Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
import { roadsideSitesFor } from '../../game/sim/movement/roadsideSitesFor';
import { landEdited } from '../terrain/chunkWorkers';
import type { WorldRenderer } from '../worldRenderer';

const overlap = (a: Bounds, b: Bounds): boolean =>
  a.minX < b.maxX && a.maxX > b.minX && a.minZ < b.maxZ && a.maxZ > b.minZ;

/** While a brush is at work: the ground and its plants alone. */
export function redrawGround(renderer: WorldRenderer, region: Bounds, isLayout = false): void {
  landEdited(region, isLayout);
  renderer.rebuildTerrain(region);
}

const touched = (renderer: WorldRenderer, region: Bounds): ZoneDef[] =>
  zonesOf(activeWorld()).filter((zone) => renderer.zones.prepared.has(zone.id) && overlap(zoneRectangle(zone), region));

/** Shores, towns, props, lamps and the horizon, each in its own time. */
export async function followLand(renderer: WorldRenderer, region: Bounds, isLayout = false): Promise<void> {
  redrawGround(renderer, region, isLayout);
  renderer.land.farTerrain.rebuildRegion(region);
  renderer.placedAssets?.reSeat(region);
  const zones = touched(renderer, region);
  for (const zone of zones) renderer.land.water.unloadZone(zone);
  await Promise.all(zones.map((zone) => renderer.land.water.ensureZone(zone, {})));
  for (const zone of zones) {
    if (renderer.isShutDown || !isBuiltUpon(region, renderer.seed)) return;
    await renderer.scenery.dressing.redressZone(zone);
  }
}

/** Whether anything stands there that a zone's dressing holds. */
function isBuiltUpon({ minX, maxX, minZ, maxZ }: Bounds, seed: number): boolean {
  const holds = (x: number, z: number): boolean => x >= minX && x <= maxX && z >= minZ && z <= maxZ;
  const props: readonly unknown[] = Object.values(activeWorld().props).flat();
  const isThere = (prop: unknown): boolean => {
    if (Array.isArray(prop)) return holds(prop[0], prop[1]);
    const { x, z, x1, z1, x2, z2 } = prop as Record<string, number>;
    return x1 === undefined ? holds(x, z) : holds((x1 + x2) / 2, (z1 + z2) / 2);
  };
  return props.some(isThere) || roadsideSitesFor(seed).some(({ x, z }) => holds(x, z));
}

/** A moved town or lake, another map's paint, or anything else that may reach everywhere. */
export async function followAll(renderer: WorldRenderer): Promise<void> {
  landEdited(undefined, true);
  renderer.rebuildTerrain();
  renderer.rebuildWaterBodies();
  renderer.placedAssets?.reSeat();
  for (const zone of zonesOf(activeWorld())) {
    if (renderer.isShutDown) return;
    await renderer.scenery.dressing.redressZone(zone);
  }
}
