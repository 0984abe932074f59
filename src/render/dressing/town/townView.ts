// What all authored towns share: two meshes a building, so that each can fade by itself; batches for small things;
// instances that fade one by one; and being shown piece by piece.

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
import { distXZ } from '../../../game/content/shared/geometry';
import type { Steps } from '../../../game/content/shared/steps';
import { buildingGroundFit } from '../../../game/content/towns/buildings';
import { buildingProp } from '../../../game/content/towns/layoutProps';
import type { BuildingPlacement, LandmarkPlacement, TownLayout } from '../../../game/content/towns/town';
import { followsGate } from '../../../game/content/towns/walls';
import { markSharedMaterial, materialsOf } from '../../assets/materials';
import { type LightSite, lightSite } from '../../look/nightLights';
import { FadingInstances } from '../merging/fadingInstances';
import { mergeAll, mirrorGeometryX } from '../merging/geometry';
import { nightLooks } from '../nightLooks';
import { Occluder } from '../occluder';
import type { DressingFrame } from '../ownDressing';
import { meshOf, type TemplatePiece } from '../zoneFeature';
import type { Hearth, Town } from './raiseTown';
import { type RevealGate, type RevealRoot, revealTownRootsNearCamera } from './townReveal';
import { type GroundAt, segmentOnTerrain, stretchTo, type TownTemplate } from './townTemplates';

export const named = <Thing extends Object3D>(thing: Thing, name: string, userData = {}): Thing =>
  Object.assign(thing, { name, userData });

/** What one town is made of. */
export interface TownKit {
  /** Begins the names of all its parts. */
  prefix: string;
  layout: TownLayout;
  opaque: Material;
  glow: Material;
  templateOf(url: string): TownTemplate;
  foundationOf(width: number, depth: number, drop: number): BufferGeometry | null;
  faults: { noOpaqueMesh: string; lostGeometry: string };
}

/** Pieces meet at an angle and lean with the ground: a little more length closes the wedge between them. */
const WALL_OVERLAP = new Vector3(1.03, 1, 1);

export class TownView implements Town {
  readonly group: Group;
  readonly lights: LightSite[] = [];
  readonly chimneys: Vector3[] = [];
  readonly hearths: Hearth[] = [];
  readonly roofs: Occluder[] = [];
  private readonly fading: FadingInstances[] = [];
  private readonly roots: RevealRoot[] = [];
  private gate: RevealGate | null = null;
  private unrevealed = 0;

  constructor(
    protected readonly kit: TownKit,
    protected readonly groundAt: GroundAt,
  ) {
    this.group = named(new Group(), `${kit.prefix}Town`, { layoutId: kit.layout.id, builtInOnly: true });
    for (const material of [kit.opaque, kit.glow]) markSharedMaterial(material);
  }

  setRevealGate(gate: RevealGate | null): void {
    this.gate = gate;
  }

  staticRevealRoots(): Object3D[] {
    return this.roots.map((root) => root.object);
  }

  update(frame: DressingFrame): void {
    const { eye, subject, cullFar, dt, reducedMotion } = frame;
    const { center, radius } = this.kit.layout.wall;
    this.group.visible = distXZ(eye, center) < cullFar + radius;
    if (!this.group.visible) return;
    if (this.unrevealed > 0) {
      this.unrevealed -= revealTownRootsNearCamera(this.roots, this.gate, eye.x, eye.z);
      for (const root of this.roots) root.object.visible = root.revealed;
    }
    for (const roof of this.roofs) roof.update(eye, subject, dt, reducedMotion);
    for (const { fire, roof } of this.hearths) if (fire) fire.visible = !roof.hidden;
    for (const things of this.fading) things.update(frame);
  }

  dispose(): void {
    for (const part of [...this.roofs, ...this.fading]) part.dispose();
  }

  /** The models that it will stand on, one after another: each takes some milliseconds. */
  protected *prepareTemplates(urls: readonly string[]): Steps {
    for (const url of urls) {
      this.kit.templateOf(url);
      yield;
    }
  }

