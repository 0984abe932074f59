// Stubble and makeup lie on the face as see-through skins. Their pictures are painted in idle moments, and a body is
// shown without them until they are done.
import {
  type BufferGeometry,
  DataTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  type Material,
  MeshStandardMaterial,
  SkinnedMesh,
  SRGBColorSpace,
} from 'three';
import type { ModularLook } from '../../../../game/content/models/appearance';
import { markSharedGeometry } from '../../../assets/materials';
import { runInIdleBatches } from '../../../pacing/idle';
import { buildMakeupDecalGeometry, buildStubbleDecalGeometry } from './decalGeometry';
import { headFrameOf } from './headFrame';
import { hasMakeup, MAKEUP_SIZE, type MakeupInput, makeupKey, paintMakeupRows } from './makeup';
import { hasStubble, paintStubbleRows, STUBBLE_SIZE, type StubbleInput, stubbleKey, stubbleOf } from './stubble';

/** In steps small enough for an idle moment. */
export interface DecalPrepTask {
  key: string;
  steps: readonly (() => void)[];
}

interface Painted {
  material: MeshStandardMaterial;
  pixels: Uint8Array<ArrayBuffer>;
  done: boolean;
}

const ROWS_AT_ONCE = 32;

const stubbles = new Map<string, Painted>();
const makeups = new Map<string, Painted>();
const geometries = new WeakMap<BufferGeometry, Map<string, BufferGeometry | null>>();
const running = new Map<string, Promise<void>>();

function paintedMaterial(name: string, pixels: Uint8Array<ArrayBuffer>, size: number): MeshStandardMaterial {
  const map = new DataTexture(pixels, size, size);
  Object.assign(map, {
    colorSpace: SRGBColorSpace,
    magFilter: LinearFilter,
    minFilter: LinearMipmapLinearFilter,
    generateMipmaps: true,
  });
  return new MeshStandardMaterial({
    name,
    map,
    roughness: 0.85,
    transparent: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: 0,
    polygonOffsetUnits: -4,
  });
}

function paintingTask(
  cache: Map<string, Painted>,
  key: string,
  name: string,
  size: number,
  paint: (pixels: Uint8Array, firstRow: number, endRow: number) => void,
): DecalPrepTask[] {
  if (cache.get(key)?.done) return [];
  let painted = cache.get(key);
  if (!painted) {
    const pixels = new Uint8Array(size * size * 4);
    painted = { material: paintedMaterial(name, pixels, size), pixels, done: false };
    cache.set(key, painted);
  }
  const { material, pixels } = painted;
  const steps: (() => void)[] = [];
  for (let row = 0; row < size; row += ROWS_AT_ONCE) steps.push(() => paint(pixels, row, row + ROWS_AT_ONCE));
  steps.push(() => {
    if (material.map) material.map.needsUpdate = true;
    painted.done = true;
  });
  return [{ key: `${name}:${key}`, steps }];
}

function geometryTask(head: BufferGeometry, key: string, build: () => BufferGeometry | null): DecalPrepTask[] {
  const known = geometries.get(head) ?? new Map<string, BufferGeometry | null>();
  geometries.set(head, known);
  if (known.has(key)) return [];
  const step = () => {
    const geometry = build();
    known.set(key, geometry && markSharedGeometry(geometry));
  };
  const [kind, input = ''] = key.split('=');
  return [{ key: `${kind}-geometry:${head.id}|${input}`, steps: [step] }];
}

const stubbleGeometryKey = (input: StubbleInput) => `stubble=${stubbleKey(input)}`;

/** What must be done before a look's decals can be shown; nothing for a face without any. */
export function decalPrepTasks(look: ModularLook, head: SkinnedMesh | null): DecalPrepTask[] {
  const stubble = stubbleOf(look);
  const makeup: MakeupInput = look.app;
  const tasks: DecalPrepTask[] = [];
  if (hasStubble(stubble))
    tasks.push(
      ...paintingTask(stubbles, stubbleKey(stubble), 'mod_stubble', STUBBLE_SIZE, (pixels, first, end) =>
        paintStubbleRows(stubble, pixels, first, end, STUBBLE_SIZE),
      ),
    );
  if (hasMakeup(makeup))
    tasks.push(
      ...paintingTask(makeups, makeupKey(makeup), 'mod_makeup_skin', MAKEUP_SIZE, (pixels, first, end) =>
        paintMakeupRows(makeup, pixels, first, end),
      ),
    );
  if (!head) return tasks;
  const { geometry } = head;
  if (hasStubble(stubble))
    tasks.push(
      ...geometryTask(geometry, stubbleGeometryKey(stubble), () =>
        buildStubbleDecalGeometry(geometry, headFrameOf(geometry), stubble),
      ),
    );
  if (hasMakeup(makeup)) tasks.push(...geometryTask(geometry, 'makeup', () => buildMakeupDecalGeometry(geometry)));
  return tasks;
}

/** A task runs once, however many faces wait for it. */
export async function prepareDecals(tasks: readonly DecalPrepTask[]): Promise<void> {
  for (const { key, steps } of tasks) {
    const task = running.get(key) ?? runInIdleBatches(steps, (step) => step()).finally(() => running.delete(key));
    running.set(key, task);
    await task;
  }
}

function decalMesh(
  name: string,
  head: SkinnedMesh,
  body: SkinnedMesh,
  geometry: BufferGeometry | null | undefined,
  material: Material | undefined,
  order: number,
): SkinnedMesh | null {
  if (!geometry || !material) return null;
  const decal = new SkinnedMesh(geometry, material);
  decal.name = name;
  decal.userData.decal = true;
  decal.position.copy(head.position);
  decal.quaternion.copy(head.quaternion);
  decal.scale.copy(head.scale);
  decal.frustumCulled = false;
  decal.layers.mask = body.layers.mask;
  decal.renderOrder = body.renderOrder + order;
  decal.bindMode = body.bindMode;
  decal.bind(body.skeleton, body.bindMatrix);
  decal.morphTargetDictionary = head.morphTargetDictionary;
  decal.morphTargetInfluences = (geometry.morphAttributes.position ?? []).map(() => 0);
  if (geometry.boundingSphere) decal.boundingSphere = geometry.boundingSphere.clone();
  return decal;
}

export function stubbleDecalMesh(head: SkinnedMesh, body: SkinnedMesh, input: StubbleInput): SkinnedMesh | null {
  const geometry = geometries.get(head.geometry)?.get(stubbleGeometryKey(input));
  return decalMesh('ModStubbleDecal', head, body, geometry, stubbles.get(stubbleKey(input))?.material, 0);
}

export function makeupDecalMesh(head: SkinnedMesh, body: SkinnedMesh, input: MakeupInput): SkinnedMesh | null {
  const geometry = geometries.get(head.geometry)?.get('makeup');
  return decalMesh('ModMakeupDecal', head, body, geometry, makeups.get(makeupKey(input))?.material, 1);
}

/** Of a look whose tasks are done. */
export function faceDecalMeshes(head: SkinnedMesh, body: SkinnedMesh, look: ModularLook): SkinnedMesh[] {
  const stubble = stubbleOf(look);
  return [
    hasStubble(stubble) && stubbleDecalMesh(head, body, stubble),
    hasMakeup(look.app) && makeupDecalMesh(head, body, look.app),
  ].filter((decal) => decal !== null && decal !== false);
}
