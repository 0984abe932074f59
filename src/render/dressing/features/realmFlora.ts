// The Veiled Hollow between its places: what glows on its ground, the rocks of its shores, and what moves in its air.

import {
  AdditiveBlending,
  type BufferGeometry,
  Color,
  DoubleSide,
  Group,
  InstancedMesh,
  type Material,
  Matrix4,
  Mesh,
  MeshBasicMaterial,
  Object3D,
  PlaneGeometry,
  Sphere,
  Sprite,
  SpriteMaterial,
  type Texture,
  Vector3,
} from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import type { Steps } from '../../../game/content/shared/steps';
import { SEA_ROCK_HEIGHTS } from '../../../game/content/terrain/growth/hollowRocks';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import type { LitMaterial, MaterialOptions } from '../../assets/materials';
import { makeSoftGlowTexture } from '../../assets/painted';
import { patchShader, patchZoneHaze, spliceChunks } from '../../assets/worldMaterial';
import type { Frame } from '../../stage';
import type { FeatureBuilder } from '../biomeFeatures';
import { patchSightHole } from '../merging/sightHole';
import { createDressingMaterial, glowBrightness } from '../town/townMaterials';
import { groupedBy, instanceMatrices, placementMatrix, type ZoneFeature } from '../zoneFeature';
import { type FloraSpot, realmFloraLayout } from './realmFloraLayout';
import {
  buildBlossomTreeGeometry,
  buildBoulderGeometry,
  buildCrystalClusterGeometry,
  buildFlowerGeometry,
  buildGliderGeometry,
  buildMushroomGeometry,
  buildSeaRockGeometry,
  buildStarburstGeometry,
  buildWeepingTreeGeometry,
  jitterFaceColors,
  noiseVertexShade,
} from './realmFloraShapes';

const DRAW_DISTANCE = 100; // yards from its edge
const CELL = 130; // yards
/** A flower is no more than a pixel from there. */
const SMALL_THINGS_UNTIL = 150;
/** Round the crown of Eldergleam's great tree. Yards; `lift` is above the ground. */
const FLOCK = { x: -40, z: 1026, lift: 17, r: 26, count: 11 };
/** About the heart crystal, the crystal mound and the pixies' great mushroom. */
const HALOS = [
  { x: 110, z: 985, lift: 4, size: 17, color: 0xffc0f0 },
  { x: 102, z: 1162, lift: 8, size: 22, color: 0xb48cff },
  { x: -95, z: 1186, lift: 8, size: 18, color: 0x9f8cff },
];
/** Over the sea in the north, and before the western shore. */
const MISTS = [
  { x: 80, z: 1275, speed: 1 },
  { x: -30, z: 1320, speed: 0.7 },
  { x: -140, z: 1255, speed: 1.3 },
];
const MIST = { width: 120, depth: 60, lift: 1.4, opacity: 0.4 };

/** What shines does so in the colour of each copy. */
export function realmFloraMaterial(name: string, options: MaterialOptions = {}): LitMaterial {
  const material = createDressingMaterial(name, options);
  if (!options.emissive) return material;
  return patchShader(material, 'own-glow', (shader) => {
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      emissivemap_fragment: 'totalEmissiveRadiance *= vColor.rgb;',
    });
  });
}

const cellOf = ({ x, z }: Point): string => `${Math.floor(x / CELL)},${Math.floor(z / CELL)}`;

interface Instancing {
  leanInto?: boolean;
  /** Below the ground, as a share of its scale. */
  sink?: number;
  tinted?: boolean;
  castShadow?: boolean;
}

function matrixOf(spot: FloraSpot, { leanInto, sink = 0 }: Instancing): Matrix4 {
  const { x, y, z, s = 1, lean: { gx, gz } = { gx: 0, gz: 0 } } = spot;
  const matrix = placementMatrix({ ...spot, x: 0, y: 0, z: 0 });
  const slope = Math.hypot(gx, gz);
  if (leanInto && slope > 0.15)
    matrix.premultiply(
      new Matrix4().makeRotationAxis(new Vector3(gz, 0, -gx).normalize(), Math.min(0.9, 0.55 * slope)),
    );
  return matrix.setPosition(x, y - sink * s, z);
}

