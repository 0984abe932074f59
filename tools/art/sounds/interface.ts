// Dry and short. Every note is of the C major pentatonic, so that cues which overlap never clash, and lies between
// C5 and E6: an octave lower the music would cover it.

import { arpeggio, jingle, type Tone } from '../music/jingle';
import { bubble, grains, hit, plate, struck, thump } from './kit/blows';
import { lowPass } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  curve,
  envelope,
  type Layer,
  layers,
  pitchOf,
  type Recipe,
  type Sound,
  type Span,
  several,
  shape,
  tremble,
  wobble,
} from './kit/sound';
import { voice } from './kit/voice';
import {
  blade,
  bone,
  bubbles,
  cloth,
  coin,
  creak,
  crumble,
  foliage,
  glass,
  glide,
  leaves,
  rush,
  scrape,
  shards,
  shimmer,
  splash,
  steel,
  swell,
  swing,
  wood,
} from './pieces';

const C5 = 72;
const E5 = 76;
const G5 = 79;
const A5 = 81;
const C6 = 84;
const E6 = 88;

const plucked = (r: Rng, notes: number[], gap: number, ring: number) =>
  jingle(r, 'harp', ...arpeggio(notes, gap, ring));
const chimed = (r: Rng, notes: number[], gap: number) => jingle(r, 'glassBell', ...arpeggio(notes, gap, 0.9));
/** A chord under the bells, from C4 up. */
const warmth = (r: Rng, seconds: number) =>
  jingle(r, 'strings', ...[60, 67, 72].map((note): Tone => [note, 0, seconds, 0.55]));
const chamber = (sound: Sound) => room(sound, 1.1, 0.1, { tail: 0.3, size: 0.9 });

/** It rubs in folds, now here, now there. */
const leather = (r: Rng, seconds: number) => {
  const hand = swell(seconds, 0.4);
  const folds = wobble(r, seconds, 24);
  return crumble(r, (time) => hand(time) * (0.1 + 0.9 * folds(time) ** 2), seconds, 7000, 480, 0.35);
};
const buckle = (r: Rng) => steel(r, r.range(1500, 1900), 0.07);
const pat = (r: Rng) => hit(r, 330, 0.08, { q: 0.8, attack: 0.002, colour: 'pink' });
const slide = (r: Rng, from: number, to: number) => rush(r, 0.26, glide(0.26, from, to), 4, swell(0.26, 0.7));
/** A piece that comes down and bounces, each time sooner and softer. */
const tumble = (r: Rng, hz: number, octaves: number[], decay: number) => {
  const first = r.range(0.05, 0.11);
  return layers(
    ...several(5, (i): Layer => [0.5 ** i, thump(r, hz * r.around(0.1), octaves, decay), first * (2 - 2 * 0.5 ** i)]),
  );
};
const debris = (r: Rng, count: number, within: number, [low, high]: Span) =>
  layers(
    ...several(count, (): Layer => {
      const late = r.next() ** 1.5;
      return [r.range(0.1, 1) * (1 - 0.8 * late), tumble(r, r.logRange(low, high), [0, -2, -7], 0.045), within * late];
    }),
  );
const pickOnStone = (r: Rng) => {
  const skids = r.range(0.018, 0.045);
  return layers(
    [1, thump(r, 125, [-9, -9, -5, -1, 0, -3, -7], 0.12, 0.0005)],
    [0.9, steel(r, 820 * r.around(0.15), 0.4)],
    [0.5, thump(r, 500, [-4, 0, -1, -4], 0.06, 0.0005), skids],
    [0.25, crumble(r, (time) => Math.exp(-time / 0.07), 0.3, 2500, 2600, 0.5), 0.01],
  );
};
const axeInWood = (r: Rng) =>
  layers(
    [1, thump(r, 125 * r.around(0.12), [-3, 0, -2, -9, -11, -15, -20], 0.1)],
    [
      0.3,
      struck(r, plate(r, { lowest: 210 * r.around(0.15), sides: 0.62, loss: 0.08, count: 9, longest: 0.09 }), 0.002),
    ],
    [0.06, debris(r, 3, 0.2, [400, 1100]), 0.06],
  );
