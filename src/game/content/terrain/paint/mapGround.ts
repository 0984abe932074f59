// The ground on paper, from the very heights, water and roads that one walks on. The top of the picture is north (+z)
// and its left is +x. The art tools paint the shipped maps with it, the page all others.
import { hasCustomTopology, zoneAt } from '../../activeWorld';
import { fractalNoise, ridgeNoise } from '../../shared/noise';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import type { Bounds } from '../../zones/zoneDef';
import { lavaDistance } from '../forms/volcanoes';
import { LATTICE_CELL, terrainHeight } from '../lattice';
import { ROAD_HALF_WIDTH, roadDistance } from '../roads';
import { currentWaterLevel } from '../water';
import { snowLineAt } from './biomeGrounds';
import { EMBER_BELTS } from './farGrounds';
import { biomeBandColor, type MapColour, mixInto } from './mapColours';
import { biomeShareAt } from './palette';

/** The key of the picture of the whole world, beside the zones' ids. */
export const WORLD_MAP_KEY = 'world';
/** Pictures that come with the game, with their pixels to a yard. */
export const shippedMaps: Readonly<Record<string, number>> = {
  eastbrook_vale: 4,
  mirefen_marsh: 4,
  thornpeak_heights: 4,
  farshore_isle: 3,
  veiled_hollow: 3,
  drakelands: 3,
  frostveil: 3,
  amberfall: 3,
  willowfen: 3,
  nightbloom: 3,
  wraithwood: 3,
  palmreach: 3,
  evergarden: 3,
  galecrest: 3,
  [WORLD_MAP_KEY]: 0.5,
};

const WASH: MapColour = [232, 220, 160];
const STRAW: MapColour = [186, 184, 108];
const ROCK: MapColour = [164, 154, 134];
const SLATE: MapColour = [142, 152, 166];
const SEDGE: MapColour = [116, 128, 92];
const SNOW: MapColour = [236, 238, 240];
const SAND: MapColour = [218, 200, 150];
const BASALT: MapColour = [92, 76, 74];
const LAVA: MapColour = [246, 112, 34];
const ROAD: MapColour = [214, 184, 128];
const INK: MapColour = [104, 78, 44];
const SHALLOWS: MapColour = [112, 172, 180];
const DEEP: MapColour = [62, 110, 132];
const BOG_WATER: MapColour = [52, 76, 74];
const SURF: MapColour = [214, 234, 226];

const CONTOUR_STEP = 4; // yards of height
/** Towns are levelled at round heights, and would be one blot of contour. */
const CONTOUR_SHIFT = 0.3;
const NO_ROAD = 40; // yards
const COAST_WIDTH = 20; // yards of shallows
const POINTS_A_STEP = 48;

/** What changes slowly is worked out on the lattice and spread over the pixels between. */
const [RED, GREEN, BLUE, SLOPE, ROAD_YARDS, OPEN_SEA, MARSH, FIELDS] = [0, 1, 2, 3, 4, 5, 6, 7];
const colour: MapColour = [0, 0, 0];
const water: MapColour = [0, 0, 0];

/** 0 beside any land, 1 where there is none about: a step in the sea's floor is no shore, and gets no surf. */
function openness(x: number, z: number, seed: number): number {
  const reach = 0.7 * COAST_WIDTH;
  let highest = -Infinity;
  for (let across = -reach; across <= reach; across += reach) {
    for (let up = -reach; up <= reach; up += reach)
      highest = Math.max(highest, terrainHeight(x + across, z + up, seed));
  }
  return smoothstep(0, 0.6, currentWaterLevel() - highest);
}

function sampleLand(x: number, z: number, step: number, seed: number, out: Float32Array, at: number): void {
  const height = terrainHeight(x, z, seed);
  const riseLeft = (terrainHeight(x + step, z, seed) - terrainHeight(x - step, z, seed)) / (2 * step);
  const riseUp = (terrainHeight(x, z + step, seed) - terrainHeight(x, z - step, seed)) / (2 * step);
  const far = 4 * step;
  const broadRise = (terrainHeight(x + far, z + far, seed) - terrainHeight(x - far, z - far, seed)) / (2 * far);
  const slope = Math.hypot(riseLeft, riseUp);
  const { hub } = zoneAt(x, z);

  biomeBandColor(x, z, colour);
  mixInto(colour, WASH, 0.41);
  mixInto(colour, STRAW, 0.4 * smoothstep(0.45, 0.75, fractalNoise(0.028 * x, 0.028 * z, seed + 11, 3)));
  mixInto(colour, ROAD, 0.42 * (1 - smoothstep(0.5, 1.15, Math.hypot(x - hub.x, z - hub.z) / hub.radius)));
  const rocky = Math.max(smoothstep(0.55, 1.05, slope), smoothstep(18, 32, height));
  mixInto(colour, ROCK, 0.9 * rocky);
  const [marsh, peaks] = [biomeShareAt('marsh', x, z), biomeShareAt('peaks', x, z)];
  mixInto(colour, SLATE, peaks * (0.3 + 0.5 * rocky));
  mixInto(colour, SNOW, Math.max(smoothstep(34, 52, height), 0.85 * peaks * smoothstep(0, 9, height - snowLineAt(z))));
  const shore = 1 - smoothstep(0.3, 1.5, height - currentWaterLevel());
  mixInto(colour, SAND, shore * (1 - marsh));
  mixInto(colour, SEDGE, 0.7 * shore * marsh);
  if (!hasCustomTopology()) {
    mixInto(colour, BASALT, 0.7 * biomeShareAt('ember', x, z) * smoothstep(-30, 30, z - EMBER_BELTS.rock));
    mixInto(colour, LAVA, 1 - smoothstep(-1, 2, lavaDistance(x, z)));
  }

  // Lit from the upper left; the broad rise makes the big forms read.
  const crag = (shift: number) => ridgeNoise(0.06 * x + shift, 0.06 * z + shift, seed + 37);
  const facing = Math.tanh(0.8 * (riseLeft + riseUp) + 0.5 * broadRise);
  const light = 1 - (facing > 0 ? 0.27 : 0.18) * facing - (rocky > 0 ? 0.5 * rocky * (crag(0.06) - crag(-0.06)) : 0);
  const paper = 0.95 + 0.08 * fractalNoise(0.19 * x, 0.19 * z, seed + 23, 2);
  out[at + RED] = colour[0] * light * paper;
  out[at + GREEN] = colour[1] * light * paper;
  out[at + BLUE] = colour[2] * lerp(1, light, 0.7) * paper; // shadows lean to blue, light to yellow
  out[at + SLOPE] = slope;
  out[at + MARSH] = marsh;
  out[at + OPEN_SEA] = height < currentWaterLevel() ? openness(x, z, seed) : 0;
  out[at + ROAD_YARDS] = Math.min(NO_ROAD, roadDistance(x, z));
}

