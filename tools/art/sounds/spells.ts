// Each school has a colour that all its spells share: fire roars, frost shatters, arcane bends, holy rings, nature
// cracks and rustles, shadow is drawn inward.

import { arpeggio, jingle } from '../music/jingle';
import { cryOut } from './cries/people';
import { bubble, drop, grains, hit } from './kit/blows';
import { bandPass, highPass, lowPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  curve,
  drive,
  envelope,
  type Layer,
  layers,
  mix,
  normalize,
  type Recipe,
  reversed,
  SAMPLE_RATE,
  type Sound,
  several,
  shape,
  silence,
  sine,
  tremble,
  wobble,
} from './kit/sound';
import { voice } from './kit/voice';
import {
  bubbles,
  creak,
  embers,
  flame,
  fleshy,
  glass,
  glide,
  leaves,
  outdoors,
  rush,
  shards,
  shimmer,
  steel,
  swell,
  whispers,
  wood,
} from './pieces';

const zap = (from: number, to: number, decay: number, ratio: number) =>
  shape(
    sine(decay * 1.2, glide(decay * 0.5, from, to), (time) => 3.5 * Math.exp(-time / (decay * 0.35)), ratio),
    envelope(0.002, 0, decay),
  );

const blast = (r: Rng, seconds: number) =>
  shape(
    highPass(
      lowPass(noise(r, seconds), (time) => 380 + 5000 * Math.exp(-time / (seconds * 0.1))),
      120,
    ),
    envelope(0.002, 0.03, seconds * 0.8),
  );

const bell = (r: Rng, note: number) => jingle(r, 'glassBell', [note, 0, 1.4]);

/** The first quarter of a second of a school. */
const colours = {
  frost: (r: Rng) => layers([0.7, shards(r, 8, 0.22)], [0.6, hit(r, 5500, 0.3, { attack: 0.01 })]),
  arcane: (r: Rng) => layers([0.7, zap(500, 1400, 0.4, 1.5)], [0.3, shimmer(r, 0.25)]),
  holy: (r: Rng) => layers([0.6, jingle(r, 'glassBell', [79, 0, 0.35])], [0.4, shimmer(r, 0.3)]),
  nature: (r: Rng) => layers([0.8, leaves(r, 0.3)], [0.5, wood(r, 330)]),
  shadow: (r: Rng) =>
    layers(
      [0.7, shape(whispers(r, 0.35), swell(0.35))],
      [0.3, zap(260, 130, 0.4, 1.41)],
      [0.25, rush(r, 0.3, glide(0.3, 4500, 2200), 1.5, swell(0.3))],
    ),
};

const impacts = {
  frost: (r: Rng) =>
    layers(
      [0.8, hit(r, 3400, 0.05, { q: 0.6, attack: 0.0003 })],
      [0.45, shards(r, 12, 0.35)],
      [0.6, grains(r, 70, { within: 0.3, crowd: 1.8, length: [0.003, 0.02], hz: [1200, 8000], q: 4 })],
      [0.5, fleshy(r, 0.12)],
      [0.2, hit(r, 6500, 0.5, { attack: 0.02 })],
    ),
  arcane: (r: Rng) =>
    layers(
      [0.7, zap(1400, 500, 0.35, 1.5)],
      [0.6, hit(r, 1700, 0.12, { q: 0.6 })],
      [0.4, fleshy(r)],
      [0.14, glass(r, 660, 0.7), 0.03],
      [0.12, glass(r, 990, 0.6), 0.03],
    ),
  holy: (r: Rng) =>
    layers(
      [0.6, hit(r, 2400, 0.09, { q: 0.6 })],
      [0.5, fleshy(r)],
      [0.2, bell(r, 72)],
      [0.25, hit(r, 5000, 0.7, { attack: 0.03, colour: 'pink' })],
    ),
  nature: (r: Rng) =>
    layers(
      [0.9, wood(r, 260)],
      [0.6, wood(r, 410), 0.035],
      [0.45, leaves(r, 0.45), 0.02],
      [0.08, shape(sine(0.6, 294, 0.8), envelope(0.02, 0.05, 0.5))],
    ),
  shadow: (r: Rng) =>
    layers(
      [0.5, reversed(hit(r, 900, 0.12, { colour: 'pink' })).slice(-SAMPLE_RATE * 0.08)],
      [0.2, drop(170, 60, 0.45, 0.06), 0.08],
      [0.9, drive(rush(r, 0.6, glide(0.4, 750, 200), 1.2, envelope(0.003, 0.02, 0.55)), 3), 0.08],
      [0.2, shape(whispers(r, 0.5), swell(0.5, 0.2)), 0.12],
    ),
};