const plop = (r: Rng) => layers([0.7, bubble(330 * r.around(0.15), 16, 0.09)], [0.5, splash(r, 0.22, 5)]);
/** The noise of a craft's work, and one note when it is done. */
const finished = (r: Rng, note: number, ...work: Layer[]) => layers(...work, [0.3, plucked(r, [note], 0, 0.5), 0.48]);
const find =
  (notes: number[]): Recipe =>
  (r) =>
    chamber(layers([0.8, chimed(r, notes, 0.08)], [0.3, shimmer(r, notes.length * 0.25)]));

/** What is picked up, a take each: a ring, wood, glass, paper, metal. */
const trinkets: ((r: Rng) => Sound)[] = [
  coin,
  (r) => wood(r, 480),
  (r) => glass(r, 2093, 0.18),
  (r) => leaves(r, 0.12),
  (r) => steel(r, 900, 0.14),
];

export const interfaceSounds: Record<string, Recipe> = {
  ui_click: (r) =>
    layers(
      // modes longer than these 22 ms would be a beep
      [
        0.6,
        struck(
          r,
          [
            [640, 0.022, 0.8],
            [1130, 0.016, 1],
            [1870, 0.012, 0.9],
            [2950, 0.008, 0.6],
          ],
          0.0002,
        ),
      ],
      [0.8, hit(r, 1700, 0.012, { q: 0.6, attack: 0.0003 })],
      [0.3, hit(r, 260, 0.03)],
    ),
  ui_coin: (r) => {
    let at = 0;
    const coins = several(r.int(13, 18), (i) => {
      at += r.range(0.005, 0.03);
      return [r.range(0.2, 0.6) * Math.min(1, 0.3 + i / 6), coin(r), at];
    });
    return room(layers(...coins, [0.25, scrape(r, 0.32, swell(0.32, 0.5))]), 0.25, 0.05);
  },
  quest_complete: (r) =>
    room(
      layers(
        [
          0.9,
          jingle(
            r,
            'harp',
            ...[C5, E5, G5, C6, E6].flatMap((note, i): Tone[] => {
              const at = i * 0.115 + (i === 4 ? 0.03 : 0); // the last note takes its time
              return [
                [note, at, 1.5, 0.7 + i * 0.06],
                [note - 12, at, 1.5, 0.4],
              ];
            }),
          ),
        ],
        [0.3, warmth(r, 1.4), 0.23],
        [0.3, chimed(r, [C6, E6], 0.02), 0.47],
      ),
      1.3,
      0.12,
      { tail: 0.5, size: 0.9 },
    ),

  ui_error: (r) =>
    lowPass(
      layers(
        ...[330, 262].map(
          (hz, i): Layer => [
            1,
            layers(
              [
                0.6,
                struck(
                  r,
                  [
                    [hz, 0.1, 1],
                    [hz * 2, 0.06, 0.6],
                  ],
                  0.001,
                ),
              ],
              [1.1, wood(r, hz)],
            ),
            i * 0.09,
          ],
        ),
      ),
      3000,
    ),
  ui_bag_open: (r) =>
    layers([0.3, buckle(r)], [1, leather(r, 0.36), 0.02], [0.2, creak(r, 0.14, () => 110, 800), 0.08]),
  ui_bag_close: (r) => layers([1, leather(r, 0.26)], [0.5, pat(r), 0.17], [0.25, buckle(r), 0.19]),
  ui_loot_item: (r, take) =>
    layers([0.7, cloth(r, 0.18)], [0.7, trinkets[take % trinkets.length](r), 0.07], [0.4, pat(r), 0.13]),
  ui_level_up: (r) =>
    chamber(
      layers(
        [1, plucked(r, [C5, E5, G5, C6], 0.13, 1.3)],
        [0.45, jingle(r, 'highBrass', [60, 0, 1.1], [67, 0, 1.1], [C5, 0, 1.1]), 0.39],
        [0.5, chimed(r, [C6, E6], 0.02), 0.39],
        [0.45, shimmer(r, 1.5), 0.3],
      ),
    ),
  ui_achievement: (r) => chamber(layers([1, chimed(r, [C5, E5, G5], 0.12)], [0.5, shimmer(r, 0.9), 0.15])),
  quest_accept: (r) =>
    chamber(
      layers(
        [0.7, shape(rush(r, 0.22, glide(0.22, 2400, 3800), 2, swell(0.22, 0.3)), tremble(18, 0.7))],
        [1, plucked(r, [C5, G5], 0.13, 0.8), 0.12],
      ),
    ),
  quest_ready: (r) => chamber(layers([1, chimed(r, [G5, C6], 0.15)], [0.3, shimmer(r, 0.5), 0.1])),
  ui_quest_done: (r) => plucked(r, [G5, C6, E6], 0.09, 0.4),
  ui_whisper: (r) =>
    chamber(lowPass(layers([0.7, glass(r, pitchOf(A5), 0.4)], [0.6, glass(r, pitchOf(E6), 0.5), 0.11]), 3500)),
  ui_ready_check: (r) =>
    chamber(
      layers(...several(3, (i) => [0.8 + i * 0.1, layers([1, wood(r, 190)], [0.4, steel(r, 620, 0.18)]), i * 0.19])),
    ),
  ui_death: (r) =>
    chamber(
      layers(
        [0.7, jingle(r, 'towerBell', [67, 0, 1.6])],
        [0.8, jingle(r, 'strings', [67, 0, 0.45], [64, 0.45, 0.45], [60, 0.9, 0.9], [48, 0.9, 0.9]), 0.12],
      ),
    ),
  ui_weapon_sheathe: (r) =>
    layers(
      [1, scrape(r, 0.2, curve([0, 0], [0.045, 1], [0.1, 0.45], [0.2, 0.1]))],
      [0.25, steel(r, 1500, 0.08), 0.13], // the guard meets the scabbard
    ),
  ui_weapon_unsheathe: (r) =>
    layers(
      [0.2, buckle(r)],
      [1, scrape(r, 0.2, curve([0, 0], [0.05, 0.3], [0.16, 1], [0.2, 0]))],
      [0.4, hit(r, 4200, 0.02, { q: 0.7, attack: 0.0003 }), 0.17],
      [0.5, blade(r, 820), 0.17],
      [0.5, blade(r, 1150), 0.175],
    ),
  ui_sheep: (r) =>
    layers(
      [0.5, rush(r, 0.25, glide(0.2, 1400, 400), 0.7, envelope(0.005, 0, 0.25))],
      [
        1,
        voice(r, 0.65, {
          pitch: (time) => 300 * (1 - 0.12 * time) * tremble(9, 0.07)(time),
          loudness: (time) => swell(0.65, 0.2)(time) ** 0.5 * tremble(9, 0.6)(time),
          jaw: curve([0, 0.2], [0.08, 1], [0.65, 0.8]),
          tract: 0.8,
          rough: 0.25,
          breath: 0.6,
          snarl: 0.12,
          jitter: 0.03,
        }),
        0.08,
      ],
    ),

  ui_gather_cast: (r) => layers([0.7, cloth(r, 0.2)], [0.7, wood(r, 300), 0.14]),
  ui_gather_cast_ore: pickOnStone,
  ui_gather_cast_wood: axeInWood,
  ui_gather_cast_herb: (r) => foliage(r, 0.7, 0.3),
  ui_gather_ore: (r) => layers([1, pickOnStone(r)], [0.2, debris(r, 3, 0.3, [350, 1100]), 0.09]),
  ui_gather_wood: (r) =>
    layers(
      [1, axeInWood(r)],
      [0.3, crumble(r, (time) => Math.exp(-time / 0.05), 0.2, 700, 1300, 0.7), 0.02], // splinters
      [0.5, tumble(r, 125 * r.around(0.2), [-4, 0, -3, -12], 0.11), r.range(0.26, 0.34)],
    ),
  ui_gather_herb: (r) => {
    const gives = r.range(0.12, 0.2);
    return layers(
      [0.8, foliage(r, 0.6, gives / 0.6)],
      [0.5, crumble(r, swell(0.12, 0.7), 0.12, 1500, 1500, 0.5), gives - 0.08], // roots tear
      [0.25, thump(r, 125 * r.around(0.2), [-3, 0, -3, -8], 0.09, 0.004), gives],
    );
  },
  ui_gather_rare: find([G5, C6]),
  ui_gather_epic: find([E5, G5, C6]),
  ui_gather_legendary: find([C5, E5, G5, C6, E6]),
  ui_fish_cast: (r) =>
    layers(
      [
        0.8,
        swing(
          r,
          0.3,
          [
            [1500, 1, 3],
            [800, 0.5, 2],
          ],
          0.1,
        ),
      ],
      [0.7, plop(r), r.range(0.55, 0.7)],
    ),
  ui_fish_bite: (r) =>
    layers([0.8, plop(r)], [0.6, plop(r), r.range(0.1, 0.15)], [0.35, glass(r, pitchOf(E6), 0.5), 0.05]),
  ui_fish_reel: (r) => layers(...several(12, (i) => [0.4, bone(r), i * 0.036]), [0.9, splash(r, 0.45, 14), 0.3]),
  ui_craft_cast: (r) =>
    layers([0.5, cloth(r, 0.3)], ...several(3, (i) => [0.8, wood(r, r.range(280, 460)), 0.06 + i * 0.17])),
  ui_craft_cooking: (r) =>
    layers(
      [0.6, grains(r, 700, { within: 0.7, length: [0.001, 0.004], hz: [2500, 9000], loudness: swell(0.7, 0.15) })],
      [0.25, plucked(r, [C6], 0, 0.5), 0.5],
    ),
  ui_craft_alchemy: (r) => finished(r, E5, [0.7, bubbles(r, 16, 0.45)], [0.3, glass(r, 2100, 0.15), 0.35]),
  ui_craft_armorcrafting: (r) =>
    finished(r, G5, ...several(3, (i): Layer => [0.7, steel(r, r.range(430, 520), 0.14), i * 0.15])),
  ui_craft_weaponcrafting: (r) =>
    finished(r, C6, ...several(2, (i): Layer => [0.8, steel(r, r.range(880, 960), 0.32), i * 0.22])),
  ui_craft_engineering: (r) =>
    finished(r, A5, ...several(8, (i): Layer => [0.45, bone(r), i * 0.045]), [0.6, buckle(r), 0.38]),
  ui_craft_leatherworking: (r) =>
    finished(r, C5, [0.4, creak(r, 0.25, glide(0.25, 70, 130), 600)], [0.9, pat(r), 0.2], [0.9, pat(r), 0.34]),
  ui_craft_tailoring: (r) =>
    finished(
      r,
      G5,
      [0.5, cloth(r, 0.4)],
      ...several(3, (i): Layer => [0.35, steel(r, r.range(2400, 2900), 0.04), 0.05 + i * 0.13]),
    ),
  ui_craft_inscription: (r) => finished(r, A5, [0.5, slide(r, 3200, 4600)], [0.5, slide(r, 4400, 3000), 0.2]),
  ui_craft_jewelcrafting: (r) => finished(r, E6, [0.5, slide(r, 2200, 3400)], [0.4, glass(r, pitchOf(E6), 0.25), 0.3]),
  ui_masterwork: (r) =>
    chamber(
      layers([0.6, steel(r, 920, 0.4)], [0.8, chimed(r, [C5, G5, C6, E6], 0.11), 0.12], [0.35, shimmer(r, 0.9), 0.3]),
    ),
  ui_craft_salvage: (r) =>
    layers(
      [0.8, wood(r, 240)],
      ...several(5, () => [r.range(0.25, 0.6), steel(r, r.range(600, 1500), 0.12), r.range(0.02, 0.35)]),
    ),
  ui_craft_disenchant: (r) => chamber(layers([0.7, shards(r, 12, 0.4)], [0.6, plucked(r, [C6, G5, E5], 0.09, 0.5)])),
  ui_craft_enchanting: (r) => chamber(layers([0.5, shimmer(r, 0.6)], [0.7, chimed(r, [E5, A5, E6], 0.1), 0.1])),
};
