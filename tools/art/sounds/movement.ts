import { bubble, hit, plate, struck, thump } from './kit/blows';
import { bandPass, highPass, lowPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  type Curve,
  curve,
  envelope,
  type Layer,
  layers,
  type Recipe,
  type Sound,
  several,
  shape,
  wobble,
} from './kit/sound';
import { cloth, creak, crumble, foliage, glide, rush, splash, steel, swell } from './pieces';

/**
 * The shoe brushes the ground, the heel takes the weight, the sole rolls, the toe lands softer and pushes off. `shoe`
 * makes one contact; `ground` is what lies under it, and works for as long as there is weight on it.
 */
const step = (
  r: Rng,
  shoe: (force: number) => Sound,
  ground: (weight: Curve, seconds: number) => Layer[],
  { roll = 0.065, seconds = 0.3, hum = 0.3, softest = 0.3, loudest = 0.7 } = {},
) => {
  const heelAt = 0.03 * r.around(0.4);
  const toeAt = heelAt + roll * r.around(0.25);
  const toe = r.range(softest, loudest);
  const lasting = seconds * r.around(0.15);
  const weight = curve(
    [0, 0],
    [heelAt, 0.3],
    [heelAt + 0.025, 1],
    [toeAt, 0.6],
    [toeAt + 0.03, toe + 0.2],
    [lasting * 0.7, 0.2],
    [lasting, 0],
  );
  return layers(
    [1, shoe(1), heelAt],
    [toe, shoe(toe), toeAt],
    [hum * r.around(0.3), rush(r, lasting, 90, 0.5, weight)], // what carries the walker hums as long as it does
    [0.3 * r.around(0.3), crumble(r, swell(0.24, 0.4), 0.24, 6000, 1600, 0.4), 0.01], // the sole drags a little
    [0.35 * r.around(0.3), cloth(r, 0.3 * r.around(0.15), 480, 1100)],
    ...ground(weight, lasting),
  );
};

/** A leather sole; `octaves` from 125 Hz. */
const sole = (r: Rng, octaves: number[], decay: number, attack: number, keep?: number) => {
  const size = r.around(0.12);
  return thump(r, 125 * size, octaves, decay * r.around(0.15), attack, keep);
};

/** Water that is moved and closes again. */
function stirred(r: Rng, seconds: number, weight: Curve): Sound {
  const lap = wobble(r, seconds, 9);
  return layers(
    [0.7, shape(highPass(lowPass(noise(r, seconds, 'brown'), 700), 170), weight)],
    [
      0.5,
      rush(
        r,
        seconds,
        (time) => 600 + 1100 * lap(time),
        0.8,
        (time) => weight(time) * (0.3 + 0.7 * lap(time)),
      ),
    ],
    [0.2, rush(r, seconds, 2600, 0.4, (time) => weight(time) ** 2)],
    ...several(Math.round(seconds * 25), (): Layer => {
      const at = r.next() * seconds;
      return [0.2 * weight(at) * r.next(), bubble(r.logRange(300, 1100), r.range(12, 40), 0.04), at];
    }),
  );
}

