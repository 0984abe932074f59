// What the maps show of the place that the player is in, apart from all lands. The castles have maps of their own, floor by
// floor, in `keeps`.

import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { type InteriorSite, interiorSiteAt } from '../../game/content/instances/interiors';
import { isInJail, jailSite } from '../../game/content/instances/jail';
import { delveDefAt, dungeonAtX, spaceAt } from '../../game/content/instances/space';
import type { RiftTier } from '../../game/content/shared/constants';
import type { Point } from '../../game/content/shared/geometry';
import { onDemand } from '../../game/files/onDemand';
import { localizeContentName } from '../../game/language/contentNames';
import { contentText } from '../../game/language/contentText';
import { translate, translateOptional } from '../../game/language/translate';
import { type MapView, regionView } from './projection';
import { riftFloorOf, riftRoomBounds } from './riftRooms';

/** Fetched when somebody in such a place first looks at a map. */
export const interiorDrawing = onDemand('the plans of halls', () => import('./interiorDrawing'));

export const interiorPlaceAt = ({ x, z }: Point): InteriorSite | null =>
  isInJail(x, z) ? jailSite : interiorSiteAt(x, z);

/**
 * Whoever is in a dungeon is at its door on the map of all lands, unless it has none there; of other places apart from
 * them it knows none.
 */
export function isOnContinent({ x, z }: Point): boolean {
  const space = spaceAt(x);
  if (space === 'dungeon') return !dungeonAtX(x)?.internalOnly;
  return space === 'overworld' && !isInJail(x, z);
}

/** Null for a place without a name of its own. Under the round map there is room for a short one only. */
export function interiorTitle(site: InteriorSite, riftRank?: RiftTier | null, isShort = false): string | null {
  const { key, kind } = site.interior;
  const riftFloor = riftFloorOf(site);
  if (riftFloor) {
    const marker = localizeContentName(riftFloor.name);
    return riftRank ? translate('hud.core.mapMarkerLabels.ranked', { marker, rank: riftRank }) : marker;
  }
  if (kind === 'battleground') return translate('hudChrome.bg.title');
  if (kind === 'devuMaze') return translate('devu.hud.title');
  if (kind === 'arena') return translateOptional(`hudChrome.contest.floor.${key}`);
  if (site === jailSite) return translate('hudChrome.jailMap.title');
  const delve = kind === 'delve' && delveDefAt(site.origin.x);
  if (delve) {
    const name = contentText({ kind: 'delve', id: delve.id, field: 'name' });
    const room = translateOptional(`delveUi.moduleName.${key}`);
    if (!room || isShort) return room ?? name;
    return translate('delveUi.mapTitle', { delve: name, room });
  }
  if (!Object.hasOwn(dungeonDefs, key)) return null;
  return contentText({ kind: 'dungeon', id: key, field: 'name' });
}

/** One keeps to a delve's room or a rift's floor for a while, so the round map shows all of it; zoomed in, it follows. */
export function framedView(site: InteriorSite, size: number, zoom: number, wanted: Point): MapView | null {
  const { origin, interior, extent } = site;
  if (interior.kind !== 'delve' && interior.kind !== 'rift') return null;
  const riftFloor = riftFloorOf(site);
  const { minX, maxX, minZ, maxZ } = riftFloor ? riftRoomBounds(riftFloor.layout) : extent;
  const half = Math.hypot(maxX - minX, maxZ - minZ) / 2 + RIM;
  const middle = { x: origin.x + (minX + maxX) / 2, z: origin.z + (minZ + maxZ) / 2 };
  const region = { minX: middle.x - half, maxX: middle.x + half, minZ: middle.z - half, maxZ: middle.z + half };
  return regionView(region, size, Math.max(1, zoom), wanted);
}
const RIM = 2; // yards

/** Yards. The far end is where one wants to go: the title must not cover it. */
const HEADROOM = 14;

/** All of it, with a margin; a long hall fills the height. */
export function interiorView(site: InteriorSite, size: number): MapView {
  const margin = 8;
  const { origin } = site;
  const riftFloor = riftFloorOf(site);
  const extent = riftFloor ? riftRoomBounds(riftFloor.layout) : site.extent;
  return regionView(
    {
      minX: origin.x + extent.minX - margin,
      maxX: origin.x + extent.maxX + margin,
      minZ: origin.z + extent.minZ - margin,
      maxZ: origin.z + extent.maxZ + margin + HEADROOM,
    },
    size,
  );
}
