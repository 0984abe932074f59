// A map without a coast goes on as land beyond its zones, and what grows in them goes on too, ever thinner.

import { hasCustomTopology, zoneAt, zoneContaining } from '../../activeWorld';
import { smoothstep } from '../../shared/numbers';
import { distanceToZone, type ZoneDef } from '../../zones/zoneDef';

/** Yards from the zone. The ground is drawn as far as the second. */
const THINS_OUT = [20, 240] as const;

/** The zone whose plants a place bears, if any; `chance` thins them. */
export function zoneGrowingAt(x: number, z: number, chance: number): ZoneDef | null {
  if (!hasCustomTopology()) return zoneContaining(x, z);
  const zone = zoneAt(x, z);
  return chance < smoothstep(...THINS_OUT, distanceToZone(zone, x, z)) ? null : zone;
}
