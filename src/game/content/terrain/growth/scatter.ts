// Trees and rocks: one chance for each point of a 7-yard grid, decided by the place alone, so that rules and picture
// find the same wood without ever telling each other.

import { activeWorld, hasCustomTopology } from '../../activeWorld';
import { worldBounds } from '../../builtinWorld';
import { SOWFIELD } from '../../contests/sowfield';
import { ROCK_RADIUS, ROCK_TOP, TREE_HEIGHT, TREE_TRUNK_RADIUS } from '../../models/sizes';
import type { CollisionShape, Point, Pos } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { clamp01, lerp } from '../../shared/numbers';
import { touchesProp } from '../../towns/propColliders';
import { eastbrookTrees } from '../../zones/eastbrook/scenery';
import type { Place, TreeSpecies } from '../../zones/place';
import type { BiomeId, Bounds } from '../../zones/zoneDef';
import { biomeAt, biomeLooks } from '../biomes';
import { length } from '../cellIndex';
import { landField } from '../forms/landField';
import { slopeAt } from '../height';
import { terrainHeight } from '../lattice';
import { EMBER_BELTS, emberNorth } from '../paint/farGrounds';
import { paintGround } from '../paint/groundPaint';
import { placeDeciding, placeExtent } from '../paint/places';
import { roadsideDistance } from '../roads';
import { crowdsSpot, inDressingExclusion } from '../spots';
import { currentWaterLevel } from '../water';
import { zoneGrowingAt } from './openCountry';
import { palmreachRocksIn, SHALLOWS } from './palmreachRocks';
import { slopeOver } from './spotSearch';

const STEP = 7;
const ROAD_CLEARANCE = 5; // yards from its middle
const STEEPEST_FOR_ROCKS = 1.3;
const STEEPEST_FOR_TREES = 1;
/** So much steeper than where a land begins to turn to rock, it may be bare. */
const MAYBE_BARE = 0.2;
const ROOTS = 1.2; // yards to either side of a trunk
/** Of their spacing: any more, and two trunks could leave a gap too narrow to pass. */
const GROVE_STRAY = 0.55;
const MARGIN = 4; // an item strays up to half a step from its grid point

export interface ScatterItem extends Point {
  kind: 'tree' | 'tree2' | 'rock';
  scale: number;
  /** 0, 1 or 2. */
  variant: number;
  biome: BiomeId;
  /** Where a place has chosen it, and not the biome. */
  species?: TreeSpecies;
}

export interface RockSpot extends Pos {
  rot: number;
  variant: number;
  scale: number;
  r: number;
}

/** Below the first mark of the roll stands a tree, below the second the other tree, up to the last a rock. */
type Marks = [tree: number, tree2: number, rock: number];
const usualMarks: Marks = [0.2, 0.24, 0.44];
const marksByBiome: Partial<Record<BiomeId, Marks>> = {
  vale: [0.3, 0.4, 0.48],
  marsh: [0.14, 0.27, 0.28],
  peaks: [0.22, 0.3, 0.46],
  beach: [0.025, 0.04, 0.1],
  dusk: [0.14, 0.28, 0.38],
  frost: [0.18, 0.23, 0.36],
  amber: [0.12, 0.42, 0.5],
  fen: [0.06, 0.26, 0.3],
  night: [0.08, 0.2, 0.28],
  haunt: [0.3, 0.54, 0.62],
  jungle: [0.1, 0.5, 0.58],
  garden: [0.09, 0.15, 0.15],
  gale: [0.03, 0.035, 0.11],
};

const plantedTrees = eastbrookTrees.map(
  (tree, index): ScatterItem => ({ ...tree, kind: 'tree', variant: index % 3, biome: 'vale' }),
);

/** A wood in the south; beyond it only a dead trunk here and there, and more rocks. */
function emberMarks(z: number): Marks {
  const barren = clamp01((emberNorth(z) - EMBER_BELTS.dunes + 40) / 50);
  const living = 0.46 * (1 - barren);
  return [living, living + 0.03, living + 0.08 + 0.1 * barren];
}

/** Its grass is mown. */
export function onSowfield(x: number, z: number): boolean {
  const { pad } = SOWFIELD;
  return !hasCustomTopology() && x > pad.minX - 1 && x < pad.maxX + 1 && z > pad.minZ - 1 && z < pad.maxZ + 1;
}

