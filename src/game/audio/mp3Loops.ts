// Safari reads Ogg from 18.4 on. For older ones there is an MP3 of each loop. An encoder pads what it is given, so the loop's
// beginning follows once more upon its end, and out of the middle a stretch is played that is exactly as long as the loop.
import { SFX_FOLDER } from './clips';

export type LoopSpan = Required<Pick<AudioBufferSourceOptions, 'loopStart' | 'loopEnd'>>;

/** Seconds of the beginning that follow upon the end. */
export const SURPLUS = 0.15;
const LOOP_START = SURPLUS / 3;
/** The old kind of ID3 tag: 128 bytes at the end of a file. Its title is the loop's length in seconds. */
const TAG = { length: 128, mark: 'TAG', titleLength: 30 };

export const mp3LoopPath = (key: string): string => `${SFX_FOLDER}mp3/${key}.mp3`;

export const readsOgg = (): boolean => new Audio().canPlayType('audio/ogg; codecs=vorbis') !== '';

export function lengthTag(seconds: number): Uint8Array {
  const tag = new Uint8Array(TAG.length);
  new TextEncoder().encodeInto(`${TAG.mark}${seconds}`, tag);
  return tag;
}

export function loopSpanOf(file: ArrayBuffer): LoopSpan {
  const title = new Uint8Array(file, file.byteLength - TAG.length + TAG.mark.length, TAG.titleLength);
  return { loopStart: LOOP_START, loopEnd: LOOP_START + Number.parseFloat(new TextDecoder().decode(title)) };
}
