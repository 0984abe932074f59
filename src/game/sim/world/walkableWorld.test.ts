// The assembled world as a walker finds it: content, ground and colliders together.
import { beforeAll, describe, expect, it } from 'vitest';
import { zoneAt, zoneContaining } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { resourceNodes } from '../../content/professions/nodes';
import { DEFAULT_SEED as seed } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { lerp } from '../../content/shared/numbers';
import { groundHeight, slopeAt } from '../../content/terrain/height';
import { ROAD_HALF_WIDTH, roadDistance, roadPaths } from '../../content/terrain/roads';
import { scatterInBounds } from '../../content/terrain/scatter';
import { WATER_LEVEL } from '../../content/terrain/water';
import { footprintPoint, lotContainsPoint } from '../../content/towns/buildings';
import { eastbrookTownLayout as eastbrook } from '../../content/towns/eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge } from '../../content/towns/fenbridgeTownLayout';
import { bearingTo, pointAtBearing, points, rotateOffset } from '../../content/towns/plan';
import { mobTemplates } from '../../content/zones/allZones';
import type { NpcDef } from '../../content/zones/npcDef';
import { jumpKinds, paddock, raceCourse, raceStart } from '../../content/zones/thornpeak/stables';
import { distanceToBounds } from '../../content/zones/zoneDef';
import { crossesFence, isBlocked, sweepMoveAgainstColliders } from '../movement/colliders';

const BODY = 0.5;
const { zones, npcs, services, groundObjects, camps, roads, props, playerStart } = builtinWorld;
const comesWhenCalled = ({ dynamic, pos }: NpcDef) => dynamic && pos.x === 0 && pos.z === 0;

interface Place extends Point {
  name: string;
  /** It has a body of its own, or is an area: one need only get near. */
  approached?: boolean;
  /** The camp of a swimmer, or a hut on stilts. */
  mayBeWet?: boolean;
}

function places(name: string, points: readonly Point[], approached = false, mayBeWet = false): Place[] {
  return points.map(({ x, z }) => ({
    name: `${name} at ${x.toFixed(1)}, ${z.toFixed(1)}`,
    x,
    z,
    approached,
    mayBeWet,
  }));
}

// Some roads end in somebody's camp, among tents or on a dock.
const roadPoints = roadPaths(roads).flatMap(({ pts }) => pts.slice(0, -2));
// The horses are fenced in.
const hostileCamps = camps.filter((camp) => !mobTemplates[camp.mobId].pasture);
const doors = Object.values(dungeonDefs).map((dungeon) => dungeon.doorPos);
const { mailboxes, noticeboards, musterBoards, stations } = services;
const everyPlace: Place[] = [
  ...places('start', [playerStart, raceStart, ...zones.map((zone) => zone.graveyard)]),
  ...places(
    'hub',
    zones.map((zone) => zone.hub),
    true,
  ),
  ...Object.values(npcs).flatMap((npc) => (comesWhenCalled(npc) ? [] : places(npc.id, [npc.pos]))),
  ...resourceNodes.flatMap((node) => places(node.id, [node.pos], true)),
  ...groundObjects.flatMap(({ itemId, positions }) =>
    itemId === 'murloc_hut' ? places(itemId, positions, true, true) : places(itemId, positions),
  ),
  ...hostileCamps.flatMap((camp) =>
    places(`camp of ${camp.mobId}`, [camp.center], true, mobTemplates[camp.mobId].canSwim),
  ),
  ...places('graveyard', services.graveyards),
  ...places('door', doors),
  ...places('service', [...mailboxes, ...noticeboards, ...musterBoards, ...stations.map(({ pos }) => pos)], true),
  ...places('jump', raceCourse.jumps, true),
  ...places('road', roadPoints, true),
];

const zoneIdAt = (x: number, z: number) => zoneContaining(x, z)?.id ?? '';

/** A zone gets its row when it gets its people. One walks only in the zones named here, so they must hang together. */
const regions: { zoneId: string; only?: (place: Point) => boolean }[] = [
  { zoneId: 'eastbrook_vale' },
  { zoneId: 'mirefen_marsh' },
  { zoneId: 'thornpeak_heights' },
  // So far only the stables, and the roads that lead there.
  { zoneId: 'galecrest', only: ({ x, z }) => distanceToBounds(paddock, x, z) < 30 || roadDistance(x, z) < 1 },
];
const walkedZoneIds = new Set(regions.map(({ zoneId }) => zoneId));

const CELLS_A_ROW = 8192; // more than the world is long
const cellOf = (x: number, z: number) => Math.round(x) * CELLS_A_ROW + Math.round(z);
const STEPS = points([1, 0], [-1, 0], [0, 1], [0, -1]);

/** Every whole yard that can be walked to from the start without swimming, climbing or jumping. */
function walkFromStart(): Set<number> {
  const reached = new Set([cellOf(playerStart.x, playerStart.z)]);
  const open = [playerStart];
  for (const { x, z } of open) {
    for (const step of STEPS) {
      const next = { x: x + step.x, z: z + step.z };
      if (reached.has(cellOf(next.x, next.z)) || !walkedZoneIds.has(zoneIdAt(next.x, next.z))) continue;
      const height = groundHeight(next.x, next.z, seed);
      if (height < WATER_LEVEL - 0.8 || Math.abs(height - groundHeight(x, z, seed)) > 0.6) continue;
      if (isBlocked(seed, next.x, next.z, BODY) || crossesFence(seed, x, z, next.x, next.z, BODY)) continue;
      reached.add(cellOf(next.x, next.z));
      open.push(next);
    }
  }
  return reached;
}

