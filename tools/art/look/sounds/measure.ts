// Ears for somebody who can't listen: numbers, and the spectrograms that they come from.

import { unpitched } from '../../music/orchestra';
import type { Performance } from '../../music/perform';
import type { Track } from '../../music/track';
import { loudest, weighted } from '../../sounds/kit/finish';
import { peakOf, SAMPLE_RATE, type Sound } from '../../sounds/kit/sound';
import { hearRound, hearTune } from './hearing';

export const db = (power: number) => 10 * Math.log10(power + 1e-12);
const percent = (parts: number[], whole: number) => parts.map((part) => Math.round((100 * part) / whole)).join('/');

function fourier(re: Float64Array, im: Float64Array) {
  const n = re.length;
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j], re[i]];
      [im[i], im[j]] = [im[j], im[i]];
    }
  }
  for (let size = 2; size <= n; size <<= 1)
    for (let k = 0; k < size / 2; k++) {
      const c = Math.cos((-2 * Math.PI * k) / size);
      const s = Math.sin((-2 * Math.PI * k) / size);
      for (let i = k; i < n; i += size) {
        const j = i + size / 2;
        const x = re[j] * c - im[j] * s;
        const y = re[j] * s + im[j] * c;
        re[j] = re[i] - x;
        im[j] = im[i] - y;
        re[i] += x;
        im[i] += y;
      }
    }
}

