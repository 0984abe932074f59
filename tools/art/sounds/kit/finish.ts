// Last step of every effect: the same loudness for all, no clipping, clean ends, loops without a seam.

import { highPass } from './filters';
import { mix, peakOf, SAMPLE_RATE, type Sound, shape } from './sound';

const LOUDNESS = -18; // LUFS of the loudest moment
const CEILING = 0.7; // -3 dBFS: lossy encoding adds up to 2 dB to a peak
const MOST_PRESSED = 10 ** (4 / 20); // a sound with higher peaks stays quieter instead

/**
 * As the ear weighs it (BS.1770 at 44.1 kHz). Plain level fails: a thump at 60 Hz would take all of it. Both filters go
 * through it together, which takes half the time, and a piece of music is weighed part by part.
 */
export function weighted(sound: Sound): Sound {
  const out = new Float32Array(sound.length);
  let [heard1, heard2] = [0, 0];
  let [shelf1, shelf2] = [0, 0];
  let [between1, between2] = [0, 0];
  let [out1, out2] = [0, 0];
  for (let i = 0; i < sound.length; i++) {
    const heard = sound[i];
    const shelf = 1.53084 * heard - 2.65098 * heard1 + 1.16907 * heard2 + 1.66366 * shelf1 - 0.7126 * shelf2;
    const between = Math.fround(shelf);
    const now = between - 2 * between1 + between2 + 1.98917 * out1 - 0.9892 * out2;
    out[i] = now;
    heard2 = heard1;
    heard1 = heard;
    shelf2 = shelf1;
    shelf1 = shelf;
    between2 = between1;
    between1 = between;
    out2 = out1;
    out1 = now;
  }
  return out;
}

/** Level in dB of the loudest stretch of `seconds`. */
export function loudest(sound: Sound, seconds: number) {
  const full = Math.round(seconds * SAMPLE_RATE);
  const length = Math.min(sound.length, full);
  const hop = Math.max(1, Math.round(length / 4));
  let most = 0;
  for (let start = 0; start + length <= sound.length; start += hop) {
    let sum = 0;
    for (let i = start; i < start + length; i++) sum += sound[i] ** 2;
    most = Math.max(most, sum / full);
  }
  return 10 * Math.log10(most + 1e-12);
}

/** Presses peaks under the ceiling, beginning 1.5 ms before they come. */
export function limit(sound: Sound, ceiling: number) {
  const ahead = 66;
  const half = ahead >> 1;
  const count = sound.length;
  const needed = new Float32Array(count).fill(1);
  for (let i = 0; i < count; i++) {
    const gain = ceiling / Math.abs(sound[i]);
    if (gain >= 1) continue;
    for (let j = Math.max(0, i - ahead); j <= Math.min(count - 1, i + ahead); j++)
      needed[j] = Math.min(needed[j], gain);
  }
  const gainAt = (i: number) => needed[Math.min(count - 1, Math.max(0, i))];
  const out = new Float32Array(count);
  let sum = 0; // the mean of neighbouring minima never lies above the gain that a peak needs
  for (let j = -half; j <= half; j++) sum += gainAt(j);
  for (let i = 0; i < count; i++) {
    out[i] = (sound[i] * sum) / (2 * half + 1);
    sum += gainAt(i + half + 1) - gainAt(i - half);
  }
  return out;
}

function level(sound: Sound, window: number) {
  const wanted = 10 ** ((LOUDNESS - loudest(weighted(sound), window)) / 20);
  return limit(shape(sound, Math.min(wanted, (CEILING * MOST_PRESSED) / peakOf(sound))), CEILING);
}

/** For a sound played once: nothing before its attack, a short fade at its end. */
export function finishOnce(raw: Sound) {
  const sound = level(highPass(raw, 35), 0.1);
  const first = sound.findIndex((value) => Math.abs(value) >= 0.002);
  const last = sound.findLastIndex((value) => Math.abs(value) >= 0.0006);
  const out = sound.slice(Math.max(0, first - 40), last + 400);
  const fade = Math.min(out.length >> 2, 1764);
  for (let i = 0; i < 40; i++) out[i] *= i / 40;
  for (let i = 0; i < fade; i++) out[out.length - 1 - i] *= (i / fade) ** 2;
  // The encoder smears the last samples; they need room to die away in.
  return mix(new Float32Array(out.length + 441), out);
}

/** Made a little too long by `make`; the surplus fades into the beginning at equal power. */
export function closeLoop(seconds: number, make: (seconds: number) => Sound, overlap = 0.5): Sound {
  const long = make(seconds + overlap);
  const length = Math.round(seconds * SAMPLE_RATE);
  const out = long.slice(0, length);
  const fade = Math.min(Math.round(overlap * SAMPLE_RATE), long.length - length);
  for (let i = 0; i < fade; i++) {
    const turn = ((i / fade) * Math.PI) / 2;
    out[i] = long[i] * Math.sin(turn) + long[length + i] * Math.cos(turn);
  }
  return out;
}

/** Runs a filter or a reverb over two rounds of a loop and keeps the second, which knows the first. */
export function secondRound(loop: Sound, process: (twice: Sound) => Sound): Sound {
  const twice = new Float32Array(loop.length * 2);
  twice.set(loop);
  twice.set(loop, loop.length);
  return process(twice).slice(loop.length);
}

export const finishLoop = (raw: Sound) =>
  secondRound(
    secondRound(raw, (twice) => highPass(twice, 35)),
    (twice) => level(twice, Math.min(3, raw.length / SAMPLE_RATE)),
  );
