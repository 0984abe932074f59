import { BoxGeometry, BufferGeometry, Texture } from 'three';
import { afterEach, describe, expect, it } from 'vitest';
import { installWorld } from '../../../game/content/activeWorld';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { DEFAULT_SEED } from '../../../game/content/shared/constants';
import { runAtOnce } from '../../../game/content/shared/steps';
import { buildFarTile } from '../../../game/content/terrain/farTile';
import { findFarStand, tallKinds } from '../../../game/content/terrain/growth/farStand';
import { eastbrookZone } from '../../../game/content/zones/eastbrook/zone';
import { checkRowBudgets, IMPOSTOR_ATLAS_BUDGET, packImpostorAtlas } from './atlas';
import { impostorBounds } from './capture';
import { farGroundAt } from './farSprites';
import { buildingSpecs, ImpostorRegistry, plantSpecs } from './registry';

describe('the atlas', () => {
  const tree = { id: 'tree:a', views: 8, cellPx: 128 };

  it('is the smallest square that holds all strips, large cells first', () => {
    const { origin, size } = packImpostorAtlas([{ ...tree, views: 2, cellPx: 64 }, tree, tree], 2048);
    expect(size).toBe(1024);
    expect(origin.map(({ v0 }) => v0)).toEqual([0.25, 0, 0.125]);
    expect(() => packImpostorAtlas([tree], 512)).toThrow('impostor atlas cannot fit 1 archetypes inside 512px');
  });

  it('holds every plant and every tall building of the world', () => {
    const { kinds } = findFarStand({ seed: DEFAULT_SEED, minX: 0, maxX: 1, minZ: 0, maxZ: 1, dense: false });
    const specs = [...plantSpecs(), ...buildingSpecs(kinds)];
    checkRowBudgets(specs);
    expect(kinds.length).toBeGreaterThan(50);
    expect(packImpostorAtlas(specs, IMPOSTOR_ATLAS_BUDGET).size).toBeLessThanOrEqual(IMPOSTOR_ATLAS_BUDGET);
  });
});

afterEach(() => installWorld(null));

it('asks for no picture of a house that was never painted, where a map makes one land of all', () => {
  const painted = new Set(tallKinds(DEFAULT_SEED).map(({ id }) => id));
  installWorld({ ...builtinWorld, zones: [eastbrookZone] });
  const asked = tallKinds(DEFAULT_SEED).map(({ id }) => id);
  expect(asked.length).toBeGreaterThan(50);
  expect(asked.filter((id) => !painted.has(id))).toEqual([]);
});

it('shows each house by its own picture, also once a flood has taken great trees out of the list', () => {
  const uniforms = { uAtlasSize: { value: 0 }, uModels: { value: new Texture() } };
  const registry = new ImpostorRegistry(uniforms as never);
  const home = { x: 0, z: 0 };
  const usual = tallKinds(DEFAULT_SEED);
  registry.announce(usual);
  const pictures = new Map(usual.map((kind) => [kind.id, registry.addBuilding(kind, home)]));
  installWorld({ ...builtinWorld, waterLevel: 8 });
  const flooded = tallKinds(DEFAULT_SEED);
  expect(flooded.length).toBeLessThan(usual.length);
  for (const kind of flooded) expect(registry.addBuilding(kind, home)).toBe(pictures.get(kind.id));

  const late = new ImpostorRegistry(uniforms as never);
  late.announce(flooded);
  expect(usual.filter((kind) => late.addBuilding(kind, home) < 0)).toHaveLength(usual.length - flooded.length);
});

it('measures a model from its axis to its farthest corner', () => {
  const box = new BoxGeometry(6, 4, 8).translate(0, 1, 0);
  expect(impostorBounds([{ geometry: box }])).toEqual({ minY: -1, height: 4, radius: 5 });
  expect(impostorBounds([{ geometry: new BufferGeometry() }])).toEqual({ minY: 0, height: 1, radius: 0.5 });
});

it('stands a far tree on the far ground, not on the finer one', () => {
  const square = { x0: 0, z0: 512, size: 256 };
  const ground = runAtOnce(buildFarTile(square, 16, DEFAULT_SEED));
  const { positions } = ground;
  const side = Math.sqrt(positions.length / 3);
  const vertex = (5 * side + 9) * 3;
  const [x, y, z] = positions.subarray(vertex, vertex + 3);
  expect(farGroundAt(ground, square, x, z)).toBeCloseTo(y, 3);
  const next = positions[vertex + 4];
  expect(farGroundAt(ground, square, x + 8, z)).toBeCloseTo((y + next) / 2, 3);
});
