// The works of rifts, one lock of steel, and the four notes of the drowned rite.

import { arpeggio, jingle } from '../music/jingle';
import { drop, grains, hit } from './kit/blows';
import { bandPass, lowPass, noise } from './kit/filters';
import { closeLoop } from './kit/finish';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  curve,
  drive,
  envelope,
  type Layer,
  layers,
  pitchOf,
  type Recipe,
  reversed,
  several,
  shape,
  sine,
  tremble,
} from './kit/sound';
import { bone, creak, embers, glide, rush, shards, shimmer, steel, swell } from './pieces';

const inStone = (sound: Float32Array, wet = 0.2) => room(sound, 1.6, wet, { tail: 0.9, size: 1.2 });

const stoneOn = (r: Rng, force = 1) =>
  layers(
    [force, hit(r, 120 * r.around(0.15), 0.12, { q: 0.9 })],
    [0.5 * force, hit(r, 620 * r.around(0.2), 0.04, { q: 1.2 })],
  );

/** One lever in a lock: a pin of steel, no longer than a breath. */
const pin = (r: Rng, hz: number, ring = 0.05) =>
  layers([0.8, steel(r, hz, ring)], [0.5, hit(r, hz * 1.6, 0.01, { attack: 0.0003 })]);
const scrape = (r: Rng, seconds: number, from: number, to: number) =>
  layers(
    [0.7, rush(r, seconds, glide(seconds, from, to), 5, swell(seconds, 0.6))],
    [0.3, grains(r, seconds * 90, { within: seconds, length: [0.002, 0.006], hz: [2600, 6000], q: 4 })],
  );
const PIN = 1250;

const lock: Record<string, Recipe> = {
  lockpick_begin: (r) => layers([0.8, scrape(r, 0.22, 2200, 3600)], [0.6, pin(r, PIN), 0.2]),
  lockpick_advanced: (r, take) =>
    layers([1, pin(r, PIN * 1.122 ** take)], [0.25, jingle(r, 'harp', [79 + [0, 2, 5, 7][take], 0, 0.3])]),
  lockpick_bind: (r) => layers([0.8, pin(r, PIN * 0.6, 0.03)], [0.7, creak(r, 0.24, glide(0.24, 60, 24), 900), 0.02]),
  lockpick_slip: (r) => layers([0.8, scrape(r, 0.16, 3800, 1500)], [0.5, pin(r, PIN * 0.75), 0.13]),
  lockpick_fail: (r) =>
    layers(
      [1, steel(r, 2300, 0.05)],
      [0.9, hit(r, 3000, 0.02, { attack: 0.0002 })],
      [0.5, steel(r, 3400, 0.12), 0.07],
      [0.4, steel(r, 2900, 0.08), 0.19],
    ),
  lockpick_retry: (r) => layers(...several(3, (i): Layer => [0.7 - 0.12 * i, pin(r, PIN * 0.89 ** i), i * 0.07])),
  lockpick_trap: (r) =>
    layers(
      [0.7, pin(r, 800)],
      [
        0.9,
        shape(
          sine(0.5, curve([0, 300], [0.04, 520], [0.5, 470])),
          (time) => Math.exp(-9 * time) * (0.6 + 0.4 * Math.sin(130 * time)),
        ),
        0.02,
      ],
      [0.6, hit(r, 340, 0.08), 0.03],
    ),
  lockpick_success: (r) =>
    layers(
      [0.8, scrape(r, 0.14, 1200, 2200)],
      [1, layers([1, hit(r, 240, 0.09)], [0.8, steel(r, 420, 0.14)]), 0.15],
      [0.35, jingle(r, 'harp', [84, 0, 0.6]), 0.2],
    ),
  lockpick_page_cleared: (r) => layers([0.7, jingle(r, 'glassBell', [79, 0, 0.9])], [0.5, pin(r, PIN * 1.3), 0.01]),
  lockpick_bonus: (r) => jingle(r, 'glassBell', ...arpeggio([79, 84, 88], 0.08, 0.9)),
  lockpick_end: (r) => layers([0.7, scrape(r, 0.16, 3000, 1600)], [0.6, pin(r, PIN * 0.7, 0.04), 0.14]),
};

