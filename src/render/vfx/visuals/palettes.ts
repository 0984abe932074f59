// What makes a school known at a glance: its colours, the small things it scatters, how it bursts and what it leaves.
import type { School } from '../../../game/content/shared/constants';
import type { DecalKind } from '../draw/sharedVfxTextures';
import type { FlipbookStyle } from '../pools/airPools';
import type { BoltStyle } from '../pools/trailPool';
import type { Look } from '../vfxEmitter';

interface PaletteLook extends Look {
  /** Of the light it throws. */
  school: School;
  flipbook: FlipbookStyle;
  decal: DecalKind;
  bolt: BoltStyle;
}

/** Deeper than the interface's school colours: brightness pales them. */
export const PALETTES = {
  fire: {
    color: 0xff5410,
    accent: 0xff9a24,
    mote: 'flame',
    school: 'fire',
    flipbook: 'flame',
    decal: 'ember',
    bolt: 'rock',
  },
  frost: {
    color: 0x2f9cff,
    accent: 0x8fdcff,
    mote: 'snowflake',
    school: 'frost',
    flipbook: 'shatter',
    decal: 'rime',
    bolt: 'shard',
  },
  arcane: {
    color: 0xb43cff,
    accent: 0xff7ae6,
    mote: 'sparkle',
    school: 'arcane',
    flipbook: 'electric',
    decal: 'rune',
    bolt: 'comet',
  },
  storm: {
    color: 0x3f7cff,
    accent: 0xa6dcff,
    mote: 'bolt',
    school: 'frost',
    flipbook: 'electric',
    decal: 'char',
    bolt: 'comet',
  },
  holy: {
    color: 0xffb428,
    accent: 0xffe08a,
    mote: 'sparkle',
    school: 'holy',
    flipbook: 'radiance',
    decal: 'rune',
    bolt: 'comet',
  },
  gold: {
    color: 0xff9418,
    accent: 0xffcf4a,
    mote: 'star',
    school: 'holy',
    flipbook: 'radiance',
    decal: 'rune',
    bolt: 'comet',
  },
  moon: {
    color: 0x6f7dff,
    accent: 0xc9d6ff,
    mote: 'star',
    school: 'frost',
    flipbook: 'radiance',
    decal: 'rune',
    bolt: 'shard',
  },
  nature: {
    color: 0x1fd860,
    accent: 0xdcff7a,
    mote: 'leaf',
    school: 'nature',
    flipbook: 'verdant',
    decal: 'rune',
    bolt: 'comet',
  },
  water: {
    color: 0x10c8c0,
    accent: 0x8affe0,
    mote: 'drop',
    school: 'frost',
    flipbook: 'verdant',
    decal: 'rune',
    bolt: 'wisp',
  },
  venom: {
    color: 0x6fe010,
    accent: 0xd8ff40,
    mote: 'drop',
    school: 'nature',
    flipbook: 'void',
    decal: 'char',
    bolt: 'wisp',
  },
  shadow: {
    color: 0x7420e8,
    accent: 0xb066ff,
    mote: 'magicWisp',
    school: 'shadow',
    flipbook: 'void',
    decal: 'rune',
    bolt: 'wisp',
  },
  blood: {
    color: 0xd80812,
    accent: 0xff2e1e,
    mote: 'drop',
    school: 'fire',
    flipbook: 'flame',
    decal: 'crack',
    bolt: 'rock',
  },
  earth: {
    color: 0xd8862c,
    accent: 0xf0c070,
    mote: 'debris',
    school: 'physical',
    flipbook: 'shatter',
    decal: 'crack',
    bolt: 'comet',
  },
  physical: {
    color: 0xffc27a,
    accent: 0xffe9c4,
    mote: 'sparkle',
    school: 'physical',
    flipbook: 'electric',
    decal: 'crack',
    bolt: 'comet',
  },
} satisfies Record<string, PaletteLook>;

export type Palette = keyof typeof PALETTES;

/** A school that a newer server knows looks arcane. */
export function schoolPalette(school: string): Palette {
  return Object.hasOwn(PALETTES, school) ? (school as Palette) : 'arcane';
}

export const schoolLook = (school: string): Look => PALETTES[schoolPalette(school)];
