// Colour and material of one point of ground. The colour is broad and comes from the land (meadow, hollow, shore,
// height); the painted tiles add only the strokes.

import { activeWorld, hasCustomTopology, zonesOf } from '../../activeWorld';
import { fractalNoise } from '../../shared/noise';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import type { BiomeId, Bounds } from '../../zones/zoneDef';
import { biomeAt } from '../biomes';
import { biomeLooks } from '../biomeTables';
import { ROAD_HALF_WIDTH, roadsideDistance } from '../roads';
import { currentWaterLevel } from '../water';
import { biomeGrounds } from './biomeGrounds';
import { type GroundKind, groundKinds } from './groundKinds';
import {
  biomeSharesAt,
  type GroundPalette,
  groundPaletteAt,
  linearRgb,
  lushnessAt,
  marshFactorAt,
  type Rgb,
  tint,
} from './palette';
import { placeShare, placesNear } from './places';

/** The lie of the land at a point. */
export interface GroundShape {
  x: number;
  z: number;
  height: number;
  slope: number;
  /** Positive in hollows, negative on ridges. */
  curvature: number;
}

export interface GroundPaint {
  /** Linear. */
  color: Rgb;
  /** Shares of grass, dirt, rock and sand; they sum to 1. */
  splat: number[];
  /**
   * Mud above 0 and fallen leaves below; snow; how far a place's colour overrules the materials' own; flagstones above 0,
   * and leaves and chips below.
   */
  extra: number[];
}

const GRASS = 0;
const DIRT = 1;
const ROCK = 2;
const SAND = 3;
/** Its place in `extra`. */
const SNOW = 1;
const dirtDark = linearRgb(0x73592f);
const rock = linearRgb(0x7a7a72);
const wetRock = linearRgb(0x3f4442);
const warmRock = linearRgb(0x8d7d76);
const duskRock = linearRgb(0x544d58);
const hazyPeak = linearRgb(0xa8bdd4);
const emberBasalt = linearRgb(0x4e3c34);
const cobble = linearRgb(0x8f8c86);
const cobbleShade = linearRgb(0x6e6b66);
const snowCap = linearRgb(0xedf3fa);
const sunTint = linearRgb(0xe7d9a5);
const mossTint = linearRgb(0x60745b);
const ROCKY_SHORES: ReadonlySet<BiomeId> = new Set(['peaks', 'volcano', 'cave']);
/** How much of the land's own colour a road takes away. */
const WORN = 0.85;
const MARKET_RADIUS = 14; // yards of trodden earth around a hub

const paint: GroundPaint = { color: { r: 0, g: 0, b: 0 }, splat: [1, 0, 0, 0], extra: [0, 0, 0, 0] };
const share = (value: number): number => clamp01(value);
const noise = ({ x, z }: GroundShape, scale: number, seed: number, octaves: number): number =>
  fractalNoise(x * scale, z * scale, seed, octaves);

function wash(colour: Readonly<Rgb>, amount: number): void {
  if (amount !== 0) tint(paint.color, colour, amount);
}

function cover(material: number, amount: number): void {
  if (amount <= 0) return;
  for (let other = 0; other < 4; other++) paint.splat[other] *= 1 - amount;
  paint.splat[material] += amount;
}

function lighten(factor: number): void {
  paint.color.r *= factor;
  paint.color.g *= factor;
  paint.color.b *= factor;
}

/** The next call overwrites the answer. */
export function paintGround(at: GroundShape, seed: number, bounds: Bounds, lowShade: boolean): Readonly<GroundPaint> {
  const { x, z, height, slope } = at;
  const palette = groundPaletteAt(x, z);
  const biome = biomeAt(x, z);
  const waterLevel = currentWaterLevel();
  cover(GRASS, 1);
  paintMeadow(at, seed, palette, biome);

  const shore = share((waterLevel + 1.6 - height) / 1.6);
  const rocky = ROCKY_SHORES.has(biome);
  wash(biome === 'marsh' ? dirtDark : rocky ? wetRock : palette.sand, shore);
  cover(biome === 'marsh' ? DIRT : rocky ? ROCK : SAND, shore);
  const track = paintWays(at, palette, biome);

  let snow = paintHeights(at, seed, biome, shore);
  // Toward the edge of the world the mountains pale as if far away. Ground that is walked on keeps its colour.
  const outward = Math.max(x - bounds.maxX, bounds.minX - x, z - bounds.maxZ, bounds.minZ - z);
  const rim = hasCustomTopology() ? 0 : share((outward + 70) / 64) * share((height - 16) / 18);
  if (rim > 0) {
    const cap = 0.8 * rim * share((height - 21 + (noise(at, 0.06, seed + 47, 3) - 0.5) * 12) / 26);
    wash(hazyPeak, 0.95 * rim);
    wash(snowCap, cap);
    cover(ROCK, 0.85 * rim);
    snow = Math.max(snow, cap);
  }
  lighten(0.95 + 0.1 * noise(at, 0.008, seed + 97, 2));

  const marsh = marshFactorAt(x, z);
  paint.extra[0] = marsh;
  paint.extra[1] = snow;
  paint.extra[2] = paint.extra[3] = 0;
  paintBiomeGrounds(at, track);
  paintPlaces(at, biome, track);
  if (lowShade) {
    const steep = share((slope - 0.22) * 1.6);
    const high = share((height - 8) / 22);
    wash(mossTint, 0.07 * steep + 0.05 * marsh * share((waterLevel + 7 - height) / 12));
    wash(sunTint, 0.035 * (1 - shore) + 0.045 * high);
    lighten(0.98 + 0.04 * high - 0.025 * steep);
  }
  return paint;
}

