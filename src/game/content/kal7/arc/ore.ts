// What the campaign's ore gives.
import { kal7RankRequiredLevel } from '../gear/equipment';
import { type Kal7EquipmentRank, kal7EquipmentRanks } from '../gear/ranks';
import type { Kal7MaterialKey } from '../materials';
import type { Kal7ArcMap } from './arcMaps';

/** The best that one can wear by the end of a map. */
export function kal7MapRank({ levelMax }: Pick<Kal7ArcMap, 'levelMax'>): Kal7EquipmentRank {
  const wearable = kal7EquipmentRanks.filter(({ catalogRank }) => kal7RankRequiredLevel(catalogRank) <= levelMax);
  return wearable.at(-1) ?? kal7EquipmentRanks[0];
}

/** Every vein of a map holds the metal of that rank. */
export function kal7MapOre(map: Pick<Kal7ArcMap, 'levelMax'>): Kal7MaterialKey {
  return kal7MapRank(map).metal;
}
