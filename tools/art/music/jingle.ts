// What a jingle borrows of the orchestra: one instrument, a few notes.

import type { Rng } from '../sounds/kit/rng';
import { SAMPLE_RATE, type Sound, shape } from '../sounds/kit/sound';
import type { orchestra } from './orchestra';
import { playPart, SLOWEST } from './players';

/** Times are seconds, the force is 0 to 1. */
export type Tone = [note: number, at: number, seconds: number, force?: number];

const DAMPED = 0.25; // seconds in which the last note is let go

export function jingle(r: Rng, instrument: keyof typeof orchestra, ...tones: Tone[]): Sound {
  const notes = tones.map(([note, at, seconds, force = 0.85]) => ({ note, at: SLOWEST + at, seconds, force }));
  const end = Math.max(...notes.map(({ at, seconds }) => at + seconds));
  const played = playPart(instrument, notes, r, end + 3 * DAMPED).subarray(SLOWEST * SAMPLE_RATE);
  const over = end - SLOWEST;
  return shape(played, (time) => Math.min(1, time / 0.002) * (time < over ? 1 : Math.exp((over - time) / DAMPED) ** 2));
}

/** One after another, each a little stronger, and all ring on. */
export const arpeggio = (notes: number[], gap: number, seconds: number): Tone[] =>
  notes.map((note, i) => [note, i * gap, seconds, 0.65 + (0.25 * i) / notes.length]);
