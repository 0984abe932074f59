// Loose stones at the foot of cliffs and on their flanks: what has broken off must lie somewhere.
import { Color, Group, type Material, Matrix4, Quaternion, Vector3 } from 'three';
import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import { hash01 } from '../../game/content/shared/noise';
import { clamp01 } from '../../game/content/shared/numbers';
import { biomeAt } from '../../game/content/terrain/biomes';
import { terrainBounds } from '../../game/content/terrain/chunk';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { roadsideDistance } from '../../game/content/terrain/roads';
import { crowdsSpot } from '../../game/content/terrain/spots';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { touchesProp } from '../../game/content/towns/propColliders';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { Frame } from '../stage';
import { convertFoliageMaterial } from './plants/foliageMaterial';
import { foliageModels, type PlantPart } from './plants/foliageModels';
import { Plant } from './plants/plant';
import { PlantBatch } from './plants/plantBatch';
import { SOLID_TINTS } from './plants/trees';

const CELL = 2.4; // yards
const RING = 32; // cells a side
const REACH = (RING / 2 - 1) * CELL;
const SHRINK_SHARE = 0.2;
const REBUILDS = 24; // cells looked at in one frame
const CAST_WITHIN = 22; // yards
const MODELS = ['rock_1', 'rock_2', 'rock_3'];
/** How deep each lies in the ground, as a share of its size. */
const SINK = [0.2, 0.16, 0.24];

const DENSITY = 0.5; // of the cells
/** The steeper the flank, the more has gone on down to its foot. */
const ROLLED_DOWN = 0.75;
// Yards of height over the probe's distance.
const PROBE = 2;
const FLANK = 0.95;
const TOO_STEEP = 2.5;
const LEVEL = 0.12;
const APRON_STEP = 4.2; // yards uphill to where the flank must begin
const ROAD_CLEARANCE = 3;
const HUB_CLEARANCE = 4;
const WORLD_MARGIN = 12;

export interface ScreeCandidate {
  x: number;
  z: number;
  baseY: number;
  variant: number;
  scale: number;
  /** It has rolled out onto the flat. */
  apron: boolean;
  yaw: number;
  /** The ground's rise toward x and z, and the greatest difference between the place and what is around it. */
  gx: number;
  gz: number;
  slope: number;
}

/** `top`: the highest ground around. */
const relief = { gx: 0, gz: 0, slope: 0, top: 0 };

function measureRelief(x: number, z: number, baseY: number, seed: number): void {
  const [east, west] = [terrainHeight(x + PROBE, z, seed), terrainHeight(x - PROBE, z, seed)];
  const [north, south] = [terrainHeight(x, z + PROBE, seed), terrainHeight(x, z - PROBE, seed)];
  relief.gx = east - west;
  relief.gz = north - south;
  relief.top = Math.max(east, west, north, south);
  relief.slope = Math.max(
    Math.abs(east - baseY),
    Math.abs(west - baseY),
    Math.abs(north - baseY),
    Math.abs(south - baseY),
  );
}

/** The stone of a cell, or none. */
export function screeCandidate(seed: number, cellX: number, cellZ: number): ScreeCandidate | null {
  const chance = (salt: number) => hash01(cellX, cellZ, 900 + salt);
  if (chance(1) >= DENSITY) return null;
  const x = (cellX + (chance(2) - 0.5) * 0.9) * CELL;
  const z = (cellZ + (chance(3) - 0.5) * 0.9) * CELL;
  const { minX, maxX, minZ, maxZ } = terrainBounds();
  if (x < minX + WORLD_MARGIN || x > maxX - WORLD_MARGIN || z < minZ + WORLD_MARGIN || z > maxZ - WORLD_MARGIN)
    return null;
  const baseY = terrainHeight(x, z, seed);
  if (baseY < currentWaterLevel() + 0.5) return null;
  measureRelief(x, z, baseY, seed);
  const { gx, gz, slope } = relief;
  if (slope > TOO_STEEP) return null;
  const apron = slope < FLANK;
  if (apron) {
    const length = Math.hypot(gx, gz);
    if (slope < LEVEL || length < 0.0001) return null;
    const [upX, upZ] = [x + (gx / length) * APRON_STEP, z + (gz / length) * APRON_STEP];
    measureRelief(upX, upZ, terrainHeight(upX, upZ, seed), seed);
    if (relief.slope < FLANK) return null;
  } else if (chance(1) >= DENSITY * (1 - (ROLLED_DOWN * slope) / TOO_STEEP)) return null;
  // On a cliff's upper edge nothing can have fallen.
  if (relief.top - baseY < FLANK) return null;
  if (roadsideDistance(x, z) < ROAD_CLEARANCE || crowdsSpot(x, z) || touchesProp(seed, x, z, 0.4)) return null;
  for (const { hub } of zonesOf(activeWorld()))
    if ((x - hub.x) ** 2 + (z - hub.z) ** 2 < (hub.radius + HUB_CLEARANCE) ** 2) return null;
  return {
    x,
    z,
    baseY,
    apron,
    gx,
    gz,
    slope,
    variant: Math.min(MODELS.length - 1, Math.floor(chance(4) * MODELS.length)),
    scale: apron ? 0.25 + 0.2 * chance(5) : 0.3 + 0.25 * chance(5),
    yaw: chance(6) * 2 * Math.PI,
  };
}

