// The Wildheart Basin: a valley under an open sky, on the very ground that feet stand on.

import { Color, Group, type Material, Matrix4, type Object3D, Quaternion, Vector3 } from 'three';
import { wildheartFloor, wildheartProps, wildheartWaterMask } from '../../../game/content/instances/wildheartField';
import { decorModels } from '../../../game/content/models/decor';
import { smoothstep } from '../../../game/content/shared/numbers';
import { dressingModel, loadDressingModels } from '../../dressing/dressingModels';
import { instancePlants } from '../../dressing/plantTemplates';
import { propBatch } from '../../dressing/propAssets';
import { instanceMatrices, type PropPlacement } from '../../dressing/zoneFeature';
import type { BuiltInterior } from '../buildInterior';
import { Casting } from '../casting';
import { drawAt, dressings } from '../dressings';
import { Fires } from '../fires';
import { loadPack } from '../moulds';
import { buildFireflies, buildWildheartWater, isAtSpring } from './fieldWater';
import { grassBlades, grassMaterial } from './grass';
import { buildWildheartSoil, trailDistance, trailX } from './soil';

const TREES = ['/models/foliage/twisted_1.glb', '/models/foliage/twisted_2.glb', '/models/foliage/oak_2.glb'];
const GIANT = '/models/nature/great_banyan.glb';
const FERN = '/models/foliage/fern_1.glb';
const SHRUBS = ['palm', 'broadLeaves', 'vineTangle'] as const;
const LEAVES = [0x5c9c48, 0x4f8c44, 0x78ac4c, 0x3f7c40];
const FULL_TURN = 2 * Math.PI;
const LIMESTONE = new Color(0xfff4cc);

const onGround = (x: number, z: number, rot: number, s: number, sunk = 0.1): PropPlacement => ({
  x,
  y: wildheartFloor(x, z) - sunk,
  z,
  rot,
  s,
  tint: LEAVES[Math.floor(drawAt(x, z + 5) * LEAVES.length)],
});

/** Clear of the trails, the water and the arena. */
function isWild(x: number, z: number, fromTrail: number): boolean {
  return (
    trailDistance(x, z) > fromTrail &&
    wildheartWaterMask(x, z) < 0.22 &&
    !isAtSpring(x, z) &&
    (z < 186 || Math.abs(x) > 38) &&
    (z > 22 || Math.abs(x) > 17)
  );
}

export async function buildWildheartField(lowGfx: boolean): Promise<BuiltInterior> {
  const shrubUrls = SHRUBS.map((key) => decorModels[key].url);
  await Promise.all([
    loadPack('wildheart'),
    loadPack('kit'),
    loadDressingModels([...TREES, GIANT, FERN, ...shrubUrls]),
  ]);
  const { torch } = dressings.wildheart;
  const cast = new Casting(new Color(torch.flame), [900, 901], () => 1);
  const fires = new Fires(lowGfx);
  const group = new Group();

  for (const { kind, x, z, rot, scale } of wildheartProps) {
    if (kind === 'wildheart_jungle_canopy_tree' || kind === 'wildheart_giant_fern') continue;
    cast.add(kind, x, wildheartFloor(x, z) - (kind === 'wildheart_limestone_cliff' ? 1.5 : 0.05), z, rot, scale);
  }
  placeRim(cast, lowGfx);
  // What is left of the way in.
  for (let k = 0; k < 60; k++) {
    const z = -14 + 0.95 * k;
    const x = 5 * (drawAt(k, 41) - 0.5) + trailX(0, z);
    const kind = drawAt(k, 42) < 0.5 ? 'floor_tile_small_broken_A' : 'floor_tile_small';
    cast.add(kind, x, wildheartFloor(x, z) + 0.03, z, drawAt(k, 43) * FULL_TURN, 0.75 + 0.5 * drawAt(k, 44), {
      tint: LIMESTONE,
    });
  }
  for (let k = 0; k < 28; k++) {
    const turn = (k / 28) * FULL_TURN;
    const [x, z] = [19.5 * Math.sin(turn), 213 + 19.5 * Math.cos(turn)];
    cast.add('ring_slab', x, wildheartFloor(x, z) - 0.14, z, turn);
  }
  for (const [x, z, size] of [
    [-8.4, 11.4, 1.3],
    [8.4, 11.4, 1.3],
    [-18, 205, 1.5],
    [18, 205, 1.5],
    [-9, 222, 1.7],
    [9, 222, 1.7],
  ]) {
    const y = wildheartFloor(x, z);
    cast.add('bone_brazier', x, y, z, x, size);
    fires.flame(x, y + 1.6 * size, z, 1.1 * size, torch);
    fires.light(x, y + 2.6 * size, z, torch.light, 60, 14);
    fires.addTorchGlow(x, z, torch.light, y + 0.1, 0.6);
  }
  // A fire over the shrine, seen from the gate.
  const [top, fireZ] = [wildheartFloor(0, 237) + 17.2 * 1.15, 237 + 4.5 * 1.15];
  fires.flame(0, top, fireZ, 4.5, torch);
  fires.light(0, top + 3, fireZ, torch.light, 200, 26);
  group.add(cast.build(), fires.build(), buildWildheartSoil(lowGfx), buildWildheartWater(), buildFireflies(lowGfx));
  group.add(...plants(lowGfx), buildWildheartGrass(lowGfx));
  group.name = 'interior:wildheart_basin';
  return { group, lights: fires.sites, hearths: fires.hearths };
}

