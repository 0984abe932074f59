import type { Rng } from './rng';
import { type Curve, SAMPLE_RATE, silence, TAU } from './sound';

interface Plucking {
  ring: number;
  brightRing: number;
  pick: number;
  soft: number;
  scratch: number;
}
interface Bowing {
  players: number;
  vibrato: number;
  tuning: number;
  late: number;
}
interface Blowing {
  partials: number;
  partial(k: number, bright: number): number;
  bright(time: number, level: number): number;
  level: Curve;
  vibrato: number;
  tremolo?: number;
  tuning?: number;
  slide: Curve;
}

/**
 * Plucked string: a delay line that loses highs on every round. `ring` = decay of the note, `brightRing` = decay
 * at 3 kHz, `pick` = place on the string (0 to 0.5), `soft` = finger (1) or quill (0), `scratch` = noise in the pluck.
 */
export function pluck(r: Rng, hz: number, seconds: number, { ring, brightRing, pick, soft, scratch }: Plucking) {
  const period = SAMPLE_RATE / hz;
  const dull = Math.min(0.25, (1 - 10 ** (-6 / (brightRing * hz))) / 0.18);
  const smoothing = 0.5 - Math.sqrt(0.25 - dull);
  const length = Math.max(2, Math.floor(period - smoothing - 0.3));
  const rest = period - smoothing - length;
  const allPass = (1 - rest) / (1 + rest);
  const loss = 10 ** (-3 / (hz * ring)); // the all-pass gives the exact pitch
  const line = new Float32Array(length);
  const bend = Math.max(1, pick * length);
  // a string pulled aside, not noise: noise would give every note another timbre
  for (let i = 0; i < length; i++) {
    line[i] = (i < bend ? 1 / bend : -1 / (length - bend)) * length * 0.25 + r.range(-0.5, 0.5) * scratch;
  }
  for (let pass = 0, z = 0; pass < 3; pass++)
    for (let i = 0; i < length; i++) line[i] = z += (line[i] - z) * (1 - soft * 0.9);
  const mean = line.reduce((sum, value) => sum + value, 0) / length;
  for (let i = 0; i < length; i++) line[i] -= mean;

  const out = silence(seconds);
  let before = 0;
  let passIn = 0;
  let passOut = 0;
  for (let i = 0, place = 0; i < out.length; i++, place = (place + 1) % length) {
    const now = line[place];
    const damped = ((1 - smoothing) * now + smoothing * before) * loss;
    passOut = allPass * damped + passIn - allPass * passOut;
    before = now;
    passIn = damped;
    line[place] = passOut;
    out[i] = now;
  }
  return out;
}

/** Bowed strings: every player has an own start, tuning (cents), drift and vibrato (cents). */
export function bow(r: Rng, hz: number, seconds: number, { players, vibrato, tuning, late }: Bowing) {
  const out = silence(seconds);
  for (let player = 0; player < players; player++) {
    const rate = r.range(4.7, 5.8);
    const depth = vibrato * r.range(0.6, 1.2);
    const detune = r.normal() * tuning;
    const start = Math.floor(r.next() * late * SAMPLE_RATE);
    const vibratoPhase = r.next() * TAU;
    let phase = r.next();
    let drift = 0;
    let step = 0;
    for (let i = start; i < out.length; i++) {
      if (i % 32 === 0) {
        const time = i / SAMPLE_RATE;
        drift = drift * 0.99 + r.normal() * 0.08;
        const cents =
          detune + drift * 2.5 + depth * Math.min(1, time / 0.6) * Math.sin(TAU * rate * time + vibratoPhase);
        step = (hz * 2 ** (cents / 1200)) / SAMPLE_RATE;
      }
      phase += step;
      if (phase >= 1) phase -= 1;
      let saw = 2 * phase - 1; // the jump is rounded over two samples, or it would ring back as false tones
      if (phase < step) saw -= 2 * (phase / step) - (phase / step) ** 2 - 1;
      else if (phase > 1 - step) saw -= ((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1;
      out[i] += saw;
    }
  }
  return out;
}

/**
 * Blown tone as a sum of partials. `level(time)` = envelope, `partial(k, bright)` = strength of partial k,
 * `bright(time, level)` = how open the tone is. A held note is never level: it swells and wavers, or it is an organ.
 */
export function blow(
  r: Rng,
  hz: number,
  seconds: number,
  { partials, partial, bright, level, vibrato, tremolo = 0, tuning = 0, slide }: Blowing,
) {
  const out = silence(seconds);
  const count = Math.min(partials, Math.floor(14000 / hz));
  const strength = new Float64Array(count + 1);
  const rate = r.range(4.9, 5.6);
  const depth = vibrato * r.range(0.8, 1.2);
  const vibratoStart = 0.35;
  let phase = r.next();
  let drift = 0;
  let waver = 0;
  let step = 0;
  let loudness = 0;
  for (let i = 0; i < out.length; i++) {
    if (i % 32 === 0) {
      const time = i / SAMPLE_RATE;
      const swing = Math.min(1, Math.max(0, (time - vibratoStart) / 0.4)) * Math.sin(TAU * rate * time);
      drift = drift * 0.995 + r.normal() * 0.04;
      waver += (r.normal() * 0.5 - waver) * 0.012;
      step = (hz * 2 ** ((depth * swing + drift * 3 + slide(time) + tuning) / 1200)) / SAMPLE_RATE;
      const swell = 0.86 + 0.14 * Math.sin(Math.PI * Math.min(1, time / seconds) ** 0.7);
      loudness = level(time) * (swell + waver) * (1 + tremolo * swing);
      const openness = bright(time, loudness);
      for (let k = 1; k <= count; k++) strength[k] = partial(k, openness);
    }
    phase = (phase + step) % 1;
    // sin(k·x) from sin((k-1)·x) and sin((k-2)·x): one sine a sample for all partials
    const angle = TAU * phase;
    const twice = 2 * Math.cos(angle);
    let before = 0;
    let now = Math.sin(angle);
    let sum = 0;
    for (let k = 1; k <= count; k++) {
      sum += strength[k] * now;
      const next = twice * now - before;
      before = now;
      now = next;
    }
    out[i] = sum * loudness;
  }
  return out;
}
