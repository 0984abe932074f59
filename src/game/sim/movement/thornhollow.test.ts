import { beforeAll, expect, it } from 'vitest';
import { battlegroundOrigin } from '../../content/contests/battleground';
import { bgFieldHeightLocal } from '../../content/contests/field/ground';
import { loadFieldGround } from '../../content/contests/field/loadField';
import { BG_PAINT_COLS, bgFieldPaintCells, fieldPaint } from '../../content/contests/field/paint';
import {
  BG_FIELD_HALF_X,
  BG_FIELD_HALF_Z,
  bgFieldPointPair,
  bgFieldPoints,
  bgFieldTeams,
  bgFieldYards,
} from '../../content/contests/field/places';
import { setObstacles } from '../../content/instances/interiors';
import type { Point } from '../../content/shared/geometry';
import { hold, run, teleport, testWorld } from '../world/testWorld';
import { isBlocked } from './colliders';
import { applyKnockback, blinkTo } from './forced';
import { findGridPath } from './paths';
import { hasLineOfSightBetween } from './sight';

const seed = 1;
const origin = battlegroundOrigin(2);
const onField = ({ x, z }: Point): Point => ({ x: origin.x + x, z: origin.z + z });
const [crimson, azure] = bgFieldTeams.map(({ flag }) => onField(flag));
const way = { seed, fallbackToStraight: false, maxSpan: 600 };
const pathTo = (goal: Point) => findGridPath(crimson, goal, way);

function lengthOf(path: readonly Point[]): number {
  let length = 0;
  for (const [k, { x, z }] of path.entries()) {
    const from = k > 0 ? path[k - 1] : crimson;
    length += Math.hypot(x - from.x, z - from.z);
  }
  return length;
}

beforeAll(loadFieldGround);

it('gives both teams the same ground', () => {
  const uneven = [];
  for (let x = -BG_FIELD_HALF_X; x <= BG_FIELD_HALF_X; x += 7)
    for (let z = -BG_FIELD_HALF_Z; z <= 0; z += 9) {
      const apart = bgFieldHeightLocal(x, z) - bgFieldHeightLocal(-x, -z);
      const here = onField({ x, z });
      const there = onField({ x: -x, z: -z });
      const solid = (at: Point) => isBlocked(seed, at.x, at.z, 0.5);
      if (Math.abs(apart) > 0.01 || solid(here) !== solid(there)) uneven.push([x, z]);
    }
  expect(uneven).toEqual([]);
  expect(bgFieldHeightLocal(1000, -1000)).toBe(bgFieldHeightLocal(BG_FIELD_HALF_X, -BG_FIELD_HALF_Z));
  const paint = fieldPaint();
  expect([paint[0], paint[5 * BG_PAINT_COLS + 9]]).toEqual([206, paint[paint.length - 1 - (5 * BG_PAINT_COLS + 9)]]);
  expect(new Set(bgFieldPaintCells(() => undefined))).toEqual(new Set([255]));
});

it('has all that matters on free ground within reach', () => {
  const places = [
    ...bgFieldTeams.flatMap(({ spawns }) => spawns),
    ...bgFieldPoints,
    ...bgFieldPointPair,
    ...bgFieldYards,
  ];
  const lost = places.filter((place) => {
    const at = onField(place);
    return isBlocked(seed, at.x, at.z, 0.5) || pathTo(at).length === 0;
  });
  expect(lost).toEqual([]);
});

it('leads from flag to flag by three ways, none of them in sight of both', () => {
  const shortest = lengthOf(pathTo(azure));
  expect(shortest).toBeGreaterThan(240);
  expect(shortest).toBeLessThan(300);
  expect(hasLineOfSightBetween(seed, crimson, azure)).toBe(false);
  const gaps = [13, -26, 40].map((x) => onField({ x, z: -56 }));
  for (const gap of gaps) {
    expect(pathTo(gap).length).toBeGreaterThan(0);
    expect(findGridPath(gap, azure, way).length).toBeGreaterThan(0);
  }
  try {
    const rubble = gaps.map(({ x, z }) => ({ type: 'obb', x, z, hw: 6, hd: 1, rot: 0 }) as const);
    setObstacles('rubble', rubble);
    expect(pathTo(azure)).toEqual([]);
  } finally {
    setObstacles('rubble', []);
  }
});

it('is left by no run, leap, blink or blow', () => {
  const world = testWorld({ level: 20 });
  const hero = world.player;
  const isInside = () =>
    Math.abs(hero.pos.x - origin.x) < BG_FIELD_HALF_X && Math.abs(hero.pos.z - origin.z) < BG_FIELD_HALF_Z;
  for (const [start, heading] of [
    [{ x: 45, z: -85 }, Math.PI / 2],
    [{ x: -30, z: -134 }, Math.PI],
    [{ x: 0, z: 134 }, 0],
  ] as const) {
    teleport(world, hero, onField(start));
    hold(world, { forward: true, jump: true }, heading);
    run(world, 4);
    expect(isInside()).toBe(true);
    const [dx, dz] = [Math.sin(heading), Math.cos(heading)];
    blinkTo(world.ctx, hero, { x: hero.pos.x + 20 * dx, z: hero.pos.z + 20 * dz });
    expect(isInside()).toBe(true);
    const behind = { id: 0, pos: { ...hero.pos, x: hero.pos.x - 2 * dx, z: hero.pos.z - 2 * dz }, facing: heading };
    applyKnockback(world.ctx, behind, hero, 20);
    expect(isInside()).toBe(true);
  }
});

it('hides behind its hills', () => {
  const [before, behind] = [onField({ x: 14, z: -82 }), onField({ x: 40, z: -82 })];
  expect(hasLineOfSightBetween(seed, before, behind)).toBe(false);
  expect(hasLineOfSightBetween(seed, before, onField({ x: 26, z: -82 }))).toBe(true);
});
