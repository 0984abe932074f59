// The assembled world as a walker finds it: content, ground and colliders together.
import { describe, expect, it } from 'vitest';
import { zoneAt } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { resourceNodes } from '../../content/professions/nodes';
import { DEFAULT_SEED as seed } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { lerp } from '../../content/shared/numbers';
import { groundHeight, slopeAt } from '../../content/terrain/height';
import { ROAD_HALF_WIDTH, roadDistance, roadPaths } from '../../content/terrain/roads';
import { WATER_LEVEL } from '../../content/terrain/water';
import { footprintPoint, lotContainsPoint } from '../../content/towns/buildings';
import { eastbrookTownLayout as town } from '../../content/towns/eastbrookTownLayout';
import { rotateOffset } from '../../content/towns/plan';
import { eastbrookZone } from '../../content/zones/eastbrook/zone';
import { zoneHolds } from '../../content/zones/zoneDef';
import { crossesFence, isBlocked, sweepMoveAgainstColliders } from '../movement/colliders';

const BODY = 0.5;
const { npcs, services, groundObjects, camps, roads, props, playerStart } = builtinWorld;

interface Place extends Point {
  name: string;
  /** It has a body of its own, or is an area: one need only get near. */
  approached?: boolean;
}

function places(name: string, points: readonly Point[], approached = false): Place[] {
  return points
    .filter(({ x, z }) => zoneHolds(eastbrookZone, x, z))
    .map(({ x, z }) => ({ name: `${name} at ${x.toFixed(1)}, ${z.toFixed(1)}`, x, z, approached }));
}

// Two roads end in somebody's camp, among tents and on a dock.
const roadPoints = roadPaths(roads).flatMap(({ pts }) => pts.slice(0, -2));
const wanted: Place[] = [
  ...places('start', [playerStart, eastbrookZone.graveyard]),
  ...places('hub', [eastbrookZone.hub], true),
  ...Object.values(npcs).flatMap((npc) => (npc.id === 'spirit_healer' ? [] : places(npc.id, [npc.pos]))),
  ...resourceNodes.flatMap((node) => places(node.id, [node.pos], true)),
  ...groundObjects.flatMap((kind) => places(kind.itemId, kind.positions)),
  ...camps.flatMap((camp) => places(`camp of ${camp.mobId}`, [camp.center], true)),
  ...places('graveyard', services.graveyards),
  ...places(
    'door',
    Object.values(dungeonDefs).map((dungeon) => dungeon.doorPos),
  ),
  ...places(
    'service',
    [...services.mailboxes, ...services.noticeboards, ...services.stations.map(({ pos }) => pos)],
    true,
  ),
  ...places('road', roadPoints, true),
];

/** Every whole yard of the vale that can be walked to from the start without swimming or climbing. */
function walkFromStart(): Set<number> {
  const reached = new Set([cellOf(playerStart.x, playerStart.z)]);
  const open = [playerStart];
  for (const { x, z } of open) {
    for (const [dx, dz] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ]) {
      const next = { x: x + dx, z: z + dz };
      if (reached.has(cellOf(next.x, next.z)) || !zoneHolds(eastbrookZone, next.x, next.z)) continue;
      const height = groundHeight(next.x, next.z, seed);
      if (height < WATER_LEVEL - 0.8 || Math.abs(height - groundHeight(x, z, seed)) > 0.6) continue;
      if (isBlocked(seed, next.x, next.z, BODY) || crossesFence(seed, x, z, next.x, next.z, BODY)) continue;
      reached.add(cellOf(next.x, next.z));
      open.push(next);
    }
  }
  return reached;
}

const cellOf = (x: number, z: number) => Math.round(x) * 1000 + Math.round(z);
const failing = (test: (place: Place) => boolean) => wanted.filter(test).map((place) => place.name);

describe('every place of the vale', () => {
  it('is dry, gentle and outside walls', () => {
    expect(wanted.length).toBeGreaterThan(200);
    expect(failing(({ x, z }) => groundHeight(x, z, seed) < WATER_LEVEL + 0.3)).toEqual([]);
    expect(failing(({ x, z }) => slopeAt(x, z, seed) > 1)).toEqual([]);
    expect(failing(({ x, z, approached }) => !approached && isBlocked(seed, x, z, 0.3))).toEqual([]);
  });

  it('can be reached on foot from the start', () => {
    const reached = walkFromStart();
    const nearby = (reach: number) => Array.from({ length: 2 * reach + 1 }, (_, step) => step - reach);
    const isReached = ({ x, z, approached }: Place) => {
      const offsets = nearby(approached ? 2 : 1);
      return offsets.some((dx) => offsets.some((dz) => reached.has(cellOf(x + dx, z + dz))));
    };
    expect(failing((place) => !isReached(place))).toEqual([]);
  }, 30_000);
});

it('has dry ground for the hub, mailbox and graveyards of every zone', () => {
  const all = [...builtinWorld.zones.map((zone) => zone.hub), ...services.mailboxes, ...services.graveyards];
  expect(
    all.filter(({ x, z }) => groundHeight(x, z, seed) < WATER_LEVEL + 0.3).map(({ x, z }) => zoneAt(x, z).id),
  ).toEqual([]);
});

describe('the town', () => {
  const walk = (from: Point, to: Point, radius = BODY) =>
    sweepMoveAgainstColliders(seed, from.x, from.z, to.x, to.z, radius);

  it.each(town.wall.gates)('lets its road through $id', ({ crossing }) => {
    expect(roadDistance(crossing.x, crossing.z)).toBeLessThan(ROAD_HALF_WIDTH / 4);
    const [inside, outside] = [0.9, 1.1].map((share) => ({ x: crossing.x * share, z: crossing.z * share }));
    expect(distXZ(walk(inside, outside), outside)).toBeLessThan(0.01);
  });

  it('has no gap in its wall but the gates', () => {
    for (const { start, end } of town.wall.segments) {
      for (const share of [0, 0.5, 1])
        expect(isBlocked(seed, lerp(start.x, end.x, share), lerp(start.z, end.z, share), 0.05)).toBe(true);
    }
  });

  it.each(props.buildings)('stops a walker at every side of $id, and not before its back', (plot) => {
    for (let bearing = 0; bearing < 2 * Math.PI; bearing += 0.2) {
      const start = rotateOffset(plot, bearing, 0, Math.hypot(plot.w, plot.d) / 2 + 1);
      if (isBlocked(seed, start.x, start.z, BODY)) continue;
      const end = walk(start, plot);
      expect(lotContainsPoint(plot, end.x, end.z, BODY - 0.1)).toBe(false);
    }
    const end = walk(footprintPoint(plot, -1.5, -plot.d / 2 - 1), footprintPoint(plot, -1.5, 0));
    expect(lotContainsPoint(plot, end.x, end.z, BODY + 0.02)).toBe(true);
  });

  it.each(town.services.routes)('keeps $id open', ({ points, bodyRadius }) => {
    for (let leg = 1; leg < points.length; leg++)
      expect(distXZ(walk(points[leg - 1], points[leg], bodyRadius), points[leg])).toBeLessThan(0.35);
  });
});
