// Cries that a voice model has spoken, as raw material: a build can't speak. `tools/voices/cries.ts` speaks them anew.

import { SAMPLE_RATE, type Sound } from '../kit/sound';
import recorded from './recorded.json';

export const RECORDED_RATE = 24_000;
/** Eight bits a sample, finer where it is soft. */
const FINENESS = 255;

export const pack = (sound: Sound): string =>
  Buffer.from(
    Uint8Array.from(sound, (value) => {
      const size = Math.log1p(FINENESS * Math.min(1, Math.abs(value))) / Math.log1p(FINENESS);
      return Math.round(127.5 + 127.5 * Math.sign(value) * size);
    }),
  ).toString('base64');

function unpack(text: string): Sound {
  const sound = Float32Array.from(Buffer.from(text, 'base64'), (byte) => {
    const size = byte / 127.5 - 1;
    return (Math.sign(size) * Math.expm1(Math.abs(size) * Math.log1p(FINENESS))) / FINENESS;
  });
  const step = RECORDED_RATE / SAMPLE_RATE;
  return Float32Array.from({ length: Math.floor(sound.length / step) }, (_, i) => {
    const before = Math.floor(i * step);
    const part = i * step - before;
    const [a, b, c, d] = [-1, 0, 1, 2].map((k) => sound[before + k] ?? 0);
    // a curve through the neighbours: straight lines would add a hiss
    return b + 0.5 * part * (c - a + part * (2 * a - 5 * b + 4 * c - d + part * (3 * (b - c) + d - a)));
  });
}

/** By speaker and kind: `player_hurt`. */
export function recordedCry(key: string, take: number): Sound {
  const takes = (recorded as Record<string, readonly string[]>)[key];
  return unpack(takes[take % takes.length]);
}