/** In no bare rock. Snow and earth lie on many a slope that is as steep, and only the ground's painter can tell. */
function takesRoot(x: number, z: number, height: number, seed: number): boolean {
  const slope = slopeOver(ROOTS, { x, z }, seed);
  if (slope < biomeLooks[biomeAt(x, z)].rockSlope + MAYBE_BARE) return true;
  if (slope > STEEPEST_FOR_TREES) return false;
  const [, , rock] = paintGround({ x, z, height, slope, curvature: 0 }, seed, worldBounds, false).splat;
  return rock < 0.5;
}

/** What grows at one point of the grid. */
export function scatterKindAt(seed: number, gridX: number, gridZ: number): ScatterItem | null {
  const roll = (salt: number) => hash01(Math.round(gridX), Math.round(gridZ), seed + salt);
  const biome = biomeAt(gridX, gridZ);
  const [tree, tree2, rock] = biome === 'ember' ? emberMarks(gridZ) : (marksByBiome[biome] ?? usualMarks);
  const chance = roll(31);
  if (chance > rock) return null;
  const zone = zoneGrowingAt(gridX, gridZ, roll(61));
  if (!zone || activeWorld().bare) return null;

  const x = gridX + (roll(57) - 0.5) * STEP;
  const z = gridZ + (roll(91) - 0.5) * STEP;
  if (length(x - zone.hub.x, z - zone.hub.z) < zone.hub.radius + 4) return null;
  if (onSowfield(x, z) || (!hasCustomTopology() && inDressingExclusion(x, z))) return null;
  if (activeWorld().camps.some(({ center, radius }) => length(x - center.x, z - center.z) < radius + 3)) return null;
  if (roadsideDistance(x, z) < ROAD_CLEARANCE || touchesProp(seed, x, z, 1)) return null;
  const height = terrainHeight(x, z, seed);
  if (height < currentWaterLevel() + (biomeLooks[biome].boggy ? -0.6 : 1) || (biome === 'jungle' && height < 3))
    return null;
  const kind = chance < tree ? 'tree' : chance < tree2 ? 'tree2' : 'rock';
  if (kind === 'rock' ? slopeAt(x, z, seed) > STEEPEST_FOR_ROCKS : !takesRoot(x, z, height, seed)) return null;
  if (placeDeciding('trees', x, z, height)) return null;

  return { kind, x, z, scale: 0.7 + roll(13) * 0.9, variant: Math.floor(roll(77) * 3), biome };
}

function holds({ minX, maxX, minZ, maxZ }: Bounds, x: number, z: number): boolean {
  return x >= minX && x < maxX && z >= minZ && z < maxZ;
}

/** The trees of a place that stand in a rectangle. They have a grid of their own. */
function groveOf(place: Place, seed: number, area: Bounds): ScatterItem[] {
  if (!place.trees || place.trees.species.length === 0) return [];
  const { spacing, scale, species } = place.trees;
  const middle = placeExtent(place);
  const first = (edge: number, centre: number) => Math.floor(Math.max(edge, centre - middle.reach) / spacing);
  const last = (edge: number, centre: number) => Math.ceil(Math.min(edge, centre + middle.reach) / spacing);
  const grove: ScatterItem[] = [];
  for (let i = first(area.minX, middle.x); i <= last(area.maxX, middle.x); i++) {
    for (let j = first(area.minZ, middle.z); j <= last(area.maxZ, middle.z); j++) {
      const roll = (salt: number) => hash01(i, j, seed + salt);
      const x = (i + GROVE_STRAY * (roll(57) - 0.5)) * spacing;
      const z = (j + GROVE_STRAY * (roll(91) - 0.5)) * spacing;
      if (!holds(area, x, z) || length(x - middle.x, z - middle.z) > middle.reach) continue;
      const height = terrainHeight(x, z, seed);
      if (placeDeciding('trees', x, z, height) !== place || height < currentWaterLevel() + 0.3) continue;
      if (roadsideDistance(x, z) < ROAD_CLEARANCE || crowdsSpot(x, z) || touchesProp(seed, x, z, 2)) continue;
      if (!takesRoot(x, z, height, seed)) continue;
      const chosen = species[Math.floor(roll(31) * species.length)];
      grove.push({
        kind: chosen.model === 'pine' ? 'tree2' : 'tree',
        x,
        z,
        scale: lerp(scale[0], scale[1], roll(13)),
        variant: Math.floor(roll(77) * 3),
        biome: biomeAt(x, z),
        species: chosen,
      });
    }
  }
  return grove;
}