const solid = new Color();
const tint = new Color();
const place = new Vector3();
const size = new Vector3();
const axis = new Vector3();
const turn = new Quaternion();
const tilt = new Quaternion();
const matrix = new Matrix4();

function layStone(stone: ScreeCandidate, cellX: number, cellZ: number): Plant {
  const { x, z, baseY, variant, scale, yaw, gx, gz, slope } = stone;
  solid
    .setScalar(0.85 + 0.25 * hash01(cellX, cellZ, 908))
    .multiply(tint.setHex(SOLID_TINTS[biomeAt(x, z)] ?? 0xffffff));
  const y = baseY - scale * SINK[variant];
  const plant = new Plant(MODELS[variant], 'rock', x, y, z, scale, { turn: yaw, leaves: solid, solid });
  const length = Math.hypot(gx, gz);
  if (length > 0.0001) {
    // It leans the way it came down.
    const lean = (0.06 + 0.22 * hash01(cellX, cellZ, 907)) * Math.min(1, 1.5 * slope);
    turn.setFromAxisAngle(axis.set(0, 1, 0), yaw);
    turn.premultiply(tilt.setFromAxisAngle(axis.set(-gz / length, 0, gx / length), lean));
    matrix.compose(place.set(x, y, z), turn, size.setScalar(scale)).toArray(plant.matrix);
  }
  return plant;
}

const NO_KEY = 2147483647;
const wrap = (value: number): number => ((value % RING) + RING) % RING;

/**
 * A square of cells goes with the camera. Every slot holds the cells of one residue, so that a step of the camera
 * changes one row or column.
 */
export function createCliffScree(seed: number, profile: GraphicsProfile) {
  const group = new Group();
  group.name = 'cliffScree';
  group.matrixAutoUpdate = false;
  const keys = new Int32Array(RING * RING).fill(NO_KEY);
  const stones: (Plant | null)[] = Array(RING * RING).fill(null);
  const batches = new Map<string, PlantBatch>();
  let material: Material | null = null;
  let packedAt = { x: Infinity, z: 0 };

  const materialFor = (part: PlantPart): Material => {
    material ??= convertFoliageMaterial(part, 0, false);
    return material;
  };

  /** Their files come one by one. */
  function createBatches(): boolean {
    for (const name of MODELS) {
      const model = batches.has(name) ? undefined : foliageModels.get(name);
      if (!model) continue;
      const batch = new PlantBatch(model.far.length > 0 ? model.far : model.near, materialFor, RING * RING);
      batches.set(name, batch);
      group.add(...batch.meshes);
      packedAt.x = Infinity;
    }
    return batches.size > 0;
  }

  /** Answers whether any slot has changed. */
  function refill(cameraX: number, cameraZ: number): boolean {
    const baseX = Math.floor(cameraX / CELL) - RING / 2;
    const baseZ = Math.floor(cameraZ / CELL) - RING / 2;
    let left = REBUILDS;
    for (let slot = 0; slot < RING * RING && left > 0; slot++) {
      const cellX = baseX + wrap((slot % RING) - baseX);
      const cellZ = baseZ + wrap(Math.floor(slot / RING) - baseZ);
      const key = ((cellX & 0xffff) << 16) | (cellZ & 0xffff);
      if (keys[slot] === key) continue;
      keys[slot] = key;
      left--;
      const stone = screeCandidate(seed, cellX, cellZ);
      stones[slot] = stone && layStone(stone, cellX, cellZ);
    }
    return left < REBUILDS;
  }

  function pack(cameraX: number, cameraZ: number): void {
    for (const batch of batches.values()) batch.clear();
    for (const stone of stones) {
      if (!stone) continue;
      const away = Math.hypot(stone.x - cameraX, stone.z - cameraZ);
      const growth = clamp01((1 - away / REACH) / SHRINK_SHARE);
      if (growth > 0) batches.get(stone.model)?.add(stone, growth, profile.shadowMap > 0 && away < CAST_WITHIN);
    }
    for (const batch of batches.values()) batch.commit();
    packedAt = { x: cameraX, z: cameraZ };
  }

  return {
    group,
    update({ eye: { x: cameraX, z: cameraZ }, outdoors }: Pick<Frame, 'eye' | 'outdoors'>): void {
      group.visible = outdoors;
      if (!profile.cliffScree || !outdoors || !createBatches()) return;
      const changed = refill(cameraX, cameraZ);
      if (changed || Math.hypot(cameraX - packedAt.x, cameraZ - packedAt.z) > 1) pack(cameraX, cameraZ);
    },
    /** After the ground or the water was edited. */
    invalidate(): void {
      keys.fill(NO_KEY);
    },
    dispose(): void {
      for (const batch of batches.values()) batch.dispose();
      material?.dispose();
    },
  };
}
