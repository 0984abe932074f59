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
import { zoneAt } from '../../../game/content/activeWorld';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { lerp } from '../../../game/content/shared/numbers';
import { biomeLooks } from '../../../game/content/terrain/biomes';
import { terrainBounds, zoneRectangle } from '../../../game/content/terrain/chunk';
import type { ZoneBuildJob } from '../../../game/content/terrain/chunkMessages';
import { LATTICE_CELL } from '../../../game/content/terrain/lattice';
import { measureShore, type ShoreValues } from '../../../game/content/terrain/shore';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import type { Bounds, ZoneDef } from '../../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import type { EntityView } from '../../entityView';
import type { Atmosphere } from '../../look/atmosphere';
import { runInSlices } from '../../pacing/gpuWorkQueue';
import type { Frame } from '../../stage';
import { zoneBuildWorkers } from '../chunkWorkers';
import { WakeSurface } from './wakeSurface';
import { WaterContacts } from './waterContacts';
import { createWaterMaterial, inPieces, WADERS, waterUniforms } from './waterMaterial';
import { plateGeometry, SHEET_CELL, seaGeometry, sheetGeometry, waterGapRegions } from './waterSheet';
import type { WaterWaveSimulation } from './waterWaves';

type WaterMesh = Mesh<BufferGeometry, ShaderMaterial>;

// Yards.
const LAND_MARGIN = 24; // of the neighbours' hills, for the mirror
const OPEN_SEA = { reach: 3200, heaving: 384, depth: 8 };
const WADER_RANGE = 40;
/** Of what the camera looks at, from the middle of the waves' window: seen from farther off, a swimmer would leave it. */
const WAVES_WITHIN = 9;
const scratch = new Color();

const grown = ({ minX, maxX, minZ, maxZ }: Bounds, by: number): Bounds => ({
  minX: minX - by,
  maxX: maxX + by,
  minZ: minZ - by,
  maxZ: maxZ + by,
});

/** A zone's water. Its area and its mesh come with the work's end; a dry zone has no mesh. */
interface Sheet {
  work: Promise<void>;
  area?: Bounds;
  mesh?: WaterMesh;
  wakes?: WakeSurface;
}

/** The points at which a sheet's depths are measured, column by column. */
function shoreGrid({ minX, maxX, minZ, maxZ }: Bounds) {
  const [x0, z0] = [minX, minZ].map((edge) => Math.floor((edge - LAND_MARGIN) / LATTICE_CELL) * LATTICE_CELL);
  const [columns, rows] = [maxX - x0, maxZ - z0].map((size) => Math.ceil((size + LAND_MARGIN) / LATTICE_CELL) + 1);
  const points = () => ({
    x: new Float32Array(columns * rows).map((_, point) => x0 + (point % columns) * LATTICE_CELL),
    z: new Float32Array(columns * rows).map((_, point) => z0 + Math.floor(point / columns) * LATTICE_CELL),
  });
  return { x0, z0, columns, rows, points };
}

export function shoreJob(zone: ZoneDef, seed: number): ZoneBuildJob {
  return { ...shoreGrid(zoneRectangle(zone)).points(), seed, kind: 'water-fill' };
}

function landTexture({ shoreDepth, shoreSlope }: ShoreValues, columns: number): DataTexture {
  const texels = new Uint16Array(shoreDepth.length * 2);
  for (let point = 0; point < shoreDepth.length; point++) {
    texels[point * 2] = DataUtils.toHalfFloat(shoreDepth[point]);
    texels[point * 2 + 1] = DataUtils.toHalfFloat(shoreSlope[point]);
  }
  const texture = new DataTexture(texels, columns, shoreDepth.length / columns, RGFormat, HalfFloatType);
  return Object.assign(texture, { minFilter: LinearFilter, magFilter: LinearFilter, needsUpdate: true });
}

function disposeWater(mesh: WaterMesh): void {
  mesh.removeFromParent();
  mesh.geometry.dispose();
  mesh.material.uniforms.uLand.value.dispose();
  mesh.material.dispose();
  for (const child of [...(mesh.children as WaterMesh[])]) disposeWater(child);
}

/** A zone gets a sheet that knows its shores when it is prepared. Everywhere else lies the open sea, under the land. */
export class WaterView {
  readonly group = new Group();
  /** Wakes and rings of those who wade and swim. */
  ripples = true;
  /** That the last frame drew to work out the waves. */
  wavePasses = 0;
  private readonly sheets = new Map<string, Sheet>();
  private readonly apron: WaterMesh;
  private readonly contacts: WaterContacts;
  private disposed = false;

  constructor(
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
    private readonly waves: WaterWaveSimulation,
  ) {
    this.contacts = new WaterContacts(waves);
    this.group.name = 'water';
    const deep = { shoreDepth: Float32Array.of(OPEN_SEA.depth), shoreSlope: Float32Array.of(0) };
    this.apron = this.addMesh(this.apronGeometry(), landTexture(deep, 1), new Vector4());
    const sea = seaGeometry(terrainBounds(), grown(terrainBounds(), OPEN_SEA.heaving));
    this.addMesh(sea, landTexture(deep, 1), new Vector4());
  }

  ensureZone(zone: ZoneDef, { pace }: { pace?: 'idle' }): Promise<void> {
    const known = this.sheets.get(zone.id);
    if (known) return known.work;
    const sheet: Sheet = { work: Promise.resolve() };
    this.sheets.set(zone.id, sheet);
    sheet.work = this.buildSheet(zone.id, sheet, zoneRectangle(zone), pace !== 'idle');
    return sheet.work;
  }