export const movementSounds: Record<string, Recipe> = {
  foot_grass: (r) =>
    step(
      r,
      () => sole(r, [-1, 0, -4, -14], 0.12, 0.01),
      (weight, seconds) => [
        [0.5, crumble(r, weight, seconds, 9000, 450, 0.5)],
        [0.9 * r.around(0.3), foliage(r, seconds * 1.4, 0.25)], // blades bend under the shoe, and spring up behind it
      ],
      { seconds: 0.32 },
    ),
  foot_dirt: (r) =>
    step(
      r,
      () => sole(r, [-3, 0, 0, -10], 0.1, 0.006),
      (weight, seconds) => [
        [0.5, crumble(r, weight, seconds, 6000, 800, 0.4)],
        [0.4 * r.around(0.3), crumble(r, weight, seconds, 2500, 3000, 0.5)],
      ],
    ),
  foot_stone: (r) =>
    room(
      step(
        r,
        () => sole(r, [-7, -1, 0, -6, -13, -18], 0.1, 0.005),
        (weight, seconds) => [
          [0.55 * r.around(0.3), crumble(r, weight, seconds, 6000, 800, 0.4)],
          [0.35 * r.around(0.3), crumble(r, weight, seconds, 2500, 2800, 0.5)],
        ],
        { roll: 0.075 },
      ),
      0.4,
      0.05,
      { tail: 0.12 },
    ),
  foot_wood: (r, take) => {
    const boards = plate(r, { lowest: 105, sides: 0.62, loss: 0.06, count: 12, longest: 0.2 });
    const tread = room(
      step(
        r,
        (force) =>
          layers(
            [1, sole(r, [-2, 0, -1, -8, -14, -14, -17], 0.12, 0.002, 0.9)],
            [0.5 * force, struck(r, boards, 0.003)],
          ),
        (weight, seconds) => [[0.08, crumble(r, weight, seconds, 5000, 900, 0.4)]],
        { roll: 0.07, seconds: 0.22, softest: 0.12, loudest: 0.4 },
      ),
      0.3,
      0.05,
      { tail: 0.1 },
    );
    return take === 3 ? layers([1, tread], [0.1, creak(r, 0.22, glide(0.22, 70, 130), 420), 0.06]) : tread;
  },
  foot_snow: (r) =>
    step(
      r,
      () => sole(r, [0, -3, -8], 0.12, 0.015),
      (weight, seconds) => [
        [2.2, crumble(r, weight, seconds, 9000, 1800, 0.25)],
        [1.3, crumble(r, weight, seconds, 3000, 5000, 0.4)],
      ],
      { roll: 0.08, seconds: 0.26, hum: 0.15 },
    ),
  foot_water: (r) =>
    step(
      r,
      (force) => {
        const closing = (time: number) => 350 + 2600 * Math.exp(-time / 0.05);
        const spray = bandPass(noise(r, 0.36, 'pink'), closing, 0.5);
        return layers(
          [1, sole(r, [-4, 0, -2, -6], 0.12, 0.008)],
          [0.7, shape(spray, envelope(0.012, 0.015, 0.34 * r.around(0.2)))],
          ...several(force === 1 ? 4 : 3, () => [
            r.range(0.05, 0.2),
            bubble(r.logRange(300, 900), r.range(3, 9), r.range(0.03, 0.06)),
            r.range(0.02, 0.14),
          ]),
        );
      },
      (weight, seconds) => [[0.2, crumble(r, weight, seconds, 3000, 4200, 0.5)]],
      { roll: 0.1, seconds: 0.36, hum: 0.15 },
    ),

  move_jump: (r) =>
    layers(
      [1, sole(r, [-4, 0, -3, -12], 0.08, 0.006), 0.03],
      [0.35, crumble(r, swell(0.24, 0.4), 0.24, 6000, 1600, 0.4)], // the toes push off
      [0.5, cloth(r, 0.3 * r.around(0.12), 480, 1100), 0.01],
      [0.3, rush(r, 0.16, 1150 * r.around(0.15), 2.5, swell(0.16, 0.25)), 0.02], // a breath
      [0.3, rush(r, 0.26, 90, 0.5, swell(0.26, 0.3))],
    ),
  /** A step with both feet and the whole weight. */
  move_land: (r) =>
    layers(
      [
        1,
        step(
          r,
          () => sole(r, [-3, 0, -2, -11], 0.12, 0.006),
          (weight, seconds) => [[0.5, crumble(r, weight, seconds, 7000, 900, 0.4)]],
          { roll: 0.06, seconds: 0.36, softest: 0.6, loudest: 0.9 },
        ),
      ],
      ...several(3, () => [r.range(0.03, 0.06), steel(r, r.range(1300, 2100), 0.06), r.range(0.06, 0.17)]), // gear
    ),
  move_splash: (r) => layers([1, splash(r, 0.75, 25)], [0.4, hit(r, 220, 0.14, { attack: 0.004 })]),
  /** The arm pulls, water closes behind it and drips from it. */
  move_swim: (r) => {
    const seconds = 0.65 * r.around(0.15);
    const pull = rush(r, seconds, curve([0, 320], [0.25, 800 * r.around(0.2)], [0.6, 380]), 0.8, swell(seconds, 0.35));
    return layers([0.6, pull], [1, stirred(r, seconds, swell(seconds, 0.45)), 0.03]);
  },
};
