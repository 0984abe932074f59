// The four places that players fight in: all of each can be reached, and nobody gets out.
import { beforeAll, describe, expect, it } from 'vitest';
import { arenaLayout, arenaOrigin } from '../../content/contests/arenas';
import { battlegroundOrigin } from '../../content/contests/battleground';
import { devuMaze, devuOrigin, mazePoint } from '../../content/contests/devuMaze';
import { loadFieldGround } from '../../content/contests/field/loadField';
import { bgFieldPointPair, bgFieldPoints, bgFieldTeams, bgFieldYards } from '../../content/contests/field/places';
import { type InstanceSpace, instanceBands } from '../../content/instances/space';
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import { colliderTopAt } from '../movement/collider';
import { collisionWorldFor, isBlocked } from '../movement/colliders';
import { applyKnockback, blinkTo, traceLeapPath } from '../movement/forced';
import { findGridPath } from '../movement/paths';
import { hasLineOfSightBetween } from '../movement/sight';
import { hold, run, teleport, testWorld } from '../world/testWorld';

beforeAll(loadFieldGround);

const seed = 1;
const way = { seed, fallbackToStraight: false, maxSpan: 500 };

/** Farther than any leap, blow or sprint of the test. */
const LONGEST_SLIDE = 34; // yards

function wayLength(from: Point, to: Point): number {
  const corners = [from, ...findGridPath(from, to, way)];
  return corners.slice(1).reduce((sum, corner, index) => sum + distXZ(corners[index], corner), 0);
}

interface Place {
  space: InstanceSpace;
  origin: Point;
  /** Where somebody or something may stand. */
  spots: Point[];
}

const arena = (slot: number): Place => {
  const { spawnA, spawnB, spawnsA2v2, spawnsB2v2 } = arenaLayout(slot);
  return {
    space: 'arena',
    origin: arenaOrigin(slot),
    spots: [spawnA, spawnB, ...spawnsA2v2, ...spawnsB2v2, { x: 0, z: 2 }],
  };
};
const places: Record<string, () => Place> = {
  'the Ashen Coliseum': () => arena(2),
  'the Drowned Court': () => arena(3),
  'the maze': () => {
    const { spawnA, spawnB, devuStartA, devuStartB, teleportCells } = devuMaze();
    const spots = [...spawnA, ...spawnB, devuStartA, devuStartB, ...teleportCells.map(mazePoint)];
    return { space: 'fixedLayout', origin: devuOrigin(3), spots };
  },
  'Thornhollow Fields': () => ({
    space: 'battleground',
    origin: battlegroundOrigin(1),
    spots: [
      ...bgFieldTeams.flatMap(({ flag, spawns }) => [flag, ...spawns]),
      ...bgFieldYards,
      ...bgFieldPoints,
      ...bgFieldPointPair,
    ],
  }),
};

describe.each(Object.entries(places))('%s', (_, describePlace) => {
  const { space, origin, spots } = describePlace();
  const inWorld = ({ x, z }: Point): Point => ({ x: origin.x + x, z: origin.z + z });

  it('has a way to all that stands in it', () => {
    const start = inWorld(spots[0]);
    const lost = spots.slice(1).filter((spot) => {
      const at = inWorld(spot);
      return isBlocked(seed, at.x, at.z, 0.5) || findGridPath(start, at, way).length === 0;
    });
    expect(lost).toEqual([]);
  });

  it('lets nobody out, and through no wall', () => {
    const world = testWorld({ level: 20, seed });
    const { ctx, player } = world;
    const { extent } = instanceBands.find((band) => band.space === space) ?? instanceBands[0];
    const isInside = ({ x, z }: Point) =>
      x - origin.x >= extent.minX &&
      x - origin.x <= extent.maxX &&
      z - origin.z >= extent.minZ &&
      z - origin.z <= extent.maxZ;
    const escapes: string[] = [];
    const check = (how: string, from: Point) => {
      // A boulder may be stood on.
      const onTop = { height: { y: player.pos.y, lift: 0.1 } };
      // Whoever has slid along a wall hasn't gone far round it.
      const crossed = wayLength(from, player.pos) > LONGEST_SLIDE;
      if (!isInside(player.pos) || isBlocked(seed, player.pos.x, player.pos.z, 0.3, onTop) || crossed)
        escapes.push(`${how} from ${Math.round(from.x - origin.x)}, ${Math.round(from.z - origin.z)}`);
    };
    for (const [index, spot] of spots.entries()) {
      for (let turn = 0; turn < 4; turn++) {
        const heading = index + (turn * Math.PI) / 2;
        const from = inWorld(spot);
        const ahead = { x: from.x + 25 * Math.sin(heading), z: from.z + 25 * Math.cos(heading) };
        teleport(world, player, from);
        blinkTo(ctx, player, ahead);
        check('blink', from);
        teleport(world, player, from);
        applyKnockback(ctx, { id: 0, pos: player.pos, facing: heading }, player, 20);
        check('blow', from);
        teleport(world, player, from);
        const landing = traceLeapPath(ctx, player, ahead);
        teleport(world, player, landing);
        check('leap', from);
        hold(world, { forward: true, jump: true }, heading);
        run(world, 2);
        check('run', landing);
      }
    }
    expect(escapes).toEqual([]);
  });
});

it('between the two flags lie the hills, and some 270 yards', () => {
  const origin = battlegroundOrigin(0);
  const [from, to] = bgFieldTeams.map(({ flag }) => ({ x: origin.x + flag.x, z: origin.z + flag.z }));
  const length = wayLength(from, to);
  expect(hasLineOfSightBetween(seed, from, to)).toBe(false);
  expect(length).toBeGreaterThan(240);
  expect(length).toBeLessThan(300);
});

it('hides nobody who has climbed a wall or a rock of the field', () => {
  const { x, z } = battlegroundOrigin(0);
  const perches = collisionWorldFor(seed)
    .collectCollidersInBox(x - 100, z - 140, x + 100, z + 140, [])
    .filter(({ standable }) => standable)
    .map((body) => ({ x: body.x, y: colliderTopAt(body, body.x, body.z), z: body.z }))
    .filter(({ x, y, z }) => y > groundHeight(x, z, seed) + MOVEMENT.eyeHeight);
  const isSeen = (perch: Point) =>
    Array.from({ length: 8 }, (_, side) => (side * Math.PI) / 4).some((angle) =>
      hasLineOfSightBetween(seed, { x: perch.x + 15 * Math.sin(angle), z: perch.z + 15 * Math.cos(angle) }, perch),
    );
  expect(perches.length).toBeGreaterThan(0);
  expect(perches.filter((perch) => !isSeen(perch))).toEqual([]);
});
