import type { Material, Scene, WebGLRenderer } from 'three';
import { zoneContaining } from '../../game/content/activeWorld';
import type { Point } from '../../game/content/shared/geometry';
import { type FarTerrainSettings, farTerrainSettings } from '../../game/content/terrain/farTile';
import type { Bounds } from '../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { isRenderFeatureOff } from '../../game/settings/renderFeatures';
import { inCategory } from '../measuring/renderCategory';
import { zoneBuildWorkers } from './chunkWorkers';
import { createCliffScree } from './cliffScree';
import { FarTerrainView } from './farGround';
import { groundJobs, TerrainView } from './ground';
import { createCheapTerrainMaterial, createTerrainSplatMaterial } from './groundMaterial';
import { FarSprites } from './impostors/farSprites';
import { FoliageManager } from './plants/foliageManager';
import { bakeGrassTexture, type GrassBake } from './plants/grassBake';
import { shoreJob, WaterView } from './water/createWaterView';
import { WaterWaveSimulation } from './water/waterWaves';

/** By the view distance level, in yards: how far near ground and things reach. */
const SIGHT = [520, 440, 520, 640, 760];
const FAR_TIERS = ['low', 'medium', 'high', 'ultra', 'insane'];

/** At this share of its reach nothing is left of the far land but air. */
const HORIZON_SHARE = 0.96;

const viewLevel = ({ levels }: GraphicsProfile): number => Math.round(levels.viewDistance) - 1;

/** Sets the workers to the land round a place while the page still makes all that it takes to draw it. */
export function beginLand(at: Point, seed: number, profile: GraphicsProfile): void {
  const zone = zoneContaining(at.x, at.z);
  if (!zone) return;
  const view = { seed, profile, reach: SIGHT[viewLevel(profile)] };
  zoneBuildWorkers()?.begin([shoreJob(zone, seed), ...groundJobs(view, zone, at)]);
}

/** Ground, water and plants, and how far they are drawn. */
export class Landscape {
  terrain!: TerrainView;
  farTerrain!: FarTerrainView;
  water!: WaterView;
  readonly foliage: FoliageManager;
  sprites: FarSprites | null = null;
  readonly far: FarTerrainSettings;
  readonly sight: number;
  /** Where the air must have hidden the end of the ground. */
  readonly horizon: number;
  /** All ground has it, near and far. */
  readonly material: Material;
  private readonly grassBake: GrassBake | null;
  readonly waves: WaterWaveSimulation;
  readonly scree: ReturnType<typeof createCliffScree>;

  constructor(
    webgl: WebGLRenderer,
    private readonly scene: Scene,
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
    start: Point,
    private readonly eagerFarVista: boolean,
  ) {
    const level = viewLevel(profile);
    this.far = farTerrainSettings(FAR_TIERS[level], isRenderFeatureOff('farvista'));
    this.sight = SIGHT[level];
    this.horizon = this.far.enabled ? HORIZON_SHARE * this.far.envelopeFar : this.sight;
    const bakesGrass = profile.terrainSplat && !isRenderFeatureOff('grassbake');
    this.grassBake = bakesGrass ? bakeGrassTexture(webgl, seed) : null;
    this.material = profile.terrainSplat ? createTerrainSplatMaterial(this.grassBake) : createCheapTerrainMaterial();
    this.waves = new WaterWaveSimulation(webgl, profile);
    this.buildGround(start);
    this.buildWater();
    this.foliage = new FoliageManager(seed, profile, (x, z) => this.terrain.fineChunkAt(x, z));
    this.scree = createCliffScree(seed, profile);
    scene.add(inCategory('foliage', this.foliage.group), inCategory('grass', this.foliage.grass.group));
    scene.add(inCategory('terrain', this.scree.group));
  }

  rebuildRegion(region: Bounds): void {
    this.terrain.rebuildRegion(region);
    this.foliage.forget(region);
    this.scree.invalidate();
  }

  rebuildGround(around: Point): void {
    this.terrain.dispose();
    this.farTerrain.dispose();
    this.sprites?.dispose();
    this.buildGround(around);
    this.foliage.forget();
    this.scree.invalidate();
  }

  rebuildWater(): void {
    this.water.dispose();
    this.buildWater();
    this.scree.invalidate();
  }

  dispose(): void {
    for (const part of [this.terrain, this.farTerrain, this.water, this.waves, this.foliage, this.scree, this.material])
      part.dispose();
    this.sprites?.dispose();
    this.grassBake?.dispose();
  }

  private buildGround(around: Point): void {
    this.terrain = new TerrainView(this.seed, this.profile, this.material, this.sight);
    const { seed, profile, far } = this;
    if (far.enabled && !isRenderFeatureOff('impostors')) this.sprites = new FarSprites(seed, profile, far.envelopeFar);
    this.farTerrain = new FarTerrainView(seed, far, this.material, around, this.eagerFarVista, this.sprites);
    this.scene.add(inCategory('terrain', this.terrain.group), inCategory('far', this.farTerrain.group));
    if (this.sprites) this.scene.add(inCategory('far', this.sprites.group));
  }

  private buildWater(): void {
    this.water = new WaterView(this.seed, this.profile, this.waves);
    this.scene.add(inCategory('water', this.water.group));
  }
}
