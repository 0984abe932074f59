// The floor of a rift is built where it is walked on: the client makes the same one from the little that it is told.

import { furnish, interiorSiteAt, setObstacles, unfurnish } from '../content/instances/interiors';
import { buildRiftFloor } from '../content/instances/rifts/buildRiftFloor';
import type { RiftFloor } from '../content/instances/rifts/riftFloor';
import { riftObstacles, riftSite } from '../content/instances/rifts/riftInterior';
import type { Entity } from '../sim/world/entity';
import type { RiftFloorState } from '../sim/world/views';

const OWNER = 'session:rift';

export class RiftGround {
  private shown: RiftFloorState | null = null;
  private floor: RiftFloor | null = null;
  /** What stands in the way, as it was last set down. */
  private inTheWay = '';

  /** At every snapshot. */
  follow(state: RiftFloorState | null, entities: ReadonlyMap<number, Entity>): void {
    if (state?.instanceId !== this.shown?.instanceId || state?.floorIndex !== this.shown?.floorIndex) this.build(state);
    if (this.floor?.gate || this.floor?.puzzle.kind === 'boulder_push') this.placeObstacles(entities);
  }

  private build(state: RiftFloorState | null): void {
    if (this.floor && this.shown) unfurnish(this.shown.origin);
    setObstacles(OWNER, []);
    this.inTheWay = '';
    this.shown = state;
    this.floor = null;
    // Where realm and client share a process, the realm's own floor stands there already.
    if (!state || interiorSiteAt(state.origin.x, state.origin.z)) return;
    const { seed, baseLevel, floorIndex, upgrade, origin } = state;
    this.floor = buildRiftFloor(seed, baseLevel, floorIndex, upgrade);
    furnish(riftSite(this.floor, origin));
  }

  private placeObstacles(entities: ReadonlyMap<number, Entity>): void {
    if (!this.floor || !this.shown) return;
    const objects = [...entities.values()].filter(({ kind }) => kind === 'object');
    const gate = objects.some(({ templateId }) => templateId === 'rift_gate') ? this.floor.gate : null;
    const boulders = objects
      .filter(({ templateId }) => templateId === 'rift_boulder' || templateId === 'rift_boulder_placed')
      .map(({ pos }) => pos);
    const inTheWay = JSON.stringify([gate !== null, boulders.map(({ z }) => z)]);
    if (inTheWay === this.inTheWay) return;
    this.inTheWay = inTheWay;
    setObstacles(OWNER, riftObstacles(this.shown.origin, gate, boulders));
  }
}
