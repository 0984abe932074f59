// The woods and towns of the far hills. What stands on a square of land is found by a worker, once its far ground is
// there; each group of four squares is one draw call, and never changes again.
import {
  BufferAttribute,
  Group,
  InstancedBufferAttribute,
  InstancedBufferGeometry,
  Mesh,
  Sphere,
  Vector3,
  type Vector4,
  type WebGLRenderer,
} from 'three';
import { activeWorld, zonesOf } from '../../../game/content/activeWorld';
import type { Pos } from '../../../game/content/shared/geometry';
import { clamp, clamp01, lerp } from '../../../game/content/shared/numbers';
import type { ChunkBuffers } from '../../../game/content/terrain/chunk';
import {
  type FarBuilding,
  type FarStand,
  findFarStand,
  type TallKind,
} from '../../../game/content/terrain/growth/farStand';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import type { Square } from '../../../game/content/terrain/squares';
import { type Bounds, type ZoneDef, zoneAtOrNear } from '../../../game/content/zones/zoneDef';
import { prefersReducedData } from '../../../game/settings/device';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import { type GpuWorkQueue, runInSlices } from '../../pacing/gpuWorkQueue';
import { cooperativeIdleWait } from '../../pacing/idle';
import type { Frame } from '../../stage';
import { zoneBuildWorkers } from '../chunkWorkers';
import type { Plant } from '../plants/plant';
import { growPlant, ironbarksIn } from '../plants/trees';
import { growUndergrowth, plantBushes } from '../plants/undergrowth';
import { ImpostorRegistry } from './registry';
import { CLASSES, createSpriteMaterial, PLANT_CLASSES, type SpriteUniforms, spriteUniforms } from './spriteMaterial';

/**
 * The far sprites take over where the near meshes stop, so both interfaces answer one question in
 * yards: how far out a plant class or a zone's houses are still drawn as meshes. The answers go
 * into `uFrom` on each outdoor frame.
 */
interface DrawnPlants {
  fullUntil(reach: Plant['reach']): number;
}
interface DrawnTowns {
  shownUntil(zone: ZoneDef, frame: Frame): number;
}

/** Yards at which a sprite is too small to be missed. Trees and houses are seen to the end of the land. */
const ENDS: Partial<Record<(typeof PLANT_CLASSES)[number], number>> = { rock: 900, bush: 420 };
const COMING_UP = 1.6; // seconds
const TALLEST = 40; // yards, for what the camera may see of a group

/** What a sprite is drawn from, in four attributes. */
interface Sprites {
  /**
   * Four numbers a sprite in each list, so entry `n` begins at `4 * n` in all four. `places` holds
   * x, y, z and heading; `forms` the picture, the width and height factors and the drop to the far
   * ground; `leaves` a tint and the class; `solids` a tint and the corner. A sprite must be pushed
   * to all four or to none.
   */
  places: number[];
  forms: number[];
  leaves: number[];
  solids: number[];
}

/**
 * Tints run from 0 to 2, and the square root leaves more steps for the dark ones: 1 becomes 180,
 * while 2 and above become 255.
 */
const asByte = (tint: number): number => Math.round(255 * clamp01(Math.sqrt(tint / 2)));

/** The height of the far ground under a point: its vertices have a ring of skirt around them. */
export function farGroundAt(
  { positions }: Pick<ChunkBuffers, 'positions'>,
  square: Square,
  x: number,
  z: number,
): number {
  // The mesh is a square grid with three floats a vertex. A ring of skirt adds a vertex at both
  // ends of a line, so 35 vertices a side leave 33 true ones, and 32 quads between them.
  const side = Math.sqrt(positions.length / 3);
  const quads = side - 3;
  // Stopping just short of the last line keeps `column + 1` and `row + 1` on true vertices: with
  // 32 quads the highest column is 31. Points outside the square take the height at its edge.
  const u = clamp(((x - square.x0) / square.size) * quads, 0, quads - 0.001);
  const v = clamp(((z - square.z0) / square.size) * quads, 0, quads - 0.001);
  // One is added to row and column to step over the skirt; the last 1 picks y out of x, y, z.
  const heightAt = (column: number, row: number) => positions[((row + 1) * side + column + 1) * 3 + 1];
  const [column, row] = [Math.floor(u), Math.floor(v)];
  const along = (line: number) => lerp(heightAt(column, line), heightAt(column + 1, line), u - column);
  return lerp(along(row), along(row + 1), v - row);
}

