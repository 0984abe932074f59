// From files to one character's model: cloned whole, or pruned out of the modular body.
import {
  type Bone,
  type BufferGeometry,
  type Material,
  type Mesh,
  type Object3D,
  Quaternion,
  type SkinnedMesh,
  Vector3,
} from 'three';
import {
  defaultAppearance,
  lookNodeList,
  type ModularAppearance,
  type ModularLook,
  morphInfluences,
} from '../../game/content/models/appearance';
import { partNode } from '../../game/content/models/bodyParts';
import { markSharedGeometry } from '../assets/materials';
import { coarseCopyOf } from './coarseGeometry';
import type { FarBake } from './farMesh';
import { disposeShape, joinLookParts, type LookBody, lookMeshOf, ownShape, shapeLook } from './lookBody';
import { forgetModel, storedModel } from './modelStore';
import { cloneRigged, compactSkinPalettes, findNode, isSkinned, meshesOf, skeletonsOf } from './skinning';
import { faceDecalMeshes } from './surfaces/decals/faceDecals';
import { lookMaterial, partMaterial } from './surfaces/partMaterials';
import type { VisualDefinition } from './visualDefinition';
import { attachProps } from './weapons';

export interface AssemblyOptions {
  skipDecals?: boolean;
  /** He is lit as whom one can fight from the beginning. */
  foe?: boolean;
}

/** The modular body pruned to one list of nodes; all characters with that list are clones of it. */
export interface ModularVariant {
  root: Object3D;
  refs: number;
  body: LookBody;
  far: FarBake | null;
}

const defaultLook: ModularLook = { app: defaultAppearance, worn: {} };
const SHADOW_GRAIN = 0.05; // metres
const KEPT_VARIANTS = 24;
const KEPT_BODIES = 64;
const LEAST_GRAIN = 0.05; // metres; a face sculpted into its body is lost in a finer one

const variants = new Map<string, ModularVariant>();
const variantOfModel = new WeakMap<Object3D, ModularVariant>();
/** By file, those unused the longest first. */
const preparedBodies = new Map<string, { root: Object3D; refs: number }>();
const bodyOfModel = new WeakMap<Object3D, { root: Object3D; refs: number }>();
/** Told when a file is let go. */
export const bodyForgotten = new Set<(url: string) => void>();

function trimVariants(spared: ModularVariant): void {
  for (const [key, variant] of variants) {
    if (variants.size <= KEPT_VARIANTS) return;
    if (variant.refs > 0 || variant === spared) continue;
    variant.body.geometry.dispose();
    variant.far?.geo.dispose();
    variants.delete(key);
  }
}

function buildVariant(url: string, nodeList: readonly string[]): ModularVariant {
  const { scene } = storedModel(url);
  const root = cloneRigged(
    scene,
    (node) => node.parent !== scene || (node as Bone).isBone || nodeList.includes(node.name),
  );
  const body = joinLookParts(root, scene);
  for (const group of root.children.filter((node) => node.type !== 'Bone' && !meshesOf(node).length))
    group.removeFromParent();
  return { root, refs: 0, body, far: null };
}

export function modularVariant(url: string, nodeList: readonly string[]): ModularVariant {
  const key = `${url}|${nodeList.join(',')}`;
  const variant = variants.get(key) ?? buildVariant(url, nodeList);
  variants.delete(key);
  variants.set(key, variant);
  trimVariants(variant);
  return variant;
}

/** How many composed looks and plain bodies are kept. */
export const modularCacheStats = () => ({ variants: variants.size, bodies: preparedBodies.size });

/** Moves the face and body of a live model; nothing is rebuilt. */
export function applyModularSliders(model: Object3D, app: ModularAppearance): void {
  const variant = variantOfModel.get(model);
  const mesh = lookMeshOf(model);
  if (variant && mesh) shapeLook(mesh, variant.body, app);
  const weights = morphInfluences(app);
  for (const { morphTargetDictionary, morphTargetInfluences } of meshesOf(model)) {
    if (!morphTargetDictionary || !morphTargetInfluences) continue;
    for (const [name, index] of Object.entries(morphTargetDictionary))
      morphTargetInfluences[index] = weights.get(name) ?? 0;
  }
}

/** The head as the file has it, which the face's decals are cut from. */
export function headMeshOf({ url }: VisualDefinition, { app }: ModularLook): SkinnedMesh | null {
  const head = storedModel(url).scene.getObjectByName(partNode.head(app.gender));
  return head && isSkinned(head) ? head : null;
}

