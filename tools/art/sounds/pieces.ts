// What several sounds share.

import { bubble, cracks, grains, hit, type Mode, plate, stirred, struck } from './kit/blows';
import { bandPass, highPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  type Curve,
  curve,
  drive,
  envelope,
  type Layer,
  layers,
  SAMPLE_RATE,
  type Sound,
  type Span,
  several,
  shape,
  silence,
  wobble,
} from './kit/sound';

type Strip = [hz: number, gain: number, q: number];

/** Noise through a band that follows the speed of the blade; two filters in a row, or it is mere hiss. */
export function swing(r: Rng, seconds: number, strips: Strip[], air: number) {
  const fastest = r.range(0.52, 0.6);
  const speed = (time: number) => {
    const u = time / seconds;
    if (u >= 1) return 0;
    return u < fastest
      ? Math.sin(((Math.PI / 2) * u) / fastest) ** 1.5
      : Math.cos(((Math.PI / 2) * (u - fastest)) / (1 - fastest));
  };
  const strip = ([hz, gain, q]: Strip): Layer => {
    const top = hz * r.around(0.05);
    const pitch = (time: number) => 60 + top * speed(time);
    const rush = bandPass(bandPass(noise(r, seconds, 'pink'), pitch, q), pitch, q);
    return [gain * 0.6, shape(rush, (time) => speed(time) ** 4)];
  };
  return layers(
    ...strips.map(strip),
    [0.7, shape(bandPass(noise(r, seconds, 'brown'), 150, 0.4), (time) => speed(time) ** 3)], // the arm pushes air aside
    [air, shape(highPass(noise(r, seconds, 'pink'), 2500), (time) => speed(time) ** 5)],
  );
}

/** Burning: two flickers drive a rumble, a flutter and a little hiss. Short loops need a high `floor`, or they pump. */
export function flame(r: Rng, seconds: number, size: number, { closed = false, floor = 0.3 } = {}) {
  const slow = wobble(r, seconds, 9, closed);
  const quick = wobble(r, seconds, 23, closed);
  const level = (time: number) => floor + (1.2 - floor) * slow(time) * (0.5 + 0.5 * quick(time));
  return layers(
    [0.3 * size, shape(bandPass(noise(r, seconds, 'brown'), 150, 0.5), level)],
    [
      0.6,
      shape(
        bandPass(noise(r, seconds, 'pink'), (time) => 420 + 500 * slow(time), 0.6),
        (time) => level(time) ** 1.6,
      ),
    ],
    [0.07, shape(highPass(noise(r, seconds, 'pink'), 3000), (time) => 0.5 + 0.5 * quick(time))],
  );
}

/** Steel that slides along something: hiss, in which the blade's own tones are heard. */
export const scrape = (r: Rng, seconds: number, level: Curve) => {
  const hiss = shape(noise(r, seconds + 0.05), level);
  const tones = several(18, (i) => [r.range(0.3, 1), bandPass(hiss, 2600 * 1.1 ** i * r.around(0.04), 90)]);
  return layers([0.5, bandPass(hiss, 5500, 0.4)], [1, layers(...tones)]);
};

/** One coin: a small disc whose modes come in pairs, because no coin is quite round. */
export function coin(r: Rng) {
  const hz = r.range(4800, 7600);
  const modes = [
    [1, 1, 0.12],
    [1.73, 0.6, 0.09],
    [2.33, 0.7, 0.06],
    [3.4, 0.3, 0.04],
  ].flatMap(([ratio, gain, decay]) =>
    [-1, 1].map((side): Mode => [hz * ratio * (1 + side * r.range(0.001, 0.004)), decay * r.range(0.7, 1.2), gain]),
  );
  return layers([0.45, struck(r, modes, 0.00005)], [0.15, hit(r, 7000, 0.012, { q: 0.6, attack: 0.0003 })]);
}

/** Blade on blade: a steel bar rings in pairs of tones, which beat against each other. */
export const blade = (r: Rng, hz: number) =>
  struck(
    r,
    [
      [1, 0.55, 0.5],
      [2.76, 0.4, 1],
      [5.4, 0.26, 0.9],
      [8.93, 0.16, 0.6],
    ].flatMap(([ratio, decay, gain]) => [-1, 1].map((side): Mode => [hz * ratio * (1 + side * 0.0025), decay, gain])),
    0.00006,
  );

export const bone = (r: Rng) =>
  struck(
    r,
    [
      [1150, 0.03, 0.8],
      [1900, 0.022, 1],
      [3100, 0.015, 0.7],
      [4600, 0.01, 0.4],
    ].map(([hz, decay, gain]) => [hz * r.around(0.2), decay, gain]),
    0.00015,
  );

export const fleshy = (r: Rng, decay = 0.09) => drive(hit(r, 330, decay, { q: 0.8 }), 3);

/** Noise held in a narrow, moving band. */
export const rush = (r: Rng, seconds: number, hz: number | Curve, q: number, level: Curve) =>
  shape(bandPass(bandPass(noise(r, seconds, 'pink'), hz, q), hz, q), level);

/** Rises to `top`, a share of its length, and falls again. */
export const swell = (seconds: number, top = 0.4): Curve => {
  const line = curve([0, 0], [seconds * top, 1], [seconds, 0]);
  return (time) => Math.sin((Math.PI / 2) * line(time)) ** 2;
};

export const glide =
  (seconds: number, from: number, to: number): Curve =>
  (time) =>
    from * (to / from) ** Math.min(1, time / seconds);