  /** It stands at the height of its door; where the ground falls away, masonry makes up the difference. */
  protected addBuilding(building: BuildingPlacement & Partial<LandmarkPlacement>): Group {
    const { prefix, templateOf, foundationOf, faults, opaque, glow } = this.kit;
    const { id, assetId, position, rotation, footprint, nativeDimensions: size } = building;
    const template = templateOf(assetId);
    if (!template.opaque) throw new Error(`${faults.noOpaqueMesh} ${id}`);
    const plot = { ...buildingProp(building), landmark: building.landmark };
    const fit = buildingGroundFit(plot, this.groundAt, building.sockets.entrance.localPosition?.x);
    const stretch = stretchTo(template, size);
    const fitted = (geometry: BufferGeometry) => geometry.clone().scale(stretch.x, stretch.y, stretch.z);
    const foundationDepth = fit.foundationSkirtDepth;
    const foundation = foundationDepth > 0.0001 ? foundationOf(size.width, size.depth, foundationDepth) : null;
    const walls = foundation ? mergeAll([fitted(template.opaque), foundation]) : fitted(template.opaque);
    if (!walls) throw new Error(`${faults.lostGeometry} ${id}`);

    const group = named(new Group(), `${prefix}Building:${id}`, {
      [`${prefix}BuildingId`]: id,
      assetId,
      front: building.frontStandingPoint,
      foundationDepth,
    });
    group.position.set(position.x, fit.modelBottomY, position.z);
    group.rotation.y = rotation;
    group.add(named(meshOf({ geometry: walls, material: opaque }), `${prefix}BuildingOpaque:${id}`));
    if (template.emissive)
      group.add(
        named(meshOf({ geometry: fitted(template.emissive), material: glow }), `${prefix}BuildingEmissive:${id}`),
      );
    this.addRoot(group, true);
    const { halfWidth: hw, halfDepth: hd } = footprint;
    const roof = new Occluder(group, { ...position, rot: rotation, hw, hd }, fit.cameraTopY);
    this.roofs.push(roof);

    const { x, z } = building.frontStandingPoint;
    this.lights.push(lightSite(x, fit.entranceGroundY + 2.6, z, nightLooks.windows));
    if (template.chimney) this.chimneys.push(group.localToWorld(template.chimney.clone().multiply(stretch)));
    if (template.hearth) this.hearths.push({ house: group, roof, at: template.hearth.clone().multiply(stretch) });
    return group;
  }

  protected addBatch(name: string, geometries: BufferGeometry[], material: Material, userData: object): void {
    const geometry = mergeAll(geometries);
    if (geometry) this.addRoot(named(meshOf({ geometry, material }), name, userData));
  }

  protected partsOf(
    { opaque, emissive }: TownTemplate,
    copy = (geometry: BufferGeometry) => geometry.clone(),
  ): TemplatePiece[] {
    return [
      ...(opaque ? [{ geometry: copy(opaque), material: this.kit.opaque }] : []),
      ...(emissive ? [{ geometry: copy(emissive), material: this.kit.glow }] : []),
    ];
  }

  /** Answers the batches, one for each part. */
  protected addFading(parts: TemplatePiece[], places: Matrix4[]): InstancedMesh[] {
    const things = new FadingInstances(parts, places);
    this.fading.push(things);
    this.addRoot(things.group);
    return things.batches;
  }

  /**
   * The model's tall end belongs at a gate, so the first piece after each gate is its mirror image: a mirrored
   * geometry, since an instance with a negative scale would be drawn inside out.
   */
  protected addWall(label: (batch: InstancedMesh, segmentIds: string[], mirrored: boolean) => void): void {
    const { assetId, segments, gates, thickness } = this.kit.layout.wall;
    const template = this.kit.templateOf(assetId);
    for (const mirrored of [false, true]) {
      const set = segments.filter((segment) => followsGate(segment, gates) === mirrored);
      if (set.length === 0) continue;
      const places = set.map(({ start, end, height }) =>
        segmentOnTerrain(template, start, end, height, thickness, this.groundAt).scale(WALL_OVERLAP),
      );
      const ids = set.map((segment) => segment.id);
      for (const batch of this.addFading(this.partsOf(template, mirrored ? mirrorGeometryX : undefined), places))
        label(batch, ids, mirrored);
    }
  }

  protected addRoot(object: Object3D, isBuilding = false): void {
    const { x, z } = isBuilding ? object.position : this.kit.layout.wall.center;
    this.group.add(object);
    this.roots.push({ object, x, z, isBuilding, revealed: false });
    this.unrevealed++;
  }
}

export function trianglesOf(geometry: BufferGeometry | null): number {
  return ((geometry?.index ?? geometry?.attributes.position)?.count ?? 0) / 3;
}

export function townDrawStats(group: Object3D): { colorDraws: number; shadowDraws: number; triangles: number } {
  const stats = { colorDraws: 0, shadowDraws: 0, triangles: 0 };
  group.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    stats.colorDraws += materialsOf(mesh).length;
    stats.shadowDraws += mesh.castShadow ? 1 : 0;
    stats.triangles += trianglesOf(mesh.geometry) * (mesh instanceof InstancedMesh ? mesh.count : 1);
  });
  return stats;
}
