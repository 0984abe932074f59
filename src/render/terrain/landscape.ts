import type { Material, Scene } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { type FarTerrainSettings, farTerrainSettings } from '../../game/content/terrain/farTile';
import type { Bounds } from '../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { WaterView } from './createWaterView';
import { FarTerrainView } from './farGround';
import { FoliageManager } from './foliageManager';
import { TerrainView } from './ground';
import { createCheapTerrainMaterial, createTerrainSplatMaterial } from './groundMaterial';

/** By the view distance level, in yards: how far near ground and things reach. */
const SIGHT = [520, 440, 520, 640, 760];
const FAR_TIERS = ['low', 'medium', 'high', 'ultra', 'insane'];

/** Ground, water and plants, and how far they are drawn. */
export class Landscape {
  terrain!: TerrainView;
  farTerrain!: FarTerrainView;
  water!: WaterView;
  readonly foliage: FoliageManager;
  readonly far: FarTerrainSettings;
  readonly sight: number;
  /** Where the air must have hidden the end of the ground. */
  readonly horizon: number;
  private readonly material: Material;

  constructor(
    private readonly scene: Scene,
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
    start: Point,
    private readonly eagerFarVista: boolean,
  ) {
    const level = Math.round(profile.levels.viewDistance) - 1;
    this.far = farTerrainSettings(FAR_TIERS[level]);
    this.sight = SIGHT[level];
    this.horizon = this.far.enabled ? 1600 : this.sight;
    this.material = profile.terrainSplat ? createTerrainSplatMaterial() : createCheapTerrainMaterial();
    this.buildGround(start);
    this.buildWater();
    this.foliage = new FoliageManager(seed, profile, (x, z) => this.terrain.fineChunkAt(x, z));
    scene.add(this.foliage.group);
  }

  rebuildRegion(region: Bounds): void {
    this.terrain.rebuildRegion(region);
    this.foliage.forget(region);
  }

  rebuildGround(around: Point): void {
    this.terrain.dispose();
    this.farTerrain.dispose();
    this.buildGround(around);
    this.foliage.forget();
  }

  rebuildWater(): void {
    this.water.dispose();
    this.buildWater();
  }

  dispose(): void {
    for (const part of [this.terrain, this.farTerrain, this.water, this.foliage, this.material]) part.dispose();
  }

  private buildGround(around: Point): void {
    this.terrain = new TerrainView(this.seed, this.profile, this.material, this.sight);
    this.farTerrain = new FarTerrainView(this.seed, this.far, this.material, around, this.eagerFarVista);
    this.scene.add(this.terrain.group, this.farTerrain.group);
  }

  private buildWater(): void {
    this.water = new WaterView(this.seed, this.profile);
    this.scene.add(this.water.group);
  }
}
