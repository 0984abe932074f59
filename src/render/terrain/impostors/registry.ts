// Which models have pictures in the atlas, and the work of getting them there: plants are painted at once, the pictures
// of houses fetched when the machine is idle, the nearest first.
import { type DataTexture, DoubleSide, NearestFilter, type Texture, type Vector3, type WebGLRenderer } from 'three';
import { farPictureCell, farPictureRadius, farPictureUrl } from '../../../game/content/models/farPictures';
import type { Point } from '../../../game/content/shared/geometry';
import type { TallKind } from '../../../game/content/terrain/growth/farStand';
import { evictTexture, loadTexture } from '../../assets/loaders';
import { GPU_PRIORITY } from '../../pacing/gpuPriority';
import { type GpuWorkQueue, withinTime } from '../../pacing/gpuWorkQueue';
import { patientIdleWait } from '../../pacing/prewarm/zonePrewarm';
import { LEAF_CUTOFF } from '../plants/foliageMaterial';
import { FAR_PLANTS, foliageModels } from '../plants/foliageModels';
import { LEAFY, leafGlowOf } from '../plants/plantSurfaces';
import { checkRowBudgets, IMPOSTOR_ATLAS_BUDGET, type ImpostorKind, impostorSpec, packImpostorAtlas } from './atlas';
import { type ImpostorBounds, ImpostorPainter, type ImpostorPart } from './capture';
import { modelTable, type SpriteUniforms } from './spriteMaterial';

const LINK_LIMIT_MS = 10_000;
/** Yards. Beyond it the air leaves nothing of a house. */
const HOUSES_WITHIN = 1800;
const LOOK_AGAIN_AFTER = 60; // yards
const SHOWN_AT_ONCE = 12; // houses

const plantKind = (model: string): ImpostorKind =>
  model.startsWith('rock') ? 'rock' : model.startsWith('bush') ? 'dress' : 'tree';

export const plantSpecs = () => FAR_PLANTS.map((model) => impostorSpec(plantKind(model), model));
export const buildingSpecs = (kinds: readonly TallKind[]) =>
  kinds.map((kind) => impostorSpec('building', kind.id, farPictureCell(kind)));

function plantParts(model: string): ImpostorPart[] {
  const { near = [], far = [] } = foliageModels.get(model) ?? {};
  return (far.length > 0 ? far : near).map(({ geometry, surface, picture }) => ({
    geometry,
    picture,
    side: DoubleSide,
    isLeaf: LEAFY.has(surface),
    cutoff: picture ? LEAF_CUTOFF : 0,
  }));
}

export class ImpostorRegistry {
  /** Whether woods can be shown. */
  hasPlants = false;
  private kinds: readonly TallKind[] = [];
  /** Where each kind of building stands. */
  private readonly sites: Point[][] = [];
  private readonly asked = new Set<number>();
  private readonly announced: Promise<void>;
  private readonly eye = { x: 0, z: 0 };
  private readonly lookedFrom = { x: Infinity, z: Infinity };
  private painter: ImpostorPainter | null = null;
  private work: GpuWorkQueue | null = null;
  private layout: ReturnType<typeof packImpostorAtlas> | null = null;
  private specs = plantSpecs();
  private busy = false;
  private disposed = false;
  private tellAnnounced = () => {};

  constructor(private readonly uniforms: SpriteUniforms) {
    this.announced = new Promise((resolve) => {
      this.tellAnnounced = resolve;
    });
  }

  /** Whether all that is seen from here has been painted. */
  get isIdle(): boolean {
    return this.hasPlants && !this.busy && (!this.work || Number.isFinite(this.lookedFrom.x));
  }

  plantIndex(model: string): number {
    // From afar one stone looks like the next.
    return FAR_PLANTS.indexOf(model.replace('cinder', 'rock'));
  }

  /** What buildings there are: only then is it known how large the atlas must be. */
  announce(kinds: readonly TallKind[]): void {
    if (this.layout) return;
    this.kinds = kinds;
    this.specs = [...plantSpecs(), ...buildingSpecs(kinds)];
    checkRowBudgets(this.specs);
    this.layout = packImpostorAtlas(this.specs, IMPOSTOR_ATLAS_BUDGET);
    this.uniforms.uAtlasSize.value = this.layout.size;
    this.uniforms.uModels.value.dispose();
    this.uniforms.uModels.value = modelTable(this.specs.length);
    this.tellAnnounced();
  }

  /** Answers the place of its pictures, or -1: an author's paint and water change what stands, and not the atlas. */
  addBuilding({ id }: TallKind, { x, z }: Point): number {
    const kind = this.kinds.findIndex((known) => known.id === id);
    if (kind < 0) return -1;
    this.sites[kind] ??= [];
    this.sites[kind].push({ x, z });
    this.lookedFrom.x = Infinity;
    return FAR_PLANTS.length + kind;
  }

