// Holds what is heard of a piece against its score.

import type { Performance } from '../../music/perform';
import type { Track } from '../../music/track';
import { weighted } from '../../sounds/kit/finish';
import { mix, peakOf, pitchOf, SAMPLE_RATE, type Sound } from '../../sounds/kit/sound';
import { db, spectrum } from './measure';

const WINDOW = 8192; // samples: 186 ms
const HARMONICS = [1, 2, 3, 4, 5, 6];
const IN_TUNE = 20; // cents
const ROUGHLY = 35; // for voices and pipes, which are never quite at rest on a note
const PIPES = new Set(['choir', 'whistle', 'pipes']);
const ON_TIME = 0.04; // seconds

function energyAround(lines: Float64Array, hz: number, width: number) {
  const place = (hz * WINDOW) / SAMPLE_RATE;
  let energy = 0;
  for (let i = Math.ceil(place * (1 - width) - 1); i <= place * (1 + width) + 1; i++) energy += lines[i] ?? 0;
  return energy;
}

/** Where the note's own lines lie, in cents from the score; a whole octave if it sounds in another. */
function centsOff(lines: Float64Array, note: number): number {
  const hz = pitchOf(note);
  let sum = 0;
  let whole = 0;
  for (const harmonic of HARMONICS) {
    const place = (hz * harmonic * WINDOW) / SAMPLE_RATE;
    let top = Math.round(place);
    for (let i = Math.ceil(place * 0.95 - 0.5); i <= place * 1.05 + 0.5; i++) if (lines[i] > lines[top]) top = i;
    const [before, at, after] = [-1, 0, 1].map((i) => Math.log(lines[top + i] + 1e-20));
    const exact = top + (0.5 * (before - after)) / (before - 2 * at + after || 1);
    sum += lines[top] * 1200 * Math.log2(exact / place);
    whole += lines[top];
  }
  const together = (harmonics: number[]) =>
    harmonics.reduce((energy, harmonic) => energy + energyAround(lines, hz * harmonic, 0.01), 0);
  if (together([1, 3, 5]) < 0.003 * together([2, 4, 6])) return 1200;
  if (together([0.5, 1.5, 2.5]) > 2 * together([1, 2, 3])) return -1200;
  return sum / whole;
}

const STEP = Math.round(0.004 * SAMPLE_RATE); // samples
const BELL = Float64Array.from({ length: 10 * STEP + 1 }, (_, i) => 1 - Math.cos((Math.PI * i) / 5 / STEP));

/** The energy that a sound has at a pitch, step by step from a sample on. */
function energiesAt(sound: Sound, hz: number, from: number, steps: number): number[] {
  const length = steps * STEP + BELL.length;
  const re = new Float64Array(length);
  const im = new Float64Array(length);
  for (let i = 0; i < length; i++) {
    const angle = (2 * Math.PI * hz * i) / SAMPLE_RATE;
    const value = sound[from + i - (BELL.length >> 1)] ?? 0;
    re[i] = value * Math.cos(angle);
    im[i] = value * Math.sin(angle);
  }
  return Array.from({ length: steps }, (_, step) => {
    let x = 0;
    let y = 0;
    for (let i = 0; i < BELL.length; i++) {
      x += re[step * STEP + i] * BELL[i];
      y += im[step * STEP + i] * BELL[i];
    }
    return x * x + y * y;
  });
}

/** Seconds from `at` until a note stands out, with a third of its strength; nothing where it only goes on. */
function lateness(sound: Sound, at: number, note: number, lines: Float64Array): number | null {
  const strength = (harmonic: number) => energyAround(lines, pitchOf(note) * harmonic, 0.01);
  // of lower ones, two neighbours are hard to tell apart; of several players, a single one comes and goes
  const strongest = HARMONICS.filter((harmonic) => pitchOf(note) * harmonic > 300)
    .sort((a, b) => strength(b) - strength(a))
    .slice(0, 3);
  const BEFORE = 30; // steps
  const from = Math.round(at * SAMPLE_RATE) - BEFORE * STEP;
  const levels = new Array<number>(95).fill(0);
  for (const harmonic of strongest)
    for (const [step, energy] of energiesAt(sound, pitchOf(note) * harmonic, from, levels.length).entries())
      levels[step] += energy;
  for (const [step, energy] of levels.entries()) levels[step] = Math.sqrt(energy);
  const top = levels.reduce((best, level, i) => (i > best && level > levels[best] ? i : best), BEFORE - 5);
  const start = levels.reduce((best, level, i) => (i < top && level < levels[best] ? i : best), 0);
  const base = levels[start];
  if (base > levels[top] / 2) return null;
  const heard = levels.findIndex((level, i) => i > start && level > base + (levels[top] - base) / 3);
  return ((heard - BEFORE) * STEP) / SAMPLE_RATE;
}

