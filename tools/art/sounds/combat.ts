// Each sound is a short description: layers of [gain, sound, start]. An attack tells the material, a body the size,
// a tail the place.

import { drop, grains, hit, plate, struck, thump } from './kit/blows';
import { aboveGround, bandPass, lowPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  curve,
  drive,
  envelope,
  type Layer,
  layers,
  type Recipe,
  reversed,
  several,
  shape,
  tremble,
} from './kit/sound';
import { blade, bone, cloth, creak, crumble, fleshy, glass, glide, outdoors, rush, swell, swing, wood } from './pieces';

/** A blade finding its mark. */
const stab = (r: Rng, hz = 1900) =>
  layers(
    [0.6, hit(r, hz, 0.05, { q: 1.6, attack: 0.0005 })],
    [0.7, fleshy(r, 0.11)],
    [0.35, grains(r, 26, { within: 0.1, crowd: 1.8, length: [0.008, 0.025], hz: [450, 1700], q: 2.5 })],
  );

/** Whoever is hit gives way before he holds against it: duller than a knock, and three times as long. */
const body = (r: Rng) =>
  layers(
    [1, thump(r, 95 * r.around(0.2), [0, -1, -5, -10, -14, -18], 0.25, 0.003, 0.85)],
    [
      0.8,
      shape(bandPass(noise(r, 0.3, 'brown'), 200 * r.around(0.2), 0.4), envelope(0.004, 0.07 * r.around(0.4), 0.2)),
    ],
  );

/** Air drawn inward and swallowed. */
const inward = (r: Rng, seconds: number, top: number) =>
  rush(r, seconds, glide(seconds, top / 4, top), 1.2, (time) => swell(seconds, 0.85)(time) * (0.25 + time / seconds));

const puff = (r: Rng, hz: number) => rush(r, 0.45, glide(0.3, hz, hz / 3), 0.7, envelope(0.008, 0.02, 0.45));

