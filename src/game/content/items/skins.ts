// The looks that a cache can hold: skins of the player's class, and the paints of the walking suit.
export const skinRanks = ['uncommon', 'rare', 'epic'] as const;
export type SkinRank = (typeof skinRanks)[number];
export type SkinCatalog = 'class' | 'mech';

/** Seventy caches of a hundred hold an uncommon skin, five an epic one. */
export const skinRankOf = (roll: number): SkinRank => (roll < 0.7 ? 'uncommon' : roll < 0.95 ? 'rare' : 'epic');

export interface MechChroma {
  id: string;
  rank: SkinRank;
}

/** A skin's number in the suit's catalog is its place here, and that of its sheet. */
export const mechChromas: readonly MechChroma[] = [
  { id: 'amber_crimson', rank: 'uncommon' },
  { id: 'crimson_amber', rank: 'uncommon' },
  { id: 'cyan_magenta', rank: 'uncommon' },
  { id: 'magenta_cyan', rank: 'uncommon' },
  { id: 'orange_steel', rank: 'uncommon' },
  { id: 'steel_orange', rank: 'uncommon' },
  { id: 'forest_pink', rank: 'uncommon' },
  { id: 'pink_forest', rank: 'uncommon' },
  { id: 'amethyst_silver', rank: 'rare' },
  { id: 'ivory_copper', rank: 'rare' },
  { id: 'onyx_gold', rank: 'rare' },
  { id: 'imperial_crimson', rank: 'epic' },
  { id: 'imperial_gold', rank: 'epic' },
  { id: 'vanguard_azure', rank: 'epic' },
  { id: 'vanguard_chrome', rank: 'epic' },
];

/** Every class has the same eight; the first is what he begins in, and no prize. */
const CLASS_SKIN_RANKS: readonly (SkinRank | null)[] = [
  null,
  ...(['uncommon', 'uncommon', 'uncommon', 'rare', 'rare', 'epic', 'epic'] as const),
];
export const LAST_CLASS_SKIN = CLASS_SKIN_RANKS.length - 1;

export interface EventSkin {
  index: number;
  rank: SkinRank;
  chromaId?: string;
}

export const eventSkins: Readonly<Record<SkinCatalog, readonly EventSkin[]>> = {
  class: CLASS_SKIN_RANKS.flatMap((rank, index) => (rank ? [{ index, rank }] : [])),
  mech: mechChromas.map(({ id, rank }, index) => ({ index, rank, chromaId: id })),
};

export const isRankWithin = (rank: SkinRank, rolled: SkinRank): boolean =>
  skinRanks.indexOf(rank) <= skinRanks.indexOf(rolled);
