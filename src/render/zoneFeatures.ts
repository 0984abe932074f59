// Large pieces of set dressing. Their visibility and their shadows follow the camera; those of far zones are let go.
import { Box3, InstancedMesh, type Object3D, type Scene } from 'three';
import { disposeTree } from './assets/materials';
import { sightSubject } from './dressing/merging/sightHole';
import type { ZoneFeature } from './dressing/zoneFeature';
import type { PointLightBudget } from './look/pointLights';
import { recordBuild } from './measuring/buildLedger';
import { inCategory } from './measuring/renderCategory';
import type { Programs } from './pacing/programs';
import { ResourceScope } from './pacing/resourceScope';
import { createCompileAdapter, createWatchedRevealGate } from './pacing/revealGate';
import type { Frame, PictureSystem } from './stage';

interface ZoneFeatureCullEntry {
  group: Object3D;
  footprint: Box3;
  drawDistance: number;
  shadowCasting: boolean;
  /**
   * Null until the first switch. Then it holds just the objects that cast by themselves, so that
   * switching back on gives no shadow to a mesh that was built without one.
   */
  shadowCasters: Object3D[] | null;
  /** The family whose programs it waits for; null once it may be shown. */
  heldBy: string | null;
}

/** Yards. The gap keeps shadows from flickering at the edge. */
const SHADOWS_ON_WITHIN = 110;
const SHADOWS_OFF_BEYOND = 130;
/** Yards within which a hidden thing is missed. */
const IMMINENT = 160;
const REVEAL_MS = 400; // what a part of a feature usually takes to be ready

function holdsAny(root: Object3D, parts: readonly Object3D[]): boolean {
  return parts.includes(root) || root.children.some((child) => holdsAny(child, parts));
}

export function isWithin(object: Object3D | null, root: Object3D): boolean {
  return object === root || (object !== null && isWithin(object.parent, root));
}

/**
 * The matrices are composed once and then left alone, so the update has to come before the flags
 * go off. Whatever isn't in the animated list keeps its local matrix, even if its position is
 * changed later.
 */
function makeStatic(root: Object3D, animated: readonly Object3D[] = []): void {
  root.updateMatrixWorld(true);
  root.traverse((object) => {
    object.matrixAutoUpdate = animated.includes(object);
  });
}

export class ZoneFeatures implements PictureSystem {
  private readonly features: ZoneFeature[] = [];
  private readonly zoneFeatureGroups: ZoneFeatureCullEntry[] = [];
  private readonly scope = new ResourceScope();
  private readonly resources = new Map<ZoneFeature, { dispose(): void }>();
  private readonly gateKeys = new Map<ZoneFeature, string>();
  private attachedCount = 0;
  private programs: Programs | null = null;
  /**
   * The gate finds what a key stands for in the live list of entries, so a part drops out as soon
   * as its hold is cleared. The programs are read when the gate asks, since attach sets them
   * later.
   */
  private readonly gate = createWatchedRevealGate(
    createCompileAdapter({
      prepare: async (root, priority, label) => this.programs?.prepare(root, priority, label),
      startAfterInitialPaint: () => this.initialPaint(),
      predictRevealMs: () => REVEAL_MS,
    }),
    (key) => this.zoneFeatureGroups.flatMap(({ group, heldBy }) => (heldBy === key ? group : [])),
  );

  constructor(
    private readonly scene: Scene,
    private readonly pointLights: PointLightBudget,
    private readonly initialPaint: () => Promise<void> | undefined = () => undefined,
  ) {}

  /** With `programs` each part stays hidden until it can be drawn without a stall. */
  attach(feature: ZoneFeature, programs: Programs | null, asStatic: boolean): void {
    const { group } = feature;
    const startedAt = performance.now();
    this.programs = programs;
    const resource = this.scope.add({
      dispose() {
        feature.dispose?.();
        disposeTree(group);
      },
    });
    if (this.scope.isRetired) return;
    this.features.push(feature);
    this.resources.set(feature, resource);
    this.pointLights.adoptAllIn(group);
    for (const light of feature.glowLights ?? []) this.pointLights.adopt(light);
    // Flames lose their shadow before anything is registered, so no later switch turns it on. With
    // cull groups they also move up to the feature's group, keeping their place in the world, and
    // no longer vanish with the part they stood in.
    for (const flame of feature.flames ?? []) {
      flame.castShadow = false;
      if (feature.cullGroups) group.attach(flame);
    }
    if (asStatic) makeStatic(group, feature.animated);
    // The count keeps two groups of one name apart: a group called mill that is the third to be
    // held gets mill:3.
    const heldBy = programs ? `${group.name}:${++this.attachedCount}` : null;
    if (heldBy) this.gateKeys.set(feature, heldBy);
    const parts = feature.cullGroups ?? [group];
    for (const part of parts) this.register(part, feature.drawDistance, heldBy);
    const loose = feature.cullGroups ? group.children.filter((child) => !holdsAny(child, parts)) : [];
    // Children outside the cull groups would show at once while the parts wait, so a held feature
    // registers them too, without a draw distance. Invisible ones are left out, as sync would show
    // them.
    if (heldBy) for (const child of loose) if (child.visible) this.register(child, undefined, heldBy);
    this.scene.add(inCategory('props', group));
    if (heldBy) this.gate.allow(heldBy, false);
    recordBuild('part:attach', startedAt);
  }

