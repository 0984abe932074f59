import { bubble, drop, grains, hit, plate, struck } from './kit/blows';
import { bandPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import { curve, drive, envelope, layers, mix, type Recipe, type Sound, several, shape, silence } from './kit/sound';
import { bubbles, cloth, creak, glide, rush, splash, steel, swell } from './pieces';

/** Heel, then the toe, softer. `sole(force)` makes one contact. */
const step = (r: Rng, sole: (force: number) => Sound, gap = 0.088) => {
  const heel = sole(1);
  const toe = sole(0.55);
  const at = gap * r.around(0.12);
  const out = silence(at + 0.35);
  mix(out, heel);
  return mix(out, toe, at);
};

export const movementSounds: Record<string, Recipe> = {
  foot_grass: (r) =>
    step(
      r,
      (force) => {
        const size = r.around(0.06);
        return layers(
          [0.42 * force, drop(95 * size, 62 * size, 0.1)],
          [0.55 * force, hit(r, 240 * size, 0.09, { q: 0.7, attack: 0.004, colour: 'pink' })],
          [0.4, hit(r, 2300 * size, 0.15, { q: 0.6, attack: 0.022, colour: 'pink' }), 0.004], // blades brushing the shoe
          [
            0.5,
            grains(r, 70, { start: 0.005, within: 0.13, crowd: 1.4, length: [0.002, 0.012], hz: [1200, 6500], q: 1.2 }),
          ],
        );
      },
      0.085,
    ),
  foot_dirt: (r) =>
    step(r, (force) =>
      layers(
        [0.35 * force, drop(110, 75, 0.09)],
        [0.7 * force, hit(r, 300, 0.09, { q: 0.7, attack: 0.003, colour: 'pink' })],
        [
          0.55,
          grains(r, 30, { start: 0.002, within: 0.1, crowd: 1.5, length: [0.003, 0.012], hz: [700, 3500], q: 1.3 }),
        ],
        [0.3 * force, hit(r, 1500, 0.06, { q: 0.6, attack: 0.003 })],
      ),
    ),
  foot_stone: (r) =>
    room(
      step(
        r,
        (force) => {
          // stone doesn't ring
          const size = r.around(0.05);
          return layers(
            [0.5 * force, hit(r, 190 * size, 0.07, { q: 1.2, attack: 0.0015 })],
            [0.7 * force, hit(r, 520 * size, 0.045, { q: 2, attack: 0.0008 })],
            [force, hit(r, 2300 * size, 0.032, { q: 0.9, attack: 0.0004 })],
            [0.2, grains(r, 14, { start: 0.004, within: 0.09, length: [0.002, 0.008], hz: [2500, 7000] })],
          );
        },
        0.09,
      ),
      0.4,
      0.12,
      { tail: 0.15 },
    ),
  foot_wood: (r, take) => {
    const boards = plate(r, { lowest: 128, sides: 0.62, loss: 0.05, count: 18, longest: 0.15 });
    const tread = room(
      step(
        r,
        (force) =>
          layers(
            [0.8 * force, struck(r, boards, force === 1 ? 0.0006 : 0.0012)],
            [0.6 * force, hit(r, 720, 0.05, { attack: 0.0006 })],
            [0.4 * force, hit(r, 210, 0.1, { q: 1.3, attack: 0.002 })],
            [0.5 * force, hit(r, 2400, 0.024, { q: 0.8, attack: 0.0004 })],
          ),
        0.09,
      ),
      0.3,
      0.07,
      { tail: 0.1 },
    );
    return take === 3 ? layers([1, tread], [0.16, creak(r, 0.22, glide(0.22, 70, 130), 620), 0.06]) : tread;
  },
  foot_snow: (r) =>
    step(
      r,
      (force) =>
        layers(
          // the crunch grows while the foot sinks
          [
            0.8 * force,
            grains(r, 110, {
              within: 0.17,
              crowd: 0.8,
              length: [0.003, 0.014],
              hz: [900, 4200],
              q: 2,
              loudness: (time) => 0.3 + 4 * time,
            }),
          ],
          [0.4 * force, hit(r, 260, 0.12, { q: 0.7, attack: 0.01, colour: 'pink' })],
        ),
      0.13,
    ),
  foot_water: (r) =>
    step(
      r,
      (force) => {
        const closing = (time: number) => 500 + 1500 * Math.exp(-time / 0.05);
        const spray = bandPass(bandPass(noise(r, 0.3, 'pink'), closing, 0.8), closing, 0.8);
        const drops = several(12, () => [
          r.range(0.05, 0.2),
          bubble(r.logRange(350, 1600), r.range(3, 9), r.range(0.02, 0.05)),
          r.range(0.02, 0.2),
        ]);
        return layers([0.7 * force, shape(spray, envelope(0.006, 0.01, 0.2))], ...drops);
      },
      0.11,
    ),

  move_jump: (r) =>
    layers(
      [0.6, hit(r, 340, 0.06, { q: 0.8, attack: 0.003, colour: 'pink' })],
      [0.35, grains(r, 24, { within: 0.07, length: [0.003, 0.012], hz: [1500, 6000] })], // grit under the toes
      [0.7, cloth(r, 0.22 * r.around(0.12), 480, 1100), 0.01],
      [0.3, rush(r, 0.16, 1150 * r.around(0.15), 2.5, swell(0.16, 0.25)), 0.02], // a breath
    ),
  move_land: (r) =>
    layers(
      [0.22, drop(80, 45, 0.14, 0.03)],
      [0.9, drive(hit(r, 290 * r.around(0.1), 0.13, { q: 0.7, attack: 0.003, colour: 'pink' }), 2)],
      [0.45, grains(r, 40, { within: 0.12, crowd: 1.8, length: [0.003, 0.012], hz: [700, 4000] })],
      ...several(3, () => [r.range(0.08, 0.16), steel(r, r.range(1300, 2100), 0.06), r.range(0.03, 0.14)]), // gear
    ),
  move_splash: (r) => layers([1, splash(r, 0.75, 25)], [0.4, hit(r, 220, 0.14, { attack: 0.004 })]),
  move_swim: (r) =>
    layers(
      [0.8, rush(r, 0.6, curve([0, 320], [0.25, 900 * r.around(0.15)], [0.6, 420]), 0.9, swell(0.6))],
      [0.35, bubbles(r, 16, 0.42, [300, 1300]), 0.14],
      [1.3, grains(r, 220, { within: 0.3, length: [0.004, 0.016], hz: [1500, 6000] }), 0.16],
    ),
};