/** Energy a frequency, of `size` samples from `start`. */
export function spectrum(sound: Sound, start: number, size: number) {
  const re = new Float64Array(size);
  const im = new Float64Array(size);
  const out = new Float64Array(size / 2);
  for (let i = 0; i < size; i++) re[i] = (sound[start + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
  fourier(re, im);
  for (let i = 0; i < size / 2; i++) out[i] = re[i] ** 2 + im[i] ** 2;
  return out;
}

/** Share of the energy between `edges` in hertz. */
function bandShares(energy: Float64Array, size: number, edges: number[]) {
  const bands = new Array<number>(edges.length + 1).fill(0);
  let whole = 0;
  for (let i = 2; i < energy.length; i++) {
    const edge = edges.findIndex((hz) => (i * SAMPLE_RATE) / size < hz);
    bands[edge < 0 ? edges.length : edge] += energy[i];
    whole += energy[i];
  }
  return percent(bands, whole);
}

/** One line of a table. `beep` = share of the strongest line: above 0.35 something beeps (notes and cries may). */
export function describe(sound: Sound) {
  const size = 2048;
  const energy = new Float64Array(size / 2);
  let strongest = 0;
  let whole = 0;
  let centre = 0;
  for (let start = 0; start < sound.length; start += size / 2) {
    const now = spectrum(sound, start, size);
    let line = 0;
    for (let i = 3; i < now.length - 1; i++) {
      energy[i] += now[i];
      whole += now[i];
      centre += (now[i] * i * SAMPLE_RATE) / size;
      line = Math.max(line, now[i - 1] + now[i] + now[i + 1]);
    }
    strongest += line;
  }
  const hop = 44;
  const levels: number[] = []; // a level each millisecond
  for (let start = 0; start < sound.length; start += hop) {
    let sum = 0;
    for (let i = start; i < start + hop * 4; i++) sum += (sound[i] ?? 0) ** 2;
    levels.push(Math.sqrt(sum / hop / 4));
  }
  const top = Math.max(...levels);
  const loudAt = levels.indexOf(top);
  return {
    seconds: +(sound.length / SAMPLE_RATE).toFixed(2),
    'peak dB': +db(peakOf(sound) ** 2).toFixed(1),
    LUFS: +loudest(weighted(sound), 0.1).toFixed(1),
    'attack ms': levels.findIndex((level) => level > top * 0.9) - levels.findIndex((level) => level > top * 0.1),
    '-20 dB after ms': levels.findLastIndex((level) => level >= top * 0.1) - loudAt,
    'centre Hz': Math.round(centre / whole),
    beep: +(strongest / whole).toFixed(2),
    '% to 150/600/2k/5k/up': bandShares(energy, size, [150, 600, 2000, 5000]),
  };
}

const THIRD_OCTAVES = Array.from({ length: 21 }, (_, band) => 100 * 2 ** (band / 3));
const MOMENT = 4096; // samples: 93 ms

/** For each moment of a sound, its energy in each third of an octave. */
function momentsOf(sound: Sound): number[][] {
  return Array.from({ length: Math.ceil(sound.length / (MOMENT / 2)) }, (_, half) => {
    const energy = spectrum(sound, ((half - 1) * MOMENT) / 2, MOMENT);
    const lineAt = (hz: number) => Math.round((hz * MOMENT) / SAMPLE_RATE);
    return THIRD_OCTAVES.map((hz) =>
      energy.subarray(lineAt(hz), lineAt(hz * 2 ** (1 / 3))).reduce((sum, line) => sum + line, 0),
    );
  });
}

/** By band, the mean energy of the loudest fifth of a piece. */
export function loudestFifth(music: Sound): number[] {
  const total = (bands: number[]) => bands.reduce((sum, band) => sum + band, 0);
  const moments = momentsOf(music).sort((a, b) => total(b) - total(a));
  const loud = moments.slice(0, moments.length / 5);
  return THIRD_OCTAVES.map((_, band) => total(loud.map((moment) => moment[band])) / loud.length);
}

/** In how many bands a cue stands more than 3 dB above the music, each at its usual volume. Under three it is lost. */
export function bandsAboveMusic(cue: Sound, gain: number, music: number[]): number {
  const above = (bands: number[]) =>
    bands.filter((energy, band) => db(energy * (0.8 * gain) ** 2) - db(music[band] * 0.5 ** 2) > 3).length;
  return Math.max(...momentsOf(cue).map(above));
}

/** The step from a loop's end to its beginning among all steps between samples: larger than 0.995 of them is a click. */
export function seam(loop: Sound) {
  const joint = Math.abs(loop[0] - loop[loop.length - 1]);
  let smaller = 0;
  for (let i = 1; i < loop.length; i++) if (Math.abs(loop[i] - loop[i - 1]) < joint) smaller++;
  return +(smaller / loop.length).toFixed(3);
}

/** What is wrong by the rules of the craft: a list of sentences, best empty. */
function faultsOf(track: Track, { notes }: Performance) {
  const faults: string[] = [];
  const pitched = notes.filter(({ part }) => !unpitched.has(track.band[part].instrument));
  const last = Math.max(...pitched.map(({ start }) => start));
  for (let beat = 0; beat <= last; beat += track.beats === 4 ? 2 : track.beats) {
    const held = pitched.filter(({ start, beats }) => start <= beat + 0.01 && start + beats > beat + 0.2);
    const seen = new Set<string>();
    for (const a of held)
      for (const b of held) {
        const gap = (b.note - a.note) % 12;
        const what = `beat ${beat}: ${a.part} ${a.note} rubs against ${b.part} ${b.note}`;
        if (b.note > a.note && (gap === 1 || gap === 11)) seen.add(what);
      }
    faults.push(...seen);
  }
  const onBeatOne = (name: string) =>
    new Map(
      notes
        .filter(({ part, start }) => part === name && start % track.beats < 0.01)
        .map(({ start, note }) => [Math.floor(start / track.beats), note]),
    );
  for (const [high, low] of track.lines) {
    const above = onBeatOne(high);
    const below = onBeatOne(low);
    for (const [bar, a] of above) {
      if (bar % 4 === 0) continue; // a new phrase is a new start
      const b = below.get(bar);
      const a0 = above.get(bar - 1);
      const b0 = below.get(bar - 1);
      if (b === undefined || a0 === undefined || b0 === undefined || (a - a0) * (b - b0) <= 0) continue;
      const gap = Math.abs(a - b) % 12;
      const kind = gap === 0 ? 'octaves' : gap === 7 && 'fifths';
      if (kind && gap === Math.abs(a0 - b0) % 12) faults.push(`bar ${bar + 1}: ${high} and ${low} in parallel ${kind}`);
    }
  }
  return faults;
}

export function describeMusic(track: Track, performance: Performance) {
  const [left, right] = performance.sides;
  const mono = left.map((value, i) => (value + right[i]) / 2);
  const heard = weighted(mono);
  const window = 3 * SAMPLE_RATE;
  const loudness: number[] = [];
  for (let start = 0; start + window / 2 < mono.length; start += window / 2) {
    const part = heard.subarray(start, start + window);
    loudness.push(db(part.reduce((sum, value) => sum + value * value, 0) / part.length));
  }
  const size = 4096;
  const energy = new Float64Array(size / 2);
  for (let start = 0; start < mono.length; start += size * 2)
    spectrum(mono, start, size).forEach((value, i) => {
      energy[i] += value;
    });
  const sorted = loudness.slice(0, -2).sort((a, b) => a - b);
  const of = (share: number) => sorted[Math.floor(sorted.length * share)];
  const tune = hearTune(track, performance);
  return {
    mono,
    loudness,
    faults: [...tune.faults, ...faultsOf(track, performance)],
    numbers: {
      seconds: Math.round(mono.length / SAMPLE_RATE),
      notes: performance.notes.length,
      ...hearRound(track, performance),
      ...tune.numbers,
      'moves by dB': +(of(0.95) - of(0.1)).toFixed(1),
      '% to 120/400/1k/2k/4k/up': bandShares(energy, size, [120, 400, 1000, 2000, 4000]),
    },
  };
}
