// Sounds without an end. Single events lie modulo the length, and every tone fits it a whole number of times.

import { bubble, grains, hit, struck } from './kit/blows';
import { bandPass, highPass, lowPass, noise } from './kit/filters';
import { closeLoop, secondRound } from './kit/finish';
import type { Rng } from './kit/rng';
import { hall, room } from './kit/rooms';
import {
  type Curve,
  curve,
  type Layer,
  layers,
  mix,
  normalize,
  type Recipe,
  reversed,
  SAMPLE_RATE,
  type Sound,
  type Span,
  shape,
  silence,
  sine,
  TAU,
  tremble,
  wobble,
} from './kit/sound';
import { creak, flame, glide, leaves, outdoors, rush, steel, swell, whispers } from './pieces';

type Bird = 'tit' | 'thrush' | 'finch' | 'sparrow' | 'dove';
type Chirp = [start: number, seconds: number, pitch: Curve, gain: number];

/** Bird calls: gliding sines with a trace of the octave. */
const calls: Record<Bird, (r: Rng) => Chirp[]> = {
  tit: (r) =>
    Array.from({ length: r.int(3, 5) }, (_, i): Chirp[] => [
      [i * 0.36, 0.11, (time) => 4300 + 300 * Math.sin(time * 30), 0.6],
      [i * 0.36 + 0.14, 0.15, (time) => 3250 - 500 * time, 0.7],
    ]).flat(),
  thrush: (r) => {
    const home = r.range(1700, 2100);
    let at = 0;
    return Array.from({ length: r.int(4, 6) }, () => {
      const seconds = r.range(0.12, 0.32);
      const from = home * [1, 1.125, 1.25, 1.5, 1.35][r.int(0, 4)];
      const to = from * r.range(0.82, 1.25);
      const trill = r.range(0, 90);
      const start = at;
      at += seconds + r.range(0.02, 0.09);
      return [start, seconds, (time) => from + ((to - from) * time) / seconds + trill * Math.sin(TAU * 24 * time), 0.7];
    });
  },
  finch: () => {
    let at = 0;
    const chips = Array.from({ length: 14 }, (_, i): Chirp => {
      const seconds = 0.055 + i * 0.002;
      const hz = 5200 * 0.962 ** i;
      const start = at;
      at += seconds + 0.022;
      return [start, seconds, (time) => hz * (1.25 - (0.5 * time) / seconds), 0.35 + i * 0.025];
    });
    return [...chips, [at, 0.16, (time) => 2600 + 1600 * Math.sin((Math.PI * time) / 0.16), 0.8]];
  },
  sparrow: (r) => {
    let at = 0;
    return Array.from({ length: r.int(3, 7) }, () => {
      const seconds = r.range(0.05, 0.09);
      const hz = r.range(3300, 4200);
      const start = at;
      at += r.range(0.16, 0.4);
      return [start, seconds, (time) => hz * (1 + 0.35 * Math.sin((Math.PI * time) / seconds)), 0.5];
    });
  },
  dove: () =>
    [
      [0, 0.22, 470],
      [0.3, 0.5, 520],
      [0.86, 0.24, 465],
      [1.2, 0.24, 460],
    ].map(([at, seconds, hz]) => [at, seconds, (time) => hz * (1 + 0.05 * Math.sin((Math.PI * time) / seconds)), 0.45]),
};

function birdCall(r: Rng, kind: Bird) {
  const out = silence(2.8);
  for (const [at, seconds, pitch, gain] of calls[kind](r)) {
    const note = silence(seconds);
    let turns = 0;
    for (let i = 0; i < note.length; i++) {
      const time = i / SAMPLE_RATE;
      turns += pitch(time) / SAMPLE_RATE;
      note[i] =
        (Math.sin(TAU * turns) + 0.06 * Math.sin(2 * TAU * turns)) * Math.sin(Math.PI * (time / seconds) ** 0.7) ** 1.3;
    }
    mix(out, note, at, gain);
  }
  return out;
}

/** [kind, second, distance 0 to 2]: near birds are dry and bright, far ones dull and in the echo of the valley. */
const morning: [Bird, number, number][] = [
  ['thrush', 0.4, 0],
  ['tit', 3.1, 1],
  ['dove', 1.6, 2],
  ['sparrow', 5.3, 0],
  ['finch', 6.9, 1],
  ['thrush', 8.8, 2],
  ['tit', 9.7, 2],
  ['sparrow', 11.2, 1],
  ['dove', 10.4, 2],
  ['thrush', 12.6, 1],
  ['finch', 14.3, 2],
];

