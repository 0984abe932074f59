// How each glowing weapon glows: its collection's light, and layers that fit its own shape.
import type { WeaponSkinModel } from '../../../game/content/models/weaponModels';
import type { WeaponGlowParams } from './glowTextures';
import type { Anchor, FxRecord, LayerRecords } from './layers';
import type { SkyStyle } from './sprites';

export interface ShellRecord {
  color: number;
  strength: number;
  power: number;
}
export interface LightRecord {
  color: number;
  intensity: number;
  distance: number;
  at?: Anchor;
  flicker: number;
  hz: number;
}
export interface WeaponVfxTier {
  emissive: WeaponGlowParams;
  shell: ShellRecord;
  light: LightRecord;
  pool: { color: number; opacity: number; radius: number };
  sky: SkyStyle;
}
export type TierName = 'forge' | 'frost' | 'star';
export interface WeaponVfxSpec {
  tier: TierName;
  emissive?: Partial<WeaponGlowParams>;
  shell?: Partial<ShellRecord>;
  light?: Partial<LightRecord>;
  fx?: readonly FxRecord[];
}

export const weaponVfxTiers: Readonly<Record<TierName, WeaponVfxTier>> = {
  forge: {
    emissive: {
      hue: [8, 48],
      minS: 0.6,
      minL: 0.4,
      whiteL: 0.97,
      whiteScale: 0,
      tint: 0xff6a12,
      intensity: 2.2,
      pulse: 0.4,
      pulseHz: 0.35,
    },
    shell: { color: 0xff6a1c, strength: 0.3, power: 2.6 },
    light: { color: 0xff8a3c, intensity: 1.6, distance: 3.2, flicker: 0.24, hz: 1.4 },
    pool: { color: 0xff7a28, opacity: 0.5, radius: 0.9 },
    sky: 'forge',
  },
  frost: {
    emissive: {
      hue: [185, 212],
      minS: 0.75,
      minL: 0.5,
      whiteL: 0.97,
      whiteScale: 0.3,
      tint: 0x5cc8ff,
      intensity: 1.9,
      pulse: 0.3,
      pulseHz: 0.22,
    },
    shell: { color: 0x8adcff, strength: 0.36, power: 2.2 },
    light: { color: 0x8ad4ff, intensity: 1.7, distance: 3.4, flicker: 0.08, hz: 0.5 },
    pool: { color: 0x7ccfff, opacity: 0.5, radius: 1 },
    sky: 'frost',
  },
  star: {
    emissive: {
      hue: [235, 290],
      minS: 0.7,
      minL: 0.5,
      whiteL: 0.97,
      whiteScale: 0,
      tint: 0xa884ff,
      intensity: 2.4,
      pulse: 0.36,
      pulseHz: 0.28,
    },
    shell: { color: 0x9a78ff, strength: 0.42, power: 2.1 },
    light: { color: 0xb49aff, intensity: 2.1, distance: 4, flicker: 0.12, hz: 0.7 },
    pool: { color: 0x9a78ff, opacity: 0.6, radius: 1.15 },
    sky: 'night',
  },
};

type Made<Kind extends keyof LayerRecords> = { kind: Kind } & LayerRecords[Kind];
const at = (yF: number, zF = 0.5): Anchor => ({ yF, zF });

const embers = (from: number, to: number, count: number, reach = 0.03): Made<'drift'> => ({
  kind: 'drift',
  line: [at(from), at(to)],
  count,
  spread: [reach * 0.6, 0.02, reach],
  vel: [0, 0.22, 0],
  life: [0.9, 1.9],
  size: [0.012, 0.026],
  swirl: 0.07,
  colorA: 0xffb04a,
  colorB: 0xff4a12,
  opacity: 0.9,
});
/** It falls, as cold air does. */
const rime = (from: number, to: number, count: number, reach = 0.05): Made<'drift'> => ({
  kind: 'drift',
  line: [at(from), at(to)],
  count,
  spread: [reach, 0.03, reach],
  vel: [0, -0.12, 0],
  life: [1.6, 3],
  size: [0.05, 0.1],
  swirl: 0.05,
  grow: 1.2,
  colorA: 0xbfeaff,
  colorB: 0x6fb8ff,
  opacity: 0.16,
});
const glints = (count: number, color: number, yMinF = 0.25): Made<'twinkles'> => ({
  kind: 'twinkles',
  surface: { count, yMinF },
  size: [0.05, 0.1],
  rate: [0.14, 0.4],
  color,
  star: true,
});
const flakes = (yF: number, count: number, radius: number): Made<'motes'> => ({
  kind: 'motes',
  at: at(yF),
  count,
  radius: [radius * 0.7, radius],
  speed: [0.3, 0.8],
  tilt: 0.6,
  size: [0.018, 0.034],
  colorA: 0xffffff,
  colorB: 0x7cd0ff,
  opacity: 0.9,
});
const stars = (yF: number, count: number, radius: number, heroCount = 2): Made<'motes'> => ({
  kind: 'motes',
  at: at(yF),
  count,
  heroCount,
  radius: [radius * 0.65, radius],
  speed: [-1.1, 0.5],
  tilt: 0.8,
  size: [0.022, 0.042],
  heroSize: 0.09,
  bob: 0.05,
  colorA: 0xffe2a0,
  colorB: 0xa078ff,
});
const ribbon = (from: number, to: number, turns: number, radius: number): Made<'aurora'> => ({
  kind: 'aurora',
  helix: { from: at(from), to: at(to), turns, radius },
  width: 0.05,
  amp: 0.012,
  opacity: 0.55,
});
const heart = (yF: number, size: number, color: number, zF = 0.5): Made<'coreSprite'> => ({
  kind: 'coreSprite',
  at: at(yF, zF),
  size,
  color,
});
const FIRE = 0xffc070;
const ICE = 0xd8f4ff;
const GOLD = 0xffe6a8;

