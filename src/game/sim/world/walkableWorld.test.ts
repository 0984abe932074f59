// The assembled world as a walker finds it: content, ground and colliders together.
import { describe, expect, it } from 'vitest';
import { worldPassages, zoneAt } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { resourceNodes } from '../../content/professions/nodes';
import { DEFAULT_SEED as seed } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { lerp } from '../../content/shared/numbers';
import { scatterInBounds } from '../../content/terrain/growth/scatter';
import { groundHeight, slopeAt } from '../../content/terrain/height';
import { ROAD_HALF_WIDTH, roadDistance, roadPaths } from '../../content/terrain/roads';
import { WATER_LEVEL } from '../../content/terrain/water';
import { footprintPoint, lotContainsPoint } from '../../content/towns/buildings';
import { eastbrookTownLayout as eastbrook } from '../../content/towns/eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge } from '../../content/towns/fenbridgeTownLayout';
import { bearingTo, pointAtBearing, points, rotateOffset } from '../../content/towns/plan';
import { mobTemplates } from '../../content/zones/allMobs';
import { escortDefs } from '../../content/zones/allZones';
import type { NpcDef } from '../../content/zones/npcDef';
import { jumpKinds, paddock, raceCourse, raceStart } from '../../content/zones/thornpeak/stables';
import { crossesFence, isBlocked, sweepMoveAgainstColliders } from '../movement/colliders';
import { Footpaths } from './testFootpaths';

const BODY = 0.5;
const { zones, npcs, services, groundObjects, camps, roads, props, playerStart } = builtinWorld;
const comesWhenCalled = ({ dynamic, pos }: NpcDef) => dynamic && pos.x === 0 && pos.z === 0;

// How near one must get, in yards.
const ON_THE_SPOT = 1;
/** It has a body of its own, or is an area. */
const BESIDE = 2;
/** Roads run through houses, and a camp may have a tree in its middle, or a swimmer's lie off the shore. */
const ROUND_A_HOUSE = 7;

interface Place extends Point {
  name: string;
  leeway: number;
  /** The camp of a swimmer, or a hut on stilts. */
  mayBeWet: boolean;
}

function places(name: string, points: readonly Point[], leeway = ON_THE_SPOT, mayBeWet = false): Place[] {
  const isTaken = (x: number, z: number) =>
    isBlocked(seed, x, z, BODY) || (mayBeWet && groundHeight(x, z, seed) < WATER_LEVEL - MOVEMENT.swimDepth);
  return points.map(({ x, z }) => ({
    name: `${name} at ${x.toFixed(1)}, ${z.toFixed(1)}`,
    x,
    z,
    leeway: leeway > ON_THE_SPOT && isTaken(x, z) ? ROUND_A_HOUSE : leeway,
    mayBeWet,
  }));
}

// Some roads end in somebody's camp, among tents or on a dock.
const roadPoints = roadPaths(roads).flatMap(({ pts }) => pts.slice(0, -2));
// The horses are fenced in.
const hostileCamps = camps.filter((camp) => !mobTemplates[camp.mobId].pasture);
/** One swims to it. */
const sunkenChest = { x: -324, z: 360 };
const doors = Object.values(dungeonDefs).flatMap(({ overworldDoor, doorPos }) =>
  overworldDoor === false ? [] : [doorPos],
);
const { mailboxes, noticeboards, musterBoards, stations } = services;
const everyPlace: Place[] = [
  ...places('road', roadPoints, BESIDE),
  ...places('start', [playerStart, raceStart, ...zones.map((zone) => zone.graveyard)]),
  ...places(
    'hub',
    zones.map((zone) => zone.hub),
    BESIDE,
  ),
  ...Object.values(npcs).flatMap((npc) => (comesWhenCalled(npc) ? [] : places(npc.id, [npc.pos]))),
  ...resourceNodes.flatMap((node) => places(node.id, [node.pos], BESIDE)),
  ...groundObjects.flatMap(({ itemId, positions }) =>
    itemId === 'murloc_hut'
      ? places(itemId, positions, BESIDE, true)
      : places(
          itemId,
          positions.filter((place) => distXZ(place, sunkenChest) > 0),
        ),
  ),
  ...hostileCamps.flatMap((camp) =>
    places(`camp of ${camp.mobId}`, [camp.center], BESIDE, mobTemplates[camp.mobId].canSwim),
  ),
  ...places('graveyard', services.graveyards),
  ...places('door', doors),
  ...places('service', [...mailboxes, ...noticeboards, ...musterBoards, ...stations.map(({ pos }) => pos)], BESIDE),
  ...places('jump', raceCourse.jumps, BESIDE),
  ...Object.values(escortDefs).flatMap(({ id, start, waypoints }) => [
    ...places(id, [start]),
    ...places(id, waypoints, BESIDE),
  ]),
  ...worldPassages.flatMap(({ id, a, b }) => places(id, [a, a.landing, b, b.landing])),
];

const [{ a: peaksEnd, b: hollowEnd }] = worldPassages;
const overland = new Footpaths(seed, playerStart);
const beyondThePassage = new Footpaths(seed, hollowEnd.landing);

describe.each(zones)('every place of $id', (zone) => {
  const wanted = everyPlace.filter(({ x, z }) => zoneAt(x, z) === zone);
  const failing = (test: (place: Place) => boolean) => wanted.filter(test).map((place) => place.name);

  it('is dry, gentle and outside walls', () => {
    expect(wanted.length).toBeGreaterThan(100);
    expect.soft(failing(({ x, z, mayBeWet }) => !mayBeWet && groundHeight(x, z, seed) < WATER_LEVEL + 0.3)).toEqual([]);
    expect.soft(failing(({ x, z }) => slopeAt(x, z, seed) > 1)).toEqual([]);
    expect.soft(failing(({ x, z, leeway }) => leeway === ON_THE_SPOT && isBlocked(seed, x, z, 0.3))).toEqual([]);
  });

  it('can be reached on foot from the start', () => {
    const paths = zone.sealedSouthBorder ? beyondThePassage : overland;
    expect(failing((place) => !paths.leadTo(place, place.leeway))).toEqual([]);
  });
});

it('leads into the Veiled Hollow by its passage, and by no other way', () => {
  expect([overland.leadTo(peaksEnd, ON_THE_SPOT), beyondThePassage.leadTo(hollowEnd, ON_THE_SPOT)]).toEqual([
    true,
    true,
  ]);
  expect(overland.leadTo(hollowEnd.landing, ON_THE_SPOT)).toBe(false);
});

it('opens every fence that a road crosses', () => {
  const closed = roadPaths(roads).flatMap(({ pts }) =>
    pts.slice(1).filter((to, leg) => crossesFence(seed, pts[leg].x, pts[leg].z, to.x, to.z, BODY)),
  );
  expect(places('road', closed).map(({ name }) => name)).toEqual([]);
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
