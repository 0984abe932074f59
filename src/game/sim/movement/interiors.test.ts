import { describe, expect, it } from 'vitest';
import { type DungeonDef, dungeonDefs } from '../../content/instances/dungeonDefs';
import { dungeonInterior, interiorSiteAt } from '../../content/instances/interiors';
import { doorway, type Room } from '../../content/instances/rooms';
import { dungeonInstanceOrigin, instanceBands, instanceOrigin } from '../../content/instances/space';
import { distXZ, type Point } from '../../content/shared/geometry';
import { groundHeight } from '../../content/terrain/height';
import { dealDamage } from '../combat/damage';
import { instanceAt, placeInCopy } from '../instances/copies';
import { enterDungeonDoor } from '../instances/doors';
import { hold, run, teleport, testWorld } from '../world/testWorld';
import { isBlocked } from './colliders';
import { applyKnockback, blinkTo } from './forced';
import { findGridPath } from './paths';
import { hasLineOfSightBetween } from './sight';

const seed = 1;
const way = { seed, fallbackToStraight: false, maxSpan: 400 };

/** From a dungeon's own frame into its third copy. */
function inCopy({ index }: DungeonDef, { x, z }: Point): Point {
  const origin = dungeonInstanceOrigin(index, 2);
  return { x: origin.x + x, z: origin.z + z };
}

it('no two instances touch', () => {
  const sites = instanceBands.flatMap(({ space, columns, rows, extent, minX, maxX }) =>
    Array.from({ length: columns * rows }, (_, n) => {
      const { x, z } = instanceOrigin(space, n % columns, Math.floor(n / columns));
      expect(x + extent.minX >= minX && x + extent.maxX < maxX).toBe(true);
      return { x0: x + extent.minX, x1: x + extent.maxX, z0: z + extent.minZ, z1: z + extent.maxZ };
    }),
  );
  const touching = sites.filter((a, n) =>
    sites.some((b, m) => m > n && a.x0 <= b.x1 && b.x0 <= a.x1 && a.z0 <= b.z1 && b.z0 <= a.z1),
  );
  expect(touching).toEqual([]);
});

describe.each(Object.values(dungeonDefs))('$name', (dungeon) => {
  const { entry, exitOffset, spawns, objects = [], bossExitPortal } = dungeon;
  const start = inCopy(dungeon, entry);

  it('has all that stands in it clear of walls and within reach', () => {
    const places = [exitOffset, ...spawns, ...objects, ...(bossExitPortal ? [bossExitPortal] : [])];
    const lost = places.filter((place) => {
      const at = inCopy(dungeon, place);
      return isBlocked(seed, at.x, at.z, 0.5) || findGridPath(start, at, way).length === 0;
    });
    expect(lost).toEqual([]);
  });

  const { layout } = dungeonInterior(dungeon);
  const { rooms = [], doors = [] } = layout.rooms ? layout : {};
  it.runIf(rooms.length > 0)('has a way into every room and back', () => {
    const middleOf = ({ x0, x1, z0, z1 }: Room): Point | undefined => {
      const [x, z] = [(x0 + x1) / 2, (z0 + z1) / 2];
      const spots = [0, 1, -1, 2, -2].flatMap((dx) => [0, 1, -1, 2, -2].map((dz) => ({ x: x + dx, z: z + dz })));
      return spots.map((spot) => inCopy(dungeon, spot)).find((at) => !isBlocked(seed, at.x, at.z, 0.5));
    };
    const closed = rooms.filter((room) => {
      const at = middleOf(room);
      return !at || findGridPath(start, at, way).length === 0 || findGridPath(at, start, way).length === 0;
    });
    expect(closed).toEqual([]);
  });
  it.runIf(rooms.length > 0)('has its doorways free', () => {
    const blocked = doors.filter((door) => {
      const way = doorway(rooms, door)?.along;
      return [-1.5, 0, 1.5].some((past) => {
        const at = inCopy(dungeon, way === 'z' ? { x: door.x, z: door.z + past } : { x: door.x + past, z: door.z });
        return isBlocked(seed, at.x, at.z, 0.5);
      });
    });
    expect(blocked).toEqual([]);
  });
});

describe('in the Hollow Crypt', () => {
  const crypt = dungeonDefs.hollow_crypt;
  const at = (x: number, z: number) => inCopy(crypt, { x, z });

  it('no run, blink or blow gets through a wall', () => {
    const world = testWorld({ level: 20 });
    const hero = world.player;
    const isInside = () => interiorSiteAt(hero.pos.x, hero.pos.z) !== null && Math.abs(hero.pos.x - at(0, 0).x) < 22;
    for (const heading of [Math.PI / 2, -Math.PI / 2]) {
      teleport(world, hero, at(0, 45));
      hold(world, { forward: true, jump: true }, heading);
      run(world, 6);
      expect(Math.abs(hero.pos.x - at(0, 0).x)).toBeGreaterThan(17);
      expect(isInside()).toBe(true);
      blinkTo(world.ctx, hero, { x: hero.pos.x + Math.sin(heading) * 20, z: hero.pos.z });
      expect(isInside()).toBe(true);
      const behind = { id: 0, pos: { ...hero.pos, x: hero.pos.x - Math.sin(heading) * 2 }, facing: heading };
      applyKnockback(world.ctx, behind, hero, 20);
      expect(isInside()).toBe(true);
    }
  });

  it('feet find the dais and the lid of a coffin, and a pillar hides who is behind it', () => {
    expect(groundHeight(at(0, 98).x, at(0, 98).z, seed)).toBe(0.6);
    const world = testWorld({ level: 20 });
    const hero = world.player;
    teleport(world, hero, at(0, 84));
    hold(world, { forward: true }, 0);
    run(world, 1.5);
    expect(hero.pos.y).toBeCloseTo(0.6);
    expect(hasLineOfSightBetween(seed, at(-14, 5), at(-14, 15))).toBe(false);
    expect(hasLineOfSightBetween(seed, at(-10, 5), at(-10, 15))).toBe(true);
    expect(distXZ(hero.pos, at(0, 84))).toBeGreaterThan(9);
  });
});

it('a creature of the Sanctum follows round the walls and through the passage', () => {
  const world = testWorld({ level: 20 });
  const { ctx, player: hero } = world;
  enterDungeonDoor(ctx, hero.id, 'gravewyrm_sanctum');
  const copy = instanceAt(ctx, hero.pos);
  const foe = ctx.entities.get(copy?.mobIds[9] ?? 0);
  if (!copy || !foe) throw new Error('the Sanctum is empty');
  teleport(world, hero, placeInCopy(copy, { x: -18, z: 50 }));
  Object.assign(hero, { maxHp: 1e9, hp: 1e9 });
  dealDamage(ctx, hero, foe, 1, { school: 'physical' });
  expect(hasLineOfSightBetween(seed, foe.pos, hero.pos)).toBe(false);
  run(world, 10);
  expect(distXZ(foe.pos, hero.pos)).toBeLessThan(5);
});

it('nobody climbs out of the Wildheart Basin', () => {
  const basin = dungeonDefs.wildheart_basin;
  const world = testWorld({ level: 20 });
  const hero = world.player;
  teleport(world, hero, inCopy(basin, { x: 40, z: 145 }));
  hold(world, { forward: true, jump: true }, Math.PI / 2);
  run(world, 12);
  const out = hero.pos.x - dungeonInstanceOrigin(basin.index, 2).x;
  expect(out).toBeGreaterThan(60);
  expect(out).toBeLessThan(78);
});