/** Adds events to a bed, each at a random moment. */
function scatter(r: Rng, bed: Sound, count: number, gain: Span, make: () => Sound): Sound {
  for (let i = 0; i < count; i++)
    mix(bed, normalize(make()), (r.next() * bed.length) / SAMPLE_RATE, r.range(...gain), true);
  return bed;
}

/** Bands of air [gain, pitch when calm, pitch in a gust, q] that one gust drives. */
function windBed(r: Rng, seconds: number, gustsPerSecond: number, bands: [number, number, number, number][]): Sound {
  const gust = wobble(r, seconds, gustsPerSecond, true);
  const force = (time: number) => gust(time % seconds);
  return normalize(
    closeLoop(seconds, (length) =>
      layers(
        ...bands.map(
          ([gain, calm, strong, q]): Layer => [
            gain,
            shape(
              bandPass(noise(r, length, 'pink'), (time) => calm + (strong - calm) * force(time), q),
              (time) => 0.3 + 0.7 * force(time),
            ),
          ],
        ),
      ),
    ),
  );
}

const inHall = (loop: Sound, decay: number, wet: number) =>
  secondRound(loop, (twice) => room(twice, decay, wet, { tail: 0, size: 1.2, before: 0.03 }));

const CAST_SECONDS = 2;
/** A held tone, in whole hertz: it comes round to where it began. */
const held = (hz: number, bend: number | Curve = 0, ratio = 1) => {
  const tone = sine(CAST_SECONDS, hz, bend, ratio);
  // Each begins at another point of its wave; all rising from zero together would make a peak at the joint.
  return tone.map((_, i) => tone[(i + hz) % tone.length]);
};
const steadyAir = (r: Rng, hz: number, q: number) =>
  closeLoop(CAST_SECONDS, (length) => bandPass(noise(r, length, 'pink'), hz, q));
const sprinkle = (r: Rng, count: number, length: Span, hz: Span, q: number) =>
  grains(r, count, { within: CAST_SECONDS, length, hz, q, wrap: true });

