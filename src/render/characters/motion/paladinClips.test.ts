/*
 * Checks retargeting on a base clip whose bones never turn, so any angle found comes from the
 * offsets alone.
 */
import { AnimationClip, Quaternion, QuaternionKeyframeTrack, VectorKeyframeTrack } from 'three';
import { expect, test } from 'vitest';
import { retargetTemplarsVerdictClip } from './paladinClips';

const still = (bone: string) => new QuaternionKeyframeTrack(`${bone}.quaternion`, [0, 2], [0, 0, 0, 1, 0, 0, 0, 1]);

test('a retargeted blow has its own length, turns only its own bones, and needs them all', () => {
  const scale = new VectorKeyframeTrack('hips.scale', [0], [1, 1, 1]);
  const { duration, tracks } = retargetTemplarsVerdictClip(
    new AnimationClip('base', 2, [still('upperarml'), still('spine'), still('head'), scale]),
  );
  // 0.8 seconds make 24 steps, so key 12 lies at 0.4, the height of the blow. There 65 degrees are
  // 1.13 radians and 6 are 0.1; the scale track is gone.
  const turnedAtBlow = tracks.map(({ values }) => new Quaternion().fromArray(values, 12 * 4).angleTo(new Quaternion()));
  expect(duration).toBe(0.8);
  expect(turnedAtBlow).toEqual([expect.closeTo(1.13, 1), expect.closeTo(0.1, 1), 0]);
  expect(() => retargetTemplarsVerdictClip(new AnimationClip('base', 1, [still('spine')]))).toThrow(
    'Templar Verdict base clip is missing upperarml.quaternion',
  );
});
