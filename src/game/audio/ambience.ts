import type { BiomeId } from '../content/zones/zoneDef';
import type { Loops } from './loops';
import { AUDIBLE_RANGE, type SoundStage } from './soundStage';

/** A place that a sound keeps coming from. The id is also its loop's. */
export interface AmbientPoint {
  id: string;
  kind: keyof typeof POINT_SOUNDS;
  x: number;
  y: number;
  z: number;
}

const FADE = 0.7; // seconds
const RIFT_LEVEL = 0.4;

/** `passing` ones end when they are no longer listed: they belong to an entity, or to a hall that one leaves. */
const POINT_SOUNDS = {
  campfire: { key: 'amb_campfire', level: 0.35, range: AUDIBLE_RANGE, passing: false },
  brazier: { key: 'amb_campfire', level: 0.2, range: 18, passing: true },
  forge: { key: 'amb_forge', level: 0.3, range: 38, passing: false },
  rift_portal: { key: 'rift_portal_drone', level: RIFT_LEVEL, range: AUDIBLE_RANGE, passing: true },
  rift_roller: { key: 'rift_boulder_roll', level: RIFT_LEVEL, range: AUDIBLE_RANGE, passing: true },
  rift_ice_glide: { key: 'rift_ice_glide', level: RIFT_LEVEL, range: AUDIBLE_RANGE, passing: true },
};

// biome-ignore format: a table
const OUTDOOR_BEDS: { key: string; levels: Partial<Record<BiomeId, number>> }[] = [
  { key: 'amb_wind_vale', levels: { vale: 0.12, beach: 0.12 } },
  { key: 'amb_birds', levels: { vale: 0.12, jungle: 0.12, garden: 0.12, gale: 0.12 } },
  { key: 'amb_wind_marsh', levels: {
    marsh: 0.13, cave: 0.13, dusk: 0.07, ember: 0.05, amber: 0.09, fen: 0.11, night: 0.06, haunt: 0.14, jungle: 0.1,
    garden: 0.07 } },
  { key: 'amb_wind_peaks', levels: { peaks: 0.12, desert: 0.12, volcano: 0.12, frost: 0.2, gale: 0.24 } },
];

/** What the land itself sounds like: beds that follow biome and weather, and points such as fires. */
export class Ambience {
  /** Passing points → the update that last listed them. */
  private readonly lastListed = new Map<string, number>();
  private updates = 0;

  constructor(
    private readonly stage: Pick<SoundStage, 'tooFar'>,
    private readonly loops: Pick<Loops, 'loop' | 'unloop'>,
  ) {}

  update(
    biome: BiomeId,
    inDungeon: boolean,
    weather: 'rain' | 'snow' | null,
    nearWater: boolean,
    crowd = 0,
    points: readonly AmbientPoint[] = [],
  ): void {
    this.ambient('amb_dungeon', inDungeon ? 0.3 : 0);
    this.ambient('amb_crowd', crowd > 0 ? 0.08 + 0.18 * Math.min(1, crowd) : 0);
    for (const { key, levels } of OUTDOOR_BEDS) this.ambient(key, inDungeon ? 0 : (levels[biome] ?? 0));
    this.ambient('amb_rain', weather === 'rain' ? 0.11 : 0);
    this.ambient('amb_snow', weather === 'snow' ? 0.13 : 0);
    this.ambient('amb_water', nearWater ? 0.18 : 0);

    this.updates++;
    for (const point of points) this.pointAmbient(point);
    if (this.lastListed.size > 0) this.endUnlisted();
  }

  /** A bed's loop is named after its clip. At level 0 it stops, and one that was never heard is never fetched. */
  private ambient(key: string, level: number): void {
    if (level > 0) this.loops.loop(key, key, level);
    else this.loops.unloop(key, FADE);
  }

  private pointAmbient({ id, kind, x, y, z }: AmbientPoint): void {
    const { key, level, range, passing } = POINT_SOUNDS[kind];
    if (passing) this.lastListed.set(id, this.updates);
    if (this.stage.tooFar(x, z, range)) this.loops.unloop(id, FADE);
    else this.loops.loop(id, key, level, x, y, z, range);
  }

  private endUnlisted(): void {
    for (const [id, update] of this.lastListed) {
      if (update === this.updates) continue;
      this.loops.unloop(id, FADE);
      this.lastListed.delete(id);
    }
  }
}
