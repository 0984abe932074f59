// Where the creatures of a campaign map live.
import type { SpawnCamp } from '../../zones/mob';
import { kal7MobRosters } from '../mobTables';
import type { Kal7ArcMap } from './arcMaps';
import { kal7AuthoredMaps } from './authoredMaps';
import type { Kal7MapPlacement } from './placement';

const CAMP_RADII = [25, 25, 28, 28, 20];
const CAMP_COUNTS = [7, 7, 8, 8, 9];

export function kal7MobCamps(map: Kal7ArcMap, { sites }: Kal7MapPlacement): SpawnCamp[] {
  const mobIdOf = (mobId: string): string => `kal7_${map.mapId}_${mobId}`;
  const authored = kal7AuthoredMaps[map.mapId];
  if (authored) {
    return authored.camps.map(({ mobId, center, radius, count, levelRange }) => ({
      mobId: mobIdOf(mobId),
      center,
      radius,
      count,
      minLevel: levelRange[0],
      maxLevel: levelRange[1],
      offStream: true,
    }));
  }
  const roster = kal7MobRosters[map.sequence - 1];
  // The first site stays quiet: there one arrives.
  return sites.slice(1).map(({ pos }, index) => ({
    mobId: mobIdOf(roster[index] ?? roster[0] ?? 'forest_wolf'),
    center: { ...pos },
    radius: CAMP_RADII[index],
    count: CAMP_COUNTS[index],
    offStream: true,
  }));
}
