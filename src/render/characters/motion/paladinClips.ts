// Two blows that no file holds: stock swings, resampled and given the paladin's bearing.
import {
  AnimationClip,
  Euler,
  type KeyframeTrack,
  MathUtils,
  Quaternion,
  QuaternionKeyframeTrack,
  VectorKeyframeTrack,
} from 'three';
import { smoothstep } from '../../../game/content/shared/numbers';

export const BASTION_SWEEP_CLIP = 'Paladin_Bastion_Sweep';
export const TEMPLARS_VERDICT_CLIP = 'Paladin_Templars_Verdict_1H';

type Turn = readonly [number, number, number];
interface Retargeting {
  name: string;
  title: string;
  duration: number;
  /** Degrees at the height of the blow; they swell toward it and fade after. */
  offsets: Readonly<Record<string, Turn>>;
  /**
   * Seconds into the new clip, between 0 and `duration`.
   */
  blowAt: number;
}

const KEYS_A_SECOND = 30;

const bastionSweep: Retargeting = {
  name: BASTION_SWEEP_CLIP,
  title: 'Bastion Sweep',
  duration: 0.72,
  blowAt: 0.32,
  offsets: { upperarml: [-70, 0, 25], forearml: [-20, 0, 0], chest: [0, -14, 0] }, // the shield leads
};
const templarsVerdict: Retargeting = {
  name: TEMPLARS_VERDICT_CLIP,
  title: 'Templar Verdict',
  duration: 0.8,
  blowAt: 0.4,
  offsets: { upperarml: [0, 0, 65], spine: [6, 0, 0] }, // the left hand lets go
};

/**
 * `stretch` turns new time into base time: with a base of 2 seconds and a blow of 0.8 it is 2.5,
 * so the key at 0.4 reads the base at 1. The interpolant reuses its result buffer, so each key has
 * to be copied out.
 */
function resample(track: KeyframeTrack, times: number[], stretch: number): number[] {
  const interpolant = track.InterpolantFactoryMethodLinear();
  return times.flatMap((time) => Array.from(interpolant.evaluate(time * stretch) as ArrayLike<number>));
}

/**
 * Works in place on `values`, four numbers a key.
 */
function turnKeys(values: number[], times: number[], turn: Turn, { blowAt, duration }: Retargeting): void {
  const previous = new Quaternion();
  times.forEach((time, key) => {
    // The share is 0 at both ends and 1 at `blowAt`, so the blow starts and ends in the stock
    // pose.
    const share = time < blowAt ? smoothstep(0, blowAt, time) : 1 - smoothstep(blowAt, duration, time);
    const [x, y, z] = turn.map((angle) => MathUtils.degToRad(angle * share));
    const turned = new Quaternion().fromArray(values, key * 4).normalize();
    // Multiplied on the right, the offset turns the bone about its own axes as the base has left
    // them.
    turned.multiply(new Quaternion().setFromEuler(new Euler(x, y, z))).normalize();
    // Both signs mean the same turn; the nearer one lets the keys be joined the short way.
    if (key > 0 && turned.dot(previous) < 0) turned.set(-turned.x, -turned.y, -turned.z, -turned.w);
    // The key is remembered after any change of sign, so the next one is compared with what was
    // really stored.
    previous.copy(turned).toArray(values, key * 4);
  });
}

/**
 * Looks for missing bones first, because a turn without a track to act on would otherwise be
 * dropped without a word.
 */
function retarget(base: AnimationClip, plan: Retargeting): AnimationClip {
  const missing = Object.keys(plan.offsets).find(
    (bone) => !base.tracks.some(({ name }) => name === `${bone}.quaternion`),
  );
  if (missing) throw new Error(`${plan.title} base clip is missing ${missing}.quaternion`);
  // A duration of 0.72 gives 21.6, rounded to 22 steps and 23 keys. The times are spread over the
  // steps, so the last key falls on the duration itself.
  const keys = Math.round(plan.duration * KEYS_A_SECOND);
  const times = Array.from({ length: keys + 1 }, (_, key) => (key / keys) * plan.duration);
  const tracks = base.tracks.flatMap((track): KeyframeTrack[] => {
    const [bone, property] = track.name.split('.');
    // Scale and other tracks are left out; position and rotation are kept for all bones, turned or
    // not.
    if (property !== 'position' && property !== 'quaternion') return [];
    const values = resample(track, times, base.duration / plan.duration);
    if (property === 'position') return [new VectorKeyframeTrack(track.name, times, values)];
    if (plan.offsets[bone]) turnKeys(values, times, plan.offsets[bone], plan);
    return [new QuaternionKeyframeTrack(track.name, times, values)];
  });
  return new AnimationClip(plan.name, plan.duration, tracks);
}

export const retargetBastionSweepClip = (base: AnimationClip) => retarget(base, bastionSweep);
export const retargetTemplarsVerdictClip = (base: AnimationClip) => retarget(base, templarsVerdict);

/**
 * Call this once the stock clips are in the map: a missing base throws. The bases stay as they
 * are, since the new tracks are built from resampled copies.
 */
export function addPaladinClips(clips: Map<string, AnimationClip>): void {
  const sources = [
    [templarsVerdict, '2H_Melee_Attack_Chop', retargetTemplarsVerdictClip],
    [bastionSweep, '1H_Melee_Attack_Slice_Diagonal', retargetBastionSweepClip],
  ] as const;
  for (const [{ name, title }, baseName, retargeted] of sources) {
    const base = clips.get(baseName);
    if (!base) throw new Error(`Paladin ${title} requires ${baseName}`);
    clips.set(name, retargeted(base));
  }
}
