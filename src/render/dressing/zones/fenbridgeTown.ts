// The town behind the palisade. Its muster orders are entities, and drawn with those.

import { type BufferGeometry, Group, type InstancedMesh, type Matrix4, Object3D } from 'three';
import type { Steps } from '../../../game/content/shared/steps';
import { fenbridgeTownLayout as layout } from '../../../game/content/towns/fenbridgeTownLayout';
import { gateJambsOf, hasFenbridge } from '../../../game/content/towns/fixtures';
import { rotateOffset } from '../../../game/content/towns/plan';
import type { BuildingPlacement, Placement } from '../../../game/content/towns/town';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { materialForInstances } from '../../assets/materials';
import { lightSite } from '../../look/nightLights';
import { dressingModel } from '../dressingModels';
import { nightLooks } from '../nightLooks';
import { createGlowMaterial } from '../town/townMaterials';
import {
  foundationGeometry,
  type GroundAt,
  segmentOnTerrain,
  standingAt,
  type TownTemplate,
} from '../town/townTemplates';
import { named, type TownKit, TownView, townDrawStats, trianglesOf } from '../town/townView';
import { groupedBy, instanceMatrices } from '../zoneFeature';
import { buildFenbridgeCaptureOverlay, CAPTURE_OVERLAY } from './fenbridgeOverlay';
import {
  bakeFenbridgeTemplate,
  createFenbridgeMaterial,
  type FenbridgeTextures,
  fenbridgeCoat,
  fenbridgeSurfaceAtlasStats,
} from './fenbridgeSurface';

const { buildings, civic, wall, repeated } = layout;
const GATE_LANTERN_HEIGHT = 2.9; // yards
const CISTERN_LIGHT_HEIGHT = 2.4;

const fenbridgeCivicPlacements = [{ ...civic.cistern, rotation: 0 }, civic.provisionStall, civic.musterBoard];
const arches = wall.gates.map(({ arch }) => arch);
const drawn = [...buildings, ...fenbridgeCivicPlacements, ...wall.segments, ...arches, ...repeated.boardwalks];
const placements = [...drawn, ...repeated.musterOrders];

const idsOf = (placed: readonly { id: string }[]) => placed.map(({ id }) => id);
const assetKeyOf = (url: string) => url.slice(url.lastIndexOf('/') + 1, -'.glb'.length);
const countedBy = (keyOf: (url: string) => string): Readonly<Record<string, number>> =>
  Object.freeze(
    Object.fromEntries(
      [...groupedBy(placements, ({ assetId }) => keyOf(assetId))].map(([key, alike]) => [key, alike.length]),
    ),
  );

export const fenbridgeModels = [...new Set(drawn.map(({ assetId }) => assetId))];
export const fenbridgeAssetInstanceCounts = countedBy((url) => url);

export class FenbridgeTown extends TownView {
  private overlay?: Group;
  private readonly repeatedBatches: InstancedMesh[] = [];

  *raise(world: WorldAssembly, textures: FenbridgeTextures): Steps<this> {
    const { groundAt } = this;
    if (hasFenbridge(world)) {
      yield* this.prepareTemplates(fenbridgeModels);
      for (const building of buildings) {
        this.addHouse(building);
        yield;
      }
      this.addCivicThings();
      yield;
      this.addWall((batch, ids, mirrored) =>
        this.label(batch, `fenbridgeTownPalisade${mirrored ? 'Mirrored' : ''}`, wall.assetId, ids),
      );
      yield;
      this.addArches(world);
      this.addBoardwalks();
      yield;
      this.overlay = buildFenbridgeCaptureOverlay(groundAt, world.services.musterBoards ?? []);
      this.group.add(musterOrderAnchors(groundAt), this.overlay);
    }
    Object.assign(this.group.userData, this.inventory(textures));
    return this;
  }

  readonly setCaptureOverlay = (visible: boolean): void => {
    if (this.overlay) this.overlay.visible = visible;
  };

