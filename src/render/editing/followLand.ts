// After an edit of the land: all that stands on it, or lies in it, follows.

import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import type { Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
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
    if (renderer.isShutDown) return;
    renderer.scenery.dressing.forgetZone(zone);
    await renderer.scenery.dressing.ensureZone(zone);
  }
}

/** A moved town or lake, another map's paint, or anything else that may reach everywhere. */
export async function followAll(renderer: WorldRenderer): Promise<void> {
  landEdited(undefined, true);
  renderer.rebuildTerrain();
  renderer.rebuildWaterBodies();
  renderer.placedAssets?.reSeat();
  for (const zone of zonesOf(activeWorld())) {
    if (renderer.isShutDown) return;
    if (!renderer.scenery.dressing.isDressed(zone)) continue;
    renderer.scenery.dressing.forgetZone(zone);
    await renderer.scenery.dressing.ensureZone(zone);
  }
}