function paintMeadow(at: GroundShape, seed: number, palette: Readonly<GroundPalette>, biome: BiomeId): void {
  const dry = noise(at, 0.16, seed + 59, 2);
  wash(palette.grass, 1);
  wash(palette.grassDark, noise(at, 0.045, seed + 53, 3));
  wash(palette.grassYellow, 0.35 * dry);
  if (biome !== 'garden' && biome !== 'frost') {
    const worn = share((0.62 * noise(at, 0.026, seed + 83, 2) + 0.38 * noise(at, 0.012, seed + 89, 2) - 0.58) * 3.2);
    wash(palette.dirt, 0.5 * worn);
    wash(palette.grassYellow, 0.35 * worn);
    cover(DIRT, 0.45 * worn);
    const lushness = lushnessAt(at.x, at.z, seed);
    wash(palette.grassDark, 0.75 * share(lushness));
    lighten(1 - 0.24 * share(lushness));
    wash(palette.grassYellow, 0.66 * share(-lushness));
    wash(palette.dirt, 0.6 * share(-lushness - 1));
    cover(DIRT, 0.6 * share(-lushness - 1));
  }
  if (biome === 'marsh') cover(DIRT, 0.3 * dry * share((4 - at.height) / 6));
}

const cobbleTone = (x: number, z: number): number =>
  (Math.sin(Math.floor(1.6 * x) * 12.9898 + Math.floor(1.6 * z) * 78.233) + 1) / 2;

/** Market places and roads: earth, or cobbles in the amber lands. Answers how much of a road is here. */
function paintWays({ x, z }: GroundShape, palette: Readonly<GroundPalette>, biome: BiomeId): number {
  for (const zone of zonesOf(activeWorld())) {
    if (Math.abs(z - zone.hub.z) >= MARKET_RADIUS) continue;
    const distanceSq = (x - zone.hub.x) ** 2 + (z - zone.hub.z) ** 2;
    if (distanceSq >= MARKET_RADIUS ** 2) continue;
    const market = share((MARKET_RADIUS - Math.sqrt(distanceSq)) / 3);
    const paved = zone.biome === 'amber';
    wash(paved ? cobble : dirtDark, (paved ? 0.85 : 0.7) * market);
    if (paved) wash(cobbleShade, 0.45 * cobbleTone(x, z) * market);
    cover(paved ? ROCK : DIRT, 0.75 * market);
    break;
  }
  const track = WORN * share(1 - (roadsideDistance(x, z) - ROAD_HALF_WIDTH) / 1.4);
  const paved = biome === 'amber';
  const middle = paved && track === WORN;
  wash(paved ? cobble : palette.dirt, middle ? 0.9 : track);
  if (middle) wash(cobbleShade, 0.5 * cobbleTone(x, z));
  cover(paved ? ROCK : DIRT, track);
  return track;
}

/** All of one shape, which keeps the loop over a chunk's thousand points fast. */
const placePaints = Object.fromEntries(
  Object.entries(groundKinds).map(
    ([kind, { colours, splat, mud = 0, snow = 0, leaves = 0, chips = 0, flagstones = 0 }]) => [
      kind,
      {
        dark: linearRgb(colours[0]),
        light: linearRgb(colours[1]),
        splat: Float64Array.from(splat),
        extra: Float64Array.of(mud - leaves, snow, 1, flagstones - leaves - chips),
      },
    ],
  ),
);
const mottled: Rgb = { r: 0, g: 0, b: 0 };

function layGround(kind: GroundKind, amount: number, mottle: number): void {
  const { dark, light, splat, extra } = placePaints[kind];
  tint(mottled, dark, 1);
  tint(mottled, light, mottle);
  wash(mottled, amount);
  for (let part = 0; part < 4; part++) {
    paint.splat[part] = lerp(paint.splat[part], splat[part], amount);
    paint.extra[part] = lerp(paint.extra[part], extra[part], amount);
  }
}

