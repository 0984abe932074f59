// Clips for bodies whose parts come apart or swell, and for limbs that are added to a finished clip.
import type { GlbClip } from '../kit/glb';
import { minus, plus, type Quat, several, turnBy, type Vec } from '../kit/maths';
import { clip, type Pose, type Rig } from '../kit/rig';

export type Clips = Record<string, GlbClip>;
/** `shifts` moves joints from where they rest on their parents. */
export type LooseMotion = (t: number) => Pose & { shifts?: Record<string, Vec> };
export type ClipRow = readonly [seconds: number, keys: number, motion: LooseMotion];

/** A joint that one clip shifts is placed by all, or a body that comes back to life would stay in pieces. */
export function looseClips(rig: Rig, rows: Record<string, ClipRow>): Clips {
  const shifted = new Set(Object.values(rows).flatMap(([, , motion]) => Object.keys(motion(0).shifts ?? {})));
  const made = Object.entries(rows).map(([name, [seconds, keys, motion]]) => {
    const sampled = clip(rig, seconds, keys, motion);
    const shifts = several(keys + 1, (i) => motion(i / keys).shifts ?? {});
    for (const joint of shifted) {
      const rest = minus(rig.place[joint], rig.place[rig.joints[joint][0] ?? joint]);
      sampled.moves[joint] = shifts.flatMap((shift) => plus(rest, shift[joint] ?? [0, 0, 0]));
    }
    return [name, sampled];
  });
  return Object.fromEntries(made);
}

/** Turns joints further in every clip, by its name and the share of its time. */
export function overlay(clips: Clips, turnsAt: (clip: string, t: number) => Record<string, Quat>): void {
  for (const [name, { times, turns }] of Object.entries(clips)) {
    const poses = several(times.length, (i) => turnsAt(name, i / (times.length - 1)));
    for (const joint of Object.keys(poses[0]))
      turns[joint] = poses.flatMap((pose, i) => turnBy(Array.from(turns[joint]).slice(i * 4, i * 4 + 4), pose[joint]));
  }
}