export const combatSounds: Record<string, Recipe> = {
  melee_swing_light: (r) =>
    swing(
      r,
      0.2,
      [
        [1700, 1, 2],
        [1000, 0.7, 1.6],
      ],
      0.16,
    ),
  melee_swing_blade: (r) =>
    swing(
      r,
      0.25,
      [
        [1450, 1, 2],
        [850, 0.7, 1.6],
      ],
      0.2,
    ),
  melee_swing_heavy: (r) =>
    swing(
      r,
      0.36,
      [
        [1050, 1, 2],
        [600, 0.8, 1.6],
      ],
      0.16,
    ),
  melee_unarmed: (r) =>
    swing(
      r,
      0.17,
      [
        [620, 1, 1.2],
        [330, 0.8, 1],
      ],
      0.12,
    ),

  impact_flesh: (r) =>
    layers([1, body(r)], [0.75, crumble(r, (time) => Math.exp(-time / 0.045), 0.2, 6000, 1500, 0.4), 0.004]),
  impact_leather: (r) =>
    layers(
      [0.9, body(r)],
      [0.7, thump(r, 700 * r.around(0.2), [0, -2, -7], 0.09)],
      [0.25, creak(r, 0.12, () => 130, 900), 0.03],
    ),
  impact_metal: (r) =>
    room(
      layers(
        [
          1,
          struck(r, plate(r, { lowest: 430, sides: 0.71, loss: 0.003, count: 44, longest: 0.48, tilt: 0.7 }), 0.00012),
        ],
        [
          0.35,
          struck(r, plate(r, { lowest: 760, sides: 0.8, loss: 0.006, count: 30, longest: 0.14, tilt: 0.7 }), 0.0003),
          r.range(0.028, 0.045),
        ],
        [0.7, hit(r, 3600, 0.022, { q: 0.7, attack: 0.0003 })],
        [0.25, drop(170, 95, 0.09, 0.015)],
        [0.35, hit(r, 420, 0.06)],
      ),
      0.5,
      0.06,
      { tail: 0.1 },
    ),
  impact_bone: (r) =>
    layers([0.8, bone(r)], ...several(4, () => [r.range(0.1, 0.3), bone(r), r.range(0.015, 0.14)]), [
      0.5,
      fleshy(r, 0.08),
    ]),
  combat_block: (r) =>
    room(
      layers(
        [0.5, struck(r, plate(r, { lowest: 190, sides: 0.7, loss: 0.06, count: 24, longest: 0.09 }), 0.0005)],
        [
          0.5,
          struck(r, plate(r, { lowest: 620, sides: 0.75, loss: 0.006, count: 36, longest: 0.22, tilt: 0.7 }), 0.00015),
        ],
        [0.6, hit(r, 700, 0.05, { q: 0.7, attack: 0.0006 })],
      ),
      0.4,
      0.06,
      { tail: 0.1 },
    ),
  combat_parry: (r) =>
    room(
      layers(
        ...[
          [0, 1],
          [0.06, 0.7],
        ].flatMap(([at, force]): Layer[] => [
          [0.5 * force, blade(r, r.range(760, 900)), at],
          [0.4 * force, blade(r, r.range(1050, 1250)), at],
          [0.5 * force, hit(r, 4200, 0.02, { q: 0.7, attack: 0.0003 }), at],
        ]),
        [
          0.22,
          shape(
            bandPass(noise(r, 0.2), curve([0, 3000], [0.1, 6500]), 3), // steel sliding along steel
            (time) => (time < 0.1 ? 0.5 + time * 5 : Math.exp(-(time - 0.1) / 0.02)),
          ),
        ],
      ),
      0.5,
      0.07,
      { tail: 0.1 },
    ),

  melee_bow: (r) => {
    const loose = 0.045 * r.around(0.15); // the arrow is seen to leave at once: of the draw only its end is heard
    const flight = 0.36 * r.around(0.3);
    const arrow = rush(r, flight, glide(flight, 4200, 2400), 0.5, swell(flight, 0.25));
    return layers(
      [0.12, grains(r, 5, { within: loose, length: [0.01, 0.025], hz: [1500, 6000], q: 0.5 })], // the drawn bow creaks
      [0.08, rush(r, loose * 1.3, glide(loose, 280, 360), 4, swell(loose * 1.3, 0.6))],
      [r.range(0.5, 0.9), thump(r, 2600 * r.around(0.25), [-3, 0, 0], 0.03, 0.0005), loose], // the string slaps the bracer
      [1, thump(r, 85 * r.around(0.12), [0, -3, -7, -7, -9], 0.2, 0.004), loose + 0.004],
      [0.35, thump(r, 450 * r.around(0.15), [0, -6], 0.05), loose + r.range(0.03, 0.05)], // the limbs come to rest
      [r.range(0.2, 0.4), aboveGround(arrow, glide(flight, 0.0008, 0.0014)), loose + 0.03],
    );
  },
  combat_dodge: (r) =>
    layers(
      [
        0.8,
        swing(
          r,
          0.2,
          [
            [950, 1, 1.1],
            [480, 0.7, 1],
          ],
          0.1,
        ),
      ],
      [0.5, hit(r, 310, 0.08, { q: 0.7, attack: 0.003, colour: 'pink' }), 0.17],
      [0.25, grains(r, 20, { within: 0.08, length: [0.003, 0.012], hz: [800, 3500] }), 0.17],
    ),
  combat_crit: (r) =>
    outdoors(
      layers(
        [0.9, drive(stab(r, 2400), 2.5)],
        [0.2, drop(70, 45, 0.25, 0.05)],
        [0.3, rush(r, 0.3, glide(0.22, 2600 * r.around(0.1), 7000), 14, swell(0.3, 0.2)), 0.02],
      ),
    ),

  sinister_strike: (r) =>
    outdoors(
      layers(
        [
          0.7,
          swing(
            r,
            0.16,
            [
              [1600, 1, 2.2],
              [900, 0.7, 1.8],
            ],
            0.15,
          ),
        ],
        [1, stab(r), 0.09],
      ),
    ),
  backstab: (r) => outdoors(layers([0.8, stab(r, 2300)], [1, stab(r, 1600), 0.13])),
  eviscerate: (r) =>
    outdoors(
      layers(
        [0.8, stab(r)],
        [0.6, rush(r, 0.3, glide(0.3, 2200, 700), 2, swell(0.3, 0.3)), 0.03],
        [0.6, grains(r, 80, { within: 0.36, crowd: 1.3, length: [0.01, 0.03], hz: [350, 1500], q: 3.5 }), 0.06],
      ),
    ),
  ambush: (r) =>
    outdoors(layers([1, drive(stab(r, 2600), 3)], [0.22, drop(130, 60, 0.3, 0.03)], [0.2, blade(r, 1300), 0.01])),
  garrote: (r) =>
    layers([0.6, cloth(r, 0.14)], [0.8, creak(r, 0.45, glide(0.45, 55, 190), 750), 0.06], [0.5, fleshy(r), 0.46]),
  cheap_shot: (r) =>
    outdoors(
      layers(
        [1, fleshy(r, 0.13)],
        [0.6, hit(r, 1200, 0.04)],
        [0.12, shape(glass(r, 1900, 0.8), tremble(11, 0.6)), 0.04],
      ),
    ),
  sap: (r) =>
    outdoors(layers([1, lowPass(wood(r, 170), 1300)], [0.5, fleshy(r)], [0.25, cloth(r, 0.3, 900, 400), 0.15])),
  blind: (r) =>
    layers(
      [0.9, puff(r, 2200)],
      [0.3, grains(r, 160, { within: 0.5, crowd: 1.6, length: [0.001, 0.004], hz: [3500, 9000] })],
    ),
  stealth: (r) => outdoors(inward(r, 0.55, 900)),
  vanish: (r) => outdoors(layers([0.7, inward(r, 0.3, 1300)], [1, puff(r, 900), 0.27])),
  shadowstep: (r) => outdoors(layers([1, inward(r, 0.24, 1500)], [0.6, reversed(inward(r, 0.3, 700)), 0.22])),
  cloak_of_shadows: (r) =>
    outdoors(layers([1, inward(r, 0.5, 700)], [0.5, shape(cloth(r, 0.6, 900, 350), tremble(13, 0.7)), 0.2])),
};
