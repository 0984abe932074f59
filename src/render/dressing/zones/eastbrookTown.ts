// The town in some twenty draw calls: two meshes a building, so that each can fade by itself; one batch for all small
// things and one for their lights; wall, gate posts and stalls as instances that fade one by one.

import {
  type BufferGeometry,
  Group,
  InstancedMesh,
  type Material,
  type Matrix4,
  Mesh,
  type Object3D,
  Vector3,
} from 'three';
import { GATE_POST } from '../../../game/content/models/sizes';
import { buildingGroundFit } from '../../../game/content/towns/buildings';
import { eastbrookTownLayout as layout } from '../../../game/content/towns/eastbrookTownLayout';
import { bankerChestsOf, gatePostsOf, hasEastbrook } from '../../../game/content/towns/fixtures';
import { buildingProp } from '../../../game/content/towns/layoutProps';
import type { BuildingPlacement, LandmarkPlacement } from '../../../game/content/towns/town';
import { followsGate } from '../../../game/content/towns/walls';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { materialsOf } from '../../assets/materials';
import { type LightSite, lightSite } from '../../look/nightLights';
import { FadingInstances } from '../fadingInstances';
import { mergeAll, mirrorGeometryX, withConstant } from '../geometry';
import { nightLooks } from '../nightLooks';
import { Occluder } from '../occluder';
import type { DressingFrame } from '../ownDressing';
import type { Town } from '../raiseTown';
import {
  addCivicPulse,
  CIVIC_MASK,
  createCivicBeaconState,
  createGlowMaterial,
  createTownMaterial,
} from '../townMaterials';
import { type RevealGate, type RevealRoot, revealTownRootsNearCamera } from '../townReveal';
import {
  foundationGeometry,
  type GroundAt,
  segmentOnTerrain,
  standingAt,
  stretchTo,
  type TownTemplate,
  townTemplate,
} from '../townTemplates';
import { meshOf, type TemplatePiece } from '../zoneFeature';

const TOWN_RADIUS = 30;
export const GATE_POST_MODEL = '/models/props/eastbrook_gate_post.glb';
const GATE_LANTERN_HEIGHT = 4.5;
const GATE_POST_SINK = 0.12;

const named = <Thing extends Object3D>(thing: Thing, name: string, userData = {}): Thing =>
  Object.assign(thing, { name, userData });

export class TownView implements Town {
  readonly group = named(new Group(), 'eastbrookTown', { layoutId: layout.id, builtInOnly: true });
  readonly lights: LightSite[] = [];
  readonly chimneys: Vector3[] = [];
  readonly hearths: Vector3[] = [];
  readonly roofs: Occluder[] = [];
  private readonly fading: FadingInstances[] = [];
  private readonly roots: RevealRoot[] = [];
  private readonly beacon = createCivicBeaconState(
    layout.civic.wellBeacon.position.x,
    layout.civic.wellBeacon.position.z,
  );
  private readonly opaque = createTownMaterial('eastbrookTownOpaque');
  private readonly glow = createGlowMaterial('eastbrookTownGlow');
  private gate: RevealGate | null = null;
  private unrevealed = 0;

  constructor(
    world: WorldAssembly,
    private readonly groundAt: GroundAt,
    private readonly templateOf: (url: string) => TownTemplate,
  ) {
    if (hasEastbrook(world)) {
      this.addSmallThings(world);
      this.addTallThings(world);
      this.addWall();
      for (const building of [...layout.preservedBuildings, ...layout.buildings]) this.addBuilding(building);
    }
    this.unrevealed = this.roots.length;
    this.group.userData.drawStats = townDrawStats(this.group);
  }

  setRevealGate(gate: RevealGate | null): void {
    this.gate = gate;
  }

  staticRevealRoots(): Object3D[] {
    return this.roots.map((root) => root.object);
  }

  update(frame: DressingFrame): void {
    const { eye, subject, cullFar, dt, reducedMotion } = frame;
    this.beacon.reducedMotion.value = reducedMotion ? 1 : 0;
    this.group.visible = eye.x ** 2 + eye.z ** 2 < (cullFar + TOWN_RADIUS) ** 2;
    if (!this.group.visible) return;
    if (this.unrevealed > 0) {
      this.unrevealed -= revealTownRootsNearCamera(this.roots, this.gate, eye.x, eye.z);
      for (const root of this.roots) root.object.visible = root.revealed;
    }
    for (const roof of this.roofs) roof.update(eye, subject, dt, reducedMotion);
    for (const things of this.fading) things.update(frame);
  }

