// After an edit of the land: all that stands on it, or lies in it, follows. Whatever is edited meanwhile waits for the
// next round, so that many strokes cost few of them.

import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { renewCollisionWorld } from '../../game/sim/movement/colliders';
import { runInSlices } from '../pacing/gpuWorkQueue';
import { landEdited } from '../terrain/chunkWorkers';
import type { WorldRenderer } from '../worldRenderer';

const overlap = (a: Bounds, b: Bounds): boolean =>
  a.minX < b.maxX && a.maxX > b.minX && a.minZ < b.maxZ && a.maxZ > b.minZ;

/** While a brush is at work: the ground and its plants alone. */
export function redrawGround(renderer: WorldRenderer, region: Bounds, isLayout = false): void {
  landEdited(region, isLayout);
  renderer.rebuildTerrain(region);
}

export class LandFollower {
  private readonly due: Bounds[] = [];
  private isAllDue = false;
  private round: Promise<void> | null = null;

  /** `settle` brings those who live there to where they now stand; without regions, everybody. */
  constructor(
    private readonly renderer: WorldRenderer,
    private readonly settle: (regions: readonly Bounds[] | null) => void,
  ) {}

  get isBusy(): boolean {
    return this.round !== null;
  }

  /** Completes when everything stands again. */
  follow(region: Bounds): Promise<void> {
    this.due.push(region);
    return this.begin();
  }

  /** After a moved town or lake, another map's paint, or anything else that may reach everywhere. */
  followEverywhere(): Promise<void> {
    const { renderer } = this;
    landEdited(undefined, true);
    // The zones are prepared anew with the ground, and then lay their water into what lies there.
    renderer.rebuildWaterBodies();
    renderer.rebuildTerrain();
    this.isAllDue = true;
    return this.begin();
  }

  private begin(): Promise<void> {
    this.round ??= this.rounds().finally(() => {
      this.round = null;
    });
    return this.round;
  }

  private async rounds(): Promise<void> {
    while (this.isAllDue || this.due.length > 0) {
      const regions = this.isAllDue ? null : this.due.slice();
      this.due.length = 0;
      this.isAllDue = false;
      await this.bringAlong(regions);
      if (this.renderer.isShutDown) return;
    }
  }

  private async bringAlong(regions: readonly Bounds[] | null): Promise<void> {
    const { renderer } = this;
    const { land, placedAssets, scenery, zones } = renderer;
    for (const region of regions ?? []) land.farTerrain.rebuildRegion(region);
    for (const region of regions ?? [undefined]) placedAssets?.reSeat(region);
    await runInSlices(renewCollisionWorld(renderer.seed));
    if (renderer.isShutDown) return;
    this.settle(regions);
    renderer.atmosphere.haze.forget();
    const touched = zonesOf(activeWorld()).filter(
      (zone) =>
        (zones.preparedZones.has(zone.id) || zones.pendingZonePrepares.has(zone.id)) &&
        (!regions || regions.some((region) => overlap(zoneRectangle(zone), region))),
    );
    // The shores are measured by a worker meanwhile.
    const shores = regions ? touched.map((zone) => land.water.renewZone(zone)) : [];
    for (const zone of touched) if (!renderer.isShutDown) await scenery.dressing.redressZone(zone, regions);
    await Promise.all(shores);
  }
}
