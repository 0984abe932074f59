/**
 * Holds the colours of all icons as plain data: a recipe names one set of inks for its glyphs and
 * effects, which a single glyph may override, and one background for the tile. Colours must be
 * written as six-digit hex, because `colorWithAlpha` cuts them into pairs at fixed places; `#fff`
 * would give 255, 15 and NaN.
 */
export interface IconPalette {
  /** The body's middle tone. */
  base: string;
  /**
   * First stop of `lit` and `rounded`, so it falls on the upper left or on the hot spot.
   */
  light: string;
  dark: string;
  /** What shines by itself. */
  glow: string;
  /** Outlines and small dark parts. */
  accent: string;
}

/**
 * All five arguments are strings, so the compiler does not notice two that are swapped; the order
 * is that of the interface.
 */
const palette = (base: string, light: string, dark: string, glow: string, accent: string): IconPalette => ({
  base,
  light,
  dark,
  glow,
  accent,
});

export const iconPalettes = {
  steel: palette('#aebdc8', '#eef4f8', '#4e5a66', '#cfe4ff', '#2b333c'),
  gold: palette('#e8b33a', '#ffe9a8', '#8a5f12', '#ffd97a', '#5c3e08'),
  blood: palette('#c0392b', '#ff8a70', '#5e120c', '#ff5533', '#2e0805'),
  bone: palette('#e8e0cc', '#fffaf0', '#8f8468', '#fff8d8', '#4a4334'),
  ember: palette('#ff7a1a', '#ffd9a0', '#8a2a08', '#ffb45e', '#401004'),
  ice: palette('#9fd8ff', '#eafaff', '#2a6ea8', '#c8f0ff', '#123c5e'),
  venom: palette('#7ad94a', '#d8ffb0', '#2a6e18', '#a8ff70', '#0d330a'),
  arcanePink: palette('#c66ee8', '#f0c8ff', '#5e2a78', '#e0a0ff', '#2a0e38'),
  shadowPurple: palette('#8a5fb0', '#cdaae8', '#38204e', '#b48ad0', '#150a20'),
  holyGold: palette('#ffe080', '#fff7d0', '#a8761a', '#fff0b0', '#5e3f08'),
  leafGreen: palette('#5fb544', '#c4f0a0', '#225e18', '#9fe070', '#0d2e0a'),
  sky: palette('#6fb6ff', '#d4ecff', '#1f5a9e', '#a0d4ff', '#0c2c50'),
  earthBrown: palette('#a8703c', '#e0b070', '#5a3414', '#d89a50', '#2a1608'),
  silverWhite: palette('#e8eef2', '#ffffff', '#8a98a4', '#f0f8ff', '#3c4650'),
  leather: palette('#b98a52', '#e8c48e', '#6a4520', '#d8aa6a', '#33200c'),
  cloth: palette('#b0a4d8', '#e0d8f4', '#5a4e84', '#d0c4f0', '#2a2444'),
  pink: palette('#f0a8c0', '#ffe0ec', '#a05878', '#ffd0e0', '#4e2030'),
};

/** Light centre, middle, dark rim. */
export const iconBackgrounds = {
  fire: ['#ffb45e', '#b23410', '#38100a'],
  frost: ['#bfe8ff', '#1d5e9e', '#0a1d38'],
  arcane: ['#e8b8ff', '#6e34a0', '#1e0a33'],
  shadow: ['#9a70c0', '#41245c', '#100618'],
  holy: ['#fff3c0', '#c89018', '#43300a'],
  nature: ['#c0e890', '#357a2a', '#0c230d'],
  storm: ['#a8c8e8', '#3a5a80', '#101c2c'],
  steel: ['#c8d4dc', '#5a6878', '#181d24'],
  fury: ['#ff9468', '#a02818', '#2e0a06'],
  blood: ['#d86858', '#7e1810', '#260604'],
  earth: ['#d8a868', '#74481e', '#20120a'],
  leather: ['#d0a06a', '#6e4824', '#1e1208'],
  cloth: ['#c8b8e8', '#564878', '#181226'],
  wood: ['#c89858', '#6a4520', '#1c1006'],
  food: ['#f0c070', '#8a5424', '#281406'],
  drink: ['#a0d8f0', '#2a6890', '#0a2030'],
  junk: ['#a8a8a0', '#4e4e48', '#141412'],
  treasure: ['#ffd970', '#a07818', '#2e2206'],
  parchment: ['#f0e0b0', '#907040', '#2a200c'],
};

/**
 * Both name types follow the keys of their tables: a new row extends them by itself, and removing
 * one breaks the build wherever its name is still used with these types.
 */
export type PaletteName = keyof typeof iconPalettes;
export type BackgroundName = keyof typeof iconBackgrounds;
