// Castles, hedges and lava as those meet them who walk there.
import { describe, expect, it } from 'vitest';
import { zoneAt } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { FOUNTAIN } from '../../content/mazes/hedgeMaze';
import { BEACON_STAIR } from '../../content/models/beaconStair';
import { resourceNodes } from '../../content/professions/nodes';
import { type PlayerClass, DEFAULT_SEED as seed } from '../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import type { MoveInput } from '../../content/shared/moveInput';
import { groundHeight } from '../../content/terrain/height';
import { roadPaths } from '../../content/terrain/roads';
import { pointAtBearing, points } from '../../content/towns/plan';
import { updateMeleePursuit } from '../mobs/fighting';
import { addMob, eventsOf, hold, run, teleport } from '../world/testWorld';
import { World } from '../world/world';
import { colliderOverlaps } from './collider';
import { collisionWorldFor, isBlocked } from './colliders';
import { findWayOverDecks } from './decks';
import { isLava } from './ground';
import { findGridPath } from './paths';
import { hasLineOfSightBetween } from './sight';
import { travelToward } from './steering';

const deserted = { ...builtinWorld, camps: [] };

function standingAt(at: Point, playerClass: PlayerClass = 'warrior'): World {
  const world = new World({ seed, playerClass, playerName: 'Tester', world: deserted });
  teleport(world, world.player, at);
  return world;
}

/** Answers by how much his feet were ever off the ground. */
function walk(world: World, way: readonly Point[], keys: Partial<MoveInput> = {}): number {
  const { pos } = world.player;
  let off = 0;
  for (const corner of way) {
    run(world, distXZ(pos, corner) / 5 + 1, () => {
      off = Math.max(off, Math.abs(pos.y - groundHeight(pos.x, pos.z, seed)));
      hold(world, { forward: true, ...keys }, angleToward(pos, corner));
      return distXZ(pos, corner) < 0.3;
    });
  }
  return off;
}

it.each([
  ['its own shore', -60, 305],
  ['beside it', -65, 315],
])('a dock is walked onto from %s, and left again', (_, x, z) => {
  const world = standingAt({ x, z });
  const { pos } = world.player;
  const end = { x: -73.5, z: 306 };
  const planks = -3.51;
  walk(world, findWayOverDecks(seed, pos, end) ?? []);
  expect([distXZ(pos, end) < 0.5, pos.y]).toEqual([true, expect.closeTo(planks, 1)]);
  walk(world, findWayOverDecks(seed, pos, { x: -60, z: 305 }) ?? []);
  expect(distXZ(pos, { x: -60, z: 305 })).toBeLessThan(0.5);
});

it.each<[string, Point[]]>([
  ['fire', points(...builtinWorld.props.campfires)],
  ['herb, ore or wood', resourceNodes.map(({ pos }) => pos)],
])('has no %s inside a tent, a tower or a pillar', (_, spots) => {
  const isHidden = (at: Point) =>
    collisionWorldFor(seed)
      .at(at.x, at.z)
      .some((body) => !body.fence && distXZ(body, at) > 0.05 && colliderOverlaps(body, at.x, at.z, 0));
  expect(spots.filter(isHidden)).toEqual([]);
});

describe('the stair round the Old Beacon', () => {
  const { startAngle, flight1End, balcony1End, flight2End, balcony2End, coreHeight, ground } = BEACON_STAIR;
  const at = (turn: number, out = 5.9) => pointAtBearing(BEACON_STAIR, startAngle + turn, out);

  it('leads up a flight, over a balcony, and up the other to the gallery', () => {
    const world = standingAt(at(-0.3, 6.5));
    const turns = Array.from({ length: 15 }, (_, k) => 0.3 * k);
    const middle = (flight1End + balcony1End) / 2;
    expect(
      walk(
        world,
        [...turns.filter((turn) => turn < middle), middle].map((turn) => at(turn)),
      ),
    ).toBeLessThan(0.01);
    expect(world.player.pos.y).toBeCloseTo(groundHeight(at(middle, 8).x, at(middle, 8).z, seed));
    const gallery = at((flight2End + balcony2End) / 2, 3.3);
    expect(
      walk(world, [...turns.filter((turn) => turn > middle).map((turn) => at(turn)), at(4.45), gallery]),
    ).toBeLessThan(0.01);
    expect(distXZ(world.player.pos, gallery)).toBeLessThan(0.5);
    expect(world.player.pos.y).toBeCloseTo(ground + coreHeight);
    // The parapets hold him up there.
    walk(world, [at(4.45), at(4.45, 12)]);
    expect(world.player.pos.y).toBeCloseTo(ground + coreHeight);
  });

  it.each([0.8, 2.1, 3.3, 4.5, 5.5])('lets nobody in from the side (%s)', (turn) => {
    const world = standingAt(at(turn, 10.5));
    walk(world, [at(turn, 3)], { jump: true });
    expect(distXZ(world.player.pos, BEACON_STAIR)).toBeGreaterThan(5);
    expect(world.player.pos.y).toBeLessThan(ground + 1.3);
  });
});