let reached: Set<number>;
beforeAll(() => {
  reached = walkFromStart();
}, 120_000);

function isReached({ x, z, approached }: Place): boolean {
  const offsets = approached ? [-2, -1, 0, 1, 2] : [-1, 0, 1];
  return offsets.some((dx) => offsets.some((dz) => reached.has(cellOf(x + dx, z + dz))));
}

describe.each(regions)('every place of $zoneId', ({ zoneId, only }) => {
  const wanted = everyPlace.filter((place) => zoneIdAt(place.x, place.z) === zoneId && (only?.(place) ?? true));
  const failing = (test: (place: Place) => boolean) => wanted.filter(test).map((place) => place.name);

  it('is dry, gentle and outside walls', () => {
    expect(wanted.length).toBeGreaterThan(100);
    expect.soft(failing(({ x, z, mayBeWet }) => !mayBeWet && groundHeight(x, z, seed) < WATER_LEVEL + 0.3)).toEqual([]);
    expect.soft(failing(({ x, z }) => slopeAt(x, z, seed) > 1)).toEqual([]);
    expect.soft(failing(({ x, z, approached }) => !approached && isBlocked(seed, x, z, 0.3))).toEqual([]);
  });

  it('can be reached on foot from the start', () => {
    expect(failing((place) => !isReached(place))).toEqual([]);
  });
});

it('has dry ground for the hub, mailbox and graveyards of every zone', () => {
  const all = [...builtinWorld.zones.map((zone) => zone.hub), ...services.mailboxes, ...services.graveyards];
  expect(
    all.filter(({ x, z }) => groundHeight(x, z, seed) < WATER_LEVEL + 0.3).map(({ x, z }) => zoneAt(x, z).id),
  ).toEqual([]);
});

const walk = (from: Point, to: Point, radius = BODY) =>
  sweepMoveAgainstColliders(seed, from.x, from.z, to.x, to.z, radius);

describe.each([eastbrook, fenbridge])('the wall of $id', ({ wall }) => {
  it.each(wall.gates)('lets its road through $id', ({ crossing }) => {
    expect(roadDistance(crossing.x, crossing.z)).toBeLessThan(ROAD_HALF_WIDTH / 4);
    const [inside, outside] = [-3, 3].map((yards) => pointAtBearing(crossing, bearingTo(wall.center, crossing), yards));
    expect(distXZ(walk(inside, outside), outside)).toBeLessThan(0.01);
  });

  it('has no gap but the gates', () => {
    for (const { start, end } of wall.segments) {
      for (const share of [0, 0.5, 1])
        expect(isBlocked(seed, lerp(start.x, end.x, share), lerp(start.z, end.z, share), 0.05)).toBe(true);
    }
  });
});

describe('the stables', () => {
  it('are level into the corners of the paddock, and clear of trees and rocks', () => {
    expect(scatterInBounds(seed, paddock)).toEqual([]);
    const { minX, maxX, minZ, maxZ, height } = paddock;
    for (const { x, z } of [raceStart, ...points([minX, minZ], [minX, maxZ], [maxX, minZ], [maxX, maxZ])]) {
      expect(groundHeight(x, z, seed)).toBeCloseTo(height);
    }
  });

  it('stop a walker at the whole width of each jump, and let him through the arch', () => {
    const passes = (gate: Point & { dir: number }, aside: number) => {
      const [from, to] = [-2, 2].map((ahead) => rotateOffset(gate, gate.dir, aside, ahead));
      return distXZ(walk(from, to), to) < 0.01;
    };
    for (const jump of raceCourse.jumps) {
      expect([0, jumpKinds[jump.kind].width / 2].map((aside) => passes(jump, aside))).toEqual([false, false]);
    }
    expect([-4, 0, 4].map((aside) => passes(raceCourse.arch, aside))).toEqual([true, true, true]);
  });
});

describe('the towns', () => {
  it("bar the way with Fenbridge's muster board and the posts of its arches", () => {
    const jambs = fenbridge.wall.gates.flatMap(({ arch }) => arch.jambs.map((jamb) => jamb.center));
    expect([...musterBoards, ...jambs].filter(({ x, z }) => !isBlocked(seed, x, z, 0.05))).toEqual([]);
  });

  it.each(props.buildings)('stop a walker at every side of the $kind at $x, $z, and not before its back', (plot) => {
    for (let bearing = 0; bearing < 2 * Math.PI; bearing += 0.2) {
      const start = rotateOffset(plot, bearing, 0, Math.hypot(plot.w, plot.d) / 2 + 1);
      if (isBlocked(seed, start.x, start.z, BODY)) continue;
      const end = walk(start, plot);
      expect(lotContainsPoint(plot, end.x, end.z, BODY - 0.1)).toBe(false);
    }
    const end = walk(footprintPoint(plot, -1.5, -plot.d / 2 - 1), footprintPoint(plot, -1.5, 0));
    expect(lotContainsPoint(plot, end.x, end.z, BODY + 0.02)).toBe(true);
  });

  it.each(eastbrook.services.routes)('keep $id open', ({ points, bodyRadius }) => {
    for (let leg = 1; leg < points.length; leg++)
      expect(distXZ(walk(points[leg - 1], points[leg], bodyRadius), points[leg])).toBeLessThan(0.35);
  });
});
