// What the maps show of a castle from inside: the floor that the player is on, the ways out, what lies about, his party
// and himself.

import { type InteriorSite, interiorSiteAt } from '../../../game/content/instances/interiors';
import { type KeepInterior, type StoryId, storyForLift } from '../../../game/content/instances/keepInteriors';
import type { Bounds } from '../../../game/content/zones/zoneDef';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { unitName } from '../../frames/unitWords';
import { type MapMarker, type MapModel, peopleMarks } from '../markers/mapModel';
import { type MapMarkerSemantic, mapObjectSemantic } from '../markers/semantics';
import { isShown, type MapPoint, type MapRect, type MapView, rectOf, toMap } from '../projection';

export interface DungeonMapView extends MapModel {
  storyId: StoryId;
  /** Where the picture of the floor goes. */
  plate: MapRect;
}

/** Pixels between the rim of the round map and the last marker on it. */
const CLIP_INSET = 4;

function objectSemantic(object: Entity): MapMarkerSemantic | null {
  if (object.templateId === 'dungeon_exit' || object.templateId === 'dungeon_door') return mapObjectSemantic(object);
  return object.lootable ? { label: 'loot', group: 'objective', art: { id: 'reward-chest' } } : null;
}

/** The player's own is there wherever he is. */
export function dungeonMapMarkers(world: GameWorld, view: MapView, isInside: (at: MapPoint) => boolean): MapMarker[] {
  const objects = [...world.entities.values()].flatMap((entity) => {
    const semantic = entity.kind === 'object' ? objectSemantic(entity) : null;
    return semantic ? { ...semantic, pos: entity.pos, name: unitName(entity) } : [];
  });
  return [...objects, ...peopleMarks(world)]
    .map((mark) => ({ ...mark, ...toMap(view, mark.pos) }))
    .filter((marker) => marker.label === 'you' || isInside(marker));
}

function locate(keep: KeepInterior, { player }: GameWorld): InteriorSite | null {
  const site = interiorSiteAt(player.pos.x, player.pos.z);
  return site?.interior.kind === keep.kind ? site : null;
}

function viewOf(
  keep: KeepInterior,
  world: GameWorld,
  site: InteriorSite,
  view: MapView,
  isInside: (at: MapPoint) => boolean,
): DungeonMapView {
  const { origin, interior } = site;
  const { x, z } = world.player.pos;
  return {
    view,
    storyId: storyForLift(keep, interior.floorAt(x - origin.x, z - origin.z)),
    plate: rectOf(view, inWorld(keep, site)),
    markers: dungeonMapMarkers(world, view, isInside),
    questAreas: [],
    places: [],
  };
}

function inWorld({ bounds }: KeepInterior, { origin }: InteriorSite): Bounds {
  const { minX, maxX, minZ, maxZ } = bounds;
  return { minX: origin.x + minX, maxX: origin.x + maxX, minZ: origin.z + minZ, maxZ: origin.z + maxZ };
}

/** With the player in the middle. Null while he is elsewhere, as for the map window. */
export function dungeonMinimapView(
  keep: KeepInterior,
  world: GameWorld,
  size: number,
  scale: number,
): DungeonMapView | null {
  const site = locate(keep, world);
  if (!site) return null;
  const { x, z } = world.player.pos;
  const middle = size / 2;
  const isInside = ({ mx, my }: MapPoint) => Math.hypot(mx - middle, my - middle) <= middle - CLIP_INSET;
  return viewOf(keep, world, site, { center: { x, z }, scale, size }, isInside);
}

/** All of the castle, `pad` pixels from the nearest edge. */
export function dungeonWorldMapView(
  keep: KeepInterior,
  world: GameWorld,
  size: number,
  pad: number,
): DungeonMapView | null {
  const site = locate(keep, world);
  if (!site) return null;
  const { minX, maxX, minZ, maxZ } = inWorld(keep, site);
  const scale = (size - 2 * pad) / Math.max(maxX - minX, maxZ - minZ);
  const view = { center: { x: (minX + maxX) / 2, z: (minZ + maxZ) / 2 }, scale, size };
  return viewOf(keep, world, site, view, (at) => isShown(view, at));
}
