import { expect, it } from 'vitest';
import { SAMPLE_RATE } from '../sounds/kit/sound';
import { cupTracks } from './cupTracks';
import { perform } from './perform';
import { tracks } from './tracks';

it('ends in silence on a bar line, so that the next round comes without a click and in time', () => {
  const fight = tracks.find(({ name }) => name === 'combat_1') as (typeof tracks)[0];
  const { sides } = perform({ ...fight, form: fight.form.slice(0, 1) });
  const bar = (fight.beats * 60 * SAMPLE_RATE) / fight.tempo;
  for (const side of sides) {
    expect(side.length / bar).toBeCloseTo(Math.round(side.length / bar), 3);
    expect(Math.max(...side.slice(-100).map(Math.abs))).toBeLessThan(1e-4);
    expect(Math.max(...side.slice(-bar - 4000).map(Math.abs))).toBeGreaterThan(1e-3);
  }
});

it('plays both pieces of the Sowfield in step, round after round', () => {
  const [waiting, match] = cupTracks.map((track) => {
    const end = { ...track.form[track.form.length - 1], chords: 'V I' };
    return perform({ ...track, form: [end] }).sides[0];
  });
  expect(waiting.length).toBe(match.length);
});
