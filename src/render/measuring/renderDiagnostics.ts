// A walk through the scene in an idle moment: what there is of each category, and what has come that nobody had seen.
import {
  type BufferGeometry,
  InstancedMesh,
  Line,
  type Material,
  Mesh,
  type Object3D,
  Points,
  Sprite,
  type Texture,
} from 'three';
import type { RenderCategoryStats, RenderDiagnosticsSnapshot } from '../../game/perf/rendererStats';
import { readPerfSwitches } from '../../game/perf/switches';
import { categoryOf } from './renderCategory';

interface DiagnosticsHost {
  counters(): { programs: number; textures: number };
  scene: Object3D;
  isShutDown(): boolean;
  scheduleIdle?(run: () => void, timeoutMs: number): void;
}

const SAMPLE_EVERY_MS = 2000;
const IDLE_TIMEOUT_MS = 1000;
const MOST_NEW = 16;
const MOST_SAMPLES = 8;

type Drawable = Mesh | Points | Line | Sprite;

const isDrawable = (object: Object3D): object is Drawable =>
  object instanceof Mesh || object instanceof Points || object instanceof Line || object instanceof Sprite;

const materialsOf = ({ material }: { material: Material | Material[] }): Material[] =>
  Array.isArray(material) ? material : [material];

const materialKey = ({ type, name, id }: Material): string => `${name || type}#${id}`;

function trianglesOf(object: Drawable): number {
  if (object instanceof Sprite) return 2;
  if (!(object instanceof Mesh)) return 0;
  const { index, attributes, drawRange }: BufferGeometry = object.geometry;
  const vertices = Math.min(index?.count ?? attributes.position?.count ?? 0, drawRange.count);
  return Math.floor(vertices / 3) * (object instanceof InstancedMesh ? Math.max(0, object.count) : 1);
}

const emptySnapshot = (enabled: boolean): RenderDiagnosticsSnapshot => ({
  enabled,
  totalObjects: 0,
  estimatedDraws: 0,
  estimatedTriangles: 0,
  estimatedPoints: 0,
  programs: 0,
  programDelta: 0,
  textures: 0,
  textureDelta: 0,
  newMaterials: [],
  firstVisibleObjects: [],
  categories: {},
});

export class RenderDiagnosticsSampler {
  private snapshot: RenderDiagnosticsSnapshot;
  private nextSampleAt = 0;
  private samplePending = false;
  private readonly knownMaterials = new Set<string>();
  private readonly knownVisibleObjects = new Set<string>();
  private lastPrograms = 0;
  private lastTextures = 0;

  constructor(
    private readonly host: DiagnosticsHost,
    readonly enabled = readPerfSwitches().enabled,
  ) {
    this.snapshot = emptySnapshot(enabled);
  }

  get current(): RenderDiagnosticsSnapshot {
    return this.snapshot;
  }

  collect(): RenderDiagnosticsSnapshot {
    if (!this.enabled) return this.snapshot;
    const { programs, textures } = this.host.counters();
    const snapshot = emptySnapshot(true);
    Object.assign(snapshot, { programs, textures });
    snapshot.programDelta = programs - this.lastPrograms;
    snapshot.textureDelta = textures - this.lastTextures;
    this.lastPrograms = programs;
    this.lastTextures = textures;
    const keys = new Map<RenderCategoryStats, Set<string>>();
    this.walk(this.host.scene, 'unknown', snapshot, keys);
    for (const [category, materials] of keys) {
      category.materials = materials.size;
      category.materialSamples = [...materials].slice(0, MOST_SAMPLES);
    }
    this.snapshot = snapshot;
    return snapshot;
  }

  forFrame(now: number, force = false): RenderDiagnosticsSnapshot {
    if (!this.enabled) return this.snapshot;
    if (force) {
      this.nextSampleAt = now + SAMPLE_EVERY_MS;
      return this.collect();
    }
    if (!this.samplePending && now >= this.nextSampleAt) {
      this.samplePending = true;
      this.nextSampleAt = now + SAMPLE_EVERY_MS;
      const run = () => {
        if (!this.host.isShutDown()) this.collect();
        this.samplePending = false;
      };
      if (this.host.scheduleIdle) this.host.scheduleIdle(run, IDLE_TIMEOUT_MS);
      else setTimeout(run);
    }
    return this.snapshot;
  }

