// Which models have pictures in the atlas, and the work of painting them: plants at once, houses as one comes nearer.
import { type DataTexture, DoubleSide, type MeshStandardMaterial, Vector3, type WebGLRenderer } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import type { TallKind } from '../../../game/content/terrain/farStand';
import type { BiomeId } from '../../../game/content/zones/zoneDef';
import { loadGltf, releaseGltf } from '../../assets/loaders';
import { greatTreeLook, greatTreeModel } from '../../dressing/buildGreatTrees';
import { bakeMaterial } from '../../dressing/geometry';
import { dye } from '../../dressing/propAssets';
import { dyesFor } from '../../dressing/villageLooks';
import { bakeTemplatePieces, boxOfPieces, isGlowing, normalizeTemplatePieces } from '../../dressing/zoneFeature';
import { GPU_PRIORITY } from '../../pacing/gpuPriority';
import { type GpuWorkQueue, withinTime } from '../../pacing/gpuWorkQueue';
import { patientIdleWait } from '../../pacing/prewarm/zonePrewarm';
import { LEAF_CUTOFF } from '../foliageMaterial';
import { FAR_PLANTS, foliageModels } from '../foliageModels';
import { LEAFY, leafGlowOf } from '../plantSurfaces';
import { checkRowBudgets, IMPOSTOR_ATLAS_BUDGET, type ImpostorKind, impostorSpec, packImpostorAtlas } from './atlas';
import { type ImpostorBounds, ImpostorPainter, type ImpostorPart } from './capture';
import { modelTable, type SpriteUniforms } from './spriteMaterial';

const LINK_LIMIT_MS = 10_000;
/** Yards. Houses have to be fetched for it, which is only worth it where the air leaves something of them. */
const HOUSES_WITHIN = 700;
const LOOK_AGAIN_AFTER = 60; // yards
const SHOWN_AT_ONCE = 6; // houses

/**
 * Goes by the start of the model's name; whatever is neither rock nor bush counts as a tree. The
 * kind decides the cell size and which row budget it counts against.
 */
const plantKind = (model: string): ImpostorKind =>
  model.startsWith('rock') ? 'rock' : model.startsWith('bush') ? 'dress' : 'tree';

/**
 * The order matters: a model's place in `FAR_PLANTS` is also its place in the atlas and in the
 * table of models. Buildings follow after all plants.
 */
export const plantSpecs = () => FAR_PLANTS.map((model) => impostorSpec(plantKind(model), model));
export const buildingSpecs = (kinds: readonly TallKind[]) =>
  kinds.map(({ id, height }) => impostorSpec('building', id, height));

function plantParts(model: string): ImpostorPart[] {
  const { near = [], far = [] } = foliageModels.get(model) ?? {};
  // The simpler far meshes are preferred, and the near ones serve where there are none. A part
  // without a picture gets cutoff 0, so no texel of it is discarded. An unknown model gives no
  // parts.
  return (far.length > 0 ? far : near).map(({ geometry, surface, picture }) => ({
    ...{ geometry, picture, side: DoubleSide, glow: 0 },
    leafy: LEAFY.has(surface) ? 1 : 0,
    cutoff: picture ? LEAF_CUTOFF : 0,
  }));
}

async function greatTreeParts(biome: BiomeId): Promise<ImpostorPart[]> {
  const { scene } = await loadGltf(greatTreeModel(biome));
  const { leaves, bark } = greatTreeLook(biome);
  return bakeTemplatePieces(scene).map((piece) => {
    const { map: picture } = piece.material as MeshStandardMaterial;
    // A piece with a picture is taken for leaves, any other for bark.
    dye(piece, picture ? leaves : bark);
    const cutoff = picture ? LEAF_CUTOFF : 0;
    return { geometry: piece.geometry, picture, side: DoubleSide, leafy: 0, glow: 0, cutoff };
  });
}

