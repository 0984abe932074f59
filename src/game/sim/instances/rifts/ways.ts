// What one walks into: portals, the way down, and the two ways home.

import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { own } from '../../../content/shared/records';
import { ENTRANCE_REACH } from '../../movement/entrances';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { descendRift, enterRift, leaveRift } from './entering';
import { riftRunAt } from './run';

const uses: Readonly<Record<string, (ctx: WorldContext, pid: Id, way: Entity) => boolean>> = {
  rift_portal: (ctx, pid, portal) =>
    enterRift(ctx, pid, { seed: portal.riftSeed ?? 0, baseLevel: portal.riftBaseLevel ?? 1, portal }),
  rift_descent: descendRift,
  rift_beacon: leaveRift,
  rift_exit: leaveRift,
};

export function riftWayAt(ctx: WorldContext, { pos }: Entity): Entity | undefined {
  const run = riftRunAt(ctx, pos);
  const ids = run ? [run.exitId, run.descentId, run.beaconId] : ctx.riftPortalIds;
  for (const id of ids) {
    const way = id === null ? undefined : ctx.entities.get(id);
    if (way && distXZ(way.pos, pos) <= (own(ENTRANCE_REACH, way.templateId) ?? 0)) return way;
  }
  return undefined;
}

/** Null for what is no way of a rift. */
export function passRiftWay(ctx: WorldContext, pid: Id, way: Entity): boolean | null {
  return Object.hasOwn(uses, way.templateId) ? uses[way.templateId](ctx, pid, way) : null;
}
