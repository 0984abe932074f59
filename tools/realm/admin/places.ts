// Where something is, in words that an operator can follow.
import type { PlayerLocation } from '../../../src/admin/records';
import { zoneAt } from '../../../src/game/content/activeWorld';
import { isInJail } from '../../../src/game/content/instances/jail';
import {
  delveDefAt,
  delveSlotAt,
  delveSlotOrigin,
  dungeonAtX,
  dungeonInstanceOrigin,
  dungeonSlotAt,
  riftSlotAt,
  spaceAt,
} from '../../../src/game/content/instances/space';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';

type Instance = Pick<PlayerLocation, 'kind' | 'instanceId' | 'instance' | 'instanceSlot'> & { origin: Point };

const OUTSIDE: Instance = {
  kind: 'overworld',
  instanceId: null,
  instance: null,
  instanceSlot: null,
  origin: { x: 0, z: 0 },
};

function instanceHolding({ x, z }: Point): Instance {
  const dungeon = dungeonAtX(x);
  if (dungeon) {
    const slot = dungeonSlotAt(z);
    const origin = dungeonInstanceOrigin(dungeon.index, slot);
    return { kind: 'dungeon', instanceId: dungeon.id, instance: dungeon.name, instanceSlot: slot, origin };
  }
  const delve = delveDefAt(x);
  if (delve) {
    const slot = delveSlotAt(z);
    const origin = delveSlotOrigin(delve.index, slot);
    return { kind: 'delve', instanceId: delve.id, instance: delve.name, instanceSlot: slot, origin };
  }
  const space = spaceAt(x);
  // A yard far off the map of the open world.
  if (isInJail(x, z)) return { ...OUTSIDE, kind: 'jail', instanceId: 'jail', instance: 'Jail' };
  if (space === 'overworld') return OUTSIDE;
  if (space === 'rift')
    return { ...OUTSIDE, kind: 'rift', instanceId: 'rift', instance: 'Rift', instanceSlot: riftSlotAt(x) };
  return { ...OUTSIDE, kind: 'arena', instanceId: space, instance: space };
}

/** `outside` is where he stands in the open world, or will when he comes out again. */
export function locationOf(pos: Point, outside: Point): PlayerLocation {
  const zone = zoneAt(outside.x, outside.z);
  const { origin: _, ...instance } = instanceHolding(pos);
  const distances = instance.kind === 'overworld' ? zone.pois.map((poi) => distXZ(poi, pos)) : [];
  const nearest = distances.length > 0 ? distances.indexOf(Math.min(...distances)) : null;
  return {
    zoneId: zone.id,
    zone: zone.name,
    ...instance,
    poiIndex: nearest,
    poi: nearest === null ? '' : zone.pois[nearest].label,
    poiDistance: nearest === null ? null : Math.round(distances[nearest]),
  };
}

/** A place as the reports of who was stuck have it. All copies of a hall have the same traps. */
export function areaOf(pos: Point) {
  const { kind, instanceId, instanceSlot: slot, origin } = instanceHolding(pos);
  const local = { x: pos.x - origin.x, z: pos.z - origin.z };
  return { area: { id: instanceId ?? zoneAt(pos.x, pos.z).id, kind, instanceId: instanceId ?? '', slot }, local };
}