  private walk(
    object: Object3D,
    inherited: string,
    snapshot: RenderDiagnosticsSnapshot,
    keys: Map<RenderCategoryStats, Set<string>>,
  ): void {
    if (!object.visible) return;
    const name = categoryOf(object, inherited);
    if (isDrawable(object)) this.count(object, name, snapshot, keys);
    for (const child of object.children) this.walk(child, name, snapshot, keys);
  }

  private count(
    object: Drawable,
    name: string,
    snapshot: RenderDiagnosticsSnapshot,
    keys: Map<RenderCategoryStats, Set<string>>,
  ): void {
    snapshot.categories[name] ??= { objects: 0, draws: 0, triangles: 0, points: 0, materials: 0, materialSamples: [] };
    const category = snapshot.categories[name];
    const own = keys.get(category) ?? new Set();
    keys.set(category, own);
    const { geometry } = object;
    const draws = Array.isArray(object.material) ? geometry.groups.length : 1;
    const triangles = trianglesOf(object);
    const points = object instanceof Points ? (geometry.attributes.position?.count ?? 0) : 0;
    category.objects++;
    category.draws += draws;
    category.triangles += triangles;
    category.points += points;
    snapshot.totalObjects++;
    snapshot.estimatedDraws += draws;
    snapshot.estimatedTriangles += triangles;
    snapshot.estimatedPoints += points;

    const materials = materialsOf(object).map(materialKey);
    for (const key of materials) {
      own.add(key);
      if (this.knownMaterials.has(key)) continue;
      this.knownMaterials.add(key);
      if (snapshot.newMaterials.length < MOST_NEW) snapshot.newMaterials.push(key);
    }
    const signature = [name, object.id, geometry.id, ...materials].join('|');
    if (this.knownVisibleObjects.has(signature)) return;
    this.knownVisibleObjects.add(signature);
    if (snapshot.firstVisibleObjects.length < MOST_NEW)
      snapshot.firstVisibleObjects.push({ category: name, name: object.name || object.type, materials });
  }
}

interface MemoryEntry {
  label: string;
  objects?: readonly Object3D[];
  geometries?: readonly BufferGeometry[];
  textures?: readonly Texture[];
  bytes?: number;
}

const MAPS = ['map', 'normalMap', 'emissiveMap', 'roughnessMap', 'metalnessMap', 'aoMap'] as const;

function geometryBytes({ attributes, index }: BufferGeometry): number {
  const arrays = new Set(Object.values(attributes).map((attribute) => attribute.array));
  if (index) arrays.add(index.array);
  return [...arrays].reduce((sum, array) => sum + (array?.byteLength ?? 0), 0);
}

/** Four bytes a texel, and a third more for the smaller levels. */
function textureBytes({ image, generateMipmaps, mipmaps }: Texture): number {
  const { width = 0, height = 0, depth = 1 } = (image ?? {}) as { width?: number; height?: number; depth?: number };
  const bytes = width * height * depth * 4;
  return generateMipmaps || (mipmaps?.length ?? 0) > 1 ? Math.round((bytes * 4) / 3) : bytes;
}

/** Each geometry and picture counts once, for the first label that uses it. */
export function gpuMemoryByLabel(entries: readonly MemoryEntry[]): Record<string, number> {
  const totals: Record<string, number> = {};
  const seen = new Set<BufferGeometry | Texture>();
  const add = (label: string, bytes: number) => {
    if (bytes > 0) totals[label] = (totals[label] ?? 0) + bytes;
  };
  const once = <Thing extends BufferGeometry | Texture>(
    thing: Thing | null | undefined,
    label: string,
    size: (thing: Thing) => number,
  ) => {
    if (!thing || seen.has(thing)) return;
    seen.add(thing);
    add(label, size(thing));
  };
  for (const { label, objects = [], geometries = [], textures = [], bytes = 0 } of entries) {
    const ofGeometry = `${label}: geometry`;
    const ofTextures = `${label}: textures`;
    for (const root of objects) {
      root.traverse((object) => {
        if (!isDrawable(object)) return;
        once(object.geometry as BufferGeometry, ofGeometry, geometryBytes);
        for (const material of materialsOf(object))
          for (const map of MAPS) once(Reflect.get(material, map) as Texture | null, ofTextures, textureBytes);
      });
    }
    for (const geometry of geometries) once(geometry, ofGeometry, geometryBytes);
    for (const texture of textures) once(texture, ofTextures, textureBytes);
    add(label, bytes);
  }
  return totals;
}