  private addHouse(building: BuildingPlacement): void {
    const { id: placementId, assetId, position, rotation, nativeDimensions } = building;
    const { userData, children } = this.addBuilding(building);
    Object.assign(userData, { placementId, assetUrl: assetId, position, rotation, target: nativeDimensions });
    for (const mesh of children) mesh.userData.placementId = placementId;
    children[0].userData.placementAssetKey = assetKeyOf(assetId);
  }

  private addCivicThings(): void {
    const { groundAt, kit } = this;
    const partsOn = (kind: 'opaque' | 'emissive'): BufferGeometry[] =>
      fenbridgeCivicPlacements.flatMap(({ assetId, position, rotation, nativeDimensions }) => {
        const template = kit.templateOf(assetId);
        return (
          template[kind]?.clone().applyMatrix4(standingAt(template, position, rotation, nativeDimensions, groundAt)) ??
          []
        );
      });
    const facts = (kind: string) => ({
      fenbridgeMicroBatch: kind,
      placementIds: idsOf(fenbridgeCivicPlacements),
      neverBuildingFadeTarget: true,
    });
    this.addBatch('fenbridgeTownMicroOpaqueBatch', partsOn('opaque'), kit.opaque, facts('opaque'));
    this.addBatch('fenbridgeTownMicroEmissiveBatch', partsOn('emissive'), kit.glow, facts('emissive'));
    const { x, z } = civic.cistern.position;
    this.lights.push(lightSite(x, groundAt(x, z) + CISTERN_LIGHT_HEIGHT, z, nightLooks.mirelight));
  }

  private addArches(world: WorldAssembly): void {
    const [{ assetId }] = arches;
    for (const batch of this.addFading(
      this.partsOf(this.kit.templateOf(assetId)),
      arches.map((arch) => this.laid(arch)),
    ))
      this.label(batch, 'fenbridgeTownGateArch', assetId, idsOf(arches));
    for (const {
      center: { x, z },
    } of gateJambsOf(world))
      this.lights.push(lightSite(x, this.groundAt(x, z) + GATE_LANTERN_HEIGHT, z, nightLooks.mirelight));
  }

  private addBoardwalks(): void {
    const [{ assetId }] = repeated.boardwalks;
    const places = repeated.boardwalks.map((boardwalk) => this.laid(boardwalk));
    for (const part of this.partsOf(this.kit.templateOf(assetId))) {
      const batch = Object.assign(instanceMatrices(part, places), { castShadow: false });
      this.label(batch, 'fenbridgeTownBoardwalk', assetId, idsOf(repeated.boardwalks));
      this.addRoot(batch);
    }
  }

  /** Like a piece of wall through its middle. */
  private laid({
    assetId,
    position,
    rotation,
    nativeDimensions: { width, height, depth },
  }: Omit<Placement, 'footprint'>): Matrix4 {
    const [start, end] = [-width / 2, width / 2].map((lateral) => rotateOffset(position, rotation, lateral, 0));
    return segmentOnTerrain(this.kit.templateOf(assetId), start, end, height, depth, this.groundAt);
  }

  private label(batch: InstancedMesh, name: string, url: string, placementIds: string[]): void {
    const glows = batch.material === materialForInstances(this.kit.glow);
    named(batch, glows ? `${name}Emissive` : name, {
      fenbridgeRepeatedInstances: true,
      placementIds,
      placementCount: placementIds.length,
      neverBuildingFadeTarget: true,
      [glows ? 'fenbridgeAssetPart' : 'assetKey']: assetKeyOf(url),
    });
    this.repeatedBatches.push(batch);
  }

