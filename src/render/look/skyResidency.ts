// Sky pictures are large, so only those of the land around the camera are kept.
import {
  ClampToEdgeWrapping,
  EquirectangularReflectionMapping,
  LinearFilter,
  PMREMGenerator,
  RepeatWrapping,
  type Texture,
  type WebGLRenderer,
  type WebGLRenderTarget,
} from 'three';
import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import type { Point } from '../../game/content/shared/geometry';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import { type BiomeId, type Bounds, biomeList } from '../../game/content/zones/zoneDef';
import { type GraphicsProfile, graphicsProfile } from '../../game/settings/graphics';
import { evictKtx2Texture, loadKtx2Texture } from '../assets/loaders';
import { skyBiomesAt } from './skyBlend';

/** Cloud sheets hold no colours, so biomes with like weather share one, under the name of the first. */
type SkyName = 'vale' | 'marsh' | 'peaks';
const SKY_OF: Partial<Record<BiomeId, SkyName>> = {
  marsh: 'marsh',
  haunt: 'marsh',
  volcano: 'marsh',
  cave: 'marsh',
  gale: 'marsh',
  peaks: 'peaks',
  frost: 'peaks',
  desert: 'peaks',
  ember: 'marsh',
  night: 'peaks',
};
const skyOf = (biome: BiomeId): SkyName => SKY_OF[biome] ?? 'vale';

const KEEP_RADIUS = 120; // yards
const EVICT_RADIUS = 400;
const textures = new Map<string, Texture>();
const loading = new Set<SkyName>();
const urlOf = (sky: SkyName, kind: 'dome' | 'env'): string => `/env/sky/${sky}_${kind}.ktx2`;

export const domeTexture = (biome: BiomeId): Texture | undefined => textures.get(domeUrls[skyOf(biome)]);
const domeUrls = { vale: urlOf('vale', 'dome'), marsh: urlOf('marsh', 'dome'), peaks: urlOf('peaks', 'dome') };

/** Whether a land's clouds are on their way. */
export const isSkyLoading = (biome: BiomeId): boolean => loading.has(skyOf(biome));

async function loadSky(sky: SkyName, profile: GraphicsProfile): Promise<void> {
  const kinds = profile.standardMaterials ? (['dome', 'env'] as const) : (['dome'] as const);
  const loads = kinds.map(async (kind) => {
    const texture = await loadKtx2Texture(urlOf(sky, kind), { large: kind === 'dome' });
    texture.wrapS = RepeatWrapping;
    texture.wrapT = ClampToEdgeWrapping;
    texture.minFilter = texture.magFilter = LinearFilter; // mipmaps would draw a line where the sheet closes
    texture.generateMipmaps = false;
    if (kind === 'env') texture.mapping = EquirectangularReflectionMapping;
    textures.set(urlOf(sky, kind), texture);
  });
  loading.add(sky);
  await Promise.all(loads).finally(() => loading.delete(sky));
}

export async function loadSkyTextures(biomes: readonly BiomeId[], profile = graphicsProfile()): Promise<void> {
  await Promise.all(biomes.map((biome) => loadSky(skyOf(biome), profile)));
}

function evictSkyTextures(skies: readonly SkyName[]): void {
  for (const sky of skies) {
    domeTexture(sky)?.dispose();
    textures.delete(domeUrls[sky]);
    evictKtx2Texture(domeUrls[sky]);
  }
}

export function ensureSkyAt(x: number, z: number, profile = graphicsProfile()): Promise<void> {
  return loadSkyTextures(skyBiomesAt(x, z), profile);
}

export type SkyRegion<Key> = Bounds & { key: Key };

/** One region a zone, and one around each biome that is painted onto the map. */
export function biomeSkyRegions(world: WorldAssembly): SkyRegion<BiomeId>[] {
  const painted = new Map<BiomeId, SkyRegion<BiomeId>>();
  const paint = world.biomePaint;
  for (let index = 0; paint && index < Math.min(paint.ids.length, paint.cols * paint.rows); index++) {
    const key = biomeList[paint.ids[index]];
    if (!key) continue;
    const x = paint.originX + (index % paint.cols) * paint.cell;
    const z = paint.originZ + Math.floor(index / paint.cols) * paint.cell;
    const { minX = x, maxX = x, minZ = z, maxZ = z } = painted.get(key) ?? {};
    painted.set(key, {
      key,
      minX: Math.min(minX, x),
      maxX: Math.max(maxX, x + paint.cell),
      minZ: Math.min(minZ, z),
      maxZ: Math.max(maxZ, z + paint.cell),
    });
  }
  return [...zonesOf(world).map((zone) => ({ key: zone.biome, ...zoneRectangle(zone) })), ...painted.values()];
}

