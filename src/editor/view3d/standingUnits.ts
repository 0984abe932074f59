// People, creatures and things of a world that stands still, put where the land and the map now have them.

import type { Point } from '../../game/content/shared/geometry';
import { groundHeight } from '../../game/content/terrain/height';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import type { SpawnCamp } from '../../game/content/zones/mob';
import type { Bounds } from '../../game/content/zones/zoneDef';
import type { Entity } from '../../game/sim/world/entity';
import { spawnCamp } from '../../game/sim/world/population/camps';
import type { World } from '../../game/sim/world/world';
import { isIn } from '../../render/editing/standsIn';
import { squareAround, unionBounds } from '../model/stamps';

function stand(world: World, unit: Entity, { x, z }: Point): void {
  const at = { x, y: groundHeight(x, z, world.ctx.cfg.seed), z };
  Object.assign(unit.pos, at);
  Object.assign(unit.prevPos, at);
}

/** On the new ground, in some regions or everywhere. Creatures look for their places anew. */
export function settle(world: World, map: WorldAssembly, regions: readonly Bounds[] | null): void {
  for (const unit of world.ctx.entities.values())
    if (unit.kind !== 'player' && (!regions || isIn(regions, unit.pos))) stand(world, unit, unit.pos);
  for (const region of regions ?? [EVERYWHERE]) respawnCamps(world, map, region);
}
const EVERYWHERE: Bounds = { minX: -Infinity, maxX: Infinity, minZ: -Infinity, maxZ: Infinity };

/** To where the map has moved them. */
export function placeContent(world: World, { npcs, groundObjects }: WorldAssembly): void {
  const homes = new Map(Object.values(npcs ?? {}).map(({ id, pos }) => [id, pos]));
  const things = new Map(groundObjects.map(({ itemId, positions }) => [itemId, [...positions]]));
  for (const unit of world.ctx.entities.values()) {
    const at = unit.kind === 'npc' ? homes.get(unit.templateId) : things.get(unit.objectItemId ?? '')?.shift();
    if (at) stand(world, unit, at);
  }
}

const roundCamp = ({ center, radius }: SpawnCamp): Bounds => squareAround(center.x, center.z, radius + 1);
const overlap = (a: Bounds, b: Bounds): boolean =>
  a.minX < b.maxX && a.maxX > b.minX && a.minZ < b.maxZ && a.maxZ > b.minZ;

/** Anew, for every camp that reaches into the region. */
export function respawnCamps(world: World, { camps }: WorldAssembly, region: Bounds): void {
  const { ctx } = world;
  const touched = camps.filter((camp) => overlap(roundCamp(camp), region));
  const area = touched.map(roundCamp).reduce(unionBounds, region);
  const again = camps.filter((camp) => overlap(roundCamp(camp), area) && isIn([area], camp.center));
  for (const unit of [...ctx.entities.values()])
    if (unit.kind === 'mob' && !unit.dungeonId && isIn([area], unit.pos)) ctx.dropEntity(unit.id);
  for (const camp of again) spawnCamp(ctx, camp);
}
