import { hit, plate, stirred, struck, thump } from './kit/blows';
import { bandPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import { type Curve, curve, envelope, type Layer, layers, type Recipe, type Sound, several, shape } from './kit/sound';
import { cloth, creak, crumble, foliage, glide, rush, splash, steel, swell } from './pieces';

/** How a foot comes down. At a run three steps a second are heard: were they one, it would be a machine gun. */
interface Gait {
  /** Loudness of the heel and of the ball. */
  heel: number;
  ball: number;
  /** Seconds from one to the other. */
  roll: number;
  /** How much the sole drags, and from when. */
  drag: number;
  dragAt: number;
  /** How much of the ground is moved. */
  ground: number;
  /** How hard the sole meets it: higher is lighter and brighter. */
  hard: number;
}

/** A take each: rolled, even, on the ball, scuffed, on the heel. */
// biome-ignore format: a table
const gaits: readonly Gait[] = [
  { heel: 1, ball: 0.5, roll: 0.075, drag: 0.35, dragAt: 0.01, ground: 1, hard: 1 },
  { heel: 0.6, ball: 0.8, roll: 0.095, drag: 0.6, dragAt: 0.08, ground: 0.9, hard: 1.1 },
  { heel: 0.35, ball: 1, roll: 0.085, drag: 0.35, dragAt: 0.01, ground: 1.2, hard: 1.05 },
  { heel: 0.75, ball: 0.35, roll: 0.11, drag: 0.9, dragAt: 0, ground: 1.4, hard: 0.95 },
  { heel: 1, ball: 0.3, roll: 0.12, drag: 0.35, dragAt: 0.12, ground: 0.9, hard: 0.92 },
];
const gaitOf = (take: number) => gaits[take % gaits.length];

/**
 * The shoe brushes the ground, the heel takes the weight, the sole rolls, the toe lands softer and pushes off. `shoe`
 * makes one contact; `ground` is what lies under it, and works for as long as there is weight on it.
 */
const step = (
  r: Rng,
  { heel, ball, roll, drag, dragAt, ground: moved, hard }: Gait,
  shoe: (hard: number, force: number) => Sound,
  ground: (weight: Curve, seconds: number) => Layer[],
  { slower = 1, seconds = 0.3, hum = 0.3, toe = 1 } = {},
) => {
  const heelAt = 0.03 * r.around(0.4);
  const toeAt = heelAt + roll * slower * r.around(0.15);
  const second = ball * toe * r.around(0.2);
  const lasting = seconds * r.around(0.15);
  const weight = curve(
    [0, 0],
    [heelAt, 0.3 * heel],
    [heelAt + 0.025, heel],
    [toeAt, 0.6 * Math.max(heel, second)],
    [toeAt + 0.03, second + 0.2],
    [lasting * 0.7, 0.2],
    [lasting, 0],
  );
  return layers(
    [heel, shoe(hard, heel), heelAt],
    [second, shoe(hard, second), toeAt],
    [hum * r.around(0.3), rush(r, lasting, 90, 0.5, weight)], // what carries the walker hums as long as it does
    [drag * r.around(0.3), crumble(r, swell(0.24, 0.4), 0.24, 6000, 1600, 0.4), dragAt], // the sole over the ground
    [0.35 * r.around(0.3), cloth(r, 0.3 * r.around(0.15), 480, 1100)],
    ...ground(weight, lasting).map(([gain, sound, at]): Layer => [gain * moved, sound, at]),
  );
};

/** A leather sole; `octaves` from 125 Hz. */
const sole = (r: Rng, hard: number, octaves: number[], decay: number, attack: number, keep?: number) => {
  const size = hard * r.around(0.12);
  return thump(r, 125 * size, octaves, decay * r.around(0.15), attack, keep);
};

export const movementSounds: Record<string, Recipe> = {
  foot_grass: (r, take) =>
    step(
      r,
      gaitOf(take),
      (hard) => sole(r, hard, [-1, 0, -4, -14], 0.12, 0.01),
      (weight, seconds) => [
        [0.5, crumble(r, weight, seconds, 9000, 450, 0.5)],
        [0.9 * r.around(0.3), foliage(r, seconds * 1.4, 0.25)], // blades bend under the shoe, and spring up behind it
      ],
      { seconds: 0.32 },
    ),
  foot_dirt: (r, take) =>
    step(
      r,
      gaitOf(take),
      (hard) => sole(r, hard, [-3, 0, 0, -10], 0.1, 0.006),
      (weight, seconds) => [
        [0.5, crumble(r, weight, seconds, 6000, 800, 0.4)],
        [0.4 * r.around(0.3), crumble(r, weight, seconds, 2500, 3000, 0.5)],
      ],
    ),
  foot_stone: (r, take) =>
    room(
      step(
        r,
        gaitOf(take),
        (hard) => sole(r, hard, [-7, -1, 0, -6, -13, -18], 0.1, 0.005),
        (weight, seconds) => [
          [0.55 * r.around(0.3), crumble(r, weight, seconds, 6000, 800, 0.4)],
          [0.35 * r.around(0.3), crumble(r, weight, seconds, 2500, 2800, 0.5)],
        ],
        { slower: 1.15 },
      ),
      0.4,
      0.05,
      { tail: 0.12 },
    ),
  foot_wood: (r, take) => {
    const boards = plate(r, { lowest: 105 * r.around(0.15), sides: 0.62, loss: 0.06, count: 12, longest: 0.2 });
    const tread = room(
      step(
        r,
        gaitOf(take),
        (hard, force) =>
          layers(
            [1, sole(r, hard, [-2, 0, -1, -8, -14, -14, -17], 0.12, 0.002, 0.9)],
            [0.4 * force, struck(r, boards, 0.004)],
          ),
        (weight, seconds) => [[0.08, crumble(r, weight, seconds, 5000, 900, 0.4)]],
        { seconds: 0.26, toe: 0.8 },
      ),
      0.3,
      0.05,
      { tail: 0.1 },
    );
    return take === 3 ? layers([1, tread], [0.1, creak(r, 0.22, glide(0.22, 70, 130), 420), 0.06]) : tread;
  },
  foot_snow: (r, take) =>
    step(
      r,
      gaitOf(take),
      (hard) => sole(r, hard, [0, -3, -8], 0.12, 0.015),
      (weight, seconds) => [
        [2.2, crumble(r, weight, seconds, 9000, 1800, 0.25)],
        [1.3, crumble(r, weight, seconds, 3000, 5000, 0.4)],
      ],
      { slower: 1.25, seconds: 0.26, hum: 0.15 },
    ),
  foot_water: (r, take) =>
    step(
      r,
      gaitOf(take),
      (hard) => {
        const closing = envelope(0.012, 0.015, 0.34 * r.around(0.2));
        const falling = (time: number) => 350 + 2600 * Math.exp(-time / 0.05);
        return layers(
          [1, sole(r, hard, [-4, 0, -2, -6], 0.12, 0.008)],
          [0.7, shape(bandPass(noise(r, 0.36, 'pink'), falling, 0.5), closing)],
          [0.2, stirred(r, 0.3, closing, 7000, [450, 9000]), 0.006],
        );
      },
      (weight, seconds) => [[0.2, crumble(r, weight, seconds, 3000, 4200, 0.5)]],
      { slower: 1.5, seconds: 0.36, hum: 0.15 },
    ),

  move_jump: (r) =>
    layers(
      [1, sole(r, 1, [-4, 0, -3, -12], 0.08, 0.006), 0.03],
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
          {
            heel: r.range(0.6, 1),
            ball: r.range(0.6, 1),
            roll: r.range(0.03, 0.11), // one foot, and the other
            drag: r.range(0.2, 0.7),
            dragAt: r.range(0, 0.1),
            ground: r.range(0.7, 1.3),
            hard: r.around(0.12),
          },
          (hard) => sole(r, hard, [-3, 0, -2, -11], 0.12, 0.006),
          (weight, seconds) => [[0.5, crumble(r, weight, seconds, 7000, 900, 0.4)]],
          { seconds: 0.36 },
        ),
      ],
      ...several(3, () => [r.range(0.03, 0.06), steel(r, r.range(1300, 2100), 0.06), r.range(0.06, 0.17)]), // gear
    ),
  move_splash: (r) => layers([1, splash(r, 0.75, 25)], [0.4, hit(r, 220, 0.14, { attack: 0.004 })]),
  /** The arm pulls, water closes behind it and drips from it. */
  move_swim: (r) => {
    const seconds = 0.65 * r.around(0.2);
    const pull = swell(seconds, r.range(0.2, 0.6));
    const drips = curve([0, 0], [seconds * 0.5, 0], [seconds * 0.7, 1], [seconds, 0]);
    return layers(
      [1, stirred(r, seconds, pull, 7000, [400, 9000])],
      [0.15, rush(r, seconds, curve([0, 400], [0.25, 900 * r.around(0.2)], [0.6, 400]), 0.6, pull)],
      [0.3, rush(r, seconds, 4000, 0.3, pull)],
      [0.5, stirred(r, seconds, drips, 60, [700, 3000])],
    );
  },
};
