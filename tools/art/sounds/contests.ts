// Duels, bouts and the Fiesta: horns and drums in the open air, in the key of the interface.

import { arpeggio, jingle, type Tone } from '../music/jingle';
import { grains, hit } from './kit/blows';
import type { Rng } from './kit/rng';
import { envelope, type Layer, layers, type Recipe, several } from './kit/sound';
import { blade, glide, outdoors, rush, shimmer, steel, swell, wood } from './pieces';

const G3 = 55;
const C4 = 60;
const E4 = 64;
const G4 = 67;
const C5 = 72;
const E5 = 76;
const G5 = 79;
const C6 = 84;
const E6 = 88;

const fanfare = (r: Rng, ...tones: Tone[]): Layer => [0.8, jingle(r, 'highBrass', ...tones)];
const chimes = (r: Rng, gap: number, notes: number[], at = 0): Layer => [
  0.7,
  jingle(r, 'glassBell', ...arpeggio(notes, gap, 0.7)),
  at,
];
const drum = (r: Rng, force = 1) => jingle(r, 'bigDrum', [0, 0, 0.8, force]);
const crowd = (r: Rng, seconds: number) =>
  grains(r, seconds * 260, {
    within: seconds,
    length: [0.02, 0.09],
    hz: [350, 1500],
    q: 3,
    loudness: swell(seconds, 0.3),
  });

/** The four weights of a shout: each strikes harder than the last, and climbs a step further. */
const shout =
  (weight: number): Recipe =>
  (r) =>
    outdoors(
      layers(
        [0.5 + 0.15 * weight, drum(r, 0.6 + 0.13 * weight)],
        chimes(r, 0.07, [G5, C6, E6, E6 + 3].slice(0, weight + 1)),
        ...(weight > 1 ? [fanfare(r, [C5, 0.02, 0.3 + 0.1 * weight])] : []),
        [0.1 * weight, crowd(r, 0.9), 0.05],
      ),
    );

export const contestSounds: Record<string, Recipe> = {
  ui_duel_challenge: (r) => outdoors(layers([0.5, blade(r, 980)], fanfare(r, [G4, 0.08, 0.16], [C5, 0.26, 0.55]))),
  ui_duel_countdown: (r) => outdoors(layers([0.9, wood(r, 260)], [0.5, drum(r, 0.5)])),
  ui_duel_start: (r) =>
    outdoors(layers([1, drum(r)], [0.5, blade(r, 1180), 0.02], fanfare(r, [C5, 0.02, 0.5], [G4, 0.02, 0.5]))),
  ui_duel_end: (r) =>
    outdoors(layers([0.8, drum(r, 0.7)], fanfare(r, [C5, 0.05, 0.2], [G4, 0.27, 0.2], [C4, 0.49, 0.7]))),
  ui_arena_loss: (r) =>
    outdoors(
      layers(
        [0.7, drum(r, 0.6)],
        [
          0.7,
          jingle(
            r,
            'strings',
            ...[E5, C5, G4, E4].map((note, i): Tone => [note - 12, i * 0.3, i < 3 ? 0.3 : 0.8, 0.6]),
          ),
        ],
        [0.4, jingle(r, 'horn', [G3, 0, 0.9, 0.4]), 0.9],
      ),
    ),
  ui_cosmetic_unlock: (r) =>
    outdoors(
      layers([0.35, rush(r, 0.35, glide(0.35, 900, 4200), 2, swell(0.35, 0.8))], chimes(r, 0.08, [G5, C6, E6], 0.25), [
        0.5,
        shimmer(r, 1.1),
        0.25,
      ]),
    ),

  ui_fiesta_word_0: shout(0),
  ui_fiesta_word_1: shout(1),
  ui_fiesta_word_2: shout(2),
  ui_fiesta_word_3: shout(3),
  ui_fiesta_score_mine: (r) => outdoors(layers(chimes(r, 0.07, [C6, E6]), [0.2, crowd(r, 0.6)])),
  ui_fiesta_score_other: (r) => outdoors(layers(chimes(r, 0.09, [E5, C5]), [0.4, hit(r, 150, 0.15)])),
  ui_fiesta_wave: (r) =>
    outdoors(
      layers(
        ...several(3, (i) => [0.6 + 0.2 * i, drum(r, 0.6 + 0.2 * i), i * 0.16]),
        fanfare(r, [G4, 0.34, 0.18], [C5, 0.52, 0.6]),
      ),
    ),
  ui_fiesta_augment: (r) => outdoors(layers([0.5, shimmer(r, 0.7)], chimes(r, 0.09, [C5, G5, E6]))),
  ui_fiesta_down: (r) =>
    outdoors(
      layers(
        [1, drum(r, 0.9)],
        [0.5, steel(r, 240, 0.5)],
        [0.5, rush(r, 0.5, glide(0.5, 1800, 250), 1.5, envelope(0.01, 0, 0.45)), 0.03],
      ),
    ),
  ui_fiesta_revive: (r) =>
    outdoors(
      layers(
        [0.5, rush(r, 0.45, glide(0.45, 300, 2600), 1.5, swell(0.45, 0.85))],
        fanfare(r, [C5, 0.36, 0.4]),
        chimes(r, 0.06, [G5, C6], 0.38),
      ),
    ),
};