const forge = (...fx: FxRecord[]): WeaponVfxSpec => ({ tier: 'forge', fx });
const frost = (...fx: FxRecord[]): WeaponVfxSpec => ({ tier: 'frost', fx });
const star = (...fx: FxRecord[]): WeaponVfxSpec => ({ tier: 'star', fx });

/** The guild's plain steel has none. */
export const weaponVfxSpecs: Readonly<Partial<Record<WeaponSkinModel, WeaponVfxSpec>>> = {
  cinderbrand: forge(embers(0.2, 0.95, 26), glints(8, FIRE)),
  emberbite: { ...forge(embers(0.72, 0.95, 22, 0.12), glints(7, FIRE, 0.7)), light: { at: at(0.85) } },
  smoulderfall: { ...forge(embers(0.82, 0.95, 28, 0.14), glints(5, FIRE, 0.75)), shell: { strength: 0.22 } },
  ashspark_shiv: forge(embers(0.35, 0.95, 14, 0.02), glints(5, FIRE)),
  forgeheart_stave: {
    ...forge(embers(0.84, 0.97, 26, 0.08), glints(6, FIRE, 0.6)),
    light: { at: at(0.9), intensity: 2 },
  },
  emberwrought_wand: { ...forge(embers(0.8, 0.98, 16, 0.03), glints(4, FIRE, 0.5)), light: { at: at(0.88) } },
  cinderlatch: forge(embers(0.45, 0.65, 18, 0.3), glints(8, FIRE, 0)),

  glaciersplit: frost(rime(0.65, 0.9, 12, 0.16), flakes(0.82, 10, 0.24), glints(10, ICE, 0.6)),
  rimecrusher: frost(rime(0.75, 0.95, 12, 0.12), flakes(0.86, 12, 0.22), glints(9, ICE, 0.7)),
  frostbite: frost(rime(0.35, 0.95, 8, 0.03), flakes(0.6, 6, 0.1), glints(6, ICE, 0.3)),
  hoarfrost_vigil: {
    ...frost(rime(0.84, 0.95, 14, 0.1), flakes(0.91, 14, 0.22), glints(9, ICE, 0.7)),
    light: { at: at(0.91), intensity: 2.1 },
  },
  shard_of_everwinter: frost(rime(0.6, 0.95, 8, 0.04), flakes(0.72, 8, 0.1), glints(6, ICE, 0.5)),
  winterbite: frost(rime(0.1, 0.9, 16, 0.06), flakes(0.5, 14, 0.34), glints(12, ICE, 0)),

  solheim_last_light_of_the_dawn: star(
    ribbon(0.2, 0.98, 1.5, 0.075),
    heart(0.2, 0.16, GOLD),
    stars(0.55, 12, 0.2),
    glints(10, GOLD),
  ),
  skyrender_the_firmament_s_wound: star(
    ribbon(0.55, 0.98, 1.2, 0.2),
    heart(0.8, 0.18, 0xc8a8ff, 0.55),
    stars(0.82, 14, 0.3),
    glints(9, GOLD, 0.6),
  ),
  starfall_judgment_of_the_heavens: star(
    ribbon(0.3, 0.86, 2, 0.09),
    heart(0.86, 0.24, 0xc8a8ff),
    stars(0.86, 18, 0.26, 3),
    glints(8, GOLD, 0.65),
  ),
  astravyr_fang_of_the_fallen_star: star(
    ribbon(0.3, 0.98, 1.2, 0.05),
    heart(0.36, 0.1, 0xc8a8ff),
    stars(0.6, 8, 0.12, 1),
    glints(7, GOLD, 0.2),
  ),
  cosmarch_spire_of_the_endless_void: star(
    ribbon(0.45, 0.84, 3, 0.07),
    heart(0.89, 0.26, 0xc8a8ff),
    stars(0.89, 20, 0.26, 3),
    glints(8, GOLD, 0.75),
  ),
  emberwish_mote_of_the_dying_sun: star(
    ribbon(0.2, 0.78, 1.5, 0.035),
    heart(0.83, 0.2, GOLD),
    stars(0.83, 12, 0.14, 2),
    glints(5, GOLD, 0.6),
  ),
  meteorlatch_the_sky_s_last_judgment: star(
    heart(0.7, 0.2, 0xc8a8ff, 0.72),
    stars(0.6, 14, 0.34, 3),
    glints(12, GOLD, 0),
  ),
  encore_the_second_falling_star: star(heart(0.6, 0.24, GOLD, 0.74), stars(0.6, 16, 0.3, 4), glints(10, GOLD, 0)),
};