async function buildingParts({ url = '', greatTree, decor, size }: TallKind): Promise<ImpostorPart[]> {
  if (greatTree) return greatTreeParts(greatTree);
  const { scene } = await loadGltf(url);
  releaseGltf(url);
  const pieces = normalizeTemplatePieces(scene);
  if (size) {
    const { x, y, z } = boxOfPieces(pieces).getSize(new Vector3());
    // Stretches the model to the size asked for, each axis by itself: a box 2 yards wide with a
    // width of 6 is scaled by 3.
    for (const { geometry } of pieces) geometry.scale(size.width / x, size.height / y, size.depth / z);
  }
  for (const piece of decor ? pieces : []) {
    // Dyes are looked up by the material's name; pieces whose name has none keep their colour.
    const colour = decor && dyesFor(decor.key, decor.biome)[piece.material.name as 'Roof'];
    if (colour !== undefined) dye(piece, colour);
  }
  // With no picture the painter uses plain white, so all colour has to come from the baked
  // geometry.
  return pieces.map((piece) => ({
    ...{ geometry: bakeMaterial(piece), picture: null, side: piece.material.side, leafy: 0, cutoff: 0 },
    glow: isGlowing(piece.material) ? 1 : 0,
  }));
}

export class ImpostorGallery {
  /** Whether woods can be shown. */
  hasPlants = false;
  private kinds: readonly TallKind[] = [];
  /** Where each kind of building stands. */
  private readonly sites: Point[][] = [];
  /**
   * Kinds whose turn has come, including those that failed, so none is tried twice.
   */
  private readonly painted = new Set<number>();
  private readonly announced: Promise<void>;
  private readonly eye = { x: 0, z: 0 };
  /**
   * Infinity is farther than any threshold, so the first look always goes through.
   */
  private readonly lookedFrom = { x: Infinity, z: Infinity };
  private painter: ImpostorPainter | null = null;
  /**
   * Stays null until the plants are published, and for good if buildings aren't wanted; `lookFrom`
   * does nothing while it is.
   */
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
    return this.hasPlants && !this.busy;
  }

  plantIndex(model: string): number {
    return FAR_PLANTS.indexOf(model);
  }

  /** What buildings there are: only then is it known how large the atlas must be. */
  announce(kinds: readonly TallKind[]): void {
    // Only the first list counts, since indices into it have been given out by the time of a
    // second. All callers must therefore number the kinds alike.
    if (this.layout) return;
    this.kinds = kinds;
    this.specs = [...plantSpecs(), ...buildingSpecs(kinds)];
    checkRowBudgets(this.specs);
    this.layout = packImpostorAtlas(this.specs, IMPOSTOR_ATLAS_BUDGET);
    this.uniforms.uAtlasSize.value = this.layout.size;
    this.uniforms.uModels.value.dispose();
    // The new table has room for every model and must be in place before `open` goes on, because
    // `paint` writes into it.
    this.uniforms.uModels.value = modelTable(this.specs.length);
    this.tellAnnounced();
  }

  /** Answers the place of its pictures. */
  addBuilding(kind: number, { x, z }: Point): number {
    this.sites[kind] ??= [];
    this.sites[kind].push({ x, z });
    // Makes the next `lookFrom` search again even if the eye hasn't moved, as the new house may be
    // near.
    this.lookedFrom.x = Infinity;
    return FAR_PLANTS.length + kind;
  }

  /** Paints the woods, and from then on whatever towns come near enough. */
  async open(webgl: WebGLRenderer, work: GpuWorkQueue, withBuildings: boolean): Promise<void> {
    // The atlas can't be made before its size is known, and that depends on the buildings.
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
    // One model is enough here, as the parts of all models are painted with the same shaders.
    const link = () => painter.prepare(plantParts(ready[0]));
    const linked = work.run(link, GPU_PRIORITY.VISIBLE_PREWARM, 'impostor-link', { releaseTail: true });
    await withinTime(linked, LINK_LIMIT_MS, 'Linking the pictures of far trees');
    for (const model of ready) {
      // Each turn in the queue is a wait, during which the gallery may have been disposed of.
      if (this.disposed) return;
      const paint = () => this.paint(this.plantIndex(model), plantParts(model), leafGlowOf(model));
      await work.run(paint, GPU_PRIORITY.VISIBLE_PREWARM, 'impostor');
    }
    if (this.disposed) return;
    // Handed over only when all plants are painted. The smaller copies follow, and `hasPlants`
    // comes last, so that no sprite appears with half a picture.
    [this.uniforms.uColour.value, this.uniforms.uNature.value] = painter.target.textures;
    await this.publishAside(work);
    this.hasPlants = true;
    // Keeping the queue lets `lookFrom` start on towns. Otherwise the easel is freed, while the
    // atlas itself stays.
    if (withBuildings) this.work = work;
    else painter.putAway();
  }

  lookFrom({ x, z }: Vector3): void {
    // Cheap enough for each frame: it goes on only if no run is under way and the eye has moved 60
    // yards since the last look.
    if (!this.work || this.busy || Math.hypot(x - this.lookedFrom.x, z - this.lookedFrom.z) < LOOK_AGAIN_AFTER) return;
    Object.assign(this.eye, { x, z });
    Object.assign(this.lookedFrom, { x, z });
    // Not awaited. `busy` is set before the first pause inside, so no second run can start beside
    // it.
    void this.paintTowns(this.work);
  }

  dispose(): void {
    this.disposed = true;
    this.painter?.dispose();
    this.uniforms.uModels.value.dispose();
  }

  private async paintTowns(work: GpuWorkQueue): Promise<void> {
    this.busy = true;
    let fresh = 0;
    // The nearest kind is asked for anew each time, so houses added meanwhile are included. The
    // eye stays where the run began, for `lookFrom` is held off by `busy`.
    for (let kind = this.nextKind(); kind >= 0 && !this.disposed; kind = this.nextKind()) {
      const index = FAR_PLANTS.length + kind;
      // Marked before the attempt: a model that fails would otherwise be chosen again and again,
      // and the loop would never end.
      this.painted.add(kind);
      try {
        await patientIdleWait();
        const parts = await buildingParts(this.kinds[kind]);
        await work.run(() => !this.disposed && this.paint(index, parts, 0), GPU_PRIORITY.VISIBLE_PREWARM, 'impostor');
        for (const { geometry } of parts) geometry.dispose();
        // Renewing the smaller copies covers the whole atlas, so houses are shown in batches. Of
        // 13, six appear, then six more, and the last one after the loop.
        if (++fresh % SHOWN_AT_ONCE === 0) await this.publishAside(work);
      } catch (error) {
        // The queue has been closed, or a model is missing: the far hill goes without.
        if (!this.disposed && !work.isClosed) console.warn(`No far picture of ${this.kinds[kind].id}`, error);
      }
    }
    if (fresh % SHOWN_AT_ONCE > 0 && !this.disposed) await this.publishAside(work).catch(() => {});
    this.busy = false;
  }

  /** The nearest that is still to be painted. */
  private nextKind(): number {
    // Only sites nearer than 700 yards can win; if there are none, -1 ends the caller's loop.
    // Kinds without a site so far are holes in the list.
    let [best, nearest] = [-1, HOUSES_WITHIN];
    for (const [kind, sites] of this.sites.entries()) {
      if (!sites || this.painted.has(kind)) continue;
      for (const { x, z } of sites) {
        const away = Math.hypot(x - this.eye.x, z - this.eye.z);
        if (away < nearest) [best, nearest] = [kind, away];
      }
    }
    return best;
  }

  private paint(index: number, parts: readonly ImpostorPart[], leafGlow: number): void {
    const { layout, painter, specs } = this;
    if (!layout || !painter) return;
    const rect = layout.origin[index];
    const { radius, minY, height }: ImpostorBounds = painter.paint(parts, rect, specs[index].views);
    const table = (this.uniforms.uModels.value as DataTexture).image.data as Float32Array;
    // Each model has four numbers in the table's first half and four in its second. With 20
    // models, number 3 writes from 12 and from 92. The graphics card sees neither until `publish`.
    table.set([radius, minY, height, specs[index].views], 4 * index);
    table.set([rect.u0, rect.v0, rect.u1 - rect.u0, leafGlow], 4 * (specs.length + index));
  }

  private publishAside(work: GpuWorkQueue): Promise<void> {
    return work.run(() => this.publish(), GPU_PRIORITY.VISIBLE_PREWARM, 'impostor-mipmaps');
  }

  private publish(): void {
    // Queued work may get its turn after `dispose`, when the atlas is already gone.
    if (this.disposed) return;
    this.painter?.finish();
    this.uniforms.uModels.value.needsUpdate = true;
  }
}
