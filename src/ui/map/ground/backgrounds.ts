import { zoneContaining, zonesOf } from '../../../game/content/activeWorld';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { DEFAULT_SEED } from '../../../game/content/shared/constants';
import { terrainBounds, zoneRectangle } from '../../../game/content/terrain/chunk';
import { type ScatterItem, scatterInBounds } from '../../../game/content/terrain/growth/scatter';
import {
  mapGroundSize,
  paintMapGround,
  shippedMaps,
  WORLD_MAP_KEY,
} from '../../../game/content/terrain/paint/mapGround';
import type { Square } from '../../../game/content/terrain/squares';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import type { Bounds } from '../../../game/content/zones/zoneDef';
import { artAddress } from '../../../game/files/artAddress';
import { newPen } from '../pen';
import { SlicedWork } from './slicedWork';

const ZONE_PIXELS_PER_YARD = 2;
const WORLD_PIXELS_PER_YARD = 0.5;
const COUNTRY_PIXELS_PER_YARD = 1;
const SCATTER_PATCH = 28; // yards
const ROWS_A_COPY = 16;

export interface MapBackground {
  region: Bounds;
  /** Null until the first of it is there; a picture that is being painted is clear below its finished rows. */
  picture: CanvasImageSource | null;
  finished: boolean;
  /** Trees and rocks from north to south, so that the nearer covers the farther. */
  decorations: ScatterItem[];
  jobs: Iterator<unknown>[];
}

/** Decoded away from the page's thread. Null when it can't be had. */
async function loadMapBackground(key: string): Promise<CanvasImageSource | null> {
  try {
    const response = await fetch(artAddress(`/map_bg/${key}.webp`));
    return response.ok ? await createImageBitmap(await response.blob()) : null;
  } catch {
    return null;
  }
}

/** The ground under each zone's map and under the whole world's: asked for once, kept for the page's life. */
export class MapBackgrounds {
  /** Rises whenever there is more to see. */
  revision = 0;
  private readonly mapBgCache = new Map<string, MapBackground>();
  private readonly work = new SlicedWork();

  constructor(
    private readonly content: WorldAssembly,
    private readonly seed: number,
    private readonly load = loadMapBackground,
  ) {}

  /** Starts nothing. */
  known(key: string): MapBackground | undefined {
    return this.mapBgCache.get(key);
  }

  /** Sets a zone's ground on its way, or with `WORLD_MAP_KEY` the world's. */
  prewarmMapBg(key: string): void {
    if (this.mapBgCache.has(key)) return;
    const zone = zonesOf(this.content).find(({ id }) => id === key);
    if (!zone && key !== WORLD_MAP_KEY) return;
    const region = zone ? zoneRectangle(zone) : terrainBounds();
    const background = this.enter(key, region);
    const paint = () =>
      this.start(background, this.paint(background, zone ? ZONE_PIXELS_PER_YARD : WORLD_PIXELS_PER_YARD));
    if (zone) this.start(background, this.scatter(background));

    const isShipped = this.content === builtinWorld && this.seed === DEFAULT_SEED && Object.hasOwn(shippedMaps, key);
    if (!isShipped) paint();
    else {
      void this.load(key).then((picture) => {
        Object.assign(background, { picture, finished: picture !== null });
        this.revision++;
        if (!picture) paint();
      });
    }
  }

  /** A square of the open country around a map's zones. */
  countryBg({ x0, z0, size }: Square): MapBackground {
    const key = `country ${x0} ${z0}`;
    const known = this.known(key);
    if (known) return known;
    const region = { minX: x0, maxX: x0 + size, minZ: z0, maxZ: z0 + size };
    const background = this.enter(key, region);
    // The land that is played on comes first.
    this.work.addLast(this.paint(background, COUNTRY_PIXELS_PER_YARD));
    this.work.addLast(this.scatter(background, ({ x, z }) => !zoneContaining(x, z)));
    return background;
  }

  /** The same for a map that is open: it goes before all other work. */
  mapZoneBg(key: string): MapBackground | undefined {
    this.prewarmMapBg(key);
    const background = this.mapBgCache.get(key);
    for (const job of background?.jobs ?? []) this.work.hurry(job);
    return background;
  }

  private enter(key: string, region: Bounds): MapBackground {
    const background: MapBackground = { region, picture: null, finished: false, decorations: [], jobs: [] };
    this.mapBgCache.set(key, background);
    return background;
  }

  private start(background: MapBackground, job: Iterator<unknown>): void {
    background.jobs.push(job);
    this.work.add(job);
  }

  private *paint(background: MapBackground, pixelsPerYard: number): Generator<void> {
    const { width, height } = mapGroundSize(background.region, pixelsPerYard);
    // Kept off the graphics card, whose driver may start anew and forget what took seconds to paint.
    const pen = newPen(width, height, { willReadFrequently: true });
    const image = pen.createImageData(width, height);
    background.picture = pen.canvas;
    let copied = 0;
    for (const rows of paintMapGround(image, background.region, this.seed)) {
      if (rows - copied >= ROWS_A_COPY || rows === height) {
        pen.putImageData(image, 0, 0, 0, copied, width, rows - copied);
        copied = rows;
        this.revision++;
      }
      yield;
    }
    background.finished = true;
  }

  private *scatter(background: MapBackground, isWanted = (_: ScatterItem) => true): Generator<void> {
    const { region } = background;
    const found: ScatterItem[] = [];
    for (let minZ = region.minZ; minZ < region.maxZ; minZ += SCATTER_PATCH) {
      for (let minX = region.minX; minX < region.maxX; minX += SCATTER_PATCH) {
        const maxX = Math.min(minX + SCATTER_PATCH, region.maxX);
        const maxZ = Math.min(minZ + SCATTER_PATCH, region.maxZ);
        found.push(...scatterInBounds(this.seed, { minX, maxX, minZ, maxZ }).filter(isWanted));
        yield;
      }
    }
    background.decorations = found.sort((a, b) => b.z - a.z);
    this.revision++;
  }
}
