// What every effect and instrument is made of. Times are seconds, pitches hertz; a "decay" is the time a sound takes
// to fall by 60 dB.

import type { Rng } from './rng';

export const SAMPLE_RATE = 44100;
export const TAU = Math.PI * 2;
export const SIXTY_DB = 6.91; // e^-6.91 = 1/1000

export type Sound = Float32Array;
export type Curve = (time: number) => number;
export type Span = [low: number, high: number];
export type CurvePoint = [time: number, value: number];
export type Layer = [gain: number, sound: Sound, start?: number];
/** One take of a clip; takes count from 0. */
export type Recipe = (r: Rng, take: number) => Sound;

export const pitchOf = (note: number) => 440 * 2 ** ((note - 69) / 12);

export const silence = (seconds: number): Sound => new Float32Array(Math.ceil(seconds * SAMPLE_RATE));

const mod = (value: number, by: number) => ((value % by) + by) % by;

/** Adds a sound to another; with `wrap` what runs over the end goes on at the beginning (loops). */
export function mix(out: Sound, sound: Sound, at = 0, gain = 1, wrap = false) {
  const offset = Math.round(at * SAMPLE_RATE);
  const within = Math.min(sound.length, out.length - offset);
  for (let i = Math.max(0, -offset); i < (wrap ? 0 : within); i++) out[offset + i] += sound[i] * gain;
  if (wrap) for (let i = 0; i < sound.length; i++) out[mod(offset + i, out.length)] += sound[i] * gain;
  return out;
}

/** Multiplies in place, by a number or by a curve over time. */
export function shape(sound: Sound, gain: number | Curve) {
  if (typeof gain === 'function') for (let i = 0; i < sound.length; i++) sound[i] *= gain(i / SAMPLE_RATE);
  else for (let i = 0; i < sound.length; i++) sound[i] *= gain;
  return sound;
}

export function peakOf(sound: Sound) {
  let peak = 0;
  for (const value of sound) peak = Math.max(peak, Math.abs(value));
  return peak;
}

export const normalize = (sound: Sound, peak = 1) => shape(sound, peak / (peakOf(sound) || 1));

/** Layers [gain, sound, start]. Each is first brought to peak 1, so a gain means the same everywhere. */
export function layers(...parts: Layer[]): Sound {
  const length = Math.max(...parts.map(([, sound, at = 0]) => Math.round(at * SAMPLE_RATE) + sound.length));
  const out = new Float32Array(length);
  for (const [gain, sound, at] of parts) mix(out, normalize(sound), at, gain);
  return out;
}

/** Straight lines through [time, value] points. */
export const curve =
  (...points: CurvePoint[]): Curve =>
  (time) => {
    for (let i = 1; i < points.length; i++) {
      const [t0, v0] = points[i - 1];
      const [t1, v1] = points[i];
      if (time < t1) return v0 + (v1 - v0) * Math.max(0, (time - t0) / (t1 - t0));
    }
    return points[points.length - 1][1];
  };

export const envelope =
  (attack: number, hold: number, decay: number): Curve =>
  (time) =>
    time < attack
      ? 0.5 - 0.5 * Math.cos((Math.PI * time) / attack)
      : time < attack + hold
        ? 1
        : Math.exp((-SIXTY_DB * (time - attack - hold)) / decay);

/** A smooth random curve from 0 to 1 with `rate` new values a second; `closed` ends where it began. */
export function wobble(r: Rng, seconds: number, rate: number, closed = false): Curve {
  const count = Math.max(2, Math.round(seconds * rate));
  const values = Array.from({ length: count + 3 }, () => r.next());
  if (closed) for (let i = 0; i < 3; i++) values[count + i] = values[i];
  return (time) => {
    const place = (time / seconds) * count;
    const i = Math.min(count, Math.floor(place));
    const part = place - i;
    return values[i] + (values[i + 1] - values[i]) * part * part * (3 - 2 * part);
  };
}

/** Soft clipper: thickens a blow or a growl. */
export function drive(sound: Sound, amount: number) {
  for (let i = 0; i < sound.length; i++) sound[i] = Math.tanh(sound[i] * amount) / Math.tanh(amount);
  return sound;
}

/** `count` layers, each made anew. */
export const several = (count: number, make: (index: number) => Layer): Layer[] =>
  Array.from({ length: count }, (_, index) => make(index));

/** Backwards: a blow becomes a breath drawn in. */
export const reversed = (sound: Sound): Sound => sound.toReversed();

/** A curve that swings between 1 - `depth` and 1. */
export const tremble =
  (rate: number, depth: number): Curve =>
  (time) =>
    1 - depth * (0.5 - 0.5 * Math.cos(TAU * rate * time));

/** A sine, steady or gliding. With `bend` a second one, `ratio` times as high, bends it: the sound of magic and of glass. */
export function sine(seconds: number, hz: number | Curve, bend: number | Curve = 0, ratio = 1): Sound {
  const out = silence(seconds);
  let turns = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / SAMPLE_RATE;
    const depth = typeof bend === 'function' ? bend(time) : bend;
    out[i] = Math.sin(TAU * turns + depth * Math.sin(TAU * turns * ratio));
    turns += (typeof hz === 'function' ? hz(time) : hz) / SAMPLE_RATE;
  }
  return out;
}
