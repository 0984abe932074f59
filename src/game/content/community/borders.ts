import { own } from '../shared/records';

export interface BorderPalette {
  /** The dark outer line, the metal, and the light inside it. */
  edge: string;
  frame: string;
  glow: string;
}

/** The borders that deeds grant, round a nameplate's name and a portrait. */
export const borderPalettes = {
  paragon: { edge: '#232c3a', frame: '#d5e0ee', glow: '#7fa6d6' },
  mythic: { edge: '#25104a', frame: '#b98cff', glow: '#6f3fd8' },
  curator: { edge: '#3d2708', frame: '#ffd766', glow: '#c8841c' },
  wayfarer: { edge: '#10301c', frame: '#86dc8a', glow: '#2f9a5c' },
  delver: { edge: '#0a2a38', frame: '#66dcf0', glow: '#1f86ad' },
  gladiator: { edge: '#3c0c0c', frame: '#ff7d62', glow: '#bf2a22' },
} satisfies Record<string, BorderPalette>;

/** By the deed that grants it. */
const byDeed: Record<string, keyof typeof borderPalettes> = {
  prog_paragon: 'paragon',
  prog_mythic: 'mythic',
  exp_all_lands: 'wayfarer',
  dgn_all_heroic: 'delver',
  pvp_rating_1v1: 'gladiator',
  col_curator: 'curator',
};

export function borderPaletteOf(id: string | null): BorderPalette | null {
  const worn = id ?? '';
  return own<BorderPalette>(borderPalettes, own(byDeed, worn) ?? worn) ?? null;
}
