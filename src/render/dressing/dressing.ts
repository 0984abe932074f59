import { Group } from 'three';
import { activeWorld, zoneContaining } from '../../game/content/activeWorld';
import { distXZ } from '../../game/content/shared/geometry';
import type { Steps } from '../../game/content/shared/steps';
import { floorHeight } from '../../game/content/terrain/height';
import { squareLampsOf } from '../../game/content/towns/fixtures';
import type { Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
import { roadsideSitesFor } from '../../game/sim/movement/roadsideSitesFor';
import { disposeTree } from '../assets/materials';
import { isIn, standsIn } from '../editing/standsIn';
import { lightSite, registerLightAnchors } from '../look/nightLights';
import { runInSlices } from '../pacing/gpuWorkQueue';
import type { Frame, PictureSystem, Stage } from '../stage';
import { isWithin } from '../zoneFeatures';
import { nearestPointOf } from '../zones';
import { BiomeFeatures } from './biomeFeatures';
import { buildCampBraziers } from './buildCampBraziers';
import { buildGatherNodes } from './buildGatherNodes';
import { buildGreatTrees } from './buildGreatTrees';
import { releaseDressingModels, tryInSteps } from './dressingModels';
import { plumePixelHeight } from './flames';
import { worldAmbientPoints } from './markers';
import { nightLooks } from './nightLooks';
import type { DressingView, OwnDressing } from './ownDressing';
import { RITUAL_CIRCLE } from './questProps';
import { buildChimneySmoke } from './town/buildChimneySmoke';
import { buildStationProps } from './town/buildStationProps';
import { buildStreetlamps } from './town/buildStreetlamps';
import { buildWorldProps } from './worldProps';
import type { ZoneFeature } from './zoneFeature';
import { fetchShare, type ZoneShare, zoneShare } from './zoneShare';

/** Yards from a zone's edge. Its land shows from farther away; what stands on it isn't worth fetching or drawing until here. */
const DRESSED_WITHIN = 150;
/** The gap is for who walks to and fro over the edge. */
const LET_GO_BEYOND = 200;
const LOOK_AGAIN_AFTER = 8; // yards walked

/** It never moves. Else all that stands in it would be placed anew in each frame. */
const standingGroup = (): Group => Object.assign(new Group(), { matrixAutoUpdate: false });

function* inOneStep(task: () => void): Steps {
  yield task();
}

/** Everything that stands in the open world and isn't ground, plant or entity. It is built zone by zone. */
export class Dressing implements PictureSystem {
  private readonly group = Object.assign(standingGroup(), { name: 'dressing', userData: { renderCategory: 'props' } });
  private readonly views: DressingView[] = [];
  private readonly dressed = new Map<string, Promise<void>>();
  private readonly zoneGroups = new Map<ZoneDef, Group>();
  private readonly attached = new Map<ZoneDef, ZoneFeature[]>();
  /** Zones whose land is built, and that the player hasn't come near yet. */
  private readonly distant = new Set<ZoneDef>();
  private readonly dressing = new Set<ZoneDef>();
  private readonly lookedFrom = { x: Infinity, z: Infinity };
  private readonly features: BiomeFeatures;
  private disposed = false;

  constructor(private readonly stage: Stage) {
    this.features = new BiomeFeatures(stage);
    stage.scene.add(this.group);
    stage.ambientPointSources.push(...worldAmbientPoints(stage.seed));
  }

  ensureZone(zone: ZoneDef): Promise<void> {
    if (!this.dressed.has(zone.id) && !this.isNear(zone)) {
      this.distant.add(zone);
      return Promise.resolve();
    }
    this.distant.delete(zone);
    const dressing = this.dressed.get(zone.id) ?? this.dress(zone).finally(() => this.dressing.delete(zone));
    this.dressed.set(zone.id, dressing);
    return dressing;
  }

  /** All that has been begun: behind a curtain it is waited for. */
  get ready(): Promise<void> {
    return Promise.allSettled(this.dressed.values()).then(() => {});
  }

  /** Whether all that belongs to a place stands there. */
  isReadyAt(x: number, z: number): boolean {
    const zone = zoneContaining(x, z);
    return !zone || !(this.distant.has(zone) || this.dressing.has(zone));
  }

  isDressed(zone: ZoneDef): boolean {
    return this.zoneGroups.has(zone);
  }

  forgetZone(zone: ZoneDef): void {
    if (this.dressing.has(zone)) {
      // It can't be let go halfway. By then he may have come back.
      const letGo = () => {
        if (this.disposed || this.isNear(zone)) return;
        this.forgetZone(zone);
        this.distant.add(zone);
      };
      void this.dressed.get(zone.id)?.then(letGo, letGo);
      return;
    }
    if (!this.isDressed(zone)) return;
    this.takeOff(zone)();
    this.features.forgetZone(zone);
    releaseDressingModels(zone.id);
  }

  /** On new ground, in some regions or everywhere. The old things stay until the new ones stand. */
  async redressZone(zone: ZoneDef, regions: readonly Bounds[] | null): Promise<void> {
    await this.dressed.get(zone.id);
    if (!this.isDressed(zone)) return;
    await this.features.rebuildZone(zone, regions);
    if (regions && !this.isTouched(zone, regions)) return;
    const letGo = this.takeOff(zone);
    const group = standingGroup();
    group.visible = false;
    this.zoneGroups.set(zone, group);
    await this.ensureZone(zone).finally(letGo);
    group.visible = true;
  }

  /** A lamp may stand there now that had no place before. */
  private isTouched(zone: ZoneDef, regions: readonly Bounds[]): boolean {
    const parts = [this.zoneGroups.get(zone) ?? [], this.attached.get(zone)?.map(({ group }) => group) ?? []].flat();
    return (
      parts.some((part) => standsIn(part, regions)) ||
      roadsideSitesFor(this.stage.seed).some((lamp) => isIn(regions, lamp))
    );
  }

  /** Answers how to free what was there. */
  private takeOff(zone: ZoneDef): () => void {
    const { stage, zoneGroups, attached, views } = this;
    const group = zoneGroups.get(zone);
    const features = attached.get(zone) ?? [];
    const gone = views.filter((view) => view.group.parent === group);
    for (const view of gone) views.splice(views.indexOf(view), 1);
    this.dressed.delete(zone.id);
    zoneGroups.delete(zone);
    attached.delete(zone);
    return () => {
      for (const view of gone) view.dispose();
      if (group) disposeTree(group.removeFromParent());
      const nodes = stage.gatherNodeMeshes;
      for (const feature of features) {
        for (const node of nodes.filter((mesh) => isWithin(mesh, feature.group))) nodes.splice(nodes.indexOf(node), 1);
        stage.detachZoneFeature(feature);
      }
    };
  }

  /** Yards to which one sees what stands in a zone; 0 while none of it is there. */
  shownUntil(zone: ZoneDef, { cullFar }: Frame): number {
    return this.zoneGroups.get(zone)?.visible ? cullFar : 0;
  }

  sync(frame: Frame): void {
    this.group.visible = frame.outdoors;
    if (!frame.outdoors) return;
    this.dressWhatCameNear();
    plumePixelHeight.value = frame.pixelHeight;
    for (const view of this.views) view.update(frame);
  }

  dispose(): void {
    this.disposed = true;
    for (const view of this.views) view.dispose();
    disposeTree(this.group.removeFromParent());
  }

  private isNear(zone: ZoneDef, within = DRESSED_WITHIN): boolean {
    const { pos } = this.stage.sim.player;
    return distXZ(pos, nearestPointOf(zone, pos.x, pos.z)) <= within;
  }

  private dressWhatCameNear(): void {
    const { pos } = this.stage.sim.player;
    if (distXZ(pos, this.lookedFrom) < LOOK_AGAIN_AFTER) return;
    Object.assign(this.lookedFrom, { x: pos.x, z: pos.z });
    for (const zone of this.distant) this.ensureZone(zone).catch(console.error);
    for (const [zone, group] of this.zoneGroups) {
      // What is dressed anew stays hidden until the old things go.
      if (this.dressing.has(zone)) continue;
      group.visible = this.isNear(zone);
      // Nobody sees it any more, and five lands at once are more than some pages can hold.
      if (this.isNear(zone, LET_GO_BEYOND)) continue;
      this.forgetZone(zone);
      this.distant.add(zone);
    }
  }

  /** Step by step, since most zones are dressed while somebody plays. */
  private async dress(zone: ZoneDef): Promise<void> {
    this.dressing.add(zone);
    const features = this.features.ensureZoneFeatures(zone);
    const share = await runInSlices(zoneShare(activeWorld(), zone, this.stage.seed), 'zone:dressing');
    await runInSlices(this.raise(share, await fetchShare(share)), 'zone:dressing');
    await features;
  }

  private *raise(share: ZoneShare, own: OwnDressing[]): Steps {
    for (const part of this.partsOf(share, own)) {
      if (this.disposed) return;
      yield* tryInSteps(part);
    }
  }

  private partsOf({ world, zone, holds, ...share }: ZoneShare, own: OwnDressing[]): Steps[] {
    const { stage } = this;
    const attach = (build: () => ZoneFeature) => inOneStep(() => this.attach(zone, build()));
    const groundAt = (x: number, z: number) => floorHeight(x, z, stage.seed);
    const squareLamps = squareLampsOf(world).map(({ x, z, rot }) => ({ x, y: groundAt(x, z), z, roadYaw: rot }));
    const lamps = [...roadsideSitesFor(stage.seed), ...squareLamps].filter(holds);
    const circles = world.groundObjects.flatMap(({ itemId, positions }) =>
      itemId === RITUAL_CIRCLE ? positions.filter(holds) : [],
    );
    return [
      ...own.map((dressing) => this.show(zone, dressing.build(stage, world, groundAt))),
      this.show(zone, buildWorldProps(share.decor, share.fences, groundAt)),
      attach(() => buildGreatTrees(share.greatTrees, zone.biome, stage.seed)),
      attach(() => buildStationProps(zone.id, share.stations, groundAt, world.props.buildings)),
      attach(() => buildStreetlamps(zone, lamps)),
      attach(() => buildCampBraziers(zone.id, share.decor)),
      attach(() => buildChimneySmoke(share.decor)),
      attach(() => {
        const nodes = buildGatherNodes(share.nodes, groundAt);
        stage.gatherNodeMeshes.push(...nodes.group.children.flatMap((batch) => batch.children));
        return nodes;
      }),
      inOneStep(() => {
        registerLightAnchors(
          `dungeon-doors:${zone.id}`,
          share.doors.map(({ x, z }) => lightSite(x, groundAt(x, z) + 2.2, z, nightLooks.portal)),
        );
        registerLightAnchors(
          `ritual-circles:${zone.id}`,
          circles.map(({ x, z }) => lightSite(x, groundAt(x, z) + 1.2, z, nightLooks.ritual)),
        );
      }),
    ];
  }

  private attach(zone: ZoneDef, feature: ZoneFeature): void {
    this.attached.set(zone, [...(this.attached.get(zone) ?? []), feature]);
    this.stage.attachZoneFeature(feature);
  }

  /** Whole: nobody should see it grow. */
  private *show(zone: ZoneDef, steps: Steps<DressingView>): Steps {
    const view = yield* steps;
    if (this.disposed) {
      view.dispose();
      disposeTree(view.group);
      return;
    }
    // For who stands in its midst, it must be there.
    if (!this.isNear(zone, 0)) view.comeInPieces?.();
    const group = this.zoneGroups.get(zone) ?? standingGroup();
    this.zoneGroups.set(zone, group);
    this.views.push(view);
    this.group.add(group.add(view.group));
    view.group.updateMatrixWorld(true);
  }
}
