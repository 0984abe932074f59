import { activeWorld, hasCustomTopology, zonesOf } from '../activeWorld';
import { centreZones, sideZones } from '../builtinWorld';
import { lerp, smoothstep } from '../shared/numbers';
import type { BiomePaint, WorldAssembly } from '../zones/assembly';
import { farshoreZone } from '../zones/farshore/zone';
import { type BiomeId, biomeList, type ZoneDef, zoneAtOrNear, zoneMaxX, zoneMinX } from '../zones/zoneDef';
import { type BiomeParams, biomeParams } from './biomeTables';
import { neighbour, type Side } from './zoneBorders';

export { biomeLooks } from './biomeTables';

const BLEND = 28; // yards on each side of a border

export function paintedBiomeAt({ biomePaint: paint }: WorldAssembly, x: number, z: number): BiomeId | undefined {
  if (!paint) return undefined;
  const column = Math.floor((x - paint.originX) / paint.cell);
  const row = Math.floor((z - paint.originZ) / paint.cell);
  if (column < 0 || column >= paint.cols || row < 0 || row >= paint.rows) return undefined;
  return biomeList[paint.ids[row * paint.cols + column]];
}

/** The Farshore has the vale's hills, and the looks of a beach. */
export const lookOf = (zone: ZoneDef): BiomeId => (zone.id === farshoreZone.id ? 'beach' : zone.biome);

/** Whose ground, plants and sky one sees at a point. */
export function biomeAt(x: number, z: number): BiomeId {
  const world = activeWorld();
  return paintedBiomeAt(world, x, z) ?? lookOf(zoneAtOrNear(zonesOf(world), x, z));
}

/** How much of a side column's zone there is at a point, 0 to 1. */
function sideZoneWeight(zone: ZoneDef, x: number, z: number): number {
  const column = smoothstep(172, 188, zoneMinX(zone) > 0 ? x : -x);
  if (column === 0) return 0;
  return (
    column *
    smoothstep(zone.zMin - BLEND, zone.zMin + BLEND, z) *
    (1 - smoothstep(zone.zMax - BLEND, zone.zMax + BLEND, z))
  );
}

/** Blends any value of the built-in zones at a point: `mix` is told each biome in turn and how far to move toward it. */
export function blendBuiltinBiomes(
  x: number,
  z: number,
  mix: (biome: BiomeId, share: number) => void,
  biomeOf = lookOf,
): void {
  mix(centreZones[0].biome, 1);
  for (let i = 1; i < centreZones.length; i++) {
    const border = centreZones[i - 1].zMax;
    if (z <= border - 30) break;
    mix(centreZones[i].biome, smoothstep(border - 30, border + 35, z));
  }
  if (Math.abs(x) <= 172) return;
  for (const zone of sideZones) {
    const share = sideZoneWeight(zone, x, z);
    if (share > 0) mix(biomeOf(zone), share);
  }
}

/** Any value of the active world at a point, as `blendBuiltinBiomes` does it. Paint lies over it, and fades over a cell's width. */
export function blendBiomes(x: number, z: number, mix: (biome: BiomeId, share: number) => void): void {
  const world = activeWorld();
  if (hasCustomTopology(world)) mix(lookOf(zoneAtOrNear(zonesOf(world), x, z)), 1);
  else blendBuiltinBiomes(x, z, mix);
  if (world.biomePaint) blendPaint(world.biomePaint, x, z, mix);
}

const corners = [0, 0, 0, 0];
const weights = [0, 0, 0, 0];

function blendPaint(paint: BiomePaint, x: number, z: number, mix: (biome: BiomeId, share: number) => void): void {
  const u = (x - paint.originX) / paint.cell - 0.5;
  const v = (z - paint.originZ) / paint.cell - 0.5;
  const column = Math.floor(u);
  const row = Math.floor(v);
  if (column < -1 || column >= paint.cols || row < -1 || row >= paint.rows) return;
  const s = u - column;
  const t = v - row;
  corners[0] = paintIn(paint, column, row);
  corners[1] = paintIn(paint, column + 1, row);
  corners[2] = paintIn(paint, column, row + 1);
  corners[3] = paintIn(paint, column + 1, row + 1);
  if (corners[0] === corners[1] && corners[0] === corners[2] && corners[0] === corners[3]) {
    if (corners[0] < biomeList.length) mix(biomeList[corners[0]], 1);
    return;
  }
  weights[0] = (1 - s) * (1 - t);
  weights[1] = s * (1 - t);
  weights[2] = (1 - s) * t;
  weights[3] = s * t;
  let mixed = 0; // of all that is under the paint, and so far of the paint
  for (let n = 0; n < 4; n++) if (corners[n] >= biomeList.length) mixed += weights[n];
  for (let n = 0; n < 4; n++) {
    if (corners[n] >= biomeList.length || weights[n] === 0) continue;
    mixed += weights[n];
    mix(biomeList[corners[n]], weights[n] / mixed);
  }
}

/** How much of the land itself is left to see, 0 to 1. */
export function unpaintedShare(x: number, z: number): number {
  const { biomePaint: paint } = activeWorld();
  let left = 1;
  if (paint)
    blendPaint(paint, x, z, (_, share) => {
      left *= 1 - share;
    });
  return left;
}

/** An index into `biomeList`, or beyond its end. */
function paintIn({ cols, rows, ids }: BiomePaint, column: number, row: number): number {
  return column < 0 || column >= cols || row < 0 || row >= rows ? 255 : ids[row * cols + column];
}

function blend(from: BiomeParams, to: BiomeParams, share: number, out = { ...from }): BiomeParams {
  out.hill = lerp(from.hill, to.hill, share);
  out.base = lerp(from.base, to.base, share);
  out.crag = lerp(from.crag, to.crag, share);
  out.hubHeight = lerp(from.hubHeight, to.hubHeight, share);
  return out;
}

const ownBiome = (zone: ZoneDef) => zone.biome;
const working = { ...biomeParams.vale };
function mixWorking(biome: BiomeId, share: number): void {
  // A whole share starts afresh: not even a rounding error of the last call may carry over.
  blend(share === 1 ? biomeParams[biome] : working, biomeParams[biome], share, working);
}

/** Of the built-in world. The next call overwrites the answer. */
export function biomeTerrainParams(x: number, z: number): Readonly<BiomeParams> {
  blendBuiltinBiomes(x, z, mixWorking, ownBiome);
  return working;
}

/** Of any world: paint wins outright, unless it is for the looks alone; else the zone's biome, blended into its neighbours'. */
export function biomeParamsAt(world: WorldAssembly, x: number, z: number): Readonly<BiomeParams> {
  const painted = world.biomePaint?.affectsTerrain === false ? undefined : paintedBiomeAt(world, x, z);
  if (painted) return biomeParams[painted];
  const zones = zonesOf(world);
  const zone = zoneAtOrNear(zones, x, z);
  let params = biomeParams[zone.biome];
  const towards = (side: Side, inside: number, along: number, fadesAlong: boolean) => {
    const next = inside < BLEND ? neighbour(zones, zone, side, along) : undefined;
    if (!next || (next.gap > 0 && !fadesAlong)) return;
    const share = (1 - smoothstep(-BLEND, BLEND, inside)) * (1 - smoothstep(0, BLEND, next.gap));
    params = blend(params, biomeParams[next.zone.biome], share);
  };
  towards('south', z - zone.zMin, x, false);
  towards('north', zone.zMax - z, x, false);
  towards('west', x - zoneMinX(zone), z, true);
  towards('east', zoneMaxX(zone) - x, z, true);
  return params;
}
