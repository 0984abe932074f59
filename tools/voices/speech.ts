// The model that speaks. It and its libraries are installed on their own: see `make.ts`.

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { Sound } from '../art/sounds/kit/sound';

export const MODEL_RATE = 24_000;
export const MODEL = 'kokoro-v1.0.int8.onnx';
/** More of them hardly speak a line sooner: so several speak at once. */
export const CORES_EACH = 2;
const SILENCE = 0; // the model wants one at either end
const STYLE = 256;
const MOST_SOUNDS = 230;

interface Libraries {
  InferenceSession: {
    create(path: string, options: object): Promise<{ run(feeds: object): Promise<{ audio: { data: Sound } }> }>;
  };
  Tensor: new (type: string, data: ArrayLike<number | bigint>, shape: number[]) => unknown;
  phonemize(text: string, accent: string): Promise<string[]>;
}

export class Speaker {
  private constructor(
    private readonly model: Awaited<ReturnType<Libraries['InferenceSession']['create']>>,
    private readonly libraries: Libraries,
    private readonly vocabulary: Readonly<Record<string, number>>,
    private readonly voices: string,
  ) {}

  /** `folder` holds the model and its table of sounds. */
  static async open(folder: string): Promise<Speaker> {
    const require = createRequire(import.meta.url);
    const libraries = { ...require('onnxruntime-node'), ...require('phonemizer') } as Libraries;
    const model = await libraries.InferenceSession.create(join(folder, MODEL), { intraOpNumThreads: CORES_EACH });
    const vocabulary = JSON.parse(readFileSync(join(folder, 'vocab.json'), 'utf8'));
    return new Speaker(model, libraries, vocabulary, join(dirname(require.resolve('kokoro-js')), '..', 'voices'));
  }

  /** One recording for each breath: the model slurs what is longer. */
  async say(text: string, blend: string, pace: number): Promise<Sound[]> {
    const voices = blend.split(' ').map((part) => part.split(':') as [string, string]);
    const accent = blend.startsWith('a') ? 'en-us' : 'en';
    const sentences: string[] = [];
    for (const sentence of text.match(/[^.!?]+[.!?]+["']?\s*/g) ?? [text])
      sentences.push(await this.soundsOf(sentence.trim(), accent));
    const takes: Sound[] = [];
    for (const breath of breathsOf(sentences)) takes.push(await this.speak(breath, voices, pace));
    return takes;
  }

  /** Punctuation carries the melody, but the phonemizer drops it: so it gets the pieces between. */
  private async soundsOf(text: string, accent: string): Promise<string> {
    let out = '';
    for (const [index, piece] of text.split(/(\s*[;:,.!?—…"“”()]+\s*)/).entries())
      out += index % 2 || !piece.trim() ? piece : (await this.libraries.phonemize(piece, accent)).join(' ');
    return out.replace(/ʲ/g, 'j').replace(/r/g, 'ɹ').replace(/x/g, 'k').replace(/ɬ/g, 'l');
  }

  /** `sounds` are of the model's own alphabet. */
  async speak(sounds: string, voices: [string, string][], pace = 1): Promise<Sound> {
    const ids = [...sounds].map((sound) => this.vocabulary[sound]).filter((id) => id !== undefined);
    const { Tensor } = this.libraries;
    const { audio } = await this.model.run({
      tokens: new Tensor('int64', BigInt64Array.from([SILENCE, ...ids, SILENCE], BigInt), [1, ids.length + 2]),
      style: new Tensor('float32', this.styleOf(voices, ids.length), [1, STYLE]),
      speed: new Tensor('float32', Float32Array.of(pace), [1]),
    });
    return audio.data;
  }

  /** A voice is a table of styles, one for each length of a text. The mean of several is a voice too. */
  private styleOf(voices: [string, string][], length: number): Float32Array {
    const whole = voices.reduce((sum, [, share]) => sum + Number(share), 0);
    const mixed = new Float32Array(STYLE);
    for (const [name, share] of voices) {
      const { buffer, byteOffset } = readFileSync(join(this.voices, `${name}.bin`));
      const style = new Float32Array(
        buffer.slice(byteOffset + length * STYLE * 4, byteOffset + (length + 1) * STYLE * 4),
      );
      for (let i = 0; i < STYLE; i++) mixed[i] += (style[i] * Number(share)) / whole;
    }
    return mixed;
  }
}

/** As many sentences together as one breath holds: alone, a short one has no melody. */
function breathsOf(sentences: readonly string[]): string[] {
  const breaths: string[] = [];
  for (const sentence of sentences) {
    const last = breaths.at(-1);
    if (last !== undefined && last.length + sentence.length < MOST_SOUNDS) breaths.push(`${breaths.pop()} ${sentence}`);
    else breaths.push(sentence);
  }
  return breaths;
}
