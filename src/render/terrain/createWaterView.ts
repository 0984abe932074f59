import {
  type BufferGeometry,
  Color,
  DataTexture,
  DataUtils,
  Group,
  HalfFloatType,
  LinearFilter,
  Mesh,
  RGFormat,
  type ShaderMaterial,
  Vector4,
} from 'three';
import type { Id } from '../../game/content/shared/constants';
import { lerp } from '../../game/content/shared/numbers';
import { biomeLooks } from '../../game/content/terrain/biomes';
import { terrainBounds, zoneRectangle } from '../../game/content/terrain/chunk';
import { LATTICE_CELL } from '../../game/content/terrain/lattice';
import { measureShore, type ShoreValues } from '../../game/content/terrain/shore';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { EntityView } from '../entityView';
import type { Atmosphere } from '../look/atmosphere';
import { runInSlices } from '../pacing/gpuWorkQueue';
import type { Frame } from '../stage';
import { zoneBuildWorkers } from './chunkWorkers';
import { createWaterMaterial, WADERS, waterUniforms } from './waterMaterial';
import { plateGeometry, sheetGeometry, waterGapRegions } from './waterSheet';

type WaterMesh = Mesh<BufferGeometry, ShaderMaterial>;

// Yards.
const LAND_MARGIN = 24; // of the neighbours' hills, for the mirror
const OPEN_SEA = { reach: 2400, depth: 8 };
const WADER_RANGE = 40;
const scratch = new Color();

function landTexture({ shoreDepth, shoreSlope }: ShoreValues, columns: number): DataTexture {
  const texels = new Uint16Array(shoreDepth.length * 2);
  for (let point = 0; point < shoreDepth.length; point++) {
    texels[point * 2] = DataUtils.toHalfFloat(shoreDepth[point]);
    texels[point * 2 + 1] = DataUtils.toHalfFloat(shoreSlope[point]);
  }
  const texture = new DataTexture(texels, columns, shoreDepth.length / columns, RGFormat, HalfFloatType);
  return Object.assign(texture, { minFilter: LinearFilter, magFilter: LinearFilter, needsUpdate: true });
}

/** A zone gets a sheet that knows its shores when it is prepared. Everywhere else lies the open sea, under the land. */
export class WaterView {
  readonly group = new Group();
  /** Rings around those who wade and swim. */
  ripples = true;
  private readonly sheets = new Map<string, Promise<void>>();
  private readonly covered: Bounds[] = [];
  private readonly apron: WaterMesh;
  private disposed = false;

  constructor(
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
  ) {
    this.group.name = 'water';
    const deep = { shoreDepth: Float32Array.of(OPEN_SEA.depth), shoreSlope: Float32Array.of(0) };
    this.apron = this.addMesh(this.apronGeometry(), landTexture(deep, 1), new Vector4());
  }

  ensureZone(zone: ZoneDef, { pace }: { pace?: 'idle' }): Promise<void> {
    const sheet = this.sheets.get(zone.id) ?? this.buildSheet(zoneRectangle(zone), pace !== 'idle');
    this.sheets.set(zone.id, sheet);
    return sheet;
  }

  update({ outdoors }: Frame, { blend }: Atmosphere, views: ReadonlyMap<Id, EntityView>): void {
    this.group.visible = outdoors;
    this.group.position.y = currentWaterLevel();
    const from = biomeLooks[blend.from];
    const to = biomeLooks[blend.to];
    const { uDeep, uShallow, uMeadow, uClearTo, uStill, uWaders } = waterUniforms;
    uDeep.value.setHex(from.water.deep).lerp(scratch.setHex(to.water.deep), blend.t);
    uShallow.value.setHex(from.water.shallow).lerp(scratch.setHex(to.water.shallow), blend.t);
    uMeadow.value.setHex(from.grassDark).lerp(scratch.setHex(to.grassDark), blend.t);
    uClearTo.value = lerp(from.water.clearTo, to.water.clearTo, blend.t);
    uStill.value = lerp(from.water.still ?? 0, to.water.still ?? 0, blend.t);

    let waders = 0;
    for (const { motion, distance, group } of views.values()) {
      const atSurface = motion.wading || (motion.swimming && !motion.submerged);
      if (!this.ripples || !atSurface || distance > WADER_RANGE || waders === WADERS) continue;
      uWaders.value[waders++].set(group.position.x, group.position.z, 0.55 + Math.min(0.45, motion.speed / 8));
    }
    if (waders < WADERS) uWaders.value[waders].z = 0;
  }

  dispose(): void {
    this.disposed = true;
    for (const { geometry, material } of this.group.children as WaterMesh[]) {
      geometry.dispose();
      material.uniforms.uLand.value.dispose();
      material.dispose();
    }
    this.group.removeFromParent();
  }

  private async buildSheet(area: Bounds, urgent: boolean): Promise<void> {
    const { seed } = this;
    const [x0, z0] = [area.minX, area.minZ].map(
      (edge) => Math.floor((edge - LAND_MARGIN) / LATTICE_CELL) * LATTICE_CELL,
    );
    const [columns, rows] = [area.maxX - x0, area.maxZ - z0].map(
      (size) => Math.ceil((size + LAND_MARGIN) / LATTICE_CELL) + 1,
    );
    const points = () => ({
      x: new Float32Array(columns * rows).map((_, point) => x0 + (point % columns) * LATTICE_CELL),
      z: new Float32Array(columns * rows).map((_, point) => z0 + Math.floor(point / columns) * LATTICE_CELL),
    });
    let shore = await zoneBuildWorkers()?.fillWater({ ...points(), seed }, { urgent });
    if (!shore) {
      const { x, z } = points();
      shore = await runInSlices(measureShore(x, z, seed));
    }
    if (this.disposed) return;

    const { shoreDepth } = shore;
    const geometry = sheetGeometry(
      area,
      (x, z) => shoreDepth[Math.round((z - z0) / LATTICE_CELL) * columns + Math.round((x - x0) / LATTICE_CELL)],
    );
    const rectangle = new Vector4(
      x0 - LATTICE_CELL / 2,
      z0 - LATTICE_CELL / 2,
      1 / (columns * LATTICE_CELL),
      1 / (rows * LATTICE_CELL),
    );
    if (geometry) this.addMesh(geometry, landTexture(shore, columns), rectangle);
    this.covered.push(area);
    this.apron.geometry.dispose();
    this.apron.geometry = this.apronGeometry();
  }

  private apronGeometry(): BufferGeometry {
    const { minX, maxX, minZ, maxZ } = terrainBounds();
    const { reach } = OPEN_SEA;
    return plateGeometry(
      waterGapRegions(this.covered, { minX: minX - reach, maxX: maxX + reach, minZ: minZ - reach, maxZ: maxZ + reach }),
    );
  }

  private addMesh(geometry: BufferGeometry, land: DataTexture, rectangle: Vector4): WaterMesh {
    const mesh = new Mesh(geometry, createWaterMaterial(land, rectangle, this.profile.levels.waterQuality));
    mesh.renderOrder = -5; // first of the see-through things, so that spells and rings show over it
    this.group.add(mesh);
    return mesh;
  }
}
