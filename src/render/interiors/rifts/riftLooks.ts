// How each theme of the rifts differs from the others beyond its own pieces: what its pools are, what drifts in its air,
// and where its pillars burn. A theme is known by form first, by colour second.

import type { RiftFloor } from '../../../game/content/instances/rifts/riftFloor';

export interface PoolLook {
  /** What lies deepest, what shines, and what floats on top of it. */
  deep: number;
  bright: number;
  crust: number;
  /** The share of it that is crusted over. */
  crusted: number;
  /** Yards a second. */
  flow: number;
  /** Of the light that it throws. */
  glow: number;
}

export interface MotesLook {
  shape: 'flake' | 'spark' | 'dot' | 'shard';
  colour: number;
  /** Yards a second, upward; and how far they are carried sideways. */
  rise: number;
  sway: number;
  /** Yards. */
  size: number;
  count: number;
  /** Light, not matter. */
  shines: boolean;
}

export interface RiftLook {
  pool: PoolLook;
  motes: MotesLook;
  /** The light that a pillar throws: yards out toward the aisle, its height, strength and reach. */
  lamp: readonly [out: number, up: number, intensity: number, radius: number];
  /** Open flames on a pillar, turned as it is. */
  flames?: readonly (readonly [out: number, up: number, size: number])[];
  /** How much of the floor is strewn with what is the theme's own. */
  strewn: number;
  /** Lightning leaps from pillar to pillar. */
  arcs?: true;
  /** Behind its dais stands a thing of its own, in place of what hangs on the other walls. */
  landmark?: true;
}

type ThemeId = RiftFloor['themeId'];

// biome-ignore format: a table
export const riftLooks: Record<ThemeId, RiftLook> = {
  frost: {
    pool: { deep: 0x041a30, bright: 0x3f9ce0, crust: 0xa8cfe8, crusted: 0.62, flow: 0.12, glow: 9 },
    motes: { shape: 'flake', colour: 0xeaf6ff, rise: -0.9, sway: 0.6, size: 0.09, count: 900, shines: false },
    lamp: [1.6, 4.6, 70, 16],
    strewn: 0,
  },
  ember: {
    pool: { deep: 0x6a1002, bright: 0xff9a24, crust: 0x1c0f0c, crusted: 0.66, flow: 0.22, glow: 30 },
    motes: { shape: 'spark', colour: 0xffa040, rise: 1.5, sway: 0.8, size: 0.07, count: 420, shines: true },
    lamp: [1.8, 3.4, 90, 17],
    strewn: 0,
  },
  venom: {
    pool: { deep: 0x16300a, bright: 0xb4ff3a, crust: 0x4c7a1a, crusted: 0.3, flow: 0.3, glow: 16 },
    motes: { shape: 'dot', colour: 0xc8ff6a, rise: 0.22, sway: 0.9, size: 0.1, count: 340, shines: true },
    lamp: [1.7, 3.2, 70, 16],
    strewn: 0.3,
    landmark: true,
  },
  bone: {
    pool: { deep: 0x0c0a08, bright: 0x9ae0b0, crust: 0xb0a482, crusted: 0.45, flow: 0.08, glow: 8 },
    motes: { shape: 'dot', colour: 0xd8ccaa, rise: -0.08, sway: 0.35, size: 0.05, count: 420, shines: false },
    lamp: [1.7, 3, 74, 16],
    strewn: 0,
  },
  brute: {
    pool: { deep: 0x0a0604, bright: 0xff6a1c, crust: 0x1a120c, crusted: 0.84, flow: 0.06, glow: 14 },
    motes: { shape: 'spark', colour: 0xffb060, rise: 0.7, sway: 0.7, size: 0.05, count: 180, shines: true },
    lamp: [2, 6.4, 96, 19],
    flames: [[1.2, 5.3, 0.85], [-1.2, 5.3, 0.85]],
    strewn: 0.26,
    landmark: true,
  },
  void: {
    pool: { deep: 0x040108, bright: 0x7a34f0, crust: 0x1a0c30, crusted: 0.1, flow: 0.4, glow: 14 },
    motes: { shape: 'shard', colour: 0xc090ff, rise: 0.45, sway: 0.25, size: 0.11, count: 300, shines: true },
    lamp: [1.7, 3.8, 76, 16],
    strewn: 0,
  },
  storm: {
    pool: { deep: 0x041226, bright: 0x3a9cf0, crust: 0x0c2c50, crusted: 0.34, flow: 0.9, glow: 16 },
    motes: { shape: 'spark', colour: 0xa8f4ff, rise: -2.6, sway: 1.6, size: 0.05, count: 300, shines: true },
    lamp: [1.7, 6.4, 84, 18],
    strewn: 0,
    arcs: true,
    landmark: true,
  },
  tide: {
    pool: { deep: 0x02262e, bright: 0x62f0da, crust: 0x0c5a5e, crusted: 0.35, flow: 0.35, glow: 12 },
    motes: { shape: 'dot', colour: 0xa8fff0, rise: 0.6, sway: 0.4, size: 0.07, count: 380, shines: true },
    lamp: [1.6, 4.2, 70, 16],
    strewn: 0.34,
    landmark: true,
  },
  infernal: {
    pool: { deep: 0x5a0802, bright: 0xff7a20, crust: 0x180808, crusted: 0.6, flow: 0.26, glow: 30 },
    motes: { shape: 'spark', colour: 0xff7038, rise: 1.2, sway: 0.7, size: 0.07, count: 420, shines: true },
    lamp: [1.7, 3.4, 80, 16],
    strewn: 0,
  },
};
