import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { lengthTag, SURPLUS } from '../../../../src/game/audio/mp3Loops';
import { SAMPLE_RATE, type Sound } from './sound';

interface Encoder {
  encode(sides: Sound[]): Uint8Array;
  finalize(): Uint8Array;
}

// An encoder takes a while to start, so a thread keeps one of each.
let mp3: ReturnType<typeof createMp3Encoder> | undefined;
let ogg: ReturnType<typeof createOggEncoder> | undefined;

/** The encoder writes its next answer over the last, hence the copy. */
const drain = (encoder: Encoder, sides: Sound[]) =>
  Buffer.concat([Buffer.from(encoder.encode(sides)), encoder.finalize()]);

/** One side is an effect, two are music. */
export async function encodeMp3(sides: [Sound] | [Sound, Sound]): Promise<Uint8Array> {
  mp3 ??= createMp3Encoder();
  const encoder = await mp3;
  const quality = sides.length === 1 ? { vbrQuality: 4 } : { bitrate: 128 as const };
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: sides.length, ...quality });
  return drain(encoder, sides);
}

/** As `mp3Loops` of the page plays it without a gap. */
export async function encodeMp3Loop(loop: Sound): Promise<Uint8Array> {
  const longer = new Float32Array(loop.length + Math.ceil(SURPLUS * SAMPLE_RATE));
  longer.set(loop);
  longer.set(loop.subarray(0, longer.length - loop.length), loop.length);
  return Buffer.concat([await encodeMp3([longer]), lengthTag(loop.length / SAMPLE_RATE)]);
}

export async function encodeOgg(sound: Sound): Promise<Uint8Array> {
  ogg ??= createOggEncoder();
  const encoder = await ogg;
  // The stream's number would otherwise be random, and the bytes with it.
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 1, vbrQuality: 3, oggSerialNo: 1 });
  return drain(encoder, [sound]);
}