/** Which of a group's four squares it is. */
const cornerOf = ({ x0, z0, size }: Square): number => ((x0 / size) & 1) + 2 * ((z0 / size) & 1);

class SpriteGroup {
  /**
   * By corner, 0 to 3, and in whatever order the squares arrive, so there may be holes.
   */
  readonly squares: ({ index: number; sprites: Sprites } | undefined)[] = [];
  mesh: Mesh<InstancedBufferGeometry> | null = null;
}

export class FarSprites {
  readonly group = new Group();
  readonly registry: ImpostorRegistry;
  private readonly uniforms: SpriteUniforms = spriteUniforms();
  private readonly material = createSpriteMaterial(this.uniforms);
  private readonly sample: Mesh;
  private readonly groups = new Map<string, SpriteGroup>();
  private readonly zones = zonesOf(activeWorld());
  /**
   * The list that `update` was last given, kept because `standOnGround` runs later, while a frame
   * is being drawn. While it is empty, every square counts as standing on far ground.
   */
  private covered: readonly boolean[] = [];
  private begin = () => {};
  /**
   * Must come after `begin`: fields are set in order, and the empty function would otherwise
   * replace the resolver, leaving each `populate` waiting for good.
   */
  private readonly begun = new Promise<void>((resolve) => {
    this.begin = resolve;
  });
  private opened: Promise<void> | null = null;
  private revealed = false;
  private disposed = false;

  constructor(
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
    private readonly farthest: number,
  ) {
    this.group.name = 'far-sprites';
    this.group.matrixAutoUpdate = false;
    this.registry = new ImpostorRegistry(this.uniforms);
    // There from the start, so that the program is linked with all others.
    this.sample = this.meshOf({
      places: [0, -1e4, 0, 0],
      forms: [0, 0, 0, 0],
      leaves: [0, 0, 0, 0],
      solids: [0, 0, 0, 0],
    });
    this.sample.frustumCulled = false;
    this.group.add(this.sample);
  }

  /** `index` is the square's place in the list that the near ground reports by. */
  async populate(square: Square, index: number, farGround: ChunkBuffers): Promise<void> {
    const { x0, z0, size } = square;
    const area = { minX: x0, maxX: x0 + size, minZ: z0, maxZ: z0 + size };
    const { denseDressing: dense } = this.profile;
    const params = { ...area, seed: this.seed, dense };
    // Squares may be handed in long before `open`; they all wait here, and nothing is searched
    // until then.
    await this.begun;
    let stand = await zoneBuildWorkers()?.findFarStand(params);
    // Without workers, or without an answer from them, the same search runs on this thread, but
    // only once it is idle.
    if (!stand) {
      await cooperativeIdleWait();
      stand = findFarStand(params);
    }
    // Checked again after each wait, as the whole may have been disposed of meanwhile. The kinds
    // are announced before any sprite is made, since sprites store the places of their pictures.
    if (this.disposed) return;
    this.registry.announce(stand.kinds);
    const sprites = await runInSlices(this.spritesOf(square, area, stand, farGround));
    if (!this.disposed) this.show(square, index, cornerOf(square), sprites);
  }

  private *spritesOf(
    square: Square,
    area: Bounds,
    { trees, bushes, heights, buildings, kinds }: FarStand,
    farGround: ChunkBuffers,
  ): Generator<void, Sprites> {
    const { seed } = this;
    const { leanFoliage } = this.profile;
    const corner = cornerOf(square);
    const sprites: Sprites = { places: [], forms: [], leaves: [], solids: [] };
    // How far the true foot lies above the coarser far ground, negative if below. It is worked out
    // once and stored, so that a square can change between near and far ground without new
    // buffers.
    const drop = ({ x, y, z }: Pos) => y - farGroundAt(farGround, square, x, z);
    const add = (plant: Plant) => this.addPlant(sprites, plant, drop(plant), corner);
    // Each `yield` is a point where the work may be put off to a later slice, here after every
    // single plant.
    for (const [at, tree] of trees.entries()) yield add(growPlant(tree, heights[at], leanFoliage));
    // One list of heights serves both, trees first: after 100 trees, the first bush reads
    // `heights[100]`.
    for (const [at, bush] of bushes.entries()) yield add(growUndergrowth(bush, heights[trees.length + at], seed));
    yield;
    // These two sorts are not in the worker's answer, so they are found here, and the ironbarks'
    // heights with them. There is no pause from here to the end.
    for (const bush of plantBushes(seed, area)) add(bush);
    for (const tree of ironbarksIn(area)) add(growPlant(tree, terrainHeight(tree.x, tree.z, seed), leanFoliage));
    for (const building of buildings) this.addBuilding(sprites, building, kinds[building.kind], drop(building), corner);
    return sprites;
  }

