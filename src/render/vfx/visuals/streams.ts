// Particles that come from a body for as long as it is in some state, and those of its surroundings.
import type { Spray, Tone } from '../vfxEmitter';
import type { Recipe } from './bursts';

/** These run as long as they are asked for each frame; their counts are particles a second. */
export const STREAMS = {
  recklessFlame: {
    at: 0.25,
    sprays: [
      {
        count: 26,
        sprites: ['flame', 'flame', 'firePuff'],
        tones: [
          [0xff2a12, 1.5],
          [0xff2a12, 1.5],
          [0xff6a2a, 1],
        ],
        radius: [0.28, 0.46],
        height: [0, 0.9],
        out: 0.15,
        up: [1.1, 2],
        gravity: -1.2,
        size: [0.3, 0.5],
        life: 0.55,
      },
    ],
  },
  metamorph: {
    at: 0.3,
    sprays: [
      {
        count: 48,
        sprites: ['sparkBurst', 'flame'],
        tones: [
          [0xffe08a, 1],
          [0xffa040, 1],
        ],
        radius: [0.6, 1.05],
        height: [0, 0.9],
        out: 0.25,
        up: [0.9, 1.7],
        gravity: -0.3,
        size: [0.24, 0.62],
        life: [0.8, 1.2],
      },
    ],
  },
  moonkin: {
    at: 0.55,
    sprays: [
      {
        count: 16,
        sprites: ['star'],
        tones: [
          [0xd98aff, 1.4],
          [0xfff2c0, 1.4],
          [0xfff2c0, 1.4],
        ],
        radius: [0.45, 0.95],
        height: [-0.24, 0.56],
        out: 0.15,
        up: [0.35, 0.85],
        gravity: -0.15,
        size: [0.12, 0.24],
        life: [1.1, 1.6],
      },
    ],
  },
  shadowform: {
    at: 0.45,
    sprays: [
      {
        count: 24,
        sprites: ['smoke', 'magicWisp', 'magicWisp', 'magicWisp'],
        tones: [
          [0x3a2a55, 1],
          [0x9a5df0, 1],
          [0x9a5df0, 1],
          [0x9a5df0, 1],
        ],
        radius: [0.4, 0.8],
        height: [-0.14, 0.56],
        swirl: -0.6,
        up: [0.4, 0.9],
        gravity: -0.2,
        size: [0.34, 0.5],
        life: [0.85, 1.35],
      },
    ],
  },
  lichAura: {
    at: 0.1,
    sprays: [
      {
        count: 26,
        sprites: ['smoke', 'magicWisp', 'magicWisp'],
        tones: [
          [0x271032, 1],
          [0x9b4be5, 1],
          [0xe1a7ff, 1],
        ],
        radius: [0.35, 1],
        height: [0, 0.45],
        swirl: 0.34,
        up: [0.65, 1.6],
        gravity: -0.35,
        size: [0.26, 0.55],
        life: [0.9, 1.4],
      },
    ],
  },
  /** Of one who holds as many souls as he can. */
  lichAuraFull: {
    at: 0.1,
    sprays: [
      {
        count: 42,
        sprites: ['smoke', 'magicWisp', 'magicWisp'],
        tones: [
          [0x271032, 1],
          [0xe1a7ff, 1],
          [0xe1a7ff, 1],
        ],
        radius: [0.35, 1.2],
        height: [0, 0.45],
        swirl: 0.34,
        up: [0.65, 2],
        gravity: -0.35,
        size: [0.32, 0.55],
        life: [0.9, 1.4],
      },
    ],
  },
} satisfies Record<string, Recipe>;
export type StreamName = keyof typeof STREAMS;

const WATER: Tone[] = [
  [0xe4f6f8, 1.6],
  [0x9fd4dc, 1.4],
  [0x9fd4dc, 1.4],
];
export const SPLASH: Spray = {
  count: 7,
  sprites: ['drop', 'glowSoft'],
  tones: WATER,
  radius: [0, 0.4],
  height: 0.03,
  out: [0.4, 1.4],
  up: [1.35, 2.9],
  gravity: 7.2,
  size: [0.12, 0.24],
  life: [0.4, 0.6],
};
export const DUST: Spray = {
  count: 9,
  turns: 1,
  sprites: ['smoke'],
  tones: [['main', 1.2]],
  radius: 0.22,
  height: 0.1,
  out: [0.7, 1.8],
  up: [0.35, 0.8],
  gravity: 1.6,
  size: [0.5, 0.75],
  life: [0.45, 0.7],
};
/** In each hand of the winged form, so many a second. */
export const SOUL_FIRE: Spray = {
  count: 30,
  sprites: ['flame', 'flame', 'sparkBurst'],
  tones: [
    [0xb46bff, 2.2],
    [0xe1a7ff, 1.8],
  ],
  radius: [0, 0.07],
  up: [0.5, 1.1],
  gravity: -0.5,
  size: [0.3, 0.5],
  life: [0.4, 0.65],
};
export const BEAM_DOT: Spray = { count: 1, radius: [0, 0.12], up: [0, 0.5], size: [0.25, 0.4], life: [0.3, 0.55] };
