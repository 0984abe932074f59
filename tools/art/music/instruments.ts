// Every instrument renders one note: (r, MIDI note, seconds, force 0 to 1). The player mixes them from a cache.

import { drop, grains, hit, type Mode, struck } from '../sounds/kit/blows';
import { bandPass, highPass, lowPass, noise } from '../sounds/kit/filters';
import type { Rng } from '../sounds/kit/rng';
import {
  type Curve,
  envelope,
  layers,
  mix,
  normalize,
  pitchOf,
  SAMPLE_RATE,
  type Sound,
  shape,
  silence,
  TAU,
} from '../sounds/kit/sound';
import { blow, bow, pluck } from './stringsAndWinds';

type Instrument = (r: Rng, note: number, seconds: number, force: number) => Sound;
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
const LUTE: Band[] = [
  [115, 2, 0.4],
  [225, 3, 0.5],
  [430, 3, 0.35],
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
const AH: Band[] = [
  [620, 6, 1],
  [1080, 9, 0.55],
  [2500, 10, 0.22],
  [3100, 10, 0.12],
]; // the open mouth of a choir

function body(strings: Sound, dry: number, bands: readonly Band[]) {
  const out = shape(Float32Array.from(strings), dry);
  for (const [hz, q, gain] of bands) mix(out, bandPass(strings, hz, q), 0, gain);
  return out;
}
const bowedBody = (note: number) => (note < 55 ? CELLO : VIOLIN);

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

function lute(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const string = pluck(r, hz, Math.min(2.4, seconds + 0.9), {
    ring: 2 * (200 / hz) ** 0.4,
    brightRing: 0.4,
    soft: 0.3 - 0.22 * force,
    pick: 0.14,
    scratch: 0.2,
  });
  shape(string, (time) => (time < seconds ? 1 : Math.exp(-(time - seconds) / 0.05)));
  return normalize(mix(normalize(body(string, 1, LUTE)), hit(r, 480, 0.03), 0, 0.12 * force));
}

// ---- bowed
function section(r: Rng, note: number, seconds: number, force: number, vibrato: number) {
  const hz = pitchOf(note);
  const level = held(0.14 + 0.12 * (1 - force), seconds, 0.32);
  const bowed = shape(bow(r, hz, seconds + 0.35, { players: 5, vibrato, tuning: 7, late: 0.05 }), level);
  const soft = lowPass(
    lowPass(bowed, (time) => 600 + (1500 + 2800 * force) * level(time), 0.6),
    5500,
  );
  return normalize(highPass(body(soft, 0.5, bowedBody(note)), hz * 0.7));
}

const strings: Instrument = (...played) => section(...played, 13);
const stillStrings: Instrument = (...played) => section(...played, 0);

function fiddle(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const level = held(0.05, seconds, 0.12);
  const length = seconds + 0.15;
  const string = shape(bow(r, hz, length, { players: 1, vibrato: 16, tuning: 1 }), level);
  const out = body(
    lowPass(string, (time) => 700 + (1500 + 2500 * force) * level(time), 0.6),
    0.45,
    bowedBody(note),
  );
  mix(out, shape(bandPass(noise(r, length), 2400, 0.7), level), 0, 0.02); // rosin
  return normalize(highPass(out, hz * 0.7));
}

function shortStrings(r: Rng, note: number, _seconds: number, force: number) {
  const hz = pitchOf(note);
  const level = (time: number) => (time < 0.012 ? time / 0.012 : Math.exp(-(time - 0.012) / 0.075));
  const section = shape(bow(r, hz, 0.34, { players: 4, vibrato: 0, tuning: 6, late: 0.007 }), level);
  const out = body(
    lowPass(section, (time) => 600 + (2400 + 3600 * force) * level(time)),
    0.5,
    bowedBody(note),
  );
  mix(out, hit(r, 1500, 0.035, { q: 0.8, attack: 0.002 }), 0, 0.25 * force);
  return normalize(highPass(out, hz * 0.7));
}

/** Sung "ah": many voices behind a mouth. A background, never alone in front. */
function choir(r: Rng, note: number, seconds: number, force: number) {
  const hz = pitchOf(note);
  const level = held(0.3, seconds, 0.45);
  const singers = shape(bow(r, hz, seconds + 0.5, { players: 8, vibrato: 22, tuning: 11, late: 0.09 }), level);
  return normalize(highPass(body(lowPass(singers, 1800 + 1600 * force, 0.6), 0.06, AH), hz * 0.7));
}

// ---- blown
function flute(r: Rng, note: number, seconds: number, force: number) {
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

function clarinet(r: Rng, note: number, seconds: number, force: number) {
  // a tube closed at one end: odd partials only
  const hz = pitchOf(note);
  const length = seconds + 0.12;
  const level = held(0.04, seconds, 0.1);
  const breath = shape(bandPass(noise(r, length, 'pink'), hz * 3, 1), (time) => level(time) * 0.06);
  const odd = [0, 1, 0, 0.42, 0, 0.24, 0, 0.12, 0, 0.06, 0, 0.03];
  return normalize(
    mix(
      breath,
      blow(r, hz, length, {
        partials: 11,
        vibrato: 4,
        tremolo: 0.05,
        level,
        bright: (_, loudness) => loudness * (0.6 + 0.4 * force),
        partial: (k, b) => (k % 2 ? odd[k] * b ** ((k - 1) / 3) : 0.035 * b),
      }),
    ),
  );
}

/** Two reeds a little apart, and a hand that shakes on the bellows. */
function reedOrgan(r: Rng, note: number, seconds: number, force: number) {
  const reeds = mix(clarinet(r, note, seconds, force), clarinet(r, note + 12.06, seconds, force), 0, 0.35);
  return normalize(shape(reeds, (time) => 1 + 0.13 * Math.sin(TAU * 5.4 * time)));
}

/** Brass: the louder, the more overtones. Three players of unequal strength; equal ones cancel each other. */
function brass(seconds: number, apart: number, player: () => Sound) {
  const out = silence(seconds);
  for (const [i, gain] of [1, 0.55, 0.4].entries()) mix(out, player(), i * apart, gain);
  return out;
}

export const horn = (r: Rng, note: number, seconds: number, force: number) =>
  normalize(
    lowPass(
      brass(seconds + 0.2, 0.008, () =>
        blow(r, pitchOf(note), seconds + 0.2, {
          partials: 16,
          vibrato: 3,
          level: held(r.range(0.05, 0.07), seconds, 0.16),
          tuning: r.normal() * 5,
          slide: (time) => -35 * Math.exp(-time / 0.03),
          bright: (time, loudness) =>
            (0.5 + 0.3 * force) * (0.65 + 0.35 * loudness) * (1 + 0.25 * Math.exp(-time / 0.12)),
          partial: (k, b) => b ** (k - 1) * (k === 1 ? 0.8 : 1),
        }),
      ),
      2400 + 1600 * force,
    ),
  );

const lowBrass = (r: Rng, note: number, seconds: number, force: number) =>
  normalize(
    lowPass(
      brass(seconds + 0.15, 0.006, () => {
        const breath = held(r.range(0.028, 0.038), seconds, 0.12);
        return blow(r, pitchOf(note), seconds + 0.15, {
          partials: 22,
          vibrato: 2,
          level: (time) => breath(time) * (0.72 + 0.28 * Math.exp(-time / 0.14)),
          tuning: r.normal() * 5,
          slide: (time) => -25 * Math.exp(-time / 0.02),
          bright: (_, loudness) => (0.66 + 0.22 * force) * (0.7 + 0.3 * loudness),
          partial: (k, b) => b ** (k - 1),
        });
      }),
      2600,
    ),
  );

// ---- struck. A skin's modes are no whole multiples: 1, 1.59, 2.14, 2.65 …
const skin = (hz: number, modes: readonly Mode[]) =>
  modes.map(([ratio, decay, gain]): Mode => [hz * ratio, decay, gain]);

/** Struck bars are tuned by hand: `struck` would leave each note up to a sixth of a semitone off. */
function bar(note: number, modes: readonly Mode[]) {
  const out = silence(modes[0][1]);
  for (const [hz, decay, gain] of skin(pitchOf(note), modes)) {
    if (hz > 16000) continue;
    for (let i = 0; i < out.length; i++) {
      const time = i / SAMPLE_RATE;
      out[i] += gain * Math.min(1, time / 0.002) * 10 ** ((-3 * time) / decay) * Math.sin(TAU * hz * time);
    }
  }
  return out;
}

const glassBell: Instrument = (_r, note, _seconds, force) =>
  normalize(
    bar(note, [
      [1, 4, 1],
      [1.002, 3.4, 0.3],
      [2.76, 1.6, 0.16 + 0.14 * force],
      [5.4, 0.6, 0.1 * force],
    ]),
  );

function marimba(r: Rng, note: number, _seconds: number, force: number) {
  const ring = Math.min(1.6, 0.9 * (260 / pitchOf(note)) ** 0.5);
  const wood = bar(note, [
    [1, ring, 1],
    [3.9, 0.3, 0.2 + 0.25 * force],
    [9.2, 0.06, 0.15 * force],
  ]);
  return normalize(mix(wood, hit(r, 900, 0.015), 0, 0.08));
}

function bigDrum(r: Rng, _note: number, _seconds: number, force: number) {
  // ringing longer or lower it would drone under the whole piece
  const hz = 66 * r.around(0.012);
  return normalize(
    layers(
      [0.42, drop(hz * 1.8, hz, 0.5, 0.022)],
      [
        0.62,
        struck(
          r,
          skin(hz, [
            [1.59, 0.36, 0.8],
            [2.14, 0.3, 0.8],
            [2.65, 0.24, 0.7],
            [3.5, 0.2, 0.8],
            [4.6, 0.15, 0.7],
            [6, 0.11, 0.6],
          ]),
          0.0014,
        ),
      ],
      [0.65 * force + 0.2, hit(r, 360, 0.13, { q: 0.6 })],
      [0.5 * force, hit(r, 1700, 0.035, { q: 0.6, attack: 0.0005 })],
    ),
  );
}

function frameDrum(r: Rng, _note: number, _seconds: number, force: number) {
  const hz = 110 * r.around(0.01);
  return normalize(
    layers(
      [0.5, drop(hz * 1.5, hz, 0.38, 0.015)],
      [
        0.45,
        struck(
          r,
          skin(hz, [
            [1.59, 0.25, 1],
            [2.14, 0.2, 0.8],
            [2.9, 0.14, 0.6],
            [4.1, 0.1, 0.4],
          ]),
          0.0012,
        ),
      ],
      [0.55 * force + 0.1, hit(r, 850, 0.07, { q: 0.6, attack: 0.0006 })],
    ),
  );
}

function timpani(r: Rng, note: number) {
  const modes = skin(pitchOf(note), [
    [1, 1.9, 1],
    [1.504, 1.3, 0.7],
    [1.98, 1, 0.45],
    [2.44, 0.7, 0.3],
    [0.85, 0.25, 0.4],
  ]);
  return normalize(mix(struck(r, modes, 0.004), hit(r, 250, 0.06, { q: 0.7, attack: 0.002 }), 0, 0.25));
}

const snare = (r: Rng, note: number, seconds: number, force: number) =>
  normalize(
    layers(
      [0.5, frameDrum(r, note, seconds, force)],
      [0.6, hit(r, 240, 0.07, { q: 3 })],
      [1, hit(r, 3200, 0.17, { q: 0.5 })],
    ),
  );

const woodBlock = (r: Rng) =>
  normalize(
    layers(
      [
        1,
        struck(
          r,
          skin(620 * r.around(0.04), [
            [1, 0.12, 1],
            [2.6, 0.06, 0.5],
            [4.3, 0.03, 0.3],
          ]),
          0.0006,
        ),
      ],
      [0.3, hit(r, 1800, 0.015)],
    ),
  );

const shaker = (r: Rng) =>
  normalize(
    shape(
      bandPass(grains(r, 60, { within: 0.1, length: [0.001, 0.004], hz: [4500, 9000], q: 1 }), 6200, 0.8),
      envelope(0.03, 0, 0.2),
    ),
  );

export const instruments = {
  harp,
  lute,
  strings,
  stillStrings,
  fiddle,
  shortStrings,
  choir,
  flute,
  clarinet,
  reedOrgan,
  horn,
  lowBrass,
  glassBell,
  marimba,
  bigDrum,
  frameDrum,
  timpani,
  snare,
  woodBlock,
  shaker,
} satisfies Record<string, Instrument>;