  dispose(): void {
    for (const part of [...this.roofs, ...this.fading]) part.dispose();
  }

  private addRoot(object: Object3D, isBuilding = false): void {
    this.group.add(object);
    this.roots.push({ object, x: object.position.x, z: object.position.z, isBuilding, revealed: false });
  }

  /** It stands at the height of its door; where the ground falls away, masonry makes up the difference. */
  private addBuilding(building: BuildingPlacement & Partial<LandmarkPlacement>): void {
    const { id, assetId, position, rotation, footprint, nativeDimensions: size } = building;
    const template = this.templateOf(assetId);
    if (!template.opaque) throw new Error(`Eastbrook service building has no opaque mesh: ${id}`);
    const fit = buildingGroundFit({ ...buildingProp(building), landmark: building.landmark }, this.groundAt);
    const stretch = stretchTo(template, size);
    const fitted = (geometry: BufferGeometry) => geometry.clone().scale(stretch.x, stretch.y, stretch.z);
    const foundation =
      fit.foundationSkirtDepth > 0.0001 ? foundationGeometry(size.width, size.depth, fit.foundationSkirtDepth) : null;
    const walls = foundation ? mergeAll([fitted(template.opaque), foundation]) : fitted(template.opaque);
    if (!walls) throw new Error(`Eastbrook service building lost opaque geometry: ${id}`);

    const group = named(new Group(), building.landmark ? 'eastbrookGrandArmoury' : `eastbrookBuilding:${id}`, {
      eastbrookBuildingId: id,
      assetId,
      front: building.frontStandingPoint,
      foundationDepth: fit.foundationSkirtDepth,
    });
    group.position.set(position.x, fit.modelBottomY, position.z);
    group.rotation.y = rotation;
    group.add(named(meshOf({ geometry: walls, material: this.opaque }), `eastbrookBuildingOpaque:${id}`));
    if (template.emissive)
      group.add(
        named(meshOf({ geometry: fitted(template.emissive), material: this.glow }), `eastbrookBuildingEmissive:${id}`),
      );
    this.addRoot(group, true);
    this.roofs.push(
      new Occluder(
        group,
        { ...position, rot: rotation, hw: footprint.halfWidth, hd: footprint.halfDepth },
        fit.cameraTopY,
      ),
    );

    const { x, z } = building.frontStandingPoint;
    this.lights.push(lightSite(x, fit.entranceGroundY + 2.6, z, nightLooks.windows));
    if (template.chimney) this.chimneys.push(group.localToWorld(template.chimney.clone().multiply(stretch)));
    if (template.hearth) this.hearths.push(group.localToWorld(template.hearth.clone().multiply(stretch)));
  }

  private addSmallThings(world: WorldAssembly): void {
    const { groundAt } = this;
    const opaque: BufferGeometry[] = [];
    const emissive: BufferGeometry[] = [];
    const put = (url: string, placeOf: (template: TownTemplate) => Matrix4, civic = 0) => {
      const template = this.templateOf(url);
      const place = placeOf(template);
      if (template.opaque && !civic) opaque.push(template.opaque.clone().applyMatrix4(place));
      if (template.emissive)
        emissive.push(withConstant(template.emissive.clone().applyMatrix4(place), CIVIC_MASK, civic));
    };

    // Of the well only the crystal: the rest is tall.
    const { wellBeacon: well, benches } = layout.civic;
    put(well.assetId, (template) => standingAt(template, well.position, 0, well.nativeDimensions, groundAt), 1);
    this.lights.push(
      lightSite(well.position.x, groundAt(well.position.x, well.position.z) + 1.7, well.position.z, nightLooks.crystal),
    );
    for (const { assetId, position, rotation, nativeDimensions: size } of benches) {
      put(assetId, (template) =>
        standingAt(template, position, rotation, { ...size, height: template.size.y }, groundAt),
      );
    }
    for (const { assetId, start, end, height, width } of layout.fences) {
      put(assetId, (template) => segmentOnTerrain(template, start, end, height, width, groundAt));
    }
    for (const chest of bankerChestsOf(world)) {
      const size = { width: chest.w, height: chest.height, depth: chest.d };
      put(layout.services.bankerChest.assetId, (template) => standingAt(template, chest, chest.rot, size, groundAt));
    }

    this.addBatch('eastbrookTownMicroOpaqueBatch', opaque, this.opaque);
    this.addBatch(
      'eastbrookTownMicroEmissiveBatch',
      emissive,
      addCivicPulse(createGlowMaterial('eastbrookCivicGlow'), this.beacon),
    );
  }

