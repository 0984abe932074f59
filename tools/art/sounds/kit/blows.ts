// Blows, thumps, grains and struck bodies.

import { bandPass, type NoiseColour, noise } from './filters';
import type { Rng } from './rng';
import {
  type Curve,
  envelope,
  mix,
  normalize,
  SAMPLE_RATE,
  SIXTY_DB,
  type Sound,
  type Span,
  shape,
  silence,
  TAU,
} from './sound';

export type Mode = [hz: number, decay: number, gain: number];

interface Grains {
  start?: number;
  within: number;
  crowd?: number;
  length: Span;
  hz: Span;
  q?: number;
  loudness?: Curve;
  wrap?: boolean;
}
interface Plate {
  lowest: number;
  sides: number;
  loss: number;
  count: number;
  longest: number;
  tilt?: number;
}

/** A short burst of filtered noise. Most of a blow is this, not tones. */
export const hit = (
  r: Rng,
  hz: number,
  decay: number,
  { q = 1, attack = 0.001, colour = 'white' as NoiseColour } = {},
) => shape(bandPass(noise(r, attack + decay * 1.2, colour), hz, q), envelope(attack, 0, decay));

/**
 * A heavy blow whose highs die first, as in everything that isn't a bell. `octaves` are levels in dB, from `hz` upward;
 * `decay` is that of the lowest, and each next one has `keep` of it: 0.75 for what is solid, 1 for what is hollow.
 */
export function thump(r: Rng, hz: number, octaves: readonly number[], decay: number, attack = 0.001, keep = 0.75) {
  const out = silence(attack + decay * 1.2);
  octaves.forEach((db, i) => {
    const fall = decay * keep ** i;
    const air = noise(r, attack + fall * 1.2);
    const band = bandPass(bandPass(air, hz * 2 ** i, 1), hz * 2 ** i, 1); // one filter alone would leak into the highs
    mix(out, normalize(shape(band, envelope(attack, 0, fall))), 0, 10 ** (db / 20));
  });
  return out;
}

/** Tiny cracks, `rate` of them a second: a thousand are gravel, ten thousand sand. Filter them to choose the grain. */
export function cracks(r: Rng, seconds: number, rate: Curve): Sound {
  const out = silence(seconds);
  for (let i = 0; i < out.length; i++) {
    if (r.next() * SAMPLE_RATE < rate(i / SAMPLE_RATE)) out[i] = Math.log(1 - r.next()) * (r.next() < 0.5 ? -1 : 1);
  }
  return out;
}

/** A sine sliding down: the weight under a blow. */
export function drop(from: number, to: number, decay: number, slide = 0.02) {
  const out = silence(decay * 1.2);
  const level = envelope(0.002, 0, decay);
  let turns = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / SAMPLE_RATE;
    turns += (to + (from - to) * Math.exp(-time / slide)) / SAMPLE_RATE;
    out[i] = Math.sin(TAU * turns) * level(time);
  }
  return out;
}

/**
 * Many tiny bursts of noise: grit, leaves, embers, crackle. They start between `start` and
 * `start + within`, crowded toward the beginning when `crowd` is above 1.
 */
export function grains(
  r: Rng,
  count: number,
  { start = 0, within, crowd = 1, length, hz, q = 1.5, loudness, wrap = false }: Grains,
) {
  const out = silence(wrap ? within : start + within + length[1] * 1.3);
  for (let k = 0; k < count; k++) {
    const at = start + within * r.next() ** crowd;
    const decay = r.logRange(...length);
    const pitch = r.logRange(...hz);
    const gain = (r.next() ** 2 * 0.9 + 0.1) * (loudness ? loudness(at) : 1); // few loud ones, many soft
    const burst = shape(
      noise(r, decay * 1.3),
      (time) => Math.min(1, time / 0.00027) * Math.exp((-SIXTY_DB * time) / decay),
    );
    mix(out, bandPass(burst, pitch, q), at, gain, wrap);
  }
  return out;
}

/** One drop or bubble in water: a sine that rises as the bubble closes. */
export function bubble(hz: number, rise: number, decay: number) {
  const out = silence(decay * 1.2);
  let turns = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / SAMPLE_RATE;
    turns += (hz * (1 + rise * time)) / SAMPLE_RATE;
    out[i] = Math.sin(TAU * turns) * Math.exp((-SIXTY_DB * time) / decay) * Math.min(1, time / 0.002);
  }
  return out;
}

/**
 * Water that is moved, as much as `weight` says: what is heard of it are bubbles that close, up to `rate` a second, each
 * as long as its size lets it ring. Noise alone would be wind.
 */
export function stirred(r: Rng, seconds: number, weight: Curve, rate: number, [low, high]: Span): Sound {
  const out = silence(seconds + 0.1);
  for (let at = 0; at < seconds; at += Math.log(1 / (1 - r.next())) / Math.max(50, rate * weight(at))) {
    const hz = low * (high / low) ** (r.next() ** 0.6); // small ones are many
    const loss = 0.043 * hz + 0.0014 * hz ** 1.5;
    mix(out, bubble(hz, 0.2 * loss * r.next(), SIXTY_DB / loss), at, r.next() ** 3);
  }
  return shape(out, weight);
}

/**
 * A struck body is a list of modes [hertz, decay, gain]. `contact` is how long the striker touches it:
 * short is hard and bright, long is soft and dark.
 */
export function struck(r: Rng, modes: readonly Mode[], contact: number) {
  const out = silence(Math.max(...modes.map(([, decay]) => decay)) * 1.2);
  const ramp = Math.max(1, (contact * SAMPLE_RATE) / 2);
  for (const [hz, decay, gain] of modes) {
    const pitch = hz * r.around(0.01);
    if (pitch > 18000) continue;
    // how much of a push of this length reaches the mode; the floor keeps its gaps from falling silent
    const z = 2 * pitch * contact;
    const push = Math.abs(z - 1) < 0.01 ? Math.PI / 4 : Math.abs(Math.cos((Math.PI * z) / 2) / (1 - z * z));
    const angle = (TAU * pitch) / SAMPLE_RATE;
    const loss = Math.exp(-SIXTY_DB / (decay * SAMPLE_RATE));
    const turn = 2 * loss * Math.cos(angle);
    const end = Math.min(out.length, Math.ceil(decay * 1.2 * SAMPLE_RATE));
    let now = gain * Math.max(push, 0.25 / (1 + (pitch * contact) ** 2)) * loss * Math.sin(angle);
    let before = 0;
    for (let i = 1; i < end; i++) {
      out[i] += i < ramp ? (now * i) / ramp : now;
      const next = turn * now - loss * loss * before;
      before = now;
      now = next;
    }
  }
  return out;
}

/**
 * The modes of a plate or a board. Thirty to forty of them are metal; five would ring as a chord.
 * `sides` = ratio of the sides, `longest` = decay that no mode exceeds, `tilt` lifts the high ones.
 */
export function plate(r: Rng, { lowest, sides, loss, count, longest, tilt = 0 }: Plate): Mode[] {
  const pitches = [];
  for (let a = 1; a < 12; a++)
    for (let b = 1; b < 12; b++) {
      pitches.push(((a * a + b * b * sides * sides) / (1 + sides * sides)) * lowest);
    }
  return pitches
    .sort((a, b) => a - b)
    .slice(0, count)
    .map((pitch, i) => {
      const hz = pitch * r.around(0.03);
      return [hz, Math.min(longest, 2.2 / (loss * hz)), (r.range(0.35, 1) / (1 + i * 0.04)) * (hz / 2000) ** tilt];
    });
}
