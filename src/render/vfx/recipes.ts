// The game's moments as handfuls of particles.
import { Vector3 } from 'three';
import { SCHOOL_COLORS } from '../../game/content/shared/colors';
import type { Id, School } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { VfxHost } from './host';
import type { Look, Spray, Tone, VfxEmitter } from './vfxEmitter';
import { schoolLook } from './visuals/palettes';

/** Sprays around a point at a fraction of a unit's height. */
interface Recipe {
  at: number;
  sprays: readonly Spray[];
}

const main = (gain: number): Tone => ['main', gain];
const single = (sprite: Look['mote'], tone: Tone, size: number, life: number, height = 0, up = 0.4): Spray => ({
  count: 1,
  sprites: [sprite],
  tones: [tone],
  size,
  life,
  height,
  up,
});
const FLUNG = { out: [2, 6.5], up: [0.3, 4], gravity: 7, life: [0.3, 0.65] } as const;

export const BURSTS = {
  sparks: { count: 14, ...FLUNG, sprites: ['trace', 'sparkle', 'trace'], size: [0.3, 0.62] },
  motes: { count: 10, ...FLUNG, out: [1, 3.6], gravity: 4, size: [0.25, 0.48], life: [0.5, 0.9] },
  embers: {
    count: 8,
    sprites: ['flame', 'glowCore'],
    radius: [0, 0.4],
    out: [0.3, 1.6],
    up: [0.6, 2.2],
    gravity: -1,
    size: [0.25, 0.5],
    life: [0.5, 1],
  },
  smoke: {
    count: 5,
    sprites: ['smoke'],
    tones: [main(0.14)],
    radius: [0, 0.4],
    out: [0.3, 1.4],
    up: [0.4, 1.3],
    size: [0.7, 1.1],
    life: [0.7, 1.2],
  },
  blood: {
    count: 12,
    ...FLUNG,
    out: [0.8, 3],
    gravity: 10,
    sprites: ['drop'],
    tones: [[0xa01222, 1.3]],
    size: [0.16, 0.3],
  },
  debris: {
    count: 14,
    ...FLUNG,
    up: [2.5, 6],
    gravity: 13,
    sprites: ['debris'],
    tones: [[0x9a7b58, 1]],
    size: [0.3, 0.6],
    life: [0.5, 0.9],
  },
} satisfies Record<string, Spray>;
export type BurstKind = keyof typeof BURSTS;

const HEAL_TONES: Tone[] = [
  [0x7df060, 1.8],
  [0xffd560, 1.8],
  [0xffd560, 1.8],
];
const HOLY_STRIKE: Spray[] = [
  {
    count: 46,
    turns: 1,
    sprites: ['star', 'sparkle', 'sparkle', 'sparkle'],
    tones: [
      [0xfff8d8, 2.9],
      [0xffd85c, 2.5],
      [0xffb52f, 2.5],
    ],
    radius: 0.15,
    out: [4.5, 8.5],
    up: [1.8, 5],
    gravity: -4,
    size: [0.48, 0.72],
    life: [0.55, 0.9],
  },
  single('flash', [0xfff8d8, 2.9], 2.4, 0.28, 0.18),
  single('ring', [0xffd85c, 2.5], 2.2, 0.48, -0.2),
];