/** A bolt leaving the hand: the air it parts, and its school. */
function bolt(r: Rng, colour: Sound, top: number): Sound {
  const speed = curve([0, 0], [0.05, 0.6], [0.18, 1], [0.36, 0.55], [0.65, 0]);
  return layers(
    [
      0.8,
      rush(
        r,
        0.65,
        (time) => 240 + top * speed(time) ** 1.5,
        1.2,
        (time) => speed(time) ** 1.4,
      ),
    ],
    [0.95, colour],
  );
}

const wand =
  (hz: number, ratio: number): Recipe =>
  (r) => {
    const pitch = hz * r.around(0.07);
    return room(
      layers(
        [0.7, zap(pitch, pitch / 2, 0.2, ratio)],
        [0.6, rush(r, 0.15, glide(0.15, pitch * 2, pitch), 1.5, envelope(0.002, 0.02, 0.15))],
      ),
      0.4,
      0.1,
    );
  };

const acrossTheField = (sound: Sound) => room(sound, 1.2, 0.14, { tail: 0.55, size: 1, before: 0.02 });

/** A few throats at once. A shout that rises helps, one that falls harms. */
function roar(r: Rng, seconds: number, from: number, to: number, rough: number, voices = 3): Sound {
  return acrossTheField(
    layers(
      ...several(voices, (i) => {
        const size = [1, 0.76, 1.19, 0.9][i];
        const throat = voice(r, seconds, {
          pitch: curve(
            [0, from * size * 0.85],
            [seconds * 0.12, from * size],
            [seconds * 0.7, to * size],
            [seconds, to * size * 0.85],
          ),
          loudness: curve([0, 0], [0.04, 0.9], [seconds * 0.65, 1], [seconds, 0]),
          jaw: curve([0, 0.4], [0.1, 1.15], [seconds * 0.7, 1], [seconds, 0.5]),
          tract: 1 + 0.08 * i,
          rough,
          breath: 0.5,
          snarl: 0.1 + 0.3 * rough,
          jitter: 0.05,
        });
        return [i === 0 ? 1 : 0.55, drive(normalize(throat), 2), i * 0.014];
      }),
    ),
  );
}

/** Men who shout as one; the nearest is heard best. */
const warCry = (r: Rng, seconds: number, from: number, to: number, rough: number, men = 3) =>
  acrossTheField(
    layers(
      ...several(men, (i): Layer => {
        const pitch = curve([0, from * 0.8], [0.15, from], [0.75, to], [1, to * 0.8]);
        const size = [1, 0.9, 1.1, 0.95][i];
        const cry = cryOut(r, i + 1, { seconds, pitch: (part) => pitch(part) * size, rough });
        return [i === 0 ? 1 : 0.35, cry, i * 0.02];
      }),
    ),
  );

const ringOfAir = (r: Rng) => rush(r, 0.7, glide(0.5, 1700, 280), 0.9, envelope(0.012, 0.06, 0.7));

