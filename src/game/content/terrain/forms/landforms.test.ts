import { expect, it } from 'vitest';
import { builtinWorld } from '../../builtinWorld';
import { dungeonDefs } from '../../instances/dungeonDefs';
import { DEFAULT_SEED as SEED } from '../../shared/constants';
import { distXZ, type Point } from '../../shared/geometry';
import { MOVEMENT } from '../../shared/movement';
import { touchesProp } from '../../towns/propColliders';
import { mirefenZone } from '../../zones/mirefen/zone';
import { terrainBounds } from '../chunk';
import { slopeAt } from '../height';
import { terrainHeight } from '../lattice';
import { paintGround } from '../paint/groundPaint';
import { roadDistance } from '../roads';
import { WATER_LEVEL } from '../water';

function grid(halfWidth: number, minZ: number, maxZ: number, step: number): Point[] {
  const all: Point[] = [];
  for (let x = -halfWidth; x <= halfWidth; x += step) for (let z = minZ; z <= maxZ; z += step) all.push({ x, z });
  return all;
}

it('strews the marsh with pools, none so deep that a creature would stop at it', () => {
  const depths = grid(120, 215, 510, 4)
    .filter((point) => mirefenZone.lakes.every((lake) => distXZ(lake, point) > 1.6 * lake.radius))
    .map(({ x, z }) => WATER_LEVEL - terrainHeight(x, z, SEED));
  expect(depths.filter((depth) => depth > 0).length / depths.length).toBeGreaterThan(0.1);
  expect(Math.max(...depths)).toBeLessThan(MOVEMENT.swimDepth);
});

it('lays snow in the peaks, and none in the marsh', () => {
  const snowyShare = (minZ: number, maxZ: number) => {
    const points = grid(120, minZ, maxZ, 8);
    const snowy = points.filter(({ x, z }) => {
      const shape = { x, z, height: terrainHeight(x, z, SEED), slope: slopeAt(x, z, SEED), curvature: 0 };
      return paintGround(shape, SEED, terrainBounds(), false).extra[1] > 0.5;
    });
    return snowy.length / points.length;
  };
  expect(snowyShare(215, 490)).toBe(0);
  expect(snowyShare(570, 890)).toBeGreaterThan(0.1);
});

it('keeps scenery off the middle of the roads of both', () => {
  const { zones, camps } = builtinWorld;
  // Towns and camps pitch their own things where they like.
  const settled = (point: Point) =>
    zones.some(({ hub }) => distXZ(hub, point) < hub.radius + 18) ||
    camps.some(({ center }) => distXZ(center, point) < 10) ||
    // A road ends in the gate of its dungeon.
    Object.values(dungeonDefs).some(({ doorPos }) => distXZ(doorPos, point) < 3);
  const onRoad = grid(150, 180, 865, 1).filter(({ x, z }) => roadDistance(x, z) < 1);
  expect(onRoad.filter((point) => !settled(point) && touchesProp(SEED, point.x, point.z, 0.5))).toEqual([]);
});