  /** Until then the machine is left to what is near. A second call answers the first one's work. */
  open(webgl: WebGLRenderer, work: GpuWorkQueue): Promise<void> {
    // Releases all waiting `populate` calls. It has to come before the registry's own opening,
    // which may itself wait for the kinds that those calls announce.
    this.begin();
    this.opened ??= this.registry.open(webgl, work, !prefersReducedData());
    return this.opened;
  }

  /** What is ready when the curtain rises is simply there; the rest comes up slowly. */
  reveal(): void {
    // Plants that are ready skip the slow rise in `update`. If they aren't, this starts from 0 and
    // the rise begins once they are.
    this.uniforms.uShown.value = this.registry.hasPlants ? 1 : 0;
    this.revealed = true;
  }

  /** `covered` says which squares have near ground; the others know how far their meshes are drawn. */
  update(frame: Frame, covered: readonly boolean[], plants: DrawnPlants, towns: DrawnTowns): void {
    const { uFrom, uTo, uShown } = this.uniforms;
    this.group.visible = frame.outdoors;
    if (!frame.outdoors) return;
    this.covered = covered;
    // Towns are not looked for before the reveal, which leaves the time until then to other work.
    if (this.revealed) this.registry.lookFrom(frame.eye);
    // Adds the share of 1.6 seconds that has passed, so after 0.8 seconds half is shown; it stops
    // at 1.
    if (this.registry.hasPlants) uShown.value = Math.min(1, uShown.value + frame.dt / COMING_UP);
    for (let kind = 0; kind < CLASSES; kind++) {
      const plant = PLANT_CLASSES[kind];
      // Classes are numbered plants first, then zones. For a plant the index is negative and finds
      // no zone; a class with neither starts at 0.
      const zone = this.zones[kind - PLANT_CLASSES.length];
      uFrom.value[kind] = plant ? plants.fullUntil(plant) : zone ? towns.shownUntil(zone, frame) : 0;
      uTo.value[kind] = (plant && ENDS[plant]) ?? this.farthest;
    }
  }

  dispose(): void {
    this.disposed = true;
    // The children are the sample and the current mesh of each group. Geometries that were
    // replaced earlier have been freed by `show`.
    for (const mesh of this.group.children as Mesh[]) mesh.geometry.dispose();
    this.material.dispose();
    this.registry.dispose();
    this.group.removeFromParent();
  }

  private addPlant(
    to: Sprites,
    { model, reach, x, y, z, scale, matrix, leafTint, solidTint }: Plant,
    drop: number,
    corner: number,
  ): void {
    // Plants whose reach has no far class, or whose model has no picture, are left out before
    // anything is pushed, which keeps the four lists in step.
    const kind = PLANT_CLASSES.indexOf(reach as (typeof PLANT_CLASSES)[number]);
    const picture = this.registry.plantIndex(model);
    if (kind < 0 || picture < 0) return;
    // The heading is read from the matrix's z axis, its x against its z, so an even scale cancels
    // out: a quarter turn gives 1 and 0, hence half of pi.
    to.places.push(x, y, z, Math.atan2(matrix[8], matrix[10]));
    to.forms.push(picture, scale, matrix[5], drop);
    // A tint must have exactly three parts, for the fourth byte is the class, and below it the
    // corner.
    to.leaves.push(...Array.from(leafTint, asByte), kind);
    to.solids.push(...Array.from(solidTint, asByte), corner);
  }

  private addBuilding(
    to: Sprites,
    { x, y, z, rot, wide, high }: FarBuilding,
    kind: TallKind,
    drop: number,
    corner: number,
  ): void {
    const picture = this.registry.addBuilding(kind, { x, z });
    if (picture < 0) return;
    const zone = this.zones.indexOf(zoneAtOrNear(this.zones, x, z));
    const white = asByte(1);
    to.places.push(x, y, z, rot);
    to.forms.push(picture, wide, high, drop);
    // Zones beyond the last class share that class, and with it the distance at which their houses
    // begin.
    to.leaves.push(white, white, white, Math.min(CLASSES - 1, PLANT_CLASSES.length + zone));
    to.solids.push(white, white, white, corner);
  }