it("Wickharbor's quays are walked onto from its bank, and left again", () => {
  const world = standingAt({ x: 455, z: 366 });
  const { pos } = world.player;
  walk(world, points([464, 360], [472, 360], [481.2, 360], [481.2, 375]));
  expect([distXZ(pos, { x: 481.2, z: 375 }) < 0.5, pos.y]).toEqual([true, expect.closeTo(-3.1, 1)]);
  walk(world, points([481.2, 360], [464, 360]));
  expect(distXZ(pos, { x: 464, z: 360 })).toBeLessThan(0.5);
});

describe('a castle', () => {
  // biome-ignore format: a table
  it.each([
    ["the bulwark's watch tower", 15.6, points([250, 2342], [241.5, 2342], [241.5, 2316.5], [243, 2314.3], [216, 2314.3])],
    ["the bulwark's other tower", 8.6, points([212, 2321], [218.6, 2321], [218.6, 2348], [222, 2349], [244, 2349])],
    ["Dawnhold's walls", 9.7, points([298, 887], [289.5, 887], [289.5, 918], [292, 921], [284, 921.8])],
    ["the Last Keep's watch tower", 17, points([336, 2030], [363, 2030], [363, 2055], [360.3, 2055], [360.3, 2071.5], [436, 2071.5])],
    ["the Last Keep's doorstep", 5.4, points([366, 2026], [421, 2026], [421, 2016.5])],
  ])('is walked from its gate to %s, feet on the stone', (_goal, height, [start, ...way]) => {
    const world = standingAt(start);
    expect(walk(world, way)).toBeLessThan(0.01);
    expect(distXZ(world.player.pos, way[way.length - 1])).toBeLessThan(0.5);
    expect(world.player.pos.y).toBeCloseTo(height);
  });

  it.each([{}, { jump: true }])('lets nobody through or onto a wall, nor over a parapet (%o)', (keys) => {
    const below = standingAt({ x: 249, z: 2324 });
    walk(below, points([238, 2330]), keys);
    expect(below.player.pos.x).toBeGreaterThan(245.95);
    expect(below.player.pos.z).toBeGreaterThan(2328); // he has slid along it
    expect(below.player.pos.y).toBeLessThan(3);

    const above = standingAt({ x: 244, z: 2326 });
    walk(above, points([252, 2326]), keys);
    expect(above.player.pos.y).toBeGreaterThanOrEqual(8.6);
  });

  it("is entered over Dawnhold's steps by who jumps", () => {
    const world = standingAt({ x: 251, z: 861 });
    const heights = points([255, 861], [259, 861], [263, 861], [263, 864]).map((block) => {
      const { player } = world;
      const from = player.pos.y;
      hold(world, { forward: true, jump: true }, angleToward(player.pos, block));
      run(world, 3, () => player.onGround && player.pos.y > from + 0.5);
      walk(world, [block]);
      return +player.pos.y.toFixed(2);
    });
    expect(heights).toEqual([4.5, 6.55, 8.6, 9.7]);
  });

  it('hides those behind its walls, and not those on them', () => {
    const outside = { x: 256, z: 2328 };
    expect(points([238, 2328], [244.4, 2328]).map((other) => hasLineOfSightBetween(seed, outside, other))).toEqual([
      false,
      true,
    ]);
  });
});

it.each([
  ['up a stair and along a wall', { x: 238, z: 2343 }, { x: 244, z: 2326 }],
  ["up the Old Beacon's stair", { x: 480, z: 318 }, { x: 490.1, z: 304.3 }],
  ['round a hedge whose end is far off', { x: 333, z: 971.5 }, { x: 333, z: 989.5 }],
])('a creature finds its way %s', (_way, from, goal) => {
  const world = standingAt({ x: 0, z: 0 });
  const mob = addMob(world, 'hedge_knight', from);
  const { ctx } = world;
  for (let ticks = 0; ticks < 1200 && !travelToward(ctx, mob, goal, 8); ticks++) {
    ctx.tickCount++;
    ctx.time += 0.05;
    ctx.mobScanCounters.pathSearches = 0;
  }
  expect(distXZ(mob.pos, goal)).toBeLessThan(0.5);
  expect(mob.pos.y).toBeCloseTo(groundHeight(goal.x, goal.z, seed));
});

it.each([
  ['through a hedge', { x: 333, z: 946.5 }, { x: 333, z: 942.4 }],
  ['up a wall', { x: 246, z: 2326 }, { x: 244.4, z: 2326 }],
])('a creature lands no blow %s', (_way, from, at) => {
  const world = standingAt(at);
  const mob = addMob(world, 'hedge_knight', from, 20, { moveSpeed: 0 });
  const before = world.player.hp;
  for (let ticks = 0; ticks < 200; ticks++) updateMeleePursuit(world.ctx, mob, world.player);
  expect([mob.aiState, world.player.hp]).toEqual(['chase', before]);
});