  private addBatch(name: string, geometries: BufferGeometry[], material: Material): void {
    const geometry = mergeAll(geometries);
    if (geometry) this.addRoot(named(meshOf({ geometry, material }), name, { neverRoofHideTarget: true }));
  }

  private partsOf(
    { opaque, emissive }: TownTemplate,
    copy = (geometry: BufferGeometry) => geometry.clone(),
  ): TemplatePiece[] {
    return [
      ...(opaque ? [{ geometry: copy(opaque), material: this.opaque }] : []),
      ...(emissive ? [{ geometry: copy(emissive), material: this.glow }] : []),
    ];
  }

  private addFading(parts: TemplatePiece[], places: Matrix4[]): FadingInstances {
    const things = new FadingInstances(parts, places);
    this.fading.push(things);
    this.addRoot(things.group);
    return things;
  }

  private addTallThings(world: WorldAssembly): void {
    const { groundAt } = this;
    const { wellBeacon } = layout.civic;
    const well = this.templateOf(wellBeacon.assetId);
    this.addFading(this.partsOf({ ...well, emissive: null }), [
      standingAt(well, wellBeacon.position, 0, wellBeacon.nativeDimensions, groundAt),
    ]);

    const { stalls } = layout.market;
    const stall = this.templateOf(stalls[0].assetId);
    this.addFading(
      this.partsOf(stall),
      stalls.map((own) => standingAt(stall, own.position, own.rotation, own.nativeDimensions, groundAt)),
    );

    const posts = gatePostsOf(world);
    const post = this.templateOf(GATE_POST_MODEL);
    const sunken: GroundAt = (x, z) => groundAt(x, z) - GATE_POST_SINK;
    this.addFading(
      this.partsOf(post),
      posts.map((own) => standingAt(post, own, own.rot, GATE_POST, sunken)),
    );
    for (const { x, z } of posts)
      this.lights.push(lightSite(x, groundAt(x, z) + GATE_LANTERN_HEIGHT, z, nightLooks.gateLantern));
  }

  /** The model's tall end belongs at a gate, so the first piece after each gate is its mirror image. */
  private addWall(): void {
    const { assetId, segments, gates, thickness } = layout.wall;
    const template = this.templateOf(assetId);
    for (const mirrored of [false, true]) {
      const set = segments.filter((segment) => followsGate(segment, gates) === mirrored);
      if (set.length === 0) continue;
      const places = set.map(({ start, end, height }) =>
        segmentOnTerrain(template, start, end, height, thickness, this.groundAt).scale(WALL_OVERLAP),
      );
      for (const batch of this.addFading(this.partsOf(template, mirrored ? mirrorGeometryX : undefined), places)
        .batches) {
        const kind = batch.material === this.glow ? 'Emissive' : 'Opaque';
        named(batch, `eastbrookTownWall${kind}${mirrored ? 'Mirrored' : ''}Instances`, {
          handedness: mirrored ? 'mirrored' : 'original',
          segmentIds: set.map((segment) => segment.id),
        });
      }
    }
  }
}

/** Pieces meet at an angle and lean with the ground: a little more length closes the wedge between them. */
const WALL_OVERLAP = new Vector3(1.03, 1, 1);

/** Empty in a world without the town. */
export function buildEastbrookTown(world: WorldAssembly, groundAt: GroundAt, templateOf = townTemplate): TownView {
  return new TownView(world, groundAt, templateOf);
}

export function townDrawStats(group: Object3D): { colorDraws: number; shadowDraws: number; triangles: number } {
  const stats = { colorDraws: 0, shadowDraws: 0, triangles: 0 };
  group.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    const corners = (mesh.geometry.index ?? mesh.geometry.attributes.position)?.count ?? 0;
    stats.colorDraws += materialsOf(mesh).length;
    stats.shadowDraws += mesh.castShadow ? 1 : 0;
    stats.triangles += (corners / 3) * (mesh instanceof InstancedMesh ? mesh.count : 1);
  });
  return stats;
}