function palmreachBoulders(seed: number, area: Bounds): ScatterItem[] {
  return palmreachRocksIn(seed, area).flatMap((rock): ScatterItem[] => {
    const [gridX, gridZ] = [rock.x - worldBounds.minX, rock.z - worldBounds.minZ].map((at) => Math.round(at / STEP));
    for (let i = gridX - 1; i <= gridX + 1; i++) {
      for (let j = gridZ - 1; j <= gridZ + 1; j++) {
        const tree = scatterKindAt(seed, worldBounds.minX + i * STEP, worldBounds.minZ + j * STEP);
        if (tree && length(tree.x - rock.x, tree.z - rock.z) < 1 + ROCK_RADIUS * rock.scale) return [];
      }
    }
    return [{ ...rock, kind: 'rock', biome: 'jungle' }];
  });
}

/** Each item belongs to one of two touching rectangles: the lower edges count as inside, the upper ones don't. */
export function scatterInBounds(seed: number, area: Bounds): ScatterItem[] {
  const { minX, maxX, minZ, maxZ } = area;
  const items: ScatterItem[] = [];
  const firstX = worldBounds.minX + STEP * Math.ceil((minX - MARGIN - worldBounds.minX) / STEP);
  const firstZ = worldBounds.minZ + STEP * Math.ceil((minZ - MARGIN - worldBounds.minZ) / STEP);
  if (!Number.isFinite(firstX + firstZ + maxX + maxZ)) return items;
  const inside = ({ x, z }: Point) => holds(area, x, z);
  for (let x = firstX; x <= maxX + MARGIN; x += STEP) {
    for (let z = firstZ; z <= maxZ + MARGIN; z += STEP) {
      const item = scatterKindAt(seed, x, z);
      if (item && inside(item)) items.push(item);
    }
  }
  for (const place of activeWorld().places ?? []) items.push(...groveOf(place, seed, area));
  return hasCustomTopology() ? items : items.concat(plantedTrees.filter(inside), palmreachBoulders(seed, area));
}

/** A trunk is a wall; a rock can be jumped onto. */
export function scatterCollider({ kind, x, z, scale }: ScatterItem, seed: number): CollisionShape {
  const ground = terrainHeight(x, z, seed);
  if (kind !== 'rock')
    return { type: 'circle', x, z, r: TREE_TRUNK_RADIUS * scale, cameraTopY: ground + TREE_HEIGHT * scale };
  const top = ground + ROCK_TOP * scale;
  return { type: 'circle', x, z, r: ROCK_RADIUS * scale, moveTopY: top, standable: true, cameraTopY: top };
}

let shoreRocks: { seed: number; spots: RockSpot[] } | undefined;

/** The boulders along the shore of the Farshore. */
export function southEastRockSpots(seed: number): readonly RockSpot[] {
  if (shoreRocks?.seed === seed) return shoreRocks.spots;
  const spots: RockSpot[] = [];
  for (let gridX = 186; gridX <= 556; gridX += 9) {
    for (let gridZ = -170; gridZ <= 170; gridZ += 9) {
      if (hash01(gridX, gridZ, seed + 5501) > 0.6) continue;
      const x = gridX + (hash01(gridX, gridZ, seed + 5511) - 0.5) * 8;
      const z = gridZ + (hash01(gridZ, gridX, seed + 5521) - 0.5) * 8;
      const land = landField(x, z);
      if (land < 0.045 || land > 0.22) continue;
      const height = terrainHeight(x, z, seed);
      if (height < SHALLOWS || height > 3.8 || roadsideDistance(x, z) < 4.5) continue;
      if (length(x - 305, z - 70) < 22 || length(x - 290, z - 86) < 12) continue; // Gullhaven and its graves
      const scale = (0.85 + hash01(x, z, seed + 5131) * 0.5) * (hash01(x + 3, z, seed + 5531) < 0.08 ? 1.35 : 1);
      const rot = hash01(z, x, seed + 5141) * 2 * Math.PI;
      spots.push({
        x,
        y: height - 0.15,
        z,
        rot,
        variant: Math.floor(hash01(x, z, seed + 5151) * 3),
        scale,
        r: ROCK_RADIUS * scale,
      });
    }
  }
  shoreRocks = { seed, spots };
  return spots;
}