function plants(lowGfx: boolean): Object3D[] {
  const trees: PropPlacement[][] = TREES.map(() => []);
  for (let k = 0; k < (lowGfx ? 56 : 84); k++) {
    const inside = k % 4 === 0;
    const x = inside ? -57 + drawAt(k, 2) * 114 : (k % 2 ? -1 : 1) * (61 + drawAt(k, 1) * 14);
    const z = 18 + drawAt(k, 3) * 216;
    if (isAtSpring(x, z) || (inside && !isWild(x, z, 11))) continue;
    trees[k % TREES.length].push(onGround(x, z, drawAt(k, 8) * FULL_TURN, 1 + drawAt(k, 4) * 0.8));
  }
  const giants = wildheartProps
    .filter(({ kind }) => kind === 'wildheart_jungle_canopy_tree')
    .map(({ x, z, rot, scale }) => onGround(x, z, rot, 5.6 * scale, 0.4));
  const ferns = wildheartProps
    .filter(({ kind }) => kind === 'wildheart_giant_fern')
    .map(({ x, z, rot, scale }) => onGround(x, z, rot, 2.6 * scale));
  const shrubs: Record<(typeof SHRUBS)[number], PropPlacement[]> = { palm: [], broadLeaves: [], vineTangle: [] };
  for (let k = 0; k < (lowGfx ? 130 : 300); k++) {
    const [x, z] = [-70 + drawAt(k, 31) * 140, -16 + drawAt(k, 32) * 254];
    if (!isWild(x, z, 4.6)) continue;
    const key = drawAt(k, 33) < 0.12 ? 'palm' : drawAt(k, 33) < 0.82 ? 'broadLeaves' : 'vineTangle';
    if (key === 'vineTangle' && Math.abs(x) < 50) continue;
    shrubs[key].push(onGround(x, z, drawAt(k, 34) * FULL_TURN, 0.7 + drawAt(k, 35) * 0.7));
  }
  return [
    ...TREES.flatMap((url, k) => instancePlants(url, trees[k], { wind: true })),
    ...instancePlants(GIANT, giants, { wind: true }),
    ...instancePlants(FERN, ferns, { wind: true }),
    ...SHRUBS.flatMap((key) =>
      dressingModel(decorModels[key].url) ? propBatch(decorModels[key].url, shrubs[key]) : [],
    ),
  ];
}

/** Ribs of rock all round, and the forest behind them. */
function placeRim(cast: Casting, lowGfx: boolean): void {
  const rib = (x: number, z: number, size: number, seed: number) =>
    cast.add('rim_rib', x, Math.min(wildheartFloor(x, z), 14) - 3, z, drawAt(seed, 11) * FULL_TURN, [
      size,
      size * (0.8 + 0.5 * drawAt(seed, 12)),
      size,
    ]);
  for (const side of [-1, 1]) {
    for (let n = 0; n < 20; n++)
      rib(side * (85 + drawAt(n, side) * 4), -28 + 14 * n, 1.1 + 0.5 * drawAt(n, 7 * side), 17 * n + side);
    for (const z of [-26, 246]) rib(side * 86, z, 1.7, z + side);
  }
  for (let k = 0; k < 11; k++) {
    const x = -75 + 15 * k;
    rib(x, 250, 1 + 0.3 * drawAt(k, 53) + Math.max(0, (Math.abs(x) - 52) / 60), k + 400);
    rib(x, -29, 1.2 + 0.4 * drawAt(k, 63), k + 500);
  }
  const mass = (x: number, y: number, z: number, seed: number) =>
    cast.add('canopy_mass', x, y, z, drawAt(seed, 83) * FULL_TURN, 1 + 0.6 * drawAt(seed, 81));
  const step = lowGfx ? 40 : 30;
  for (let x = -100; x <= 100; x += step) {
    mass(x, 4 + 8 * drawAt(x, 1), 274 + 10 * drawAt(x, 84), x);
    mass(x, 0, -52 - 8 * drawAt(x, 95), x + 300);
  }
  for (let z = -20; z <= 250; z += step)
    for (const side of [-1, 1]) mass(side * (104 + 6 * drawAt(z, side)), 6, z, z * side);
}

function buildWildheartGrass(lowGfx: boolean): Object3D {
  const cell = lowGfx ? 3 : 1.7;
  const places: Matrix4[] = [];
  const [turn, up] = [new Quaternion(), new Vector3(0, 1, 0)];
  for (let x = -78; x < 78; x += cell)
    for (let z = -20; z < 240; z += cell) {
      const [px, pz] = [x + (drawAt(x, z + 1) - 0.5) * 1.6 * cell, z + (drawAt(x + 1, z) - 0.5) * 1.6 * cell];
      const thick = smoothstep(2.4, 7, trailDistance(px, pz)) * (1 - smoothstep(0.1, 0.35, wildheartWaterMask(px, pz)));
      if (drawAt(px, pz) > 0.8 * thick || (pz > 190 && Math.abs(px) < 34)) continue;
      const size = 0.75 + 0.95 * drawAt(pz, px);
      places.push(
        new Matrix4().compose(
          new Vector3(px, wildheartFloor(px, pz) - 0.03, pz),
          turn.setFromAxisAngle(up, drawAt(pz, px + 3) * FULL_TURN),
          new Vector3(size, size * (0.8 + 0.5 * drawAt(px, 9)), size),
        ),
      );
    }
  const grass = instanceMatrices({ geometry: grassBlades(), material: grassMaterial() as Material }, places);
  grass.castShadow = false;
  return grass;
}