/** Each shrine has a voice: metal, wax and flame, breath, bone. All are of one chord, so that a rite is a tune. */
const rite: Record<string, Recipe> = {
  rite_bell: (r) => inStone(jingle(r, 'towerBell', [69, 0, 1.6])),
  rite_candle: (r) => inStone(layers([0.8, jingle(r, 'harp', [72, 0, 1.1, 0.7])], [0.3, embers(r, 0.5)])),
  rite_reed: (r) => inStone(jingle(r, 'flute', [76, 0, 0.8, 0.7])),
  rite_skull: (r) =>
    inStone(layers([1, bone(r)], [0.8, bone(r), 0.07], [0.7, shape(sine(0.8, pitchOf(57)), envelope(0.004, 0, 0.8))])),
};

const rift: Record<string, Recipe> = {
  rift_portal_drone: (r) =>
    layers(
      ...[110, 110.5, 164.75, 220.25].map(
        (hz, i): Layer => [0.4 - 0.07 * i, shape(sine(4, hz), tremble(0.5 + 0.25 * i, 0.5))],
      ),
      [0.3, closeLoop(4, (length) => bandPass(noise(r, length, 'pink'), 640, 7))],
    ),
  rift_boulder_roll: (r) =>
    layers(
      [0.8, closeLoop(2, (length) => bandPass(noise(r, length, 'brown'), 70, 1.2))],
      [0.6, grains(r, 150, { within: 2, length: [0.006, 0.03], hz: [240, 1500], q: 2, wrap: true })],
      [
        0.3,
        shape(
          closeLoop(2, (length) => lowPass(noise(r, length, 'pink'), 380)),
          tremble(2, 0.7),
        ),
      ],
    ),
  rift_ice_glide: (r) =>
    layers(
      [0.8, closeLoop(2, (length) => bandPass(bandPass(noise(r, length, 'pink'), 2400, 2.4), 2400, 2.4))],
      [0.3, grains(r, 70, { within: 2, length: [0.002, 0.008], hz: [3000, 8000], q: 6, wrap: true })],
    ),
  rift_portal_spawn: (r) =>
    inStone(
      layers(
        [0.9, drive(rush(r, 0.7, glide(0.7, 260, 3200), 2.5, swell(0.7, 0.85)), 3)],
        [0.8, drop(160, 42, 0.7), 0.62],
        [0.4, shimmer(r, 1.1), 0.66],
        [0.5, shards(r, 7, 0.4), 0.62],
      ),
    ),
  rift_portal_enter: (r) =>
    inStone(
      layers(
        [0.9, reversed(rush(r, 0.55, glide(0.55, 300, 2400), 1.4, swell(0.55, 0.25)))],
        [0.7, shape(sine(0.6, glide(0.6, 520, 90)), swell(0.6, 0.5)), 0.1],
      ),
    ),
  rift_boulder_impact: (r) =>
    inStone(
      layers(
        [1, drop(110, 46, 0.3)],
        [0.8, stoneOn(r)],
        [0.5, stoneOn(r, 0.7), 0.09],
        [0.35, grains(r, 40, { within: 0.5, crowd: 1.7, length: [0.006, 0.02], hz: [400, 2600], q: 3 }), 0.04],
      ),
    ),
  rift_gate_grind: (r) =>
    inStone(
      layers(
        [0.8, rush(r, 1.5, 240, 1.4, swell(1.5, 0.4))],
        [0.7, creak(r, 1.5, curve([0, 18], [0.8, 34], [1.5, 20]), 330)],
        [0.3, grains(r, 150, { within: 1.5, length: [0.004, 0.014], hz: [900, 3600], q: 3 })],
        [0.9, stoneOn(r), 1.45],
      ),
    ),
  rift_ice_start: (r) =>
    layers([0.8, rush(r, 0.28, glide(0.28, 1200, 3000), 2, swell(0.28, 0.7))], [0.3, hit(r, 2100, 0.03)]),
  rift_ice_stop: (r) =>
    layers(
      [0.9, rush(r, 0.34, glide(0.34, 3000, 900), 1.8, swell(0.34, 0.2))],
      [0.7, hit(r, 300, 0.07), 0.26],
      [0.3, shards(r, 4, 0.12), 0.26],
    ),
  rift_lava_tick: (r) =>
    layers([0.8, rush(r, 0.26, glide(0.26, 5200, 2600), 0.8, envelope(0.006, 0.02, 0.25))], [0.5, embers(r, 0.24)]),
};

export const depthSounds: Record<string, Recipe> = { ...lock, ...rite, ...rift };
