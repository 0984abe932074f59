// The large dressing of the far lands, which takes code to build. That code is fetched with the first zone that needs
// it, so nothing but these two tables may import from `features/`.

import { hasCustomTopology } from '../../game/content/activeWorld';
import type { Steps } from '../../game/content/shared/steps';
import { findSolidSpots } from '../../game/content/terrain/growth/scatterSpots';
import type { BiomeId, Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
import { standsIn } from '../editing/standsIn';
import { runInSlices, yieldToMain } from '../pacing/gpuWorkQueue';
import { profilePicture } from '../profilePicture';
import type { Stage } from '../stage';
import { loadDressingModels, releaseDressingModels } from './dressingModels';
import type { ZoneFeature } from './zoneFeature';

export interface FeatureBuilder {
  /** What `build` will ask `dressingModel` for. Where one is missing, it builds the rest. */
  models?: readonly string[];
  /** Its objects move, and not only those that it lists as `animated`. */
  moves?: boolean;
  /** In steps if it takes more than some milliseconds. */
  build(seed: number): ZoneFeature | Steps<ZoneFeature>;
}

/** By the name under which a failure is reported. A name is built once, however many lands list it. */
type FeatureRows = Record<string, () => Promise<FeatureBuilder>>;

const featuresByBiome: Partial<Record<BiomeId, FeatureRows>> = {
  amber: {
    amberDrifts: async () => (await import('./features/farWilds')).amberDrifts,
  },
  jungle: {
    palms: async () => (await import('./features/farWilds')).palms,
    palmTufts: async () => (await import('./features/farWilds')).palmTufts,
    jungleLeaves: async () => (await import('./features/farWilds')).jungleLeaves,
  },
  dusk: { realmFlora: async () => (await import('./features/realmFlora')).realmFlora },
  haunt: {
    hauntFeatures: async () => (await import('./features/haunt')).hauntFeatures,
    hauntGrowth: async () => (await import('./features/haunt')).hauntGrowth,
  },
  ember: {
    emberRocks: async () => (await import('./features/farWilds')).emberRocks,
    emberLitter: async () => (await import('./features/farWilds')).emberLitter,
    lava: async () => (await import('./features/lava')).lava,
    lastKeep: async () => (await import('./features/emberCastles')).lastKeepStone,
    bulwark: async () => (await import('./features/emberCastles')).bulwarkStone,
  },
  fen: {
    fenWillows: async () => (await import('./features/fen')).fenWillows,
    fenFeatures: async () => (await import('./features/fen')).fenFeatures,
  },
  night: {
    nightFeatures: async () => (await import('./features/night')).nightFeatures,
    nightUndergrowth: async () => (await import('./features/night')).nightUndergrowth,
  },
  frost: {
    frostLitter: async () => (await import('./features/farWilds')).frostLitter,
    frostSky: async () => (await import('./features/frostSky')).frostSky,
  },
  gale: {
    windThorns: async () => (await import('./features/gale')).windThorns,
    galeGrowth: async () => (await import('./features/gale')).galeGrowth,
    oldBeacon: async () => (await import('./features/gale')).oldBeacon,
    beaconLight: async () => (await import('./features/gale')).beaconLight,
  },
  garden: {
    gardenWalks: async () => (await import('./features/gardenWalks')).gardenWalks,
    garden: async () => (await import('./features/garden')).garden,
    dawnhold: async () => (await import('./features/dawnhold')).dawnholdStone,
  },
};

/** For what doesn't go with a biome. */
const featuresByZone: Record<string, FeatureRows | undefined> = {
  farshore_isle: { farshore: async () => (await import('./features/farshore')).farshoreFeatures },
  thornpeak_heights: { duskVeil: async () => (await import('./features/passageVeils')).outerVeil },
  veiled_hollow: {
    hollowWillows: async () => (await import('./features/waterFlora')).hollowWillows,
    hollowVeil: async () => (await import('./features/passageVeils')).innerVeil,
  },
};

/** The vale, the peaks and the fen plant their lakes themselves; in ice and ash nothing grows. */
const LAKES_PLANTED_IN: readonly BiomeId[] = ['marsh', 'dusk', 'amber', 'night', 'haunt', 'jungle', 'garden', 'gale'];
/** By its biome it is a part of the vale. */
const ISLE = 'farshore_isle';

function lakeRows(zone: ZoneDef): FeatureRows {
  const builder = async () => (await import('./features/waterFlora')).waterFlora(zone);
  return LAKES_PLANTED_IN.includes(zone.biome) || zone.id === ISLE ? { [`waterFlora:${zone.id}`]: builder } : {};
}

function rowsOf(zone: ZoneDef): [name: string, fetchCode: FeatureRows[string]][] {
  const ofProfile = profilePicture()?.featureOf(zone);
  const rows: FeatureRows = ofProfile ? { [`profile:${zone.id}`]: async () => ofProfile } : {};
  // All others stand at places of the built-in world.
  if (hasCustomTopology()) return Object.entries(rows);
  return Object.entries({ ...rows, ...featuresByBiome[zone.biome], ...featuresByZone[zone.id], ...lakeRows(zone) });
}

export class BiomeFeatures {
  private readonly built = new Map<string, Promise<ZoneFeature | null>>();

  constructor(private readonly stage: Pick<Stage, 'seed' | 'attachZoneFeature' | 'detachZoneFeature'>) {}

  /** Never fails: a builder that can't be fetched, or throws, costs its own part of the picture and one message. */
  async ensureZoneFeatures(zone: ZoneDef): Promise<void> {
    const rows = rowsOf(zone);
    for (const [name, fetchCode] of rows)
      if (!this.built.has(name)) this.built.set(name, this.build(zone, name, fetchCode));
    await Promise.all(rows.map(([name]) => this.built.get(name)));
  }

  forgetZone(zone: ZoneDef): void {
    for (const [name] of rowsOf(zone)) {
      void this.built.get(name)?.then((feature) => feature && this.stage.detachZoneFeature(feature));
      this.built.delete(name);
      releaseDressingModels(name);
    }
  }

  /** On new ground: those that reach into one of the regions, or all. The old ones stay until the new ones stand. */
  async rebuildZone(zone: ZoneDef, regions: readonly Bounds[] | null): Promise<void> {
    for (const [name, fetchCode] of rowsOf(zone)) {
      const again = this.built.get(name)?.then(async (before) => {
        if (!before || (regions && !standsIn(before.group, regions))) return before;
        const after = await this.build(zone, name, fetchCode);
        if (after) this.stage.detachZoneFeature(before);
        return after ?? before;
      });
      if (again) this.built.set(name, again);
      await again;
    }
  }

  private async build(zone: ZoneDef, name: string, fetchCode: FeatureRows[string]): Promise<ZoneFeature | null> {
    try {
      const builder = await fetchCode();
      await loadDressingModels(builder.models ?? [], name);
      // Many come at once, and each would begin in the same breath.
      await yieldToMain();
      return await runInSlices(this.raise(zone, builder), 'zone:feature');
    } catch (error) {
      console.error(`The feature "${name}" could not be built`, error);
      return null;
    }
  }

  private *raise(zone: ZoneDef, builder: FeatureBuilder): Steps<ZoneFeature> {
    // Many are drawn where the rules have found room for them, and would else wait for that search in one go.
    if (!hasCustomTopology()) yield* findSolidSpots(zone, this.stage.seed);
    const built = builder.build(this.stage.seed);
    const feature = 'group' in built ? built : yield* built;
    yield;
    this.stage.attachZoneFeature(feature, !builder.moves);
    return feature;
  }
}