export interface SkyResidencyInput<Key> {
  regions: readonly SkyRegion<Key>[];
  cameraX: number;
  cameraZ: number;
  /** Yards from the camera within which a sky is loaded, and beyond which it is let go. */
  keepRadius?: number;
  evictRadius?: number;
  resident: readonly Key[];
  /** Never let go. */
  pinned: readonly Key[];
}

/** What to load, nearest first, and what to let go. */
export function planSkyResidency<Key>(input: SkyResidencyInput<Key>): { ensure: Key[]; evict: Key[] } {
  const { regions, cameraX, cameraZ, keepRadius = KEEP_RADIUS, evictRadius = EVICT_RADIUS, resident, pinned } = input;
  const distances = new Map<Key, number>();
  for (const { key, minX, maxX, minZ, maxZ } of regions) {
    const distance = Math.hypot(
      Math.max(minX - cameraX, 0, cameraX - maxX),
      Math.max(minZ - cameraZ, 0, cameraZ - maxZ),
    );
    distances.set(key, Math.min(distance, distances.get(key) ?? Infinity));
  }
  const away = (key: Key): number => distances.get(key) ?? Infinity;
  return {
    ensure: [...distances.keys()]
      .filter((key) => away(key) <= keepRadius && !resident.includes(key))
      .sort((a, b) => away(a) - away(b)),
    evict: resident.filter((key) => away(key) > Math.max(keepRadius, evictRadius) && !pinned.includes(key)),
  };
}

export class SkyResidency {
  private readonly regions = biomeSkyRegions(activeWorld()).map((region) => ({ ...region, key: skyOf(region.key) }));
  private readonly envRTs = new Map<SkyName, WebGLRenderTarget>();
  private generator: PMREMGenerator | null = null;

  constructor(
    private readonly webgl: WebGLRenderer,
    private readonly profile: GraphicsProfile,
  ) {}

  /** The prefiltered sky that shiny things mirror; null until `ensureEnvironmentBiome` has made it. */
  environmentOf(biome: BiomeId): Texture | null {
    return this.envRTs.get(skyOf(biome))?.texture ?? null;
  }

  ensureEnvironmentBiome(biome: BiomeId): void {
    const sky = skyOf(biome);
    const source = textures.get(urlOf(sky, 'env'));
    const full = this.profile.constrainedMemory && this.envRTs.size > 0;
    if (!source || full || !this.profile.standardMaterials || this.envRTs.has(sky)) return;
    this.generator ??= new PMREMGenerator(this.webgl);
    this.envRTs.set(sky, this.generator.fromEquirectangular(source));
  }

  /**
   * `far` is how far lands are prepared, whose skies would else be loaded in vain. `warm` makes a land's sky ready before
   * it is seen. The small prefiltered copies stay: the scene may be lit by any of them.
   */
  updateSkyResidency(
    { x: cameraX, z: cameraZ }: Point,
    far: number,
    shown: readonly BiomeId[],
    warm: (biome: BiomeId) => Promise<void>,
  ): void {
    const { regions } = this;
    const resident = (Object.keys(domeUrls) as SkyName[]).filter(domeTexture);
    const pinned = shown.map(skyOf);
    const { ensure, evict } = planSkyResidency({ regions, cameraX, cameraZ, evictRadius: far, resident, pinned });
    evictSkyTextures(evict);
    for (const sky of ensure) void this.ensureSkyResidency(sky, warm);
  }

  dispose(): void {
    this.generator?.dispose();
    for (const target of this.envRTs.values()) target.dispose();
  }

  private async ensureSkyResidency(sky: SkyName, warm: (biome: BiomeId) => Promise<void>): Promise<void> {
    try {
      await loadSky(sky, this.profile);
      await warm(sky);
    } catch (error) {
      console.warn(`Sky residency ensure failed: ${sky}`, error);
    }
  }
}