/** Three swallows, none like the last: evenly spaced knocks would be hooves. Air that gets into the bottle glugs. */
const gulps = (r: Rng) =>
  layers(
    ...several(3, (i): Layer => {
      const glugs = several(r.int(2, 3), (k): Layer => {
        const glug = bubble(r.logRange(230, 420), r.range(14, 26), r.range(0.09, 0.14));
        return [r.range(0.5, 1), glug, k * r.range(0.045, 0.07)];
      });
      const throat = rush(r, 0.2, 260, 0.5, swell(0.2, 0.3));
      return [1 - i * 0.15, layers([1, layers(...glugs)], [0.4, throat]), i * 0.3 + r.range(0, 0.07)];
    }),
  );

export const spellSounds: Record<string, Recipe> = {
  proj_fire: (r) => {
    const seconds = 0.7;
    const speed = curve([0, 0], [0.07, 0.6], [0.2, 1], [0.4, 0.6], [0.7, 0]);
    const pitch = (time: number) => 240 + 1500 * speed(time) ** 1.5;
    const flutter = wobble(r, seconds, 19);
    const draught = bandPass(bandPass(noise(r, seconds, 'pink'), pitch, 1.1), pitch, 1.1);
    return layers(
      [0.3, shape(flame(r, seconds, 1), (time) => speed(time) ** 1.5)],
      [0.8, shape(draught, (time) => speed(time) ** 1.4 * (0.45 + 0.8 * flutter(time)))],
      [0.35, drop(120, 60, 0.25, 0.05)],
    );
  },
  impact_fire: (r) =>
    room(
      drive(
        layers(
          [
            0.8,
            shape(
              lowPass(noise(r, 1.2), (time) => 320 + 6000 * Math.exp(-time / 0.1)),
              envelope(0.002, 0.02, 0.75),
            ),
          ],
          [0.36, drop(105, 46, 0.6, 0.06)],
          [0.4, shape(flame(r, 1.2, 1), envelope(0.05, 0.1, 1.1)), 0.03],
          [
            0.3,
            grains(r, 70, { start: 0.04, within: 1.1, crowd: 1.8, length: [0.001, 0.008], hz: [1200, 9000], q: 2 }),
          ],
        ),
        1.4,
      ),
      1,
      0.1,
      { tail: 0.4, size: 0.7 },
    ),
  heal_impact: (r) => {
    const breath = noise(r, 1.6, 'pink');
    const air = silence(1.6);
    for (const hz of [1046.5, 1568, 2093, 3136]) mix(air, bandPass(breath, hz, 28));
    return room(
      layers(
        [1, jingle(r, 'glassBell', ...arpeggio([72, 76, 79, 84], 0.085, 1.4))],
        [0.34, shape(air, curve([0, 0], [0.35, 1], [1.5, 0]))],
      ),
      1.6,
      0.16,
      { tail: 0.6, size: 1, before: 0.015 },
    );
  },

  proj_frost: (r) => bolt(r, colours.frost(r), 1700),
  proj_arcane: (r) => bolt(r, colours.arcane(r), 1400),
  proj_holy: (r) => bolt(r, colours.holy(r), 1500),
  proj_nature: (r) => bolt(r, colours.nature(r), 1100),
  proj_shadow: (r) =>
    bolt(r, layers([1, colours.shadow(r)], [0.6, rush(r, 0.4, glide(0.4, 3600, 1200), 0.7, swell(0.4))]), 1100),
  impact_frost: (r) => outdoors(impacts.frost(r)),
  impact_arcane: (r) => outdoors(impacts.arcane(r)),
  impact_holy: (r) => outdoors(impacts.holy(r)),
  impact_nature: (r) => outdoors(impacts.nature(r)),
  impact_shadow: (r) => outdoors(impacts.shadow(r)),
  wand_arcane: wand(1320, 1.5),
  wand_holy: wand(1568, 2),
  wand_shadow: wand(520, 1.41),
  buff_apply: (r) =>
    outdoors(
      layers(
        [0.5, glass(r, 784, 0.6)],
        [0.6, glass(r, 1047, 0.8), 0.1],
        [0.3, shimmer(r, 0.55)],
        [0.35, rush(r, 0.4, glide(0.4, 600, 2200), 1.5, swell(0.4))],
      ),
    ),
  debuff_apply: (r) =>
    outdoors(
      lowPass(
        layers(
          [0.5, zap(392, 385, 0.4, 1)],
          [0.6, zap(330, 311, 0.55, 1), 0.13],
          [0.8, rush(r, 0.45, glide(0.45, 2400, 500), 0.9, swell(0.45, 0.2))],
        ),
        3200,
      ),
    ),

  battle_shout: (r) => warCry(r, 0.75, 260, 320, 0.2),
  emboldening_roar: (r) => roar(r, 0.95, 100, 140, 0.75, 4),
  defiant_bellow: (r) => roar(r, 0.8, 96, 118, 0.6, 2),
  rallying_cry: (r) =>
    layers([1, warCry(r, 0.85, 262, 330, 0.15, 4)], [0.18, jingle(r, 'horn', [55, 0, 0.9], [62, 0, 0.9]), 0.08]),
  demoralizing_shout: (r) => warCry(r, 0.8, 310, 210, 0.35),
  intimidating_shout: (r) => warCry(r, 0.9, 340, 220, 0.5, 4),
  fear_shout: (r) => layers([1, warCry(r, 0.85, 340, 230, 0.3, 2)], [0.5, shape(whispers(r, 1.1), swell(1.1))]),

  frost_nova: (r) => outdoors(layers([0.8, impacts.frost(r)], [0.7, ringOfAir(r)], [0.45, shards(r, 26, 0.7), 0.06])),
  blizzard: (r) =>
    layers(
      [0.8, rush(r, 1.3, curve([0, 500], [0.5, 1250], [1.3, 600]), 2.5, swell(1.3, 0.3))],
      [0.4, shards(r, 14, 1), 0.05],
      [0.3, shards(r, 10, 0.7), 0.5],
    ),
  glacial_spike: (r) =>
    outdoors(
      layers(
        [0.7, impacts.frost(r)],
        [0.8, drive(hit(r, 520, 0.35, { q: 0.6 }), 2)],
        [0.6, wood(r, 150)],
        [0.25, drop(130, 55, 0.4, 0.04)],
        [0.3, shards(r, 30, 0.8), 0.05],
      ),
    ),
  ice_block: (r) =>
    outdoors(
      layers(
        [0.7, creak(r, 0.55, glide(0.55, 40, 240), 1700)],
        [0.3, reversed(shards(r, 14, 0.4))],
        [1, wood(r, 380), 0.55],
        [0.3, glass(r, 1250, 0.5), 0.55],
      ),
    ),
  frozen_orb: (r) =>
    outdoors(
      layers(
        ...[587, 880, 1410].map((hz): Layer => [0.35, shape(rush(r, 1.1, hz, 30, swell(1.1, 0.2)), tremble(9, 0.6))]),
        [0.45, colours.frost(r)],
      ),
    ),
  scorch: (r) =>
    outdoors(
      layers(
        [0.8, rush(r, 0.45, glide(0.3, 900, 4200), 0.8, envelope(0.015, 0.08, 0.35))],
        [0.5, shape(flame(r, 0.5, 0.4), envelope(0.01, 0.1, 0.4))],
        [0.4, embers(r, 0.45)],
      ),
    ),
  pyroblast: (r) =>
    outdoors(
      drive(
        layers(
          [0.9, blast(r, 1.3)],
          [0.22, drop(95, 40, 0.8, 0.08)],
          [0.6, shape(flame(r, 1.4, 0.7), envelope(0.04, 0.4, 1.1))],
          [0.3, embers(r, 1.3)],
        ),
        2,
      ),
    ),
  flamestrike: (r) =>
    outdoors(
      layers(
        [0.6, blast(r, 0.6)],
        [0.8, rush(r, 1.1, glide(0.6, 260, 1400), 0.8, swell(1.1, 0.25))],
        [0.6, shape(flame(r, 1.3, 0.7), swell(1.3, 0.25))],
        [0.3, embers(r, 1.2)],
      ),
    ),
  // Played as the rock lands, so the howl before the blow is only its last instant.
  meteor: (r) =>
    outdoors(
      drive(
        layers(
          [0.5, rush(r, 0.6, glide(0.6, 2000, 380), 2, envelope(0.02, 0.15, 0.6))],
          [1, blast(r, 1.4), 0.12],
          [0.15, drop(60, 24, 0.6, 0.5), 0.12],
          [0.7, hit(r, 190, 1.1, { q: 0.9, colour: 'pink' }), 0.12],
          [0.4, grains(r, 90, { within: 1, crowd: 1.7, length: [0.01, 0.04], hz: [250, 2200], q: 2 }), 0.2],
        ),
        2.2,
      ),
    ),
  arcane_blast: (r) => outdoors(layers([0.8, impacts.arcane(r)], [0.6, zap(330, 165, 0.6, 2.51)], [0.5, ringOfAir(r)])),
  blink: (r) =>
    outdoors(
      layers(
        ...several(2, (i) => [0.8, rush(r, 0.16, glide(0.16, 500, 2000 + i * 900), 2, swell(0.16, 0.85)), i * 0.15]),
        [0.3, zap(900, 1800, 0.2, 1.5), 0.26],
        [0.2, shimmer(r, 0.3), 0.28],
      ),
    ),
  temporal_clock: (r) =>
    outdoors(
      layers(...several(8, (i) => [0.6, wood(r, i % 2 ? 620 : 780), 1.05 * (1 - 0.86 ** i)]), [
        0.35,
        glass(r, 1047, 0.8),
        0.76,
      ]),
    ),
  spell_nova: (r) => outdoors(layers([1, ringOfAir(r)], [0.4, fleshy(r, 0.14)], [0.14, drop(140, 70, 0.3, 0.04)])),
  hammer_of_justice: (r) =>
    outdoors(layers([0.9, steel(r, 520, 0.6)], [0.7, hit(r, 2800, 0.03)], [0.6, fleshy(r, 0.12)], [0.1, bell(r, 72)])),
  entangling_roots: (r) =>
    outdoors(
      layers(
        ...several(3, (i) => [0.7, creak(r, 0.5, glide(0.5, 25, 90 + i * 25), 330 + i * 130), i * 0.17]),
        [0.4, leaves(r, 0.9)],
        [0.5, wood(r, 190)],
      ),
    ),
  fear: (r) =>
    outdoors(
      layers(
        [0.8, shape(whispers(r, 1.1), swell(1.1, 0.2))],
        [0.25, shape(sine(0.6, 311, 1.5), swell(0.6, 0.15))],
        [0.3, shape(sine(0.8, glide(0.8, 294, 284), 1.5), swell(0.8, 0.2)), 0.35],
      ),
    ),
  cast_chain_heal: (r) =>
    layers(
      [1, jingle(r, 'glassBell', ...arpeggio([72, 76, 79], 0.16, 1.4))],
      [0.5, bubbles(r, 30, 0.8, [900, 3200])],
      [0.25, shimmer(r, 0.8)],
    ),

  player_eat_food: (r) =>
    layers(
      ...several(3, (i) => [
        1 - i * 0.2,
        layers(
          [0.8, grains(r, 45, { within: 0.11, crowd: 1.5, length: [0.003, 0.012], hz: [700, 3800], q: 1.6 })],
          [0.4, hit(r, 300, 0.08, { attack: 0.006 })],
        ),
        i * 0.29,
      ]),
    ),
  player_drink_water: gulps,
  player_drink_potion: (r) =>
    layers(
      [0.9, bubble(520, 14, 0.05)],
      [0.5, hit(r, 1500, 0.015)],
      [0.7, gulps(r), 0.16],
      [0.2, glass(r, 2100, 0.35), 0.98],
    ),
};
