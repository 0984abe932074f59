import { delveDefAt, dungeonAtX } from '../../content/instances/space';
import type { Point } from '../../content/shared/geometry';
import { heldBackOf } from '../pvp/lending';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { riftRunAt } from './rifts/run';

/** Where a unit is on the map of the open world: who is in a dungeon or a match, where he will come out again. */
export function placeOutside(ctx: WorldContext, { id, pos }: Pick<Entity, 'id' | 'pos'>): Point {
  const door = (delveDefAt(pos.x) ?? dungeonAtX(pos.x))?.doorPos;
  return door ?? riftRunAt(ctx, pos)?.returnPos ?? heldBackOf(ctx, id)?.returns.get(id) ?? pos;
}