export const loopSounds: Record<string, Recipe> = {
  amb_wind_vale: (r) => {
    const seconds = 10;
    const gust = wobble(r, seconds, 0.7, true);
    const wind = (time: number) => gust(time % seconds); // one gust drives all
    const bed = closeLoop(seconds, (length) =>
      layers(
        [
          0.5,
          shape(
            bandPass(noise(r, length, 'pink'), (time) => 260 + 260 * wind(time), 0.7),
            (time) => 0.35 + 0.65 * wind(time),
          ),
        ],
        [
          0.32,
          shape(
            bandPass(noise(r, length, 'pink'), (time) => 1500 + 1700 * wind(time), 0.5),
            (time) => 0.12 + wind(time) ** 2,
          ),
        ],
      ),
    );
    const rustle = grains(r, 1500, {
      within: seconds,
      length: [0.004, 0.02],
      hz: [1800, 6500],
      q: 1,
      loudness: wind,
      wrap: true,
    });
    return mix(bed, normalize(rustle), 0, 0.12);
  },
  amb_birds: (r) => {
    const round = 16; // seconds
    const near = silence(3 * round);
    const echo = silence(3 * round);
    // Each round is sung anew: a short loop would soon be known by heart.
    for (const begins of [0, round, 2 * round]) {
      for (const [kind, second, distance] of morning) {
        let call = birdCall(r, kind);
        const at = begins + second + r.range(0, 3);
        if (distance) call = lowPass(call, [0, 5500, 3200][distance]);
        mix(near, call, at, [0.5, 0.26, 0.1][distance], true);
        mix(echo, call, at, [0.05, 0.09, 0.1][distance], true);
      }
    }
    const valley = secondRound(echo, (twice) => {
      const [left, right] = hall(twice, twice, { decay: 1.1, size: 1.1, before: 0.03, damping: 0.5 });
      return mix(left, right);
    });
    return mix(near, valley, 0, 0.35);
  },
  amb_campfire: (r) => {
    // crackle comes in clusters; spread evenly it drowns in the bed
    const seconds = 8;
    const fire = normalize(
      closeLoop(seconds, (length) => flame(r, length, 0.6)),
      0.16,
    );
    for (let cluster = 0; cluster < 26; cluster++) {
      const at = r.next() * seconds;
      const within = r.range(0.08, 0.5);
      const count = r.int(3, 12);
      const gain = r.logRange(0.05, 0.2);
      mix(
        fire,
        normalize(grains(r, count, { within, length: [0.0008, 0.007], hz: [900, 7500], q: 1.4 })),
        at,
        gain,
        true,
      );
    }
    for (let pop = 0; pop < 10; pop++) {
      const at = r.next() * seconds;
      const gain = r.range(0.12, 0.26);
      const size = r.range(0.8, 1.3);
      const log = struck(
        r,
        [
          [620 * size, 0.018, 1],
          [1480 * size, 0.012, 0.9],
          [3300 * size, 0.007, 0.7],
        ],
        0.0001,
      );
      mix(fire, layers([0.7, log], [1, hit(r, 2200, 0.014, { q: 0.6, attack: 0.0002 })]), at, gain, true);
    }
    return fire;
  },
  cast_fire: (r) => {
    const seconds = 2;
    const fire = normalize(
      closeLoop(seconds, (length) => flame(r, length, 1.5, { floor: 0.75 })),
      0.6,
    );
    return mix(
      fire,
      normalize(grains(r, 50, { within: seconds, length: [0.001, 0.006], hz: [1200, 8000], q: 1.6, wrap: true })),
      0,
      0.25,
    );
  },

  cast_frost: (r) =>
    layers(
      ...[1175, 1763, 2726, 3520].map(
        (hz, i): Layer => [0.2 / (1 + i * 0.4), shape(steadyAir(r, hz, 70), tremble(7 + i * 2, 0.6))],
      ),
      [0.16, steadyAir(r, 6000, 1.2)],
      [0.14, steadyAir(r, 520, 2)],
      [0.2, sprinkle(r, 46, [0.02, 0.07], [2500, 7500], 25)],
    ),
  cast_holy: (r) =>
    layers(
      ...[262, 392, 523, 784].flatMap((hz, i): Layer[] => [
        [0.3 / (1 + i * 0.3), held(hz, 0.5)],
        [0.07, held(hz + 1 + i)],
      ]),
      [0.22, steadyAir(r, 1568, 25)],
      [0.2, sprinkle(r, 60, [0.06, 0.15], [3000, 7000], 40)],
    ),
  cast_shadow: (r) =>
    layers(
      [0.16, held(110, 2.2)],
      [0.13, held(117, 1.8)],
      [0.1, held(165, 1.2)],
      [0.3, steadyAir(r, 300, 2)],
      [0.6, closeLoop(CAST_SECONDS, (length) => reversed(whispers(r, length)))],
    ),
  cast_arcane: (r) =>
    layers(
      [
        0.4,
        shape(
          held(330, (time) => 1.2 + 0.7 * Math.sin(TAU * time), 2),
          tremble(6, 0.55),
        ),
      ],
      [
        0.3,
        shape(
          held(495, (time) => 1.2 - 0.7 * Math.sin(TAU * time), 2),
          (time) => tremble(6, 0.55)(time + 1 / 12),
        ),
      ],
      [0.25, steadyAir(r, 1980, 9)],
      [0.14, sprinkle(r, 36, [0.03, 0.1], [2500, 6000], 35)],
    ),
  cast_nature: (r) =>
    layers(
      [0.16, held(196, 0.9)],
      [0.12, held(294, 0.7)],
      [0.5, shape(steadyAir(r, 620, 5), tremble(14, 0.8))],
      [0.5, sprinkle(r, 420, [0.004, 0.02], [1400, 6000], 1.1)],
    ),
  cast_lightning_bolt: (r) => {
    const jump = wobble(r, CAST_SECONDS, 28, true);
    const saw = silence(CAST_SECONDS).map((_, i) => (((i * 100) / SAMPLE_RATE) % 1) * 2 - 1);
    const buzz = secondRound(saw, (twice) => bandPass(twice, (time) => 1300 + 1400 * jump(time % CAST_SECONDS), 2.5));
    return layers([0.7, buzz], [0.07, held(100, 2)], [0.7, sprinkle(r, 70, [0.002, 0.02], [1500, 8000], 1)]);
  },

  amb_wind_marsh: (r) => {
    // low and damp, with reeds and a frog or two
    const bed = windBed(r, 12, 0.45, [
      [0.7, 190, 330, 1.1],
      [0.22, 520, 700, 7],
      [0.1, 2400, 3600, 0.8],
    ]);
    scatter(r, bed, 7, [0.04, 0.1], () => leaves(r, 0.9));
    return scatter(r, bed, 6, [0.08, 0.2], () => creak(r, r.range(0.16, 0.3), () => 48, r.range(420, 640)));
  },
  amb_wind_peaks: (r) =>
    windBed(r, 14, 0.8, [
      [0.5, 240, 520, 0.8],
      [0.45, 620, 1050, 16],
      [0.25, 930, 1640, 20],
      [0.16, 2200, 4200, 0.7],
    ]),
  amb_snow: (r) =>
    scatter(
      r,
      windBed(r, 10, 0.5, [
        [0.6, 300, 480, 0.7],
        [0.25, 3200, 5200, 0.6],
      ]),
      8,
      [0.04, 0.1],
      () => grains(r, 200, { within: 1.2, length: [0.001, 0.003], hz: [5000, 10000], loudness: swell(1.2) }),
    ),
  amb_water: (r) => {
    const seconds = 8;
    const wave = wobble(r, seconds, 1.1, true);
    const lap = (time: number) => wave(time % seconds);
    const bed = closeLoop(seconds, (length) =>
      layers(
        [0.6, shape(highPass(lowPass(noise(r, length, 'brown'), 500), 170), (time) => 0.3 + 0.7 * lap(time))],
        [
          0.35,
          rush(
            r,
            length,
            (time) => 600 + 1100 * lap(time),
            0.8,
            (time) => 0.1 + lap(time) ** 3,
          ),
        ],
      ),
    );
    return scatter(r, bed, 60, [0.03, 0.14], () => bubble(r.logRange(300, 900), r.range(12, 40), 0.04));
  },
  amb_rain: (r) => {
    const bed = layers(
      [0.3, closeLoop(8, (length) => bandPass(noise(r, length, 'pink'), 1500, 0.35))],
      [0.6, grains(r, 2500, { within: 8, length: [0.001, 0.005], hz: [2000, 9000], wrap: true })],
    );
    return scatter(r, bed, 22, [0.1, 0.3], () => hit(r, r.logRange(600, 1400), 0.025, { q: 3 }));
  },
  amb_forge: (r) => {
    const bed = layers(
      [0.1, closeLoop(10, (length) => flame(r, length, 0.8, { floor: 0.6 }))],
      [0.09, grains(r, 260, { within: 10, length: [0.001, 0.006], hz: [1500, 9000], wrap: true })],
    );
    for (let breath = 0; breath < 4; breath++)
      mix(
        bed,
        normalize(rush(r, 1.7, curve([0, 260], [0.7, 620], [1.7, 300]), 0.9, swell(1.7))),
        0.4 + breath * 2.5,
        0.2,
        true,
      );
    for (const [at, force] of [
      [1.3, 0.5],
      [1.78, 0.3],
      [6.2, 0.5],
      [6.66, 0.34],
    ]) {
      mix(bed, normalize(outdoors(lowPass(steel(r, 880, 0.55), 5200), 0.2)), at, force, true);
    }
    return bed;
  },
  amb_dungeon: (r) => {
    // Few drops that come round soon are heard as a tune.
    const seconds = 36;
    const drips = scatter(r, silence(seconds), 12, [0.25, 0.5], () => bubble(r.logRange(900, 1900), 14, 0.05));
    mix(drips, normalize(lowPass(creak(r, 1.3, glide(1.3, 16, 30), 210), 900)), 6.5, 0.22, true);
    return layers(
      [0.035, sine(seconds, 55)],
      [0.03, sine(seconds, 82.5, 0.8)],
      [0.015, sine(seconds, 82.75)],
      [
        0.3,
        windBed(r, seconds, 0.3, [
          [1, 190, 280, 1.6],
          [0.3, 430, 520, 6],
        ]),
      ],
      [0.6, inHall(drips, 2.6, 0.5)],
    );
  },
};