  /** After an edit. The old sheet lies there until the new one is measured. */
  renewZone(zone: ZoneDef): Promise<void> {
    const known = this.sheets.get(zone.id);
    const sheet: Sheet = { ...known, work: Promise.resolve() };
    this.sheets.set(zone.id, sheet);
    sheet.work = this.buildSheet(zone.id, sheet, zoneRectangle(zone), true);
    return sheet.work;
  }

  isZoneLoaded(zone: ZoneDef): boolean {
    return this.sheets.get(zone.id)?.area !== undefined;
  }

  /** The open sea lies there again. */
  unloadZone(zone: ZoneDef): void {
    const sheet = this.sheets.get(zone.id);
    this.sheets.delete(zone.id);
    if (sheet?.mesh) disposeWater(sheet.mesh);
    if (sheet?.area) this.layApron();
  }

  update({ outdoors, time, eye, lookAt }: Frame, { blend }: Atmosphere, views: ReadonlyMap<Id, EntityView>): void {
    this.group.visible = outdoors;
    this.group.position.y = currentWaterLevel();
    const from = biomeLooks[blend.from];
    const to = biomeLooks[blend.to];
    const { uDeep, uShallow, uMeadow, uClearTo, uStill, uLake, uWaders } = waterUniforms;
    uDeep.value.setHex(from.water.deep).lerp(scratch.setHex(to.water.deep), blend.t);
    uShallow.value.setHex(from.water.shallow).lerp(scratch.setHex(to.water.shallow), blend.t);
    uMeadow.value.setHex(from.grassDark).lerp(scratch.setHex(to.grassDark), blend.t);
    uClearTo.value = lerp(from.water.clearTo, to.water.clearTo, blend.t);
    uStill.value = lerp(from.water.still ?? 0, to.water.still ?? 0, blend.t);
    let nearest = Infinity;
    for (const lake of zoneAt(lookAt.x, lookAt.z).lakes) {
      const offshore = distXZ(lake, lookAt) - lake.radius;
      if (offshore >= nearest) continue;
      nearest = offshore;
      uLake.value.set(lake.x, lake.z, lake.radius);
    }

    const { waves, ripples } = this;
    this.wavePasses = 0;
    if (ripples && outdoors) {
      this.contacts.sync(views);
      const onward = Math.max(0, 1 - WAVES_WITHIN / distXZ(eye, lookAt));
      this.wavePasses = waves.update(time, lerp(eye.x, lookAt.x, onward), lerp(eye.z, lookAt.z, onward));
    } else if (waves.schedule.active) waves.reset();
    for (const { wakes } of this.sheets.values()) wakes?.sync();

    let waders = 0;
    for (const { motion, distance, group } of views.values()) {
      const atSurface = motion.wading || (motion.swimming && !motion.submerged);
      // Who moves leaves true waves behind, where the card can work them out.
      const strength = waves.enabled ? 0.55 * (1 - motion.speed) : 0.55 + Math.min(0.45, motion.speed / 8);
      if (!ripples || !atSurface || strength <= 0 || distance > WADER_RANGE || waders === WADERS) continue;
      uWaders.value[waders++].set(group.position.x, group.position.z, strength);
    }
    if (waders < WADERS) uWaders.value[waders].z = 0;
  }

  dispose(): void {
    this.disposed = true;
    for (const mesh of [...(this.group.children as WaterMesh[])]) disposeWater(mesh);
    this.group.removeFromParent();
  }

  private async buildSheet(zoneId: string, sheet: Sheet, area: Bounds, urgent: boolean): Promise<void> {
    const { seed } = this;
    const { x0, z0, columns, rows, points } = shoreGrid(area);
    let shore = await zoneBuildWorkers()?.fillWater({ ...points(), seed }, { urgent });
    if (!shore) {
      const { x, z } = points();
      shore = await runInSlices(measureShore(x, z, seed));
    }
    if (this.disposed || this.sheets.get(zoneId) !== sheet) return;

    if (sheet.mesh) disposeWater(sheet.mesh);
    sheet.mesh = sheet.wakes = undefined;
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
    if (geometry) {
      sheet.mesh = this.addMesh(geometry, landTexture(shore, columns), rectangle);
      if (this.waves.enabled) sheet.wakes = this.addWakes(sheet.mesh);
    }
    sheet.area = area;
    this.layApron();
  }

  private layApron(): void {
    this.apron.geometry.dispose();
    this.apron.geometry = this.apronGeometry();
  }

  private apronGeometry(): BufferGeometry {
    const land = terrainBounds();
    const coast = grown(land, OPEN_SEA.heaving);
    return plateGeometry([
      ...waterGapRegions([coast], grown(land, OPEN_SEA.reach)),
      ...waterGapRegions(
        [...this.sheets.values()].flatMap(({ area }) => area ?? []),
        land,
      ),
    ]);
  }

  private addWakes(sheet: WaterMesh): WakeSurface {
    const wakes = new WakeSurface(sheet.geometry, inPieces(sheet.material), this.waves.uniforms, SHEET_CELL);
    wakes.mesh.renderOrder = sheet.renderOrder;
    sheet.add(wakes.mesh);
    return wakes;
  }

  private addMesh(geometry: BufferGeometry, land: DataTexture, rectangle: Vector4): WaterMesh {
    const mesh = new Mesh(
      geometry,
      createWaterMaterial(land, rectangle, this.profile.levels.waterQuality, this.waves.uniforms),
    );
    mesh.renderOrder = -5; // first of the see-through things, so that spells and rings show over it
    this.group.add(mesh);
    return mesh;
  }
}
