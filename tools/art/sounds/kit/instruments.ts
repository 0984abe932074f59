// What jingles are played on. Every instrument renders one note: (r, MIDI note, seconds, force 0 to 1).

import { drop, hit, type Mode, struck } from './blows';
import { bandPass, highPass, lowPass, noise } from './filters';
import type { Rng } from './rng';
import { type Curve, layers, mix, normalize, pitchOf, type Sound, shape, silence } from './sound';
import { blow, bow, pluck } from './stringsAndWinds';

type Band = [hz: number, q: number, gain: number];

/** Held notes: rise, hold until the note ends, then let go. */
const held =
  (attack: number, seconds: number, release: number): Curve =>
  (time) =>
    time < attack
      ? Math.sin(((Math.PI / 2) * time) / attack) ** 2
      : time < seconds
        ? 1
        : Math.cos((Math.PI / 2) * Math.min(1, (time - seconds) / release)) ** 2;

// ---- wooden bodies: the strings' own sound plus bands [hertz, q, gain] where the wood answers
const HARP: Band[] = [
  [200, 1.4, 0.35],
  [420, 1.5, 0.25],
];
const VIOLIN: Band[] = [
  [285, 3, 0.7],
  [460, 4, 0.8],
  [560, 4, 0.6],
  [1050, 2.5, 0.5],
  [2500, 1.5, 0.22],
];
const CELLO: Band[] = [
  [105, 3, 0.6],
  [190, 4, 0.7],
  [320, 3, 0.6],
  [640, 3, 0.5],
  [1400, 2, 0.3],
];

function body(strings: Sound, dry: number, bands: readonly Band[]) {
  const out = shape(Float32Array.from(strings), dry);
  for (const [hz, q, gain] of bands) mix(out, bandPass(strings, hz, q), 0, gain);
  return out;
}

// ---- plucked. A note ends with its chord: left ringing it would blur the next one.
export function harp(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const string = pluck(r, hz, Math.min(3.2, seconds + 1.6), {
    ring: 3.6 * (200 / hz) ** 0.4,
    brightRing: 0.9,
    soft: 0.5 - 0.22 * force,
    pick: 0.38,
    scratch: 0.05,
  });
  shape(string, (time) => Math.min(1, time / 0.0015) * (time < seconds ? 1 : Math.exp(-(time - seconds) / 0.12)));
  return normalize(body(string, 1, HARP));
}

// ---- bowed
export function strings(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const level = held(0.14 + 0.12 * (1 - force), seconds, 0.32);
  const bowed = shape(bow(r, hz, seconds + 0.35, { players: 5, vibrato: 13, tuning: 7, late: 0.05 }), level);
  const soft = lowPass(
    lowPass(bowed, (time) => 600 + (1500 + 2800 * force) * level(time), 0.6),
    5500,
  );
  return normalize(highPass(body(soft, 0.5, note < 55 ? CELLO : VIOLIN), hz * 0.7));
}

// ---- blown
export function flute(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const length = seconds + 0.12;
  const level = held(r.range(0.055, 0.085), seconds, 0.11);
  const low = Math.min(1, Math.max(0, (82 - note) / 16)); // low notes have more overtones
  const tone = blow(r, hz, length, {
    partials: 7,
    vibrato: 9,
    tremolo: 0.16,
    level,
    slide: (time) => -28 * Math.exp(-time / 0.025),
    bright: (_, loudness) => loudness * (0.75 + 0.4 * force),
    partial: (k, b) =>
      [0, 1, (0.3 + 0.5 * low) * b, (0.2 + 0.2 * low) * b * b, (0.07 + 0.1 * low) * b * b, 0.05 * b ** 3, 0.02, 0.01][
        k
      ],
  });
  const air = noise(r, length, 'pink');
  const breath = silence(length);
  mix(breath, bandPass(air, hz, 5));
  mix(breath, bandPass(air, hz * 2, 4), 0, 0.6);
  mix(breath, highPass(air, 3500), 0, 0.12);
  return normalize(
    mix(
      tone,
      shape(breath, (time) => level(time) * (0.055 + 0.22 * Math.exp(-time / 0.03))),
    ),
  );
}

/** Brass: the louder, the more overtones. */
export function horn(r: Rng, note: number, seconds: number, force: number) {
  const length = seconds + 0.2;
  const horns = silence(length);
  // of unequal strength: equal ones cancel each other
  for (const [i, gain] of [1, 0.55, 0.4].entries()) {
    const player = blow(r, pitchOf(note), length, {
      partials: 16,
      vibrato: 3,
      level: held(r.range(0.05, 0.07), seconds, 0.16),
      tuning: r.normal() * 5,
      slide: (time) => -35 * Math.exp(-time / 0.03),
      bright: (time, loudness) => (0.5 + 0.3 * force) * (0.65 + 0.35 * loudness) * (1 + 0.25 * Math.exp(-time / 0.12)),
      partial: (k, b) => b ** (k - 1) * (k === 1 ? 0.8 : 1),
    });
    mix(horns, player, i * 0.008, gain);
  }
  return normalize(lowPass(horns, 2400 + 1600 * force));
}

// ---- struck. A skin's modes are no whole multiples
const SKIN: Mode[] = [
  [1.59, 0.36, 0.8],
  [2.14, 0.3, 0.8],
  [2.65, 0.24, 0.7],
  [3.5, 0.2, 0.8],
  [4.6, 0.15, 0.7],
  [6, 0.11, 0.6],
];

export function bigDrum(r: Rng, force: number) {
  const hz = 66 * r.around(0.012);
  const modes = SKIN.map(([ratio, decay, gain]): Mode => [hz * ratio, decay, gain]);
  return normalize(
    layers(
      [0.42, drop(hz * 1.8, hz, 0.5, 0.022)],
      [0.62, struck(r, modes, 0.0014)],
      [0.65 * force + 0.2, hit(r, 360, 0.13, { q: 0.6 })],
      [0.5 * force, hit(r, 1700, 0.035, { q: 0.6, attack: 0.0005 })],
    ),
  );
}