/** Stubble and makeup, once they are painted. */
export function attachFaceDecals(model: Object3D, head: SkinnedMesh, look: ModularLook): SkinnedMesh[] {
  const body = lookMeshOf(model);
  const decals = body ? faceDecalMeshes(head, body, look) : [];
  for (const decal of decals) {
    decal.material = partMaterial(decal.material as Material, look);
    model.add(decal);
  }
  if (decals.length > 0) applyModularSliders(model, look.app);
  return decals;
}

export function assembleModularModel(
  def: VisualDefinition,
  look: ModularLook,
  mainhand: string | null,
  offhand: string | null,
): Object3D {
  const variant = modularVariant(def.url, lookNodeList(look.app, look.worn));
  const model = cloneRigged(variant.root);
  variantOfModel.set(model, variant);
  variant.refs++;
  const body = lookMeshOf(model);
  if (body) {
    ownShape(body, variant.body);
    body.material = lookMaterial(body.material as Material, variant.body.paints, look);
  }
  applyModularSliders(model, look.app);
  attachProps(model, def, mainhand, offhand, false);
  return model;
}

function preparedBody(url: string): { root: Object3D; refs: number } {
  let body = preparedBodies.get(url);
  if (!body) {
    const root = cloneRigged(storedModel(url).scene);
    compactSkinPalettes(root);
    for (const mesh of meshesOf(root)) {
      markSharedGeometry(mesh.geometry);
      mesh.userData.bodyMesh = true;
    }
    body = { root, refs: 0 };
  }
  preparedBodies.delete(url);
  preparedBodies.set(url, body);
  return body;
}

/** Fourteen zones have more creatures than a page can hold. */
export function trimBodies(): void {
  for (const [url, { root, refs }] of preparedBodies) {
    if (preparedBodies.size <= KEPT_BODIES) return;
    if (refs > 0) continue;
    preparedBodies.delete(url);
    for (const { geometry } of meshesOf(root)) geometry.dispose();
    forgetModel(url);
    for (const tell of bodyForgotten) tell(url);
  }
}

const AXES = { rotX: new Vector3(1, 0, 0), rotY: new Vector3(0, 1, 0), rotZ: new Vector3(0, 0, 1) };

export function showCorpseMeshes(model: Object3D, def: VisualDefinition, shown: boolean): void {
  const node = def.corpseMeshSwap && findNode(model, def.corpseMeshSwap.show);
  if (node) node.visible = shown;
}

export function assembleCharacterModel(
  def: VisualDefinition,
  mainhand: string | null = null,
  offhand: string | null = null,
  look: ModularLook | null = null,
): Object3D {
  if (def.modular) return assembleModularModel(def, look ?? defaultLook, mainhand, offhand);
  const body = preparedBody(def.url);
  const model = cloneRigged(body.root);
  body.refs++;
  bodyOfModel.set(model, body);
  for (const mesh of meshesOf(model)) if (def.show && !isSkinned(mesh)) mesh.visible = def.show.includes(mesh.name);
  showCorpseMeshes(model, def, false);
  attachProps(model, def, mainhand, offhand, false);
  for (const fix of def.weaponFix ?? []) {
    for (const turn of ['rotX', 'rotY', 'rotZ'] as const) {
      findNode(model, fix.node)?.quaternion.multiply(new Quaternion().setFromAxisAngle(AXES[turn], fix[turn] ?? 0));
    }
  }
  return model;
}

/** The same body with fewer triangles, for one seen from so far that `grain` metres are no more than a pixel or two. */
export function coarseShapeOf(model: Object3D, { geometry, userData }: Mesh, grain: number): BufferGeometry {
  const body = userData.lookMesh && variantOfModel.get(model)?.body;
  if (!body) return grain < LEAST_GRAIN ? geometry : coarseCopyOf(geometry, grain);
  // Sliders don't show from there, so all who look alike share one. A face needs its smallest parts for longer.
  return grain < LEAST_GRAIN
    ? coarseCopyOf(body.geometry, grain, (vertex) => body.face[vertex] > 0, SHADOW_GRAIN)
    : coarseCopyOf(body.geometry, grain);
}

export const variantOf = (model: Object3D): ModularVariant | undefined => variantOfModel.get(model);

/** Geometries and materials are shared and stay. */
export function disposeCharacterModel(model: Object3D): void {
  for (const skeleton of skeletonsOf(model)) skeleton.dispose();
  model.removeFromParent();
  const plain = bodyOfModel.get(model);
  if (plain) {
    plain.refs--;
    bodyOfModel.delete(model);
  }
  const variant = variantOfModel.get(model);
  if (!variant) return;
  variant.refs--;
  variantOfModel.delete(model);
  const body = lookMeshOf(model);
  if (body) disposeShape(body, variant.refs === 0);
}
