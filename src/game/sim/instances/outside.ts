import { delveDefAt, dungeonAtX } from '../../content/instances/space';
import type { Point } from '../../content/shared/geometry';
import { heldBackOf } from '../pvp/lending';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { instanceAt } from './copies';
import { riftRunAt } from './rifts/run';

/** Where a unit is on the map of the open world: who is in a dungeon or a match, where he will come out again. */
export function placeOutside(ctx: WorldContext, { id, pos }: Pick<Entity, 'id' | 'pos'>): Point {
  // A room without a door of its own has led him in from elsewhere.
  const scripted = instanceAt(ctx, pos)?.scriptedReturnPositions.get(id);
  if (scripted) return scripted;
  const door = (delveDefAt(pos.x) ?? dungeonAtX(pos.x))?.doorPos;
  return door ?? riftRunAt(ctx, pos)?.returnPos ?? heldBackOf(ctx, id)?.returns.get(id) ?? pos;
}