/** One draw call for each shape. Of small things there are thousands: they go by cells, which it answers. */
function* plantAll(group: Group, glow: Material, seed: number): Steps<InstancedMesh[]> {
  const small = { tinted: true, sink: 0.03 };
  const cells: InstancedMesh[] = [];
  function plant(geometry: BufferGeometry, material: Material, spots: readonly FloraSpot[], how: Instancing): void {
    if (spots.length === 0) return;
    const matrices = spots.map((spot) => matrixOf(spot, how));
    const mesh = instanceMatrices({ geometry, material }, matrices);
    if (how.tinted) for (const [n, { tint }] of spots.entries()) mesh.setColorAt(n, new Color(tint));
    group.add(Object.assign(mesh, { castShadow: how.castShadow ?? false, receiveShadow: true }));
    if (how === small) cells.push(mesh);
  }
  const layout = yield* realmFloraLayout(seed);

  const starbud = buildStarburstGeometry(7, 0.6, 0.13, 0.7).translate(0, 0.22, 0);
  for (const [shape, spots] of [
    [buildMushroomGeometry(), layout.mushrooms],
    [jitterFaceColors(buildCrystalClusterGeometry(), 0.3, 11, 0.3), layout.crystals],
    [buildFlowerGeometry(), layout.flowers],
    [jitterFaceColors(starbud, 0.2, 12), layout.starbuds],
  ] as const)
    for (const cell of groupedBy(spots, cellOf).values()) yield plant(shape, glow, cell, small);

  const bark = realmFloraMaterial('realm-flora:bark', { color: 0x7a5a70 });
  const leaves = patchSightHole(realmFloraMaterial('realm-flora:leaves', { emissive: 0x282828 }));
  const tree = { sink: 0.2, castShadow: true };
  for (const [{ trunk, canopy }, spots] of [
    [buildWeepingTreeGeometry(), layout.willows],
    [buildBlossomTreeGeometry(), layout.blossoms],
  ] as const) {
    plant(noiseVertexShade(trunk, 0.25, 21), bark, spots, tree);
    yield;
    plant(jitterFaceColors(canopy, 0.16, 22, 0.2), leaves, spots, { ...tree, tinted: true });
    yield;
  }

  const stone = realmFloraMaterial('realm-flora:stone', { roughness: 0.95 });
  const rock = { tinted: true, leanInto: true };
  const boulder = noiseVertexShade(buildBoulderGeometry().translate(0, 0.2, 0), 0.25, 31);
  plant(boulder, stone, layout.boulders, { ...rock, castShadow: true });
  for (const [variant, height] of SEA_ROCK_HEIGHTS.entries()) {
    const spots = [...layout.seaRocks, ...layout.seaStacks].filter((spot) => spot.variant === variant);
    plant(noiseVertexShade(buildSeaRockGeometry(height, 10 * variant), 0.3, 32), stone, spots, rock);
    yield;
  }
  return cells;
}

function buildFlock(seed: number) {
  const y = terrainHeight(FLOCK.x, FLOCK.z, seed) + FLOCK.lift;
  const material = patchZoneHaze(new MeshBasicMaterial({ color: 0xffe0f4, vertexColors: true, side: DoubleSide }));
  const mesh = new InstancedMesh(buildGliderGeometry(), material, FLOCK.count);
  mesh.boundingSphere = new Sphere(new Vector3(FLOCK.x, y, FLOCK.z), FLOCK.r + 11);
  const bird = new Object3D();

  function fly(time: number): void {
    for (let n = 0; n < FLOCK.count; n++) {
      const bearing = 0.09 * time - 0.18 * n;
      const out = FLOCK.r + 4 * (n % 3);
      const height = y + 2.2 * Math.sin(0.5 * time + n);
      bird.position.set(FLOCK.x + out * Math.sin(bearing), height, FLOCK.z + out * Math.cos(bearing));
      bird.rotation.y = bearing + Math.PI / 2;
      bird.scale.set(1.4, 1 + 0.5 * Math.sin(1.1 * time + 2.3 * n), 1.4);
      bird.updateMatrix();
      mesh.setMatrixAt(n, bird.matrix);
    }
    mesh.instanceMatrix.needsUpdate = true;
  }
  return { mesh, fly };
}

function buildHalo({ x, z, lift, color }: (typeof HALOS)[number], map: Texture, seed: number): Sprite {
  const look = { map, color, opacity: 0.35, blending: AdditiveBlending, depthWrite: false, fog: false };
  const halo = new Sprite(new SpriteMaterial(look));
  halo.position.set(x, terrainHeight(x, z, seed) + lift, z);
  return halo;
}

function buildMist({ x, z }: (typeof MISTS)[number], map: Texture) {
  const material = patchZoneHaze(new MeshBasicMaterial({ map, color: 0xb898c0, transparent: true, depthWrite: false }));
  const mist = new Mesh(new PlaneGeometry(MIST.width, MIST.depth, 4, 2).rotateX(-Math.PI / 2), material);
  mist.position.set(x, WATER_LEVEL + MIST.lift, z);
  return Object.assign(mist, { renderOrder: 3 });
}

export function* buildRealmFlora(seed: number): Steps<ZoneFeature> {
  const group = Object.assign(new Group(), { name: 'realm-flora' });
  const brightness = 0.4 * glowBrightness();
  const glow = realmFloraMaterial('realm-flora:glow', { color: 0xb0b0b0, emissive: 0xffffff, roughness: 0.5 });
  const cells = yield* plantAll(group, glow, seed);

  const softGlow = makeSoftGlowTexture();
  const halos = HALOS.map((halo) => buildHalo(halo, softGlow, seed));
  const mists = MISTS.map((mist) => buildMist(mist, softGlow));
  const flock = buildFlock(seed);

  function update(time: number, frame?: Readonly<Frame>): void {
    for (const cell of cells)
      cell.visible = !frame || (cell.boundingSphere?.distanceToPoint(frame.eye) ?? 0) < SMALL_THINGS_UNTIL;
    glow.emissiveIntensity = brightness * (1 + 0.16 * Math.sin(0.9 * time));
    for (let n = 0; n < halos.length; n++)
      halos[n].scale.setScalar(HALOS[n].size * (1 + 0.12 * Math.sin(1.4 * time + 2 * n)));
    for (let n = 0; n < mists.length; n++) {
      mists[n].position.x = MISTS[n].x + 22 * Math.sin(0.05 * time * MISTS[n].speed);
      mists[n].material.opacity = MIST.opacity * (0.7 + 0.3 * Math.sin(0.4 * time + 2 * n));
    }
    flock.fly(time);
  }
  update(0);

  const animated = [...halos, ...mists];
  const dispose = () => softGlow.dispose();
  return { group: group.add(...animated, flock.mesh), animated, drawDistance: DRAW_DISTANCE, update, dispose };
}

export const realmFlora: FeatureBuilder = { build: buildRealmFlora };
