import { expect, test } from 'vitest';
import { clips } from '../../../src/game/audio/clips';
import {
  BOSS_TRACK,
  COMBAT_TRACKS,
  SOWFIELD_TRACKS,
  TITLE_TRACK,
  ZONE_TRACKS,
} from '../../../src/game/audio/musicTracks';
import { seam } from '../look/sounds/measure';
import { tracks } from '../music/tracks';
import { recipes, record } from './sounds';

test('all that the client can ask for has a recipe or a score, and nothing else has', () => {
  expect(Object.keys(recipes).sort()).toEqual([...clips.keys()].sort());
  expect(tracks.map(({ name }) => name).sort()).toEqual(
    [TITLE_TRACK, BOSS_TRACK, ...ZONE_TRACKS, ...COMBAT_TRACKS, ...Object.values(SOWFIELD_TRACKS)].sort(),
  );
});

test.each([...clips].filter(([, { loop }]) => loop).map(([key]) => key))('%s closes without a click', (key) => {
  expect(seam(record(key, 0))).toBeLessThanOrEqual(0.995);
});
