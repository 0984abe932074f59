// What of the rifts is alive beyond its bodies: where their hum comes from, and where one must not stand.

import type { Object3D } from 'three';
import type { AmbientPoint } from '../../../game/audio/ambience';
import { riftSlotAt } from '../../../game/content/instances/space';
import type { Id } from '../../../game/content/shared/constants';
import { groundHeight } from '../../../game/content/terrain/height';
import { onDemand } from '../../../game/files/onDemand';
import type { Entity } from '../../../game/sim/world/entity';
import { disposeTree } from '../../assets/materials';
import { inCategory } from '../../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../../stage';
import type { RiftDeathZoneVisuals } from './riftDeathZones';

interface RiftMarker extends AmbientPoint {
  kind: 'rift_portal' | 'rift_roller' | 'rift_ice_glide';
  entityId: Id;
}

const zonesCode = onDemand('the deadly circles of rifts', () => import('./riftDeathZones'));
const LOOK_FRAMES = 10; // between two searches for sources that have come or gone

function soundOf({ templateId, riftSliding }: Entity): RiftMarker['kind'] | null {
  if (templateId === 'rift_portal' || templateId === 'rift_roller') return templateId;
  return riftSliding ? 'rift_ice_glide' : null;
}

const known = new Map<Id, RiftMarker>();

/** Empties the list and fills it anew. A source keeps its record, and so its loop, for as long as it lives. */
export function collectRiftMarkers(entities: ReadonlyMap<Id, Entity>, list: RiftMarker[]): void {
  list.length = 0;
  for (const [id, entity] of entities) {
    const kind = soundOf(entity);
    if (!kind) continue;
    let marker = known.get(id);
    if (marker?.kind !== kind) {
      marker = { id: `${kind}:${id}`, entityId: id, kind, x: 0, y: 0, z: 0 };
      known.set(id, marker);
    }
    list.push(marker);
  }
  if (known.size > list.length) for (const [id, marker] of known) if (!list.includes(marker)) known.delete(id);
}

export class RiftSigns implements PictureSystem {
  private markers: RiftMarker[] = [];
  private found: RiftMarker[] = [];
  private visuals: RiftDeathZoneVisuals | null = null;

  constructor(private readonly stage: Stage) {}

  sync(frame: Frame): void {
    if (frame.index % LOOK_FRAMES === 0) this.listen();
    const { entities } = this.stage.sim;
    for (const marker of this.markers) {
      const pos = entities.get(marker.entityId)?.pos;
      if (!pos) continue;
      marker.x = pos.x;
      marker.y = pos.y;
      marker.z = pos.z;
    }
    this.burn(frame.dt);
  }

  dispose(): void {
    this.visuals?.dispose();
  }

  private listen(): void {
    const { ambientPointSources: heard, sim } = this.stage;
    const { markers, found } = this;
    collectRiftMarkers(sim.entities, found);
    for (const marker of markers) if (!found.includes(marker)) heard.splice(heard.indexOf(marker), 1);
    for (const marker of found) if (!markers.includes(marker)) heard.push(marker);
    this.markers = found;
    this.found = markers;
  }

  private burn(dt: number): void {
    const { scene, seed, sim } = this.stage;
    // On arrival: a circle that kills must be seen the moment it appears.
    const code = !this.visuals && riftSlotAt(sim.player.pos.x) !== null ? zonesCode() : null;
    if (code) {
      this.visuals = new code.RiftDeathZoneVisuals(scene, (x, z) => groundHeight(x, z, seed));
      this.link(this.visuals.sample(sim.player.pos));
    }
    this.visuals?.sync(sim.riftBossDeathZones());
    this.visuals?.update(dt);
  }

  /** If that fails, the first circle costs a hitch, and no more. */
  private link(sample: Object3D): void {
    const { stage } = this;
    const putAway = () => disposeTree(sample.removeFromParent());
    stage.scene.add(inCategory('prewarm', sample));
    stage.compileGate(sample).then(putAway, putAway);
  }
}
