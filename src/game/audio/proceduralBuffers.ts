// The few sounds that are computed in the page, and found by their keys like any clip.

import { clamp, FULL_TURN } from '../content/shared/numbers';
import { SeededRandom } from '../content/shared/random';

const NOISE_SECONDS = 2;
const CROWD_JOINT_SECONDS = 0.25;

/** `from` and `to` are the pitch; the splash lies at `burstAt` of the length. */
const WATER_VOICES = {
  aggro: { seconds: 0.9, seed: 43294, from: 115, to: 220, burstAt: 0.55, burstWidth: 0.1, rise: 0.3 },
  attack: { seconds: 0.45, seed: 29146, from: 240, to: 150, burstAt: 0.2, burstWidth: 0.1, rise: 0.08 },
  death: { seconds: 1.3, seed: 56903, from: 190, to: 65, burstAt: 0.28, burstWidth: 0.19, rise: 0.06 },
};

/** The voices are then as loud as recorded ones. */
const VOICE_LEVEL = 0.5;

const white = () => Math.random() * 2 - 1;
const clip = (value: number) => clamp(value, -1, 1);

function monoBuffer(ctx: BaseAudioContext, samples: Float32Array): AudioBuffer {
  const buffer = ctx.createBuffer(1, samples.length, ctx.sampleRate);
  buffer.getChannelData(0).set(samples);
  return buffer;
}

export function makeNoiseBuffer(ctx: BaseAudioContext): AudioBuffer {
  return monoBuffer(ctx, new Float32Array(Math.floor(ctx.sampleRate * NOISE_SECONDS)).map(white));
}

/** A murmur to be looped, or with `swell` a roar that rises and dies away. */
export function makeCrowdBuffer(ctx: BaseAudioContext, seconds: number, swell: boolean): AudioBuffer {
  const length = Math.floor(seconds * ctx.sampleRate);
  const buffer = ctx.createBuffer(2, length, ctx.sampleRate);
  for (const channel of [0, 1]) {
    const samples = buffer.getChannelData(channel);
    const phase = 1.9 * channel;
    let low = 0;
    let high = 0;
    for (let i = 0; i < length; i++) {
      const noise = white();
      low += 0.026 * (noise - low);
      high += 0.11 * (noise - high);
      const along = i / length;
      const band = (high - low) * 0.9;
      if (swell) {
        const level = Math.min(along / 0.18, 1, 1 - (along - 0.55) / 0.45);
        samples[i] = clip((1.6 * low + 2.4 * band + 0.06 * noise) * level * 1.5);
      } else {
        const level =
          0.62 + 0.22 * Math.sin(FULL_TURN * 3 * along + phase) + 0.16 * Math.sin(FULL_TURN * 7 * along + 1.31 * phase);
        samples[i] = clip((2.2 * low + band) * level);
      }
    }
    const joint = swell ? 0 : Math.floor(CROWD_JOINT_SECONDS * ctx.sampleRate);
    for (let n = 0; n < joint; n++) {
      const at = length - joint + n;
      samples[at] = samples[at] * Math.sqrt(1 - n / joint) + samples[n] * Math.sqrt(n / joint);
    }
  }
  return buffer;
}

/** The water elemental: a wash of water, a wavering tone and one splash. */
export function synthMobVoice(kind: keyof typeof WATER_VOICES, sampleRate: number): Float32Array {
  const { seconds, seed, from, to, burstAt, burstWidth, rise } = WATER_VOICES[kind];
  const samples = new Float32Array(Math.max(1, Math.floor(seconds * sampleRate)));
  const random = new SeededRandom(seed);
  let low = 0;
  let high = 0;
  let angle = 0;
  for (let i = 0; i < samples.length; i++) {
    const along = i / Math.max(1, samples.length - 1);
    const noise = random.range(-1, 1);
    low += 0.025 * (noise - low);
    high += 0.11 * (noise - high);
    angle += (FULL_TURN * (from + (to - from) * along)) / sampleRate;
    const body = 1.9 * low + 0.72 * (high - low);
    const voiced = Math.sin(angle + 0.65 * Math.sin(9 * Math.PI * along));
    const burst =
      Math.sin((FULL_TURN * (420 + 480 * along) * i) / sampleRate) * Math.exp(-(((along - burstAt) / burstWidth) ** 2));
    const level = VOICE_LEVEL * Math.min(along / rise, (1 - along) / (1 - rise));
    samples[i] = clip(level * (0.56 * body + 0.2 * voiced + 0.22 * burst));
  }
  return samples;
}

export function installProceduralBuffers(ctx: BaseAudioContext, buffers: Map<string, AudioBuffer>): void {
  buffers.set('amb_crowd', makeCrowdBuffer(ctx, 6, false));
  buffers.set('vcup_crowd_roar', makeCrowdBuffer(ctx, 2.6, true));
  for (const kind of ['aggro', 'attack', 'death'] as const) {
    buffers.set(`mob_water_elemental_${kind}`, monoBuffer(ctx, synthMobVoice(kind, ctx.sampleRate)));
  }
}
