// From the model's takes to a finished recording: edges cut, breaths joined, the speaker's size and room, one loudness.

import { createMp3Encoder } from 'wasm-media-encoders';
import { highPass, lowPass } from '../art/sounds/kit/filters';
import { limit, weighted } from '../art/sounds/kit/finish';
import { room } from '../art/sounds/kit/rooms';
import { drive, mix, SAMPLE_RATE, type Sound, shape, silence } from '../art/sounds/kit/sound';
import type { Voice } from './cast';
import { MODEL_RATE } from './speech';

const LOUDNESS = -20; // LUFS while he speaks
const CEILING = 0.84;
const BREATH = 0.34; // seconds
const LEAD = 0.03;
const EDGE = 0.012; // of the loudest moment
const TAPS = 16;

/** Read at `step` samples for each one written; what would fold back is cut off before. */
function resample(sound: Sound, step: number): Sound {
  const out = new Float32Array(Math.floor(sound.length / step));
  const cut = Math.min(1, 1 / step);
  for (let i = 0; i < out.length; i++) {
    const at = i * step;
    const first = Math.ceil(at - TAPS / cut);
    const last = Math.floor(at + TAPS / cut);
    let sum = 0;
    for (let j = Math.max(0, first); j <= Math.min(sound.length - 1, last); j++) {
      const x = (j - at) * cut;
      const wave = x === 0 ? 1 : Math.sin(Math.PI * x) / (Math.PI * x);
      sum += sound[j] * wave * (0.5 + 0.5 * Math.cos((Math.PI * x) / TAPS));
    }
    out[i] = sum * cut;
  }
  return out;
}

/** Without the model's silence at both ends. */
function trim(sound: Sound): Sound {
  let loudest = 0;
  for (const value of sound) loudest = Math.max(loudest, Math.abs(value));
  const isHeard = (value: number) => Math.abs(value) > loudest * EDGE;
  const lead = LEAD * SAMPLE_RATE;
  const cut = sound.slice(Math.max(0, sound.findIndex(isHeard) - lead), sound.findLastIndex(isHeard) + 3 * lead);
  for (let i = 0; i < lead; i++) {
    cut[i] *= i / lead;
    cut[cut.length - 1 - i] *= i / lead;
  }
  return cut;
}

/** A throat that flutters faster than one can count sounds rough. */
const growl = (sound: Sound, hz: number, depth: number) =>
  shape(sound, (time) => 1 - depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * hz * time)));

const rooms: Readonly<Record<NonNullable<Voice['room']>, (sound: Sound) => Sound>> = {
  spirit: (sound) => room(highPass(sound, 160), 2.2, 0.09, { tail: 1, size: 0.8 }),
  crypt: (sound) => room(growl(drive(sound, 1.2), 34, 0.18), 1.4, 0.06, { tail: 0.7, size: 0.6 }),
  beast: (sound) => room(growl(drive(sound, 1.8), 46, 0.28), 0.6, 0.04, { tail: 0.4 }),
  dragon: (sound) => room(growl(drive(sound, 1.5), 38, 0.26), 1.8, 0.06, { tail: 0.9, size: 1 }),
  stone: (sound) => room(growl(drive(sound, 1.6), 27, 0.3), 2, 0.07, { tail: 1, size: 1 }),
  drowned: (sound) => room(growl(lowPass(sound, 4500), 6, 0.16), 1.8, 0.1, { tail: 0.9, size: 0.9 }),
};

/** Level in dB while somebody speaks: pauses don't count. */
function loudnessOf(sound: Sound): number {
  const heard = weighted(sound);
  const block = SAMPLE_RATE / 10;
  const powers: number[] = [];
  for (let start = 0; start + block <= heard.length; start += block) {
    let sum = 0;
    for (let i = start; i < start + block; i++) sum += heard[i] ** 2;
    powers.push(sum / block);
  }
  const loudest = Math.max(...powers);
  const speaking = powers.filter((power) => power > loudest / 300);
  return 10 * Math.log10(speaking.reduce((sum, power) => sum + power, 0) / speaking.length + 1e-12);
}

export function finish(takes: readonly Sound[], { size = 1, room: place }: Voice): Sound {
  const step = MODEL_RATE / SAMPLE_RATE / size;
  const breaths = takes.map((take) => trim(resample(take, step)));
  const seconds = breaths.reduce((sum, { length }) => sum + length / SAMPLE_RATE + BREATH, 0);
  const joined = silence(seconds);
  let at = 0;
  for (const breath of breaths) {
    mix(joined, breath, at);
    at += breath.length / SAMPLE_RATE + BREATH;
  }
  const spoken = joined.slice(0, joined.length - Math.floor(BREATH * SAMPLE_RATE * 0.7));
  const placed = highPass(place ? rooms[place](spoken) : spoken, 60);
  return limit(shape(placed, 10 ** ((LOUDNESS - loudnessOf(placed)) / 20)), CEILING);
}

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

export async function encode(sound: Sound): Promise<Uint8Array> {
  encoder ??= createMp3Encoder();
  const mp3 = await encoder;
  mp3.configure({ sampleRate: SAMPLE_RATE, outputSampleRate: MODEL_RATE, channels: 1, bitrate: 40 });
  return Buffer.concat([Buffer.from(mp3.encode([sound])), mp3.finalize()]);
}