  /** What tools read to tell whether a picture shows the whole town, and what it cost. */
  private inventory(textures: FenbridgeTextures) {
    const ifBuilt = <Item>(list: readonly Item[]) => (this.overlay ? list : []);
    const placementIds = idsOf(ifBuilt(placements));
    const assetPlacementCounts = countedBy(assetKeyOf);
    const assetUrls = ifBuilt(Object.keys(fenbridgeAssetInstanceCounts));
    const microBatchNames = this.group.children
      .filter(({ userData }) => userData.fenbridgeMicroBatch)
      .map(({ name }) => name);
    const counts = {
      buildingFadeTargetCount: this.roofs.length,
      wallSegmentCount: ifBuilt(wall.segments).length,
      gateCount: ifBuilt(arches).length,
      boardwalkCount: ifBuilt(repeated.boardwalks).length,
    };
    const stats = townDrawStats(this.group);
    const extracted = ifBuilt(drawn)
      .map(({ assetId }) => this.kit.templateOf(assetId))
      .reduce((sum, { opaque, emissive }) => sum + trianglesOf(opaque) + trianglesOf(emissive), 0);
    const captureContract = {
      layoutId: layout.id,
      placementIds,
      assetPlacementCounts,
      assetUrls,
      overlayName: CAPTURE_OVERLAY,
      overlayRecordCounts: this.overlay?.userData.recordCounts ?? { colliders: 0, routes: 0, services: 0 },
    };
    return {
      ...counts,
      assetUrls,
      placementIds,
      assetPlacementCounts,
      microBatchNames,
      captureContract,
      assetInstanceCounts: this.overlay ? fenbridgeAssetInstanceCounts : {},
      placementInventory: { required: placementIds, repeated: assetPlacementCounts },
      buildingIds: idsOf(ifBuilt(buildings)),
      repeatedBatchNames: this.repeatedBatches.map(({ name }) => name),
      setFenbridgeCaptureOverlay: this.setCaptureOverlay,
      surfaceAtlas: fenbridgeSurfaceAtlasStats(this.group, textures),
      fenbridgeCapture: captureContract,
      drawStats: {
        ...stats,
        ...counts,
        buildingCount: this.roofs.length,
        microBatchCount: microBatchNames.length,
        repeatedBatchCount: this.repeatedBatches.length,
      },
      triangleStats: {
        scope: 'fenbridge-town-render-root-only',
        renderedTriangles: stats.triangles,
        extractedPropTriangles: extracted,
        emittedFoundationTriangles: Math.max(0, stats.triangles - extracted),
        includesQuestObjects: false,
        informationalOnly: true,
      },
    };
  }
}

function musterOrderAnchors(groundAt: GroundAt): Group {
  const orders = repeated.musterOrders;
  const renderOwner = 'quest_objects';
  const anchors = orders.map(({ id, itemId, assetId, position: { x, z } }) => {
    const anchor = named(new Object3D(), `fenbridgeMusterOrderAnchor:${id}`, {
      placementId: id,
      itemId,
      assetUrl: assetId,
      renderOwner,
    });
    anchor.position.set(x, groundAt(x, z), z);
    return anchor;
  });
  return named(new Group(), 'fenbridgeMusterOrderPlacements', {
    assetKey: assetKeyOf(orders[0].assetId),
    placementCount: orders.length,
    placementIds: idsOf(orders),
    renderOwner,
    noDuplicateTownMesh: true,
  }).add(...anchors);
}

/** Empty in a world without the town. */
export function* buildFenbridgeTown(
  world: WorldAssembly,
  groundAt: GroundAt,
  textures: FenbridgeTextures,
  modelOf = dressingModel,
): Steps<FenbridgeTown> {
  const templates = new Map<string, TownTemplate>();
  const kit: TownKit = {
    prefix: 'fenbridge',
    layout,
    opaque: createFenbridgeMaterial(textures),
    glow: createGlowMaterial('fenbridgeTownGlow'),
    templateOf(url) {
      const model = modelOf(url);
      if (!model) throw new Error(`Fenbridge town template is missing: ${url}`);
      const template = templates.get(url) ?? bakeFenbridgeTemplate(model, url, textures);
      templates.set(url, template);
      return template;
    },
    foundationOf: (width, depth, drop) => foundationGeometry(width, depth, drop, fenbridgeCoat(textures)),
    faults: {
      noOpaqueMesh: 'Fenbridge building has no opaque mesh:',
      lostGeometry: 'Fenbridge building lost geometry:',
    },
  };
  return yield* new FenbridgeTown(kit, groundAt).raise(world, textures);
}