it.each([
  ['across the yard', { x: 248, z: 2326 }, { x: 246, z: 2326 }, true, true],
  ['down from a wall', { x: 244.4, z: 2326 }, { x: 248.5, z: 2326 }, false, true],
  ['through a hedge', { x: 333, z: 946.5 }, { x: 333, z: 942.4 }, false, false],
])("%s, a player's blows and spells reach as they should", (_way, from, at, blows, spells) => {
  const reaches = (playerClass: PlayerClass, attack: (world: World) => void) => {
    const world = standingAt(from, playerClass);
    const mob = addMob(world, 'forest_wolf', at, 1, { moveSpeed: 0, hpBase: 500 });
    Object.assign(world.player, { targetId: mob.id, facing: angleToward(from, at) });
    attack(world);
    return eventsOf(run(world, 4), 'damage').some(({ targetId }) => targetId === mob.id);
  };
  expect(reaches('warrior', (world) => world.startAutoAttack())).toBe(blows);
  expect(reaches('rogue', (world) => world.castAbility('sinister_strike'))).toBe(blows);
  expect(reaches('mage', (world) => world.castAbility('fireball'))).toBe(spells);
});

it.each([
  ['a cleft of the peaks', points([-75, 857], [-60, 844])],
  ['another', points([34, 776], [33, 778], [29, 797])],
  ["the water between Wickharbor's bank and a ship", points([492, 345.8], [487.5, 349.5])],
])('who has fallen into %s gets out', (_where, [cleft, ...way]) => {
  const world = standingAt(cleft);
  walk(world, way);
  expect(distXZ(world.player.pos, way[way.length - 1])).toBeLessThan(0.5);
});

describe('the hedge maze', () => {
  it('is walked from its gate to the fountain, the long way', () => {
    const [gate, court] = [
      { x: 360, z: 936 },
      { x: FOUNTAIN.x, z: FOUNTAIN.z + 5 },
    ];
    const way = findGridPath(gate, court, { seed, fallbackToStraight: false });
    const world = standingAt(gate);
    walk(world, way);
    expect(distXZ(world.player.pos, court)).toBeLessThan(0.5);
    expect(way.length).toBeGreaterThan(4);
  });

  it('stops sight, and a rider who jumps', () => {
    const [before, behind] = points([333, 938], [333, 953]);
    expect(hasLineOfSightBetween(seed, before, behind)).toBe(false);
    const world = standingAt(before);
    world.player.mountKey = 'valorsteed';
    walk(world, [behind], { jump: true });
    expect(world.player.pos.z).toBeLessThan(943);
  });
});

it.each([
  ['in a pool', { x: 440, z: 2206 }, 0.06],
  ['in the channel', { x: 332, z: 2222 }, 0.06],
  ['on the bank', { x: 440, z: 2190 }, 0],
])('lava burns who stands %s by its share of his health a second', (_where, at, share) => {
  const world = standingAt(at);
  world.setPlayerLevel(20);
  const burnt = eventsOf(run(world, 5), 'damage').reduce((sum, { amount }) => sum + amount, 0);
  expect(burnt / 5 / world.player.maxHp).toBeCloseTo(share);
});

it.each([
  ['goes round it', { x: 440, z: 2186 }],
  ['wades out when it was thrown in', { x: 440, z: 2210 }],
])('a creature with lava in its way %s', (_what, from) => {
  const goal = { x: 440, z: 2226 };
  const world = standingAt({ x: 400, z: 2180 });
  const mob = addMob(world, 'dune_troll', from, 18);
  const inLava = [isLava(seed, from.x, from.z)];
  for (let ticks = 0; ticks < 400 && !travelToward(world.ctx, mob, goal, 8); ticks++) {
    world.ctx.time += 0.05;
    world.ctx.mobScanCounters.pathSearches = 0;
    if (isLava(seed, mob.pos.x, mob.pos.z) !== inLava.at(-1)) inLava.push(!inLava.at(-1));
  }
  expect(distXZ(mob.pos, goal)).toBeLessThan(0.5);
  expect(inLava.slice(1)).not.toContain(true);
});

it('lets a traveller pass on every road between towns', () => {
  const shut: Point[] = [];
  for (const { pts } of roadPaths(builtinWorld.roads)) {
    for (const [index, to] of pts.slice(1).entries()) {
      const from = pts[index];
      const heading = angleToward(from, to);
      for (let along = 0; along < distXZ(from, to); along++) {
        const at = pointAtBearing(from, heading, along);
        const { hub } = zoneAt(at.x, at.z);
        const lanes = [-2, -1, 0, 1, 2].map((aside) => pointAtBearing(at, heading + Math.PI / 2, aside));
        if (distXZ(at, hub) > hub.radius && lanes.every(({ x, z }) => isBlocked(seed, x, z, 0.5))) shut.push(at);
      }
    }
  }
  // One walks round a well or a cart, and not round a house.
  expect(shut.filter((at) => shut.filter((other) => distXZ(at, other) < 4).length > 4)).toEqual([]);
});
