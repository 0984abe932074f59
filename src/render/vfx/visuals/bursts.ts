// The game's moments as handfuls of particles.
import type { Look, Spray, Tone } from '../vfxEmitter';

/** Sprays around a point at a fraction of a unit's height. */
export interface Recipe {
  /**
   * This part grows with the body, but a spray's own `height` is added in plain yards on top of
   * the point, so the two don't stretch alike. The recipes below keep it between 0 and 0.8.
   */
  at: number;
  sprays: readonly Spray[];
}

/**
 * The word stays unresolved until `spray` looks it up, so one shared recipe takes the colour of
 * whichever look it is played with. The gain then multiplies that colour: 2.2 brightens it, and
 * the 0.14 of the smoke leaves it nearly black.
 */
const main = (gain: number): Tone => ['main', gain];
/**
 * One sprite that hangs over the point, since `radius` and `out` are absent and count as 0. It
 * survives the lowest quality, because `scaledCount` never goes below 1. With one sprite and one
 * tone the dealing has no choice to make. No gravity acts on it, so it climbs steadily: at the
 * default 0.4 a flash that lives 0.28 seconds rises about 0.11 yards.
 */
const single = (sprite: Look['mote'], tone: Tone, size: number, life: number, height = 0, up = 0.4): Spray => ({
  count: 1,
  sprites: [sprite],
  tones: [tone],
  size,
  life,
  height,
  up,
});
/**
 * Thrown outward and up, then pulled back: the fastest, at 4 yards a second against a gravity of
 * 7, tops out after some 0.57 seconds, just within the longest life. Rows spread it before their
 * own fields, so that theirs win. `as const` keeps each range a pair, where a plain array would
 * widen to `number[]`.
 */
const FLUNG = { out: [2, 6.5], up: [0.3, 4], gravity: 7, life: [0.3, 0.65], behind: true } as const;

/**
 * A row without `sprites` scatters the look's own mote, and one without `tones` takes the main and
 * accent colours in turn. Sprites and tones are dealt by the same index, so lists of equal length
 * stay locked together: in `embers` each flame has the main colour and each glow the accent.
 * `debris` falls back within its life: flung up at 6 against 13 it peaks at about 0.46 seconds and
 * is near its starting height by 0.9. `satisfies` checks the rows and still keeps their exact
 * names for `BurstKind`.
 */
export const BURSTS = {
  sparks: { count: 14, ...FLUNG, sprites: ['trace', 'sparkle', 'trace'], size: [0.3, 0.62] },
  motes: { count: 10, ...FLUNG, out: [1, 3.6], gravity: 4, size: [0.25, 0.48], life: [0.5, 0.9] },
  embers: {
    behind: true,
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
    behind: true,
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
    size: [0.2, 0.4],
    life: [0.5, 0.9],
  },
} satisfies Record<string, Spray>;
/**
 * Follows the keys above, so renaming a row breaks its typed users at compile time.
 */
export type BurstKind = keyof typeof BURSTS;

/**
 * Gold stands twice so that two particles in three are gold. Three tones against the two sprites
 * of `healGlow` shift at each step, so crosses and sparkles both come in either colour.
 */
const HEAL_TONES: Tone[] = [
  [0x7df060, 1.8],
  [0xffd560, 1.8],
  [0xffd560, 1.8],
];
/**
 * The circle stays whole at any quality, because `spray` divides the turn by the count it really
 * lets go: 46 lie about 8 degrees apart, and at quality 0 the 16 that remain lie 22.5 apart.
 * Negative gravity speeds them upward as they fly out. The flash starts a little above the point
 * and the ring a little below it.
 */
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

/**
 * In `procSurge` the negative radius sets the second strand opposite the first, and the opposite
 * signs of `out` draw both toward the middle. With `turns`, a `height` pair is climbed evenly by
 * `k / count`, so the last of 16 starts at 0.99 and not at 1.1. `swirl` is only a sideways push
 * given at the start: the particles of `buffSwirl` fly straight, not round. `comboPoint` also
 * inherits from `sparks` its lift, gravity, life and `behind`.
 */
export const RECIPES = {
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
        radius: [1, 1.6],
        height: [0, 0.3],
        up: [1.5, 8],
        gravity: -1,
        size: [0.22, 0.42],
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
