import { type Bounds, zoneMaxX, zoneMinX } from '../../game/content/zones/zoneDef';
import type { MapContent } from '../document/mapDocument';

/** The rectangle round the map's zones. */
export const worldBounds = ({ zones }: MapContent): Bounds => ({
  minX: Math.min(...zones.map(zoneMinX)),
  maxX: Math.max(...zones.map(zoneMaxX)),
  minZ: Math.min(...zones.map(({ zMin }) => zMin)),
  maxZ: Math.max(...zones.map(({ zMax }) => zMax)),
});
