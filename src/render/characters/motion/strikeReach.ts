// How far a body's blows reach is read from its clips, so a new creature needs no numbers of its own.
import { type AnimationClip, AnimationMixer, type Bone, type Object3D } from 'three';
import { BLOW_SHARE } from '../../../game/content/models/blows';
import type { ClipSet } from '../visualDefinition';
import { blowClipsOf } from './clipSets';

function foremostJoint(model: Object3D): number {
  let ahead = 0;
  model.updateMatrixWorld(true);
  model.traverse((node) => {
    if ((node as Bone).isBone) ahead = Math.max(ahead, node.matrixWorld.elements[14]);
  });
  return ahead;
}

/**
 * By clip, the metres ahead of its origin at which the body touches. `sample` stands idle, its skin ending at `front`:
 * what lies beyond the foremost joint then, a snout or a fist, does so in the blow too.
 */
export function measureStrikeReaches(
  sample: Object3D,
  front: number,
  roles: ClipSet,
  clips: ReadonlyMap<string, AnimationClip>,
): Map<string, number> {
  const flesh = Math.max(0, front - foremostJoint(sample));
  const mixer = new AnimationMixer(sample);
  const reaches = new Map<string, number>();
  for (const name of blowClipsOf(roles)) {
    const clip = clips.get(name);
    if (!clip) continue;
    mixer.stopAllAction().clipAction(clip).play();
    mixer.setTime(BLOW_SHARE * clip.duration);
    reaches.set(name, foremostJoint(sample) + flesh);
  }
  return reaches;
}
