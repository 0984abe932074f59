// What is heard of each mount on the move. Footfalls lie modulo the loop's length, and every tone fits it whole.
import { drop, hit } from './kit/blows';
import { bandPass, lowPass, noise } from './kit/filters';
import { closeLoop } from './kit/finish';
import type { Rng } from './kit/rng';
import { curve, type Layer, layers, mix, type Recipe, type Sound, shape, silence, sine, tremble } from './kit/sound';
import { bubbles, cloth, fleshy, leaves, rush, steel, swell } from './pieces';

type Beat = [at: number, force: number];

/** The same beats in each of `strides` equal parts of the loop, every one struck anew. */
function gait(seconds: number, strides: number, beats: Beat[], footfall: () => Sound): Sound {
  const loop = silence(seconds);
  for (let stride = 0; stride < strides; stride++) {
    for (const [at, force] of beats) mix(loop, footfall(), 0.05 + (stride * seconds) / strides + at, force, true);
  }
  return loop;
}

const step = (r: Rng, weight: Layer, touch: Layer, grass = 0.2) => layers(weight, touch, [grass, leaves(r, 0.06)]);
const tack = (r: Rng, seconds: number, times: number) =>
  gait(seconds, times, [[0.13, 1]], () => shape(steel(r, r.range(1800, 2600), 0.1), r.range(0.4, 1)));

const STROKES_A_SECOND = 14;

const stroke = (r: Rng) =>
  layers([0.5, drop(150, 85, 0.05)], [0.9, hit(r, 340 * r.around(0.1), 0.05)], [0.25, hit(r, 2200, 0.04, { q: 0.6 })]);

/** Strokes that come ever faster or slower. */
function strokes(r: Rng, seconds: number, from: number, to: number): Sound {
  const out = silence(seconds + 0.1);
  const rate = curve([0, from], [seconds, to]);
  for (let at = 0; at < seconds; at += 1 / rate(at)) mix(out, stroke(r), at, r.range(0.6, 1));
  return out;
}

const steam = (r: Rng, seconds: number) =>
  rush(r, seconds, curve([0, 2400], [seconds, 1300]), 0.7, swell(seconds, 0.1));

// biome-ignore format: a table
export const mountSounds: Record<string, Recipe> = {
  mount_run_valorsteed: (r) => layers(
    [1, gait(1.2, 2, [[0, 0.7], [0.11, 0.8], [0.23, 1]], () =>
      step(r, [0.8, hit(r, 260 * r.around(0.12), 0.09, { q: 1.4 })], [0.45, hit(r, 850, 0.035, { q: 2 })]))],
    [0.08, tack(r, 1.2, 6)]),
  mount_run_grag_bear: (r) => layers(
    [1, gait(1.4, 2, [[0, 0.8], [0.09, 0.7], [0.33, 1], [0.41, 0.85]], () =>
      step(r, [1, hit(r, 200 * r.around(0.12), 0.16, { attack: 0.008 })], [0.3, fleshy(r)], 0.3))],
    [0.22, gait(1.4, 2, [[0.45, 1]], () => rush(r, 0.22, 520, 2, swell(0.22)))]),
  mount_run_drakemaw_raptor: (r) => gait(1, 2, [[0, 1], [0.25, 0.85]], () =>
    step(r, [0.7, hit(r, 330 * r.around(0.1), 0.06, { q: 1.2 })], [0.6, hit(r, 2600, 0.025, { q: 3 }), 0.012], 0.3)),
  mount_run_thunderstrut_gobbler: (r) => layers(
    [1, gait(1.2, 3, [[0, 1], [0.2, 0.8]], () => step(r, [0.8, hit(r, 420 * r.around(0.1), 0.05)], [0.5, leaves(r, 0.1), 0.02]))],
    [0.25, gait(1.2, 3, [[0.08, 1]], () => cloth(r, 0.2, 900, 1800))]),
  mount_run_shadowjump_toad: (r) => layers(
    [1, gait(1.6, 2, [[0.5, 1]], () => layers([1, fleshy(r, 0.14)], [0.5, hit(r, 1100, 0.06)], [0.2, bubbles(r, 3, 0.1), 0.03]))],
    [0.4, gait(1.6, 2, [[0, 1]], () => rush(r, 0.25, curve([0, 300], [0.25, 800]), 1.5, swell(0.25, 0.2)))]),
  mount_run_stalkglider_snail: (r) => layers(
    [0.7, shape(closeLoop(1.6, (length) => bandPass(noise(r, length, 'pink'), 700, 1.2)), tremble(2 / 1.6, 0.6))],
    [0.6, gait(1.6, 4, [[0.1, 1]], () => bubbles(r, 6, 0.3, [250, 900]))]),
  mount_run_stormfeather_griffin: (r) => layers(
    [1, gait(1.6, 2, [[0, 1]], () => layers([1, rush(r, 0.45, curve([0, 520], [0.45, 220]), 1, swell(0.45, 0.3))], [0.3, cloth(r, 0.3)]))],
    [0.5, gait(1.6, 2, [[0.42, 0.8], [0.54, 1]], () => step(r, [0.8, hit(r, 240, 0.1)], [0.3, hit(r, 2200, 0.02, { q: 3 })]))]),
  mount_run_aether_hover_cycle: (r) => layers(
    [0.5, shape(sine(1.6, 160, 1.6), tremble(5, 0.25))],
    [0.4, shape(sine(1.6, 240, 1.2, 2), tremble(2.5, 0.3))],
    [0.7, closeLoop(1.6, (length) => lowPass(bandPass(noise(r, length, 'pink'), 900, 1), 2400))]),
  mount_run_terrorspark_groundshaker: (r) => gait(22 / STROKES_A_SECOND, 11, [[0, 1], [1 / STROKES_A_SECOND, 0.7]], () => stroke(r)),
  mount_run_terrorspark_groundshaker_start: (r) =>
    layers([0.5, steel(r, 500, 0.15)], [0.3, steam(r, 0.4)], [1, strokes(r, 0.75, 4, STROKES_A_SECOND), 0.1]),
  mount_run_terrorspark_groundshaker_stop: (r) =>
    layers([1, shape(strokes(r, 0.9, STROKES_A_SECOND, 3), curve([0, 1], [1, 0.5]))], [0.35, steam(r, 0.6), 0.8]),
};