export const cloth = (r: Rng, seconds: number, from = 700, to = 1300) =>
  layers(
    [0.7, rush(r, seconds, glide(seconds, from, to), 0.7, swell(seconds, 0.35))],
    [
      0.3,
      grains(r, seconds * 160, {
        within: seconds,
        length: [0.004, 0.016],
        hz: [900, 4000],
        q: 1,
        loudness: swell(seconds, 0.35),
      }),
    ],
  );

export const leaves = (r: Rng, seconds: number) =>
  grains(r, seconds * 400, {
    within: seconds,
    length: [0.004, 0.02],
    hz: [1400, 6500],
    q: 1.1,
    loudness: swell(seconds, 0.25),
  });

/** What gives way in many small pieces, `rate` of them a second and most of them about `hz`: earth, snow, stalks. */
export function crumble(r: Rng, weight: Curve, seconds: number, rate: number, hz: number, q: number) {
  const pitch = hz * r.around(0.15);
  const pieces = cracks(r, seconds, (time) => rate * weight(time));
  return shape(bandPass(bandPass(pieces, pitch, q), pitch, q), weight);
}

/** A hand among leaves and stalks: they rub all the time, and some snap. */
export function foliage(r: Rng, seconds: number, top: number) {
  const hand = swell(seconds, top);
  const stir = wobble(r, seconds, 16);
  const weight = (time: number) => hand(time) * (0.35 + 0.65 * stir(time));
  return layers(
    [1, crumble(r, weight, seconds, 9000, 4500, 0.3)],
    [0.5, crumble(r, weight, seconds, 2500, 900, 0.4)],
    [0.7, crumble(r, weight, seconds, 120, 3500, 0.6)],
  );
}

export const wood = (r: Rng, lowest = 220) =>
  layers(
    [0.8, struck(r, plate(r, { lowest, sides: 0.62, loss: 0.05, count: 20, longest: 0.09 }), 0.0004)],
    [0.7, hit(r, lowest * 4, 0.035, { q: 0.8, attack: 0.0005 })],
  );

export const steel = (r: Rng, lowest: number, longest: number) =>
  struck(r, plate(r, { lowest, sides: 0.73, loss: 0.0016, count: 36, longest, tilt: 0.5 }), 0.0001);

export const glass = (r: Rng, hz: number, decay: number) =>
  struck(
    r,
    [
      [hz, decay, 1],
      [hz * 2.32, decay * 0.6, 0.6],
      [hz * 4.25, decay * 0.35, 0.35],
    ],
    0.00008,
  );

/** Ice or glass falling apart: big shards first, small ones after. */
export const shards = (r: Rng, count: number, within: number) =>
  layers(
    ...several(count, (i) => {
      const late = i / count;
      return [
        r.range(0.3, 1) * (1 - 0.75 * late),
        glass(r, r.logRange(1300, 3200) * (1 + late), r.range(0.06, 0.22)),
        within * late ** 1.7,
      ];
    }),
  );

/** Points of light. */
export const shimmer = (r: Rng, seconds: number) =>
  grains(r, seconds * 45, {
    within: seconds,
    length: [0.05, 0.14],
    hz: [3000, 8000],
    q: 40,
    loudness: swell(seconds, 0.3),
  });

export const embers = (r: Rng, seconds: number) =>
  grains(r, seconds * 60, { within: seconds, crowd: 1.6, length: [0.001, 0.008], hz: [1200, 9000], q: 2 });

export const bubbles = (r: Rng, count: number, within: number, [low, high]: Span = [350, 1600]) =>
  layers(
    ...several(count, () => [
      r.range(0.3, 1),
      bubble(r.logRange(low, high), r.range(3, 9), r.range(0.02, 0.06)),
      within * r.next() ** 1.3,
    ]),
  );

export const splash = (r: Rng, seconds: number, count: number) => {
  const closing = envelope(0.008, 0.02, seconds);
  return layers(
    [0.5, rush(r, seconds, glide(seconds * 0.7, 1200, 250), 0.7, closing)],
    [0.8, stirred(r, seconds, closing, 9000, [350, 9000])],
    [0.35, hit(r, 3800, seconds * 0.8, { q: 0.6, attack: 0.02, colour: 'pink' })],
    [0.25, bubbles(r, count, seconds), 0.03],
  );
};

/** Something that sticks and slips, `rate` times a second: wood, rope, ice. */
export function creak(r: Rng, seconds: number, rate: Curve, hz: number): Sound {
  const slips = silence(seconds);
  for (let at = 0; at < seconds; at += r.around(0.12) / rate(at)) slips[Math.floor(at * SAMPLE_RATE)] = r.range(0.5, 1);
  return shape(
    layers(...[1, 1.7, 2.9].map((ratio): Layer => [1 / ratio, bandPass(slips, hz * ratio, 9)])),
    swell(seconds, 0.6),
  );
}

/** Breath through a mouth that keeps changing its shape. */
export function whispers(r: Rng, seconds: number): Sound {
  const mouth = wobble(r, seconds, 7);
  const syllables = wobble(r, seconds, 9);
  return layers(
    [
      0.7,
      rush(
        r,
        seconds,
        (time) => 700 + 900 * mouth(time),
        3,
        (time) => syllables(time) ** 2,
      ),
    ],
    [
      0.35,
      rush(
        r,
        seconds,
        (time) => 3400 - 1200 * mouth(time),
        3,
        (time) => (1 - syllables(time)) ** 3,
      ),
    ],
  );
}

/** Under the open sky: a short, thin answer from the land. */
export const outdoors = (sound: Sound, wet = 0.09) => room(sound, 0.9, wet, { tail: 0.45, size: 0.8, before: 0.012 });
