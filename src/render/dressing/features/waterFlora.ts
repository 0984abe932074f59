// Lilies on the lakes, reeds round them, and the willows that lean over them.

import { Group } from 'three';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { distXZ } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { veiledHollowScatterSpots, type WillowSpot } from '../../../game/content/terrain/growth/scatterSpots';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { touchesProp } from '../../../game/content/towns/propColliders';
import type { BiomeId, Circle, ZoneDef } from '../../../game/content/zones/zoneDef';
import type { FeatureBuilder } from '../biomeFeatures';
import { instancePlants } from '../plantTemplates';
import { groupedBy, type ZoneFeature } from '../zoneFeature';
import { buildStrewn, modelsOfKeys, type Strewn } from './strewing';

/**
 * Both the model that the builder asks for and the one it instances, so the two can't drift apart.
 */
const WILLOW = '/models/nature/willow.glb';
/** Yards from north to south that are drawn, or left out, together. */
const WILLOW_BAND = 130;
/**
 * Yards. It is applied after the rolls, so a plant too near a road is lost and not moved
 * elsewhere.
 */
const ROAD_CLEARANCE = 4;
/** Yards above the water. */
const LILY_DEPTH = -0.7;
/**
 * Yards from the water's level: from 0.45 below it to 0.25 above.
 */
const REED_BAND = [-0.45, 0.25];

/** The salts of the rolls count up from those given. */
export function lakeFlora(lake: Circle, seed: number, salts: { lilies: number; reeds: number }): Strewn[] {
  // The offsets of the lilies run to 40, and those of the reeds to 30. With 6201 and 6251 they use
  // 6201 to 6241 and 6251 to 6281, so no salt serves both.
  const roll = (a: number, b: number, offset: number) => hash01(a, b, seed + salts.lilies + offset);
  const reedRoll = (a: number, b: number, offset: number) => hash01(a, b, seed + salts.reeds + offset);
  // Negative under water and positive on dry ground, despite its name.
  const depthAt = ({ x, z }: { x: number; z: number }) => terrainHeight(x, z, seed) - WATER_LEVEL;
  const flora: Strewn[] = [];
  // Two tries and up to two more: a roll of 0.5 makes 3.
  for (let i = 0; i < 2 + Math.floor(3 * roll(lake.z, lake.x, 0)); i++) {
    // The square root spreads the lilies evenly over the disc; without it they would crowd the
    // middle. A roll of 0.25 lands at half the reach, which is 0.35 of the lake's radius.
    const at = pointAtBearing(
      lake,
      FULL_TURN * roll(3 * i, lake.x, 10),
      0.7 * lake.radius * Math.sqrt(roll(lake.z, 5 * i, 20)),
    );
    const look = { rot: FULL_TURN * roll(i, lake.x + 7, 30), s: 3.5 + 2 * roll(lake.x, i + 11, 40) };
    // A try over ground less than 0.7 under water is dropped and not rolled again, so a shallow
    // lake may have no lilies.
    if (depthAt(at) <= LILY_DEPTH) flora.push({ key: 'waterLilies', ...at, y: WATER_LEVEL + 0.03, ...look });
  }
  for (let i = 0; i < 4 + Math.floor(3 * reedRoll(lake.x + 3, lake.z, 0)); i++) {
    // Walks outward along one bearing, as the roll doesn't depend on `out`, to find where the real
    // shore lies. For a radius of 10 it looks from 9 to just under 17.
    for (let out = 0.9 * lake.radius; out < 1.7 * lake.radius; out += 0.6) {
      const at = pointAtBearing(lake, FULL_TURN * reedRoll(7 * i, lake.z, 10), out);
      const depth = depthAt(at);
      // A bank so steep that a step of 0.6 leaps the whole band leaves this bearing bare, unless
      // the ground comes back into the band farther out.
      if (depth < REED_BAND[0] || depth > REED_BAND[1]) continue;
      const look = { rot: FULL_TURN * reedRoll(i, lake.x + 13, 30), s: 2.6 + 1.2 * reedRoll(lake.z, i + 5, 20) };
      // `WATER_LEVEL + depth` is the ground's own height; the 0.1 sinks the roots into it.
      flora.push({ key: 'reeds', ...at, y: WATER_LEVEL + depth - 0.1, ...look });
      // One clump for a bearing, at the first place that suits.
      break;
    }
  }
  return flora.filter(({ x, z }) => roadDistance(x, z) >= ROAD_CLEARANCE && !touchesProp(seed, x, z, 0.6));
}

export const LAKE_FLORA_MODELS = modelsOfKeys(['waterLilies', 'reeds']);

/** A marsh has paler beds of its own, twice as wide. */
function grownIn(biome: BiomeId, plant: Strewn): Strewn {
  // The other model has another size of its own, hence the quarter: scales of 2.6 to 3.8 become
  // 0.65 to 0.95.
  return biome === 'marsh' && plant.key === 'reeds' ? { ...plant, key: 'reedBed', s: plant.s / 4 } : plant;
}

/** Leaves out the lakes that the zone's own scenery plants. */
export function waterFloraPlacements({ lakes, biome }: ZoneDef, seed: number): Strewn[] {
  // One pad nearer to a lake's middle than its radius is enough to leave that lake out, reeds and
  // all.
  const pads = (builtinWorld.props.decorProps ?? []).filter(({ key }) => key === 'lilyPads');
  return lakes
    .filter((lake) => !pads.some((pad) => distXZ(pad, lake) < lake.radius))
    .flatMap((lake) => lakeFlora(lake, seed, { lilies: 6201, reeds: 6251 }))
    .map((plant) => grownIn(biome, plant));
}

export function buildWaterFlora(zone: ZoneDef, seed: number): Steps<ZoneFeature> {
  return buildStrewn(`water-flora:${zone.id}`, waterFloraPlacements(zone, seed));
}

export function waterFlora(zone: ZoneDef): FeatureBuilder {
  // Must name the keys that `grownIn` can yield for this biome, since `buildStrewn` leaves out
  // whatever has no model.
  const models = zone.biome === 'marsh' ? modelsOfKeys(['waterLilies', 'reedBed']) : LAKE_FLORA_MODELS;
  return { models, build: (seed) => buildWaterFlora(zone, seed) };
}

export function willows(
  name: string,
  spotsOf: (seed: number) => readonly WillowSpot[],
  tints: number[],
): FeatureBuilder {
  return {
    models: [WILLOW],
    build(seed): ZoneFeature {
      // Tints go round in the order of the spots, before they are split into bands, so changing
      // the width of a band recolours no tree.
      const planted = spotsOf(seed).map((spot, index) => ({ ...spot, tint: tints[index % tints.length] }));
      const group = Object.assign(new Group(), { name });
      // Rounding down keeps the bands equal across zero: z -1 falls in band -1, and z 1 in band 0.
      for (const band of groupedBy(planted, ({ z }) => Math.floor(z / WILLOW_BAND)).values()) {
        const meshes = instancePlants(WILLOW, band);
        // A band without meshes adds no group, so that no empty one ends up among `cullGroups`.
        if (meshes.length > 0) group.add(new Group().add(...meshes));
      }
      return { group, cullGroups: [...group.children] as Group[] };
    },
  };
}

export const hollowWillows = willows(
  'water-flora:hollow-willows',
  veiledHollowScatterSpots,
  [0xd9a0dc, 0x8fd0c8, 0xc48fd8],
);
