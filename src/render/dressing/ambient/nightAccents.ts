// After dark, wherever one walks: toadstools that glow, and fireflies.
import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  Color,
  ConeGeometry,
  CylinderGeometry,
  Group,
  InstancedMesh,
  Object3D,
  Points,
  PointsMaterial,
} from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { SeededRandom } from '../../../game/content/shared/random';
import { biomeAt } from '../../../game/content/terrain/biomes';
import { length } from '../../../game/content/terrain/cellIndex';
import { onSowfield } from '../../../game/content/terrain/growth/scatter';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { inDressingExclusion } from '../../../game/content/terrain/spots';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import type { BiomeId } from '../../../game/content/zones/zoneDef';
import { createWorldMaterial } from '../../assets/materials';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { glowBrightness } from '../town/townMaterials';
import { moteSpriteTexture } from './nightMotes';

const CELL = 19; // yards
const CELLS_OUT = 4;
const MOST_ACCENTS = 420;
const SCATTER = 1.8; // yards
const ROAD_CLEARANCE = 3;
const FIREFLY_RANGE = 30;
const HOMELESS = -1_000_000;
const FIREFLY = new Color(0xd8ff70);

/** The share of cells that have a ring of them. Where none grow, no firefly lives either. */
const ACCENTS: Partial<Record<BiomeId, [density: number, colour: number]>> = {
  vale: [0.25, 0x9fe8c8],
  marsh: [0.45, 0xb0f070],
  dusk: [0.7, 0xff9fe0],
  amber: [0.35, 0xffb850],
  fen: [0.5, 0xa8ffd8],
  night: [0.7, 0xa8b8ff],
  haunt: [0.6, 0x80f0b0],
  jungle: [0.45, 0x70f0e0],
  garden: [0.15, 0xffe0f0],
};

export interface NightAccentPlacement extends Pos {
  scale: number;
  yaw: number;
  /** From 0 to 1. */
  variant: number;
}

export interface NightAccentContext {
  hash(column: number, row: number, salt: number): number;
  groundAt(x: number, z: number): number;
  biomeAt(x: number, z: number): BiomeId;
  excluded(x: number, z: number, ground: number): boolean;
}

/** Writes over the entries of `out`, adds to them only when they are too few, and answers how many count. */
export function placeNightAccents(
  focusX: number,
  focusZ: number,
  context: NightAccentContext,
  out: NightAccentPlacement[],
  cap = MOST_ACCENTS,
): number {
  const { hash, groundAt, excluded } = context;
  const side = 2 * CELLS_OUT + 1;
  let count = 0;
  for (let cell = 0; cell < side * side && count < cap; cell++) {
    const column = Math.floor(focusX / CELL) - CELLS_OUT + (cell % side);
    const row = Math.floor(focusZ / CELL) - CELLS_OUT + Math.floor(cell / side);
    const ringX = (column + hash(column, row, 1)) * CELL;
    const ringZ = (row + hash(column, row, 2)) * CELL;
    if (hash(column, row, 3) >= (ACCENTS[context.biomeAt(ringX, ringZ)]?.[0] ?? 0)) continue;
    if (excluded(ringX, ringZ, groundAt(ringX, ringZ))) continue;
    for (let k = 0; k < 3 + Math.floor(5 * hash(column, row, 4)) && count < cap; k++) {
      const angle = FULL_TURN * hash(column, row, 10 + k);
      const reach = SCATTER * Math.sqrt(hash(column, row, 30 + k));
      const x = ringX + reach * Math.sin(angle);
      const z = ringZ + reach * Math.cos(angle);
      const y = groundAt(x, z);
      if (excluded(x, z, y)) continue;
      out[count] ??= { x, y, z, scale: 1, yaw: 0, variant: 0 };
      const accent = out[count++];
      accent.x = x;
      accent.y = y;
      accent.z = z;
      accent.scale = 0.62 + 0.75 * hash(column, row, 70 + k);
      accent.yaw = FULL_TURN * hash(column, row, 90 + k);
      accent.variant = hash(column, row, 50 + k);
    }
  }
  return count;
}