  detach(feature: ZoneFeature): void {
    const resource = this.resources.get(feature);
    if (!resource) return;
    this.resources.delete(feature);
    this.features.splice(this.features.indexOf(feature), 1);
    // Collected first, as removing from an array while walking it skips entries. Ancestry decides,
    // so the parts must still hang under the feature's group here.
    const gone = this.zoneFeatureGroups.filter(({ group }) => isWithin(group, feature.group));
    for (const entry of gone) this.zoneFeatureGroups.splice(this.zoneFeatureGroups.indexOf(entry), 1);
    this.gate.forget(this.gateKeys.get(feature) ?? '');
    this.gateKeys.delete(feature);
    this.pointLights.releaseAllIn(feature.group);
    feature.group.removeFromParent();
    this.scope.free(resource);
  }

  /** Behind the curtain, when all programs have been seen to. */
  revealAll(): void {
    // Only the holds are lifted. The parts stay invisible until the next sync measures their
    // distance.
    for (const entry of this.zoneFeatureGroups) {
      if (entry.heldBy !== null) this.gate.settle(entry.heldBy);
      entry.heldBy = null;
    }
  }

  sync(frame: Frame): void {
    const { eye, cullFar, time } = frame;
    sightSubject.value.copy(frame.subject);
    for (const entry of this.zoneFeatureGroups) {
      const { min, max } = entry.footprint;
      // Level distance to the footprint; height doesn't count. With x from 10 to 30, an eye at 4
      // gives max(6, 0, -26) = 6, and one at 20 gives max(-10, 0, -10) = 0.
      const dx = Math.max(min.x - eye.x, 0, eye.x - max.x);
      const dz = Math.max(min.z - eye.z, 0, eye.z - max.z);
      const distance = Math.sqrt(dx * dx + dz * dz);
      const inReach = distance <= Math.min(cullFar, entry.drawDistance);
      // Asked out of reach too, so that a part can be ready before it is due. It comes before the
      // visibility, and a released part in reach shows in the same frame.
      if (entry.heldBy !== null && this.mayShow(entry, distance)) this.release(entry, inReach);
      entry.group.visible = inReach && entry.heldBy === null;
      // At 120 yards a part that casts goes on casting, and one that doesn't stays without until
      // it is nearer than 110.
      const casting = distance < (entry.shadowCasting ? SHADOWS_OFF_BEYOND : SHADOWS_ON_WITHIN);
      if (casting === entry.shadowCasting) continue;
      entry.shadowCasting = casting;
      entry.shadowCasters ??= entry.group.getObjectsByProperty('castShadow', true);
      for (const caster of entry.shadowCasters) caster.castShadow = casting;
    }
    for (const feature of this.features) if (feature.group.visible) feature.update?.(time, frame);
  }

  dispose(): void {
    const { errors } = this.scope.dispose();
    if (errors.length > 0) console.warn('Zone features were disposed of with failures', errors);
  }

  /**
   * The whole family is asked for first, urgently within 160 yards. If it has to wait, a part that
   * is ready by itself may still go ahead of the others.
   */
  private mayShow({ heldBy, group }: ZoneFeatureCullEntry, distance: number): boolean {
    return heldBy === null || this.gate.allow(heldBy, distance < IMMINENT) || this.gate.rootReady(heldBy, group);
  }

  private release(entry: ZoneFeatureCullEntry, inReach: boolean): void {
    entry.heldBy = null;
    if (inReach) this.gate.noteRootRevealedAtReach(entry.group);
    else this.gate.noteRootRevealed(entry.group);
  }

  private register(group: Object3D, drawDistance = Infinity, heldBy: string | null = null): void {
    group.traverse((mesh) => {
      // The last number of the first placement's matrix is 1 for an ordinary placement and 0 in a
      // matrix nobody has filled. This is only reported; the part is registered all the same.
      if (!(mesh instanceof InstancedMesh) || mesh.count === 0 || mesh.instanceMatrix.array[15] !== 0) return;
      console.error(
        `attachZoneFeature: "${group.name}" holds an InstancedMesh with unseeded instance matrices; seed placements before attach or its cull footprint is wrong`,
      );
    });
    // The footprint is measured once, so a part must stand in its place before attach. It starts
    // out as casting, so the first switch is to off and finds the flags as they were built.
    this.zoneFeatureGroups.push({
      group,
      footprint: new Box3().setFromObject(group),
      drawDistance,
      shadowCasting: true,
      shadowCasters: null,
      heldBy,
    });
    if (heldBy) group.visible = false;
  }
}
