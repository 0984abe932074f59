import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../builtinWorld';
import { decorModels } from '../models/decor';
import { DEFAULT_SEED as seed } from '../shared/constants';
import type { Point } from '../shared/geometry';
import { placedDecor, unknownDecorKeys } from '../towns/placedDecor';
import { pointAtBearing } from '../towns/plan';
import { touchesProp } from '../towns/propColliders';
import { landField } from './forms/landField';
import { lavaDistance, lavaPools, lavaSurfaceAt } from './forms/volcanoes';
import { drakelandsScatterSpots, veiledHollowScatterSpots, willowfenScatterSpots } from './growth/scatterSpots';
import { slopeAt } from './height';
import { terrainHeight } from './lattice';
import { roadDistance } from './roads';
import { WATER_LEVEL } from './water';

const depthAt = ({ x, z }: Point) => WATER_LEVEL - terrainHeight(x, z, seed);
const around = (middle: Point, radius: number) =>
  Array.from({ length: 90 }, (_, n) => pointAtBearing(middle, (n * Math.PI) / 45, radius));
const within = (middle: Point, radius: number) =>
  Array.from({ length: radius }, (_, r) => around(middle, r + 1)).flat();

function opensToSea(from: Point): boolean {
  const open = [{ x: Math.round(4 * from.x) / 4, z: Math.round(4 * from.z) / 4 }];
  const seen = new Set<string>();
  for (const { x, z } of open) {
    if (depthAt({ x, z }) < 0.5 || seen.has(`${x} ${z}`)) continue;
    if (landField(x, z) < 0) return true;
    seen.add(`${x} ${z}`);
    open.push({ x: x + 2, z }, { x: x - 2, z }, { x, z: z + 2 }, { x, z: z - 2 });
  }
  return false;
}

describe('the coasts', () => {
  it('float every ship and boat on a yard of water that is open to the sea', () => {
    const afloat = builtinWorld.props.decorProps?.filter(({ float }) => float !== undefined) ?? [];
    expect(afloat.length).toBeGreaterThanOrEqual(9);
    expect(afloat.filter((ship) => depthAt(ship) < 1 || !opensToSea(ship))).toEqual([]);
  });

  it('bring the sea to the ends of the docks of the Landing and of Drifthaven', () => {
    const docks = placedDecor(builtinWorld, seed, ({ x }) => Math.abs(x) > 180).filter(({ key }) => key === 'dock');
    const ends = docks.map((dock) => pointAtBearing(dock, dock.rot, decorModels.dock.size[2] / 2));
    expect(ends.filter(({ z }) => z < 180 || (z > 700 && z < 900)).map(opensToSea)).toEqual([true, true]);
  });

  it.each([
    ['a beach at the Palmstrand', { x: -460, z: 890 }, false],
    ["a beach at Bram's wreck", { x: 252, z: -8 }, false],
    ['a beach at the Wreckfields', { x: 340, z: 645 }, false],
    ['a cliff at the Shear', { x: 455, z: 535 }, true],
    ['a cliff at the Old Beacon', { x: 498, z: 308 }, true],
    ['a cliff at the Sundered Cliffs', { x: 402, z: -72 }, true],
  ])('have %s', (_what, place, cliff) => {
    const waterline = within(place, 20).filter((point) => Math.abs(depthAt(point)) < 0.6);
    expect(waterline.some(({ x, z }) => (cliff ? slopeAt(x, z, seed) > 2 : slopeAt(x, z, seed) < 0.6))).toBe(true);
  });
});

it('keeps the heart crystal and its wall dry', () => {
  expect(within({ x: 110, z: 985 }, 9).filter((point) => depthAt(point) > -0.35)).toEqual([]);
});

it('holds the lava in its beds: open in the middle, and under the banks where it ends', () => {
  for (const pool of lavaPools) {
    const lavaOver = ({ x, z }: Point) => lavaSurfaceAt(x, z) - terrainHeight(x, z, seed);
    expect(Math.min(...within(pool, pool.r - 2).map(lavaOver))).toBeGreaterThan(0);
    const rim = within(pool, 30).filter(({ x, z }) => lavaDistance(x, z) > 1.3);
    expect(Math.max(...rim.map(lavaOver))).toBeLessThan(0.1);
  }
});

it.each([drakelandsScatterSpots, veiledHollowScatterSpots, willowfenScatterSpots])(
  'finds dry spots off the roads and all that is built, once a seed',
  (spotsOf) => {
    const spots = spotsOf(seed);
    expect(spots.length).toBeGreaterThan(20);
    expect(spots.filter((spot) => depthAt(spot) > -0.5 || roadDistance(spot.x, spot.z) < 5)).toEqual([]);
    expect(spots.filter(({ x, z }) => touchesProp(seed, x, z, 1))).toEqual([]);
    expect(spotsOf(seed)).toBe(spots);
    expect(spotsOf(seed + 1)).not.toEqual(spots);
  },
);

it('has a model for all decor that a zone names', () => {
  expect(unknownDecorKeys(builtinWorld)).toEqual([]);
});
