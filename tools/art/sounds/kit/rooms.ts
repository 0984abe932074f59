import { SAMPLE_RATE, type Sound, TAU } from './sound';

interface Hall {
  decay: number;
  size?: number;
  before?: number;
  damping?: number;
  lowCut?: number;
}

const ECHOES = [1153, 1327, 1559, 1801, 2053, 2311, 2593, 2879]; // samples; primes to each other, so that no pitch rings

/** Eight delay lines feeding each other. Gives only the echo, [left, right]; lows stay out, or it booms. */
export function hall(
  left: Sound,
  right: Sound,
  { decay, size = 1, before = 0.02, damping = 0.35, lowCut = 200 }: Hall,
): [Sound, Sound] {
  const lengths = ECHOES.map((length) => Math.round(length * size));
  const lines = lengths.map((length) => new Float32Array(length));
  const keep = lengths.map((length) => 10 ** ((-3 * length) / SAMPLE_RATE / decay));
  const place = new Int32Array(8);
  const state = new Float64Array(8);
  const delay = Math.round(before * SAMPLE_RATE);
  const outLeft = new Float32Array(left.length);
  const outRight = new Float32Array(left.length);
  const cut = 1 - Math.exp((-TAU * lowCut) / SAMPLE_RATE);
  let lowLeft = 0;
  let lowRight = 0;
  for (let i = 0; i < left.length; i++) {
    let inLeft = i >= delay ? left[i - delay] : 0;
    let inRight = i >= delay ? right[i - delay] : 0;
    lowLeft += (inLeft - lowLeft) * cut;
    inLeft -= lowLeft;
    lowRight += (inRight - lowRight) * cut;
    inRight -= lowRight;
    let sum = 0;
    for (let k = 0; k < 8; k++) {
      state[k] += (lines[k][place[k]] * keep[k] - state[k]) * (1 - damping);
      sum += state[k];
    }
    for (let k = 0; k < 8; k++) {
      lines[k][place[k]] = state[k] - sum / 4 + (k & 1 ? inRight : inLeft) * (k & 2 ? -1 : 1);
      if (++place[k] === lengths[k]) place[k] = 0;
    }
    outLeft[i] = state[0] - state[2] + state[4] - state[6];
    outRight[i] = state[1] - state[3] + state[5] - state[7];
  }
  return [outLeft, outRight];
}

/** A sound in a room: `wet` = share of the echo, `tail` = seconds added for it to fade. */
export function room(
  sound: Sound,
  decay: number,
  wet: number,
  { tail = decay * 0.8, size = 0.35, before = 0.004 } = {},
): Sound {
  const out = new Float32Array(sound.length + Math.ceil(tail * SAMPLE_RATE));
  out.set(sound);
  const [left, right] = hall(out, out, { decay, size, before, damping: 0.4, lowCut: 150 });
  for (let i = 0; i < out.length; i++) out[i] += ((left[i] + right[i]) / 2) * wet;
  return out;
}
