// The large dressing of the far lands, which takes code to build. That code is fetched with the first zone that needs
// it, so nothing but these two tables may import from `features/`.

import { hasCustomTopology } from '../../game/content/activeWorld';
import type { BiomeId, ZoneDef } from '../../game/content/zones/zoneDef';
import { yieldToMain } from '../pacing/gpuWorkQueue';
import type { Stage } from '../stage';
import { loadDressingModels } from './dressingModels';
import type { ZoneFeature } from './zoneFeature';

export interface FeatureBuilder {
  /** What `build` will ask `dressingModel` for. Where one is missing, it builds the rest. */
  models?: readonly string[];
  /** Its objects move, and not only those that it lists as `animated`. */
  moves?: boolean;
  build(seed: number): ZoneFeature;
}

/** By the name under which a failure is reported. A name is built once, however many lands list it. */
type FeatureRows = Record<string, () => Promise<FeatureBuilder>>;

const featuresByBiome: Partial<Record<BiomeId, FeatureRows>> = {
  ember: {
    lava: async () => (await import('./features/lava')).lava,
    lastKeep: async () => (await import('./features/emberCastles')).lastKeepStone,
    bulwark: async () => (await import('./features/emberCastles')).bulwarkStone,
  },
  frost: {
    frostSky: async () => (await import('./features/frostSky')).frostSky,
  },
  garden: {
    garden: async () => (await import('./features/garden')).garden,
    dawnhold: async () => (await import('./features/dawnhold')).dawnholdStone,
  },
};

/** For what doesn't go with a biome. */
const featuresByZone: Record<string, FeatureRows | undefined> = {};

export class BiomeFeatures {
  private readonly built = new Map<string, Promise<void>>();

  constructor(private readonly stage: Pick<Stage, 'seed' | 'attachZoneFeature'>) {}

  /** Never fails: a builder that can't be fetched, or throws, costs its own part of the picture and one message. */
  async ensureZoneFeatures({ id, biome }: ZoneDef): Promise<void> {
    // They stand at places of the built-in world.
    if (hasCustomTopology()) return;
    const rows = Object.entries({ ...featuresByBiome[biome], ...featuresByZone[id] });
    for (const [name, fetchCode] of rows) if (!this.built.has(name)) this.built.set(name, this.build(name, fetchCode));
    await Promise.all(rows.map(([name]) => this.built.get(name)));
  }

  private async build(name: string, fetchCode: FeatureRows[string]): Promise<void> {
    try {
      const builder = await fetchCode();
      await loadDressingModels(builder.models ?? []);
      await yieldToMain();
      this.stage.attachZoneFeature(builder.build(this.stage.seed), !builder.moves);
    } catch (error) {
      console.error(`The feature "${name}" could not be built`, error);
    }
  }
}
