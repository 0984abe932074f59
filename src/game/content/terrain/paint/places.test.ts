import { afterEach, expect, it } from 'vitest';
import { installWorld } from '../../activeWorld';
import { builtinWorld } from '../../builtinWorld';
import { DEFAULT_SEED as SEED } from '../../shared/constants';
import { distXZ } from '../../shared/geometry';
import { touchesProp } from '../../towns/propColliders';
import type { Place } from '../../zones/place';
import { biomeList } from '../../zones/zoneDef';
import { terrainBounds } from '../chunk';
import { scatterInBounds } from '../growth/scatter';
import { currentWaterLevel } from '../water';
import { biomeGrounds } from './biomeGrounds';
import { type GroundKind, groundKinds } from './groundKinds';
import { paintGround } from './groundPaint';
import { linearRgb } from './palette';
import { placeShare, placeValue } from './places';

afterEach(() => installWorld(null));

const withPlaces = (...places: Place[]) => installWorld({ ...builtinWorld, places });
const painted = (x: number, z: number, slope = 0) =>
  structuredClone(paintGround({ x, z, height: 3, slope, curvature: 0 }, SEED, terrainBounds(), false));

it('holds all along a band, and only at the heights that it names', () => {
  const bank: Place = { x: 0, z: 0, to: { x: 80, z: 0 }, radius: 8, heights: [0, 2] };
  const shareAt = (x: number, z: number, aboveWater: number) =>
    placeShare(bank, x, z, currentWaterLevel() + aboveWater);
  expect([shareAt(0, 0, 1), shareAt(79, 1, 1), shareAt(40, 11, 1), shareAt(40, 0, 3), shareAt(40, 0, -1)]).toEqual([
    1, 1, 0, 0, 0,
  ]);
});

it('lets a later place change only what it names', () => {
  withPlaces({ x: 60, z: 120, radius: 30, flowers: 0, gloom: 1 }, { x: 60, z: 120, radius: 6, flowers: 2 });
  const at = (x: number) => [placeValue('flowers', x, 120, 3, 1), placeValue('gloom', x, 120, 3, 0)];
  expect([at(60), at(72), at(110)]).toEqual([
    [2, 1],
    [0, 1],
    [1, 0],
  ]);
});

it('paints its ground and nothing beyond, and leaves cliffs and roads alone', () => {
  withPlaces();
  const [meadow, cliff, road] = [painted(95, 12), painted(55, 24, 2), painted(55, 12)];
  withPlaces({ x: 55, z: 12, radius: 30, ground: 'snow' });
  expect(painted(55, 24).extra[1]).toBe(1);
  expect([painted(95, 12), painted(55, 24, 2)]).toEqual([meadow, cliff]);
  expect(painted(55, 12).extra[1] - road.extra[1]).toBeLessThan(0.2);
  withPlaces({ x: 55, z: 12, radius: 30, ground: 'mud', belowRoads: true });
  expect([painted(55, 24).extra[0], painted(55, 12).extra[0]].map(Math.round)).toEqual([1, 0]);
});

it('fades away where an author has painted another land over it', () => {
  const places: Place[] = [{ x: 55, z: 24, radius: 30, ground: 'snow', gloom: 1 }];
  const ids = Array(100).fill(biomeList.indexOf('desert'));
  installWorld({ ...builtinWorld, places, biomePaint: { originX: 50, originZ: 0, cell: 5, cols: 10, rows: 10, ids } });
  const at = (x: number) => [placeValue('gloom', x, 24, 3, 0), painted(x, 24).extra[1]];
  expect([at(44), at(50), at(56)]).toEqual([
    [1, 1],
    [0.5, 0.5],
    [0, 0],
  ]);
});

it.each(['night', 'haunt', 'cave'] as const)('lays no road that outshines the land of %s', (biome) => {
  const { road, layers } = biomeGrounds[biome] ?? { layers: [] };
  const brightness = (kind: GroundKind) =>
    groundKinds[kind].colours.map(linearRgb).reduce((sum, { r, g, b }) => sum + 0.2 * r + 0.7 * g + 0.1 * b, 0);
  expect(brightness(road ?? 'snow') / brightness(layers[0].ground)).toBeLessThan(1.5);
});

it('grows the wood of Sableweb inside its camp, the same however it is cut, with room to pass every trunk', () => {
  const strip = (minX: number, maxX: number) => scatterInBounds(SEED, { minX, maxX, minZ: -18, maxZ: 22 });
  const wood = strip(-88, -50);
  expect(wood.length).toBeGreaterThan(10);
  expect(strip(-88, -69.3).length + strip(-69.3, -50).length).toBe(wood.length);
  for (const tree of wood) {
    expect(touchesProp(SEED, tree.x, tree.z, 1.9)).toBe(false);
    expect(Math.min(...wood.filter((other) => other !== tree).map((other) => distXZ(tree, other)))).toBeGreaterThan(
      2.8,
    );
  }
});

it('leaves a lane north of every graveyard free of stones', () => {
  for (const { x, z } of builtinWorld.props.graveyards)
    for (let north = 0; north <= 3; north += 0.5) expect(touchesProp(SEED, x, z + north, 1), `${x}, ${z}`).toBe(false);
});
