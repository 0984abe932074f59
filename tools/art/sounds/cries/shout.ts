// Turns a spoken vowel into a shouted one. Whoever reads a cry aloud does it at the pitch of talk, and nobody who is hit
// talks: so each pulse of the voice is cut out and set down again, two to three times as close to the next.

import { highPass, lowPass } from '../kit/filters';
import type { Rng } from '../kit/rng';
import { type Curve, drive, normalize, peakOf, SAMPLE_RATE, type Sound } from '../kit/sound';

interface Shout {
  seconds: number;
  /** Hertz, and loudness, from 0 (its beginning) to 1 (its end). */
  pitch: Curve;
  loudness: Curve;
  /** Length of the throat: 1 is the speaker's own. */
  tract: number;
  /** 0 to 1: every second pulse late and weak. */
  rough: number;
}
interface Pulse {
  at: number;
  period: number;
  /** Else it is a consonant or breath. */
  voiced: boolean;
}

const HOP = 220; // samples: 5 ms
const WINDOW = 1764;
const THIN = 4; // a quarter of the samples is enough to find a pitch
const LONGEST_PERIOD = 735;

/** How much the sound repeats itself after `lag` samples, up to 1. */
function likeness(sound: Sound, start: number, lag: number): number {
  let both = 0;
  let here = 1e-9;
  let there = 1e-9;
  for (let i = start; i < start + WINDOW; i += THIN) {
    both += sound[i] * sound[i + lag];
    here += sound[i] ** 2;
    there += sound[i + lag] ** 2;
  }
  return both / Math.sqrt(here * there);
}

/** Samples from one pulse to the next, for each 5 ms; 0 where there is no voice. */
function periodsOf(spoken: Sound): number[] {
  const low = lowPass(spoken, 1500);
  const found: number[] = [];
  for (let start = 0; start + WINDOW + LONGEST_PERIOD < low.length; start += HOP) {
    let best = 0;
    let most = 0.5;
    for (let lag = 110; lag < LONGEST_PERIOD; lag += THIN) {
      const value = likeness(low, start, lag);
      if (value <= most * 1.06) continue; // a longer one must be clearly better, or it is two periods
      most = value;
      best = lag;
    }
    found.push(best);
  }
  const known = found.filter(Boolean).sort((a, b) => a - b);
  const middle = known[known.length >> 1] ?? 0;
  return found.map((period) => (period > middle * 1.6 || period < middle / 1.6 ? 0 : period));
}

function pulsesOf(spoken: Sound): Pulse[] {
  const periods = periodsOf(spoken);
  const low = lowPass(spoken, 900);
  const pulses: Pulse[] = [];
  let period = periods.find(Boolean) ?? 300;
  for (let at = 0; at < spoken.length - period * 1.2; ) {
    const here = periods[Math.min(periods.length - 1, Math.floor(at / HOP))];
    period = here || period;
    let peak = Math.round(at + period * 0.8);
    for (let i = peak; i < at + period * 1.2; i++) if (low[i] > low[peak]) peak = i;
    pulses.push({ at: peak, period, voiced: here > 0 });
    at = peak;
  }
  const quiet = peakOf(spoken) * 0.08;
  return pulses.filter(({ at }) => Math.abs(spoken[at]) > quiet);
}

const LEAD = 800; // samples: the first pulse begins before its peak

export function shout(r: Rng, spoken: Sound, { seconds, pitch, loudness, tract, rough }: Shout): Sound {
  const pulses = pulsesOf(spoken);
  const from = pulses[0].at;
  const to = pulses[pulses.length - 1].at;
  const length = seconds * SAMPLE_RATE;
  const out = new Float32Array(Math.ceil(length) + 2 * LEAD);
  let near = 0;
  let drift = 0;
  for (let at = 0, count = 0; at < length; count++) {
    const part = at / length;
    const wanted = from + (to - from) * part;
    while (near + 1 < pulses.length && Math.abs(pulses[near + 1].at - wanted) <= Math.abs(pulses[near].at - wanted))
      near++;
    const { at: centre, period, voiced } = pulses[near];
    const odd = count % 2 === 1;
    const gain = loudness(part) * (odd ? 1 - rough * 0.6 : 1) * r.around(0.1 + 0.3 * rough);
    const half = Math.round(period * tract);
    for (let i = -half; i <= half; i++) {
      const place = centre + i / tract;
      const before = Math.floor(place);
      const share = place - before;
      const value = (spoken[before] ?? 0) * (1 - share) + (spoken[before + 1] ?? 0) * share;
      const j = Math.round(at) + LEAD + i;
      if (j >= 0 && j < out.length) out[j] += value * gain * (0.5 + 0.5 * Math.cos((Math.PI * i) / half));
    }
    drift = drift * 0.85 + r.normal() * 0.15;
    at += voiced
      ? (SAMPLE_RATE / pitch(part)) * (1 + drift * (0.05 + 0.1 * rough) + (odd ? 0.05 : -0.05) * rough)
      : period * r.around(0.3);
  }
  // Who shouts presses: the voice gets brighter, not only higher.
  const bright = highPass(out, 1000, 0.6);
  for (let i = 0; i < out.length; i++) out[i] += 1.5 * bright[i];
  return drive(normalize(highPass(out, pitch(0.5) * 0.5)), 1.8);
}
