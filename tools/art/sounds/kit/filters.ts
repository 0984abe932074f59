import type { Rng } from './rng';
import { type Curve, SAMPLE_RATE, type Sound, silence } from './sound';

export type NoiseColour = 'white' | 'pink' | 'brown';

/** White is even, pink falls by 3 dB an octave (air, cloth, leaves), brown by 6 (rumble). */
export function noise(r: Rng, seconds: number, colour: NoiseColour = 'white') {
  const out = silence(seconds);
  if (colour === 'white') for (let i = 0; i < out.length; i++) out[i] = r.next() * 2 - 1;
  if (colour === 'brown') {
    let level = 0;
    for (let i = 0; i < out.length; i++) out[i] = level = level * 0.997 + (r.next() * 2 - 1) * 0.06;
  }
  if (colour === 'pink') {
    // white noise through six one-pole filters in a row of octaves
    const keep = [0.99886, 0.99332, 0.969, 0.8665, 0.55, -0.7616];
    const take = [0.0555179, 0.0750759, 0.153852, 0.3104856, 0.5329522, -0.016898];
    const state = new Float64Array(6);
    for (let i = 0; i < out.length; i++) {
      const white = r.next() * 2 - 1;
      let sum = white * 0.5362;
      for (let k = 0; k < 6; k++) {
        state[k] = keep[k] * state[k] + white * take[k];
        sum += state[k];
      }
      out[i] = sum * 0.22;
    }
  }
  return out;
}

/** Together with its echo from the ground, `late(time)` seconds behind: the whistling stripes of a thing that flies past. */
export const aboveGround = (sound: Sound, late: Curve): Sound =>
  sound.map((value, i) => {
    const back = i - late(i / SAMPLE_RATE) * SAMPLE_RATE;
    const before = Math.floor(back);
    const part = back - before;
    return value + 0.8 * ((sound[before] ?? 0) * (1 - part) + (sound[before + 1] ?? 0) * part);
  });

/** State variable filter: stays stable while its pitch moves; the band has gain 1 at its centre. */
function filter(sound: Sound, kind: 'low' | 'band' | 'high', hz: number | Curve, q: number): Sound {
  const out = new Float32Array(sound.length);
  const moving = typeof hz === 'function';
  let damping = 0;
  let a1 = 0;
  let a2 = 0;
  let a3 = 0;
  let state1 = 0;
  let state2 = 0;
  for (let i = 0; i < sound.length; i++) {
    if (i === 0 || (moving && i % 16 === 0)) {
      const pitch = Math.min(20000, Math.max(10, moving ? hz(i / SAMPLE_RATE) : hz));
      const g = Math.tan((Math.PI * pitch) / SAMPLE_RATE);
      damping = 1 / q;
      a1 = 1 / (1 + g * (g + damping));
      a2 = g * a1;
      a3 = g * a2;
    }
    const rest = sound[i] - state2;
    const band = a1 * state1 + a2 * rest;
    const low = state2 + a2 * state1 + a3 * rest;
    state1 = 2 * band - state1;
    state2 = 2 * low - state2;
    out[i] = kind === 'low' ? low : kind === 'band' ? damping * band : sound[i] - damping * band - low;
  }
  return out;
}
export const lowPass = (sound: Sound, hz: number | Curve, q = Math.SQRT1_2) => filter(sound, 'low', hz, q);
export const highPass = (sound: Sound, hz: number | Curve, q = Math.SQRT1_2) => filter(sound, 'high', hz, q);
export const bandPass = (sound: Sound, hz: number | Curve, q = Math.SQRT1_2) => filter(sound, 'band', hz, q);
