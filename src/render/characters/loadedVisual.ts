// What all characters of one visual key share: clips, size, far mesh.
import { type AnimationClip, AnimationMixer, Group, Matrix4, type Object3D } from 'three';
import type { ModularLook } from '../../game/content/models/appearance';
import { clamp } from '../../game/content/shared/numbers';
import { assembleCharacterModel, bodyForgotten, disposeCharacterModel, variantOf } from './assembly';
import { visualDefinitionOf } from './definitions';
import { bakeFarMesh, bodyMeshesOf, type FarBake, posedBounds } from './farMesh';
import { storedModel } from './modelStore';
import { BodyPose } from './motion/bodyPose';
import { paladinClips } from './motion/clipSets';
import { addPaladinClips } from './motion/paladinClips';
import { measureStrikeReaches } from './motion/strikeReach';
import type { VisualDefinition } from './visualDefinition';

export interface LoadedVisual {
  key: string;
  def: VisualDefinition;
  /** Makes the idle pose as tall as the definition says. */
  normScale: number;
  /** Puts the feet on the ground, or as far above it as the body hovers. */
  yOffset: number;
  clips: ReadonlyMap<string, AnimationClip>;
  clickRadius: number;
  /** Yards from its middle to its skin, standing idle. */
  outline: { front: number; back: number; side: number };
  /** By attack clip, the yards ahead at which it touches, without a weapon. */
  strikeReaches: ReadonlyMap<string, number>;
}

const THINNEST = 0.2; // yards

const loaded = new Map<string, LoadedVisual>();
const farMeshes = new Map<string, FarBake | null>();

bodyForgotten.add((url) => {
  for (const [key, { def }] of loaded) {
    if (def.url !== url) continue;
    loaded.delete(key);
    farMeshes.get(key)?.geo.dispose();
    farMeshes.delete(key);
  }
});

/** Without weapons, a moment into its idle clip. */
function posedSample(def: VisualDefinition, clips: LoadedVisual['clips'], look: ModularLook | null): Object3D {
  const sample = assembleCharacterModel({ ...def, attach: [] }, null, null, look);
  const idle = clips.get(def.clips.idle ?? '');
  if (idle) {
    const mixer = new AnimationMixer(sample);
    mixer.clipAction(idle).play();
    mixer.update(Math.min(0.5, idle.duration / 2));
  }
  sample.updateMatrixWorld(true);
  return sample;
}

function placement(def: VisualDefinition, normScale: number, yOffset: number): Matrix4 {
  return new Matrix4()
    .makeRotationY(def.yaw ?? 0)
    .multiply(new Matrix4().makeScale(normScale, normScale, normScale))
    .setPosition(0, yOffset, 0);
}

/** The key's files must be in the store. */
export function loadVisualDefinition(key: string): LoadedVisual {
  const known = loaded.get(key);
  if (known) return known;
  const def = visualDefinitionOf(key);
  const allClips = [def.url, ...(def.animUrls ?? [])].flatMap((url) => storedModel(url).animations);
  const clips = new Map(allClips.map((clip) => [clip.name, clip]));
  if (def.clips.attackByAbility === paladinClips.attackByAbility) addPaladinClips(clips);

  const sample = posedSample(def, clips, null);
  const { min, max } = posedBounds(bodyMeshesOf(sample));
  const strikeReaches = measureStrikeReaches(sample, max.z, def.clips, clips);
  disposeCharacterModel(sample);
  const normScale = def.height / Math.max(0.001, max.y - min.y);
  for (const [name, metres] of strikeReaches) strikeReaches.set(name, metres * normScale);
  const yards = (metres: number) => Math.max(THINNEST, metres * normScale);
  const outline = { front: yards(max.z), back: yards(-min.z), side: yards(max.x) };
  const yOffset = (def.hover ?? 0) - min.y * normScale;
  const clickRadius = clamp(Math.max(max.x, -min.x, max.z, -min.z) * normScale * 0.9, 0.5, 2.2);
  const visual = { key, def, normScale, yOffset, clips, clickRadius, outline, strikeReaches };
  loaded.set(key, visual);
  return visual;
}

/** Baked when the first of its kind is seen from afar: most never are, and it is most of the cost of a body. */
export function loadFarMesh(key: string): FarBake | null {
  const { def, clips, normScale, yOffset } = loadVisualDefinition(key);
  if (def.modular) return null;
  if (!farMeshes.has(key)) {
    const sample = posedSample(def, clips, null);
    if (def.upright) {
      Object.assign(new BodyPose(new Group(), sample, def.clips), { carries: true }).turnJoints(true);
      sample.updateMatrixWorld(true);
    }
    farMeshes.set(key, bakeFarMesh(placement(def, normScale, yOffset), bodyMeshesOf(sample)));
    disposeCharacterModel(sample);
  }
  return farMeshes.get(key) ?? null;
}

/** Shared by all looks with the same nodes: colours come from the materials, sliders don't show that far. */
export function loadFarLookMesh(key: string, look: ModularLook, model: Object3D): FarBake | null {
  const { def, clips, normScale, yOffset } = loadVisualDefinition(key);
  const variant = variantOf(model);
  if (!variant) return null;
  if (!variant.far) {
    const sample = posedSample(def, clips, look);
    variant.far = bakeFarMesh(placement(def, normScale, yOffset), bodyMeshesOf(sample));
    disposeCharacterModel(sample);
  }
  return variant.far;
}
