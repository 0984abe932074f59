import { bandPass, highPass, lowPass } from './filters';
import type { Rng } from './rng';
import { type Curve, SAMPLE_RATE, silence, TAU } from './sound';

interface Utterance {
  pitch: Curve;
  loudness: Curve;
  jaw: Curve;
  tract: number;
  rough: number;
  breath: number;
  snarl: number;
  jitter: number;
  /** Where the tongue leaves room: 1 is "eh", 0.85 an open "ah", 0.7 "oh". */
  tongue?: number;
}

/**
 * Throat and mouth of a creature. Curves over time: `pitch`, `loudness`, `jaw` (0 closed to 1.2 wide).
 * Numbers: `tract` (length of the throat, 1 = a man), `rough` 0 to 1, `breath` 0 to 1.6, `snarl` 0 to 0.5, `jitter`.
 */
export function voice(
  r: Rng,
  seconds: number,
  { pitch, loudness, jaw, tract, rough, breath, snarl, jitter, tongue = 1 }: Utterance,
) {
  const throat = silence(seconds);
  const air = silence(seconds);
  let drift = 0;
  for (let i = 0, pulse = 0; i < throat.length; pulse++) {
    const time = i / SAMPLE_RATE;
    const odd = pulse % 2 === 1; // every second pulse late and weak: that is a growl
    drift = drift * 0.8 + r.normal() * 0.2;
    const uneven = 1 + drift * jitter + (odd ? 0.06 : -0.06) * rough + r.normal() * 0.05 * rough;
    const period = SAMPLE_RATE / (pitch(time) * uneven);
    const force = loudness(time) * (odd ? 1 - rough * 0.55 : 1) * r.around(0.06 + rough * 0.3);
    for (let j = 0; j < period && i + j < throat.length; j++) {
      const u = j / (0.62 * period);
      const open = u < 1 ? Math.sin(Math.PI * u) : 0;
      // the vocal folds open gently and snap shut; the snap carries the overtones
      const flow =
        u < 0.7 ? 0.35 * Math.sin((Math.PI * u) / 0.7) : u < 1 ? -(Math.sin((Math.PI * (u - 0.7)) / 0.6) ** 1.5) : 0;
      throat[i + j] = force * (flow + breath * r.range(-1, 1) * (0.09 + 0.5 * open));
      air[i + j] = force * r.range(-1, 1) * Math.max(open, 0.12);
    }
    i += Math.max(8, Math.round(period));
  }
  // five resonances of a tube closed at one end; the jaw moves the first two
  const first = 515 / tract;
  const widths = [90, 110, 170, 250, 350];
  let sound = throat;
  widths.forEach((width, k) => {
    const hz = first * (2 * k + 1);
    const q = hz / (width * tract ** -0.5 * (1.3 + 0.3 * rough));
    const moved: Curve | number =
      k === 0 ? (t) => hz * (0.65 + 0.7 * jaw(t)) : k === 1 ? (t) => hz * tongue * (0.88 + 0.24 * jaw(t)) : hz;
    sound = lowPass(sound, moved, q);
  });
  // lips radiate high tones better than low ones: without this every animal sounds muffled
  const keep = Math.exp((-TAU * 900) / SAMPLE_RATE);
  const teeth = bandPass(air, first * 8, 0.9);
  let last = 0;
  let radiated = 0;
  for (let i = 0; i < sound.length; i++) {
    radiated = keep * (radiated + sound[i] - last);
    last = sound[i];
    sound[i] = radiated + snarl * teeth[i];
  }
  return highPass(sound, 60);
}