const RECIPES = {
  nova: {
    at: 0.12,
    sprays: [{ count: 34, turns: 1, height: 0.25, out: [11, 14], up: 1.2, gravity: 6, size: 0.55, life: 0.55 }],
  },
  procSurge: {
    at: 0.5,
    sprays: [
      {
        count: 16,
        turns: 2,
        sprites: ['sparkle'],
        tones: [main(2.2)],
        radius: 0.55,
        height: [-0.6, 1.1],
        out: -0.3,
        up: [1.6, 2.4],
        gravity: -0.5,
        size: 0.34,
        life: [0.6, 0.95],
      },
      {
        count: 16,
        turns: 2,
        sprites: ['glowSoft'],
        tones: [main(1.5)],
        radius: -0.55,
        height: [-0.6, 1.1],
        out: 0.3,
        up: [1.6, 2.4],
        gravity: -0.5,
        size: 0.22,
        life: [0.6, 0.95],
      },
      single('sparkle', main(2.2), 1.1, 0.5, 0.2, 0.6),
    ],
  },
  wardBloom: {
    at: 0.55,
    sprays: [
      {
        count: 20,
        turns: 1,
        sprites: ['ring'],
        tones: [main(2.2), [0xfff6d8, 1.6]],
        radius: 0.4,
        out: 2.4,
        up: 0.7,
        gravity: -0.6,
        size: 0.45,
        life: 0.7,
      },
      {
        count: 10,
        sprites: ['sparkle'],
        tones: [[0xfff6d8, 1.6]],
        radius: [0.5, 0.85],
        height: [0.9, 1.4],
        up: [-0.9, -0.5],
        size: 0.26,
        life: [0.7, 1],
      },
      single('flash', main(2.2), 2.2, 0.45, 0.3),
    ],
  },
  echoBurst: {
    at: 0.4,
    sprays: [
      {
        count: 38,
        sprites: ['sparkle', 'glowSoft'],
        tones: [main(1.8), [0x9cf58e, 2.4], [0x9cf58e, 2.4]],
        height: 0.1,
        out: [0.4, 1.2],
        up: [2.2, 4],
        gravity: 3,
        size: 0.5,
        life: [0.7, 1],
      },
      single('star', [0x9cf58e, 2.4], 1.1, 0.45, 0.5, 1.2),
    ],
  },
  detonate: {
    at: 0.15,
    sprays: [
      { count: 28, turns: 1, tones: [main(2)], radius: 0.2, out: 5.5, up: 0.3, gravity: -0.8, size: 0.6, life: 0.5 },
      {
        count: 26,
        sprites: ['firePuff', 'debris'],
        tones: [main(1.6)],
        height: 0.3,
        out: [1.2, 3.6],
        up: [2.5, 5],
        gravity: 7.5,
        size: 0.4,
        life: [0.5, 0.85],
      },
      single('flash', main(2.8), 2.4, 0.42, 0.4, 0.8),
    ],
  },
  shoutwave: {
    at: 0.12,
    sprays: [
      {
        count: 40,
        turns: 1,
        sprites: ['trace'],
        tones: [main(1.7), main(0.9)],
        radius: 0.5,
        height: [0.15, 0.4],
        out: [9.5, 11.5],
        up: [0.3, 1.6],
        size: 1,
        life: 0.55,
      },
      single('ring', main(1.7), 1.8, 0.4, 1.3, 0.3),
    ],
  },
  comboPoint: { at: 0.8, sprays: [{ ...BURSTS.sparks, count: 5, sprites: ['star'], out: [0.6, 1.6], size: 0.22 }] },
  holyStrike: { at: 0.46, sprays: HOLY_STRIKE },
  healGlow: {
    at: 0.1,
    sprays: [
      {
        count: 14,
        sprites: ['cross', 'sparkle'],
        tones: HEAL_TONES,
        radius: [0.4, 1],
        height: [0, 0.4],
        out: 0.25,
        up: [1, 2],
        gravity: -0.8,
        size: [0.2, 0.36],
        life: [0.8, 1.2],
      },
    ],
  },
  buffSwirl: {
    at: 0.1,
    sprays: [
      {
        count: 14,
        turns: 2,
        sprites: ['sparkle'],
        radius: 0.65,
        height: [0, 0.9],
        out: -0.7,
        swirl: 1.3,
        up: 1.7,
        size: 0.36,
        life: [0.55, 0.75],
      },
    ],
  },
  levelUpPillar: {
    at: 0,
    sprays: [
      {
        count: 70,
        sprites: ['star', 'sparkle', 'trace'],
        tones: [
          [0xfff8e0, 1.8],
          [0xffc22d, 1.8],
          [0xffc22d, 1.8],
          [0xffc22d, 1.8],
        ],
        radius: [0.5, 1.5],
        height: [0, 0.3],
        up: [1.5, 8],
        gravity: -1,
        size: [0.35, 0.6],
        life: [1.1, 2],
      },
    ],
  },
  mountSummonGlow: {
    at: 0,
    sprays: [
      {
        count: 34,
        sprites: ['star', 'sparkle', 'sparkle'],
        tones: [
          [0xff9a3c, 1.8],
          [0xffb347, 1.8],
          [0xffe0a0, 1.8],
        ],
        radius: [0.25, 0.85],
        height: [0, 0.25],
        up: [3, 5.2],
        gravity: -1,
        size: 0.36,
        life: [0.75, 1.05],
      },
    ],
  },
  lichTransform: {
    at: 0.08,
    sprays: [
      {
        count: 17,
        sprites: ['magicWisp'],
        tones: [[0xe2b6ff, 1]],
        radius: [0, 0.35],
        height: [0.2, 1.4],
        out: 0.8,
        up: [3.6, 7.4],
        gravity: -0.6,
        size: 0.38,
        life: [0.85, 1.35],
      },
      {
        count: 35,
        turns: 1,
        sprites: ['sparkBurst'],
        tones: [
          [0xad4cff, 1],
          [0x4b176c, 1],
        ],
        out: [3.2, 8.4],
        up: [0.7, 3.1],
        gravity: 2.5,
        size: 0.54,
        life: [0.85, 1.35],
      },
      single('flash', [0xf1d6ff, 1], 2.6, 0.28, 0.8),
      single('ring', [0xbd59ff, 1], 3.4, 0.5),
    ],
  },
} satisfies Record<string, Recipe>;
export type RecipeName = keyof typeof RECIPES;

