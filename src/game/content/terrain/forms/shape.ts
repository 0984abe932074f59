// How the ground is composed: hills from noise, calmed wherever the game needs room, then towns, lakes, mountains and
// coasts, and last the edits of a map. It is slow; only the lattice calls it, everybody else reads `terrainHeight`.

import { activeWorld, hasCustomTopology, zonesOf } from '../../activeWorld';
import type { Point } from '../../shared/geometry';
import { fractalNoise, ridgeNoise, valueNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import type { TerrainEdit, WorldAssembly } from '../../zones/assembly';
import type { Bounds, Circle } from '../../zones/zoneDef';
import { biomeParamsAt, biomeTerrainParams } from '../biomes';
import { biomeParams } from '../biomeTables';
import { CellIndex, length, oncePer } from '../cellIndex';
import { roadDistance } from '../roads';
import { clearanceAt } from './clearance';
import { localFlattenings } from './flattenings';
import { buildTerrainRegionIndex, regionAt, regionHasApplier } from './regions';
import { WATER_LEVEL } from './shaper';
import { shapers } from './shapers';

const HILL_FREQUENCY = 0.008;
const DETAIL_FREQUENCY = 0.06;
/** Hollows are flattened below this height, so that only lakes hold water. */
const DRY_FLOOR = -2.9;
const LAKE_DEPTH = 4;
const HEADLAND_HEIGHT = 9;

const around = ({ x, z }: Point, reach: number): Bounds => ({
  minX: x - reach,
  maxX: x + reach,
  minZ: z - reach,
  maxZ: z + reach,
});

const appliers = [...shapers, ...localFlattenings((x, z, seed) => shapedBy(shapers.length, x, z, seed))];

const planOf = oncePer((world: WorldAssembly) => {
  const zones = zonesOf(world);
  const custom = hasCustomTopology(world);
  const lakes = new CellIndex<Circle>(64);
  for (const lake of zones.flatMap((zone) => zone.lakes)) lakes.add(lake, lake.x, lake.z, 3 * lake.radius);

  const regions = buildTerrainRegionIndex({
    applierBounds: custom ? [] : appliers.map((shaper) => [shaper.bounds]),
    campBounds: world.camps.map((camp) => around(camp.center, 1.55 * camp.radius)),
    hubBounds: zones.map(({ hub }) => around(hub, 1.6 * hub.radius)),
  });
  return { zones, custom, lakes, regions };
});

const editsOf = oncePer((world: WorldAssembly) => {
  // An edit may span a whole map; listing that in every cell would cost more than it saves.
  const cellSize = world.terrainEdits.reduce((size, edit) => Math.max(size, edit.radius / 8), 64);
  const edits = new CellIndex<TerrainEdit>(cellSize);
  for (const edit of world.terrainEdits) edits.add(edit, edit.x, edit.z, edit.radius);
  return edits;
});

export function terrainEditsChanged(): void {
  editsOf.forget(activeWorld());
}

/** The built-in ground after so many of the appliers. */
function shapedBy(count: number, x: number, z: number, seed: number): number {
  const region = regionAt(planOf(activeWorld()).regions, x, z);
  let height = baseTerrainHeight(x, z, seed);
  for (let i = 0; i < count; i++) if (regionHasApplier(region, i)) height = appliers[i].shape(x, z, height, seed);
  return height;
}

export function shapedHeight(x: number, z: number, seed: number): number {
  const world = activeWorld();
  let height = planOf(world).custom
    ? flattenHubsAndCamps(world, x, z, seed, baseTerrainHeight(x, z, seed))
    : shapedBy(appliers.length, x, z, seed);
  for (const edit of editsOf(world).at(x, z)) {
    const distance = length(x - edit.x, z - edit.z);
    if (distance > edit.radius) continue;
    const share = edit.falloff === 'flat' ? 1 : 1 - smoothstep(0, edit.radius, distance);
    height = edit.mode === 'level' ? lerp(edit.delta, height, 1 - share) : height + edit.delta * share;
  }
  return height;
}

/** Hills, towns and lakes, before mountains and coasts. */
export function baseTerrainHeight(x: number, z: number, seed: number): number {
  const world = activeWorld();
  const { zones, custom, regions, lakes } = planOf(world);
  let height = hills(x, z, seed, custom ? biomeParamsAt(world, x, z) : biomeTerrainParams(x, z));
  for (const index of regionAt(regions, x, z).hubIndices) {
    const { hub, biome } = zones[index];
    const outside = smoothstep(0.7 * hub.radius, 1.6 * hub.radius, length(x - hub.x, z - hub.z));
    if (outside < 1) height = lerp(biomeParams[biome].hubHeight, height, outside);
  }
  if (height < DRY_FLOOR) height = lerp(DRY_FLOOR, height, 0.12);
  const near = lakes.at(x, z);
  for (const lake of near) height = lakeApron(lake, x, z, height) + headlands(lake, x, z);
  for (const lake of near) height = lakeBasin(lake, x, z, height);
  return height;
}

function hillNoise(x: number, z: number, seed: number): number {
  return fractalNoise(x * HILL_FREQUENCY + 100, z * HILL_FREQUENCY + 100, seed, 4);
}

function hills(
  x: number,
  z: number,
  seed: number,
  { hill, base, crag }: { hill: number; base: number; crag: number },
): number {
  const road = roadDistance(x, z);
  const wild = clearanceAt(x, z, road);
  let level = wild < 1 ? hillNoise(x, z, seed) : 0;
  let warpedX = x;
  let warpedZ = z;
  if (wild > 0) {
    // Warping the noise turns round humps into spurs and gullies.
    warpedX += (fractalNoise(x * 0.011, z * 0.011, seed + 11, 2) - 0.5) * 70 * wild;
    warpedZ += (fractalNoise(x * 0.011 + 50, z * 0.011 - 50, seed + 13, 2) - 0.5) * 70 * wild;
    level = lerp(level, hillNoise(warpedX, warpedZ, seed), wild);
  }
  let height = (level - 0.5) * hill + base;
  const rocky = smoothstep(0.52, 0.72, level);
  const cragHeight = crag * rocky * wild;
  if (cragHeight > 0.25) {
    const ridge = ridgeNoise(warpedX * 0.021, warpedZ * 0.021, seed + 23);
    height += ridge * ridge * cragHeight * smoothstep(9, 24, road);
  }
  const roughness = lerp(2.2, (0.7 + 0.075 * hill) * (0.55 + 0.85 * rocky), wild);
  return height + (fractalNoise(x * DETAIL_FREQUENCY, z * DETAIL_FREQUENCY, seed + 7, 2) - 0.5) * roughness;
}

/** The ground falls gently toward every lake, so that it has a shore and not a rim. */
function lakeApron(lake: Circle, x: number, z: number, height: number): number {
  const distance = length(x - lake.x, z - lake.z);
  const over = height - (WATER_LEVEL + 2.4 + 0.11 * Math.max(0, distance - lake.radius));
  if (over <= 0) return height;
  return height - ((over * over) / (over + 3)) * 0.9 * (1 - smoothstep(1.3 * lake.radius, 3 * lake.radius, distance));
}

/** Where nobody needs the shore level, knolls push into the water, so that a lake is no plain circle. */
function headlands(lake: Circle, x: number, z: number): number {
  const nearShore = 1 - smoothstep(0.9 * lake.radius, 1.5 * lake.radius, length(x - lake.x, z - lake.z));
  if (nearShore === 0) return 0;
  return HEADLAND_HEIGHT * nearShore * smoothstep(0.3, 0.85, valueNoise(x * 0.06, z * 0.06, 9111)) * clearanceAt(x, z);
}

function lakeBasin(lake: Circle, x: number, z: number, height: number): number {
  const wobble = lake.z > 900 ? (valueNoise(x * 0.12, z * 0.12, 9109) - 0.5) * lake.radius * 0.45 : 0;
  const outside = smoothstep(0.55 * lake.radius, 1.6 * lake.radius, length(x - lake.x, z - lake.z) + wobble);
  return outside < 1 ? lerp(WATER_LEVEL - LAKE_DEPTH, height, outside) : height;
}

/** What a custom map gets in place of the built-in mountains and coasts: level towns and camps. */
export function flattenHubsAndCamps(world: WorldAssembly, x: number, z: number, seed: number, height: number): number {
  const { zones, regions } = planOf(world);
  const { hubIndices, campIndices } = regionAt(regions, x, z);
  let level = height;
  for (const index of hubIndices) {
    const { hub, biome } = zones[index];
    level = lerp(
      biomeParams[biome].hubHeight,
      level,
      smoothstep(0.72 * hub.radius, 1.6 * hub.radius, length(x - hub.x, z - hub.z)),
    );
  }
  for (const index of campIndices) {
    const { center, radius } = world.camps[index];
    const distance = length(x - center.x, z - center.z);
    if (distance >= 1.55 * radius) continue;
    level = lerp(
      baseTerrainHeight(center.x, center.z, seed),
      level,
      smoothstep(0.85 * radius, 1.55 * radius, distance),
    );
  }
  return level;
}