const mottleAt = (at: GroundShape): number => smoothstep(0.3, 0.7, noise(at, 0.17, 613, 2));

/** A road shows through all of it. */
function paintBiomeGrounds(at: GroundShape, track: number): void {
  const { count, biomes, shares } = biomeSharesAt(at.x, at.z);
  for (let n = 0; n < count; n++) {
    const grounds = biomeGrounds[biomes[n]];
    if (!grounds) continue;
    const mottle = mottleAt(at);
    for (const layer of grounds.layers) {
      const amount = shares[n] * (1 - track) * layer.share(at);
      if (amount > 0) layGround(layer.ground, amount, mottle);
    }
    const { road, roadShare } = grounds;
    if (road && track > 0) layGround(road, ((shares[n] * track) / WORN) * (roadShare?.(at) ?? 1), mottle);
  }
}

/** For ground that no biome paints: the first kind covers all, and each after it lies over those before. */
export function layGrounds(layers: readonly (readonly [kind: GroundKind, amount: number, mottle: number])[]) {
  for (const [kind, amount, mottle] of layers) if (amount > 0) layGround(kind, clamp01(amount), clamp01(mottle));
  return paint as Readonly<GroundPaint>;
}

/** Cliffs stay cliffs, and no grass closes a road; bare ground swallows it, and snow is trodden down on it. */
function paintPlaces(at: GroundShape, biome: BiomeId, track: number): void {
  let mottle: number | undefined;
  for (const place of placesNear(at.x, at.z)) {
    if (!place.ground) continue;
    const look = placePaints[place.ground];
    const level = 1 - share((at.slope - biomeLooks[biome].rockSlope - 0.15) * 2.6);
    const amount = placeShare(place, at.x, at.z, at.height) * level;
    if (amount === 0) continue;
    mottle ??= mottleAt(at);
    const isBelowRoads = place.belowRoads || look.splat[GRASS] > 0.25;
    layGround(place.ground, isBelowRoads ? amount * (1 - track) : amount, mottle);
    if (look.extra[SNOW] > 0 && track > 0) layGround('packedSnow', (amount * track) / WORN, mottle);
  }
}

/** Ridges show rock, hollows gather earth, cliffs are banded, tops are bare and then white. Answers the snow. */
function paintHeights(at: GroundShape, seed: number, biome: BiomeId, shore: number): number {
  const { x, z, height, slope, curvature } = at;
  const { rockSlope } = biomeLooks[biome];
  const ridge = share(-0.85 * curvature - 0.1) * share((slope - 0.3) * 2.2);
  wash(rock, 0.55 * ridge);
  cover(ROCK, 0.5 * ridge);
  const hollow = share(0.8 * curvature - 0.1) * share((0.95 - slope) * 2) * (1 - shore);
  wash(dirtDark, 0.3 * hollow);
  cover(DIRT, 0.3 * hollow);
  // Most ground is low and gentle, and is spared the noise below.
  if (slope < rockSlope - 0.25 && height < 18) return 0;

  const rough = noise(at, 0.09, seed + 41, 3) - 0.5;
  const band = (Math.sin(0.52 * height + rough * 5.2) + 1) / 2;
  const cliff = share((slope - rockSlope - rough * 0.5) * 2.6);
  wash(rock, cliff);
  wash(dirtDark, cliff * rough * 0.5);
  cover(ROCK, cliff);
  if (biome === 'dusk') {
    const low = cliff * share((16 - height) / 12);
    const layer = (Math.sin(1.7 * height + 0.06 * x + 0.045 * z) + 1) / 2;
    wash(duskRock, low * (0.45 + 0.35 * layer));
    wash(warmRock, 0.3 * low * (1 - layer));
  } else {
    wash(dirtDark, 0.3 * cliff * band);
    wash(warmRock, 0.18 * cliff * (1 - band));
  }

  let snow = 0;
  const ember = biome === 'ember';
  if (ember) wash(emberBasalt, 0.85 * Math.max(share((slope - rockSlope) * 2), 0.75 * share((height - 18) / 8)));

  const bare = share((height - 22 - rough * 7) / 10);
  const top = bare * (0.725 + 0.25 * rough);
  if (bare > 0) {
    snow = ember ? 0 : 0.85 * share((height - 34 + (noise(at, 0.06, seed + 47, 3) - 0.5) * 14) / 26);
    wash(ember ? emberBasalt : rock, top);
    if (!ember) {
      wash(dirtDark, 0.26 * top * (1 - snow) * band);
      wash(warmRock, 0.14 * top * (1 - snow) * (1 - band));
    }
    wash(snowCap, snow);
    cover(ROCK, 0.8 * bare);
  }
  const stone = Math.max(cliff, top);
  if (stone > 0.05) lighten(1 + (noise(at, 0.033, seed + 87, 2) - 0.5) * 0.3 * stone * (1 - snow));
  return snow;
}