  private show({ x0, z0, size }: Square, index: number, corner: number, sprites: Sprites): void {
    // Pairs of squares share a key, also below zero: squares at -2 and -1 both give -1, and those
    // at 0 and 1 give 0. `cornerOf` tells the two apart.
    const key = `${Math.floor(x0 / size / 2)}:${Math.floor(z0 / size / 2)}`;
    const group = this.groups.get(key) ?? new SpriteGroup();
    this.groups.set(key, group);
    group.squares[corner] = { index, sprites };
    const joined: Sprites = { places: [], forms: [], leaves: [], solids: [] };
    // The buffers have a fixed length, so a new square means joining all of the group's squares
    // again. The loop also visits holes, hence the `?.`.
    for (const square of group.squares)
      for (const part of ['places', 'forms', 'leaves', 'solids'] as const)
        joined[part] = joined[part].concat(square?.sprites[part] ?? []);
    group.mesh?.geometry.dispose();
    group.mesh?.removeFromParent();
    if (joined.places.length === 0) return;
    const mesh = this.meshOf(joined);
    // Set just before each group is drawn, because the one shared material can hold only one
    // group's four flags at a time.
    mesh.onBeforeRender = () => this.standOnGround(group);
    group.mesh = mesh;
    this.sample.visible = false;
    this.group.add(mesh);
  }

  /** The squares of a group may be drawn near or far; one material serves all groups. */
  private standOnGround({ squares }: SpriteGroup): void {
    const onFar: Vector4 = this.uniforms.uOnFarGround.value;
    for (let corner = 0; corner < 4; corner++) {
      const square = squares[corner];
      onFar.setComponent(corner, square && !this.covered[square.index] ? 1 : 0);
    }
    // Without this three.js would see the same material as for the group before, and keep that
    // group's flags.
    this.material.uniformsNeedUpdate = true;
  }

  private meshOf({ places, forms, leaves, solids }: Sprites): Mesh<InstancedBufferGeometry> {
    const geometry = new InstancedBufferGeometry();
    // A unit card with its foot at y 0 and its middle at x 0, which all instances share.
    const corners = Float32Array.of(-0.5, 0, 0, 0.5, 0, 0, -0.5, 1, 0, 0.5, 1, 0);
    geometry.setAttribute('position', new BufferAttribute(corners, 3)).setIndex([0, 1, 2, 2, 1, 3]);
    geometry.setAttribute('aPlace', new InstancedBufferAttribute(Float32Array.from(places), 4));
    geometry.setAttribute('aForm', new InstancedBufferAttribute(Float32Array.from(forms), 4));
    // Normalized bytes reach the shader as shares of 255, so class 3 arrives as 3/255 and has to
    // be multiplied back.
    geometry.setAttribute('aLeaves', new InstancedBufferAttribute(Uint8Array.from(leaves), 4, true));
    geometry.setAttribute('aSolid', new InstancedBufferAttribute(Uint8Array.from(solids), 4, true));
    geometry.instanceCount = places.length / 4;
    // Has to be given, as three.js would measure only the unit card at the origin and cull the
    // group wrongly.
    geometry.boundingSphere = sphereAround(places);
    const mesh = new Mesh(geometry, this.material);
    mesh.matrixAutoUpdate = false;
    mesh.name = 'far-sprites';
    return mesh;
  }
}

function sphereAround(places: readonly number[]): Sphere {
  const least = new Vector3(Infinity, Infinity, Infinity);
  const most = new Vector3(-Infinity, -Infinity, -Infinity);
  for (let at = 0; at < places.length; at += 4) {
    least.min(point.set(places[at], places[at + 1], places[at + 2]));
    most.max(point);
  }
  // Half the diagonal of the box around all feet, plus room for what rises above them: feet 60
  // yards apart give 30 + 40 = 70. `places` must not be empty.
  return new Sphere(least.clone().add(most).multiplyScalar(0.5), least.distanceTo(most) / 2 + TALLEST);
}

/**
 * Scratch space for `sphereAround`; `min` and `max` copy its numbers, so it can be reused at once.
 */
const point = new Vector3();
