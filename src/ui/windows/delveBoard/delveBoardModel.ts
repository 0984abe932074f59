import { companionUpgradeCosts } from '../../../game/content/instances/delves/companions';
import type { DelveDef } from '../../../game/content/instances/delves/delveDefs';
import type { ItemDef } from '../../../game/content/items/item';
import type { DelveShopOffer } from '../../../game/sim/instances/delves/views';

export interface Visitor {
  level: number;
  partySize: number;
  marks: number;
  companionRank: number;
}

export interface DelveBoardModel {
  levelMet: boolean;
  partyFits: boolean;
  canEnter: boolean;
  /** Null once it can learn no more. Copper isn't asked for: the rules say what is missing. */
  upgrade: { rank: number; marks: number; copper: number; affordable: boolean } | null;
}

const highestRank = Math.max(...Object.keys(companionUpgradeCosts).map(Number));

export function delveBoardModel(
  { minLevel, maxPlayers }: Pick<DelveDef, 'minLevel' | 'maxPlayers'>,
  { level, partySize, marks, companionRank }: Visitor,
): DelveBoardModel {
  const levelMet = level >= minLevel;
  const partyFits = partySize <= maxPlayers;
  const next = companionRank < highestRank ? companionUpgradeCosts[companionRank + 1] : undefined;
  return {
    levelMet,
    partyFits,
    canEnter: levelMet && partyFits,
    upgrade: next ? { rank: companionRank + 1, ...next, affordable: marks >= next.marks } : null,
  };
}

export interface DelveShopRow {
  itemId: string;
  marks: number;
  affordable: boolean;
  /** What is still to be done before it is sold. */
  needs: 'heroic' | number | null;
}

export function delveShopRows(
  offers: readonly DelveShopOffer[],
  items: Readonly<Record<string, ItemDef>>,
  marksHeld: number,
): DelveShopRow[] {
  return offers
    .filter(({ itemId }) => Object.hasOwn(items, itemId))
    .map(({ itemId, marks, unlocked, requiresHeroicClear, requiresClears }) => ({
      itemId,
      marks,
      affordable: marks <= marksHeld,
      needs: unlocked ? null : requiresHeroicClear ? 'heroic' : requiresClears,
    }));
}