/** How much of a pixel a line covers whose middle is this far off. All in yards. */
function lineCover(distance: number, halfWidth: number, pixel: number): number {
  return clamp01((halfWidth - Math.abs(distance)) / pixel + 0.5) * Math.min(1, (2 * halfWidth) / pixel);
}

function inkLines(height: number, slope: number, road: number, open: number, marsh: number, pixel: number): void {
  const level = height + CONTOUR_SHIFT;
  const toContour = (level - CONTOUR_STEP * Math.round(level / CONTOUR_STEP)) / Math.max(slope, 0.02);
  mixInto(colour, INK, 0.2 * lineCover(toContour, 0.2, pixel));
  if (road < NO_ROAD) {
    mixInto(colour, INK, 0.55 * lineCover(road, ROAD_HALF_WIDTH, pixel));
    mixInto(colour, ROAD, lineCover(road, ROAD_HALF_WIDTH - 0.5, pixel));
  }

  const depth = currentWaterLevel() - height;
  const offshore = depth / Math.max(slope, 0.06) + COAST_WIDTH * open;
  if (offshore < -2 * pixel - 1) return;
  mixInto(water, SHALLOWS, 1);
  mixInto(water, DEEP, smoothstep(0, COAST_WIDTH, offshore));
  const ripples = 0.34 * lineCover(offshore - 3.2, 0.25, pixel) + 0.2 * lineCover(offshore - 6.4, 0.25, pixel);
  mixInto(water, SURF, 0.7 * lineCover(offshore - 0.6, 0.45, pixel) + ripples);
  mixInto(water, BOG_WATER, 0.72 * marsh * (1 - open));
  mixInto(colour, water, clamp01(offshore / pixel + 0.5));
  mixInto(colour, INK, 0.6 * lineCover(offshore, 0.22, pixel));
}

export function mapGroundSize({ minX, maxX, minZ, maxZ }: Bounds, pixelsPerYard: number) {
  return { width: Math.ceil((maxX - minX) * pixelsPerYard), height: Math.ceil((maxZ - minZ) * pixelsPerYard) };
}

/** Fills RGBA pixels from the top. It pauses at least once a row, and tells each time how many rows are finished. */
export function* paintMapGround(
  { data, width, height }: { data: Uint8ClampedArray; width: number; height: number },
  region: Bounds,
  seed: number,
): Generator<number, void> {
  const pixel = (region.maxX - region.minX) / width;
  const step = Math.max(LATTICE_CELL, pixel);
  const columns = Math.ceil((width * pixel) / step) + 2;
  let upper = new Float32Array(columns * FIELDS);
  let lower = new Float32Array(columns * FIELDS);
  const between = new Float32Array(columns * FIELDS);
  let lowerRow = -1;

  for (let row = 0; row < height; row++) {
    const down = ((row + 0.5) * pixel) / step;
    while (lowerRow <= down) {
      [upper, lower] = [lower, upper];
      lowerRow++;
      for (let column = 0; column < columns; column++) {
        sampleLand(region.maxX - column * step, region.maxZ - lowerRow * step, step, seed, lower, column * FIELDS);
        if (column % POINTS_A_STEP === POINTS_A_STEP - 1) yield row;
      }
    }
    for (let n = 0; n < between.length; n++) between[n] = lerp(upper[n], lower[n], down % 1);

    const z = region.maxZ - down * step;
    for (let column = 0; column < width; column++) {
      const across = ((column + 0.5) * pixel) / step;
      const x = region.maxX - across * step;
      const left = Math.floor(across) * FIELDS;
      const right = left + FIELDS;
      const share = across % 1;
      for (let channel = RED; channel <= BLUE; channel++) {
        colour[channel] = lerp(between[left + channel], between[right + channel], share);
      }
      const nearRoad = lerp(between[left + ROAD_YARDS], between[right + ROAD_YARDS], share) < ROAD_HALF_WIDTH + step;
      const slope = lerp(between[left + SLOPE], between[right + SLOPE], share);
      const open = lerp(between[left + OPEN_SEA], between[right + OPEN_SEA], share);
      inkLines(
        terrainHeight(x, z, seed),
        slope,
        nearRoad ? roadDistance(x, z) : NO_ROAD,
        open,
        between[left + MARSH],
        pixel,
      );
      const at = 4 * (row * width + column);
      for (let channel = RED; channel <= BLUE; channel++) data[at + channel] = colour[channel];
      data[at + 3] = 255;
    }
    yield row + 1;
  }
}
