// What is gathered on the campaign's maps: six veins and six patches of herbs on each, round its six sites.

import type { ItemQuality } from '../../items/item';
import type { ResourceNode } from '../../professions/nodes';
import type { Point } from '../../shared/geometry';
import { type Kal7MaterialFamily, type Kal7MaterialKey, type Kal7MaterialRank, kal7RankedMaterial } from '../materials';
import { type Kal7ArcMap, kal7ArcMaps } from './arcMaps';
import { kal7MapOre } from './ore';
import { kal7MapPlacements } from './placement';

const HERBS = ['herbLeaf', 'herbRoot', 'reishi', 'flowerOil', 'centuryFruit'] as const satisfies Kal7MaterialKey[];
/** Beside the herb itself one finds a rarer kind of these. */
const FAMILIES = ['noirsoulHerb', 'flowerOil', 'centuryFruit'] as const satisfies Kal7MaterialFamily[];

/** Two a map, and the second comes again on the next. */
export function kal7MapHerbs({ sequence }: Pick<Kal7ArcMap, 'sequence'>): readonly Kal7MaterialKey[] {
  return [HERBS[(sequence - 1) % HERBS.length], HERBS[sequence % HERBS.length]];
}

export function kal7MapHerbFamily({ sequence }: Pick<Kal7ArcMap, 'sequence'>): Kal7MaterialFamily {
  return FAMILIES[(sequence - 1) % FAMILIES.length];
}

/** Where a herb grows. */
export function kal7HerbMaps(material: Kal7MaterialKey): readonly Kal7ArcMap[] {
  return kal7ArcMaps.filter((map) => kal7MapHerbs(map).includes(material));
}

export type Kal7GatherReward =
  | { readonly kind: 'ore'; readonly material: Kal7MaterialKey; readonly darksteel: boolean }
  | { readonly kind: 'training-material'; readonly material: Kal7MaterialKey; readonly family: Kal7MaterialFamily };

/** The first two veins of a map hold darksteel as well. */
const DARKSTEEL_VEINS = 2;
const ORE_FROM_SITE: Point = { x: -13, z: -9 }; // yards
const HERB_FROM_SITE: Point = { x: -8, z: 13 };

const rewards = new Map<string, Kal7GatherReward>();

function nodesOf(map: Kal7ArcMap): ResourceNode[] {
  const code = `m${String(map.sequence).padStart(2, '0')}`;
  const zoneId = `kal7_${map.mapId}`;
  return kal7MapPlacements[map.sequence - 1].sites.flatMap(({ pos }, index): ResourceNode[] => {
    const node = (type: 'ore' | 'herb', from: Point): ResourceNode => {
      const id = `${type}_kal7_${code}_${index + 1}`;
      const at = { x: pos.x + from.x, z: pos.z + from.z };
      return { id, zoneId, type, pos: at, level: map.levelMin, tier: 1, materialTier: 1 };
    };
    const ore = node('ore', ORE_FROM_SITE);
    const herb = node('herb', HERB_FROM_SITE);
    rewards.set(ore.id, { kind: 'ore', material: kal7MapOre(map), darksteel: index < DARKSTEEL_VEINS });
    const material = kal7MapHerbs(map)[index % 2];
    rewards.set(herb.id, { kind: 'training-material', material, family: kal7MapHerbFamily(map) });
    return [ore, herb];
  });
}

export const kal7ResourceNodes: readonly ResourceNode[] = kal7ArcMaps.flatMap(nodesOf);

export function kal7GatherReward(nodeId: string): Kal7GatherReward | undefined {
  return rewards.get(nodeId);
}

/** Of the rarer kind that comes with a herb. */
export function kal7GatheredKind(family: Kal7MaterialFamily, rarity: ItemQuality): Kal7MaterialKey {
  const rank: Kal7MaterialRank = rarity === 'legendary' || rarity === 'epic' ? rarity : 'rare';
  return kal7RankedMaterial(family, rank);
}