/** These run as long as they are asked for each frame; their counts are particles a second. */
const STREAMS = {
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
} satisfies Record<string, Recipe>;
export type StreamName = keyof typeof STREAMS;

const WATER: Tone[] = [
  [0xe4f6f8, 1.6],
  [0x9fd4dc, 1.4],
  [0x9fd4dc, 1.4],
];
const SPLASH: Spray = {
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
const DUST: Spray = {
  count: 9,
  turns: 1,
  sprites: ['smoke'],
  tones: [[0xc9b28c, 1.2]],
  radius: 0.22,
  height: 0.1,
  out: [0.7, 1.8],
  up: [0.35, 0.8],
  gravity: 1.6,
  size: [0.5, 0.75],
  life: [0.45, 0.7],
};
const BEAM_DOT: Spray = { count: 1, radius: [0, 0.12], up: [0, 0.5], size: [0.25, 0.4], life: [0.3, 0.55] };
const FIREWORK: Spray = {
  count: 46,
  sprites: ['star', 'sparkle', 'sparkle'],
  out: [2, 8],
  up: [-5.5, 8],
  gravity: 4.5,
  size: [0.4, 0.6],
  life: [0.95, 1.45],
};

const [from, to, point] = [new Vector3(), new Vector3(), new Vector3()];
const tinted: Look = { color: 0, accent: 0, mote: 'sparkle' };

/** A look for one call. */
export function lookOf(colour: number, accent = colour): Look {
  tinted.color = colour;
  tinted.accent = accent;
  return tinted;
}

/** Whatever names a unit does nothing when that unit is gone. */
export class Recipes {
  constructor(
    private readonly emitter: VfxEmitter,
    private readonly host: VfxHost,
  ) {}

  play(name: RecipeName, id: Id, look = lookOf(SCHOOL_COLORS.holy)): void {
    const { at, sprays }: Recipe = RECIPES[name];
    if (this.host.anchorOf(id, at, point)) for (const spray of sprays) this.emitter.spray(spray, point, look);
  }

  stream(name: StreamName, id: Id, dt: number): void {
    const { at, sprays }: Recipe = STREAMS[name];
    if (this.host.anchorOf(id, at, point)) for (const spray of sprays) this.emitter.stream(spray, point, tinted, dt);
  }

  burst(at: Pos, school: School, count = 18, power = 1, look = schoolLook(school)): void {
    const spray = school === 'physical' ? BURSTS.sparks : BURSTS.motes;
    this.emitter.spray(spray, at, look, power, this.emitter.scaledCount(count));
  }

  /** A line of motes between two units, bowed upward by `arch` yards. */
  beam(sourceId: Id, targetId: Id, look: Look, arch = 0): void {
    if (!this.host.anchorOf(sourceId, 0.62, from) || !this.host.anchorOf(targetId, 0.55, to)) return;
    const yards = from.distanceTo(to);
    if (yards <= 0.001) return;
    const steps = clamp(Math.ceil(yards / 0.8), 8, 30);
    for (let k = 0; k <= steps; k++) {
      point.lerpVectors(from, to, k / steps).y += arch * Math.sin((Math.PI * k) / steps);
      this.emitter.spray(BEAM_DOT, point, look);
    }
  }

  /** `strength` 1 is a body that walks into the water. */
  waterSplash(at: Pos, strength = 1): void {
    const force = clamp(strength, 0.35, 2.6);
    const count = clamp(Math.round(4 + 6 * force + 8 * Math.max(0, force - 1.5)), 4, 26);
    this.emitter.spray(SPLASH, at, tinted, force, this.emitter.scaledCount(count));
  }

  groundPuff(at: Pos, strength: number): void {
    const force = clamp(strength, 0, 1);
    this.emitter.spray(DUST, at, tinted, 0.5 + force, this.emitter.scaledCount(2 + 7 * force));
  }

  fireworkBurst(
    at: Pos,
    [first = 0xffd14d, second = first]: readonly number[],
    count = FIREWORK.count,
    scale = 1,
  ): void {
    this.emitter.spray(FIREWORK, at, lookOf(first, second), scale, this.emitter.scaledCount(count));
  }
}