/** In no place where a note has its strength does it reach what the others play there. */
const isCovered = (own: Float64Array, others: Float64Array, note: number) =>
  !HARMONICS.some((harmonic) => {
    const hz = pitchOf(note) * harmonic;
    return energyAround(own, hz, 0.06) > energyAround(others, hz, 0.06);
  });

const percent = (count: number, of: number) => (of ? Math.round((1000 * count) / of) / 10 : 100);

/** How the tune comes over, and a sentence for each of its notes that is out of tune. */
export function hearTune(track: Track, { notes, parts, secondsAt }: Performance) {
  const everybody = new Float32Array(Math.max(0, ...Object.values(parts).map(({ length }) => length)));
  for (const part of Object.values(parts)) mix(everybody, part);
  const tune = notes.filter(({ tune, beats }) => tune && beats >= 0.5);
  const faults: string[] = [];
  const late: number[] = [];
  let covered = 0;
  for (const { part, start, beats, note } of tune) {
    const sound = parts[part];
    const at = secondsAt(start);
    const middle = at + Math.max(0.1, Math.min(0.45 * (secondsAt(start + beats) - at), 0.4));
    const from = Math.round(middle * SAMPLE_RATE) - WINDOW / 2;
    const own = spectrum(sound, from, WINDOW);
    const others = everybody.slice(from, from + WINDOW).map((value, i) => value - sound[from + i]);
    const cents = centsOff(own, note);
    if (Math.abs(cents) > (PIPES.has(track.band[part].instrument) ? ROUGHLY : IN_TUNE))
      faults.push(`beat ${start}: ${part} is ${cents.toFixed(0)} cents off ${note}`);
    if (isCovered(own, spectrum(others, 0, WINDOW), note)) covered++;
    const delay = lateness(sound, at, note, own);
    if (delay !== null) late.push(delay);
  }
  return {
    faults,
    numbers: {
      'in tune %': percent(tune.length - faults.length, tune.length),
      'on time %': percent(late.filter((delay) => Math.abs(delay) <= ON_TIME).length, late.length),
      'covered %': percent(covered, tune.length || 1),
    },
  };
}

/** Between two samples a wave may rise above both. */
function truePeak(sound: Sound): number {
  const highest = peakOf(sound);
  let peak = highest;
  for (let i = 0; i < sound.length; i++) {
    if (Math.abs(sound[i]) < 0.7 * highest) continue;
    for (const part of [0.25, 0.5, 0.75]) {
      let value = 0;
      for (let k = -11; k <= 12; k++) {
        const x = Math.PI * (k - part);
        value += (sound[i + k] ?? 0) * (Math.sin(x) / x) * Math.cos(x / 26) ** 2;
      }
      peak = Math.max(peak, Math.abs(value));
    }
  }
  return peak;
}

const MOMENT = 0.4 * SAMPLE_RATE; // samples

/** The piece as it goes round and round. */
export function hearRound(track: Track, { sides }: Performance) {
  const heard = sides.map(weighted);
  const moments: number[] = [];
  for (let start = 0; start + MOMENT <= heard[0].length; start += MOMENT / 4) {
    let energy = 0;
    for (const side of heard) for (let i = start; i < start + MOMENT; i++) energy += side[i] ** 2;
    moments.push(energy / MOMENT);
  }
  const mean = (energies: number[]) => energies.reduce((sum, energy) => sum + energy, 0) / energies.length;
  const loudness = mean(moments.filter((energy) => energy > mean(moments) / 10));
  let rest = 0;
  let longest = 0;
  for (const energy of [...moments, ...moments]) {
    rest = energy < loudness / 10_000 ? rest + 1 : 0;
    longest = Math.max(longest, rest);
  }
  return {
    LUFS: +(db(loudness) - 0.7).toFixed(1),
    'true peak dB': +db(Math.max(...sides.map(truePeak)) ** 2).toFixed(1),
    'rest, bars': +((longest * MOMENT * track.tempo) / (4 * SAMPLE_RATE * 60 * track.beats)).toFixed(1),
  };
}
