// Sounds made on the spot. A sound is a list of layers, each a tone or a burst of noise; times are seconds.

interface Envelope {
  dur: number;
  gain: number;
  delay?: number;
  attack?: number;
}

export interface Tone extends Envelope {
  freq: number;
  /** The pitch it ends on. */
  slide?: number;
  type?: OscillatorType;
  fmRatio?: number;
  fmDepth?: number;
}

export interface Noise extends Envelope {
  freq: number;
  /** The filter's pitch at the end. */
  sweep?: number;
  type?: BiquadFilterType;
  q?: number;
}

export type Layer = { tone: Tone } | { noise: Noise };

const FLOOR = 0.0001;
const INAUDIBLE = 0.001;
const TAIL = 0.1;

export const tone = (freq: number, dur: number, gain: number, more?: Partial<Tone>): Layer[] =>
  gain > INAUDIBLE ? [{ tone: { freq, dur, gain, ...more } }] : [];

export const noise = (freq: number, dur: number, gain: number, more?: Partial<Noise>): Layer[] =>
  gain > INAUDIBLE ? [{ noise: { freq, dur, gain, ...more } }] : [];

/** The weight under a blow. */
export const sub = (from: number, to: number, dur: number, gain: number, delay = 0): Layer[] =>
  tone(from, dur, gain, { slide: to, delay, attack: 0.004 });

/** A chord whose higher notes come later and softer. */
export const partials = (freqs: number[], dur: number, gain: number, stagger = 0, type?: OscillatorType): Layer[] =>
  freqs.flatMap((freq, i) => tone(freq, dur, gain / (1 + i * 0.6), { delay: i * stagger, type }));

/** Crackle, or with `pitched` a tinkle. */
export function ticks(count: number, over: number, gain: number, low = 2000, high = 7000, pitched = false): Layer[] {
  return Array.from({ length: count }, () => {
    const freq = low + (high - low) * Math.random();
    const delay = over * Math.random();
    return pitched
      ? tone(freq, 0.06, gain, { delay, attack: 0.003 })
      : noise(freq, 0.03, gain, { delay, type: 'bandpass', q: 3 });
  }).flat();
}

/** Turns layers into nodes. They end by themselves. */
export class Synthesizer {
  constructor(
    private readonly ctx: BaseAudioContext,
    private readonly synthNoise: AudioBuffer,
  ) {}

  /** Answers when the last layer ends. */
  play(output: AudioNode, layers: readonly Layer[]): number {
    const now = this.ctx.currentTime;
    return Math.max(
      now,
      ...layers.map((layer) =>
        'tone' in layer ? this.aTone(output, now, layer.tone) : this.aNoise(output, now, layer.noise),
      ),
    );
  }

  /** Two notes of a stadium horn. */
  goalHorn(output: AudioNode): void {
    const { ctx } = this;
    for (const [freq, delay, length] of [
      [196, 0, 0.5],
      [261.6, 0.42, 0.9],
    ]) {
      const start = ctx.currentTime + delay;
      for (const [ratio, peak] of [
        [1, 0.16],
        [1.5, 0.12],
        [2.02, 0.05],
      ]) {
        const horn = new OscillatorNode(ctx, { type: 'sawtooth', frequency: freq * ratio });
        const volume = new GainNode(ctx, { gain: FLOOR });
        volume.gain.setValueAtTime(FLOOR, start);
        volume.gain.linearRampToValueAtTime(peak, start + 0.05);
        volume.gain.setValueAtTime(peak, start + 0.7 * length);
        volume.gain.exponentialRampToValueAtTime(INAUDIBLE, start + length);
        horn.connect(volume).connect(output);
        horn.onended = () => volume.disconnect();
        horn.start(start);
        horn.stop(start + length + 0.05);
      }
    }
  }

  private aTone(output: AudioNode, now: number, tone: Tone): number {
    const { freq, dur, slide, type = 'sine', delay = 0, attack = 0.01, fmRatio, fmDepth } = tone;
    const start = now + delay;
    const end = start + dur + TAIL;
    const carrier = new OscillatorNode(this.ctx, { type });
    const oscillators = [carrier];
    carrier.frequency.setValueAtTime(freq, start);
    if (slide) carrier.frequency.exponentialRampToValueAtTime(Math.max(18, slide), start + dur);
    if (fmRatio && fmDepth) {
      const modulator = new OscillatorNode(this.ctx, { frequency: freq * fmRatio });
      modulator.connect(new GainNode(this.ctx, { gain: fmDepth })).connect(carrier.frequency);
      oscillators.push(modulator);
    }
    carrier.connect(this.envelope(start, Math.max(0.003, attack), tone)).connect(output);
    for (const oscillator of oscillators) {
      oscillator.start(start);
      oscillator.stop(end);
    }
    return end;
  }

  /** Every burst reads the one bed of noise, each from another place and at another speed. */
  private aNoise(output: AudioNode, now: number, burst: Noise): number {
    const { freq, dur, sweep, type = 'lowpass', q = 1, delay = 0, attack = 0.002 } = burst;
    const start = now + delay;
    const playbackRate = 0.8 + 0.4 * Math.random();
    const source = new AudioBufferSourceNode(this.ctx, { buffer: this.synthNoise, loop: true, playbackRate });
    const filter = new BiquadFilterNode(this.ctx, { type, Q: q });
    filter.frequency.setValueAtTime(freq, start);
    if (sweep) filter.frequency.exponentialRampToValueAtTime(Math.max(30, sweep), start + dur);
    source
      .connect(filter)
      .connect(this.envelope(start, Math.max(0.002, attack), burst))
      .connect(output);
    source.start(start, Math.random() * 1.5);
    source.stop(start + dur + TAIL);
    return start + dur + TAIL;
  }

  private envelope(start: number, attack: number, { dur, gain }: Envelope): GainNode {
    const volume = new GainNode(this.ctx, { gain: FLOOR });
    volume.gain.setValueAtTime(FLOOR, start);
    volume.gain.exponentialRampToValueAtTime(gain, start + attack);
    volume.gain.exponentialRampToValueAtTime(FLOOR, start + dur);
    return volume;
  }
}
