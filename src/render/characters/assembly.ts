// From files to one character's model: cloned whole, or pruned out of the modular body.
import {
  type Bone,
  BufferAttribute,
  type BufferGeometry,
  type Material,
  type Object3D,
  Quaternion,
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
import type { FarBake } from './farMesh';
import { mergeSkinnedMeshes } from './mergeSkinned';
import { storedModel } from './modelStore';
import { cloneRigged, compactSkinPalettes, findNode, isSkinned, meshesOf, skeletonsOf } from './skinning';
import { makeupDecalMesh } from './surfaces/makeup';
import { partMaterial } from './surfaces/partMaterials';
import type { VisualDefinition } from './visualDefinition';
import { attachProps } from './weapons';

export interface AssemblyOptions {
  skipDecals?: boolean;
}

/** The modular body pruned to one list of nodes; all characters with that list are clones of it. */
export interface ModularVariant {
  root: Object3D;
  refs: number;
  merged: BufferGeometry[];
  far: FarBake | null;
}

const defaultLook: ModularLook = { app: defaultAppearance, worn: {} };
const KEPT_VARIANTS = 24;
const MORPH_TARGETS = 16; // as many as a head has

const variants = new Map<string, ModularVariant>();
const variantOfModel = new WeakMap<Object3D, ModularVariant>();
const preparedBodies = new Map<string, Object3D>();

const isLips = (node: Object3D) => node.name.includes('_mouth_');
const isJewel = (node: Object3D) => node.name.startsWith('earring_');

function trimVariants(spared: ModularVariant): void {
  for (const [key, variant] of variants) {
    if (variants.size <= KEPT_VARIANTS) return;
    if (variant.refs > 0 || variant === spared) continue;
    for (const geometry of variant.merged) geometry.dispose();
    variant.far?.geo.dispose();
    variants.delete(key);
  }
}

/** The number of morph targets is part of a program: filled up with empty ones, all parts of a face share one. */
function padMorphTargets(root: Object3D): void {
  for (const { geometry, morphTargetInfluences: weights } of meshesOf(root)) {
    const targets = geometry.morphAttributes.position;
    if (!weights || !targets) continue;
    while (weights.length < MORPH_TARGETS) weights.push(0);
    if (targets.length >= MORPH_TARGETS) continue;
    const empty = new BufferAttribute(new Float32Array(targets[0].count * 3), 3);
    geometry.morphAttributes.position = Array.from({ length: MORPH_TARGETS }, (_, index) => targets[index] ?? empty);
  }
}

function buildVariant(url: string, nodeList: readonly string[]): ModularVariant {
  const { scene } = storedModel(url);
  const root = cloneRigged(
    scene,
    (node) => node.parent !== scene || (node as Bone).isBone || nodeList.includes(node.name),
  );
  padMorphTargets(root);
  const merged = mergeSkinnedMeshes(root, (mesh) => !isLips(mesh)).map(markSharedGeometry);
  for (const group of root.children.filter((node) => node.type !== 'Bone' && !meshesOf(node).length))
    group.removeFromParent();
  return { root, refs: 0, merged, far: null };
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
  const weights = morphInfluences(app);
  for (const { morphTargetDictionary, morphTargetInfluences } of meshesOf(model)) {
    if (!morphTargetDictionary || !morphTargetInfluences) continue;
    for (const [name, index] of Object.entries(morphTargetDictionary))
      morphTargetInfluences[index] = weights.get(name) ?? 0;
  }
}

export function assembleModularModel(
  def: VisualDefinition,
  look: ModularLook,
  mainhand: string | null,
  offhand: string | null,
  options: AssemblyOptions = {},
): Object3D {
  const variant = modularVariant(def.url, lookNodeList(look.app, look.worn));
  const model = cloneRigged(variant.root);
  for (const mesh of meshesOf(model))
    mesh.material = partMaterial(mesh.material as Material, look, isLips(mesh), isJewel(mesh));
  const head = options.skipDecals ? null : model.getObjectByName(partNode.head(look.app.gender));
  const makeup = head && isSkinned(head) && makeupDecalMesh(head, look.app);
  if (makeup) model.add(makeup);
  applyModularSliders(model, look.app);
  attachProps(model, def, mainhand, offhand, false);
  variantOfModel.set(model, variant);
  variant.refs++;
  return model;
}

function preparedBody(url: string): Object3D {
  let body = preparedBodies.get(url);
  if (!body) {
    body = cloneRigged(storedModel(url).scene);
    compactSkinPalettes(body);
    for (const mesh of meshesOf(body)) {
      markSharedGeometry(mesh.geometry);
      mesh.userData.bodyMesh = true;
    }
    preparedBodies.set(url, body);
  }
  return body;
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
  options: AssemblyOptions = {},
): Object3D {
  if (def.modular) return assembleModularModel(def, look ?? defaultLook, mainhand, offhand, options);
  const model = cloneRigged(preparedBody(def.url));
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

export const variantOf = (model: Object3D): ModularVariant | undefined => variantOfModel.get(model);

/** Geometries and materials are shared and stay. */
export function disposeCharacterModel(model: Object3D): void {
  for (const skeleton of skeletonsOf(model)) skeleton.dispose();
  model.removeFromParent();
  const variant = variantOfModel.get(model);
  if (variant) variant.refs--;
  variantOfModel.delete(model);
}
