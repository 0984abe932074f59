// What sets single halls apart. One that isn't named here has only what `buildInterior` gives to all.

import type { HallLayout } from '../../game/content/instances/rooms';
import type { InteriorOptions } from '../../game/content/instances/variants';
import { type RunOut, UNDIMMED } from './kitPlacements';
import type { Setting } from './materials';
import type { Pack } from './moulds';
import { opensIntoChamber } from './nythraxisCrypt/chambers';
import { opensIntoLake } from './sunkenBastion/seaWindows';
import type { Works } from './works';

export interface HallFace {
  /** The pieces that stand nowhere else. */
  pack?: Pack;
  /** How far up its walls are seen. */
  runOut: RunOut;
  setting?: Setting;
  /** Over the size that they are drawn in, for walls that one looks over. */
  wallHeight?: number;
  /** Its stone and its fires, where they aren't its variant's. */
  dress?: InteriorOptions;
  /** Of what torches throw elsewhere. */
  torchlight?: number;
  /** The z of a passage that it frames and lights in its own way. */
  gate?: number;
  /** Yards from the middle at which the kit's flags begin. Within, it has a floor of its own. */
  flagsFrom?: number;
  /** Where what stands behind its walls has broken through them: the foot of a piece, or of the courses over it. */
  breached?(x: number, y: number, z: number): boolean;
  /** Adds its own to what every hall has. By then all other fires are known. */
  furnish(): Promise<(works: Works, layout: HallLayout) => void>;
}

const gravewyrmSanctum: HallFace = {
  pack: 'gravewyrmSanctum',
  runOut: [9, 17],
  dress: { floorTint: 0x77738a },
  torchlight: 0.48,
  gate: 67,
  // It lays them itself, under ash.
  flagsFrom: Infinity,
  // On either side of the gate, for what people bring.
  breached: (x, y, z) => y === 0 && z === 63 && Math.abs(x) > 14,
  furnish: async () => (await import('./gravewyrmSanctum/furnishSanctum')).furnishSanctum,
};

const arena: Pick<HallFace, 'runOut' | 'wallHeight' | 'flagsFrom' | 'breached'> = {
  runOut: UNDIMMED,
  wallHeight: 0.85,
  flagsFrom: Infinity,
  // There is nothing over its walls but who looks on.
  breached: (_x, y) => y > 0,
};

/** By the dungeon. */
export const hallFaces: Partial<Record<string, HallFace>> = {
  hollow_crypt: {
    pack: 'hollowCrypt',
    runOut: [7, 19],
    flagsFrom: 11.3,
    furnish: async () => (await import('./hollowCrypt/furnishHollowCrypt')).furnishHollowCrypt,
  },
  drowned_temple: {
    pack: 'drownedTemple',
    runOut: [15, 28],
    setting: 'flooded',
    // Paler than elsewhere under the lake, so that candles count.
    dress: { wallTint: 0xbccabc, torch: { flame: 0xc8fff0, emissive: 0x28b8a8, light: 0x86d8c8 } },
    torchlight: 0.36,
    gate: 66,
    flagsFrom: 13,
    furnish: async () => (await import('./drownedTemple/furnishTemple')).furnishTemple,
  },
  sunken_bastion: {
    pack: 'sunkenBastion',
    runOut: [8, 18],
    setting: 'flooded',
    torchlight: 0.62,
    flagsFrom: 13,
    breached: opensIntoLake,
    furnish: async () => (await import('./sunkenBastion/furnishBastion')).furnishBastion,
  },
  nythraxis_crypt: {
    pack: 'nythraxisCrypt',
    runOut: [7, 19],
    dress: { wallTint: 0x6e6c7e, floorTint: 0x8c8994 },
    flagsFrom: Infinity,
    breached: opensIntoChamber,
    furnish: async () => (await import('./nythraxisCrypt/furnishNythraxisCrypt')).furnishNythraxisCrypt,
  },
  nythraxis_boss_arena: {
    pack: 'nythraxisBossArena',
    runOut: [26, 64],
    dress: { wallTint: 0xa4a4bc },
    flagsFrom: Infinity,
    // He has his hands on what is left of it.
    breached: (x, y, z) => z > 125 && Math.abs(x) < (y > 0 ? 44 : 13),
    furnish: async () => (await import('./nythraxisBossArena/furnishBossArena')).furnishBossArena,
  },
  arena_coliseum: {
    ...arena,
    dress: { wallTint: 0xfff0dc },
    furnish: async () => (await import('./arenas/furnishColiseum')).furnishColiseum,
  },
  arena_drowned_court: {
    ...arena,
    pack: 'drownedCourt',
    setting: 'flooded',
    // Pearls, against all the blue.
    dress: { torch: { flame: 0xfff4d8, emissive: 0xe8a850, light: 0xffd8a0, isPearl: true } },
    furnish: async () => (await import('./arenas/furnishDrownedCourt')).furnishDrownedCourt,
  },
  gravewyrm_sanctum: gravewyrmSanctum,
  // It borrows the place.
  campaign_trial_room: gravewyrmSanctum,
};