  /** Paints the woods, and from then on fetches whatever towns come near enough. */
  async open(webgl: WebGLRenderer, work: GpuWorkQueue, withBuildings: boolean): Promise<void> {
    await this.announced;
    const { layout } = this;
    const ready = FAR_PLANTS.filter((model) => foliageModels.has(model));
    if (this.disposed || !layout || ready.length === 0) return;
    const largest = Math.max(...this.specs.map(({ cellPx }) => cellPx));
    const setUp = () => {
      this.painter = new ImpostorPainter(webgl, layout.size, largest);
      return this.painter;
    };
    const painter = await work.run(setUp, GPU_PRIORITY.VISIBLE_PREWARM, 'impostor-atlas');
    const link = () =>
      withinTime(painter.prepare(plantParts(ready[0])), LINK_LIMIT_MS, 'Linking the pictures of far trees');
    await work.run(link, GPU_PRIORITY.VISIBLE_PREWARM, 'impostor-link', { releaseTail: true });
    for (const model of ready) {
      if (this.disposed) return;
      const paint = () => this.paint(this.plantIndex(model), plantParts(model), leafGlowOf(model));
      await work.run(paint, GPU_PRIORITY.VISIBLE_PREWARM, 'impostor');
    }
    if (this.disposed) return;
    [this.uniforms.uColour.value, this.uniforms.uNature.value] = painter.target.textures;
    await this.publishAside(work);
    this.hasPlants = true;
    painter.putAway();
    if (withBuildings) this.work = work;
  }

  lookFrom({ x, z }: Vector3): void {
    if (!this.work || this.busy || Math.hypot(x - this.lookedFrom.x, z - this.lookedFrom.z) < LOOK_AGAIN_AFTER) return;
    Object.assign(this.eye, { x, z });
    Object.assign(this.lookedFrom, { x, z });
    void this.fetchTowns(this.work);
  }

  dispose(): void {
    this.disposed = true;
    this.painter?.dispose();
    this.uniforms.uModels.value.dispose();
  }

  private async fetchTowns(work: GpuWorkQueue): Promise<void> {
    this.busy = true;
    for (let kinds = this.nextKinds(); kinds.length > 0 && !this.disposed; kinds = this.nextKinds()) {
      await patientIdleWait();
      await Promise.all(kinds.map((kind) => this.hang(kind, work)));
      if (!this.disposed) await this.publishAside(work).catch(() => {});
    }
    this.busy = false;
  }

  /** The nearest that still have no pictures. */
  private nextKinds(): number[] {
    const away = ({ x, z }: Point) => Math.hypot(x - this.eye.x, z - this.eye.z);
    const kinds = this.sites
      .flatMap((sites, kind) => (this.asked.has(kind) ? [] : { kind, away: Math.min(...sites.map(away)) }))
      .filter((each) => each.away < HOUSES_WITHIN)
      .sort((a, b) => a.away - b.away)
      .slice(0, SHOWN_AT_ONCE)
      .map(({ kind }) => kind);
    for (const kind of kinds) this.asked.add(kind);
    return kinds;
  }

  private async hang(index: number, work: GpuWorkQueue): Promise<void> {
    const kind = this.kinds[index];
    const url = farPictureUrl(kind);
    const copy = (picture: Texture): void => {
      const { layout, painter, specs } = this;
      if (!layout || !painter || this.disposed) return;
      const place = FAR_PLANTS.length + index;
      painter.copy(picture, layout.origin[place], specs[place].views);
      this.list(place, { radius: farPictureRadius(kind), minY: 0, height: kind.size.height }, 0);
    };
    try {
      const picture = await loadTexture(url);
      evictTexture(url);
      Object.assign(picture, { minFilter: NearestFilter, magFilter: NearestFilter, generateMipmaps: false });
      const copied = work.run(() => copy(picture), GPU_PRIORITY.VISIBLE_PREWARM, 'impostor');
      await copied.finally(() => picture.dispose());
    } catch (error) {
      // The queue has been closed, or a picture is missing: the far hill goes without.
      if (!this.disposed && !work.isClosed) console.warn(`No far picture of ${kind.id}`, error);
    }
  }

  private paint(index: number, parts: readonly ImpostorPart[], leafGlow: number): void {
    const { layout, painter, specs } = this;
    if (!layout || !painter) return;
    this.list(index, painter.paint(parts, layout.origin[index], specs[index].views), leafGlow);
  }

  /** From then on its sprites are drawn. */
  private list(index: number, { radius, minY, height }: ImpostorBounds, leafGlow: number): void {
    const { layout, specs } = this;
    if (!layout) return;
    const rect = layout.origin[index];
    const table = (this.uniforms.uModels.value as DataTexture).image.data as Float32Array;
    table.set([radius, minY, height, specs[index].views], 4 * index);
    table.set([rect.u0, rect.v0, rect.u1 - rect.u0, leafGlow], 4 * (specs.length + index));
  }

  private publishAside(work: GpuWorkQueue): Promise<void> {
    return work.run(() => this.publish(), GPU_PRIORITY.VISIBLE_PREWARM, 'impostor-mipmaps');
  }

  private publish(): void {
    if (this.disposed) return;
    this.painter?.finish();
    this.uniforms.uModels.value.needsUpdate = true;
  }
}
