// Large pieces of set dressing. Once attached they stay for the renderer's life; only their visibility
// and their shadows follow the camera.
import { Box3, InstancedMesh, type Object3D, type Scene } from 'three';
import { disposeTree } from './assets/materials';
import { attachGated } from './compiling';
import { sightSubject } from './dressing/sightHole';
import type { ZoneFeature } from './dressing/zoneFeature';
import type { PointLightBudget } from './look/pointLights';
import type { Frame, PictureSystem } from './stage';

interface CullEntry {
  group: Object3D;
  footprint: Box3;
  drawDistance: number;
  shadowCasting: boolean;
  shadowCasters: Object3D[] | null;
}

/** Yards. The gap keeps shadows from flickering at the edge. */
const SHADOWS_ON_WITHIN = 110;
const SHADOWS_OFF_BEYOND = 130;

function makeStatic(root: Object3D, animated: readonly Object3D[] = []): void {
  root.updateMatrixWorld(true);
  root.traverse((object) => {
    object.matrixAutoUpdate = animated.includes(object);
  });
}

export class ZoneFeatures implements PictureSystem {
  private readonly features: ZoneFeature[] = [];
  private readonly entries: CullEntry[] = [];
  private disposed = false;

  constructor(
    private readonly scene: Scene,
    private readonly pointLights: PointLightBudget,
  ) {}

  async attach(
    feature: ZoneFeature,
    gate: ((group: Object3D) => Promise<void>) | null,
    asStatic: boolean,
  ): Promise<void> {
    const { group } = feature;
    this.features.push(feature);
    this.pointLights.adoptAllIn(group);
    for (const light of feature.glowLights ?? []) this.pointLights.adopt(light);
    for (const flame of feature.flames ?? []) {
      flame.castShadow = false;
      if (feature.cullGroups) group.attach(flame);
    }
    if (asStatic) makeStatic(group, feature.animated);
    await attachGated(this.scene, group, gate, () => this.disposed);
    if (!this.disposed) for (const part of feature.cullGroups ?? [group]) this.register(part, feature.drawDistance);
  }

  sync(frame: Frame): void {
    const { eye, cullFar, time } = frame;
    sightSubject.value.copy(frame.subject);
    for (const entry of this.entries) {
      const { min, max } = entry.footprint;
      const dx = Math.max(min.x - eye.x, 0, eye.x - max.x);
      const dz = Math.max(min.z - eye.z, 0, eye.z - max.z);
      const distance = Math.sqrt(dx * dx + dz * dz);
      entry.group.visible = distance <= Math.min(cullFar, entry.drawDistance);
      const casting = distance < (entry.shadowCasting ? SHADOWS_OFF_BEYOND : SHADOWS_ON_WITHIN);
      if (casting === entry.shadowCasting) continue;
      entry.shadowCasting = casting;
      entry.shadowCasters ??= entry.group.getObjectsByProperty('castShadow', true);
      for (const caster of entry.shadowCasters) caster.castShadow = casting;
    }
    for (const feature of this.features) if (feature.group.visible) feature.update?.(time, frame);
  }

  dispose(): void {
    this.disposed = true;
    for (const feature of this.features) {
      feature.dispose?.();
      disposeTree(feature.group);
    }
  }

  private register(group: Object3D, drawDistance = Infinity): void {
    group.traverse((mesh) => {
      if (!(mesh instanceof InstancedMesh) || mesh.count === 0 || mesh.instanceMatrix.array[15] !== 0) return;
      console.error(
        `attachZoneFeature: "${group.name}" holds an InstancedMesh with unseeded instance matrices; seed placements before attach or its cull footprint is wrong`,
      );
    });
    this.entries.push({
      group,
      footprint: new Box3().setFromObject(group),
      drawDistance,
      shadowCasting: true,
      shadowCasters: null,
    });
  }
}