function buildToadstools(seed: number) {
  // Lit like all else, or they would be black against a meadow in the evening sun.
  const glow = patchShader(createWorldMaterial({ emissive: 0xffffff, roughness: 0.9 }), 'own-glow', (shader) => {
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      emissivemap_fragment: 'totalEmissiveRadiance *= vColor.rgb;',
    });
  });
  const caps = new InstancedMesh(new ConeGeometry(0.16, 0.14, 5).translate(0, 0.3, 0), glow, MOST_ACCENTS);
  const stalk = new CylinderGeometry(0.03, 0.045, 0.26, 3, 1, true).translate(0, 0.13, 0);
  const stalks = new InstancedMesh(stalk, createWorldMaterial({ color: 0xd8cdba, roughness: 0.9 }), MOST_ACCENTS);
  const tint = new Color();
  caps.setColorAt(0, tint);
  stalks.instanceMatrix = caps.instanceMatrix;
  for (const mesh of [caps, stalks]) Object.assign(mesh, { count: 0, frustumCulled: false });
  const place = new Object3D();
  const accents: NightAccentPlacement[] = [];
  const context: NightAccentContext = {
    hash: (column, row, salt) => hash01(column, row, seed + 9000 + salt),
    groundAt: (x, z) => terrainHeight(x, z, seed),
    biomeAt,
    excluded: (x, z, ground) =>
      ground < currentWaterLevel() + 0.3 ||
      roadDistance(x, z) < ROAD_CLEARANCE ||
      inDressingExclusion(x, z) ||
      onSowfield(x, z),
  };

  function refill(focusX: number, focusZ: number): void {
    caps.count = placeNightAccents(focusX, focusZ, context, accents);
    for (let index = 0; index < caps.count; index++) {
      const { x, y, z, scale, yaw, variant } = accents[index];
      place.position.set(x, y, z);
      place.rotation.y = yaw;
      place.scale.setScalar(scale);
      place.updateMatrix();
      caps.setMatrixAt(index, place.matrix);
      caps.setColorAt(index, tint.set(ACCENTS[biomeAt(x, z)]?.[1] ?? 0xffffff).multiplyScalar(0.7 + 0.5 * variant));
    }
    stalks.count = caps.count;
    caps.instanceMatrix.needsUpdate = true;
    if (caps.instanceColor) caps.instanceColor.needsUpdate = true;
  }

  return { meshes: [caps, stalks], glow, refill };
}

function buildFireflies(seed: number, count: number) {
  const random = new SeededRandom((seed ^ 16153) >>> 0);
  const flies = Array.from({ length: count }, () => ({ x: Infinity, y: HOMELESS, z: Infinity, phase: 0, speed: 0 }));
  const position = new BufferAttribute(new Float32Array(3 * count), 3);
  const color = new BufferAttribute(new Float32Array(3 * count), 3);
  const look = { size: 0.34, opacity: 0.9, vertexColors: true, transparent: true, depthWrite: false, fog: false };
  const points = new Points(
    new BufferGeometry().setAttribute('position', position).setAttribute('color', color),
    new PointsMaterial({ ...look, map: moteSpriteTexture(), blending: AdditiveBlending }),
  );
  points.frustumCulled = false;
  let clock = 0;

  function update(night: number, dt: number, x: number, z: number): void {
    clock += dt;
    for (let index = 0; index < count; index++) {
      const fly = flies[index];
      if (length(fly.x - x, fly.z - z) > FIREFLY_RANGE) {
        const angle = FULL_TURN * random.next();
        const out = FIREFLY_RANGE * Math.sqrt(random.next());
        fly.x = x + out * Math.sin(angle);
        fly.z = z + out * Math.cos(angle);
        const ground = terrainHeight(fly.x, fly.z, seed);
        fly.y =
          ground > currentWaterLevel() && ACCENTS[biomeAt(fly.x, fly.z)] ? ground + random.range(0.6, 2.2) : HOMELESS;
        fly.phase = FULL_TURN * random.next();
        fly.speed = random.range(0.35, 0.85);
      }
      const a = clock * fly.speed + fly.phase;
      position.setXYZ(
        index,
        fly.x + 1.4 * Math.sin(a),
        fly.y + 0.35 * Math.sin(1.7 * a),
        fly.z + 1.4 * Math.cos(0.75 * a),
      );
      const blink = night * Math.max(0, Math.sin(1.4 * clock + 5 * fly.phase)) ** 3;
      color.setXYZ(index, FIREFLY.r * blink, FIREFLY.g * blink, FIREFLY.b * blink);
    }
    position.needsUpdate = true;
    color.needsUpdate = true;
  }

  return { points, update };
}

export function buildNightAccents(seed: number, fireflyCount: number) {
  const toadstools = buildToadstools(seed);
  const fireflies = buildFireflies(seed, fireflyCount);
  const group = Object.assign(new Group(), { name: 'night-accents', visible: false });
  group.add(...toadstools.meshes, fireflies.points);
  const anchor = { column: Number.NaN, row: Number.NaN };

  function update(night: number, time: number, dt: number, x: number, z: number): void {
    group.visible = night > 0.001;
    if (!group.visible) return;
    const column = Math.floor(x / CELL);
    const row = Math.floor(z / CELL);
    if (column !== anchor.column || row !== anchor.row) toadstools.refill(x, z);
    anchor.column = column;
    anchor.row = row;
    toadstools.glow.emissive.setScalar(0.6 * glowBrightness() * night * (0.9 + 0.1 * Math.sin(0.9 * time)));
    fireflies.update(night, dt, x, z);
  }

  return { group, update };
}
