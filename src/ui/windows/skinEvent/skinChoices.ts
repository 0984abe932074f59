import { eventSkins, type SkinCatalog, type SkinRank, skinRanks } from '../../../game/content/items/skins';

/** Where each rank lies on the wheel, in parts of a turn; the first reaches over the top. */
const SEGMENTS: Record<SkinRank, readonly [from: number, to: number]> = {
  uncommon: [-0.14, 0.42],
  rare: [0.42, 0.66],
  epic: [0.66, 0.86],
};
/** It never rests so near a border that one could wonder. */
const CLEAR_OF_BORDER = 0.15;

/** Degrees that the wheel has turned when the pointer at its top stands on that rank. */
export function landingAngle(rank: SkinRank, roll: number): number {
  const [from, to] = SEGMENTS[rank];
  const at = from + (to - from) * (CLEAR_OF_BORDER + roll * (1 - 2 * CLEAR_OF_BORDER));
  return ((1 - at) % 1) * 360;
}

export interface SkinTier {
  rank: SkinRank;
  isLocked: boolean;
  skins: readonly number[];
}

/** From the highest; those above the rolled rank can be looked at, but not taken. */
export function skinTiers(catalog: SkinCatalog, rolled: SkinRank): SkinTier[] {
  return [...skinRanks].reverse().map((rank) => ({
    rank,
    isLocked: skinRanks.indexOf(rank) > skinRanks.indexOf(rolled),
    skins: eventSkins[catalog].filter((skin) => skin.rank === rank).map(({ index }) => index),
  }));
}
