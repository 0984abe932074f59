// The whistle at the village ground, and the Card Master's cards on their felt.

import { grains, hit } from './kit/blows';
import { bandPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import { envelope, type Layer, layers, type Recipe, several, shape, sine, tremble } from './kit/sound';
import { cloth, outdoors } from './pieces';

/** Paper that lands flat on felt. */
const slap = (r: Rng) =>
  layers(
    [0.9, hit(r, 1500 * r.around(0.12), 0.025, { q: 0.7, attack: 0.0006 })],
    [0.6, hit(r, 240, 0.06, { q: 0.9, colour: 'pink' })],
  );

/** A pea in a pipe: two tones that beat against each other, and the breath round them. */
const whistle = (r: Rng, seconds: number) => {
  const blown = envelope(0.015, seconds - 0.06, 0.05);
  const trill = tremble(r.range(26, 31), 0.55);
  return layers(
    [0.5, shape(shape(sine(seconds, 2480), blown), trill)],
    [0.35, shape(shape(sine(seconds, 2790), blown), trill)],
    [0.25, shape(bandPass(noise(r, seconds), 2600, 3), blown)],
  );
};

export const cupSounds: Record<string, Recipe> = {
  ui_card_play: (r) => room(layers([0.5, cloth(r, 0.1, 1400, 2600)], [1, slap(r), 0.07]), 0.3, 0.05),
  ui_card_reveal: (r) =>
    room(layers([0.6, cloth(r, 0.12, 1200, 3200)], [0.9, slap(r), 0.1], [0.8, slap(r), 0.24]), 0.35, 0.06),
  ui_card_round_push: (r) => room(layers([1, cloth(r, 0.32, 2600, 1100)], [0.4, slap(r), 0.28]), 0.3, 0.05),
  ui_card_shuffle: (r) => {
    const riffle = several(24, (card): Layer => {
      const sharp = hit(r, 2100 * r.around(0.2), 0.012, { q: 0.8, attack: 0.0004 });
      return [0.5 + 0.3 * r.next(), sharp, 0.02 + 0.022 * card + 0.004 * r.next()];
    });
    return room(layers(...riffle, [0.6, cloth(r, 0.22, 1500, 900), 0.56], [0.9, slap(r), 0.78]), 0.3, 0.05);
  },
  ui_vcup_kickoff: (r) =>
    outdoors(
      layers(
        [0.8, whistle(r, 0.22)],
        [1, whistle(r, 0.55), 0.3],
        [0.5, hit(r, 95, 0.3, { q: 0.8, colour: 'pink' }), 0.34],
        [0.25, grains(r, 70, { within: 0.5, length: [0.01, 0.04], hz: [500, 2200], q: 2 }), 0.4],
      ),
    ),
};
