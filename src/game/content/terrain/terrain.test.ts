import { afterEach, describe, expect, it, vi } from 'vitest';
import { installWorld } from '../activeWorld';
import { builtinWorld, worldBounds } from '../builtinWorld';
import { DEFAULT_SEED as seed } from '../shared/constants';
import { distXZ, type Point } from '../shared/geometry';
import { fractalNoise, hash01, valueNoise } from '../shared/noise';
import type { TerrainEdit } from '../zones/assembly';
import { eastbrookZone } from '../zones/eastbrook/zone';
import { zoneRectangle } from './chunk';
import { outerSeaAt } from './forms/landField';
import { buildTerrainRegionIndex, regionAt, regionHasApplier } from './forms/regions';
import { scatterInBounds } from './growth/scatter';
import { slopeAt } from './height';
import { terrainEditsMutated, terrainHeight } from './lattice';
import { paintGround } from './paint/groundPaint';
import { roadDistance } from './roads';
import { placeRoadsideSites } from './roadside';
import { WATER_LEVEL } from './water';

afterEach(() => installWorld(null));

it('keeps its noise to the digit: saved places and both ends of a connection stand on it', () => {
  expect(hash01(-3.5, 7.25, 13)).toBeCloseTo(0.761406998, 8);
  expect(valueNoise(12.3, -4.7, 9101)).toBeCloseTo(0.205443685, 8);
  expect(fractalNoise(12.3, -4.7, 9101, 3)).toBeCloseTo(0.388013256, 8);
});

describe('the ground', () => {
  it('is the same at 1,000 points for a second copy of the code that asks in another order, as a worker does', async () => {
    const points = Array.from({ length: 1000 }, (_, k) => [
      (hash01(k, 0, 1) - 0.5) * 700,
      hash01(k, 1, 1) * 1300 - 250,
    ]);
    const here = points.map(([x, z]) => terrainHeight(x, z, seed));
    vi.resetModules();
    const worker = await import('./lattice');
    expect(worker.terrainHeight).not.toBe(terrainHeight);
    expect(
      points
        .reverse()
        .map(([x, z]) => worker.terrainHeight(x, z, seed))
        .reverse(),
    ).toEqual(here);
  });

  it('is level in town, deep in the lake, and has no step where two tiles meet', () => {
    expect(slopeAt(9, -11, seed)).toBe(0);
    expect(terrainHeight(-92, 88, seed)).toBeCloseTo(WATER_LEVEL - 4);
    expect(terrainHeight(128 - 1e-9, 33, seed)).toBeCloseTo(terrainHeight(128, 33, seed), 6);
  });

  it.each([
    ['at sea', -260, 0, true],
    ['off the rim of the Galecrest', 520, 200, true],
    ['in the sound beside the Frostveil', 180, 1600, true],
    ['in a bay of the Galecrest', 400, 240, false],
    ['in the lake', -92, 88, false],
    ['on land', 305, 70, false],
  ])('tires a swimmer %s: %d, %d: %s', (_where, x, z, tires) => {
    expect(outerSeaAt(x, z)).toBe(tires);
  });

  it('follows the edits of a custom map, and leaves the built-in world alone', () => {
    const before = terrainHeight(64, 64, seed);
    const terrainEdits: TerrainEdit[] = [{ x: 0, z: 0, radius: 5000, delta: 7, falloff: 'flat', mode: 'level' }];
    installWorld({ ...builtinWorld, zones: [eastbrookZone], terrainEdits });
    expect([terrainHeight(64, 64, seed), terrainHeight(63, 63, seed)]).toEqual([7, 7]);
    terrainEdits.push({ x: 64, z: 64, radius: 6, delta: 2, falloff: 'flat' });
    terrainEditsMutated({ minX: 58, maxX: 70, minZ: 58, maxZ: 70 });
    expect([terrainHeight(64, 64, seed), terrainHeight(63, 63, seed), terrainHeight(80, 64, seed)]).toEqual([9, 9, 7]);
    installWorld(null);
    expect(terrainHeight(64, 64, seed)).toBe(before);
  });
});

it('lets the woods of a map without a coast thin out beyond its border', () => {
  installWorld({ ...builtinWorld, zones: [eastbrookZone], places: [] });
  const counts = [180, 240, 360, 430].map(
    (minX) => scatterInBounds(seed, { minX, maxX: minX + 60, minZ: -150, maxZ: 150 }).length,
  );
  expect(counts.toSorted((a, b) => b - a)).toEqual(counts);
  expect([counts[0] > 60, counts[2] > 0, counts[3]]).toEqual([true, true, 0]);
});

it('gives each tree to one of two touching rectangles, and keeps trees off the roads', () => {
  const between = (minX: number, maxX: number) => scatterInBounds(seed, { minX, maxX, minZ: -60, maxZ: 170 });
  const whole = between(-60, 60);
  expect(whole.length).toBeGreaterThan(50);
  expect(between(-60, 13).length + between(13, 60).length).toBe(whole.length);
  expect(whole.filter(({ x, z }) => roadDistance(x, z) < 5)).toEqual([]);
});

it('roots no tree in the bare rock of a cliff', () => {
  const rockUnder = ({ x, z }: Point) =>
    paintGround(
      { x, z, height: terrainHeight(x, z, seed), slope: slopeAt(x, z, seed), curvature: 0 },
      seed,
      worldBounds,
      false,
    ).splat[2];
  const trees = scatterInBounds(seed, zoneRectangle(eastbrookZone)).filter(({ kind }) => kind !== 'rock');
  expect(trees.length).toBeGreaterThan(400);
  expect(trees.filter((tree) => rockUnder(tree) > 0.95)).toEqual([]);
});

it('knows which appliers can touch a cell, up to 64 of them', () => {
  const far = [{ minX: 1000, maxX: 1001, minZ: 0, maxZ: 1 }];
  const indexOf = (count: number) =>
    buildTerrainRegionIndex({ applierBounds: [null, ...Array(count - 1).fill(far)], campBounds: [], hubBounds: [] });
  const index = indexOf(64);
  const has = (x: number) => [0, 31, 63].map((applier) => regionHasApplier(regionAt(index, x, 0), applier));
  expect([has(0), has(1000)]).toEqual([
    [true, false, false],
    [true, true, true],
  ]);
  expect(() => indexOf(65)).toThrow('at most 64 appliers');
});

it('puts roadside sites left and right in turn, also past one that is dropped', () => {
  const land = {
    roadClear: (x: number) => Math.abs(x),
    groundAt: () => 0,
    blocked: (x: number, z: number) => distXZ({ x, z }, { x: 3.2, z: 55 }) < 1,
  };
  const road = [0, 30, 150].map((z) => ({ x: 0, z }));
  const sites = [...placeRoadsideSites([road], [], land)];
  expect(sites.map(({ x, z }) => [x, z])).toEqual([
    [-3.2, 11],
    [-3.2, 99],
    [3.2, 143],
  ]);
  expect(sites[0].roadYaw).toBeCloseTo(Math.PI / 2);
});
